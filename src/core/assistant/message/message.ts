// What a customer's message asks for: its works, each with quantity, price and the services that it may mean.

import type { Lang } from "../../base/i18n.ts";
import { joined } from "../../base/text.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { isFamily, type LibraryEntry, libRank, serviceNamed } from "../library/index.ts";
import { langOf } from "../words/language.ts";
import { form, says } from "../words/lexicon.ts";
import { cutPrice } from "../words/prices.ts";
import { COUNT, figuresIn, without } from "../words/quantities.ts";
import { spokenIn, standardLetter } from "../words/spoken.ts";
import { oneOf, words } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { checkFigures } from "./checked.ts";
import { MARKS, tidied, withNumbers, withoutNumbers } from "./letter.ts";
import { inFigures, withLengths } from "./numbers.ts";
import { active } from "./passive.ts";
import { bare } from "./position/bare.ts";
import { indexOf } from "./position/catalog.ts";
import { inShort } from "./position/inShort.ts";
import type { LearnedChoices } from "./position/learned.ts";
import { DRY, OUTSIDE } from "./position/pick.ts";
import { type Piece, positionOf } from "./position/position.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isPlace,
  isSameThing,
  isThing,
  namesOne,
  namesPlace,
  namesSurface,
  naming,
  removes,
  serviceIn,
} from "./roles.ts";
import { SENT_TO } from "./sender/company.ts";
import { type Contact, contact, withoutAddress } from "./sender/contact.ts";
import { WAS } from "./sender/person.ts";
import { isLeft } from "./works/left.ts";
import type { Heard, Work } from "./works/parts.ts";
import { worksOf } from "./works/pieces.ts";
import { countsInLine } from "./works/sizes.ts";
import { isProject, isStatement, WITH_ONE } from "./works/wanted.ts";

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
  const own = inFigures(active(tidied(withLengths(message))));
  const text = standardLetter(own);
  const sender = contact(text.replace(MARKS, ""));
  const index = indexOf(catalog);
  const lang = langOf(text);
  const items: Piece[] = [];
  const said: string[] = [];
  const wishes = withoutName(withoutAddress(text, sender), sender).replace(OTHER_FIRM, "Firma");
  const letter = countsInLine(withoutNumbers(wishes));
  const areRooms = ROOMS.test(letter);
  const { works, heard } = worksOf(letter);
  // "Unsere Hecke ist 26 m lang": where nothing else is wanted, it is that.
  const isToldOf = ({ text }: Work) => isStatement(text);
  const areOrdered = !works.every(isToldOf);
  for (const work of works) {
    if ((work.isThere && !work.isAsked) || isProject(work.text)) continue;
    if (areOrdered && isToldOf(work)) continue;
    if (isAddress(work.text, sender) || priced(items, work)) continue;
    // "Une clôture avec une porte": a fence has no inner door.
    const isGate =
      items.at(-1)?.lib?.de === "Zaun montieren" &&
      serviceIn(work.text)?.de === "Innentür einbauen" &&
      DOOR.test(work.text);
    // "Refaire l'enduit sur 25 m² et repeindre la façade"
    const isRender =
      PLASTER.test(work.text) &&
      serviceIn(work.text)?.de === "Spachtelarbeiten" &&
      OUTSIDE.test(text) &&
      !INDOORS.test(text);
    const meant = isRender ? work.text.replace(PLASTER, "$& extérieur") : work.text;
    const read = { ...work, text: isGate ? work.text.replace(DOOR, "Gartentor") : meant };
    const item = positionOf(read, index, lang, learned);
    if (!item) continue;
    if (isGate) {
      item.text = bare(without(work.text, figuresIn(work.text)[0]));
      item.isUnsure ||= !WITH_ONE.test(work.text) && !item.learned;
    }
    if (isRender) {
      item.text = item.text.replace(" extérieur", "");
      item.isUnsure ||= !item.learned;
    }
    // "Tailler la haie et évacuer les déchets" leaves no rubble.
    const isGreen =
      item.lib?.de === "Entsorgung Bauschutt" &&
      !RUBBLE.test(work.text) &&
      PLANTS.test(said.at(-1) ?? "");
    if (isGreen && !item.learned)
      item.match = catalog.find(({ name }) => GREEN.test(name)) ?? item.match;
    // "Die Fassade hat Algen. Reinigen und streichen": not at the price of a room's walls.
    const isOpen =
      item.lib?.de === "Wände streichen" &&
      !words(item.text).some((word) => isInside(word) && !says("home", word));
    // "Der Keller ist feucht. Wand abdichten": nor at that of a shower.
    const isDamp = item.lib?.de === "Abdichtung Nassbereich" && !WET.test(letter);
    const isElsewhere = (isOpen && OUTSIDE.test(text)) || (isDamp && DRY.test(text));
    if (isElsewhere && !item.learned) item.match = null;
    item.isUnsure ||= isDamp && !item.learned;
    // "WDVS Fassade 240 m², Verputz 240 m²"
    item.isUnsure ||=
      item.lib?.de === "Innenputz" &&
      !item.learned &&
      OUTSIDE.test(text) &&
      !words(item.text).some((word) => isInside(word) || /^(?:innen|int|brend)/.test(word));
    // "Unser Garten hat 2 Terrassen": and what of it?
    item.isUnsure ||= THERE_ARE.test(work.text) && !hasVerb(work.text) && !item.learned;
    // "2 Bäder: Dusche, WC"
    item.noQty ||= areRooms && item.unit === "Stk" && !hasFigure(work.text) && !namesOne(work.text);
    // Charged twice?
    item.isUnsure ||= !work.isOther && items.some((other) => isSame(other, item));
    items.push(item);
    said.push(joined(", ", work.text, work.details));
  }
  if (items.length === 0) {
    // The only wish of a message is its work.
    const isAlone =
      heard.length === 1 && (words(letter).length <= FEW_WORDS || says("one", letter));
    const only =
      // "Wir renovieren unsere Wohnung, 110 m²"
      works.find(({ text }) => isProject(text)) ??
      heard.find((part) => part.beside ?? isLeft(part, isAlone ? [""] : [], sender, true)) ??
      // "180 m² Büro"
      heard.find(({ text }) => hasMeasure(text) && isPlace(text) && !says("home", text)) ??
      // "Wir brauchen jemanden, der den Garten macht"
      (heard.some(({ text }) => says("asks", text)) ? heard.find(isCared) : undefined);
    const item = only && positionOf({ text: only.text, isAsked: true }, index, lang, learned);
    if (item) {
      items.push(item);
      said.push(only.text);
    }
  }
  addLeft(items, said, heard, sender);
  checkFigures(letter, items);
  const asSaid = text === own ? (said: string) => said : spokenIn(own);
  for (const item of items) {
    item.text = asSaid(withNumbers(inShort(item.text)));
    item.also = asSaid(withNumbers(item.also));
  }
  return { items, contact: sender, lang };
}

