// What offers, invoices and reminders say, and where they say it.

import { afterAll, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { fontFiles } from "../../../../scripts/fontFiles.ts";
import { type Cents, type CountryCode, toCents } from "../../base/money.ts";
import type { DocLang, Settings, TaxMode } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Doc, Reminder } from "../doc.ts";
import * as doclang from "../doclang/index.ts";
import { customer, deduction, firm, invoice, item, offer, paid, title, work } from "../fixtures.ts";
import { width } from "../fonts.ts";
import type { Page } from "../page.ts";
import { termsHash } from "../terms.ts";
import { useFonts } from "../ttf.ts";
import { ML, MM, XR } from "./geometry.ts";
import * as layout from "./index.ts";
import { collisions, read, rightEdge, textsOf } from "./inspect.ts";

// The layout measures text to break and place it, so the fonts have to be registered before a
// letter is drawn. The hook runs once for the whole suite, and the one below it puts an empty set
// in their place.
beforeAll(() => useFonts(fontFiles));
afterAll(() => useFonts({}));

const cents = (value: number) => value as Cents;

/**
 * `land` picks the firm, `lang` the language of the letter. `settings` edits that firm's settings
 * in place, so what the callback returns is ignored, and `ctx` replaces finished fields of the
 * context.
 */
interface Options {
  land?: CountryCode;
  lang?: DocLang;
  settings?: (s: Settings) => void;
  ctx?: Partial<layout.Ctx>;
}

/** The context as the program makes it, for a firm that may differ a little. */
function context(doc: Doc, { land = "DE", lang = "de", settings, ctx }: Options): layout.Ctx {
  // The order matters: the callback changes the settings first, and only then are the texts
  // derived from them, so a changed setting can reach the wording too. `ctx` is spread last and
  // therefore wins, for example over the `null` logo.
  const s = firm(land);
  settings?.(s);
  return { s: { ...s, texts: doclang.texts(s, lang) }, lang, cust: doc.cust, logo: null, ...ctx };
}

const quote = (doc: Doc, options: Options = {}) => layout.quote(doc, context(doc, options));
const bill = (doc: Doc, options: Options = {}) => layout.invoice(doc, context(doc, options));
const remind = (doc: Doc, fields: Partial<Reminder>, options: Options = {}) => {
  // A first-level reminder without a fee, whose text carries the three placeholders that the
  // layout fills in. The fields of a test case come last and replace these defaults.
  const reminder = {
    id: "r",
    level: 1,
    date: "2026-04-15",
    deadline: "2026-04-22",
    fee: cents(0),
    text: "Offen sind {offen}, mit Gebühr {gesamt}, bis {frist}.",
    ...fields,
  } as Reminder;
  return layout.reminder(doc, reminder, context(doc, options));
};

/**
 * Counts the QR marks on all pages together. A GiroCode and the code of a Swiss slip are both
 * counted, so a test has to know from the country which one it sees.
 */
const codes = (pages: readonly Page[]) =>
  pages.flatMap((page) => page.items.filter(({ t }) => t === "qr")).length;
const company = (fields: Partial<Customer> = {}) =>
  customer({ type: "firma", company: "Sack & Söhne GmbH", vatId: "DE999", ...fields });

