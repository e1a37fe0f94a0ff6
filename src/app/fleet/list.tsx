// All vehicles and machines: who has which, where it is, and what is due.

import { useMemo } from "preact/hooks";
import { fmtDate, todayISO } from "../../core/base/dates.ts";
import { getLang } from "../../core/base/i18n.ts";
import { joined } from "../../core/base/text.ts";
import { BOOK } from "../../core/fleet/booking.ts";
import {
  type BookedVehicle,
  FILTERS,
  type Filter,
  type FleetRow,
  findVehicles,
  fleetRows,
  passes,
  personOf,
  placeOf,
  upcoming,
} from "../../core/fleet/list.ts";
import { KIND, noVignette, type Vehicle } from "../../core/fleet/vehicle.ts";
import { label } from "../../core/sites/site.ts";
import { useChanges } from "../base/changes.ts";
import { t, tn } from "../base/i18n.ts";
import { useKept } from "../base/kept.ts";
import { firm } from "../base/state.ts";
import { go } from "../frame/router.tsx";
import { siteOf } from "../sites/records.ts";
import { Button, type Column, Empty, Icon, Table } from "../ui/index.tsx";
import { Filters, PageHead } from "../ui/page.tsx";
import { edit } from "./edit.tsx";
import { joins } from "./joins.ts";
import { BOOK_ICONS, DueDate, Picture, StateBadge } from "./marks.tsx";
import { mayManage, nameOf } from "./records.ts";

/**
 * Lives outside the component, so one object serves every mount of the list.
 */
const kept = { q: "", filter: "alle" as Filter };

const ROW = 52;

/**
 * Asks for no more than an id, so the table's rows and the dialog for a new vehicle can both use
 * it.
 */
function open({ id }: Pick<Vehicle, "id">): void {
  go(`/fuhrpark/${id}`);
}

export function FleetList() {
  const changes = useChanges();
  const [{ q, filter }, change] = useKept(kept);
  const today = todayISO();
  // The rows read the firm, which is changed in place, so the change counter stands in for it as a
  // dependency. The date is one because lateness and deadlines depend on it, and the language
  // because a row carries finished text: next.label is shown below without t().
  const rows = useMemo(() => fleetRows(firm(), today), [changes, today, getLang()]);
  // Search and filter run at each render over the remembered rows, so typing does not build the
  // rows again. The labels are printed for exactly what is found here, and their button is
  // disabled when that is nothing.
  const found = findVehicles(rows, filter, q);
  return (
    <div class="page fleet-page">
      <PageHead
        title="Fahrzeugpark"
        sub={tn(
          rows.length,
          "{n} Fahrzeug, Anhänger oder Maschine",
          "{n} Fahrzeuge, Anhänger und Maschinen",
        )}
      >
        <div class="actions">
          {rows.length > 0 && joins.labels?.isOffered() && (
            <Button
              icon="tag"
              disabled={found.length === 0}
              title={t(
                "Für Pelmor Team auf dem Handy: Fahrzeug nehmen, zurückgeben, Schaden melden",
              )}
              onClick={() => joins.labels?.print(found.map(({ vehicle }) => vehicle))}
            >
              {t("QR-Etiketten")}
            </Button>
          )}
          {rows.length > 0 && <NewVehicle />}
        </div>
      </PageHead>
      {rows.length === 0 ? (
        <div class="card">
          <Empty
            icon="truck"
            title={t("Noch keine Fahrzeuge")}
            text={t(
              "Erfassen Sie Fahrzeuge, Anhänger und Maschinen – mit Kennzeichen, Fristen, Einsätzen und Belegen.",
            )}
          >
            <NewVehicle />
          </Empty>
        </div>
      ) : (
        <>
          <Filters<Filter>
            cls="flow"
            label={t("Status")}
            value={filter}
            choices={(Object.keys(FILTERS) as Filter[]).map((value) => {
              // Counted over all rows and not over the found ones, so the numbers stay the same
              // while somebody searches. With 12 vehicles of which 3 pass, the choice shows 3
              // whatever the search text; a zero becomes undefined, and "fristen" warns from 1
              // upwards.
              const count = rows.filter((row) => passes(row, value)).length;
              return {
                value,
                label: t(FILTERS[value]),
                more: count || undefined,
                warn: value === "fristen" && count > 0,
              };
            })}
            onChange={(filter) => change({ filter })}
            q={q}
            placeholder={t("Kennzeichen, Fahrzeug, Person, Baustelle …")}
            onSearch={(q) => change({ q })}
          />
          <div class="card">
            {found.length > 0 ? (
              <Table
                label={t("Fahrzeugpark")}
                cls="fleet"
                rows={found}
                rowHeight={ROW}
                columns={columns()}
                keyOf={({ vehicle }) => vehicle.id}
                onOpen={({ vehicle }) => open(vehicle)}
              />
            ) : (
              <p class="nothing">{t("Keine Treffer")}</p>
            )}
          </div>
          <Upcoming list={upcoming(firm())} />
        </>
      )}
    </div>
  );
}

/**
 * Checks the right itself, so the page head and the empty list can both place it without asking.
 * The dialog gets no vehicle, which makes it a new one, and open as what follows.
 */
function NewVehicle() {
  if (!mayManage()) return null;
  return (
    <Button cls="btn-primary" icon="plus" onClick={() => edit(undefined, open)}>
      {t("Neues Fahrzeug")}
    </Button>
  );
}

