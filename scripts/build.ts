// Builds the page as one file that also runs by double-click, and the host as a folder that needs Node alone.

import {
  copyFileSync,
  mkdirSync,
  readdirSync,
  renameSync,
  statSync,
  utimesSync,
  writeFileSync,
} from "node:fs";
import { dirname, join } from "node:path";
import type { InlineConfig, Rolldown } from "vite";
import { OCR_FILES } from "../src/core/channels.ts";
import { notices } from "./notices.ts";
import { ROOT } from "./tools.ts";

const DIST = join(ROOT, "dist");
const PAGE = join(DIST, "Pelmor.html");
const BRIDGE = join(DIST, "bridge.js");
/** What ships: `node dist/desktop/main.js` starts the program. */
export const DESKTOP = join(DIST, "desktop");

/** The page and the bridge that the host places into it. */
export async function buildPage(): Promise<void> {
  await Promise.all([
    write(PAGE, { configFile: join(ROOT, "vite.config.ts") }),
    write(BRIDGE, {
      build: {
        target: "es2023",
        lib: { entry: join(ROOT, "src/app/base/bridge.ts"), formats: ["iife"], name: "bridge" },
      },
    }),
  ]);
  copyTextRecognition(DIST);
}

/** Starting is fast when nothing changed. */
export async function buildPageIfOld(): Promise<void> {
  const built = Math.min(changedAt(PAGE), changedAt(BRIDGE));
  const builders = ["vite.config.ts", "scripts/onePage.ts", "scripts/packed.ts", "package.json"];
  const sources = builders.map((file) => changedAt(join(ROOT, file)));
  if (Math.max(...sources, newestIn(join(ROOT, "src"))) > built) await buildPage();
}

export async function buildDesktop(): Promise<void> {
  await Promise.all(["main", "agent/pelmor-mcp"].map(buildScript));
  for (const file of [PAGE, BRIDGE]) copyFileSync(file, join(DESKTOP, file.slice(DIST.length)));
  copyTextRecognition(DESKTOP);
  // Node has to know that these are modules.
  writeFileSync(join(DESKTOP, "package.json"), '{ "type": "module" }\n');
  for (const folder of [DIST, DESKTOP]) writeFileSync(join(folder, "NOTICES.txt"), notices());
}

/** For Node alone, with everything that it imports. */
function buildScript(name: string): Promise<void> {
  return write(join(DESKTOP, `${name}.js`), {
    ssr: { noExternal: true },
    build: {
      ssr: join(ROOT, "desktop", `${name}.ts`),
      target: "node24",
      minify: false,
      rolldownOptions: { output: { codeSplitting: false } },
    },
  });
}

/** The host reads the engine from beside the page. */
function copyTextRecognition(folder: string): void {
  mkdirSync(join(folder, "ocr"), { recursive: true });
  for (const name of OCR_FILES) {
    copyFileSync(join(ROOT, "node_modules", packageOf(name), name), join(folder, "ocr", name));
  }
}

function packageOf(name: string): string {
  const [first = ""] = name.split(".");
  if (name.endsWith(".traineddata.gz")) return `@tesseract.js-data/${first}/4.0.0_best_int`;
  return name.includes("core") ? "tesseract.js-core" : "tesseract.js/dist";
}

async function write(file: string, config: InlineConfig): Promise<void> {
  const begin = new Date();
  // A start that builds nothing need not load it.
  const { build } = await import("vite");
  const result = await build({
    configFile: false,
    logLevel: "warn",
    ...config,
    build: { ...config.build, write: false },
  });
  const { output } = [result].flat()[0] as Rolldown.RolldownOutput;
  const [entry] = output;
  const content = "code" in entry ? entry.code : (entry as Rolldown.OutputAsset).source;
  // Other commands may be reading the file.
  const temporary = `${file}.${process.pid}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(temporary, content);
  // A source that changed since then is not in it.
  utimesSync(temporary, begin, begin);
  renameSync(temporary, file);
}

function changedAt(file: string): number {
  return statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

function newestIn(folder: string): number {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true });
  const sources = files.filter((file) => file.isFile() && !/\.test\.tsx?$/.test(file.name));
  return Math.max(...sources.map((file) => changedAt(join(file.parentPath, file.name))));
}

if (import.meta.main) {
  await buildPage();
  await buildDesktop();
}
