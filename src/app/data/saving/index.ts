// Saving is implicit: every screen and service changes the firm's database in memory and calls `save`; nothing else
// writes it. After 350 ms of quiet one write runs at a time (`write.ts`), then the after-save work.

import { createQueue, debounce } from "../../../core/base/queue.ts";
import type { Meta } from "../../../core/data/meta.ts";
import { Failure } from "../../../core/failures.ts";
import { changed } from "../../base/changes.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import { readOnly } from "../../base/roles.ts";
import { signal } from "../../base/signal.ts";
import { dataKey, firm, S } from "../../base/state.ts";
import { confirm, tellFailure } from "../../ui/index.tsx";
import { inTurn, put } from "../store.ts";
import { encryptDatabase, writeDatabase } from "./write.ts";

const QUIET = 350;
/** The last part of that quiet is time enough to look for what changed. */
const LOOK = 200;
const RECOUNT = 400;
/** Somebody who goes on typing holds a write back no longer than this. It then stops the page for a moment. */
const PATIENCE = 30_000;
const LINK_TIME = 3000;
/** A busy computer needs a second to begin a new page. */
const FIRST_WAIT = 2000;

// ---- What the top bar shows ----

export type SaveState = "saving" | "saved" | "err";

let state: SaveState = "saved";
const shown = signal();
export const onSaveState = shown.on;

export function saveState(): SaveState {
  return state;
}

function show(next: SaveState): void {
  if (next === state) return;
  state = next;
  shown.tell();
}

// ---- Where later domains join in ----

const afterSave: (() => unknown)[] = [];
const recounts: (() => unknown)[] = [];
const questions: (() => Promise<boolean>)[] = [];
const beforeEnd: (() => unknown)[] = [];

/** Runs after every successful write, in the order of joining; nobody waits for it. */
export function addAfterSave(run: () => unknown): void {
  afterSave.push(run);
}

/** Runs when a series of changes has come to rest: for the counters of the menu. */
export function addRecount(run: () => unknown): void {
  recounts.push(run);
}

/** Is asked before the page ends: unsaved work on the screen may keep the user. */
export function addLeaveQuestion(mayLeave: () => Promise<boolean>): void {
  questions.push(mayLeave);
}

/** Is waited for before the page ends: files that are still on their way to the disk. */
export function addBeforeEnd(wait: () => unknown): void {
  beforeEnd.push(wait);
}

function runAll(list: readonly (() => unknown)[]): void {
  for (const run of list) {
    const result = new Promise((resolve) => resolve(run()));
    result.catch(console.error);
  }
}

// ---- Saving ----

/** How often a change was reported, and up to which of them the store is. */
let asked = 0;
let stored = 0;
/** When the oldest change was made that is not stored yet, and the newest. */
let waitingSince = 0;
let lastChange = 0;
/** Ends the wait for quiet. */
let hurry = () => {};
/** Of the last failure: signing out tries again several times. */
let closeNotice = () => {};
/** This page may not write any more: the store belongs to another firm, window or state. */
let closed = false;

const inQueue = createQueue();

const trigger = debounce(() => void inQueue(() => write(false)), LOOK);
const recount = debounce(() => runAll(recounts), RECOUNT);

/** Whether something was changed that is not stored, as far as this page knows. */
export function isPending(): boolean {
  return !closed && asked !== stored;
}

/** Whatever changes now may be lost: the page is about to end, or another one has the firm. */
export const isOver = () => closed;

export function save(): void {
  changed();
  if (!S.data || readOnly()) return;
  lastChange = performance.now();
  if (!isPending()) waitingSince = lastChange;
  asked++;
  if (closed) return;
  show("saving");
  trigger();
  recount();
}

/**
 * Writes what was changed up to the call; who goes on changing keeps nobody waiting. False: that failed; the user has
 * been told, and the change stays pending.
 */
export async function flush(): Promise<boolean> {
  const upTo = asked;
  hurry();
  await inQueue(async () => {});
  while (isPending() && stored < upTo) {
    trigger.cancel();
    if (!(await inQueue(() => write(true)))) return false;
  }
  return !closed;
}

