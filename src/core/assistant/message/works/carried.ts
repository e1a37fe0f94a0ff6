// A work without a size has that of its room, or of what was measured near it.

import { isCleaning, isFacade, isMaking } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { cutPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isOnWalls,
  isThing,
  measureIn,
  namesAppliance,
  namesRoom,
  namesSide,
  removes,
  serviceIn,
} from "../roles.ts";
import { HOLE } from "./faults.ts";
import {
  isBare,
  isCovering,
  isDemolition,
  isFlooring,
  isLevelling,
  isPlaster,
} from "./services.ts";
import { placeSize, sumOf } from "./sizes.ts";
import { isStatement } from "./statements.ts";
import type { Work } from "./types.ts";
import { NEAR } from "./verbs.ts";

/** It is proposed for what is done to its floor and ceiling. */
export function inArea(work: Work, area: string): void {
  const service = serviceIn(work.text);
  if (hasFigure(work.text) || service?.unit !== "m²" || isOnWalls(service)) return;
  // "Büros (220 m²): Böden wischen, Küche putzen"
  const isPart = (word: string) => namesRoom(word) || says("balcony", word) || namesAppliance(word);
  if (isCleaning(work.text) && words(work.text).some(isPart)) return;
  work.text = `${area} ${work.text}`;
  // "4.5 Zimmer, 105 m². Ich brauche eine Endreinigung"
  work.isSum = !isCleaning(work.text);
}

const hasArea = (text: string) => figuresIn(text).some(({ unit }) => unit === "m²");
/** Also one that nobody knows: "in beiden Zimmern Kork, 28 m²" */
const isFloor = (text: string) => isFlooring(text) || serviceIn(text) === null;

const WAY = /^(?:allees?|weg|wege|platz|sitzplatz|rrug\p{L}*)$/u;
const BATH = /^(?:bains?|sdb)$/;

/** "Balkon sanieren, 9 m². Neu abdichten und fliesen": as large as the place */
function placeOf(works: readonly Work[], at: number): Work | undefined {
  const { text = "" } = works[at] ?? {};
  if (words(text).some(namesRoom)) return undefined;
  const isDone = hasVerb(text);
  const isPlaceOf = ({ text }: Work) =>
    figuresIn(text)[0]?.unit === "m²" &&
    // "La terrasse fait 15 m². On voudrait des dalles."
    (isDone || placeSize(text) !== null) &&
    words(text).some(
      (word) => BATH.test(word) || WAY.test(word) || says("balcony", word) || says("wet", word),
    );
  return works.slice(Math.max(0, at - NEAR), at).findLast(isPlaceOf);
}

const isOfWalls = ({ text }: Work) =>
  figuresIn(text)[0]?.unit === "m²" &&
  (words(text).some((word) => says("wall", word)) || isOnWalls(serviceIn(text)));

const PAINTED =
  /^\s*(?:(?:bitte|danach|dann|neu|wieder|alles|me|e|i) )*(?:streichen|(?:re)?peindre|lye?r?|ngjyros\p{L}*)[\s.]*$/iu;

/** "Wandfliesen" are "Fliesen". */
const isKind = (word: string, thing: string) =>
  word === thing || (TILES.test(thing) && word.endsWith(thing));
const TILES = /^(?:fliesen|platten|plattli)$/;

/** "Alter Teppich raus und neues Laminat rein, 30 m²" */
const comesFor =
  (gone: Work) =>
  ({ text }: Work): boolean =>
    removes(gone.text) &&
    !isDemolition(gone.text) &&
    !removes(text) &&
    !ELSEWHERE.test(text) &&
    figuresIn(text)[0]?.unit === "m²" &&
    !isOnWalls(serviceIn(text)) &&
    (says("new", text) || words(text).some(isMaking) || PUT.test(text));

/** "Mettre du parquet" */
const PUT = /(?<!\p{L})mettre (?:du |de la |des |une? )/iu;

/** "Daneben ein Rollrasen" */
const ELSEWHERE =
  /^\s*(?:(?:und|et|dhe|edhe) )?(?:daneben|dahinter|davor|ringsum|rundherum|(?:juste )?à c[ôo]té|derri[èe]re|devant|autour|anash|ngjitur|prapa|p[ëe]rreth)(?!\p{L})/iu;

