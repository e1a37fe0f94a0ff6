// Names of three letters are as short as small words, but a firm's figures aren't those of one customer.

import { expect, test } from "vitest";
import { newCustomer } from "../../../core/sales/customer.ts";
import { firm } from "../../base/state.ts";
import { ask, open, opened } from "./firm.ts";

/**
 * The short word stands first, last or is the whole name. "Rey" and "Roy" differ in one letter, so
 * a search that forgives typing errors must still keep them apart.
 */
const NAMES = ["Ott & Söhne GmbH", "KWL AG", "ABB", "BMS Bau", "Rey Fils", "Garage Roy"];

/**
 * The name serves as the id as well, so that the paths and links expected below can be read off
 * the name. It works on the data that open returns, which is why open comes first.
 */
function openWithThem(lang: "de" | "sq" | "fr") {
  const data = open(lang);
  for (const company of NAMES)
    data.customers.push({ ...newCustomer(), id: company, type: "firma", company });
}

/**
 * Each question is paired with the full name its answer must contain. Some are in lower case,
 * where no capital letter hints at a name.
 */
const OF = {
  de: [
    ["Was schuldet uns Ott?", "Ott & Söhne GmbH"],
    ["Ott schuldet uns noch wie viel?", "Ott & Söhne GmbH"],
    ["Umsatz mit Ott", "Ott & Söhne GmbH"],
    ["ott rechnungen", "Ott & Söhne GmbH"],
    ["Hat KWL bezahlt?", "KWL AG"],
    ["umsatz abb", "ABB"],
    ["Offene Rechnungen BMS", "BMS Bau"],
  ],
  sq: [
    ["Sa na ka borxh Ott?", "Ott & Söhne GmbH"],
    ["Faturat e Rey", "Rey Fils"],
    ["Qarkullimi me KWL", "KWL AG"],
  ],
  fr: [
    ["Est-ce que Rey a payé ?", "Rey Fils"],
    ["Chiffre d'affaires avec Roy", "Garage Roy"],
    ["Combien nous doit KWL ?", "KWL AG"],
  ],
} as const;

test.each(["de", "sq", "fr"] as const)("a customer is known by three letters, in %s", (lang) => {
  openWithThem(lang);
  const told = OF[lang].map(([question]) => ask(question)?.say);
  expect(told).toEqual(OF[lang].map(([, name]) => expect.stringContaining(name)));
  // Opening goes by the same short name as asking, and the path holds the id as it is, with its
  // spaces and "&".
  ask(lang === "fr" ? "Ouvre Ott" : lang === "sq" ? "Hap Ott" : "Öffne Ott");
  expect(opened).toHaveBeenLastCalledWith("/kunden/Ott & Söhne GmbH");
});

/**
 * These are asked of the firm without the added customers. "Rey" is in both tables: known above,
 * unknown here, so the difference comes from the data and not from the word.
 */
const UNKNOWN = {
  de: [
    ["Umsatz in Ulm", "Ulm"],
    ["Was schuldet uns Abt?", "Abt"],
    ["Umsatz mit Uhl", "Uhl"],
    ["umsatz mit uhl", "uhl"],
    ["Was schulden wir KTM?", "KTM"],
    ["Öffne Uhl", "Uhl"],
  ],
  sq: [
    ["A ka paguar Uhl?", "Uhl"],
    ["Qarkullimi me Abt", "Abt"],
  ],
  fr: [
    ["Est-ce que Rey a payé ?", "Rey"],
    ["Chiffre d'affaires à Gex", "Gex"],
  ],
} as const;

test.each(["de", "sq", "fr"] as const)("whoever is unknown is named, in %s", (lang) => {
  open(lang);
  const told = UNKNOWN[lang].map(([question]) => ask(question)?.say);
  // The name must come back in quotes, spelled as in the question, "uhl" included. The optional
  // space allows for French, which sets one inside its quotation marks.
  expect(told).toEqual(
    UNKNOWN[lang].map(([, name]) => expect.stringMatching(new RegExp(`[„«]\\s?${name}\\s?[“»]`))),
  );
});

const SHARED = {
  de: [
    "Was schuldet uns Ott?",
    "umsatz ott",
    "Öffne Ott",
    "Telefonnummer Ott",
    "Was haben wir an Ott verdient?",
  ],
  sq: ["Sa na ka borxh Ott?", "Faturat e Ott"],
  fr: ["Est-ce que Ott a payé ?", "Chiffre d'affaires avec Ott"],
} as const;

test.each(["de", "sq", "fr"] as const)(
  "who is meant by a name that several bear is asked back, in %s",
  (lang) => {
    openWithThem(lang);
    // Adds to the firm in the state, so customers can still be added between two questions.
    const bears = (company: string) =>
      firm().customers.push({ ...newCustomer(), id: company, type: "firma", company });
    for (const company of ["Ott Bau AG", "Holzbau Renk GmbH", "Holzbau Sutter AG"]) bears(company);
    // The same questions with a longer shared name: "umsatz ott" becomes "umsatz Holzbau". The
    // rule about several bearers must not hang on the length of three letters.
    const longer = SHARED[lang].map((question) => question.replace(/ott/i, "Holzbau"));
    for (const question of [...SHARED[lang], ...longer]) {
      const names = /ott/i.test(question)
        ? ["Ott & Söhne GmbH", "Ott Bau AG"]
        : ["Holzbau Renk GmbH", "Holzbau Sutter AG"];
      // If there is no answer at all, both are undefined and the comparisons below fail instead of
      // throwing here.
      const { rows, chips } = ask(question) ?? {};
      expect(rows?.map(({ t, href }) => [t, href])).toEqual(
        names.map((name) => [name, `#/kunden/${name}`]),
      );
      // A chip is the question itself with the full name put in: "Öffne Ott" gives "Öffne Ott &
      // Söhne GmbH" and "Öffne Ott Bau AG". What was asked is thereby kept.
      expect(chips).toEqual(names.map((name) => question.replace(/ott|holzbau/i, name)));
    }
    // Asking what a chip says must settle the matter. The replacement minds capitals, so the first
    // question of each language has to spell "Ott" with one.
    expect(ask(SHARED[lang][0].replace("Ott", "Ott Bau AG"))?.say).toContain("Ott Bau AG");

    // Father and son are told apart by where they live.
    bears("Ott Bau AG");
    // Three rows now, two of them with the same name. Chips would be of no use, since even the
    // full name still fits two customers.
    expect(ask(SHARED[lang][0])).toMatchObject({ rows: { length: 3 }, chips: [] });
  },
);

test.each([
  ["de", "Können Sie mir die offenen Rechnungen von uns zeigen?"],
  ["de", "Was hat er uns pro Tag gekostet und wer war vor Ort?"],
  ["sq", "Sa na kanë borxh klientët për sot dhe nga muaji i kaluar?"],
  ["fr", "Est-ce que les clients nous ont tout payé cet été ?"],
  ["fr", "Paiements aujourd'hui"],
] as const)("small words are no names, in %s: %s", (lang, question) => {
  open(lang);
  // Forbids exactly three letters in quotes, the form in which an unknown name is reported. A
  // longer quoted word may pass. The u flag makes \p{L} work, so that "été" counts as three
  // letters.
  expect(ask(question)?.say).not.toMatch(/[„«]\s?\p{L}{3}\s?[“»]/u);
});
