/*
 * Saves and reads through the handlers of a test host, then damages, locks, moves or removes its
 * files and checks what the next host makes of them. The files are real and lie in a fresh home;
 * opening a second host on the same home stands for a restart or for another computer. Disk errors
 * come from a callback that sees the file system calls and answers with an error code, or with
 * null to let one through. Some tests count these calls down, to fail at one step of a save after
 * the other.
 */
import { spawn } from "node:child_process";
import * as fs from "node:fs/promises";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { beforeEach, expect, test, vi } from "vitest";
import { JsonBytes } from "../src/core/base/wire.ts";
import type { FileSystem } from "./files.ts";
import { failingDisk } from "./testing/disk.ts";
import { newHome } from "./testing/home.ts";
import { NOW, openHost, type TestHost } from "./testing/host.ts";

beforeEach(() => {
  vi.spyOn(console, "warn").mockReturnValue();
  vi.spyOn(console, "error").mockReturnValue();
});

const DATA = ["Documents", "Pelmor", "Meine Firma", "Daten"];
const fileIn = (home: string) => join(home, ...DATA, "pelmor-daten.json");

async function read({ handlers }: TestHost, key: string): Promise<unknown> {
  const value = await handlers["store:get"](key);
  return value instanceof JsonBytes ? JSON.parse(Buffer.from(value.bytes).toString()) : value;
}

test("keys come back after a restart, as written", async () => {
  const home = await newHome();
  const { handlers } = await openHost(home);
  expect(await handlers["store:get"]("meta")).toBeNull();

  // The string holds an escaped backslash, an escaped quote and a closing brace, and the list
  // holds a bracket as text. Code that finds the end of a value by counting brackets would stop
  // too early here, and the two-byte é makes characters and bytes differ in number.
  const data = new JsonBytes(Buffer.from('{ "ct": "é\\\\\\"}", "rows": [{}, "]"] }'));
  await handlers["store:putAll"]({ meta: { users: ["Ä"] }, data, data_prev: 1, list: [] });
  // Null takes a key out: data_prev is missing from the file below, while the empty list of the
  // save before stays.
  await handlers["store:putAll"]({ data_prev: null });

  const restarted = await openHost(home);
  expect(await read(restarted, "meta")).toEqual({ users: ["Ä"] });
  expect(await read(restarted, "data")).toEqual({ ct: 'é\\"}', rows: [{}, "]"] });
  expect(await read(restarted, "data_prev")).toBeNull();
  await restarted.handlers["store:putAll"]({ extra: true });
  expect(JSON.parse(await fs.readFile(fileIn(home), "utf8"))).toEqual({
    format: "pelmor-store",
    v: 1,
    savedAt: new Date(NOW).toISOString(),
    mark: expect.any(String),
    sum: expect.any(String),
    keys: {
      meta: { users: ["Ä"] },
      data: { ct: 'é\\"}', rows: [{}, "]"] },
      list: [],
      extra: true,
    },
  });
});

// Four lanes of 50 kills run side by side, each in its own home. A child process prints numbers
// until it is killed; the first one printed by the next child must not lie below the last one
// printed before the kill.
test("a host killed at any moment finds the last confirmed state or a newer one", async () => {
  const KILLS = 200;
  // Beside other tests, which need the machine too.
  const LANES = 4;
  const cache = await newHome();

  const lane = async () => {
    const home = await newHome();
    let confirmed = 0;
    // Disks differ: what counts is a moment within the first writes, however long they take here.
    let msPerWrite: number | undefined;

    // The first run has no measure yet, so it kills the child right after its first confirmed
    // write and takes the time. Later runs kill at a random moment within the span of three
    // writes: at 4 ms per write, somewhere in the 12 ms after the first line.
    const runOnce = async () => {
      const writer = join(import.meta.dirname, "testing", "writer.ts");
      const child = spawn(process.execPath, [writer, home], {
        env: { ...process.env, NODE_COMPILE_CACHE: cache },
        stdio: ["ignore", "pipe", "inherit"],
      });
      // Listening starts before the output is read, or the event could pass unheard and the wait
      // below would not end.
      const ended = new Promise((resolve) => child.once("close", resolve));
      const kill = () => child.kill("SIGKILL");
      let found: number | undefined;
      let foundAt = 0;
      let last = confirmed;
      for await (const line of createInterface({ input: child.stdout })) {
        last = Number(line);
        if (found === undefined) {
          found = last;
          foundAt = performance.now();
          if (msPerWrite !== undefined) setTimeout(kill, Math.random() * 3 * msPerWrite);
        } else if (last === found + 1) {
          if (msPerWrite === undefined) kill();
          msPerWrite = performance.now() - foundAt;
        }
      }
      await ended;
      // Higher is allowed: the kill may fall between the write to disk and the line that confirms
      // it.
      expect(found).toBeGreaterThanOrEqual(confirmed);
      confirmed = last;
    };

    for (let kill = 0; kill < KILLS / LANES; kill++) await runOnce();
    return confirmed;
  };
  const states = await Promise.all(Array.from({ length: LANES }, lane));
  expect(Math.min(...states)).toBeGreaterThan(0);
}, 300_000);