describe("each kind of letter", () => {
  const down = { kind: "anzahlung", n: 1, mode: "pct", value: 30 } as const;
  // The amounts are gross: an offer of 1.190,00 €, of which 119,00 € were billed before. The
  // sentence about the order in the down payment case prints just these two.
  const partial = { ...down, offerGross: toCents(1190), before: toCents(119) };
  // 100,00 net and 19,00 VAT make 119,00 gross. Taken off the fixture's invoice of 595,00 this
  // leaves the 476,00 that the final invoice has to show.
  const deductions = [deduction([{ rate: 19, base: toCents(100), vat: toCents(19) }])];
  // The date is built from local parts, with months counted from 0, so 2 is March. The expected
  // "05.03.2026 09:07" therefore doesn't depend on the time zone of the machine.
  const accepted = { kind: "accept", at: new Date(2026, 2, 5, 9, 7).getTime(), name: "Eva Baum" };
  // The stored hash is made from `terms`, by default the offer itself, so the signature fits. If
  // another offer is passed, the hash belongs to terms that differ from the printed ones, and the
  // signature must not be shown.
  const signed = (doc: Doc, terms = doc) => ({ ...doc, online: online(termsHash(terms)) });
  const online = (hash: string) =>
    ({
      answer: {
        ...accepted,
        hash,
        strokes: [
          [
            [0, 0],
            [600, 200],
          ],
        ],
      },
    }) as never;

  // The pages come from a function because Vitest collects the table before it runs any hook.
  // Drawn right here, the letters would be laid out before `beforeAll` has registered the fonts.
  type Case = [name: string, pages: () => Page[], has: string[], hasNot: string[]];
  const cases: Case[] = [
    [
      "an offer asks for an order",
      () => quote(offer()),
      ["Angebot AN-2026-0017", "Gültig bis", "Angebotssumme", "Auftragserteilung", "01.04.2026"],
      ["Rechnung", "Zahlbar bis"],
    ],
    [
      "an offer without a number is a draft",
      () => quote(offer({ number: "" })),
      ["Angebot", "Entwurf", "Hiermit erteile ich den Auftrag gemäß Angebot vom 02.03.2026."],
      ["Angebot "],
    ],
    [
      "an order confirmation asks for nothing",
      () => quote(offer(), { ctx: { variant: "ab", abDate: "2026-03-06" } }),
      [
        "Auftragsbestätigung zu Angebot AN-2026-0017",
        "06.03.2026",
        "Auftragssumme",
        "Wir melden uns rechtzeitig vor Beginn der Arbeiten zur Terminabstimmung.",
      ],
      ["Gültig bis", "Auftragserteilung"],
    ],
    [
      "an offer that was accepted online shows who signed it",
      () => quote(signed(offer())),
      ["online, 05.03.2026 09:07", "Unterschrift Auftraggeber: Eva Baum"],
      ["Unterschrift Auftraggeber"],
    ],
    [
      "an offer that was changed after that has no signature",
      () => quote(signed(offer(), offer({ validUntil: "2026-12-31" }))),
      ["Unterschrift Auftraggeber"],
      ["online, 05.03.2026 09:07"],
    ],
    [
      "an invoice",
      () => bill(invoice({ serviceDate: "" })),
      [
        "Rechnung RE-2026-0042",
        "Rechnungsbetrag",
        "Zahlbar bis",
        "Das Leistungsdatum entspricht dem Rechnungsdatum.",
        "GiroCode",
      ],
      ["Storno-Nr."],
    ],
    [
      "a down payment names the order that it belongs to",
      () => bill(invoice({ partial, sourceNumber: "AN-7", serviceDate: "2026-03-14" })),
      [
        "Anzahlungsrechnung RE-2026-0042",
        "Auftragssumme laut Angebot AN-7: 1.190,00 €, bereits in Rechnung gestellt: 119,00 €.",
        "Dieser Betrag wird in der Schlussrechnung samt USt. abgezogen.",
      ],
      ["Leistungsdatum"],
    ],
    [
      "a final invoice deducts what was paid for before",
      () => bill(invoice({ deductions })),
      [
        "Schlussrechnung RE-2026-0042",
        "Gesamtleistung netto",
        "595,00 €",
        "abzgl. Abschlagsrechnung RE-2026-0031 vom 20.02.2026",
        "–119,00 €",
        "netto 100,00 · USt. 19,00",
        "Restbetrag netto",
        "Zu zahlender Betrag",
        "476,00 €",
      ],
      ["Rechnungsbetrag"],
    ],
    [
      "a cancellation asks for no money",
      () =>
        bill(
          invoice({ isStorno: true, refNumber: "RE-1", refDate: "2026-03-01", items: [work(-5)] }),
        ),
      ["Stornorechnung RE-2026-0042", "Storno-Nr.", "Zu Rechnung", "Stornobetrag"],
      ["Zahlbar bis", "GiroCode"],
    ],
    [
      "a reminder adds its fee to what is still open",
      () => remind(invoice({ payments: [paid(95)] }), { level: 2, fee: toCents(5) }),
      [
        "1. Mahnung",
        "Rechnung Nr. RE-2026-0042 vom 14.03.2026",
        "Offen sind 500,00 €, mit Gebühr 505,00 €, bis 22.04.2026.",
        "Mahngebühr",
        "505,00 €",
        "GiroCode",
      ],
      [],
    ],
    [
      "a reminder without a fee has no row for it",
      () => remind(invoice(), { level: 1 }),
      ["Zahlungserinnerung"],
      ["Mahngebühr"],
    ],
    [
      "a reminder of a paid invoice has nothing to scan",
      () => remind(invoice({ payments: [paid(595)] }), { level: 3 }),
      ["Letzte Mahnung"],
      ["GiroCode"],
    ],
  ];
  test.each(cases)("%s", (_, draw, has, hasNot) => {
    const pages = draw();
    // Both lists are compared with whole lines, not with parts of them. That is how a case can
    // demand "Unterschrift Auftraggeber: Eva Baum" and forbid the bare "Unterschrift Auftraggeber"
    // at the same time.
    const lines = read(pages).split("\n");
    expect(lines).toEqual(expect.arrayContaining(has));
    for (const text of hasNot) expect(lines).not.toContain(text);
    // Each letter of the table is also checked for texts that run into each other, so a new case
    // tests the geometry as well as the wording.
    expect(pages.flatMap(collisions)).toEqual([]);
  });
});

