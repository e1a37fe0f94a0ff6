// What every employee has got this year and still gets.

import { todayISO } from "../../../core/base/dates.ts";
import { type AccountRow, account, type GearItem, isOffered } from "../../../core/fleet/gear.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t, tWord } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import { staff } from "../../sites/fields.tsx";
import { type Column, Empty, Select, Table } from "../../ui/index.tsx";
import { G, mayChange } from "./records.ts";
import { requestDialog } from "./request.tsx";

/**
 * Worked out at each call, so a window left open over New Year moves on to the new year.
 */
const thisYear = () => Number(todayISO().slice(0, 4));

/** The columns of more are pushed sideways where the window is too narrow for them. */
const MOST_ITEMS = 8;

/** 0 for the current one. */
const kept = { year: 0 };

export function PeopleTab() {
  const [state, change] = useKept(kept);
  // The stored 0 is turned into a real year here. While nobody picks a year, the view follows the
  // calendar.
  const year = state.year || thisYear();
  // The current and the chosen year can be picked even without a request in them. The set removes
  // duplicates: in 2025, requests from 2023, 2024 and 2024 give 2025, 2024 and 2023.
  const years = new Set([year, thisYear()]);
  for (const { date } of G().requests) years.add(Number(date.slice(0, 4)));
  const people = staff();
  // This order fixes the item columns, and the cells find their account rows by position.
  const items = G().items.filter(isOffered);
  return (
    <>
      <div class="tools">
        <p class="hint grow-1">
          {t(
            "Ausgegeben / Jahreszuteilung, +laufende Anträge. Ersatz ausserhalb der Zuteilung zählt nicht.",
          )}
        </p>
        <Select
          cls="input-sm year"
          aria-label={t("Jahr")}
          value={year}
          choices={[...years].sort((a, b) => b - a).map((year) => [year, String(year)])}
          onChange={(year) => change({ year })}
        />
      </div>
      <div
        class={items.length > MOST_ITEMS ? "card sideways" : "card"}
        style={{ "--items": items.length }}
      >
        {people.length > 0 ? (
          <Table
            label={t("Übersicht pro Person")}
            cls="allotment"
            rows={people.map((person) => ({ person, rows: account(firm(), person.id, year) }))}
            columns={columns(items)}
            keyOf={({ person }) => person.id}
            onOpen={canView("dossier") || mayChange() ? ({ person }) => open(person) : undefined}
            rowHeight={54}
          />
        ) : (
          <Empty icon="idcard" title={t("Noch keine Mitarbeiter")} />
        )}
      </div>
    </>
  );
}

/**
 * Opens the person's file at the gear tab where the role may see it, otherwise a new request for
 * that person. The table sets this handler just when one of the two is permitted.
 */
function open({ id }: Employee): void {
  if (canView("dossier")) go(`/mitarbeiter/${id}?tab=gear`);
  else requestDialog(undefined, id);
}

interface Row {
  person: Employee;
  rows: readonly AccountRow[];
}

function columns(items: readonly GearItem[]): Column<Row>[] {
  return [
    {
      id: "who",
      head: t("Person"),
      cell: ({ person }) => (
        <>
          {empName(person)}
          <span class="sub">
            {[person.sizes?.clothes, person.sizes?.shoes].filter(Boolean).join(" · ")}
          </span>
        </>
      ),
      title: ({ person }) => empName(person),
    },
    ...items.map(
      (item, i): Column<Row> => ({
        id: item.id,
        head: tWord(item.name),
        // Row i of the account has to belong to item i, so account must list the offered items in
        // the same order as this table. If the row is missing, the cell stays empty.
        cell: ({ rows }) => rows[i] && <Share row={rows[i]} />,
        title: ({ rows }) => (rows[i] ? inWords(rows[i]) : ""),
      }),
    ),
  ];
}

/**
 * The full wording behind the short figures in a cell. Without a rest there is no fixed allotment
 * to describe, so it stays empty.
 */
function inWords({ per, out, open, rest }: AccountRow): string {
  if (rest === undefined) return "";
  return t("Zuteilung {p} · ausgegeben {o} · laufend {r} · Rest {x}", {
    p: per,
    o: out,
    r: open,
    x: rest,
  });
}

function Share({ row }: { row: AccountRow }) {
  const { per, out, open, rest } = row;
  // Without a fixed allotment there is nothing to measure against, so the cell shows the bare
  // number handed out, or a dash for none, and no bar.
  if (rest === undefined) return out > 0 ? out : <span class="dim">–</span>;
  return (
    <span class={rest === 0 ? "full" : ""}>
      <b>{out}</b>/{per}
      {open > 0 && <em>+{open}</em>}
      <Allotment row={row} />
    </span>
  );
}

/** A bar of the year's allotment: what was handed out, then what is on its way. */
export function Allotment({ row: { per, out, open } }: { row: AccountRow }) {
  // Both parts together are held to 100 %. With 4 a year, 3 handed out and 2 on their way, the
  // first part is 75 % and the second is cut from 50 % to 25 %. With 5 handed out the first is 100
  // % and the second 0. The division needs an allotment above 0.
  const issued = Math.min(100, (100 * out) / per);
  return (
    <span class="allot">
      <i style={{ width: `${issued}%` }} />
      <i class="open" style={{ width: `${Math.min(100 - issued, (100 * open) / per)}%` }} />
    </span>
  );
}
