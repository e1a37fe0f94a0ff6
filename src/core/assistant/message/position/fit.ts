// Whether a service of the firm is what a text asks for, and how much of it the service's name says.

import type { CatalogItem } from "../../../sales/service.ts";
import {
  carries,
  isFamily,
  isAbout as isOf,
  isRemoving,
  type LibraryService,
  serviceNamed,
  takesAway,
} from "../../library/index.ts";
import { standardUnit } from "../../words/units.ts";
import { type Act, actsOf, isAlike } from "./acts.ts";
import { isHighEnough, LIMIT, sizeIn } from "./heights.ts";
import { type Reading, reading } from "./reading.ts";
import { isMaterial, type Part, partOf, stemOf } from "./senses.ts";

/** One name of a service */
export interface Name {
  c: CatalogItem;
  /** The standard service that it is */
  e: LibraryService | null;
  own: Reading;
  /** In each language */
  all: readonly Reading[];
}

export interface Asked {
  said: Reading;
  e: LibraryService | null;
  unit: string | null;
  height: number | null;
  /** The text's size of a container */
  size: string | undefined;
  /** Services whose whole name stands in the text */
  named: readonly CatalogItem[];
}

export interface Fit {
  c: CatalogItem;
  /** How much of the text its name says */
  said: number;
  /** Its name says more than was asked for. */
  isSpecial: boolean;
  /** Of what kind it should be was said, and it is. */
  isTold: boolean;
  /** It may be another work. */
  isLoose: boolean;
  /** It is paid by what a thing measures, and things were counted. */
  isUncounted: boolean;
  /** The library knows both as one service. */
  isSame: boolean;
  /** It says all of the text. */
  isWhole: boolean;
  /** It says what is done. */
  isDone: boolean;
}

const WEIGHTS = { thing: 1, piece: 1, kind: 1, side: 0.7, act: 0.5, room: 0.2 } as const;
/** Another word for the same */
const SENSE = 0.85;
/** A word that the standard service is known by */
const KNOWN = 0.8;
const SAME = 0.15;
const ABOUT = 0.5;
const NAMED = 0.3;
/** Paid by another unit, or only the material */
const OFF = 0.4;

export function fitOf(name: Name, asked: Asked): Fit | null {
  const { c, e, own } = name;
  const { said } = asked;
  const it = { ...name, ...relationOf(name, asked) };
  const way = wayOf(it, asked);
  if (way === "other" || isContrary(it, asked) || !isAboutIt(it, asked)) return null;

  const worth = said.parts.map((part) => {
    const like = likeness(part, own.parts) || (isKnown(part, it) ? KNOWN : 0);
    return WEIGHTS[part.role] * like;
  });
  const unit = standardUnit(c.unit);
  const isPaidSo = !asked.unit || unit === asked.unit || (unit === "Baum" && asked.unit === "Stk");
  const isGoods = c.type === "material" && !it.isNamed && !SOLD.has(asked.unit ?? "");
  const limit = LIMIT.exec(c.name)?.[2];
  const isMeasured = limit !== undefined && asked.height !== null;
  const near = isMeasured ? 1 - Math.abs(Number(limit) - (asked.height ?? 0)) / 10 : 0;
  // Gypsum is used for many things.
  const isAbout = said.heads.some(
    (head) => !isMaterial(head.sense) && likeness(head, own.heads) > 0,
  );
  const bonus = (it.isSame ? SAME : 0) + (it.isNamed ? NAMED : 0) + (isAbout ? ABOUT : 0) + near;
  const kinds = said.parts.filter(({ role }) => role === "kind" || role === "side");
  const isLeftOut = worth.some((one, at) => one === 0 && said.parts[at]?.role !== "room");
  const isOtherKind = !it.isSame && asked.e !== null && e !== null && !isFamily(asked.e, e);
  return {
    c,
    said: worth.reduce((sum, one) => sum + one, bonus) - (isPaidSo ? 0 : OFF) - (isGoods ? OFF : 0),
    isSpecial:
      !it.isNamed && !it.isStandard && !isMeasured && (limit !== undefined || addsTo(it, asked)),
    isTold:
      kinds.some(({ role }) => role === "kind") &&
      kinds.every((part) => likeness(part, own.parts) > 0),
    isLoose:
      way === "loose" ||
      isPowered(it, asked) ||
      isVague(it, asked) ||
      (isOtherKind && isLeftOut) ||
      // Nobody knows how many stand on a metre.
      (unit === "Stk" && MEASURED.has(asked.unit ?? "")),
    isUncounted: asked.unit === "Stk" && MEASURED.has(unit ?? ""),
    isSame: it.isSame,
    isWhole:
      isAbout &&
      isSameDone(said, own) &&
      said.parts.every((part) => isAside(part) || likeness(part, own.parts) > 0),
    isDone: [...said.acts].some((act) => act !== "make" && own.acts.has(act)),
  };
}

