// All work reports, and the way from the signed ones to their invoice.

import { useLayoutEffect, useMemo } from "preact/hooks";
import { fmtDate } from "../../../core/base/dates.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { norm } from "../../../core/base/text.ts";
import { custName } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import {
  billedBy,
  type ReportStatus,
  STATUS,
  status,
  totals,
  type WorkReport,
} from "../../../core/sites/report.ts";
import { label as siteLabel } from "../../../core/sites/site.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tn } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { canView } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { Badge, Button, type Column, Empty, Table } from "../../ui/index.tsx";
import { Filters, PageHead } from "../../ui/page.tsx";
import { siteOf } from "../records.ts";
import { bill, create, type Filter, kept } from "./records.ts";

/**
 * A report with everything the table, the filter and the search need, worked out beforehand so
 * that typing in the search doesn't look up customers and sites again.
 */
interface Row {
  report: WorkReport;
  state: ReportStatus;
  invoice: Doc | undefined;
  customer: string;
  site: string;
  /** What a search finds. */
  words: string;
}

function rowsOf(): Row[] {
  const { reports, customers, docs } = firm();
  // Maps a report's id to the document that bills it. State and link are both taken from this map,
  // so they cannot disagree within a row.
  const invoices = billedBy(docs);
  const rows = reports.map((report): Row => {
    const { number, work, customerId, siteId } = report;
    // May be missing, for a report without a site or one whose site was deleted; the search text
    // then simply has an empty part.
    const site = siteOf(siteId);
    const customer = custName(byId(customers, customerId));
    return {
      report,
      state: status(report, invoices),
      invoice: invoices.get(report.id),
      customer,
      site: siteLabel(site),
      words: norm([number, work, customer, site?.name].join(" ")),
    };
  });
  // Day first, then number, compared as text. That gives the order of time only for dates written
  // year first, and it compares numbers character by character.
  const keyOf = ({ report }: Row) => `${report.date} ${report.number}`;
  // Newest first. Sorting in place is fine here because map made a new array; the firm's own list
  // of reports keeps its order.
  return rows.sort((a, b) => (keyOf(a) < keyOf(b) ? 1 : -1));
}

export function ReportList() {
  // rowsOf takes no arguments and reads the firm's data itself, so this value is the only thing
  // that tells the memo to build the rows again.
  const changes = useChanges();
  const [{ q, filter, chosen: marked }, change] = useKept(kept);
  const rows = useMemo(rowsOf, [changes]);
  // Goes through the same norm as the words of a row; otherwise the two could not be compared.
  const sought = norm(q);
  const found = rows.filter(
    ({ state, words }) => (filter === "alle" || state === filter) && words.includes(sought),
  );
  // Taken from all rows, not from the found ones, so a mark survives when a filter or search hides
  // its row. The button then bills the hidden ones as well, and its count includes them.
  const ready = new Set(
    rows.filter(({ state }) => state === "unterschrieben").map(({ report }) => report.id),
  );
  // The marks are kept outside this component and can be out of date. With a, b and c marked and b
  // billed since, a and c remain.
  const chosen = marked.filter((id) => ready.has(id));
  // A report that is signed anew is chosen anew.
  useLayoutEffect(() => {
    // Writes the shortened list back, so an id that dropped out doesn't come back marked once its
    // report is signed again. The effect runs after each drawing but changes something only if a
    // mark was lost; afterwards both lengths are equal and it comes to rest.
    if (chosen.length < marked.length) change({ chosen });
  });
  // Builds on chosen rather than marked, so an outdated id isn't written back with the next click.
  const choose = (id: string, isChosen: boolean) =>
    change({ chosen: isChosen ? [...chosen, id] : chosen.filter((other) => other !== id) });
  // Counts over all rows, so the numbers beside the filters don't change with the search.
  const counts = (value: Filter) =>
    value === "alle" ? rows.length : rows.filter(({ state }) => state === value).length;

  return (
    <div class="page reports">
      <PageHead
        title="Arbeitsberichte"
        sub={t(
          "Regieberichte mit Unterschrift des Kunden – unterschriebene Berichte werden mit einem Klick zur Rechnung.",
        )}
      >
        <div class="actions">
          {chosen.length > 0 && (
            <Button cls="btn-primary" icon="invoice" onClick={() => bill(chosen)}>
              {tn(chosen.length, "Bericht abrechnen", "{n} Berichte abrechnen")}
            </Button>
          )}
          <NewReport isQuiet={chosen.length > 0 || rows.length === 0} />
        </div>
      </PageHead>
      {rows.length === 0 ? (
        <div class="card">
          <Empty
            icon="clipboard"
            title={t("Noch keine Arbeitsberichte")}
            text={t(
              "Mit einem Arbeitsbericht bestätigt der Kunde vor Ort Arbeitszeit und Material – mit seiner Unterschrift auf dem Bildschirm. Danach wird daraus mit einem Klick die Rechnung.",
            )}
          >
            <NewReport />
          </Empty>
        </div>
      ) : (
        <>
          <Filters<Filter>
            label={t("Status")}
            value={filter}
            choices={[
              { value: "alle", label: t("Alle"), more: counts("alle") },
              ...(Object.keys(STATUS) as ReportStatus[]).map((value) => ({
                value,
                label: t(STATUS[value].label),
                more: counts(value),
              })),
            ]}
            onChange={(filter) => change({ filter })}
            q={q}
            onSearch={(q) => change({ q })}
          />
          <div class="card">
            {found.length === 0 ? (
              <Empty
                icon="clipboard"
                title={t("Keine Berichte gefunden")}
                text={t("Ändern Sie den Filter oder die Suche.")}
              />
            ) : (
              <Table
                label={t("Arbeitsberichte")}
                rows={found}
                columns={columnsOf(chosen, choose)}
                keyOf={({ report }) => report.id}
                onOpen={({ report }) => go(`/berichte/${report.id}`)}
              />
            )}
          </div>
        </>
      )}
    </div>
  );
}

