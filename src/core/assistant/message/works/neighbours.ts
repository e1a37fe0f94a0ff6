// Two works that follow each other may be one, told twice: "Einen Zaun setzen? Doppelstabmatten, 46 m".

import { joined } from "../../../base/text.ts";
import { isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { says } from "../../words/lexicon.ts";
import { cutPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  asWritten,
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isSameThing,
  isThing,
  measureIn,
  namesOne,
  namesRoom,
  namesSurface,
  naming,
  oftenIn,
  removes,
  serviceIn,
} from "../roles.ts";
import { houseIn } from "../sites.ts";
import { isDemolition } from "./services.ts";
import { addsThing, VERB } from "./told.ts";
import type { Work } from "./types.ts";
import { isCleanedAfter } from "./verbs.ts";
import { WITH } from "./wanted.ts";
import { MADE } from "./wholes.ts";

/** "La porte du cellier", "la porte de la cave": the same thing, each with what the other one hasn't */
function areTwo(one: string, other: string): boolean {
  const [own, others] = [one, other].map((text) =>
    naming(text).filter(
      (word) =>
        !isVerb(word) &&
        !says("fault", word) &&
        !says("worn", word) &&
        (namesRoom(word) || isThing(word) || !VERB.test(asWritten(text, word) ?? word)),
    ),
  ) as [string[], string[]];
  return (
    own.some((word) => isThing(word) && others.includes(word)) &&
    own.some((word) => !others.includes(word)) &&
    others.some((word) => !own.includes(word))
  );
}

/** "Treppenhaus Nord 70 € pro Mal, Treppenhaus Süd 65 €": each has its price, or stands in another house. */
function areApart(one: string, other: string): boolean {
  const [own, others] = [one, other].map((text) => cutPrice(text).price);
  return houseIn(one) !== houseIn(other) || (own !== null && others !== null && own !== others);
}

/** "Laminat im Wohnzimmer und Teppich im Schlafzimmer entfernen": two floors, though one service */
function areGone(one: string, other: string): boolean {
  const thingsOf = (text: string) =>
    naming(text).filter((word) => isThing(word) && !namesSurface(word) && !says("old", word));
  const [own, others] = [thingsOf(one), thingsOf(other)];
  const isNew = (word: string) => !own.some((it) => isSameThing(it, word));
  return removes(one) && removes(other) && own.length > 0 && others.some(isNew);
}

/** "Ein Zaun ums Grundstück" */
const ALL_AROUND =
  /(?<!\p{L})(?:rund )?(?:um (?:das|den|die|mein|unser)\p{L}*|ums|autour d[eu](?: la| notre| mon)?|rreth) \p{L}+/iu;

/** It names no thing and no place. */
const isOnlyDone = (text: string) =>
  naming(text).every(
    (word) =>
      isVerb(word) || (["letter", "time", "when"] as const).some((list) => says(list, word)),
  );

const WINDOW = /^(?:fen[eê]t|fenster|vitre|scheibe|dritar|xham)/u;

export function compare(work: Work, next: Work | undefined): void {
  if (!next || next.isOther || hasFigure(work.text)) return;
  // "Un grand nettoyage, puis un nettoyage deux fois par semaine, 210 m²"
  if (isCleanedAfter(work.text, next.text)) {
    const size = hasMeasure(next.text) ? ` ${measureIn(next.text)}` : "";
    Object.assign(work, { text: work.text + size, isSum: size !== "" });
    return;
  }
  const service = serviceIn(work.text);
  const isSame = service !== null && service === serviceIn(next.text);
  // "Les vitres une fois par mois, 10 fenêtres"
  const [thing = "", ...others] = naming(besidesOften(work.text));
  const isCount = figuresIn(next.text)[0]?.kind === "count" && others.length === 0;
  const [counted = "", ...more] = naming(next.text);
  const isWindow = [thing, counted].every((word) => WINDOW.test(word));
  if (isCount && more.length === 0 && (isWindow || isSameThing(thing, counted))) {
    work.isTold = true;
    next.details = joined(", ", next.details, oftenIn(work.text));
  }
  // "Das Dach ist undicht. 30 Ziegel ersetzen": the remedy tells the fault.
  // "Das Dach muss gemacht werden", "duam ta rregullojmë kulmin": "20 Ziegel austauschen"
  const isRemedy =
    (isOpen(work.text) || says("fault", meant(work.text)) || says("repair", work.text)) &&
    next.isAsked &&
    !namesOne(work.text);
  if (isSame && isRemedy && service.unit === "m²" && figuresIn(next.text)[0]?.kind === "count")
    work.isTold = true;
  if (hasMeasure(next.text)) compareMeasured(work, next);
  else if (!hasFigure(next.text) && isSame && work.isAsked && !work.isTold) compareSame(work, next);
}

/** It doesn't say what is made of a thing. */
const isOpen = (text: string) => MADE.test(text) && !words(text).some(isVerb);

function compareMeasured(work: Work, next: Work): void {
  const service = serviceIn(work.text);
  const isSame = service !== null && service === serviceIn(next.text);
  // "Bäume und Sträucher schneiden, 5 Stunden": for both
  const areHours = figuresIn(next.text)[0]?.unit === "Std" && service?.unit === "Std";
  if (isSame && areHours && work.isAsked && !work.isTold) {
    work.isTold = true;
    next.details = joined(", ", next.details, work.text.trim());
  }
  // "Démolition du mur, peinture 20 m²": nobody measured that wall.
  const isAlike = !isDemolition(work.text) || removes(next.text);
  if (work.isShared && isAlike) work.text += ` ${measureIn(next.text)}`;
  // "Einen Zaun setzen? Doppelstabmatten, 46 m"
  const isIts = figuresIn(next.text).some(({ unit }) => unit === service?.unit);
  // "Den Sitzplatz machen. 25 m² Platten verlegen"
  const isPart =
    isOpen(work.text) && next.isAsked && [service, null].includes(serviceIn(next.text));
  // "Wir möchten vor dem Einzug streichen lassen. Es geht um das Wohnzimmer (28 m²)"
  const isAnew = isPart || (isSame && (!hasVerb(next.text) || isOnlyDone(work.text)));
  const rooms = words(work.text.replace(ALL_AROUND, "")).filter(namesRoom);
  const isNew = says("new", work.text);
  // "Ich hätte gern den Keller isoliert. Kellerdecke 65 m² dämmen"
  const isItsPart =
    isSame &&
    rooms.length > 0 &&
    rooms.every((room) => words(next.text).some((word) => word !== room && word.startsWith(room)));
  // "Im Garten einen neuen Rasen, etwa 120 m² Rollrasen"
  const isThere = isNew && !says("also", next.text) && !words(next.text).some(namesRoom);
  if (!work.isTold && isIts && (isItsPart || (isAnew && (rooms.length === 0 || isThere)))) {
    const where = isNew ? rooms.map((room) => asWritten(work.text, room)) : [];
    Object.assign(work, { isTold: true, isIntro: isNew });
    next.details = joined(", ", next.details, ...where);
  }
  const isLost = (word: string) => serviceIn(word) && !norm(next.text).includes(word);
  const thing = isPart && work.isTold && naming(work.text).find(isLost);
  if (thing) next.details = joined(", ", next.details, asWritten(work.text, thing));
}

/** "Die Treppe ist abgetreten, die Stufen sollen belegt werden", but not "Lampe im Flur, Strahler im Bad" */
function compareSame(work: Work, next: Work): void {
  const isOneMore =
    areApart(work.text, next.text) ||
    areTwo(work.text, next.text) ||
    addsThing(work.text, next.text.replace(WITH, "")) ||
    areGone(work.text, next.text);
  // What is to be done tells more than what is broken.
  const told = says("fault", meant(work.text)) && next.isAsked ? work : next;
  told.isTold ||= !isOneMore;
  // "3 Zimmer und einen Flur streichen"
  const kept = told === work ? next : work;
  const isRoom = (word: string) => namesRoom(word) || says("balcony", word);
  const isOther = (word: string) => isRoom(word) && !words(kept.text).includes(word);
  const rooms = naming(told.text).filter(isOther);
  if (told.isTold && rooms.length > 0 && words(kept.text).some(isRoom))
    kept.details = joined(
      ", ",
      kept.details,
      ...rooms.map((room) => asWritten(told.text, room)),
      told.details,
    );
}
