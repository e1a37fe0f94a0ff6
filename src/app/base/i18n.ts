// The translation functions of the screens. A text without its row, a misspelt key and a forgotten
// parameter do not compile.

import { Fragment, h, type VNode } from "preact";
import * as engine from "../../core/base/i18n.ts";
import { esc, norm } from "../../core/base/text.ts";
import { codeOf, FAILURES, type Failure, inWords, messageOf } from "../../core/failures.ts";
import first from "../texts/first.ts";
import type { TextKey } from "../texts/index.ts";

export type { TextKey };

// The others come with the screens.
for (const area of first) engine.addTexts(area);

type Placeholder<Key> = Key extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;

type Args<Key> = [Placeholder<Key>] extends [never]
  ? []
  : [params: Readonly<Record<Placeholder<Key>, string | number>>];

/** The interface text for a German key. */
export function t<Key extends TextKey>(key: Key, ...[params]: Args<Key>): string {
  return engine.translate(key, params as engine.Params | undefined);
}

type PlainKey = { [Key in TextKey]: [Placeholder<Key>] extends [never] ? Key : never }[TextKey];

/** The text before a value, with its colon. */
export function tColon(key: PlainKey): string {
  return withColon(t(key as never));
}

/** The French set a space before it. */
export function withColon(text: string): string {
  return `${text}${engine.getLang() === "fr" ? "\u00a0:" : ":"}`;
}

/** The text of a label; in Albanian with its German word beneath, while those hints are on. */
export function T({ k }: { k: PlainKey }): VNode {
  const hint = engine.hintOf(k);
  return h(Fragment, null, t(k as never), hint && h("span", { class: "de-hint" }, hint));
}

/** The same as markup, for whoever builds a page from outside. */
export function th(key: PlainKey): string {
  const hint = engine.hintOf(key);
  return esc(t(key as never)) + (hint && `<span class="de-hint">${esc(hint)}</span>`);
}

/** `one` for exactly one, else `many`; `{n}` is the number. In French nothing is one, too: "0 facture". */
export function tn<One extends TextKey, Many extends TextKey>(
  n: number,
  one: One,
  many: Many,
  ...[params]: [Exclude<Placeholder<One | Many>, "n">] extends [never]
    ? []
    : [params: Readonly<Record<Exclude<Placeholder<One | Many>, "n">, string | number>>]
): string {
  const isOne = Number(n) === 1 || (Number(n) === 0 && engine.getLang() === "fr");
  return engine.translate(isOne && (n || one.includes("{n}")) ? one : many, {
    n,
    ...(params as engine.Params | undefined),
  });
}

/** A text whose placeholders are meant to be read, such as the legend of a text template. */
export function tLegend(key: TextKey): string {
  return engine.translate(key);
}

/** What went wrong. Nobody has words for a bug: it says what it is itself. */
export function tFailure(error: unknown): string {
  const code = codeOf(error);
  if (!code) return messageOf(error);
  return inWords(tLegend(FAILURES[code]), (error as Failure).detail, withColon(""));
}

/** A German word out of a record: a unit, a category, a trade. Words of the user's own stay as they are. */
export function tWord(word: string): string {
  return engine.translate(word);
}

/** One of these words in the user's language. Others stay: a "Rolle" of wallpaper is no role. */
export function tWordOf(words: readonly string[], word: string): string {
  return words.includes(word) ? tWord(word) : word;
}

/**
 * What to store of a text that may be one of these German words, typed in the user's language. Lists begin with a
 * capital what people write small: "mois", "dita".
 */
export function germanWord(words: readonly string[], text: string): string {
  const isMeant = (word: string) => tWord(word) !== word && norm(tWord(word)) === norm(text);
  return words.find((word) => tWord(word) === text) ?? words.find(isMeant) ?? text;
}
