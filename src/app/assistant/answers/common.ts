// What the answers share: the period they speak of, the names of records, and who may have them.

import { has } from "../../../core/assistant/questions/concepts.ts";
import { unranked } from "../../../core/assistant/questions/extreme.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import { isUsual } from "../../../core/assistant/questions/leftOut.ts";
import { isSince, limitsIn } from "../../../core/assistant/questions/limit.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import { norm, words } from "../../../core/assistant/words/text.ts";
import { daysBetween, fmtDate, type ISODate, MONTHS_SHORT } from "../../../core/base/dates.ts";
import { type Cents, cents, fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { joined } from "../../../core/base/text.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import type { Surveyed } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { label, type Site } from "../../../core/sites/site.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { type TextKey, t, tn } from "../../base/i18n.ts";
import { canView, type ViewName } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow, Way } from "../answer.ts";
import { namesOf } from "../found/records.ts";
import { siteOfHis } from "../found/sites.ts";

export interface Asked {
  /** As it was typed. */
  typed: string;
  /** Without typing errors. */
  text: string;
  found: Found;
  today: ISODate;
  /** The one that the question names. */
  period: Period | null;
  /** The period is the one in which they were written: "die Rechnungen vom September". */
  isDated?: boolean;
  /** Which documents count, where it is neither one customer nor all: "ohne Steinbrenner", "BS-0006". */
  isTheirs?: ((doc: Doc) => boolean) | undefined;
  /** "Wann ist das Aufmaß und wer geht hin?" */
  withPeople?: boolean | undefined;
  /** It is one of several that stand beside each other. */
  isCompared?: boolean;
  /** What is no longer heeded, since nothing fits it: the period that was named, then more. */
  dropped?: { period: Period | null; state?: boolean; work?: boolean };
}

type Reply = (asked: Asked) => Answer;

/** For those who may open one of these screens. */
export const seenIn =
  (views: readonly ViewName[], reply: Reply): Reply =>
  (asked) =>
    views.some(canView) ? reply(asked) : deny();

export const deny = (): Answer => ({ say: t("Das darf Ihre Benutzerrolle nicht sehen.") });

export const forWhom = (): Answer => ({
  say: t("Für wen? Schreiben Sie den Namen des Mitarbeiters dazu."),
});

// ---- Periods ----

export const thisMonth = (today: ISODate) => period("diesen Monat", today) as Period;
export const thisYear = (today: ISODate) => period("dieses Jahr", today) as Period;

export const within = ({ from, to }: Pick<Period, "from" | "to">, day: ISODate | undefined) =>
  Boolean(day) && from <= (day as ISODate) && (day as ISODate) <= to;

/** "Die offenen von Februar" */
export const isPast = ({ period, today }: Asked) =>
  period !== null && period.from < period.to && period.to < today;

/** "Angebote, die wir diesen Monat verschickt haben" are those of a time; what has to be done this week is so now. */
export const isOfTime = ({ period, today, text }: Asked) =>
  period !== null && period.from < period.to && period.from <= today && !has(text, "obliged");

/** When those that are open were written, if the question says so. What is open now is so this week and this month. */
export const writtenIn = (asked: Asked) =>
  asked.isDated || isPast(asked) || (asked.period?.key === "yearOf" && isOfTime(asked))
    ? asked.period
    : null;

const LABELS = {
  today: "heute",
  yesterday: "gestern",
  tomorrow: "morgen",
  week: "diese Woche",
  lastWeek: "letzte Woche",
  nextWeek: "nächste Woche",
  month: "diesen Monat",
} as const satisfies Record<string, TextKey>;

export function plabel(period: Period): string {
  switch (period.key) {
    case "monthOf":
      return `${t(MONTHS_SHORT[period.m - 1] ?? "Jan")} ${period.y}`;
    case "yearOf":
      return String(period.y);
    case "days":
      return period.from === period.to
        ? t("am {d}", { d: fmtDate(period.from) })
        : [period.from, period.to].map(fmtDate).join(" – ");
    case "onward":
      return t("ab {d}", { d: fmtDate(period.from) });
    default:
      return t(LABELS[period.key]);
  }
}

/** Where a sentence begins with it. */
export const opening = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const dayName = (day: ISODate, today: ISODate) =>
  day === today ? t("Heute") : fmtDate(day);

// ---- Records ----

export const customerOf = (id: string | null | undefined) => byId(firm().customers, id);

export const nameOn = ({ cust, customerId }: Doc) =>
  custName(cust) || custName(customerOf(customerId)) || "–";

