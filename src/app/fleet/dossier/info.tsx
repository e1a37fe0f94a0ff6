// What the papers of a vehicle say, and what is on board. The fields store at once what is typed.

import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { fmtDate } from "../../../core/base/dates.ts";
import * as region from "../../../core/base/region.ts";
import {
  type Figure,
  FUEL,
  hasMeter,
  meterUnit,
  type Vehicle,
  vignetteDue,
} from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { StoredText } from "../../staff/fields.tsx";
import { Button, DateInput, Field, Icon, NumberInput, Select } from "../../ui/index.tsx";
import { joins } from "../joins.ts";
import { manage, mayManage } from "../records.ts";
import type { TabProps } from "./index.tsx";

/** The parts of the record that older vehicles may lack. */
type Part = "meter" | "fuel" | "weight" | "vignette";
/**
 * NonNullable takes away the undefined of a part that may be missing, so a section hands setIn an
 * object of fields and never undefined.
 */
type PartOf<Name extends Part> = NonNullable<Vehicle[Name]>;

/**
 * Only the id is taken from the vehicle that was rendered; the change is made on the vehicle that
 * manage hands to the callback. Object.assign overwrites just the named fields, so { brand }
 * leaves the model as it is. It is shallow: a nested part given here would be replaced whole,
 * which is why parts go through setIn.
 */
const set = ({ id }: Vehicle, fields: Partial<Vehicle>) =>
  manage(id, (vehicle) => Object.assign(vehicle, fields));

/**
 * Changes some fields of one nested part and keeps the part's other fields. Fuel, Weight and
 * Vignette each wrap it in a store function with the name of their part fixed.
 */
const setIn = <Name extends Part>({ id }: Vehicle, part: Name, fields: PartOf<Name>) =>
  manage(id, (vehicle) => {
    // Spreading a missing part adds nothing, so the first entry creates it: no weight plus {
    // total: 3500 } gives { total: 3500 }, and a later { empty: 1800 } keeps the total. The merge
    // reads the vehicle inside the callback, so it doesn't write back neighbouring fields from an
    // older rendering.
    vehicle[part] = { ...vehicle[part], ...fields };
  });

/**
 * The disabled fieldset locks all the controls of the data card at once, so its sections don't ask
 * for the right themselves. OnBoard stands outside it and has to call mayManage on its own. The
 * kind picks the sections: a trailer has no fuel, a machine neither weight nor vignette, and the
 * vignette also needs the region CH.
 */
export function InfoTab({ vehicle }: TabProps) {
  const { kind } = vehicle;
  // Renamed with a capital because JSX takes a lower-case tag for an HTML element. The join may be
  // unset, in which case the rail starts with the equipment.
  const { contacts: Contacts } = joins;
  return (
    <div class="vehicle-info">
      <section class="card rail">
        {Contacts && canView("contacts") && <Contacts vehicle={vehicle} />}
        <OnBoard vehicle={vehicle} />
      </section>
      <fieldset class="card vehicle-data" disabled={!mayManage()}>
        <Identity vehicle={vehicle} />
        {kind !== "anhaenger" && <Fuel vehicle={vehicle} />}
        {kind !== "maschine" && <Weight vehicle={vehicle} />}
        {kind !== "maschine" && region.code() === "CH" && <Vignette vehicle={vehicle} />}
      </fieldset>
    </div>
  );
}

// ---- Fields ----

interface TextProps {
  label: string;
  value: string | undefined;
  /**
   * Receives the new text; the caller decides which field of the record it belongs to.
   */
  onStore(text: string): void;
  placeholder?: string;
  cls?: string;
}

/**
 * The label and the width go to the frame, while onStore and the placeholder pass through the rest
 * to StoredText. A new property of TextProps therefore reaches the input unless it is taken out
 * here.
 */
function TextField({ label, value, cls = "c3", ...rest }: TextProps) {
  return (
    <Field cls={cls} label={label}>
      <StoredText {...rest} value={value} />
    </Field>
  );
}

interface NumberProps {
  label: ComponentChildren;
  /**
   * An empty figure is either undefined, when it was never stored, or "", when it was cleared.
   */
  value: Figure | undefined;
  onStore(value: Figure): void;
}

