/*
 * Checks how the firm's country is found and what follows from it: number style, features, the
 * language for a postcode and the wording of texts. The current country and language are state of
 * their modules, so both are put back after each test.
 */
import { afterEach, expect, test } from "vitest";
import * as i18n from "./i18n.ts";
import { fmtMoney, toCents } from "./money.ts";
import * as region from "./region.ts";

afterEach(() => {
  region.set("DE");
  i18n.setLang("de");
});

// `land` wins over the text. Switzerland is recognised anywhere in that text, but France only as
// the whole of it, so "Frankreich-Süd" falls back to DE.
test.each([
  [{ company: { land: "FR", country: "Schweiz" } }, "FR"],
  [{ company: { country: "Confoederatio: SWITZERLAND" } }, "CH"],
  [{ company: { country: " France " } }, "FR"],
  [{ company: { country: "Frankreich-Süd" } }, "DE"],
  [{}, "DE"],
])("the country of %j is %s", (settings, code) => {
  expect(region.set(settings).code).toBe(code);
});

test("the number style follows the country", () => {
  region.set("CH");
  expect(fmtMoney(toCents(1))).toBe("CHF\u00a01.00");
  expect(region.has("qrbill")).toBe(true);
  // Every object inherits a `constructor`; only a feature's own entry counts.
  expect(region.has("constructor")).toBe(false);
});

// Narrow ranges stand before the wide ones around them: 1715 is "de" inside 1000 to 2499, and 3970
// is "de" inside 3960 to 3979.
test.each([
  ["1700", "fr"],
  ["1715", "de"],
  ["2502", ""],
  ["3970", "de"],
  ["3960", "fr"],
  ["3979", "fr"],
  ["6900", ""],
  [" 8000 ", "de"],
  ["80331", ""],
])("postcode %s suggests %j", (zip, lang) => {
  expect(region.zipLang(zip)).toBe(lang);
});

test("texts: fallback to German, hints, parameters and Swiss wording", () => {
  // The key is the German text; the first entry serves "sq", the second "fr". An empty one falls
  // back to German.
  i18n.addTexts({
    "Urlaubstage von {name}": ["Ditët e pushimit të {name}", "Congés de {name}"],
    "{n} €": ["{n} €", "{n} €"],
    Leer: ["", ""],
    "Für den Steuerberater": ["", "Pour la fiduciaire"],
    "Treuhand & Beratung": ["", "Fiduciaire et conseil"],
  });
  // From here on the order matters, as each expectation rests on the country and language set
  // last.
  region.set("CH");
  // An amount keeps its currency.
  expect(i18n.translate("Betrag in €: {x}", { x: "12,00 €" })).toBe("Betrag in CHF: 12,00 €");
  expect(i18n.translate("Urlaubstage von {name}", { name: "Urlaub" })).toBe(
    "Ferientage von Ferien",
  );
  expect(i18n.translate("USt-IdNr., USt., MwSt., Umsatzsteuersatz, Urlaubs")).toBe(
    "UID/MWST-Nr., MWST, MwSt., Mehrwertsteuersatz, Feriens",
  );
  i18n.setLang("fr");
  expect(i18n.translate("Für den Steuerberater")).toBe("Pour la fiduciaire");
  region.set("FR");
  expect(i18n.translate("Für den Steuerberater")).toBe("Pour l’expert-comptable");
  expect(i18n.translate("Treuhand & Beratung")).toBe("Expert-comptable et conseil");
  region.set("CH");
  expect(i18n.setLang("sq")).toBe("sq");
  // The € of the template turns into CHF, while the value goes in literally, neither filled again
  // nor read as a replacement pattern.
  expect(i18n.translate("{n} €", { n: "$& {n}" })).toBe("$& {n} CHF");
  expect(i18n.translate("Leer")).toBe("Leer");
  expect(i18n.translate("constructor")).toBe("constructor");
  expect(i18n.hintOf("{n} €")).toBe("{n} €");
  expect(i18n.hintOf("Unbekannt")).toBe("");
  expect(i18n.setLang("fr")).toBe("fr");
  expect(i18n.locale()).toBe("fr-CH");
  expect(i18n.hintOf("{n} €")).toBe("");
  expect(i18n.setLang("en")).toBe("de");
});
