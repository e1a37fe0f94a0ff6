/*
 * Checks how German layout text becomes French or Swiss German, from single phrases up to whole
 * rendered letters. The phrase tests first call `speak`, because `tr` and `trOwn` depend on module
 * state: the language, Swiss spelling and currency held by `set`, and the country held by
 * `region`. That state outlives a test, so one that translates for another country has to switch
 * first. The tests of `salutation` and `texts` pass the language as an argument instead. The last
 * test renders offers, invoices and reminders in both languages and compares the strings they
 * print.
 */
import { describe, expect, test } from "vitest";
import { addTexts } from "../../base/i18n.ts";
import { type CountryCode, toCents } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { DocLang } from "../../data/settings.ts";
import type { Doc } from "../doc.ts";
import { customer, deduction, firm, invoice, item, offer, title, work } from "../fixtures.ts";
import type { Ctx } from "../layout/index.ts";
import * as layout from "../layout/index.ts";
import type { Page } from "../page.ts";
import { salutation, set, TEXTS_DE, TEXTS_FR, TEXTS_FRANCE, texts, tr, trOwn } from "./index.ts";
import { SENTENCES } from "./sentences.ts";
import { WORDS } from "./words.ts";

/**
 * The region has to be set first, since the currency sign handed to `set` is read from it.
 * Switzerland also turns on Swiss spelling, so ß becomes ss there and stays elsewhere.
 */
function speak(land: CountryCode, lang: "de" | "fr") {
  region.set(land);
  set(lang, land === "CH", region.get().currency === "CHF" ? "CHF" : "€");
}

