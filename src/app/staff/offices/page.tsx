// One office: its contract, whom to call there, what is to be done, and its papers.

import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { empName } from "../../../core/staff/employee.ts";
import {
  APPLICABLE,
  byUrgency,
  folderOf,
  type InsuranceOffice,
  kindOf,
  kinds,
  officeName,
} from "../../../core/staff/offices.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { DocBox, type DocCategory } from "../../files/dossier/index.tsx";
import { remove as removeFile } from "../../files/index.ts";
import { Back } from "../../frame/back.tsx";
import { go } from "../../frame/router.tsx";
import { Button, confirm, DateInput, Field, GrowArea, Select, TextInput } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { useTexts } from "../../ui/texts.ts";
import { people } from "../people.ts";
import { Due, Entry, PortalButton } from "./marks.tsx";
import { change, mayChange, officeOf, offices } from "./records.ts";
import { editTask } from "./task.tsx";

/**
 * The same three categories serve every kind of office. Contracts alone have versions, an expiry
 * and a reminder, since an old contract stays beside its successor, while invoices and reports
 * just add up.
 */
const PAPERS: readonly DocCategory[] = [
  {
    id: "vertrag",
    label: "Verträge und Nachträge",
    desc: "Frühere Verträge bleiben mit Beginn und Ende einsehbar.",
    versions: true,
    expiry: true,
    remind: 90,
  },
  { id: "rechnung", label: "Rechnungen und Abrechnungen" },
  { id: "meldung", label: "Meldungen und Versandbestätigungen" },
];

interface Props {
  office: InsuranceOffice;
}

/**
 * The caller keys this page by the office's id, so going from one office to another builds it anew
 * instead of carrying the state of its fields along. The parts all get the same office and look
 * after their own fields.
 */
export function OfficePage({ office }: Props) {
  return (
    <div class="page insurance">
      <Head office={office} />
      <div class="office">
        <div>
          <Contract office={office} />
          <Contact office={office} />
        </div>
        <div>
          <Tasks office={office} />
          <DocBox
            owner={office}
            spec={{ key: "ins", folder: folderOf(office), cats: PAPERS }}
            head={
              <div class="card-head">
                <h2>{t("Dokumente")}</h2>
              </div>
            }
          />
        </div>
      </div>
    </div>
  );
}

function Head({ office }: Props) {
  return (
    <div class="page-head">
      <Back to="#/versicherungen" title={t("Sozialversicherungen")} />
      <div class="title">
        <h1>{officeName(office)}</h1>
        <p class="sub">{t(kindOf(office).label)}</p>
      </div>
      <div class="actions">
        {mayChange() && (
          <Button cls="btn-ghost danger-text" icon="trash" onClick={() => remove(office)}>
            {t("Löschen")}
          </Button>
        )}
        <PortalButton office={office} />
      </div>
    </div>
  );
}

/**
 * The office leaves the list and the page is left before any file is touched. Refusing the
 * question changes nothing.
 */
async function remove(office: InsuranceOffice): Promise<void> {
  const isSure = await confirm({
    title: t("Stelle löschen?"),
    text: t("„{n}“ mit Aufgaben und Dokumenten wird gelöscht.", { n: officeName(office) }),
    ok: t("Löschen"),
    danger: true,
  });
  // Looked up again after the question, because the office may have been deleted or replaced in
  // the meantime. The splice below depends on it: for an object that is not in the list indexOf
  // gives -1, and splice would then take out the last office.
  const now = officeOf(office.id);
  if (!isSure || !now || !mayChange()) return;
  offices().splice(offices().indexOf(now), 1);
  save();
  // This page shows an office that is no longer in the list, so it is left at once and doesn't
  // wait for the files.
  go("/versicherungen");
  // `now` still holds its papers although the list has let go of it. They are removed one after
  // another, each awaited before the next; an office without papers has nothing to do here.
  for (const file of now.docs ?? []) await removeFile(file);
}

// ---- The fields store at once what is typed ----

type TextField = "name" | "number" | "plan" | "portal" | "resp" | "note";

/**
 * Gives a function from a field's name to the props of its input, to be spread there. Reading
 * takes the office that was passed in; writing goes by id through change and touches the office
 * handed over there, which may be a newer object.
 */
const useOwnTexts = (office: InsuranceOffice) =>
  useTexts<TextField>(
    (name) => office[name],
    (name, text) =>
      change(office.id, (office) => {
        office[name] = text;
      }),
  );

/**
 * The kinds that have a field for the plan. For "ktg" the same stored field carries another label,
 * waiting period and cover, so a change of kind keeps its text but shows it under a different
 * name.
 */
const PLANS = ["bvg", "ktg", "bav"];

