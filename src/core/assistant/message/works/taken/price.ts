// A price that stands behind its works: "5 Steckdosen und 3 Lampen, 20 € pro Stück" are 20 € for each of them.

import { isVerb } from "../../../library/index.ts";
import { distance, usualPrice } from "../../../library/usual.ts";
import { says } from "../../../words/lexicon.ts";
import { cutPrice, hasPrice, isAnyMetre, isOfGoods } from "../../../words/prices.ts";
import { figuresIn } from "../../../words/quantities.ts";
import { words } from "../../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isSameThing,
  isThing,
  loneFigure,
  namesOne,
  naming,
  removes,
  serviceIn,
} from "../../roles.ts";
import { isPriceOfGoods } from "../goods.ts";
import type { Work } from "../types.ts";
import { NEAR } from "../verbs.ts";
import type { Reading, Told } from "./reading.ts";

export function takePrice(reading: Reading, { text, last, next }: Told): boolean {
  if (loneFigure(text) || !isOnlyPrice(text)) return false;
  const { works, start } = reading;
  const { price, per, told } = cutPrice(text);
  const near = works.slice(-NEAR).filter((work) => !work.isThere || work === last);
  // "WC 650 € und 3 Eckventile, 25 € das Stück"
  const open = near.filter((work) => !per || !hasPrice(work.text));
  // "3 Heizkörper tauschen, ein Waschbecken montieren. 450 € pro Heizkörper"
  const things = naming(text).filter(isThing);
  const isNamed = (work: Work) =>
    // "Die alten Fenster müssen raus. 600 € pro Fenster": for the new ones
    (!removes(work.text) || removes(text)) &&
    words(work.text).some((word) => things.some((thing) => isSameThing(word, thing)));
  // "Laminat 45 m², Leisten 50 m. Geht 15 Euro pro m²?", "Zaun 60 m, der alte muss weg. 45 € pro Meter"
  const isOf = (work: Work) => per !== undefined && unitIn(work) === per && !removes(work.text);
  // "220 m² Fassadendämmung, das Gerüst stellen Sie. 85 € pro m²": of what he has measured
  const isMeasured = (work: Work) => isOf(work) && figuresIn(work.text).length > 0;
  const paid =
    open.findLast(isNamed) ??
    open.find((work) => work === last && (isOf(work) || !unitIn(work))) ??
    open.findLast(isMeasured) ??
    open.findLast(isOf) ??
    open.at(-1);
  if (!paid) {
    if (near.length === 0) reading.open += `${text}${next?.joint ?? ""}`;
    return true;
  }
  // "Material 95 €, Arbeit 440 €, zusammen 535 €"
  if (!per && hasPrice(paid.text)) return true;
  const unit = per === "lfm" && isAnyMetre(told) ? "Meter" : per;
  const own = unit ? `${price} €/${unit}` : text;
  const isOfEach = !says("supplied", paid.text) && (per ? IS_SHARED.has(per) : says("each", text));
  // "Wände streichen 40 m². Decke streichen, 12 €/m²"
  const priced = works.findLastIndex(({ text }) => hasPrice(text));
  const others = works.slice(Math.max(priced + 1, last ? start : 0));
  const isToo = (work: Work) =>
    work !== paid &&
    unitIn(work) === unitIn(paid) &&
    (figuresIn(work.text).length > 0 || unitIn(work) === "Stk") &&
    !work.isThere &&
    !removes(work.text) &&
    (things.length === 0 || isNamed(work)) &&
    (says("all", text) || isLikely(work, paid, price ?? 0));
  for (const work of [...(isOfEach ? others.filter(isToo) : []), paid])
    work.text += `${/\d$/.test(work.text) ? ", " : " "}${own}`;
  // Who tells what it costs wants it.
  paid.isAsked ||= paid === works.at(-1) && !paid.isThere;
  return true;
}

/** "Boden schleifen 20 m² und Wände streichen 40 m², 18 €/m² für den Boden": the price names its work. */
export function takePriceOf({ works, start }: Reading, { text, joint }: Told): boolean {
  const { price, per, rest } = cutPrice(text);
  const said = naming(rest);
  const isOne = per !== undefined || says("each", text);
  if (price === null || said.length === 0 || hasFigure(rest)) return false;
  // It is shown beside the work, whose own price may follow. But "inkl. Material 25 €/m²" is that of all.
  if (isOne && isOfGoods(`${joint}${text}`)) return true;
  // "Peindre les murs 60 m², peinture Dulux 7 €/m²"
  if (said.some((word) => isVerb(word) && !says("paint", word))) return false;
  const isNamed = (work: string) =>
    said.every((word) => words(work).some((own) => isSameThing(own, word)));
  // "3 Türen einbauen. Türen 180 €": what they cost, and no further ones
  const isIts = ({ text: work, isThere }: Work) =>
    !isThere && hasVerb(work) && isNamed(work) && isPriceOfGoods(text, work);
  if (!isOne) return works.some(isIts);
  const paid = works
    .slice(start)
    .findLast((work) => !work.isThere && !hasPrice(work.text) && isNamed(work.text));
  if (isPriceOfGoods(text, (paid ?? works.at(-1))?.text)) return true;
  if (paid) paid.text += `, ${price} €/${per ?? unitIn(paid) ?? "Stk"}`;
  return paid !== undefined;
}

const IS_SHARED: ReadonlySet<string> = new Set(["Stk", "m²", "lfm"]);

/** What a work is counted or measured in */
function unitIn({ text }: Work): string | undefined {
  const [figure] = figuresIn(text);
  const isOne = !figure && namesOne(text);
  return figure?.kind === "count" || isOne ? "Stk" : (figure?.unit ?? serviceIn(text)?.unit);
}

/** "Laminat 20 m² und Wände 60 m², 9 € pro m²": nobody lays a floor for that. */
function isLikely(work: Work, paid: Work, price: number): boolean {
  const [far, most] = [work, paid].map(({ text }) => {
    const service = serviceIn(text);
    const usual = service && usualPrice(service, service.unit);
    return usual ? distance(price, usual) : undefined;
  });
  return far === undefined || far < (most ?? 0) + (unitIn(work) === "Stk" ? FAR : NEARLY);
}
/** Ten times less than usual: most pieces cost anything. */
const FAR = 2 * Math.log(10);
const NEARLY = 1;

function isOnlyPrice(text: string): boolean {
  // "Öl 45 €" is that of a tin.
  const isBare = (rest: string) =>
    naming(rest).length === 0 && !says("office", rest) && !says("paint", rest);
  const { price, rest } = cutPrice(text);
  // "Gesamtpreis: 480 €"
  const { open, rest: besides } = cutPrice(text, null);
  return (price !== null && isBare(rest)) || (open?.isLimit === false && isBare(besides));
}
