// The reference catalog: finished sites shown by their photos, in one of three forms.

import type { Page } from "../page.ts";
import { COL, CW, H, ML, MM, XR } from "./geometry.ts";
import { drawLogo } from "./heads.ts";
import { type Ctx, Doc } from "./page.ts";
import type { PhotoRequest, SitePhoto } from "./protocol.ts";
import { cutToFit, join, own, said, trW, type Words, wrap, zipCity } from "./words.ts";

/**
 * One finished site. `work` is the text about the job, which the forms cut to one line or, on a
 * page of its own, to eight.
 */
export interface Reference {
  name: string;
  work: string;
  place: string;
  /** A month: "März 2026". */
  when: string;
  /** The first is the cover. */
  photos: readonly SitePhoto[];
}

export type CatalogForm = "jahr" | "monat" | "vorher";

export interface CatalogOptions {
  tpl?: CatalogForm;
  title?: Words;
  intro?: string;
}

const PHASE_DE = new Map<string, string>([
  ["vorher", "Vorher"],
  ["waehrend", "Während der Arbeit"],
  ["nachher", "Nachher"],
]);
/**
 * Distances run down from the top edge. Content ends 24 mm above the lower edge, which keeps it
 * clear of the footer, whose rule is drawn 10 units above the 12 mm mark.
 */
const PAGE_TOP = 22 * MM;
const PAGE_END = H - 24 * MM;

/** A page under construction, and the photos that the pages so far ask for. */
interface Book {
  doc: Doc;
  /**
   * Grows with each `photo` call; its keys are those that the images on the pages refer to.
   */
  req: PhotoRequest[];
}

/** Sites without photos have nothing to show and are left out. */
export function catalog(
  entries: readonly Reference[],
  ctx: Ctx,
  { tpl = "jahr", title = "", intro = "" }: CatalogOptions = {},
): { pages: Page[]; req: PhotoRequest[] } {
  // A name that isn't one of the forms, even an inherited one such as "constructor", falls back to
  // the year book.
  const draw = Object.hasOwn(FORMS, tpl) ? FORMS[tpl] : FORMS.jahr;
  const book: Book = { doc: new Doc({ ...ctx, docLabel: title || "Referenzen" }), req: [] };
  // From here on each site has a first photo, but the list itself may be empty.
  const shown = entries.filter(({ photos }) => photos.length > 0);
  // The title is passed on even when empty, since each form has a heading of its own for that
  // case.
  draw(book, shown, title, own(intro));
  // `nextPage` gives a footer only to the page it leaves, so the last page gets its footer here.
  footer(book.doc);
  return { pages: book.doc.pages, req: book.req };
}

type Draw = (book: Book, entries: readonly Reference[], title: Words, intro: Words) => void;

const FORMS: Readonly<Record<CatalogForm, Draw>> = {
  jahr: yearBook,
  monat: twoColumns,
  vorher: pairs,
};

function nextPage(doc: Doc): void {
  // Has to come before the new page is added, or the footer would land on that one.
  footer(doc);
  doc.addBlankPage();
  doc.y = PAGE_TOP;
}

function footer(doc: Doc): void {
  const { company } = doc.ctx.s;
  const y = H - 12 * MM;
  const address = join(", ", own(company.street), zipCity(company));
  const left = join(" · ", own(company.name), address);
  const right = join(" · ", own(company.phone), own(company.email), own(company.web));
  const widths = trW(left, "R", 7.5) + trW(right, "R", 7.5);
  // Both texts share one line with at least 12 units between them. If together they are twice as
  // wide as that leaves room for, the size is halved to 3.75.
  const size = Math.min(7.5, (7.5 * (CW - 12)) / widths);
  doc.line(ML, y - 10, XR, y - 10);
  doc.text(ML, y, left, { size, color: COL.muted });
  doc.text(XR, y, right, { size, color: COL.muted, align: "r" });
}

// ---- Pieces ----

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

function photo({ doc, req }: Book, picture: SitePhoto, { x, y, w, h }: Box, tag = ""): void {
  // Taken from the length before the push, so keys run f0, f1, f2 through the whole book. A photo
  // shown twice, on the cover and on its site's page, is asked for twice, each time in the size
  // needed there.
  const key = `f${req.length}`;
  req.push({ key, photo: picture, w, h });
  doc.img(key, x, y, w, h);
  if (!tag) return;
  // The label is 14 wider than its text, which starts 7 from the left edge and so sits in the
  // middle.
  doc.rect(x + 8, y + 8, trW(tag, "B", 8) + 14, 16, { fill: doc.brand, r: 3 });
  doc.text(x + 15, y + 19.5, tag, { size: 8, font: "B", color: COL.white });
}

