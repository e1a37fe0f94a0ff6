// What other computers changed: the list behind the bell. It names customers and staff, so this computer keeps it
// encrypted under the firm's key.

import { createQueue } from "../../../core/base/queue.ts";
import { isRecord, uid } from "../../../core/base/records.ts";
import type { Blob64 } from "../../../core/data/meta.ts";
import { t } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { decrypt, encrypt } from "../../base/sec.ts";
import { signal } from "../../base/signal.ts";
import { S } from "../../base/state.ts";
import * as profiles from "../../data/profiles.ts";
import { toast } from "../../ui/index.tsx";
import { type Change, describe, type Line } from "./describe.ts";
import { tellSystem } from "./system.ts";

/** The changes that another computer sent in one go. */
export interface Batch {
  ops: readonly Change[];
  /** The user there; may be empty. */
  by?: string;
  /** When they were sent. */
  at?: number;
}

export interface Note {
  id: string;
  at: number;
  who: string;
  lines: Line[];
  /** Lines beyond those that are kept. */
  more: number;
  read: boolean;
}

const KEPT_NOTES = 60;
/** More than are shown: another user of this computer may see other ones. */
const KEPT_LINES = 100;
const SHOWN_LINES = 8;
const TOLD_LINES = 3;

let notes: Note[] = [];
export const noted = signal();

const itemOf = (firmId: string) => `pelmor:notes:${firmId || "main"}`;

export async function loadNotes(): Promise<void> {
  const { dek } = S;
  try {
    const blob: Blob64 = JSON.parse(localStorage.getItem(itemOf(profiles.active().id)) ?? "");
    const stored = dek && (await decrypt(dek, blob));
    if (Array.isArray(stored)) {
      const arrived = notes.length;
      notes = [...notes, ...stored.filter(isNote)].slice(0, KEPT_NOTES);
      // What arrived meanwhile has taken the place of the stored ones.
      if (arrived > 0) set(notes);
    }
  } catch {
    // Nothing there, refused, or from another key.
  }
  noted.tell();
}

const isNote = (note: unknown): note is Note => isRecord(note) && Array.isArray(note.lines);

const inTurn = createQueue();

function set(next: Note[]): void {
  notes = next;
  noted.tell();
  const { dek } = S;
  if (!dek) return;
  const item = itemOf(profiles.active().id);
  const write = async () => localStorage.setItem(item, JSON.stringify(await encrypt(dek, next)));
  // Where it is refused, the list lasts as long as the page.
  inTurn(write).catch(() => undefined);
}

/** For a firm that is deleted. */
export function forgetNotes(firmId: string): void {
  try {
    localStorage.removeItem(itemOf(firmId));
  } catch {
    // Then there are none.
  }
}

// ---- What the signed-in user may see ----

export function visibleNotes(): Note[] {
  return notes.filter(isVisible).map((note) => {
    const lines = note.lines.filter(({ view }) => canView(view));
    const more = Math.max(0, lines.length - SHOWN_LINES) + note.more;
    return { ...note, lines: lines.slice(0, SHOWN_LINES), more };
  });
}

function isVisible({ lines }: Note): boolean {
  return lines.some(({ view }) => canView(view));
}

/** What this user can't see stays new for the next one. */
export function readAll(): void {
  if (notes.some((note) => !note.read && isVisible(note))) {
    set(notes.map((note) => ({ ...note, read: note.read || isVisible(note) })));
  }
}

export function deleteAll(): void {
  set(notes.filter((note) => !isVisible(note)));
}

// ---- News ----

/** Sync tells every batch of another computer before it applies it. */
export function remote(batch: Batch | null | undefined): void {
  if (!S.data || !Array.isArray(batch?.ops)) return;
  const lines = describe(batch.ops);
  if (lines.length === 0) return;
  const who = senderOf(batch);
  const note: Note = {
    id: uid(),
    at: batch.at || Date.now(),
    who,
    lines: lines.slice(0, KEPT_LINES),
    more: Math.max(0, lines.length - KEPT_LINES),
    read: false,
  };
  set([note, ...notes].slice(0, KEPT_NOTES));

  const told = lines.filter(({ view }) => canView(view)).map(({ text }) => text);
  if (told.length === 0) return;
  const short = told.slice(0, TOLD_LINES).join(" · ") + (told.length > TOLD_LINES ? " …" : "");
  toast(t("{k}: {v}", { k: who, v: short }));
  tellSystem(t("{n} hat etwas geändert", { n: who }), short);
}

function senderOf({ by }: Batch): string {
  if (!by) return t("Ein anderer Computer");
  return by === S.user?.name ? t("{n} (anderer Computer)", { n: by }) : by;
}
