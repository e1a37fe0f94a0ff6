// What a customer's message asks for: its works, each with quantity, price and the services that it may mean.

import type { Lang } from "../../base/i18n.ts";
import { joined } from "../../base/text.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { isCleaning, isVerb } from "../library/index.ts";
import { meant } from "../library/meant.ts";
import { langOf } from "../words/language.ts";
import { form, says } from "../words/lexicon.ts";
import { cutPrice } from "../words/prices.ts";
import { figuresIn, unitNamed } from "../words/quantities.ts";
import { spokenIn, standardLetter } from "../words/spoken.ts";
import { fromSwiss } from "../words/swiss.ts";
import { words } from "../words/text.ts";
import { isAlbanian, plainAlbanian } from "./albanian/albanian.ts";
import { asAnOffer } from "./asked.ts";
import { checkFigures } from "./checked/checked.ts";
import { inWholeWords } from "./halves.ts";
import { ownLetter } from "./letter.ts";
import { BULLET, MARKS, withNumbers, withoutNumbers } from "./marks.ts";
import { spelled } from "./misspelt.ts";
import { inFigures, withLengths } from "./numbers.ts";
import { active } from "./passive.ts";
import { bare } from "./position/bare.ts";
import { indexOf } from "./position/catalog.ts";
import { heedLetter, readIn } from "./position/inLetter.ts";
import { inShort, NO_VERB, withoutWhen } from "./position/inShort.ts";
import type { LearnedChoices } from "./position/learned.ts";
import { type Piece, positionOf } from "./position/position.ts";
import { priced } from "./position/priced.ts";
import { heedTotals } from "./position/total.ts";
import { renewed } from "./renewed.ts";
import {
  asWritten,
  hasFigure,
  hasMeasure,
  hasVerb,
  isPlace,
  isSameThing,
  isThing,
  loneFigure,
  namesAppliance,
  namesOne,
  namesPlace,
  naming,
  scoreOf,
  serviceIn,
  THING,
} from "./roles.ts";
import { withKind, withoutHome } from "./sameThing.ts";
import { withCapitals } from "./sender/address.ts";
import { withoutPlanner } from "./sender/company.ts";
import { type Contact, contact, withoutAddress } from "./sender/contact.ts";
import { isAddress, OTHER_FIRM, withoutName } from "./sender/introduced.ts";
import { inPlainSigns, withSizesBehind } from "./sized.ts";
import { withoutTalk } from "./talk.ts";
import { tidied } from "./tidied/tidied.ts";
import { plainWishes } from "./wishes.ts";
import { withoutSums, withoutTotals } from "./works/amounts.ts";
import { withDays } from "./works/days.ts";
import { onlySome } from "./works/described.ts";
import { withAll } from "./works/each.ts";
import { isLeft, isTrouble } from "./works/left.ts";
import { isProject } from "./works/occasions.ts";
import { countsInLine, withFloors, withRoomSizes } from "./works/roomSizes.ts";
import { ofItsSide } from "./works/sides.ts";
import { isStain, isStatement, NO_LONGER } from "./works/statements.ts";
import type { Heard, Work } from "./works/types.ts";
import { isPartOf } from "./works/wholes.ts";
import { worksOf } from "./works/works.ts";

interface Extract {
  items: Piece[];
  contact: Contact;
  lang: Lang | null;
}

