// Whether this computer knows what a message speaks of: another one of the firm may have entered it a moment ago.

import { byId } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { FIRM } from "../../staff/attendance/index.ts";
import { isLead } from "./access.ts";
import { rows, text } from "./handlers/payload.ts";
import { isSiteKind, type Told } from "./message.ts";

export function knows(
  { sites, vehicles, gear }: FirmData,
  { employee, message, d }: Pick<Told, "employee" | "message" | "d">,
): boolean {
  if (isSiteKind(message.kind) && !isLead(employee)) return false;
  const site = byId(sites, text(d.site));
  // A task id is looked up only when the message marks one done; with another op it is not
  // checked. Tasks, protocols and photos are searched within the named site alone.
  const named: [records: readonly { id: string }[] | undefined, ids: unknown[]][] = [
    [sites, [d.site, d.siteId, d.zone]],
    [vehicles, [d.vehicleId]],
    [gear?.items, rows(d.lines, Infinity).map(({ itemId }) => itemId)],
    [site?.tasks, d.op === "done" ? [d.id] : []],
    [site?.pvs, [d.pvId]],
    [site?.photos, rows(d.photos, Infinity).map(({ pid }) => pid)],
  ];
  // Empty ids and FIRM pass without a lookup, but a single missing record fails the whole message:
  // vehicle "van" is known, yet together with site "new" the answer is false.
  return named.every(([records, ids]) =>
    ids.map((id) => text(id)).every((id) => !id || id === FIRM || byId(records, id)),
  );
}
