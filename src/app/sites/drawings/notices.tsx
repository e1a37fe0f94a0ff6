// New drawings that the user has not seen yet, above the sites and on the page of each.

import { fmtDate, toISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import type { DrawingNotice } from "../../../core/sites/drawing.ts";
import { unseen } from "../../../core/sites/register.ts";
import { label, type Site } from "../../../core/sites/site.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm, S } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { Button, Note } from "../../ui/index.tsx";
import { mayChange, siteOf } from "../records.ts";
import { view } from "./viewer.tsx";

/**
 * Finds the notices of drawings that the signed-in user has not seen, and shows each with a button
 * to open the plan and one to dismiss it. Nobody signed in, or no right to change sites, means an
 * empty list, and `Notices` then draws nothing. Opening a plan marks its notice as seen too, so
 * both buttons end in `markSeen`, which records the user on the notice and saves.
 */
export function ownNotices(siteId?: string): DrawingNotice[] {
  return S.user && mayChange() ? unseen(firm(), S.user.id, siteId) : [];
}

export function Notices({ site }: { site?: Site }) {
  const notices = ownNotices(site?.id);
  if (notices.length === 0) return null;
  return (
    <div class="plan-notices">
      {notices.map((notice) => (
        <Note key={notice.id} icon="layers">
          <div class="about">
            <p>
              <b>{notice.isNew ? t("Neuer gültiger Plan") : t("Neue Planversion")}</b> –{" "}
              {joined(" · ", what(notice), label(siteOf(notice.siteId)))}
            </p>
            {notice.note && <p class="small">{notice.note}</p>}
            <p class="hint">
              {t("von {n}, {d}", { n: notice.by || "—", d: fmtDate(toISO(new Date(notice.at))) })}
            </p>
          </div>
          <div class="actions">
            <Button cls="btn-secondary btn-sm" icon="eye" onClick={() => open(notice)}>
              {t("Plan öffnen")}
            </Button>
            <Button cls="btn-ghost btn-sm" onClick={() => markSeen(notice.id)}>
              {t("Gesehen")}
            </Button>
          </div>
        </Note>
      ))}
    </div>
  );
}

function what({ count, no, title, rev }: DrawingNotice): string {
  // A notice may stand for several plans. Then no single title would fit and only their number is
  // told.
  if (count > 1) return tn(count, "{n} neuer gültiger Plan", "{n} neue gültige Pläne");
  return joined(" · ", no, title, rev && t("Rev. {r}", { r: rev }));
}

function markSeen(id: string): void {
  // Looked up again by id, since the rendered notice may be gone by the time of the click. In that
  // case nothing is saved.
  const notice = byId(firm().notices, id);
  if (!notice || !S.user) return;
  // Kept per user id, so a notice that one user has dismissed remains new for the others.
  notice.seen[S.user.id] = Date.now();
  save();
}

function open({ id, siteId, planId }: DrawingNotice): void {
  const site = siteOf(siteId);
  // If the site is gone, the notice is not marked either. If only the plan is gone, it is marked
  // and the page of the site still opens, just without the viewer.
  if (!site) return;
  markSeen(id);
  go(`/baustellen/${siteId}`);
  // The page of the site comes first.
  if (byId(site.plans, planId)) setTimeout(() => view(siteId, planId), 50);
}
