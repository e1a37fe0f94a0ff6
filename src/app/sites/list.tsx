// All sites with what was worked on them and whether they pay.

import { useMemo } from "preact/hooks";
import { cents } from "../../core/base/money.ts";
import { totalsOf } from "../../core/documents/totals.ts";
import {
  FILTERS,
  type Filter,
  findSites,
  passes,
  type SiteRow,
  siteRows,
} from "../../core/sites/list.ts";
import { results, type SiteResult } from "../../core/sites/result.ts";
import { address, period, type Site } from "../../core/sites/site.ts";
import { useChanges } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { useKept } from "../base/kept.ts";
import { firm } from "../base/state.ts";
import { isAdmin } from "../data/session.ts";
import { go } from "../frame/router.tsx";
import { Button, type Column, Empty, longestAmount, Money, Table } from "../ui/index.tsx";
import { Filters, PageHead } from "../ui/page.tsx";
import { edit } from "./dialog.tsx";
import { hrs, Progress, SiteBadge } from "./figures.tsx";
import { logHours } from "./hours/crew.tsx";
import { joins } from "./joins.ts";
import { mayChange } from "./records.ts";
import "./list.css";

/**
 * Lists the sites with their hours, status and, for administrators, their result. The rows and the
 * function that gives each site its result are worked out from the firm's data and reused until
 * that data changes; filter and search then pick from the rows, and columnsOf draws them with the
 * results. The object here holds the search and filter that useKept starts from, so a first visit
 * shows the open sites.
 */
const kept = { q: "", filter: "offen" as Filter };

export function open({ id }: Pick<Site, "id">): void {
  // Needs nothing but the id, so it serves both as the step after creating a site and for a click
  // on a row.
  go(`/baustellen/${id}`);
}

export function SiteList() {
  const changes = useChanges();
  const [{ q, filter }, change] = useKept(kept);
  const { sites } = firm();
  // Tied to the change signal and not to filter or search, so typing a search doesn't gather all
  // rows anew.
  const rows = useMemo(() => siteRows(firm()), [changes]);
  // Gives a function and not a list: the cells for hours and for the result ask it for their site.
  const sumOf = useMemo(() => results(firm()), [changes]);
  // Runs on every drawing, since filter and search text change without any change of data. An
  // empty outcome here differs from having no sites at all, which has its own invitation below.
  const found = findSites(rows, filter, q);
  // A loss is hardly longer than what was billed, and has a sign.
  const longest = useMemo(
    () => longestAmount(firm().docs.map((doc) => cents(-totalsOf(doc).gross))),
    [changes],
  );
  // Empty until another part joins it; the list then goes without notices.
  const { notices: Notices } = joins;

  return (
    <div class="page sites">
      <PageHead
        title="Baustellen"
        sub={t("Stunden, Material und Ergebnis je Auftrag – vom Angebot bis zur Rechnung.")}
      >
        {mayChange() && (
          <div class="actions">
            {firm().employees.length > 0 && (
              <Button icon="clock" onClick={() => logHours()}>
                {t("Stunden erfassen")}
              </Button>
            )}
            <NewSite isQuiet={sites.length === 0} />
          </div>
        )}
      </PageHead>
      {Notices && <Notices />}
      {sites.length === 0 ? (
        <div class="card">
          <Empty
            icon="helmet"
            title={t("Noch keine Baustellen")}
            text={t(
              "Legen Sie für jeden Auftrag eine Baustelle an. Dann erfassen Sie die Stunden je Baustelle und sehen am Ende, ob sich der Auftrag gelohnt hat.",
            )}
          >
            {mayChange() && <NewSite />}
          </Empty>
        </div>
      ) : (
        <>
          <Filters<Filter>
            label={t("Status")}
            value={filter}
            choices={(Object.keys(FILTERS) as Filter[]).map((value) => ({
              value,
              label: t(FILTERS[value]),
              more: sites.filter((site) => passes(site, value)).length,
            }))}
            onChange={(filter) => change({ filter })}
            q={q}
            onSearch={(q) => change({ q })}
          />
          <div class="card" style={{ "--amount": `${longest}ch` }}>
            {found.length === 0 ? (
              <Empty
                icon="helmet"
                title={t("Keine Baustellen gefunden")}
                text={t("Ändern Sie den Filter oder die Suche.")}
              />
            ) : (
              <Table
                label={t("Baustellen")}
                rows={found}
                columns={columnsOf(sumOf)}
                keyOf={({ site }) => site.id}
                onOpen={({ site }) => open(site)}
              />
            )}
          </div>
        </>
      )}
    </div>
  );
}

