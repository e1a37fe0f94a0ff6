// One vehicle: who has it, where it is and what is due; below, all there is about it in tabs.

import type { ComponentType } from "preact";
import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { current, isAhead, isOut, overdue } from "../../../core/fleet/booking.ts";
import { isOpen } from "../../../core/fleet/damage.ts";
import { deadlines, dueState } from "../../../core/fleet/deadline.ts";
import { isHandedOn } from "../../../core/fleet/expense.ts";
import { meterText } from "../../../core/fleet/handover.ts";
import { personOf, placeOf } from "../../../core/fleet/list.ts";
import { KIND, meterUnit, noVignette, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { useChanges } from "../../base/changes.ts";
import { type T, t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { Back, Gone } from "../../frame/back.tsx";
import type { ScreenProps } from "../../frame/router.tsx";
import { Badge, Button, Icon, type IconName, menu, Tabs } from "../../ui/index.tsx";
import { DueDate, Picture, StateBadge } from "../marks.tsx";
import { mayChange, vehicleOf } from "../records.ts";
import { booking } from "./bookingDialog.tsx";
import { BookingsTab } from "./bookings.tsx";
import { DamagesTab } from "./damages.tsx";
import { DeadlinesTab } from "./deadlines.tsx";
import { ExpensesTab } from "./expenses.tsx";
import { giveBack, take } from "./handover.tsx";
import { HistoryTab } from "./history.tsx";
import { InfoTab } from "./info.tsx";
import { rareActions } from "./menu.ts";
import { PapersTab } from "./papers.tsx";
import { PermissionsTab } from "./permissions.tsx";
import { takePhoto } from "./photo.ts";
import { shownTab, type TabId } from "./shown.ts";
import "./dossier.css";

/**
 * Draws the page of one vehicle, found by the id in the address. `Dossier` fetches the vehicle
 * anew at each drawing and hands it down to the head with its actions, the strip of facts and the
 * tabs; the parts keep no copy of it. `TABS` ties each tab to its label, icon, content and, for
 * some, a count of what needs attention. Which tab is open is held in `shownTab`, outside the
 * components, so other code can switch it too.
 */
export interface TabProps {
  vehicle: Vehicle;
}

interface Tab {
  /**
   * Taken from the props of `T`, so a label has to be a text the translation knows.
   */
  label: Parameters<typeof T>[0]["k"];
  icon: IconName;
  Content: ComponentType<TabProps>;
  /** What is to be looked at there. */
  count?(vehicle: Vehicle): number;
}

/**
 * The tabs appear in the order of these entries. `satisfies` demands an entry for each `TabId`, so
 * a new id without a tab doesn't compile.
 */
const TABS = {
  info: { label: "Dossier", icon: "idcard", Content: InfoTab },
  einsaetze: {
    label: "Einsätze",
    icon: "swap",
    Content: BookingsTab,
    // The arrow passes on the booking alone; `filter` would also hand over the position as a
    // second argument.
    count: ({ bookings }) => bookings.filter((booking) => isAhead(booking)).length,
  },
  fristen: {
    label: "Fristen",
    icon: "bell",
    Content: DeadlinesTab,
    // Only what isn't "ok" is counted, though the tab lists all open deadlines: with five open and
    // three of them "ok", the tab shows 2.
    count: (vehicle) => deadlines(vehicle).filter((item) => dueState(item) !== "ok").length,
  },
  kosten: {
    label: "Kosten und Belege",
    icon: "receipt",
    Content: ExpensesTab,
    // The same rule as for the figure "Zu bearbeiten" inside the tab, so the two numbers agree.
    count: ({ expenses }) => expenses.filter((expense) => !isHandedOn(expense)).length,
  },
  schaeden: {
    label: "Schäden",
    icon: "alert",
    Content: DamagesTab,
    count: ({ damages }) => damages.filter(isOpen).length,
  },
  perm: { label: "Berechtigungen", icon: "key", Content: PermissionsTab },
  docs: { label: "Dokumente", icon: "folder", Content: PapersTab },
  verlauf: { label: "Verlauf", icon: "clock", Content: HistoryTab },
} as const satisfies Record<TabId, Tab>;

/**
 * Tells whether a text from outside names a tab, and narrows its type. A missing name becomes ""
 * and is no tab; inherited names such as "toString" aren't either.
 */
export function isTab(name = ""): name is TabId {
  return Object.hasOwn(TABS, name);
}

export function Dossier({ params }: ScreenProps) {
  // Has to stand before the early return below, because hooks must be called in the same order at
  // each drawing.
  useChanges();
  const vehicle = vehicleOf(params.id);
  if (!vehicle) {
    return (
      <Gone
        icon="alert"
        title={t("Fahrzeug nicht gefunden")}
        to="#/fuhrpark"
        back={t("Zur Übersicht")}
      />
    );
  }
  // The key makes `Parts` start afresh for another vehicle, so that nothing a tab holds for one is
  // carried over to the next.
  return (
    <div class="page dossier vehicle">
      <Head vehicle={vehicle} />
      <Facts vehicle={vehicle} />
      <Parts key={vehicle.id} vehicle={vehicle} />
    </div>
  );
}

/**
 * The badges don't exclude each other: a vehicle can be without a vignette and overdue at once.
 * One late booking is enough for the second. Without the right to change, the photo can't be
 * pressed and the actions are left out.
 */
function Head({ vehicle }: TabProps) {
  const { kind, name, plate, internalNo, brand, model, bookings } = vehicle;
  return (
    <div class="page-head">
      <Back to="#/fuhrpark" title={t("Fahrzeugpark")} />
      <button
        type="button"
        class="photo square"
        title={t("Foto aufnehmen oder ersetzen")}
        aria-label={t("Foto aufnehmen oder ersetzen")}
        disabled={!mayChange()}
        onClick={() => takePhoto(vehicle)}
      >
        <Picture vehicle={vehicle} />
        {mayChange() && <Icon name="camera" />}
      </button>
      <div class="title">
        <h1>
          {name || "—"} <StateBadge state={current(vehicle).state} />
          {noVignette(vehicle) && <Badge tone="red">{t("Ohne Vignette")}</Badge>}
          {bookings.some((booking) => overdue(booking)) && (
            <Badge tone="red">{t("Rückgabe überfällig")}</Badge>
          )}
        </h1>
        <p class="sub">
          {joined(
            " · ",
            t(KIND[kind]),
            plate,
            internalNo && t("Nr. {n}", { n: internalNo }),
            joined(" ", brand, model),
          )}
        </p>
      </div>
      {mayChange() && <Actions vehicle={vehicle} />}
    </div>
  );
}

/**
 * The main button follows from the bookings: if one is out, it offers the return of exactly that
 * booking, otherwise the departure. So the two are never offered together.
 */
function Actions({ vehicle }: TabProps) {
  const out = vehicle.bookings.find(isOut);
  return (
    <div class="actions">
      <Button
        cls="btn-ghost"
        end="chevronDown"
        aria-haspopup="menu"
        onClick={({ currentTarget }) => menu(currentTarget, rareActions(vehicle))}
      >
        {t("Weitere")}
      </Button>
      <Button icon="calendar" onClick={() => booking(vehicle, "reservierung")}>
        {t("Reservieren")}
      </Button>
      {out ? (
        <Button cls="btn-primary" icon="key" onClick={() => giveBack(vehicle, out)}>
          {t("Fahrzeug zurückgeben")}
        </Button>
      ) : (
        <Button cls="btn-primary" icon="key" onClick={() => take(vehicle)}>
          {t("Fahrzeug übernehmen")}
        </Button>
      )}
    </div>
  );
}

function Facts({ vehicle }: TabProps) {
  const { booking } = current(vehicle);
  // A missing value is treated like an empty one. A reading of 0 is a real reading and is shown.
  const { value = "", date } = vehicle.meter;
  // Takes the first one, so the order that `deadlines` gives decides which is next. Without
  // deadlines it is undefined and the fact becomes a dash.
  const [next] = deadlines(vehicle, todayISO());
  const person = personOf(firm(), vehicle, booking);
  // The person is set in bold only if the name goes with a current booking. Facts without a value
  // may be empty, false or undefined; the list below turns each of these into a dash.
  const facts = [
    [t("Verantwortlich"), booking && person ? <b key="person">{person}</b> : person],
    [t("Standort"), placeOf(firm(), vehicle, booking, ({ name }) => name)],
    [
      meterUnit(vehicle) === "h" ? t("Betriebsstunden") : t("Kilometerstand"),
      value !== "" && joined(" · ", meterText(vehicle, value), fmtDate(date)),
    ],
    [
      t("Nächste Frist"),
      next && (
        <>
          {next.label} · <DueDate item={next} />
        </>
      ),
    ],
  ] as const;
  return (
    <dl class="card strip-facts vehicle-facts">
      {facts.map(([label, fact]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{fact || <span class="dim">—</span>}</dd>
        </div>
      ))}
    </dl>
  );
}

/**
 * `settle` in the deadlines tab sets the same `shownTab`, which is how a click there can open
 * another tab here.
 */
function Parts({ vehicle }: TabProps) {
  const [{ tab }, change] = useKept(shownTab);
  // The capital letter matters: in JSX a name in lower case would be taken for an HTML element.
  const { Content } = TABS[tab];
  // A count of 0 is turned into undefined, so a tab with nothing to look at carries no number,
  // just like one without `count`.
  return (
    <>
      <Tabs<TabId>
        label={t("Dossier")}
        value={tab}
        choices={Object.entries<Tab>(TABS).map(([value, { label, icon, count }]) => ({
          value: value as TabId,
          label: (
            <>
              <Icon name={icon} />
              {t(label)}
            </>
          ),
          more: count?.(vehicle) || undefined,
        }))}
        onChange={(tab) => change({ tab })}
      />
      <Content vehicle={vehicle} />
    </>
  );
}
