// "2 Bäume fällen, eine Birke und einen Apfelbaum": what explains a number is no further work.

import { joined } from "../../../base/text.ts";
import { isVerb } from "../../library/index.ts";
import { form } from "../../words/lexicon.ts";
import { COUNT, figuresIn, numberOf } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { naming, serviceIn } from "../roles.ts";
import type { Work } from "./types.ts";

/** What is counted by a general name, and the kinds that may tell which ones it is. */
const GENERA: readonly (readonly [all: RegExp, kind: RegExp])[] = [
  [
    /^(?:baum|baume[nr]?|arbres?|drunj|drur[ei]t?|druj|peme?t?)$/,
    /(?:baume?n?|sapin|tannen?|birken?|fichten?|eichen?|buchen?|bouleaux?|(?:poir|prun|pomm|ceris|figu|abricot)ier)s?$|^(?:moll|dardh|kumbull|arr|qersh|fik)\p{L}{0,3}$/u,
  ],
  [
    /^(?:strauch|straucher[n]?|busche?|arbustes?|buissons?|shkurre\p{L}*)$/u,
    /^(?:flieder|rosen?|hortensien?|forsythien?|holunder|haselnuss|lilas|rosiers?|hortensias?|forsythias?|noisetiers?|trendafil\p{L}*)$/u,
  ],
];

/** Lets the kinds that stand behind a number of things tell it, where they are as many. */
export function tellKinds(works: readonly Work[]): void {
  for (const [at, work] of works.entries()) {
    const figure = figuresIn(work.text).find(({ kind }) => kind === "count");
    if (!work.isAsked || work.isTold || !figure || figure.qty < 2) continue;
    const [all, kind] = GENERA.find(([all]) => words(work.text).some((it) => all.test(it))) ?? [];
    if (!all || !kind) continue;
    const isKind = (word: string) =>
      !all.test(word) && (kind.test(word) || serviceIn(word)?.unit === "Baum");
    // "2 Bäume fällen, eine Birke ca. 12 m"
    let left = figure.qty - kindsIn(`${work.text.slice(figure.to)} ${work.details ?? ""}`, isKind);
    const kinds: Work[] = [];
    for (const next of works.slice(at + 1)) {
      const count = kindsIn(next.text, isKind);
      const isSame = naming(next.text).every((it) => !isVerb(it) || words(work.text).includes(it));
      if (left <= 0 || count === 0 || !isSame) break;
      left -= count;
      kinds.push(next);
    }
    if (left !== 0 || kinds.length === 0) continue;
    for (const next of kinds) {
      next.isTold = true;
      const isSaid = (word: string) => !isVerb(norm(word));
      work.details = joined(
        ", ",
        work.details,
        next.text.split(" ").filter(isSaid).join(" ").trim(),
      );
    }
  }
}

/** "Un éclairage extérieur, 6 spots": these are it. */
export function tellLighting(work: Work, next: Work | undefined): void {
  const service = serviceIn(work.text);
  const isIt =
    work.isAsked &&
    next?.isAsked &&
    LIGHTING.test(work.text) &&
    !LIGHTING.test(next.text) &&
    !figuresIn(work.text).length &&
    figuresIn(next.text)[0]?.kind === "count" &&
    service === serviceIn(next.text);
  if (!isIt) return;
  work.isTold = true;
  next.details = joined(", ", next.details, LIGHTING.exec(work.text)?.[0].trim());
}
const LIGHTING = /(?<!\p{L})(?:éclairage|\p{L}*beleuchtung|ndri[çc]im\p{L}*)(?!\p{L}).*/iu;

/** How many of them a text names: "eine Birke", "zwei alte Tannen" */
const kindsIn = (text: string, isKind: (word: string) => boolean) =>
  [...text.matchAll(COUNTED)].reduce(
    (sum, [, number = "", things = ""]) =>
      words(things).some(isKind)
        ? sum + (/^\d|^(?!ein|une?$|nj)/iu.test(number) ? numberOf(norm(number)) : 1)
        : sum,
    0,
  );
const AND = form("and");
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d.,])(eine?[nrms]?|une?|nj[ëe]|${COUNT}\\d*) ((?:(?!${AND} )\\p{L}+ ){0,2}(?!${AND} )\\p{L}{3,})`,
  "giu",
);
