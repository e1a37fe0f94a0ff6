// Deleting a site with everything that is only its own.

import { removeSite } from "../../core/sites/actions.ts";
import type { Site } from "../../core/sites/site.ts";
import { siteEntries } from "../../core/sites/time.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { removeMedia } from "../data/media.ts";
import { save } from "../data/session.ts";
import * as files from "../files/index.ts";
import { go } from "../frame/router.tsx";
import { confirm } from "../ui/index.tsx";
import { mayChange, siteOf } from "./records.ts";

/**
 * The site is looked up before it is removed, because its lists of photos, plans and documents are
 * needed afterwards to delete the files.
 */
export async function remove({ id, name }: Pick<Site, "id" | "name">): Promise<void> {
  if (!mayChange()) return;
  const booked = siteEntries(firm(), id).length;
  // Stays empty without booked hours; the trim below then takes off the blank that an empty {h}
  // leaves at the end.
  const hours =
    booked > 0
      ? t(
          "Die {c} Stundeneinträge bleiben beim Mitarbeiter (ohne Baustelle), weil sie für den Lohn zählen.",
          { c: booked },
        )
      : "";
  const isSure = await confirm({
    title: t("Baustelle löschen?"),
    text: t("„{n}“ wird gelöscht. Verknüpfte Dokumente bleiben erhalten. {h}", {
      n: name,
      h: hours,
    }).trim(),
    ok: t("Löschen"),
    danger: true,
  });
  // Looked up only after the dialog, since the site may have gone while the question was open.
  const site = siteOf(id);
  if (!isSure || !site) return;
  removeSite(firm(), id);
  save();
  go("/baustellen");
  // Runs last and on the record held in hand: the site is already removed and saved, so a slow
  // file holds up neither.
  await removeFiles(site);
}

/** None of them keeps the site from going. */
async function removeFiles({ photos = [], plans = [], docs = [], costs }: Site): Promise<void> {
  const receipts = costs.flatMap((cost) => cost.docs ?? []);
  await Promise.all([
    ...photos.map((photo) => removeMedia("photos", photo)),
    ...plans.map((plan) => removeMedia("plans", plan)),
    ...[...docs, ...receipts].map(files.remove),
  ]);
}
