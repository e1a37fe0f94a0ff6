// Everything that must hold before a change lands: types, lint, unit tests, and the whole program in a real Chromium.
// Names of test files after the command run these alone.

import { check } from "./check.ts";
import { installDebian, runTool } from "./tools.ts";

const files = process.argv.slice(2);

const missing = installDebian({
  chromium: "chromium",
  "chromium-headless-shell": "chromium-headless-shell",
  pdftotext: "poppler-utils",
  mutool: "mupdf-tools",
  qpdf: "qpdf",
  zbarimg: "zbar-tools",
  unzip: "unzip",
});
if (missing.length > 0) {
  console.error(
    `The tests need these programs, which could not be installed: ${missing.join(", ")}.`,
  );
  process.exit(1);
}

// The setup program's tests are skipped without it.
installDebian({ makensis: "nsis" });

const sound = files.length > 0 || check();
const passed = runTool("vitest/vitest.mjs", ["run", ...files]);
process.exit(sound && passed ? 0 : 1);