/** "Stützmauer für den Hang" */
const isAside = ({ role, sense, isPlaced }: Part) =>
  role === "room" || (role === "kind" && sense === null && !isPlaced);

const isSameDone = (one: Reading, other: Reading) => {
  const [some = [], more = []] = [one, other].map(({ acts }) =>
    [...acts].filter((act) => act !== "make"),
  );
  return some.length === more.length && some.every((act) => more.includes(act));
};

const SOLD: ReadonlySet<string> = new Set(["t", "kg", "l", "Sack", "m³"]);
const MEASURED: ReadonlySet<string> = new Set(["lfm", "m²", "m³"]);

interface Relation {
  isSame: boolean;
  /** It is the standard service itself. */
  isStandard: boolean;
  /** Its whole name stands in the text. */
  isNamed: boolean;
}
type It = Name & Relation;

const relationOf = ({ c, e }: Name, asked: Asked): Relation => ({
  isSame: e !== null && e === asked.e,
  isStandard: c.name === asked.e?.de,
  isNamed: asked.named.includes(c),
});

const alike = (one: Part, other: Part) => {
  // "2 Türen" are no "Splitt 2/5".
  if (/^\d$/.test(one.word)) return 0;
  const areKnown = one.sense !== null && other.sense !== null;
  if (one.stem === other.stem) return areKnown && one.sense !== other.sense ? 0 : 1;
  return areKnown && one.sense === other.sense ? SENSE : 0;
};
const likeness = (part: Part, all: readonly Part[]) =>
  Math.max(0, ...all.map((other) => alike(part, other)));

/** How much of what a text names stands in a service's name, in either language */
export function saysOf(text: string, { name, nameFr }: CatalogItem): number {
  const things = reading(text).parts.filter(({ role }) => role !== "act");
  const sharedWith = (name: string) =>
    things.reduce((sum, part) => sum + WEIGHTS[part.role] * likeness(part, reading(name).parts), 0);
  return Math.max(...[name, nameFr ?? ""].map(sharedWith));
}

/** Whether a text names all that a service's name does, in one language */
export const isSaid = ({ name, nameFr }: CatalogItem, text: string) =>
  [name, nameFr ?? ""].some((name) => {
    const things = reading(name).parts.filter((part) => part.role !== "act" && !isAside(part));
    return things.length > 0 && things.every((part) => likeness(part, reading(text).parts) > 0);
  });

/** Whether what a service is for stands in a text */
export const isAboutSame = (text: string, { name, nameFr }: Pick<CatalogItem, "name" | "nameFr">) =>
  [name, nameFr ?? ""].some((name) =>
    reading(name).heads.some(
      (head) => head.role !== "side" && likeness(head, reading(text).parts) > 0,
    ),
  );

