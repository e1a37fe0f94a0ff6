// What the rest of the letter tells of a position: a door in a fence is a gate, and a façade has no walls of a room.

import type { CatalogItem } from "../../../sales/service.ts";
import { isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, figuresIn, without } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { oneOf, words } from "../../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isColour,
  namesOne,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  serviceIn,
} from "../roles.ts";
import type { Work } from "../works/types.ts";
import { WITH_ONE } from "../works/wanted.ts";
import { bare } from "./bare.ts";
import { DRY, GREEN, OUTSIDE } from "./pick.ts";
import type { Piece } from "./position.ts";

type Read = (work: Work) => Piece | null;

/** Reads a work as the letter and the position before it have it. */
export function readIn(letter: string, before: Piece | undefined, work: Work, read: Read) {
  if (isGate(work, before)) return gateOf(work, read);
  const facade = facadeOf(work, letter);
  if (facade) return read({ ...work, text: facade });
  const side = sideOf(work, letter);
  return side ? renderOf(work, side, read) : read(work);
}

/** "Une clôture avec une porte": a fence has no inner door. */
const isGate = ({ text }: Work, before: Piece | undefined) =>
  before?.lib?.de === "Zaun montieren" &&
  serviceIn(text)?.de === "Innentür einbauen" &&
  DOOR.test(text) &&
  // "Zaun 8 m, 5 Türen ersetzen"
  (figuresIn(text)[0]?.qty ?? 1) < MOST_GATES;

const MOST_GATES = 4;

function gateOf(work: Work, read: Read): Piece | null {
  const { text } = work;
  const item = read({ ...work, text: text.replace(DOOR, "Gartentor") });
  if (!item) return null;
  item.text = bare(without(text, figuresIn(text)[0]));
  item.isUnsure ||= !WITH_ONE.test(text) && !item.learned;
  return item;
}
const DOOR = /(?<!\p{L})(?:t[üu]e?r|porte|der|dyer)\p{L}*/iu;

/** "Die Fassade hat 160 m². Bitte dämmen und streichen": it is painted, where nothing inside is named. */
function facadeOf({ text }: Work, letter: string): string | null {
  const [facade = ""] = letter.match(/(?<!\p{L})fa(?:ss|[cçs])ad\p{L}*/iu) ?? [];
  const isWall = (word: string) => isInside(word) && !says("home", word);
  const isOfIt =
    serviceIn(text)?.de === "Wände streichen" &&
    naming(text).every((word) => isVerb(word) || says("extent", word) || isColour(word)) &&
    !words(letter).some(isWall);
  if (!facade || !isOfIt) return null;
  return /^fass/i.test(facade) ? `${facade} ${text}` : `${text} ${facade}`;
}

/** "Refaire l'enduit sur 25 m² et repeindre la façade", "enlever le crépi de la cave et refaire" */
function sideOf({ text }: Work, letter: string): string | undefined {
  if (!PLASTER.test(text) || OUTSIDE.test(letter) === INDOORS.test(letter)) return undefined;
  const service = serviceIn(text)?.de;
  if (OUTSIDE.test(letter)) return service === "Spachtelarbeiten" ? " extérieur" : undefined;
  return service === "Aussenputz" ? " intérieur" : undefined;
}

function renderOf(work: Work, side: string, read: Read): Piece | null {
  const item = read({ ...work, text: work.text.replace(PLASTER, `$&${side}`) });
  if (!item) return null;
  item.text = item.text.replace(side, "");
  item.isUnsure ||= !item.learned;
  return item;
}
const PLASTER = /(?<!\p{L})(?:enduit|cr[ée]pi)(?!\p{L})/iu;
const INDOORS =
  /(?<!\p{L})caves?(?!\p{L})|salon|s[ée]jour|chambre|cuisine|couloir|bain|plafond|int[ée]rieur/iu;

/** Whether all of the service's name was written, in either language. */
function isNamed({ match }: Piece, text: string): boolean {
  const said = words(text);
  return [match?.name, match?.nameFr].some(
    (name) => name && words(name).every((word) => said.includes(word)),
  );
}

interface Letter {
  text: string;
  /** Without names, addresses and numbers. */
  letter: string;
  /** The work that stands before it. */
  before: string;
  catalog: readonly CatalogItem[];
}

