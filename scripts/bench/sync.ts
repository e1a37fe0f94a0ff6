// Sends a change to the other computers, beside somebody who works: a firm of real size, and a service that answers at
// once.

import { startCloud } from "../../cloud/index.ts";
import { type CloudAccount, newAccount } from "../../src/core/cloud/account.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { startFirm } from "../benchPage.ts";

declare const KX: Kx & { sync: typeof import("../../src/app/cloud/sync/index.ts") };
declare const watchStops: typeof import("../benchPage.ts").watchStops;

const PAUSE = 50;

export async function bench(): Promise<Ratio[]> {
  const cloud = await startCloud();
  const { page, close } = await startFirm();
  // The account is made directly at the service, without the dialogs of the program. Its token is
  // then added to what newAccount fills in.
  const body = JSON.stringify({ email: "a@example.org", authKey: "key", firm: "" });
  const answer = await fetch(`${cloud.address}/v1/accounts`, { method: "POST", body });
  const { token } = await answer.json();
  const pauses = await page.evaluate(sendChanges, {
    ...newAccount(cloud.address),
    token,
    auto: false,
  });
  // The program goes first, so that it never runs without its service.
  await close();
  await cloud.close();
  // The quietest round: other programs on the machine only ever add to it.
  const ratio = Math.min(...pauses) / PAUSE;
  return [{ name: "the longest stop while a change is sent, of 50 ms", ratio, limit: 1 }];
}

async function sendChanges(account: CloudAccount): Promise<number[]> {
  const { data } = KX.S;
  const customer = data?.customers[0];
  if (!data || !customer) throw new Error("Nobody is signed in.");
  // enable() is handed no account, so the data has to hold it by then.
  data.cloud = account;
  KX.app.go("/einstellungen/firma");
  await KX.sync.enable();

  const longestStop = watchStops();

  const pauses: number[] = [];
  for (let round = 0; round < 6; round++) {
    // A longer note in each round, so that there is a new change to send each time.
    customer.notes += " Rückruf";
    KX.session.save();
    // Waits until the change is stored, so that the save doesn't run into the measured time. Other
    // states on the way are passed over.
    await new Promise<void>((done) => {
      const stop = KX.session.onSaveState(() => {
        if (KX.session.saveState() !== "saved") return;
        stop();
        done();
      });
    });
    // Asking sets the watch back to 0. The stops of the save are dropped here, and the next answer
    // covers the sending alone.
    longestStop();
    await KX.sync.run("timer");
    pauses.push(longestStop());
  }
  return pauses;
}