test("whatever fails during a write, its state is the old one or the new one, whole", async () => {
  const home = await newHome();
  let callsLeft = Number.POSITIVE_INFINITY;
  // Fails exactly one call, the one that brings the counter to zero. Infinity less one is still
  // Infinity, so nothing fails until a number is set.
  const fs = failingDisk(() => (--callsLeft === 0 ? "ENOSPC" : null));
  const host = await openHost(home, { fs });
  await host.handlers["store:putAll"]({ meta: 0, data: 0 });

  let failures = 0;
  // Round n lets the nth disk call of a save fail. If a save takes ten calls, round 11 leaves the
  // counter at 1: nothing has failed, and the loop ends. The state goes up only when the save was
  // confirmed, and both keys must carry that number in the running host and in a fresh one.
  for (let call = 1, state = 0; ; call++) {
    callsLeft = call;
    const isSaved = await host.handlers["store:putAll"]({ meta: state + 1, data: state + 1 }).catch(
      (error) => {
        expect(error.message).toMatch(/^Kein Speicherplatz mehr: .+/);
        failures++;
        return false;
      },
    );
    const wasLast = callsLeft > 0;
    callsLeft = Number.POSITIVE_INFINITY;
    if (isSaved) state++;
    const restarted = await openHost(home);
    for (const one of [host, restarted]) {
      expect([await read(one, "meta"), await read(one, "data")]).toEqual([state, state]);
    }
    if (wasLast) break;
  }
  expect(failures).toBeGreaterThan(3);
});

test("a file that another program holds is waited for, and never taken for a missing one", async () => {
  const home = await newHome();
  await (await openHost(home)).handlers["store:putAll"]({ meta: 1 });

  // Fails the first matching calls, as many as times says, then lets them pass. The counter goes
  // down last in the condition, so calls for other files or of another kind don't use it up.
  const lock = (locked: string, code: string, times: number) =>
    failingDisk((call, path) =>
      call === locked && path.includes("pelmor-daten") && times-- > 0 ? code : null,
    );
  for (const [call, code] of [
    ["rename", "EPERM"],
    ["readFile", "EBUSY"],
  ] as const) {
    const patient = await openHost(home, { fs: lock(call, code, 3) });
    await patient.handlers["store:putAll"]({ data: call });
    expect([await read(patient, "meta"), await read(patient, "data")]).toEqual([1, call]);
  }

  const before = await fs.readFile(fileIn(home));
  // A thousand refusals outlast the patience that got past three. The host must then report that
  // it has no access and leave the file as it is, rather than take it for missing and begin anew.
  const { handlers } = await openHost(home, { fs: lock("readFile", "EACCES", 1000) });
  await expect(handlers["store:get"]("meta")).rejects.toThrow(/^Kein Zugriff: /);
  await expect(handlers["store:putAll"]({ meta: 2 })).rejects.toThrow(/^Kein Zugriff: /);
  expect(await fs.readFile(fileIn(home))).toEqual(before);
  const odd = await openHost(home, { fs: lock("rename", "EXDEV", 1) });
  await expect(odd.handlers["store:putAll"]({ meta: 2 })).rejects.toThrow(/^Die Datei lässt sich/);

  // A write that stops half-way is no damage.
  const held = failingDisk((call, path) =>
    call === "rename" && path.includes("pelmor-daten.json.") ? "EXDEV" : null,
  );
  // The trailing dot in the pattern means that files beside the database, such as its .tmp, can't
  // be renamed, so the save breaks off midway.
  await expect(
    (await openHost(home, { fs: held })).handlers["store:putAll"]({ meta: 2 }),
  ).rejects.toThrow();
  // The next host meets the same obstacle for a while. It must still read the old state and report
  // no loss, and once the hold is gone the same host saves again.
  let isHeld = true;
  const next = await openHost(home, {
    fs: failingDisk((call, path) =>
      isHeld && call === "rename" && path.endsWith(".tmp") ? "EXDEV" : null,
    ),
  });
  expect([await read(next, "meta"), await read(next, "olderFrom")]).toEqual([1, null]);
  // Nor is it another computer's work when it happens again.
  await expect(next.handlers["store:putAll"]({ meta: 2 })).rejects.toThrow();
  isHeld = false;
  await next.handlers["store:putAll"]({ meta: 2 });
});

