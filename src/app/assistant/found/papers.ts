// Documents, reports and bills by their numbers, as they are written or as people shorten them.

import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import { pattern } from "../../../core/assistant/questions/patterns.ts";
import { norm } from "../../../core/assistant/words/text.ts";
import { unitOf } from "../../../core/assistant/words/units.ts";
import { formatNumber } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";

/** In the order of the question. "RE-2026-0015-2" names no RE-2026-0015. */
export function docsIn(question: string): Doc[] {
  const text = ` ${norm(question)} `;
  const placeOf = ({ number }: Doc) => text.indexOf(` ${norm(number)} `);
  const named = firm().docs.filter((doc) => doc.number && placeOf(doc) >= 0);
  return named
    .filter((doc) => !named.some((other) => other.number.startsWith(`${doc.number}-`)))
    .sort((a, b) => placeOf(a) - placeOf(b));
}

/** The offer or invoice whose number stands in a question, as it is or as people shorten it. */
export function docNamed(question: string): Doc | undefined {
  const text = ` ${norm(withoutOthers(question))} `;
  const [named] = docsIn(question);
  return named ?? numbered(text) ?? counted(text) ?? abridged(question);
}

const kindOf = (number: string) => /^[a-z]+/.exec(norm(number))?.[0] ?? "";

/** "AB-2026-0002" is no invoice 2026-0002: other letters before a number make it another paper's. */
function withoutOthers(question: string): string {
  const kinds = new Set(["nr", "no", ...firm().docs.map(({ number }) => kindOf(number))]);
  return question.replace(WITH_KIND, (said, joined = "", apart = "") =>
    kinds.has(norm(joined || apart)) ? said : " ",
  );
}
const WITH_KIND = /(?<![\p{L}\d])(?:(\p{L}{1,4})[-–/]|(\p{Lu}{2,3}) (?=20\d\d-))\d[\d/–-]*/gu;

/** A work report, or a supplier's bill, whose number stands in a question. */
export function otherPaper(question: string) {
  const { reports, bills = [] } = firm();
  const isNamed = ({ number }: { number: string }) => isNumber(number) && stands(number, question);
  const report = canView("reports") ? reports.find(isNamed) : undefined;
  if (report) return { aim: "reports", id: report.id, path: `/berichte/${report.id}` } as const;
  const bill = canView("bills") ? bills.find(isNamed) : undefined;
  return bill && ({ aim: "bills", id: bill.id, path: `/eingang/${bill.id}` } as const);
}

/** "4711" may be anything. */
const isNumber = (text: string) => /\d/.test(text) && /.[\p{L}/.–-]./u.test(text);

function stands(number: string, question: string): boolean {
  const [text, part] = [question.toLowerCase(), number.toLowerCase()];
  const at = text.indexOf(part);
  const isApart = (beside = "") => !/[\p{L}\d/–-]/u.test(beside);
  return at >= 0 && isApart(text[at - 1]) && isApart(text[at + part.length]);
}

/** "RE-2026-0099": a number of ours that stands in no list. Suppliers have others. */
export function unknownNumber(question: string, { doc, supplier }: Found): string | undefined {
  const isKnown = doc || supplier || otherPaper(question);
  return isKnown || !canView("editor") ? undefined : numberIn(question);
}

/** The number of an invoice or offer as the firm writes them, whether there is one or not. */
export function numberIn(question: string): string | undefined {
  const { rechnung, angebot, bericht } = firm().settings.numbers;
  const kinds = [rechnung, angebot, bericht].map(({ pattern }) => kindOf(pattern));
  const [said = "", kind = ""] = OF_PAPER.exec(question) ?? [];
  return said && (!kind || kinds.includes(norm(kind))) ? said : undefined;
}
const OF_PAPER = pattern`
  (?<=
    (?:
      rechnung|angebot|offerte|facture|devis|offre|fatur\p{L}*|ofert\p{L}*
    ) (?:(?:nr\.?|n°|no\.?) ?)?
  )(?!20\d\d-20\d\d)(?:\p{L}{1,3}-)?\d{1,6}-\d{3,6}(?![\d-])
  |(?<![\p{L}\d-])(\p{L}{2})[\s/–-]20\d\d[\s/–-]\d{3,5}(?![\d-])`;

const isOfOffers = (text: string) => / (?:angebot|offre|devis|ofert)/.test(text);

/** "Rechnung 2026-0019" leaves out the "RE". An offer may have the same number. */
function numbered(text: string): Doc | undefined {
  const type = isOfOffers(text) ? "angebot" : "rechnung";
  return firm().docs.find((doc) => {
    const plain = norm(doc.number).replace(/^\D+/, "");
    return doc.type === type && /\d \d/.test(plain) && text.includes(` ${plain} `);
  });
}

/** "RE2026-30" is RE-2026-0030. */
function abridged(question: string): Doc | undefined {
  const [said] = codesIn(question);
  return said ? firm().docs.find(({ number }) => codesIn(number).includes(said)) : undefined;
}
const codesIn = (text: string) =>
  Array.from(text.matchAll(CODE), ([, kind, year, number]) =>
    norm([kind, year, Number(number)].join("-")),
  );
const CODE = /(?<![\p{L}\d-])(\p{L}{2,3})[\s-]?(20\d\d)[\s-]?(\d{1,5})(?![\d-])/giu;

/** "Rechnung 28" is the newest one whose number ends so. */
function counted(text: string): Doc | undefined {
  const found =
    / (?:(rechnung|facture|fatur)|angebot|offre|devis|ofert)\w* (?:(?:nr|no|numero) )?(\d{1,5}) (\S*)/.exec(
      text,
    );
  const [, invoice, number = "", next] = found ?? [];
  if (!found || /^20\d\d$/.test(number) || unitOf(next)) return undefined;
  // "Rechnung 2-131" has a number that isn't ours.
  if (/^\d/.test(next ?? "") && !/^20\d\d$/.test(next ?? "")) return undefined;
  const type = invoice ? "rechnung" : "angebot";
  return firm().docs.findLast((doc) => doc.type === type && runningOf(doc) === Number(number));
}

/** 15 of RE-2026-0015, and of RE-2026-0015-2 from the series of one computer. */
function runningOf({ number, type, date }: Doc): number {
  const last = (text: string) => Number(/\d+$/.exec(text)?.[0]);
  const plain = number.replace(/-\d+$/, "");
  const isSeries = formatNumber(firm().settings.numbers[type], last(plain), date) === plain;
  return last(isSeries ? plain : number);
}

/** "BS 5" and "bs5" are BS-0005. */
export function siteNumbered(question: string): { id: string; said: string } | undefined {
  for (const { 0: said, 1: kind = "", 2: n } of question.matchAll(SHORT)) {
    const code = `${norm(kind)} ${n}`;
    const site = firm().sites.find(({ number }) => {
      const [, own = "", running] = WHOLE.exec(number) ?? [];
      return own !== "" && `${norm(own)} ${running}` === code;
    });
    if (site) return { id: site.id, said };
  }
  return undefined;
}
const SHORT = /(?<![\p{L}\d-])(\p{L}{2,4})[\s-]?0*(\d{1,6})(?![\p{L}\d-])/gu;
const WHOLE = /^(\p{L}{2,4})[\s-]?0*(\d+)$/u;
