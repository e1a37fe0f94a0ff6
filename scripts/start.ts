// Opens the program; the page is built anew when its sources have changed.
//
//   npm start -- --watch    starts over with every change of a source
//   npm start -- --cloud    with a cloud service on this computer, to try out what needs one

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
  if (process.argv.includes("--cloud")) await startCloud();
  await import("../desktop/main.ts");
}

async function startCloud() {
  const { startKeptCloud } = await import("../cloud/kept.ts");
  const address = await startKeptCloud(join(ROOT, "out", "cloud"));
  console.log(`Pelmor Cloud for trying out: ${address} (Einstellungen → Pelmor Cloud)`);
}

function watch() {
  const paths = ["src", "desktop"].map((folder) => `--watch-path=${join(ROOT, folder)}`);
  const options = ["--disable-warning=ExperimentalWarning", "--watch", ...paths];
  const rest = process.argv.slice(2).filter((argument) => argument !== "--watch");
  spawnSync(process.execPath, [...options, import.meta.filename, ...rest], { stdio: "inherit" });
}

if (process.argv.includes("--watch")) watch();
else await start();
