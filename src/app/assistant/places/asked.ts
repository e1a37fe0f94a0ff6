// How a question asks for a place of the program: "Wo trage ich … ein?", "Kann ich …?"

import { asksHow, has } from "../../../core/assistant/questions/concepts.ts";
import { type Found, isNobody } from "../../../core/assistant/questions/intent/intents.ts";
import { pattern } from "../../../core/assistant/questions/patterns.ts";
import { matchesAny, readings, stems } from "../../../core/assistant/words/text.ts";

/** "Wie viele Stunden …" and "Wer hat seine Stunden nicht eingetragen?" ask for no place. */
const ASKS_WHERE = pattern`
  (?:^\W*|[,.;]\s*)(?:wo|wie(?!\s*(?:viel|lang|hoch|oft|alt))|où|comment|ku|si|qysh)(?!\p{L})
  |^\W*ou(?!\p{L})|(?<!\p{L})(?:où|comment)[?!. ]*$`;

const MAY = pattern`
  ^\W*(?:
    kann (?:ich|man)|können wir|puis[- ]je|peut[- ]on|on peut|a mund(?:em|et)?|a muj
  )(?!\p{L})`;

/** "Wo trage ich die Stunden ein?" */
export const ENTERS = stems(`
  trage ich, tragt man, tragen wir, nachtrag, eintrag, erfass, gebe ich, gibt man, geben wir, eingeb, je saisi,
  on saisi, saisir, je note, on note, noter, jentre, j entre, on entre, entrer, enregistr, shenoj, shenohe, me shenu,
  shkruaj, shkruhe, regjistr`);

const CHANGES = ENTERS.concat(
  stems(`
    andere, andern, andert, stelle ich, stellt man, stellen wir, einstell, schalte ich, schaltet man, schalten wir,
    einschalt, umstell, hinterleg, lege ich, legt man, legen wir, festleg, passe ich, anpass, bearbeit, setze ich,
    wechsel, wechsle, aktualisier, hochlad, lade ich, fuge ich, wo find, wo steht, wo stehen, wo ist, wo seh,
    je change, on change, changer, change t on, modifi, je mets, on met, mettre, indique, defini, je regle, regler,
    parametr, configur, adapter, ajout, ou trouv, auf die rechnung, auf den rechnung, auf meine rechnung,
    auf meinen rechnung, auf unsere rechnung, auf unseren rechnung, auf das angebot, auf die angebot, auf den angebot,
    sur la facture, sur les facture, sur mes facture, sur nos facture, sur le devis, sur les devis, sur mes devis,
    sur nos devis, ou est, ou se trouve, ou sont, ndrysh, nderro, nderru, ndrro, ndrru, vendos, caktoj, me caktu,
    rregulloj, ku gjej, ku e gjej, ku i gjej, ku eshte, ku osht, ku asht, shtoj, me shtu`),
);

const ORDERS =
  /^\W*(?:bitte )?(?:trage?|erfasse?|notiere?|saisis|note|inscris|sh[eë]no|regjistro)(?!\p{L})/iu;

/** "Urlaub eintragen", "saisir des congés" */
const ENTRY = pattern`
  ^\W*(?:
    (?:\p{L}+\s){1,2}(?:eintragen|erfassen|eingeben|melden)
    |(?:saisir|noter|enregistrer|inscrire|me (?:sh[eë]nu|regjistru))\s.{3,20}
  )[.!]*$`;

export type PlaceAsked = ReturnType<typeof placeAsked>;

export function placeAsked(text: string, found: Found) {
  const read = readings(text);
  const asksWhere = ASKS_WHERE.test(text);
  const asksWhether = MAY.test(text);
  return {
    ...{ text, read, found, asksWhere, asksWhether },
    // "Wo finde ich die Steuernummer von Kiefer?"
    isOurs: isNobody(found),
    isCount: has(text, "count"),
    // "Ich habe gestern vergessen zu stempeln, wie korrigiere ich das?"
    isTask: asksWhere || asksWhether || asksHow(text),
    enters: (asksWhere && matchesAny(read, ENTERS)) || ORDERS.test(text) || ENTRY.test(text),
    changes: matchesAny(read, CHANGES),
  };
}
