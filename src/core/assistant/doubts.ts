// What a customer wrote and the positions don't say: it is shown to the user, who knows what was meant.

import type { Lang } from "../base/i18n.ts";
import type { CatalogItem } from "../sales/service.ts";
import type { Contact } from "./contact.ts";
import {
  carries,
  isContextOf,
  isFamily,
  isMaking,
  isVerb,
  type LibraryService,
  meant,
  namesService,
} from "./library/index.ts";
import { isThing } from "./parts.ts";
import { FACADE, isRepair, isUnmeasured, OUTSIDE } from "./pick.ts";
import {
  ANYHOW,
  hasVerb,
  isColour,
  isOrder,
  isPlace,
  isUnknownVerb,
  namesPlace,
  naming,
  SURFACE,
  serviceIn,
} from "./roles.ts";
import { norm, stems, unbound, words } from "./text.ts";
import { ALSO, OFFICE } from "./works.ts";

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

/** "Remplacer le parquet par du carrelage" */
const SWAPPED = /^(?:par|gegen|durch)$/;
const OF = /^(?:de|du|des|d|von|vom)$/;

/** By so many letters a word is known in another form. */
const STEM = 5;

/** Whether another service may be meant than the one that was found. */
export function isDoubtful(
  text: string,
  c: CatalogItem | null,
  service: LibraryService | null,
  lang: Lang | null,
): boolean {
  const name = c?.name ?? service?.de ?? "";
  return (
    name !== "" &&
    (leavesOut(text, service, name, lang) ||
      isElsewhere(text, name) ||
      (isRepair(meant(text)) && !REPAIRS.test(name)) ||
      (c !== null && isUnmeasured(c, text)) ||
      // "Gipskartonplatten erneuern" buys no boards.
      (c?.type === "material" && (c.unit === "m²" || hasVerb(text)) && !BOUGHT.test(text)))
  );
}

/** Their work is the same for what is broken. */
const REPAIRS = /reparier|sanier|erneuer|reinig|dacharbeit|behandel|arbeitsstunde/i;
const BOUGHT = /liefer|bring|livr|fourni|remettre|sjell|pru/i;

/** "Le plafond en placo" is no wall, and "Dämmung" not always that of a façade. */
function isElsewhere(text: string, name: string): boolean {
  if (FACADE.test(name) && !OUTSIDE.test(text) && !/stirop/i.test(text)) return true;
  const said = SIDES.filter((side) => words(text).some((word) => side.test(word)));
  const own = SIDES.filter((side) => words(name).some((word) => side.test(word)));
  return said.length > 0 && own.length > 0 && !said.some((side) => own.includes(side));
}
const SIDES = [
  /wand|^wande$|^murs?$|^mur(?:e|et|it|in|i)$|^cloison/,
  /^(?:zimmer)?decken?$|^plafonds?$|^tavan|^plafon/,
  /boden$|^sols?$|^dysheme/,
];

/**
 * Whether a service leaves out what the customer wrote: another verb, a second thing, or what nobody knows. Places,
 * materials and qualities are no other work.
 */
function leavesOut(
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
    if (isVerb(word)) return !isMaking(word) && !/^(?:refai|crea|liefer|livr)/.test(word);
    const [first = "", before = ""] = [norm(said[at - 2]), norm(said[at - 1])];
    // "Peinture des boiseries"
    const isObject =
      (OF.test(before) && isVerb(first)) || [before, first].some((it) => SWAPPED.test(it));
    if (!isObject && (LINKS.has(before) || (ARTICLES.has(before) && LINKS.has(first)))) {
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
  /(?<!\p{L})(?:herr|frau|madame|monsieur|familie|firma|sci|syndic|copropriété|weg|verein|\p{L}*verein|haben wir|wann|quand|kur|bleib\p{L}*|d[ée]j[àa]|schon|bereits|kalkul\p{L}*|anbieten|preis|kost\p{L}*|prix|co[uû]t\p{L}*|kushton)(?!\p{L})/iu;

/** Whether a sentence that became no position names a thing that none of them has. */
export function isLeft(text: string, used: ReadonlySet<string>, sender: Contact): boolean {
  const said = words(text);
  if (said.length < 2 || NO_WISH.test(text)) return false;
  const names = new Set(words(Object.values(sender).join(" ")));
  const isOther = (word: string) => isThing(word) && !used.has(word) && !names.has(word);
  const isTold = naming(text).some((word) => !isVerb(word) && !namesPlace(word));
  return (
    said.some(isOther) ||
    (ALSO.test(text) && isPlace(text)) ||
    isUnknownVerb(text) ||
    SHORT.test(text) ||
    (isOrder(text) && said.some(isVerb)) ||
    (isTold && (WISH.test(text) || TO_DO.test(text)) && hasVerb(text) && !OFFICE.test(text))
  );
}

/** "Stahlträger einsetzen", but not "wir haben das Haus übernommen" */
const TO_DO =
  /^(?!.*(?<!\p{L})(?:hat|habe|haben|wird|wurden?|ist|sind|waren?)(?!\p{L})).*\s\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u;

/** "Neu säen", "Türschwelle neu" */
const SHORT = /^\s*(?:neu \p{Ll}+en|\p{Lu}[\p{L}-]+ (?:neu|zu|weg))[\s.]*$/u;

/** "Die Eibe muss um die Hälfte gekürzt werden" */
const WISH =
  /(?<!\p{L})(?:woll\p{L}*|möcht\p{L}*|muss|müss\p{L}*|soll\p{L}*|bitte|könn\p{L}*|faut|faudrait|pouvez|duhet|duhen)(?!\p{L})/iu;