/**
 * Translates between the record, where "" means no figure, and the number input, where 0 does.
 * Undefined and "" are both shown as 0, the blank value, and a 0 coming back is stored as "". So
 * 3500 is stored as 3500, but a real zero can't be told from an empty field.
 */
function FigureField({ label, value, onStore }: NumberProps) {
  return (
    <Field cls="c3" label={label}>
      <NumberInput blank={0} value={value || 0} onChange={(value) => onStore(value || "")} />
    </Field>
  );
}

// ---- Sections ----

function Identity({ vehicle }: TabProps) {
  // Seats, reading and reading date appear together, and only if hasMeter agrees. The reading and
  // its date lie in the meter part and go through setIn, so a new reading leaves the date and the
  // unit as they were. The other fields lie directly on the vehicle and go through set.
  const { brand, model, plate, internalNo, vin, firstReg, seats, meter, home } = vehicle;
  return (
    <div>
      <h2>{t("Identifikation")}</h2>
      <div class="grid">
        <TextField label={t("Marke")} value={brand} onStore={(brand) => set(vehicle, { brand })} />
        <TextField label={t("Modell")} value={model} onStore={(model) => set(vehicle, { model })} />
        <TextField
          label={t("Kontrollschild")}
          value={plate}
          onStore={(plate) => set(vehicle, { plate })}
        />
        <TextField
          label={t("Interne Nummer")}
          value={internalNo}
          onStore={(internalNo) => set(vehicle, { internalNo })}
        />
        <TextField
          cls="c6"
          label={t("Fahrgestellnummer")}
          value={vin}
          onStore={(vin) => set(vehicle, { vin })}
        />
        <Field cls="c3" label={t("Erste Inverkehrsetzung")}>
          <DateInput value={firstReg} onChange={(firstReg) => set(vehicle, { firstReg })} />
        </Field>
        {hasMeter(vehicle) && (
          <>
            <FigureField
              label={t("Sitzplätze")}
              value={seats}
              onStore={(seats) => set(vehicle, { seats })}
            />
            <FigureField
              label={meterUnit(vehicle) === "h" ? t("Betriebsstunden") : t("Kilometerstand")}
              value={meter.value}
              onStore={(value) => setIn(vehicle, "meter", { value })}
            />
            <Field cls="c3" label={t("Abgelesen am")}>
              <DateInput
                value={meter.date}
                onChange={(date) => setIn(vehicle, "meter", { date })}
              />
            </Field>
          </>
        )}
        <TextField
          cls="c6"
          label={t("Standort, wenn verfügbar")}
          placeholder={t("z. B. Werkhof")}
          value={home}
          onStore={(home) => set(vehicle, { home })}
        />
      </div>
    </div>
  );
}

/**
 * The chosen type steers the rest of the section. The same tank figure means kilowatt-hours for
 * "elektro" and litres otherwise. Electric and hybrid vehicles are asked for the plug, the others
 * for AdBlue; the value of the hidden field stays in the record, because store only merges the
 * field that changed.
 */
function Fuel({ vehicle }: TabProps) {
  // A vehicle without the fuel part is read as an empty one. The two selects need "" as their
  // default, so that the dash is chosen as long as nothing is stored.
  const { type = "", tank, plug, adblue = "", card } = vehicle.fuel ?? {};
  const store = (fields: PartOf<"fuel">) => setIn(vehicle, "fuel", fields);
  // Object.keys is typed as plain strings; the cast lets each key look up its label in FUEL. The
  // order of the keys there is the order of the choices.
  const types = Object.keys(FUEL) as (keyof typeof FUEL)[];
  return (
    <div>
      <h2>{t("Kraftstoff und Laden")}</h2>
      <div class="grid">
        <Field cls="c3" label={t("Kraftstoff- oder Ladeart")}>
          <Select<typeof type>
            value={type}
            choices={[["", "—"], ...types.map((type) => [type, t(FUEL[type])] as const)]}
            onChange={(type) => store({ type })}
          />
        </Field>
        <FigureField
          label={type === "elektro" ? t("Batterie (kWh)") : t("Tankinhalt (Liter)")}
          value={tank}
          onStore={(tank) => store({ tank })}
        />
        {type === "elektro" || type === "hybrid" ? (
          <TextField
            label={t("Steckertyp")}
            placeholder={t("z. B. {e}", { e: t("Typ 2, CCS") })}
            value={plug}
            onStore={(plug) => store({ plug })}
          />
        ) : (
          <Field cls="c3" label="AdBlue">
            <Select<typeof adblue>
              value={adblue}
              choices={[
                ["", "—"],
                ["ja", t("Ja")],
                ["nein", t("Nein")],
              ]}
              onChange={(adblue) => store({ adblue })}
            />
          </Field>
        )}
        <TextField
          label={t("Tank- oder Ladekarte")}
          placeholder={t("Nummer oder Anbieter")}
          value={card}
          onStore={(card) => store({ card })}
        />
      </div>
    </div>
  );
}

