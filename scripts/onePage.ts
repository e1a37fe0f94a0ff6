// One HTML file with everything inside: it must run from disk, where a page may load no other file.

import { createHash } from "node:crypto";
import { deflateRawSync } from "node:zlib";
import type { Plugin, Rolldown } from "vite";

export function onePage(): Plugin {
  return {
    name: "one-page",
    enforce: "post",
    config: () => ({ build: { cssCodeSplit: false, modulePreload: false, assetsDir: "" } }),
    generateBundle: {
      order: "post",
      handler(_options, bundle) {
        const files = Object.values(bundle);
        const page = files.find(({ fileName }) => fileName.endsWith(".html"));
        if (page?.type !== "asset") return;
        const chunks = files.filter((file) => file.type === "chunk");
        const styles = files.filter(({ fileName }) => fileName.endsWith(".css"));
        page.source = secure(
          assemble(String(page.source), chunks, styles as Rolldown.OutputAsset[]),
        );
        for (const { fileName } of [...chunks, ...styles]) delete bundle[fileName];
      },
    },
  };
}

/**
 * Makes modules of the page's texts, each once. In these `part("…")` asks for another one, and what one imports is
 * named "page:…". All but the first are unpacked when the page has been read.
 * Whoever presses Escape stops what the browser is just reading: it is asked for again.
 */
const LOADER = `
const again = async (work) => {
  for (let left = 10; ; left--) {
    try {
      return await work();
    } catch (error) {
      if (left === 0) throw error;
      await new Promise((done) => setTimeout(done, 200));
    }
  }
};
const addresses = {};
const addressOf = (name) => {
  if (!addresses[name]) {
    const text = document.getElementById(name).textContent;
    const code = text.replace(/"page:([\\w.-]+)"/g, (_, name) => '"' + addressOf(name) + '"');
    addresses[name] = URL.createObjectURL(new Blob([code], { type: "text/javascript" }));
  }
  return addresses[name];
};
const load = (name) => again(() => import(addressOf(name)).catch((error) => {
  delete addresses[name];
  throw error;
}));
const unpack = (part) => again(async () => {
  const { body } = await fetch("data:;base64," + part.textContent);
  part.textContent = await new Response(body.pipeThrough(new DecompressionStream("deflate-raw"))).text();
});
const isRead = new Promise((done) => document.addEventListener("DOMContentLoaded", done))
  .then(() => Promise.all(Array.from(document.querySelectorAll("[data-packed]"), unpack)));
const part = (name) => isRead.then(() => load(name));
`;

/**
 * The program stands in the page as text, which browsers read several times faster, and becomes modules when it is
 * asked for: the first screen is there before the rest has arrived. Packed, that is a quarter less to read.
 */
function assemble(
  html: string,
  chunks: Rolldown.OutputChunk[],
  styles: Rolldown.OutputAsset[],
): string {
  const [entry, ...others] = chunks.sort((a, b) => Number(b.isEntry) - Number(a.isEntry));
  if (!entry) throw new Error("A page without a program");
  const css = styles.map(({ source }) => `<style>${String(source).trim()}</style>`).join("\n");
  const end = [
    ...textsOf(entry, asText),
    `<script>${LOADER}load("${entry.fileName}");</script>`,
    ...others.flatMap((chunk) => textsOf(chunk, asPackedText)),
    "</body>",
  ];
  return html
    .replace(/<script type="module"[^>]*><\/script>\s*/, "")
    .replace(/<link rel="stylesheet"[^>]*>/, () => css)
    .replace("</body>", () => end.join("\n"));
}

/** Fonts and packed files stand before their program, which is read only as ASCII as fast as they are. */
function textsOf({ fileName, code }: Rolldown.OutputChunk, asProgram: typeof asText): string[] {
  const data: string[] = [];
  const program = code
    .replace(/(["'`])((?:data:[\w/;-]+,)?[\w+/=]{20000,})\1/g, (_, __, text) => {
      const id = `${fileName}-${data.length}`;
      data.push(asText(id, text));
      return `document.getElementById("${id}").textContent`;
    })
    .replace(/\bimport\(\s*["'`]\.\/([\w.-]+)["'`]\s*\)/g, 'part("$1")')
    .replace(/\b(from|import)\s*["'`]\.\/([\w.-]+)["'`]/g, '$1"page:$2"')
    .replace(/<(?=\/script|!--|script)/gi, "\\x3C")
    .replace(/[^\0-\x7f]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`);
  return [...data, asProgram(fileName, program)];
}

const asText = (id: string, text: string) =>
  `<script type="text/plain" id="${id}">${text}</script>`;

const asPackedText = (id: string, text: string) =>
  `<script type="text/plain" id="${id}" data-packed>${deflateRawSync(text, { level: 9 }).toString("base64")}</script>`;

/** Nothing runs in the page but the script that it was built with, and what that makes itself. */
function secure(html: string): string {
  const scripts = [...html.matchAll(/<script>(.*?)<\/script>/gs)];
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
    // The host, the few public services and the firm's cloud. That may stand in the firm's own network, which no
    // pattern describes: the program itself asks nobody else unencrypted.
    "connect-src https: http: data: blob:",
    "base-uri 'none'",
    "form-action 'none'",
  ].join("; ");
  const meta = `<meta http-equiv="Content-Security-Policy" content="${policy}">`;
  return html.replace("<head>", () => `<head>\n${meta}`);
}
