/*
 * Checks two rules with tables of cases against a fixed time: when an automatic backup is due, and
 * what an older state takes over from the current one.
 */
import { expect, test } from "vitest";
import { emptyData } from "../data/index.ts";
import { goOnOnline, isBackupDue, newAccount } from "./account.ts";
import { newSync } from "./sync/state.ts";

const MINUTE = 60_000;
const NOW = Date.UTC(2026, 9, 20, 8);

/**
 * Both numbers are minutes before NOW, so -500_000 lies about 347 days ahead of it.
 */
const backups: [name: string, last: number, tried: number, auto: boolean, isDue: boolean][] = [
  ["the first", 0, 0, true, true],
  ["29 minutes after one", 29, 0, true, false],
  ["30 minutes after one", 30, 30, true, true],
  ["soon after one that failed", 60, 5, true, false],
  ["after a clock that was a year ahead", -500_000, 0, true, true],
  ["switched off", 60, 0, false, false],
];

test.each(backups)("a backup by itself: %s", (_, last, tried, auto, isDue) => {
  // Zero stays 0 instead of becoming NOW: it stands for "never" and lies far outside the pause.
  const at = (minutes: number) => minutes && NOW - minutes * MINUTE;
  const account = { ...newAccount(""), auto, lastBackup: at(last) };
  expect(isBackupDue(account, at(tried), NOW)).toBe(isDue);
});

const sync = (dev: string, seq: number) => ({ ...newSync(), dev, seq });

const states: [backup: string, dev: string | undefined, goesOn: boolean][] = [
  ["of this computer", "here", true],
  ["from before the sync", undefined, true],
  ["of another computer", "there", false],
];

test.each(states)("after a backup %s the others learn what has changed", (_, dev, goesOn) => {
  const damage = "known";
  const current = { ...emptyData(), cloud: newAccount("new"), sync: sync("here", 9), damage };
  // Spreading an undefined `dev` adds nothing, so this backup names no computer.
  const older = { ...emptyData(), cloud: newAccount("old"), ...(dev && { sync: sync(dev, 2) }) };
  goOnOnline(older, current);
  // 9 is the current count taken over, 2 the backup's own left in place.
  expect(older.sync?.seq).toBe(goesOn ? 9 : 2);
  expect(older).toMatchObject({ cloud: { url: "new" }, damage });
});