describe("a French document", () => {
  // A row without a third entry expects the same French in both countries. "Angebot" becomes
  // "Offre" from the tables, and for France the leading "Offre" is then replaced by "Devis". Dates
  // change to slashes only in the form 02.03.2026; an amount such as 1.234,50 doesn't fit that
  // pattern and keeps its dot. The last row shows that an unknown sentence comes back unchanged.
  const cases: [german: string, inSwitzerland: string, inFrance?: string][] = [
    ["Angebot", "Offre", "Devis"],
    ["Angebot A-2026-001", "Offre A-2026-001", "Devis A-2026-001"],
    ["Zu Angebot Nr.", "Selon offre n°", "Selon devis n°"],
    [
      "Auftragsbestätigung zu Angebot A-1",
      "Confirmation de commande – offre A-1",
      "Confirmation de commande – devis A-1",
    ],
    ["Zahlungserinnerung", "Rappel de paiement", "Relance"],
    ["Unterschrift Auftraggeber", "Signature du mandant", "Signature du client"],
    ["Einzelpreis €", "Prix unitaire CHF", "Prix unitaire €"],
    ["Summe netto", "Total hors TVA"],
    ["Summe netto 1.234,50", "Total hors TVA 1.234,50"],
    ["Summe Material", "Total Material"],
    ["Summe Titel 2", "Total titre 2"],
    ["zzgl. 19 % USt.", "TVA 19 %"],
    ["zzgl. 19 % USt. auf 1.000,00", "TVA 19 % sur 1.000,00"],
    ["abzgl. Abschlagsrechnung R-1", "moins facture d’acompte R-1"],
    [
      "abzgl. Anzahlungsrechnung 2026 / 31 vom 10.03.2026",
      "moins facture d’acompte 2026 / 31 du 10.03.2026",
      "moins facture d’acompte 2026 / 31 du 10/03/2026",
    ],
    ["abzgl. Rabatt 5 %", "Rabais 5 %", "Remise 5 %"],
    [
      "Hiermit erteile ich den Auftrag gemäß Angebot Nr. A-1 vom 02.03.2026.",
      "Par la présente, je passe commande selon l’offre n° A-1 du 02.03.2026.",
      "Par la présente, je passe commande selon le devis n° A-1 du 02/03/2026.",
    ],
    [
      "Hiermit erteile ich den Auftrag gemäß Angebot vom 02.03.2026.",
      "Par la présente, je passe commande selon l’offre du 02.03.2026.",
      "Par la présente, je passe commande selon le devis du 02/03/2026.",
    ],
    [
      "Dieses Angebot ist gültig bis zum 01.04.2026.",
      "Cette offre est valable jusqu’au 01.04.2026.",
      "Ce devis est valable jusqu’au 01/04/2026.",
    ],
    [
      "Auftragssumme laut Angebot A-1: 9.000,00.",
      "Montant de la commande selon l’offre A-1 : 9.000,00.",
      "Montant de la commande selon le devis A-1 : 9.000,00.",
    ],
    [
      "Auftragssumme laut Angebot A-1: 9.000,00, bereits in Rechnung gestellt: 500,00.",
      "Montant de la commande selon l’offre A-1 : 9.000,00, déjà facturé : 500,00.",
      "Montant de la commande selon le devis A-1 : 9.000,00, déjà facturé : 500,00.",
    ],
    ["1. Mahnung · Rechnung R-1", "1er rappel · Facture R-1"],
    ["z. Hd. Frau Baum", "À l’att. de Madame Baum"],
    ["Sehr geehrter Herr Dr. Baum,", "Monsieur,"],
    ["Anhang 2 – Grundriss", "Annexe 2 – Grundriss"],
    ["KW 12/2026 – KW 14/2026", "S12/2026 – S14/2026"],
    [
      "Montag, 16.03.2026 (KW 12), 10:00 Uhr",
      "Lundi, 16.03.2026 (semaine 12), 10:00",
      "Lundi, 16/03/2026 (semaine 12), 10:00",
    ],
    [
      "16.03.2026, 07:00–12:00 Uhr (Pause 15 Min.)",
      "16.03.2026, 07:00–12:00 (pause 15 min)",
      "16/03/2026, 07:00–12:00 (pause 15 min)",
    ],
    ["Stundennachweis März 2026", "Relevé d’heures mars 2026"],
    ["Stundennachweis Frühling 2026", "Relevé d’heures Frühling 2026"],
    ["1 Projekt", "1 projet"],
    ["11 Projekte · Bern", "11 projets · Bern"],
    ["Bern · Mai 2026", "Bern · mai 2026"],
    ["Tel. 031 1 · Mobil +41 79", "Tél. 031 1 · Mobile +41 79"],
    ["Grünwerk · Tel. 031 1", "Grünwerk · Tél. 031 1"],
    ["Ein unbekannter Satz.", "Ein unbekannter Satz."],
  ];

  test.each(cases)("%s", (german, inSwitzerland, inFrance = inSwitzerland) => {
    speak("CH", "fr");
    expect(tr(german)).toBe(inSwitzerland);
    speak("FR", "fr");
    expect(tr(german)).toBe(inFrance);
  });

  // A second pass must change nothing, otherwise the text that was measured and the text that is
  // drawn could differ in width.
  test("may pass its texts through twice: a line is translated when measured and when drawn", () => {
    // Turns sentence patterns into real sentences. A slot such as {n} takes its example, here 3,
    // while square brackets match without a slot name and vanish, which keeps the text inside
    // them. `EXAMPLES` is declared further down, but it is read only when the test runs, after the
    // module has loaded.
    const filled = SENTENCES.map(([german]) =>
      german.replace(/\{(\w+)\}|[[\]]/g, (_, slot) => EXAMPLES[slot] ?? ""),
    );
    for (const land of ["CH", "FR"] as const) {
      speak(land, "fr");
      for (const german of [...WORDS.keys(), ...filled]) {
        const french = tr(german);
        expect(tr(french)).toBe(french);
      }
      // Sentences must come out different from their German; otherwise a pattern that no longer
      // matches would pass the check above unnoticed. Single words are not held to this.
      expect(filled.filter((german) => tr(german) === german)).toEqual([]);
    }
  });

  // `trOwn` never looks into the word tables, so "Angebot" survives even at the start of a text.
  // Only ß, the currency sign and, in France, the dots of a date change.
  test("leaves people's own words alone", () => {
    speak("CH", "fr");
    expect(trOwn("Baum")).toBe("Baum");
    expect(trOwn("Angebot Weiß, 5 €, 01.04.2026")).toBe("Angebot Weiss, 5 CHF, 01.04.2026");
    speak("FR", "fr");
    expect(trOwn("Angebot Weiß, 5 €, 01.04.2026")).toBe("Angebot Weiß, 5 €, 01/04/2026");
  });
});

test("words that only the screens know are taken from them, unless they carry markup", () => {
  // The second entry of a pair is the French one. Markup or an empty translation makes `tr` fall
  // back to the German word.
  addTexts({
    Kettensäge: ["", "Tronçonneuse"],
    Laubbläser: ["", "<b>Souffleur</b>"],
    Walze: ["", ""],
  });
  speak("CH", "fr");
  expect(["Kettensäge", "Laubbläser", "Walze"].map((word) => tr(word))).toEqual([
    "Tronçonneuse",
    "Laubbläser",
    "Walze",
  ]);
});

