// Shows PDF files as others see them: with poppler, mupdf, qpdf and a reader of QR codes.

import { execFileSync, spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

let folder = "";
let count = 0;

/** A path in a folder that goes when the process ends. */
function temporary(ending: string): string {
  if (!folder) {
    folder = mkdtempSync(join(tmpdir(), "pelmor-pdf-"));
    process.on("exit", () => rmSync(folder, { recursive: true, force: true }));
  }
  return join(folder, `${++count}${ending}`);
}

function run(program: string, ...args: string[]): Buffer {
  return execFileSync(program, args, { maxBuffer: 2 ** 28, stdio: ["ignore", "pipe", "ignore"] });
}

export function savePdf(bytes: Uint8Array): string {
  const path = temporary(".pdf");
  writeFileSync(path, bytes);
  return path;
}

/** What qpdf finds wrong with the build of a file; empty when it is sound. */
export function damage(path: string): string {
  const { status, stdout, stderr } = spawnSync("qpdf", ["--check", path], { encoding: "utf8" });
  return status === 0 ? "" : stdout + stderr;
}

/** The words of a file in the order in which they were written. */
export function words(path: string, reader: "poppler" | "mupdf"): string[] {
  const text =
    reader === "poppler"
      ? run("pdftotext", "-raw", path, "-")
      : run("mutool", "draw", "-q", "-F", "txt", path);
  return text.toString().split(/\s+/).filter(Boolean);
}

export function attachmentNames(path: string): string[] {
  const list = run("pdfdetach", "-list", path).toString();
  return Array.from(list.matchAll(/^\d+: (.*)$/gm), ([, name = ""]) => name);
}

export function attachment(path: string, name: string): Buffer {
  const target = temporary("");
  const number = attachmentNames(path).indexOf(name) + 1;
  run("pdfdetach", "-save", String(number), "-o", target, path);
  return readFileSync(target);
}

/** Draws a page (from 1) and gives the path of the picture. */
export function picture(path: string, page = 1, dpi = 150): string {
  const target = temporary("");
  const range = ["-f", String(page), "-l", String(page)];
  run("pdftoppm", "-png", "-singlefile", "-r", String(dpi), ...range, path, target);
  return `${target}.png`;
}

/** The text of the QR code on a page, read from its picture. */
export function qrText(path: string, page = 1): string {
  return run("zbarimg", "-q", "--raw", "-Sbinary", picture(path, page, 200)).toString();
}
