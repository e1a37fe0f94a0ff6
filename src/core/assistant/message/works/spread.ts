// "Plafond, 13 m² : gratter, enduire et peindre": each of these is done to the thing that the heading measures.

import { isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { figuresIn, without } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { BULLET, MARKS } from "../marks.ts";
import {
  hasFigure,
  isOnlyVerb,
  isPlace,
  isThing,
  isUnknownVerb,
  measureIn,
  namesDoing,
  namesPlace,
  namesSide,
  naming,
  serviceIn,
} from "../roles.ts";
import { partsOf } from "./parts.ts";
import type { Part } from "./types.ts";

/** Writes what is only done below a measured thing in full. The heading itself isn't charged then. */
export function spread(lines: readonly string[]): readonly string[] {
  const all: string[] = [];
  let open: Measured | undefined;
  for (const [at, line] of lines.entries()) {
    const next = lines[at + 1] ?? "";
    const isListed = line.startsWith(BULLET);
    if (open && !(isListed || lines[at - 1] === open.line)) open = undefined;
    const parts = open ? partsOf(line.replace(MARKS, "")) : [];
    if (open && parts.some(({ text }) => isDoing(text))) {
      all.push(...inFull(parts, open).map((text) => BULLET + text));
      continue;
    }
    const isHeading = /:\W*$/.test(line);
    open = isHeading || (!isListed && next.startsWith(BULLET)) ? measured(line) : undefined;
    const below = open ? partsOf(next.replace(MARKS, "")) : [];
    // Without a colon it may be a work of its own.
    if (!(isHeading ? below : below.slice(0, 1)).some(({ text }) => isDoing(text)))
      open = undefined;
    if (!open) all.push(line);
  }
  return all;
}

interface Measured {
  line: string;
  /** "le plafond de la chambre" */
  thing: string;
  size: string;
}

function measured(line: string): Measured | undefined {
  const said = line.replace(MARKS, "").replace(/:\s*$/, "");
  const figures = figuresIn(said);
  const [figure] = figures;
  if (!figure || figures.length > 1 || isPlace(said)) return undefined;
  const isCount = figure.kind === "count";
  if (!(isCount || figure.kind === "measure")) return undefined;
  const text = isCount ? said.slice(figure.to) : without(said, figure);
  // "Salle de bain 6 m² : carreler" is a room.
  const isObject = (word: string) =>
    (isThing(norm(word)) && !/^bains?$/i.test(word)) ||
    namesSide(norm(word)) ||
    says("balcony", word);
  const first = [...text.matchAll(/\p{L}+/gu)].find(({ 0: word }) => isObject(word));
  // "6 volets", but not "Treppe, 14 Stufen"
  const isBefore = !said.slice(0, figure.from).replace(ARTICLE, "").trim();
  if (!first || (isCount && !isBefore)) return undefined;
  const before = ARTICLE.exec(text.slice(0, first.index))?.[0] ?? "";
  const thing =
    before +
    text
      .slice(first.index)
      .replace(STATE, "")
      .replace(/[\s,(]+$/, "");
  // "Wände streichen 40 m²" is a work already.
  if (words(thing).some(isVerb)) return undefined;
  return isCount
    ? { line, thing: `${figure.qty} ${thing}`, size: "" }
    : { line, thing, size: measureIn(said) };
}
const ARTICLE = new RegExp(`(?:${form("article")}\\s+|l['’])$`, "iu");
/** "Est à refaire", "muss gemacht werden" */
const STATE =
  /(?:,|\s(?:est|sont|serait|doit|à \p{L}+re?|ist|sind|m[üu]ss\p{L}*|muß|soll\p{L}*|geh[öo]r\p{L}*|hat|duhe[tn]|[ëe]sht[ëe]|[ao]sht|jan[ëe]|me u)(?!\p{L})).*$/iu;

/** "Gratter", "neu streichen", "ponçage", "me gletu" */
function isDoing(text: string): boolean {
  if (hasFigure(text)) return false;
  const said = naming(text);
  const isOther = (word: string) => isThing(word) || namesSide(word) || namesPlace(word);
  const isOne = said.length === 1 && said.every(namesDoing);
  return (
    (isOnlyVerb(text) || isUnknownVerb(text) || isOne || ALBANIAN.test(text)) && !said.some(isOther)
  );
}
const ALBANIAN = /^\s*me (?:[eiu] )?\p{L}+[\s.]*$/iu;

/** "Ponçage et vitrification" are one work, "spachteln und streichen" two. */
function inFull(parts: readonly Part[], { thing, size }: Measured): string[] {
  const all: string[] = [];
  let doing: string[] = [];
  for (const { text } of parts) {
    if (!isDoing(text)) {
      all.push(text);
      doing = [];
      continue;
    }
    const own = doneTo([text.trim()], thing, size);
    const service = serviceIn(own);
    const before = all.at(-1) ?? "";
    const isSame = doing.length > 0 && service !== null && service === serviceIn(before);
    doing = isSame ? [...doing, text.trim()] : [text.trim()];
    if (isSame) all.pop();
    all.push(isSame ? doneTo(doing, thing, size) : own);
  }
  return all;
}

function doneTo(doing: readonly string[], thing: string, size: string): string {
  const [first = ""] = doing;
  if (/\p{Ll}(?:en|rn|ln)$/u.test(first)) return `${thing} ${size} ${doing.join(" und ")}`;
  const [, verb = first, how = ""] = /^((?:me (?:[eiu] )?)?\S+)(.*)$/u.exec(first) ?? [];
  const verbs = [verb, ...doing.slice(1)].join(/^me /i.test(verb) ? " dhe " : " et ");
  const of = namesDoing(norm(verb)) ? "de " : "";
  return `${verbs} ${of}${thing.charAt(0).toLowerCase()}${thing.slice(1)}${how} ${size}`;
}
