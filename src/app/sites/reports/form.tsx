// The form of a report that nobody has signed yet.

import { useEffect, useLayoutEffect, useMemo, useRef } from "preact/hooks";
import { cur } from "../../../core/base/money.ts";
import { byId, uid } from "../../../core/base/records.ts";
import { inLang, UNITS } from "../../../core/data/index.ts";
import { asPrinted } from "../../../core/documents/doc.ts";
import type { ReportLine, WorkReport } from "../../../core/sites/report.ts";
import { billingRate, designation, importHours } from "../../../core/sites/reporting.ts";
import { empName } from "../../../core/staff/employee.ts";
import { T, t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { tUnit } from "../../base/words.ts";
import { langOf } from "../../sales/output/index.ts";
import {
  Button,
  Check,
  DateInput,
  Field,
  GrowArea,
  Icon,
  IconButton,
  LateSelect,
  NumberInput,
  PlainSelect,
  TextInput,
  TimeInput,
  toast,
} from "../../ui/index.tsx";
import { CustomerSelect, siteOptions, staff, WithUnit } from "../fields.tsx";
import { siteOf } from "../records.ts";
import { edit } from "./records.ts";
import { fillWeather, loadWeather } from "./weather.ts";

/**
 * Draws the fields of one report and writes each change straight to the record through edit, found
 * by its id. Date and site go through move because the weather hangs on them; the other fields use
 * set.
 */
export function Form({ report }: { report: WorkReport }) {
  const { id, siteId } = report;
  // Merges the given fields into the current record in place, so fields that are not named keep
  // their values.
  const set = (fields: Partial<WorkReport>) => {
    edit(id, (current) => Object.assign(current, fields));
  };
  /** The weather belongs to a day and a place, as long as nobody wrote his own. */
  const move = (fields: Partial<WorkReport>) => {
    // Loaded weather is emptied in the same edit that changes the day or site, so the old day's
    // text never stands beside the new date. Typing in the weather field sets weatherAuto to
    // false, and from then on that text survives a move.
    set(report.weatherAuto ? { ...fields, weather: "" } : fields);
    // Has to come after set, because it gets only the id and so depends on the day and site
    // already being in the record. It is not awaited, so the form stays usable meanwhile.
    void fillWeather(id);
  };
  // Runs once the form is drawn, and again if the same form is handed another report.
  useEffect(() => void fillWeather(id), [id]);

  return (
    <>
      <section class="sec">
        <div class="sec-head">
          <h2>
            <T k="Bericht" />
          </h2>
        </div>
        <div class="grid">
          <Field label={t("Datum")} cls="c3">
            <DateInput
              value={report.date}
              onChange={(date) => date && date !== report.date && move({ date })}
            />
          </Field>
          <Field label={t("Baustelle")} cls="c9">
            <LateSelect
              value={siteId}
              choices={siteOptions(siteId)}
              onChange={(siteId) => {
                // The siteId of this handler is the newly chosen one and hides the report's own
                // from above.
                const customerId = siteOf(siteId)?.customerId;
                // A site with a customer brings him along. Without one, the spread adds no key and
                // the customer chosen before stays, where an undefined value would overwrite him.
                move({ siteId, ...(customerId && { customerId }) });
              }}
            />
          </Field>
          <Field label={t("Kunde")} cls="c6">
            <CustomerSelect
              value={report.customerId}
              onChange={(customerId) => set({ customerId })}
            />
          </Field>
          <Field label={t("Beginn")} cls="c3">
            <TimeInput value={report.from} onChange={(from) => set({ from })} />
          </Field>
          <Field label={t("Ende")} cls="c3">
            <TimeInput value={report.to} onChange={(to) => set({ to })} />
          </Field>
          <Field label={t("Ausgeführte Arbeiten")} cls="c12">
            <GrowArea
              rows={2}
              value={report.work}
              placeholder={t(
                "Was wurde gemacht? z. B. Wand verlängert, 2 Revisionsöffnungen hergestellt",
              )}
              onChange={(work) => set({ work })}
            />
          </Field>
          <div class="field c12">
            <label class="label" for="report-weather">
              <span>{t("Wetter")}</span>
              <span class="hint">{t("erscheint auf dem Bericht")}</span>
            </label>
            <span class="with-button">
              <TextInput
                id="report-weather"
                value={report.weather}
                placeholder={t("z. B. Regen, 6 bis 9 °C, 4 mm Niederschlag")}
                onChange={(weather) => set({ weather, weatherAuto: false })}
              />
              <Button
                icon="cloudSun"
                title={t(
                  "Tageswetter des Deutschen Wetterdienstes am Ort der Baustelle (sonst am Firmensitz)",
                )}
                onClick={() => loadWeather(id)}
              >
                {t("Wetter laden")}
              </Button>
            </span>
          </div>
        </div>
      </section>
      <Lines report={report} />
      <section class="sec">
        <Field label={t("Bemerkungen")} hint={t("erscheinen auf dem Bericht")}>
          <GrowArea rows={2} value={report.notes} onChange={(notes) => set({ notes })} />
        </Field>
        <Check checked={report.prices} onChange={(prices) => set({ prices })}>
          {t("Preise auf dem Bericht zeigen")}
        </Check>
      </section>
    </>
  );
}

// ---- Hours and material ----

const SERVICES = "report-services";

/** The usual ones of a report first. */
const LINE_UNITS = [
  ...new Set(["Std", "Stk", "m²", "m", "lfm", "m³", "kg", "t", "l", "pauschal", ...UNITS]),
];

/**
 * Shows the lines of the report and adds new ones. The name suggestions are one datalist shared by
 * the rows, which refer to it by the id in SERVICES.
 */
function Lines({ report }: { report: WorkReport }) {
  const { id, siteId, lines } = report;
  // The memo below watches the length as well as the array, because a service pushed into the same
  // array would not change the reference.
  const { catalog } = firm();
  // The language of the report, not of the screen. The function service looks names up in the same
  // language, so a picked suggestion is found again.
  const lang = langOf(report);
  // Drawn once, not at every key.
  const services = useMemo(
    () => (
      <datalist id={SERVICES}>
        {[...new Set(catalog.map((service) => inLang(service, lang).name))].map((name) => (
          <option key={name} value={name} />
        ))}
      </datalist>
    ),
    [catalog, catalog.length, lang],
  );
  // Worked out here once and passed down, so the rows share one list of choices.
  const people = crew(report);
  // Id of the line added last in this form. A ref is enough, as the value is only read while
  // drawing and needs no drawing of its own.
  const added = useRef("");
  const add = (fields: Omit<ReportLine, "id" | "desc">) => {
    // Set before the edit, so that whatever the edit redraws already finds the new line marked as
    // new.
    added.current = uid();
    // The id and the empty desc are given here; the type of fields leaves both out, so no caller
    // can bring its own.
    edit(id, ({ lines }) => lines.push({ id: added.current, desc: "", ...fields }));
  };
  return (
    <section class="sec">
      <div class="sec-head">
        <h2>
          <T k="Arbeitszeit und Material" />
        </h2>
        {siteId && (
          <Button
            cls="btn-ghost btn-sm end"
            icon="clock"
            title={t("Stunden dieser Baustelle an diesem Tag")}
            onClick={() => takeHours(id)}
          >
            {t("Stunden aus der Zeiterfassung")}
          </Button>
        )}
      </div>
      {lines.length > 0 && (
        <>
          <div class="report-head" aria-hidden="true">
            <span />
            <span>{t("Mitarbeiter")}</span>
            <span>{t("Bezeichnung")}</span>
            <span class="num">{t("Menge")}</span>
            <span>{t("Einheit")}</span>
            <span class="num">{t("Preis netto")}</span>
            <span />
          </div>
          <ul class="block report-lines">
            {lines.map((line) => (
              <Line
                key={line.id}
                report={report}
                line={line}
                people={people}
                isNew={line.id === added.current}
              />
            ))}
          </ul>
          {services}
        </>
      )}
      <div class="actions after-lines">
        <Button
          cls="btn-secondary btn-sm"
          icon="plus"
          onClick={() => {
            // No job is passed because nobody is chosen yet. Once an employee is picked, worker
            // may replace this name with the one for his job.
            const name = designation(firm(), report);
            const price = billingRate(firm());
            // Work starts at quantity 0 and the firm's billing rate, to be filled in; material
            // starts at quantity 1 and price 0.
            add({ kind: "arbeit", empId: "", name, qty: 0, unit: "Std", price });
          }}
        >
          {t("Arbeitszeit")}
        </Button>
        <Button
          cls="btn-secondary btn-sm"
          icon="plus"
          onClick={() =>
            add({ kind: "material", empId: "", name: "", qty: 1, unit: "Stk", price: 0 })
          }
        >
          {t("Material")}
        </Button>
      </div>
      <p class="hint">
        {t(
          "Preise werden nur für die Rechnung gebraucht; auf dem Bericht stehen sie nur, wenn Sie es unten einschalten. Stundensatz aus Einstellungen → Fahrzeuge & Kosten (Verrechnungssatz).",
        )}
      </p>
    </section>
  );
}

/**
 * Takes over the recorded hours for the report's site and day and says how many people they came
 * from.
 */
function takeHours(id: string): void {
  let people = 0;
  // The count leaves the callback through the outer variable, so edit has to run the callback
  // before it returns. If it does not run at all, people stays 0 and the message below says there
  // are no hours.
  edit(id, (current) => {
    people = importHours(firm(), current);
  });
  if (people === 0) {
    toast(t("Für diese Baustelle und diesen Tag sind keine Stunden erfasst."), { kind: "info" });
    return;
  }
  toast(
    tn(
      people,
      "Stunden von {n} Mitarbeiter übernommen.",
      "Stunden von {n} Mitarbeitern übernommen.",
    ),
  );
}

/**
 * The type of people follows crew, so a change to what crew returns shows up here by itself.
 */
interface LineProps {
  report: WorkReport;
  line: ReportLine;
  people: ReturnType<typeof crew>;
  isNew: boolean;
}

/**
 * One row of the list, for work or material. Its changes look the line up again by report id and
 * line id instead of writing to the line it was drawn with.
 */
function Line({ report, line, people, isNew }: LineProps) {
  const row = useRef<HTMLLIElement>(null);
  // Whoever adds a line goes on writing in it.
  useLayoutEffect(() => {
    // The first cell in the row gets the focus: the employee select for work, the name for
    // material. The empty dependency list makes this happen only when the row is first mounted, so
    // later edits don't pull the focus back.
    if (isNew) row.current?.querySelector<HTMLElement>(".cell")?.focus();
  }, []);
  const { id: reportId } = report;
  const isWork = line.kind === "arbeit";
  const set = (fields: Partial<ReportLine>) => {
    // If the line is gone by now, the fields land in a throwaway object and the report stays as it
    // is.
    edit(reportId, ({ lines }) => Object.assign(byId(lines, line.id) ?? {}, fields));
  };
  // A unit that came with a catalog service may not be in the list. It is then put in front, so
  // the select can show the line's own value instead of having no matching choice.
  const units = LINE_UNITS.includes(line.unit) ? LINE_UNITS : [line.unit, ...LINE_UNITS];
  const kind = isWork ? t("Arbeitszeit") : t("Material");
  return (
    <li class={line.kind} ref={row}>
      <span class="what" title={kind}>
        <Icon name={isWork ? "clock" : "package"} />
        <span class="sr">{kind}</span>
      </span>
      {isWork && (
        <PlainSelect
          cls="cell sel"
          aria-label={t("Mitarbeiter")}
          value={line.empId ?? ""}
          choices={people}
          onChange={(empId) => set(worker(report, line, empId))}
        />
      )}
      <TextInput
        cls="cell name"
        aria-label={t("Bezeichnung")}
        {...{ list: SERVICES }}
        value={line.name}
        title={[line.name, line.desc].filter(Boolean).join(" – ")}
        placeholder={
          isWork ? t("z. B. Arbeitszeit Fliesenleger") : t("Material oder Leistung aus dem Katalog")
        }
        onChange={(name) => set({ name })}
        onChangeCapture={({ currentTarget }) => set(service(report, line, currentTarget.value))}
      />
      <NumberInput
        cls="cell"
        aria-label={t("Menge")}
        value={line.qty}
        blank={0}
        most={4}
        placeholder="0"
        onChange={(qty) => set(asPrinted({ qty }))}
      />
      <PlainSelect
        cls="cell sel"
        aria-label={t("Einheit")}
        value={line.unit}
        choices={units.map((unit) => [unit, tUnit(unit)])}
        onChange={(unit) => set({ unit })}
      />
      <WithUnit unit={cur()}>
        <NumberInput
          cls="cell"
          aria-label={t("Preis netto")}
          value={line.price}
          blank={0}
          most={4}
          placeholder="0"
          onChange={(price) => set(asPrinted({ price }))}
        />
      </WithUnit>
      <IconButton
        icon="trash"
        label={t("Löschen")}
        onClick={() =>
          edit(reportId, (current) => {
            // Puts a new array in place of the old one and leaves out just this id; the other
            // lines keep their order.
            current.lines = current.lines.filter(({ id }) => id !== line.id);
          })
        }
      />
    </li>
  );
}

/** Whoever has left the firm stays where he is named. */
function crew({ lines }: WorkReport): [id: string, name: string][] {
  // Passes on the ids named in the lines, so their names can still be shown. A line without empId
  // counts as an empty id here.
  const people = staff(lines.map(({ empId = "" }) => empId));
  return [
    ["", t("— Mitarbeiter —")],
    ...people.map((employee): [string, string] => [employee.id, empName(employee)]),
  ];
}

/**
 * Gives the fields that change when an employee is picked in a row: his id, his name as desc and,
 * unless the user wrote his own text, a fitting designation.
 */
function worker(report: WorkReport, { name }: ReportLine, empId: string): Partial<ReportLine> {
  // The first choice has an empty id and finds nobody; desc is then cleared, so no earlier name is
  // left behind.
  const employee = byId(firm().employees, empId);
  // A name counts as the user's own unless it is empty or begins with one of these three words.
  // "Arbeitszeit Fliesenleger" is replaced when the employee changes, "Fliesen verlegt" stays. The
  // test is on the beginning and on exact case, so "Arbeitszeit Samstag" is replaced too. A
  // designation in a further language needs its opening word added here, or it would be kept as
  // own text.
  const isOwn = name && !/^(Arbeitszeit|Koha e punës|Temps de travail)/.test(name);
  return {
    empId,
    desc: employee ? empName(employee) : "",
    ...(!isOwn && { name: designation(firm(), report, employee?.job) }),
  };
}

/** A service of the catalog brings its unit and price along. */
function service(
  report: WorkReport,
  { kind, empId }: ReportLine,
  name: string,
): Partial<ReportLine> {
  const lang = langOf(report);
  // The name has to match exactly, either as stored or in the report's language; with duplicates
  // the first in the catalog wins. An empty name is not looked up at all.
  const known =
    name && firm().catalog.find((own) => own.name === name || inLang(own, lang).name === name);
  // Without a match no field is returned, so a freely written name leaves the line's unit and
  // price alone.
  if (!known) return {};
  // A work line turns into material only while nobody is assigned. With empId empty, picking a
  // material at 12 per m² gives kind "material", unit "m²" and price 12; with an employee chosen
  // the line takes unit and price but stays work. A material line is never turned into work.
  const isMaterial = known.type === "material" && kind === "arbeit" && !empId;
  const { unit, price, vat } = known;
  // Overwrites unit and price even if they were typed in before. The VAT comes along as well,
  // though the row has no field for it.
  return { unit, price, vat, ...(isMaterial && { kind: "material" }) };
}