/** A message of no more names what somebody wants. */
const FEW_WORDS = 5;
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
  for (const part of heard) {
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
      (!isAddress(text, sender) && isLeft(part, said, sender, isIntro));
    if (!item || !isShown || isLimit(items, text)) continue;
    // "Der im Flur soll weg": "im Flur weg" doesn't tell what.
    const wish = words(bare(text)).length > 1 && !IN.test(bare(text)) ? bare(text) : text.trim();
    item.also = joined(", ", item.also, wish);
  }
}
/** "Das Laminat soll höchstens 35 Fr. pro m² kosten": the price stands with the work. */
const isLimit = (items: readonly Piece[], text: string) => {
  const { price, rest } = cutPrice(text);
  return price !== null && items.some((item) => item.price === price) && !hasFigure(rest);
};
const IN = new RegExp(`^${form("where")}\\s`, "iu");

const isAddress = (text: string, sender: Contact) =>
  text.trim().length < 2 ||
  text.includes("@") ||
  FIRM.test(text) ||
  // "Pierre et Julie Maret" asks for no stone, and "Hausverwaltung Brandt" for no house.
  words(text.replace(TITLE, "").replace(FROM, " ")).every((word) =>
    // "Prej Winterthurit"
    namesIn(sender).some((name) => name === word || (name.length > 4 && word.startsWith(name))),
  );
/** "Kunz Elektro AG, wir brauchen 3 Türen" */
const FIRM =
  /^\s*\p{Lu}[\p{L}-]*(?: (?:& )?\p{Lu}[\p{L}-]*){0,4} (?:GmbH|AG|KG|S[àa]rl|SARL|SAS)[\s.,]*$/u;
