/*
 * Draws the offers or the invoices as a table, with filters above it and sums below. The rows come
 * from the firm's data, are sorted and then filtered, each step remembered until its input
 * changes; table, foot and CSV export all read the same filtered rows. Status, year, search,
 * category and sort order live in a kept state for each type, which other code may set before the
 * screen is mounted. The columns are built at each draw and carry the wide and the narrow layout
 * in one cell.
 */
import { useMemo } from "preact/hooks";
import { daysBetween, fmtDate, todayISO, toISO } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { STATUS } from "../../../core/data/index.ts";
import {
  byMoney,
  countStatuses,
  type DocRow,
  docRows,
  FILTERS,
  findDocs,
  isSortKey,
  sortDocs,
  startsDown,
  sumUp,
  yearsOf,
} from "../../../core/documents/actions/list.ts";
import type { DocType, OnlineOffer } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tColon, tn } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import {
  Badge,
  type Column,
  Empty,
  longestAmount,
  Money,
  Select,
  type Sort,
  Table,
} from "../../ui/index.tsx";
import { Filters, PageHead } from "../../ui/page.tsx";
import * as cats from "../categories/index.ts";
import { menuItems } from "../documents/index.ts";
import { CategoryBar } from "./categories.tsx";
import { HandOvers, NewDoc } from "./head.tsx";
import "./list.css";
import { kept } from "./state.ts";

export function DocList({ type }: { type: DocType }) {
  const changes = useChanges();
  const [state, change] = useKept(kept[type]);
  const isOffers = type === "angebot";
  const today = todayISO();
  // `firm()` is read inside, where the memo cannot see it change; `changes` stands in for it.
  // `today` is listed because what is overdue depends on the day.
  const rows = useMemo(() => docRows(firm(), type, today), [changes, type, today]);
  // Counted over all rows, so the figures beside the statuses stay put while a search or a year
  // narrows the table.
  const counts = useMemo(() => countStatuses(rows), [rows]);
  const years = useMemo(() => yearsOf(rows), [rows]);

  const { f, q, sort, dir } = state;
  // A kept category may have been deleted since, and "-" makes sense only while there are
  // categories. Otherwise the filter falls back to "all"; without that the list could stay
  // narrowed by a choice that the bar no longer shows.
  const hasCat = state.cat === "-" ? cats.all().length > 0 : cats.get(state.cat);
  const cat = hasCat ? state.cat : "";
  // A kept year that has no documents counts as "alle". Like the category, it is only overridden
  // for this draw and not erased from the state.
  const y = years.includes(state.y) ? state.y : "alle";
  // Sorting comes before filtering, so typing in the search field filters again but does not sort
  // again.
  const sorted = useMemo(() => sortDocs(rows, sort, dir === -1), [rows, sort, dir]);
  const shown = useMemo(
    () => findDocs(sorted, { f, y, q, cat }, (id) => cats.get(id) !== undefined),
    [sorted, f, y, q, cat],
  );

  // Asks for all rows, not the filtered ones: a filter without results must keep its controls, or
  // nobody could undo it.
  const hasDocs = rows.length > 0;

  const sortBy = ({ by }: Sort) => {
    // Columns are named by plain ids; this check also narrows the id to a key that `sortDocs`
    // takes.
    if (!isSortKey(by)) return;
    // The same column turns round, from 1 to -1 and back. Another one starts in the direction that
    // suits it, and the `down` of the table's request is not used.
    if (by === sort) change({ dir: dir === 1 ? -1 : 1 });
    else change({ sort: by, dir: startsDown(by) ? -1 : 1 });
  };

  // The amount column is as wide as the longest gross amount of all rows, so it does not jump when
  // the filter changes.
  return (
    <div
      class={`page doc-list ${type}`}
      style={{ "--amount": `${longestAmount(rows.map(({ gross }) => gross))}ch` }}
    >
      <PageHead
        title={isOffers ? "Angebote" : "Rechnungen"}
        sub={tn(rows.length, "{n} Dokument", "{n} Dokumente")}
      >
        {hasDocs && (
          <div class="actions">
            {!isOffers && <HandOvers shown={shown} years={years} />}
            <NewDoc type={type} />
          </div>
        )}
      </PageHead>
      {hasDocs && (
        <Filters<string>
          label={t("Status")}
          value={f}
          choices={FILTERS[type].map((key) => ({
            value: key,
            label: key === "alle" ? t("Alle") : t(STATUS[key].label),
            more: counts.get(key) || undefined,
            warn: key === "ueberfaellig" && counts.has(key),
          }))}
          onChange={(f) => change({ f })}
          q={q}
          onSearch={(q) => change({ q })}
        >
          <Select
            cls="input-sm year"
            aria-label={t("Jahr")}
            value={y}
            choices={[["alle", t("Alle Jahre")], ...years.map((year) => [year, year] as const)]}
            onChange={(y) => change({ y })}
          />
        </Filters>
      )}
      {isOffers && hasDocs && <CategoryBar value={cat} onChange={(cat) => change({ cat })} />}
      <div class="card">
        {!hasDocs ? (
          <None type={type} />
        ) : (
          <>
            <Table
              label={isOffers ? t("Angebote") : t("Rechnungen")}
              rows={shown}
              columns={isOffers ? offerColumns() : invoiceColumns(today)}
              keyOf={({ doc }) => doc.id}
              onOpen={({ doc }) => go(`/dokument/${doc.id}`)}
              menuOf={({ doc }) => menuItems(doc, () => change({}))}
              sort={{ by: sort, down: dir === -1 }}
              onSort={sortBy}
              rowCls={({ status }) => (status === "storniert" ? "off" : "")}
            />
            <Foot shown={shown} isOffers={isOffers} />
          </>
        )}
      </div>
    </div>
  );
}