/** Quiet while the same button stands below it, where the first site would. */
function NewSite({ isQuiet = false }) {
  // Null asks for a new site instead of an existing one, and open leads to its page afterwards.
  return (
    <Button
      cls={isQuiet ? "btn-secondary" : "btn-primary"}
      icon="plus"
      onClick={() => edit(null, open)}
    >
      {t("Neue Baustelle")}
    </Button>
  );
}

/**
 * Built on each drawing, so that headings and the column for administrators fit the current
 * language and user.
 */
function columnsOf(sumOf: (site: Site) => SiteResult): Column<SiteRow>[] {
  const columns: Column<SiteRow>[] = [
    { id: "site", head: t("Baustelle"), cell: siteCell, title: ({ site }) => site.name },
    {
      id: "customer",
      head: t("Kunde"),
      cls: "wide-only",
      // A site may have no customer: the name gives way to a dash and the number stays blank.
      cell: ({ customer, customerName }) => (
        <>
          {customerName || <span class="dim">—</span>}
          <span class="sub">{customer?.number}</span>
        </>
      ),
      title: ({ customerName }) => customerName,
    },
    {
      id: "period",
      head: t("Zeitraum"),
      cls: "wide-only",
      cell: ({ site }) => period(site) || <span class="dim">—</span>,
    },
    {
      id: "hours",
      head: t("Stunden Ist / Plan"),
      cls: "num",
      cell: ({ site }) => <Hours sum={sumOf(site)} />,
    },
    {
      id: "status",
      head: t("Status"),
      cls: "after-num",
      cell: ({ site }) => <SiteBadge site={site} />,
    },
  ];
  // Only administrators see amounts. The column is left out as a whole for others, so not even its
  // heading shows that there is one.
  if (isAdmin()) {
    columns.push({
      id: "amount",
      head: t("Ergebnis"),
      cls: "num",
      cell: ({ site }) => <Result sum={sumOf(site)} />,
    });
  }
  return columns;
}

function siteCell({ site, customerName }: SiteRow) {
  // On narrow screens the customer's column is hidden, so his name takes the place of the address
  // here; without a customer the address stays.
  const place = address(site);
  return (
    <>
      <span class="two">
        <b>{site.number}</b> {site.name}
      </span>
      <span class="sub wide-only" title={place}>
        {place}
      </span>
      <span class="sub narrow">{customerName || place}</span>
    </>
  );
}

function Hours({ sum }: { sum: SiteResult }) {
  // Both are minutes: 90 worked of 480 planned are shown as 1.5 / 8. Without planned hours only
  // the worked ones appear, and Progress draws nothing.
  const { min, planMin } = sum;
  return (
    <>
      {hrs(min)}
      {planMin > 0 && ` / ${hrs(planMin)}`} {t("Std.")}
      <Progress sum={sum} />
    </>
  );
}

function Result({ sum }: { sum: SiteResult }) {
  const { billed, basisIsOffer, result } = sum;
  // Once something is billed, the result is final enough to be judged: below 0 is bad, while 0
  // itself still counts as good.
  if (billed > 0) return <Money cls={result < 0 ? "bad" : "good"} value={result} />;
  // With neither a bill nor an offer there is nothing to set the costs against, so a dash stands
  // instead of a misleading amount.
  if (!basisIsOffer) return <span class="dim">—</span>;
  // Before billing, the amount is what remains of the offer: 1000 offered and 1200 spent give
  // -200, marked as bad. A positive rest gets no colour, since it is not yet a profit.
  return (
    <span title={t("Restbudget: Angebot minus Kosten bisher")}>
      <Money cls={result < 0 ? "bad" : ""} value={result} />
    </span>
  );
}