/** Whether a text has something else done than a service's name says */
export const isOtherDoing = (text: string, { name, nameFr }: CatalogItem) =>
  [name, nameFr ?? ""].filter(Boolean).every((name) => {
    const [said, own] = [reading(text), reading(name)];
    const isShared = [...said.acts].some((act) => [...own.acts].some((it) => isAlike(act, it)));
    const isSame = said.others.some((verb) => likeness(partOf(verb), own.parts) > 0);
    const areNone = ({ acts, others }: Reading) => acts.size + others.length === 0;
    return !(isShared || isSame || (areNone(said) && areNone(own)));
  });

/** Whether a text says that one thing is done, and a service's name another: "Türen einbauen", "Türen lackieren" */
export const isDoneOtherwise = (text: string, { name }: Pick<CatalogItem, "name">) => {
  const [said, own] = [reading(text).acts, reading(name).acts];
  const isShared = [...said].some((act) => [...own].some((it) => isAlike(act, it)));
  return said.size > 0 && own.size > 0 && !isShared;
};

/** Whether what a word is stands in a service's name, in either language */
export const namesIt = (word: string, { name, nameFr }: CatalogItem) =>
  [name, nameFr ?? ""].some((name) =>
    reading(word).heads.some((head) => likeness(head, reading(name).parts) > 0),
  );

const isKnown = (part: Part, { isSame, e }: It) =>
  isSame && e !== null && part.role !== "piece" && isOf(part.word, e);

// ---- What is worked on ----

/** Done to anything: "dépose", "Abtransport" */
const ANY: ReadonlySet<Act> = new Set(["make", "remove", "take"]);

const isCounted = ({ role, sense }: Part) =>
  role === "thing" && serviceNamed(sense ?? "")?.unit === "Stk";

/** A word that no list knows */
export const isOpen = ({ role, sense }: Part) => role === "kind" && sense === null;

/** No standard service is for it alone. */
const isOwnThing = ({ role, sense }: Part) => role === "thing" && !serviceNamed(sense ?? "");

/** Whether both are about one thing: by its name, or by what the library knows of it. */
function isAboutIt(it: It, { said }: Asked): boolean {
  const { own, e, isSame } = it;
  const isBare = own.heads.length + said.heads.length === 0;
  if (isBare && [...said.acts].some((act) => !ANY.has(act) && own.acts.has(act))) return true;
  if (isShared(own, said, it) && isShared(said, own, it)) return true;
  // "Kronenpflege für 2 Bäume": its whole name tells only what is done to them.
  if (it.isNamed && own.acts.size > 0 && own.heads.every(isOpen)) return true;
  if (it.c.type === "material" && !isShared(own, said, it)) return false;
  // A cupboard is no shelf, though one standard service is for both.
  const areOwn = [own, said].every(({ heads }) => heads.length > 0 && heads.every(isOwnThing));
  if (areOwn && !isShared(own, said, it)) return false;
  // "Keller räumen", "Entrümpelung": whatever is there, but not "Schneeräumung"
  const isThere = (head: Part) => head.role === "room" && likeness(head, said.parts) > 0;
  const isTaken = [own, said].every(({ acts }) => acts.has("take")) && own.heads.every(isThere);
  if (isTaken && (own.heads.length > 0 || (e && isRemoving(e)))) return true;
  // "Türen lackieren" is not for windows, though one standard service is for both.
  const areCounted = own.heads.some(isCounted) && said.heads.some(isCounted);
  const isIts = e !== null && isSame && said.heads.some(({ word }) => carries(word, e));
  if (areCounted && !isShared(own, said, it) && !it.isStandard && !isIts) return false;
  // What is taken from a piece of a thing, such as the slats of a fence, is no work on the thing.
  const isWhole = (one: Reading, isOther: (head: Part) => boolean) =>
    isShared(one, one === own ? said : own, it) ||
    (isSame &&
      (one.heads.length === 0 ||
        own.heads.length === 0 ||
        it.isStandard ||
        one.heads.some((head) => isKnown(head, it) || !isOther(head))));
  const isPiece = (part: Part) => part.role === "piece" || isOwnThing(part);
  const isItself = (head: Part) => isPiece(head) || (head.sense !== e?.de && isCounted(head));
  const hasIts =
    own.heads.length === 0 ||
    it.isStandard ||
    own.parts.some((part) => part.isPlaced && isKnown(part, it));
  return isWhole(said, isPiece) && isWhole(own, isItself) && (hasIts || isShared(own, said, it));
}