test("a database file that disappears while the program runs takes nothing with it", async () => {
  // Round n lets n calls through and fails all that follow, as if the program had died there. The
  // loop ends when a save has calls left over, so the earlier points have all been tried by then.
  for (let step = 1, isAlive = false; !isAlive; step++) {
    const home = await newHome();
    let callsLeft = Number.POSITIVE_INFINITY;
    const dying = failingDisk(() => (--callsLeft < 0 ? "ENOSPC" : null));
    const host = await openHost(home, { fs: dying });
    await host.handlers["store:putAll"]({ meta: 1, data: "before" });
    await host.handlers["store:putAll"]({ data: "last" });
    await fs.rm(fileIn(home));
    callsLeft = step;
    await host.handlers["store:putAll"]({ data: "after" }).catch(() => false);
    isAlive = callsLeft > 0;

    // Either the program goes on, or the next one tells of the loss.
    const next = await openHost(home);
    // Two outcomes are allowed: the running host has saved "after", or the next one falls back to
    // "before" and olderFrom says so. An older state without that note would be a silent loss.
    const isTold = (await read(next, "olderFrom")) !== null;
    expect([await read(next, "data"), isTold], `step ${step}`).toEqual(
      isTold ? ["before", true] : ["after", false],
    );
    callsLeft = Number.POSITIVE_INFINITY;
    await host.handlers["store:putAll"]({ data: "later" });
    expect(await read(await openHost(home), "data")).toBe("later");
  }
});

test("a firm without any database file is restored from its backup, not begun anew", async () => {
  const home = await newHome();
  await (await openHost(home)).handlers["store:putAll"]({ meta: 1, data: 1 });
  await fs.rm(fileIn(home));
  const host = await openHost(home);
  await expect(host.handlers["store:get"]("meta")).rejects.toThrow(/Tagessicherung/);
  await expect(host.handlers["store:putAll"]({ meta: 2 })).rejects.toThrow(/Tagessicherung/);
  // Meta alone is refused, but meta and data together are taken as a restored firm.
  await host.handlers["store:putAll"]({ meta: 1, data: "restored" });
  expect(await read(await openHost(home), "data")).toBe("restored");
});

test("a firm whose drive is away is not taken for a new one", async () => {
  const home = await newHome();
  await (await openHost(home)).handlers["store:putAll"]({ meta: 1, data: 1 });
  const drive = join(home, "Documents");
  await fs.rename(drive, `${drive} away`);
  const host = await openHost(home);
  await expect(host.handlers["store:get"]("meta")).rejects.toThrow(/Laufwerk/);
  await expect(host.handlers["store:putAll"]({ meta: 2 })).rejects.toThrow(/Laufwerk/);
  await fs.rename(`${drive} away`, drive);
  expect(await read(host, "meta")).toBe(1);
});

