// Several computers on one service, without a network: they write, fail, restart and come back in any order.

import { afterEach, expect, test } from "vitest";
import type { FirmData } from "../../data/firm.ts";
import { emptyData, newCustomer, newDoc, setNumberPool, takeNumber } from "../../data/index.ts";
import { setDevice, sweep } from "../../documents/gobd.ts";
import type { CostEntry } from "../../sites/cost.ts";
import { newSite } from "../../sites/site.ts";
import { BATCHES_UNTIL_SNAPSHOT, type Batch, Exchange, type Log } from "./exchange.ts";
import { fill, pooled, refills } from "./pool.ts";
import { hash, recordsOf } from "./records.ts";
import { entryOf } from "./spread.ts";
import { beginAnew, moveTo, newSync, type SyncState } from "./state.ts";

/**
 * Plays random lives of three computers against one log in memory, and checks that they end with
 * equal records and that nothing written has vanished unnoticed. A seeded dice picks edits,
 * failures, restarts, restored backups and the moments at which runs overlap. Each written value
 * carries a numbered sign, and the world notes where a sign may rightly have gone: replaced, lost
 * with a disk or put in a conflict list. After the random steps all computers go online, stop
 * working and sync in turns before the comparison. They share one dice, so one more throw changes
 * everything after it.
 */
const DAY = "2026-05-01";

/** For a longer run: `STEPS=10000 SEED=7 npm test src/core/cloud/sync -- --testTimeout=500000`. */
const STEPS = Number(process.env.STEPS) || 250;
const SEEDS = process.env.SEED ? [Number(process.env.SEED)] : [1, 2, 3, 4, 5, 6];

/** Falls the same way every time. */
class Dice {
  private state: number;

  constructor(seed: number) {
    this.state = seed;
  }

  below(n: number): number {
    // `Math.imul` keeps the low 32 bits of the product, and `>>> 0` makes the sum unsigned, so
    // that the quotient below stays from 0 up to, but not including, 1.
    this.state = (Math.imul(this.state, 1664525) + 1013904223) >>> 0;
    // Seed 1 gives the state 1015568748, about 0.236 of the range: `below(8)` answers 1 and
    // `below(15)` answers 3.
    return Math.floor((this.state / 2 ** 32) * n);
  }

  /** One time in so many. */
  oneIn(n: number): boolean {
    return this.below(n) === 0;
  }

  of<T>(list: readonly T[]): T {
    // An empty list gives undefined in spite of the type, so callers pass it on to `change` or use
    // `?.`.
    return list[this.below(list.length)] as T;
  }
}

/** Each change carries a sign, so that it can be looked for in the end. */
const SIGN = /§\d+§/g;

class World {
  readonly dice: Dice;
  readonly computers: Computer[] = [];
  readonly log: { dev: string; id: string; text: string }[] = [];
  snapshot = "";
  readonly numbers = new Map<string, number>();
  signs = 0;
  /** Replaced by somebody who saw them, or lost with the only disk that had them. */
  readonly given = new Set<string>();
  /** In a list of conflicts. */
  readonly listed = new Set<string>();
  /** Numbers of which somebody was told that two documents went out with them. */
  readonly twins = new Set<string>();
  readonly invoices: string[] = [];

  constructor(seed: number) {
    this.dice = new Dice(seed);
    for (const name of ["a", "b", "c"]) this.computers.push(new Computer(this, name));
    const [first] = this.computers;
    // The first computer founds the firm: it has nothing to join, and its full count makes its
    // first complete run try to store a snapshot for the others.
    if (first) Object.assign(first.sync, { joined: true, count: BATCHES_UNTIL_SNAPSHOT });
    setNumberPool((data, kind, date, take) => {
      // The pool is one for the whole module, so the computer is found by the identity of its
      // data. It has to be looked up each time, because a restart replaces that object.
      const computer = this.computers.find((each) => each.data === data);
      return computer ? pooled(data, computer.sync, kind, date, take) : null;
    });
  }

  sign = () => `§${++this.signs}§`;

  note(signs: Set<string>, value: unknown): void {
    // Works on records and on their JSON text alike; a missing value becomes null and adds no
    // sign.
    for (const sign of JSON.stringify(value ?? null).match(SIGN) ?? []) signs.add(sign);
  }
}

class Computer {
  data: FirmData = { ...emptyData(), catalog: [], createdAt: 1 };
  /**
   * What a restart finds. Anything changed in memory since the last `save` is gone then.
   */
  disk = "";
  readonly backups: string[] = [];
  isOnline = true;
  exchange?: Exchange;
  running?: Promise<void>;
  private readonly world: World;
  private readonly name: string;

