// Questions about all customers but one, or about those of one town: "Offene Rechnungen ohne Faller", "… in Lahr".

import { intent } from "../../core/assistant/questions/intent/intent.ts";
import { aims, isNobody } from "../../core/assistant/questions/intent/intents.ts";
import { everyPattern, pattern } from "../../core/assistant/questions/patterns.ts";
import { norm } from "../../core/assistant/words/text.ts";
import { custName } from "../../core/sales/customer.ts";
import { t, withColon } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import type { Answer } from "./answer.ts";
import { customerOf, deny } from "./answers/common.ts";
import { type Ask, type Context, NOTHING } from "./both/shared.ts";
import { withParts } from "./found/parts.ts";
import { foundIn } from "./found/records.ts";
import { without } from "./heeded.ts";

/** "Welche Kunden außer Faller haben offene Rechnungen?" */
const EXCEPT = pattern`
  (?<!\p{L})(?:
    außer|ausser|ohne|bis auf|sans|sauf|hormis|à part|pa|p[eë]rve[cçq]|pos
  ) (?:(?:de[rmn]|die|das|herrn?|frau|familie|la|le|les|madame|monsieur) )?(\p{L}[\p{L}-]{2,})`;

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
  if (!cust && !emp && !site) return inTown(typed, given, reply);
  const all = typed.replace(said, " ").replace(/ {2,}/g, " ");
  const isLeftOut = cust && LEAVE_OUT.has(intent(all));
  if (!isLeftOut) return without(said, reply(all, given));
  const answer = reply(all, { ...NOTHING, ...given, isTheirs: (id) => id !== cust });
  const c = custName(customerOf(cust));
  return { ...answer, say: `${answer.say} (${t("ohne {c}", { c })})` };
}

/** "Offene Rechnungen in Lahr" are those of the customers there. */
function inTown(typed: string, given: Context | undefined, reply: Ask): Answer {
  const [said = "", there] = cityIn(typed);
  const isMeant = there && LEAVE_OUT.has(intent(typed)) && isNobody(foundIn(typed));
  if (!isMeant || given?.isTheirs) return reply(typed, given);
  const ids = new Set(there.map(({ id }) => id));
  const all = typed.replace(said, " ").replace(/ {2,}/g, " ").trim();
  const answer = reply(all, { ...NOTHING, ...given, isTheirs: (id) => ids.has(id) });
  if (answer.say === deny().say) return answer;
  const c = `(${there[0]?.city})`;
  const isHeading = /\s?:$/.exec(answer.say);
  const say = isHeading
    ? withColon(`${answer.say.slice(0, isHeading.index)} ${c}`)
    : `${answer.say} ${c}`;
  return { ...answer, say };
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
