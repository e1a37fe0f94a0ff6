/*
 * Shows the requests as a table that can be narrowed by status and by a search text. The status is
 * worked out anew for all requests at each render and serves both the rows and the counts at the
 * filter buttons. Filter and search text live in one kept object, and changing either goes through
 * the same change function. A click on a row hands the request to the detail dialog.
 */
import { fmtDate } from "../../../core/base/dates.ts";
import { norm } from "../../../core/base/text.ts";
import {
  byDate,
  FILTERS,
  type Filter,
  type GearRequest,
  linesText,
  passes,
  statusOf,
} from "../../../core/fleet/gear.ts";
import { t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { type Column, Empty, Table } from "../../ui/index.tsx";
import { Filters } from "../../ui/page.tsx";
import { detailDialog, RequestBadge } from "./detail.tsx";
import { G, personOf } from "./records.ts";

const kept = { filter: "offen" as Filter, q: "" };

export function RequestsTab() {
  const [{ filter, q }, change] = useKept(kept);
  const { requests } = G();
  // Runs parallel to requests: states[i] belongs to requests[i]. The counts at the choices come
  // from here too, so they ignore the search text.
  const states = requests.map(statusOf);
  const query = norm(q.trim());
  const shown = requests
    .filter((request, i) => {
      // The index fits only because filter walks the unsorted list; sorting comes afterwards, on
      // the new array that filter returns, and so leaves the firm's own order alone.
      const state = states[i] ?? request.status;
      // A function, so that the text is put together only for a request that passes the status
      // filter while something is searched for.
      const text = () => `${request.no} ${personOf(request)} ${linesText(request)}`;
      return passes(state, filter) && (!query || norm(text()).includes(query));
    })
    .sort(byDate);
  return (
    <>
      <Filters<Filter>
        cls="flow"
        label={t("Status")}
        value={filter}
        choices={(Object.keys(FILTERS) as Filter[]).map((value) => ({
          value,
          label: t(FILTERS[value]),
          more: states.filter((state) => passes(state, value)).length || undefined,
        }))}
        onChange={(filter) => change({ filter })}
        q={q}
        placeholder={t("Name, Nummer, Artikel …")}
        onSearch={(q) => change({ q })}
      />
      <div class="card">
        {shown.length > 0 ? (
          <Table
            label={t("Anträge")}
            cls="requests"
            rows={shown}
            columns={columns()}
            keyOf={({ id }) => id}
            onOpen={detailDialog}
          />
        ) : (
          <Empty
            icon="package"
            title={t("Keine Anträge")}
            text={t(
              "Ein Antrag enthält Artikel, Menge und Grösse pro Person. Das Sekretariat genehmigt, bestellt und erfasst die Ausgabe.",
            )}
          />
        )}
      </div>
    </>
  );
}

/**
 * An empty result of fmtDate, as for an order date not yet set, becomes a dim dash.
 */
const day = (date: string | undefined) => fmtDate(date) || <span class="dim">—</span>;

const columns = (): Column<GearRequest>[] => [
  {
    id: "no",
    head: t("Nummer"),
    cell: ({ no, replace, date }) => (
      <>
        <span class="strong">{no}</span>
        {replace && <span class="sub">{t("Ersatz ausserhalb der Zuteilung")}</span>}
        <span class="sub narrow">{fmtDate(date)}</span>
      </>
    ),
  },
  {
    id: "who",
    head: t("Person"),
    cell: (request) => personOf(request) || <span class="dim">—</span>,
    title: personOf,
  },
  { id: "asked", head: t("Antragsdatum"), cls: "wide-only", cell: ({ date }) => day(date) },
  {
    id: "lines",
    head: t("Artikel"),
    cell: (request) => <span class="two">{linesText(request)}</span>,
    title: linesText,
  },
  {
    id: "ordered",
    head: t("Bestelldatum"),
    cls: "wide-only",
    cell: ({ orderDate }) => day(orderDate),
  },
  { id: "state", head: t("Status"), cell: (request) => <RequestBadge request={request} /> },
];