/**
 * Quiet while another button leads: the one for billing when reports are chosen, or the one in the
 * empty card when there are no reports.
 */
function NewReport({ isQuiet = false }) {
  return (
    <Button
      cls={isQuiet ? "btn-secondary" : "btn-primary"}
      icon="plus"
      onClick={() => void create()}
    >
      {t("Neuer Bericht")}
    </Button>
  );
}

/**
 * Builds the columns anew at each drawing, since the checkboxes depend on what is chosen. Those
 * who may view the editor get two more: the choice in front and the invoice at the end.
 */
function columnsOf(
  chosen: readonly string[],
  choose: (id: string, isChosen: boolean) => void,
): Column<Row>[] {
  const columns: Column<Row>[] = [
    {
      id: "number",
      head: t("Nr."),
      // The date is here a second time, marked narrow, beside the wide-only column below; a change
      // to one belongs in the other too.
      cell: ({ report }) => (
        <>
          <b>{report.number}</b>
          <span class="sub narrow">{fmtDate(report.date)}</span>
        </>
      ),
    },
    {
      id: "date",
      head: t("Datum"),
      cls: "wide-only",
      cell: ({ report }) => fmtDate(report.date),
    },
    {
      id: "customer",
      head: t("Kunde / Baustelle"),
      // Without a site the second line shows the first 60 characters of the work, so the report
      // can still be recognised.
      cell: ({ report, customer, site }) => (
        <>
          {customer || <span class="dim">—</span>}
          <span class="sub">{site || report.work.slice(0, 60)}</span>
        </>
      ),
      title: ({ customer, site }) => [customer, site].filter(Boolean).join(" · "),
    },
    {
      id: "hours",
      head: t("Std."),
      cls: "num",
      // Rounded more tightly than in hoursText, which passes 4 instead of 2.
      cell: ({ report }) => fmtNum(totals(report).hours, 2),
    },
    {
      id: "status",
      head: t("Status"),
      cls: "after-num",
      // This column is there for everyone, so the link needs its own check of the right to view
      // invoices.
      cell: ({ state, invoice }) => (
        <>
          <Badge tone={STATUS[state].tone}>{t(STATUS[state].label)}</Badge>
          {canView("editor") && invoice && (
            <span class="sub narrow">
              <InvoiceLink invoice={invoice} />
            </span>
          )}
        </>
      ),
    },
  ];
  // Whoever may not see invoices makes none.
  if (!canView("editor")) return columns;
  return [
    {
      id: "choice",
      head: <span class="sr">{t("Zum Abrechnen auswählen")}</span>,
      // Gives false for any other state, which draws nothing. The condition has to match the one
      // for ready above, or a box could be ticked and its mark dropped at once.
      cell: ({ report: { id, number }, state }) =>
        state === "unterschrieben" && (
          <label class="check" title={t("Zum Abrechnen auswählen")}>
            <input
              type="checkbox"
              aria-label={`${t("Zum Abrechnen auswählen")} ${number}`}
              checked={chosen.includes(id)}
              onChange={({ currentTarget }) => choose(id, currentTarget.checked)}
            />
          </label>
        ),
    },
    ...columns,
    {
      id: "invoice",
      head: t("Rechnung"),
      cls: "wide-only",
      cell: ({ invoice }) => invoice && <InvoiceLink invoice={invoice} />,
    },
  ];
}

/**
 * An invoice that has no number yet is still linked, under the word for a draft.
 */
function InvoiceLink({ invoice: { id, number } }: { invoice: Doc }) {
  return <a href={`#/dokument/${id}`}>{number || t("Entwurf")}</a>;
}
