// A verb alone: what is to be done with what stands before it.

import { joined } from "../../../../base/text.ts";
import { isCleaning, isVerb } from "../../../library/index.ts";
import { meant } from "../../../library/meant.ts";
import { says } from "../../../words/lexicon.ts";
import { cutPrice, hasPrice } from "../../../words/prices.ts";
import { figuresIn, without } from "../../../words/quantities.ts";
import { norm, words } from "../../../words/text.ts";
import {
  asWritten,
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnlyVerb,
  isThing,
  isUnknownVerb,
  loneFigure,
  measureIn,
  namesDoing,
  namesRoom,
  naming,
  OFTEN,
  removes,
  serviceIn,
  withVerb,
} from "../../roles.ts";
import { isClose } from "../joints.ts";
import { OWN_FIRST } from "../lent.ts";
import { addToAll, addVerb, COMES_WITH } from "../moreDone.ts";
import { isBuilt, isCovering } from "../services.ts";
import { sumOf } from "../sizes.ts";
import { isState } from "../statements.ts";
import { isTrade } from "../told.ts";
import type { Work } from "../types.ts";
import { ALL, doingIn, isCleanedAfter, NEAR } from "../verbs.ts";
import { GOING } from "./details.ts";
import { hasOwn } from "./quantity.ts";
import type { Reading, Told } from "./reading.ts";
import { besidesState } from "./thing.ts";

/** "Mon fils a quitté sa chambre", "qiramarrësi doli" */
const isOfSomebody = (text: string) =>
  words(text)
    .slice(0, 2)
    .some((word) => says("kin", word) || says("people", word));

/** It stands before its thing. */
const FRENCH = /^\p{Ll}{3,}(?:er|ir|re)$/u;
const SEVERAL = /^\s*\p{Ll}{3,}(?:er|ir|re) et \p{Ll}{3,}(?:er|ir|re) /u;
const isSentence = ({ text }: Work) => says("fault", meant(text)) || /(?<!\p{L})vous /iu.test(text);

const REQUESTED =
  /^\s*(?:bitte|k[öo]nn\p{L}*|(?:der|die|das|sie|er|es) (?:m[üu](?:ss|ß)|soll|geh[öo]r)\p{L}*(?! nur)) /iu;

/** "Können Sie die abdichten?", "der müsste abgeschlagen werden" */
const THEM = new RegExp(
  [
    "\\s(?:den|das|die|sie|ihn|es) (?:(?:noch|mal|nochmals?|wieder|auch|neu|komplett|ganz|bitte|gleich) )*\\p{Ll}{3,}(?:en|ern|eln)[\\s.]*$",
    "^\\s*(?:[Dd]er|[Dd]ie|[Dd]as|[Ss]ie|[Ee]r|[Ee]s) (?:m[üu](?:ss|ß)|soll|kann|könn|geh[öo]r)\\p{L}*\\s",
  ].join("|"),
  "u",
);
/** "Könnten Sie den entfernen?", "il faudrait les changer" */
const isIt = (text: string) =>
  [text, besidesOften(text).trim()].some(
    (said) =>
      THEM.test(said) || ITS_VERB.test(said) || /^\s*à \p{Ll}{3,}(?:er|ir|re)[\s.]*$/iu.test(said),
  );
