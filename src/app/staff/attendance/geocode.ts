// Finds an address on the map, with a public service. All that it is told is the address.

import { rounded } from "../../../core/base/money.ts";
import { OUTSIDE } from "../../../core/base/outside.ts";
import { isRecord } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import { okPoint, type Point } from "../../../core/staff/attendance/index.ts";

export interface FoundPlace extends Point {
  name: string;
}

/** The service allows one request a second, whoever asks. */
const PAUSE = 1100;
const PATIENCE = 20_000;

/** When the next request may leave, on the clock that nobody sets. */
let next = 0;

async function turn(): Promise<void> {
  const wait = Math.max(0, next - performance.now());
  next = performance.now() + wait + PAUSE;
  if (wait > 0) await new Promise((resolve) => setTimeout(resolve, wait));
}

export async function geocode(address: string): Promise<FoundPlace[]> {
  await turn();
  const query = new URLSearchParams({
    format: "jsonv2",
    limit: "4",
    countrycodes: "de,ch,at,li",
    "accept-language": "de",
    q: address,
  });
  const response = await fetch(`${OUTSIDE.addresses}/search?${query}`, {
    headers: { Accept: "application/json" },
    signal: AbortSignal.timeout(PATIENCE),
  }).catch((cause) => {
    throw new Failure("address:away", "", { cause });
  });
  if (!response.ok) throw new Failure("address:http", String(response.status));
  const answer: unknown = await response.json().catch((cause) => {
    throw new Failure("address:away", "", { cause });
  });
  return (Array.isArray(answer) ? answer : []).map(placeOf).filter(okPoint);
}

function placeOf(found: unknown): FoundPlace {
  const { lat, lon, display_name: name } = isRecord(found) ? found : {};
  const degrees = (text: unknown) => rounded(Number(text ?? Number.NaN), 6);
  return { lat: degrees(lat), lon: degrees(lon), name: typeof name === "string" ? name : "" };
}
