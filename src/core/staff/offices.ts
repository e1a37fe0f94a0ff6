// The social insurance offices and contracts of the firm, each with what has to be done there.

import type { ISODate } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { uid } from "../base/records.ts";
import * as region from "../base/region.ts";
import { compare, folderSafe } from "../base/text.ts";
import type { Tone } from "../data/tables.ts";
import type { StoredFile } from "../dossiers/file.ts";

const OTHER = { label: "Andere Stelle", desc: undefined } as const;

const KIND_CH = {
  ahv: {
    label: "AHV / IV / EO / ALV",
    desc: "Ausgleichskasse, Akontozahlungen, Lohndeklaration, EO-Anträge",
  },
  fak: {
    label: "Familienzulagen – FAK",
    desc: "Anträge je Mitarbeitenden, Entscheide, Beginn und Ende",
  },
  bvg: {
    label: "Berufliche Vorsorge – BVG / 2. Säule",
    desc: "Eintritte, Austritte, Lohn- und Pensumänderungen, Rechnungen",
  },
  uvg: {
    label: "Unfallversicherung – UVG / Suva",
    desc: "Deckungen, Lohndeklarationen, Prämien, Unfälle",
  },
  ktg: {
    label: "Krankentaggeld – KTG",
    desc: "Police, Wartefrist, Meldeverfahren, Taggelder",
  },
  gav: {
    label: "Bauhauptgewerbe – LMV/GAV, FAR und Branchenfonds",
    desc: "Anschlüsse, Meldungen und Zahlungsfristen",
  },
  other: OTHER,
} as const;

const KIND_DE = {
  kk: { label: "Krankenkassen (Einzugsstellen)", desc: "Beitragsnachweise und Meldungen" },
  bg: {
    label: "Berufsgenossenschaft (BG BAU)",
    desc: "Unfallversicherung, Lohnnachweis, Unfallanzeigen",
  },
  soka: { label: "SOKA-BAU", desc: "Urlaubskasse und Zusatzversorgung im Baugewerbe" },
  bav: { label: "Betriebliche Altersvorsorge", desc: "Verträge und Meldungen" },
  other: OTHER,
} as const;

export type OfficeKind = keyof typeof KIND_CH | keyof typeof KIND_DE;
type KindInfo = (typeof KIND_CH)[keyof typeof KIND_CH] | (typeof KIND_DE)[keyof typeof KIND_DE];

/** Those of the firm's country, in the order of its choice lists. */
export function kinds(): [OfficeKind, KindInfo][] {
  const table = region.code() === "CH" ? KIND_CH : KIND_DE;
  return Object.entries(table) as [OfficeKind, KindInfo][];
}

/** The confirmation that the collective agreement of the building trade applies to the firm. */
export const APPLICABLE = {
  pruefen: { label: "Zu bestätigen", tone: "amber" },
  ja: { label: "Anwendbar", tone: "green" },
  nein: { label: "Nicht anwendbar", tone: "gray" },
} as const satisfies Record<string, { label: string; tone: Tone }>;

/** States of a task, and of what is reported for an employee. */
export const TASK = {
  offen: { label: "Offen", tone: "red" },
  uebermittelt: { label: "Übermittelt", tone: "blue" },
  bestaetigung: { label: "Bestätigung ausstehend", tone: "amber" },
  erledigt: { label: "Erledigt", tone: "green" },
} as const satisfies Record<string, { label: string; tone: Tone }>;

export type TaskStatus = keyof typeof TASK;

export interface InsuranceTask {
  id: string;
  title: string;
  due: ISODate | "";
  resp: string;
  status: TaskStatus;
  /** Days before `due` from which on the deadlines warn. */
  remind: number;
  empId: string;
  note: string;
}

export interface InsuranceOffice {
  id: string;
  /** One of another country stays when the firm has moved. */
  kind: OfficeKind;
  name: string;
  number: string;
  /** The pension plan, or waiting period and cover of daily allowances. */
  plan: string;
  contact?: { name?: string; phone?: string; email?: string };
  portal: string;
  validFrom: ISODate | "";
  validTo: ISODate | "";
  /** Until then the contract may be ended. */
  notice: ISODate | "";
  resp: string;
  applicable: keyof typeof APPLICABLE | "";
  note: string;
  docs?: StoredFile[];
  tasks?: InsuranceTask[];
  createdAt: number;
  updatedAt?: number;
}

const USUAL_NAMES: Partial<Record<OfficeKind, string>> = {
  uvg: "Suva",
  bg: "BG BAU",
  soka: "SOKA-BAU",
};

const SUVA = "https://www.suva.ch";

export function newOffice(kind: OfficeKind, name = ""): InsuranceOffice {
  return {
    id: uid(),
    kind,
    name: name.trim() || USUAL_NAMES[kind] || "",
    number: "",
    plan: "",
    contact: {},
    portal: kind === "uvg" ? SUVA : "",
    validFrom: "",
    validTo: "",
    notice: "",
    resp: "",
    applicable: kind === "gav" ? "pruefen" : "",
    note: "",
    docs: [],
    tasks: [],
    createdAt: Date.now(),
  };
}

/** One of every kind that firms of the country have to do with. */
export function usualOffices(): InsuranceOffice[] {
  return kinds()
    .filter(([kind]) => kind !== "other")
    .map(([kind]) => newOffice(kind));
}

export function kindOf({ kind }: Pick<InsuranceOffice, "kind">): KindInfo {
  return kinds().find(([own]) => own === kind)?.[1] ?? OTHER;
}

export function officeName(office: Pick<InsuranceOffice, "kind" | "name">): string {
  return office.name || translate(kindOf(office).label);
}

/** Names its folder in the firm folder. */
export function folderOf({ name, kind }: Pick<InsuranceOffice, "kind" | "name">): string {
  return `Sozialversicherungen/${folderSafe(name) || kind}`;
}

export function isSuva({ kind, name }: Pick<InsuranceOffice, "kind" | "name">): boolean {
  return kind === "uvg" && /suva/i.test(name);
}

// ---- Tasks ----

export const TASK_REMIND = 14;
export const REMINDERS = [3, 7, 14, 30] as const;

/** What usually has to be done there. */
export const USUAL_TASKS = {
  ahv: ["Akontozahlung", "Jährliche Lohndeklaration", "Schlussabrechnung", "EO-Antrag"],
  uvg: ["Lohndeklaration", "Prämienrechnung", "Unfall melden"],
  bvg: ["Eintritt melden", "Austritt melden", "Lohnänderung melden", "Rechnung prüfen"],
  fak: ["Antrag Familienzulagen", "Unterlagen nachreichen"],
  ktg: ["Krankheit melden", "Taggeldabrechnung prüfen"],
} as const satisfies Partial<Record<OfficeKind, readonly string[]>>;

export function newTask({ resp }: Pick<InsuranceOffice, "resp">): InsuranceTask {
  return {
    id: uid(),
    title: "",
    due: "",
    resp,
    status: "offen",
    remind: TASK_REMIND,
    empId: "",
    note: "",
  };
}

type Dated = Pick<InsuranceTask, "status" | "due">;

export function isOpen({ status }: Pick<Dated, "status">): boolean {
  return status !== "erledigt";
}

/** What is open comes first, then what is due first; without a date it comes last. */
export function byUrgency(a: Dated, b: Dated): number {
  return (
    Number(isOpen(b)) - Number(isOpen(a)) ||
    Number(!a.due) - Number(!b.due) ||
    compare(a.due, b.due)
  );
}
