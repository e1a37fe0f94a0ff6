// All supplier bills by month: what is owed, what is to be checked and booked.

import { useMemo } from "preact/hooks";
import { daysBetween, fmtDate, MONTHS, todayISO } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { joined } from "../../../core/base/text.ts";
import { BOOK, type BookState, PAY } from "../../../core/bills/bill.ts";
import { categories, csv, month, months, sums } from "../../../core/bills/list.ts";
import {
  type BillFilter,
  type BillRow,
  billRows,
  FILTERS,
  fileName,
  findBills,
  isToBook,
  type PayFilter,
} from "../../../core/bills/rows.ts";
import { lastPay } from "../../../core/bills/state.ts";
import { useChanges } from "../../base/changes.ts";
import { T, t, tColon, tn, tWord } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { flush } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { exportFile } from "../../sales/delivery/index.ts";
import {
  Badge,
  Button,
  Chips,
  type Column,
  confirm,
  Empty,
  type MenuItem,
  MoreButton,
  Note,
  Select,
  Table,
  toast,
  useDrop,
} from "../../ui/index.tsx";
import { SearchInput } from "../../ui/search.tsx";
import { start as readBankFile } from "../bank/index.tsx";
import { create, label, mayChange, money, remove } from "../records.ts";
import { uploadBills } from "../upload/index.tsx";
import { ALL, kept, show } from "./state.ts";
import { PayBadge } from "./status.tsx";
import "./list.css";

export function BillList() {
  // Bills are changed in place, so firm() alone wouldn't show that something is new. changes
  // therefore stands among the dependencies of the rows, next to the day, on which being overdue
  // rests, and the language, as the rows are built with translated words.
  const changes = useChanges();
  const [state, change] = useKept(kept);
  const today = todayISO();
  const rows = useMemo(() => billRows(firm(), tWord, today), [changes, today, getLang()]);
  // With its last bill a month or a category goes, and nobody expects its filter back.
  if (!rows.some(({ bill }) => bill.date.startsWith(state.y))) kept.y = "";
  // Maps the word shown to the word stored. Two stored categories that read the same in the
  // current language share one entry.
  const cats = useMemo(() => categories(firm().bills ?? [], tWord), [rows]);
  if (!cats.has(tWord(state.cat))) kept.cat = "";
  // Read from kept and not from state, because the two checks above may just have cleared a filter
  // there. With state, this drawing would still narrow by a month or category that no longer
  // exists.
  const { f, book, y, q } = kept;
  // kept holds the stored word and it is translated here on each drawing, so the chosen category
  // survives a change of language.
  const cat = tWord(kept.cat);
  const shown = useMemo(() => findBills(rows, { f, book, cat, y, q }), [rows, f, book, cat, y, q]);
  // Choosing serves deleting, and booked bills can't be deleted, so only the others that are shown
  // may be chosen.
  const free = shown.filter((row) => row.book !== "verbucht").map(({ bill }) => bill.id);
  const mayBeChosen = new Set(free);
  // Cuts the choice down to what may still be chosen. Of three chosen bills, one hidden by a
  // filter and one booked meanwhile drop out, and one stays. The bar, the checkboxes and the
  // deletion all rely on this list.
  const chosen = state.chosen.filter((id) => mayBeChosen.has(id));
  // What a filter hides is no longer chosen when it comes back.
  kept.chosen = chosen;
  // Dropped files take the same way as the upload button, which calls upload without files.
  const drop = useDrop(mayChange(), upload);
  return (
    <div class={`page bills ${drop.isOver ? "drop" : ""}`} {...drop.target}>
      <div class="page-head">
        <div class="title">
          <h1>
            <T k="Eingangsrechnungen" />
          </h1>
        </div>
        {rows.length > 0 ? <Actions shown={shown} /> : mayChange() && <FirstActions />}
        <p class="sub about">
          {t(
            "Rechnungen von Lieferanten ohne Baustelle: Versicherung, Fahrzeuge, Telefon, Software, Büro und Ausrüstung.",
          )}
        </p>
      </div>
      {rows.length === 0 ? (
        <None />
      ) : (
        <>
          <Filters rows={rows} cats={cats} filter={{ f, book, cat, y, q }} onChange={change} />
          <Waiting rows={rows} onShow={change} />
          <div class="card">
            {chosen.length > 0 && (
              <Chosen ids={chosen} rows={shown} onClear={() => change({ chosen: [] })} />
            )}
            {shown.length > 0 ? (
              <>
                <Bills
                  shown={shown}
                  free={free}
                  chosen={chosen}
                  choose={(chosen) => change({ chosen })}
                />
                <Foot shown={shown} />
              </>
            ) : (
              <p class="none">{t("Keine Eingangsrechnungen für diesen Filter.")}</p>
            )}
          </div>
        </>
      )}
      {mayChange() && <p class="hint tip">{t("Tipp: Dateien einfach hierher ziehen.")}</p>}
    </div>
  );
}

