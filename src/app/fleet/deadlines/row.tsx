import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { AREA, type Deadline, daysLeft } from "../../../core/deadlines/deadline.ts";
import { t, tn } from "../../base/i18n.ts";
import { Icon } from "../../ui/index.tsx";

const TONES = { bad: "red", warn: "amber", ok: "plain" } as const;

/** One date: what, below it whose, at the right when. It leads to where the matter is settled. */
export function DeadlineRow({ entry }: { entry: Deadline }) {
  const { area, state, title, sub, date, href } = entry;
  const today = todayISO();
  const { label, icon } = AREA[area];
  return (
    <li>
      <a href={href}>
        <Icon name={icon} cls={TONES[state]} />
        <span>
          <b>{title}</b>
          <small>{joined(" · ", t(label), sub)}</small>
        </span>
        <span class="r">
          <span class={`badge due ${TONES[state]}`}>{fmtDate(date)}</span>
          <small class={date === today ? "now" : ""}>{howFar(entry, today)}</small>
        </span>
      </a>
    </li>
  );
}

function howFar(entry: Deadline, today: ISODate): string {
  const left = daysLeft(entry, today);
  if (left === 0) return t("heute");
  return left < 0
    ? tn(-left, "seit {n} Tag", "seit {n} Tagen")
    : tn(left, "in {n} Tag", "in {n} Tagen");
}
