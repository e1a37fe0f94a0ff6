// "Hecke schneiden und Rasen mähen für 150 €": works that nobody measured, and one sum for them, are one row.

import { joined } from "../../../base/text.ts";
import { form } from "../../words/lexicon.ts";
import { words } from "../../words/text.ts";
import { COUNTED } from "./figure.ts";
import { learnKey } from "./learned.ts";
import type { Piece } from "./position.ts";
import { SENTENCE } from "./total.ts";

/** `said` holds what each of the items was read from. */
export function joinPaid(letter: string, items: Piece[], said: string[]): void {
  for (let at = items.length - 1; at > 0; at--) {
    const [first, last] = [items[at - 1], items[at]];
    if (!first || !last?.total || last.sum || last.qty !== 1) continue;
    const [before = ""] = letter.split(last.total);
    // "Tailler la haie et tondre la pelouse, forfait 150 €"
    const clauses = before.split(SENTENCE).at(-1)?.replace(END, "").split(",");
    const [, own = "", and = "", next = ""] = AND.exec(clauses?.at(-1) ?? "") ?? [];
    // "Dusche und WC einbauen": the verb of both stands behind.
    const isIn = (part: string, { text }: Piece) =>
      words(text).every((word) => words(`${own} ${next}`).includes(word)) &&
      words(text).some((word) => words(part).includes(word));
    // But "Laminat 20 m² und Entsorgung pauschal 80 €" are two.
    const isOpen = first.noQty || first.unit === "pauschal";
    const isPaid = first.price !== null && first.price !== last.price;
    if (isPaid || !isIn(own, first) || !isIn(next, last)) continue;
    // "Dusche und WC einbauen für 2500 €": nobody knows what each of them costs.
    if (!isOpen && COUNTED.has(first.unit) && FOR.test(last.total))
      Object.assign(last, { price: null, also: joined(", ", last.also, last.total) });
    if (!isOpen) continue;
    const text = `${first.text} ${and} ${last.text}`;
    const also = joined(", ", first.also, last.also);
    const row = {
      text,
      also,
      key: learnKey(text),
      unit: "pauschal",
      unitGiven: true,
      noQty: false,
    };
    const service = { match: null, lib: null, libs: [], learned: null, isUnsure: false };
    items.splice(at - 1, 2, { ...last, ...row, ...service });
    said.splice(at - 1, 2, `${said[at - 1]} ${and} ${said[at]}`);
  }
}

const FOR = /^\p{L}/u;
const END = /(?:[\s,:]|(?<!\p{L})(?:pauschal|forfait))+$/iu;
const AND = new RegExp(`^(.+) (${form("and")}) (.+)$`, "iu");
