// What the firm's own services cost, and what it has asked for them.

import { classOf, isAbout, isVerb } from "../../../core/assistant/library/index.ts";
import { indexOf } from "../../../core/assistant/message/position/catalog.ts";
import { pick } from "../../../core/assistant/message/position/pick.ts";
import { namesRoom } from "../../../core/assistant/message/roles.ts";
import { has } from "../../../core/assistant/questions/concepts.ts";
import { rankIn } from "../../../core/assistant/questions/extreme.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import { asksForServices } from "../../../core/assistant/questions/intent/phrases.ts";
import { isUsual } from "../../../core/assistant/questions/leftOut.ts";
import { limitIn } from "../../../core/assistant/questions/limit.ts";
import { anyStem, everyWord } from "../../../core/assistant/questions/patterns.ts";
import { isAsked } from "../../../core/assistant/questions/spelling.ts";
import { content, STOP } from "../../../core/assistant/words/content.ts";
import { isIn, rank } from "../../../core/assistant/words/ranking.ts";
import { inParts, norm, words } from "../../../core/assistant/words/text.ts";
import { unitOf } from "../../../core/assistant/words/units.ts";
import { addDays, fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { joined } from "../../../core/base/text.ts";
import { inLang } from "../../../core/data/index.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import { t, tWord } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { tUnit } from "../../base/words.ts";
import type { Answer } from "../answer.ts";
import { namesOf } from "../found/records.ts";
import { serviceCalled } from "../found/services.ts";
import { without } from "../heeded.ts";
import { type Asked, listed, seenIn } from "./common.ts";

const PRICES_SHOWN = 4;
const OFFERED = 3;
/** Other units are ordinary words too. */
const UNITS = new Set(["m2", "m²", "qm", "m3", "m³", "lfm", "stk", "std"]);

/** "Der Quadratmeter", "le mètre carré" */
const inShort = (text: string) => text.replace(SQUARE, "m2").replace(CUBE, "m3");
const SQUARE = everyWord`quadratmetern?, m[èe]tres? carrés?, met(?:[eë]r|ri|ra|rin) katror\p{L}*`;
const CUBE = everyWord`kubikmetern?, m[èe]tres? cubes?, met(?:[eë]r|ri|ra|rin) kub\p{L}*`;

const priceOf = ({ price, unit }: CatalogItem) => `${fmtMoney(toCents(price))} / ${tUnit(unit)}`;
const linkTo = ({ name }: CatalogItem) => `#/leistungen?q=${encodeURIComponent(name)}`;

/** "Metri katror" in two words, which `unitOf` doesn't read, "sa marrim", "wo kaufe ich", and how large something is. */
const BESIDE =
  /^(?:darf|metrin?|katror|carre|marrim|kerkojm\w*|prend|demande|kauf\w*|(?:gross|klein)(?:e[rnms]?)?|(?:grand|petit)e?s?|madhe?|vogel)$/;

/** Words that share too little with the names of services. */
const CALLED: Readonly<Record<string, string>> = {
  peindre: "peinture",
  repeindre: "peinture",
  ly: "lyer",
  lye: "lyer",
  mjeshtrit: "meister",
  ndihmesit: "helfer",
};

/** "Was kostet" is no part of a service's name; "Fliesenarbeiten" and "Meisterstunde" are called otherwise there. */
function aboutWhat(text: string): string {
  const said = words(withBoards(text))
    .flatMap((word) => words(inParts(` ${word}`).at(-1)))
    .filter((word) => !(isAsked(word) && isUsual(word)) && !BESIDE.test(word))
    .map((word) => CALLED[word] ?? word.replace(/(?<=.{4})arbeit(?:en)?$|(?<=.{2}e[lr])n$/, ""));
  const things = said.filter((word) => getLang() === "fr" || !MONTAGE.test(word));
  // "Was kostet ein Arbeiter?"
  const others = words(text).filter((word) => !STOP.has(word) && !has(word, "price"));
  const named = [things, said].find((list) => list.some((word) => word.length > 1));
  return (named ?? others).join(" ");
}

/** "Pllakat e gipsit" are no tiles, and who asks for a wall of boards wants no paint. */
const BOARDS = everyWord`pllak\p{L}* (?:(?:e|t[eë]|prej|nga) )?(?:ri)?gips\p{L}*`;
const PARTITION = everyWord`(?:gipskarton|rigips)w[aä]nde?n?`;

const withBoards = (text: string) =>
  text.replace(BOARDS, "Gipskartonplatte").replace(PARTITION, "Trockenbauwand");

/** German catalogs have a verb for it, if any: "Sockelleisten montieren". */
const MONTAGE = /^montag\w*$|^montim/;

const AND = /\s(?:und|et|dhe)\s/i;

/** Those that fit the whole question, and of each of its parts at least one. */
function servicesIn(text: string): CatalogItem[] {
  const found = servicesCalled(text);
  const others = text.split(AND).flatMap((part) => {
    const own = servicesCalled(part);
    return own.some((service) => found.includes(service)) ? [] : own.slice(0, 1);
  });
  return [...new Set([serviceCalled(text) ?? [], found, others].flat())];
}

function servicesCalled(text: string): CatalogItem[] {
  const { catalog } = firm();
  const about = aboutWhat(text);
  const unit = unitOf(words(inShort(text)).find((word) => UNITS.has(word))) ?? undefined;
  const container = content(about).length > 0 ? "" : words(about).filter(unitOf).join(" ");
  // The container of 7 m³ isn't sold by the m³, and "Entsorgung" is a category.
  const found = [
    rank(about, catalog, unit),
    rank(about, catalog),
    rank(container, catalog),
    catalog
      .filter(({ cat }) => about && words(`${cat} ${tWord(cat)}`).includes(about))
      .map((c) => ({ c })),
  ].find((hits) => hits.length > 0);
  const alike = (found ?? []).map(({ c }) => c);
  const meant = meantIn(text);
  // "Gipskartonplatten" are sold as such, and stand in walls, too.
  const isCalled = (service: CatalogItem) =>
    meant.includes(service) && content(about).every((word) => isIn(word, service));
  const first = alike.slice(0, 1).filter(isCalled);
  const hits = [...new Set([...first, ...meant, ...alike])];
  const figures = text.match(/\d+/g) ?? [];
  const sized = hits.filter(({ name }) => figures.some((figure) => words(name).includes(figure)));
  return (sized.length > 0 ? sized : hits).slice(0, PRICES_SHOWN);
}

/** As a customer's message is read: "Plättli" are tiles, and "Hecke schneiden" is what trims it. */
function meantIn(text: string): readonly CatalogItem[] {
  if (SERVICE.test(text)) return [];
  const isAside = (word: string) => isAsked(word) && isUsual(word) && !isVerb(word);
  const about = (withBoards(text).match(/[\p{L}\d]+/gu) ?? [])
    .filter((word) => !isAside(norm(word)))
    .join(" ");
  const catalog = indexOf(firm().catalog);
  const { match, libs } = pick(about, catalog, { unit: null, paidBy: null }, null);
  const alike = libs.filter(({ score }) => score === libs[0]?.score);
  return match ? [match.c, ...alike.flatMap(({ e }) => catalog.ofKind(e))] : [];
}

/** "Herr Kiefer will wissen, was Laminat kostet" */
function withoutAside(text: string, found: Found): string {
  const names = words(namesOf(found));
  return words(text)
    .filter((word) => !isUsual(word) && !names.includes(word))
    .join(" ");
}

/** What none of the services is called: the price of "Estrich schleifen" is not that of "Parkett schleifen". */
function missedIn(text: string, found: Found, hits: readonly CatalogItem[]): string[] {
  const names = words(namesOf(found));
  const told = hits.flatMap(({ cat }) => words(`${cat} ${tWord(cat)}`));
  const isTold = (word: string) =>
    isUsual(word) ||
    names.includes(word) ||
    told.includes(word) ||
    hits.some(
      (service) => isIn(word, service) || (isAbout(word, classOf(service)) && !namesRoom(word)),
    );
  const missed = new Set(content(aboutWhat(text)).filter((word) => !isTold(word)));
  return (text.match(/[\p{L}\d]+/gu) ?? []).filter((word) => missed.has(norm(word)));
}

const SHOWN = 8;

const SERVICE = anyStem`leistung, prestation, sh[eë]rbim`;

export const price = seenIn(["catalog", "editor"], ({ text, today, found }) => {
  const whole = servicesIn(text);
  const named = whole.length > 0 ? whole : servicesIn(withoutAside(text, found));
  // "Was kostet eine Stunde?" and "Was kostet eine Regiestunde?" name nothing else.
  // "Was kostet die Stunde Maler?" asks for no square metre.
  const isHour =
    (named.length === 0 && has(text, "reports")) ||
    (has(text, "hours") && named.every(({ unit }) => unitOf(unit) !== unitOf("std")));
  const hits = isHour ? rank("Arbeitsstunde", firm().catalog).map(({ c }) => c) : named;
  // "Welche Leistungen bieten wir an?"
  const order = SERVICE.test(text) ? rankIn(text) : null;
  if (hits.length === 0 && (order === "largest" || order === "smallest" || asksForServices(text))) {
    const limit = limitIn(text);
    const bound = limit ? `${limit.isLeast ? ">" : "<"} ${fmtMoney(toCents(limit.n))}` : "";
    const meant = firm().catalog.filter(
      ({ price }) => !limit || (limit.isLeast ? price > limit.n : price < limit.n),
    );
    // "Die teuerste Leistung"
    const sign = order === "largest" ? -1 : order === "smallest" ? 1 : 0;
    return {
      say: joined(" ", t("Aus Ihrem Leistungskatalog:"), bound),
      ...listed(
        meant.toSorted((a, b) => sign * (a.price - b.price)),
        SHOWN,
        (service) => ({
          t: inLang(service, getLang()).name,
          v: priceOf(service),
          href: linkTo(service),
        }),
      ),
      more: { label: t("Leistungen"), href: "#/leistungen" },
    };
  }
  if (hits.length === 0) {
    return {
      say: t("Dazu finde ich nichts im Leistungskatalog."),
      more: { label: t("Leistungen"), href: "#/leistungen" },
    };
  }
  const missed = missedIn(text, found, hits);
  // "Fliesen im Bad": without the bath more of them fit.
  const others = missed.reduce((rest, word) => rest.replace(word, " "), text);
  const shown = missed.length > 0 && !isHour ? servicesIn(others) : hits;
  const answer: Answer = {
    say: t("Aus Ihrem Leistungskatalog:"),
    rows: shown.map((service) => ({
      t: inLang(service, getLang()).name,
      v: priceOf(service),
      sub: historyText(service, today),
      href: linkTo(service),
    })),
    note: t(
      "Katalogpreise sind Ihre eigenen Preise (Beispiele bei neuen Firmen), keine Marktpreise.",
    ),
  };
  return missed.length > 0 ? without(missed.join(", "), answer) : answer;
});

const A_YEAR = 365;

function historyText(service: CatalogItem, today: ISODate): string {
  const names = new Set([service.name, service.nameFr].filter(Boolean));
  const since = addDays(today, -A_YEAR);
  const asked = firm()
    .docs.filter(
      (doc) =>
        doc.number && doc.status !== "entwurf" && doc.date >= since && region.hasSameMoney(doc),
    )
    .flatMap(({ date, items }) =>
      items
        .filter(({ name, price }) => names.has(name) && price > 0)
        .map(({ price }) => ({ date, price })),
    );
  if (asked.length === 0) return t("noch in keinem Dokument");
  const prices = asked.map(({ price }) => price).sort((a, b) => a - b);
  const money = (value: number | undefined) => fmtMoney(toCents(value));
  const n = prices.length;
  const p = money(prices[Math.floor(n / 2)]);
  const d = fmtDate(
    asked
      .map(({ date }) => date)
      .sort()
      .at(-1),
  );
  return n === 1
    ? t("Ihr Preis in Dokumenten: {p} (1×, {d})", { p, d })
    : t("Ihr Preis in Dokumenten: Median {p} ({n}×, {min}–{max}, zuletzt {d})", {
        ...{ p, n, min: money(prices[0]), max: money(prices.at(-1)), d },
      });
}

/** Everybody may ask; only the own catalog can answer. */
export function buy({ text, found }: Asked): Answer {
  const isSeen = canView("catalog") || canView("editor");
  // "Wo gibt es Farbe?"
  const [hits = []] = [text, withoutAside(text, found)]
    .map((said) => (isSeen ? rank(aboutWhat(said), firm().catalog) : []))
    .filter(({ length }) => length > 0);
  return {
    say: t(
      "Händler in Ihrer Nähe kenne ich ohne Internet nicht. Ruvo arbeitet nur mit Ihren eigenen Daten.",
    ),
    rows: hits.slice(0, OFFERED).map(({ c }) => ({
      t: inLang(c, getLang()).name,
      v: priceOf(c),
      sub: t("aus Ihrem Katalog"),
      href: linkTo(c),
    })),
  };
}
