// What a letter tells and no position says: it is shown beside the nearest one, so that nothing is lost.

import { joined } from "../../base/text.ts";
import { isVerb } from "../library/index.ts";
import { meant } from "../library/meant.ts";
import { form, says } from "../words/lexicon.ts";
import { cutPrice } from "../words/prices.ts";
import { unitNamed } from "../words/quantities.ts";
import { words } from "../words/text.ts";
import { bare } from "./position/bare.ts";
import { inShort, withoutWhen } from "./position/inShort.ts";
import type { Piece } from "./position/position.ts";
import {
  asWritten,
  hasFigure,
  hasVerb,
  isSameThing,
  isThing,
  namesAppliance,
  naming,
  serviceIn,
} from "./roles.ts";
import type { Contact } from "./sender/contact.ts";
import { isAddress } from "./sender/introduced.ts";
import { isLeft } from "./works/left.ts";
import type { Heard } from "./works/types.ts";
import { isPartOf } from "./works/wholes.ts";

/** Shows what no work says beside the one that was told before it. */
export function addLeft(
  items: readonly Piece[],
  said: readonly string[],
  heard: readonly Heard[],
  sender: Contact,
): void {
  let near = 0;
  const isNaming = (word: string) => (work: string) =>
    words(work).some((other) => isSameThing(other, word));
  for (const [at, part] of heard.entries()) {
    const text = part.beside?.text ?? part.text;
    const own = naming(text);
    const isOf = (work: string) => own.some((word) => words(work).includes(word));
    near = Math.max(
      near,
      said.findIndex((work, at) => at >= near && isOf(work)),
    );
    const item = items[near];
    const isIntro = near < items.length - 1;
    const isShown =
      (part.beside && !said.includes(text)) ??
      (!isAddress(text, sender) &&
        (isLeft(part, said, sender, isIntro) || hasOwnPrice(items, text)));
    if (!item || !isShown || isLimit(items, text)) continue;
    // "Der im Flur soll weg": "im Flur weg" doesn't tell what.
    const wish = words(bare(text)).length > 1 && !IN.test(bare(text)) ? bare(text) : text.trim();
    if (item.also.includes(wish)) continue;
    // "Im Flur liegt Teppich, der stinkt": what does?
    const told = OF_IT.test(text) && !own.some(isThing) ? (heard[at - 1]?.text.trim() ?? "") : "";
    const shown = [...said, ...items.map(({ also }) => also)];
    const isOpen = naming(told).some((word) => isThing(word) && !shown.some(isNaming(word)));
    item.also = joined(", ", item.also, isOpen ? told : "", wish);
  }
}

const OF_IT = /^\s*(?:der|die|das|er|sie|es|ils?|elles?|[çc]a|qui|ai|ajo) \p{Ll}/iu;

/** "Refaire la salle de bain il faut enlever la baignoire": the words of a position are those of one work. */
export function addLost(items: readonly Piece[], said: readonly string[]): void {
  const shown = words(items.map(({ text, also }) => `${inShort(text)} ${also}`).join(" "));
  for (const [at, item] of items.entries()) {
    const work = said[at] ?? "";
    const isLost = (word: string) =>
      (isThing(word) || namesAppliance(word)) &&
      !unitNamed(word) &&
      !says("tradesman", word) &&
      !says("balcony", word) &&
      // "Kronenpflege 7 Bäume"
      !(item.unit === "Baum" && /^(?:baum|arbre)/.test(word)) &&
      !isPartOf(item.text, word) &&
      // "Unsere Hecke ist 2 m hoch, können Sie die Thuja schneiden?"
      !(words(item.text).includes(word) && serviceIn(word) === item.lib) &&
      !shown.some((other) => isSameThing(other, word));
    const lost = [...new Set(naming(withoutWhen(work)).filter(isLost))].map((word) =>
      asWritten(work, word),
    );
    // "Bain" alone is no room.
    const inFull = (word = "") => new RegExp(`(?:salles? de )?${word}`, "iu").exec(work)?.[0];
    // What is wrong with a thing, where the row neither tells that nor what is done about it
    const row = `${inShort(item.text)} ${item.also}`;
    const isUntold = isFaulty(bare(work)) && !isFaulty(row) && !hasVerb(row) && !says("new", row);
    item.also = joined(", ", item.also, ...lost.map(inFull), isUntold ? bare(work) : "");
  }
}

/** But "15 Dachziegel" tells that they are missing. */
const isFaulty = (text: string) => says("fault", meant(text.replace(MISSING, "")));

const MISSING = /(?<!\p{L})(?:fehl|manqu|mungo)\p{L}*/giu;

/** "Forfait dépose CHF 450.-" */
function hasOwnPrice(items: readonly Piece[], text: string): boolean {
  const { price, rest } = cutPrice(text);
  const said = words(rest);
  const isVerbOnly = said.length <= 2 && said.some(isVerb);
  const isIts = (item: Piece) => [1, item.qty].some((qty) => (item.price ?? 0) * qty === price);
  return price !== null && isVerbOnly && !items.some(isIts);
}

/** "Das Laminat soll höchstens 35 Fr. pro m² kosten": the price stands with the work. */
const isLimit = (items: readonly Piece[], text: string) => {
  const { price, rest } = cutPrice(text);
  return price !== null && items.some((item) => item.price === price) && !hasFigure(rest);
};

const IN = new RegExp(`^${form("where")}\\s`, "iu");
