// An offer on its way to the customer's phone, and his answer on the way back.

import { addDays, type ISODate, parseISO } from "../base/dates.ts";
import { cur, fmtMoney, toCents } from "../base/money.ts";
import { isRecord } from "../base/records.ts";
import * as region from "../base/region.ts";
import { fill, joined } from "../base/text.ts";
import { num, positions, totals } from "../documents/calc.ts";
import type { Doc, Item, OnlineAnswer, OnlineOffer } from "../documents/doc.ts";
import * as doclang from "../documents/doclang/index.ts";
import { type Ctx, salutation, say, unitText, vars } from "../documents/layout/index.ts";
import { taxNotes } from "../documents/layout/notes.ts";
import { termsHash } from "../documents/terms.ts";
import { custName } from "../sales/customer.ts";

/** Days that a customer may still answer after the offer's last one. */
const GRACE = 30;

/** The end of the last day, in milliseconds. */
export function expiryOf(validUntil: ISODate | undefined, today: ISODate): number {
  // ISO dates compare correctly as text. An offer without a date, or one that ends today or
  // earlier, is treated as valid for another 30 days from today, and the grace comes on top of
  // that.
  const last = validUntil && validUntil > today ? validUntil : addDays(today, GRACE);
  // One day more than the grace, because the result is the midnight at which the last day is over.
  // Valid until 2026-03-12 gives the start of 2026-04-12, so 2026-04-11 still counts in full.
  return parseISO(addDays(last, GRACE + 1)).getTime();
}

/**
 * The key stands behind the "#", a part of the address that browsers don't send to the server.
 * Moving it into the path or query would hand it over.
 */
export function linkTo(server: string, { id, key }: Pick<OnlineOffer, "id" | "key">): string {
  return `${server}/p/${id}#k=${key}`;
}

export function isChanged(offer: Doc): boolean {
  // An offer without a stored hash has nothing to differ from and counts as unchanged.
  return Boolean(offer.online?.hash) && offer.online?.hash !== termsHash(offer);
}

// ---- What the customer's page shows ----

interface Files {
  /** As the address of a PNG picture, or empty. */
  logo: string;
  /** In base64. */
  pdf: string;
}

/** Everything the page needs: the service that keeps it can read none of it. */
export function offerPage(offer: Doc, ctx: Ctx, { logo, pdf }: Files) {
  const { s, lang, cust } = ctx;
  // Has to come before any text is made: itemsOf reads the language back with doclang.get() and
  // isn't handed it.
  doclang.set(lang, region.code() === "CH", cur());
  const tot = totals(offer);
  const { name, owner, street, zip, city, phone, email, web } = s.company;
  const values = vars(offer, ctx, tot);
  const text = (template: string) => doclang.trOwn(fill(template, values));
  const customer = custName(cust);
  const { net, disc, groups, gross, opt } = tot;
  return {
    v: 1,
    kind: "offer",
    lang: lang === "fr" ? "fr" : "de",
    cur: cur() === "€" ? "EUR" : cur(),
    ch: region.code() === "CH",
    number: offer.number,
    date: offer.date,
    taxMode: offer.taxMode,
    validUntil: offer.validUntil || "",
    subject: offer.subject || "",
    salutation: doclang.trOwn(salutation(cust, lang)),
    intro: text(offer.intro),
    outro: text(offer.outro),
    company: {
      ...{ name, owner, street, zip, city, phone, email, web },
      color: s.design.color,
      logo,
    },
    customer: {
      name: customer,
      contact: joined(" ", cust?.firstName, cust?.lastName) || customer,
    },
    items: itemsOf(offer, tot.lines),
    totals: { net, disc, groups, gross, opt },
    notes: notesOf(offer, ctx),
    hash: termsHash(offer),
    pdf,
  };
}

/**
 * Derived from the function, so a field added to the page is part of the type at once.
 */
export type OfferPage = ReturnType<typeof offerPage>;