/** What is done to the same trees or hedge as before has their number or length. */
function countBefore(work: Work, before: string): void {
  if (hasFigure(work.text)) return;
  const figures = figuresIn(before);
  const trees = figures.find(({ kind }) => kind === "count");
  const isInItsPlace = REPLACED_BY.test(work.text) && serviceIn(work.text)?.unit === "lfm";
  if (trees && serviceIn(before)?.unit === "Baum" && STUMPS.test(work.text))
    work.text = `${trees.qty} ${work.text}`;
  else if (isInItsPlace && figures[0]?.unit === "lfm" && removes(before))
    Object.assign(work, { text: `${measureIn(before)} ${work.text}`, isSum: true });
}
/** "2 Tannen fällen und die Wurzelstöcke entfernen" */
const STUMPS =
  /(?<!\p{L})(?:wurzelst[öo]cke|stubben|(?:baum)?st[üu]mpfe|souches|dessouch(?:er|age)|trungjet|cungat)(?!\p{L})/iu;

/** "Die Hecke (35 m) entfernen und durch einen Zaun ersetzen" */
const REPLACED_BY =
  /(?<!\p{L})(?:durch .*ersetz|remplac\p{L}* par|(?:z[ëe]vend[ëe]s|ndrr)\p{L}* me)(?!\p{L}* [eiu] )/iu;

/** "35 m neuer Zaun. Der alte muss weg.", "Fassade streichen 220 m², Gerüst": as much of it is proposed. */
function sizeBeside(work: Work, works: readonly Work[]): void {
  if (!work.isAsked || hasFigure(work.text)) return;
  const things = words(work.text).filter(isThing);
  const isNewOne = ({ text }: Work) =>
    figuresIn(text)[0]?.unit === "lfm" &&
    !removes(text) &&
    things.some((thing) => words(text).some((word) => word.endsWith(thing)));
  const isBehind = ({ text }: Work) =>
    figuresIn(text)[0]?.unit === "m²" && words(text).some(isFacade);
  const service = serviceIn(work.text);
  const isGone = service?.unit === "lfm" && removes(work.text);
  // "Gerüst 500 €" is paid as a whole.
  const { price, per } = cutPrice(work.text);
  const isScaffold = service?.de === "Gerüst stellen" && (price === null || per !== undefined);
  const beside = (isGone && works.find(isNewOne)) || (isScaffold && works.find(isBehind));
  if (beside) Object.assign(work, { text: `${measureIn(beside.text)} ${work.text}`, isSum: true });
}

/**
 * "Die Decke hat Schimmel, 4 m². Danach streichen": what was measured before is proposed. What goes was everywhere:
 * "6 m² Boden und 22 m² Wand fliesen, die alten Fliesen müssen runter".
 */
