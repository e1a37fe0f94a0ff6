// Questions about all customers but one, or about those of one town: "Offene Rechnungen ohne Faller", "… in Lahr".

import { has } from "../../core/assistant/questions/concepts.ts";
import { intent } from "../../core/assistant/questions/intent/intent.ts";
import { aims, isNobody } from "../../core/assistant/questions/intent/intents.ts";
import { anyWord, everyPattern, pattern } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { norm } from "../../core/assistant/words/text.ts";
import { byId } from "../../core/base/records.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { custName } from "../../core/sales/customer.ts";
import type { Site } from "../../core/sites/site.ts";
import { t, withColon } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import type { Answer } from "./answer.ts";
import { customerOf, deny, siteName } from "./answers/common.ts";
import { type Ask, type Context, NOTHING } from "./both/shared.ts";
import { siteNumbered } from "./found/papers.ts";
import { withParts } from "./found/parts.ts";
import { foundIn, sites } from "./found/records.ts";
import { whichOf, without } from "./heeded.ts";
import { isOnPage } from "./open.ts";

/**
 * WITHOUT and EXCEPT are both built on its source, so a word added here counts in both.
 */
export const BUT = anyWord`
  außer, ausser, ohne, bis auf, sans, sauf, hormis, à part, pa, p[eë]rve[cçq], pos`;
/**
 * Matches only at the end of a text: atSite gives it what stands before a place. In "Umsatz ohne
 * Baustelle BS-0006" that is "Umsatz ohne ", which yields "ohne ".
 */
const WITHOUT = new RegExp(`${BUT.source} $`, "iu");

/** "Welche Kunden außer Faller haben offene Rechnungen?" */
const EXCEPT = pattern`
  ${BUT.source} (?:(?:de[rmn]|die|das|herrn?|frau|familie|la|le|les|madame|monsieur) )?(\p{L}+-\d+|\p{L}[\p{L}-]{2,})`;

/** These leave out whoever is not meant. */
export const LEAVE_OUT = aims(
  "inv.open",
  "inv.overdue",
  "invoices",
  "revenue",
  "taxes",
  "payments",
  "offer.open",
  "offer.waiting",
  "offer.rate",
  "top.customers",
);

/** `reply` answers for all whom the context leaves. */
export function narrowed(typed: string, given: Context | undefined, reply: Ask): Answer {
  // If nothing is left out, both stay empty, and cut then changes nothing but spare spaces.
  const [said = "", name = ""] = EXCEPT.exec(typed) ?? [];
  const { cust, emp, site } = name ? withParts(name, foundIn(name)) : {};
  const all = cut(typed, said);
  const isOfSums = LEAVE_OUT.has(intent(all));
  // A site in a question about sums is left to atSite, which can deal with several of them. It
  // gets the whole question, with the word for "without" still in it.
  if (!cust && !emp && (!site || isOfSums)) return atSite(typed, given, reply);
  const isLeftOut = cust && isOfSums;
  // Only a customer can be taken out of a sum here. For an employee, or a question of another
  // kind, the answer is for all, and `without` gets the words that were set aside.
  if (!isLeftOut) return without(said, reply(all, given));
  const who = whichOf(typed, { cust });
  if (who) return who;
  // The order counts: NOTHING fills in what the context lacks, and isTheirs comes last to replace
  // one from the context.
  const answer = reply(all, { ...NOTHING, ...given, isTheirs: (doc) => doc.customerId !== cust });
  const c = custName(customerOf(cust));
  return { ...answer, say: `${answer.say} (${t("ohne {c}", { c })})` };
}

