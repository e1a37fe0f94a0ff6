// What the firm asks of a stamp, and what it asks of one employee in particular.

import { byId } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";

/** Radius of a zone in metres. */
export const MIN_R = 50;
export const MAX_R = 50_000;
export const DEF_R = 1000;
/** The worst accuracy of a position that is still accepted. */
export const ACC = 150;

/** As stored; what is absent has its default. */
export interface AttendanceSettings {
  on?: boolean;
  gps?: boolean;
  autoHours?: boolean;
  radius?: number;
  zone?: "on" | "off";
}

export interface Config {
  /** Phones may stamp. */
  on: boolean;
  /** A phone has to tell its position. */
  gps: boolean;
  /** Finished days go into the hours by themselves. */
  auto: boolean;
  radius: number;
  /** The position is stored, not tested. */
  free: boolean;
  acc: number;
}

export function cfg({ settings }: Pick<FirmData, "settings">): Config {
  const { on, gps, autoHours, radius, zone } = settings.att ?? {};
  return {
    on: on !== false,
    gps: gps !== false,
    auto: autoHours !== false,
    radius: clampR(radius),
    free: zone === "off",
    acc: ACC,
  };
}

export function clampR(value: unknown): number {
  const radius = Math.round(Number(value) || DEF_R);
  return Math.min(MAX_R, Math.max(MIN_R, radius));
}

export interface Rule {
  radius: number;
  free: boolean;
}

/** `own` says that it is not the firm's. */
export function ruleOf(
  data: Pick<FirmData, "settings" | "employees">,
  employeeId: string,
): Rule & { own: boolean } {
  const { radius, free } = cfg(data);
  const rule = byId(data.employees, employeeId)?.attRule;
  if (rule?.mode === "free") return { radius, free: true, own: true };
  if (rule?.mode === "radius" && Number(rule.radius) > 0) {
    return { radius: clampR(rule.radius), free: false, own: true };
  }
  return { radius, free, own: false };
}

/** Wide enough to be noted with every stamp. */
export function relaxed({ radius, free }: Rule): boolean {
  return free || radius > DEF_R;
}
