// The files that records name: photos, plans, attachments. Whoever writes one sends it, encrypted; the others fetch it
// when they need it first. The service knows a file by a sign only, and each computer makes the PDFs of documents itself.

import { createQueue } from "../../../core/base/queue.ts";
import { isRecord } from "../../../core/base/records.ts";
import { sha256 } from "../../../core/base/sha256.ts";
import type { SyncState } from "../../../core/cloud/sync/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import { onChange } from "../../base/changes.ts";
import { host } from "../../base/host.ts";
import { tFailure } from "../../base/i18n.ts";
import { nextTask } from "../../base/nextTask.ts";
import { readOnly } from "../../base/roles.ts";
import { dataKey, S } from "../../base/state.ts";
import { setFolderSync } from "../../data/folder.ts";
import { save } from "../../data/saving/index.ts";
import { ask, askFor } from "../account.ts";
import { bytesOf } from "../request.ts";
import { current, isFirms, knowComputer } from "./computer.ts";
import { inSlices, Left, stay } from "./slices.ts";

const GATHER = 1500;
const LOOK_AGAIN = 15 * 60_000;
/** A dialog that has stored a file and not yet the record with its name is open no longer. */
const NAMED_WITHIN = 3 * 3_600_000;
/** A deleted file may be needed again: by a record that somebody changed meanwhile, or that a backup brings back. */
const GONE_KEPT = 30 * 86_400_000;
const ASKED_AT_ONCE = 500;
const ID_LENGTH = 48;
const IV_BYTES = 12;
/** The host keeps these for itself. */
const INTERNAL = /^(Daten|Sicherungen)\//;

// ---- What the service gets ----

export const idOf = ({ ch }: SyncState, path: string) =>
  sha256(`${ch}:file:${path}`).slice(0, ID_LENGTH);

export async function seal(key: CryptoKey, content: Uint8Array<ArrayBuffer>): Promise<Blob> {
  const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES));
  const ct = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, content);
  // Each step takes time of its own with a large file.
  await nextTask();
  return new Blob([iv, ct], { type: "application/octet-stream" });
}

export async function unseal(key: CryptoKey, blob: ArrayBuffer): Promise<Uint8Array<ArrayBuffer>> {
  const rule = { name: "AES-GCM", iv: new Uint8Array(blob, 0, IV_BYTES) };
  return new Uint8Array(await crypto.subtle.decrypt(rule, key, new Uint8Array(blob, IV_BYTES)));
}

const filesOf = ({ ch }: SyncState) => `/v1/sync/${encodeURIComponent(ch)}/files`;

// ---- Which files there are ----

const DEPTH = 8;
const WITHOUT = new Set(["sync", "files", "gobd", "cloud", "settings", "time", "stamps"]);

/** The path of every file that a record names. */
export async function rels(data: FirmData): Promise<Set<string>> {
  const found = new Set<string>();
  const pause = inSlices(data);
  for (const [key, value] of Object.entries(data)) {
    if (WITHOUT.has(key) || typeof value !== "object") continue;
    for (const record of Object.values(value ?? {})) {
      collect(record, DEPTH - 1, found);
      await pause();
    }
  }
  return found;
}

/** Whether a record names one of these files. */
export function namesAny(record: object, paths: ReadonlySet<string>): boolean {
  const found = new Set<string>();
  collect(record, DEPTH, found);
  return [...found].some((path) => paths.has(path));
}

function collect(value: unknown, depth: number, found: Set<string>): void {
  if (typeof value !== "object" || value === null) return;
  const { id, rel } = value as { id?: unknown; rel?: unknown };
  if (id && typeof rel === "string" && rel.includes("/")) found.add(rel);
  if (depth > 0) for (const part of Object.values(value)) collect(part, depth - 1, found);
}

// ---- Sending ----

const inTurn = createQueue();
let waiting: ReturnType<typeof setTimeout> | undefined;
/** Which account's files were asked for, and when. */
let looked = { ch: "", at: 0 };
/** A full service is not asked again with every run. */
let restsUntil = 0;
/** Files that did not get through, there or here: how often, and until when the others go first. */
const failed = new Map<string, { times: number; until: number }>();
const rests = (path: string) => (failed.get(path)?.until ?? 0) > Date.now();
/** Paths that no record names yet, and when they were written. */
const unnamed = new Map<string, number>();
let mayBeNamed = false;

onChange(() => {
  mayBeNamed = unnamed.size > 0;
});

function put(path: string): void {
  const sync = here();
  // Signed out, or not among the others yet: it is looked for when that has changed.
  if (!sync) looked.at = Number.NEGATIVE_INFINITY;
  if (!sync || readOnly() || INTERNAL.test(path)) return;
  if (!sync.fpend.includes(path)) sync.fpend.push(path);
  delete sync.fdone[path];
  clearTimeout(waiting);
  waiting = setTimeout(() => {
    save();
    void send();
  }, GATHER);
}