const HOW_OFTEN = new RegExp(OFTEN, "iu");
const ITS_VERB =
  /(?<!\p{L})(?:(?:den|das|die|sie|ihn|es|les?|la)\s+\p{Ll}+|l['’]\p{Ll}{2,}(?:er|ir|re)|me [ei] \p{L}{3,}(?: deri .*)?)[\s.?]*$/u;

/** "Évacuer les pierres et le reconstruire", "on voudrait la rabattre", "wir möchten sie zurückschneiden" */
const TO_IT = new RegExp(
  [
    "^\\s*(?:(?:[Jj]e|[Oo]n|[Nn]ous|[Ii]l|[Vv]ous|[Tt]u|[Pp]ou\\p{Ll}+)[ -].*)?(?:les? |la |l['’])\\p{Ll}{3,}(?:er|ir|re)[\\s.]*$",
    "^\\s*(?:[Ww]ir|[Ii]ch|[Mm]an|[Kk][öa]nn\\p{Ll}*) .*(?:sie|ihn|es) (?:bitte |gern |gerne )?\\p{Ll}{4,}(?:en|rn|ln)[\\s.]*$",
  ].join("|"),
  "u",
);

const ONLY_NOUN = /(?:oire|ture|rure|iere|aire|oir|ier)$/;

/** "Malerarbeiten", "peinture" */
const NOUN = /^\p{Lu}|(?:ture|tion|[^n]age|ement)$/u;

/** "On voudrait la rabattre à 2 m", "auf 2 m zurückschneiden" */
const CUT_TO = /(?<=\p{L}) (?:à|auf|n[ëe]) [\d,.]+ ?(?:m|cm)(?:eter|[èe]tres?|etra)?(?!\p{L})/iu;
/** "Montage 60 €", but not "Einbau je 180 €" */
const isNamed = (text: string) =>
  cutPrice(text, null).open !== undefined &&
  NOUN.test(asWritten(text, naming(text).find(isVerb)) ?? "");
/** "Traiter les murs et repeindre après" */
export const AFTERWARDS =
  /(?<=\p{L} )(?:après|ensuite|derrière|danach|nachher|pastaj|mandej|pas)[\s.]*$/iu;
const THEN = /^\s*(?:danach|dann|anschlie(?:ss|ß)end|puis|ensuite|pastaj|mandej)(?!\p{L})/iu;
/** "Danach beidseitig streichen" */
export const ON_BOTH =
  /\s*(?<!\p{L})(?:beidseitig|(?:auf|von) beiden seiten|(?:des|sur les) deux (?:c[ôo]t[ée]s|faces)|n(?:ga|[ëe]) t[ëe] dy an[ëe]t)(?!\p{L})\s*/iu;
/** "Wohnzimmer (50 m²) und Küche (30 m²) tapezieren und streichen": who has one verb has the next one too. */
function alike({ works, start, parts }: Reading, last: Work): readonly Work[] {
  const doneTo = ({ text }: Work) => doingIn(text) ?? /\p{L}+(?=[\s.]*$)/u.exec(text)?.[0];
  const verb = doneTo(last);
  if (!verb || parts.filter(({ text }) => text.includes(verb)).length !== 1) return [];
  const service = serviceIn(last.text);
  return works
    .slice(start, -1)
    .filter((work) => doneTo(work) === verb && serviceIn(work.text) === service);
}

/** "Neu lackieren": what stands before it. */
export function takeVerb(reading: Reading, told: Told): boolean {
  const { works } = reading;
  const { last, earlier, next, joint } = told;
  const text = told.text
    .replace(CUT_TO, "")
    .replace(ON_BOTH, " ")
    .replace(AFTERWARDS, "")
    .trimEnd();
  const said = { ...told, text };
  const isOnly = isOnlyVerb(text);
  if (last && isCleanedAfter(last.text, text)) {
    works.push({ text, isAsked: true });
    return true;
  }
  // "Anfahrt 45 €, 3 Stunden Montage à 60 €": each has its price.
  const isBesidePaid = isOnly && hasPrice((last ?? earlier)?.text ?? "");
  // "3 Innentüren, Malerarbeiten 1250 €": more than those doors are painted.
  const isOfTrade =
    isOnly && PAINTER.test(text) && figuresIn(last?.text ?? "")[0]?.kind === "count";
  if ((isBesidePaid || isOfTrade) && hasPrice(text) && (hasFigure(text) || isNamed(text))) {
    works.push({ text: hasFigure(text) ? text : `${text} pauschal`, isAsked: true });
    return true;
  }
  // "Verlegen 15 €/m², Streichen 9 €/m²": the prices of works that were named before
  if (isBesidePaid && cutPrice(text).per && isOnlyVerb(last?.text ?? "")) return false;
  const removal = isOnly ? removalOfOld(reading, said) : undefined;
  if (removal) {
    works.push(removal);
    return true;
  }
  if (isOnly && (isOfWall(works, said, told.text) || isOfWhole(works, said))) return true;
  // Nobody has his new tiles painted.
  if (last && isCovering(last.text) && PAINTING.test(text)) {
    works.push({ text, isAsked: true });
    return true;
  }
  if (last && !isOnly && isToIt(text)) {
    last.text += `${joint}${text}`;
    last.details = joined(", ", last.details, CUT_TO.exec(told.text)?.[0].trim());
    last.isAsked ||= says("asks", text);
    return true;
  }
  // "Edhe strehen" only ends like a German verb.
  if (!isOnly && (!isUnknownVerb(text) || /dhe|gjithashtu/i.test(joint))) return false;
  // "2 Rauchmelder und alles weiss streichen, 140 m²"
  // Not "alle 14 Tage mähen"
  const isAll = says("all", besidesOften(text));
  if (isAll && ALL.test(text) && next && loneFigure(next.text)) return false;
  if (isOfAll(reading, said, isAll)) return true;
  const isAfterTalk = isOnly && isBehindTalk(said);
  if (last && !isAfterTalk) addToLast(reading, last, said);
  else if (earlier && !isAfterTalk && isOpenFor(earlier, text))
    addToEarlier(reading, earlier, said);
  else return isOnly && isOfNext(reading, said);
  return true;
}

/** "24 m² Wandfliesen, 8 m² Bodenfliesen, Abbruch 500 €", "Fliesen 20 m², Sockel 15 m, Abbruch": new ones, and the old ones go */
function removalOfOld({ works, start, parts }: Reading, { text, joint }: Told): Work | undefined {
  const { open, rest } = cutPrice(text, null);
  const lump = figuresIn(rest).find(({ kind }) => kind === "lump");
  // "Wandfliesen 24 m²", "Bodenfliesen 8 m²" and "Abbruch", a line each
  const isLine = parts.length === 1;
  const found = works.slice(isLine ? 0 : start);
  const coverings = found.filter((work) => isCovering(work.text));
  const areSized = found.every((work) => hasFigure(work.text));
  const areNew =
    (isLine || joint.startsWith(",")) &&
    GOING.test(without(rest, lump)) &&
    found.length > (isLine ? 0 : 1) &&
    // But "Laminat und Teppich, Abbruch"
    (areSized || (DEMOLISHED.test(text) && !parts.some((part) => isClose(part.joint))));
  if (!areNew || coverings.length === 0) return undefined;
  if (open ?? lump) {
    const isOfAll = areSized && coverings.length === found.length;
    return isOfAll
      ? { text: hasFigure(text) ? text : `${text} pauschal`, isAsked: true }
      : undefined;
  }
  // "Fliesen 20 m², WC 1, Abbruch": nobody demolishes a lavatory.
  const areMeasured =
    areSized && found.every(({ text }) => ["m²", "lfm"].includes(serviceIn(text)?.unit ?? ""));
  if (found.some((work) => says("old", work.text))) return undefined;
  if (!areMeasured) return DEMOLISHED.test(text) ? { text: text.trim(), isAsked: true } : undefined;
  const things = coverings.map((work) => asWritten(work.text, words(work.text).find(isThing)));
  const size = sumOf(coverings.map((work) => work.text).join(" "), "m²");
  return {
    text: `${size} ${[...new Set(things)].join("/")} ${text.trim()}`,
    isSum: true,
    isAsked: true,
  };
}

const PAINTER =
  /^\s*(?:malerarbeiten|travaux de peinture|pun[ëe]\p{L}* (?:(?:e|t[ëe]) )?(?:ngjyros|lyer))/iu;
const PAINTING = /^\s*(?:maler|streich)arbeiten|^\s*anstrich/iu;
const DEMOLISHED = /^\s*(?:la )?(?:abbruch|r[üu]ckbau|d[ée]molition|demolim|prishj)/iu;

/** "Neue Trennwand 12 m², mit einer Tür. Danach beidseitig streichen" */
function isOfWall(works: Work[], { text, joint, last }: Told, whole: string): boolean {
  const isOnIt = ON_BOTH.test(whole) || (!last && THEN.test(whole));
  if (!isOnIt || hasFigure(text) || says("all", besidesOften(text))) return false;
  const wall = works.slice(-NEAR).findLast((work) => isBuilt(work.text));
  return wall !== undefined && addToAll(works, [wall], { text, joint }, false).length > 0;
}

/** "Zaun bauen, 20 m, mit einem Tor. Danach streichen": the fence */
function isOfWhole(works: Work[], { text, last }: Told): boolean {
  const [whole, part] = works.slice(-2);
  if (last || !whole?.isAsked || !part || !COMES_WITH.test(part.text)) return false;
  const thing = asWritten(whole.text, naming(whole.text).find(isThing));
  if (!THEN.test(text) || hasFigure(text) || !thing) return false;
  const done = withVerb(thing, text.replace(THEN, "").trim());
  works.push({ text: `${measureIn(whole.text)} ${done}`, isSum: true, isAsked: true });
  return true;
}

const isToIt = (text: string) =>
  TO_IT.test(text) && naming(text).length < 2 && naming(text).every(isDoing);
/** "La baignoire" and "le couloir" only end like verbs. */
const isDoing = (word: string) => !isThing(word) && !namesRoom(word) && !ONLY_NOUN.test(word);

/** "Wände: 210 m². Decken: 85 m². Alles spachteln und streichen." */
function isOfAll(reading: Reading, { text, joint, last }: Told, isAll: boolean): boolean {
  const { works, start, above } = reading;
  // "Die Wände im Salon 48 m² und die im Flur 30 m², bitte streichen"
  const own = works.slice(start);
  const isOpenThing = ({ text }: Work) => hasFigure(text) && !hasVerb(text);
  const isOfEach = /^,/.test(joint) && own.length > 1 && own.every(isOpenThing);
  const isForAll = (isAll || isOfEach) && !hasMeasure(text);
  const before = /^(?:,|$)/.test(joint) || isClose(joint) ? reading.all : [];
  const named = (above.length > 0 ? above : works.slice(last ? start : 0)).filter(
    (work) => !isTrade(work.text) && (work.isAsked || hasFigure(work.text)),
  );
  // "22 Steckdosen, 8 Schalter. Montage von allem"
  const isMounted = (word: string) => /^(?:mont|inst)/.test(word) || says("all", word);
  if (isForAll && named.length > 0 && naming(text).every(isMounted)) return true;
  reading.all = addToAll(works, isForAll ? named : before, { text, joint }, !isForAll);
  return reading.all.length > 0;
}

/** "Ma mère est partie et il faut vider et nettoyer son appartement": of what stands behind it */
const isBehindTalk = ({ last, next }: Told) =>
  last !== undefined &&
  !last.isAsked &&
  !hasFigure(last.text) &&
  (isState(last.text) || isOfSomebody(last.text)) &&
  !naming(last.text).some(isThing) &&
  next !== undefined &&
  isClose(next.joint) &&
  !isOnlyVerb(next.text);

function addToLast(reading: Reading, last: Work, { text, joint }: Told): void {
  const { works, start } = reading;
  // "Es zieht durch die Fenster, können Sie die abdichten?"
  if (THEM.test(text) && !removes(text)) {
    last.text += `${joint}${text}`;
    last.isAsked ||= REQUESTED.test(text);
  } else {
    const more = alike(reading, last).flatMap((work) => {
      const own = [isCleaning(last.text) ? { ...work } : work];
      const { isShared } = work;
      addVerb(own, 0, { text, joint });
      work.isShared = isShared;
      return own.slice(1);
    });
    const end = works.length;
    addVerb(works, start, { text, joint });
    works.splice(end, 0, ...more);
  }
}

/** "Es regnet am Kamin rein. Bitte abdichten." */
function isOpenFor(earlier: Work, text: string): boolean {
  const isNoun = NOUN.test(asWritten(text, naming(text).find(isVerb)) ?? "");
  // "Me shtru terracën, 30 m². 50 m² me i ly": what is measured anew is another work.
  if (isNoun || earlier.isHeading || [earlier.text, text].every(hasMeasure)) return false;
  if (!hasFigure(earlier.text) || isIt(text)) return true;
  return (
    /(?<!\p{L})bitte(?!\p{L})/iu.test(text) &&
    (!hasVerb(earlier.text) || says("been", earlier.text) || says("fault", earlier.text))
  );
}

const isVerbOnly = (text: string) => isOnlyVerb(text) || isUnknownVerb(text);

function addToEarlier(reading: Reading, earlier: Work, told: Told): void {
  const { text, joint, before, next } = told;
  const { works } = reading;
  // "Neue Trennwand 12 m². Bitte auch streichen."
  const isMore =
    isBuilt(earlier.text) && addToAll(works, [earlier], { text, joint }, false).length > 0;
  // "Können Sie das entfernen?"
  const core = besidesOften(text);
  const doing = naming(core).filter((word) => !says("link", word));
  const verbs = says("wish", core) ? doing.map((word) => asWritten(core, word)) : [];
  if (verbs.length > 0 && core !== text)
    earlier.details = joined(", ", earlier.details, HOW_OFTEN.exec(text)?.[0]);
  // "Der Rasen ist stark gewachsen. Können Sie ihn mähen?"
  const thing = besidesState(earlier.text);
  const isTold = isIt(text) && !says("fault", meant(earlier.text)) && !says("worn", earlier.text);
  if (isTold && hasFigure(thing) === hasFigure(earlier.text) && naming(thing).length > 0)
    earlier.text = thing;
  // "Die Fenster sind alt. Wir möchten sie ersetzen: 6 Stück"
  const size = verbs.length > 0 && !hasFigure(earlier.text) ? ` ${measureIn(core)}` : "";
  const verb = verbs.join(" ") || text;
  // "Repeindre le portail", but "la vitre est cassée, remplacer"
  const isBare = FRENCH.test(verb) && naming(earlier.text).length > 0 && !isSentence(earlier);
  // "Bitte zersägen und abfahren"
  const isToo = before && isClose(joint) && isVerbOnly(before.text);
  const behind = (FRENCH.test(verb) ? ", " : isToo ? joint : " ") + verb;
  if (!isMore)
    earlier.text = (isBare ? withVerb(earlier.text.trim(), verb) : earlier.text + behind) + size;
  earlier.isAsked = true;
  // What follows is done to it too.
  const isVerbToo = next && isVerbOnly(next.text);
  if (!isMore && isIt(text) && isVerbToo) reading.start = works.indexOf(earlier);
}

/** "Isoler et repeindre la façade", "poser, poncer et vitrifier le parquet" */
function isOfNext(reading: Reading, { text, next }: Told): boolean {
  // "Nettoyage deux fois par semaine et vitres"
  if (besidesOften(text) !== text) return false;
  const isRow =
    next?.joint.startsWith(",") &&
    FRENCH.test(text.trim().toLowerCase()) &&
    SEVERAL.test(next.text);
  if (!next || !(isClose(next.joint) || isRow) || isOnlyVerb(next.text)) return false;
  // "50 m² streichen und 2 Türen lackieren", "Malerarbeiten 30 m² und den Wasserhahn wechseln"
  const [size] = figuresIn(text);
  const unit = serviceIn(next.text)?.unit ?? size?.unit;
  if (size && (hasOwn(next.text) || unit !== size.unit)) return false;
  // "Isoler et barder le pignon"
  const doing = norm(OWN_FIRST.exec(next.text)?.[1] ?? "");
  const [all = "", first = ""] = /^\s*(\p{L}+)/u.exec(next.text) ?? [];
  const isDone = isVerb(norm(first)) || norm(first) === doing || namesDoing(norm(first));
  // "Wir möchten sanieren und brauchen eine neue Wand"
  if (!isDone && says("asks", next.text)) return false;
  const things = naming(next.text)
    .filter((word) => !isVerb(word) && word !== doing)
    .map((word) => asWritten(next.text, word));
  // "Ponçage et vitrification du parquet" is one, and who removes the moss of a roof cleans it.
  const isCleaned = isCleaning(text) && /moos|mouss|myshk/.test(norm(first));
  if (isCleaned || serviceIn(`${text} ${things.join(" ")}`) === serviceIn(next.text)) {
    reading.open += `${text}${next.joint}`;
    return true;
  }
  const thing =
    isDone && !isRow
      ? without(next.text, figuresIn(next.text)[0]).slice(all.length)
      : things.join(" ");
  reading.works.push({ text: `${text} ${thing.trim()}`, isAsked: true, isShared: true });
  return true;
}
