// Planning who gets the vehicle: reserved, sent to a site or lent.

import { storeIn } from "../../../core/base/changes.ts";
import { BOOK, type Booking, type BookingKind, newBooking } from "../../../core/fleet/booking.ts";
import { log, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { bookingInfo, overlaps, permCheck } from "../../../core/fleet/warnings.ts";
import { address } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { siteOf } from "../../sites/records.ts";
import { DateInput, Field, Note, Select, TextInput } from "../../ui/index.tsx";
import { permittedChoices, siteChoices, staffChoices, towingChoices } from "../choices.ts";
import { BOOK_ICONS } from "../marks.tsx";
import { mayChange, userName, vehicleOf, write } from "../records.ts";

/** What is asked for, by the kind of booking and of vehicle. */
function asked(vehicle: Vehicle, kind: BookingKind) {
  // The one table behind the form, the warnings and tidy: what isn't asked here is neither shown
  // nor checked, and is blanked before storing. Lending a trailer ("ausleihe", "anhaenger") asks
  // for place, borrower and towing vehicle; reserving a "lkw" asks for site, team, driver and
  // operator. A new field must be entered here and in tidy.
  return {
    site: kind !== "ausleihe",
    team: kind === "reservierung",
    place: kind !== "reservierung",
    borrower: kind === "ausleihe",
    driver: vehicle.kind !== "anhaenger",
    operator: vehicle.kind === "maschine" || vehicle.kind === "lkw",
    tow: vehicle.kind === "anhaenger",
  };
}

/**
 * Without planned this makes a new booking, with it the given one is edited. The values of planned
 * are spread last and win over the defaults, which fill only fields it lacks. Whoever may not
 * change anything gets no dialog and no message.
 */
export function booking(vehicle: Vehicle, kind: BookingKind, planned?: Booking): void {
  if (!mayChange()) return;
  recordDialog<Booking>({
    icon: BOOK_ICONS[kind],
    title: `${t(BOOK[kind])} · ${vehicle.name}`,
    record: planned,
    draft: { ...newBooking(kind), ...planned },
    // Looked up again at each render, so the warnings compare with the bookings the vehicle has
    // now and not with those from the time of opening. If the vehicle is no longer found, the one
    // passed in serves.
    Form: (props) => <Form {...props} vehicle={vehicleOf(vehicle.id) ?? vehicle} />,
    tidy: (draft) => tidy(vehicle, draft),
    check,
    // The inner vehicle is the one that write hands over, and it hides the outer one on purpose:
    // bookings and log entry must go into the same record.
    store: (entered, opened) =>
      write(vehicle.id, (vehicle) => {
        // When storeIn returns nothing, no event is logged and the empty result is passed on. The
        // log names the kind for a new booking, and "Einsatz geändert" for one that was opened.
        const stored = storeIn(vehicle.bookings, entered, opened);
        const event = opened ? t("Einsatz geändert") : t(BOOK[kind]);
        if (stored) log(vehicle, userName(), event, bookingInfo(firm(), stored));
        return stored;
      }),
    saved: t("Gespeichert."),
  });
}

/**
 * Clears what the kind of booking or vehicle doesn't ask for, so that a leftover value can't be
 * stored unseen. The borrower is an empty object unless the vehicle is lent, hence the defaults
 * for its three texts: trim would fail on undefined.
 */
function tidy(vehicle: Vehicle, draft: Booking): Booking {
  const has = asked(vehicle, draft.kind);
  const { name = "", company = "", contact = "" } = draft.borrower;
  const text = (isAsked: boolean, value = "") => (isAsked ? value.trim() : "");
  // An id that siteOf doesn't find gives no site, and the booking is then stored with an empty
  // siteId.
  const site = has.site ? siteOf(draft.siteId) : undefined;
  // A typed location wins, then comes the address of the site, then nothing. A reservation has no
  // field for the place, so its location is the address of its site, whatever the draft held.
  return {
    ...draft,
    siteId: site?.id ?? "",
    driverId: text(has.driver, draft.driverId),
    operatorId: text(has.operator, draft.operatorId),
    towId: text(has.tow, draft.towId),
    team: text(has.team, draft.team),
    location: text(has.place, draft.location) || (site ? address(site) : ""),
    borrower: has.borrower
      ? { name: name.trim(), company: company.trim(), contact: contact.trim() }
      : {},
  };
}

/**
 * An empty text means no fault. The end may be missing or fall on the first day; only an earlier
 * one is refused. The dates are compared as text, which is right as long as the year comes first:
 * "2030-03-09" is before "2030-03-10". A loan needs a person from the staff or an external name; a
 * company alone isn't enough.
 */
function check({ kind, from, to, empId, borrower }: Booking) {
  const isForNobody = kind === "ausleihe" && !empId && !borrower.name;
  return {
    from: from ? "" : t("Bitte das Datum angeben."),
    to: from && to && to < from ? t("Das Ende liegt vor dem Beginn.") : "",
    empId: isForNobody ? t("Bitte die ausleihende Person angeben.") : "",
  };
}

type Props = FormProps<Booking> & { vehicle: Vehicle };

/**
 * Borrower, Crew and Warnings get the same props and so work on the same draft. What the form
 * shows follows from asked, which is evaluated anew at each render.
 */
function Form(props: Props) {
  const { draft, bind, faults, update, vehicle } = props;
  const { kind, siteId, location } = draft;
  const has = asked(vehicle, kind);
  // The location is emptied only while it still equals the address of the former site; a text
  // typed by hand stays. If the location holds the address of site A and B is chosen, it becomes
  // empty, and tidy then fills in the address of B.
  const chooseSite = (id: string) => {
    const before = siteOf(siteId);
    // The place of the site that was chosen before is not that of the next one.
    if (before && location === address(before)) draft.location = "";
    draft.siteId = id;
    update();
  };
  return (
    <div class="grid">
      <Field cls="c3" label={kind === "zuteilung" ? t("Abfahrt") : t("Von")} error={faults.from}>
        <DateInput {...bind("from")} />
      </Field>
      <Field
        cls="c3"
        label={kind === "reservierung" ? t("Bis") : t("Rückgabe geplant")}
        error={faults.to}
      >
        <DateInput {...bind("to")} />
      </Field>
      {has.site && (
        <Field cls="c6" label={t("Baustelle")}>
          <Select value={siteId} choices={siteChoices(siteId)} onChange={chooseSite} />
        </Field>
      )}
      <Field
        cls="c6"
        label={kind === "ausleihe" ? t("Intern ausgeliehen an") : t("Verantwortliche Person")}
        error={faults.empId}
      >
        <Select {...bind("empId")} choices={staffChoices(draft.empId)} />
      </Field>
      {has.team && (
        <Field cls="c6" label={t("Team")} hint={t("optional")}>
          <TextInput {...bind("team")} />
        </Field>
      )}
      {has.place && (
        <Field cls={has.borrower ? "c12" : "c6"} label={t("Standort")}>
          <TextInput {...bind("location")} placeholder={t("Adresse oder Ort")} />
        </Field>
      )}
      {has.borrower && <Borrower {...props} />}
      <Crew {...props} />
      <Warnings {...props} />
    </div>
  );
}

/**
 * A trailer gets only the towing vehicle; a "maschine" or "lkw" gets both driver and operator. The
 * id chosen so far goes to the functions that build the choices as well as to the field.
 */
function Crew({ draft, bind, vehicle }: Props) {
  const has = asked(vehicle, draft.kind);
  // The ids may be missing in a booking, but the fields are typed for plain strings. An empty one
  // stands for no choice.
  const { driverId = "", operatorId = "", towId = "" } = draft;
  return (
    <>
      {has.driver && (
        <Field cls="c6" label={t("Am Steuer")}>
          <Select<string>
            {...bind("driverId")}
            value={driverId}
            choices={permittedChoices(vehicle, "drive", driverId)}
          />
        </Field>
      )}
      {has.operator && (
        <Field cls="c6" label={t("Bedienung")}>
          <Select<string>
            {...bind("operatorId")}
            value={operatorId}
            choices={permittedChoices(vehicle, "operate", operatorId)}
          />
        </Field>
      )}
      {has.tow && (
        <Field cls="c6" label={t("Zugfahrzeug")}>
          <Select<string>
            {...bind("towId")}
            value={towId}
            choices={towingChoices(vehicle, towId)}
          />
        </Field>
      )}
    </>
  );
}

/**
 * The keys are the fields of the borrower in the booking, and their order is that of the inputs.
 */
const BORROWER = {
  name: "Vollständiger Name",
  company: "Unternehmen",
  contact: "Kontakt",
} as const;

/**
 * These texts lie one level below the draft, so the inputs read and write them directly instead of
 * going through bind.
 */
function Borrower({ draft: { borrower }, update }: Props) {
  return (
    <fieldset class="c12 grid borrower">
      <legend class="label">
        {t("Externe Ausleihe")} <span class="hint">{t("optional")}</span>
      </legend>
      {(Object.keys(BORROWER) as (keyof typeof BORROWER)[]).map((name) => (
        <Field key={name} cls="c4" label={t(BORROWER[name])}>
          <TextInput
            value={borrower[name]}
            onChange={(text) => {
              borrower[name] = text;
              update();
            }}
          />
        </Field>
      ))}
    </fieldset>
  );
}

/** They follow every change, and never keep anybody from saving. */
function Warnings({ draft, vehicle }: Props) {
  const { from, to, driverId, operatorId, kind } = draft;
  const has = asked(vehicle, kind);
  // Permits are checked for the last day of the booking, since one that is valid at departure may
  // run out before the return. Without an end the first day counts: from the 3rd to the 10th gives
  // the 10th, an open end gives the 3rd.
  const end = to || from;
  // The draft can still hold an id for a role that isn't asked. It is cleared only by tidy, so the
  // role is tested here as well, or the warning would concern a field nobody sees.
  const texts = [
    ...overlaps(firm(), vehicle, draft).map((x) => t("Überschneidung: {x}", { x })),
    ...(has.driver ? permCheck(firm(), vehicle, driverId, "drive", end) : []),
    ...(has.operator ? permCheck(firm(), vehicle, operatorId, "operate", end) : []),
  ];
  if (texts.length === 0) return null;
  return (
    <Note kind="warn" cls="c12">
      <ul>
        {texts.map((text) => (
          <li key={text}>{text}</li>
        ))}
      </ul>
    </Note>
  );
}
