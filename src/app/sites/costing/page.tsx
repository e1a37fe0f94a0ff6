// The calculator of one offer or invoice: way, vehicle, work, material, and what is left.

import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { cur, fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import { byId, clone, uid } from "../../../core/base/records.ts";
import { custName } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { Failure } from "../../../core/failures.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import {
  addTravel,
  compute,
  customerOf,
  defaults,
  estimate,
  type JobCosting,
  laborRate,
  takesTravel,
} from "../../../core/sites/costing.ts";
import { distance, mapsUrl } from "../../../core/sites/geo.ts";
import { address } from "../../../core/sites/site.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { flush, readOnly, save } from "../../data/session.ts";
import { Back, Gone } from "../../frame/back.tsx";
import { go, type ScreenProps } from "../../frame/router.tsx";
import { forget } from "../../sales/editor/work.ts";
import * as native from "../../sales/native.ts";
import {
  Button,
  Check,
  Field,
  focusUnread,
  Icon,
  IconButton,
  LateSelect,
  Money,
  NumberInput,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import { WithUnit } from "../fields.tsx";
import { Row } from "../figures.tsx";
import { office } from "../office.ts";
import "./costing.css";

const docOf = (id: string | undefined) => byId(firm().docs, id);

export function CostingPage({ params }: ScreenProps) {
  useChanges();
  const doc = docOf(params.id);
  if (!doc) {
    return <Gone icon="trend" title={t("Dokument nicht gefunden")} to="#/kosten" />;
  }
  // The key gives each document a Calculator of its own. Without it, going from one document to
  // the next would keep the first one's job in state, and saving would put it under the second
  // one's id.
  return <Calculator key={doc.id} doc={doc} />;
}

/**
 * The save button and takeTravel both store through here, so a read-only session is stopped in one
 * place; it returns without a message.
 */
function store(docId: string, job: JobCosting): void {
  if (readOnly()) return;
  // The copy cuts the stored record off from the job in state, whose rows of machines and extras
  // would otherwise be shared by both.
  firm().calcs[docId] = { ...clone(job), updatedAt: Date.now() };
  save();
}

interface Parts {
  job: JobCosting;
  change(changes: Partial<JobCosting>): void;
}

function Calculator({ doc }: { doc: Doc }) {
  const { customers, calcs, settings } = firm();
  const customer = customerOf(doc, customers);
  // Run once, when the Calculator is mounted. The stored calculation is cloned so that typing
  // doesn't touch it before it is saved. One that is stored from elsewhere later on doesn't
  // replace what is being edited here.
  const [job, setJob] = useState<JobCosting>(() =>
    clone(calcs[doc.id] ?? defaults(doc, settings, customer, laborRate(firm()))),
  );
  // Merges into the newest state instead of the job of this render, so two changes to different
  // fields in a row don't undo each other.
  const parts: Parts = { job, change: (changes) => setJob((old) => ({ ...old, ...changes })) };
  return (
    <div class="page costing">
      <div class="page-head">
        <Back to="#/kosten" />
        <div class="title">
          <h1>
            {t("Kalkulation")} {doc.number || t("Entwurf")}
          </h1>
          <p class="sub">{[custName(customer), doc.subject].filter(Boolean).join(" · ")}</p>
        </div>
        <div class="actions">
          <a class="btn btn-secondary" href={`#/dokument/${doc.id}`}>
            <Icon name="file" />
            {t("Dokument öffnen")}
          </a>
          <Button
            cls="btn-primary"
            icon="check"
            onClick={async ({ currentTarget }) => {
              // Text that can't be read stops the click before store is called; otherwise the
              // calculation would be stored without what the user sees in that field. The success
              // message waits until flush reports back.
              const page = currentTarget.closest(".page");
              if (page && focusUnread(page)) return;
              store(doc.id, job);
              if (await flush()) toast(t("Kalkulation gespeichert."));
            }}
          >
            {t("Kalkulation speichern")}
          </Button>
        </div>
      </div>
      <div class="cols">
        <div class="stack">
          <Way {...parts} customer={customer} />
          <Vehicle {...parts} />
          <Work {...parts} doc={doc} />
          <Others {...parts} doc={doc} />
        </div>
        <Result doc={doc} job={job} />
      </div>
    </div>
  );
}

// ---- Fields ----

function Card({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section class="card">
      <div class="card-head">
        <h2>{title}</h2>
      </div>
      <div class="card-body grid">{children}</div>
    </section>
  );
}

/**
 * The names of the numeric fields. A number maps to its own name and a string to never, which the
 * union drops: km stays, vehicleId goes. The -? keeps optional fields from bringing undefined into
 * the union.
 */
type NumberName = {
  [Name in keyof JobCosting]-?: JobCosting[Name] extends number | undefined ? Name : never;
}[keyof JobCosting];

interface NumProps extends Parts {
  name: NumberName;
  label: string;
  unit: string;
  /** Decimals that are shown; what is typed is kept in full. */
  most?: number;
  least?: number;
  isCount?: boolean;
  cls?: string;
}

/**
 * name picks the field of job that is both shown and changed. A distance typed by hand also clears
 * kmAuto, which lets Way tell it from the computed one; the other fields leave that flag alone.
 * What isn't used here goes on to NumberInput through look.
 */
function Num({ job, change, name, label, unit, cls = "c4", ...look }: NumProps) {
  return (
    <Field cls={cls} label={label}>
      <WithUnit unit={unit}>
        <NumberInput
          {...look}
          name={name}
          value={job[name]}
          onChange={(value) => change({ [name]: value, ...(name === "km" && { kmAuto: false }) })}
        />
      </WithUnit>
    </Field>
  );
}

// ---- The cards ----

function countryOf({ country }: Customer): string {
  // The home country is left out of the address in either spelling: "DE" and "Deutschland " give
  // "". The anchors matter, since "Niederlande" contains "de" and must be kept.
  return /^(de|deutschland)$/i.test(country.trim()) ? "" : tWord(country);
}

/**
 * The button for the automatic value is missing when there is no way, or when kmAuto is set and km
 * equals way.road. With an automatic km of 22 and a road that now comes to 24, it is offered, so
 * an outdated value can be renewed.
 */
function Way({ job, change, customer }: Parts & { customer: Customer | null | undefined }) {
  const { company, costs } = firm().settings;
  // Empty without a customer or a distance between the two postcodes; the hint then asks for the
  // kilometres to be typed. On this card, way.road gets into job by the button only.
  const way = customer && distance(company.zip, customer.zip, costs.roadFactor);
  // Without a customer this is empty, and the map link becomes a disabled button. The filter keeps
  // a dropped home country from leaving a comma behind.
  const target = customer
    ? [address(customer), countryOf(customer)].filter(Boolean).join(", ")
    : "";
  return (
    <Card title={t("Strecke")}>
      <div class="c12 way">
        <p>
          <small>{t("Start (Büro)")}</small>
          {office() || "—"}
        </p>
        <Icon name="arrowRight" />
        <p>
          <small>{t("Ziel (Kunde)")}</small>
          {target || "—"}
        </p>
      </div>
      <p class="c12 hint">
        {way
          ? t(
              "Automatisch berechnet aus den Postleitzahlen: ca. {r} km Straße (Luftlinie {a} km). Für den genauen Wert die Route in Google Maps prüfen und die Kilometer hier eintragen.",
              { r: way.road, a: fmtNum(way.air, 1) },
            )
          : t(
              "Für diese Adresse ist keine Postleitzahl bekannt – bitte die Kilometer selbst eintragen.",
            )}
      </p>
      <Num {...{ job, change }} name="km" label={t("Entfernung einfach")} unit="km" most={1} />
      <Num
        {...{ job, change }}
        name="trips"
        label={t("Anzahl Fahrten / Einsätze")}
        unit="×"
        isCount
      />
      <div class="c4 round-trip">
        <Check checked={job.roundTrip} onChange={(roundTrip) => change({ roundTrip })}>
          {t("Hin- und Rückfahrt")}
        </Check>
      </div>
      <div class="c12 actions">
        {target ? (
          <a
            class="btn btn-secondary btn-sm"
            href={mapsUrl(office(), target)}
            target="_blank"
            rel="noopener"
          >
            <Icon name="map" />
            {t("Route in Google Maps prüfen")}
          </a>
        ) : (
          <Button cls="btn-secondary btn-sm" icon="map" disabled>
            {t("Route in Google Maps prüfen")}
          </Button>
        )}
        {way && !(job.kmAuto && job.km === way.road) && (
          <Button cls="btn-ghost btn-sm" onClick={() => change({ km: way.road, kmAuto: true })}>
            {t("Automatischen Wert verwenden")}
          </Button>
        )}
      </div>
    </Card>
  );
}

function Vehicle(parts: Parts) {
  const { vehicles } = firm().settings.costs;
  const { job, change } = parts;
  // The job's vehicle may no longer be in the settings. Its id then gets a choice of its own, "—",
  // so that the select still has an entry for the present value.
  const isKnown = vehicles.some(({ id }) => id === job.vehicleId);
  // Picking a vehicle copies its consumption and wear into the job, over what was typed there.
  // compute gets only job and document, so later edits to the vehicle in the settings don't alter
  // this calculation.
  const choose = (vehicleId: string) => {
    const vehicle = byId(vehicles, vehicleId);
    // The "—" entry has no vehicle behind it; choosing it changes nothing.
    if (!vehicle) return;
    const { consumption, wear } = vehicle;
    change({ vehicleId, consumption, wear });
  };
  return (
    <Card title={t("Fahrzeug und Kraftstoff")}>
      <Field cls="c8" label={t("Fahrzeug")}>
        <LateSelect<string>
          value={job.vehicleId}
          choices={[
            ...(isKnown ? [] : [[job.vehicleId, "—"] as const]),
            ...vehicles.map(({ id, name }) => [id, name] as const),
          ]}
          onChange={choose}
        />
      </Field>
      <Num {...parts} name="consumption" label={t("Verbrauch")} unit="l/100 km" most={1} />
      <Num {...parts} name="fuelPrice" label={t("Dieselpreis")} unit={`${cur()}/l`} most={3} />
      <Num
        {...parts}
        name="wear"
        label={t("Verschleiß / Unterhalt")}
        unit={`${cur()}/km`}
        most={2}
        least={2}
      />
      <Num {...parts} name="speed" label={t("Ø Geschwindigkeit")} unit="km/h" most={0} />
      <Num {...parts} name="crew" label={t("Personen im Fahrzeug")} unit={t("Pers.")} isCount />
    </Card>
  );
}

function Work({ doc, ...parts }: Parts & { doc: Doc }) {
  const { costs } = firm().settings;
  // Feeds the hint only; on this card jobHours changes by typing alone. A billing rate of 0 is
  // shown as 45 in the text.
  const { stdHours, areaHours } = estimate(doc, costs);
  return (
    <Card title={t("Arbeitszeit vor Ort")}>
      <Num
        {...parts}
        cls="c6"
        name="jobHours"
        label={t("Arbeitsstunden (gesamt)")}
        unit={t("Std.")}
        most={2}
      />
      <Num
        {...parts}
        cls="c6"
        name="rate"
        label={t("Lohnkosten je Stunde")}
        unit={`${cur()}/${t("Std.")}`}
        most={2}
        least={2}
      />
      <p class="c12 hint">
        {t(
          "Vorschlag aus dem Dokument: {a} Std. aus Stundenpositionen + {b} Std. aus Leistungen nach Fläche/Menge (Umsatz ÷ {r} €/Std.). Lohnkosten je Stunde inkl. Arbeitgeberanteilen, aus Ihren Mitarbeitern berechnet.",
          {
            a: fmtNum(stdHours, 1),
            b: fmtNum(areaHours, 1),
            r: fmtNum(costs.billingRate || 45, 0),
          },
        )}
      </p>
    </Card>
  );
}

/** Rows have no ids; what can't be read in one of them must go with it. */
const keys = new WeakMap<object, string>();

/**
 * Gives a row its key on first sight and the same one afterwards. The WeakMap holds it beside the
 * row, so no key ends up in the stored calculation. An index would not do: after a deletion, the
 * next row would take over the removed one's inputs.
 */
function keyOf(row: object): string {
  const key = keys.get(row) ?? uid();
  keys.set(row, key);
  return key;
}

/** A list with one of its rows changed, or left out. */
function withRow<Row extends object>(
  rows: readonly Row[],
  row: Row,
  changes?: Partial<Row>,
): Row[] {
  // No changes means delete. Rows are told apart by identity, so two with the same name and
  // figures stay two, and row has to be one of the objects in rows to have an effect.
  if (!changes) return rows.filter((each) => each !== row);
  const changed = { ...row, ...changes };
  // The changed row is a new object. With a new key, Preact would build its inputs anew and the
  // one being typed in would lose focus, so the old key moves on.
  keys.set(changed, keyOf(row));
  return rows.map((each) => (each === row ? changed : each));
}

function Others({ doc, ...parts }: Parts & { doc: Doc }) {
  const { job, change } = parts;
  // Calculations may lack these lists; they count as empty, and the first row added writes the
  // list into job.
  const { machines = [], extras = [] } = job;
  const { costs } = firm().settings;
  const { materialNet } = estimate(doc, costs);
  return (
    <Card title={t("Maschinen, Material und Fremdkosten")}>
      <Num
        {...parts}
        name="materialCost"
        label={t("Materialeinkauf")}
        unit={cur()}
        most={2}
        least={2}
      />
      <p class="c8 hint beside">
        {t(
          "Vorschlag: {p} % vom Verkaufspreis der Material-Positionen ({v}). Tragen Sie den echten Einkaufspreis ein, wenn Sie ihn kennen.",
          { p: fmtNum(costs.materialPct, 0), v: fmtMoney(toCents(materialNet)) },
        )}
      </p>
      {machines.length + extras.length === 0 && (
        <p class="c12 hint">
          {t(
            "Noch keine Einträge. Zum Beispiel: eigener Minibagger (Diesel, Verschleiß), eingekaufte Pflanzen, Containermiete.",
          )}
        </p>
      )}
      <ul class="c12 cost-rows">
        {machines.map((machine) => {
          // One function edits and deletes: set({ hours: 3 }) swaps in a changed row, set() takes
          // this one out. The whole list goes to change, which replaces fields of job and doesn't
          // merge inside them.
          const set = (changes?: Partial<typeof machine>) =>
            change({ machines: withRow(machines, machine, changes) });
          return (
            <li key={keyOf(machine)}>
              <TextInput
                aria-label={t("Bezeichnung")}
                placeholder={t("z. B. Minibagger")}
                value={machine.name}
                onChange={(name) => set({ name })}
              />
              <WithUnit unit={t("Std.")}>
                <NumberInput
                  aria-label={t("Stunden")}
                  most={2}
                  value={machine.hours}
                  onChange={(hours) => set({ hours })}
                />
              </WithUnit>
              <WithUnit unit={`${cur()}/${t("Std.")}`}>
                <NumberInput
                  aria-label={t("Kosten")}
                  most={2}
                  least={2}
                  value={machine.rate}
                  onChange={(rate) => set({ rate })}
                />
              </WithUnit>
              <IconButton icon="trash" label={t("Löschen")} onClick={() => set()} />
            </li>
          );
        })}
        {extras.map((extra) => {
          // Same pattern on the other list, so a change here leaves machines as they are.
          const set = (changes?: Partial<typeof extra>) =>
            change({ extras: withRow(extras, extra, changes) });
          return (
            <li key={keyOf(extra)}>
              <TextInput
                cls="long"
                aria-label={t("Bezeichnung")}
                placeholder={t("z. B. Pflanzen Einkauf, Container")}
                value={extra.name}
                onChange={(name) => set({ name })}
              />
              <WithUnit unit={cur()}>
                <NumberInput
                  aria-label={t("Betrag")}
                  most={2}
                  least={2}
                  value={extra.amount}
                  onChange={(amount) => set({ amount })}
                />
              </WithUnit>
              <IconButton icon="trash" label={t("Löschen")} onClick={() => set()} />
            </li>
          );
        })}
      </ul>
      <div class="c12 actions">
        <Button
          cls="btn-secondary btn-sm"
          icon="plus"
          onClick={() => change({ machines: [...machines, { name: "", hours: 1, rate: 0 }] })}
        >
          {t("Maschine (Stunden × Kosten)")}
        </Button>
        <Button
          cls="btn-secondary btn-sm"
          icon="plus"
          onClick={() => change({ extras: [...extras, { name: "", amount: 0 }] })}
        >
          {t("Material / Fremdkosten (Betrag)")}
        </Button>
      </div>
    </Card>
  );
}

// ---- What is left ----

function Result({ doc, job }: { doc: Doc; job: JobCosting }) {
  // Works on the job being edited, saved or not, so the figures follow each change.
  const sum = compute(job, doc);
  const { revenue, result, margin } = sum;
  // Breaking even is no loss: exactly 0 shows as "Gewinn". The margin is left out when revenue is
  // 0, as there is nothing to take a share of.
  const isLoss = result < 0;
  // Rules the button and its tooltip only; takeTravel asks again when it is pressed.
  const mayTake = takesTravel(doc);
  return (
    <section class="card job-result">
      <div class="card-head">
        <h2>{t("Ergebnis")}</h2>
      </div>
      <div class="card-body">
        <dl class="calc">
          <Row label={t("Kilometer gesamt")}>{fmtNum(sum.kmTotal, 1)} km</Row>
          <Row label={t("Kraftstoff")}>{fmtNum(sum.liters, 1)} l</Row>
          <Row label={t("Fahrzeit gesamt")}>
            {fmtNum(sum.travelHours, 1)} {t("Std.")}
          </Row>
          <Row label={t("Kraftstoffkosten")} value={sum.fuel} />
          <Row label={t("Fahrzeugverschleiß")} value={sum.wear} />
          <Row
            label={t("Lohn für Fahrzeit")}
            more={`${fmtNum(sum.travelHours, 1)} × ${fmtNum(job.crew, 0)} ${t("Pers.")}`}
            value={sum.travelLabor}
          />
          <Row cls="strong" label={t("Fahrtkosten gesamt")} value={sum.travel} />
          <Row
            label={t("Arbeitslohn vor Ort")}
            more={`${fmtNum(job.jobHours, 1)} ${t("Std.")}`}
            value={sum.jobLabor}
          />
          {sum.material !== 0 && <Row label={t("Materialeinkauf")} value={sum.material} />}
          {sum.machines !== 0 && <Row label={t("Maschinen")} value={sum.machines} />}
          {sum.extras !== 0 && <Row label={t("Material / Fremdkosten")} value={sum.extras} />}
          <Row cls="strong" label={t("Kosten gesamt")} value={sum.total} />
          <Row label={t("Umsatz netto (Dokument)")} value={revenue} />
          <Row cls="result" label={isLoss ? t("Verlust") : t("Gewinn")}>
            <span class={isLoss ? "bad" : "good"}>
              <Money value={result} />
              {revenue !== 0 && ` · ${fmtNum(margin, 1, 1)} %`}
            </span>
          </Row>
        </dl>
        <Button
          cls="btn-secondary wide"
          disabled={!mayTake || sum.travel <= 0}
          title={mayTake ? undefined : t("Versendete Rechnungen können nicht geändert werden.")}
          adds
          onClick={() => takeTravel(doc.id, job)}
        >
          {t("Fahrtkosten ins Dokument übernehmen")}
        </Button>
        <p class="hint">{t("Je Fahrt: {v}", { v: fmtMoney(sum.perTrip) })}</p>
      </div>
    </section>
  );
}

/** The invoice may have been sent from another computer since the page was opened. */
function takeTravel(docId: string, job: JobCosting): boolean {
  // Comes before all else, so that no position is priced from a job that lacks what still stands
  // unread in a field.
  if (focusUnread(document)) return false;
  const doc = docOf(docId);
  // A document that is gone throws; one that no longer takes travel, or a read-only session, just
  // ends with false.
  if (!doc) throw new Failure("record:gone");
  if (readOnly() || !takesTravel(doc)) return false;
  // Data is changed from here on, so the checks have to stand above. The price is in currency
  // units: 48.5 becomes 4850 cents for the message.
  const { price } = addTravel(firm(), doc, job);
  forget(docId);
  // Keeps the calculation that the position was priced from, even if the user never presses save.
  // It comes after addTravel, so the save that store asks for follows the change to the document.
  store(docId, job);
  native.autoSave(doc);
  toast(t("Position „Anfahrt“ mit {p} je Fahrt hinzugefügt.", { p: fmtMoney(toCents(price)) }), {
    action: { label: t("Dokument öffnen"), fn: () => go(`/dokument/${docId}`) },
  });
  return true;
}
