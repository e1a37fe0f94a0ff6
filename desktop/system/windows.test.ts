/*
 * Feeds folderIn a made-up registry export, one value written as bytes and one as plain text, so
 * the test needs no Windows.
 */
import { expect, test } from "vitest";
import { folderIn } from "./windows.ts";

/**
 * Two bytes per character, the low one first, and a closing zero: "A" becomes 41, 00, 00, 00.
 */
const hex = (text: string) =>
  [...Buffer.from(`${text}\0`, "utf16le")].map((byte) => byte.toString(16).padStart(2, "0"));
const [first = "", ...rest] = hex("%USERPROFILE%\\Müllers Dokumente");

// As `reg export` writes it: long values go on in the next line.
const registry = [
  "Windows Registry Editor Version 5.00",
  "",
  `"Personal"=hex(2):${first},${rest.slice(0, 20).join(",")},\\`,
  `  ${rest.slice(20).join(",")}`,
  '"Moved"="D:\\\\Firma\\\\Downloads"',
  "",
].join("\r\n");

test("the user's folders are found where the registry says", () => {
  // The variable is looked up when folderIn expands the value.
  process.env.USERPROFILE = "C:\\Users\\Jörg";
  expect(folderIn(registry, "Personal")).toBe("C:\\Users\\Jörg\\Müllers Dokumente");
  expect(folderIn(registry, "Moved")).toBe("D:\\Firma\\Downloads");
  expect(folderIn(registry, "Desktop")).toBeUndefined();
});
