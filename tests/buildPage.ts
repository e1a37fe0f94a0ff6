// Builds the page with another entry than the program's. Run with a folder's name to look at one: `kit`, `dossiers`.

import { copyFileSync, cpSync } from "node:fs";
import { dirname, join } from "node:path";
import { build } from "vite";
import { buildDesktop, buildPageIfOld, DESKTOP } from "../scripts/build.ts";
import { ROOT } from "../scripts/tools.ts";

/** Answers the path of the page that begins with `page.tsx` in this folder. */
export async function buildTestPage(folder: string): Promise<string> {
  const outDir = join(ROOT, "dist", folder);
  const entry = `../tests/${folder}/page.tsx`;
  const handler = (html: string) => html.replace("./main.ts", entry);
  await build({
    configFile: join(ROOT, "vite.config.ts"),
    logLevel: "warn",
    plugins: [{ name: "entry", transformIndexHtml: { order: "pre", handler } }],
    build: { outDir },
  });
  return join(outDir, "Pelmor.html");
}

/** The whole program around such a page; answers the host to start. */
export async function buildTestProgram(page: string): Promise<string> {
  await buildPageIfOld();
  await buildDesktop();
  const folder = join(dirname(page), "desktop");
  cpSync(DESKTOP, folder, { recursive: true });
  copyFileSync(page, join(folder, "Pelmor.html"));
  return join(folder, "main.js");
}

if (import.meta.main) console.log(await buildTestPage(process.argv[2] ?? "kit"));
