// What the vehicle costs, and which receipts the accountant still has to get.

import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import { fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, fileSafe } from "../../../core/base/text.ts";
import {
  EXP,
  type Expense,
  expensesCsv,
  isHandedOn,
  sumsOf,
  unitOf,
} from "../../../core/fleet/expense.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import * as files from "../../files/index.ts";
import { exportFile } from "../../sales/delivery/index.ts";
import { siteOf } from "../../sites/records.ts";
import { Button, type Column, IconButton, Money, Table } from "../../ui/index.tsx";
import { change, mayChange, nameOf } from "../records.ts";
import { expense } from "./expenseDialog.tsx";
import type { TabProps } from "./index.tsx";

/** `name` is the file's, without the day. */
export function exportCsv(
  list: readonly (readonly [Vehicle, Expense])[],
  name: string,
): Promise<void> {
  // The day is added here, so a name of "Fahrzeugkosten_Bus" becomes
  // "Fahrzeugkosten_Bus_2025-03-31.csv". Each receipt comes paired with its vehicle, so one list
  // may span several vehicles.
  return exportFile(
    `${name}_${todayISO()}.csv`,
    expensesCsv(firm(), list),
    "text/csv;charset=utf-8",
  );
}

/**
 * The table shows the newest receipt first. It sorts a copy, since the array belongs to the
 * vehicle and must keep its order; receipts of the same day stay as they were stored. The export
 * takes the stored order and not that of the table.
 */
export function ExpensesTab({ vehicle }: TabProps) {
  const { expenses, name } = vehicle;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Kosten und Belege")}</h2>
        <div class="end">
          {expenses.length > 0 && (
            <Button
              cls="btn-ghost btn-sm"
              icon="table"
              onClick={() =>
                exportCsv(
                  expenses.map((expense) => [vehicle, expense]),
                  `Fahrzeugkosten_${fileSafe(name)}`,
                )
              }
            >
              {t("Excel (CSV)")}
            </Button>
          )}
          {mayChange() && (
            <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => expense(vehicle)}>
              {t("Beleg hinzufügen")}
            </Button>
          )}
        </div>
      </div>
      <Sums expenses={expenses} />
      {expenses.length > 0 ? (
        <Table
          label={t("Kosten und Belege")}
          cls="vehicle-costs"
          rows={expenses.toSorted((a, b) => compare(b.date, a.date))}
          columns={columns(vehicle)}
          keyOf={({ id }) => id}
        />
      ) : (
        <p class="nothing">
          {t(
            "Noch keine Belege. Betankung, Ladevorgang oder andere Ausgabe mit Foto des Belegs erfassen.",
          )}
        </p>
      )}
    </section>
  );
}

/**
 * The first two figures cover the current year only. The third counts the receipts of all years
 * that are not handed on yet, so an old one doesn't drop out of sight at New Year.
 */
function Sums({ expenses }: Pick<Vehicle, "expenses">) {
  // The year is the start of the ISO day: "2025-03-31" gives "2025".
  const y = todayISO().slice(0, 4);
  // This `amount` is in cents already and goes straight to `fmtMoney`, unlike the amount of a
  // single receipt. Litres and kWh come apart because they can't be added up.
  const { amount, litres, kWh } = sumsOf(expenses, y);
  const figures = [
    [t("Summe {y}", { y }), fmtMoney(amount)],
    [t("Getankt / geladen {y}", { y }), `${fmtNum(litres, 0)} l · ${fmtNum(kWh, 0)} kWh`],
    [t("Zu bearbeiten"), expenses.filter((expense) => !isHandedOn(expense)).length],
  ] as const;
  return (
    <div class="figures vehicle-figures">
      {figures.map(([label, figure]) => (
        <div key={label}>
          <span class="figure-label">{label}</span>
          <b class="figure">{figure}</b>
        </div>
      ))}
    </div>
  );
}

/**
 * Built for one vehicle, because the status button in the last column has to know which vehicle to
 * write to.
 */
function columns(vehicle: Vehicle): Column<Expense>[] {
  // Used by two columns. A receipt without a site, or whose site isn't found, gives an empty text.
  const siteName = ({ siteId }: Expense) => siteOf(siteId)?.name ?? "";
  return [
    { id: "date", head: t("Datum"), cell: ({ date }) => fmtDate(date) },
    {
      id: "kind",
      head: t("Art"),
      cell: ({ kind, note }) => (
        <>
          {t(EXP[kind])}
          <span class="sub">{note}</span>
        </>
      ),
      title: ({ note }) => note,
    },
    {
      id: "qty",
      head: t("Menge"),
      cls: "num",
      // Tested against "" and not for truth, so that a quantity of 0 would still be printed.
      // Without a quantity the cell is `false`, which draws nothing.
      cell: (row) => row.qty !== "" && `${fmtNum(row.qty, 2)} ${unitOf(row)}`,
    },
    {
      id: "amount",
      head: t("Betrag"),
      cls: "num",
      // A receipt holds its amount in whole currency units, while `Money` gets cents: 12.5 becomes
      // 1250.
      cell: ({ amount }) => <Money value={toCents(amount)} />,
    },
    {
      id: "place",
      head: t("Baustelle"),
      cls: "after-num wide-only",
      cell: siteName,
      title: siteName,
    },
    {
      id: "who",
      head: (
        <>
          {t("Person")}
          <span class="narrow">&nbsp;· {t("Baustelle")}</span>
        </>
      ),
      cls: "after-num",
      // The site is repeated under the person with the class `narrow`, as the counterpart to its
      // own column, which is marked `wide-only`.
      cell: (row) => (
        <>
          {nameOf(row.empId)}
          <span class="sub narrow">{siteName(row)}</span>
        </>
      ),
      title: ({ empId }) => nameOf(empId),
    },
    {
      id: "receipt",
      head: t("Beleg"),
      cls: "receipts",
      // One button for each file; a receipt without files leaves the cell empty.
      cell: ({ docs }) =>
        docs.map((file) => (
          <IconButton
            key={file.id}
            icon="file"
            cls="btn-ghost btn-sm"
            label={file.title}
            onClick={() => files.open(file)}
          />
        )),
    },
    {
      id: "handed",
      head: t("Status"),
      cell: (row) => <HandedOn vehicle={vehicle} expense={row} />,
    },
  ];
}

/**
 * The badge is also the switch between the two states. Whoever may not change records still sees
 * the state, but can't press it.
 */
function HandedOn({ vehicle, expense }: { vehicle: Vehicle; expense: Expense }) {
  const isDone = isHandedOn(expense);
  return (
    <button
      type="button"
      class={`badge ${isDone ? "green" : "amber"}`}
      aria-pressed={isDone}
      disabled={!mayChange()}
      onClick={() =>
        change(vehicle.id, ({ expenses }) => {
          // The receipt is looked up again by its id, because the change must go onto the vehicle
          // that `change` hands in and not onto the copy of the list that was drawn. If the
          // receipt is gone by then, nothing happens.
          const now = byId(expenses, expense.id);
          // `isDone` is the state that was on the screen at the click. If two people press the
          // same amber badge, both set "uebermittelt", and the second press doesn't undo the
          // first.
          if (now) now.state = isDone ? "offen" : "uebermittelt";
        })
      }
    >
      {isDone ? t("An die Buchhaltung übermittelt") : t("Zu bearbeiten")}
    </button>
  );
}
