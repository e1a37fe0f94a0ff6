import { createHash } from "node:crypto";
import { defineConfig, type Plugin } from "vite";
import { viteSingleFile } from "vite-plugin-singlefile";
import { packed } from "./scripts/packed.ts";

/** The last touch to the page, when its script is in it. */
function finish(): Plugin {
  return {
    name: "finish",
    enforce: "post",
    generateBundle: {
      order: "post",
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== "asset" || !file.fileName.endsWith(".html")) continue;
          file.source = secure(arrange(String(file.source)));
        }
      },
    },
  };
}

/**
 * Browsers read ASCII several times faster than anything else, and text faster than a program: fonts and packed files
 * stand beside the script. It comes last, because the first picture need not wait for it.
 */
function arrange(html: string): string {
  const [script = ""] = html.match(/<script type="module".*?<\/script>/s) ?? [];
  const data: string[] = [];
  const program = script.replace(
    /(["'`])((?:data:[\w/;-]+,)?[\w+/=]{20000,})\1/g,
    (_, __, text) => {
      const id = `data-${data.length}`;
      data.push(`<script type="text/plain" id="${id}">${text}</script>`);
      return `document.getElementById("${id}").textContent`;
    },
  );
  const ascii = program.replace(/[^\0-\x7f]/g, (sign) => {
    return `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`;
  });
  return html.replace(script, "").replace("</body>", () => `${data.join("\n")}\n${ascii}\n</body>`);
}

/** Nothing runs in the page but the script that it was built with, and what that makes itself. */
function secure(html: string): string {
  const scripts = [...html.matchAll(/<script type="module"[^>]*>(.*?)<\/script>/gs)];
  const hashes = scripts.map(([, script = ""]) => {
    return `'sha256-${createHash("sha256").update(script).digest("base64")}'`;
  });
  const policy = [
    "default-src 'none'",
    `script-src ${hashes.join(" ")} 'wasm-unsafe-eval' blob:`,
    "worker-src blob:",
    "style-src 'unsafe-inline'",
    "img-src data: blob:",
    "font-src data:",
    "media-src blob:",
    "frame-src blob:",
    // The firm's cloud and the few public services; unencrypted only the host on this computer.
    "connect-src https: http://127.0.0.1:* http://localhost:* data: blob:",
    "base-uri 'none'",
    "form-action 'none'",
  ].join("; ");
  const meta = `<meta http-equiv="Content-Security-Policy" content="${policy}">`;
  return html.replace("<head>", () => `<head>\n${meta}`);
}

// One HTML file with everything inside: it must run from disk, where a page may load no other file.
export default defineConfig({
  root: "src",
  base: "./",
  plugins: [packed(), viteSingleFile({ removeViteModuleLoader: true }), finish()],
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