function itemsOf({ items }: Doc, lines: Readonly<Record<string, number>>) {
  // Numbered over the whole list, before the breaks are dropped below.
  const numbers = positions(items);
  return items
    .filter(({ kind }) => kind !== "break")
    .map((item) => {
      const { id, kind, name } = item;
      if (kind === "title") return { kind, pos: numbers[id], name };
      if (kind === "text") return { kind, name };
      return {
        kind: "item" as const,
        pos: numbers[id],
        name,
        desc: descriptionOf(item),
        qty: num(item.qty),
        unit: unitText(item.unit, doclang.get()),
        price: toCents(item.price),
        total: lines[id] ?? 0,
        optional: Boolean(item.optional),
      };
    });
}

/**
 * Without a color the falsy value itself is passed on, so no line "Farbton" is made for it.
 */
const descriptionOf = ({ desc, color }: Item) =>
  joined("\n", desc, color && say(`Farbton: ${color}`));

function notesOf(offer: Doc, ctx: Ctx): string[] {
  const tot = totals(offer);
  const amount = fmtMoney(tot.opt);
  // Looks for the flag and not for an amount above zero: optional items that cost nothing are
  // announced too.
  const hasOptional = offer.items.some(({ kind, optional }) => kind === "item" && optional);
  const optional =
    ctx.lang === "fr"
      ? `Les positions optionnelles (au total ${amount} hors taxe) ne sont pas comprises dans le montant total.`
      : `Optionale Positionen (zusammen ${amount} netto) sind im Gesamtbetrag nicht enthalten.`;
  return [
    ...(hasOptional ? [doclang.trOwn(optional)] : []),
    ...taxNotes(offer, ctx, tot, "quote").map(say),
  ];
}

// ---- What comes back ----

const PAD = { width: 600, height: 200 };
/**
 * Shared by all strokes of one signature, not granted to each.
 */
const MOST_POINTS = 20_000;

/** Of an answer that can't be decrypted only kind and time are known. */
export function readAnswer(kind: OnlineAnswer["kind"], at: number, said: unknown): OnlineAnswer {
  // Anything but a record is read as an empty one, so every field below falls back to its default.
  const { name, note, strokes, hash, ua } = isRecord(said) ? said : {};
  // Trimmed before it is cut, so leading spaces don't use up the length.
  const text = (value: unknown, most: number) =>
    typeof value === "string" ? value.trim().slice(0, most) : "";
  return {
    kind,
    at,
    name: text(name, 120),
    note: text(note, 1000),
    strokes: readStrokes(strokes),
    hash: text(hash, 64),
    ua: text(ua, 160),
  };
}

/** It is drawn on screens and paper, so it is no larger than the pad and no longer than a signature. */
function readStrokes(strokes: unknown): OnlineAnswer["strokes"] {
  if (!Array.isArray(strokes)) return null;
  // Number.isFinite converts nothing: the text "3" is refused like NaN, and the cast to a number
  // holds. Values outside the pad move to its edge, so 900 becomes 200 in height.
  const within = (value: unknown, most: number) =>
    Number.isFinite(value) ? Math.min(Math.max(value as number, 0), most) : null;
  let left = MOST_POINTS;
  const read: [number, number][][] = [];
  // Strokes without a valid point use up none of the allowance, so their number needs a limit of
  // its own.
  for (const stroke of strokes.slice(0, MOST_POINTS)) {
    const points: [number, number][] = [];
    // Cut before the points are looked at, so a huge stroke costs no more than what is left; at 0
    // nothing is read.
    for (const point of Array.isArray(stroke) ? stroke.slice(0, left) : []) {
      const x = within(point?.[0], PAD.width);
      const y = within(point?.[1], PAD.height);
      if (x !== null && y !== null) points.push([x, y]);
    }
    left -= points.length;
    // A single point makes no line. It has still been taken off the allowance.
    if (points.length > 1) read.push(points);
  }
  // No usable stroke gives the same null as no list at all, so callers never meet an empty
  // signature.
  return read.length > 0 ? read : null;
}
