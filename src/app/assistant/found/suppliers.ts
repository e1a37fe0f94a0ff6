// The supplier whom a question names or whose bills it means.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { aims, type Found, type Intent } from "../../../core/assistant/questions/intent/intents.ts";
import { essence, findName, findPart } from "../../../core/assistant/questions/names.ts";
import { everyWord } from "../../../core/assistant/questions/patterns.ts";
import { shortNames } from "../../../core/assistant/questions/shortNames.ts";
import { isKnown } from "../../../core/assistant/questions/spelling.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { supplierFor, supplierOfKind } from "./billers.ts";
import { customers } from "./records.ts";
import { isService } from "./sites.ts";

export const findSupplier = (question: string) =>
  supplierCalled(question) ?? (canView("bills") ? supplierFor(question) : null);

/** By his name or a part of it. */
export function supplierCalled(question: string): string | null {
  if (!canView("bills")) return null;
  const all = suppliers();
  return (
    findName(question, all) ?? findPart(inSuppliers(question).join(" "), all, shortNames(question))
  );
}

function suppliers() {
  const names = new Map(firm().bills?.map(({ supplier }) => [essence(supplier), supplier]));
  return [...names].map(([plain, name]) => ({ id: name, names: [name, plain] }));
}

/** "Email Tankhof": there it is a name, not what is fuelled. Whoever else bears as many of the words goes first. */
export function supplierToReach(question: string): string | null {
  // "Welche Kunden wohnen in Offenburg?" asks for no "Gewerbehof Offenburg".
  if (!canView("bills") || hasAny(question, "customer", "site")) return null;
  const all = suppliers();
  const said = inSuppliers(question, (word) => !has(word, "contact")).join(" ");
  const sites = firm().sites.map(({ id, name }) => ({ id, names: [name] }));
  const others = [...sites, ...customers()];
  const id = findName(question, all) ?? findPart(said, [...all, ...others], shortNames(question));
  return all.some((one) => one.id === id) ? id : null;
}

const ENDING = /^\w{5,}?(?=(?:[iu][nt]|[iu]|s|t)$)/;

const isTelling = (word: string) => !isKnown(word) || has(word, "garage");

/** Words of suppliers' names. "Konto" is no part of "Kontor". */
export function inSuppliers(text: string, tells = isTelling): string[] {
  const all = new Set(firm().bills?.flatMap(({ supplier }) => words(supplier)));
  // "Sa i kemi pagu Schnurrit?"
  const plain = words(text).map((word) => {
    const [name = word] = ENDING.exec(word) ?? [];
    return all.has(word) ? word : name;
  });
  // "Facture de la station de pompage": a work of ours, not the "Station du Ladhof".
  const works = firm()
    .docs.map(({ subject }) =>
      words(subject).filter((own) => own.length > 3 && plain.includes(own)),
    )
    .filter((heard) => new Set(heard).size > 1)
    .flat();
  const isName = (word: string) => all.has(word) && !works.includes(word);
  return plain.filter((word) => tells(word) && isName(word));
}

/** What may be asked of a supplier's bill. */
const OF_SUPPLIERS = aims("bills", "inv.open", "inv.overdue", "invoices", "payments");

/** Bills come by post, and money goes by the bank. */
const WAYS = everyWord`bank, banque, banka, bankë, post, poste, posta, postë`;

/** "Quel est le loyer de l'atelier ?" */
export const HOW_MUCH = /^\W*(?:quel(?:le)? est|was ist|cila? (?:është|eshte|osht))(?!\p{L})/iu;

/** Who sends the bills that a question is about, also where it only says what for. */
export function supplierIn(question: string, aim: Intent | null, { emp }: Found): string | null {
  const named = OF_SUPPLIERS.has(aim) && !emp ? findSupplier(question.replace(WAYS, " ")) : null;
  if (named || !canView("bills")) return named;
  // "Wann kommt die nächste Miete?"
  const isOfBill =
    aim === "deadlines" &&
    has(question, "when") &&
    !hasAny(question, "insured", "vehicle", "leased", "contract", "valid");
  const comes = isOfBill || aim === "calendar" || (aim === "absent" && has(question, "when"));
  const isNext = comes && !has(question, "calendar");
  // "Was kostet die Versicherung?" names no service.
  if (isNext || (aim === "price" && !isService(question))) return supplierOfKind(question);
  // "Was kostet uns die Miete?"
  const isCost =
    aim === "site.budget" || (!aim && (has(question, "count") || HOW_MUCH.test(question)));
  return isCost ? supplierFor(question) : null;
}
