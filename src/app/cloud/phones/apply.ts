// One message from a phone, opened and read: it is taken once, or refused.

import { byId, isRecord } from "../../../core/base/records.ts";
import { logEvent, noteDone, type PhoneEvent } from "../../../core/cloud/phones/access.ts";
import { knows } from "../../../core/cloud/phones/known.ts";
import {
  type Handler,
  isSiteKind,
  isVehicleKind,
  type Message,
  type MessageKind,
  makesRecord,
  type Outcome,
  type Result,
  readMessage,
  type Told,
} from "../../../core/cloud/phones/message.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { APPLY } from "./handlers.ts";
import { isBehind, lookUp } from "./others.ts";
import { M } from "./own.ts";

/** Null when it was taken before. */
export async function apply(
  employee: Employee,
  value: unknown,
  receivedAt: number,
): Promise<Result | null> {
  const message = readMessage(value);
  // Ends here without a mark in seen: either the value can't be read as a message, or no handler
  // is registered for its kind.
  if (!message || !APPLY[message.kind]) return unknown(employee, value);
  // The same message arrives again when its acknowledgement failed. hasOwn ignores inherited
  // names, so an id such as "constructor" isn't taken for one already seen.
  if (Object.hasOwn(M().seen, message.id)) return null;
  const outcome = await handle({ employee, message, d: message.d, receivedAt });
  // Set only after handle has finished. If it throws, the id stays unmarked and the message is
  // tried again; a refusal doesn't throw, so it is final.
  M().seen[message.id] = Date.now();
  return note(employee, message, outcome);
}

/** A newer app may send what this program doesn't know. */
function unknown({ id: empId }: Employee, value: unknown): Result {
  const mid = isRecord(value) ? String(value.id ?? "") : "";
  const told = { text: t("Unbekannte Meldung vom Handy"), warn: t("Nicht übernommen.") };
  return { at: Date.now(), mid, empId, kind: "unknown", ref: "", ...told };
}

async function handle(told: Told): Promise<Outcome> {
  const { employee, message, d } = told;
  const { kind } = message;
  // Thrown rather than refused, so that the message stays at the service and comes again. Kinds
  // that only make a new record can't collide with a change made elsewhere and go on.
  if (isBehind() && !makesRecord(kind)) throw new Error("Others may have changed this record.");
  await lookUp(() => knows(firm(), told) || undefined);
  if (isVehicleKind(kind)) {
    const vehicle = byId(firm().vehicles, idOf(d.vehicleId));
    if (!vehicle) return refusal(t("Fahrzeug nicht gefunden"));
    return run(kind, { ...told, vehicle });
  }
  if (!isSiteKind(kind)) return run(kind, told);
  // The role comes from the firm's own record, not from what the phone claims.
  if (employee.mobile?.role !== "lead") return refusal(t("Nur für Bauleiter in Pelmor Team."));
  const site = byId(firm().sites, idOf(d.site));
  if (!site) return refusal(t("Baustelle nicht gefunden"));
  const outcome = await run(kind, { ...told, site });
  // Another computer may have changed it while pictures were stored.
  const changed = byId(firm().sites, site.id);
  // Looked up afresh, as the handler may have waited. The later time wins: 100 in the record and
  // 80 received stays 100, while a missing one becomes 80.
  if (changed) changed.updatedAt = Math.max(changed.updatedAt ?? 0, told.receivedAt);
  return outcome;
}

const idOf = (value: unknown) => (typeof value === "string" ? value : "");
const refusal = (text: string): Outcome => ({ text, warn: t("Nicht übernommen.") });

async function run<Kind extends MessageKind>(
  kind: Kind,
  told: Parameters<Handler<Kind>>[0],
): Promise<Outcome> {
  // The cast drops the "may be missing" of APPLY; apply has checked the entry before.
  return (APPLY[kind] as Handler<Kind>)(told);
}

function note(
  employee: Employee,
  { id: mid, kind }: Message,
  { text = "", ref = "", href = "", warn = "", silent = false }: Outcome,
): Result {
  const event: Omit<PhoneEvent, "at"> = { mid, empId: employee.id, kind, text, ref, href, warn };
  // A silent outcome goes back to the caller but is neither logged nor noted with the employee.
  if (silent) return { at: Date.now(), ...event, silent };
  noteDone(employee, mid, ref);
  return logEvent(M(), event);
}
