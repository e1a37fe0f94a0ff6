// Vehicles, trailers and machines: each one record that holds all there is about it.

import type { ISODate } from "../base/dates.ts";
import { complete, uid } from "../base/records.ts";
import * as region from "../base/region.ts";
import { folderSafe } from "../base/text.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { Booking } from "./booking.ts";
import type { Damage } from "./damage.ts";
import type { VehicleDeadline } from "./deadline.ts";
import type { Expense } from "./expense.ts";

export const KIND = {
  fahrzeug: "Fahrzeug",
  lkw: "Lastwagen",
  anhaenger: "Anhänger",
  maschine: "Maschine / Gerät",
} as const;

export type VehicleKind = keyof typeof KIND;

export const FUEL = {
  diesel: "Diesel",
  benzin: "Benzin",
  elektro: "Elektro",
  hybrid: "Hybrid",
  gas: "Gas",
} as const;

/** A number that nobody has entered is stored as an empty text. */
export type Figure = number | "";

export interface Vehicle {
  id: string;
  kind: VehicleKind;
  name: string;
  plate: string;
  /** The firm's own number. */
  internalNo: string;
  /** Where it is otherwise follows from its bookings, see `current`. */
  status: "" | "werkstatt" | "ausser";
  brand: string;
  model: string;
  /** Employee who looks after it. */
  respId?: string;
  meter: { value?: Figure; unit?: MeterUnit; date?: ISODate };
  /** Where it stands while nobody has it. */
  home?: string;
  vin?: string;
  firstReg?: ISODate;
  seats?: Figure;
  fuel?: {
    type?: keyof typeof FUEL | "";
    /** Litres, or kWh of an electric one. */
    tank?: Figure;
    plug?: string;
    adblue?: "ja" | "nein" | "";
    /** The card it is fuelled or charged with. */
    card?: string;
  };
  /** Kilograms. */
  weight?: {
    empty?: Figure;
    total?: Figure;
    payload?: Figure;
    /** The kind of its towing coupling. */
    coupling?: string;
    braked?: Figure;
    unbraked?: Figure;
    train?: Figure;
  };
  /** The sticker for Swiss motorways; without a type it is the electronic one. */
  vignette?: { has?: "ja" | "nein" | "pruefen" | ""; year?: string; type?: "e" | "kleber" };
  /** What is on board, ticked off at departure and return. */
  equipment: string[];
  /** Employees who may drive and operate it. Without anybody it is free for all. */
  perms: { drive?: string[]; operate?: string[] };
  bookings: Booking[];
  deadlines: VehicleDeadline[];
  expenses: Expense[];
  damages: Damage[];
  docs: StoredFile[];
  /** Oldest first; only added to. */
  history: VehicleEvent[];
  /** A picture as data URL. */
  photo?: string;
  createdAt: number;
  updatedAt?: number;
}

export interface VehicleEvent {
  at: number;
  by: string;
  /** A German text that screens translate, or one that was translated already. */
  ev: string;
  info: string;
  /** The message of a phone that it was told by. */
  mid?: string;
}

export function newVehicle(): Vehicle {
  return {
    id: uid(),
    kind: "fahrzeug",
    name: "",
    plate: "",
    internalNo: "",
    status: "",
    brand: "",
    model: "",
    createdAt: Date.now(),
    ...parts(),
  };
}

const parts = () => ({
  meter: {},
  equipment: [],
  perms: {},
  bookings: [],
  deadlines: [],
  expenses: [],
  damages: [],
  docs: [],
  history: [],
});

/** Adds what older vehicles lack. */
export function completeVehicle(vehicle: Vehicle): void {
  complete(vehicle, parts());
}

/** `by` is the name of whoever did it. */
export function log({ history }: Vehicle, by: string, ev: string, info = ""): void {
  history.push({ at: Date.now(), by, ev, info });
}

/** Names its folder in the firm folder. */
export function folderOf({ id, name }: Pick<Vehicle, "id" | "name">): string {
  return `Fuhrpark/${folderSafe(name) || id}`;
}

// ---- The meter ----

export type MeterUnit = "km" | "h";

type Metered = Pick<Vehicle, "kind" | "meter">;

export function hasMeter({ kind }: Pick<Vehicle, "kind">): boolean {
  return kind !== "anhaenger";
}

export function meterUnit({ kind, meter }: Metered): MeterUnit {
  return meter.unit || (kind === "maschine" ? "h" : "km");
}

/** A reading that was taken on this day. */
export function readMeter(vehicle: Metered, value: Figure, date: ISODate): void {
  if (value !== "") vehicle.meter = { value, unit: meterUnit(vehicle), date };
}

// ---- The Swiss motorway sticker ----

type Stickered = Pick<Vehicle, "kind" | "vignette">;

function needsVignette({ kind }: Stickered): boolean {
  return region.code() === "CH" && kind !== "maschine";
}

export function noVignette(vehicle: Stickered): boolean {
  return needsVignette(vehicle) && vehicle.vignette?.has !== "ja";
}

/** The year's sticker holds until the end of the next January. */
export function vignetteDue(vehicle: Stickered): ISODate | undefined {
  const { has, year = "" } = vehicle.vignette ?? {};
  if (!needsVignette(vehicle) || has !== "ja" || !/^\d{4}$/.test(year)) return undefined;
  return `${Number(year) + 1}-01-31`;
}
