/*
 * Puts files on disk and asks for them by name, to show that the list of names decides and not
 * what exists.
 */
import { mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { expect, test } from "vitest";
import { ocrFile } from "./ocr-files.ts";
import { newHome } from "./testing/home.ts";

test("the page gets the seven files of the text recognition and no other", async () => {
  const home = await newHome();
  await mkdir(join(home, "ocr"));
  for (const name of ["secret.txt", "ocr/deu.traineddata.gz", "ocr/other.gz"]) {
    await writeFile(join(home, name), name);
  }
  // Every file holds its own path, so the answer proves which one was read.
  const read = async (name: string) => (await ocrFile(home, name))?.toString() ?? null;
  expect(await read("deu.traineddata.gz")).toBe("ocr/deu.traineddata.gz");
  // The last name leads to the very file just served and is still refused: the name is compared as
  // it stands.
  for (const name of [
    "fra.traineddata.gz",
    "other.gz",
    "../secret.txt",
    "../ocr/deu.traineddata.gz",
  ]) {
    expect([name, await read(name)]).toEqual([name, null]);
  }
});
