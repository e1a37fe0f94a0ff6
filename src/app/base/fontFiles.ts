// The fonts of printed documents, built into the page: it must run from disk and offline.

import bold from "pdfjs-dist/standard_fonts/LiberationSans-Bold.ttf?inline";
import italic from "pdfjs-dist/standard_fonts/LiberationSans-Italic.ttf?inline";
import regular from "pdfjs-dist/standard_fonts/LiberationSans-Regular.ttf?inline";
import type { FontFiles } from "../../core/documents/ttf.ts";

/** Vite gives a data address: the base64 text stands behind its comma. */
const base64 = (address: string) => address.slice(address.indexOf(",") + 1);

export const fontFiles = {
  R: base64(regular),
  B: base64(bold),
  I: base64(italic),
} satisfies FontFiles;