  constructor(world: World, name: string) {
    this.world = world;
    this.name = name;
    // The sync state lives inside the firm's data, so it is saved, backed up and restored together
    // with it.
    this.data.sync = { ...newSync(), on: true, dev: name };
    this.save();
  }

  get sync(): SyncState {
    return this.data.sync as SyncState;
  }

  save(): void {
    this.disk = JSON.stringify(this.data);
  }

  private seal(): void {
    // All three computers share the one sealing module, so each names its own chain before it
    // seals.
    setDevice(this.sync.chain);
    sweep(this.data);
  }

  /** Another state of the firm, or the same after a restart. */
  start(text: string): void {
    this.data = JSON.parse(text);
    moveTo(this.sync, this.name);
    // The old exchange holds the old data object. A run still under way notices the replacement
    // and ends with "stopped".
    this.exchange = undefined;
    this.save();
  }

  /** Takes its time, and may break at any moment. */
  private async reach(): Promise<void> {
    const { dice } = this.world;
    // Waits for none to three turns, in which the runs of the other computers can get ahead.
    for (let n = dice.below(4); n > 0; n--) await null;
    if (!this.isOnline || dice.oneIn(50)) throw new Error("offline");
  }

  private serviceFor(data: FirmData): Log {
    const { world, name } = this;
    const { log } = world;
    const asked = async <T>(answer: () => T): Promise<T> => {
      // A failure here means that the service did nothing. One after the answer means that it did
      // the work and the caller doesn't know, such as a batch that is in the log though its sender
      // heard "offline".
      await this.reach();
      const result = answer();
      await this.reach();
      if (this.data !== data) throw new Error("stopped");
      return result;
    };
    return {
      send: (ops) =>
        asked(() => {
          // When the log has lost its end, its numbers are given again; the sign count and the
          // dice tell the new entry from the old one with the same number.
          const id = `entry ${log.length} ${world.signs} ${world.dice.below(1e9)}`;
          log.push({ dev: name, id, text: JSON.stringify({ at: 0, by: "", ops }) });
          return { last: log.length, id };
        }),
      read: (after) =>
        asked(() => {
          // Three at a time, so that readers have to ask again: after 4 in a log of 9 come 5, 6
          // and 7, and `more` is true.
          const items = log.slice(after, after + 3).map(({ dev, id, text }, i) => {
            const open = async (): Promise<Batch> => JSON.parse(text);
            return { seq: after + i + 1, dev, id, at: Date.now(), open };
          });
          return { items, more: after + items.length < log.length, last: log.length };
        }),
      load: () => asked(() => (world.snapshot ? JSON.parse(world.snapshot) : null)),
      keep: (snapshot) =>
        asked(() => {
          world.snapshot = JSON.stringify({ ...snapshot, dev: name, at: Date.now() });
        }),
    };
  }

