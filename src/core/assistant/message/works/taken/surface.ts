// Walls, ceilings and floors of a work that was named before.

import { joined } from "../../../../base/text.ts";
import { isCleaning, isFamily, isPainting, isVerb } from "../../../library/index.ts";
import { form, says } from "../../../words/lexicon.ts";
import { norm, words } from "../../../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isBroken,
  isColour,
  isOnWindows,
  isSurface,
  loneFigure,
  namesSurface,
  naming,
  removes,
  serviceIn,
  withVerb,
} from "../../roles.ts";
import { tell, topicOf } from "../told.ts";
import type { Work } from "../types.ts";
import { verbIn } from "../verbs.ts";
import { MORE } from "../wanted.ts";
import { AND } from "./quantity.ts";
import type { Reading, Told } from "./reading.ts";

/** "Boden je 6 m²" of a bathroom that is tiled */
export function takeSurface(
  reading: Reading,
  { text: said, joint, last, earlier, next, behind: verb }: Told,
): boolean {
  const { works, open } = reading;
  if (last && isItsColour(said, last)) {
    last.details = joined(", ", last.details, said.trim());
    return true;
  }
  // "Schimmel im Schlafzimmer, etwa 3 m² an der Wand": nobody takes the wall down.
  if (last && isBroken(last.text) && !hasFigure(last.text) && isSurface(said) && WHERE.test(said)) {
    last.text += `${joint}${said}`;
    return true;
  }
  // "Pastrimin e xhamave 30 m² dhe pastrimin e dyshemeve, 65 m²": floors with a verb of their own
  const isSized = hasFigure(said) || hasMeasure(loneFigure(next?.text ?? "") ?? "");
  if (isSized && says("floor", said) && isCleaning(said)) return false;
  // "Fliesen an der Wand 18 m² und am Boden 7 m² verlegen"
  const [side = said, doing = verb ?? ""] = ON_SIDE.exec(said)?.slice(1) ?? [];
  const isLaid = side !== said && last && hasMeasure(side) && isVerb(norm(doing));
  const [text, behind] = isLaid ? [side, undefined] : [said, verb];
  const isCleaned = earlier && isCleaning(earlier.text) && hasMeasure(earlier.text);
  // "Böden saugen/wischen"
  const isMopped = (word: string) => says("floor", word) || isCleaning(word);
  const isFloor = isCleaned && naming(text).every(isMopped) && !hasFigure(text);
  if (!isSurface(text) && !(isFloor && says("floor", text))) return false;
  const described =
    earlier && isMeasuredSide(earlier, text, !last)
      ? earlier
      : last && !behind && isFloorOf(last, text)
        ? last
        : undefined;
  if (described) {
    described.details = joined(", ", described.details, text.trim());
    return true;
  }
  // "Déposer l'ancien carrelage, sol et murs, 24 m²"
  const isOnBoth = last && removes(last.text) && !isSurface(last.text) && !hasFigure(last.text);
  if (isOnBoth && !behind && (!hasFigure(text) || words(last.text).some(namesSurface))) {
    last.text += `${joint}${text}`;
    return true;
  }
  const isIts = behind && serviceIn(withVerb(text, behind));
  const core = topicOf(works, text) ?? behind;
  // "Wände und Decke, 95 m²", "im Flur nur die Wände, das sind 40 m²"
  const isSizedNext =
    !last && !MORE.test(text) && !hasFigure(text) && hasMeasure(loneFigure(next?.text ?? "") ?? "");
  // "Den Flur streichen, 30 m², und die Decke, 14 m²"
  const isSizedToo =
    last && hasMeasure(last.text) && hasMeasure(loneFigure(next?.text ?? "") ?? "");
  if (core && (hasFigure(text) || isSizedNext || isSizedToo)) {
    // "Wände und Decken 145 m²" below "Maler"
    const isBoth = isOnSurface(open);
    if (isBoth) reading.open = "";
    const side = (isBoth ? open + text : text).replace(BECOMES, "");
    tell(works, { text: withVerb(side, core), isAsked: true, core });
    for (const work of isLaid ? [last, ...works.slice(-1)] : [])
      if (!hasVerb(work.text)) work.text = withVerb(work.text, doing);
    return true;
  }
  // "Salon 32 m² streichen, Decke auch", "repeindre la chambre et le plafond": the walls too
  const isCeilingToo = AND.test(joint) && naming(text).every((word) => says("ceiling", word));
  const isMore = says("also", text) || isCeilingToo;
  if (last && core && isMore && !words(last.text).some(namesSurface)) {
    works.push({ text: withVerb(text, core), isAsked: true });
    return true;
  }
  // "Türen ersetzen, Wand und Decke streichen", "neue Dusche, Boden und Wände fliesen": they belong together.
  if (
    last &&
    isIts &&
    (hasVerb(last.text) || says("new", last.text)) &&
    (serviceIn(last.text)?.unit === "Stk" ||
      !isFamily(serviceIn(last.text), serviceIn(withVerb(text, behind))))
  )
    return false;
  // "Peinture de 2 chambres, murs et plafonds, total 150 m²"
  if (!last || !core || words(last.text).some(namesSurface)) return false;
  last.text += `${joint}${text}`;
  return true;
}

const WHERE = new RegExp(`\\d ?\\p{L}*[²2]? ${form("where")} \\D+$`, "iu");

/** "Wohnung streichen, 85 m², alle Wände weiss": no other work */
export const isItsColour = (text: string, { text: work }: Work) =>
  hasMeasure(work) &&
  isPainting(serviceIn(work)) &&
  !hasFigure(text) &&
  !words(work).some(namesSurface) &&
  words(text).some(isColour) &&
  words(text).some((word) => says("wall", word)) &&
  naming(text).every((word) => says("wall", word) || says("all", word) || isColour(word));

/** What was measured is this side of the rooms. */
function isMeasuredSide({ text: work }: Work, text: string, isNext: boolean): boolean {
  if (!hasMeasure(work)) return false;
  // "Reinigung jeden Abend, 120 m², Böden, 2 WC"
  if (isCleaning(work) && says("floor", text) && !/grundrein|d[ée]capage/iu.test(text))
    return !hasFigure(text) && !isOnWindows(serviceIn(work));
  // "Können Sie die Wohnung streichen? Es sind ca. 85 m². Wände und Decken"
  return (
    isNext &&
    serviceIn(work)?.de === "Wände streichen" &&
    naming(text).every((word) => says("wall", word)) &&
    !/\d/.test(text) &&
    !words(work).some(namesSurface)
  );
}

/** "Die Küche streichen, der Boden ist 8 m² gross": how large she is, not what is painted */
const isFloorOf = ({ text: work }: Work, text: string) =>
  serviceIn(work)?.de === "Wände streichen" && !hasVerb(text) && FLOOR_IS.test(text);
const FLOOR_IS = new RegExp(
  `^\\s*(?:${form("article")} )?${form("floor")}\\p{L}* ${form("measures")} [^,]*\\d`,
  "iu",
);

/** "Wände und Decke sollen weiss werden" */
const BECOMES = / werden(?=[\s.]*$)/iu;

const ON_SIDE = new RegExp(
  `^(\\s*${form("where")} .*\\d.*?) (?:(?:auch|ebenfalls|aussi|duhet me u|à|(?:soll|m[üu]ss)\\p{L}*) )*(\\p{L}{4,})[\\s.]*$`,
  "iu",
);

export const isOnSurface = (text: string) => isSurface(text.replace(verbIn(text) ?? "", ""));
