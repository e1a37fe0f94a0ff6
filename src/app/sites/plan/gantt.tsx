// The time plan: a row for each site, a bar for each of its trades.

import { addDays, type ISODate, MONTHS, todayISO } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { ink } from "../../../core/sites/diagram.ts";
import {
  barOf,
  inLanes,
  monthsOf,
  type Planned,
  type PlanWindow,
  periodOf,
  placeOf,
  planned,
  spanText,
  windowOf,
} from "../../../core/sites/plan.ts";
import { week } from "../../../core/sites/protocol.ts";
import type { Site } from "../../../core/sites/site.ts";
import { type Budget, color, label } from "../../../core/sites/trades.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { isAdmin } from "../../data/session.ts";
import { SiteBadge } from "../figures.tsx";
import { byLabel, subOf } from "./people.ts";
import { editPhase } from "./phase.tsx";
import { dimmed } from "./stack.tsx";
import type { View } from "./view.ts";

/**
 * `view` is expected with a focus that has already been checked against the trades shown; the
 * screen passes a copy with its own.
 */
interface Props {
  sites: readonly Site[];
  budgetOf(site: Site): Budget;
  view: View;
}

/**
 * Works out the window and today once and passes them down, so that head, rows and bars all reckon
 * with the same days. Only an admin's rows get a budget.
 */
export function Gantt({ sites, budgetOf, view: { weeks, shift, focus } }: Props) {
  const today = todayISO();
  // `shift` moves the window away from today, and with 0 it is the one for today.
  const window = windowOf(weeks, shift, today);
  /** The middle of today; outside of the window its line is out of sight too. */
  const at = placeOf(today, window) + 0.5 / window.days;
  // Anything longer than 13 weeks gets the denser look, so 26 and 52 do.
  const cls = weeks > 13 ? "gantt far" : "gantt";
  return (
    <>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: a plan that is wider than its card is scrolled by keys */}
      <div class={cls} tabIndex={0} style={{ "--weeks": weeks, "--at": at }}>
        <Head window={window} today={today} />
        <div class="gantt-rows">
          {sites.map((site) => (
            <Row
              key={site.id}
              site={site}
              window={window}
              today={today}
              focus={focus}
              budget={isAdmin() ? budgetOf(site) : undefined}
            />
          ))}
        </div>
      </div>
      <p class="gantt-hint hint">
        {t(
          "Klicken Sie auf einen Balken, um ihn zu ändern. Den Plan einer Baustelle legen Sie in der Baustelle unter „Plan & Budget nach Gewerk“ an – mit einem Vorschlag aus dem Angebot.",
        )}
      </p>
    </>
  );
}

function Head({ window, today }: { window: PlanWindow; today: ISODate }) {
  // Counts on a window that starts on a Monday and lasts whole weeks: 91 days give 13 of them,
  // each 7 days after the last.
  const mondays = Array.from({ length: window.days / 7 }, (_, i) => addDays(window.start, i * 7));
  return (
    <div class="gantt-head">
      <span />
      <div class="months">
        {monthsOf(window).map(({ day, days }) => (
          <span
            key={day}
            style={{ width: `${(days / window.days) * 100}%` }}
            title={monthLabel(day)}
          >
            <b>
              {monthName(day)} <i>{day.slice(0, 4)}</i>
            </b>
          </span>
        ))}
      </div>
      <div class="weeks">
        {mondays.map((monday) => {
          const number = week(monday);
          // ISO dates sort as text just as they do in time, so plain comparison is enough. The
          // following Monday is excluded, which gives a Sunday to the week before it and marks at
          // most one week.
          const isNow = monday <= today && today < addDays(monday, 7);
          return (
            <span
              key={monday}
              aria-current={isNow ? "date" : undefined}
              title={`${t("KW")} ${number}`}
            >
              <i>{t("KW")} </i>
              {number}
            </span>
          );
        })}
      </div>
    </div>
  );
}

/**
 * The sixth and seventh character are the month: `03` becomes 3 and, counted from 0, index 2. The
 * fallback is there because an index into the list may yield `undefined`.
 */
function monthName(day: ISODate): string {
  return t(MONTHS[Number(day.slice(5, 7)) - 1] ?? "Januar");
}

export function monthLabel(day: ISODate): string {
  return `${monthName(day)} ${day.slice(0, 4)}`;
}

/**
 * Window and today come from `Gantt`; a row doesn't work them out for itself.
 */
