// One run between this computer and the log of its firm: first what the others wrote, then what changed here. A change
// names the version that it replaces. Where two computers are at it in the same moment, the log holds both changes and
// everybody leaves out the later one; its computer meets the other's change, decides, and writes again. So nobody
// replaces what he has not seen.

import type { FirmData } from "../../data/firm.ts";
import { changes, hashOf, isValid, note, type Pause, receive } from "./changes.ts";
import { hash, recordsOf } from "./records.ts";
import { partDrafts, renumber } from "./renumber.ts";
import { partSeals } from "./seals.ts";
import { entryOf, keysOf } from "./spread.ts";
import type { Op, SyncState } from "./state.ts";

export interface Batch {
  /** When it was sent. */
  at: number;
  /** The user there; may be empty. */
  by: string;
  ops: Op[];
}

export interface Entry {
  seq: number;
  /** Tells it from another one with this number. */
  id: string;
  dev: string;
  at: number;
  open(): Promise<Batch>;
}

/** The whole firm as the log has it up to an entry. */
export interface Snapshot {
  seq: number;
  /** Of that entry. */
  id?: string;
  dev: string;
  at: number;
  ops: Op[];
}

export interface Log {
  /** Answers the number of the newest entry. */
  send(ops: Op[]): Promise<{ last: number; id: string }>;
  read(after: number): Promise<{ items: Entry[]; more: boolean; last: number }>;
  load(): Promise<Snapshot | null>;
  keep(snapshot: Pick<Snapshot, "seq" | "id" | "ops">): Promise<unknown>;
}

export interface Ports {
  log: Log;
  pause: Pause;
  /** Hears what another computer changed before that is taken over. */
  tell(batch: Batch): void;
}

const OPS_AT_ONCE = 400;
/** A larger batch would stop the page while it is read or encrypted. */
const CHARS_AT_ONCE = 250_000;
export const BATCHES_UNTIL_SNAPSHOT = 300;
/** Behind every entry: asks for none of them, only where the log ends. */
const NEWEST = 1e15;
/** Where others never stop writing, the next run goes on. */
const ROUNDS = 5;

export class Exchange {
  /** Records that the runs so far have changed here, and everything that has to be saved. */
  applied = 0;
  steps = 0;
  /** Changes that the others don't have yet, when they were last counted. */
  pending = 0;
  /** While the firm's state is taken over. */
  joining: { done: number; all: number } | null = null;
  private readonly data: FirmData;
  private readonly sync: SyncState;
  private readonly ports: Ports;

  constructor(data: FirmData, sync: SyncState, ports: Ports) {
    this.data = data;
    this.sync = sync;
    this.ports = ports;
  }

  /** `isChanged`: something may have changed here since the last run. */
  async run({ canSend, isChanged }: { canSend: boolean; isChanged: boolean }): Promise<void> {
    const hasNews = await this.pull(isChanged);
    if (!canSend || !(isChanged || hasNews)) return;
    for (let round = 0; round < ROUNDS && (await this.push()); round++) await this.pull(true);
    if (this.sync.count >= BATCHES_UNTIL_SNAPSHOT) await this.keep();
  }

  async count(): Promise<void> {
    this.pending = (await changes(this.data, this.sync, this.ports.pause)).length;
  }

  /** Answers whether the log had anything new. Whoever is about to write looks at it in any case. */
  private async pull(isWriting: boolean): Promise<boolean> {
    const { sync, ports } = this;
    const before = sync.seq;
    if (!sync.joined && sync.seq === 0) await this.load();
    const { last } = await ports.log.read(NEWEST);
    for (let isMore = isWriting || last !== sync.seq; isMore; ) isMore = await this.readOn();
    // Whatever else was on its way has not arrived.
    sync.sent = {};
    const hasNews = !sync.joined || sync.seq !== before;
    sync.joined = true;
    return hasNews;
  }

  /** Answers whether there is more. */
  private async readOn(): Promise<boolean> {
    const { sync, ports } = this;
    // A service that has lost a part of its log gives the numbers anew: the last entry tells whether it is the same log.
    const { items, more, last } = await ports.log.read(Math.max(0, sync.seq - 1));
    const tip = items[0]?.seq === sync.seq ? items.shift() : undefined;
    if (last < sync.seq || (tip && sync.tip && tip.id !== sync.tip)) {
      await this.startOver();
      return true;
    }
    if (items[0] && items[0].seq !== sync.seq + 1) {
      // The entries in between are gone; the snapshot holds what they did.
      if (!(await this.load())) throw new Error("The log has a gap.");
      return true;
    }
    for (const entry of items) await this.take(entry);
    return more;
  }