/**
 * Fillers by slot name. A slot missing here would be filled with nothing, so a new slot in the
 * sentences needs an entry.
 */
const EXAMPLES: Record<string, string> = {
  n: "3",
  rate: "8,1",
  hours: "7,5",
  date: "16.03.2026",
  time: "07:00",
  week: "12",
  year: "2026",
  month: "März",
  monthWord: "März",
  day: "Montag",
  label: "Zahlungserinnerung",
};
for (const slot of ["x", "rest", "least", "word"]) EXAMPLES[slot] = "XY";

test("a Swiss document in German uses Swiss words, but leaves people's own alone", () => {
  speak("CH", "de");
  const german = "Urlaubstage, Urlaub, 8 € USt., USt-IdNr., Umsatzsteuer, Straße";
  const swiss = "Ferientage, Ferien, 8 CHF MWST, MWST-Nr., Mehrwertsteuer, Strasse";
  expect(tr(german)).toBe(swiss);
  expect(trOwn("Urlaubsreisen Weiß AG, 8 €, USt.")).toBe("Urlaubsreisen Weiss AG, 8 CHF, USt.");
  // After these openings a name follows, so the whole line is left as it is. Without that
  // exception "Urlaub" would turn into "Ferien", as it does in the list above.
  for (const before of ["Inh.", "Für den Auftragnehmer:", "Foto 2 –"]) {
    expect(tr(`${before} Urlaub`)).toBe(`${before} Urlaub`);
  }
  speak("DE", "de");
  expect(tr(german)).toBe(german);
});

// A greeting by salutation needs a last name: "Frau" with an empty one gets the neutral form, just
// like no customer at all. Only the family greeting uses the title, and only "Divers" the first
// name.
test.each([
  [null, "Madame, Monsieur,"],
  [{ salutation: "Herr" }, "Monsieur,"],
  [{ salutation: "Frau", lastName: "" }, "Madame, Monsieur,"],
  [{ salutation: "Familie", title: "Dr." }, "Chère famille Dr. Baum,"],
  [{ salutation: "Divers" }, "Bonjour Miriam Baum,"],
  [{ salutation: "" }, "Madame, Monsieur,"],
])("the French greeting of %o", (fields, greeting) => {
  expect(salutation(fields && customer(fields), "fr")).toBe(greeting);
  // Undefined leaves the greeting of a German letter to its layout.
  expect(salutation(fields && customer(fields), "de")).toBeUndefined();
});

describe("the firm's texts", () => {
  test("follow the country until the firm writes its own", () => {
    const french = firm("FR");
    expect(texts(french, "fr")).toMatchObject({
      greeting: "Cordialement",
      abOutro: TEXTS_FR.abOutro,
    });
    // Two empty texts fare differently. The payment text has a French default for France, which
    // replaces an empty entry; `abOutro` has none, so the firm's empty text stands.
    french.textsFr = { ...french.textsFr, greeting: "Bien à vous", payment: "", abOutro: "" };
    expect(texts(french, "fr")).toMatchObject({
      greeting: "Bien à vous",
      payment: TEXTS_FRANCE.payment,
      abOutro: "",
    });
  });

  test("of a Swiss firm ask to pay with the slip, if there is one", () => {
    const swiss = firm("CH");
    expect(texts(swiss, "fr").payment).toBe(TEXTS_FR.paymentQr);
    expect(texts(swiss, "de")).toEqual(swiss.texts);
    // None of these accounts allows a payment slip, so the wording must not mention one.
    for (const fault of [{ iban: "DE89370400440532013000" }, { iban: "CH93 0076" }, { iban: "" }]) {
      // A copy keeps the bank details of `swiss` intact for the last check, but it shares
      // `textsFr` with it. Changing `swiss.textsFr` before this loop would therefore alter these
      // results too.
      const slipless = { ...swiss, bank: { ...swiss.bank, ...fault } };
      expect(texts(slipless, "fr").payment).toBe(TEXTS_FR.payment);
      // Even a stored slip wording is dropped when there is no slip.
      const textsFr = { ...slipless.textsFr, payment: TEXTS_FR.paymentQr };
      expect(texts({ ...slipless, textsFr }, "fr").payment).toBe(TEXTS_FR.payment);
      expect(texts(slipless, "de").payment).toBe(TEXTS_DE.payment);
    }
    // Wording of the firm's own differs from the default, so it isn't swapped for the slip text
    // although this firm has a slip.
    swiss.textsFr.payment = "Merci de payer vite.";
    expect(texts(swiss, "fr").payment).toBe("Merci de payer vite.");
  });
});

