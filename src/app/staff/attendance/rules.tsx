// What the firm asks of a stamp, whom it asks something else, and where firm and sites lie.

import { useRef } from "preact/hooks";
import { byId } from "../../../core/base/records.ts";
import { address, selectable } from "../../../core/sites/site.ts";
import {
  cfg,
  clampR,
  fmtDist,
  geoOf,
  osmUrl,
  ruleOf,
} from "../../../core/staff/attendance/index.ts";
import type { AttendanceSettings } from "../../../core/staff/attendance/rules.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { byName, isActive } from "../../../core/staff/month.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Badge, Button, Field, Icon, NumberInput, Select, Switch } from "../../ui/index.tsx";
import { bookFinished, store } from "./changes.ts";
import { editGeo } from "./position.tsx";
import { RuleChip, ruleText } from "./rule.tsx";
import { mayChange } from "./state.ts";

export function RulesTab() {
  return (
    <div class="stack">
      <div class="halves">
        <FirmRules />
        <Law />
      </div>
      <StaffRules />
      <Places />
    </div>
  );
}

/**
 * Takes just the settings that change, so each control below can pass its own field and nothing
 * else.
 */
function change(rules: AttendanceSettings): void {
  if (!mayChange()) return;
  const { settings } = firm();
  // Builds a new object from the old settings and the new ones: { radius: 300 } replaces the
  // radius and leaves the other fields as they were. It also works while the firm has no such
  // settings yet.
  settings.att = { ...settings.att, ...rules };
  // Runs when the automatic transfer is switched on, after the new setting is in place and before
  // saving. Switching it off, or changing another rule, does not start it.
  if (rules.autoHours) bookFinished();
  store();
}

function FirmRules() {
  // These are the values in force as cfg works them out, and two differ in name from what is
  // stored: auto is changed through autoHours, and free through zone, where "off" means free. The
  // radius field disappears while there is no zone check.
  const { on, gps, auto, free, radius } = cfg(firm());
  const disabled = !mayChange();
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Regeln")}</h2>
      </div>
      <div class="card-body">
        <Switch
          checked={on}
          disabled={disabled}
          hint={t(
            "Arbeitsbeginn, Material holen, Auf der Baustelle, In der Firma, Pause und Feierabend in Pelmor Team.",
          )}
          onChange={(on) => change({ on })}
        >
          {t("Stempeln mit dem Handy")}
        </Switch>
        <Switch
          checked={gps}
          disabled={disabled}
          hint={t(
            "Ohne Erlaubnis für den Standort lässt sich Pelmor Team nicht benutzen. Der Standort wird nur beim Tippen auf einen Status gelesen, nie im Hintergrund.",
          )}
          onChange={(gps) => change({ gps })}
        >
          {t("Standort ist Pflicht")}
        </Switch>
        <Switch
          checked={auto}
          disabled={disabled}
          hint={t(
            "Nach Feierabend kommen die gestempelten Zeiten von selbst in die Stunden der Mitarbeitenden (Mitarbeiter → Stunden), nach jeder Korrektur neu. Von Hand erfasste Stunden bleiben unverändert; ein Tag ohne Feierabend wartet und wird hier angezeigt.",
          )}
          onChange={(autoHours) => change({ autoHours })}
        >
          {t("Stunden automatisch übernehmen")}
        </Switch>
        <div class="grid zone">
          <Field label={t("Zonenprüfung für alle")} cls="c8">
            <Select<"on" | "off">
              value={free ? "off" : "on"}
              disabled={disabled}
              choices={[
                ["on", t("Mit Radius")],
                ["off", t("Ohne Zonenprüfung (Standort nur speichern)")],
              ]}
              onChange={(zone) => change({ zone })}
            />
          </Field>
          {!free && (
            <Field label={t("Radius (Meter)")} cls="c4">
              <RadiusInput
                value={radius}
                disabled={disabled}
                onChange={(radius) => change({ radius })}
              />
            </Field>
          )}
        </div>
        <p class="hint">
          {t(
            "Auf der Baustelle: nur im Radius dieser Baustelle. Arbeitsbeginn und Feierabend: im Radius der Firma oder einer eigenen Baustelle. Material holen und Pause: überall, der Standort wird gespeichert. Standorte ungenauer als ± 150 m werden abgelehnt.",
          )}{" "}
          {t(
            "Radius von 50 m bis 50 km; mehr als 1 km oder ohne Zonenprüfung wird bei jedem Stempel und in den Stunden vermerkt.",
          )}
        </p>
      </div>
    </section>
  );
}

