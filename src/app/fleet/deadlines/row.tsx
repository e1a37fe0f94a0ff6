import { todayISO } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { AREA, type Deadline } from "../../../core/deadlines/deadline.ts";
import { t } from "../../base/i18n.ts";
import { Icon } from "../../ui/index.tsx";
import { DueDate, howFar, TONES } from "../marks.tsx";

/** One date: what, below it whose, at the right when. It leads to where the matter is settled. */
export function DeadlineRow({ entry }: { entry: Deadline }) {
  const { area, state, title, sub, date, href } = entry;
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
          <DueDate item={entry} />
          <small class={date === todayISO() ? "now" : ""}>{howFar(date)}</small>
        </span>
      </a>
    </li>
  );
}