/** Else nothing is sent, fetched or deleted. */
function here(): SyncState | undefined {
  const sync = host() ? current() : undefined;
  return sync && isFirms(sync) ? sync : undefined;
}

/** Sends what waits. From time to time it also looks for files from before the exchange began. */
export function send(): Promise<void> {
  return inTurn(async () => {
    const { data } = S;
    const sync = here();
    if (!data || !sync || readOnly() || Date.now() < restsUntil) return;
    const isLooking = looked.ch !== sync.ch || performance.now() - looked.at > LOOK_AGAIN;
    if (sync.fpend.every(rests) && !isLooking && !mayBeNamed) return;
    const before = JSON.stringify([sync.fpend, sync.ferr, sync.fgone]);
    let onItsWay = "";
    try {
      mayBeNamed = false;
      const known = await rels(data);
      keepNamed(known, data, sync);
      if (isLooking) {
        await clear(known, data, sync);
        await lookFor(known, data, sync);
      }
      // What is written meanwhile comes with the next turn: it may be a file that stays here.
      for (const path of sync.fpend.filter((path) => known.has(path) && !rests(path))) {
        onItsWay = path;
        await sendOne(path, data, sync);
        failed.delete(path);
      }
      if (!sync.fpend.some(rests)) sync.ferr = "";
    } catch (error) {
      // Who has signed out goes on with the next sign-in.
      if (error instanceof Left || !here()) return;
      console.warn(error);
      const code = codeOf(error);
      const isPassing = code === "cloud:away" || code === "cloud:busy";
      sync.ferr = code === "cloud:away" ? "" : tFailure(error);
      // Deleted files make room before the next attempt.
      if (code === "cloud:full") for (const path in sync.fgone) sync.fgone[path] = 0;
      if (onItsWay && code !== "cloud:full") putOff(onItsWay, isPassing);
      else if (!isPassing) restsUntil = Date.now() + LOOK_AGAIN;
    }
    if (JSON.stringify([sync.fpend, sync.ferr, sync.fgone]) !== before) save();
  });
}

/**
 * One file that can't be read, is refused, or is too large for a bad connection must neither hold back all others nor
 * be sent without end.
 */
function putOff(path: string, isPassing: boolean): void {
  const times = (failed.get(path)?.times ?? 0) + 1;
  const pause = isPassing ? Math.min(GATHER * 4 ** times, LOOK_AGAIN) : LOOK_AGAIN;
  failed.set(path, { times, until: Date.now() + pause });
}

/** The PDF of a document and an export are never named by a record, a file of an open dialog is a little later. */
function keepNamed(known: Set<string>, data: FirmData, sync: SyncState): void {
  const pdfs = new Set(Object.values(data.files ?? {}));
  for (const path of sync.fpend) {
    if (!known.has(path) && !pdfs.has(path)) unnamed.set(path, Date.now());
  }
  const paths = new Set([...sync.fpend, ...unnamed.keys()]);
  sync.fpend = [...paths].filter((path) => known.has(path));
  for (const [path, at] of unnamed) {
    if (known.has(path) || Date.now() - at > NAMED_WITHIN) unnamed.delete(path);
  }
}

async function sendOne(path: string, data: FirmData, sync: SyncState): Promise<void> {
  if (!sync.fpend.includes(path)) return;
  const content = await host()?.readFile(path);
  if (content) {
    await nextTask();
    stay(data);
    const body = await seal(dataKey(), content);
    await nextTask();
    stay(data);
    const device = await knowComputer();
    await askFor("PUT", `${filesOf(sync)}/${idOf(sync, path)}`, { body, device });
    stay(data);
  }
  // It may have been deleted while it was on its way.
  if (!sync.fpend.includes(path)) return void (await drop(path, sync));
  sync.fpend = sync.fpend.filter((other) => other !== path);
  if (content) sync.fdone[path] = 1;
}

/** What the service lacks is sent by whoever has it. It may have lost some: once a session all are asked for. */
async function lookFor(known: Set<string>, data: FirmData, sync: SyncState): Promise<void> {
  const isFirst = looked.ch !== sync.ch;
  const waits = new Set(sync.fpend);
  const open = [...known].filter((path) => (isFirst || !sync.fdone[path]) && !waits.has(path));
  for (let at = 0; at < open.length; at += ASKED_AT_ONCE) {
    const paths = open.slice(at, at + ASKED_AT_ONCE);
    const there = await findAll(paths, sync);
    stay(data);
    for (const path of paths) {
      if (there.has(path)) sync.fdone[path] = 1;
      else {
        delete sync.fdone[path];
        if (await host()?.exists(path)) sync.fpend.push(path);
      }
    }
    stay(data);
  }
  looked = { ch: sync.ch, at: performance.now() };
}

