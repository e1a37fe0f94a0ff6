/*
 * Goes from the parts of a bill to the printed slip: accounts, references, streets and countries
 * first, then the 31 lines built from them, then the drawn page. One payment with untidy spaces,
 * line breaks and lower case is the base, and later cases spread it and replace some fields. The
 * slip cases draw into an empty page and save it as a PDF to read code or words back, while
 * positions are checked on the page items.
 */
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { fontFiles } from "../../../scripts/fontFiles.ts";
import { damage, qrText, savePdf, words } from "../../../scripts/pdfTools.ts";
import { width } from "./fonts.ts";
import { MM, type Page, type PageItem } from "./page.ts";
import {
  type BillPayment,
  countryCode,
  draw,
  ibanOk,
  isQrIban,
  payload,
  qrr,
  refValid,
  scor,
  splitStreet,
} from "./qrbill.ts";
import { pdf } from "./render/index.ts";
import { useFonts } from "./ttf.ts";

const payment: BillPayment = {
  iban: "ch93 0076 2011 6238 5295 7",
  creditor: { name: "Maler Zürcher AG", street: "Seestrasse 12a", zip: "8002", city: "Zürich" },
  amountCents: 123450,
  debtor: {
    name: "Hans\nMuster",
    street: "Am Rain 5 - 7",
    zip: "79539",
    city: "Lörrach",
    country: "Deutschland",
  },
  reference: "RE-2026-0042",
  message: "Rechnung  RE-2026-0042\r\nDanke",
};
const QR_IBAN = "CH44 3199 9123 0008 8901 2";

