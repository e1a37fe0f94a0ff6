// Compound words that have the name of a service in them, but are other things.

import type { Lang } from "../../../base/i18n.ts";
import { carries, headOf, isContextOf, isVerb, type LibraryService } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { says } from "../../words/lexicon.ts";
import { norm } from "../../words/text.ts";
import { namesPlace } from "../roles.ts";

/** Whether a text names something that only belongs to what the service is about. */
export const isPartOf = (
  text: string,
  service: LibraryService,
  name: string,
  lang: Lang | null,
): boolean => isGermanPart(text, service, name, lang) || (lang === "fr" && isForIt(text, service));

/** "Kiesstreifen", "Fenstergitter", "WC-Sitz": what a German compound is, stands at its end. */
const isGermanPart = (text: string, service: LibraryService, name: string, lang: Lang | null) =>
  (meant(text).match(GERMAN[lang ?? "none"]) ?? []).some((written) => {
    const [word = "", ...more] = norm(written).split(" ").toReversed();
    const isOfIt = more.some((first) => carries(first, service));
    const head = isOfIt
      ? word
      : headOf(word, service).replace(/^(?:ungs?|en|er|es|s(?!ch)|n|e)(?=\p{L}{3})/u, "");
    const isKnown = (head: string) =>
      isVerb(head) ||
      carries(head, service) ||
      isContextOf(head, service) ||
      says("sameThing", head);
    return (
      head.length > 2 &&
      !ENDING.test(head) &&
      !isVerb(word) &&
      !isKnown(head) &&
      !norm(name).includes(word.slice(0, -2))
    );
  });

/** Only German has compounds. Of a short text the language may be unknown. */
const GERMAN = { de: /\p{L}[\p{L}-]+/gu, none: /\p{Lu}[\p{L}-]+/gu, fr: /(?!)/g, sq: /(?!)/g };

/** "Monte-escalier", "bac à sable": in French it stands first. */
const isForIt = (text: string, service: LibraryService) =>
  (meant(text).match(/(?<!\p{L})\p{Ll}+(?:-| à )\p{Ll}+/gu) ?? []).some((written) => {
    const [first = "", last = ""] = norm(written).replace(" a ", " ").split(" ");
    const isKnown = carries(first, service) || (isContextOf(first, service) && !isVerb(first));
    return (
      first.length > 2 && !namesPlace(first) && carries(last, service) && !isVerb(last) && !isKnown
    );
  });

/** "Dämmung", "gemauerte", "désherbage" */
const ENDING =
  /^(?:[aeiou]?(?:ung|er|end|ert|iert|elt|t)(?:en?|s|e[mnrs]|innen)?|.{0,4}(?:age|ment|tion|ance|aire|ique|ieure?)s?)$/;
