import { createHash } from "node:crypto";
import { defineConfig, type Plugin } from "vite";
import { viteSingleFile } from "vite-plugin-singlefile";

/** Nothing runs in the page but the script that it was built with, and what that makes itself. */
function contentSecurity(): Plugin {
  const policy = (hashes: readonly string[]) =>
    [
      "default-src 'none'",
      `script-src ${hashes.join(" ")} 'wasm-unsafe-eval' blob:`,
      "worker-src blob:",
      "style-src 'unsafe-inline'",
      "img-src data: blob:",
      "font-src data:",
      "media-src blob:",
      "frame-src blob:",
      // The host, the firm's cloud and the few public services.
      "connect-src http: https: data: blob:",
      "base-uri 'none'",
      "form-action 'none'",
    ].join("; ");
  return {
    name: "content-security",
    enforce: "post",
    generateBundle: {
      // The scripts have to be in the page by then.
      order: "post",
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== "asset" || !file.fileName.endsWith(".html")) continue;
          const html = String(file.source);
          const scripts = [...html.matchAll(/<script[^>]*>(.*?)<\/script>/gs)];
          const hashes = scripts.map(([, script = ""]) => {
            return `'sha256-${createHash("sha256").update(script).digest("base64")}'`;
          });
          const meta = `<meta http-equiv="Content-Security-Policy" content="${policy(hashes)}">`;
          file.source = html.replace("<head>", () => `<head>\n${meta}`);
        }
      },
    },
  };
}

// One HTML file with everything inside: it must run from disk, where a page may load no other file.
export default defineConfig({
  root: "src",
  base: "./",
  plugins: [viteSingleFile({ removeViteModuleLoader: true }), contentSecurity()],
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