export function heedLetter(item: Piece, work: Work, { text, letter, before, catalog }: Letter) {
  // "2 Bäder: Dusche, WC"
  item.noQty ||=
    item.unit === "Stk" && ROOMS.test(letter) && !hasFigure(work.text) && !namesOne(work.text);
  if (item.learned) return;
  const service = item.lib?.de;
  const said = words(item.text);
  // "Büro, 60 m². Bitte streichen": the walls measure more.
  item.noQty ||=
    service === "Wände streichen" && !said.some(isInside) && floorsIn(text).includes(item.qty);
  const isOutside = OUTSIDE.test(text);
  // "Une fissure sur la façade … repeindre le mur": that of a room, where none is named?
  const isOuterWall =
    service === "Wände streichen" &&
    item.match !== null &&
    FACADE.test(letter) &&
    !words(letter).some((word) => namesRoom(word) && !word.startsWith("gara")) &&
    !said.some((word) => INWARDS.test(word));
  // "Tailler la haie et évacuer les déchets" leaves no rubble.
  const isLeftOver = !RUBBLE.test(work.text) && !isNamed(item, work.text);
  if (service === "Entsorgung Bauschutt" && isLeftOver && PLANTS.test(before))
    item.match = catalog.find(({ name }) => GREEN.test(name)) ?? item.match;
  // "Die Fassade hat Algen. Reinigen und streichen": not at the price of a room's walls.
  const isOpen =
    service === "Wände streichen" &&
    !said.some((word) => (isInside(word) && !says("home", word)) || INWARDS.test(word));
  // "Der Keller ist feucht. Wand abdichten": nor at that of a shower. But a firm may seal just cellars.
  const isDamp =
    service === "Abdichtung Nassbereich" &&
    !DRY.test(item.match?.name ?? "") &&
    !isNamed(item, work.text) &&
    !WET.test(DAMP.test(letter) ? work.text : letter);
  if ((isOpen && isOutside) || (isDamp && DRY.test(text))) item.match = null;
  // "WDVS Fassade 240 m², Verputz 240 m²"
  const isPlaster =
    service === "Innenputz" &&
    isOutside &&
    !said.some((word) => isInside(word) || INWARDS.test(word));
  // "Unser Garten hat 2 Terrassen": and what of it?
  const isThere = THERE_ARE.test(work.text) && !hasVerb(work.text);
  // "Fliesen im Flur 14 m², Sockel 14 m": of tiles too, or wooden ones?
  const isTiled = SKIRTING.test(service ?? "") && SHORTLY.test(item.text) && TILED.test(letter);
  // "Fassade 95 m² streichen. Sockel 30 m": the foot of the house
  if (SKIRTING.test(service ?? "") && FOOT.test(item.text) && isOutside && !FLOOR.test(letter))
    Object.assign(item, { match: null, lib: null });
  // "Garten anlegen: neuer Rasen 80 m², 15 m Hecke": nobody cuts what isn't there yet.
  const isPlanted =
    service === "Heckenschnitt" &&
    !hasVerb(work.text) &&
    LAID_OUT.test(letter) &&
    !CUT.test(letter);
  // "15 m Kabel, ein Wanddurchbruch": not at the price of a doorway
  const isForLine =
    service === "Mauerdurchbruch herstellen" &&
    LINE.test(`${before} ${work.text}`) &&
    !PASSAGE.test(work.text);
  // "Estrich schleifen und spachteln": not like a wall
  const isLevelled =
    service === "Spachtelarbeiten" && SCREED_GROUND.test(before) && !says("wall", work.text);
  // "Treppenlift, gerade Treppe, 14 Stufen": the stairs are there.
  const isClimbed = service === "Treppe" && LIFT.test(letter);
  // "Me hjek tapetin, me i ly muret e me shtru parket": wallpaper, or a carpet?
  const isOnFloor = service === "Tapeten entfernen" && TAPET.test(item.text) && FLOOR.test(letter);
  // "Rasen mähen ohne Abfuhr" for who wants the grass taken away
  const isLeft = LEFT.test(item.match?.name ?? "") && (says("taken", letter) || GONE.test(letter));
  item.isUnsure ||=
    isLeft ||
    isOuterWall ||
    isDamp ||
    isPlaster ||
    isThere ||
    isTiled ||
    isPlanted ||
    isClimbed ||
    isForLine ||
    isLevelled ||
    isOnFloor;
}

/** "Büro, 60 m²", "l'appartement fait 72 m²": how large places are of which a sentence says no more */
const floorsIn = remembered((letter) =>
  letter
    .split(/[.!?]+\s|\n/)
    .filter((sentence) => hasMeasure(sentence) && !hasVerb(sentence))
    .filter((sentence) => {
      const said = words(sentence);
      return said.some(namesPlace) && !said.some(namesSide);
    })
    .flatMap((sentence) => figuresIn(sentence).map(({ qty }) => qty)),
);

const FACADE =
  /fa(?:ss|[cçs])ad|au(?:ss|ß)enputz|(?:enduit|cr[ée]pi) ext|suvatim\p{L}* (?:[ei] )?jasht/iu;
