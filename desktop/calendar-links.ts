// Fetches a calendar that the firm subscribed to; the page may not reach other servers itself.

import { Failure } from "../src/core/failures.ts";
import { explainNet, readBody, request } from "./http.ts";

const MAX_SIZE = 15 * 1024 * 1024;
const PATIENCE = 20_000;
/** How far into the text its first line may stand. */
const HEAD = 2000;

export async function fetchCalendar(address: string, patience = PATIENCE): Promise<string> {
  try {
    return await load(address, AbortSignal.timeout(patience));
  } catch (error) {
    throw explainNet(error);
  }
}

async function load(address: string, signal: AbortSignal): Promise<string> {
  if (!/^https:\/\/\S+$/i.test(address)) throw new Failure("net:url");
  const headers = { accept: "text/calendar, */*" };
  const response = await request(address, { headers, signal });
  if (!response.ok) {
    const { status } = response;
    throw status === 404 ? new Failure("net:notfound") : new Failure("net:http", String(status));
  }
  const bytes = await readBody(response, MAX_SIZE);
  if (!bytes) throw new Failure("net:size");
  const text = new TextDecoder().decode(bytes);
  if (!text.slice(0, HEAD).includes("BEGIN:VCALENDAR")) throw new Failure("net:format");
  return text;
}
