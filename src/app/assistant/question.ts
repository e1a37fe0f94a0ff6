// What a question asks for, whom and which time it means.

import { periodOf } from "../../core/assistant/questions/ahead.ts";
import { domain } from "../../core/assistant/questions/domain.ts";
import { plainHow, unsplit } from "../../core/assistant/questions/howTo.ts";
import { implied } from "../../core/assistant/questions/implied.ts";
import { intent } from "../../core/assistant/questions/intent/intent.ts";
import {
  type Found,
  type Intent,
  isNobody,
} from "../../core/assistant/questions/intent/intents.ts";
import { isOfProfit } from "../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../core/assistant/questions/leftOut.ts";
import { anyWord, pattern } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { spelled } from "../../core/assistant/questions/spelling.ts";
import { todayISO } from "../../core/base/dates.ts";
import type { Asked } from "./answers/common.ts";
import { isVehicle } from "./answers/fleet.ts";
import type { Context } from "./both/shared.ts";
import { withParts } from "./found/parts.ts";
import { foundIn, isName, withoutNames } from "./found/records.ts";
import { LEAVE_OUT } from "./narrowed.ts";
import { ASKED_FOR, withoutReason } from "./reason.ts";

/** "Was hat Faller bei uns bestellt?", but not "Was haben wir für Faller bestellt?" */
const ORDERED = anyWord`
  bestellt, beauftragt, in auftrag gegeben, commandée?s?, porosit(?:ur|un?|i)?`;
const ACCEPTED = "angenommene Angebote";
/** "Was haben wir bei Schnurr bestellt?" asks for his bills. */
const AT_SHOP = /(?<!\p{L})(?:beim?|chez|te|nga|prej) \p{L}/iu;
const BY_US = anyWord`
  wir, ich, on a, a-t-on, avons, j['’]ai, kemi, kena, kam, werden, müssen, muss, duhet`;

/** "Welche Rechnungen vom September sind bezahlt?" */
const OF_WHEN = pattern`
  (?<!\p{L})(?:
    rechnung(?:en)?|angebote?|factures?|devis|offres?|fatur\p{L}*|ofert\p{L}*
  )\s(?:vom|von|aus(?: dem)?|de|du|e|t[eë]|nga|d(?=['’]))[\s'’](\S+(?:\s\S+)?)`;

export type Question = ReturnType<typeof readQuestion>;

export function readQuestion(typed: string, given?: Context) {
  const plain = unsplit(withoutReason(typed));
  const { text, own } = bought(plain, given);
  const found = isNobody(own) && given ? given.found : own;
  const topic = domain(text, found);
  const aim = aimIn(text, found, topic);
  const today = todayISO();
  // "Umsatz August" asks for no employee of that name.
  const called = LEAVE_OUT.has(aim) ? { ...found, emp: null } : found;
  const then = given?.isInstead ? null : periodOf(withoutNames(text, called), aim, today);
  const asked: Asked = {
    ...{ typed, text, found, today, period: then ?? given?.period ?? null },
    isDated: given?.isDated || period(OF_WHEN.exec(text)?.[1] ?? "") !== null,
    ...{ isTheirs: given?.isTheirs, withPeople: given?.withPeople },
  };
  // "Öffne die Rechnungen ohne Faller": their page would show his, too.
  const isTrial = Boolean(given?.isTrial || given?.isTheirs);
  return { plain, text, found, topic, aim, asked, given, isTrial };
}

/** The text without typing errors. Who orders is a customer, or the firm at a shop. */
function bought(plain: string, given?: Context) {
  const right = spelled(plainHow(plain.replace(ASKED_FOR, "")), isName);
  const named = foundIn(plain);
  const isOurs = !named.cust && BY_US.test(right) && AT_SHOP.test(right);
  const said = isOurs ? right.replace(ORDERED, "gekauft") : right;
  const own = withParts(said, named);
  // What a customer has ordered are the offers that he accepted.
  const isHis = (own.cust ?? given?.found.cust) && !own.emp && !BY_US.test(said);
  return { text: isHis ? said.replace(ORDERED, ACCEPTED) : said, own };
}

function aimIn(text: string, found: Found, topic: ReturnType<typeof domain>): Intent | null {
  // "Wie viel haben wir dieses Jahr verdient?", but not "… mit der Fassade"
  if (isNobody(found) && isOfProfit(text) && leftOut(text, "").length === 0) return "revenue";
  // "Telefon Tankhof" asks for none of his bills.
  const isReached = found.supplier && intent(text) === "contact";
  const aim = intent(text, isReached ? {} : found) ?? (topic === "work" ? null : implied(text));
  return aim ?? (isVehicle(text) ? "vehicle" : null);
}
