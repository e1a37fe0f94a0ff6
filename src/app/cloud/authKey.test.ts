/*
 * Pins the key to one fixed text, so a changed salt, round count or way of normalising fails here.
 */
import { expect, test } from "vitest";
import { authKey } from "./authKey.ts";

test("an account opens however its address and its umlauts are typed", async () => {
  const key = "dt3DG+EjEB8SUzibWdXwIMyrDjvfO3TVViF3KY2HXUE=";
  expect(await authKey("buero@wehnhardt.example", "Schl\u00fcssel-42")).toBe(key);
  expect(await authKey(" Buero@Wehnhardt.example ", "Schlu\u0308ssel-42")).toBe(key);
});
