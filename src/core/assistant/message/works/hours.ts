// Hours that nothing is paid by are a work of their own: "4 Steckdosen, 3 Stunden Arbeit".

import { isCleaning } from "../../library/index.ts";
import { form, says, TALK } from "../../words/lexicon.ts";
import { cutPrice, hasPrice, isLimit } from "../../words/prices.ts";
import { figuresIn, without } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isPlace,
  namesOne,
  namesSurface,
  naming,
  OFFER,
  serviceIn,
} from "../roles.ts";
import { isOnBills, isOnlyAmount } from "./amounts.ts";
import { isOthersPrice } from "./refused.ts";
import { isTotal } from "./sizes.ts";
import type { Part, Work } from "./types.ts";

/**
 * Calls hours of labour so. Where a thing is itself sold by the hour, or nothing is counted, they are its quantity.
 * `next` is the line below.
 */
export function withLabour(all: readonly Part[], works: readonly Work[], next = ""): Part[] {
  if ([...works, ...all].some(({ text }) => isCleaning(text))) return [...all];
  const parts = all.map((part, at) => {
    const others = [...works, ...all, { text: next }].filter((other) => other !== part);
    const text = bought(
      part.text,
      others.some((other) => hasPrice(other.text)),
    );
    const before = at > 0 ? all[at - 1] : works.at(-1);
    const isAmount = isOnlyAmount(part.text, hasPrice(before?.text ?? ""));
    return { ...part, text, isSold: text !== part.text, isAmount };
  });
  return parts.flatMap((part, at) => {
    const others = [...works, ...parts, { text: next }].filter((other) => other !== part);
    const isOnly = others.every(
      ({ text }) => isLabour(text) || !(serviceIn(text) || hasFigure(text)),
    );
    const { thing, hours, isAsked, isNamed } = labourIn(part.text, isOnly) ?? {};
    if (!hours) return [part];
    // "Rechnung für Huber:" tells nothing that is sold.
    const isSaid = ({ text, isHeading }: Work) => !isHeading || serviceIn(text) !== null;
    const of = thing || thingBefore(parts.slice(0, at)) || works.findLast(isSaid)?.text;
    const said = of ?? parts[at + 1]?.text ?? next;
    // "20 Std. Arbeit, 5 Std. Bagger": each has its own.
    const isBesideHours = isNamed && hasHours(said);
    const isOwn =
      isAsked ||
      isBesideHours ||
      isCounted(said) ||
      (isOpen(said) && others.some(({ text }) => isCounted(text))) ||
      // "Material 350 €, 8 Stunden", but not "Gartenarbeit 350 €, 8 Stunden"
      (hasPrice(said) && (isGoods(said) || isOpen(said) || hasPrice(hours)));
    if (!isOwn) return [part];
    const labour = { ...part, text: isBesideHours ? inHours(hours) : hours };
    return thing
      ? [
          { ...part, text: thing },
          { ...labour, joint: " " },
        ]
      : [labour];
  });
}

/** "8 Helferstunden", but not "Gartenpflege" */
const isLabour = (text: string) => /stunde|regie/i.test(serviceIn(text)?.de ?? "");

/** "Parkett, 12 m²", but not "Arbeit, 3 Stunden" */
function thingBefore(parts: readonly Part[]): string {
  const said = parts
    .map(({ text }) => text)
    .filter((text) => text.replace(LABOUR_BEFORE, "").trim());
  const from = said.findLastIndex((text) => naming(text).length > 0);
  return said.slice(Math.max(from, 0)).join(" ");
}

const TIMES = ["Std", "Tag"];
const hasHours = (text: string) =>
  serviceIn(text) !== null && figuresIn(text).some(({ unit }) => TIMES.includes(unit ?? ""));

interface Labour {
  /** "4 Steckdosen 3 Stunden" */
  thing: string;
  hours: string;
  /** "3 Stunden Arbeit" */
  isNamed?: boolean;
  /** "Ein Angebot für 12 Arbeitsstunden", "12 Arbeitsstunden à 65 €" and nothing else */
  isAsked?: boolean;
}