/**
 * Brings its own button for a new document, because the page head shows none while the list is
 * empty.
 */
function None({ type }: { type: DocType }) {
  return type === "angebot" ? (
    <Empty
      icon="quote"
      title={t("Noch keine Angebote")}
      text={t(
        "Erstellen Sie ein Angebot und wandeln Sie es später mit einem Klick in eine Rechnung um.",
      )}
    >
      <NewDoc type={type} />
    </Empty>
  ) : (
    <Empty
      icon="invoice"
      title={t("Noch keine Rechnungen")}
      text={t("Erstellen Sie eine Rechnung direkt oder aus einem angenommenen Angebot.")}
    >
      <NewDoc type={type} />
    </Empty>
  );
}

function Foot({ shown, isOffers }: { shown: readonly DocRow[]; isOffers: boolean }) {
  if (shown.length === 0) return <p class="none">{t("Keine Dokumente für diesen Filter.")}</p>;
  // Amounts are added up only within a group of `byMoney`, and each sum is written for the country
  // of the group's first document. Two groups with 100 and 50 read as two amounts joined by " + ",
  // not as 150.
  const sumOf = (part: "gross" | "open") =>
    byMoney(shown)
      .map((rows) => fmtMoney(sumUp(rows)[part], rows[0]?.doc.land))
      .join(" + ");
  return (
    <div class="table-foot">
      <span>{t("{n} angezeigt", { n: shown.length })}</span>
      <span class="sum">
        {tColon("Summe")} <b>{sumOf("gross")}</b>
        {!isOffers && (
          <>
            {" · "}
            {tColon("Offen")} <b>{sumOf("open")}</b>
          </>
        )}
      </span>
    </div>
  );
}

// ---- Columns ----

type Cell = Column<DocRow>;

function offerColumns(): Cell[] {
  return [
    numberColumn(),
    customerColumn(),
    subjectColumn(),
    dateColumn(),
    {
      id: "due",
      head: t("Gültig bis"),
      sortable: true,
      cell: ({ doc }) => fmtDate(doc.validUntil),
    },
    amountColumn(),
    statusColumn(),
  ];
}

/**
 * `today` is handed on from the list, so the days overdue are counted from the same day as the
 * statuses. On narrow screens the last column can stand for the due date, hence its `folded`
 * entry.
 */
function invoiceColumns(today: string): Cell[] {
  return [
    numberColumn(),
    customerColumn(),
    subjectColumn(),
    dateColumn(),
    {
      id: "due",
      head: t("Fällig"),
      cls: "wide-only",
      sortable: true,
      cell: (row) => <Due row={row} today={today} />,
    },
    amountColumn(),
    {
      id: "open",
      head: t("Offen"),
      cls: "num",
      sortable: true,
      // Null means that nothing can be owed on this document and gives a dash; an owed 0 is still
      // written as an amount.
      cell: ({ owed, doc }) =>
        owed === null ? (
          <span class="dim">—</span>
        ) : (
          <Money cls="strong" value={owed} land={doc.land} />
        ),
    },
    { ...statusColumn(), folded: { id: "due", head: t("Fällig") } },
  ];
}