/**
 * A missing or unknown phase gives "", for which `photo` draws no label.
 */
const phaseOf = ({ phase = "" }: SitePhoto) => PHASE_DE.get(phase) ?? "";
const placeAndTime = ({ place, when }: Reference) => join(" · ", own(place), when);

/** As many lines as there is room for. A longer text ends between two words. */
function beginning(words: Words, size: number, width: number, most: number): Words[] {
  const lines = wrap(words, "R", size, width);
  const shown = lines.slice(0, most);
  if (lines.length > most) {
    // The last line is wrapped again in a width reduced by the ellipsis, and only its first part
    // is kept. With seven lines and room for four, the fourth ends in " …".
    const [last = ""] = wrap(said(shown.pop() ?? ""), "R", size, width - trW(own(" …"), "R", size));
    shown.push(`${last} …`);
  }
  return shown.map(said);
}

/** Title, firm and introduction; gives where the content starts. */
function head({ doc }: Book, title: Words, intro: Words): void {
  const { company } = doc.ctx.s;
  const y = 30 * MM;
  // The logo is drawn first because it tells how much width it leaves to the title and the firm's
  // line.
  const room = drawLogo(doc, { top: 12 * MM, width: 24 * MM, maxHeight: 24 * MM });
  doc.text(ML, y, title, { size: 22, font: "B", color: doc.brand, room });
  const firm = join(" · ", own(company.name), own(company.slogan));
  doc.text(ML, y + 18, firm, { size: 10, color: COL.muted, room });
  const lines = beginning(intro, 10, CW, 4);
  lines.forEach((line, row) => {
    doc.text(ML, y + 34 + row * 14, line, { size: 10 });
  });
  doc.y = y + 34 + lines.length * 14 + 10;
}

// ---- Two columns of photos ----

function twoColumns(book: Book, entries: readonly Reference[], title: Words, intro: Words): void {
  const { doc } = book;
  const gap = 8 * MM;
  const w = (CW - gap) / 2;
  const h = 60 * MM;
  head(book, title || "Unsere Arbeiten", intro);
  entries.forEach((entry, index) => {
    const isLeft = index % 2 === 0;
    // Asked only for the left site, as the right one stands in the same row. The 46 hold the three
    // lines of text, the lowest of them 40 below the photo.
    if (isLeft && doc.y + h + 46 > PAGE_END) nextPage(doc);
    const x = isLeft ? ML : ML + w + gap;
    const [cover] = entry.photos;
    if (cover) photo(book, cover, { x, y: doc.y, w, h }, phaseOf(cover));
    const below = doc.y + h;
    const name = cutToFit(own(entry.name), "B", 11, w);
    doc.text(x, below + 15, name, { size: 11, font: "B" });
    const where = cutToFit(placeAndTime(entry), "R", 8.5, w);
    doc.text(x, below + 28, where, { size: 8.5, color: COL.muted });
    const [work = ""] = beginning(own(entry.work), 8.5, w, 1);
    doc.text(x, below + 40, work, { size: 8.5 });
    // The row is finished with its right site. After an odd last site `doc.y` stays put, which
    // does no harm as nothing follows.
    if (!isLeft) doc.y += h + 46 + 6 * MM;
  });
}

// ---- Before and after ----

function pairs(book: Book, entries: readonly Reference[], title: Words, intro: Words): void {
  const { doc } = book;
  const gap = 6 * MM;
  const w = (CW - gap) / 2;
  const h = 72 * MM;
  head(book, title || "Vorher – Nachher", intro);
  for (const entry of entries) {
    const before = entry.photos.find(({ phase }) => phase === "vorher");
    const after = entry.photos.find(({ phase }) => phase === "nachher");
    // A site needs a photo of both phases; one that lacks either takes up no room.
    if (!before || !after) continue;
    if (doc.y + h + 44 > PAGE_END) nextPage(doc);
    // Read only after the possible page break, which moves `doc.y`.
    const { y } = doc;
    const where = placeAndTime(entry);
    // The place and month are never cut here; the name gets the width they leave, less a gap of
    // 12.
    const name = cutToFit(own(entry.name), "B", 13, CW - trW(where, "R", 8.5) - 12);
    doc.text(ML, y + 11, name, { size: 13, font: "B" });
    doc.text(XR, y + 11, where, { size: 8.5, color: COL.muted, align: "r" });
    photo(book, before, { x: ML, y: y + 20, w, h }, phaseOf(before));
    photo(book, after, { x: ML + w + gap, y: y + 20, w, h }, phaseOf(after));
    const [work = ""] = beginning(own(entry.work), 9, CW, 1);
    doc.text(ML, y + 20 + h + 14, work);
    doc.y += h + 44 + 8 * MM;
  }
}

