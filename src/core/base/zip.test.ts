/*
 * Checks the archive writer from three sides: the external `unzip` must restore contents and
 * modification time, header fields must hold exact values, and oversized input must throw. The
 * first test needs `unzip` on the path and works in a temporary folder, removed even on failure.
 * The other two stay in memory.
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test } from "vitest";
import { build, crc32 } from "./zip.ts";

test("another program unpacks what was packed", () => {
  const folder = mkdtempSync(join(tmpdir(), "zip-"));
  try {
    const pdf = Uint8Array.from({ length: 70_000 }, (_, at) => (at * 31) & 0xff);
    const archive = build([
      { name: "Rechnungen/RE-2026-0042.pdf", data: pdf, date: new Date(2026, 2, 14, 9, 7, 31) },
      { name: "Pruefkette.json", data: '{"ä":1}' },
      { name: "leer.txt", data: "" },
    ]);
    writeFileSync(join(folder, "a.zip"), archive);
    execFileSync("unzip", ["-q", "a.zip"], { cwd: folder });
    const invoice = join(folder, "Rechnungen", "RE-2026-0042.pdf");
    expect(readFileSync(invoice).equals(pdf)).toBe(true);
    // Seconds are stored halved: 31 >> 1 gives 15, which unpacks as 30.
    expect(statSync(invoice).mtime).toEqual(new Date(2026, 2, 14, 9, 7, 30));
    expect(readFileSync(join(folder, "Pruefkette.json"), "utf8")).toBe('{"ä":1}');
    expect(readFileSync(join(folder, "leer.txt"), "utf8")).toBe("");
  } finally {
    rmSync(folder, { recursive: true });
  }
});

test("the bytes of the format", () => {
  expect([...build([])]).toEqual([0x50, 0x4b, 5, 6, ...new Array(18).fill(0)]);

  const archive = build([{ name: "ä", data: "123456789", date: new Date(1975, 5, 15) }]);
  const header = new DataView(archive.buffer);
  expect(header.getUint16(6, true)).toBe(0x0800);
  // 1975 is raised to 1980, so the year bits are 0 and June 15 leaves 192 | 15 = 207.
  expect(header.getUint16(12, true)).toBe((6 << 5) | 15);
  expect(header.getUint32(14, true)).toBe(0xcbf43926);
  expect(header.getUint16(26, true)).toBe(2);
  expect([...archive.slice(30, 32)]).toEqual([...new TextEncoder().encode("ä")]);
  expect(crc32(new TextEncoder().encode("123456789"))).toBe(0xcbf43926);
});

test("an archive past the limits of the format is refused, not damaged", () => {
  const entry = { name: "a", data: "" };
  expect(build(new Array(65_535).fill(entry)).length).toBeGreaterThan(0);
  expect(() => build(new Array(65_536).fill(entry))).toThrow("zu groß");
  // Only the reported length is faked, so 4 GiB are never allocated; `build` sums the sizes and
  // throws before it creates its buffer.
  const huge = Object.defineProperty(new Uint8Array(), "length", { value: 2 ** 32 });
  expect(() => build([{ name: "a", data: huge }])).toThrow("zu groß");
});
