// Computers may share a firm's folder on a network drive. Whoever looks at a file there and then replaces it has it for
// himself meanwhile.

import { setTimeout as pause } from "node:timers/promises";
import type { Disk } from "./files.ts";

/** Nobody holds a lock for so long: its computer has crashed. */
const ABANDONED = 15_000;
const LOOK_AGAIN = 10;

let count = 0;

export async function alone<T>(disk: Disk, file: string, work: () => Promise<T>): Promise<T> {
  const lock = `${file}.lock`;
  await take(disk, lock);
  try {
    return await work();
  } finally {
    await disk.remove(lock).catch(console.warn);
  }
}

async function take(disk: Disk, lock: string): Promise<void> {
  // A lock that has just been made has no name in it yet, and is as new as any other.
  let seen = "";
  let since = performance.now();
  while (!(await disk.create(lock, `${disk.owner} ${++count}`))) {
    const holder = String((await disk.read(lock)) ?? "");
    if (holder !== seen) {
      seen = holder;
      since = performance.now();
    }
    // One program runs on a computer: a lock of its own is left from before a crash.
    const isOwn = holder.startsWith(`${disk.owner} `);
    if (isOwn || performance.now() - since > ABANDONED) await disk.remove(lock);
    else await pause(LOOK_AGAIN * (1 + Math.random()));
  }
}
