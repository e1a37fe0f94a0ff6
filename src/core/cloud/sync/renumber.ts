// Two computers that are offline for long count on by themselves, and may give out the same number. Whoever comes later
// into the log takes another one, as long as nobody outside can have seen it.

import { stableJSON, uid } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { peekNumber, takeNumber } from "../../data/numbers.ts";
import type { NumberKind } from "../../data/settings.ts";
import { hash, read } from "./records.ts";
import { entryOf } from "./spread.ts";
import type { Op, SyncState } from "./state.ts";

interface Numbered {
  id: string;
  number: string;
}

interface Row {
  record: Numbered;
  kind: NumberKind;
  date?: string;
  /** It may be in somebody's hands. */
  isOut?: boolean;
}

const ROWS: Readonly<Record<string, (data: FirmData) => Row[]>> = {
  docs: ({ docs, handedOver = [] }) =>
    docs.map((record) => ({
      record,
      kind: record.type,
      date: record.date,
      isOut: record.status !== "entwurf" || handedOver.includes(record.id),
    })),
  reports: ({ reports }) =>
    reports.map((record) => ({
      record,
      kind: "bericht",
      date: record.date,
      isOut: record.signature !== null,
    })),
  customers: ({ customers }) => customers.map((record) => ({ record, kind: "kunde" })),
  employees: ({ employees }) => employees.map((record) => ({ record, kind: "mitarbeiter" })),
  sites: ({ sites }) => sites.map((record) => ({ record, kind: "baustelle" })),
};

/** `ops` have just arrived. */
export function renumber(
  data: FirmData,
  sync: SyncState,
  ops: readonly Op[],
  from: { dev: string; at: number },
): void {
  const arrived = new Set(ops.map(({ p }) => p));
  for (const [list, rowsOf] of Object.entries(ROWS)) {
    if (!ops.some(({ p }) => p.startsWith(`a/${list}/`))) continue;
    const pathOf = ({ id }: Numbered) => `a/${list}/${id}`;
    const rows = rowsOf(data);
    const taken = new Map<string, Row>();
    for (const row of rows) {
      const { record } = row;
      if (record.number && arrived.has(pathOf(record))) taken.set(record.number, row);
    }
    for (const row of rows) {
      const { record } = row;
      const other = taken.get(record.number);
      if (!other || other.record === record || !isChanged(data, sync, pathOf(record))) continue;
      // Where only this one is out, the other computer has seen nothing to change: its draft gets a new number here.
      const draft = [row, other].find(
        ({ kind, date, isOut }) => !isOut && peekNumber(data, kind, date).num !== record.number,
      );
      if (draft) {
        draft.record.number = takeNumber(data, draft.kind, draft.date);
      } else {
        // Nothing can take it back: somebody has to know.
        const conflict = { id: uid(), p: pathOf(other.record), other: stableJSON(other.record) };
        sync.conflicts.unshift({ ...conflict, ...from, kept: "local", isTwin: true });
      }
    }
  }
}

/**
 * A backup from the moment in which two drafts had one number brings both back. `ops` are about to be sent. Answers
 * whether any of them has changed by this.
 */
export function partDrafts(data: FirmData, ops: readonly Op[]): boolean {
  let isAny = false;
  const sent = new Set(ops.map(({ p }) => p));
  for (const list of ["docs", "reports"]) {
    if (!ops.some(({ p }) => p.startsWith(`a/${list}/`))) continue;
    const rows = ROWS[list]?.(data) ?? [];
    const isOpen = ({ record, isOut }: Row) => !isOut && sent.has(`a/${list}/${record.id}`);
    const taken = new Set(rows.filter((row) => !isOpen(row)).map(({ record }) => record.number));
    for (const { record, kind, date } of rows.filter(isOpen)) {
      const isTwin = record.number && taken.has(record.number);
      // A pattern without a running number has no other one.
      if (isTwin && peekNumber(data, kind, date).num !== record.number) {
        record.number = takeNumber(data, kind, date);
        isAny = true;
      }
      taken.add(record.number);
    }
  }
  return isAny;
}

/** The others have it otherwise, or not at all. */
function isChanged(data: FirmData, { base }: SyncState, path: string): boolean {
  return hash(read(data, path) ?? "") !== entryOf(base, path);
}