/** Those of them that the service has. */
async function findAll(paths: readonly string[], sync: SyncState): Promise<Set<string>> {
  const ids = paths.map((path) => idOf(sync, path));
  const answer = await ask("POST", `${filesOf(sync)}/have`, { ids }, await knowComputer());
  if (!isRecord(answer) || !Array.isArray(answer.have)) throw new Failure("cloud:refused", "?");
  const have = new Set(answer.have);
  return new Set(paths.filter((_, i) => have.has(ids[i])));
}

// ---- Fetching ----

const coming = new Map<string, Promise<Uint8Array<ArrayBuffer> | null>>();

/** Several parts of a screen may ask for the same file. */
function fetch(path: string): Promise<Uint8Array<ArrayBuffer> | null> {
  const known = coming.get(path);
  if (known) return known;
  const file = load(path).finally(() => coming.delete(path));
  coming.set(path, file);
  return file;
}

/** Files that nobody had sent yet when they were needed, and how often they were asked for since. */
const awaited = new Map<string, number>();
/** With every run; later only now and then: its computer may be switched off until tomorrow. */
const ASKED_OFTEN = 90;

export const lacking = (): ReadonlySet<string> => new Set(awaited.keys());

/** Answers the awaited files that have come. A record is often here before its photo or attachment is. */
export async function comeLate(): Promise<Set<string>> {
  const sync = here();
  const paths = [...awaited.keys()].filter((path) => !rests(path)).slice(0, ASKED_AT_ONCE);
  if (!sync || paths.length === 0) return new Set();
  const there = await findAll(paths, sync);
  for (const path of paths) {
    const asked = (awaited.get(path) ?? 0) + 1;
    awaited.set(path, asked);
    if (there.has(path)) awaited.delete(path);
    else if (asked >= ASKED_OFTEN) putOff(path, false);
  }
  return there;
}

async function load(path: string): Promise<Uint8Array<ArrayBuffer> | null> {
  const sync = here();
  if (!sync || INTERNAL.test(path)) return null;
  const device = await knowComputer();
  const wait = (error: unknown) => {
    if (!awaited.has(path)) awaited.set(path, 0);
    if (codeOf(error) === "cloud:missing") return null;
    throw error;
  };
  const response = await askFor("GET", `${filesOf(sync)}/${idOf(sync, path)}`, { device }).catch(
    wait,
  );
  // A large one that breaks off in the middle is not fetched anew with every run.
  const blob =
    response &&
    (await bytesOf(response).catch((error) => {
      putOff(path, true);
      return wait(error);
    }));
  if (!blob) return null;
  failed.delete(path);
  // One that arrived there damaged is none.
  const content = await unseal(dataKey(), blob).catch(console.warn);
  if (!content) return null;
  await host()?.writeFile(path, content);
  sync.fdone[path] = 1;
  return content;
}

function remove(path: string): void {
  const sync = here();
  if (!sync || readOnly() || INTERNAL.test(path)) return;
  const isNew = sync.fpend.includes(path) || unnamed.has(path);
  sync.fpend = sync.fpend.filter((known) => known !== path);
  delete sync.fdone[path];
  unnamed.delete(path);
  // A full service needs the room at once.
  if (isNew || Date.now() < restsUntil) return void drop(path, sync);
  sync.fgone = { ...sync.fgone, [path]: Date.now() };
  save();
}

/** Answers whether the service has it no longer. */
async function drop(path: string, sync: SyncState): Promise<boolean> {
  const device = await knowComputer();
  return askFor("DELETE", `${filesOf(sync)}/${idOf(sync, path)}`, { device }).then(
    () => true,
    (error) => codeOf(error) === "cloud:missing",
  );
}

/** Deletes at the service what was deleted here long ago and no record names. */
async function clear(known: Set<string>, data: FirmData, sync: SyncState): Promise<void> {
  // After a holiday a record that names it again may not be here yet.
  if (Date.now() - sync.at > LOOK_AGAIN) return;
  const gone = sync.fgone ?? {};
  for (const [path, at] of Object.entries(gone)) {
    const isNamed = known.has(path);
    if (!isNamed && Date.now() - at < GONE_KEPT) continue;
    if (isNamed || (await drop(path, sync))) delete gone[path];
    stay(data);
  }
}

setFolderSync({ put, fetch, remove });

// ---- What the settings show ----

export interface Usage {
  /** Bytes. */
  used: number;
  max: number;
  count: number;
}

export async function usage(): Promise<Usage | null> {
  const sync = here();
  const device = await knowComputer();
  const answer = sync && (await ask("GET", filesOf(sync), undefined, device).catch(() => null));
  const isRight =
    isRecord(answer) && [answer.used, answer.max, answer.count].every((n) => typeof n === "number");
  return isRight ? (answer as unknown as Usage) : null;
}

export function status(): { waiting: number; err: string } {
  const { fpend = [], ferr = "" } = S.data?.sync ?? {};
  return { waiting: fpend.length, err: ferr };
}
