// Names of three letters: "Ott", "KWL", "Rey". Small words are as short, so a name has to be written or to stand like one.

import { STOP } from "../words/content.ts";
import { signedIn } from "../words/signed.ts";
import { matchesAny, norm, stems } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { FILLERS } from "./fillers.ts";
import { everyPattern, lines } from "./patterns.ts";
import { period } from "./period/period.ts";
import { isKnown } from "./spelling.ts";

/** Those that no other table has. */
const SMALL = new Set(
  stems(`
    ach, afr, aha, aie, ait, ajo, akk, als, alt, ami, ans, ata, atj, ato, bah, bas, bie, bin, bjr, bon, bsp, bzw, car,
    cas, cdo, ces, cet, chf, csv, dar, dat, del, dhn, dic, dim, dir, dot, due, dun, dur, ehe, ehm, elf, eme, end, env,
    etc, eue, eur, eut, eux, evt, fax, fin, flm, fut, gab, gar, geh, ggf, gib, gja, gji, gut, hab, ham, hej, her, hey,
    hin, hoi, hui, ici, ihm, ihn, ihr, iki, ils, inc, ins, ish, jai, jam, jap, jav, jep, job, jon, jsp, jua, juj, jus,
    kat, kel, kem, ken, keq, ket, koi, kom, kta, kte, kti, kto, ktu, kuj, kw, lag, lan, lej, lek, len, let, lfd, liq,
    lui, lun, mag, mal, man, mba, mbi, men, mer, mes, mfg, min, mis, mju, mka, mme, moi, mol, mos, nah, naj, nan, nat,
    nem, nen, ner, nes, net, neu, nie, nis, nit, nix, nja, nji, nom, non, nul, num, nun, nxo, oft, oho, one, ont, ort,
    osh, oui, pcq, pes, peu, pij, pls, plu, pos, pra, pre, pse, psh, puk, pun, qat, qes, qet, qit, qqn, qto, ref, rri,
    rum, saj, seh, sei, sej, ses, slt, sms, soi, son, stp, tan, tas, tat, tes, tet, tha, tho, thu, tij, tjr, tjs, tjt,
    toi, ton, tot, tre, tri, tun, tut, tyn, typ, uhr, ums, usb, usd, usw, vas, vec, ven, vet, vgl, via, vij, vit, vje,
    vor, vos, vue, vyn, wat, yne, zoj, zot, zwo`),
);

/** Behind these stands whoever is meant, also in small letters. */
export const TO_NAME = lines`
  (?<!\p{L})(?:
    mit|bei|beim|von|für|an|herrn?|frau|firma|familie|kunden?|avec|chez|pour|client|monsieur|madame
    |famille|nga|te|p[eë]r|klienti|familja
  )\s`;
const BEHIND = everyPattern`(?<=${TO_NAME})\p{L}{3}(?!\p{L})`;
/** "Was schuldet uns Ott?", "umsatz KWL" */
const WRITTEN = /(?<![\p{L}\d’'-])\p{Lu}(?:\p{Lu}{2}|\p{Ll}{2})(?!\p{L})/gu;

/** "Ott rechnungen": two or three words make no sentence. */
export const isBrief = (question: string) => (question.match(/\p{L}+/gu) ?? []).length < 4;
const ANY = /(?<!\p{L})\p{L}{3}(?!\p{L})/gu;

/** "Wann ist die AU fällig?": two letters mean something only in capitals. */
const ABBREVIATED = /(?<![\p{L}\d.’'-])\p{Lu}{2}(?![\p{L}\d’'-])/gu;

/** Those that no table has, wherever they stand. */
export const shortWords = (question: string): string[] =>
  [...(question.match(ANY) ?? []), ...(question.match(ABBREVIATED) ?? [])].filter(
    (word) => !isSmall(norm(word)),
  );

const isSmall = (word: string) =>
  SMALL.has(word) ||
  STOP.has(word) ||
  isKnown(word) ||
  matchesAny([` ${word}`], FILLERS) ||
  unitOf(word) !== null ||
  period(word) !== null;

/** As they are typed. */
export function shortNames(question: string): string[] {
  const patterns = [BEHIND, WRITTEN, ...(isBrief(question) ? [ANY] : [])];
  const said = patterns.flatMap((pattern) => question.match(pattern) ?? []);
  return [...new Set([...said.filter((word) => !isSmall(norm(word))), ...signedIn(question)])];
}
