// The site protocol: the minutes of a meeting on a construction site.

import { fmtDate, parseISO } from "../../base/dates.ts";
import {
  ATT,
  type Attendee,
  grouped,
  isUsual,
  label,
  open,
  type Protocol,
  type ProtocolPoint,
  type ProtocolStatus,
  REMARK,
  STATUS,
  week,
} from "../../sites/protocol.ts";
import { address, type Site } from "../../sites/site.ts";
import type { Page } from "../page.ts";
import { COL, CONT_TOP, CW, ML, MM } from "./geometry.ts";
import { custWords } from "./letter.ts";
import { type Chip, facts, modernDoc, modernHead, section } from "./modern.ts";
import type { Ctx, Doc, ParaStyle } from "./page.ts";
import { sectionTable, type TableRow } from "./tables.ts";
import { labelled, own, said, type Words, wrap } from "./words.ts";

/** A photo of a site, as far as layouts know it. */
export interface SitePhoto {
  id: string;
  phase?: string;
  title?: string;
  /**
   * Further fields are let through unread, so a caller can hand over its own photo records and
   * find them whole in the request.
   */
  [field: string]: unknown;
}

/** The caller cuts the photo to the proportions of its box and gives it to the renderer under the key. */
export interface PhotoRequest {
  key: string;
  photo: SitePhoto;
  w: number;
  h: number;
}

export interface AnnexPicture {
  /**
   * `w` and `h` matter only as proportions: `annex` scales the picture up or down to the room it
   * finds.
   */
  key: string;
  w: number;
  h: number;
  title?: string;
  note?: string;
}

export interface ProtocolCtx extends Ctx {
  site?: Site | null;
  photos?: readonly { p: SitePhoto; cap?: string }[];
  annex?: readonly AnnexPicture[];
}

/**
 * Indexed with `getDay()`, which counts from Sunday as 0, so the order must stay.
 */
const WD_LONG = ["Sonntag", "Montag", "Dienstag", "Mittwoch", "Donnerstag", "Freitag", "Samstag"];
const ALARM = "#9b1c1c";

/**
 * Draws the parts from top to bottom, each going on at the `doc.y` that the one before left. The
 * pictures are only named by key; the caller has to supply those in `req` before rendering.
 * `finish` comes last because the footers need the final number of pages.
 */
export function pv(record: Protocol, ctx: ProtocolCtx): { pages: Page[]; req: PhotoRequest[] } {
  const name = label(record);
  // The label goes into the context too, since the header of the later pages takes its words from
  // there.
  const doc = modernDoc({ ...ctx, docLabel: name }, name, record.date);
  modernHead(doc, {
    kicker: name,
    title: own(record.title || ctx.site?.name) || name,
    sub: labelled("Baustellenbesprechung vom ", fmtDate(record.date)),
    chips: badges(record),
  });
  facts(doc, [
    [
      "Projekt",
      own(ctx.site ? [ctx.site.name, address(ctx.site)].filter(Boolean).join(", ") : ""),
      "wide",
    ],
    ["Gegenstand", own(record.subject), "wide"],
    ["Datum", meeting(record)],
    ["Ort", own(record.place)],
    ["Bauherr", custWords(ctx.cust)],
    ["Unternehmer", own(ctx.s.company.name)],
    ["Bauleitung", own(record.lead)],
    ["Verfasser", own(record.author)],
    ["Ausführungsphase", own(record.phase)],
    ["Verteiler", own(record.dist)],
  ]);
  const req = photos(doc, ctx.photos ?? []);
  schedule(doc, record);
  points(doc, record);
  remark(doc, "Nächste Baustellenbesprechung", record.next, 20, { size: 9.3, font: "B" });
  remark(doc, "Grundlagen", record.sources, 26, { size: 8.8 });
  remark(doc, "Bemerkungen", record.remarks, 20, { size: 8.8 });
  attendees(doc, record.attendees);
  annex(doc, ctx.annex ?? []);
  return { pages: doc.finish(), req };
}

/**
 * A final protocol without open points gets no chips at all.
 */
function badges(record: Protocol): Chip[] {
  const count = open(record).length;
  const chips: Chip[] = [];
  if (count > 0) {
    const text = count === 1 ? "1 offener Punkt" : `${count} offene Punkte`;
    chips.push({ text, tone: "amber" });
  }
  if (!record.final) chips.push({ text: "Entwurf", tone: "gray" });
  return chips;
}