test("only who has to pay is asked to, and in the words of the invoice", () => {
  // 119,00 gross are already covered. A position of 100,00 net comes to the same 119,00 and leaves
  // nothing to pay; one of 50,00 comes to 59,50 and leaves minus 59,50. Neither letter may ask for
  // a transfer.
  const covered = [deduction([{ rate: 19, base: toCents(100), vat: toCents(19) }])];
  const cases: [Doc, boolean][] = [
    [invoice(), true],
    [invoice({ payText: "" }), false],
    [invoice({ items: [work(100)], deductions: covered }), false],
    [invoice({ items: [work(50)], deductions: covered }), false],
  ];
  // The sentence comes from the invoice's own payment text: with a blank one the request is
  // missing, although money is still open.
  for (const [document, isAsked] of cases) {
    expect(read(bill(document)).includes("Bitte überweisen Sie")).toBe(isAsked);
  }
});

describe("notes that the law asks for", () => {
  const labor = /§ 35a EStG/;
  const keep = /§ 14b Abs\. 1/;
  const fee = /Indemnité forfaitaire/;
  // The two lists hold the patterns that must match and those that must not. They are tried on the
  // text of all pages at once, so a note may stand on any page, but a pattern has to fit within
  // one printed line.
  const cases: [string, Doc, Options, RegExp[], RegExp[]][] = [
    ["a private customer in Germany", invoice(), {}, [labor, keep], []],
    ["a firm in Germany", invoice({ cust: company() }), {}, [], [labor, keep]],
    ["a cancellation", invoice({ isStorno: true }), {}, [], [labor, keep]],
    ["Switzerland", invoice(), { land: "CH" }, [], [labor, keep]],
    [
      "a small business",
      invoice({ taxMode: "kleinunternehmer" }),
      {},
      [/§ 19 UStG/],
      [/Summe netto/, /zzgl\./],
    ],
    [
      "reverse charge",
      invoice({ taxMode: "reverse", cust: company() }),
      {},
      [/§ 13b UStG\. USt-IdNr\. des Leistungsempfängers: DE999/, /Steuerschuld Leistungsempfänger/],
      [/zzgl\./],
    ],
    [
      "a firm in France",
      invoice({ cust: company() }),
      { land: "FR", lang: "fr" },
      [/Pas d’escompte/, /pénalités/, fee],
      [labor],
    ],
    ["a private customer in France", invoice(), { land: "FR", lang: "fr" }, [/pénalités/], [fee]],
    [
      "a cancellation in France",
      invoice({ isStorno: true, cust: company() }),
      { land: "FR", lang: "fr" },
      [],
      [/pénalités/, fee],
    ],
  ];
  test.each(cases)("%s", (_, doc, options, has, hasNot) => {
    const text = read(bill(doc, options));
    for (const pattern of has) expect(text).toMatch(pattern);
    for (const pattern of hasNot) expect(text).not.toMatch(pattern);
  });
});

test("a Swiss letter without VAT has no VAT number, whatever the firm does by now", () => {
  const modes = ["standard", "kleinunternehmer"] as const;
  // `taxMode` belongs to the offer, `mode` to the firm's present settings. Both are set apart from
  // each other to see which of them decides.
  const hasNumber = (taxMode: TaxMode, mode: TaxMode) => {
    const settings = ({ tax }: Settings) => Object.assign(tax, { vatId: "CHE-116.281.710", mode });
    return read(quote(offer({ taxMode }), { land: "CH", settings })).includes("MWST-Nr.");
  };
  // All four combinations are tried. For either mode of the firm the answer has to be the same,
  // true for a standard offer and false for one without VAT, so an old letter doesn't change when
  // the firm switches later.
  for (const mode of modes) {
    expect(modes.map((taxMode) => hasNumber(taxMode, mode))).toEqual([true, false]);
  }
});