/**
 * Lets the firm's rule and that of a single employee share one input. The label is needed where no
 * Field around it names the input.
 */
interface RadiusProps {
  value: number;
  disabled: boolean;
  onChange(radius: number): void;
  "aria-label"?: string;
}

/** Out of bounds it becomes the nearest that is allowed. Half a figure must not be a rule: it counts when it is left. */
function RadiusInput({ value, onChange, ...rest }: RadiusProps) {
  // Holds the number being typed; null means that nothing is waiting. As a ref it changes without
  // a redraw, and onChange is not called until the input is settled.
  const typed = useRef<number>(null);
  const settle = () => {
    const { current } = typed;
    // Emptied before reporting. Enter settles the input, and leaving the field afterwards settles
    // it again; the second time finds null and does not report the same radius twice.
    typed.current = null;
    if (current !== null) onChange(clampR(current));
  };
  // A number still being typed takes precedence over the stored one, so a redraw in between does
  // not wipe it out.
  return (
    <NumberInput
      {...rest}
      isCount
      value={typed.current ?? value}
      onChange={(metres) => {
        typed.current = metres;
      }}
      onBlur={settle}
      onKeyDown={({ key }) => key === "Enter" && settle()}
    />
  );
}

// ---- What the firm has to tell its staff ----

const LAW = [
  [
    "check",
    "Standort nur im Moment des Stempelns – keine Ortung im Hintergrund, keine Bewegungsprofile.",
  ],
  [
    "check",
    "Jede Person bestätigt auf dem Handy einmal die Information dazu (im Dossier unter „Handy“ sichtbar).",
  ],
  [
    "check",
    "Koordinaten werden nach 90 Tagen gelöscht; Zeiten und Prüfergebnis bleiben 2 Jahre (§ 16 ArbZG).",
  ],
  [
    "alert",
    "Die Firma muss die Mitarbeitenden vorher informieren und, wo es einen Betriebsrat gibt, ihn beteiligen (§ 87 Abs. 1 Nr. 6 BetrVG; § 26 BDSG, Art. 88 DSGVO). In der Schweiz: Art. 26 ArGV 3, Information der Mitarbeitenden.",
  ],
  [
    "alert",
    "Der Standort des Browsers kann mit speziellen Apps gefälscht werden. Pelmor lehnt ungenaue und alte Positionen ab und zeigt Auffälliges an – eine Garantie gegen Fälschung ist es nicht.",
  ],
] as const satisfies readonly (readonly ["check" | "alert", TextKey])[];

/**
 * The icon also decides the look: entries with "alert" are what the firm has to mind and are
 * marked as warnings.
 */
function Law() {
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Datenschutz und Recht")}</h2>
      </div>
      <ul class="card-body law">
        {LAW.map(([icon, text]) => (
          <li key={text} class={icon === "alert" ? "warn" : undefined}>
            <Icon name={icon} />
            {t(text)}
          </li>
        ))}
      </ul>
    </section>
  );
}

// ---- Those who begin far away ----

function StaffRules() {
  const data = firm();
  // Lists active people who have a phone or a rule of their own. The second condition keeps
  // somebody without a phone in the list as long as an own rule exists, so that it can still be
  // seen and taken back.
  const staff = data.employees
    .filter((person) => isActive(person) && (person.mobile?.id || ruleOf(data, person.id).own))
    .sort(byName);
  // With nobody to list, the whole card is left out, heading included.
  if (staff.length === 0) return null;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Regel pro Mitarbeiter")}</h2>
        <span class="dim small">
          {t(
            "Für Mitarbeitende, die weit weg von Baustelle oder Firma beginnen (z. B. Monteure, Fahrer).",
          )}
        </span>
      </div>
      <ul class="register">
        {staff.map((employee) => (
          <StaffRule key={employee.id} employee={employee} />
        ))}
      </ul>
    </section>
  );
}

function changeRule(id: string, rule: Employee["attRule"]): void {
  // Looked up by id in the current data, so the change goes to the stored employee and not to the
  // object a row was drawn with.
  const employee = byId(firm().employees, id);
  if (!employee || !mayChange()) return;
  // Without a rule the field is removed, not set to undefined; the employee then follows the firm
  // again, including its later changes.
  if (rule) employee.attRule = rule;
  else delete employee.attRule;
  // Set for a removed rule as well, since that changes the employee too.
  employee.updatedAt = Date.now();
  store();
}

