// What the pages of one card tell of its bill. Delivery notes, receipts and terms may lie behind it, and another bill that
// nobody has cut off: their amounts are not its own.

import { letters, norm } from "../base/text.ts";
import { type OwnFirm, parse, type TextFields } from "./invoiceText.ts";
import { sameName } from "./names.ts";
import { FOLLOWING, type Lines } from "./nextBill.ts";
import { PRICE } from "./pieces.ts";
import { anyOf, CREDIT, INVOICE, NO } from "./words.ts";

export interface BillText {
  text: TextFields;
  /** Its total is missing, or it goes on where nobody has read. */
  isOpen: boolean;
}

interface Paper extends TextFields {
  page: Lines;
  text: TextFields;
  /** Its rows in plain letters and digits, to look for names. */
  plain: string;
}

/** Nobody has read a page that is undefined. Amounts that may be another paper's are to be checked. */
export function readBill(pages: readonly (Lines | undefined)[], own: OwnFirm): BillText {
  // The empty back of a page parts nothing.
  const papers = pages
    .filter((page) => page?.length !== 0)
    .map((page): Paper | undefined => {
      if (!page) return undefined;
      const text = parse(page, own);
      return { page, text, plain: page.map(letters).join("\n"), ...text };
    });
  const read = papers.filter((paper) => paper !== undefined);
  const first = read.find((paper) => !isEnclosed(paper)) ?? read.find((paper) => !isTerms(paper));
  if (!first) return { text: {}, isOpen: true };

  const bill = [first];
  let isNext = true;
  let isUnread = false;
  for (const paper of papers.slice(papers.indexOf(first) + 1)) {
    const isExpected = isNext && paper && (!goesOn(bill.at(-1)) || isFollowing(paper));
    isNext = false;
    if (!paper) isUnread = true;
    else if (isEnclosed(paper) || isOther(paper, bill)) continue;
    else if (isExpected || namesIt(paper, bill)) {
      bill.push(paper);
      isNext = true;
      isUnread = false;
    }
  }

  const lines = bill.flatMap(({ page }) => page);
  const text = bill.length > 1 ? parse(lines, own) : first.text;
  const last = bill.at(-1);
  const others = read.filter((paper) => !bill.includes(paper));
  const isOpen = !text.total || goesOn(last) || (isUnread && isCounted(last));
  if (!text.total) return { text: withTotalOf(others, text, own), isOpen };
  const isDoubtful =
    goesOn(last) ||
    // The bill itself may be the page that nobody could read.
    !papers[0] ||
    (isUnread && read.at(-1) !== last) ||
    others.some((paper) => !isEnclosed(paper) && isOther(paper, bill)) ||
    bill.some(({ total, unsure }) => total && !unsure && total !== text.total);
  return { text: isDoubtful ? { ...text, unsure: true } : text, isOpen };
}

/** Better an amount to be checked than none. */
function withTotalOf(others: readonly Paper[], text: TextFields, own: OwnFirm): TextFields {
  const lines = others.flatMap((paper) => (isTerms(paper) ? [] : paper.page));
  const { total, net, vat, rate, cur } = parse(lines, own);
  return total ? { ...text, total, net, vat, rate, cur, unsure: true } : text;
}

/** Another bill, or a receipt: it has a number or a sender of its own, above its positions. */
function isOther(paper: Paper, bill: readonly Paper[]): boolean {
  const { page, number, supplier = "", date, total } = paper;
  const isNew = (name = "") =>
    name !== "" &&
    headOf(page).some((cell) => letters(cell).includes(letters(name))) &&
    !bill.some(({ plain }) => plain.includes(letters(name)));
  const sender = bill.find((each) => each.supplier)?.supplier ?? "";
  const isSent = Boolean(date && total && sender) && !sameName(sender, supplier);
  const isNumbered = bill.some((each) => each.number);
  return ((isNumbered && isNew(number)) || (isSent && isNew(supplier))) && !namesIt(paper, bill);
}

function namesIt({ plain }: Paper, bill: readonly Paper[]): boolean {
  const numbers = new Set(bill.map(({ number }) => letters(number)));
  return [...numbers].some((number) => number !== "" && plain.includes(number));
}

// ---- Kinds of pages ----

const TERMS = anyOf`
  allgemeine (?:[a-z]+[-,]? (?:und )?){0,3}[a-z]+bedingungen, (?:geschafts|verkaufs|liefer|vertrags|miet)[a-z-]*bedingungen
  agb, widerrufsbelehrung, (?:hinweise zum )?datenschutz[a-z]*, (?:nos )?conditions generales, cgv, mentions legales
  condizioni generali, (?:general )?terms (?:and|&) conditions`;
const ENCLOSED = anyOf`
  (?:sammel)?lieferschein, wiege(?:schein|note|karte), packliste, auftragsbestatigung, angebot, offerte, aufma(?:ss|ß)
  (?:leistungs|stunden|arbeits|tages|montage|regie|service)-?(?:zettel|nachweis|bericht|schein|rapport), rapport
  kontoauszug, zahlungsplan, (?:bon|bordereau) de livraison, devis, confirmation de commande, releve de compte
  (?:fiche|rapport|bon) d'intervention, bolla di consegna, delivery note, packing list`;

/** What stands above the first price. */
function headOf(page: Lines): string[] {
  const priced = page.findIndex((row) => PRICE.test(row));
  const head = page.slice(0, priced < 0 ? page.length : priced);
  return head.flatMap((row) => norm(row).split("\t"));
}

const TERMS_TITLE = new RegExp(`^(?:${TERMS.source})(?![a-z])`);
const ENCLOSED_TITLE = new RegExp(`^(?:${ENCLOSED.source})(?:${NO.source}.*|:? \\S*\\d.*)?$`);
const PAPER = new RegExp(`${INVOICE.source}|${CREDIT.source}`);

const isTerms = ({ page, number }: Paper) =>
  !number && headOf(page).some((cell) => TERMS_TITLE.test(cell));

/** A bill may name its delivery notes above its positions, but it asks to be paid. */
function isEnclosed(paper: Paper): boolean {
  const { page, number, due } = paper;
  if (isTerms(paper)) return true;
  const isCalled = (row: string) => PAPER.test(norm(row)) && (number || PRICE.test(row));
  return !due && !page.some(isCalled) && headOf(page).some((cell) => ENCLOSED_TITLE.test(cell));
}

const CARRIED = anyOf`\bubertrag\b, \ba reporter\b, \breport\b, \briporto\b, \bcarried (?:forward|over)\b`;

/** Below its positions stands what is carried to the next page; that page begins with it. */
function goesOn(paper?: Paper): boolean {
  const priced = paper?.page.filter((row) => PRICE.test(row)) ?? [];
  return priced.length > 1 && CARRIED.test(norm(priced.at(-1)));
}

function isFollowing({ page }: Paper): boolean {
  const text = norm(page.join("\n"));
  return CARRIED.test(text) || FOLLOWING.test(text);
}

/** "Seite 1 von 2" */
function isCounted(paper?: Paper): boolean {
  const [, at, count] =
    /\b(?:seite|page|pagina|blatt)\W{0,3}(\d+) ?(?:von|de|sur|di|of|\/) ?(\d+)/.exec(
      norm(paper?.page.join("\n")),
    ) ?? [];
  return Number(at) < Number(count);
}
