// Questions about all customers but one, or about those of one town: "Offene Rechnungen ohne Faller", "… in Lahr".

import { intent } from "../../core/assistant/questions/intent/intent.ts";
import { aims, isNobody } from "../../core/assistant/questions/intent/intents.ts";
import { everyPattern, pattern } from "../../core/assistant/questions/patterns.ts";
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
import { withParts } from "./found/parts.ts";
import { foundIn } from "./found/records.ts";
import { without } from "./heeded.ts";

const BUT = "(?<!\\p{L})(?:außer|ausser|ohne|bis auf|sans|sauf|hormis|à part|pa|p[eë]rve[cçq]|pos)";
const WITHOUT = new RegExp(`${BUT} $`, "iu");

/** "Welche Kunden außer Faller haben offene Rechnungen?" */
const EXCEPT = pattern`
  ${BUT} (?:(?:de[rmn]|die|das|herrn?|frau|familie|la|le|les|madame|monsieur) )?(\p{L}[\p{L}-]{2,})`;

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
  const [said = "", name = ""] = EXCEPT.exec(typed) ?? [];
  const { cust, emp, site } = name ? withParts(name, foundIn(name)) : {};
  if (!cust && !emp && !site) return atSite(typed, given, reply);
  const all = cut(typed, said);
  const isLeftOut = cust && LEAVE_OUT.has(intent(all));
  if (!isLeftOut) return without(said, reply(all, given));
  const answer = reply(all, { ...NOTHING, ...given, isTheirs: (doc) => doc.customerId !== cust });
  const c = custName(customerOf(cust));
  return { ...answer, say: `${answer.say} (${t("ohne {c}", { c })})` };
}

/** "Umsatz BS-0006" is that of its documents. */
function atSite(typed: string, given: Context | undefined, reply: Ask): Answer {
  const { site } = foundIn(typed);
  const place = byId(firm().sites, site);
  const said = place && saidOf(place, typed);
  const isMeant = said && !given?.isTheirs && LEAVE_OUT.has(intent(typed, { site }));
  if (!isMeant) return inTown(typed, given, reply);
  const [except = ""] = WITHOUT.exec(typed.slice(0, typed.indexOf(said))) ?? [];
  if (except) {
    const isOther = ({ siteId }: Doc) => siteId !== site;
    const others = reply(cut(typed, except + said), { ...NOTHING, ...given, isTheirs: isOther });
    return behind(others, t("ohne {c}", { c: siteName(place) }));
  }
  const isTheirs = ({ siteId }: Doc) => siteId === site;
  const answer = reply(cut(typed, said), { ...NOTHING, ...given, found: { site }, isTheirs });
  return behind(answer, siteName(place));
}

/** Its number or its name, with what leads to it: "von der Baustelle BS-0006". */
function saidOf({ number, name }: Site, typed: string): string | undefined {
  const text = typed.toLowerCase();
  const called = [number, name].find((one) => one && text.includes(one.toLowerCase()));
  if (!called) return undefined;
  const at = text.indexOf(called.toLowerCase());
  const [lead = ""] = LEADS.exec(typed.slice(0, at)) ?? [];
  return typed.slice(at - lead.length, at + called.length);
}
const LEADS = pattern`
  (?:(?<!\p{L})(?:
    für|von|vom|bei|beim|zur?|zum|auf|mit|an|de[rmn]|die|das|baustelle|projekt|pour|sur|du?|la|les?
    |chantier|projet|p[eë]r|nga|n[eë]|t?[eë]|i|me|kantier\p{L}*|projekt\p{L}*
  )\s+)*$`;

const cut = (typed: string, said: string) => typed.replace(said, " ").replace(/ {2,}/g, " ").trim();

/** Whose or which documents are meant is told behind the sum. */
function behind(answer: Answer, name: string): Answer {
  if (answer.say === deny().say) return answer;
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
  return behind(answer, there[0]?.city ?? "");
}
function cityIn(typed: string) {
  for (const [said, place = ""] of typed.matchAll(AT_CITY)) {
    const there = firm().customers.filter(({ city }) => norm(city) === norm(place));
    if (there.length > 0) return [said, there] as const;
  }
  return [];
}
const AT_CITY = everyPattern`
  (?<!\p{L})(?:in|aus|à|de|nga|n[eë]) (\p{L}[\p{L}-]{2,}(?: (?:am|im|sur|en) \p{L}+)?)(?!\p{L})`;