describe("payment codes", () => {
  // The last column is the number of codes that the invoice must carry. Each settings callback
  // spoils a single condition, so a zero can be put down to that one change.
  const cases: [string, Doc, Options, number][] = [
    ["a German invoice has a GiroCode", invoice(), {}, 1],
    ["unless it is switched off", invoice(), { settings: (s) => (s.options.giroCode = false) }, 0],
    ["or the IBAN is wrong", invoice(), { settings: (s) => (s.bank.iban = "DE00 1234") }, 0],
    ["or there is nothing to pay", invoice({ items: [] }), {}, 0],
    ["a Swiss invoice has a slip", invoice(), { land: "CH" }, 1],
    [
      "but not for a German account",
      invoice(),
      { land: "CH", settings: (s) => (s.bank.iban = "DE89370400440532013000") },
      0,
    ],
    ["a French invoice has neither", invoice(), { land: "FR", lang: "fr" }, 0],
  ];
  test.each(cases)("%s", (_, doc, options, count) => {
    expect(codes(bill(doc, options))).toBe(count);
  });

  // Three ways lead to a sentence about the slip: the invoice's usual payment text, a text stored
  // in the document that names the slip, and a reminder. With a German IBAN there is no slip, and
  // all three have to fall back to asking for a plain transfer.
  test("without a slip nobody is asked to pay with it", () => {
    const german = (s: Settings) => (s.bank.iban = "DE89370400440532013000");
    // These are the ready-made texts that mention the slip. Put into `payText`, they stand for a
    // document that was written while the account still allowed one.
    const sent = { de: doclang.TEXTS_CH.payment, fr: doclang.TEXTS_FR.paymentQr };
    for (const lang of ["de", "fr"] as const) {
      // Line ends become spaces because the wording may be wrapped at any space. Otherwise a
      // phrase such as "section paiement QR" would be missed when it is parted over two lines.
      const letters = (settings?: Options["settings"]) =>
        [
          bill,
          (doc: Doc, options: Options) => bill({ ...doc, payText: sent[lang] }, options),
          (doc: Doc, options: Options) => remind(doc, {}, options),
        ].map((draw) =>
          read(draw(invoice(), { land: "CH", lang, settings })).replaceAll("\n", " "),
        );
      for (const text of letters()) {
        expect(text).toMatch(/QR-Einzahlungsschein|section paiement QR/);
      }
      for (const text of letters(german)) {
        expect(text).not.toMatch(/QR-Einzahlungsschein|section paiement QR/);
        expect(text).toMatch(/Bitte überweisen|Veuillez verser/);
      }
    }
  });

  test("the letter says where its slip is", () => {
    // The reference depends on where the slip lands, not on the length of the letter alone. With
    // nine positions the sentence and the slip share a page, with a single one the slip follows on
    // the next page, so the count can't simply be read as "more means further away".
    const written = (count: number, lang: DocLang) => {
      const items = Array.from({ length: count }, () => work(1));
      return read(bill(invoice({ items }), { land: "CH", lang })).replaceAll("\n", " ");
    };
    expect(written(9, "de")).toContain("QR-Einzahlungsschein unten");
    expect(written(1, "de")).toContain("QR-Einzahlungsschein auf der nächsten Seite");
    expect(written(9, "fr")).toContain("section paiement QR ci-dessous");
    expect(written(1, "fr")).toContain("section paiement QR à la page suivante");
  });

  test("a slip that fits stands on the letter's own page, without footer and page number", () => {
    // The usual texts and the description are emptied to make the letter short enough for the slip
    // to fit below it on the first page.
    const short = { subject: "", intro: "", outro: "", payText: "Zahlbar mit dem Zahlteil." };
    const pages = bill(invoice({ ...short, items: [work(1, { desc: "" })] }), { land: "CH" });
    const lines = read(pages).split("\n");
    expect(pages.map(({ slip }) => slip)).toEqual([true]);
    expect(lines).toContain("Zahlteil");
    expect(lines).not.toContain("Bankverbindung");
    // The VAT number is otherwise part of the footer. As the slip takes the footer's place, the
    // number has to be printed elsewhere in the letter. The second argument of `expect` is the
    // message shown on failure.
    expect(lines, "no footer names it").toContain("CHE-123.456.789 MWST");
    // Fold marks are recognised by their shape: lines that start at the very left edge of the
    // sheet and end before 30. A third one would lie in the area of the slip.
    const marks = pages[0]?.items.filter(
      (mark) => mark.t === "line" && mark.x1 === 0 && mark.x2 < 30,
    );
    expect(marks?.length, "fold marks above the slip").toBe(2);
  });
});