/** "3 Stunden Arbeit à 58 €" */
function labourIn(text: string, isOnly: boolean): Labour | undefined {
  if (isTotal(text)) return undefined;
  const figures = figuresIn(text);
  const time = figures.find(({ kind, unit }) => kind === "measure" && TIMES.includes(unit ?? ""));
  if (!time) return undefined;
  const before = text
    .slice(0, time.from)
    .replace(LABOUR_BEFORE, "")
    .replace(/\(\s*$/, "");
  const after = text.slice(time.to);
  const behind = after.replace(LABOUR, "").replace(/^\s*\)/, "");
  // "Gerüst 80 m², 14 Tage" is no labour.
  const isNamed = behind !== after || LABOUR_BEFORE.test(text.slice(0, time.from));
  if (time.unit === "Tag" && !isNamed) return undefined;
  const said = text.slice(time.from, time.to);
  const isHours = /arbeitsstunde/iu.test(said);
  // "3 Lampen montieren, etwa 2 Stunden" only tells how long it may take.
  if (says("about", said)) return undefined;
  // "3 Stunden Hecke schneiden"
  if (words(cutPrice(behind).rest).some((word) => word !== "me")) return undefined;
  const isTalk = words(before).every(
    (word) => TALK.has(word) || says("joint", word) || says("link", word),
  );
  const isWish = OFFER.test(before) && !before.replace(OFFER, "").trim();
  if ((isNamed || isHours) && (isWish || (isOnly && isTalk)))
    return { thing: "", hours: `${said} ${namedBy(said)}${behind}`, isAsked: true };
  // "1 Rüttelplatte für 3 Stunden"
  if (FOR.test(before)) return undefined;
  // "Rechnung Huber 3 Stunden"
  const isLed = isTalk || (BILL.test(before) && !hasFigure(before) && !serviceIn(before));
  if (!isLed && !hasFigure(before)) return undefined;
  const regie = /heure|jour/iu.test(said) ? "régie" : "Regie";
  const hours = `${said} ${isHours ? namedBy(said) : regie}${behind}`;
  return isLed ? { thing: "", hours: before + hours, isNamed } : { thing: before, hours, isNamed };
}
const inHours = (hours: string) =>
  hours.replace("régie", "heures de travail").replace("Regie", "Arbeitsstunden");
/** Named as firms call what they charge for */
const namedBy = (hours: string) =>
  /heure|jour/iu.test(hours)
    ? "heures de travail"
    : /or[ëe]/iu.test(hours)
      ? "orë pune"
      : "Arbeitsstunden";
const WORK =
  "(?:arbeit(?:szeit)?|gearbeitet|(?:de )?(?:travail|main d['’](?:œ|oe)uvre)|travaillées?|pun[aëe])";
export const LABOUR = new RegExp(`^[\\s)]*${WORK}(?!\\p{L})`, "iu");
/** "Arbeit: 3 Stunden" */
const LABOUR_BEFORE = new RegExp(`(?<!\\p{L})${WORK}\\s*:?\\s*$`, "iu");
const BILL = /rechnung|factur|fatur/iu;
const FOR = new RegExp(`${form("link", "each")}\\s*$`, "iu");

/** "4 Steckdosen", "12 m² Parkett", "Anfahrt", but neither "2 Maler" nor "2 Schränke aufbauen" */
function isCounted(text: string): boolean {
  const service = serviceIn(text);
  if (service?.de === "Anfahrt") return true;
  const isOfPeople = says("people", text) || says("tradesman", text);
  const isHourly = TIMES.includes(service?.unit ?? "");
  // "1 Container" is all figure.
  const isRoom = isPlace(text) && naming(without(text, figuresIn(text)[0])).length > 0;
  return (hasFigure(text) || namesOne(text)) && !isRoom && !isHourly && !isOfPeople;
}
const GOODS =
  /(?<!\p{L})(?:\p{L}*material|farben?|ersatzteile?|fournitures?|mat[ée]riaux|mat[ée]riel|peinture|pi[èe]ces (?:de rechange|d[ée]tach[ée]es)|materiali?n?|boj[aëe]n?|pjes[ëe]t?)(?!\p{L})/iu;
/** "Peinture", "Kosten für Material", but not "peinture des murs" */
const isGoods = (text: string) =>
  GOODS.test(text) &&
  naming(cutPrice(text).rest).every((word) => GOODS.test(word) || COST.test(word));
const COST = /^(?:kosten|cout|frais|kosto)/;
/** "Material 350 €" is no work, but it is sold as one. Beside what is paid too, so is what the word lists know. */
function bought(text: string, isBesidePaid: boolean): string {
  const { price, per, rest } = cutPrice(text);
  const isLabour = ONLY_LABOUR.test(rest);
  // "8 Std. Arbeit à 58 €": that of the hours before it
  if (isLabour && !(isBesidePaid && cutPrice(text, null).open)) return text;
  const isDone = hasVerb(text) && !isLabour && !says("sold", rest);
  const isWork = hasFigure(text) || isDone || words(rest).length === 0;
  if (price === null || per || isWork) return text;
  const isKnown = isLabour || naming(rest).some(isOnBills);
  const isSold = isGoods(text) || (isBesidePaid && isKnown && !serviceIn(text) && !isTold(text));
  return isSold ? `${text} ${LUMP}` : text;
}
/** "Arbeit 440 €, Material 95 €" */
const ONLY_LABOUR = new RegExp(`^\\W*${WORK}\\W*$`, "iu");
/** "Die Küche hat 4000 € gekostet", "Material höchstens 300 €" */
const isTold = (text: string) =>
  words(cutPrice(text).rest).length > MOST_WORDS ||
  // "Wände streichen 400 €, Decke 200 €"
  words(text).some(namesSurface) ||
  says("together", text) ||
  isLimit(text) ||
  isOthersPrice(text);
const MOST_WORDS = 3;
const LUMP = "pauschal";
export const isBought = (text: string) => text.endsWith(LUMP) && hasPrice(text);
/** "Lampe" */
const isOpen = (text: string) => serviceIn(text)?.unit === "Stk" && !hasVerb(text);