export function extract(
  message: string,
  catalog: readonly CatalogItem[] = [],
  learned?: LearnedChoices,
): Extract {
  const figured = withLengths(inFigures(fromSwiss(spelled(ownLetter(message), catalog))));
  const plain = isAlbanian(figured) ? plainAlbanian(figured) : figured;
  const own = renewed(
    active(
      inWholeWords(
        tidied(asAnOffer(withSizesBehind(plainWishes(withoutTalk(inPlainSigns(plain)))))),
      ),
    ),
  );
  const text = withCapitals(standardLetter(own));
  const sender = contact(besidesList(text).replace(MARKS, ""));
  const index = indexOf(catalog);
  const lang = langOf(text);
  const read = (work: Work) => positionOf(work, index, lang, learned);
  const items: Piece[] = [];
  const said: string[] = [];
  const wishes = withoutName(withoutAddress(withoutPlanner(text), sender), sender).replace(
    OTHER_FIRM,
    (firm) => (sender.company?.includes(firm) ? firm : "Firma"),
  );
  const letter = onlySome(
    countsInLine(
      withoutNumbers(
        withFloors(
          ofItsSide(
            withKind(
              withoutHome(withRoomSizes(withAll(withoutTotals(withoutSums(withDays(wishes)))))),
            ),
          ),
        ),
      ),
    ),
  );
  const { works, heard } = worksOf(letter);
  // "Unsere Hecke ist 26 m lang": where nothing else is wanted, it is that.
  const isToldOf = ({ text, core }: Work) => !core && isStatement(text);
  const isRead = (work: Work) =>
    (!work.isThere || work.isAsked === true) && !isToldOf(work) && read(work) !== null;
  const areOrdered = works.some(isRead);
  for (const work of works) {
    if ((work.isThere && !work.isAsked) || isProject(work.text)) continue;
    if (areOrdered && isToldOf(work)) continue;
    if (isAddress(work.text, sender) || priced(items, work)) continue;
    const item = readIn(text, items.at(-1), work, read);
    if (!item) continue;
    heedLetter(item, work, { text, letter, before: said.at(-1) ?? "", catalog });
    // Charged twice?
    item.isUnsure ||= !work.isOther && items.some((other) => isSame(other, item));
    items.push(item);
    said.push(joined(", ", work.text, work.details));
  }
  for (const { text } of heard.filter((part) => isListedThing(part, heard, said))) {
    const item = read({ text, isAsked: true });
    if (!item) continue;
    item.isUnsure = true;
    item.noQty ||= !item.match;
    items.push(item);
    said.push(text);
  }
  if (items.length === 0) {
    const only = onlyWish(works, heard, letter, sender);
    const item = only && read({ text: only.text, isAsked: true });
    if (item) {
      items.push(item);
      said.push(only.text);
    }
  }
  heedTotals(letter, items);
  addLeft(items, said, heard, sender);
  addLost(items, said);
  checkFigures(letter, items);
  const asSaid = text === own ? (said: string) => said : spokenIn(own);
  for (const item of items) {
    item.text = asSaid(withNumbers(inShort(item.text)));
    item.also = asSaid(withNumbers(item.also));
  }
  return { items, contact: sender, lang };
}

/** "4. Winterdienst Zufahrt und Gehweg": a line of a list that names a work is nobody's name. */
const besidesList = (text: string) =>
  text.replace(LISTED, (line) => (hasFigure(line) || scoreOf(line) < THING ? line : ""));
const LISTED = new RegExp(`(?<=^${BULLET}.*\\n)${BULLET}[^@:.!?\\n]+$`, "gmu");

/** "- 1 Küche" in a list of things, but not where rooms are listed below what is done in them */
function isListedThing(
  { text, isListed }: Heard,
  heard: readonly Heard[],
  said: readonly string[],
): boolean {
  const named = naming(text);
  const isDone = (part: Heard) =>
    !part.isListed && (isCleaning(part.text) || words(part.text).some(isVerb));
  return (
    isListed === true &&
    named.length > 0 &&
    (namesOne(text) || figuresIn(text)[0]?.kind === "count") &&
    isPlace(text) &&
    !says("home", text) &&
    !said.some((work) => named.some((word) => words(work).includes(word))) &&
    !heard.some(isDone)
  );
}

/** What a message asks for in which no work was found. */
function onlyWish(
  works: readonly Work[],
  heard: readonly Heard[],
  letter: string,
  sender: Contact,
): { text: string } | undefined {
  // The only wish of a message is its work.
  const isAlone = heard.length === 1 && (words(letter).length <= FEW_WORDS || says("one", letter));
  return (
    // "Wir renovieren unsere Wohnung, 110 m²"
    works.find(({ text }) => isProject(text)) ??
    heard.find(({ text }) => SOUGHT.test(text) && words(text).some(namesPlace)) ??
    heard.find((part) => part.beside ?? isLeft(part, isAlone ? [""] : [], sender, true)) ??
    heard.find(({ text }) => NO_LONGER.test(text) || isStain(text)) ??
    heard.find(({ text }) => isTrouble(text)) ??
    newPlace(heard) ??
    // "180 m² Büro"
    heard.find(
      ({ text }) =>
        hasMeasure(text) && /\p{L}{3}/u.test(text) && isPlace(text) && !says("home", text),
    ) ??
    // "Wir brauchen jemanden, der den Garten macht"
    caredFor(heard) ??
    // "Der Hof ist 12 x 4 m. Wir möchten Platten."
    heard.find(({ text }) => WE_WANT.test(text) && !says("office", text) && !isTalk(text))
  );
}
/** "Wir möchten eine neue Einfahrt, 70 m²" */
function newPlace(heard: readonly Heard[]): { text: string } | undefined {
  const at = heard.findIndex(
    ({ text }) =>
      says("new", text) &&
      says("asks", text) &&
      !says("tradesman", text) &&
      words(text).some(namesPlace),
  );
  const size = loneFigure(heard[at + 1]?.text ?? "") ?? "";
  return at < 0 ? undefined : { text: joined(" ", heard[at]?.text, size) };
}