function meeting({ date, time }: Protocol): string {
  // Without a date a time alone says nothing, and there would be no weekday or week to work out.
  if (!date) return "";
  const clock = time ? `, ${time} Uhr` : "";
  return `${WD_LONG[parseISO(date).getDay()]}, ${fmtDate(date)} (KW ${week(date)})${clock}`;
}

// ---- Photos ----

const PHOTO_GAP = 5 * MM;
/**
 * Two photos and the gap between them fill the width of the text exactly.
 */
const PHOTO_WIDTH = (CW - PHOTO_GAP) / 2;
const PHOTO_HEIGHT = Math.round(PHOTO_WIDTH * 0.66);

function photos(doc: Doc, list: NonNullable<ProtocolCtx["photos"]>): PhotoRequest[] {
  // Captions are wrapped before anything is drawn, because the height of a row depends on them.
  // What goes beyond two lines is cut off.
  const captions = list.map(({ cap }, index) =>
    wrap(`Foto ${index + 1}${cap ? ` – ${cap}` : ""}`, "R", 7.8, PHOTO_WIDTH).slice(0, 2),
  );
  // The longer caption of a pair sets the height: with one and two lines it is the photo plus 10 +
  // 20 + 8 = 38. `start` has to be the index of a left photo; a last one without a neighbour
  // counts alone.
  const rowHeight = (start: number) => {
    const lines = captions.slice(start, start + 2).map(({ length }) => length);
    return PHOTO_HEIGHT + 10 + Math.max(...lines) * 10 + 8;
  };
  const req: PhotoRequest[] = [];
  list.forEach(({ p }, index) => {
    const isLeft = index % 2 === 0;
    // The heading asks for the room of the first row, so that it isn't left behind at the end of a
    // page.
    if (index === 0) section(doc, "Baufortschritt – Fotos", Math.max(160, rowHeight(0)));
    // Only the left photo may begin a page. The right one is drawn at the same `doc.y`, and a
    // break between them would tear the pair apart.
    if (isLeft) doc.need(rowHeight(index));
    const x = isLeft ? ML : ML + PHOTO_WIDTH + PHOTO_GAP;
    // The request and the drawn item share this key, which is how the cut photo finds its box.
    const key = `ph${index}`;
    req.push({ key, photo: p, w: PHOTO_WIDTH, h: PHOTO_HEIGHT });
    doc.img(key, x, doc.y, PHOTO_WIDTH, PHOTO_HEIGHT);
    doc.rect(x, doc.y, PHOTO_WIDTH, PHOTO_HEIGHT, { stroke: COL.line, lw: 0.6 });
    captions[index]?.forEach((line, row) => {
      const y = doc.y + PHOTO_HEIGHT + 12 + row * 10;
      doc.text(x, y, said(line), { size: 7.8, color: COL.muted });
    });
    // The position moves on once per row, after the right photo or after a last left one. With
    // three photos, index 1 adds the height of row 0 and index 2 that of its own row.
    if (!isLeft || index === list.length - 1) doc.y += rowHeight(isLeft ? index : index - 1);
  });
  if (list.length > 0) doc.y += 4;
  return req;
}

// ---- Schedule and points ----

function statusChip(status: ProtocolStatus): Chip | null {
  // A status that the table doesn't know leaves its cell without a chip.
  const known = STATUS[status];
  return known ? { text: known.label, tone: known.tone } : null;
}

function schedule(doc: Doc, { planning }: Protocol): void {
  // An empty schedule is left out with its heading, whereas `points` says in words that there are
  // none.
  if (planning.length === 0) return;
  const columns = [
    { label: "Arbeiten", w: 4.6 },
    { label: "Status", w: 1.3, a: "c", kind: "chip" },
    { label: "Termin", w: 2.1, a: "r" },
  ] as const;
  const rows = planning.map(({ text, status, due }) => {
    const isStopped = status === "stopp";
    const work = { t: own(text), b: isStopped, c: isStopped ? ALARM : undefined };
    return { cells: [work, statusChip(status), due] };
  });
  sectionTable(doc, "Terminplan", columns, rows);
  // The explanation is printed only if at least one date is given as a calendar week.
  if (!planning.some(({ due }) => due.includes("KW"))) return;
  // Moves back up a little, so that the small print stands closer to its table.
  doc.y -= 4;
  doc.para(
    "Termine in Kalenderwochen (KW). Künftige Termine sind geschätzt, vorbehaltlich Wetter und Freigaben.",
    { size: 7.3, color: COL.light },
  );
  doc.y += 10;
}

