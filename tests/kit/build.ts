// Builds the page of all parts into one HTML file; answers its path.

import { join } from "node:path";
import { build } from "vite";
import { viteSingleFile } from "vite-plugin-singlefile";

const ROOT = import.meta.dirname;

export async function buildKitPage(): Promise<string> {
  const outDir = join(ROOT, "../../dist/kit");
  await build({
    root: ROOT,
    base: "./",
    configFile: false,
    logLevel: "warn",
    plugins: [viteSingleFile({ removeViteModuleLoader: true })],
    oxc: { jsx: { runtime: "automatic", importSource: "preact" } },
    build: { outDir, emptyOutDir: true, target: "es2023" },
  });
  return join(outDir, "index.html");
}

if (import.meta.main) console.log(await buildKitPage());