// The legal form is read from the firm's name, so "Grünwerk" is a sole owner's firm and "Grünwerk
// GmbH" is not. The letter names the owner in two places, hence two matches.
test("only a firm without legal form has an owner", () => {
  const named = (name: string) => (s: Settings) => Object.assign(s.company, { name });
  expect(read(bill(invoice(), { settings: named("Grünwerk") })).match(/Inh\./g)).toHaveLength(2);
  expect(read(bill(invoice(), { settings: named("Grünwerk GmbH") }))).not.toMatch(/Inh\./);
});

describe("a letter's pages", () => {
  // Forty positions are enough to spread the invoice over more than one page.
  const many = invoice({ items: Array.from({ length: 40 }, () => work(10)) });

  test("only a letter of several pages counts them", () => {
    expect(read(bill(invoice()))).not.toMatch(/Seite/);
    const pages = bill(many);
    // Every page has to carry its own number and the total. From the second page on it also
    // repeats the title, so that a loose sheet can be assigned to its invoice.
    pages.forEach((page, index) => {
      expect(read([page])).toContain(`Seite ${index + 1} von ${pages.length}`);
      if (index > 0) expect(read([page])).toContain("Rechnung RE-2026-0042");
    });
  });

  test("the box to sign never stands on a page of its own", () => {
    // Adding one position at a time moves the end of the letter down the page, so that different
    // counts leave different room for the box. On whatever page it ends up, the closing words must
    // be with it.
    for (let count = 1; count <= 20; count++) {
      const pages = quote(offer({ items: Array.from({ length: count }, () => work(10)) }));
      const signed = pages.filter((page) => /Auftragserteilung/.test(read([page])));
      expect(read(signed), `${count} positions`).toContain("Mit freundlichen Grüßen");
    }
  });

  test("a page break of the user's starts a page, but never an empty one", () => {
    const pause = item({ kind: "break" });
    // Five entries give three pages: the first position, the second position, and the closing part
    // after the last break. The two breaks in a row count as one, because the page between them
    // would be empty.
    const pages = bill(invoice({ items: [work(1), pause, pause, work(2), pause] }));
    expect(pages.length).toBe(3);
    // The second page goes on with the table and repeats its heading row. The third holds no
    // positions any more, so a heading there would stand above nothing.
    expect(read([pages[1] as Page])).toContain("Bezeichnung");
    expect(read([pages[2] as Page])).not.toContain("Bezeichnung");
  });

  test("a position that no page could hold goes on with all its lines", () => {
    // Two hundred lines are more than a page can take, so moving the position as a whole would
    // never help. The first, a middle and the last line show that the text continues across pages
    // without losing its end.
    const desc = Array.from({ length: 200 }, (_, line) => `Zeile ${line}`).join("\n");
    const text = read(bill(invoice({ items: [work(1, { desc })] })));
    for (const line of [0, 99, 199]) expect(text.split("\n")).toContain(`Zeile ${line}`);
  });

  test("the address follows the document, and in a draft the setting", () => {
    // The setting says "right" in the last three checks. The side stored in the document wins over
    // it, and a blank side counts as left, except in a draft, which still follows the setting.
    const toRight = (s: Settings) => (s.design.addrSide = "right");
    // The street line serves as a probe: its `x` tells where the address block begins, 118 mm from
    // the left edge or at the left margin.
    const xOf = (doc: Doc, settings?: Options["settings"]) =>
      textsOf(bill(doc, { settings })[0] as Page).find(({ v }) => v === "Lindenweg 4")?.x;
    const blank = "" as never;
    expect(xOf(invoice({ addrSide: "right" }))).toBeCloseTo(118 * MM);
    expect(xOf(invoice({ addrSide: "left" }), toRight)).toBeCloseTo(ML);
    expect(xOf(invoice({ addrSide: blank }), toRight)).toBeCloseTo(ML);
    expect(xOf(invoice({ addrSide: blank, status: "entwurf" }), toRight)).toBeCloseTo(118 * MM);
  });

  test("a long name in the window has a line of its own above the address", () => {
    const name = "Maler- und Gipsergeschäft Zürcher, Oberholzer & Söhne GmbH & Co. KG";
    const named = (s: Settings) => Object.assign(s.company, { name });
    const doc = invoice({ addrSide: "right" });
    // Texts smaller than 7 are the small print, and the sender's line is the first of it on the
    // page. The long name must come first, with street and town in a line below.
    const lines = textsOf(bill(doc, { settings: named })[0] as Page).filter(({ s }) => s < 7);
    expect(lines.slice(0, 2).map(({ v }) => v)).toEqual([name, "Mühlenweg 12 · 79102 Freiburg"]);
    // The tenth of a point allows for rounding when widths are added up.
    expect(lines.every((line) => rightEdge(line) <= XR + 0.1)).toBe(true);
  });

  test("a logo keeps its proportions and leaves the address window free", () => {
    // The wide logo is limited by its width: 800 by 400 becomes 32 by 16 mm. The tall one is
    // limited by height instead and has to end above 49 mm, while its ratio of 2 stays as it was.
    const logoOf = (w: number, h: number) =>
      bill(invoice(), { ctx: { logo: { w, h } } })[0]?.items.find(({ t }) => t === "img");
    expect(logoOf(800, 400)).toMatchObject({ id: "logo", w: 32 * MM, h: 16 * MM });
    const tall = logoOf(400, 800) as { y: number; w: number; h: number };
    expect(tall.y + tall.h).toBeLessThan(49 * MM);
    expect(tall.h / tall.w).toBeCloseTo(2);
  });
});

