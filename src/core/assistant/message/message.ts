// What a customer's message asks for: its works, each with quantity, price and the services that it may mean.

import type { Lang } from "../../base/i18n.ts";
import { joined } from "../../base/text.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { isCleaning, isVerb } from "../library/index.ts";
import { withCurrency } from "../words/currency.ts";
import { langOf } from "../words/language.ts";
import { says } from "../words/lexicon.ts";
import { inEuros } from "../words/money.ts";
import { figuresIn } from "../words/quantities.ts";
import { remembered } from "../words/remembered.ts";
import { spokenIn, standardLetter } from "../words/spoken.ts";
import { fromSwiss } from "../words/swiss.ts";
import { words } from "../words/text.ts";
import { isAlbanian, plainAlbanian } from "./albanian/albanian.ts";
import { asAnOffer } from "./asked.ts";
import { addLeft, addLost } from "./beside.ts";
import { besidesCalled, withCalled } from "./called.ts";
import { checkFigures } from "./checked/checked.ts";
import { addDiscounts, addTaxes } from "./checked/prices.ts";
import { withGreetings } from "./greeted.ts";
import { inWholeWords } from "./halves.ts";
import { withoutHints } from "./hinted.ts";
import { inOffer } from "./inOffer.ts";
import { ownLetter } from "./letter.ts";
import { BULLET, MARKS, withNumbers, withoutNumbers } from "./marks.ts";
import { spelled } from "./misspelt.ts";
import { withNewRooms } from "./newRooms.ts";
import { inFigures, withLengths } from "./numbers.ts";
import { onlyWish } from "./onlyWish.ts";
import { active } from "./passive.ts";
import { indexOf } from "./position/catalog.ts";
import { heedLetter, readIn } from "./position/inLetter.ts";
import { inShort } from "./position/inShort.ts";
import type { LearnedChoices } from "./position/learned.ts";
import { type Piece, positionOf } from "./position/position.ts";
import { priced } from "./position/priced.ts";
import { joinPaid } from "./position/together.ts";
import { asLumpSum, asLumpSums, heedTotals } from "./position/total.ts";
import { renewed } from "./renewed.ts";
import { hasFigure, isPlace, namesOne, naming, scoreOf, THING } from "./roles.ts";
import { withKind, withoutHome } from "./sameThing.ts";
import { addressesIn, withPlainAddress } from "./sender/address.ts";
import { withoutPlanner } from "./sender/company.ts";
import { type Contact, contact, withoutAddress } from "./sender/contact.ts";
import { isAddress, withoutFirms, withoutName } from "./sender/introduced.ts";
import { withTownsApart } from "./sender/townsApart.ts";
import { withSites } from "./sites.ts";
import { inPlainSigns, withSizesBehind } from "./sized.ts";
import { withSizesBelow } from "./sizesBelow.ts";
import { withoutTalk } from "./talk.ts";
import { withOffered } from "./tidied/prices.ts";
import { tidied } from "./tidied/tidied.ts";
import { withoutUnitStops } from "./unitStops.ts";
import { plainWishes } from "./wishes.ts";
import { withoutTotals } from "./works/amounts.ts";
import { withDays } from "./works/days.ts";
import { onlySome } from "./works/described.ts";
import { withAll } from "./works/each.ts";
import { isProject } from "./works/occasions.ts";
import { isCrew } from "./works/parts.ts";
import { countsInLine, withFloors, withPremises, withRoomSizes } from "./works/roomSizes.ts";
import { ofItsSide } from "./works/sides.ts";
import { isStatement } from "./works/statements.ts";
import type { Heard, Work } from "./works/types.ts";
import { worksOf } from "./works/works.ts";

/**
 * What a caller gets back. `lang` is null when neither the customer's own writing nor the letter
 * in plain words shows a language.
 */
interface Extract {
  items: Piece[];
  contact: Contact;
  lang: Lang | null;
}

/** Writes the letter as the word lists have it. Each step reads what those before it have written. */
const PLAIN: readonly Step[] = [
  withCurrency,
  inOffer,
  inPlainSigns,
  withoutTalk,
  withoutHints,
  plainWishes,
  withSizesBehind,
  asAnOffer,
  tidied,
  inWholeWords,
  active,
  renewed,
  withNewRooms,
];

/** Leaves numbers in it that belong to works, each with its own. */
const OF_WORKS: readonly Step[] = [
  withDays,
  withoutTotals,
  withAll,
  withPremises,
  withRoomSizes,
  withoutHome,
  withKind,
  ofItsSide,
  withFloors,
  withoutNumbers,
  countsInLine,
  onlySome,
];

