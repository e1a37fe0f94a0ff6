// The stamps of one employee's day, with all that the office did to them.

import { fmtDateTime } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import {
  ACC,
  type Day,
  FIRM,
  find,
  firmGeo,
  fmtDist,
  fmtMin,
  hm,
  ofDay,
  okPoint,
  osmUrl,
  placeName,
  placeText,
  restore,
  ST,
  type Stamp,
  siteGeo,
  WARN,
} from "../../../core/staff/attendance/index.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { t, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Button, confirm, Icon, IconButton, Note, toast } from "../../ui/index.tsx";
import { setGeo, stampChanged } from "./changes.ts";
import { addStamp, correctStamp, strikeStamp } from "./editor.tsx";
import { accuracy, StampFlags } from "./flags.tsx";
import { mayChange, userName } from "./state.ts";

/**
 * Draws the stamps that ofDay finds for one employee on one day, between the day's warnings and a
 * foot with its minutes per place. Line turns each stamp into a row: its kind and place, where it
 * came from, what the office changed, and the buttons that fit its state. The buttons hand on just
 * the stamp's id, so bringBack and takePlace look the stamp up in firm() again when they run. A
 * refused stamp can lend its coordinates to the place it was meant for: canBePlace decides whether
 * that is offered, takePlace asks and stores it, and both take the place from targetOf.
 */
export function StampList({ employee, day }: { employee: Employee; day: Day }) {
  const { iso, warn } = day;
  const stamps = ofDay(firm(), iso, employee.id);
  return (
    <>
      {warn.map((warning) => (
        <Note key={warning} kind="err">
          {t(WARN[warning])}
        </Note>
      ))}
      {stamps.length === 0 && <p class="hint">{t("Keine Stempel an diesem Tag.")}</p>}
      <ul>
        {stamps.map((stamp) => (
          <Line key={stamp.id} stamp={stamp} />
        ))}
      </ul>
      <div class="foot">
        <span class="muted small">{sums(day)}</span>
        {mayChange() && (
          <Button cls="btn-secondary btn-sm" icon="plus" onClick={() => addStamp(iso, employee.id)}>
            {t("Stempel nachtragen")}
          </Button>
        )}
      </div>
    </>
  );
}

/**
 * The day's own field firm holds minutes and is renamed to inFirm, because the function firm() is
 * needed here for the names. A site without a name still gets its minutes listed, under a general
 * word.
 */
function sums({ bySite, firm: inFirm }: Day): string {
  const parts = Object.entries(bySite).map(
    ([id, minutes]) => `${placeName(firm(), id) || t("Baustelle")} ${fmtMin(minutes)}`,
  );
  // Minutes in the firm come last and are left out at 0. With one site in bySite and inFirm at 30
  // the text has two parts, with inFirm at 0 just the one.
  if (inFirm > 0) parts.push(`${t("Firma")} ${fmtMin(inFirm)}`);
  return parts.join(" · ");
}

function Line({ stamp }: { stamp: Stamp }) {
  const { at, st, ok, del, edits = [] } = stamp;
  // The strict comparison matters: an ok that is merely missing does not mark the stamp as
  // refused. canBePlace and Actions test it the same way.
  const isRefused = ok === false;
  const what = joined(
    " · ",
    t(ST[st].label),
    placeText(firm(), stamp),
    isRefused ? t("abgelehnt") : "",
    del ? t("gelöscht") : "",
  );
  return (
    <li class={`${isRefused ? "refused" : ""} ${del ? "deleted" : ""}`}>
      <time>{hm(at)}</time>
      <div class="what">
        <span>{what}</span>
        <small>{originOf(stamp)}</small>
        {edits.map((edit, i) => (
          <small key={i}>{editText(edit)}</small>
        ))}
      </div>
      <div class="flags">
        <StampFlags stamp={stamp} />
      </div>
      <Actions stamp={stamp} />
    </li>
  );
}

/**
 * dist and acc are compared with null and not by truthiness, so a measured 0 is still shown. Parts
 * that don't apply are passed as empty strings.
 */
function originOf({ via, by, dist, acc, posGone, note }: Stamp): string {
  return joined(
    " · ",
    via === "buero" ? t("im Büro: {n}", { n: by }) : t("Handy"),
    dist === null ? "" : t("Abstand {d}", { d: fmtDist(dist) }),
    acc === null ? "" : accuracy(acc),
    posGone ? t("Position nach 90 Tagen gelöscht") : "",
    note,
  );
}

/**
 * An edit without old has no previous state, and the bracket is then dropped. With old, the
 * bracket gives the former time, kind and place, so a reader can compare them with what the row
 * shows now.
 */
