// The week plan: who is meant to be where from Monday to Saturday. The phones show it.

import { useState } from "preact/hooks";
import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { selectable } from "../../../core/sites/site.ts";
import {
  PLAN,
  type PlanEntry,
  type Planned,
  placeName,
  planOf,
  repeatMonday,
  repeatWeek,
  setPlan,
  week,
} from "../../../core/staff/attendance/index.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { byName, isActive } from "../../../core/staff/month.ts";
import { t, tColon, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Button, Empty, Icon, toast, WEEKDAYS } from "../../ui/index.tsx";
import { store } from "./changes.ts";
import { dayOf, mayChange, type TabProps } from "./state.ts";
import { WeekNav } from "./week.tsx";

export function PlanTab({ view, change }: TabProps) {
  // Six days from Monday on; Sunday is not planned. The same six go to the grid and to the copying
  // of last week.
  const days = week(dayOf(view)).slice(0, 6);
  // The empty strings satisfy the type check, since an index into an array may give undefined.
  const [monday = "", saturday = ""] = [days[0], days[5]];
  // filter makes a new array, so sorting it leaves the order of the firm's own list alone.
  const staff = firm().employees.filter(isActive).sort(byName);
  return (
    <>
      <div class="tools">
        <WeekNav from={monday} to={saturday} onChange={(date) => change({ date })} />
        <span class="grow-1" />
        {mayChange() && (
          <div class="end">
            <Button icon="copy" onClick={() => takeLastWeek(days)}>
              {t("Vorwoche übernehmen")}
            </Button>
          </div>
        )}
      </div>
      <div class="card">
        {staff.length === 0 ? (
          <Empty icon="users" title={t("Keine Mitarbeitenden")} />
        ) : (
          <Grid staff={staff} days={days} />
        )}
      </div>
      <p class="hint below">
        {t(
          "Grau = aus einem Termin mit Baustelle und Mitarbeitenden. Die Handys sehen den Plan in „Woche“ nach dem nächsten Abgleich und bekommen eine Mitteilung, wenn er sich ändert.",
        )}
      </p>
    </>
  );
}