  /** Answers the run that is under way. */
  run(): Promise<void> {
    // Whoever calls during a run gets the same promise, so one computer never has two runs at
    // once.
    this.running ??= this.runNow().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async runNow(): Promise<void> {
    const { data, world } = this;
    if (!this.sync.on) return;
    const pause = () => {
      // Is asked between records, so a restart in the middle stops the old run before it goes on
      // with data that nobody uses any more.
      if (this.data !== data) throw new Error("stopped");
      // Somebody goes on working meanwhile.
      if (world.dice.oneIn(50)) this.work();
      return world.dice.oneIn(10) ? Promise.resolve() : undefined;
    };
    const ports = { log: this.serviceFor(data), pause, tell: () => undefined };
    this.exchange ??= new Exchange(data, this.sync, ports);
    // These short lives would seldom reach the real number of batches, so now and then a snapshot
    // is made due.
    if (world.dice.oneIn(10)) this.sync.count = BATCHES_UNTIL_SNAPSHOT;
    try {
      await this.exchange.run({ canSend: true, isChanged: true });
      for (const { key, min, count } of refills(data, this.sync, DAY)) {
        // Plays the service that hands out number ranges: with 12 given last, a minimum of 5 and a
        // count of 3, the range is 13 to 15. Nothing waits between reading and setting the last
        // number, so ranges don't overlap.
        const from = Math.max((world.numbers.get(key) ?? 0) + 1, min);
        const to = from + count - 1;
        world.numbers.set(key, to);
        fill(this.sync, key, from, to);
      }
    } catch (error) {
      // Only the two staged failures may end a run; any other error has to fail the test.
      if (!/^(offline|stopped)$/.test(String((error as Error).message))) throw error;
    }
    if (this.data !== data) return;
    // Noted after each completed run, because a later one may drop a conflict from the list again.
    for (const { other, isTwin } of this.sync.conflicts) {
      world.note(world.listed, other);
      if (isTwin) world.twins.add(JSON.parse(other ?? "").number);
    }
    this.save();
  }

  /** One change by its user. */
  work = (): void => {
    const { data, world } = this;
    const { dice, sign, given } = world;
    const { customers, docs, settings, sites, time } = data;
    data.gear ??= { items: [], requests: [] } as unknown as NonNullable<FirmData["gear"]>;
    const gear = data.gear.items as { id: string; name: string }[];
    const change = <T extends object>(record: T | undefined, field: keyof T) => {
      if (!record) return;
      // The old value is noted before it is overwritten: its user saw it, so its sign may
      // disappear.
      world.note(given, record[field]);
      Object.assign(record, { [field]: sign() });
    };
    switch (dice.below(15)) {
      case 0:
        customers.push({ ...newCustomer(), company: sign() });
        break;
      case 1:
      case 2:
        change(dice.of(customers), "company");
        break;
      case 3:
        if (customers.length > 4) {
          world.note(given, customers.splice(dice.below(customers.length), 1));
        }
        break;
      case 4: {
        const number = takeNumber(data, "angebot", DAY);
        const status = dice.oneIn(3) ? "offen" : "entwurf";
        docs.push({ ...newDoc(data, "angebot"), date: DAY, number, status, subject: sign() });
        break;
      }
      case 5:
        change(settings.texts, "greeting");
        break;
      case 6: {
        // Adds what is missing without replacing cells that exist. Two people and three days are
        // few enough for the computers to meet in the same cell.
        time["2026-05"] = { a: {}, b: {}, ...time["2026-05"] };
        change(time["2026-05"][dice.of(["a", "b"])], String(dice.below(3) + 1));
        break;
      }
      case 7:
        gear.push({ id: `g${sign()}`, name: sign() });
        break;
      case 8:
        change(dice.of(gear), "name");
        break;
      case 9:
        // From the fourth site on, single fields of the existing ones change, so that several
        // computers work on different parts of one record.
        if (sites.length < 4) sites.push({ ...newSite(), name: sign() });
        else change(dice.of(sites), dice.of(["name", "notes", "street", "city"] as const));
        break;
      case 10:
        dice.of(sites)?.costs.push({ id: `c${sign()}`, text: sign() } as CostEntry);
        break;
      case 11:
        change(dice.of(dice.of(sites)?.costs ?? []), "text");
        break;
      case 12: {
        const costs = dice.of(sites)?.costs ?? [];
        if (costs.length > 2) world.note(given, costs.splice(dice.below(costs.length), 1));
        break;
      }
      case 13:
      case 14:
        // Who has not met the others yet, or has left them and used up what was reserved, counts without them.
        if (refills(data, this.sync, DAY).some(({ count }) => count === 1 || !this.sync.on)) break;
        docs.push({
          ...newDoc(data, "rechnung"),
          ...{ date: DAY, status: "offen", subject: sign() },
          number: takeNumber(data, "rechnung", DAY),
        });
        // Kept apart from the documents, so that a number given twice shows even if one of the
        // invoices is gone later.
        world.invoices.push(docs.at(-1)?.number ?? "");
        this.seal();
    }
    this.save();
  };

  /** Its disk breaks: what nobody else has goes with it. */
  replaceBy(backup: string): void {
    const { base, sent, conflicts } = this.sync;
    const { world } = this;
    for (const [path, text] of recordsOf(this.data)) {
      // What was sent may not have arrived, and what differs from `base` is not in the log as it
      // stands here. Both may exist on this disk alone, so their signs may go.
      if (path in sent || entryOf(base, path) !== hash(text)) world.note(world.given, text);
    }
    for (const { other } of conflicts) world.note(world.given, other);
    const older: FirmData = JSON.parse(backup);
    beginAnew(older);
    this.start(JSON.stringify(older));
  }

  /** Its user wants an older state back, on all computers. */
  goBack(backup: string): void {
    const { sync, world } = this;
    const now = new Map(recordsOf(this.data));
    const before = new Map(recordsOf(JSON.parse(backup)));
    for (const [path, text] of now) {
      if (before.get(path) !== text) world.note(world.given, text);
    }
    // What comes back counts as written now.
    const signs = new Map<string, string>();
    for (const [path, text] of before) {
      if (now.get(path) === text) continue;
      for (const sign of text.match(SIGN) ?? []) {
        // Old signs may already count as replaced, which would hide a loss of the restored text.
        // New ones have to be found again, and one old sign gets the same new one in every record.
        if (!signs.has(sign)) signs.set(sign, world.sign());
      }
    }
    const older = backup.replace(SIGN, (sign) => signs.get(sign) ?? sign);
    const { numbers } = this.data.settings;
    // The sync state stays the present one, so the restored records differ from its `base` and go
    // to the others as changes.
    this.data = { ...JSON.parse(older), sync };
    // The counters don't go back either, else numbers used since the backup could be given out
    // again.
    this.data.settings.numbers = numbers;
    this.seal();
    this.exchange = undefined;
    this.save();
  }
}

function happen(world: World, computer: Computer, servicesFail: boolean): void {
  const { dice, computers, log } = world;
  switch (dice.below(8)) {
    case 0:
    case 1:
      computer.isOnline = !computer.isOnline;
      break;
    case 2:
      computer.start(computer.disk);
      break;
    case 3:
      computer.backups.push(computer.disk);
      break;
    case 4:
      if (computer.backups.length > 0) computer.goBack(dice.of(computer.backups));
      break;
    case 5: {
      const { backups } = dice.of(computers);
      // Not on a service that forgets: the disk could then be the last place that has what the log
      // lost.
      if (backups.length > 0 && !servicesFail) computer.replaceBy(dice.of(backups));
      break;
    }
    case 6:
      computer.sync.on = !computer.sync.on;
      computer.save();
      break;
    case 7:
      // The service goes back to an older state itself.
      if (servicesFail && computers.every(({ running }) => !running)) {
        // Drops the end of the log: 6 of 9 leaves entries 1 to 6. The snapshot stays and may now
        // lead further than the log.
        log.splice(dice.below(log.length));
      }
  }
}

async function live(world: World, servicesFail: boolean): Promise<void> {
  const { dice, computers } = world;
  await computers[0]?.run();
  for (let step = 0; step < STEPS; step++) {
    const computer = dice.of(computers);
    if (dice.oneIn(2)) computer.work();
    else if (dice.oneIn(5)) happen(world, computer, servicesFail);
    else void computer.run();
    // Runs are started without waiting for them, so they overlap; one time in three all are
    // awaited before the next step.
    if (dice.oneIn(3)) await Promise.all(computers.map(({ running }) => running));
    else await null;
  }
  // In the end all are there, and nobody works any more.
  for (const computer of computers) {
    // Has to end first, since a run calls `work` from its pauses and could still add signs.
    await computer.running;
    Object.assign(computer, { isOnline: true, work: () => undefined });
    computer.sync.on = true;
  }
  // The service still breaks now and then, and a change may need several turns to reach everybody,
  // so there are far more rounds than computers.
  for (let round = 0; round < 40; round++) for (const computer of computers) await computer.run();
}

// The pool outlives a test in its module and would go on holding the old world.
afterEach(() => setNumberPool(() => null));

const lives = SEEDS.flatMap((seed) => [
  [seed, "whatever happens to them", false] as const,
  [seed, "on a service that forgets", true] as const,
]);

test.each(lives)(
  "three computers agree in the end and lose nothing (%i), %s",
  async (...life) => {
    const [seed, , servicesFail] = life;
    const world = new World(seed);
    await live(world, servicesFail);
    const [a = {}, b, c] = world.computers.map(({ data }) =>
      Object.fromEntries([...recordsOf(data)].sort()),
    );
    expect(b).toEqual(a);
    expect(c).toEqual(a);

    const there = new Set<string>();
    world.note(there, a);
    const known = [there, world.given, world.listed];
    const signs = Array.from({ length: world.signs }, (_, i) => `§${i + 1}§`);
    // Each sign ever given out must be in the final data, replaced or listed as a conflict. Those
    // left over are shown by a failure. The first computer's data is enough, as the others equal
    // it by now.
    expect(signs.filter((sign) => !known.some((set) => set.has(sign)))).toEqual([]);

    // Finds second occurrences: of 7, 8, 7 the last one remains.
    expect(world.invoices.filter((number, i, all) => all.indexOf(number) !== i)).toEqual([]);
    const docs = world.computers[0]?.data.docs ?? [];
    // Two documents may share a number only if they are open and somebody was told of it; drafts
    // never may.
    const twice = docs.filter(
      ({ id, number, status }) =>
        docs.some((doc) => doc.id !== id && doc.number === number) &&
        !(status === "offen" && world.twins.has(number)),
    );
    expect(twice).toEqual([]);
  },
  120_000,
);
