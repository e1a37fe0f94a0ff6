// Where in a file with several bills another one begins, by the text of its pages. One that is missed stays a page of the
// bill before it, where a person sees it; a bill that is torn apart would be paid twice.

import { letters, norm } from "../base/text.ts";
import { type OwnFirm, parse } from "./invoiceText.ts";
import { CREDIT, INVOICE } from "./words.ts";

export type Lines = readonly string[];

const PAPER = new RegExp(`${INVOICE.source}|${CREDIT.source}`, "i");
export const FOLLOWING = /\b(?:seite|page|pagina|blatt)\W{0,3}(?!1\b)\d/;
const TOWN = /^(?:[A-Z]{1,2}-)?\d{4,5} \p{Lu}/u;
const NAME = /^[^\d:]+ [^\d:]+$/;
/** So many lines may stand between a name and its town. */
const ADDRESS = 4;

/** Does a page begin another bill than the one that the pages before it make up? */
export function beginsBill(page: Lines, pagesBefore: () => Lines, own: OwnFirm): boolean {
  const papers = page.filter((row) => PAPER.test(norm(row)));
  if (papers.length === 0 || FOLLOWING.test(norm(page.join("\n")))) return false;
  const next = parse(page, own);
  if (!next.number || !next.date || !next.supplier || !isNamed(papers, next.number)) return false;
  // An enclosed copy, or the next page, names the bill that it belongs to, or is named by it.
  const before = pagesBefore();
  if (isNamed(before, next.number)) return false;
  const last = parse(before, own);
  if (!last.number || !last.total || !last.supplier || isNamed(page, last.number)) return false;
  // What somebody else has charged the supplier may be enclosed too.
  const senders = [last.supplier, next.supplier].map(letters);
  const [readers = [], named = []] = [before, page].map((lines) =>
    addressedIn(lines).filter((name) => !senders.includes(name)),
  );
  // Small firms leave the address out, and then on all of their bills.
  if (readers.length === 0 && named.length === 0) return true;
  return named.some((name) => readers.includes(name));
}

function isNamed(lines: Lines, number: string): boolean {
  return lines.some((row) => letters(row).includes(letters(number)));
}

/** The names above a town, in its column. */
function addressedIn(lines: Lines): string[] {
  const cells = lines.map((row) => row.split("\t"));
  const isAddress = (row: number, column: number) =>
    cells.slice(row + 1, row + ADDRESS).some((row) => TOWN.test(row[column] ?? ""));
  return cells
    .flatMap((row, i) => row.filter((name, column) => NAME.test(name) && isAddress(i, column)))
    .map(letters);
}