/**
 * Each pair is a field of the weight part and its German label, which is translated only when
 * drawn. "as const" keeps the names literal, so that they can index the part with type checking.
 */
const WEIGHTS = [
  ["empty", "Leergewicht (kg)"],
  ["total", "Zulässiges Gesamtgewicht (kg)"],
  ["payload", "Nutzlast (kg)"],
] as const;

/**
 * Figures for pulling a trailer; they are left out when the vehicle is itself a trailer.
 */
const TOWED = [
  ["braked", "Anhängelast gebremst (kg)"],
  ["unbraked", "Anhängelast ungebremst (kg)"],
  ["train", "Zulässiges Gesamtzugsgewicht (kg)"],
] as const;

function Weight({ vehicle }: TabProps) {
  const { weight = {}, kind } = vehicle;
  // Every field of this section goes through here, so entering one figure keeps the others.
  const store = (fields: PartOf<"weight">) => setIn(vehicle, "weight", fields);
  // Draws one input for each pair of a list. The name serves both to read and to write: for
  // "total" it shows weight.total, and typing 3500 calls store({ total: 3500 }). As in
  // FigureField, 0 stands for blank and is stored as "".
  const figures = (list: typeof WEIGHTS | typeof TOWED) =>
    list.map(([name, label]) => (
      <Value key={name} label={t(label)}>
        <NumberInput
          blank={0}
          value={weight[name] || 0}
          onChange={(value) => store({ [name]: value || "" })}
        />
      </Value>
    ));
  return (
    <div>
      <h2>{t("Gewicht und Anhängerbetrieb")}</h2>
      <p class="hint">{t("Nur ausfüllen, was in den Fahrzeugpapieren steht.")}</p>
      <div class="values">
        {figures(WEIGHTS)}
        {kind !== "anhaenger" && (
          <>
            <Value label={t("Anhängerkupplung")}>
              <StoredText
                placeholder={t("z. B. Kugelkopf, Maulkupplung")}
                value={weight.coupling}
                onStore={(coupling) => store({ coupling })}
              />
            </Value>
            {figures(TOWED)}
          </>
        )}
      </div>
    </div>
  );
}

/**
 * The label element encloses its control, which ties the two together without an id. It belongs to
 * the first control inside it, so give it one child control only.
 */
function Value({ label, children }: { label: string; children: ComponentChildren }) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the control is among the children
    <label class="value">
      <span class="label">{label}</span>
      {children}
    </label>
  );
}