// ---- What the head offers ----

async function upload(files?: readonly File[]): Promise<void> {
  // No bill leaves everything as it is, a single one opens its page, and several lead to the list.
  // The filter is set before going there, so the list opens with the new bills in view: on those
  // to be checked if there is an invoice among them, on all if there are only credit notes.
  const [first, ...others] = await uploadBills(files);
  if (!first) return;
  if (others.length === 0) return go(`/eingang/${first.id}`);
  // A credit note has no state of payment that would wait.
  const waits = [first, ...others].some(({ kind }) => kind === "rechnung");
  show({ f: waits ? "pruefung" : "alle" });
  go("/eingang");
}

function Upload() {
  return (
    <Button cls="btn-primary" icon="upload" onClick={() => upload()}>
      {t("Rechnungen hochladen")}
    </Button>
  );
}

function Manual() {
  return (
    <Button icon="edit" onClick={() => create()}>
      {t("Von Hand erfassen")}
    </Button>
  );
}

function FromBank() {
  return (
    <Button
      icon="bank"
      title={t(
        "camt.053 oder camt.054 aus dem E-Banking: bezahlte Rechnungen werden automatisch als bezahlt markiert",
      )}
      onClick={() => readBankFile()}
    >
      {t("Bankdatei einlesen")}
    </Button>
  );
}

/** What the empty page doesn't offer itself. */
function FirstActions() {
  return (
    <div class="actions">
      <Button cls="btn-ghost" onClick={() => create("gutschrift")}>
        {t("Gutschrift")}
      </Button>
      <FromBank />
    </div>
  );
}

/**
 * Exports the rows it is given, which are those the filters leave, and not every bill of the firm.
 */
async function exportCsv(shown: readonly BillRow[]): Promise<void> {
  const bills = shown.map(({ bill }) => bill);
  const name = `Eingangsrechnungen_${todayISO()}.csv`;
  await exportFile(name, csv(firm(), bills, tWord), "text/csv;charset=utf-8");
}

function Actions({ shown }: { shown: readonly BillRow[] }) {
  // One entry for three places: the button of those who may only read, the button on wide screens
  // and the menu on narrow ones.
  const table = {
    label: t("CSV für Treuhänder / Steuerberater"),
    onClick: () => exportCsv(shown),
  };
  if (!mayChange()) {
    return (
      <div class="actions">
        <Button icon="table" onClick={table.onClick}>
          {table.label}
        </Button>
      </div>
    );
  }
  // Repeats the two buttons that are for wide screens only, so a narrow one still reaches them. An
  // action added to one place belongs in the other too.
  const rare: MenuItem[] = [
    { ...table, icon: "table" },
    { label: t("Gutschrift"), icon: "receipt", onClick: () => create("gutschrift") },
  ];
  return (
    <div class="actions">
      <Button cls="btn-ghost wide-only" onClick={table.onClick}>
        {table.label}
      </Button>
      <Button cls="btn-ghost wide-only" onClick={() => create("gutschrift")}>
        {t("Gutschrift")}
      </Button>
      <FromBank />
      <Manual />
      <Upload />
      <MoreButton cls="btn-ghost narrow" label={t("Weitere Aktionen")} items={() => rare} />
    </div>
  );
}