test("no amount of a cancellation has a hyphen for its minus", () => {
  const group = { rate: 19, base: toCents(-10), vat: toCents(-1.9) };
  const items = [work(-100), work(-50, { vat: 7, discount: 10 })];
  const pages = bill(invoice({ isStorno: true, items, deductions: [deduction([group])] }));
  expect(read(pages)).toContain("netto –10,00 · USt. –1,90");
  // A hyphen counts as a minus only at the start of a line or after a space, with a digit behind
  // it. The hyphens in a number such as RE-2026-0042 follow a letter or a digit and do no harm.
  expect(read(pages)).not.toMatch(/(^|\s)-\d/m);
});

describe("the items table", () => {
  // Draws an invoice with a single position and gives its lines, so that an expected value has to
  // fill a printed line of its own.
  const row = (fields: Parameters<typeof item>[0], doc: Partial<Doc> = {}) =>
    read(bill(invoice({ ...doc, items: [item(fields)] }))).split("\n");

  test("a line shows the decimals that it was calculated with", () => {
    // 0.1255 times 1000 is 125.50. Rounded to two decimals the quantity would read 0,13, and a
    // customer who multiplies would get 130,00. A whole price such as 48 is still filled up to two
    // decimals.
    const line = ["0,1255", "1.000,00", "125,50"];
    expect(row({ qty: 0.1255, price: 1000 })).toEqual(expect.arrayContaining(line));
    expect(row({ qty: 1000, price: 0.125 })).toEqual(expect.arrayContaining(["0,125", "125,00"]));
    expect(row({ price: 48 })).toContain("48,00");
  });

  test("a section ends with one rule, and below it its sum", () => {
    const hint = item({ kind: "text", name: "Zufahrt frei halten" });
    // The section ends once with a position and once with a text. Each kind of last row could
    // bring a rule of its own, which would double the one above the sum.
    for (const items of [
      [title("A"), work(1)],
      [title("A"), work(1), hint],
    ]) {
      const [page] = bill(invoice({ items })) as [Page];
      const sum = textsOf(page).find(({ v }) => v === "Summe 1 A") as { y: number };
      // `y` grows downwards, so this looks at the 20 points just above the sum.
      const rules = page.items.filter(
        (mark) => mark.t === "line" && mark.y1 > sum.y - 20 && mark.y1 < sum.y,
      );
      expect(rules).toHaveLength(1);
    }
  });

  test("optional positions are priced, but stand outside of every sum", () => {
    // The optional position of 70,00 is printed in brackets. The section still adds up to 50,00,
    // and the 70,00 come back only in the sentence that sums up the optional ones.
    const extra = work(70, { optional: true });
    const text = read(quote(offer({ items: [title("Garten"), work(50), extra] })));
    expect(text).toContain("(70,00)");
    expect(text).toMatch(/Summe 1 Garten\n50,00/);
    expect(text).toContain("Optionale Positionen (zusammen 70,00 € netto)");
  });

  test("BKP numbers are printed where they differ from the document's", () => {
    const lines = row({ bkp: "421.3", color: "RAL 6005" }, { bkp: "421" });
    // The document's 421 and the position's 421.3 both appear, as they differ. If they are equal
    // the position doesn't repeat the number, and `bkpOff` removes both.
    expect(lines).toEqual(expect.arrayContaining(["BKP 421.3", "Farbton: RAL 6005", "421"]));
    expect(row({ bkp: "421" }, { bkp: "421" })).not.toContain("BKP 421");
    expect(row({ bkp: "421.3" }, { bkp: "421", bkpOff: true }).join()).not.toContain("421");
  });

  test("discounts and mixed rates get their columns, and each rate its base", () => {
    // 12,5 % off 100,00 leaves 87,50 as the base of the 19 % rate, while the 7 % position keeps
    // its full 100,00. Two rates make the tax column necessary, one discount the other column.
    const items = [work(100, { vat: 7 }), work(100, { discount: 12.5 })];
    const lines = read(bill(invoice({ items }))).split("\n");
    expect(lines).toEqual(
      expect.arrayContaining([
        "Rabatt",
        "12,5 %",
        "USt.",
        "7 %",
        "zzgl. 19 % USt. auf 87,50",
        "zzgl. 7 % USt. auf 100,00",
      ]),
    );
  });

  const picture = (w: number, h: number, sz?: "S" | "L") =>
    item({ img: { id: "p", ext: "jpg", mime: "image/jpeg", size: 1, w, h, sz } });
  // The third value is the room of the column in points. Size S gives the longer side 85.04
  // points, which are 30 mm, and the other side follows in proportion. Size L would be wider than
  // 150 and is cut to that, with a height of 75.
  test.each([
    ["the longer side decides", picture(1000, 500, "S"), 200, 85.04, 42.52],
    ["also of a tall one", picture(500, 1000, "S"), 200, 42.52, 85.04],
    ["never wider than its column", picture(1000, 500, "L"), 150, 150, 75],
  ])("pictures: %s", (_, position, room, w, h) => {
    const size = layout.imgOf(position, room);
    expect(size?.key).toBe("dip");
    expect([size?.w, size?.h].map((value) => value?.toFixed(2))).toEqual(
      [w, h].map((v) => v.toFixed(2)),
    );
  });
});