function StaffRule({ employee }: { employee: Employee }) {
  const { id, attRule } = employee;
  // The firm's rule is needed beside the employee's: for the words in the first choice and as the
  // starting radius of an own rule.
  const ofFirm = cfg(firm());
  // own tells whether the employee has a rule apart from the firm's. The choice below needs it
  // together with free: without own it stands on "inherit", even if the firm itself has no zone
  // check.
  const { own, free, radius } = ruleOf(firm(), id);
  const disabled = !mayChange();
  // A new own radius starts from the one in the employee's rule or, if that is missing or 0, from
  // the firm's, brought within bounds by clampR. "free" stores no radius: with 800 m of his own
  // and 300 m for the firm, somebody set to free and then back to an own radius starts at 300 m.
  const choose = (mode: "inherit" | "radius" | "free") => {
    if (mode === "inherit") changeRule(id, undefined);
    else if (mode === "free") changeRule(id, { mode });
    else changeRule(id, { mode, radius: clampR(attRule?.radius || ofFirm.radius) });
  };
  // Put into the label of the first choice, so one sees what following the firm means at present
  // before choosing it.
  const zone = ofFirm.free ? t("ohne Zonenprüfung") : fmtDist(ofFirm.radius);
  return (
    <li>
      <div class="what">
        <b>{empName(employee)}</b> <RuleChip id={id} />
        <small>{ruleText(id)}</small>
      </div>
      {own && !free && (
        <RadiusInput
          value={radius}
          disabled={disabled}
          aria-label={`${empName(employee)}: ${t("Radius (Meter)")}`}
          onChange={(radius) => changeRule(id, { mode: "radius", radius })}
        />
      )}
      <Select
        aria-label={`${empName(employee)}: ${t("Zonenprüfung")}`}
        value={own ? (free ? "free" : "radius") : "inherit"}
        disabled={disabled}
        choices={[
          ["inherit", t("Wie Firma ({r})", { r: zone })],
          ["radius", t("Eigener Radius")],
          ["free", t("Ohne Zonenprüfung")],
        ]}
        onChange={choose}
      />
    </li>
  );
}

// ---- Positions ----

const SOURCES = { osm: "OpenStreetMap", manual: "von Hand", stempel: "aus Stempel" } as const;

/**
 * The firm comes first and is drawn without an id; the sites that selectable returns follow.
 */
function Places() {
  const { settings, sites } = firm();
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Standorte")}</h2>
        <span class="dim small">
          {t("Adresse suchen über OpenStreetMap oder Koordinaten / Google-Maps-Link einfügen")}
        </span>
      </div>
      <ul class="register">
        <PlaceLine place={settings.company} />
        {selectable(sites).map((site) => (
          <PlaceLine key={site.id} id={site.id} place={site} />
        ))}
      </ul>
    </section>
  );
}

interface PlaceProps {
  /** Of a site. */
  id?: string;
  /**
   * Put together from what geoOf and address accept, so the firm and a site both fit without a
   * common type of their own.
   */
  place: Parameters<typeof geoOf>[0] & Parameters<typeof address>[0] & { name: string };
}

/**
 * Without an id, editGeo falls back to its empty default and opens the dialog for the firm.
 */
function PlaceLine({ id, place }: PlaceProps) {
  const geo = geoOf(place);
  // A position whose source is not in SOURCES is simply called "festgelegt". The same word results
  // when there is no position, but the badge then says "fehlt" and does not use it.
  const source = geo && Object.hasOwn(SOURCES, geo.src) ? SOURCES[geo.src] : "festgelegt";
  return (
    <li>
      <div class="what">
        <b>{place.name || t("Firma")}</b>
        <small>{address(place) || t("Keine Adresse")}</small>
      </div>
      {geo && (
        <a href={osmUrl(geo)} target="_blank" rel="noopener">
          {t("Karte")}
        </a>
      )}
      <Badge tone={geo ? "green" : "red"}>{geo ? t(source) : t("fehlt")}</Badge>
      {mayChange() && (
        <Button cls="btn-secondary btn-sm" onClick={() => editGeo(id)}>
          {geo ? t("Ändern") : t("Festlegen")}
        </Button>
      )}
    </li>
  );
}
