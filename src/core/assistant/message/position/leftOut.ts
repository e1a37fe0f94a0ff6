// Whether a service leaves out what the customer wrote.

import type { Lang } from "../../../base/i18n.ts";
import {
  isAbout,
  isCleaning,
  isFamily,
  isMaking,
  isPainting,
  isRemoving,
  isVerb,
  type LibraryService,
  namesService,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { says } from "../../words/lexicon.ts";
import { norm, unbound, words } from "../../words/text.ts";
import { isColour, namesPlace, namesSurface, naming, plainRooms, serviceIn } from "../roles.ts";
import { isSameAct } from "./acts.ts";
import { partsOf } from "./parts.ts";

/** Behind them stands where, of what or for whom it is done. */
const isLink = (word: string) => says("where", word) || says("link", word);

/** "7 radiateurs à purger", "décollage moquette" */
const ACT = /^\p{L}{3,}(?:er|ir|dre|ttre|age)$/u;

/** "Remplacer le parquet par du carrelage" */
const SWAPPED = /^(?:par|gegen|durch)$/;
/** Behind them stands of what kind a thing is: "prise pour voiture", "pllaka e betonit". */
const OF_WHAT = /^(?:de|du|des|d|pour|fur|e|i|te|per)$/;
/** Other Albanian words behind them are qualities: "pllaka të vjetra". */
const GENITIVE = /(?:it|ut|es|ve)$/;
export const isRoom = (word: string) => namesPlace(word) || says("wet", word);

/** Whether it makes another thing of the one before. A room doesn't, nor what a part belongs to: "robinet de la baignoire". */
function isKind(written: string, lang: Lang | null): boolean {
  const word = norm(written);
  if (lang === "sq" && !GENITIVE.test(word)) return false;
  // In German the others are no nouns, elsewhere they are names of brands and towns.
  if (/^\p{Lu}/u.test(written) !== (lang === "de")) return false;
  if (isLink(word) || isRoom(word) || EXPLAINING.some((list) => says(list, word))) return false;
  return !COUNTED.test(serviceIn(word)?.unit ?? "");
}
const EXPLAINING = ["around", "dimension", "time", "old", "new", "people"] as const;
const COUNTED = /^(?:Stk|Baum)$/;

const OF = /^(?:de|du|des|d|von|vom)$/;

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
  const own = words(norm(name).replaceAll("schnitt", "schneid")).filter((it) => it.length > 3);
  // "Grundieren" is known by "Grundierung", but "Deckenauslässe" not by "Decke".
  const isForm = (word: string) => (known: string) =>
    known.includes(word.replace(/^(?:ab|aus)?ge|^ab/, "").slice(0, STEM)) &&
    word.length < known.length + STEM;
  const telling = new Set(naming(plainRooms(text)));
  const understood = new Set(words(meant(text)));
  const said = unbound(text).match(/[\p{L}\d]+/gu) ?? [];
  const isUsed = (word: string) =>
    isAbout(word, service) ||
    (word.length > 2 && own.some(isForm(word))) ||
    // "Couper la haie" is "Taille de haie".
    own.flatMap(partsOf).some((name) => isSameAct(word, name));
  const isUsual = (word: string) =>
    isUsed(word) ||
    isColour(word) ||
    /farben?$|^(?:dispersion|kosten$|l?lac?k$|laque$|vernis$)/.test(word) ||
    namesPlace(word) ||
    // "12 lauriers": what is planted, whatever its name
    (service?.de === "Pflanzarbeiten" && !isVerb(word) && (!namesService(word) || isHedge(word))) ||
    (GROUND.test(word) && OUTDOORS.test(service?.de ?? "")) ||
    says("anyhow", word) ||
    namesSurface(word) ||
    (isPainting(service) && PARTITION.test(word)) ||
    says("extent", word) ||
    says("also", word) ||
    says("all", word) ||
    (says("taken", word) && /^Entsorg/.test(service?.de ?? "")) ||
    says("dimension", word) ||
    says("fault", word);
  const isItsThing = (word: string) => isUsed(word) && !isVerb(word) && !namesSurface(word);

  return said.some((written, at) => {
    const word = norm(written);
    // "BA13" tells of what kind it is, and "sauge" which green: "vert sauge".
    const isShade = lang === "fr" && isColour(norm(said[at - 1]));
    if (!telling.has(word) || isUsual(word) || isShade || /\d/.test(word)) return false;
    // Every thing is mounted, laid or made anew.
    if (isVerb(word)) {
      // "Nettoyage" for a "Treppenhausreinigung"
      if (isCleaning(word) && isCleaning(name)) return false;
      const isRenewed = /^(?:Stk|lfm)$/.test(service?.unit ?? "") && word.startsWith("erneuer");
      return !isMaking(word) && !isRenewed && !/^(?:refai|crea|liefer|livr|shto)/.test(word);
    }
    const [first = "", before = ""] = [norm(said[at - 2]), norm(said[at - 1])];
    // "Peinture des boiseries", "peinture extérieure des volets"
    const isDone = isVerb(first) || (lang === "fr" && isVerb(norm(said[at - 3])));
    const isObject = (OF.test(before) && isDone) || [before, first].some((it) => SWAPPED.test(it));
    const link = isLink(before) ? before : says("article", before) && isLink(first) ? first : "";
    if (!isObject && link) {
      if (before === "a" && lang !== "de" && ACT.test(word)) return true;
      const owner = norm(said[at - (link === before ? 2 : 3)]);
      // "Remplacement de la cuvette des WC"
      const isPart = isLink(norm(said[at + 1])) && isItsThing(norm(said[at + 2]));
      // "Le long du trottoir", "prerja e gardhit të gjelbër"
      const isTold = isRoom(owner) || says("around", owner) || !understood.has(word);
      return OF_WHAT.test(link) && !isTold && !isPart && isKind(written, lang);
    }
    // "Abbruch Trennwand Gipskarton"
    if (service !== null && isRemoving(service) && BOARD.test(word)) return false;
    // "Parquet chêne", "Parkett Eiche"
    if (WOOD.test(word) && MADE_OF_WOOD.test(before)) return false;
    if (word.startsWith("massi") && WOOD.test(before)) return false;
    if (namesService(word)) return !isFamily(serviceIn(word), service);
    if (lang === "de") {
      if (!/^\p{Lu}/u.test(written)) return false;
    } else if (lang !== null && at > 0 && /^\p{Lu}/u.test(written)) {
      // "De la marque Acova"
      return false;
    } else if (ACT.test(word) && (!before || isVerb(before))) return true;
    // "12 Steckdosen, Wallbox"
    const isOneMore = service?.unit === "Stk" && text.includes(`, ${written}`);
    if (isOneMore && !EXPLAINING.some((list) => says(list, word))) return true;
    // "L'ancien carrelage", "parquet massif". In Albanian it stands behind: "xhyrs dyert" is a verb.
    return !isItsThing(before) && ((lang === "sq" && at === 0) || !isItsThing(norm(said[at + 1])));
  });
}

/** It is painted like the other walls. */
const PARTITION = /^(?:cloison|trennw|zwischenw|ndares)/;

const isHedge = (word: string) => serviceIn(word)?.de === "Heckenschnitt";

/** "Désherber l'allée", "terrasse en pavés": where it is done */
const GROUND =
  /^(?:allee|cour|chemin|terrass|einfahrt|auffahrt|vorplatz|weg|hof|rrug|oborr|tarrac)/;
const OUTDOORS = /^(?:Unkraut|Laub|Pflaster|Winterdienst|Hochdruck)/;
const WOOD =
  /^(?:chene|hetre|noyer|frene|erable|pin|sapin|eiche|buche|nussbaum|esche|ahorn|larche|fichte)$/;
const MADE_OF_WOOD = /^(?:parquet|park?ett?i?n?|dielen|lames?|portes?|escalier|treppe|turen?)$/;
const BOARD = /^(?:ri)?gips|^placo|^knauf/;