type Step = (letter: string) => string;
/**
 * Folds from the left: the steps [a, b] give b(a(letter)), and an empty list returns the letter
 * unchanged.
 */
const inSteps = (letter: string, steps: readonly Step[]) =>
  steps.reduce((text, step) => step(text), letter);

/**
 * Accepts whatever comes: null and undefined are read as an empty letter, the number 5 as "5".
 * Several versions of one letter live side by side here and must not be swapped: `written` shows
 * the language, `text` the sender, `letter` the works, and `own` leads back to the customer's
 * words.
 */
export function extract(
  message: unknown,
  services: readonly CatalogItem[] = [],
  learned?: LearnedChoices,
): Extract {
  // Entries without a string name go before anything else reads the catalog. The services that
  // stay are the caller's own objects, so a match can be compared by identity.
  const catalog = services.filter(isNamed);
  const written = withTownsApart(ownLetter(String(message ?? "")));
  const greeted = withGreetings(withSizesBelow(spelled(written, catalog)));
  // Swiss German is rewritten first, then number words become figures, then amounts become euros.
  // The result is kept whole, because its `asWritten` restores the rows at the end and discounts
  // and taxes are read from this early text.
  const money = inEuros(inFigures(fromSwiss(greeted)));
  const sites = withSites(money.text);
  const own = inPlainWords(sites.text);
  const text = withPlainAddress(besidesAddresses(own, standardLetter));
  const index = indexOf(catalog);
  // Lines that are works are blanked in this copy alone, so that none is taken for a name. `text`
  // keeps them for the steps below.
  const besidesWorks = besidesCalled(besidesList(text), index);
  const sender = contact(besidesWorks.replace(MARKS, "").replace(BUILT, ""));
  // Needs the sender first: what was found of him is taken out of the letter before the works are
  // read from the rest.
  const firms = withoutFirms(withoutSender(text, sender), sender);
  const letter = index.inOnePiece(inSteps(firms.text, OF_WORKS));
  // "3 portes svp": the letter in plain words has lost the French ones.
  const lang = langOf(written) ?? langOf(text);
  const found = worksOf(withCalled(letter, written, index, readAlone));
  const read = (work: Work) => positionOf(work, index, lang, learned);
  // `items` and `said` start empty and grow side by side: said[n] holds the words that items[n]
  // was read from. Whoever pushes to one must push to the other.
  const reading: Reading = { ...found, text, letter, sender, catalog, read, items: [], said: [] };
  addOrdered(reading);
  addListed(reading);
  // The last resort for a message whose works and lists gave no row. Run earlier, it would add its
  // wish beside real rows.
  if (reading.items.length === 0) addOnlyWish(reading);

  const { items } = reading;
  // From here on the rows are complete, and the calls up to the taxes work on these same arrays,
  // as nothing they return is used. A later one sees what the earlier ones changed.
  joinPaid(letter, items, reading.said);
  heedTotals(letter, items);
  addLeft(items, reading.said, found.heard, sender);
  addLost(items, reading.said);
  checkFigures(letter, items);
  addDiscounts(money.text, items);
  addTaxes(money.text, items);
  // If the standard words changed nothing, there is nothing to lead back, and the work of
  // `spokenIn` is saved.
  const asSpoken = text === own ? (said: string) => said : spokenIn(own);
  // Leads a row back to the customer's words: spoken words first, then money, sites and firms.
  // FLOOR matches an empty place, so the replacement inserts a blank: "2.Stock" becomes "2.
  // Stock", while "12.Stock" stays, as another digit stands before the 2.
  const asSaid = (said: string) =>
    firms.asWritten(sites.asWritten(money.asWritten(asSpoken(said)).replace(FLOOR, " ")));
  for (const item of items) {
    asLumpSum(item);
    asLumpSums(item);
    // Hidden numbers are private signs until `withNumbers` makes digits of them again. This must
    // come before `asSaid`, which compares readable text.
    item.text = asSaid(withNumbers(inShort(item.text)));
    item.also = asSaid(withNumbers(item.also));
  }
  return { items, contact: sender, lang };
}

/** A line of the letter as the steps above leave it */
const readAlone = remembered((line) => {
  const { text } = inEuros(inFigures(fromSwiss(line)));
  return inSteps(standardLetter(inPlainWords(text)), OF_WORKS);
});