test("what people type for a usual unit is in the language of the letter", () => {
  // "ditë" is neither German nor French and is still recognised as days. "rouleau" is not a usual
  // unit and stays as typed in both letters.
  const items = ["heures", "ditë", "Stunden", "rouleau"].map((unit) => item({ unit }));
  const units = (lang: "de" | "fr") => {
    const lines = read(bill(invoice({ items }), { land: "CH", lang })).split("\n");
    return lines.filter((line) => /^(Std|h|Tage|jours|Stunden|heures|rouleau|ditë)$/.test(line));
  };
  // A word that already belongs to the letter's language is kept: "Stunden" in the German letter,
  // "heures" in the French one. Only the foreign word for the same unit is replaced, by "Std" or
  // "h".
  expect(units("de")).toEqual(["Std", "Tage", "Stunden", "rouleau"]);
  expect(units("fr")).toEqual(["heures", "jours", "h", "rouleau"]);
});

describe("in French", () => {
  const french: Options = { land: "CH", lang: "fr" };

  test("people and firms keep their names", () => {
    const cust = customer({ salutation: "", firstName: "", lastName: "Baum", street: "Container" });
    // "Monat" and "Woche" are ordinary German words that a translation by word list could pick up.
    // Typed as subject or BKP number they are the user's own and have to come through unchanged.
    const typed = { subject: "Monat", bkp: "Woche" };
    const lines = read(bill(invoice({ cust, ...typed }), french)).split("\n");
    expect(lines).toEqual(expect.arrayContaining(["Baum", "Container", "Monat", "Woche"]));
    expect(read(bill(invoice({ cust: company() }), french))).toContain(
      "À l’att. de Madame Miriam Baum",
    );
  });

  test("usual units and countries are French, other units stay as they are typed", () => {
    const cust = customer({ country: "Österreich" });
    // "Gesamt" is a word that the letters use themselves. As a unit it is typed text, so it must
    // not turn into its French counterpart.
    const items = ["Stk", "Gesamt"].map((unit) => item({ unit }));
    const text = read(bill(invoice({ cust, items }), french));
    expect(text).toContain("AUTRICHE");
    expect(text).toContain("pce");
    expect(text.split("\n")).toContain("Gesamt");
  });

  test("a Swiss letter counts in francs and writes no ß", () => {
    const doc = invoice({ items: [work(1234.5)], cust: customer({ street: "Große Straße 1" }) });
    const text = read(bill(doc, french));
    expect(text).toContain("Grosse Strasse 1");
    expect(text).toContain("CHF 1'234.50");
    expect(text).not.toMatch(/€/);
  });
});

