// Who worked here when: a window into a long log.

import { fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { empName } from "../../../core/data/index.ts";
import type { SiteResult } from "../../../core/sites/result.ts";
import { type Booked, hasTimes, type TimeEntry } from "../../../core/sites/time.ts";
import { t, withColon } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { Button, type Column, Table } from "../../ui/index.tsx";
import { weekday } from "../fields.tsx";
import { hrs } from "../figures.tsx";
import { editDay } from "../hours/day.tsx";
import { Card } from "./card.tsx";

/** For every site, as long as the window lives. */
const kept = { showsAll: false };

/**
 * How many entries are drawn before the button for the rest appears. With 55 entries the first 40
 * are shown and the button offers all 55.
 */
const MOST = 40;
/**
 * Goes to the table as the height of a row, one number for all of them, so cells should not make a
 * row taller than this.
 */
const ROW = 34;

interface Row extends Booked {
  /** The first of its day: only there the date is written. */
  isFirst: boolean;
}

/**
 * An entry can outlast its employee. An id that leads to nobody, or to somebody without a name,
 * still gets a word to show.
 */
function nameOf(employeeId: string): string {
  return empName(byId(firm().employees, employeeId)) || t("unbekannt");
}

/**
 * Draws the log of hours and above it the total of each person. sum brings the entries and the
 * totals ready made; what is added here is the cut to the first entries, the mark for the start of
 * a day, and the way into editDay when a row is opened. The totals cover all entries, including
 * those cut off.
 */
export function HoursCard({ sum: { entries, byEmp } }: { sum: SiteResult }) {
  const [{ showsAll }, change] = useKept(kept);
  // byEmp holds minutes by employee; whoever worked longest comes first.
  const people = [...byEmp].sort(([, a], [, b]) => b - a);
  const shown = showsAll ? entries : entries.slice(0, MOST);
  // Each entry is compared with the one before it, so this relies on entries of a day standing
  // next to each other. Days 5, 5, 4 give true, false, true. The first row has none before it, and
  // its date differs from undefined.
  const rows = shown.map(
    (entry, i): Row => ({
      ...entry,
      isFirst: entry.iso !== shown[i - 1]?.iso,
    }),
  );
  return (
    <Card
      title={t("Stunden")}
      end={
        <p class="site-tags">
          {people.map(([id, min]) => (
            <span key={id} class="tag">
              {withColon(nameOf(id))} {hrs(min)} {t("Std.")}
            </span>
          ))}
        </p>
      }
    >
      {rows.length === 0 ? (
        <p class="none">
          {t(
            "Noch keine Stunden auf dieser Baustelle. Mit „Stunden erfassen“ tragen Sie Beginn, Ende und Pause für die ganze Kolonne auf einmal ein.",
          )}
        </p>
      ) : (
        <div class={showsAll ? "log-window all" : "log-window"}>
          <Table
            cls="hours-log"
            label={t("Stunden")}
            rows={rows}
            columns={columns()}
            keyOf={({ iso, emp, i }) => `${iso}/${emp}/${i}`}
            rowCls={({ isFirst }) => (isFirst ? "first" : "")}
            rowHeight={ROW}
            onOpen={({ emp, iso }) => editDay(emp, iso)}
          />
        </div>
      )}
      {entries.length > rows.length && (
        <div class="card-foot">
          <Button cls="btn-ghost btn-sm" onClick={() => change({ showsAll: true })}>
            {t("Alle {n} Einträge anzeigen", { n: entries.length })}
          </Button>
        </div>
      )}
    </Card>
  );
}

/**
 * Made anew on each draw, so that the headings follow the language.
 */
function columns(): Column<Row>[] {
  return [
    {
      id: "day-col",
      head: t("Datum"),
      // On further rows of a day the date gets another class instead of being left out, so each
      // row still carries it in the markup.
      cell: ({ iso, isFirst }) => (
        <span class={isFirst ? "" : "sr"}>
          {weekday(iso)} {fmtDate(iso)}
        </span>
      ),
    },
    {
      id: "who-col",
      head: t("Mitarbeiter"),
      cell: ({ emp }) => nameOf(emp),
      title: ({ emp }) => nameOf(emp),
    },
    {
      id: "time",
      head: t("Zeit"),
      // An entry may have hours but no beginning and end; a dash then takes the place of the
      // times.
      cell: ({ e }) => (hasTimes(e) ? `${e.from} – ${e.to}` : <span class="dim">—</span>),
    },
    {
      id: "pause",
      head: t("Pause"),
      cls: "wide-only",
      cell: ({ e }) => (e.pause ? `${e.pause} ${t("Min.")}` : ""),
    },
    { id: "std", head: t("Std."), cls: "num", cell: ({ min }) => hrs(min, 2) },
    {
      id: "remark",
      head: t("Notiz"),
      cls: "muted",
      cell: ({ e }) => noteOf(e),
      title: ({ e }) => noteOf(e),
    },
  ];
}

/** Attendance notes its hours in German, with a radius where it was wide. */
function noteOf({ note = "", src }: TimeEntry): string {
  // Notes typed by hand are shown untouched, even if they contain the same words. For clocked
  // entries the two fixed phrases are translated and the rest, such as a radius, stays as it is.
  // An entry without a note counts as "".
  if (src !== "stempel") return note;
  return note
    .replace("Stempeluhr", t("Stempeluhr"))
    .replace("ohne Zonenprüfung", t("ohne Zonenprüfung"));
}
