// What site managers send from their phones: photos, receipts, tasks and protocols.

import { fmtDate } from "../../../base/dates.ts";
import { translate } from "../../../base/i18n.ts";
import { fmtMoney, toCents } from "../../../base/money.ts";
import { byId } from "../../../base/records.ts";
import { joined } from "../../../base/text.ts";
import { costKinds } from "../../../sites/cost.ts";
import { PHASES } from "../../../sites/photo.ts";
import { folderOf, type Site } from "../../../sites/site.ts";
import { newTask, setDone } from "../../../sites/task.ts";
import { dayOf } from "../../../staff/attendance/index.ts";
import type { Outcome, Told } from "../message.ts";
import { keep, type Office, senderOf, siteName, still } from "./office.ts";
import {
  date,
  day,
  oneOf,
  phoneId,
  pictures,
  positive,
  recordId,
  text,
  timeOf,
} from "./payload.ts";

/**
 * Turns what a phone tells of one site into photos, receipts and tasks, and answers with a short
 * reference, a line of text and a link, or with a warning alone when nothing usable came. Photos
 * and receipts first wait for the office to store pictures; tasks are changed in memory at once.
 * New records carry the id made from the message and are looked up by it first, so the same
 * message coming twice adds no second record.
 */
type ToldOfSite = Told & { site: Site };

/**
 * `pv` builds on this too, appending `/protokoll/` and the protocol's id.
 */
export const pageOf = ({ id }: Site) => `#/baustellen/${id}`;

export async function sitephoto(office: Office, told: ToldOfSite): Promise<Outcome> {
  const { data } = office;
  const { d, site, message, employee } = told;
  const mid = recordId(message);
  // Looked up by `mid`, not `id`: the photo may have been filed under the phone's `pid`.
  let photo = site.photos.find((photo) => photo.mid === mid);
  if (!photo) {
    const [picture] = pictures(message, 1);
    if (!picture) return { warn: translate("Ohne Foto.") };
    const wanted = phoneId(d.pid);
    // The phone's `pid` is kept when no site uses it yet, since protocols name their photos by it;
    // otherwise the message's id serves.
    const isTaken = data.sites.some(({ photos }) => byId(photos, wanted));
    photo = await office.photo(site, picture, {
      id: wanted && !isTaken ? wanted : mid,
      mid,
      phase: oneOf(PHASES, d.phase, "waehrend"),
      date: dayOf(timeOf(told)),
      title: text(d.cap, 200),
      by: senderOf(employee),
    });
    if (!photo) return { warn: translate("Das Foto konnte nicht gelesen werden.") };
  }
  return {
    ref: fmtDate(photo.date),
    text: `${siteName(site)}: ${translate("Foto")}`,
    href: pageOf(site),
  };
}

export async function cost(office: Office, told: ToldOfSite): Promise<Outcome> {
  const { d, employee, message } = told;
  const on = day(d.date);
  const kind = oneOf(costKinds, d.kind, "material");
  const what = text(d.text, 200) || translate(costKinds[kind]);
  const amount = positive(d.amount);
  const word = translate("Beleg");
  const docs = await keep(office, told, `${folderOf(told.site)}/Belege`, {
    cat: "beleg",
    title: `${word} ${what} ${fmtDate(on)}`.replace(/\s+/g, " "),
  });
  // Storing pictures takes time, so the site is fetched anew; if it is gone, `still` throws and no
  // receipt is added.
  const site = still(office.data.sites, told.site);
  const id = recordId(message);
  // Nothing waits between this check and the push, so two runs of one message can't both add it.
  if (!byId(site.costs, id)) {
    const by = senderOf(employee);
    site.costs.push({
      id,
      date: on,
      kind,
      text: what,
      amount: amount || 0,
      by,
      via: "handy",
      docs,
    });
  }
  // A receipt without a usable amount is still filed, with 0; the warning names what is missing.
  return {
    ref: amount ? fmtMoney(toCents(amount)) : fmtDate(on),
    text: `${siteName(site)}: ${word} ${what}`,
    href: pageOf(site),
    warn: joined(
      " ",
      amount ? "" : translate("Ohne Betrag."),
      docs.length > 0 ? "" : translate("Ohne Foto des Belegs."),
    ),
  };
}

/** Whoever tells a task from a site is soon to do it. */
const REMIND = 3;

export function task(_: unknown, told: ToldOfSite): Outcome {
  const { d, site, employee, message } = told;
  const by = senderOf(employee);
  const about = (title: string, done: string): Outcome => ({
    ref: title,
    text: `${siteName(site)}: ${done} – ${title}`,
    href: pageOf(site),
  });
  if (d.op === "done") {
    const known = byId(site.tasks, text(d.id));
    if (!known) return { warn: translate("Aufgabe nicht gefunden.") };
    // Only an explicit `false` reopens a task; a missing `done` counts as done.
    const isDone = d.done !== false;
    setDone(known, isDone, by);
    // `setDone` isn't told the time, so the phone's is written after it.
    if (isDone) known.doneAt = timeOf(told);
    const done = isDone ? translate("Aufgabe erledigt") : translate("Aufgabe wieder offen");
    return about(known.title, done);
  }
  const title = text(d.title, 200);
  if (!title) return { warn: translate("Ohne Titel.") };
  const id = recordId(message);
  site.tasks ??= [];
  if (!byId(site.tasks, id)) {
    // The spread comes first, so that the message's id and the phone's details win over the
    // defaults.
    site.tasks.push({
      ...newTask(title, date(d.due), by),
      id,
      resp: text(d.resp, 120),
      note: text(d.note, 1000),
      remind: REMIND,
      at: timeOf(told),
    });
  }
  return about(title, translate("Neue Aufgabe"));
}