/** What a damaged file has beside services stops no reading. */
const isNamed = (service: Partial<CatalogItem> | null) => typeof service?.name === "string";

/**
 * Offers, lengths and full stops behind units come first, for all languages. An Albanian letter is
 * then made plain before the common steps, as these read what it leaves.
 */
function inPlainWords(message: string): string {
  const letter = withoutUnitStops(withLengths(withOffered(message)));
  return inSteps(isAlbanian(letter) ? plainAlbanian(letter) : letter, PLAIN);
}

/** "2.Stock", as it was written lest its full stop end a sentence */
const FLOOR = /(?<=(?<!\d)\d\.)(?=\p{Lu}\p{L})/gu;

/** "Haus Baujahr 1985" is no street. */
const BUILT = /(?<!\p{L})(?:baujahr|bj\.?|année|viti?) (?:19|20)\d\d(?!\d)/giu;

/** "Rue du Lac" stays as it is, though "du" is "I want" in an Albanian letter. */
function besidesAddresses(letter: string, written: Step): string {
  // The first address becomes the sign U+E800, the second U+E801, and so on. That lies above the
  // range up to U+E2FF in which numbers are hidden, so neither is mistaken for the other.
  const kept = addressesIn(letter);
  const hidden = kept.reduce(
    (text, address, at) => text.replaceAll(address, String.fromCharCode(ADDRESSES + at)),
    letter,
  );
  return kept.reduce(
    (text, address, at) => text.replaceAll(String.fromCharCode(ADDRESSES + at), address),
    written(hidden),
  );
}
/** Signs that nobody writes */
const ADDRESSES = 0xe800;

/** Names and streets are no works. */
const withoutSender = (text: string, sender: Contact) =>
  withoutName(withoutAddress(withoutPlanner(text), sender), sender);

/** What is known of a letter while its positions are found */
interface Reading {
  /**
   * The whole letter in plain words, sender included. `letter` below has lost him and has its
   * name-like numbers hidden.
   */
  text: string;
  letter: string;
  sender: Contact;
  catalog: readonly CatalogItem[];
  works: readonly Work[];
  heard: readonly Heard[];
  read(work: Work): Piece | null;
  items: Piece[];
  /** What each of the items was read from */
  said: string[];
}

function addOrdered({ text, letter, sender, catalog, works, read, items, said }: Reading): void {
  // "Unsere Hecke ist 26 m lang", "2 Mann": where nothing else is wanted, it is that.
  const isToldOf = (work: Work) =>
    !work.core && (isStatement(work.text) || (isCrew(work.text) && !read(work)?.match));
  const isRead = (work: Work) =>
    (!work.isThere || work.isAsked === true) && !isToldOf(work) && read(work) !== null;
  // Settled before the loop, because it decides for all works alike: if one is truly ordered,
  // those that are only told of are skipped.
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
    // Pushed after the comparison above, or the item would find itself and be marked as charged
    // twice.
    items.push(item);
    said.push(joined(", ", work.text, work.details));
  }
}

/**
 * The filter has finished before the loop pushes, so listed things are checked against the works
 * found earlier, not against each other. Whatever is added here is marked unsure.
 */
function addListed({ heard, read, items, said }: Reading): void {
  for (const { text } of heard.filter((part) => isListedThing(part, heard, said))) {
    const item = read({ text, isAsked: true });
    if (!item) continue;
    item.isUnsure = true;
    item.noQty ||= !item.match;
    items.push(item);
    said.push(text);
  }
}

function addOnlyWish({ works, heard, letter, sender, read, items, said }: Reading): void {
  const only = onlyWish(works, heard, letter, sender);
  const item = only && read({ text: only.text, isAsked: true });
  if (!item) return;
  items.push(item);
  said.push(only.text);
}

/** "4. Winterdienst Zufahrt und Gehweg": a line of a list that names a work is nobody's name. */
const besidesList = (text: string) =>
  text.replace(LISTED, (line) => (hasFigure(line) || scoreOf(line) < THING ? line : ""));

/**
 * The lookbehind asks for a bulleted line above, so the first line of a list never matches. Lines
 * with a colon, a full stop or "@" don't match either.
 */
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

/**
 * A guessed quantity proves no double charge, and two rows without service and library work are
 * not the same, though both are null.
 */
const isSame = (a: Piece, b: Piece) =>
  !a.noQty &&
  a.qty === b.qty &&
  a.unit === b.unit &&
  a.match === b.match &&
  a.lib === b.lib &&
  (a.match ?? a.lib) !== null;
