// What has to be reported to the social insurances for one employee: when he comes, changes, leaves, has an accident or
// falls ill.

import { storeIn } from "../base/changes.ts";
import { type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import * as region from "../base/region.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { Employee } from "./employee.ts";
import { type InsuranceOffice, isOpen, isSuva, type TaskStatus } from "./offices.ts";

/**
 * Serves every region but CH. Its keys define the kinds, and their order is the order of
 * CASE_KINDS.
 */
const CASE_DE = {
  eintritt: { label: "Eintritt", short: "Eintritt" },
  aenderung: { label: "Änderung von Lohn oder Beschäftigungsgrad", short: "Änderung" },
  austritt: { label: "Austritt", short: "Austritt" },
  unfall: { label: "Arbeitsunfall – BG", short: "Arbeitsunfall" },
  krankheit: { label: "Krankheit", short: "Krankheit" },
} as const;

/**
 * Only what differs is written again; the other three kinds come from CASE_DE.
 */
const CASE_CH = {
  ...CASE_DE,
  unfall: { label: "Unfall – Suva", short: "Unfall" },
  krankheit: { label: "Krankheit – KTG", short: "Krankheit" },
} as const;

/**
 * A kind added to CASE_DE doesn't compile until both checklists below have an entry for it.
 */
export type CaseKind = keyof typeof CASE_DE;

export const CASE_KINDS = Object.keys(CASE_DE) as CaseKind[];

/**
 * Reads the region at each call, so the labels follow when it changes.
 */
export function caseInfo(kind: CaseKind) {
  return (region.code() === "CH" ? CASE_CH : CASE_DE)[kind];
}

/**
 * `newCase` copies these texts into the case. Rewording one leaves the stored cases as they are,
 * and their old text is then no longer found by `isUsual`.
 */
const CHECK_CH = {
  eintritt: [
    "Anmeldung bei der Ausgleichskasse (AHV)",
    "BVG-Eintritt melden (wenn der Lohn über der Eintrittsschwelle liegt)",
    "UVG/Suva: Mitarbeiter in der Lohnsumme berücksichtigen",
    "KTG-Versicherung: Aufnahme prüfen",
    "Familienzulagen beantragen (falls Kinder)",
    "Quellensteuer prüfen (Ausweis B, L, G)",
    "LMV/GAV/FAR: Unterstellung prüfen und melden",
    "Arbeitsvertrag im Dossier ablegen",
  ],
  aenderung: [
    "Datum des Inkrafttretens festhalten",
    "Ausgleichskasse informieren (Lohn)",
    "BVG informieren (Lohn / Beschäftigungsgrad)",
    "KTG informieren",
    "Suva: in der nächsten Lohndeklaration berücksichtigen",
  ],
  austritt: [
    "Austritt an die Ausgleichskasse melden",
    "BVG-Austritt melden (Freizügigkeitsleistung)",
    "KTG und UVG: Nachdeckung mitteilen",
    "Familienzulagen beenden",
    "Arbeitszeugnis erstellen",
    "Kleidung, Schlüssel und Fahrzeuge zurücknehmen",
  ],
  unfall: [
    "Unfall bei der Suva melden (mySuva)",
    "Schadennummer erfassen",
    "Arztzeugnisse sammeln",
    "Taggelder verfolgen und der Buchhaltung übermitteln",
  ],
  krankheit: [
    "Arztzeugnis erhalten",
    "Wartefrist prüfen",
    "Krankheit dem KTG-Versicherer melden",
    "Taggelder verfolgen und der Buchhaltung übermitteln",
  ],
} as const satisfies Record<CaseKind, readonly string[]>;

const CHECK_DE = {
  eintritt: [
    "Anmeldung bei der Krankenkasse (DEÜV)",
    "Sofortmeldung an die Rentenversicherung (Baugewerbe)",
    "SOKA-BAU: Arbeitnehmer melden",
    "Steuer-ID / ELStAM abrufen",
    "Arbeitsvertrag im Dossier ablegen",
  ],
  aenderung: [
    "Datum des Inkrafttretens festhalten",
    "Lohnbüro / Steuerberater informieren",
    "Krankenkasse informieren (bei Wechsel der Beschäftigungsart)",
  ],
  austritt: [
    "Abmeldung bei der Krankenkasse",
    "SOKA-BAU: Austritt melden",
    "Arbeitszeugnis erstellen",
    "Kleidung, Schlüssel und Fahrzeuge zurücknehmen",
  ],
  unfall: [
    "Unfallanzeige an die BG BAU (bei mehr als 3 Tagen Arbeitsunfähigkeit)",
    "Aktenzeichen erfassen",
    "Arbeitsunfähigkeitsbescheinigungen sammeln",
  ],
  krankheit: [
    "Arbeitsunfähigkeitsbescheinigung (eAU) abrufen",
    "Entgeltfortzahlung (6 Wochen) beachten",
    "Krankengeld: Krankenkasse informieren",
  ],
} as const satisfies Record<CaseKind, readonly string[]>;

type Checks = typeof CHECK_CH & typeof CHECK_DE;
export type UsualCheck = Checks[CaseKind][number];

/**
 * Holds the texts of both regions and of all kinds, so a point from a German list is still
 * recognised after the firm's region has changed to CH. Texts that both lists share are held once.
 */
const USUAL_CHECKS: ReadonlySet<string> = new Set(
  [CHECK_CH, CHECK_DE].flatMap((lists) => Object.values(lists).flat()),
);

/** Others were typed by somebody and are never translated. */
export function isUsual(label: string): label is UsualCheck {
  return USUAL_CHECKS.has(label);
}

export interface CheckPoint {
  /**
   * The text itself and not a key, since somebody may also have typed it.
   */
  label: string;
  done: boolean;
  /** When it was ticked. */
  at?: ISODate;
}

/** What a kind doesn't ask for stays empty. */
export interface EmployeeCase {
  id: string;
  kind: CaseKind;
  /** Of the accident, the first day of absence, or when the change takes effect. */
  date: ISODate;
  /**
   * `settled` moves it from "offen" to "bestaetigung"; it changes no other status.
   */
  status: TaskStatus;
  checklist: CheckPoint[];
  resp: string;
  due: ISODate | "";
  /** The insurer's number of the claim. */
  ref: string;
  waitDays: string;
  reportedAt: ISODate | "";
  missing: string;
  /** Daily allowances in currency units. */
  expected: number | "";
  /**
   * Empty means that nothing was entered, which is not the same as 0.
   */
  received: number | "";
  periods: string;
  /** The settlement went to the bookkeeping. */
  accounting: boolean;
  note: string;
  docs: StoredFile[];
}

/**
 * Only builds the case; it belongs to nobody until `storeCase` puts it into an employee's list.
 * The checklist is fixed by the region of this moment.
 */
export function newCase(kind: CaseKind): EmployeeCase {
  const checks: readonly string[] = (region.code() === "CH" ? CHECK_CH : CHECK_DE)[kind];
  return {
    id: uid(),
    kind,
    date: todayISO(),
    status: "offen",
    checklist: checks.map((label) => ({ label, done: false })),
    resp: "",
    due: "",
    ref: "",
    waitDays: "",
    reportedAt: "",
    missing: "",
    expected: "",
    received: "",
    periods: "",
    accounting: false,
    note: "",
    docs: [],
  };
}

export function doneCount({ checklist }: EmployeeCase): number {
  return checklist.filter(({ done }) => done).length;
}

/** As it is stored: when all has been reported, only the confirmation is left to wait for. */
export function settled(entered: EmployeeCase): EmployeeCase {
  // Works on a copy, so what was entered keeps its own status and texts; the checklist and the
  // files are shared with it. A date left empty becomes today.
  const { date, status, checklist, resp, ref, periods, missing, note } = entered;
  // `every` is true for an empty list, so without the length a case that has no points would count
  // as reported.
  const isReported = checklist.length > 0 && checklist.every(({ done }) => done);
  // The spread has to come first, or it would undo the values below it. With 3 of 3 points done
  // "offen" becomes "bestaetigung", while "uebermittelt" stays. It goes one way only: unticking a
  // point later doesn't bring "offen" back.
  return {
    ...entered,
    date: date || todayISO(),
    status: status === "offen" && isReported ? "bestaetigung" : status,
    resp: resp.trim(),
    ref: ref.trim(),
    periods: periods.trim(),
    missing: missing.trim(),
    note: note.trim(),
  };
}

/** Whoever leaves gets his last day from it, unless he has one. */
export function storeCase(
  employee: Employee | undefined,
  entered: EmployeeCase,
  opened: EmployeeCase | undefined,
): EmployeeCase | undefined {
  // Answers undefined when nothing was stored, here for want of an employee and below when
  // `storeIn` gives nothing back.
  if (!employee) return undefined;
  // Only a new case, one without `opened`, may start the list. A changed one has to be in it
  // already.
  if (!opened) employee.cases ??= [];
  const stored = storeIn(employee.cases, entered, opened);
  // Leaves before the last day and the time of change are touched, so a failed store doesn't alter
  // the employee.
  if (!stored) return undefined;
  // Only a new case gets here, and `||=` fills just an empty date. A first notice for 2027-03-31
  // sets that day; a second for 2027-06-30, or moving the first to 2027-04-30, leaves it.
  if (!opened && entered.kind === "austritt") employee.endDate ||= entered.date;
  employee.updatedAt = Date.now();
  return stored;
}

/** What is open comes first, then the newest. */
export function byDate(a: EmployeeCase, b: EmployeeCase): number {
  // The first difference is 0 when both are open or both are not, and only then the dates decide.
  // ISO dates compare as text: of two open cases, 2027-06-30 comes before 2027-03-31. Equal dates
  // give 0 and keep their order.
  return Number(isOpen(b)) - Number(isOpen(a)) || (a.date < b.date ? 1 : -Number(a.date > b.date));
}

/**
 * An employee without a list of cases has no open ones.
 */
export function openCases({ cases = [] }: Pick<Employee, "cases">): EmployeeCase[] {
  return cases.filter(isOpen);
}

/** The office that an accident or illness is reported to. */
export function officeFor(
  kind: CaseKind,
  offices: readonly InsuranceOffice[],
): InsuranceOffice | undefined {
  // When several offices are of one kind, their order in the list decides.
  const first = (wanted: InsuranceOffice["kind"]) => offices.find(({ kind }) => kind === wanted);
  if (kind === "krankheit") return first("ktg");
  if (kind !== "unfall") return undefined;
  // In CH a Suva wins even if another "uvg" stands before it, and that other one is taken only
  // when there is no Suva. Elsewhere only a "bg" counts: without one the answer is undefined, even
  // if a "uvg" is there.
  return region.code() === "CH" ? (offices.find(isSuva) ?? first("uvg")) : first("bg");
}
