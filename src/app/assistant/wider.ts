// Who asks for a part of a list, as of January or of a state, and finds nothing sees what there is besides.

import { aims, type Intent } from "../../core/assistant/questions/intent/intents.ts";
import type { Period } from "../../core/assistant/questions/period/asked.ts";
import { daysBetween } from "../../core/base/dates.ts";
import { t } from "../base/i18n.ts";
import type { Answer } from "./answer.ts";
import { type Asked, plabel } from "./answers/common.ts";

/** Their answers have no rows when nothing fits. */
const LISTS = aims(
  "inv.open",
  "inv.overdue",
  "invoices",
  "payments",
  "offer.open",
  "offer.waiting",
  "offer.rate",
  "sites.active",
  "reports",
  "calendar",
  "deadlines",
  "bills",
);

const STEPS = [{}, { state: true }, { state: true, work: true }];
/** They are not quite what was asked for. */
const SHOWN = 3;

/** On most days nobody pays: what was paid in years tells nothing of one, nor of a week. */
const isQuiet = ({ say }: Answer, period: Period | null) =>
  period !== null &&
  daysBetween(period.from, period.to) < 7 &&
  say.includes(t("Keine Zahlungen {p}.", { p: plabel(period) }));

/** `answer` is the one with all that the question names; each step asks for less of it. */
export function orWider(
  answer: Answer,
  aim: Intent,
  asked: Asked,
  reply: (asked: Asked) => Answer,
): Answer {
  // Without a way on it has told all that there is.
  const isWhole = Boolean(answer.rows?.length) || !answer.more;
  const { period } = asked;
  if (isWhole || !LISTS.has(aim) || isQuiet(answer, period)) return answer;
  for (const step of STEPS) {
    const all = reply({ ...asked, period: null, dropped: { period, ...step } });
    const say = `${answer.say} ${t("Insgesamt: {a}", { a: all.say })}`;
    const { rows = [], unseen = 0 } = all;
    if (rows.length > 0) {
      const { length } = rows.slice(SHOWN);
      return { ...all, say, rows: rows.slice(0, SHOWN), unseen: unseen + length };
    }
  }
  return answer;
}
