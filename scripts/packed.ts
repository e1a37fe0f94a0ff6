// Programs and files that the page needs only now and then are built into it as compressed text:
//
//   import reader from "./reader.worker.ts?packed";
//
// `unpack` of src/app/base/packed.ts makes bytes of it again.

import { readFileSync } from "node:fs";
import { deflateRawSync } from "node:zlib";
import type { Plugin, Rolldown } from "vite";

const ENDING = "?packed";

export function packed(): Plugin {
  return {
    name: "packed",
    // Before the files themselves are taken for something else.
    enforce: "pre",
    async load(id) {
      if (!id.endsWith(ENDING)) return undefined;
      const file = id.slice(0, -ENDING.length);
      const content = file.endsWith(".ts") ? await bundle(file) : readFileSync(file);
      const text = deflateRawSync(content, { level: 9 }).toString("base64");
      return `export default "${text}";`;
    },
  };
}

/** A worker with everything that it imports, as one plain script. */
async function bundle(entry: string): Promise<string> {
  const { build } = await import("vite");
  const result = await build({
    configFile: false,
    logLevel: "warn",
    define: { "import.meta.url": '""' },
    build: { write: false, target: "es2023", lib: { entry, formats: ["iife"], name: "worker" } },
  });
  const { output } = [result].flat()[0] as Rolldown.RolldownOutput;
  return output[0].code;
}
