// One day: where everybody is now, a line for each with the course of his day, and the time at each site.

import { Fragment } from "preact";
import { addDays, fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { cellOf } from "../../../core/sites/cells.ts";
import {
  type Day,
  fmtMin,
  hm,
  isStamped,
  type Now,
  now,
  placeName,
} from "../../../core/staff/attendance/index.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Button, DateInput, Empty, IconButton } from "../../ui/index.tsx";
import { BookButton, ExportButton } from "./booking.tsx";
import { Course, Legend, placeOf } from "./course.tsx";
import { StampFlags, WarningFlag } from "./flags.tsx";
import { RuleChip } from "./rule.tsx";
import { StampList } from "./stamps.tsx";
import { dayOf, people, stampedDay, type TabProps } from "./state.ts";

/**
 * Shows one day of the staff in up to three cards: the present state, a table with a line for each
 * person, and the time spent at each site. DayTab works out the day of each employee once, and the
 * table and the site card share these rows. The card of the present state appears for today alone
 * and asks now() itself instead of using the rows. Which lines are open and which date is shown
 * live in the view of the caller and are altered through change.
 */
interface Row {
  employee: Employee;
  day: Day;
}

export function DayTab({ view, change }: TabProps) {
  const { open } = view;
  const iso = dayOf(view);
  // The period is a single day, hence the same date twice. Without anybody in it, the hint about
  // phones takes the place of all the cards.
  const staff = people(iso, iso);
  const rows = staff.map((employee) => ({ employee, day: stampedDay(employee, iso) }));
  // Builds a new list instead of altering the one in the view. An open id is taken out and a
  // closed one is appended; change receives just the field that differs.
  const toggle = (id: string) =>
    change({ open: open.includes(id) ? open.filter((other) => other !== id) : [...open, id] });
  return (
    <>
      <div class="tools">
        <DayNav iso={iso} onChange={(date) => change({ date })} />
        <span class="grow-1" />
        <div class="end">
          <ExportButton from={iso} to={iso} />
          <BookButton from={iso} to={iso}>
            {t("In Stunden übernehmen")}
          </BookButton>
        </div>
      </div>
      {rows.length === 0 ? (
        <div class="card">
          <Empty
            icon="clock"
            title={t("Noch keine Stempel")}
            text={t(
              "Sobald Mitarbeitende einen Handy-Zugang haben (Mitarbeiter → Handy), stempeln sie in Pelmor Team. Die Stempel erscheinen hier.",
            )}
          />
        </div>
      ) : (
        <div class="stack">
          {iso === todayISO() && <NowCard staff={staff} />}
          <section class="card">
            <div class="card-head">
              <h2>{t("Tag: {d}", { d: fmtDate(iso) })}</h2>
              <Legend />
            </div>
            <DayTable iso={iso} rows={rows} open={open} onToggle={toggle} />
          </section>
          <SiteCard rows={rows} />
        </div>
      )}
    </>
  );
}

/**
 * An emptied date field is ignored, so clearing it while typing doesn't move the view to another
 * day.
 */
function DayNav({ iso, onChange }: { iso: ISODate; onChange(iso: ISODate): void }) {
  return (
    <div class="period-nav">
      <IconButton
        icon="chevronLeft"
        label={t("Zurück")}
        onClick={() => onChange(addDays(iso, -1))}
      />
      <DateInput
        value={iso}
        data-live
        aria-label={t("Datum")}
        onChange={(chosen) => chosen && onChange(chosen)}
      />
      <IconButton
        icon="chevronRight"
        label={t("Weiter")}
        onClick={() => onChange(addDays(iso, 1))}
      />
      {iso !== todayISO() && (
        <Button cls="btn-ghost" onClick={() => onChange("")}>
          {t("Heute")}
        </Button>
      )}
    </div>
  );
}

// ---- Now ----

function NowCard({ staff }: { staff: readonly Employee[] }) {
  // One moment for all the rows and for the time in the heading, so that they belong together. It
  // is taken on rendering and doesn't run on by itself.
  const time = Date.now();
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Jetzt")}</h2>
        <span class="dim small">{t("Stand: {z}", { z: hm(time) })}</span>
      </div>
      <ul class="now">
        {staff.map((employee) => {
          const state = now(firm(), employee.id, time);
          const isIn = state.kind !== "";
          const [dot, text] = stateOf(state);
          return (
            <li key={employee.id}>
              <span class={`dot ${dot}`} />
              <div>
                <b class="cut" title={empName(employee)}>
                  {empName(employee)}
                </b>{" "}
                <RuleChip id={employee.id} />
                <small class={isIn ? "on" : undefined}>
                  {text}
                  {isIn && state.since !== null && ` · ${t("seit {z}", { z: hm(state.since) })}`}
                </small>
                {isIn && state.stamp && <StampFlags stamp={state.stamp} />}
              </div>
            </li>
          );
        })}
      </ul>
    </section>
  );
}

/**
 * Answers with the class of the dot and the text beside it. There is no default on purpose of the
 * types: under strict checks a new kind without a case here fails to compile.
 */
function stateOf({ st, kind, site }: Now): [dot: string, text: string] {
  switch (kind) {
    case "":
      return ["", st === "end" ? t("Feierabend") : t("nicht eingestempelt")];
    case "pause":
      return ["gray", t("Pause")];
    case "material":
      return ["amber", t("Material holen")];
    case "firm":
      return ["blue", t("Firma")];
    case "travel":
      // Without a name for the site a space would be left at the end, which trim removes.
      return ["blue", `${t("Fahrt zur Baustelle")} ${placeName(firm(), site)}`.trim()];
    case "site":
    case "work":
      // placeOf names a place for "site" alone, so "work" gets the general label of its kind even
      // if a site came with it.
      return ["green", placeOf({ kind, site })];
  }
}

