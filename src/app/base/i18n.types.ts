// Compiles only while the translation functions refuse what they should.

import type { Texts } from "../../core/base/i18n.ts";
import { t, tn, tWord } from "./i18n.ts";

export function refused(): void {
  t("Angebote");
  t("{n} überfällig", { n: 3 });
  tn(2, "{n} Termin", "{n} Termine");
  tWord("ein Wort der Firma");
  // @ts-expect-error a misspelt key
  t("Angebotte");
  // @ts-expect-error a forgotten parameter
  t("{n} überfällig");
  // @ts-expect-error a parameter of another name
  t("{n} überfällig", { m: 3 });
  // @ts-expect-error a missing translation
  ({ Baustelle: ["Kantieri"] }) satisfies Texts;
}