test("two computers on one folder never undo each other's work", async () => {
  const home = await newHome();
  // Both hosts share a clock that moves on with each look, so a later save carries a later time.
  let time = NOW;
  const open = () => openHost(home, { now: () => time++ });
  const office = await open();
  await office.handlers["store:putAll"]({ meta: 1, data: "morning" });
  const site = await open();
  expect(await read(site, "data")).toBe("morning");
  await site.handlers["store:putAll"]({ data: "noon" });

  const late = office.handlers["store:putAll"]({ data: "old" });
  await expect(late).rejects.toThrow(/auf einem anderen Computer/);
  expect(await office.handlers["backup:now"]().catch(() => "refused")).toBe("refused");
  await expect(office.handlers["store:putAll"]({ data: "old" })).rejects.toThrow();

  // The next page begins with what the other has saved.
  expect([await read(office, "meta"), await read(office, "data")]).toEqual([1, "noon"]);
  await office.handlers["store:putAll"]({ data: "evening" });
  // This host last saw "noon", but the backup it leaves must hold what the folder holds now.
  await site.close();
  const { backupDir } = await site.handlers["root:info"]();
  const backup = join(backupDir, "Pelmor_Sicherung_2026-03-14.json");
  expect(JSON.parse(await fs.readFile(backup, "utf8")).data).toBe("evening");
});

test("of two computers that save at the same moment, every change is there or was refused", async () => {
  const env = { KX_DATA_DIR: join(await newHome(), "NAS") };
  const open = async () => openHost(await newHome(), { env });
  // Meta is read first, as a new page does, to take in what the other host saved. The entry is
  // added to the list just read, so a save over unseen work would drop a confirmed entry and show
  // up in the final check. Refused entries are not counted.
  const work = async (name: string) => {
    const host = await open();
    const confirmed: string[] = [];
    for (let n = 0; n < 40; n++) {
      await read(host, "meta");
      const known = (await read(host, "data")) as string[] | null;
      const data = [...(known ?? []), `${name} ${n}`];
      const isSaved = host.handlers["store:putAll"]({ meta: 1, data });
      if (await isSaved.catch(() => false)) confirmed.push(`${name} ${n}`);
    }
    return confirmed;
  };
  const confirmed = await Promise.all(["office", "site"].map(work));
  expect(await read(await open(), "data")).toEqual(expect.arrayContaining(confirmed.flat()));
  expect(Math.min(...confirmed.map(({ length }) => length))).toBeGreaterThan(0);
});

test("a lock is taken for a crashed computer's only after a while, also without a name in it", async () => {
  const home = await newHome();
  const lock = `${fileIn(home)}.lock`;
  let looks = 0;
  let time = 60_000;
  // The clock stands still except for the jump of 16 seconds at the third look. The first two
  // looks must therefore find the lock still valid, and the third must end the wait; a count of
  // three proves both.
  const disk = failingDisk((call, path) => {
    if (call === "readFile" && path === lock && ++looks === 3) time += 16_000;
    return null;
  });
  const host = await openHost(home, { fs: disk });
  await host.handlers["store:putAll"]({ meta: 1 });
  vi.spyOn(performance, "now").mockImplementation(() => time);
  for (const holder of ["another computer", ""]) {
    looks = 0;
    await fs.writeFile(lock, holder);
    await host.handlers["store:putAll"]({ meta: 2 });
    expect(looks).toBe(3);
  }
  vi.restoreAllMocks();
  expect(await fs.readdir(join(lock, ".."))).toEqual([
    "pelmor-daten.json",
    "pelmor-daten.json.bak",
  ]);
});

test("data of a newer version are left as they are", async () => {
  const home = await newHome();
  const file = fileIn(home);
  await fs.mkdir(join(file, ".."), { recursive: true });
  const newer = '{"format":"pelmor-store","v":2,"savedAt":"","keys":{"meta":1,"data":1}}';
  await fs.writeFile(file, newer);
  const { handlers, close } = await openHost(home);
  await expect(handlers["store:get"]("meta")).rejects.toThrow(/Update/);
  await expect(handlers["store:putAll"]({ meta: 1 })).rejects.toThrow(/Update/);
  await close();
  expect(await fs.readFile(file, "utf8")).toBe(newer);
});

