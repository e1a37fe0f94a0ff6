// Words on their way to the paper: the program's own German texts are translated when they are drawn,
// what people wrote themselves is not.

import * as doclang from "../doclang/index.ts";
import { COUNTRIES, UNITS, usualUnit } from "../doclang/words.ts";
import { clean, width } from "../fonts.ts";
import type { FontStyle } from "../page.ts";

/** Somebody's own words: a name, an address, a description. "Baum" stays "Baum" in a French letter. */
export interface Own {
  own: string;
  /** The text is what the document says already: a line of a wrapped text. */
  isSaid?: boolean;
}

/** A plain text is one of the program's own and is looked up in the tables of the document's language. */
export type Words = string | Own;

export function own(text: string | number | null | undefined): Words {
  const value = String(text ?? "");
  return value ? { own: value } : "";
}

/** The usual units follow the document's language. */
export function unitWords(unit: string, lang: string = doclang.get()): Words {
  return Object.hasOwn(UNITS, unit) ? unit : (usualUnit(unit, lang) ?? own(unit));
}

/** For what a customer reads on a screen. */
export function unitText(unit: string, lang: string): string {
  const words = unitWords(unit, lang);
  return typeof words === "string" ? doclang.tr(words, lang) : doclang.trOwn(words.own, lang);
}

/** The last line of an address abroad. The names that the program proposes follow the document's language. */
export function countryWords(country: string): Words {
  const name = country.trim().toUpperCase();
  return Object.hasOwn(COUNTRIES, name) ? name : own(name);
}

export function said(text: string): Words {
  return text ? { own: text, isSaid: true } : "";
}

/** The words as the document prints them, still without the limits of the fonts. */
export function say(words: Words | number | null | undefined): string {
  if (words === null || words === undefined || words === "") return "";
  if (typeof words !== "object") return doclang.tr(String(words));
  return words.isSaid ? words.own : doclang.trOwn(words.own);
}

/** A number as print has it: with a real minus, where screens and files have a hyphen. */
export function printed(number: string): string {
  return number.replace("-", "–");
}

export function figure(number: string): Words {
  return said(printed(number));
}

/** One text of the parts that are there: fixed words translated, people's own left alone. */
export function join(between: string, ...parts: Words[]): Words {
  return said(parts.map(say).filter(Boolean).join(between));
}

export function zipCity({ zip, city }: { zip: string; city: string }): Words {
  return join(" ", own(zip), own(city));
}

/** A fixed word before a value; nothing without the value. */
export function labelled(label: string, value: string | null | undefined): string {
  return value ? label + value : "";
}

/** The width of a text as printed. */
export function trW(words: Words, font: FontStyle, size: number): number {
  return width(clean(say(words)), font, size);
}

/** Widths add up exactly in whole thousandths of the font size, so no text is measured twice. */
const units = (text: string, font: FontStyle) => width(text, font, 1000);

/** Blanks at which no line may end: in "USt. = 50 €", "§ 13b", "5 %", "Nr. 7", and before French punctuation. */
const BINDING =
  / (?=(?:[=:;!?»%]|USt\.)(?:\s|$))|(?<=(?:^|[\s(])(?:[=§«]|Abs\.|Satz|Nr\.|[nN]°|art\.)) /g;
const LAW = /\(§[^()]{1,40}\)/g;

function bind(text: string): string {
  return text
    .replace(LAW, (section) => section.replaceAll(" ", "\u00a0"))
    .replace(BINDING, "\u00a0");
}

/** Breaks a text into lines that fit. Words are never hyphenated; one that is wider than a line is cut. */
export function wrap(words: Words, font: FontStyle, size: number, maxWidth: number): string[] {
  const fits = (lineUnits: number) => (lineUnits * size) / 1000 <= maxWidth;
  const blank = units(" ", font);
  const lines: string[] = [];
  for (const paragraph of say(words).replaceAll("\r", "").split("\n")) {
    let line = "";
    let lineUnits = 0;
    for (const word of bind(clean(paragraph)).trimEnd().split(/ +/)) {
      if (!word) continue;
      const wordUnits = units(word, font);
      if (line && fits(lineUnits + blank + wordUnits)) {
        line += ` ${word}`;
        lineUnits += blank + wordUnits;
        continue;
      }
      if (line) lines.push(line);
      line = word;
      lineUnits = wordUnits;
      while (line.length > 1 && !fits(lineUnits)) {
        const piece = longestPiece(line, font, fits);
        lines.push(piece);
        line = line.slice(piece.length);
        lineUnits = units(line, font);
      }
    }
    lines.push(line);
  }
  while (lines[0] === "") lines.shift();
  while (lines.at(-1) === "") lines.pop();
  return lines;
}

function longestPiece(word: string, font: FontStyle, fits: (units: number) => boolean): string {
  let length = 1;
  let pieceUnits = units(word.charAt(0), font);
  while (length < word.length - 1) {
    pieceUnits += units(word.charAt(length), font);
    if (!fits(pieceUnits)) break;
    length++;
  }
  return word.slice(0, length);
}

/** The text whole, or as much of it as fits with "…" behind. */
export function cutToFit(words: Words, font: FontStyle, size: number, maxWidth: number): Words {
  let text = clean(say(words));
  if (width(text, font, size) <= maxWidth) return words;
  while (text && width(`${text}…`, font, size) > maxWidth) text = text.slice(0, -1);
  return said(`${text}…`);
}

/** Whatever has to fit is set smaller, but not smaller than this. */
export const SMALLEST = 5;

/** The size at which a text fits into the width, in the two decimals that pages are written with. */
export function sizeToFit(words: Words, font: FontStyle, size: number, maxWidth: number): number {
  const needed = trW(words, font, size);
  if (needed <= maxWidth) return size;
  return Math.max(SMALLEST, Math.floor((100 * size * maxWidth) / needed) / 100);
}

/** Breaks a text into lines. A single word is rather set smaller than cut: half an amount is another amount. */
export function wrapWhole(
  words: Words,
  font: FontStyle,
  size: number,
  maxWidth: number,
): { lines: string[]; size: number } {
  const smaller = sizeToFit(words, font, size, maxWidth);
  const isWord = !/[ \n]/.test(say(words)) && trW(words, font, smaller) <= maxWidth;
  const used = isWord ? smaller : size;
  return { lines: wrap(words, font, used, maxWidth), size: used };
}