// ---- A cover, then a page for each site ----

function yearBook(book: Book, entries: readonly Reference[], title: Words, intro: Words): void {
  cover(book, entries, title || "Referenzen", intro);
  for (const entry of entries) {
    // The break comes before each site, so the cover stands alone and three sites make four pages.
    nextPage(book.doc);
    sitePage(book, entry);
  }
}

function cover(book: Book, entries: readonly Reference[], title: Words, intro: Words): void {
  const { doc } = book;
  const { company } = doc.ctx.s;
  const y = 62 * MM;
  drawLogo(doc, { top: 12 * MM, width: 30 * MM, maxHeight: 36 * MM });
  doc.text(ML, y, title, { size: 30, font: "B", color: doc.brand, room: CW });
  doc.text(ML, y + 26, own(company.name), { size: 14, font: "B", room: CW });
  doc.text(ML, y + 43, own(company.slogan), { size: 10.5, color: COL.muted, room: CW });

  const box = { x: ML, y: 88 * MM, w: CW, h: 118 * MM };
  const picture = entries[0]?.photos[0];
  // No label here, unlike on the site's own page. Without a site the space stays empty and the
  // text below keeps its position.
  if (picture) photo(book, picture, box);
  let below = box.y + box.h + 16;
  for (const line of beginning(intro, 10.5, CW, 6)) {
    doc.text(ML, below, line, { size: 10.5 });
    below += 15;
  }
  // Each place once, in the order of the sites, and six at most; the number of projects still
  // counts all sites.
  const places = [...new Set(entries.map(({ place }) => place).filter(Boolean))].slice(0, 6);
  const where = places.length > 0 ? ` · ${places.join(", ")}` : "";
  const count = `${entries.length} ${entries.length === 1 ? "Projekt" : "Projekte"}${where}`;
  const line = cutToFit(count, "R", 9, CW);
  // Stands at 232 mm, unless a long introduction reaches further and pushes it down.
  doc.text(ML, Math.max(below + 8, 232 * MM), line, { color: COL.muted });
}

/**
 * Never breaks the page: with all photos and eight lines of text, the last line stands 178 mm and
 * 166 units below the top edge. Larger photos or more lines need that sum worked out again.
 */
function sitePage(book: Book, entry: Reference): void {
  const { doc } = book;
  doc.text(ML, doc.y, own(entry.name), { size: 18, font: "B", color: doc.brand, room: CW });
  doc.text(ML, doc.y + 16, placeAndTime(entry), { size: 10, color: COL.muted });
  doc.y += 28;

  const [hero, ...others] = entry.photos;
  const heroHeight = 112 * MM;
  if (hero) photo(book, hero, { x: ML, y: doc.y, w: CW, h: heroHeight }, phaseOf(hero));
  doc.y += heroHeight + 8;

  const gap = 4 * MM;
  const w = (CW - 2 * gap) / 3;
  const h = 44 * MM;
  // One row of three, so a site shows four photos at most, the large one included.
  const further = others.slice(0, 3);
  further.forEach((picture, index) => {
    const x = ML + index * (w + gap);
    photo(book, picture, { x, y: doc.y, w, h });
    // These photos carry no label, so the phase appears in the caption, and only where the photo
    // has no title.
    const caption = picture.title ? own(picture.title) : phaseOf(picture);
    const line = cutToFit(caption, "R", 7.5, w);
    doc.text(x, doc.y + h + 10, line, { size: 7.5, color: COL.muted });
  });
  // Without further photos the text moves up to just below the large one.
  if (further.length > 0) doc.y += h + 18;

  beginning(own(entry.work), 10, CW, 8).forEach((line, row) => {
    doc.text(ML, doc.y + 14 + row * 14, line, { size: 10 });
  });
}
