// What each offer and invoice costs in travel, and what is left of it.

import { useMemo } from "preact/hooks";
import { type Cents, cents, fmtNum } from "../../../core/base/money.ts";
import type { Doc, DocType } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import {
  compute,
  defaults,
  findJobs,
  type JobCosting,
  type JobResult,
  type JobRow,
  jobRows,
  laborRate,
} from "../../../core/sites/costing.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import { type Column, Empty, Icon, longestAmount, Money, Table } from "../../ui/index.tsx";
import { Filters, PageHead } from "../../ui/page.tsx";
import "./costing.css";

const kept = { q: "", type: "alle" as DocType | "alle" };

/**
 * One row worked out: job holds the inputs, sum what compute makes of them. isSaved tells a stored
 * calculation from one built on defaults, whose total cost and result the table doesn't show.
 */
interface Job {
  job: JobCosting;
  sum: JobResult;
  isSaved: boolean;
}

/** Worked out when a row is first shown. */
function jobs(): (row: JobRow) => Job {
  // Settings and labor rate are read once for the whole lookup, so the returned function is good
  // only until the firm's data changes; CostingList then makes a new one.
  const { calcs, settings } = firm();
  const rate = laborRate(firm());
  // Keyed by the document object, not its id. Several cells of a row ask for the same job, and
  // only the first of them has to run compute.
  const known = new WeakMap<Doc, Job>();
  return ({ doc, customer }) => {
    const found = known.get(doc);
    if (found) return found;
    const saved = calcs[doc.id];
    // A stored calculation wins; otherwise the defaults stand in, and they aren't written back to
    // calcs.
    const job = saved ?? defaults(doc, settings, customer, rate);
    const own = { job, sum: compute(job, doc), isSaved: Boolean(saved) };
    known.set(doc, own);
    return own;
  };
}

export function CostingList() {
  const changes = useChanges();
  const [{ q, type }, change] = useKept(kept);
  // The firm's records can change in place, as store in page.tsx does with calcs, so changes is
  // what tells the memo that its rows are outdated.
  const rows = useMemo(() => jobRows(firm()), [changes]);
  // jobs itself is the factory: jobOf is the lookup that it returns, with an empty cache after
  // each change.
  const jobOf = useMemo(jobs, [changes]);
  const found = findJobs(rows, type, q);
  // Measured over all rows, not the found ones, so the width stays put while the user filters or
  // searches.
  const longest = useMemo(() => longestAmount(rows.map(({ doc }) => totalsOf(doc).gross)), [rows]);
  const { calcs, settings } = firm();
  // Only stored calculations go into the foot. With three found rows of which one is stored, the
  // sums are that one's figures, though the other two still show their revenue in the table.
  const saved = found.filter(({ doc }) => calcs[doc.id]).map((row) => jobOf(row).sum);
  // Adds up one figure over the saved rows. The inner sum is the running total and hides the
  // function's own name.
  const sum = (part: "revenue" | "total" | "result") =>
    cents(saved.reduce((sum, each) => sum + each[part], 0));

  return (
    <div class="page costings">
      <PageHead
        title="Kosten"
        sub={t(
          "Fahrtkosten und Gewinn je Auftrag – berechnet aus der Entfernung vom Büro ({o}) zur Kundenadresse.",
          { o: settings.company.city },
        )}
      >
        <a class="btn btn-secondary" href="#/einstellungen/kosten">
          <Icon name="settings" />
          {t("Fahrzeuge & Kosten")}
        </a>
      </PageHead>
      {rows.length === 0 ? (
        <div class="card">
          <Empty
            icon="trend"
            title={t("Noch keine Aufträge")}
            text={t(
              "Sobald Sie ein Angebot oder eine Rechnung haben, berechnen Sie hier die Fahrt- und Auftragskosten.",
            )}
          />
        </div>
      ) : (
        <>
          <Filters<DocType | "alle">
            label={t("Typ")}
            value={type}
            choices={[
              { value: "alle", label: t("Alle") },
              { value: "angebot", label: t("Angebote") },
              { value: "rechnung", label: t("Rechnungen") },
            ]}
            onChange={(type) => change({ type })}
            q={q}
            onSearch={(q) => change({ q })}
          />
          <div class="card" style={{ "--amount": `${longest}ch` }}>
            <Table
              label={t("Kosten")}
              rows={found}
              columns={columnsOf(jobOf)}
              keyOf={({ doc }) => doc.id}
              onOpen={({ doc }) => go(`/kosten/${doc.id}`)}
            />
            {found.length === 0 && <p class="none">{t("Keine Treffer.")}</p>}
            {saved.length > 0 && (
              <div class="table-foot">
                <span>{t("Summe berechneter Aufträge")}</span>
                <span class="sum">
                  {t("Umsatz netto")} <Money value={sum("revenue")} />
                </span>
                <span>
                  {t("Kosten")} <Money value={sum("total")} />
                </span>
                <span>
                  {t("Ergebnis")} <Result value={sum("result")} />
                </span>
              </div>
            )}
          </div>
        </>
      )}
    </div>
  );
}

