// What the text of a work tells beside it: what the material costs, and which doors and windows a room has.

import { joined } from "../../../base/text.ts";
import { form } from "../../words/lexicon.ts";
import { isOfGoods } from "../../words/prices.ts";
import { COUNT } from "../../words/quantities.ts";
import { CLAUSES, isPriceOfGoods } from "../works/goods.ts";

/** The text without it, and what it was */
export function cutAsides(text: string): { rest: string; also: string } {
  const goods = text
    .split(CLAUSES)
    .filter(
      (part, at, parts) =>
        isOfGoods(part) || (at > 0 && isPriceOfGoods(part, parts.toSpliced(at, 1).join(" "))),
    )
    .map((part) => part.trim());
  const [openings = ""] = (!OPENING.test(text.replace(/\(.*/su, "")) && OPENINGS.exec(text)) || [];
  const rest = goods
    .reduce((left, part) => left.replace(part, ""), text.replace(openings, ""))
    .replace(/\(\s*[,;]?\s*\)|[,;]\s*(?=[,;)]|$)/gu, "");
  // "Material 350 €" is a row of its own.
  return rest.trim()
    ? { rest, also: joined(", ", ...goods, openings.replace(/^\W+/u, "").replaceAll(";", ",")) }
    : { rest: text, also: "" };
}

const OPENING = /fenster|t[üu]r(?:en)?(?!\p{L})|fen[êe]tre|porte|dritar|dyer|der[ëe](?!\p{L})/iu;
/** "Kinderzimmer tapezieren (4 x 3,5 m, ein Fenster, eine Tür)" */
const OPENINGS = new RegExp(
  `(?<=\\([^()]*)(?<=\\d ?(?:m|m²|m2|qm)(?!\\p{L})[^()]*)(?:[,;/]? ?(?:${form("and", "with")} )?(?:${form("one")}|${COUNT}) (?:${OPENING.source})\\p{L}{0,2})+(?=\\))`,
  "iu",
);
