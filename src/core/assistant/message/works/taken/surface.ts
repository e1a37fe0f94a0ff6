// Walls, ceilings and floors of a work that was named before.

import { joined } from "../../../../base/text.ts";
import { isCleaning } from "../../../library/index.ts";
import { says } from "../../../words/lexicon.ts";
import { words } from "../../../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  isOnWindows,
  isSurface,
  namesSurface,
  naming,
  removes,
  serviceIn,
  withVerb,
} from "../../roles.ts";
import { tell, topicOf } from "../told.ts";
import { verbIn } from "../verbs.ts";
import type { Reading, Told } from "./reading.ts";

/** "Boden je 6 m²" of a bathroom that is tiled */
export function takeSurface(
  reading: Reading,
  { text, joint, last, earlier, behind }: Told,
): boolean {
  const { works, open } = reading;
  const isCleaned = earlier && isCleaning(earlier.text) && hasMeasure(earlier.text);
  // "Böden saugen/wischen"
  const isMopped = (word: string) => says("floor", word) || isCleaning(word);
  const isFloor = isCleaned && naming(text).every(isMopped) && !hasFigure(text);
  if (!isSurface(text) && !(isFloor && says("floor", text))) return false;
  // "Reinigung jeden Abend, 120 m², Böden, 2 WC": the floors are what was measured.
  if (
    isCleaned &&
    says("floor", text) &&
    !hasFigure(text) &&
    !isOnWindows(serviceIn(earlier.text))
  ) {
    earlier.details = joined(", ", earlier.details, text.trim());
    return true;
  }
  // "Déposer l'ancien carrelage, sol et murs, 24 m²"
  const isOnBoth = last && removes(last.text) && !isSurface(last.text) && !hasFigure(last.text);
  if (isOnBoth && !behind && (!hasFigure(text) || words(last.text).some(namesSurface))) {
    last.text += `${joint}${text}`;
    return true;
  }
  const isIts = behind && serviceIn(withVerb(text, behind));
  const core = isIts ? behind : (topicOf(works, text) ?? behind);
  if (core && hasFigure(text)) {
    // "Wände und Decken 145 m²" below "Maler"
    const isBoth = isOnSurface(open);
    if (isBoth) reading.open = "";
    tell(works, { text: withVerb(isBoth ? open + text : text, core), isAsked: true, core });
    return true;
  }
  // "Salon 32 m² streichen, Decke auch"
  if (last && core && says("also", text) && !words(last.text).some(namesSurface)) {
    works.push({ text: withVerb(text, core), isAsked: true });
    return true;
  }
  // "Peinture de 2 chambres, murs et plafonds, total 150 m²"
  if (!last || !core || words(last.text).some(namesSurface)) return false;
  last.text += `${joint}${text}`;
  return true;
}

export const isOnSurface = (text: string) => isSurface(text.replace(verbIn(text) ?? "", ""));
