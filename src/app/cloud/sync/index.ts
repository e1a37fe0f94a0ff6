// The firm on several computers: each writes its changes into a log on the cloud service soon after they are saved, and
// reads there what the others wrote. How that goes without losing anything stands in `src/core/cloud/sync`.

import { bytesToB64 } from "../../../core/base/bytes.ts";
import { isRecord } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { takeOther } from "../../../core/cloud/sync/changes.ts";
import { BATCHES_UNTIL_SNAPSHOT, type Batch, Exchange } from "../../../core/cloud/sync/exchange.ts";
import { type Conflict, moveTo, newSync, type SyncState } from "../../../core/cloud/sync/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { setDevice } from "../../../core/documents/gobd.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import { onChange } from "../../base/changes.ts";
import { host } from "../../base/host.ts";
import { tFailure } from "../../base/i18n.ts";
import { needAdmin, readOnly } from "../../base/roles.ts";
import { firm, S } from "../../base/state.ts";
import { arrived } from "../../data/folder.ts";
import { addAfterSave, flush, save, saveState } from "../../data/saving/index.ts";
import { addWork } from "../../data/work.ts";
import { shell } from "../../frame/index.tsx";
import { remote } from "../../frame/notify/index.ts";
import { guarded, render } from "../../frame/router.tsx";
import { ask, connected } from "../account.ts";
import { join, synced } from "../joins.ts";
import { active, current, knowComputer } from "./computer.ts";
import { keepCopy } from "./copy.ts";
import * as files from "./files.ts";
import { label, outcome } from "./label.ts";
import { logOf } from "./log.ts";
import { refill } from "./numbers.ts";
import { noteChanged, noteLacking, writeChanged } from "./pdfs.ts";
import { inSlices, Left, stay } from "./slices.ts";

export { active, knowComputer as device } from "./computer.ts";
export { label };

const PULL = 10_000;
const PUSH = 3000;
const PROGRESS = 200;
/** After a refusal that seconds don't change, such as a full service. */
const LONG = 5 * 60_000;
/** A connection comes back, and who has signed in anew wants to see it work. */
const SHORT_FAILURES = ["cloud:away", "cloud:busy", "cloud:login", "cloud:off"];

export type Reason = "start" | "timer" | "focus" | "save" | "enable";

/** One at a time. */
let running: Promise<void> | undefined;
/** Something may have changed here since the last run looked. */
let isChanged = true;
let isCounted = false;
/** What is being stored comes from a run: nobody else waits for it. */
let isOwnSave = false;
let restsUntil = 0;
let latest: { data: FirmData; exchange: Exchange } | undefined;

onChange(() => {
  isChanged = true;
  isCounted = false;
});

/** The same from run to run, until another state of the firm is loaded. */
function exchangeOf(data: FirmData, sync: SyncState): Exchange {
  if (latest?.data !== data) {
    const tell = (batch: Batch) => {
      noteChanged(data, batch.ops);
      try {
        if (sync.joined) remote(batch);
      } catch (error) {
        // The change itself matters more than the news of it.
        console.error(error);
      }
    };
    const ports = { log: logOf(data, sync), pause: inSlices(data, showProgress), tell };
    latest = { data, exchange: new Exchange(data, sync, ports) };
    isChanged = true;
  }
  return latest.exchange;
}

let shownAt = 0;

function showProgress(): void {
  if (!latest?.exchange.joining || performance.now() - shownAt < PROGRESS) return;
  shownAt = performance.now();
  synced.tell();
}

/** Whoever asks during a run waits for that one. */
export async function run(reason: Reason): Promise<void> {
  if (running || !active()) return running;
  // A document that is being written waits for no change from outside, and what is not stored here goes to nobody.
  const isEarly = guarded || saveState() !== "saved" || Date.now() < restsUntil;
  if (isEarly && reason !== "enable") {
    // Its number should be there when it is saved.
    if (guarded) await refill().catch(() => false);
    return;
  }
  running = runNow()
    .catch((error) => {
      if (!(error instanceof Left)) throw error;
    })
    .finally(() => {
      running = undefined;
      synced.tell();
    });
  return running;
}

/**
 * A run that is under way may have looked before the latest was stored, here or elsewhere; and none begins while
 * something waits for the disk.
 */
export async function runAnew(reason: Reason): Promise<void> {
  await running;
  if (await flush()) await run(reason);
}

async function runNow(): Promise<void> {
  // False: a newer window has the firm.
  if (await flush()) await exchangeOnce(firm());
}

async function exchangeOnce(data: FirmData): Promise<void> {
  const sync = current();
  if (!sync) return;
  const exchange = exchangeOf(data, sync);
  const { steps, applied } = exchange;
  const wasChanged = isChanged;
  isChanged = false;
  let isNew = false;
  try {
    const dev = await knowComputer();
    stay(data);
    isNew = sync.dev !== dev;
    moveTo(sync, dev);
    setDevice(sync.chain);
    await exchange.run({ canSend: !readOnly(), isChanged: wasChanged });
    isNew = (await refill()) || isNew;
    stay(data);
    Object.assign(sync, { at: Date.now(), err: "" });
    restsUntil = 0;
  } catch (error) {
    isChanged ||= wasChanged;
    if (error instanceof Left) throw error;
    stay(data);
    console.warn(error);
    sync.err = tFailure(error);
    if (!SHORT_FAILURES.includes(codeOf(error) ?? "")) restsUntil = Date.now() + LONG;
    if (!isCounted) await exchange.count();
    isCounted = true;
  }
  if (exchange.applied !== applied) showNews(data);
  void writeDocs(data);
  if (isNew || exchange.steps !== steps) saveOwn();
  if (sync.err) return;
  if (!readOnly()) void files.send();
  void takeLate(data).catch(console.warn);
}

