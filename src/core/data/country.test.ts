/*
 * Moves a firm from one country to another with `applyCountry` and checks what follows the move
 * and what stays. Issued documents are written out through `asIssuedIn` before and after, and have
 * to come out equal; drafts, copies, letter layout and language take on the new country. The
 * country in force is state shared by the whole module graph, so it is put back after each test.
 */
import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { fontFiles } from "../../../scripts/fontFiles.ts";
import type { CountryCode } from "../base/money.ts";
import * as region from "../base/region.ts";
import { cancellation } from "../documents/actions/cancel.ts";
import type { Doc } from "../documents/doc.ts";
import { texts } from "../documents/doclang/index.ts";
import { assemble } from "../documents/editing/assemble.ts";
import { customer, firm, invoice, offer, work } from "../documents/fixtures.ts";
import * as layout from "../documents/layout/index.ts";
import { read } from "../documents/layout/inspect.ts";
import { useFonts } from "../documents/ttf.ts";
import { build } from "../documents/xrechnung/index.ts";
import { applyCountry, asIssuedIn } from "./country.ts";
import type { FirmData } from "./firm.ts";
import { emptyData } from "./migrate.ts";

beforeAll(() => useFonts(fontFiles));
afterAll(() => useFonts({}));
// `applyCountry` ends by setting the region for everybody, which would otherwise leak into the
// next test.
afterEach(() => region.set("DE"));

/**
 * `docs` is a new array on each call, so a test may push into the firm's documents without
 * changing its own list.
 */
function firmIn(land: CountryCode, ...docs: Doc[]): FirmData {
  return { ...emptyData(), settings: firm(land), docs };
}

/** What the customer has in hand: the pages, and an invoice's data. */
function written({ settings }: FirmData, doc: Doc): unknown {
  // The same call serves before and after the move: a document without `land` is written with the
  // settings as they are, one with another `land` with a copy set back to that country.
  return asIssuedIn(doc, settings, (s) => {
    const ctx = {
      s: { ...s, texts: texts(s, doc.lang) },
      lang: doc.lang,
      cust: doc.cust,
      logo: null,
    };
    if (doc.type === "angebot") return layout.quote(doc, ctx);
    return [layout.invoice(doc, ctx), build(doc, s, doc.cust)];
  });
}

test.each<[from: CountryCode, to: CountryCode]>([
  ["DE", "CH"],
  ["DE", "FR"],
  ["FR", "CH"],
  ["CH", "DE"],
])("a firm that moves from %s to %s leaves its issued documents as they were", (from, to) => {
  const { defVat: vat } = region.R[from];
  const docs = [offer, invoice].map((make) =>
    make({ items: [work(500, { vat }), work(0.5, { vat })] }),
  );
  const data = firmIn(from, ...docs);
  const draft = invoice({ status: "entwurf", items: [work(10, { vat })] });
  data.docs.push(draft);
  // Has to be taken before the move, while the documents have no `land` and the firm's settings
  // are still those of `from`.
  const before = docs.map((doc) => written(data, doc));

  applyCountry(data, to);
  expect(docs.map((doc) => written(data, doc))).toEqual(before);
  expect(region.code()).toBe(to);
  // It will be issued there, as a copy of what was issued here.
  const copy = assemble(data, "rechnung", { dup: docs[1]?.id }).doc;
  // From DE to CH, for example, the draft's 19 becomes 8.1, and the copy has the same rate.
  const rates = [...draft.items, ...copy.items].map((item) => item.vat);
  expect([draft.land, copy.land, new Set(rates)]).toEqual([
    undefined,
    undefined,
    new Set([region.R[to].defVat]),
  ]);
  // A cancellation belongs to the country of its invoice, not to the one where the firm is now.
  expect(cancellation(data, docs[1] as Doc).land).toBe(from);

  // A second move must not stamp the documents again: `land` is set only where it is missing, so
  // the first country stays.
  applyCountry(data, "DE");
  expect(docs.map((doc) => written(data, doc))).toEqual(before);
});

test("an invoice in euros is still one when the firm has become Swiss", () => {
  const doc = invoice({ cust: customer() });
  const data = firmIn("DE", doc);
  applyCountry(data, "CH");
  // The move switched `giroCode` off in the firm's settings; it is on again only in the copy made
  // for this document.
  const text = asIssuedIn(doc, data.settings, (s) =>
    read(layout.invoice(doc, { s, lang: "de", cust: doc.cust, logo: null })),
  );
  expect(text).toContain("595,00 €");
  expect(text).toContain("GiroCode");
  expect(text).not.toContain("CHF");
});

test("a new French firm addresses its letters at the right, where its envelopes have their window", () => {
  const sideOf = (data: FirmData) => data.settings.design.addrSide;
  const data = firmIn("FR");
  expect(sideOf(data)).toBe("right");
  applyCountry(data, "CH");
  expect(sideOf(data)).toBe("left");
  // One document is enough for the side to be left alone, as the firm has letters in use.
  const busy = firmIn("DE", invoice());
  applyCountry(busy, "FR");
  expect(sideOf(busy)).toBe("left");
});

test("a firm that leaves France writes German again, unless it is told otherwise", () => {
  const data = firmIn("DE");
  // Leaving France brings German back in the second and the fourth step, because the country
  // before the change is FR there.
  const languages = (["FR", "DE", "FR", "CH"] as const).map((land) => {
    applyCountry(data, land);
    return data.settings.docLang;
  });
  expect(languages).toEqual(["fr", "de", "fr", "de"]);
  // French was chosen here while in CH. The next move starts from CH and not from FR, so nothing
  // resets the language.
  applyCountry(data, "CH", "fr");
  applyCountry(data, "DE");
  expect(data.settings.docLang).toBe("fr");
});