interface RowProps {
  site: Site;
  window: PlanWindow;
  today: ISODate;
  focus: string;
  /** Only for those who see money. */
  budget: Budget | undefined;
}

/** The customer and the place of a site. */
export function whereOf({ customerId, city }: Site): string {
  return joined(" · ", custName(byId(firm().customers, customerId)), city);
}

/**
 * Shows the bars of a site, or a single placeholder if nothing is planned. The height follows from
 * `--lanes`, and each bar finds its place in it by `--lane`.
 */
function Row({ site, window, today, focus, budget }: RowProps) {
  const bars = inLanes(planned(site));
  const [first] = bars;
  // True as soon as one bar reaches into the window. If none does, the period of the first one is
  // written beside the badge, so that the track doesn't look as if there were no plan.
  const isSeen = bars.some(({ from, to }) => barOf(from, to, window));
  const where = whereOf(site);
  // Lanes count from 0, so the highest one plus 1 is their number: lanes 0, 1 and 0 need 2. The 1
  // in front keeps the row open for a site without bars.
  const lanes = Math.max(1, ...bars.map(({ lane }) => lane + 1));
  return (
    <div class="gantt-row" style={{ "--lanes": lanes }}>
      <a href={`#/baustellen/${site.id}`}>
        <b title={site.name}>{site.name}</b>
        <small title={where}>{where}</small>
        <span>
          <SiteBadge site={site} />
          {first && !isSeen && <small>{spanText(first.from, first.to)}</small>}
        </span>
      </a>
      <div class="gantt-track">
        {first ? (
          bars.map((bar) => (
            <Bar
              key={bar.phase.id}
              site={site}
              bar={bar}
              place={barOf(bar.from, bar.to, window)}
              isPast={bar.to < today}
              focus={focus}
              budget={budget}
            />
          ))
        ) : (
          <Unplanned site={site} window={window} />
        )}
      </div>
    </div>
  );
}

/**
 * Includes the empty result for a period outside of the window, so whoever uses it has to check
 * first; `styleOf` accepts only a real place.
 */
type Place = ReturnType<typeof barOf>;

/**
 * Turns shares of the window into percentages: a `left` of 0.25 and a `width` of 0.5 become 25%
 * and 50%. The bars thus keep their place at any width of the track.
 */
const styleOf = ({ left, width }: NonNullable<Place>, lane: number) => ({
  "--lane": lane,
  left: `${left * 100}%`,
  width: `${width * 100}%`,
});

interface BarProps {
  site: Site;
  bar: Planned & { lane: number };
  place: Place;
  isPast: boolean;
  focus: string;
  budget: Budget | undefined;
}

function Bar({ site, bar, place, isPast, focus, budget }: BarProps) {
  // Outside of the window there is no bar. The row still passes all of them, because it needs each
  // one for the number of lanes.
  if (!place) return null;
  const { phase, from, to, lane } = bar;
  const { trade } = phase;
  const name = tWord(label(trade));
  // Stays `undefined` without a budget, and then no money gets into the tooltip; an amount of 0 is
  // left out as well. It is the amount of the whole trade, the same on each bar of that trade.
  const amount = budget?.by.get(trade);
  // Found only if the phase is given to a subcontractor; the first two letters of the name then
  // mark the bar.
  const sub = subOf(phase.by);
  const facts = [name, spanText(from, to), byLabel(phase), amount ? fmtMoney(amount) : ""];
  // The ground is needed twice: as the colour of the bar, and for `ink`, which derives the colour
  // of the text from it.
  const ground = color(trade);
  return (
    <button
      type="button"
      class={`phase ${isPast ? "past" : ""} ${dimmed(trade, focus)}`}
      style={{ ...styleOf(place, lane), "--trade": ground, color: ink(ground) }}
      title={joined(" · ", ...facts)}
      onClick={() => editPhase(site, phase)}
    >
      {sub && <i>{sub.name.slice(0, 2).toUpperCase()}</i>}
      <span>{name}</span>
    </button>
  );
}

/**
 * Stands in the period that `periodOf` gives for the site, always on lane 0. It links to the page
 * of the site, where a plan can be made, and is left out if the period lies outside of the window.
 */
function Unplanned({ site, window }: { site: Site; window: PlanWindow }) {
  const place = barOf(...periodOf(site), window);
  if (!place) return null;
  return (
    <a class="phase none" href={`#/baustellen/${site.id}`} style={styleOf(place, 0)}>
      {t("ohne Plan")}
    </a>
  );
}