/**
 * Zero counts as good; only a loss is marked bad.
 */
function Result({ value }: { value: Cents }) {
  return <Money cls={value < 0 ? "bad strong" : "good strong"} value={value} />;
}

/**
 * The cells take their figures from jobOf, so a job is worked out when one of its cells is drawn,
 * not when the columns are set up.
 */
function columnsOf(jobOf: (row: JobRow) => Job): Column<JobRow>[] {
  return [
    {
      id: "doc",
      head: t("Dokument"),
      cell: ({ doc, customerName }) => (
        <span class="kind">
          <Icon name={doc.type === "angebot" ? "quote" : "invoice"} />
          <span class="cut">
            {doc.number || t("Entwurf")}
            <span class="sub wide-only">{doc.subject}</span>
            <span class="sub narrow">{customerName || doc.subject}</span>
          </span>
        </span>
      ),
      title: ({ doc }) => doc.subject,
    },
    {
      id: "customer",
      head: t("Kunde / Ort"),
      cls: "wide-only",
      cell: ({ customer, customerName }) => (
        <>
          {customerName || <span class="dim">—</span>}
          <span class="sub">{[customer?.zip, customer?.city].filter(Boolean).join(" ")}</span>
        </>
      ),
      title: ({ customerName }) => customerName,
    },
    {
      id: "km",
      head: t("Entfernung"),
      cls: "num",
      // A distance of 0 is treated as not known.
      cell: (row) => {
        const { km } = jobOf(row).job;
        return km > 0 ? `${fmtNum(km, 1)} km` : <span class="dim">{t("unbekannt")}</span>;
      },
    },
    {
      id: "amount trip",
      head: t("Fahrtkosten je Fahrt"),
      cls: "num wide-only",
      // Shown for unsaved rows too, from the defaults; total cost and result wait for a stored
      // calculation.
      cell: (row) => <Money value={jobOf(row).sum.perTrip} />,
    },
    {
      id: "amount",
      head: t("Umsatz netto"),
      cls: "num",
      cell: (row) => <Money value={jobOf(row).sum.revenue} />,
    },
    {
      id: "amount cost",
      head: t("Kosten"),
      cls: "num",
      cell: (row) => {
        const { sum, isSaved } = jobOf(row);
        return isSaved ? (
          <Money value={sum.total} />
        ) : (
          <span class="dim">{t("nicht berechnet")}</span>
        );
      },
    },
    {
      id: "amount result",
      head: t("Ergebnis"),
      cls: "num",
      cell: (row) => {
        const { sum, isSaved } = jobOf(row);
        return isSaved ? <Result value={sum.result} /> : <span class="dim">—</span>;
      },
    },
  ];
}