test("data that an older version has stored replace nothing before somebody has opened them", async () => {
  const home = await newHome();
  const file = fileIn(home);
  const host = await openHost(home);
  await host.handlers["store:putAll"]({ meta: 1, data: "good" });
  await host.handlers["backup:now"]();
  const { backupDir } = await host.handlers["root:info"]();
  const backup = join(backupDir, "Pelmor_Sicherung_2026-03-14.json");
  const kept = [await fs.readFile(file), await fs.readFile(backup)];
  await fs.rename(file, `${file}.bak`);
  // Without mark and checksum nothing shows that this content is bad, so the good file has to
  // survive as the previous version, and the backup of the day as well.
  await fs.writeFile(file, '{"format":"pelmor-store","v":1,"keys":{"meta":1,"data":"damaged"}}');

  const next = await openHost(home);
  // Saving meta doesn't prove that anybody could open the data. It must not push the good copies
  // out, not even through the backup at closing.
  await next.handlers["store:putAll"]({ meta: "a mistyped password" });
  await next.close();
  expect([await fs.readFile(`${file}.bak`), await fs.readFile(backup)]).toEqual(kept);
  expect(await next.handlers["store:goBack"]()).toBe(true);
  expect(await read(next, "data")).toBe("good");
  expect(await next.handlers["store:goBack"]()).toBe(false);
  await next.handlers["store:putAll"]({ data: "restored" });
  await next.close();
  expect(JSON.parse(await fs.readFile(backup, "utf8")).data).toBe("restored");
});

test("a copy that somebody puts back while the program runs is not written over", async () => {
  const home = await newHome();
  let time = NOW;
  const host = await openHost(home, { now: () => time++ });
  await host.handlers["store:putAll"]({ meta: 1, data: "noon" });
  const copy = await fs.readFile(fileIn(home));
  await host.handlers["store:putAll"]({ data: "mistake" });
  await fs.writeFile(fileIn(home), copy);
  // The file is one of the host's own earlier states, so it has to be noticed although no other
  // computer wrote it. Reading accepts the copy, and saving works from there.
  await expect(host.handlers["store:putAll"]({ data: "more" })).rejects.toThrow(/aus einer Kopie/);
  expect([await read(host, "meta"), await read(host, "data")]).toEqual([1, "noon"]);
  await host.handlers["store:putAll"]({ data: "afternoon" });
});

test("a firm whose folder was renamed by hand is not begun anew, but found where it is now", async () => {
  const home = await newHome();
  const running = await openHost(home);
  await running.handlers["store:putAll"]({ meta: 1, data: 1 });
  const { root } = await running.handlers["root:info"]();
  const renamed = `${root} GmbH`;
  await fs.rename(root, renamed);
  await expect(running.handlers["store:putAll"]({ data: 2 })).rejects.toThrow(join(root, "Daten"));
  // Its last backup begins the old folder anew.
  await running.close();
  expect(await fs.readdir(root)).toEqual(["Sicherungen"]);

  const host = await openHost(home);
  await expect(host.handlers["store:get"]("meta")).rejects.toThrow(join(root, "Daten"));
  // The folder picker answers with picks, and agrees is the answer to a question. A folder without
  // data is refused before the renamed one is accepted.
  host.user.picks = join(home, "empty");
  await expect(host.handlers["root:change"]()).rejects.toThrow(/keine Daten/);
  host.user.picks = renamed;
  host.user.agrees = true;
  expect(await host.handlers["root:change"]()).toEqual({ changed: true, root: renamed });
  expect(await read(host, "meta")).toBe(1);
});

/**
 * The value of data is 200,000 letters long, so offsets from 100,000 on fall inside it. Some cases
 * remain valid JSON: three slashes written over the repeating Ab1/ change at least two letters,
 * and a renamed key still parses, so it takes the checksum to notice them. The latin1 case turns
 * äöü into bytes that aren't UTF-8.
 */
