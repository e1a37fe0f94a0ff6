// What is filed in an employee's dossier, by category, and the lines that belong to a category: permit and licence.

import * as region from "../../core/base/region.ts";
import { folderSafe } from "../../core/base/text.ts";
import type { StoredFile } from "../../core/dossiers/file.ts";
import { type Employee, empName } from "../../core/staff/employee.ts";
import { PERMITS, permits, RECOGNITION } from "../../core/staff/papers.ts";
import { t } from "../base/i18n.ts";
import type { DocBoxSpec, DocCategory } from "../files/dossier/index.tsx";
import { expiry } from "../files/index.ts";
import { Field, Note, Select } from "../ui/index.tsx";
import { change, StoredText } from "./fields.tsx";

/**
 * The name of the right that StaffPage tests too. Categories with medical, insurance, pay and tax
 * papers carry it.
 */
const restricted = "hr";

/** The ids are stored with the documents. The fleet reads "licence" and "certs". */
export function cats(): DocCategory<Employee>[] {
  // Read at each call, not once when the module loads, so that labels and categories follow the
  // region that is set now.
  const isSwiss = region.code() === "CH";
  // Categories for Switzerland alone are written as isSwiss && {…}, which leaves false in the list
  // elsewhere. The order here is the order of the result.
  const all: (DocCategory<Employee> | false)[] = [
    {
      id: "contract",
      label: "Arbeitsvertrag",
      desc: "Aktueller Vertrag; frühere Verträge bleiben als Versionen erhalten.",
      versions: true,
    },
    isSwiss && {
      id: "debt",
      label: "Betreibungsregisterauszug",
      desc: "Mit Datum des Auszugs – bei Bedarf ein Ablaufdatum für den nächsten Auszug.",
      expiry: true,
      remind: 30,
    },
    {
      id: "birth",
      label: "Geburtsurkunden",
      desc: "Eigene oder jene der Kinder (z. B. für Familienzulagen).",
    },
    {
      id: "civil",
      label: "Heiratsurkunden und Scheidungsbescheinigungen",
      desc: "Für Zivilstand, Quellensteuer und Familienzulagen.",
    },
    {
      id: "edu",
      label: "Ausbildungsnachweise",
      desc: "Lehrabschluss, Diplome, Zeugnisse und Kursbestätigungen.",
    },
    {
      id: "permit",
      label: isSwiss
        ? "Aufenthalts-/Arbeitsbewilligung und Identitätskarte"
        : "Aufenthaltstitel und Ausweis",
      desc: "Beide Dokumente ablegen; befristete mit Ablaufdatum – Pelmor erinnert vor der Verlängerung.",
      expiry: true,
      remind: 60,
      // The permit type is a field of the employee, not of a document, so its input is added to
      // the category as an extra line. The licence below does the same.
      extra: (employee) => <PermitLine employee={employee} />,
    },
    {
      id: "licence",
      label: isSwiss ? "Führerausweis" : "Führerschein",
      desc: "Mit Kategorien und Ablaufdatum.",
      expiry: true,
      remind: 60,
      extra: (employee) => <LicenceLine employee={employee} />,
    },
    {
      id: "certs",
      label: "Ausweise und Berechtigungen",
      desc: "z. B. Kran, Stapler, Hebebühne, SUVA-Kurse – mit Ablaufdatum. Bei den Fahrzeugen wird darauf verwiesen.",
      expiry: true,
      remind: 30,
    },
    {
      id: "medical",
      label: isSwiss ? "Arztzeugnisse (KTG)" : "Arbeitsunfähigkeitsbescheinigungen",
      desc: "Medizinische Unterlagen – nur für berechtigte Personen.",
      restricted,
    },
    isSwiss && {
      id: "suva",
      label: "Suva",
      desc: "Schreiben und weitere Unterlagen der Suva.",
      restricted,
    },
    {
      id: "kk",
      label: "Krankenversicherung",
      desc: "Versicherungspolicen und Versicherungsbestätigungen.",
      restricted,
    },
    {
      id: "report",
      label: "Unfall- und Krankheitsmeldungen",
      desc: "Bereits eingereichte Meldungen – schnell wiederfinden.",
      restricted,
    },
    {
      id: "payslip",
      label: "Lohnabrechnungen",
      desc: "Monatliche Abrechnungen – nach Jahr gefiltert.",
      restricted,
      years: true,
      months: true,
    },
    {
      id: "tax",
      label: isSwiss
        ? "Lohnausweise und Steuerunterlagen"
        : "Lohnsteuerbescheinigungen und Steuerunterlagen",
      desc: "Mehrere Dateien pro Jahr, z. B. der jährliche Lohnausweis und ein Steuerformular.",
      restricted,
      years: true,
      yearBack: 1,
    },
  ];
  // Takes out the false entries and narrows the type with it. Of the 14 categories, 12 are left
  // outside Switzerland, where "debt" and "suva" drop out.
  return all.filter((category) => category !== false);
}

