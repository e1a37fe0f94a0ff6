// How vehicles look in every list: picture, state, and how far away a date is.

import { daysBetween, fmtDate, type ISODate, todayISO } from "../../core/base/dates.ts";
import { type BookingKind, STATUS, type VehicleState } from "../../core/fleet/booking.ts";
import { type DeadlineItem, type DueState, dueState } from "../../core/fleet/deadline.ts";
import type { Vehicle, VehicleKind } from "../../core/fleet/vehicle.ts";
import { t, tn } from "../base/i18n.ts";
import { Badge, Icon, type IconName } from "../ui/index.tsx";

/**
 * Typed as a full Record, so a new vehicle kind does not compile until it has an icon here. The
 * same holds for the bookings and the tones below.
 */
const ICONS: Readonly<Record<VehicleKind, IconName>> = {
  fahrzeug: "truck",
  lkw: "truck",
  anhaenger: "package",
  maschine: "settings",
};

export const BOOK_ICONS: Readonly<Record<BookingKind, IconName>> = {
  reservierung: "calendar",
  zuteilung: "helmet",
  ausleihe: "swap",
};

/**
 * The alt text is empty because the picture is decoration: the lists that use it write the name
 * next to it.
 */
export function Picture({ vehicle: { photo, kind } }: { vehicle: Vehicle }) {
  return (
    <span class="vehicle-pic">
      {photo ? <img src={photo} alt="" /> : <Icon name={ICONS[kind]} />}
    </span>
  );
}

export function StateBadge({ state }: { state: VehicleState }) {
  const { tone, label } = STATUS[state];
  return <Badge tone={tone}>{t(label)}</Badge>;
}

export const TONES: Readonly<Record<DueState, string>> = { bad: "red", warn: "amber", ok: "plain" };

/**
 * Needs only date and remind, so it takes anything with these two. The colour comes from dueState,
 * the text is the plain date.
 */
export function DueDate({ item }: { item: Pick<DeadlineItem, "date" | "remind"> }) {
  return <span class={`badge due ${TONES[dueState(item)]}`}>{fmtDate(item.date)}</span>;
}

/**
 * Positive days lie ahead, negative ones behind. Three days ago gives -3, which is negated so that
 * the plural is chosen for 3: "seit 3 Tagen". Zero is caught first.
 */
export function howFar(day: ISODate): string {
  const left = daysBetween(todayISO(), day);
  if (left === 0) return t("heute");
  return left > 0
    ? tn(left, "in {n} Tag", "in {n} Tagen")
    : tn(-left, "seit {n} Tag", "seit {n} Tagen");
}