const damages: [name: string, damage: (whole: Buffer) => Buffer | string][] = [
  ["cut off", (whole) => whole.subarray(0, -9)],
  ["empty", () => ""],
  ["full of zeros", (whole) => Buffer.alloc(whole.length)],
  ["with a hole", (whole) => whole.fill(0, 100_000, 100_512)],
  ["with one other letter", (whole) => whole.fill("/", 100_000, 100_003)],
  ["with another name of a key", (whole) => whole.toString().replace('"meta"', '"mete"')],
  ["no longer UTF-8", (whole) => Buffer.from(whole.toString(), "latin1")],
  ["another kind of JSON", () => "null"],
  ["without its keys", () => '{"format":"pelmor-store","v":1}'],
  ["without a firm", () => '{"format":"pelmor-store","v":1,"keys":{}}'],
  ["with a list of keys", () => '{"format":"pelmor-store","v":1,"keys":[]}'],
];

test.each(damages)("a database file %s ends in the previous state", async (_name, damage) => {
  const home = await newHome();
  const file = fileIn(home);
  const { handlers } = await openHost(home);
  await handlers["store:putAll"]({ meta: 1, name: "äöü", data: { ct: "Ab1/".repeat(50_000) } });
  await handlers["store:putAll"]({ meta: 2 });
  const damaged = Buffer.from(damage(await fs.readFile(file)));
  await fs.writeFile(file, damaged);

  const host = await openHost(home);
  expect(await read(host, "meta")).toBe(1);
  // Whoever signs in hears of it.
  expect(await read(host, "olderFrom")).toBe(new Date(NOW).toISOString());
  await host.handlers["store:putAll"]({ meta: 3 });
  expect(await fs.readFile(`${file}.defekt`)).toEqual(damaged);

  // The copy beside it is still the good one, for the next damage.
  await fs.writeFile(file, damaged);
  const next = await openHost(home);
  expect(await read(next, "meta")).toBe(1);
  await next.handlers["store:putAll"]({ meta: 4 });
  expect(await fs.readFile(`${file}.defekt 2`)).toEqual(damaged);
});

const BEFORE = { meta: 1, data: "before" };

/** The last change is in the damaged database and in the backup of the day. */
async function damagedFirm(surroundings = {}): Promise<TestHost> {
  const host = await openHost(await newHome(), surroundings);
  host.user.picks = join(host.home, "USB");
  await host.handlers["backup:chooseExtra"]();
  // Of these two saves the first ends up as the previous version beside the database. Closing
  // leaves the backup with "last", and then the database becomes a lone brace.
  await host.handlers["store:putAll"](BEFORE);
  await host.handlers["store:putAll"]({ data: "last" });
  await host.close();
  await fs.writeFile(fileIn(host.home), "{");
  return host;
}

test.each([
  ["damaged", "{"],
  ["gone", ""],
])(
  "a host killed at any moment after the database is %s tells the next one of it",
  async (_name, left) => {
    // As with the vanished file, n calls go through and the rest fail. Here the loss must be told
    // in every round, also when the save succeeded, because that save was built on the state
    // before the lost one.
    for (let step = 1, isAlive = false; !isAlive; step++) {
      const { home } = await damagedFirm();
      if (!left) await fs.rm(fileIn(home));
      let callsLeft = Number.POSITIVE_INFINITY;
      const dying = failingDisk(() => (--callsLeft < 0 ? "ENOSPC" : null));
      const host = await openHost(home, { fs: dying });
      callsLeft = step;
      const isSaved = read(host, "meta").then(() =>
        host.handlers["store:putAll"]({ data: "after" }),
      );
      await isSaved.catch(() => false);
      isAlive = callsLeft > 0;

      const next = await openHost(home);
      expect(isAlive ? ["after"] : ["before", "after"]).toContain(await read(next, "data"));
      expect(await read(next, "olderFrom"), `step ${step}`).toBe(new Date(NOW).toISOString());
      expect(await read(next, "damage")).toEqual(expect.any(String));
      await next.handlers["store:putAll"]({ data: "later" });
      // For a database that was gone, an empty file is left as the trace of the loss.
      expect(await fs.readFile(`${fileIn(home)}.defekt`, "utf8")).toBe(left);
    }
  },
);