/** Who has no record is known by the name on the document. */
export const buyerOf = (doc: Doc) => doc.customerId || nameOn(doc);

/** Those of the customer whom the question names. */
export function ofCustomer(
  list: readonly Surveyed[],
  { found: { cust }, isTheirs }: Asked,
): readonly Surveyed[] {
  if (isTheirs) return list.filter(({ doc }) => isTheirs(doc));
  return cust ? list.filter(({ doc }) => doc.customerId === cust) : list;
}

/** The site that is asked for, or all those of the customer or of the town. */
export function sitesMeant({ site, cust, town }: Found): readonly Site[] {
  return firm().sites.filter(({ id, customerId, city }) =>
    site ? id === site : cust ? customerId === cust : town && norm(city) === norm(town),
  );
}

export const sitesLink = () => ({ label: t("Baustellen"), href: "#/baustellen" });
export const staffLink = () => ({ label: t("Mitarbeiter"), href: "#/mitarbeiter" });
export const invoicesLink = () => ({ label: t("Alle Rechnungen"), href: "#/rechnungen" });

export const docLabel = (doc: Doc) => joined(" · ", doc.number, nameOn(doc));

/** Each currency by itself: what was billed in euros is no part of a sum in francs. */
export function sumText<Part extends string>(
  list: readonly { doc: Doc; sums: Readonly<Record<Part, Cents>> }[],
  part: Part,
): string {
  const own = list.filter(({ doc }) => region.hasSameMoney(doc));
  const others = list.filter(({ doc }) => !region.hasSameMoney(doc));
  const textOf = (some: typeof own, land?: Doc["land"]) =>
    fmtMoney(cents(some.reduce((sum, { sums }) => sum + sums[part], 0)), land);
  return joined(
    " + ",
    own.length > 0 || others.length === 0 ? textOf(own) : "",
    others.length > 0 ? textOf(others, others[0]?.doc.land) : "",
  );
}

/** Those that were all issued before the firm changed its currency are ranked and summed in that one. */
export function inTheirMoney<Result>(
  list: readonly { doc: Pick<Doc, "land"> }[],
  run: () => Result,
): Result {
  const isOwn = list.some(({ doc }) => region.hasSameMoney(doc));
  return region.within(isOwn ? undefined : list[0]?.doc.land, run);
}

/** Nothing of a whole list is all there is to say; beside what a question narrows it by there may be some. */
export const nothing = (say: string, w: string, more: Way): Answer =>
  w ? { say: `${say} (${w})`, more } : { say };

/** Without taxes, as the sum above, and what the customer reads below his offer. */
export const netOf = ({ land }: Doc, { gross, net }: Sums) =>
  gross === net ? fmtMoney(net, land) : t("{s} netto", { s: fmtMoney(net, land) });
export const grossOf = ({ land }: Doc, { gross, net }: Sums) =>
  gross === net ? "" : t("{s} brutto", { s: fmtMoney(gross, land) });
type Sums = Record<"gross" | "net", Cents>;

/** "Banesa 3" is "Wohnung 3". */
const FLAT = /^(?:appartement|logement|banes\p{L}*)$/u;
const plainWords = (text: string) =>
  words(text).map((word) => (FLAT.test(word) ? "wohnung" : word));

/** The documents that a question names by their work: "die Rechnung vom Dachgeschoss". */
export function workIn(asked: Asked, type: Doc["type"]) {
  if (asked.dropped?.work) return { w: "", isMeant: () => true };
  const { text, found } = asked;
  // A site is called as its documents are.
  const names = words(namesOf({ ...found, site: undefined }));
  // Of "Haus C" and "Wohnung 3" only the whole.
  const letters = (text.match(/(?<=\p{L} )[B-Z](?!\p{L})/gu) ?? []).map(norm);
  const flats =
    plainWords(text)
      .join(" ")
      .match(/(?:wohnung|haus|maison|lot|los) \d+/g) ?? [];
  const numbers = flats.flatMap((flat) => flat.split(" ").slice(1));
  const said = plainWords(unranked(text)).filter(
    (word) => word.length > 1 && !isUsual(word) && !names.includes(word),
  );
  const heardOf = ({ subject }: Doc) => {
    const own = plainWords(subject);
    if (letters.some((letter) => !own.includes(letter))) return [];
    if (flats.some((flat) => !` ${own.join(" ")} `.includes(` ${flat} `))) return [];
    return [...said, ...letters, ...numbers].filter((word) =>
      own.some((other) => (isLong(word) ? isStem(other, word) : other === word)),
    );
  };
  const own = firm().docs.filter(
    (doc) => doc.type === type && (!found.cust || doc.customerId === found.cust),
  );
  // "Combles Seger" is his site: what else was done there belongs to none.
  const site = type === "rechnung" ? siteOfHis(text, found.cust) : null;
  if (site && own.some(({ siteId }) => siteId === site))
    return {
      w: siteName(byId(firm().sites, site)),
      isMeant: ({ siteId }: Doc) => siteId === site,
    };
  const [best = []] = own
    .map(heardOf)
    .filter((heard) => heard.some(isLong))
    .sort((a, b) => b.length - a.length);
  return {
    /** Empty when it names none. */
    w: together(text, (word) => plainWords(word).some((plain) => best.includes(plain))),
    isMeant: (doc: Doc) => heardOf(doc).length >= best.length,
  };
}

