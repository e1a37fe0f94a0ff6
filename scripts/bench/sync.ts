// The exchange with other computers, beside somebody who works: a firm of real size with photos, on a service that
// answers at once.

import { startCloud } from "../../cloud/index.ts";
import type { KxNative } from "../../src/core/channels.ts";
import { newAccount } from "../../src/core/cloud/account.ts";
import { emptyData } from "../../src/core/data/index.ts";
import { type Kx, setUpFirm } from "../../tests/page.ts";
import { startProgram } from "../../tests/program.ts";
import type { Ratio } from "../bench.ts";
import { fillFirm } from "../firm.ts";

declare const KX: Kx & {
  sync: typeof import("../../src/app/cloud/sync/index.ts") & {
    files: typeof import("../../src/app/cloud/sync/files.ts");
  };
};
declare const kxNative: KxNative;

const PAUSE = 50;
const PHOTOS = 50;

export async function bench(): Promise<Ratio[]> {
  const cloud = await startCloud();
  const { page, close } = await startProgram();
  await setUpFirm(page, { data: fillFirm(emptyData("bau")) });
  const body = JSON.stringify({ email: "a@example.org", authKey: "key", firm: "" });
  const answer = await fetch(`${cloud.address}/v1/accounts`, { method: "POST", body });
  const { token } = await answer.json();
  const account = { ...newAccount(cloud.address), token, auto: false };
  const pauses = await page.evaluate(exchange, { account, photos: PHOTOS });
  await close();
  await cloud.close();
  return Object.entries(pauses).map(([name, pause]) => {
    return { name: `the longest stop while ${name}, of 50 ms`, ratio: pause / PAUSE, limit: 1 };
  });
}

interface Input {
  account: ReturnType<typeof newAccount>;
  photos: number;
}

async function exchange({ account, photos }: Input): Promise<Record<string, number>> {
  const { data } = KX.S;
  const site = data?.sites[0];
  if (!data || !site) throw new Error("Nobody is signed in.");
  data.cloud = account;
  KX.app.go("/einstellungen/firma");

  const { port1, port2 } = new MessageChannel();
  let last = performance.now();
  let pause = 0;
  port1.onmessage = () => {
    const now = performance.now();
    pause = Math.max(pause, now - last);
    last = now;
    port2.postMessage(null);
  };
  port2.postMessage(null);

  const pauses: Record<string, number> = {};
  const measure = async (name: string, run: () => Promise<unknown>) => {
    await KX.session.flush();
    await new Promise((resolve) => setTimeout(resolve, 500));
    pause = 0;
    await run();
    pauses[name] = pause;
  };
  await measure("sending a whole firm", () => KX.sync.enable());
  await measure("nothing is new", () => KX.sync.run("enable"));
  const [customer] = data.customers;
  if (customer) customer.notes += " Rückruf";
  KX.session.save();
  await measure("sending a change", () => KX.sync.run("enable"));
  for (let n = 0; n < photos; n++) {
    const rel = `Baustellen/1/Fotos/${n}.jpg`;
    await kxNative.writeFile(rel, new Uint8Array(2_000_000));
    site.photos.push({ id: `photo-${n}`, rel } as never);
  }
  KX.session.save();
  await measure("sending photos", async () => {
    await KX.sync.run("enable");
    await KX.sync.files.send();
  });
  return pauses;
}
