// Opens the program; the page is built anew when its sources have changed.
//
//   npm start -- --watch    starts over with every change of a source

import { spawnSync } from "node:child_process";
import { enableCompileCache } from "node:module";
import { join } from "node:path";

const ROOT = join(import.meta.dirname, "..");

async function start() {
  // Reading the host's sources takes Node a third of the time then.
  enableCompileCache(join(ROOT, "node_modules", ".cache", "node"));
  const { findBrowser } = await import("../desktop/window/browsers.ts");
  const { buildPageIfOld } = await import("./build.ts");
  const { installDebian } = await import("./tools.ts");

  // The window is a browser that is already there; only a bare Linux has none.
  if (!findBrowser()) installDebian({ chromium: "chromium" });
  await buildPageIfOld();
  await import("../desktop/main.ts");
}

function watch() {
  const paths = ["src", "desktop"].map((folder) => `--watch-path=${join(ROOT, folder)}`);
  const options = ["--disable-warning=ExperimentalWarning", "--watch", ...paths];
  spawnSync(process.execPath, [...options, import.meta.filename], { stdio: "inherit" });
}

if (process.argv.includes("--watch")) watch();
else await start();