function Vignette({ vehicle }: TabProps) {
  // These defaults are only shown, not stored: a vehicle without a vignette type displays "e"
  // until somebody picks a type.
  const { has = "", year = "", type = "e" } = vehicle.vignette ?? {};
  // Because this merges, changing the answer away from "ja" hides year and type but doesn't delete
  // them. When "ja" is chosen again, the old year is still there; only an empty year is filled
  // with the current one, as a string.
  const store = (fields: PartOf<"vignette">) => setIn(vehicle, "vignette", fields);
  // Calculated from the record on each rendering. With a date the hint says how long the vignette
  // is valid; without one it says how the overview will mark the vehicle.
  const due = vignetteDue(vehicle);
  return (
    <div>
      <h2>{t("Autobahnvignette")}</h2>
      <div class="grid">
        <Field cls="c3" label={t("Vignette")}>
          <Select<typeof has>
            value={has}
            choices={[
              ["", "—"],
              ["ja", t("Ja")],
              ["nein", t("Nein")],
              ["pruefen", t("Zu prüfen")],
            ]}
            onChange={(has) =>
              store(
                has === "ja" && !year ? { has, year: String(new Date().getFullYear()) } : { has },
              )
            }
          />
        </Field>
        {has === "ja" && (
          <>
            <Field cls="c3" label={t("Jahr")}>
              <StoredText
                inputMode="numeric"
                maxLength={4}
                value={year}
                onStore={(year) => store({ year })}
              />
            </Field>
            <Field cls="c3" label={t("Typ")}>
              <Select<typeof type>
                value={type}
                choices={[
                  ["e", t("E-Vignette")],
                  ["kleber", t("Klebevignette")],
                ]}
                onChange={(type) => store({ type })}
              />
            </Field>
          </>
        )}
        <p class="hint c12">
          {due
            ? t("Gültig bis {d} – Pelmor erinnert rechtzeitig.", { d: fmtDate(due) })
            : t("Ohne Vignette erscheint das Fahrzeug in der Übersicht mit „Ohne Vignette“.")}
        </p>
      </div>
    </div>
  );
}

// ---- On board ----

function OnBoard({ vehicle: { id, equipment } }: TabProps) {
  // The text lives only in this component until it is added; unlike the data fields, nothing is
  // stored while typing.
  const [typed, setTyped] = useState("");
  // Runs for the button and for Enter. Blank input does nothing, and " Warndreieck " is added as
  // "Warndreieck". Duplicates are allowed, so the same thing may stand in the list twice.
  const add = () => {
    const thing = typed.trim();
    if (!thing) return;
    manage(id, ({ equipment }) => equipment.push(thing));
    setTyped("");
  };
  return (
    <div class="rail-part">
      <div class="card-head">
        <h2>{t("Bordausrüstung")}</h2>
        {equipment.length > 0 && <span class="n">{equipment.length}</span>}
      </div>
      {equipment.length > 0 ? (
        <ul class="aboard">
          {equipment.map((thing, at) => (
            <li key={at}>
              {thing}
              {mayManage() && (
                <button
                  type="button"
                  class="row-menu"
                  title={t("Entfernen")}
                  aria-label={`${t("Entfernen")}: ${thing}`}
                  onClick={() =>
                    manage(id, ({ equipment }) => {
                      // Another computer may have taken something out meanwhile.
                      const now = equipment[at] === thing ? at : equipment.indexOf(thing);
                      // When the thing is already gone, indexOf gives -1, and splice(-1, 1) would
                      // remove the last entry instead. Example: "C" was drawn at 2 in A, B, C, and
                      // A has been removed since; position 2 is now empty, indexOf finds "C" at 1,
                      // and that one goes.
                      if (now >= 0) equipment.splice(now, 1);
                    })
                  }
                >
                  <Icon name="x" cls="sm" />
                </button>
              )}
            </li>
          ))}
        </ul>
      ) : (
        <p class="hint none">
          {t(
            "Schlüssel, Tankkarte, Ladungssicherung, Werkzeuge … – wird bei Abfahrt und Rückgabe als Checkliste gezeigt.",
          )}
        </p>
      )}
      {mayManage() && (
        <div class="add-aboard">
          <input
            type="text"
            class="input input-sm"
            autocomplete="off"
            aria-label={t("Bordausrüstung")}
            placeholder={t("z. B. Zweitschlüssel, Spanngurte 4×, Warndreieck")}
            value={typed}
            onInput={({ currentTarget }) => setTyped(currentTarget.value)}
            onKeyDown={(event) => {
              // While an input method is composing, Enter confirms the characters and must not add
              // half a word.
              if (event.key === "Enter" && !event.isComposing) add();
            }}
          />
          <Button cls="btn-secondary btn-sm" onClick={add}>
            {t("Hinzufügen")}
          </Button>
        </div>
      )}
    </div>
  );
}