test("accounts", () => {
  expect([payment.iban, QR_IBAN, "LI21 0881 0000 2324 013A A"].map(ibanOk)).toEqual([
    true,
    true,
    true,
  ]);
  expect(["DE89370400440532013000", "CH9300762011623852958", "CH93"].map(ibanOk)).toEqual([
    false,
    false,
    false,
  ]);
  const institutions = ["29999", "30000", "31999", "32000"];
  expect(institutions.map((number) => isQrIban(`CH00 ${number}`))).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

describe("references", () => {
  test.each([
    ["RE-2026-0042", "000000000000000000202600427"],
    // The example of the standard.
    ["21 00000 00003 13947 14300 0901", "210000000003139471430009017"],
    ["99921000000000313947143000901", "210000000003139471430009017"],
  ])("%s for a QR account", (base, reference) => {
    // Only digits count, filled with zeros to 26: 20260042 gets 18 in front and the check digit 7.
    // Of 29 digits the last 26 stay, so the leading 999 drops out.
    expect(qrr(base)).toBe(reference);
    expect(refValid("QRR", reference)).toBe(true);
    expect(
      refValid(
        "QRR",
        reference.replace(/.$/, (digit) => String((Number(digit) + 1) % 10)),
      ),
    ).toBe(false);
  });

  test.each([
    ["539007547034", "RF18539007547034"],
    ["re-2026-0042", "RF97RE20260042"],
    ["–", "RF040"],
    [`${"X".repeat(9)}ABCDEFGHIJKLMNOPQRSTU`, "RF95ABCDEFGHIJKLMNOPQRSTU"],
  ])("%s for any other", (base, reference) => {
    // A base without letters or digits falls back to 0, and of 30 signs the last 21 stay, which
    // drops the nine X.
    expect(scor(base)).toBe(reference);
    expect(refValid("SCOR", reference)).toBe(true);
    // Modulo 97, 01 equals 98, so it is wrong here only because no case has 98 as its check
    // digits.
    expect(refValid("SCOR", `RF01${reference.slice(4)}`)).toBe(false);
  });

  test("without a type there is none", () => {
    expect([refValid("NON", ""), refValid("NON", "1")]).toEqual([true, false]);
  });
});

test.each([
  ["Musterstrasse 12a", "Musterstrasse", "12a"],
  [" Am  Rain 5 - 7 b", "Am Rain", "5-7b"],
  ["Haus 3 Weg 12 A", "Haus 3 Weg", "12A"],
  ["12, rue du Lac", "12, rue du Lac", ""],
  ["Strasse 17 4", "Strasse 17 4", ""],
  ["", "", ""],
])("%s is a street with a house number", (text, street, house) => {
  // The house number must end the text and follow a word that does not end in a digit. So "17 4"
  // stays with its street, while "5 - 7 b" is split off and loses its spaces.
  expect(splitStreet(text)).toEqual({ street, house });
});

test("countries by code and by name", () => {
  const countries = ["Schweiz", "de", " Österreich", "Türkei", "Kosovo", "", undefined, "Atlantis"];
  expect(countries.map(countryCode)).toEqual(["CH", "DE", "AT", "TR", "XK", "CH", "CH", undefined]);
});

describe("payload", () => {
  test("has its 31 lines", () => {
    const { text, lines } = payload(payment);
    expect(text.split("\r\n")).toEqual(lines);
    expect(lines).toEqual([
      ...["SPC", "0200", "1", "CH9300762011623852957"],
      ...["S", "Maler Zürcher AG", "Seestrasse", "12a", "8002", "Zürich", "CH"],
      ...["", "", "", "", "", "", ""],
      ...["1234.50", "CHF"],
      ...["S", "Hans Muster", "Am Rain", "5-7", "79539", "Lörrach", "DE"],
      ...["SCOR", "RF97RE20260042", "Rechnung RE-2026-0042 Danke", "EPD"],
    ]);
  });

  test.each([
    ["a name", { name: " " }],
    ["a postcode", { zip: "" }],
    ["a town", { city: undefined }],
    ["a country that exists", { country: "Atlantis" }],
  ])("names no payer without %s", (_, fields) => {
    const debtor = { ...payment.debtor, ...fields };
    const given = { ...payment, iban: QR_IBAN, amountCents: 0, debtor };
    const { lines, type } = payload(given);
    expect(type).toBe("QRR");
    expect(lines).toHaveLength(31);
    // Entries 18 and 19 are amount and currency, 20 to 26 the payer: one unusable field empties
    // all seven, and an amount of 0 leaves its line blank.
    expect(lines.slice(18, 27)).toEqual(["", "CHF", "", "", "", "", "", "", ""]);
    const page: Page = { items: [] };
    draw({ page }, given);
    // The cross takes four: white margin, black square and two white bars. The frames are the
    // payer's empty spaces, one on the receipt and one in the payment part.
    expect(page.items.filter(({ t }) => t === "rect").length, "cross and two frames").toBe(4 + 2);
  });

  test("holds only the signs that the standard allows", () => {
    // Curly apostrophe and long dashes get their plain form, while quotes, star, Ω and 漢 vanish.
    // No-break and thin space become plain ones.
    const message = "Bünzli’s „Café“ – Łódź\u00a0★ Timișoara\u2009€ 5 — Ωmega 漢";
    expect(payload({ ...payment, message }).lines[29]).toBe(
      "Bünzli's Café - Łódź Timișoara € 5 - mega",
    );
  });
});

describe("the slip", () => {
  beforeAll(() => useFonts(fontFiles));
  afterAll(() => useFonts({}));

  // The creditor's name has 72 characters: the code keeps 70, the slip wraps and prints them all.
  // The message is cut to 140 in both.
  const longest = {
    ...payment,
    iban: QR_IBAN,
    creditor: {
      ...payment.creditor,
      name: "Maler- und Gipsergeschäft Zürcher, Oberholzer & Söhne Aktiengesellschaft",
    },
    debtor: {
      ...payment.debtor,
      name: "Stockwerkeigentümergemeinschaft Bergstrasse 17 bis 23, c/o Immo AG Bern",
    },
    message: "Rechnung für Arbeiten am Dach ".repeat(5),
  };

  test.each([
    ["usual", payment],
    ["without amount and debtor", { ...payment, amountCents: 0, debtor: null }],
    ["longest", longest],
  ])("%s: the code is read from the page and all texts keep to their columns", (_, given) => {
    const page: Page = { items: [] };
    const { text } = draw({ page }, given);
    const path = savePdf(pdf([page]));
    expect(damage(path)).toBe("");
    expect(qrText(path)).toBe(text);

    const ends: [from: number, to: number][] = [
      [5, 57],
      [67, 113],
      [118, 205],
    ];
    for (const item of page.items) {
      if (item.t !== "text" || item.a !== "l") continue;
      // A text belongs to the last column that starts at or left of it, with 0.01 for rounding.
      // Left of them all the end is 0, and the check fails.
      const [, end = 0] = ends.findLast(([from]) => item.x >= from * MM - 0.01) ?? [];
      expect(item.x + width(item.v, item.f, item.s), item.v).toBeLessThanOrEqual(end * MM);
    }
    const code = page.items.find(({ t }) => t === "qr") as Extract<PageItem, { t: "qr" }>;
    const below = page.items.flatMap((item) =>
      item.t === "text" && item.y > code.y + code.size && item.x < 100 * MM && item.x >= 67 * MM
        ? [item.y - 0.73 * item.s]
        : [],
    );
    // The code ends 63 mm below the top of the slip and the capitals of the headings start at 68
    // mm. That is exactly the 5 mm asked for, so rounding needs the 0.1.
    expect(Math.min(...below), "free below the code").toBeGreaterThan(
      code.y + code.size + 5 * MM - 0.1,
    );
    // Items stand in drawing order, so a payer block that ran down past the currency heading would
    // break the ascending heights.
    const receipt = page.items.filter((item) => item.t === "text" && item.x < 10 * MM);
    const heights = receipt.flatMap((item) => (item.t === "text" ? [item.y] : []));
    expect(heights).toEqual(heights.toSorted((a, b) => a - b));
  });

  test("speaks French when asked to", () => {
    const page: Page = { items: [] };
    draw({ page }, payment, "fr");
    const text = words(savePdf(pdf([page])), "poppler").join(" ");
    expect(text).toContain(
      "Récépissé Compte / Payable à CH93 0076 2011 6238 5295 7 Maler Zürcher AG",
    );
    expect(text).toContain("Montant CHF 1 234.50");
    expect(text).toContain("RF97 RE20 2600 42");
  });
});
