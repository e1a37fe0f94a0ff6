// The marks of a stamp and of a day: red where somebody has to look.

import type { Tone } from "../../../core/data/tables.ts";
import {
  bad,
  FLAG,
  type Flag,
  fmtDist,
  type Stamp,
  tappedAt,
  WARN,
  type Warning,
} from "../../../core/staff/attendance/index.ts";
import { type TextKey, t } from "../../base/i18n.ts";

/**
 * Rounded to whole metres: 12.6 becomes "± 13 m".
 */
export function accuracy(metres: number): string {
  return `± ${Math.round(metres)} m`;
}

/** What stands in brackets behind a flag. */
const DETAILS: Partial<Record<Flag, (stamp: Stamp) => string>> = {
  far: ({ dist }) => fmtDist(dist),
  nozone: ({ dist }) => fmtDist(dist),
  // With no accuracy the text is empty, and flagText then leaves out the brackets altogether.
  acc: ({ acc }) => (acc === null ? "" : accuracy(acc)),
  // Both times are in milliseconds: 150,000 between the tap and rx makes 2.5 minutes, shown as "3
  // min".
  late: (stamp) => `${Math.round((stamp.rx - tappedAt(stamp)) / 60_000)} min`,
  wide: ({ rule }) => fmtDist(rule?.radius),
};

/**
 * Asks for own keys, so a name such as "toString", which every object inherits, does not pass as a
 * flag.
 */
const isFlag = (name: string): name is Flag => Object.hasOwn(FLAG, name);

/**
 * A name that FLAG does not know is shown as it stands instead of failing. A known one gets its
 * detail in brackets if DETAILS has an entry for it and that entry gives some text.
 */
function flagText(name: string, stamp: Stamp): string {
  if (!isFlag(name)) return name;
  const detail = DETAILS[name]?.(stamp);
  return detail ? `${t(FLAG[name])} (${detail})` : t(FLAG[name]);
}

export function StampFlags({ stamp }: { stamp: Stamp }) {
  // bad is asked about one flag at a time, so a stamp can carry a red mark beside an amber one.
  return stamp.flags.map((name) => (
    <span key={name} class={`badge flag ${bad({ flags: [name] }) ? "red" : "amber"}`}>
      {flagText(name, stamp)}
    </span>
  ));
}

/**
 * The type check demands an entry for every Warning, so a new one cannot be added without a short
 * label and a tone here.
 */
const SHORT = {
  nostart: ["ohne Beginn", "amber"],
  noend: ["Feierabend fehlt", "red"],
  check: ["prüfen", "red"],
  pause30: ["Pause", "amber"],
  pause45: ["Pause", "amber"],
  pauseCH: ["Pause", "amber"],
  max10: ["> 10 h", "amber"],
} as const satisfies Record<Warning, readonly [TextKey, Tone]>;

/**
 * The badge shows the short label; the full sentence from WARN appears as its tooltip.
 */
export function WarningFlag({ warning }: { warning: Warning }) {
  const [label, tone] = SHORT[warning];
  return (
    <span class={`badge flag ${tone}`} title={t(WARN[warning])}>
      {t(label)}
    </span>
  );
}
