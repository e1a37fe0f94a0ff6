// A site protocol as a phone sends it: a new one, or a draft that somebody went on writing on the site. The office may
// have written in it meanwhile.

import { translate } from "../../../base/i18n.ts";
import { byId, uid } from "../../../base/records.ts";
import { joined } from "../../../base/text.ts";
import type { PhoneAccess } from "../../../cloud/phones/access.ts";
import { create, nextRef, POINT_ST } from "../../../sites/meeting.ts";
import { ATT, type Protocol, type ProtocolPoint } from "../../../sites/protocol.ts";
import type { Site } from "../../../sites/site.ts";
import type { Outcome, Payload, Told } from "../message.ts";
import { type Office, senderOf, siteName } from "./office.ts";
import { date, oneOf, phoneId, recordId, rows, text, timeOf } from "./payload.ts";
import { pageOf } from "./sites.ts";

type ToldOfSite = Told & { site: Site };

export function pv({ data }: Pick<Office, "data">, told: ToldOfSite): Outcome {
  const { d, site, employee, message } = told;
  const mid = recordId(message);
  const taken = site.pvs?.find((protocol) => protocol.mid === mid);
  const draft = taken ?? draftOf(site, d);
  const by = senderOf(employee);
  const protocol = draft ?? create(site, data, { by, lang: data.settings.docLang });
  if (!draft) Object.assign(protocol, { id: mid, cid: nameOf(d) });
  if (!taken) write(protocol, site, told);
  const parts = [
    draft ? translate("geändert") : translate("neu"),
    protocol.final ? translate("abgeschlossen") : "",
  ];
  const name = translate("Baustellenprotokoll Nr. {n}", { n: protocol.no });
  return {
    ref: `Nr. ${protocol.no}`,
    text: `${siteName(site)}: ${name} – ${joined(" · ", ...parts)}`,
    href: `${pageOf(site)}/protokoll/${protocol.id}`,
  };
}

/** What the phone calls it: one that began in the office may have been closed there since. */
const nameOf = ({ cid, pvId }: Payload) => phoneId(cid) || phoneId(pvId);

/** A closed protocol stays as it is: what comes for it begins the next one. */
function draftOf({ pvs = [] }: Site, d: Payload): Protocol | undefined {
  const name = nameOf(d);
  return pvs.find(({ id, cid, final }) => {
    return !final && (id === d.pvId || (name !== "" && cid === name));
  });
}

function write(protocol: Protocol, site: Site, told: ToldOfSite): void {
  const { d, employee, message } = told;
  const by = senderOf(employee);
  protocol.date = date(d.date) || protocol.date;
  const limits = { time: 200, place: 200, title: 200, next: 500, remarks: 3000 } as const;
  for (const name of Object.keys(limits) as (keyof typeof limits)[]) {
    if (name in d) protocol[name] = text(d[name], limits[name]);
  }
  if (Array.isArray(d.attendees)) protocol.attendees = attendeesIn(d);
  if (Array.isArray(d.points)) protocol.points = pointsIn(protocol, told);
  for (const { pid, cap } of rows(d.photos, 60)) {
    const photo = byId(site.photos, text(pid));
    if (photo && !byId(protocol.photos, photo.id)) {
      protocol.photos.push({ id: photo.id, cap: text(cap, 300) });
    }
  }
  protocol.author ||= by;
  protocol.updatedAt = Date.now();
  protocol.via = "handy";
  protocol.mid = recordId(message);
  if (d.close) protocol.final = { at: timeOf(told), by };
}

function attendeesIn({ attendees }: Payload): Protocol["attendees"] {
  return rows(attendees, 60)
    .map(({ role, firm, name, phone, at }) => ({
      id: uid(),
      role: text(role, 80),
      firm: text(firm, 120),
      name: text(name, 120),
      phone: text(phone, 40),
      at: oneOf(ATT, at, "ja"),
    }))
    .filter(({ role, firm, name }) => role || firm || name);
}

// ---- Points ----

/** In the order of the phone; behind them stay those that it could not know. */
function pointsIn(protocol: Protocol, told: ToldOfSite): ProtocolPoint[] {
  const { d, employee, message } = told;
  const { no } = protocol;
  const left = new Set(protocol.points);
  const placed: ProtocolPoint[] = [];
  for (const row of rows(d.points, 300)) {
    const what = text(row.text, 3000);
    if (!what) continue;
    const id = phoneId(row.id);
    const ref = text(row.ref, 20);
    const from = Number(row.from) || no;
    const isCarried = ref !== "" && from !== no;
    const own = [...left].find((known) => {
      // What a new protocol carries on has new ids, and the numbers that the phone knows.
      return known.id === row.id || (isCarried && known.ref === ref && known.from === from);
    });
    if (own) left.delete(own);
    placed.push({
      ...(own ?? {
        // The phone names it by the same id until it gets the protocol back.
        id: id && !placed.some((point) => point.id === id) ? id : uid(),
        ref: isCarried ? ref : nextRef({ no, points: [...protocol.points, ...placed] }),
        from: isCarried ? from : no,
        made: { at: Date.now(), emp: employee.id },
      }),
      group: text(row.group, 120),
      text: what,
      resp: text(row.resp, 120),
      status: POINT_ST.find((status) => status === row.status) ?? "offen",
      due: text(row.due, 60),
    });
  }
  const known = knownUntil(employee.mobile, message.at);
  const news = [...left].filter(({ made }) => {
    return made && made.emp !== employee.id && made.at > known;
  });
  return [...placed, ...news];
}

/** A phone knows what was sent to it before it was last seen. On a site it may have been offline since the morning. */
function knownUntil(access: PhoneAccess | undefined, messageAt: number): number {
  const { pubAt = 0, lastSeen } = access ?? {};
  return Math.min(pubAt, lastSeen ?? 0, messageAt || pubAt);
}