function editText({ at, by, what, why, old }: Stamp["edits"][number]): string {
  const before = old && joined(", ", hm(old.at), t(ST[old.st].label), placeName(firm(), old.site));
  const change = `${fmtDateTime(at)} · ${withColon(by)} ${what || t("geändert")}`;
  return joined(" – ", before ? `${change} (${withColon(t("vorher"))} ${before})` : change, why);
}

// ---- What can be done with a stamp ----

function Actions({ stamp }: { stamp: Stamp }) {
  // The states exclude each other: a deleted stamp can be restored but not edited, and one that is
  // neither deleted nor refused can be edited or deleted. A refused stamp that is not deleted gets
  // none of these three. The map link hangs on okPoint alone, so it also appears for those who may
  // not change anything.
  const { id, ok, del } = stamp;
  return (
    <div class="acts">
      {canBePlace(stamp) && (
        <Button
          cls="btn-ghost btn-sm"
          icon="pin"
          title={t("Diesen Punkt als Standort übernehmen")}
          onClick={() => takePlace(id)}
        >
          {t("Als Standort")}
        </Button>
      )}
      {okPoint(stamp) && (
        <a
          class="btn btn-icon btn-ghost btn-sm"
          href={osmUrl(stamp)}
          target="_blank"
          rel="noopener"
          title={t("Auf der Karte ansehen")}
          aria-label={t("Auf der Karte ansehen")}
        >
          <Icon name="map" />
        </a>
      )}
      {mayChange() && del && (
        <Button cls="btn-ghost btn-sm" onClick={() => bringBack(id)}>
          {t("Wiederherstellen")}
        </Button>
      )}
      {mayChange() && !del && ok !== false && (
        <>
          <IconButton
            icon="edit"
            cls="btn-ghost btn-sm"
            label={t("Bearbeiten")}
            onClick={() => correctStamp(id)}
          />
          <IconButton
            icon="trash"
            cls="btn-ghost btn-sm"
            label={t("Löschen")}
            onClick={() => strikeStamp(id)}
          />
        </>
      )}
    </div>
  );
}

function bringBack(id: string): void {
  const stamp = find(firm(), id);
  // The stamp may have gone or been restored since the row was drawn; then nothing is written and
  // no change is announced.
  if (!stamp?.del) return;
  restore(stamp, userName());
  // Comes after restore, so that what follows from the change sees the stamp already restored.
  stampChanged(stamp);
}

// ---- A refused try tells where a place really lies ----

const NEAR = 5000;

/**
 * The kind of the stamp decides which field names the place: site for "site", the constant FIRM
 * for "firm", and zone for the remaining kinds.
 */
function targetOf({ st, site, zone }: Stamp): string {
  if (st === "site") return site;
  return st === "firm" ? FIRM : zone;
}

function canBePlace(stamp: Stamp): boolean {
  const { ok, acc, dist } = stamp;
  // Just refused stamps qualify, with a usable point and an accuracy value no greater than ACC. A
  // larger value means a vaguer position.
  if (!mayChange() || ok !== false || !okPoint(stamp) || Number(acc) > ACC) return false;
  const target = targetOf(stamp);
  // A target that has no name, such as an empty one, can't be offered: the question in takePlace
  // has to say which place would get the point.
  if (!placeName(firm(), target)) return false;
  const known = target === FIRM ? firmGeo(firm()) : siteGeo(firm(), target);
  // A place without a stored position accepts the point from any distance. One that has a position
  // can merely be corrected nearby: a dist of 4800 passes, 5200 does not, and null does not
  // either, as nothing shows that the point is close.
  return !known || (dist !== null && dist <= NEAR);
}

async function takePlace(id: string): Promise<void> {
  const stamp = find(firm(), id);
  if (!stamp || !okPoint(stamp)) return;
  // Settled before the question, so that the place named in it is the one that is written
  // afterwards.
  const target = targetOf(stamp);
  const isSure = await confirm({
    title: t("Als Standort übernehmen?"),
    text: t(
      "Der Punkt dieses Stempels ({a}) wird der Standort von „{n}“. Bitte vorher auf der Karte prüfen, ob er wirklich dort liegt.",
      { a: accuracy(Number(stamp.acc)), n: placeName(firm(), target) },
    ),
    ok: t("Übernehmen"),
  });
  if (!isSure) return;
  const { lat, lon } = stamp;
  const geo = { lat, lon, src: "stempel", at: Date.now(), by: userName() } as const;
  // setGeo takes an empty string for the firm itself, where the rest of this code uses FIRM. The
  // message appears only if setGeo reports success.
  if (setGeo(target === FIRM ? "" : target, geo)) toast(t("Standort gespeichert."));
}