/** "Umsatz BS-0006" is that of its documents, "Umsatz BS-0005 und BS-0006" that of both. */
function atSite(typed: string, given: Context | undefined, reply: Ask): Answer {
  const { site } = foundIn(typed);
  // A context that already narrows the documents is kept: a second isTheirs would replace the
  // first.
  if (given?.isTheirs || !site) return inTown(typed, given, reply);
  const places: Site[] = [];
  let rest = typed;
  let except = "";
  // Each round cuts one place out of the question and looks again, so "Umsatz BS-0005 und BS-0006"
  // gives two places and ends as "Umsatz und".
  for (let place = siteIn(rest); place; place = siteIn(rest)) {
    const said = saidOf(place, rest);
    // A site can be found without its words being located. Nothing would be cut then, and the loop
    // would meet the same site forever.
    if (!said) break;
    const [but = ""] = WITHOUT.exec(rest.slice(0, rest.indexOf(said))) ?? [];
    // The first such word holds for all places: "ohne BS-0005 und BS-0006" leaves out both.
    except ||= but;
    rest = cut(rest, but + said);
    places.push(place);
  }
  // The site is handed over separately, since its words are no longer in the text.
  const aim = intent(rest, { site });
  // "Öffne die Rechnungen der Baustelle BS-0006" opens that site.
  const asked = { text: typed, found: { site }, period: period(typed) };
  const isOpened = has(typed, "nav") && isOnPage(aim, asked);
  const isMeant = places.length > 0 && LEAVE_OUT.has(aim) && !isOpened;
  if (!isMeant) return inTown(typed, given, reply);
  const isNamed = ({ siteId }: Doc) => places.some(({ id }) => id === siteId);
  const c = places.map(siteName).join(", ");
  if (except) {
    const { cust } = withParts(rest, foundIn(rest));
    // A customer who is named besides still counts: "Umsatz Faller ohne BS-0006" takes his
    // documents except those of that site.
    const isTheirs = (doc: Doc) => !isNamed(doc) && (!cust || doc.customerId === cust);
    return behind(reply(rest, { ...NOTHING, ...given, isTheirs }), t("ohne {c}", { c }));
  }
  return behind(reply(rest, { ...NOTHING, ...given, found: { site }, isTheirs: isNamed }), c);
}

const siteIn = (text: string) => byId(firm().sites, foundIn(text).site);

/** Its number or its name, with what leads to it: "von der Baustelle BS-0006". */
function saidOf({ id }: Site, typed: string): string | undefined {
  const text = typed.toLowerCase();
  const names = sites().find((one) => one.id === id)?.names ?? [];
  const called = [...names, siteNumbered(typed)?.said].find(
    (one) => one && text.includes(one.toLowerCase()),
  );
  if (!called) return undefined;
  const at = text.indexOf(called.toLowerCase());
  // Takes the whole run of leading words, so that none is left behind: "Umsatz von der Baustelle
  // BS-0006" shrinks to "Umsatz". Without any, the match is empty.
  const [lead = ""] = LEADS.exec(typed.slice(0, at)) ?? [];
  return typed.slice(at - lead.length, at + called.length);
}
const LEADS = pattern`
  (?:(?<!\p{L})(?:
    für|von|vom|bei|beim|zur?|zum|auf|mit|an|de[rmn]|die|das|baustelle|pour|sur|du?|la|les?
    |chantier|projet|p[eë]r|nga|n[eë]|t?[eë]|i|me|kantier\p{L}*|projekt\p{L}*
  )\s+)*$`;

const cut = (typed: string, said: string) => typed.replace(said, " ").replace(/ {2,}/g, " ").trim();

/** Whose or which documents are meant is told behind the sum. */
function behind(answer: Answer, name: string): Answer {
  // A refusal holds no sum that a name could explain. It is recognised by its text.
  if (answer.say === deny().say) return answer;
  // The name goes before a closing colon, with or without a space in front of it: "Rechnungen:"
  // becomes "Rechnungen (Lahr):".
  const isHeading = /\s?:$/.exec(answer.say);
  const say = isHeading
    ? withColon(`${answer.say.slice(0, isHeading.index)} (${name})`)
    : `${answer.say} (${name})`;
  return { ...answer, say };
}

/** "Offene Rechnungen in Lahr" are those of the customers there. */
function inTown(typed: string, given: Context | undefined, reply: Ask): Answer {
  const [said = "", there] = cityIn(typed);
  const isMeant = there && LEAVE_OUT.has(intent(typed)) && isNobody(foundIn(typed));
  if (!isMeant || given?.isTheirs) return reply(typed, given);
  const ids = new Set(there.map(({ id }) => id));
  const isTheirs = ({ customerId }: Doc) => ids.has(customerId ?? "");
  const answer = reply(cut(typed, said), { ...NOTHING, ...given, isTheirs });
  // The town is written as in the first customer's record, not as it was typed.
  return behind(answer, there[0]?.city ?? "");
}
/**
 * Words after "in" or "de" that are no customer's town are passed over, and the first one that is
 * decides.
 */
function cityIn(typed: string) {
  for (const [said, place = ""] of typed.matchAll(AT_CITY)) {
    const there = firm().customers.filter(({ city }) => norm(city) === norm(place));
    if (there.length > 0) return [said, there] as const;
  }
  return [];
}
const AT_CITY = everyPattern`
  (?<!\p{L})(?:in|aus|à|de|nga|n[eë]) (\p{L}[\p{L}-]{2,}(?: (?:am|im|sur|en) \p{L}+)?)(?!\p{L})`;
