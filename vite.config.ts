import { defineConfig } from "vite";
import { viteSingleFile } from "vite-plugin-singlefile";

// One HTML file with everything inside: it must run from disk, where a page may load no other file.
export default defineConfig({
  root: "src",
  base: "./",
  plugins: [viteSingleFile({ removeViteModuleLoader: true })],
  oxc: { jsx: { runtime: "automatic", importSource: "preact" } },
  build: {
    outDir: "../dist",
    emptyOutDir: false,
    target: "es2023",
    assetsInlineLimit: () => true,
    rolldownOptions: { input: "src/Pelmor.html" },
  },
  // A page from disk may not start a worker that is a module.
  worker: { format: "iife" },
});
