// Who had the vehicle, who has it and who gets it.

import { fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import {
  BOOK,
  type Booking,
  type BookingKind,
  type Departure,
  isOut,
  overdue,
  type Return,
} from "../../../core/fleet/booking.ts";
import { meterText } from "../../../core/fleet/handover.ts";
import { placeOf } from "../../../core/fleet/list.ts";
import { log, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { label } from "../../../core/sites/site.ts";
import { t, tWord, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Badge, Button, type Column, type MenuItem, Table } from "../../ui/index.tsx";
import { BOOK_ICONS } from "../marks.tsx";
import { change, mayChange, nameOf, userName, vehicleOf } from "../records.ts";
import { booking } from "./bookingDialog.tsx";
import { checkout, giveBack } from "./handover.tsx";
import type { TabProps } from "./index.tsx";
import { protocol } from "./protocol.ts";

export function BookingsTab({ vehicle }: TabProps) {
  // The latest start comes first. toSorted makes a copy; sorting in place would reorder the
  // bookings of the vehicle itself just by showing them.
  const rows = vehicle.bookings.toSorted((a, b) => compare(b.from, a.from));
  return (
    <>
      {mayChange() && (
        <div class="tools">
          {(Object.keys(BOOK) as BookingKind[]).map((kind) => (
            <Button key={kind} icon={BOOK_ICONS[kind]} onClick={() => booking(vehicle, kind)}>
              {t(BOOK[kind])}
            </Button>
          ))}
        </div>
      )}
      <div class="card">
        {rows.length > 0 ? (
          <Table
            label={t("Einsätze")}
            cls="vehicle-bookings"
            rows={rows}
            columns={columns(vehicle)}
            keyOf={({ id }) => id}
            menuOf={(row) => actions(vehicle, row)}
            rowCls={(row) => (row.status === "storniert" ? "off" : isOut(row) ? "running" : "")}
          />
        ) : (
          <p class="nothing">{t("Noch keine Einsätze.")}</p>
        )}
      </div>
    </>
  );
}

/**
 * One dash for every departure or return that hasn't taken place.
 */
const NONE = <span class="dim">—</span>;

/**
 * Built per vehicle, because the meter readings and the towing vehicle depend on it. Period and
 * people each occur twice, as a second line in another cell and as a column of their own, with
 * classes that tell the widths apart. Both places use the same helper, so a change belongs in days
 * or peopleOf.
 */
function columns(vehicle: Vehicle): Column<Booking>[] {
  const days = ({ from, to }: Booking) => joined(" – ", fmtDate(from), fmtDate(to));
  const place = (row: Booking) => placeOf(firm(), {}, row, label);
  // Serves departure and return alike, as both have a date and a meter reading. Undefined means
  // that it hasn't happened.
  const moved = (record: Departure | Return | undefined) =>
    record ? (
      <>
        {fmtDate(record.date)}
        <span class="sub">{meterText(vehicle, record.meter)}</span>
      </>
    ) : (
      NONE
    );
  return [
    {
      id: "kind",
      head: (
        <>
          {t("Art")}
          <span class="tight">&nbsp;· {t("Zeitraum")}</span>
        </>
      ),
      cell: (row) => (
        <>
          <span class="strong">{t(BOOK[row.kind])}</span>
          <Towing vehicle={vehicle} booking={row} />
          <span class="sub tight">{days(row)}</span>
        </>
      ),
    },
    { id: "span", head: t("Zeitraum"), cls: "roomy-only", cell: days },
    {
      id: "place",
      head: (
        <>
          {t("Baustelle / Ort")}
          <span class="narrow">&nbsp;· {t("Person")}</span>
        </>
      ),
      // The dash is added only in the cell. The title takes the bare text of place, so it never
      // consists of a dash.
      cell: (row) => (
        <>
          <span class="two">{place(row) || "—"}</span>
          <span class="sub narrow">{peopleOf(row)}</span>
        </>
      ),
      title: place,
    },
    {
      id: "who",
      head: t("Person"),
      cls: "wide-only words",
      cell: (row) => <span class="two">{peopleOf(row) || "—"}</span>,
      title: peopleOf,
    },
    { id: "out", head: t("Abfahrt"), cell: ({ out }) => moved(out) },
    { id: "back", head: t("Rückgabe"), cell: ({ back }) => moved(back) },
    { id: "state", head: t("Status"), cell: (row) => <BookingState booking={row} /> },
  ];
}

function Towing({ vehicle, booking: { towId } }: { vehicle: Vehicle; booking: Booking }) {
  // The kind is tested first, so a towId on anything but a trailer is ignored. If the towing
  // vehicle is no longer found, the line is left out.
  const towing = vehicle.kind === "anhaenger" && vehicleOf(towId);
  return towing ? <span class="sub">{`${withColon(t("Zugfahrzeug"))} ${towing.name}`}</span> : null;
}

/**
 * Responsible person, driver, operator, team and external borrower, in this order. A role gets its
 * prefix only if its id leads to a name, so no bare "Fahrer:" appears. A borrower N of company C
 * reads "N (C)". The result can be empty, which is why the column puts a dash in its place.
 */
function peopleOf({ empId, driverId, operatorId, team, borrower }: Booking): string {
  const driver = nameOf(driverId);
  const operator = nameOf(operatorId);
  const { name, company } = borrower;
  return joined(
    " · ",
    nameOf(empId),
    driver && t("Fahrer: {n}", { n: driver }),
    operator && t("Bedienung: {n}", { n: operator }),
    team,
    joined(" ", name, company && `(${company})`),
  );
}

/**
 * The first match wins, so the order counts. Cancelled comes before all else, and a return settles
 * the matter before anything is asked about lateness. Overdue must stand before isOut, or a late
 * vehicle that is also out would show the blue badge instead of the red one. What remains is
 * planned.
 */
function BookingState({ booking }: { booking: Booking }) {
  if (booking.status === "storniert") return <Badge tone="gray">{t("storniert")}</Badge>;
  if (booking.back) return <Badge tone="green">{t("zurückgegeben")}</Badge>;
  if (overdue(booking)) return <Badge tone="red">{t("Rückgabe überfällig")}</Badge>;
  if (isOut(booking)) return <Badge tone="blue">{t("unterwegs")}</Badge>;
  return <Badge tone="amber">{t("geplant")}</Badge>;
}

/**
 * An action that isn't possible leaves false in the list, which the type allows for. The protocol
 * has no condition and is there for each booking, even for users who may not change anything.
 */
function actions(vehicle: Vehicle, row: Booking): (MenuItem | false)[] {
  // Planned means neither departed nor cancelled. Once out is set, editing, cancelling and
  // recording the departure all disappear together, and the return takes their place while isOut
  // holds.
  const isPlanned = mayChange() && !row.out && row.status !== "storniert";
  return [
    isPlanned && {
      label: t("Abfahrt erfassen"),
      icon: "key",
      onClick: () => checkout(vehicle, row),
    },
    mayChange() &&
      isOut(row) && {
        label: t("Rückgabe erfassen"),
        icon: "key",
        onClick: () => giveBack(vehicle, row),
      },
    isPlanned && {
      label: t("Bearbeiten"),
      icon: "edit",
      // The kind is that of the row, so editing can't turn a reservation into a loan.
      onClick: () => booking(vehicle, row.kind, row),
    },
    isPlanned && { label: t("Stornieren"), icon: "ban", onClick: () => cancel(vehicle, row) },
    {
      label: t("Übergabeprotokoll (PDF)"),
      icon: "file",
      onClick: () => protocol(vehicle, row),
    },
  ];
}

/**
 * The booking isn't deleted: it gets a status, stays in the table and is logged. The vehicle and
 * the row serve only for their ids, as both come from the last render and may be out of date.
 */
function cancel({ id }: Vehicle, row: Booking): void {
  change(id, (vehicle) => {
    // Looked up inside change, so that the test and the new status concern the current record. If
    // it is gone or has departed, neither status nor log is touched.
    const booking = byId(vehicle.bookings, row.id);
    // A phone may have told the departure meanwhile.
    if (!booking || booking.out) return;
    booking.status = "storniert";
    log(vehicle, userName(), "storniert", tWord(BOOK[booking.kind]));
  });
}
