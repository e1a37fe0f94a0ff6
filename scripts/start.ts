// Opens the program; the page is built anew when its sources have changed.

import { enableCompileCache } from "node:module";
import { join } from "node:path";

// Reading the host's sources takes Node a third of the time then.
enableCompileCache(join(import.meta.dirname, "..", "node_modules", ".cache", "node"));
const { findBrowser } = await import("../desktop/window/browsers.ts");
const { buildPageIfOld } = await import("./build.ts");
const { installDebian } = await import("./tools.ts");

// The window is a browser that is already there; only a bare Linux has none.
if (!findBrowser()) installDebian({ chromium: "chromium" });
await buildPageIfOld();
await import("../desktop/main.ts");
