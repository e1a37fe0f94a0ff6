// Names of three letters are as short as small words, but a firm's figures aren't those of one customer.

import { expect, test } from "vitest";
import { newCustomer } from "../../../core/sales/customer.ts";
import { ask, open, opened } from "./firm.ts";

const NAMES = ["Ott & Söhne GmbH", "KWL AG", "ABB", "BMS Bau", "Rey Fils", "Garage Roy"];

function openWithThem(lang: "de" | "sq" | "fr") {
  const data = open(lang);
  for (const company of NAMES)
    data.customers.push({ ...newCustomer(), id: company, type: "firma", company });
}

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
  ask(lang === "fr" ? "Ouvre Ott" : lang === "sq" ? "Hap Ott" : "Öffne Ott");
  expect(opened).toHaveBeenLastCalledWith("/kunden/Ott & Söhne GmbH");
});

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
  expect(told).toEqual(
    UNKNOWN[lang].map(([, name]) => expect.stringMatching(new RegExp(`[„«]\\s?${name}\\s?[“»]`))),
  );
});

test.each([
  ["de", "Können Sie mir die offenen Rechnungen von uns zeigen?"],
  ["de", "Was hat er uns pro Tag gekostet und wer war vor Ort?"],
  ["sq", "Sa na kanë borxh klientët për sot dhe nga muaji i kaluar?"],
  ["fr", "Est-ce que les clients nous ont tout payé cet été ?"],
  ["fr", "Paiements aujourd'hui"],
] as const)("small words are no names, in %s: %s", (lang, question) => {
  open(lang);
  expect(ask(question)?.say).not.toMatch(/[„«]\s?\p{L}{3}\s?[“»]/u);
});
