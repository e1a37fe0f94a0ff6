/*
 * Checks how settings are read and written by path, which invoice data count as missing, who holds
 * the account, which wording documents show and how user names are formed. Within a test the
 * settings are changed step by step, so later expectations rest on the earlier changes. The
 * country is kept in the region module, set directly or through applyCountry, and it decides which
 * numbers and texts are expected.
 */
import { afterEach, expect, test } from "vitest";
import * as region from "../base/region.ts";
import { applyCountry, emptyData } from "../data/index.ts";
import { defaultSettings } from "../data/settings.ts";
import { TEXTS_CH, TEXTS_FR, TEXTS_FRANCE } from "../documents/doclang/index.ts";
import { accountHolder } from "./legalForm.ts";
import { missingData } from "./missing.ts";
import { setAt, valueAt } from "./paths.ts";
import { defaultText, shownText } from "./texts.ts";
import { usernameFrom } from "./username.ts";

// The country outlives a test, so without this reset the next one would start in France or
// Switzerland.
afterEach(() => region.set("DE"));

test("a path leads to its setting, and into nothing when that is gone", () => {
  const settings = defaultSettings();
  expect(valueAt(settings, "fr.decennale.zone")).toBe("");
  expect(setAt(settings, "costs.vehicles.2.wear", 0.3)).toBe(true);
  expect(settings.costs.vehicles[2]?.wear).toBe(0.3);
  // There are three vehicles, so index 3 leads to undefined and setAt refuses before it writes; no
  // fourth row appears.
  expect(setAt(settings, "costs.vehicles.3.wear", 0.3)).toBe(false);
  expect(settings.costs.vehicles).toHaveLength(3);
  // Only own properties count on the way: the inherited constructor reads as undefined, and
  // __proto__ gives setAt no place to write.
  expect(valueAt(settings, "company.constructor.name")).toBeUndefined();
  expect(setAt(settings, "__proto__.isAdmin", true)).toBe(false);
});

test("each country asks for its own number on invoices", () => {
  const settings = defaultSettings();
  const missing = () => missingData(settings).map(({ item }) => item);
  const all = ["Firmenname", "Anschrift der Firma"];
  const last = "IBAN für die Rechnungen";
  expect(missing()).toEqual([...all, "Steuernummer oder USt-IdNr.", last]);
  region.set("FR");
  // In France only the SIRET counts, so this VAT number does not fill the gap.
  settings.tax.vatId = "FR12 345678901";
  expect(missing()).toEqual([...all, "SIRET", last]);
  region.set("CH");
  // A city of blanks is trimmed to nothing and leaves the address incomplete.
  Object.assign(settings.company, { name: "Ott", street: "Weg 1", zip: "8000", city: " " });
  expect(missing()).toEqual(["Anschrift der Firma", last]);
  settings.bank.iban = "DE89 3704 0044 0532 0130 00";
  expect(missing()).toContain("Schweizer IBAN für die QR-Rechnung");
  // The last digit should be 7, so the check fails as "wrong", which brings back the general IBAN
  // item instead of the Swiss one.
  settings.bank.iban = "CH93 0076 2011 6238 5295 8";
  // Without VAT a Swiss firm has no number to print.
  settings.tax.vatId = "";
  expect(missing()).toContain("Steuernummer oder USt-IdNr.");
  settings.tax.mode = "kleinunternehmer";
  expect(missing()).toEqual(["Anschrift der Firma", last]);
});

test.each([
  ["Sanitär Bünzli AG", "", true],
  ["Gartenbau Weiß gmbh & Co. KG", "", true],
  ["Menuiserie Duval", "SARL", true],
  ["Electricité Rochat Sàrl", "", true],
  ["Weiß UG (haftungsbeschränkt)", "", true],
  ["Sanitaires Rochat S.A.", "", true],
  ["Rochat Frères S.à r.l.", "", true],
  ["Weiß Aktiengesellschaft", "", true],
  ["Dr. S. A. Weiß", "", false],
  ["Malerei Sagel", "", false],
  ["Jonas Weiß e.K.", "", false],
  ["Menuiserie Duval", "EI", false],
])("whether %s %s holds its own account", (name, legalForm, isFirm) => {
  const settings = defaultSettings();
  Object.assign(settings.company, { name, owner: "Jonas Weiß" });
  settings.fr.legalForm = legalForm;
  const holder = isFirm ? name : "Jonas Weiß";
  expect(accountHolder(settings)).toBe(holder);
  // A holder equal to the owner gives way to the company name when there is a legal form; any
  // other name, as below, is kept.
  settings.bank.holder = "Jonas Weiß";
  expect(accountHolder(settings)).toBe(holder);
  settings.bank.holder = "Weiß Treuhandkonto";
  expect(accountHolder(settings)).toBe("Weiß Treuhandkonto");
});

test("texts that nobody wrote follow the country, also where they are edited", () => {
  const data = emptyData("bau");
  const { settings } = data;
  settings.textsFr.greeting = "À bientôt";
  const shown = () => [
    shownText(settings, "de", "payment"),
    shownText(settings, "fr", "payment"),
    shownText(settings, "fr", "greeting"),
  ];
  applyCountry(data, "CH");
  Object.assign(settings.company, { name: "Ott", zip: "8000", city: "Zürich" });
  // With name, zip, city and a valid Swiss IBAN the firm has a payment slip, so the untouched
  // French payment text becomes paymentQr.
  settings.bank.iban = "CH93 0076 2011 6238 5295 7";
  expect(shown()).toEqual([TEXTS_CH.payment, TEXTS_FR.paymentQr, "À bientôt"]);
  expect(defaultText("de", "payment")).toBe(TEXTS_CH.payment);
  applyCountry(data, "FR");
  expect(shown()).toEqual([defaultText("de", "payment"), TEXTS_FRANCE.payment, "À bientôt"]);
  const vehicles = settings.costs.vehicles.map(({ name }) => name);
  expect(vehicles).toEqual(["Fourgon", "Camionnette à plateau avec remorque", "Voiture"]);
  // An emptied text is nobody's default.
  settings.textsFr.payment = "";
  expect(shownText(settings, "fr", "payment")).toBe("");
});

test("a user name in plain letters", () => {
  // Trimming comes first, or the leading blanks would make the first part empty.
  expect(usernameFrom("  Zoë-Élise Weiß")).toBe("zoe-elise");
  expect(usernameFrom("")).toBe("");
});
