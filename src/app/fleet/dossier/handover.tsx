// The two dialogs at the vehicle: somebody takes it, somebody brings it back.

import { type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import { type Booking, isOut, LEVELS, newBooking } from "../../../core/fleet/booking.ts";
import * as handover from "../../../core/fleet/handover.ts";
import { hasMeter, meterUnit, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { bookingText } from "../../../core/fleet/warnings.ts";
import { address } from "../../../core/sites/site.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { WithUnit } from "../../sites/fields.tsx";
import { siteOf } from "../../sites/records.ts";
import {
  Check,
  DateInput,
  Field,
  GrowArea,
  NumberInput,
  Seg,
  Select,
  TextInput,
} from "../../ui/index.tsx";
import { siteChoices, staffChoices } from "../choices.ts";
import { mayChange, userName, write } from "../records.ts";

/** Whoever takes the vehicle without a booking makes one with its departure. */
export function take(vehicle: Vehicle): void {
  // If a booking is planned, the departure is entered there. Otherwise `checkout` gets none and
  // asks for person, site and return itself.
  checkout(vehicle, handover.plannedBooking(vehicle));
}

// ---- Departure ----

interface DepartureDraft {
  /**
   * May be cleared in the form; today is taken then, both in the check and on saving.
   */
  date: ISODate;
  /**
   * Empty means that no return is planned. ISO days can be compared as text, and the same day is
   * allowed: from "2025-03-10" to "2025-03-10" passes, to "2025-03-09" is refused.
   */
  to: ISODate;
  empId: string;
  siteId: string;
  /**
   * 0 stands for no reading and is stored as an empty string.
   */
  meter: number;
  /**
   * One of `LEVELS`; the empty level is the start value and is shown as a dash.
   */
  fuel: (typeof LEVELS)[number];
  /** What goes along of the equipment. */
  ticked: boolean[];
  condition: string;
  note: string;
}

/**
 * Records a departure, on `planned` if there is one and otherwise on a new booking. The draft only
 * gathers entries. Whether the departure is still possible is decided in `store`, on the vehicle
 * as it is at that moment.
 */
export function checkout(vehicle: Vehicle, planned?: Booking): void {
  if (!mayChange()) return;
  // Another computer may change the list while the dialog is open.
  const equipment = [...vehicle.equipment];
  recordDialog<DepartureDraft, Booking>({
    icon: "key",
    title: `${t("Abfahrt erfassen")} · ${vehicle.name}`,
    draft: {
      date: todayISO(),
      to: "",
      empId: "",
      siteId: "",
      meter: Number(vehicle.meter.value) || 0,
      fuel: "",
      ticked: equipment.map(() => true),
      condition: "",
      note: "",
    },
    Form: (props) => (
      <DepartureForm {...props} vehicle={vehicle} material={equipment} planned={planned} />
    ),
    // It could not be corrected any more: the vehicle would be late until it is back.
    check: ({ date, to }) => ({
      to: to && to < (date || todayISO()) ? t("Das Ende liegt vor dem Beginn.") : "",
    }),
    ok: t("Abfahrt speichern"),
    // All of this runs inside `write`, whose `vehicle` hides the outer one. The tests come before
    // the first change, so a refused departure leaves the vehicle untouched.
    store: (entered) =>
      write(vehicle.id, (vehicle) => {
        // A planned booking is fetched again by its id, since the object from the opening of the
        // dialog may be out of date. For a new one, the entries of the form are spread last and so
        // win over the defaults.
        const booking = planned
          ? byId(vehicle.bookings, planned.id)
          : { ...newBooking("zuteilung"), ...destination(entered) };
        // The planned booking has been removed meanwhile, so there is nothing to enter the
        // departure on.
        if (!booking) return undefined;
        // Somebody has already left with this booking or cancelled it since the dialog was opened.
        // A second departure would overwrite the first.
        if (booking.out || booking.status === "storniert") throw new Failure("vehicle:moved");
        // A planned booking is in the list already; pushing it again would double it.
        if (!planned) vehicle.bookings.push(booking);
        const { date, meter, fuel, ticked, condition, note } = entered;
        // `ticked[i]` belongs to `equipment[i]`. With box, ladder and rope and the ticks true,
        // false, true, the material is box and rope. The filter therefore has to use the copied
        // list and not the equipment of the vehicle handed in here.
        const out = {
          date: date || todayISO(),
          meter: meter || ("" as const),
          fuel,
          condition: condition.trim(),
          material: equipment.filter((_, i) => ticked[i]),
          note: note.trim(),
        };
        // Comes last, when the booking is part of the vehicle in either case.
        handover.depart(firm(), vehicle, booking, out, userName());
        return booking;
      }),
    saved: t("Abfahrt erfasst."),
  });
}

/**
 * What only a new booking needs from the form. The address of the site is stored as text beside
 * its id; without a site it stays empty.
 */
function destination({ date, to, empId, siteId }: DepartureDraft): Partial<Booking> {
  const site = siteOf(siteId);
  return { from: date || todayISO(), to, empId, siteId, location: site ? address(site) : "" };
}

interface DepartureProps extends FormProps<DepartureDraft> {
  vehicle: Vehicle;
  /**
   * The copy made at the opening, in the same order as `ticked` in the draft.
   */
  material: readonly string[];
  /** Without it the departure makes its own. */
  planned: Booking | undefined;
}

/**
 * A planned booking already says who, where and until when, so it is shown as a line of text and
 * those fields are left out. `to` then stays empty in the draft, and the check on it can't stop
 * the saving with a fault that no field would show.
 */
function DepartureForm(props: DepartureProps) {
  const { draft, bind, faults, update, vehicle, material, planned } = props;
  const isFresh = !planned;
  return (
    <div class="grid">
      {planned && <p class="hint c12">{bookingText(firm(), planned)}</p>}
      {isFresh && (
        <Field cls="c6" label={t("Person")}>
          <Select {...bind("empId")} choices={staffChoices()} />
        </Field>
      )}
      <Field cls="c3" label={t("Datum")}>
        <DateInput {...bind("date")} />
      </Field>
      {isFresh && (
        <>
          <Field cls="c3" label={t("Rückgabe geplant")} error={faults.to}>
            <DateInput {...bind("to")} />
          </Field>
          <Field cls="c12" label={t("Baustelle")}>
            <Select {...bind("siteId")} choices={siteChoices()} />
          </Field>
        </>
      )}
      {hasMeter(vehicle) && (
        <>
          <Field cls="c3" label={meterLabel(vehicle)}>
            <WithUnit unit={meterUnit(vehicle)}>
              <NumberInput {...bind("meter")} blank={0} />
            </WithUnit>
          </Field>
          <div class="field c9">
            <span class="label">{t("Kraftstoff / Batterie")}</span>
            <Seg<DepartureDraft["fuel"]>
              label={t("Kraftstoff / Batterie")}
              value={draft.fuel}
              choices={LEVELS.map((value) => ({ value, label: value ? tWord(value) : "—" }))}
              onChange={(fuel) => {
                // The draft is changed in place, which draws nothing by itself; `update` has to
                // follow.
                draft.fuel = fuel;
                update();
              }}
            />
          </div>
        </>
      )}
      <Material
        title={t("Ausgegebenes Material")}
        things={material}
        ticked={draft.ticked}
        update={update}
      />
      <Field cls="c6" label={t("Zustand")}>
        <TextInput {...bind("condition")} placeholder={t("z. B. sauber, keine Schäden")} />
      </Field>
      <Field cls="c6" label={t("Notiz")}>
        <TextInput {...bind("note")} />
      </Field>
    </div>
  );
}

/**
 * Shared with the receipt dialog, so that both call the meter by the same name. Any unit other
 * than "h" is taken as a distance.
 */
export function meterLabel(vehicle: Vehicle): string {
  return meterUnit(vehicle) === "h" ? t("Betriebsstunden") : t("Kilometerstand");
}

interface MaterialProps {
  title: string;
  /**
   * Goes by position with `ticked`: both need the same length and order.
   */
  things: readonly string[];
  ticked: boolean[];
  update(): void;
}

/**
 * Used by both dialogs. Without equipment the whole group is left out instead of showing an empty
 * frame. The position can serve as key because the list doesn't change while the dialog is open.
 */
function Material({ title, things, ticked, update }: MaterialProps) {
  if (ticked.length === 0) return null;
  return (
    <fieldset class="c12 goes-along">
      <legend class="label">{title}</legend>
      <div>
        {ticked.map((isTicked, i) => (
          <Check
            key={i}
            checked={isTicked}
            onChange={(checked) => {
              // This is the array of the draft itself, so the tick is in the draft at once and is
              // found there on saving.
              ticked[i] = checked;
              update();
            }}
          >
            {things[i]}
          </Check>
        ))}
      </div>
    </fieldset>
  );
}

// ---- Return ----

interface ReturnDraft {
  date: ISODate;
  place: string;
  /**
   * Starts from what `readingAtReturn` gives. With 12000 at departure, 11950 is refused and 12000
   * passes. A 0 counts as not given and isn't compared, and if the departure has no reading, it
   * counts as 0 and any higher one passes.
   */
  meter: number;
  condition: string;
  /** What has come back of the material. */
  ticked: boolean[];
  damage: string;
  isOutOfService: boolean;
}

/**
 * Opens the dialog for the return. It needs the record of the departure, which supplies the
 * material to tick off and the lowest meter reading, so a booking without one is ignored.
 */
export function giveBack(vehicle: Vehicle, booking: Booking): void {
  const { out } = booking;
  if (!mayChange() || !out) return;
  recordDialog<ReturnDraft, Booking>({
    icon: "key",
    title: `${t("Rückgabe erfassen")} · ${vehicle.name}`,
    draft: {
      date: todayISO(),
      place: vehicle.home ?? "",
      meter: handover.readingAtReturn(vehicle, booking),
      condition: "",
      ticked: out.material.map(() => true),
      damage: "",
      isOutOfService: false,
    },
    Form: (props) => <ReturnForm {...props} vehicle={vehicle} material={out.material} />,
    check: ({ meter }) => ({
      meter:
        meter && meter < Number(out.meter)
          ? t("Der Zählerstand ist kleiner als bei der Abfahrt.")
          : "",
    }),
    ok: t("Rückgabe speichern"),
    store: (entered) =>
      write(vehicle.id, (vehicle) => {
        // As at the departure, the booking is fetched from the vehicle being written; if it is
        // gone, nothing is changed.
        const now = byId(vehicle.bookings, booking.id);
        if (!now) return undefined;
        // Brought back already from elsewhere while the dialog was open; a second return is
        // refused.
        if (!isOut(now)) throw new Failure("vehicle:moved");
        const { date, place, meter, condition, ticked, damage, isOutOfService } = entered;
        // The ticks mark what is back, so `missing` takes the others: with box and rope given out
        // and only the box ticked, the rope is missing. Everything starts ticked, so leaving the
        // list alone means nothing is missing.
        const back = {
          date: date || todayISO(),
          place: place.trim(),
          meter: meter || ("" as const),
          condition: condition.trim(),
          damage: damage.trim(),
          missing: out.material.filter((_, i) => !ticked[i]),
        };
        // The function of the same name in the core, which enters the return. Being out of service
        // concerns the vehicle and not this return, so it is passed beside `back` and not in it.
        handover.giveBack(vehicle, now, back, { isOutOfService, by: userName() });
        return now;
      }),
    saved: t("Rückgabe erfasst."),
  });
}

type ReturnProps = FormProps<ReturnDraft> & { vehicle: Vehicle; material: readonly string[] };

/**
 * Without a meter the reading isn't asked, and the draft keeps the one it started with.
 */
function ReturnForm({ draft, bind, faults, update, vehicle, material }: ReturnProps) {
  return (
    <div class="grid">
      <Field cls="c3" label={t("Rückgabedatum")}>
        <DateInput {...bind("date")} />
      </Field>
      <Field cls="c6" label={t("Rückgabeort")}>
        <TextInput {...bind("place")} />
      </Field>
      {hasMeter(vehicle) && (
        <Field cls="c3" label={meterLabel(vehicle)} error={faults.meter}>
          <WithUnit unit={meterUnit(vehicle)}>
            <NumberInput {...bind("meter")} blank={0} />
          </WithUnit>
        </Field>
      )}
      <Field cls="c12" label={t("Zustand")}>
        <TextInput {...bind("condition")} />
      </Field>
      <Material
        title={t("Material zurück")}
        things={material}
        ticked={draft.ticked}
        update={update}
      />
      <Field cls="c12" label={t("Schäden oder fehlendes Material")}>
        <GrowArea {...bind("damage")} rows={2} />
      </Field>
      <div class="c12">
        <Check
          checked={draft.isOutOfService}
          onChange={(checked) => {
            draft.isOutOfService = checked;
            update();
          }}
        >
          {t("Fahrzeug ausser Betrieb setzen")}
        </Check>
      </div>
    </div>
  );
}