describe("names and dates", () => {
  // The helpers below are called without a context, while tests before them drew French and Swiss
  // letters. The call is repeated before each case for its effect alone, as its result is dropped.
  beforeEach(() => {
    firm("DE");
  });

  const { recipientLines, salutation, serviceDate } = layout;
  // Street and town are blank, and a blank line is left out, so most of the cases are about the
  // name only.
  const base = { street: "", zip: "", city: "", firstName: "Eva", lastName: "Baum" };
  test.each<[string, Customer | null, string[], string]>([
    ["nobody", null, ["—"], "Sehr geehrte Damen und Herren,"],
    [
      "a person",
      customer({ ...base, title: "Dr." }),
      ["Frau Dr. Eva Baum"],
      "Sehr geehrte Frau Dr. Baum,",
    ],
    [
      "a family",
      customer({ ...base, salutation: "Familie" }),
      ["Familie Baum"],
      "Sehr geehrte Familie Baum,",
    ],
    [
      "without a salutation",
      customer({ ...base, salutation: "" }),
      ["Eva Baum"],
      "Sehr geehrte Damen und Herren,",
    ],
    ["diverse", customer({ ...base, salutation: "Divers" }), ["Eva Baum"], "Guten Tag Eva Baum,"],
    [
      "somebody in a firm",
      company({ ...base, salutation: "Herr" }),
      ["Sack & Söhne GmbH", "z. Hd. Herr Eva Baum"],
      "Sehr geehrter Herr Baum,",
    ],
    [
      "abroad",
      customer({ ...base, country: "Österreich", zip: "6900", city: "Bregenz" }),
      ["Frau Eva Baum", "6900 Bregenz", "ÖSTERREICH"],
      "Sehr geehrte Frau Baum,",
    ],
  ])("%s", (_, cust, lines, greeting) => {
    expect(recipientLines(cust)).toEqual(lines);
    expect(salutation(cust, "de")).toBe(greeting);
  });

  test("a period names its year once", () => {
    // The year is dropped from the start when both ends share it, and kept when the period crosses
    // New Year. Without an end the single service date is used, and without that the date of the
    // invoice.
    const period = (serviceFrom: string, serviceTo: string) =>
      serviceDate(invoice({ serviceMode: "period", serviceFrom, serviceTo }));
    expect(period("2026-03-01", "2026-04-15")).toBe("01.03.–15.04.2026");
    expect(period("2025-12-28", "2026-01-05")).toBe("28.12.2025–05.01.2026");
    expect(period("2026-03-01", "")).toBe("12.03.2026");
    expect(serviceDate(invoice({ serviceDate: "" }))).toBe("14.03.2026");
  });
});

describe("line breaks", () => {
  const { wrap } = layout;
  beforeEach(() => doclang.set("de"));

  test("no line is wider than asked for, and no word is lost", () => {
    // The long word has 99 letters and can't fit into 120 points, so it has to be cut inside. The
    // no-break space must hold the amount and its currency together.
    const text = `Ein ${"Wortungetüm".repeat(9)} und 12,50\u00a0€ für den Rest`;
    const lines = wrap(text, "R", 10, 120);
    // Breaks may swallow plain spaces, so these are removed on both sides before comparing. All
    // other characters have to be there, in the same order.
    expect(lines.join("").replaceAll(" ", "")).toBe(text.replaceAll(" ", ""));
    for (const line of lines) expect(width(line, "R", 10)).toBeLessThanOrEqual(120);
    expect(lines.some((line) => line.includes("12,50\u00a0€"))).toBe(true);
    // Not even one letter fits into 5 points at this size. Each line must still take one, or the
    // splitting would never get to the end.
    expect(wrap("WW", "B", 100, 5)).toEqual(["W", "W"]);
  });

  test.each([
    "zzgl. 1.111,64\u00a0€ USt. = 6.962,39\u00a0€.",
    "aufzubewahren (§ 14b Abs. 1 Satz 5 UStG).",
    "Nous vous facturons :",
    "Rabatt 5 %",
    "Rechnung Nr. 42",
  ])("%s is never parted where it can't be read on", (text) => {
    // Thirty-four widths from 130 to 295 push the break through the text step by step, so that it
    // would fall behind each of the forbidden endings at some width.
    for (let width = 130; width < 300; width += 5) {
      // The last line is left out because no break follows it. It ends where the text ends,
      // whatever stands there.
      for (const line of wrap(text, "R", 8.5, width).slice(0, -1)) {
        expect(line).not.toMatch(/( =|§|Abs\.|Satz|Nr\.|14b| 5|facturons)$/);
      }
    }
  });

  test("blank lines stay between paragraphs and vanish around them", () => {
    // The two empty lines between the words are kept, those at both ends are dropped, and `\r\n`
    // counts as one break. Spaces around a line go too. Empty text gives no line at all, rather
    // than one empty line.
    expect(wrap("\n\n eins \r\n\n\nzwei\n \n", "R", 9, XR)).toEqual(["eins", "", "", "zwei"]);
    expect(wrap("", "R", 9, XR)).toEqual([]);
  });
});