/** Words of a text, with what links them: "cages d'escalier". */
function together(text: string, isMeant: (word: string) => boolean): string {
  let end = 0;
  return Array.from(text.matchAll(/[\p{L}\d]+/gu))
    .filter(([word]) => isMeant(word))
    .map(({ 0: word, index }) => {
      const between = text.slice(end, index);
      const link = end === 0 ? "" : LINK.test(between) ? between : " ";
      end = index + word.length;
      return link + word;
    })
    .join("");
}
const LINK = /^ (?:de (?:la |l['’])?|du |des |d['’]|à |im |in der |am |e |i |të )?$/;

/** "A e kemi faturu Dachgeschossin?" */
const isStem = (name: string, word: string) =>
  name.startsWith(word) ||
  (name.length > 7 && word.startsWith(name) && word.length - name.length < 3);

/** Which of those that are open are as large, or as late, as the question says. */
export function limited(asked: Asked) {
  const { text, today } = asked;
  // "Rechnungen, die seit drei Tagen raus sind" are those of a time.
  const limits = asked.dropped
    ? []
    : limitsIn(text).filter(({ said, isDays }) => !(isDays && asked.period && isSince(said)));
  return {
    /** "Rechnungen über 10.000 Euro" are all of them, "seit mehr als 30 Tagen" those that are open. */
    isOfSum: limits.length > 0 && limits.every(({ isDays }) => !isDays),
    w: joined(
      ", ",
      ...limits.map(({ isLeast, isDays, n, said }) =>
        joined(
          " ",
          isLeast ? (isSince(said) ? "≥" : ">") : "<",
          isDays ? tn(n, "{n} Tag", "{n} Tage") : fmtMoney(toCents(n)),
        ),
      ),
    ),
    isMeant: (sum: Cents, due: ISODate | undefined) =>
      limits.every(({ isLeast, isDays, n, said }) => {
        const value = isDays ? daysBetween(due ?? today, today) : sum;
        // "Seit 14 Tagen" begins with the fourteenth, "seit mehr als 14 Tagen" behind it.
        const bound = isDays ? n - Number(isSince(said)) : toCents(n);
        return isLeast ? value > bound : value < bound;
      }),
  };
}

/** The first ones as rows, and how many it leaves out. */
export function listed<One>(
  all: readonly One[],
  most: number,
  rowOf: (one: One) => AnswerRow,
): Required<Pick<Answer, "rows" | "unseen">> {
  return { rows: all.slice(0, most).map(rowOf), unseen: Math.max(0, all.length - most) };
}

/** All that share the first place of a list in its order, and not only whoever happens to stand first. */
export function leading<One>(sorted: readonly One[], valueIn: (one: One) => unknown): One[] {
  const [first] = sorted;
  return sorted.filter((one) => first !== undefined && valueIn(one) === valueIn(first));
}

/** " (Name)" behind what is told of one customer, site or employee only. */
export function whose({ cust, site, emp, town }: Found): string {
  const { sites, employees } = firm();
  if (town) return ` (${town})`;
  const name = site
    ? siteName(byId(sites, site))
    : custName(customerOf(cust)) || empName(byId(employees, emp));
  return name && ` (${name})`;
}

const isLong = (word: string) => word.length > 3;

export const siteName = (site: Site | undefined) => label(site) || t("Baustelle");

export const employeeOf = ({ found: { emp } }: Asked) => byId(firm().employees, emp);

export const hoursText = (hours: number) => `${fmtNum(hours, 1)} h`;

export const employeeLink = ({ id }: Employee) =>
  canView("dossier") ? `#/mitarbeiter/${id}` : "#/mitarbeiter";