/** "Wir suchen jemanden fürs Treppenhaus", "wer putzt unser Büro?" */
const SOUGHT =
  /(?<!\p{L})(?:(?:jemand(?:en)?|wen|quelqu['’]un|dik[ëe]) (?:f[üu]rs? |pour |p[ëe]r )|(?:wer|qui) \p{Ll}+ (?:unse?re?n?|meine?n?|nos|notre|mon|ma) )/iu;
const WE_WANT =
  /^\s*(?:(?:wir|ich) (?:möchten?|hätten? gern|brauchen?|wollen|wünschen?)|(?:on|nous|je) (?:voudr|aimer|souhait)\p{L}+|(?:dua|duam|dojm[ëe]|dojna|na duhe[tn]|m[ëe] duhe[tn])) (?:(?:gerne?|neue|des|du|de la|une?|eine?n?|nj[ëe]) )*\p{L}{4,}[\s.]*$/iu;
const isTalk = (text: string) =>
  (["letter", "time", "people", "kin", "aside"] as const).some((list) =>
    naming(text).some((word) => says(list, word)),
  );
/** A message of no more names what somebody wants. */
const FEW_WORDS = 5;
/** "L'entretien de nos locaux ? 250 m²" */
function caredFor(heard: readonly Heard[]): { text: string } | undefined {
  const cared = heard.find(isCared);
  const isWish = heard.some(({ text }) => says("asks", text)) || CARE.test(cared?.text ?? "");
  if (!cared || !isWish) return undefined;
  const sizes = heard.flatMap(({ text }) => loneFigure(text) ?? []);
  const size = sizes.length === 1 && !hasFigure(cared.text) ? ` ${sizes[0]}` : "";
  return { text: cared.text + size };
}
const CARE = /(?<!\p{L})entretien(?!\p{L})/iu;
const isCared = ({ text }: Heard) =>
  /(?<!\p{L})(?:macht|pflegt|betreut|s['’]occupe|entretien\p{L}*|kujdeset)(?!\p{L})/iu.test(text) &&
  words(text).some(namesPlace);

/** Shows what no work says beside the one that was told before it. */
function addLeft(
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
    // "Im Flur liegt Teppich, der stinkt": what does?
    const told = OF_IT.test(text) && !own.some(isThing) ? (heard[at - 1]?.text.trim() ?? "") : "";
    const shown = [...said, ...items.map(({ also }) => also)];
    const isOpen = naming(told).some((word) => isThing(word) && !shown.some(isNaming(word)));
    item.also = joined(", ", item.also, isOpen ? told : "", wish);
  }
}
const OF_IT = /^\s*(?:der|die|das|er|sie|es|ils?|elles?|[çc]a|qui|ai|ajo) \p{Ll}/iu;

/** "Refaire la salle de bain il faut enlever la baignoire": the words of a position are those of one work. */
function addLost(items: readonly Piece[], said: readonly string[]): void {
  const shown = words(items.map(({ text, also }) => `${inShort(text)} ${also}`).join(" "));
  for (const [at, item] of items.entries()) {
    const work = said[at] ?? "";
    const isLost = (word: string) =>
      (isThing(word) || namesAppliance(word)) &&
      !unitNamed(word) &&
      !says("tradesman", word) &&
      !says("balcony", word) &&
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
    const isUntold =
      isFaulty(bare(work)) &&
      !isFaulty(row) &&
      !hasVerb(row.replace(NO_VERB, "")) &&
      !says("new", row);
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

const isSame = (a: Piece, b: Piece) =>
  !a.noQty &&
  a.qty === b.qty &&
  a.unit === b.unit &&
  a.match === b.match &&
  a.lib === b.lib &&
  (a.match ?? a.lib) !== null;