function None() {
  return (
    <div class="card">
      <Empty
        icon="receipt"
        title={t("Noch keine Eingangsrechnungen")}
        text={t(
          "Laden Sie PDF, Scans oder Fotos hoch – auch mehrere Rechnungen in einem Scan. Bei QR-Rechnungen liest Pelmor Lieferant, Betrag und Referenz selbst.",
        )}
      >
        {mayChange() && (
          <div class="actions">
            <Upload />
            <Manual />
          </div>
        )}
      </Empty>
    </div>
  );
}

// ---- What narrows the list ----

interface FilterProps {
  /**
   * All rows, not only those shown: the counts on the chips and the months on offer come from
   * them.
   */
  rows: readonly BillRow[];
  /** By the words that show them. */
  cats: ReadonlyMap<string, string>;
  filter: BillFilter;
  onChange(change: Partial<BillFilter>): void;
}

function Filters({ rows, cats, filter, onChange }: FilterProps) {
  const { f, book, cat, y, q } = filter;
  // Each number tells how many of all bills its chip would pass, whatever month, category or
  // search is set beside it. It can therefore be higher than the number of rows that appear after
  // a click. A count of 0 becomes undefined below, so the chip stands without a number.
  const counts = useMemo(
    () => new Map(KEYS.map((key) => [key, rows.filter(FILTERS[key].passes).length])),
    [rows],
  );
  return (
    <div class="tools">
      <Chips<PayFilter>
        label={t("Zahlung")}
        value={f}
        choices={KEYS.map((value) => ({
          value,
          label: t(FILTERS[value].label),
          more: counts.get(value) || undefined,
          warn: value === "ueberfaellig" && Boolean(counts.get(value)),
        }))}
        onChange={(f) => onChange({ f })}
      />
      <div class="end">
        <Months rows={rows} value={y} onChange={(y) => onChange({ y })} />
        <Select<BookState | "">
          cls="input-sm"
          aria-label={t("Buchung")}
          value={book}
          choices={[
            ["", t("Alle Buchungsstatus")],
            ...STATES.map((state) => [state, t(BOOK[state].label)] as const),
          ]}
          onChange={(book) => onChange({ book })}
        />
        <Select
          cls="input-sm"
          aria-label={t("Ausgabenkategorie")}
          value={cats.get(cat) ?? ""}
          choices={[
            ["", t("Alle Kategorien")],
            ...Array.from(cats, ([word, stored]) => [stored, word] as const),
          ]}
          onChange={(cat) => onChange({ cat })}
        />
        <SearchInput value={q} placeholder={t("Suchen …")} onChange={(q) => onChange({ q })} />
      </div>
    </div>
  );
}

/**
 * The order of the keys is the order of the chips. Standing below Filters is fine, as the
 * component reads them only when it draws, after the module has run.
 */
const KEYS = Object.keys(FILTERS) as PayFilter[];
const STATES = Object.keys(BOOK) as BookState[];

interface MonthsProps {
  rows: readonly BillRow[];
  value: string;
  onChange(period: string): void;
}

/**
 * The value is a prefix of the date: empty for all months, "2024" for a whole year, "2024-05" for
 * one month. BillList tests it with startsWith, so a single string serves all three.
 */
function Months({ rows, value, onChange }: MonthsProps) {
  const all = months(rows.map(({ bill }) => bill));
  // "2024-05" goes under "2024". Groups and their months keep the order in which months() lists
  // them.
  const years = Map.groupBy(all, (month) => month.slice(0, 4));
  return (
    <select
      class="input input-sm"
      aria-label={t("Zeitraum")}
      value={value}
      onChange={({ currentTarget }) => onChange(currentTarget.value)}
    >
      <option value="">{t("Alle Monate")}</option>
      {Array.from(years, ([year, months]) => (
        <optgroup key={year} label={year}>
          <option value={year}>{t("Ganzes Jahr {y}", { y: year })}</option>
          {months.map((month) => (
            <option key={month} value={month}>
              {monthLabel(month)}
            </option>
          ))}
        </optgroup>
      ))}
    </select>
  );
}