/** "Wir haben auch Kunz Elektro AG angefragt" asks for no wires. */
const OTHER_FIRM =
  /(?<=\p{Ll} )(?:\p{Lu}[\p{L}-]+ (?:& )?){1,3}(?:GmbH|AG|S[àa]rl|SARL|SAS?|shpk)(?![\p{L}-])/gu;
const FROM = /\s(?:aus|nga|prej|de)\s/giu;
const namesIn = ({ company, firstName, lastName, city }: Contact) =>
  words(joined(" ", company, firstName, lastName, city));
const INTRODUCED = `${oneOf(`
  (?:je )?m['’]appelle, c['’]est, ici, (?:mein )?name:?(?: ist)?, ich bin, ich hei(?:ss|ß)e, hier ist, hier schreibt, hier,
  (?:un[ëe] )?jam, k[ëe]?tu, m[ëe] quajn[ëe], quhem, emri im [ëeoa]sht[ëe]?`)}`;

/** "Une jam Lulzim Gashi prej Sankt Gallen kam nevojë …", "Kunz AG hier", as people speak: a sentence of its own */
function withoutName(letter: string, { company, firstName, lastName, city }: Contact): string {
  const escaped = (it: string) => it.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
  const names = [joined(" ", firstName, lastName), company ?? ""].filter(Boolean).map(escaped);
  if (names.length === 0) return letter;
  const name = `(?:${names.join("|")})`;
  const town = city ? `(?:,? (?:aus|us|nga|prej|de|à|in|n[eë]) ${escaped(city)})?` : "";
  const shop = company ? `${escaped(company)}|` : "";
  // "Bad bei Müller: 4 Türen", "Offerte für Schule Emmen: 4 Türen"
  const noted = new RegExp(
    `(?<!\\p{L})(?:${WAS} )?(?:${SENT_TO}|bei|chez|tek?|ke|(?:anruf |appel |telefon |thirrje )?(?:von|vo|de|nga)|für offerte|für|pour|p[ëe]r) (?:die |das |den |la |le |l['’])?(?:${SALUTATION} )?${name}${city ? `(?: ${escaped(city)})?` : ""}(?: (?:ist|isch) so| schicken)?(?=\\s*(?:[:,.]|$)| (?:in|à|n[ëe]) )(?:[ ,]+$)?`,
    "imu",
  );
  const from = `(?: (?:de la|du|vom|von der|nga) (?:${shop}\\p{L}+(?: d(?:es?|u|e la) \\p{Lu}\\p{L}+)?))?${town}`;
  const sent = new RegExp(
    `(?:(?:je|nous) vous \\p{L}+ )?de la part d(?:e la |u |es |e l['’]|e |['’])${name}(?: pour)?`,
    "giu",
  );
  return letter
    .replace(sent, "")
    .replace(noted, "")
    .replace(
      new RegExp(
        `(?<!\\p{L})(?:${INTRODUCED} (?:der |die )?(?:${SALUTATION} |Firma )?${name}|${name} (?:hier|ici|k[ëe]?tu)|(?:(?:voilà|merci|danke|faleminderit),? )+(?:${SALUTATION} )?${name})${from}(?!\\p{L})|[,.!] ${name}(?=[\\s.,]*$)|(?<=\\n) *${name}(?=[ .,]*(?:\\n|$))`,
        "giu",
      ),
      "\n",
    );
}

const SALUTATION =
  "(?:herrn?|frau|fam(?:ilie|ille|ilja)?|mr?|mme|madame|monsieur|zoti|zonja|dr|prof|dipl)\\.?";
/** "Je m'appelle Luc", "Familie Berisha" */
const TITLE = new RegExp(`^\\s*${INTRODUCED}?\\s*(?:${SALUTATION}\\s+)*`, "iu");

const THERE_ARE = new RegExp(`${form("place")}\\p{L}* (?:hat|haben|a|ont|ka|kan[ëe]) `, "iu");
const ROOMS = new RegExp(
  `(?<![\\p{L}\\d.,])${COUNT}\\d?\\s+${oneOf(`
    b[äa]der, badezimmer, duschen, wohnungen, b[üu]ros, salles de bains?, appartements, studios, bureaux, banesa, banjo,
    zyra`)}(?!\\p{L})`,
  "iu",
);
const PLANTS =
  /hecke|b[aä]um|str[aä]uch|rasen|tanne|haie|arbre|arbuste|thuya|pelouse|gazon|sapin|cerisier|ch[êe]ne|bouleau|branche|souche|stubben|wurzel|gardh|pem[eë]|thuj|(?<!\p{L})bar[ie]n?(?!\p{L})/iu;