function Due({ row: { doc, status }, today }: { row: DocRow; today: string }) {
  // Both conditions are needed: an invoice past its day that has another status counts 0 days and
  // gets no remark. Due on the 1st and seen on the 4th, an overdue one reads "seit 3 Tagen".
  const days = status === "ueberfaellig" && doc.dueDate ? daysBetween(doc.dueDate, today) : 0;
  return (
    <>
      {fmtDate(doc.dueDate)}
      {days > 0 && <span class="sub late">{tn(days, "seit {n} Tag", "seit {n} Tagen")}</span>}
    </>
  );
}

/** What a usual invoice need not say: that it asks for a part in advance, or for the rest. */
const partOf = (doc: DocRow["doc"]) =>
  !doc.isStorno && (doc.partial || doc.deductions?.length) ? t(typeLabel(doc)) : "";

/** In French what tells them apart comes last, and would be cut: "Facture d’acompte (situation)". */
const shortPart = (doc: DocRow["doc"]) => partOf(doc).replace(/^Facture (?:d’)?/, "");

/**
 * The cell holds the second lines of both layouts, and the classes "wide-only" and "narrow" tell
 * which is meant for which. The date moves in here because its own column is "wide-only".
 */
const numberColumn = (): Cell => ({
  id: "number",
  head: t("Nummer"),
  sortable: true,
  folded: { id: "date", head: t("Datum") },
  // Gives the full label, whereas the cell has the shortened one. Dropping empty parts avoids a
  // separator with nothing beside it.
  title: ({ doc }) => [doc.number, partOf(doc)].filter(Boolean).join(" · "),
  cell: ({ doc }) => (
    <>
      {doc.number || "—"}
      <span class="sub wide-only">
        {doc.isStorno ? t("zu {n}", { n: doc.refNumber ?? "" }) : shortPart(doc)}
      </span>
      <span class="sub narrow">{fmtDate(doc.date)}</span>
    </>
  ),
});

const customerColumn = (): Cell => ({
  id: "cust",
  head: t("Kunde"),
  sortable: true,
  // Includes the subject, which in the narrow layout appears only within this cell.
  title: ({ name, doc }) => [name, partOf(doc), doc.subject].filter(Boolean).join(" · "),
  cell: ({ name, customer, doc }) => (
    <>
      {name || "—"}
      <span class="sub wide-only">{customer?.city}</span>
      <span class="sub narrow">
        {cats.tag(cats.get(doc.cat))} {[partOf(doc), doc.subject].filter(Boolean).join(" · ")}
      </span>
    </>
  ),
});

const subjectColumn = (): Cell => ({
  id: "subject",
  head: t("Betreff"),
  cls: "wide-only muted",
  title: ({ doc }) => doc.subject,
  cell: ({ doc }) => (
    <span class="two">
      {cats.tag(cats.get(doc.cat))} {doc.subject}
    </span>
  ),
});

const dateColumn = (): Cell => ({
  id: "date",
  head: t("Datum"),
  cls: "wide-only",
  sortable: true,
  cell: ({ doc }) => fmtDate(doc.date),
});

const amountColumn = (): Cell => ({
  id: "amount",
  head: t("Betrag"),
  cls: "num",
  sortable: true,
  // The document's country goes along, since one list may hold amounts in more than one currency.
  cell: ({ gross, doc }) => <Money value={gross} land={doc.land} />,
});

const statusColumn = (): Cell => ({
  id: "status",
  head: t("Status"),
  cls: "after-num",
  sortable: true,
  // Repeats the due date in small for the narrow layout, where the invoices' own column for it is
  // missing.
  cell: ({ status, doc }) => (
    <>
      <Badge status={status} />
      {doc.dueDate && (
        <span class={status === "ueberfaellig" ? "sub narrow late" : "sub narrow"}>
          {fmtDate(doc.dueDate)}
        </span>
      )}
      {doc.online && <span class="sub">{onlineText(doc.online)}</span>}
    </>
  ),
});

/** How the offer's link fares with the customer. */
function onlineText({ answer, viewedAt }: OnlineOffer): string {
  // The times are numeric stamps, so they become a calendar day before `fmtDate` can write them.
  const day = (time: number) => fmtDate(toISO(new Date(time)));
  // Has to come before the general case, which would swallow it: a refusal with a note points to
  // the message, one without a note shows just the day, as any other answer does.
  if (answer?.kind === "decline" && answer.note) return t("online, mit Nachricht");
  if (answer) return t("online, {d}", { d: day(answer.at) });
  return viewedAt ? t("geöffnet {d}", { d: day(viewedAt) }) : t("noch nicht geöffnet");
}