const SCREED_GROUND = /(?:estrich|unterlagsb|chape).*(?:schl[ei]|pon[cç])/iu;
const LINE = /kabel|leitung|rohr|schlauch|c[âa]ble|tuyau|gaine|kab[ëe]?ll|(?<!\p{L})(?:gyp|tub)/iu;
const PASSAGE =
  /t[üu]r|fenster|durchgang|porte|fen[êe]tre|passage|(?<!\p{L})der[ëe]|dritar|\d ?x/iu;
const LEFT = /(?<!\p{L})(?:ohne|exkl\.?|sans) (?:abfuhr|abtransport|entsorgung|[ée]vacuation)/iu;
const GONE = /abf[üu]hr|abtransport|entsorg|[ée]vacu|(?<!\p{L})(?:largu|hiq)/iu;

const TAPET = /(?<!\p{L})tapet(?:in?|it)(?!\p{L})/iu;
const FLOOR =
  /laminat|par[kq]u?et|vin[iy]l|dyshem|b[oö]den|teppich|flies|stratifi|carrel|(?<!\p{L})sols?(?!\p{L})/iu;
const LIFT = /treppenlift|treppenaufzug|monte-escalier|lift p[ëe]r shkall/iu;
const LAID_OUT =
  /(?<!\p{L})(?:rollrasen|neuen?r? (?:rasen|garten)|(?:neu )?an(?:zu)?(?:ge)?(?:leg|s[äa])|\p{L}*pflanz|am[ée]nag|(?:nouve(?:au|lle) |poser du |semer )(?:gazon|pelouse|jardin)|engazonn|gazon en rouleau|plant(?:er|ation)|mbjell|bar(?:i)? (?:i|t[ëe]) (?:ri|gatsh[ëe]m))/iu;
const CUT =
  /schn[ei]|stutz|k[üu]rz|m[äa]h|pfleg|taill|entret|tond|tonte|kosit|(?<!\p{L})(?:m[eë] )?(?:[ei] )?pre[rj]?\p{L}{0,3}(?!\p{L})|krasit|shkurt/iu;

const SKIRTING = /^Sockelleisten/;
const SHORTLY = /(?<!\p{L})(?:sockel|plinthes?)(?!\p{L})/iu;
const FOOT = /(?<!\p{L})(?:sockel|sokl\p{L}*)(?!\p{L})/iu;
const TILED =
  /^(?![\s\S]*(?:laminat|parkett|parquet|vinyl|teppich|moquette|stratifi))[\s\S]*(?:flies|pl[äa]ttli|carrel|faïence)/iu;

const INWARDS = /^(?:innen|int|brend)/;
const isInside = (word: string) => namesSurface(word) || namesPlace(word);

const THERE_ARE = new RegExp(`${form("place")}\\p{L}* (?:hat|haben|a|ont|ka|kan[ëe]) `, "iu");
const ROOMS = new RegExp(
  `(?<![\\p{L}\\d.,])${COUNT}\\d?\\s+${oneOf(`
    b[äa]der, badezimmer, duschen, wohnungen, b[üu]ros, salles de bains?, appartements, studios, bureaux, banesa, banjo,
    zyra`)}(?!\\p{L})`,
  "iu",
);
const PLANTS =
  /hecke|(?<!\p{L})(?:rosen|rosiers?|tr[ëe]ndafil\p{L}*)(?!\p{L})|efeu|brombeer|lierre|ronces|buisson|unkraut|laub(?!\p{L})|b[aä]um|str[aä]uch|rasen|tanne|haie|arbre|arbuste|thuya|pelouse|gazon|sapin|cerisier|ch[êe]ne|bouleau|branche|souche|stubben|wurzel|gardh|pem[eë]|thuj|(?<!\p{L})bar[ie]n?(?!\p{L})/iu;
const RUBBLE = /schutt|gravat|stein|pierre|gur(?!\p{L})|beton|béton|carrel|flies/iu;
/** Then the bathroom in another sentence is another work's. */
const DAMP =
  /(?:feuchte[nrs]?|nasse[nrs]?) (?:\p{L}+)?(?:wand|w[äa]nde|mauer|keller)|(?:murs?|caves?) (?:\p{L}+ )?humides?|mur\p{L}* (?:(?:[ëe]sht[ëe]|[ao]sht|jan[ëe]) )?(?:me|i|t[ëe]) lag[ëe]?sht/iu;
const WET =
  /dus[ch]|douch|nass(?:bereich|zell|r[aä]um)|pi[èe]ces? d['’]eau|(?<!\p{L})bad(?!en(?!\p{L}))|bain|banj/iu;
