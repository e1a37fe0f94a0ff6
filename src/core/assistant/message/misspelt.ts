// Typing errors in the words that tell the work: "Fenster renigen", "15 Qudaratmeter Wandflisen". Names and all that isn't sure stay as they are.

import type { CatalogItem } from "../../sales/service.ts";
import { library } from "../library/index.ts";
import { langOf } from "../words/language.ts";
import { remembered } from "../words/remembered.ts";
import { norm } from "../words/text.ts";
import { isThing } from "./roles.ts";

/** What is done, and how it is measured */
const TOLD = `
  streichen gestrichen verlegen entfernen entfernt montieren montiert erneuern erneuert reinigen gereinigt schneiden geschnitten
  pflastern gepflastert betonieren betoniert spachteln gespachtelt tapezieren tapeziert abdichten abgedichtet abbauen abgebaut
  abreißen abgerissen abreissen abschlagen abgeschlagen rausreißen rausreissen vertikutieren vertikutiert pflanzen gepflanzt liefern geliefert
  lackieren lackiert schleifen abschleifen geschliffen austauschen ausgetauscht einbauen eingebaut ersetzen reparieren repariert
  verputzen verputzt dämmen gedämmt isolieren desinfizieren entsorgen entsorgt versiegeln fliesen verfugen aufstellen abhängen
  ungefähr geschätzt insgesamt zwanzig dreißig vierzig fünfzig sechzig siebzig achtzig neunzig quadratmeter kubikmeter laufende wohnung grundreinigung fassade innenwand trennwand wandfliesen bodenfliesen sockelleisten
  trittschalldämmung steckdosen heizkörper dachrinne terrassenplatten können könnten könntet möchten bräuchten`;

/** The same in Albanian, whose words have many ends */
const TOLD_ALBANIAN = [
  "pastr shtr mont beton izol glet suvat ndërr ndërt gërm dezinfekt rregull: u imi imin im uar oni ohet ohen",
  "vendos krasit kosit: ja jen je ni et en ur",
  "heq lyer prer mbjell: ja jen",
  "dritar tapet pllak listel bordur tualet fasad tarrac dyshem: e en ën et at ave eve es ës a",
  "laminat parket trungj radiator themel parking tavan gardh grafit tepih tapison: i in it et eve at ave ët ëve ën un ut",
  "katror kuadrat: e ë",
].flatMap((line) => {
  const [stems = "", ends = ""] = line.split(": ");
  return stems.split(" ").flatMap((stem) => [stem, ...ends.split(" ").map((end) => stem + end)]);
});

interface Known {
  words: ReadonlySet<string>;
  byFirst: ReadonlyMap<string, readonly string[]>;
}
function knownOf(all: readonly string[]): Known {
  const words = new Set(all);
  const byFirst = new Map<string, string[]>();
  for (const word of words) {
    const alike = byFirst.get(word.charAt(0));
    if (alike) alike.push(word);
    else byFirst.set(word.charAt(0), [word]);
  }
  return { words, byFirst };
}

const albanian = knownOf(
  TOLD_ALBANIAN.filter((word) => word.length > 5).flatMap((word) => [
    word,
    word.replace(/ë/g, "e"),
  ]),
);

/** Shorter names of services with one letter less are other words: "Leisten" and "Listen". */
const wordsIn = (text: string) => text.toLowerCase().match(/\p{L}{9,}/gu) ?? [];
const usual = [...TOLD.trim().split(/\s+/), ...library().flatMap(({ de }) => wordsIn(de))];
const german = remembered((names) => knownOf([...usual, ...wordsIn(names)]));

/** Two letters changed places, one is missing, or one was typed twice. */
function isTwisted(said: string, meant: string): boolean {
  let at = 0;
  while (at < said.length && said[at] === meant[at]) at++;
  if (at === 0 || at >= meant.length - 1) return false;
  const isSwapped = said[at] === meant[at + 1] && said[at + 1] === meant[at];
  if (isSwapped) return said.slice(at + 2) === meant.slice(at + 2);
  if (said.length < meant.length) return said.slice(at) === meant.slice(at + 1);
  return said[at] === said[at - 1] && said.slice(at + 1) === meant.slice(at);
}

/** "Tueren", "Flaeche", but not "neue", "Mauer", "aktuell", "soeben" */
const UMLAUT = /(?<![aeioqu])(?:ue(?!ll)|oe(?!ben))|(?<!o)ae(?!ls?(?!\p{L})|ri?[ou]|rif)/giu;
const SIGNS = new Map([
  ["a", "ä"],
  ["o", "ö"],
  ["u", "ü"],
]);
const ON_OTHER_KEYS =
  /(?<!\p{L})(?:fuer|ueber|moecht|muess|koenn|wuerd|waere|haett|braeucht|gruess|stueck|fuenf|ungefaehr|geschaetzt|zurueck|flaeche|waende|tuer|baeum)/iu;
/** Whose keys have no umlauts writes "ae". Names stay as they are. */
const withUmlauts = (letter: string) =>
  /[äöü]/u.test(letter.replace(/\p{Lu}\p{L}+/gu, "")) || !ON_OTHER_KEYS.test(letter)
    ? letter
    : letter.replace(
        /(?<![\p{L}@.-]|(?:Herrn?|Frau|Familie) )\p{L}+(?![\p{L}@]|\.\p{L})/gu,
        (word) =>
          word.replace(UMLAUT, (said) => {
            const sign = SIGNS.get(said.charAt(0).toLowerCase()) ?? said;
            return said.charAt(0) === said.charAt(0).toLowerCase() ? sign : sign.toUpperCase();
          }),
      );

/** "20m2Laminat", "3Fenster", but not "2fach" */
const JOINED = /(?<=\d ?(?:m[²2³3]|qm))(?=\p{Lu}?\p{Ll}{2})/gu;
const COUNTED = /(?<![\p{L}\d'’@/_-]|\d[.,])(\d{1,3})(\p{L}{4,})(?![\p{L}\d@])/gu;
const apart = (letter: string) =>
  letter
    .replace(JOINED, " ")
    .replace(COUNTED, (said, count, word) => (isThing(norm(word)) ? `${count} ${word}` : said));

export function spelled(written: string, catalog: readonly CatalogItem[]): string {
  const letter = withUmlauts(apart(written));
  const lang = langOf(letter);
  if (lang === "fr" || lang === null) return letter;
  const known = lang === "sq" ? albanian : german(catalog.map(({ name }) => name).join("\n"));
  return letter.replace(/(?<![\p{L}@.])\p{L}{6,}(?![\p{L}@]|\.\p{L})/gu, (word) => {
    const said = word.toLowerCase();
    if (known.words.has(said) || RIGHT.has(said) || said.startsWith("ndrr")) return word;
    const meant = known.byFirst
      .get(said.charAt(0))
      ?.find((one) => Math.abs(one.length - said.length) < 2 && isTwisted(said, one));
    return meant ? word.charAt(0) + meant.slice(1) : word;
  });
}
/** Words of their own, one letter from another one: "geeinigt", "nderuar", and "Bodeplatte" for Swiss tiles, and what Albanians write as Germans do */
const RIGHT = new Set(
  `scheiden strichen fliessen fließen geeinigt liefen schliefen abrissen brächten schneien versiegen monieren moniert panieren
  bodeplatte bodeplatten parkett kosten kostet fassade fassaden graffiti montur paketen
  nderuar nderuara shtuar shtohen shtohet shtoni shtimi shtimin`.split(/\s+/),
);
