// Names of three letters: "Ott", "KWL", "Rey". Small words are as short, so a name has to be written or to stand like one.

import { STOP } from "../words/content.ts";
import { matchesAny, norm, stems } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { FILLERS } from "./fillers.ts";
import { everyPattern } from "./patterns.ts";
import { period } from "./period/period.ts";
import { isKnown } from "./spelling.ts";

/** Those that no other table has. */
const SMALL = new Set(
  stems(`
    ach, afr, aha, aie, ait, als, ami, ans, ata, ato, bah, bas, bie, bin, bon, bzw, cas, cdo, ces, cet, chf, csv, dar,
    del, dic, dim, dir, dot, dun, ehe, ehm, elf, eur, eut, eux, fax, fin, fut, gab, gar, geh, ggf, gib, gji, hab, hej,
    her, hey, hin, hui, ici, ihm, ihn, ihr, iki, ils, inc, ish, jam, jap, jav, jep, job, jua, juj, jus, kat, kem, ken,
    keq, ket, kta, kte, kto, kuj, lag, lan, lej, lek, len, liq, lui, lun, mag, mal, man, mba, mbi, men, mer, mes, min,
    mis, mme, moi, mos, nah, nan, nem, nen, ner, net, nie, nis, nix, nja, nji, nom, non, nul, nun, oho, one, ont, ort,
    osh, oui, pes, peu, pij, pls, plu, pra, pse, psh, puk, qet, qto, ref, rri, saj, seh, sei, sej, ses, sms, soi, son,
    stp, tas, tat, tes, tha, tho, tij, toi, ton, tot, tre, tun, tut, typ, tyn, uhr, ums, usb, usd, usw, vas, vec, ven,
    vet, vgl, via, vij, vit, vje, vor, vos, vue, yne, zoj, zot, zwo`),
);

/** Before these stands whoever is meant, also in small letters. */
const BEFORE = everyPattern`
  (?<=
    (?<!\p{L})(?:
      mit|bei|beim|von|für|an|herrn?|frau|firma|familie|kunden?|avec|chez|pour|client|monsieur
      |madame|famille|nga|te|p[eë]r|klienti|familja
    )\s
  )\p{L}{3}(?!\p{L})`;
/** "Was schuldet uns Ott?", "umsatz KWL" */
const WRITTEN = /(?<![\p{L}\d’'-])\p{Lu}(?:\p{Lu}{2}|\p{Ll}{2})(?!\p{L})/gu;

/** "Ott rechnungen": two or three words make no sentence. */
const isBrief = (question: string) => (question.match(/\p{L}+/gu) ?? []).length < 4;
const ANY = /(?<!\p{L})\p{L}{3}(?!\p{L})/gu;

const isSmall = (word: string) =>
  SMALL.has(word) ||
  STOP.has(word) ||
  isKnown(word) ||
  matchesAny([` ${word}`], FILLERS) ||
  unitOf(word) !== null ||
  period(word) !== null;

/** As they are typed. */
export function shortNames(question: string): string[] {
  const patterns = [BEFORE, WRITTEN, ...(isBrief(question) ? [ANY] : [])];
  const said = patterns.flatMap((pattern) => question.match(pattern) ?? []);
  return [...new Set(said)].filter((word) => !isSmall(norm(word)));
}
