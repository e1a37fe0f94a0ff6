/*
 * A blank question must leave no entry, an error thrown while answering must come back as the text
 * of an answer, and old entries must drop out.
 */
import { expect, test, vi } from "vitest";
import { open } from "./asked/firm.ts";
import { put, talk } from "./talk.ts";

test("an answer that fails is told, and the newest sixty entries stay", () => {
  vi.spyOn(console, "error").mockReturnValue();
  const data = open("de");
  expect(put("  ")).toBeNull();
  expect(talk.entries).toEqual([]);

  const { docs } = data;
  Object.defineProperty(data, "docs", {
    configurable: true,
    get: () => {
      throw new Error("kaputt");
    },
  });
  const say = "Das konnte ich nicht auswerten. (kaputt)";
  expect(put("Welche Rechnungen sind offen?")).toEqual({ say });
  Object.defineProperty(data, "docs", { value: docs });

  // The failed question left two entries; thirty years add two each, which makes 62, so its pair
  // is cut.
  for (let year = 1990; year < 2020; year++) put(`Umsatz ${year}`);
  expect(talk.entries).toHaveLength(60);
  expect(talk.entries[0]).toEqual({ question: "Umsatz 1990" });
  expect(talk.entries.at(-2)).toEqual({ question: "Umsatz 2019" });
});
