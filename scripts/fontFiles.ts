// The fonts of printed documents for programs that run without the page: samples, benchmark, tests.

import { readFileSync } from "node:fs";
import type { FontFiles } from "../src/core/documents/ttf.ts";

const read = (name: string) =>
  new Uint8Array(
    readFileSync(new URL(`../node_modules/pdfjs-dist/standard_fonts/${name}.ttf`, import.meta.url)),
  );

export const fontFiles = {
  R: read("LiberationSans-Regular"),
  B: read("LiberationSans-Bold"),
  I: read("LiberationSans-Italic"),
} satisfies FontFiles;
