// What must not be missed for a vehicle: by date, by meter reading, by the end of a sticker or a document.

import { storeIn } from "../base/changes.ts";
import { addDays, daysBetween, type ISODate, todayISO } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { byId, uid } from "../base/records.ts";
import { compare } from "../base/text.ts";
import type { StoredFile } from "../dossiers/file.ts";
import { type Figure, log, meterUnit, type Vehicle, vignetteDue } from "./vehicle.ts";

export const DL = {
  versicherung: "Versicherung",
  pruefung: "Fahrzeugprüfung",
  wartung: "Wartung und Service",
  steuer: "Verkehrssteuer",
  leasing: "Leasing oder Miete",
  reifen: "Reifenwechsel",
  bewilligung: "Vignette und Bewilligungen",
  spezial: "Spezifische Prüfung",
} as const;

export type DeadlineKind = keyof typeof DL;

export const DL_HINT = {
  versicherung: "Verlängerung, Kündigungsfrist oder Prämienfälligkeit – je eine eigene Frist.",
  pruefung:
    "Prüfung beim Strassenverkehrsamt (OCN / MFK): Termin mit Uhrzeit, Aufgebot und Bericht.",
  wartung: "Nach Datum oder nach Kilometer-/Betriebsstundenstand – was zuerst kommt.",
  steuer: "Zahlungsfrist gemäss Rechnung.",
  leasing: "Vertragsende, Kündigungsfrist, Rückgabe.",
  reifen: "Geplanter Wechsel; Lagerort des zweiten Satzes als Notiz.",
  bewilligung: "Verlängerung oder Ablauf.",
  spezial: "Fahrtenschreiber, Bremsen, Ladebordwand, Fahrzeugkran …",
} as const satisfies Record<DeadlineKind, string>;

export const DEADLINE_STATUS = {
  offen: "Offen",
  geplant: "Geplant",
  erledigt: "Erledigt",
} as const;

export const REMINDERS = [7, 14, 30, 60, 90] as const;
const USUAL_REMINDER = 30;

export interface VehicleDeadline {
  id: string;
  kind: DeadlineKind;
  /** Without it the kind names the deadline. */
  label: string;
  date: ISODate;
  /** Of an appointment, "08:30". */
  time: string;
  /** It is due at this reading too, if that comes first. */
  meterAt: Figure;
  status: keyof typeof DEADLINE_STATUS;
  /** A name. */
  resp: string;
  /** Days before the date. */
  remind: number;
  note: string;
  /** Currency units. */
  cost: Figure;
  /** Receipts. */
  docs: StoredFile[];
  doneAt?: number;
}

export function newDeadline(): VehicleDeadline {
  return {
    id: uid(),
    kind: "pruefung",
    label: "",
    date: "",
    time: "",
    meterAt: "",
    status: "offen",
    resp: "",
    remind: USUAL_REMINDER,
    note: "",
    cost: "",
    docs: [],
  };
}

export function deadlineName({ kind, label }: Pick<VehicleDeadline, "kind" | "label">): string {
  return label || translate(DL[kind]);
}

/** One that is open. The vignette and documents have no stored deadline behind them. */
export interface DeadlineItem {
  /** "vig" for the vignette, the document's for a document. */
  id: string;
  kind: DeadlineKind | "dok";
  label: string;
  date: ISODate;
  remind: number;
  meterAt?: Figure;
  /** What is left until the reading; negative once it is passed. */
  near?: number | undefined;
  status?: VehicleDeadline["status"];
  resp?: string;
  src?: VehicleDeadline;
}

const VIGNETTE_REMINDER = 45;

/** The earliest first. */
export function deadlines(vehicle: Vehicle, today: ISODate = todayISO()): DeadlineItem[] {
  const items = [
    ...vehicle.deadlines
      .filter((deadline) => !isDone(deadline))
      .map((deadline) => itemOf(vehicle, deadline, today)),
    ...vignetteItem(vehicle),
    ...vehicle.docs.flatMap(documentItem),
  ];
  return items.filter(({ date }) => date).sort((a, b) => compare(a.date, b.date));
}

/** So little is left before a service that it is due. */
const NEAR = { km: 1000, h: 25 } as const;

function itemOf(vehicle: Vehicle, src: VehicleDeadline, today: ISODate): DeadlineItem {
  const { id, kind, date, meterAt, status, resp, remind } = src;
  const reading = Number(vehicle.meter.value) || 0;
  const near = meterAt && reading ? meterAt - reading : undefined;
  const isNear = near !== undefined && near <= NEAR[meterUnit(vehicle)];
  return {
    id,
    kind,
    label: deadlineName(src),
    date: isNear && !(date && date < today) ? today : date,
    remind: Number(remind) || USUAL_REMINDER,
    meterAt,
    near,
    status,
    resp,
    src,
  };
}

function vignetteItem(vehicle: Vehicle): DeadlineItem[] {
  const date = vignetteDue(vehicle);
  if (!date) return [];
  const label = translate("Autobahnvignette {y}", { y: date.slice(0, 4) });
  return [{ id: "vig", kind: "bewilligung", label, date, remind: VIGNETTE_REMINDER }];
}

function documentItem({ id, title, expires, remind, old }: StoredFile): DeadlineItem[] {
  if (old || !expires) return [];
  return [
    { id, kind: "dok", label: title, date: expires, remind: Number(remind) || USUAL_REMINDER },
  ];
}

export type DueState = "bad" | "warn" | "ok";

export function dueState(
  { date, remind }: Pick<DeadlineItem, "date" | "remind">,
  today: ISODate = todayISO(),
): DueState {
  const left = daysBetween(today, date);
  return left < 0 ? "bad" : left <= remind ? "warn" : "ok";
}

const YEAR = 365;

/** The same once more, a year later. */
export function nextDeadline({ kind, label, date }: VehicleDeadline): VehicleDeadline {
  return { ...newDeadline(), kind, label, date: date && addDays(date, YEAR) };
}

export function isDone({ status }: Pick<VehicleDeadline, "status">): boolean {
  return status === "erledigt";
}

/** Nothing when the deadline is gone; `isJustDone` when it was open until now. */
export function storeDeadline(
  vehicle: Vehicle,
  entered: VehicleDeadline,
  opened: VehicleDeadline | undefined,
  by: string,
): { deadline: VehicleDeadline; isJustDone: boolean } | undefined {
  const before = byId(vehicle.deadlines, entered.id);
  const wasDone = before !== undefined && isDone(before);
  const deadline = storeIn(vehicle.deadlines, entered, opened);
  if (!deadline) return undefined;
  const isJustDone = isDone(deadline) && !wasDone;
  if (isJustDone) {
    deadline.doneAt = Date.now();
    log(vehicle, by, "Frist erledigt", deadlineName(deadline));
  }
  return { deadline, isJustDone };
}

const SHOWN = 10;

/** Those that were completed last. */
export function lastDone({ deadlines }: Pick<Vehicle, "deadlines">): VehicleDeadline[] {
  return deadlines
    .filter(isDone)
    .sort((a, b) => (b.doneAt ?? 0) - (a.doneAt ?? 0))
    .slice(0, SHOWN);
}
