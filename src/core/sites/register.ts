// The register of a site's drawings: which one is valid, and who has to know of a new one.

import { byId, uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { Label } from "../data/tables.ts";
import type { Drawing, DrawingNotice } from "./drawing.ts";

export const PST = {
  gueltig: { label: "Gültig", tone: "green" },
  archiviert: { label: "Archiviert", tone: "gray" },
} as const satisfies Record<NonNullable<Drawing["status"]>, Label>;

export function isValid({ status }: Pick<Drawing, "status">): boolean {
  return status !== "archiviert";
}

/** An unnamed first revision counts as "A". Empty when the next one can't be told. */
export function nextRev(rev = ""): string {
  const last = rev.trim();
  if (last === "") return "B";
  if (/^\d+$/.test(last)) return String(Number(last) + 1).padStart(last.length, "0");
  return /^[a-y]$/i.test(last) ? String.fromCharCode(last.charCodeAt(0) + 1) : "";
}

/** The scale of the first page that has one. */
export function scaleText({ scale }: Pick<Drawing, "scale">): { n?: number } | null {
  const [first] = Object.keys(scale).sort((a, b) => Number(a) - Number(b));
  const found = first === undefined ? undefined : scale[first];
  if (!found) return null;
  return found.n ? { n: found.n } : {};
}

// ---- Notices ----

const KEPT = 200;

interface Author {
  id: string;
  name: string;
}

export function notify(
  data: Pick<FirmData, "notices">,
  siteId: string,
  plan: Drawing,
  by: Author | null,
  { count = 1, isVersion = false } = {},
): void {
  const { id: planId, title, no = "", rev = "", note = "" } = plan;
  const notice: DrawingNotice = {
    id: uid(),
    at: Date.now(),
    kind: "plan",
    siteId,
    planId,
    count,
    title,
    no,
    rev,
    note,
    isNew: !isVersion,
    by: by?.name ?? "",
    byId: by?.id ?? "",
    seen: {},
  };
  data.notices = [...(data.notices ?? []), notice].slice(-KEPT);
}

/** The newest first; nobody is told what he did himself. */
export function unseen(
  { notices = [], sites }: Pick<FirmData, "notices" | "sites">,
  userId: string,
  siteId?: string,
): DrawingNotice[] {
  return notices
    .filter((notice) => notice.byId !== userId && !Object.hasOwn(notice.seen, userId))
    .filter((notice) => (siteId ? notice.siteId === siteId : byId(sites, notice.siteId)))
    .sort((a, b) => b.at - a.at);
}