/**
 * "2024-05" gives year 2024 and number 05, so index 4 in MONTHS. An empty month has no number: the
 * index becomes NaN, no name is found and the group is headed as being without a date.
 */
function monthLabel(month: string): string {
  const [year = "", number] = month.split("-");
  const name = MONTHS[Number(number) - 1];
  return name ? `${t(name)} ${year}` : t("Ohne Datum");
}

/** Leads to what waits for the bookkeeping, whatever else is shown. */
function Waiting({ rows, onShow }: { rows: readonly BillRow[]; onShow: FilterProps["onChange"] }) {
  // Looks at all rows and not at the shown ones, so the note stays while a filter hides the bills
  // it speaks of.
  const waiting = rows.filter(isToBook);
  if (waiting.length === 0) return null;
  // The filter takes one booking state. If at least one bill is ready to be booked, the link leads
  // there, otherwise to those to be checked. ALL comes first in the spread, so the two values
  // after it win and the other filters are reset.
  const book = waiting.some(({ book }) => book === "verbuchen") ? "verbuchen" : "pruefen";
  return (
    <Note cls="slim above">
      {tn(
        waiting.length,
        "{n} Eingangsrechnung wartet auf Prüfung oder Buchung.",
        "{n} Eingangsrechnungen warten auf Prüfung oder Buchung.",
      )}{" "}
      <button type="button" class="link" onClick={() => onShow({ ...ALL, f: "alle", book })}>
        {t("Anzeigen")}
      </button>
    </Note>
  );
}

// ---- Several at once ----

interface ChosenProps {
  ids: readonly string[];
  rows: readonly BillRow[];
  onClear(): void;
}

/** It lies over the head of the table, so that no row moves. */
function Chosen({ ids, rows, onClear }: ChosenProps) {
  const text = tn(
    ids.length,
    "{n} Eingangsrechnung ausgewählt",
    "{n} Eingangsrechnungen ausgewählt",
  );
  return (
    <div class="chosen" role="status">
      <b>{text}</b>
      <Button cls="btn-ghost btn-sm danger" icon="trash" onClick={() => removeAll(ids, rows)}>
        {t("Löschen")}
      </Button>
      <Button cls="btn-ghost btn-sm" onClick={onClear}>
        {t("Auswahl aufheben")}
      </Button>
    </div>
  );
}

/**
 * Ten bills are asked about with eight names and "2 more"; with eight or fewer that last line is
 * absent.
 */
const NAMED = 8;

