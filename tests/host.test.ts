import { afterAll, beforeAll, expect, test } from "vitest";
import { type Program, startProgram } from "./program.ts";

let program: Program;
beforeAll(async () => {
  program = await startProgram();
});
afterAll(() => program?.close());

test("the page reaches the host through its bridge", async () => {
  const answers = await program.page.evaluate(async () => {
    const kx = window.kxNative;
    await kx?.storePutAll({ meta: { name: "Müller & Söhne" } });
    return [await kx?.storeGet("meta"), await kx?.writeFile("../x.txt", "").catch(String)];
  });
  expect(answers).toEqual([{ name: "Müller & Söhne" }, "Error: Ungültiger Pfad"]);
});
