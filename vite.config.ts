import { defineConfig } from "vite";
import { onePage } from "./scripts/onePage.ts";
import { packed } from "./scripts/packed.ts";

export default defineConfig({
  root: "src",
  base: "./",
  plugins: [packed(), onePage()],
  // Tests build the page too, and it must be the same one.
  oxc: { jsx: { runtime: "automatic", importSource: "preact", development: false } },
  build: {
    outDir: "../dist",
    emptyOutDir: false,
    target: "es2023",
    assetsInlineLimit: () => true,
    rolldownOptions: { input: "src/Pelmor.html", checks: { pluginTimings: false } },
  },
  // A page from disk may not start a worker that is a module.
  worker: { format: "iife" },
});