// ---- The table ----

interface TableProps {
  iso: ISODate;
  rows: readonly Row[];
  /**
   * Ids of employees. One that has no row on this day does no harm, as it is merely compared with
   * the rows there are.
   */
  open: readonly string[];
  onToggle(id: string): void;
}

/**
 * An open employee takes two table rows, and the Fragment carries the key for both. The stamps sit
 * in a row of their own beside the line, not inside it, so clicks among them don't reach the
 * line's handler and close it. Their cell spans 9 columns and must follow the number of headings.
 */
function DayTable({ iso, rows, open, onToggle }: TableProps) {
  return (
    <table class="lines" aria-label={t("Tag: {d}", { d: fmtDate(iso) })}>
      <thead>
        <tr>
          <th>{t("Mitarbeiter")}</th>
          <th class="course">{t("Verlauf")}</th>
          <th>{t("Beginn")}</th>
          <th>{t("Ende")}</th>
          <th class="num">{t("Arbeit")}</th>
          <th class="num">{t("Pause")}</th>
          <th class="num">{t("Material")}</th>
          <th class="num">{t("Fahrt")}</th>
          <th class="flags">{t("Hinweise")}</th>
        </tr>
      </thead>
      <tbody>
        {rows.map((row) => {
          const { id } = row.employee;
          const isOpen = open.includes(id);
          return (
            <Fragment key={id}>
              <DayRow row={row} isOpen={isOpen} onToggle={() => onToggle(id)} />
              {isOpen && (
                <tr class="stamps">
                  <td colSpan={9}>
                    <StampList employee={row.employee} day={row.day} />
                  </td>
                </tr>
              )}
            </Fragment>
          );
        })}
      </tbody>
    </table>
  );
}

function DayRow(props: { row: Row; isOpen: boolean; onToggle(): void }) {
  const { row, isOpen, onToggle } = props;
  const { employee, day } = row;
  // The columns treat zero differently. Work and pause show a dash just for an empty day, so a day
  // with stamps can read as zero minutes; material and travel show a dash whenever they are zero.
  // While the day is open, the end column says so, whatever endAt holds.
  const { startAt, endAt, open, empty, work, pause, material, travel, warn, stamps, iso } = day;
  // Just an explicit false counts as refused; a stamp whose ok is not set is left out.
  const refused = stamps.filter(({ ok }) => ok === false).length;
  return (
    <tr
      class="line"
      tabIndex={0}
      aria-expanded={isOpen}
      onClick={onToggle}
      onKeyDown={(event) => {
        if (event.key !== "Enter" && event.key !== " ") return;
        // Keeps the space bar from scrolling the page. It comes before the test for repeats, so a
        // key held down doesn't scroll either.
        event.preventDefault();
        // A held key sends repeated events, which would open and close the line in quick
        // succession.
        if (!event.repeat) onToggle();
      }}
    >
      <td class="who">
        <b>{empName(employee)}</b>
        <RuleChip id={employee.id} />
        {!employee.mobile?.id && <small>· {t("ohne Handy")}</small>}
      </td>
      <td class="course">
        <Course day={day} />
      </td>
      <td>{startAt === null ? none : hm(startAt)}</td>
      <td>{open ? <span class="on">{t("läuft")}</span> : endAt === null ? none : hm(endAt)}</td>
      <td class="num strong">{empty ? none : fmtMin(work)}</td>
      <td class="num">{empty ? none : fmtMin(pause)}</td>
      <td class="num">{material ? fmtMin(material) : none}</td>
      <td class="num">{travel ? fmtMin(travel) : none}</td>
      <td class="flags">
        {warn.map((warning) => (
          <WarningFlag key={warning} warning={warning} />
        ))}
        {refused > 0 && <span class="badge flag red">{t("{n} abgelehnt", { n: refused })}</span>}
        {isStamped(cellOf(firm().time, employee.id, iso)) && (
          <span class="badge flag green" title={t("Mitarbeiter → Stunden")}>
            {t("in Stunden")}
          </span>
        )}
      </td>
    </tr>
  );
}

/**
 * Stands below DayRow although that uses it, which works because it is read on rendering, after
 * the module has been evaluated.
 */
const none = <span class="dim">—</span>;

// ---- Who was where for how long ----

function SiteCard({ rows }: { rows: readonly Row[] }) {
  // Gathers the rows by site id. If one person was at a site for 240 minutes and another for 90,
  // its entry holds two texts and 330 minutes. A Map keeps the order of insertion, so sites appear
  // in the order in which the rows first mention them.
  const sites = new Map<string, { who: string[]; minutes: number }>();
  for (const { employee, day } of rows) {
    for (const [id, minutes] of Object.entries(day.bySite)) {
      const site = sites.get(id) ?? { who: [], minutes: 0 };
      // Needed for a new entry; for a known one it puts back the same object and leaves its
      // position as it was.
      sites.set(id, site);
      site.who.push(`${empName(employee)} ${fmtMin(minutes)}`);
      site.minutes += minutes;
    }
  }
  // A day spent without any site, for example just at the firm, gets no card.
  if (sites.size === 0) return null;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Nach Baustelle")}</h2>
      </div>
      <ul class="by-site">
        {[...sites].map(([id, { who, minutes }]) => (
          <li key={id}>
            <span>{placeOf({ kind: "site", site: id })}</span>
            <span class="muted">{who.join(" · ")}</span>
            <b>{fmtMin(minutes)}</b>
          </li>
        ))}
      </ul>
    </section>
  );
}