  private async take(entry: Entry): Promise<void> {
    const { sync, ports } = this;
    const { seq, id, dev, at } = entry;
    const batch = await entry.open();
    if (dev !== sync.dev) {
      const ops = batch.ops.filter((op) => isValid(sync, op));
      if (ops.length > 0) ports.tell({ ...batch, ops });
    }
    await this.receive(batch.ops, { dev, at });
    Object.assign(sync, { seq, tip: id });
    this.steps++;
  }

  private async receive(ops: readonly Op[], from: { dev: string; at: number }): Promise<void> {
    const { data, sync, ports } = this;
    const origin = { ...from, prefer: sync.joined ? "local" : "remote" } as const;
    for (const op of ops) {
      if (receive(data, sync, op, origin)) this.applied++;
      if (this.joining) this.joining.done++;
      const rest = ports.pause();
      if (rest) await rest;
    }
    renumber(data, sync, ops, from);
  }

  /** Takes over the firm's last snapshot. False: there is none that leads on. */
  private async load(): Promise<boolean> {
    const { data, sync, ports } = this;
    const snapshot = await ports.log.load();
    if (!snapshot || snapshot.seq <= sync.seq) return false;
    const { items, last } = await ports.log.read(snapshot.seq - 1);
    const tip = items[0]?.seq === snapshot.seq ? items[0].id : "";
    // It is from before the service lost the end of its log.
    if (snapshot.seq > last || (tip && snapshot.id && tip !== snapshot.id)) return false;
    if (!sync.joined) partSeals(data, sync.chain, snapshot.ops);
    const there = new Set(snapshot.ops.map(({ p }) => p));
    const gone = [...keysOf(sync.base)].filter((p) => !there.has(p));
    const ops = [...gone.map((p) => ({ p, v: null })), ...snapshot.ops];
    this.joining = { done: 0, all: ops.length };
    await this.receive(ops, snapshot).finally(() => {
      this.joining = null;
    });
    Object.assign(sync, { seq: snapshot.seq, tip });
    this.steps++;
    return true;
  }

  /** The service has lost what this computer had read there. All that is here goes there again, and nothing is replaced. */
  private async startOver(): Promise<void> {
    const { sync } = this;
    Object.assign(sync, { seq: 0, tip: "", base: [], texts: {}, sent: {}, pool: {}, fdone: {} });
    sync.count = BATCHES_UNTIL_SNAPSHOT;
    await this.load();
  }

  /** Answers whether others wrote in between: then what they did comes first. */
  private async push(): Promise<boolean> {
    const { data, sync, ports } = this;
    let ops = await changes(data, sync, ports.pause);
    if (partDrafts(data, ops)) ops = await changes(data, sync, ports.pause);
    this.pending = ops.length;
    for (const batch of inBatches(ops)) {
      sync.sent = Object.fromEntries(batch.map(({ p, v }) => [p, hashOf(v)]));
      const { last, id } = await ports.log.send(batch);
      sync.count++;
      this.steps++;
      if (last !== sync.seq + 1) return true;
      for (const op of batch) note(sync, op);
      Object.assign(sync, { seq: last, tip: id, sent: {} });
      this.pending -= batch.length;
    }
    return false;
  }

  /** Stores the firm for those who join later. What was changed meanwhile is not in the log yet: then it waits. */
  private async keep(): Promise<void> {
    const { data, sync, ports } = this;
    const ops: Op[] = [];
    for (const [p, v] of recordsOf(data)) {
      if (hash(v) !== entryOf(sync.base, p)) return;
      ops.push({ p, v });
      const rest = ports.pause();
      if (rest) await rest;
    }
    if (ops.length !== [...keysOf(sync.base)].length) return;
    const isField = ({ p }: Op) => p.startsWith("f/");
    const ordered = [...ops.filter((op) => !isField(op)), ...ops.filter(isField)];
    await ports.log.keep({ seq: sync.seq, id: sync.tip, ops: ordered });
    Object.assign(sync, { count: 0, snapAt: Date.now() });
    this.steps++;
  }
}

function* inBatches(ops: readonly Op[]): Generator<Op[]> {
  let batch: Op[] = [];
  let length = 0;
  for (const op of ops) {
    const size = op.p.length + (op.v?.length ?? 0);
    if (batch.length === OPS_AT_ONCE || (batch.length > 0 && length + size > CHARS_AT_ONCE)) {
      yield batch;
      batch = [];
      length = 0;
    }
    batch.push(op);
    length += size;
  }
  if (batch.length > 0) yield batch;
}
