// What is still to be done, whatever it is: "un terrain à débroussailler", "eine Wiese zum Mulchen".

import { isVerb } from "../../library/index.ts";
import { norm } from "../../words/text.ts";
import { naming, scoreOf, THING } from "../roles.ts";

/** "J'ai un dressing à monter", "ragréage à prévoir" */
export function isToDo(text: string): boolean {
  const verb = norm(TO_DO.exec(text)?.[1]);
  return verb === "prevoir" || isVerb(verb);
}

/** "Un terrain de 500 m² à débroussailler", "eine Wiese zum Mulchen", whatever that is. But "une maison à vendre" is none. */
export const isLeftToDo = (text: string) =>
  LEFT_TO_DO.test(text) && scoreOf(text) < THING && naming(text).length > 1;

/** What people also speak of doing, and that is no work */
export const TALKING =
  "avoir|être|savoir|faire|voir|prendre|passer|venir|aller|choisir|discuter|parler|laisser|garder|fermer|ouvrir|vendre|acheter|conna[iî]tre|envoyer|fixer|demander|attendre|payer|r[ée]gler|montrer|expliquer|comparer|d[ée]cider|recevoir|donner|rappeler|confirmer|contacter|convenir";

const LEFT_TO_DO = new RegExp(
  [
    `(?<=(?<!\\p{L})(?:une?|des|nos|notre|\\d+) [^,]*\\p{L}{3}[^,]*)(?<!(?:plus|pas|encore)) à (?!${TALKING}|louer|assurer|nourrir|habiter|vivre|manger|coucher|partir|finir|terminer|r[ée]nover)\\p{Ll}{4,}(?:er|ir|re)(?!\\p{L})`,
    "(?<=\\p{L}{3}[^,]*) zum (?!Wohn|Ess|Schlaf|Arbeit|Verkauf|Vermiet|Verschenk|Abhol|Leb)\\p{Lu}\\p{L}{3,}(?:en|ern|eln)[\\s.]*$",
    "(?<=\\p{L}{3}[^,]*) p[ëe]r me (?:[eiu] )?(?!jet|ban|fjet|ndej|shit|hap|lësh|lesh)\\p{L}{4,}",
  ].join("|"),
  "u",
);
/** "Un cerisier à élaguer" */
export const TO_DO = /(?<!\p{L})à (\p{L}{2,}(?:er|ir|re))(?!\p{L})/iu;