async function removeAll(ids: readonly string[], rows: readonly BillRow[]): Promise<void> {
  // Filtering the rows keeps the order of the list, so the question names the bills as they stand
  // there and not in the order they were ticked.
  const bills = rows.map(({ bill }) => bill).filter(({ id }) => ids.includes(id));
  const left = bills.length - NAMED;
  const isSure = await confirm({
    title: tn(bills.length, "{n} Eingangsrechnung löschen?", "{n} Eingangsrechnungen löschen?"),
    text: (
      <>
        {bills.slice(0, NAMED).map((bill) => (
          <span key={bill.id} class="to-delete">
            {joined(" · ", label(bill), bill.gross ? money(bill.gross, bill.cur) : "")}
          </span>
        ))}
        {left > 0 && <span class="to-delete">{t("… und {n} weitere", { n: left })}</span>}
        {t("Sie werden mit Zahlungen und Belegen endgültig gelöscht.")}
      </>
    ),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  // The message takes the number that remove reports, not the number of ids asked for. It waits
  // for flush to succeed, so no deletion is announced that wasn't stored. With nothing removed,
  // flush isn't even called.
  const count = await remove(ids);
  if (count > 0 && (await flush())) {
    toast(tn(count, "{n} Eingangsrechnung gelöscht.", "{n} Eingangsrechnungen gelöscht."));
  }
}

// ---- The table ----

interface BillsProps {
  shown: readonly BillRow[];
  /** Ids of those that may be chosen. */
  free: readonly string[];
  chosen: readonly string[];
  choose(ids: readonly string[]): void;
}

/** In one line. */
const LONGEST_NUMBER = 14;

function Bills({ shown, free, chosen, choose }: BillsProps) {
  // Grouped by the same month(bill) that the table uses for its groups. With another key the heads
  // would find no rows and show empty sums.
  const byMonth = useMemo(() => Map.groupBy(shown, ({ bill }) => month(bill)), [shown]);
  const widths = useMemo(() => widthsFor(shown), [shown]);
  // Both only choose classes for the table, which let the styles react when no row is late or
  // nothing has been paid.
  const isAnyLate = shown.some(({ state }) => state === "ueberfaellig");
  const isAnyPaid = shown.some(({ totals }) => totals.paid > 0);
  return (
    <div style={widths}>
      <Table
        cls={`bill-list ${isAnyLate ? "" : "none-late"} ${isAnyPaid ? "" : "none-paid"}`}
        label={t("Eingangsrechnungen")}
        rows={shown}
        columns={[...(mayChange() ? [choiceColumn(free, chosen, choose)] : []), ...COLUMNS()]}
        keyOf={({ bill }) => bill.id}
        onOpen={({ bill }) => go(`/eingang/${bill.id}`)}
        isChosen={({ bill }) => chosen.includes(bill.id)}
        groupOf={({ bill }) => month(bill)}
        groupHead={(month) => <Month month={month} rows={byMonth.get(month) ?? []} />}
      />
    </div>
  );
}

/** In letters: what the other columns don't need is left to the supplier's name. */
function widthsFor(rows: readonly BillRow[]) {
  // Length of the longest text among the rows, 0 without rows. Each text has to be built just as
  // its cell builds it, or the column gets the wrong width.
  const most = (text: (row: BillRow) => string) =>
    rows.reduce((most, row) => Math.max(most, text(row).length), 0);
  // Held between 10 and 14 letters: a longest number of 7 gives 10, one of 12 gives 12, one of 22
  // gives 14. One very long number thus can't take the room from the supplier's name.
  const number = Math.max(
    10,
    Math.min(
      LONGEST_NUMBER,
      most(({ bill }) => bill.number),
    ),
  );
  // Handed down as CSS variables on the element around the table. Their names are the link to the
  // stylesheet, so renaming one means changing both.
  return {
    "--amount": `${most(grossOf)}ch`,
    "--paid": `${most(({ bill, totals }) => money(totals.paid, bill.cur))}ch`,
    "--open": `${most(({ bill, totals }) => money(totals.open, bill.cur))}ch`,
    "--number": `${number}ch`,
    "--state": `${most(({ state }) => t(PAY[state].label))}ch`,
    "--more": `${most(moreOf)}ch`,
    "--book": `${most(({ book }) => t(BOOK[book].label))}ch`,
  };
}

/** A credit note is taken off. */
function grossOf({ bill: { kind, gross, cur } }: BillRow): string {
  // A credit note has a positive gross amount, and the minus exists only in this text. At 0 there
  // is none, so no "−0.00" appears.
  return (kind === "gutschrift" && gross > 0 ? "−" : "") + money(gross, cur);
}

function Month({ month, rows }: { month: string; rows: readonly BillRow[] }) {
  // One sum for each currency, as amounts in different currencies can't be added.
  const totals = sumsOf(rows);
  return (
    <>
      <b>{monthLabel(month)}</b> ·{" "}
      {joined(
        " · ",
        tn(rows.length, "{n} Rechnung", "{n} Rechnungen"),
        ...Array.from(totals, ([cur, { gross }]) => money(gross, cur)),
      )}
    </>
  );
}

/** Each row knows its own totals. */
function sumsOf(rows: readonly BillRow[]) {
  // Hands the finished totals to sums, so they needn't be worked out again. The map is keyed by
  // the bill object itself, and the bills below come from the same rows. That is why the lookup
  // finds each one and the cast holds; copies of the bills would break it.
  const totals = new Map(rows.map(({ bill, totals }) => [bill, totals]));
  const bills = rows.map(({ bill }) => bill);
  return sums(firm(), bills, undefined, (bill) => totals.get(bill) as BillRow["totals"]);
}

function choiceColumn(
  free: readonly string[],
  chosen: readonly string[],
  choose: BillsProps["choose"],
): Column<BillRow> {
  // Comparing the lengths is enough, because BillList has already cut chosen down to ids in free.
  // Without anything free, 0 would equal 0, so the first condition keeps the box in the head
  // unticked. Ticked, it clears the choice; otherwise it takes everything free.
  const isAll = free.length > 0 && chosen.length === free.length;
  return {
    id: "choice",
    cls: "choice",
    head: (
      <label class="check">
        <input
          type="checkbox"
          aria-label={t("Alle angezeigten auswählen")}
          title={t("Alle angezeigten auswählen")}
          checked={isAll}
          disabled={free.length === 0}
          onChange={() => choose(isAll ? [] : free)}
        />
      </label>
    ),
    // The box is disabled by the same test that keeps a booked bill out of free, so what can be
    // ticked singly and what the head selects stay the same. Both branches pass on a new array and
    // leave chosen itself unchanged.
    cell: ({ bill: { id }, book }) => (
      <label
        class="check"
        title={book === "verbucht" ? t("Verbucht – kann nicht gelöscht werden") : undefined}
      >
        <input
          type="checkbox"
          aria-label={t("Auswählen")}
          checked={chosen.includes(id)}
          disabled={book === "verbucht"}
          onChange={({ currentTarget }) =>
            choose(currentTarget.checked ? [...chosen, id] : chosen.filter((other) => other !== id))
          }
        />
      </label>
    ),
  };
}

const NOTHING = <span class="dim">—</span>;

/**
 * A function, so the heads are translated on each drawing. As a constant they would keep the
 * language that was set when the module was loaded.
 */
const COLUMNS = (): Column<BillRow>[] => [
  {
    id: "supplier",
    head: t("Lieferant"),
    title: ({ bill }) =>
      joined(" · ", bill.supplier, bill.number || fileName(bill), tWord(bill.cat), bill.subject),
    cell: ({ bill }) => {
      const { supplier, cat, subject, number } = bill;
      const about = joined(" · ", cat && tWord(cat), subject);
      const date = fmtDate(bill.date);
      // For the tighter layouts, where the column of the number is missing: the number moves under
      // the supplier, or the file name if there is none. The line for roomy layouts leaves the
      // number out, since it has its own column there.
      const short = joined(" · ", number || fileName(bill), about);
      return (
        <>
          {supplier || "—"}
          <span class="sub roomy-only">{joined(" · ", fileName(bill), about)}</span>
          <span class="sub tight">
            <span class="narrow">
              {date}
              {date && short && " · "}
            </span>
            {short}
          </span>
        </>
      );
    },
  },
  {
    id: "no",
    head: t("Rechnungsnr."),
    cls: "no roomy-only",
    title: ({ bill }) => bill.number,
    cell: ({ bill }) => bill.number || NOTHING,
  },
  {
    id: "date",
    head: t("Datum"),
    cls: "wide-only",
    cell: ({ bill }) => fmtDate(bill.date),
  },
  { id: "due", head: t("Fällig"), cell: dueCell },
  {
    id: "gross",
    head: t("Brutto"),
    cls: "num",
    // On narrow screens the column for what was paid is missing, so the amount appears below the
    // gross one, if there is any.
    cell: (row) => (
      <>
        {grossOf(row)}
        {row.totals.paid > 0 && (
          <span class="sub narrow">
            {t("Bezahlt")} {money(row.totals.paid, row.bill.cur)}
          </span>
        )}
      </>
    ),
  },
  {
    id: "paid",
    head: t("Bezahlt"),
    cls: "num wide-only",
    // A credit note isn't paid, so its cell stays empty. The dash is for invoices on which nothing
    // has been paid yet.
    cell: ({ bill: { kind, cur }, totals: { paid } }) =>
      kind === "gutschrift" ? null : paid > 0 ? money(paid, cur) : NOTHING,
  },
  {
    id: "open",
    head: t("Offen"),
    cls: "num",
    // Zero and anything below it show the dash, so only what is still owed stands out.
    cell: ({ bill, totals: { open }, state }) =>
      open > 0 ? (
        <span class={state === "ueberfaellig" ? "strong late" : "strong"}>
          {money(open, bill.cur)}
        </span>
      ) : (
        NOTHING
      ),
  },
  {
    id: "pay",
    head: <PayHead />,
    cls: "after-num",
    // Carries both lines that payCell puts below the badge, of which a given width shows only one.
    title: (row) => joined(" · ", moreOf(row), t(BOOK[row.book].label)),
    cell: payCell,
  },
  {
    id: "book",
    head: t("Buchung"),
    cls: "wide-only",
    cell: ({ book }) => <Badge tone={BOOK[book].tone}>{t(BOOK[book].label)}</Badge>,
  },
];

/**
 * On narrow screens the booking has no column of its own and stands below the payment, so this
 * head names both.
 */
function PayHead() {
  return (
    <>
      {t("Zahlung")}
      <span class="narrow">{`\u00a0· ${t("Buchung")}`}</span>
    </>
  );
}

function dueCell({ bill: { due }, state }: BillRow) {
  // Days are counted only for an overdue bill; the others get 0 and no second line. Due three days
  // ago gives "seit 3 Tagen", due yesterday takes the singular.
  const days = state === "ueberfaellig" ? daysBetween(due, todayISO()) : 0;
  return (
    <>
      {fmtDate(due)}
      {days > 0 && <span class="sub late">{tn(days, "seit {n} Tag", "seit {n} Tagen")}</span>}
    </>
  );
}

function paidBy({ bill }: BillRow): string {
  // Without a last payment the date falls back to an empty string and the payer is missing, so the
  // line needs no case of its own.
  const { date = "", by } = lastPay(bill) ?? {};
  return joined(" · ", fmtDate(date), by);
}

/** What stands below the state of its payment. */
function moreOf(row: BillRow): string {
  const { state, quick } = row;
  // A paid bill tells when and by whom. An overdue one may still be waiting for its check: the
  // badge then shows only that it is late, so this line adds the rest. In other states it stays
  // empty.
  if (state === "bezahlt") return paidBy(row);
  return state === "ueberfaellig" && quick === "pruefung" ? t("Prüfung ausstehend") : "";
}

function payCell(row: BillRow) {
  // Wide screens get the details of the payment, as the booking has its own column there. Narrow
  // ones get the state of the booking instead.
  const { bill, state, book } = row;
  return (
    <>
      <PayBadge bill={bill} state={state} />
      <span class="sub wide-only">{moreOf(row)}</span>
      <span class="sub narrow">{t(BOOK[book].label)}</span>
    </>
  );
}

/**
 * Counts and sums only the rows that the filters leave, through the same sumsOf as the heads of
 * the months. Each currency has its own line of sums, and the overdue part is named only when
 * there is one.
 */
function Foot({ shown }: { shown: readonly BillRow[] }) {
  return (
    <div class="table-foot">
      <span>{t("{n} angezeigt", { n: shown.length })}</span>
      <span class="sum">
        {Array.from(sumsOf(shown), ([cur, { gross, paid, open, over }]) => (
          <span key={cur}>
            {tColon("Summe")} <b>{money(gross, cur)}</b> · {tColon("Bezahlt")}{" "}
            <b>{money(paid, cur)}</b> · {tColon("Offen")} <b>{money(open, cur)}</b>
            {over > 0 && (
              <>
                {" · "}
                <span class="late">
                  {t("davon überfällig")} {money(over, cur)}
                </span>
              </>
            )}
          </span>
        ))}
      </span>
    </div>
  );
}