export function spec(employee: Employee): DocBoxSpec<Employee> {
  // Missing parts are filtered out before joining, so that no stray space remains: number "12" and
  // name "Anna Muster" give "12 Anna Muster", and without a number just the name. folderSafe then
  // works on the joined text.
  const name = folderSafe([employee.number, empName(employee)].filter(Boolean).join(" "));
  // When nothing is left of the name, the id stands in. Otherwise several nameless employees would
  // share the bare folder "Personal/".
  return { key: "emp", folder: `Personal/${name || employee.id}`, cats: cats() };
}

/** Without earlier versions. */
export function currentOf({ docs = [] }: Employee): StoredFile[] {
  // An employee without any documents has no docs field; the default turns that into an empty
  // list.
  return docs.filter(({ old }) => !old);
}

/** Those that have expired or soon will. */
export function expiringOf(employee: Employee): StoredFile[] {
  // A file for which expiry gives nothing counts as "ok" and is left out. Any other state than
  // "ok" brings it in, and earlier versions are gone already through currentOf.
  return currentOf(employee).filter((file) => (expiry(file)?.state ?? "ok") !== "ok");
}

/**
 * The choices come from permits for this very employee, so they can differ from one to the next.
 * No permit is shown as the dash, whose value "" is also what gets stored when it is picked. The
 * change goes by id, not through the employee object of this rendering.
 */
function PermitLine({ employee }: { employee: Employee }) {
  return (
    <Field cls="inline" label={t("Bewilligung")}>
      <Select
        cls="input-sm"
        value={employee.permitType ?? ""}
        choices={[["", "—"], ...permits(employee).map((key) => [key, t(PERMITS[key])] as const)]}
        onChange={(permitType) => change(employee.id, { permitType })}
      />
    </Field>
  );
}

function LicenceLine({ employee }: { employee: Employee }) {
  // Categories and recognition sit together in one licence object, and each input hands over the
  // whole of it with the other half as it was rendered. With cats "B" and ch "umtausch", entering
  // "B, BE" sends both "B, BE" and "umtausch"; sending cats alone would leave the recognition out.
  // An employee without a licence starts with two empty strings.
  const { cats = "", ch = "" } = employee.licence ?? {};
  // Recognition matters in the Swiss region alone, and the note on exchanging the licence appears
  // there only while "umtausch" is chosen.
  return (
    <>
      <Field cls="inline" label={t("Kategorien")}>
        <StoredText
          cls="input-sm"
          example="B, BE, C1"
          value={cats}
          onStore={(cats) => change(employee.id, { licence: { cats, ch } })}
        />
      </Field>
      {region.code() === "CH" && (
        <Field cls="inline" label={t("Anerkennung in der Schweiz")}>
          <Select<string>
            cls="input-sm"
            value={ch}
            choices={[
              ["", "—"],
              ...Object.entries(RECOGNITION).map(([key, label]) => [key, t(label)] as const),
            ]}
            onChange={(ch) => change(employee.id, { licence: { cats, ch } })}
          />
        </Field>
      )}
      {region.code() === "CH" && ch === "umtausch" && (
        <Note>
          {t(
            "Ausländische Führerausweise müssen in der Regel innerhalb von 12 Monaten nach der Wohnsitznahme beim kantonalen Strassenverkehrsamt umgetauscht werden. Das Umtauschgesuch als Dokument hier ablegen.",
          )}
        </Note>
      )}
    </>
  );
}
