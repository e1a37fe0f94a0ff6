// A price that stands apart from its work.

import { joined } from "../../../base/text.ts";
import { isFamily, isVerb, type LibraryEntry, serviceNamed } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { cutPrice, hasPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { servicesIn } from "../../words/services.ts";
import { words } from "../../words/text.ts";
import { unitOf } from "../../words/units.ts";
import { isSameThing, isThing, namesSide, naming, removes } from "../roles.ts";
import { isNotOurs, isOthersPrice } from "../works/refused.ts";
import type { Work } from "../works/types.ts";
import { isSameAct } from "./acts.ts";
import type { Piece } from "./position.ts";

/** "Preis pro Tür", "Preis für das Waschbecken", "prix du gravier" */
const PRICE_OF =
  /^\W*(?:preis|prix|[cç]mimi)\s+(?:pro|je|par|per|p[eë]r|au|du|de la|des|le|la|f[üu]r(?: (?:das|die|den))?|pour (?:les?|la))\s+(\p{L}+[\d²³]?)/iu;

/** "250 Euro pro Tür", but not "2000 € për krejt" */
const PER_THING = new RegExp(
  `(?:€|\\d)\\s+(?:pro|par|p[eë]r)\\s+(?!${form("all", "together")})(\\p{L}{3,})[\\s.]*$`,
  "iu",
);

/** "85 € pro Einsatz" is no price of a window. */
const VISIT = /^(?:einsatz|besuch|mal|passage|intervention|visite|fois|her[ëe]|vizit[ëe])$/iu;

const LIMITED =
  /(?<!\p{L})(?:parlé de|annoncé|proposé|convenu|(?:genannt|gesagt|vereinbart|angeboten)|keni (?:th[ëe]n[ëe]|dh[ëe]n[ëe])|nicht (?:mehr als|[üu]ber)|h[öo]chstens|max\.?|maximal|kosten|d[ée]passer|pas plus d?e?|maximum|co[ûu]ter|kusht\p{L}*|kalu\p{L}*|m[ae] shum[ëe]? se)(?!\p{L})/iu;

/** "Für das Tor", where one was named and has no price yet */
function isThatOne({ text, qty, unit, noQty, price }: Piece, rest: string): boolean {
  const said = naming(rest.replace(AGREED, ""));
  const isCalled = (thing: string) =>
    words(text).some((word) => isSameThing(word, thing) || word.endsWith(thing));
  return (
    THAT.test(rest) &&
    said.length > 0 &&
    said.every((word) => isThing(word) && isCalled(word)) &&
    qty === 1 &&
    unit === "Stk" &&
    !noQty &&
    price === null
  );
}
const AGREED = /(?<!\p{L})(?:genannt|gesagt|vereinbart|angeboten|offeriert)(?!\p{L})/iu;
const THAT = /(?<!\p{L})(?:f[üu]r (?:das|die|den)|pour (?:les?|la)|p[ëe]r) ?(?:l['’])?\p{L}/iu;

/** "Bitte 45 €/m² für den Anstrich": the price of a work that was named before. */
export function priced(items: readonly Piece[], { text, isSum }: Work): boolean {
  const [, of] = PRICE_OF.exec(text) ?? [];
  if (says("supplied", text)) return false;
  const isSaid = items.length > 0 && of !== undefined;
  // "Das Vinyl (22 €/m²) bringe ich mit"
  if (hasPrice(text) && (isNotOurs(text) || isOthersPrice(text))) return items.length > 0;
  const thing = of ?? PER_THING.exec(text)?.[1];
  // "Preis je Meter ca. 85 €"
  const {
    price,
    per = thing && (VISIT.test(thing) ? "Einsatz" : (unitOf(thing) ?? "Stk")),
    rest,
  } = cutPrice(text);
  // "Preis für das Waschbecken max. 150 €"
  // "Das Laminat soll nicht mehr als 35 Fr. kosten" has the size of that before.
  const isOwn = figuresIn(rest).length > 0 && !(isSum && LIMITED.test(text));
  // "25 m Zaun und ein Gartentor. 45 € pro Meter und 350 € für das Tor"
  const one = !per && price !== null && !isOwn && items.find((item) => isThatOne(item, rest));
  if (one) one.price = price;
  if (!per || price === null || isOwn) return Boolean(one) || (isSaid && text.includes("€"));
  const service = servicesIn(rest)[0]?.e ?? null;
  const serviceOf = (entry: LibraryEntry | null) => entry && serviceNamed(entry.de);
  const sides = words(rest).filter(namesSide);
  // "Wände streichen 40 m². Decke streichen, 12 €/m²"
  const isOf = (said: readonly string[]) =>
    sides.every((side) => said.some((word) => isSameThing(word, side) || !said.some(namesSide)));
  // "Carrelage 14 m², crédence 3,5 m². 45 €/m² pour le carrelage"
  // "6 Fenster und eine Haustür. 600 € pro Fenster"
  const things = naming(text).filter(isThing);
  const isNamed = ({ text }: Piece) =>
    words(text).some((word) => things.some((thing) => isSameThing(word, thing)));
  // "Parkett schleifen 32 m², neue Fliesen 9 m². Preis fürs Schleifen 28 €/m²"
  const verbs = naming(rest).filter(isVerb);
  const isDone = ({ text }: Piece) =>
    words(text).some((word) => verbs.some((verb) => isSameAct(verb, word) || verb === word));
  // "Fassade dämmen 160 m², Gerüst stellen. Für die Fassade 95 €/m²": of whatever is done to it
  const isOnSide = ({ text }: Piece) =>
    verbs.length === 0 &&
    sides.length > 0 &&
    sides.every((side) => words(text).some((word) => isSameThing(word, side)));
  const possible = items.filter(
    (item) =>
      item.unit === per &&
      (!service || isNamed(item) || isOnSide(item) || isFamily(serviceOf(item.lib), service)) &&
      isOf(words(item.text)),
  );
  // "Zaun 60 m, der alte muss weg. Preisvorstellung 45 € pro Meter": that of the new one
  const isMade = ({ text }: Piece) => !removes(text);
  // "220 m² Fassadendämmung, das Gerüst stellen Sie. 85 € pro m²": of what he has measured
  const isMeasured = (item: Piece) => isMade(item) && !item.noQty;
  const onSide = possible.filter(isOnSide);
  const item =
    possible.findLast((item) => isNamed(item) && (isMade(item) || removes(text))) ??
    possible.findLast(isNamed) ??
    possible.findLast(isDone) ??
    onSide[0] ??
    possible.findLast(isMeasured) ??
    possible.findLast(isMade) ??
    possible.at(-1);
  if (!item || item.price !== null) return isSaid;
  // "Fassade dämmen, verputzen und streichen. Für die Fassade 95 €/m²": for all of that?
  if (onSide.some(({ lib }) => lib !== item.lib)) item.also = joined(", ", item.also, text.trim());
  // "2 Zimmer, 16 m² und 20 m², 12 Fr. pro m²"
  const isAlike = (other: Piece) =>
    other === item || (other.lib !== null && other.lib === item.lib && other.unit === item.unit);
  for (const other of items) if (other.price === null && isAlike(other)) other.price = price;
  return true;
}
