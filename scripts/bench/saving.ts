// Saves the database of the real program after one change, while somebody types.

import type { KxNative } from "../../src/core/channels.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { startFirm } from "../benchPage.ts";

declare const KX: Kx;
declare const kxNative: KxNative;
declare const watchStops: typeof import("../benchPage.ts").watchStops;

const PAUSE = 50;
const ROUNDS = 8;

export async function bench(): Promise<Ratio[]> {
  const { page, close } = await startFirm();
  // Here every key press saves. The start page would measure how fast it draws itself.
  await page.evaluate(() => KX.app.go("/einstellungen/firma"));
  const rounds = await page.evaluate(saveAndCompare, ROUNDS);
  await close();
  // The quietest round of each: other programs on the machine only ever add to it.
  const best = (name: keyof Round) => Math.min(...rounds.map((round) => round[name]));
  return [
    {
      name: "a save, against encrypting and writing the same bytes",
      ratio: best("saved") / best("plain"),
      limit: 2,
    },
    { name: "the longest stop while saving, of 50 ms", ratio: best("pause") / PAUSE, limit: 1 },
  ];
}

/** Milliseconds. */
interface Round {
  saved: number;
  plain: number;
  pause: number;
}

async function saveAndCompare(count: number) {
  const { data, dek } = KX.S;
  if (!data || !dek) throw new Error("Nobody is signed in.");

  const longestStop = watchStops();

  /** Without the quiet that saving waits for. */
  async function save(): Promise<number> {
    const { onSaveState, save, saveState } = KX.session;
    const start = performance.now() + 350;
    save();
    await new Promise<void>((done) => {
      const stop = onSaveState(() => {
        if (saveState() === "saving") return;
        stop();
        done();
      });
    });
    return performance.now() - start;
  }

  /** What nobody can save without: the cipher, and a file of the same size. */
  async function encryptAndWrite(): Promise<number> {
    const start = performance.now();
    const iv = crypto.getRandomValues(new Uint8Array(12));
    await crypto.subtle.encrypt({ name: "AES-GCM", iv }, dek as CryptoKey, plainBytes);
    await kxNative.writeFile("Export/vergleich", storedBytes);
    return performance.now() - start;
  }

  const plainBytes = new TextEncoder().encode(JSON.stringify(data));
  const storedBytes = new TextEncoder().encode(JSON.stringify(await KX.sec.encrypt(dek, data)));
  await save();
  const rounds: Round[] = [];
  for (let round = 0; round < count; round++) {
    const plain = await encryptAndWrite();
    const customer = data.customers[round];
    if (customer) customer.notes += " Rückruf";
    longestStop();
    rounds.push({ plain, saved: await save(), pause: longestStop() });
  }
  return rounds;
}