/** "Boden, 40 m²": of what? But a wall may be painted. */
function isShared(one: Reading, other: Reading, { own, e, isSame, isNamed }: It): boolean {
  const isMade = !isSame && !isNamed && usual(own, e).every((act) => act === "make");
  const isBare = ({ role, sense }: Part) =>
    isMade &&
    role === "side" &&
    sense !== "roof" &&
    !one.parts.some(
      (part) => part.role !== "side" && part.role !== "act" && likeness(part, other.parts) > 0,
    );
  return one.heads.some((head) => likeness(head, other.parts) > 0 && !isBare(head));
}

/** "Radiateur électrique": at the price of another one? But every socket is electric. */
const isPowered = (it: It, { said, e }: Asked) =>
  said.parts.some(
    (part) =>
      part.sense === "elektrisch" &&
      !it.all.some(({ parts }) => likeness(part, parts) > 0) &&
      ![e, it.e].some((service) => isOf(part.word, service)),
  );

/** What should be worked on isn't in its name. */
const isVague = (it: It, { said }: Asked) =>
  !it.isStandard &&
  said.heads.length > 0 &&
  !isShared(said, it.own, it) &&
  !said.heads.some(
    (head) =>
      head.role === "room" ||
      (head.role === "kind" && it.own.heads.length > 0) ||
      isKnown(head, it),
  );

// ---- What is done ----

type Way = "same" | "loose" | "other";

/** "Rasen düngen" may be called "Engrais pour gazon": one of the names says what is done. */
function wayOf(it: It, asked: Asked): Way {
  const { c, all, isNamed } = it;
  const { said } = asked;
  const isDone = (act: Act) => act === "make" || all.some(({ acts }) => acts.has(act));
  const isGoods = c.type === "material" && said.acts.has("bring");
  if (isGoods || (isNamed && [...said.acts].every(isDone))) return "same";
  const telling = all.filter(({ acts, others }) => acts.size + others.length > 0);
  const ways = (telling.length > 0 ? telling : all).map((own) => wayIn(own, it, asked));
  return (["same", "loose"] as const).find((way) => ways.includes(way)) ?? "other";
}

function wayIn(own: Reading, { e, isSame }: It, asked: Asked): Way {
  const { said } = asked;
  const others = own.others.filter((verb) => !(isSame && e && isOf(verb, e)));
  const isSaid = (verb: string) => said.parts.some(({ stem }) => stem === stemOf(verb));
  const isShared = [...own.acts].some((act) => [...said.acts].some((other) => isAlike(act, other)));
  if (others.length > 0 && others.every(isSaid)) return "same";
  if (others.length > 0) return others.some(isSaid) || isShared ? "loose" : "other";
  // "Fassade, 90 m²": nobody knows what with.
  if (!asked.e && said.acts.size === 0)
    return isBareSide(said, own) || own.acts.has("remove") ? "other" : "loose";
  if (said.isBroken && own.acts.has("repair")) return "same";

  const [mine, theirs] = [usual(own, e), usual(said, asked.e)];
  const isMore = mine.some((act) => CARE.has(act) && !theirs.includes(act));
  if (theirs.some((act) => mine.includes(act))) return isMore ? "loose" : "same";
  const isLike = theirs.some((act) => mine.some((other) => isAlike(act, other)));
  // Who has ground taken off may not want it disposed of.
  const isKept = theirs.includes("remove") && e !== null && !takesAway(e);
  if (isLike) return isSame && !isKept ? "same" : "loose";
  const known = isSame && e ? actsOf(e) : null;
  if (!known || !theirs.some((act) => known.has(act))) return "other";
  if (own.acts.size > 0 && !mine.some((act) => known.has(act))) return "other";
  return mine.some((act) => OWN.has(act)) ? "loose" : "same";
}
/** Cleaning with a price of its own */
const CARE: ReadonlySet<Act> = new Set(["sweep", "disinfect"]);
/** "Wände, 95 m²": to be painted, plastered or built? But "Korkboden" tells of what. */
const isBareSide = (said: Reading, own: Reading) =>
  ["wall", "ceiling", "floor"].some((side) => said.sides.has(side)) &&
  !said.parts.some((part) => part.role !== "side" && likeness(part, own.parts) > 0);
