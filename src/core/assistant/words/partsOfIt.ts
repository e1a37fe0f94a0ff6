// Whether what is counted only belongs to one thing: nobody orders the doors of "une armoire 3 portes" alone.

import { isVerb } from "../library/index.ts";
import { form, says } from "./lexicon.ts";
import { servicesIn } from "./services.ts";

/** "Mon canapé 3 places", "une armoire 3 portes": of a single thing it tells how large that is. */
export function isOfOne(before: string, behind: string): boolean {
  const [, thing = "", quality = ""] = ONE_THING.exec(before) ?? [];
  const [part = ""] = /^\p{L}+/u.exec(behind) ?? [];
  // "Un devis 3 fenêtres", "un nettoyage 12 vitres"
  // And "unsere Fenster alle zwei Wochen" isn't one. "Mein Vater braucht 5 Steckdosen", "unsere Schule bestellt 5 neue Tafeln"
  const isOther = (word: string) => isVerb(word) || NO_THING.some((list) => says(list, word));
  if (!thing || !part || [thing, quality.trim(), part].some(isOther) || says("new", part))
    return false;
  // "Une tonte deux fois par mois"
  if (/^(?:fois|mal|here)$/.test(part)) return false;
  // "Une porte 3 prises", as people speak, are two works.
  return servicesIn(part)[0]?.e.unit !== "Stk" || says("furniture", thing);
}
const NO_THING = [
  ...(["place", "office", "fault", "people", "time"] as const),
  ...(["kin", "tradesman", "asks", "need", "wish"] as const),
];
const ONE_THING = new RegExp(
  `(?<!\\p{L}|(?:pour|chez|dans|sur|a|avec|de|fur|bei|in|an|auf|mit|von|per|te|tek|ne|me) )(?:${form("one")}|mon|ma|notre|meine?n?|unsere?n?)\\s+(\\p{L}[\\p{L}-]{2,})(\\s\\p{L}{4,})?\\s+(?:(?:a|de) )?$`,
  "u",
);

/** "Serrure 3 points", "fenêtre 2 vantaux": of what kind it is */
export const isOfKind = (before: string, behind: string) => KIND.test(`${before}@${behind}`);
const KIND =
  /\p{L}{4}\s@(?:vantaux|couverts|feux|tiroirs|sitzer|flugelig|turig)(?!\p{L})|(?:^|\s)(?:an|ne)\s@(?:stellen|vende)(?!\p{L})|(?:serrure|verrou|fermeture)s?\s@points(?!\p{L})/u;

/** "Briefkastenanlage (8 Fächer)", "armoire avec 4 tiroirs": nobody orders them alone. */
export const isInIt = (before: string, behind: string) =>
  COMPARTMENT.test(behind) &&
  /\p{L}{3}.*(?:mit|avec|me|\()\s*$/su.test(before) &&
  servicesIn(before).length === 0;
const COMPARTMENT =
  /^(?:fach|facher|fachern|abteilen?|schubladen?|pfosten|einlegeboden|regalboden|tablare?|compartiments?|cases|casiers?|tiroirs?|tablettes?|poteaux|ndarje|sirtar[ea]?|shtylla)(?!\p{L})/u;

const STEM = 5;

/** "Eine Treppe mit 16 Stufen" */
export function isOfIt(before: string, behind: string): boolean {
  const [, thing = ""] = /^(.+)(?:mit|avec|me|\()\s*$/su.exec(before) ?? [];
  const [part = ""] = /^\p{L}+/u.exec(behind) ?? [];
  const service = thing && servicesIn(part)[0]?.e;
  // "Das Lackieren der Holztreppe mit 15 Stufen"
  const [last = ""] = /\p{L}+(?: sur mesures?| nach mass| me mase)?\P{L}*$/u.exec(thing) ?? [];
  // "Ein Schrank mit 6 Türen"
  if (says("furniture", last) && !says("furniture", part)) return true;
  // "Die Reinigung der Fenster (24 Fenster)" counts them.
  const isSame = last.slice(0, STEM) === part.slice(0, STEM);
  return (
    Boolean(service) && !isSame && [thing, last].some((it) => servicesIn(it)[0]?.e === service)
  );
}