function Contract({ office }: Props) {
  const isSwiss = region.code() === "CH";
  const { id, kind, validFrom, validTo, notice, applicable } = office;
  const text = useOwnTexts(office);
  // For fields that are chosen and not typed. Only the given ones are overwritten: set({ kind })
  // leaves dates, number and contact as they are. The inner `office` is the one that change hands
  // over, not the one from the props.
  const set = (fields: Partial<InsuranceOffice>) =>
    change(id, (office) => Object.assign(office, fields));
  // A kind that the present list doesn't know appears as "other" in the selection, while the
  // stored value stays until somebody chooses. The fields for plan and status go by the stored
  // kind, not by what the selection shows.
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Stelle und Vertrag")}</h2>
      </div>
      <div class="card-body grid">
        <Field cls="c6" label={t("Art")}>
          <Select
            value={kinds().some(([own]) => own === kind) ? kind : "other"}
            choices={kinds().map(([kind, { label }]) => [kind, t(label)])}
            onChange={(kind) => set({ kind })}
          />
        </Field>
        <Field cls="c6" label={t("Name der Stelle")}>
          <TextInput {...text("name")} placeholder={exampleOf(kind)} />
        </Field>
        <Field
          cls="c6"
          label={
            isSwiss
              ? t("Anschluss-, Kunden- oder Policennummer")
              : t("Mitglieds- oder Betriebsnummer")
          }
        >
          <TextInput {...text("number")} />
        </Field>
        {PLANS.includes(kind) && (
          <Field cls="c6" label={kind === "ktg" ? t("Wartefrist und Deckung") : t("Vorsorgeplan")}>
            <TextInput {...text("plan")} />
          </Field>
        )}
        <Field cls="c6" label={t("Gültig ab")}>
          <DateInput value={validFrom} onChange={(validFrom) => set({ validFrom })} />
        </Field>
        <Field cls="c6" label={t("Gültig bis")} hint={t("optional")}>
          <DateInput value={validTo} onChange={(validTo) => set({ validTo })} />
        </Field>
        <Field cls="c6" label={t("Kündigungsfrist bis")} hint={t("optional")}>
          <DateInput value={notice} onChange={(notice) => set({ notice })} />
        </Field>
        <Field cls="c6" label={t("Verantwortlich bei uns")}>
          <SuggestInput {...text("resp")} words={people()} />
        </Field>
        {kind === "gav" && (
          <Field cls="c6" label={t("Status")}>
            <Select
              value={applicable || "pruefen"}
              choices={(Object.keys(APPLICABLE) as (keyof typeof APPLICABLE)[]).map((key) => [
                key,
                t(APPLICABLE[key].label),
              ])}
              onChange={(applicable) => set({ applicable })}
            />
          </Field>
        )}
        <Field cls="c12" label={t("Link zum Portal")}>
          <TextInput {...text("portal")} inputMode="url" placeholder="https://…" />
        </Field>
      </div>
    </section>
  );
}

/**
 * Two kinds have an example; for all others the empty string leaves the placeholder blank.
 */
function exampleOf(kind: InsuranceOffice["kind"]): string {
  if (kind === "bvg") return t("z. B. Pensionskasse des Kantons");
  return kind === "ahv" ? t("z. B. Ausgleichskasse des Kantons") : "";
}

function Contact({ office }: Props) {
  const { id, contact } = office;
  // A second set of text fields, as these three lie one level deeper, in the contact. An office
  // may have no contact yet, and then each of them reads as undefined.
  const person = useTexts<"name" | "phone" | "email">(
    (name) => contact?.[name],
    (name, text) =>
      change(id, (office) => {
        // Builds a new contact from the old one plus the typed field. Spreading a missing contact
        // adds nothing, so the first phone number typed gives a contact with just the phone, and
        // typing a name later keeps that number.
        office.contact = { ...office.contact, [name]: text };
      }),
  );
  // The note stands on the same card but belongs to the office itself, so it is read and stored
  // like the fields of the contract.
  const text = useOwnTexts(office);
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Ansprechperson")}</h2>
      </div>
      <div class="card-body grid">
        <Field cls="c12" label={t("Name")}>
          <TextInput {...person("name")} />
        </Field>
        <Field cls="c6" label={t("Telefon")}>
          <TextInput {...person("phone")} type="tel" />
        </Field>
        <Field cls="c6" label={t("E-Mail")}>
          <TextInput {...person("email")} type="email" />
        </Field>
        <Field cls="c12" label={t("Notiz")}>
          <GrowArea rows={3} {...text("note")} />
        </Field>
      </div>
    </section>
  );
}

// ---- What is to be done ----

function Tasks({ office }: Props) {
  const { tasks = [] } = office;
  // Sorting makes a copy, since the tasks here are the stored array and drawing must not reorder
  // it. Finished tasks stay in this list, unlike in the count on the office's card. The spread
  // hands Due both the date and the status, which it needs together to choose the colour.
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Zu bearbeiten")}</h2>
        {mayChange() && (
          <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => editTask(office)}>
            {t("Aufgabe")}
          </Button>
        )}
      </div>
      {tasks.length > 0 ? (
        <ul class="matters">
          {tasks.toSorted(byUrgency).map((task) => (
            <Entry
              key={task.id}
              status={task.status}
              title={task.title}
              facts={[task.resp, empName(byId(firm().employees, task.empId)), task.note]}
              onOpen={() => editTask(office, task)}
            >
              <Due {...task} />
            </Entry>
          ))}
        </ul>
      ) : (
        <p class="card-body hint">
          {t(
            "z. B. Akontozahlung, jährliche Lohndeklaration, Prämienrechnung, Abrechnung – mit Frist und verantwortlicher Person.",
          )}
        </p>
      )}
    </section>
  );
}