/** Whatever was shown or written without a file, because its record was here first. */
async function takeLate(data: FirmData): Promise<void> {
  const paths = await files.comeLate();
  if (paths.size === 0 || S.data !== data) return;
  arrived.tell();
  noteLacking(data, paths);
  await writeDocs(data);
}

/** During a run, what was noted may not be taken over yet. */
async function writeDocs(data: FirmData): Promise<void> {
  await running;
  await writeChanged(data);
}

function showNews({ settings }: FirmData): void {
  region.set(settings);
  if (S.locked || guarded) return;
  shell();
  render(true);
}

function saveOwn(): void {
  isOwnSave = true;
  save();
}

// ---- On and off ----

/** `channel` is the firm's, where it is known. */
export async function enable(channel?: string): Promise<SyncState> {
  needAdmin();
  if (!connected()) throw new Failure("cloud:off");
  const data = firm();
  const known = channel || data.sync?.ch || (await firstChannel());
  const dev = await knowComputer();
  stay(data);
  if (data.sync?.ch && data.sync.ch === known) {
    // It was away for a while, like a computer without a connection.
    data.sync.on = true;
  } else {
    if (known) await keepCopy();
    stay(data);
    const conflicts = data.sync?.conflicts ?? [];
    const ch = known || newChannel();
    // The first computer has the firm already, and leaves a snapshot for the next.
    const begin = known ? { joined: false } : { joined: true, count: BATCHES_UNTIL_SNAPSHOT };
    data.sync = { ...newSync(), ...begin, on: true, ch, dev, conflicts };
  }
  latest = undefined;
  restsUntil = 0;
  save();
  await run("enable");
  // Two computers may have been the first at the same moment.
  const first = known || (await firstChannel().catch(() => ""));
  if (first && first !== data.sync.ch) return enable(first);
  return data.sync;
}

async function firstChannel(): Promise<string> {
  const answer = await ask("GET", "/v1/sync");
  const [first] = isRecord(answer) && Array.isArray(answer.items) ? answer.items : [];
  return isRecord(first) && typeof first.ch === "string" ? first.ch : "";
}

function newChannel(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(18));
  return bytesToB64(bytes).replaceAll("+", "-").replaceAll("/", "_");
}

/** The place in the log stays, so that it can go on there. */
export async function disable(): Promise<void> {
  needAdmin();
  const { sync } = firm();
  if (!sync) return;
  sync.on = false;
  save();
}

// ---- What the settings show ----

export interface Status {
  on: boolean;
  active: boolean;
  at: number;
  err: string;
  conflicts: number;
  /** Changes that were not sent yet. */
  pending: number;
  joining: { done: number; all: number } | null;
}

export function status(): Status {
  const { on = false, at = 0, err = "", conflicts = [] } = S.data?.sync ?? {};
  const { pending = 0, joining = null } = (on && latest?.data === S.data && latest?.exchange) || {};
  return { on, active: active(), at, err, conflicts: conflicts.length, pending, joining };
}

export const conflicts = (): readonly Conflict[] => S.data?.sync?.conflicts ?? [];

/** Settles a conflict: the other version takes the place of the one that stayed, or goes. */
export function resolve(id: string, isOther: boolean): void {
  const data = firm();
  const { sync } = data;
  const conflict = sync?.conflicts.find((known) => known.id === id);
  if (!sync || !conflict || readOnly()) return;
  if (isOther) {
    noteChanged(data, [{ p: conflict.p, v: conflict.other }]);
    takeOther(data, conflict);
    void writeDocs(data);
  }
  sync.conflicts = sync.conflicts.filter((known) => known !== conflict);
  region.set(data.settings);
  save();
}

// ---- When ----

let soon: ReturnType<typeof setTimeout> | undefined;

addAfterSave(() => {
  const isOwn = isOwnSave;
  isOwnSave = false;
  if (isOwn || running || !active()) return;
  clearTimeout(soon);
  soon = setTimeout(() => run("save"), PUSH);
});

addWork(async () => {
  setInterval(() => run("timer"), PULL);
  addEventListener("focus", () => run("focus"));
  const { sync } = firm();
  if (!sync) return;
  // Also while it is off: two computers must not go on with the same chain of seals.
  moveTo(sync, await knowComputer());
  setDevice(sync.chain);
  // A new computer stores what it was set up with, and must not wait for that: until then it has no numbers.
  await runAnew("start");
});

join({
  sync: { enable, disable, status, conflicts, label, outcome, resolve },
  ...(host() && { files: { status: files.status, usage: files.usage } }),
});