/** Answers whether the store holds every change up to the moment of the call. */
async function write(atOnce: boolean): Promise<boolean> {
  const { data, dek } = S;
  if (!isPending() || !data || !dek) return true;
  const upTo = asked;
  const begin = performance.now();
  const canWait = !atOnce && begin - waitingSince < PATIENCE;
  const calm = canWait ? { isStale: () => asked !== upTo, quiet } : undefined;
  try {
    // A change in the middle has asked for a write of its own, which takes both.
    if (!(await writeDatabase(data, dek, calm))) return false;
  } catch (error) {
    // A newer window has the firm, and this one has paused.
    if (closed) return false;
    show("err");
    closeNotice();
    closeNotice = tellFailure(error, t("Speichern fehlgeschlagen"));
    return false;
  }
  stored = upTo;
  // Whatever still waits was changed since.
  waitingSince = begin;
  if (!isPending()) show("saved");
  runAll(afterSave);
  return true;
}

function quiet(): Promise<void> {
  return new Promise((resolve) => {
    hurry = resolve;
    setTimeout(resolve, lastChange + QUIET - performance.now());
  });
}

/** Stores the record that is readable before login by itself. When that fails, the next write takes it along. */
export async function saveMeta(): Promise<void> {
  if (!S.meta || closed) return;
  try {
    await put("meta", S.meta);
  } catch (error) {
    if (S.data && !readOnly()) {
      // A write that is under way takes this for a change and leaves everything to the next one.
      if (isPending()) trigger();
      asked++;
    }
    throw error;
  }
}

/**
 * For what the readable record and the encrypted data have to tell alike: both are stored in one step, and no other
 * write comes between. When that fails, `change` is taken back by what it answers.
 */
export function saveTogether(change: () => () => void): Promise<void> {
  return inQueue(async () => {
    if (closed) throw new Failure("firm:elsewhere");
    const undo = change();
    try {
      await writeDatabase(firm(), dataKey());
    } catch (error) {
      undo();
      throw error;
    }
  });
}

/** The firm as it is now: the readable record, and the JSON text of the encrypted database. */
export function snapshot(): Promise<{ meta: Meta | null; data: Blob }> {
  return inQueue(async () => {
    const meta = structuredClone(S.meta);
    return { meta, data: await encryptDatabase(firm(), dataKey()) };
  });
}

// ---- The ways out ----

/** Nothing is written from this page any more, although timers of its services go on calling `save`. */
export function endWriting(): void {
  closed = true;
  trigger.cancel();
}

/**
 * For whatever ends this page or puts something else in the store's place. `step` runs when everything is written and
 * this page writes no more; if it fails, the page goes on as before. False: the user stays.
 */
export async function leave(step: () => unknown = () => undefined): Promise<boolean> {
  if (!(await mayEnd())) return false;
  endWriting();
  try {
    await inTurn(async () => undefined);
    await step();
  } catch (error) {
    closed = false;
    if (isPending()) trigger();
    throw error;
  }
  return true;
}

/** Leaves and loads the page anew: it comes up with its first screen. */
export async function restart(step?: () => unknown): Promise<boolean> {
  if (!(await leave(step))) return false;
  history.replaceState(null, "", "#");
  void reload();
  return true;
}

/** Escape stops the browser on its way, and what is typed into the old page would be lost: it takes nothing any more. */
async function reload(): Promise<void> {
  document.body.inert = true;
  for (let wait = FIRST_WAIT; ; wait *= 2) {
    location.reload();
    await new Promise((next) => setTimeout(next, wait));
  }
}

/** Everything is written, or the user gives up what can't be. */
async function mayEnd(): Promise<boolean> {
  for (const mayLeave of questions) if (!(await mayLeave())) return false;
  await Promise.all(beforeEnd.map((wait) => wait()));
  while ((await flush()) && isPending());
  return !isPending() || dropsChanges();
}

let question: Promise<boolean> | undefined;

/** Somebody who presses the window's close button again meets the same question. */
function dropsChanges(): Promise<boolean> {
  question ??= confirm({
    title: t("Änderungen nicht gespeichert"),
    text: t(
      "Die letzten Änderungen konnten nicht gespeichert werden. Wenn Sie fortfahren, gehen sie verloren.",
    ),
    ok: t("Änderungen verwerfen"),
    cancel: t("Zurück"),
    danger: true,
  }).finally(() => {
    question = undefined;
  });
  return question;
}

let linkedAt = -LINK_TIME;

/** A "mailto:" or "tel:" link leaves the page only in name: for a moment nobody is asked about it. */
export function followsLink(): void {
  linkedAt = performance.now();
}

/** Opens such a link without an element to press. */
export async function openLink(link: string): Promise<void> {
  const bridge = host();
  if (bridge) {
    await bridge.openExternal(link);
  } else {
    followsLink();
    location.href = link;
  }
}

addEventListener("beforeunload", (event) => {
  if (!isPending()) return;
  void flush();
  if (performance.now() - linkedAt > LINK_TIME) event.preventDefault();
});