function points(doc: Doc, record: Protocol): void {
  const title = "Besprochene Punkte";
  if (record.points.length === 0) {
    section(doc, title, 60);
    doc.para("Keine Punkte.", { size: 9, color: COL.muted });
    doc.y += 10;
    return;
  }
  const columns = [
    { label: "Nr.", w: 0.7, kind: "bold" },
    { label: "Feststellung / Beschluss", w: 4.6 },
    { label: "Zuständig", w: 1.45 },
    { label: "Status", w: 1.3, a: "c", kind: "chip" },
    { label: "Termin", w: 1.75, a: "r" },
  ] as const;
  // Points without a group get no title row. Two of them followed by one point in a named group
  // make 2 + 1 + 1 = 4 rows.
  const rows = grouped(record).flatMap(({ group, points }): TableRow[] => [
    ...(group ? [{ group: role(group) }] : []),
    ...points.map((point) => pointRow(point, record.no)),
  ]);
  sectionTable(doc, title, columns, rows);
}

function pointRow({ ref, text, resp, status, due, from }: ProtocolPoint, no: number): TableRow {
  const isUrgent = status === "stopp" || status === "dringend";
  const finding = {
    t: own(text),
    sub: from && from !== no ? `aus Protokoll Nr. ${from}` : "",
    b: isUrgent,
    c: isUrgent ? ALARM : undefined,
  };
  return { cells: [own(ref), finding, role(resp), statusChip(status), due] };
}

/** People are called by what they are on the site or by name; a name is never translated. */
function role(text: string): Words {
  // Blanks around the word are removed only for this lookup; a text that isn't a usual word is
  // passed on as it was typed.
  const word = text.trim();
  return isUsual(word) ? word : own(text);
}

// ---- What follows the points ----

function remark(doc: Doc, title: string, text: string, room: number, style: ParaStyle): void {
  // An empty remark must not leave a bare heading behind.
  if (!text) return;
  section(doc, title, room);
  // The remark that the program proposes follows the language of the document.
  doc.para(text === REMARK ? text : own(text), style);
  doc.y += 10;
}

function attendees(doc: Doc, list: readonly Attendee[]): void {
  // Drops rows in which nobody is named; a telephone number alone doesn't keep one. Whether
  // someone attended plays no part here.
  const present = list.filter(({ role, firm, name }) => role || firm || name);
  if (present.length === 0) return;
  const columns = [
    { label: "Funktion", w: 1.6, kind: "bold" },
    { label: "Firma / Vertreter", w: 3 },
    { label: "Telefon", w: 1.5 },
    { label: "Anwesenheit", w: 1.45, a: "c", kind: "chip" },
  ] as const;
  const rows = present.map(({ role, firm, name, phone, at }) => {
    // Any value but these two is shown in green, and one that `ATT` doesn't know also gets the
    // label of "ja", so colour and words agree.
    const tone = at === "entsch" ? "amber" : at === "verteiler" ? "gray" : "green";
    const who = own([firm, name].filter(Boolean).join(", "));
    return { cells: [role, who, own(phone), { text: ATT[at] ?? ATT.ja, tone }] } as const;
  });
  sectionTable(doc, "Teilnehmer und Verteiler", columns, rows);
}

function annex(doc: Doc, list: readonly AnnexPicture[]): void {
  list.forEach(({ key, w, h, title, note }, index) => {
    doc.addPage();
    section(doc, `Anhang ${index + 1}${title ? ` – ${title}` : ""}`, 10);
    if (note) {
      doc.para(own(note), { size: 8.8, color: COL.muted });
      doc.y += 6;
    }
    // A plan that a long note leaves no room would shrink to a stamp.
    doc.need((doc.bottom - CONT_TOP) / 2);
    // The tighter side decides, so the whole picture fits undistorted. For 1000 by 400 in a room
    // of 500 by 300 that is min(0.5, 0.75) = 0.5, drawn as 500 by 200.
    const scale = Math.min(CW / w, (doc.bottom - doc.y - 6) / h);
    // Centres a picture that its height keeps narrower than the text; one of full width starts at
    // the margin.
    const x = ML + (CW - w * scale) / 2;
    doc.img(key, x, doc.y, w * scale, h * scale);
    doc.rect(x, doc.y, w * scale, h * scale, { stroke: COL.line, lw: 0.6 });
    doc.y += h * scale + 8;
  });
}
