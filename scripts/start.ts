// Opens the program; the page is built anew when its sources have changed.

import { buildPageIfOld } from "./build.ts";

await buildPageIfOld();
await import("../desktop/main.ts");
