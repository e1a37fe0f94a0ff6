// Fetches a calendar that the firm subscribed to; the page may not reach other servers itself.

import type { Refusal } from "../src/core/channels.ts";
import { readBody, request } from "./http.ts";
import { Refused, refusal } from "./refusal.ts";

const MAX_SIZE = 15 * 1024 * 1024;
const PATIENCE = 20_000;
/** How far into the text its first line may stand. */
const HEAD = 2000;

export async function fetchCalendar(
  address: string,
  patience = PATIENCE,
): Promise<{ text: string } | Refusal> {
  try {
    return { text: await load(address, AbortSignal.timeout(patience)) };
  } catch (error) {
    return refusal(error, "net");
  }
}

async function load(address: string, signal: AbortSignal): Promise<string> {
  if (!/^https:\/\/\S+$/i.test(address)) throw new Refused("url", "Nur https-Adressen");
  const headers = { accept: "text/calendar, */*" };
  const response = await request(address, { headers, signal });
  if (!response.ok) {
    const { status } = response;
    throw new Refused(status === 404 ? "notfound" : "http", `HTTP ${status}`);
  }
  const bytes = await readBody(response, MAX_SIZE);
  if (!bytes) throw new Refused("size", "Kalender größer als 15 MB");
  const text = new TextDecoder().decode(bytes);
  if (!text.slice(0, HEAD).includes("BEGIN:VCALENDAR")) {
    throw new Refused("format", "Keine iCal-Datei");
  }
  return text;
}
