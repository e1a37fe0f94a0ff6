// Builds the program with the test dossiers: as a page that opens by double-click, and with its host.

import { copyFileSync, cpSync } from "node:fs";
import { join } from "node:path";
import { build } from "vite";
import { buildDesktop, buildPageIfOld, DESKTOP } from "../../scripts/build.ts";
import { ROOT } from "../../scripts/tools.ts";

const FOLDER = join(ROOT, "dist/dossiers");
const PAGE = join(FOLDER, "index.html");

export async function buildDossierPage(): Promise<string> {
  await build({
    configFile: join(ROOT, "vite.config.ts"),
    root: import.meta.dirname,
    logLevel: "warn",
    build: { outDir: FOLDER, rolldownOptions: { input: join(import.meta.dirname, "index.html") } },
  });
  return PAGE;
}

/** Answers the host to start. */
export async function buildDossierProgram(): Promise<string> {
  await buildPageIfOld();
  await buildDesktop();
  const folder = join(FOLDER, "desktop");
  cpSync(DESKTOP, folder, { recursive: true });
  copyFileSync(PAGE, join(folder, "Pelmor.html"));
  return join(folder, "main.js");
}

if (import.meta.main) console.log(await buildDossierPage());