// Typed fields are filled with "Zz", so that what remains in both languages can be told from fixed
// text of the layout.
test("no fixed text of a letter stays German", () => {
  const own = { name: "Zz", desc: "Zz" };
  const draft: Partial<Doc> = {
    ...{ subject: "Zz", intro: "Zz", outro: "Zz", reference: "Zz", number: "1", sourceNumber: "2" },
    items: [
      title("Zz"),
      work(9, { ...own, bkp: "211", color: "Zz", discount: 5 }),
      work(9, { ...own, vat: 7, optional: true }),
      work(9, { ...own, vat: 0 }),
      item({ kind: "break" }),
      work(9, own),
    ],
    discount: { type: "percent", value: 3 },
  };
  // 19 % of 1.00 is 0.19, so the deducted group is consistent in itself.
  const down = deduction([{ rate: 19, base: toCents(1), vat: toCents(0.19) }]);
  const partial = {
    kind: "abschlag",
    n: 1,
    mode: "pct",
    value: 30,
    offerGross: toCents(9),
    before: toCents(1),
  } as const;
  const levels = [1, 2, 3] as const;
  // The variants differ in what makes a layout print other fixed texts: no number, no service
  // date, a down payment, deductions, a cancellation, and the three reminder levels.
  const letters: ((fields: Partial<Doc>, ctx: Ctx) => Page[])[] = [
    (fields, ctx) => layout.quote(offer(fields), ctx),
    (fields, ctx) => layout.quote(offer({ ...fields, number: "" }), ctx),
    (fields, ctx) => layout.quote(offer(fields), { ...ctx, variant: "ab" }),
    (fields, ctx) => layout.invoice(invoice(fields), ctx),
    (fields, ctx) => layout.invoice(invoice({ ...fields, serviceDate: "" }), ctx),
    (fields, ctx) => layout.invoice(invoice({ ...fields, partial }), ctx),
    (fields, ctx) => layout.invoice(invoice({ ...fields, deductions: [down] }), ctx),
    (fields, ctx) =>
      layout.invoice(
        invoice({ ...fields, isStorno: true, refNumber: "3", refDate: "2026-03-01" }),
        ctx,
      ),
    ...levels.map((level) => (fields: Partial<Doc>, ctx: Ctx) => {
      const dates = { id: "r", date: "2026-04-01", deadline: "2026-04-10" };
      return layout.reminder(
        invoice(fields),
        { ...dates, level, fee: toCents(5), text: "Zz" },
        ctx,
      );
    }),
  ];
  const printed = (pages: Page[]) =>
    pages.flatMap(({ items }) => items.flatMap((drawn) => (drawn.t === "text" ? [drawn.v] : [])));

  const untranslated = new Set<string>();
  for (const land of ["DE", "CH"] as const) {
    const settings = firm(land);
    const cust = customer({
      firstName: "Zz",
      lastName: "Zz",
      city: "Zz",
      street: "Zz",
      country: "",
    });
    Object.assign(settings.company, { name: "Zz", owner: "Zz", street: "Zz", city: "Zz" });
    settings.bank.name = settings.bank.holder = "Zz";
    for (const taxMode of ["standard", "kleinunternehmer", "reverse"] as const) {
      for (const letter of letters) {
        const write = (lang: DocLang) =>
          printed(
            letter(
              { ...draft, taxMode },
              { s: { ...settings, texts: texts(settings, lang) }, lang, cust },
            ),
          );
        // Compared as whole strings within the same letter, country and tax mode: a French text
        // that also occurs in the German rendering counts as untranslated.
        const german = new Set(write("de"));
        for (const text of write("fr")) if (german.has(text)) untranslated.add(text);
      }
    }
  }
  // What may be equal in both languages: strings without letters, those containing "Zz", and codes
  // or terms that aren't translated, such as IBAN.
  const sameInBoth =
    /^(\P{L}+|.*\b(Zz|CHF|IBAN)\b.*|.*@.*|www.*|RF.*|CH\d.*|K-.*|GiroCode|Pos\.)$/u;
  expect([...untranslated].filter((text) => !sameInBoth.test(text))).toEqual([]);
});
