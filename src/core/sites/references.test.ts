/*
 * Checks which finished sites get into a catalog and what an entry tells about one of them. The
 * sites share one set of defaults and differ in a field or two, so each shows one reason to be in
 * or out. The first test passes its own day, so that year and month don't hang on the clock.
 */
import { expect, test } from "vitest";
import { site } from "../documents/fixtures.ts";
import type { Photo } from "./photo.ts";
import { defTitle, endOf, entryOf, newChoices, pick } from "./references.ts";

const photo = (id: string, date: string): Photo => ({
  id,
  phase: "nachher",
  title: "",
  date,
  w: 4,
  h: 3,
});
const photos = [photo("a", "2025-11-03"), photo("b", "2026-02-10")];
const done = { status: "fertig", end: "2026-03-01", photos, refConsent: true } as const;

test("only finished sites with photos and consent are shown, the newest first", () => {
  const sites = [
    site({ ...done, id: "old", end: "" }),
    site({ ...done, id: "new" }),
    site({ ...done, id: "silent", refConsent: false }),
    site({ ...done, id: "bare", photos: [] }),
    site({ ...done, id: "running", status: "aktiv" }),
    site({ ...done, id: "last year", end: "2025-03-01" }),
  ];
  // pick answers ready, taken, noConsent and noPhotos in this order, and Object.values keeps it:
  // the four lists below stand for these.
  const ids = (choices: object) =>
    Object.values(pick(sites, { ...newChoices("de", "2026-05-01"), ...choices })).map((found) =>
      found.map(({ id }: { id: string }) => id),
    );
  const ready = ["new", "old", "last year"];
  expect(ids({})).toEqual([ready, ["new", "old"], ["silent"], ["bare"]]);
  // Without an end, "old" counts by its newest photo, 2026-02-10. The sites that lack consent or
  // photos ended in March, so they aren't reported here.
  expect(ids({ mode: "monat", month: "2026-02" })).toEqual([ready, ["old"], [], []]);
  const sel = ["silent", "last year"];
  // Being selected doesn't replace consent: "silent" is reported, not taken.
  expect(ids({ mode: "auswahl", sel })).toEqual([ready, ["last year"], ["silent"], ["bare"]]);
});

test("an entry names work, place and month, never the customer", () => {
  const own = site({ ...done, end: "", customerId: "c", refText: "Bad" });
  expect(endOf(own)).toBe("2026-02-10");
  expect(entryOf(own, "jahr")).toEqual({
    name: "Garten Baum",
    work: "Bad",
    place: "Freiburg",
    when: "Februar 2026",
    photos: [photos[1], photos[0]],
  });
  const choices = { ...newChoices("de"), mode: "monat", month: "2026-03" } as const;
  expect(defTitle(choices)).toBe("Unsere Arbeiten im März 2026");
  expect(defTitle({ ...choices, lang: "fr" })).toBe("Nos travaux en mars 2026");
});