function Grid({ staff, days }: { staff: readonly Employee[]; days: readonly ISODate[] }) {
  const today = todayISO();
  // The first of the days is what the button at the end of each row copies from.
  const [monday = ""] = days;
  return (
    <table class="plan" aria-label={t("Einsatzplan")}>
      <thead>
        <tr>
          <th>{t("Mitarbeiter")}</th>
          {days.map((day, i) => (
            <th key={day} aria-current={day === today ? "date" : undefined}>
              <b>{t(WEEKDAYS[i] ?? "Mo")}</b> {fmtDate(day).slice(0, 6)}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {staff.map((employee) => (
          <tr key={employee.id}>
            <th scope="row">
              <b>{empName(employee)}</b>
              {employee.mobile?.id && (
                <span title={t("Handy")}>
                  <Icon name="phone" cls="xs" />
                </span>
              )}
            </th>
            {days.map((day) => (
              <Cell key={day} employee={employee} day={day} />
            ))}
            {mayChange() && (
              <td class="repeat">
                <Button
                  cls="btn-ghost btn-sm"
                  title={t("Montag für die ganze Woche übernehmen")}
                  onClick={() => fillWeek(employee.id, monday)}
                >
                  {t("Mo → Fr")}
                </Button>
              </td>
            )}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

/**
 * An entry for a site shows the name of the place. If no name is found, or the entry is of another
 * kind, the general word for its kind is shown.
 */
function labelOf({ k, site = "" }: PlanEntry): string {
  return (k === "site" && placeName(firm(), site)) || t(PLAN[k]);
}

function Cell({ employee, day }: { employee: Employee; day: ISODate }) {
  // The result is either an entry made in this plan, marked "plan" in from, or one taken from an
  // appointment, or null for a free day.
  const planned = planOf(firm(), employee.id, day);
  const label = planned ? labelOf(planned) : "—";
  // Decides how the cell looks: an own entry is marked by its kind, any other by where it comes
  // from. For the latter, whoever may change the plan sees a list set to "—" with the appointment
  // in small print below, so choosing something there creates an own entry.
  const isOwn = planned?.from === "plan";
  return (
    <td data-kind={isOwn ? planned.k : planned?.from} title={label}>
      {mayChange() ? (
        <PlanSelect
          label={`${empName(employee)}, ${fmtDate(day)}`}
          planned={planned}
          onChange={(entry) => plan(employee.id, day, entry)}
        />
      ) : (
        <span class="cut">{label}</span>
      )}
      {mayChange() && planned && !isOwn && (
        <small class="cut">
          {tColon("Termin")} {label}
        </small>
      )}
    </td>
  );
}

/**
 * Null means nothing planned when it comes in, and removal of the entry when it goes out through
 * onChange.
 */
interface SelectProps {
  label: string;
  planned: Planned | null;
  onChange(entry: PlanEntry | null): void;
}

/** A hundred lists of all sites would hold up the page: each has its own as soon as somebody comes near. */
function PlanSelect({ label, planned, onChange }: SelectProps) {
  // Turns true at the first pointer or focus and stays so, which means the long list is built at
  // most once per cell for somebody passing by.
  const [isNear, comeNear] = useState(false);
  const near = () => comeNear(true);
  // A plan that comes from an appointment counts as no choice here, so the list stands on "—".
  const { k = "", site = "" } = planned?.from === "plan" ? planned : {};
  // Until somebody comes near, the chosen site is the one option under the sites. Without it the
  // list would have no option for its own value and could not show the choice. If the site is no
  // longer found, an option with the general word takes its place below.
  const own = byId(firm().sites, site);
  const sites = isNear ? selectable(firm().sites, site) : own ? [own] : [];
  return (
    <select
      aria-label={label}
      value={site || k}
      onPointerEnter={near}
      onFocus={near}
      onChange={({ currentTarget: { value } }) => {
        // Fixed kinds and site ids share one list of values. "krank" gives { k: "krank" }, an
        // empty value gives null, and anything else is taken for a site's id and gives { k:
        // "site", site: value }.
        if (value === "firm" || value === "urlaub" || value === "krank") onChange({ k: value });
        else onChange(value ? { k: "site", site: value } : null);
      }}
    >
      <option value="">—</option>
      <option value="firm">{t(PLAN.firm)}</option>
      <option value="urlaub">{t(PLAN.urlaub)}</option>
      <option value="krank">{t(PLAN.krank)}</option>
      <optgroup label={t("Baustellen")}>
        {site && !own && <option value={site}>{t(PLAN.site)}</option>}
        {sites.map(({ id, name }) => (
          <option key={id} value={id}>
            {name}
          </option>
        ))}
      </optgroup>
    </select>
  );
}

// ---- Changes ----

function plan(employeeId: string, day: ISODate, entry: PlanEntry | null): void {
  // Asked again although the controls are hidden from those without the right: the change itself
  // must not depend on what is drawn.
  if (!mayChange()) return;
  // Changes the firm's data in place; store has to follow, or the entry would not be kept.
  setPlan(firm(), employeeId, day, entry);
  store();
}

function fillWeek(employeeId: string, monday: ISODate): void {
  if (!mayChange()) return;
  // A false result means that there was no Monday to copy. Nothing is stored then, and the message
  // says what to do first.
  if (repeatMonday(firm(), employeeId, monday)) store();
  else toast(t("Zuerst den Montag wählen."), { kind: "info" });
}

function takeLastWeek(days: readonly ISODate[]): void {
  if (!mayChange()) return;
  // The number of entries taken over. At zero nothing is stored; otherwise it also chooses between
  // singular and plural in the message.
  const n = repeatWeek(firm(), days);
  if (n > 0) {
    store();
    toast(tn(n, "{n} Eintrag übernommen.", "{n} Einträge übernommen."));
  } else {
    toast(t("In der Vorwoche ist nichts eingeplant, das hier noch fehlt."), { kind: "info" });
  }
}