test("a second damage is told like the first, with the time of the one that nobody has read of", async () => {
  let time = NOW;
  const { home } = await damagedFirm();
  const marks: unknown[] = [];
  const open = async () => {
    const host = await openHost(home, { now: () => (time += 1000) });
    marks.push([await read(host, "olderFrom"), await read(host, "damage")]);
    return host;
  };
  const first = await open();
  await first.handlers["store:putAll"]({ data: "more" });
  await first.handlers["store:putAll"]({ data: "most" });
  await fs.writeFile(fileIn(home), "{");
  await open();
  // Nobody has cleared olderFrom after the first damage, so the second keeps that earlier time
  // though newer saves were made since. The differing damage marks tell the two apart.
  const told = new Date(NOW).toISOString();
  expect(marks).toEqual([
    [told, expect.any(String)],
    [told, expect.any(String)],
  ]);
  expect(marks[0]).not.toEqual(marks[1]);
});

test("a firm whose database file has disappeared tells of it also where it has moved to", async () => {
  const { home } = await damagedFirm();
  await fs.rm(fileIn(home));
  const host = await openHost(home);
  host.user.picks = join(home, "NAS");
  await host.handlers["root:change"]();
  expect([await read(host, "data"), await read(host, "olderFrom")]).toEqual([
    "before",
    new Date(NOW).toISOString(),
  ]);
});

/**
 * The name goes on with the title of the test below, fs is the disk of the host opened in between,
 * and days is what happens there before the next start.
 */
type Case = [name: string, fs: FileSystem | undefined, days: (host: TestHost) => Promise<unknown>];

/**
 * For USB any call fails, as with a drive that is away; for other words renaming alone fails.
 */
const refusing = (word: string) =>
  failingDisk((call, path) =>
    (call === "rename" || word === "USB") && path.includes(word) ? "EROFS" : null,
  );

const meanwhile: Case[] = [
  ["and the window closes at the login", undefined, ({ close }) => close()],
  ["and a repair of the disk removes it", undefined, ({ home }) => fs.rm(fileIn(home))],
  [
    "and the program ends after the first save",
    undefined,
    ({ handlers }) => handlers["store:putAll"]({ meta: 2 }),
  ],
  [
    "and another firm is opened",
    undefined,
    async ({ handlers, close, pageLoaded }) => {
      await handlers["store:get"]("meta");
      await handlers["profiles:create"]({ name: "Bau", demo: false, lang: "de" });
      await handlers["profiles:switch"]("main");
      pageLoaded();
      await close();
    },
  ],
  [
    "and its folder takes nothing at first",
    refusing("pelmor-daten"),
    async (host) => {
      expect(await read(host, "data")).toBe("before");
      await host.close();
    },
  ],
  [
    "and can't be renamed at first",
    refusing("14.json"),
    async ({ handlers, close }) => {
      await handlers["store:putAll"]({ data: "held" });
      await close();
    },
  ],
  [
    "and its drive is away at first",
    refusing("USB"),
    async ({ handlers, close }) => {
      await handlers["store:putAll"]({ data: "held" });
      await close();
    },
  ],
  [
    "and the version before is one without a checksum",
    undefined,
    async ({ home, handlers, close }) => {
      const old = JSON.stringify({ format: "pelmor-store", v: 1, keys: BEFORE });
      await fs.writeFile(`${fileIn(home)}.bak`, old);
      // A mistyped password.
      await handlers["store:putAll"]({ meta: 2 });
      await close();
    },
  ],
];

