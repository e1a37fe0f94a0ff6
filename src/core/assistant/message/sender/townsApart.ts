// Where a town ends that somebody writes on behind: "in 8400 Winterthur Laminat verlegen".

import { isFacade, isVerb } from "../../library/index.ts";
import { norm } from "../../words/text.ts";
import { thingOf } from "../../words/things.ts";
import { CAPITAL, isTown } from "./address.ts";
import { isGiven } from "./firstName.ts";
import { isTalk } from "./nameForms.ts";
import { isKnownTown, isPostcodeOf } from "./towns.ts";

/** A town with its postcode, and another capital with more behind it */
const TOWN_AND_MORE = new RegExp(
  `(?<![\\p{L}\\d.,'’+/-])(\\d{4,5})[ \\u00a0]+((?:Ste?\\.? ?)?${CAPITAL})(?= (?!(?:Mitte|Stadt|Land)(?!\\p{L}))(${CAPITAL}) +[\\p{L}\\d])`,
  "gu",
);

/** Writes a comma there, but none in "8050 Zürich Oerlikon". */
export const withTownsApart = (letter: string) =>
  letter.replace(TOWN_AND_MORE, (said, zip: string, town: string, next: string) => {
    const isTheTown = isKnownTown(town) || isPostcodeOf(zip, town);
    return isTheTown && !isKnownTown(`${town} ${next}`) && !isOfTown(next) ? `${said},` : said;
  });

function isOfTown(next: string): boolean {
  const word = norm(next);
  const isWork = isVerb(word) || isFacade(word) || thingOf(word) !== null;
  return isTown(next) && !isWork && !isTalk(next) && !isGiven(next);
}