const NONE = <span class="dim">—</span>;

/**
 * This and the next two are shared by the cells and their titles, so that the full text in the
 * title agrees with the cell, which may be cut off.
 */
const personIn = ({ vehicle, booking }: FleetRow) => personOf(firm(), vehicle, booking);
const placeIn = ({ vehicle, booking }: FleetRow) => placeOf(firm(), vehicle, booking, label);
/**
 * The plate wins over the internal number: with plate "A 12" and number "M-4" it gives "A 12",
 * with an empty plate "M-4". With neither, the callers put a dash or the kind in its place.
 */
const numberOf = ({ vehicle }: FleetRow) => vehicle.plate || vehicle.internalNo;

/**
 * A function and not a constant, so that the headings are translated at each render and follow a
 * change of language.
 */
function columns(): Column<FleetRow>[] {
  return [
    {
      id: "name",
      head: t("Bezeichnung"),
      cell: (row) => <Name row={row} />,
      title: ({ vehicle }) => vehicle.name,
    },
    {
      id: "plate",
      head: t("Kennzeichen / Nr."),
      cls: "wide-only",
      cell: (row) => numberOf(row) || NONE,
      title: numberOf,
    },
    {
      id: "state",
      head: t("Status"),
      // Lateness is shown beside the state and does not replace it: a late vehicle keeps its badge
      // and gets a second line.
      cell: ({ state, isLate }) => (
        <>
          <StateBadge state={state} />
          {isLate && <span class="sub late">{t("Rückgabe überfällig")}</span>}
        </>
      ),
    },
    {
      id: "who",
      head: (
        <>
          {t("Verantwortlich")}
          <span class="narrow">&nbsp;· {t("Standort")}</span>
        </>
      ),
      // The place stands here a second time for narrow screens, where the column of its own is
      // marked wide-only. Without a booking the names stay visible but dim, since they then come
      // from the vehicle and not from a booking.
      cell: (row) => (
        <span class={row.booking ? "has-it" : "dim"}>
          {personIn(row) || "—"}
          <span class="sub narrow">{placeIn(row)}</span>
        </span>
      ),
      title: (row) => joined(" · ", personIn(row), placeIn(row)),
    },
    {
      id: "place",
      head: t("Standort"),
      cls: "wide-only",
      cell: (row) => <span class={`two ${row.booking ? "" : "dim"}`}>{placeIn(row) || "—"}</span>,
      title: placeIn,
    },
    {
      id: "back",
      head: t("Rückgabe geplant"),
      // A dash covers two cases: no booking at all, and a booking without an end.
      cell: ({ booking, isLate }) =>
        booking?.to ? <span class={isLate ? "late" : ""}>{fmtDate(booking.to)}</span> : NONE,
    },
    {
      id: "next",
      head: t("Nächste Frist"),
      cell: ({ next }) =>
        next ? (
          <>
            {next.label}
            <span class="sub">
              <DueDate item={next} />
            </span>
          </>
        ) : (
          NONE
        ),
      // Holds the same label and date as the cell, on one line; a row without a deadline gets an
      // empty title.
      title: ({ next }) => (next ? joined(" · ", next.label, fmtDate(next.date)) : ""),
    },
  ];
}

/**
 * On narrow screens the second line carries the number, because the column for it is wide-only;
 * without any number it falls back to the kind, which wide screens show there anyway.
 */
function Name({ row }: { row: FleetRow }) {
  const { vehicle } = row;
  return (
    <span class="with-pic">
      <Picture vehicle={vehicle} />
      <span class="cut">
        {vehicle.name || "—"}
        <span class="sub">
          <span class="wide-only">{t(KIND[vehicle.kind])}</span>
          <span class="narrow">{numberOf(row) || t(KIND[vehicle.kind])}</span>
          {noVignette(vehicle) && (
            <>
              {" · "}
              <span class="late">{t("Ohne Vignette")}</span>
            </>
          )}
        </span>
      </span>
    </span>
  );
}

/**
 * Gets bookings and not vehicles, so one vehicle can stand here several times; the key is
 * therefore the booking's id. An empty list leaves out the whole card, and two columns begin at
 * two entries.
 */
function Upcoming({ list }: { list: readonly BookedVehicle[] }) {
  if (list.length === 0) return null;
  return (
    <section class="card upcoming">
      <div class="card-head">
        <h2>{t("Kommende Reservationen")}</h2>
        <span class="hint">{t("nächste 30 Tage")}</span>
      </div>
      <ul class={`records ${list.length > 1 ? "two-cols" : ""}`}>
        {list.map(({ vehicle, booking }) => {
          // Site, employee and team are each optional. The lookups answer nothing for an unknown
          // id, and joined is given all parts in a fixed order.
          const { id, kind, from, to, siteId, empId, team } = booking;
          return (
            <li key={id}>
              <a href={`#/fuhrpark/${vehicle.id}`}>
                <Icon name={BOOK_ICONS[kind]} />
                <span>
                  <b>{vehicle.name || "—"}</b> · {joined(" – ", fmtDate(from), fmtDate(to))}
                  <small>
                    {joined(" · ", t(BOOK[kind]), siteOf(siteId)?.name, nameOf(empId), team)}
                  </small>
                </span>
              </a>
            </li>
          );
        })}
      </ul>
    </section>
  );
}