test.each(meanwhile)(
  "the day's backup holds the change lost with a damaged database %s",
  async (_name, disk, happens) => {
    const { home, handlers } = await damagedFirm();
    const own = (await handlers["root:info"]()).backupDir;
    const usb = join(home, "USB", "main");
    const dataIn = async (folder: string, name = "") => {
      const file = join(folder, `Pelmor_Sicherung_2026-03-14${name}.json`);
      return JSON.parse(await fs.readFile(file, "utf8")).data;
    };
    await happens(await openHost(home, disk && { fs: disk }));
    expect(await dataIn(usb)).toBe("last");

    // With a working disk the loss is still told. After the save, the day's file holds "after" and
    // the lost change is found in a second file with a 2 in its name; closing twice must not add a
    // third.
    const host = await openHost(home);
    expect(await read(host, "olderFrom")).toEqual(expect.any(String));
    await host.handlers["store:putAll"]({ data: "after", olderFrom: null });
    await host.close();
    await host.close();
    for (const folder of [own, usb]) {
      expect([await dataIn(folder), await dataIn(folder, " 2")]).toEqual(["after", "last"]);
      expect(await fs.readdir(folder)).toHaveLength(2);
    }
  },
);

test.each([
  ["on a bad spot of the disk", "EIO", ["readFile", "cp"]],
  ["that another computer puts away at this moment", "ENOENT", ["cp"]],
])("a damaged file %s gives way to the previous state", async (_name, code, calls) => {
  const { home } = await damagedFirm();
  // The damaged file can't even be copied aside here, and in the first case not read either. That
  // must not stop the fallback or the next save.
  const fs = failingDisk((call, path) =>
    calls.includes(call) && path === fileIn(home) ? code : null,
  );
  const host = await openHost(home, { fs });
  expect(await read(host, "data")).toBe("before");
  await host.handlers["store:putAll"]({ data: "after" });
  expect(await read(await openHost(home), "data")).toBe("after");
});

test("a file that was damaged only on its way to this computer is not replaced", async () => {
  const { home } = await damagedFirm();
  const file = fileIn(home);
  await (await openHost(home)).handlers["store:putAll"]({ data: "good" });
  const whole = await fs.readFile(file);
  // Both words have four letters and the JSON stays valid, so the checksum gives the damage away.
  // When the whole file is back, the host holding "before" has to be refused, twice in a row,
  // until it has read "good".
  await fs.writeFile(file, whole.toString().replace("good", "gone"));
  const host = await openHost(home);
  expect(await read(host, "data")).toBe("before");
  await fs.writeFile(file, whole);
  for (let i = 0; i < 2; i++) {
    await expect(host.handlers["store:putAll"]({ data: "old" })).rejects.toThrow(/melden Sie sich/);
  }
  expect([await read(host, "meta"), await read(host, "data")]).toEqual([1, "good"]);
});

test("a backup can take the place of a damaged firm whose previous version lies on a bad spot of the disk", async () => {
  const { home } = await damagedFirm();
  const disk = failingDisk((call, path) =>
    call === "readFile" && path.endsWith(".bak") ? "EIO" : null,
  );
  const host = await openHost(home, { fs: disk });
  // Neither version can be used, so reading fails and points to the backup. A save with meta and
  // data together is still taken, although the state before it can't be read.
  await expect(host.handlers["store:get"]("meta")).rejects.toThrow(/Tagessicherung/);
  await host.handlers["store:putAll"]({ meta: 2, data: "restored" });
  expect(await read(await openHost(home), "data")).toBe("restored");
});

test("a damaged database without a whole copy is an error, not a new firm", async () => {
  const home = await newHome();
  const file = fileIn(home);
  await fs.mkdir(join(home, ...DATA), { recursive: true });
  // The damage lies in the database, in its previous version, or in both. Two starts are tried, as
  // the first must not clear anything away that would make the second see an empty folder and
  // begin a new firm.
  for (const files of [[file], [`${file}.bak`], [file, `${file}.bak`]]) {
    for (const name of files) await fs.writeFile(name, "{");
    for (let start = 0; start < 2; start++) {
      const { handlers } = await openHost(home);
      await expect(handlers["store:get"]("meta")).rejects.toThrow(/beschädigt/);
      await expect(handlers["store:putAll"]({ meta: 1 })).rejects.toThrow(/beschädigt/);
    }
    for (const name of files) {
      expect(await fs.readFile(name, "utf8")).toBe("{");
      await fs.rm(name);
    }
  }
});
