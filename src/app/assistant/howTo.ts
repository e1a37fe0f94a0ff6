// How something is done, as the help of the program tells it.

import { asksHow, has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { entersAbsence, SEES } from "../../core/assistant/questions/howTo.ts";
import { aims, type Intent } from "../../core/assistant/questions/intent/intents.ts";
import { leftOut } from "../../core/assistant/questions/leftOut.ts";
import { OF_HIM } from "../../core/assistant/questions/names.ts";
import { anyStem, anyWord, pattern } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { norm, words } from "../../core/assistant/words/text.ts";
import { t } from "../base/i18n.ts";
import type { Answer } from "./answer.ts";
import { isName } from "./found/records.ts";
import { without } from "./heeded.ts";
import {
  asksForEInvoice,
  CHOSEN,
  CONVERT,
  E_INVOICE,
  helpAnswer,
  IN_PARTS,
  isExplained,
  isOwnPaper,
  isTitled,
  NEW_INVOICE,
  NEW_OFFER,
  NEW_RECORD,
  ONE,
  WEEK_PLAN,
} from "./help.ts";
import { pageAt } from "./places/places.ts";
import { pageCalled } from "./places/settings.ts";
import { unknown } from "./unanswered.ts";

/** "Hat der Kangoo einen Schaden?" asks for no article on damages. */
export const ASKS_DATA = pattern`
  ^\W*(?:
    wer|wen|wem|welche[rs]?|wann|hat|haben|habe?|ist|sind|war|gibt|qui|quels?|quelles?|quand|kush
    |cil\w*|kur|a(?! m(?:un|uj))
  )(?!\p{L})`;

const FROM_OFFER = anyStem`
  (?:aus|vom|von|nach)(?: \p{L}+)? (?:angebot|offert|kostenvoranschl),
  (?:[àa] partir|depuis|avec)(?: (?:de|du|d['’]une?|une?|le|mon|notre|l['’]))? ?(?:devis|offre),
  (?:nga|prej) ofert`;

/** "Si e bëj një ofertë në faturë?", "passer un devis en facture" */
const INTO_INVOICE = anyStem`
  (?:angebot|offerte) (?:\p{L}+ )?(?:zu|zur|in|auf) (?:\p{L}+ )?rechnung, (?:devis|offre) en facture,
  ofert\p{L}* (?:n[eë] )?fatur`;

/** "Wie mache ich aus einem Angebot eine Rechnung?" */
export function ofOffer(text: string): Answer | null {
  const isTurned =
    hasAny(text, "turn") ||
    INTO_INVOICE.test(text) ||
    (hasAny(text, "create") && FROM_OFFER.test(text));
  // "Wie wandle ich ein Angebot um?"
  const isMeant = hasAny(text, "invoice") || asksHow(text);
  if (!isTurned || !hasAny(text, "offer") || !isMeant) return null;
  return helpAnswer(t(hasAny(text, "deposit") ? IN_PARTS : CONVERT), CHOSEN);
}

/** "Was ist eine …?", or nothing but a thing */
const ASKS_WHAT = anyWord`
  wo finde[tn]? (?:ich|man|wir), was (?:ist|sind|heißt|heisst),
  où (?:trouver|trouve|est|se trouve|je trouve), qu['’]est-ce(?: que)?, c['’]est quoi,
  ku (?:[ei] )?gje[jn], (?:[cçq]ka|[cçq]far[eë]) (?:[eë]sht[eë]|osht|asht)`;
const ONLY_THING = /^\W*\p{L}+(?:\s(?!(?:mit|ohne|avec|sans|me|pa)\s)[\p{L}'’-]+){0,2}[.!?\s]*$/iu;

const ONE_THING = /^\W*(?:(de[rn]|das|die|eine?n?|les?|la|une?) |l['’])(\p{L}+)\W*$/iu;
const WHERE = /^\W*(?:wo|où|ku)(?!\p{L})/iu;

/** "Automjeti" is the "automjet", and "pagesa" the "pagesë". */
const DEFINITE = /^\W*(\p{L}+?)(?:i|(a))\W*$/iu;

/** "Was ist der Fuhrpark?" asks for no vehicles, "Was ist eine Mahnung?" for none that was sent. */
function isOfProgram(text: string, thing: string): boolean {
  const [, noun, isFeminine] = DEFINITE.exec(thing) ?? [];
  if (noun && !WHERE.test(text)) return isExplained(isFeminine ? `${noun}e` : noun);
  const [, one = "", name = ""] = ONE_THING.exec(thing) ?? [];
  if (name === "" || WHERE.test(text)) return isOwnPaper(norm(name));
  return /^(?:ein|un)/i.test(one) ? isExplained(name) : isTitled(name) || Boolean(pageCalled(name));
}

/** "Nachkalkulation", "Handy verbinden": an article tells of what lists would leave out. */
export function explained(text: string, aim: Intent | null): Answer | null {
  const thing = text.replace(ASKS_WHAT, " ");
  // "Nachkalkulation" alone asks for the figures of the sites.
  // "Ablaufende Dokumente" asks for no way to send them.
  const isOfData = aim === "site.budget" || aim === "deadlines";
  if (thing === text && (isOfData || !ONLY_THING.test(text))) return null;
  if (thing !== text && asksForEInvoice(text)) return helpAnswer(t(E_INVOICE), CHOSEN);
  // "Wo finde ich die Kalkulation?" asks for that of no site.
  const isWhole = thing !== text && (aim === "site.budget" || isOfProgram(text, thing));
  const left = isWhole ? thing : leftOut(thing, "").join(" ");
  const answer = left ? helpAnswer(left, ONE, true) : null;
  // "Unsere Leistungen" asks for no new one.
  return aim && answer?.say === t(NEW_RECORD) ? null : answer;
}

/** What the program's help says, when it is asked how something is done. */
export function howTo(text: string, aim: Intent | null): Answer | null {
  // "Was ist nächste Woche geplant?" only begins like "Was ist ein Storno?"
  const isDay =
    ((aim === "calendar" && hasAny(text, "calendar")) ||
      (aim === "crew" && hasAny(text, "made"))) &&
    !hasAny(text, "explain", "print", "change") &&
    period(text) !== null;
  // "Wo ändere ich seine Adresse?" is told by the record that has it.
  const isWhere = has(text, "where") && !(aim && OF_RECORD.has(aim));
  const isHow =
    asksHow(text) || isPrinted(text) || ((isWhere || has(text, "may")) && has(text, "change"));
  if (!isHow || aim === "buy" || isDay) return null;
  if (hasAny(text, "create", "change") && entersAbsence(text))
    return helpAnswer(t(WEEK_PLAN), CHOSEN);
  if (hasAny(text, "create") && hasAny(text, "deposit", "settled") && has(text, "invoice"))
    return helpAnswer(t(IN_PARTS), CHOSEN);
  // Units are no words of the search: "Wo sehe ich die Stunden der Mitarbeiter?"
  const isOfStaff = has(text, "hours") && has(text, "people") && period(text) === null;
  if (isOfStaff && SEES.test(text)) return helpAnswer(t("Stunden der Mitarbeiter"), CHOSEN);
  // "Wie ändere ich eine Rechnung, die schon verschickt ist?" asks for no way to send it.
  const isChange = has(text, "change");
  const said = isChange ? words(text).filter((word) => !has(word, "send")) : [text];
  const least = hasAny(text, "create", "fresh", "explain", "send", "print", "deposit") ? ONE : 2;
  // "Wie mahne ich einen Kunden, der nicht zahlt?" asks for nobody who doesn't pay.
  const main = text.replace(ASIDE, " ");
  const article =
    (main !== text && helpAnswer(main, ONE)) ||
    helpAnswer(said.join(" "), isChange ? ONE_AND_VERB : least);
  // "Wie ändere ich das Logo auf den Rechnungen?" asks for no way to change these.
  const isMade = aim === "offer.draft";
  const left = isChange || isMade ? leftOut(text, JSON.stringify(article)) : [];
  // It is done alike for everybody.
  const missed = left.filter(
    (word) => ![word, word.replace(OF_HIM, "")].some((name) => isName(norm(name))),
  );
  if (article && missed.length === 0) return article;
  // "Wie mache ich Skonto auf die Rechnung?"
  if (article && isMade && !isChange) return without(missed.join(", "), article);
  // No list tells how an entry is made.
  if (has(text, "change")) return helpAnswer(withoutVerbs(text), ONE) ?? pageAt(text) ?? unknown();
  if (aim !== "offer.draft") return null;
  return helpAnswer(t(has(text, "invoice") ? NEW_INVOICE : NEW_OFFER), CHOSEN);
}

/** "Rechnung drucken" asks for no list. */
const isPrinted = (text: string) => hasAny(text, "print") && !ASKS_DATA.test(text);

const OF_RECORD = aims("contact", "price", "employee");

/** A clause that tells more of somebody or something. */
const ASIDE =
  /(?:,\s*(?:der|die|das)|(?<=kunden?)\s+(?:der|die)|(?<!-ce),?\s+(?:qui|që|qe))\s.*?(?:,|$)/giu;

/** "Rechnung" and "ändern" */
const ONE_AND_VERB = 1.5;

const CHANGES =
  /^(?:fug|hinzu|trag|eintrag|erfass|eingeb|geb|meld|druck|imprim|print|seh|voir|shoh|chang|note|saisi|regjistr|shen|losch|ander|ajout|supprim|modif|shto|ndrysh|fshi|send|schick|verschick|envoy|derg)/;

/** "Füge … hinzu" and "lösche" say nothing of what it is about. Hours are a unit too, which the search drops. */
const withoutVerbs = (text: string) =>
  words(text)
    .filter((word) => !CHANGES.test(word))
    .concat(has(text, "hours") ? "zeiterfassung" : [])
    .join(" ");
