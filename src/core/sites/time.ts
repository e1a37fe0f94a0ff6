// The time grid: what everybody did on each day.

/** One entry of a day in the time grid. */
export interface TimeEntry {
  site?: string;
  from?: string;
  to?: string;
  pause?: number;
  note?: string;
  /** Hours of an entry without times. */
  h?: number;
  /** Made from attendance stamps. */
  src?: "stempel";
}

/** Hours, an absence code or a list of entries. */
export type TimeCell = number | string | TimeEntry[];

/** Month "YYYY-MM" → employee → day. */
export type TimeGrid = Record<string, Record<string, Record<string, TimeCell>>>;

const DAY = 1440;

/** "07:30", "7.30", "7h30", "0730" or "7" as minutes after midnight. */
export function parseTime(value: unknown): number | undefined {
  const text = String(value ?? "")
    .trim()
    .replace(/[.h]/g, ":");
  const match = /^(\d{1,2})(?::?(\d{2}))?$/.exec(text);
  // Three digits could be read both ways.
  if (!match || /^\d{3}$/.test(text)) return undefined;
  const hours = Number(match[1]);
  const minutes = Number(match[2] ?? 0);
  const time = hours * 60 + minutes;
  return minutes < 60 && time <= DAY ? time : undefined;
}

export function hasTimes({ from, to }: TimeEntry): boolean {
  return parseTime(from) !== undefined && parseTime(to) !== undefined;
}

/** Working time; an end that is not after the start lies on the next day. */
export function minutes(entry: TimeEntry): number {
  const from = parseTime(entry.from);
  const to = parseTime(entry.to);
  if (from === undefined || to === undefined) {
    return Math.max(0, Math.round((Number(entry.h) || 0) * 60));
  }
  const span = to > from ? to - from : to - from + DAY;
  return Math.max(0, span - (Number(entry.pause) || 0));
}

export function cellMinutes(cell: TimeCell | null | undefined): number {
  return Array.isArray(cell) ? cell.reduce((sum, entry) => sum + minutes(entry), 0) : 0;
}
