// What a customer wrote and the positions don't say: it is shown to the user, who knows what was meant.

import type { Lang } from "../base/i18n.ts";
import type { Contact } from "./contact.ts";
import {
  carries,
  isContextOf,
  isFamily,
  isMaking,
  isVerb,
  type LibraryService,
  namesService,
} from "./library/index.ts";
import { isThing } from "./parts.ts";
import {
  ANYHOW,
  hasVerb,
  isColour,
  isOrder,
  namesPlace,
  naming,
  SURFACE,
  serviceIn,
} from "./roles.ts";
import { norm, stems, unbound, words } from "./text.ts";
import { OFFICE } from "./works.ts";

// ---- Within a work ----

/** Behind them stands where, of what or for whom it is done. */
const LINKS = new Set(
  stems(`
    in, im, ins, am, an, auf, aus, bei, beim, bis, fur, nach, vor, von, vom, zu, zum, zur, zwischen, uber, unter, hinter,
    neben, gegen, statt, de, d, du, des, en, a, au, aux, pour, par, dans, devant, avant, apres, entre, sous, sur, contre,
    chez, ne, te, e, i, per, nga, para, pas, prej, tek`),
);
const ARTICLES = new Set(
  stems(`
    der, die, das, den, dem, ein, eine, einen, einem, einer, unser, unsere, unserem, unserer, mein, meine, la, le, les, l,
    un, une, notre, nos, mon, ma, mes`),
);

/** "Deux fois par an", "krejt muret" */
const AMOUNT =
  /^(?:fois|jahr|saison|monat|quartal|couche|semain|compri|inclu|compl|komplet|partout|final|krejt|gjith)/;

/** "7 radiateurs à purger", "décollage moquette" */
const ACT = /^\p{L}{3,}(?:er|ir|dre|ttre|age)$/u;

/** By so many letters a word is known in another form. */
const STEM = 5;

/**
 * Whether a service leaves out what the customer wrote: another verb, a second thing, or what nobody knows. Places,
 * materials and qualities are no other work.
 */
export function leavesOut(
  text: string,
  service: LibraryService | null,
  name: string,
  lang: Lang | null,
): boolean {
  const own = norm(name).replaceAll("schnitt", "schneid");
  const telling = new Set(naming(text));
  const said = unbound(text).match(/[\p{L}\d]+/gu) ?? [];
  const isUsed = (word: string) =>
    (service !== null && (carries(word, service) || isContextOf(word, service))) ||
    (word.length > 2 && own.includes(word.replace(/^ge/, "").slice(0, STEM)));
  const isUsual = (word: string) =>
    isUsed(word) ||
    isColour(word) ||
    namesPlace(word) ||
    ANYHOW.has(word) ||
    [SURFACE, AMOUNT].some((usual) => usual.test(word));
  const isItsThing = (word: string) => isUsed(word) && !isVerb(word) && !SURFACE.test(word);

  return said.some((written, at) => {
    const word = norm(written);
    if (!telling.has(word) || isUsual(word)) return false;
    // Every thing is mounted, laid or made anew.
    if (isVerb(word)) return !isMaking(word) && !/^(?:refai|crea)/.test(word);
    const [first = "", before = ""] = [norm(said[at - 2]), norm(said[at - 1])];
    if (LINKS.has(before) || (ARTICLES.has(before) && LINKS.has(first))) {
      return before === "a" && lang !== "de" && ACT.test(word);
    }
    if (namesService(word)) return !isFamily(serviceIn(word), service);
    if (lang === "de") {
      if (!/^\p{Lu}/u.test(written)) return false;
    } else if (ACT.test(word) && (!before || isVerb(before))) return true;
    // "L'ancien carrelage", "parquet massif"
    return !isItsThing(before) && !isItsThing(norm(said[at + 1]));
  });
}

// ---- Beside the works ----

/** Who writes, what is there already, and what it costs */
const NO_WISH =
  /(?<!\p{L})(?:herr|frau|madame|monsieur|familie|firma|sci|weg|verein|\p{L}*verein|haben wir|wann|quand|kur|bleib\p{L}*|d[ée]j[àa]|schon|bereits|preis|kost\p{L}*|prix|co[uû]t\p{L}*|kushton)(?!\p{L})/iu;

/** Whether a sentence that became no position names a thing that none of them has. */
export function isLeft(text: string, used: ReadonlySet<string>, sender: Contact): boolean {
  const said = words(text);
  if (said.length < 2 || NO_WISH.test(text)) return false;
  const names = new Set(words(Object.values(sender).join(" ")));
  const isOther = (word: string) => isThing(word) && !used.has(word) && !names.has(word);
  return (
    said.some(isOther) ||
    (isOrder(text) && said.some(isVerb)) ||
    (WISH.test(text) && hasVerb(text) && !OFFICE.test(text) && naming(text).length > 1)
  );
}

/** "Die Eibe muss um die Hälfte gekürzt werden" */
const WISH =
  /(?<!\p{L})(?:muss|müss\p{L}*|soll\p{L}*|bitte|könn\p{L}*|faut|faudrait|pouvez|duhet|duhen)(?!\p{L})/iu;