const GREEN = /gr[üu]n(?:schnitt|gut|abf[aä]ll)/i;
const RUBBLE = /schutt|gravat|stein|pierre|gur(?!\p{L})|beton|béton|carrel|flies/iu;
const DOOR = /(?<!\p{L})(?:t[üu]e?r|porte|der|dyer)\p{L}*/iu;
const PLASTER = /(?<!\p{L})enduit(?!\p{L})/iu;
const INDOORS = /salon|s[ée]jour|chambre|cuisine|couloir|bain|plafond|int[ée]rieur/i;
const WET = /dus[ch]|douch|(?<!\p{L})bad(?!en(?!\p{L}))|bain|banj/iu;

const isInside = (word: string) => namesSurface(word) || namesPlace(word);

const isSame = (a: Piece, b: Piece) =>
  !a.noQty &&
  a.qty === b.qty &&
  a.unit === b.unit &&
  a.match === b.match &&
  a.lib === b.lib &&
  (a.match ?? a.lib) !== null;

/** "Preis pro Tür", "Preis für das Waschbecken", "prix du gravier" */
const PRICE_OF =
  /^\W*(?:preis|prix|[cç]mimi)\s+(?:pro|je|par|per|p[eë]r|au|du|de la|des|le|la|f[üu]r(?: (?:das|die|den))?|pour (?:les?|la))\s+(\p{L}+[\d²³]?)/iu;

/** "250 Euro pro Tür" */
const PER_THING =
  /(?:€|euros?|chf|fr\.?|franken|francs|\d)\s+(?:pro|par|p[eë]r)\s+(\p{L}{3,})[\s.]*$/iu;

/** "85 € pro Einsatz" is no price of a window. */
const VISIT = /^(?:einsatz|besuch|mal|passage|intervention|visite|fois|her[ëe]|vizit[ëe])$/iu;

const LIMITED =
  /(?<!\p{L})(?:parlé de|annoncé|proposé|convenu|(?:genannt|gesagt|vereinbart|angeboten)|keni (?:th[ëe]n[ëe]|dh[ëe]n[ëe])|nicht (?:mehr als|[üu]ber)|h[öo]chstens|max\.?|maximal|kosten|d[ée]passer|pas plus d?e?|maximum|co[ûu]ter|kusht\p{L}*|kalu\p{L}*|m[ae] shum[ëe]? se)(?!\p{L})/iu;

const AMOUNT = /\d ?(?:€|eur|chf|fr|[.,][-–])/iu;

/** "Bitte 45 €/m² für den Anstrich": the price of a work that was named before. */
function priced(items: readonly Piece[], { text, isSum }: Work): boolean {
  const [, of] = PRICE_OF.exec(text) ?? [];
  const isSaid = items.length > 0 && of !== undefined;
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
  if (!per || price === null || isOwn) return isSaid && AMOUNT.test(text);
  const service = libRank(rest)[0]?.e ?? null;
  const serviceOf = (entry: LibraryEntry | null) => entry && serviceNamed(entry.de);
  const sides = words(rest).filter(namesSurface);
  // "Wände streichen 40 m². Decke streichen, 12 €/m²"
  const isOf = (said: readonly string[]) =>
    sides.every((side) => said.some((word) => isSameThing(word, side) || !said.some(namesSurface)));
  const possible = items.filter(
    ({ lib, unit, text }) =>
      unit === per && (!service || isFamily(serviceOf(lib), service)) && isOf(words(text)),
  );
  // "Carrelage 14 m², crédence 3,5 m². 45 €/m² pour le carrelage"
  const things = naming(rest).filter(isThing);
  const isNamed = ({ text }: Piece) => words(text).some((word) => things.includes(word));
  // "Zaun 60 m, der alte muss weg. Preisvorstellung 45 € pro Meter": that of the new one
  const isMade = ({ text }: Piece) => !removes(text);
  const item = possible.findLast(isNamed) ?? possible.findLast(isMade) ?? possible.at(-1);
  if (!item || item.price !== null) return isSaid;
  // "2 Zimmer, 16 m² und 20 m², 12 Fr. pro m²"
  const isAlike = (other: Piece) => other.lib === item.lib && other.unit === item.unit;
  for (const other of items) if (other.price === null && isAlike(other)) other.price = price;
  return true;
}
