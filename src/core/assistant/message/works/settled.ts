// Compares the works of the whole message: one that others tell, or that only leads to them, is left out.

import { isCleaning, isFamily, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { words } from "../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isOnWindows,
  isSameThing,
  namesRoom,
  naming,
  OFFER,
  removes,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { tellFault } from "./faults.ts";
import { tellKinds, tellLighting } from "./kinds.ts";
import {
  isKindOf,
  tellHours,
  tellJoints,
  tellOldJoints,
  tellRoom,
  tellSearch,
  tellSize,
  tellThose,
} from "./measured.ts";
import { compare } from "./neighbours.ts";
import { isInRoom, isOfBath, isWholeRoom } from "./services.ts";
import { isTrade } from "./told.ts";
import type { Work } from "./types.ts";
import { cleaningOf, NEAR } from "./verbs.ts";
import {
  IN_BATH,
  isIntro,
  isNewFloor,
  isPartOf,
  PLANNED,
  tellSide,
  tellTerrace,
  tellWhole,
} from "./wholes.ts";

/** Without what is told elsewhere. */
export function settled(all: readonly Work[]): Work[] {
  const works = all.filter((work, i) => !isKindOf(work, all.slice(i + 1)));
  for (const [i, work] of works.entries()) tellSide(work, works.slice(i + 1));
  for (const [i, work] of works.entries()) tellSize(work, works.slice(0, i));
  for (const [i, work] of works.entries()) tellJoints(work, works.slice(0, i));
  for (const [i, work] of works.entries()) tellOldJoints(work, works[i + 1]);
  for (const [i, work] of works.entries()) tellThose(work, works.slice(0, i));
  for (const [i, work] of works.entries()) {
    cleanToo(work, works.slice(0, i));
    work.isOpen ||= isOfBoards(work, works[i - 1]);
    tellFault(work, works.slice(i + 1));
    tellSearch(work, works.slice(i + 1));
    tellRoom(work, works.slice(i + 1));
    tellWhole(work, works.slice(i + 1, i + 1 + NEAR));
    tellHours(work, works.slice(i + 1));
    tellTerrace(work, works[i + 1]);
    tellLighting(work, works[i + 1]);
    const later = works.slice(i + 1).filter(({ isAsked }) => isAsked);
    work.isTold ||= isNewFloor(
      work.text,
      later.map(({ text }) => text),
    );
  }
  tellKinds(works);
  for (const [i, work] of works.entries()) work.isIntro &&= isIntro(work, works.slice(i + 1));
  // From behind: "Rasen vertikutieren, düngen und nachsäen, 220 m²" is one size for all.
  for (const [i, work] of [...works.entries()].toReversed()) compare(work, works[i + 1]);
  const parts = besidesWholes(works);
  // "Wir suchen einen Maler" for what follows.
  const isOther = parts.some((work) => !isTrade(work.text));
  // But "Laminat verlegen" above "Wohnzimmer 20 m²" and "Flur 8 m²" may be told by them.
  const isOwn = (work: Work, next: Work | undefined) =>
    work.isCalled && (hasFigure(work.text) || !next || next.isCalled);
  return works.filter((work, at) => {
    if (isOwn(work, works[at + 1])) return true;
    if (work.isTold || work.isIntro || (isOther && isTrade(work.text))) return false;
    const [before, behind] = [works.slice(0, at), works.slice(at + 1)];
    return !isAllOfIt(work, before) && !isTopic(work, behind) && !isAgain(work, before);
  });
}

/** "Für die Badsanierung bitten wir um ein Angebot: Dusche, WC, Lavabo": the first only leads to them. */
function besidesWholes(works: readonly Work[]): Work[] {
  // "Wir planen die Renovierung des Badezimmers (8 m²). Gewünscht sind: neues WC, Dusche"
  const isInBath = ({ text, isAsked }: Work) => isAsked && IN_BATH.test(serviceIn(text)?.de ?? "");
  const areOfBath = works.filter(isInBath).length > 1;
  // "Das Gäste-WC neu machen. WC und Waschbecken ersetzen, Boden fliesen"
  const isRenewed = (text: string) =>
    areOfBath && (["wet", "new", "task"] as const).every((list) => says(list, text));
  const isWhole = ({ text }: Work) =>
    (!hasFigure(text) || (areOfBath && PLANNED.test(text))) &&
    (isWholeRoom(text) || isRenewed(text));
  const parts = works.filter((work) => work.isAsked && !work.isTold && !isWhole(work));
  const isIts = ({ text }: Work) => isOfBath(text) && !words(text).some((it) => KITCHEN.test(it));
  const its = parts.filter(isIts).length;
  const areIts = its > 1 || (its > 0 && parts.every((work) => isIts(work) || isInRoom(work.text)));
  for (const work of works.filter(isWhole)) {
    work.isIntro ||= parts.length > 1 && (areIts || work.isHeading === true);
    // "Bad sanieren, WC ersetzen, Zaun 20 m": paid twice?
    work.isOpen ||= its === 1;
  }
  return parts;
}

const KITCHEN = /^(?:kuche|cuisin|kuzhin)/;

/** "Parkett 30 m². Das Parkett haben wir schon gekauft, ihr müsst es nur verlegen." */
function isAgain({ text }: Work, before: readonly Work[]): boolean {
  if (!says("bought", text) || hasFigure(text)) return false;
  const service = serviceIn(text);
  const things = naming(text).filter((word) => !isVerb(word) && !says("bought", word));
  // "3 peme me i mbjell, pemet i blej unë"
  const isNamed = (work: string) =>
    things.every((thing) => words(work).some((word) => isSameThing(word, thing)));
  return before.some(
    (other) =>
      hasFigure(other.text) &&
      ((service !== null && serviceIn(other.text) === service) || isNamed(other.text)),
  );
}

/** "Vous faites la pose de carrelage ? Une salle de bains, 6 m² au sol" */
const isTopic = ({ text }: Work, behind: readonly Work[]) =>
  (DO_YOU.test(text) || isInstead(text, behind)) &&
  !hasFigure(text) &&
  behind.some(
    (next) =>
      next.isAsked &&
      (isFamily(serviceIn(text), serviceIn(next.text)) || isPartOf(next.text, text)),
  );

/** "Neue Dusche statt Wanne. Wanne ausbauen, Dusche einbauen", but not where that is another room */
const isInstead = (text: string, behind: readonly Work[]) =>
  says("partOf", text) &&
  behind.some((next) => removes(next.text)) &&
  !behind.some((next) => words(next.text).some(namesRoom));

/** "Die Rinne ist verbogen, 8 m. Bitte ein Angebot für die Reparatur": of what was named before */
const isAllOfIt = ({ text }: Work, before: readonly Work[]) =>
  isOnlyRepair(text) && before.some((other) => other.isAsked && !other.isTold);

/** "Die Reparatur", "les travaux": it doesn't say of what. */
export const isOnlyRepair = (text: string) => {
  const said = naming(text.replace(OFFER, "")).filter((word) => !says("office", word));
  return !hasFigure(text) && said.length > 0 && said.every((word) => REPAIRS.test(word));
};
const REPAIRS =
  /^(?:reparatur(?:en|arbeiten)?|instandsetzung|instandstellung|behebung|arbeiten|reparations?|travaux|riparimi?n?|punimet|punet)$/;

/** "Verlegt ihr Fliesen?", "machen Sie auch Malerarbeiten?", but not "könnten Sie …" */
const DO_YOU =
  /^\s*(?:\p{L}{3} )?(?:(?:est-ce que )?vous (?!(?:pou[vr]|voud|sere|aure)\p{L}*ez)\p{L}+e[zs]|(?!(?:pou[vr]|voud|aur)\p{L}*ez)\p{L}+e[zs]-vous|(?!k[öo]nn|w[üu]rd|m[öo]cht|h[äa]tt)\p{L}+(?:t ihr|en sie)(?! bitte)|a (?:b[ëeoa]ni?|punoni?|merreni))(?!\p{L})/iu;

/** "Poser du placo, faire les joints": not at the price of those between tiles */
const isOfBoards = ({ text }: Work, before: Work | undefined) =>
  serviceIn(text)?.de === "Fugen erneuern" && BOARDS.test(before?.text ?? "");
const BOARDS = /(?<!\p{L})(?:placo|ba ?13|(?:ri)?gips(?!er)|trockenbau|knauf)/iu;

/** "Büroreinigung 200 m² mit 3 WC": nobody wants new ones. */
function cleanToo(work: Work, earlier: readonly Work[]): void {
  const { text } = work;
  const asked = earlier.filter(({ isAsked }) => isAsked);
  const before = asked.at(-1);
  const service = serviceIn(text)?.de ?? "";
  // "Büroreinigung: 180 m², 2 WC, 10 Fenster"
  const isWindow =
    service === "Fenster einbauen" &&
    asked.every((work) => isCleaning(work.text) && !isOnWindows(serviceIn(work.text)));
  const isFixture = (FIXTURE.test(service) || isWindow) && !hasVerb(text);
  const isWish = (["new", "asks", "fault", "worn"] as const).some((list) => says(list, text));
  if (before && isFixture && !isWish && !INCLUDED.test(text) && isCleaning(before.text))
    work.text = withVerb(
      text.replace(BESIDES, ""),
      cleaningOf(before).replace(CLEANER, "reinigen"),
    );
}
const INCLUDED = /(?<!\p{L})(?:inbegriffen|enthalten|compris|inclus|p[ëe]rfshi)/iu;
/** "Avec 2 wc" */
const BESIDES = /^\s*(?:mit|avec|me|und|et|dhe) /iu;
const CLEANER = /^(?:\p{L}*reinigung|putz(?:frau|hilf|kraft))\p{L}*$/iu;
const FIXTURE = /^(?:WC|Waschb|Dusche|Badew)/;