export function carried(works: Work[]): Work[] {
  for (const [at, work] of works.entries()) {
    countBefore(work, works[at - 1]?.text ?? "");
    sizeBeside(work, works);
    if (!work.isAsked || hasFigure(work.text) || serviceIn(work.text)?.unit !== "m²") continue;
    const said = words(work.text);
    // "Endreinigung 78 m². Den Backofen auch putzen"
    if (said.some(namesAppliance)) continue;
    const things = said.filter((word) => namesSide(word) || isThing(word));
    // "Teppich entfernen 35 m², danach Laminat"
    const isOther = (text: string) => isFlooring(text) && removes(text) !== removes(work.text);
    // "Im Flur (9 m²) liegen Fliesen, da hätten wir gern Vinyl"
    const isBelow = (text: string) => [text, work.text].every(isCovering) && isStatement(text);
    const isSame = ({ text }: Work) =>
      figuresIn(text)[0]?.unit === "m²" &&
      (things.some((thing) => words(text).some((word) => isKind(word, thing))) ||
        (isBare(text) && things.some((thing) => says("wall", thing))) ||
        // "Putz auf 15 m² erneuern, danach bitte streichen"
        (things.length === 0 && PAINTED.test(work.text) && isPlaster(text)) ||
        // "Teppich raus (24 m²), ausgleichen und Vinylboden verlegen"
        (isLevelling(work.text) && isFlooring(text)) ||
        (isFlooring(work.text) && isOther(text)) ||
        isBelow(text)) &&
      said.filter(namesRoom).every((room) => words(text).includes(room));
    const before = works.slice(Math.max(0, at - NEAR), at).filter(isSame);
    // "Alte Tapete entfernen, Wände spachteln, 62 m²"
    const behind = works.slice(at + 1, at + NEAR);
    const next = isBare(work.text)
      ? behind.find(isOfWalls)
      : (behind.slice(0, 1).find(comesFor(work)) ??
        behind
          .slice(0, 1)
          .find(({ text }) => isLevelling(work.text) && isFlooring(text) && hasArea(text)) ??
        // "Neue Terrasse, 6 x 4 m. Der alte Holzbelag muss weg."
        (says("old", work.text) ? works.slice(at - 1, at).find(comesFor(work)) : undefined));
    const beside = next ?? (isOnWalls(serviceIn(work.text)) ? undefined : placeOf(works, at));
    // "Teppich raus und Parkett rein: Wohnzimmer 32 m², Flur 18 m²": it goes in both rooms.
    const isOfOne = said.some(
      (word) => namesRoom(word) && behind.some(({ text }) => words(text).includes(word)),
    );
    const isEverywhere = (text: string) =>
      removes(work.text) &&
      !isOfOne &&
      isFlooring(text) &&
      serviceIn(text) === serviceIn(next?.text ?? "");
    // "Alte Fliesen raus, neue am Boden (7 m²) und an den Wänden (24 m²)"
    const isSameRemoval = ({ text }: Work) =>
      removes(text) && serviceIn(text) === serviceIn(work.text);
    // "Im Büro dasselbe, 11 m²" has a removal of its own.
    const again = works.findIndex((other, i) => i > at && isSameRemoval(other));
    const end = again < 0 ? works.length : again;
    const more = works
      .slice(at + 2, end)
      .filter(
        ({ text }) =>
          next !== undefined &&
          next === behind[0] &&
          hasArea(text) &&
          !removes(text) &&
          (isEverywhere(text) || things.some((thing) => words(text).includes(thing))),
      );
    const same = before.length > 0 || !beside ? before : [beside, ...more];
    const sizes = same.slice(removes(work.text) ? 0 : -1).map(({ text }) => measureIn(text));
    // "Teppich raus und Parkett verlegen, 32 m²": the same floor
    const isOnly = ({ text }: Work) =>
      same.some((it) => it.text === text) || !hasArea(text) || !isFloor(text);
    // "Tapete ab und neu streichen, 35 m²", "Fassade dämmen 240 m², danach streichen": the same wall
    const isSameWall =
      next !== undefined &&
      next === behind[0] &&
      isBare(work.text) &&
      // But "Tapeten ab und Fassade dämmen, 150 m²", "Tapeten ab und eine Wand abbrechen"
      words(next.text).some(isFacade) === said.some(isFacade) &&
      !/^(?:Abbruch|Ständerwand|Mauerwerk)/.test(serviceIn(next.text)?.de ?? "");
    const isSameFacade = before.length > 0 && said.some(isFacade) && !HOLE.test(work.text);
    const isSameFloor =
      [isOther, isBelow].some((is) => is(same[0]?.text ?? "")) && works.slice(0, end).every(isOnly);
    // "Notre salle de bain fait 2,5 m sur 3 m. Refaire le carrelage au sol."
    const isItsFloor = same[0] === beside && beside !== next && says("floor", work.text);
    const isSum =
      // "Fenster putzen, Lager nach Umbau reinigen 320 m²"
      isCleaning(work.text) ||
      (!isItsFloor && !(sizes.length === 1 && (isSameWall || isSameFacade || isSameFloor)));
    if (sizes.length > 0)
      Object.assign(work, { text: `${sumOf(sizes.join(", "), "m²")} ${work.text}`, isSum });
  }
  return works;
}