/** Who grinds a floor doesn't oil it yet. */
const OWN: ReadonlySet<Act> = new Set(["coat", "grind", "sweep", "disinfect"]);

/** What isn't said is done as usual: a hedge is cut, a door is mounted. */
export function usual({ acts }: Reading, e: LibraryService | null): Act[] {
  if ([...acts].some((act) => act !== "make")) return [...acts];
  const own: Act[] = e ? [...reading(e.de).acts] : [];
  if (e?.unit === "Container") own.push("take");
  return own.length > 0 && acts.size === 0 ? own : [...own, "make"];
}

// ---- Of what kind ----

const areApart = (some: ReadonlySet<string>, others: ReadonlySet<string>) =>
  some.size > 0 && others.size > 0 && ![...some].some((it) => others.has(it));

/** Another side, material or size than the text has */
function isContrary({ c, own, all, isNamed }: It, { said, unit, height, size }: Asked): boolean {
  const ownSize = sizeIn(c.name);
  const isNegated = ({ not }: Reading) =>
    not.some((stem) => !said.not.includes(stem) && said.parts.some((part) => part.stem === stem));
  // "Dämmung" may be that of anything.
  const isAnywhere =
    !said.sides.has("front") && !said.parts.some(({ sense }) => sense === "aussen");
  const isOpen =
    said.acts.has("insulate") &&
    !isNamed &&
    (said.heads.length === 0
      ? own.heads.length > 0
      : own.sides.has("front") && said.sides.size === 0 && isAnywhere);
  return (
    isOpen ||
    !isHighEnough(c, height) ||
    Boolean(size && ownSize && size !== ownSize) ||
    (BOUGHT.has(unit ?? "") && !BOUGHT.has(standardUnit(c.unit))) ||
    areApart(said.sides, own.sides) ||
    all.some((name) => areApart(said.materials, name.materials) || isNegated(name))
  );
}
const BOUGHT: ReadonlySet<string> = new Set(["kg", "Sack"]);

/** Whether its name says more than the text and the standard service do */
function addsTo({ e, own }: It, asked: Asked): boolean {
  const { said } = asked;
  const kind = asked.e ?? e;
  const standard = kind ? [kind.de, kind.fr].flatMap((name) => reading(name).parts) : [];
  const isDone = ({ role, sense }: Part) =>
    USUAL.has(sense ?? "") ||
    (role === "act" &&
      // "Neuer Rasen" may also be rolled out.
      sense !== "sow" &&
      [...said.acts].some((act) => isAlike(act, sense as Act)));
  return own.parts.some(
    (part) =>
      !/^\d/.test(part.word) &&
      !isDone(part) &&
      // "Gartenpflege (Arbeitsstunde)"
      !(asked.unit === "Std" && HOUR.test(part.word)) &&
      !own.not.includes(part.stem) &&
      // "Velux-Fenster": two words for one thing
      !(part.role === "thing" && !own.heads.includes(part) && kind && isOf(part.word, kind)) &&
      likeness(part, said.parts) === 0 &&
      likeness(part, standard) === 0,
  );
}
const HOUR = /^(?:arbeits)?stunde$|^heure$/;
const USUAL: ReadonlySet<string> = new Set(["make", "bring", "take", "tend"]);
