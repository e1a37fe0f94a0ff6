// Quantities as customers write them.

import type { Unit } from "../../data/tables.ts";
import { isPainting, isVerb } from "../library/index.ts";
import { content } from "./content.ts";
import { form, patternOfAny, says, TALK } from "./lexicon.ts";
import { isInIt, isOfIt, isOfKind, isOfOne } from "./partsOfIt.ts";
import { quickly } from "./quick.ts";
import { remembered } from "./remembered.ts";
import { servicesIn } from "./services.ts";
import { folded, stems, words } from "./text.ts";
import { COUNTED_FORMS, UNIT_FORMS } from "./units.ts";

// ---- Units ----

/** Two of a thing are counted as one, though not charged as one. */
const PAIRS = stems("paar, paare, paire, paires, pale");
/** "20 pa suva" has no plaster, it is no lump sum. */
const NO_FORMS = new Set(["pa"]);

const unitsByForm = new Map<string, Unit>();
for (const [unit, forms] of [...UNIT_FORMS, ...COUNTED_FORMS, ["Stk", PAIRS] as const]) {
  for (const form of forms) {
    if (!NO_FORMS.has(form) && !unitsByForm.has(form)) unitsByForm.set(form, unit);
  }
}

/** Of the text behind a number, without accents */
export const unitNamed = (form: string | undefined) =>
  form === undefined ? undefined : unitsByForm.get(form.replace(/\s+/g, " ").replace(/\.$/, ""));

const escaped = (form: string) => form.replace(/[\^.]/g, "\\$&").replaceAll(" ", "\\s+");
/** The longest first: "metra katror" is no running metre. */
const FORMS = [...unitsByForm.keys()].sort((a, b) => b.length - a.length).map(escaped);
export const UNIT = quickly(`(?:${FORMS.join("|")})(?![\\p{L}\\d²³^])(?:\\.(?!\\d))?`);

// ---- Numbers ----

/** Thousands in groups, then decimals: "1'234.50". "0.125" has no groups. */
export const WHOLE = String.raw`(?:[1-9]\d{0,2}(?:(?:\.\d{3})+|(?:['’]\d{3})+|(?:[ \u00a0\u202f]\d{3})+)(?!\d)|\d+)`;
export const NUMBER = `${WHOLE}(?:[.,]\\d+)?`;
const PARTS = new RegExp(`^(${WHOLE})(?:[.,](\\d+))?$`);

/** As a voice message has them */
const WORDS: ReadonlyMap<string, number> = new Map(
  stems(`
    zwei 2, drei 3, vier 4, funf 5, fuenf 5, sechs 6, sieben 7, acht 8, neun 9, zehn 10, elf 11, zwolf 12, zwoelf 12, dreizehn 13, vierzehn 14, sechzehn 16,
    siebzehn 17, achtzehn 18, neunzehn 19,
    funfzehn 15, fuenfzehn 15, zwanzig 20, dreissig 30, dreißig 30, vierzig 40, funfzig 50, fuenfzig 50, sechzig 60, siebzig 70,
    achtzig 80, neunzig 90, hundert 100, zwoi 2, dru 3, foif 5, fuf 5, sachs 6, sibe 7, zah 10,
    zweihundert 200, deux 2, trois 3, quatre 4, cinq 5, six 6, sept 7, huit 8, dix 10, onze 11, douze 12, treize 13, quatorze 14, seize 16, septante 70, huitante 80, nonante 90,
    dizaine 10, douzaine 12, quinzaine 15, vingtaine 20, trentaine 30, quarantaine 40, cinquantaine 50, soixantaine 60,
    centaine 100, dutzend 12, quinze 15, vingt 20, trente 30, quarante 40, cinquante 50, soixante 60, quatre-vingts 80, cent 100, deux cents 200,
    trois cents 300, dy 2, tre 3, tri 3, kater 4, katra 4, pese 5, gjashte 6, shtate 7, tete 8, nente 9, dhjete 10, njezet 20,
    tridhjete 30, tridhjet 30, dyzet 40, pesedhjete 50, pesdhjet 50, gjashtedhjete 60, shtatedhjete 70, tetedhjete 80,
    nentedhjete 90, njeqind 100, dyqind 200, treqind 300, katerqind 400, peseqind 500,
    dreihundert 300, vierhundert 400, funfhundert 500`).map((pair): [string, number] => {
    const [, word = "", value] = /^(.+) (\d+)$/.exec(pair) ?? [];
    return [word, Number(value)];
  }),
);
/** "Vingt-cinq" is no number here, and neither twenty nor five. "La tête" only looks like the Albanian eight. */
const WORD = quickly(
  `(?<!(?<![\\p{L}])(?:la|une|les|de) (?=t.te))${patternOfAny([...WORDS.keys()])}(?![\\p{L}-])`,
);

export const isNumber = (word: string) => WORDS.has(word);

/** Where a number begins, for who looks ahead. */
export const COUNT = `(?:\\d|${WORD})`;

/** In a text without accents: "1'234.50", "zwolf" */
export const NUMBER_OR_WORD = `(?:${NUMBER}|${WORD})`;

/** "1'234.50", "zwölf" */
export function numberOf(number: string): number {
  const [, whole = "", decimals = ""] = PARTS.exec(number) ?? [];
  return WORDS.get(number) ?? Number(`${whole.replace(/\D/g, "")}.${decimals}0`);
}

const rounded = (value: number) => Math.round(value * 10_000) / 10_000;

// ---- Figures ----

/** A number in a text and what it counts. */
export interface Figure {
  /**
   * "20 m²", "20 bis 25 m²", "4 x 5 m" (20 m², if the work is paid by area), "3 Fenster", "pauschal"; the first kinds
   * tell more than the last ones.
   */
  kind: "measure" | "range" | "product" | "count" | "lump";
  qty: number;
  unit: Unit | null;
  from: number;
  to: number;
}

/** In the order of the text, the telling kinds first. */
export const figuresIn = remembered((text): readonly Figure[] => {
  const open = { text: folded(text) };
  take(open, DECADE, () => null);
  const sizes = take(open, SIZE, sizeOf);
  return [
    ...take(open, ROOMS, ([, rooms = "", each = ""]) => area(rooms, each)),
    ...take(open, SURFACES, ({ 0: all, 1: walls = "", 2: size = "", 3: each = "", index }) => ({
      kind: "measure",
      qty: rounded(numberOf(walls) * numberOf(each)),
      unit: "m²",
      from: index + all.length - size.length,
    })),
    ...take(open, DAYS, ([, days = "", hours = ""]) => ({
      kind: "measure",
      qty: rounded(numberOf(days) * numberOf(hours)),
      unit: "Std",
    })),
    ...take(open, MINUTES, minutesOf),
    ...take(open, MEASURE, measureOf),
    ...sizes,
    ...take(open, COUNTED, countOf),
    ...take(open, LISTED, listedOf),
    ...take(open, LUMP, () => ({ kind: "lump", qty: 1, unit: "pauschal" })),
  ];
});

/** "Les prises datent des années 70" */
const DECADE = /(?:annees|viteve|vitet) \d0(?=\s*(?:[,.;!?)]|$))|(?<!\d)\d0er(?!\p{L})/gu;

type Found = (Pick<Figure, "kind" | "qty" | "unit"> & Partial<Figure>) | null;

/** What stands further away from a figure says nothing of it. */
const NEAR = 200;
const upTo = (text: string, at: number) => text.slice(Math.max(0, at - NEAR), at);

/** What was found is not read again; the places of the rest stay. */
function take(
  open: { text: string },
  form: RegExp,
  read: (match: RegExpExecArray, before: string, behind: string) => Found,
): Figure[] {
  return [...open.text.matchAll(form)].flatMap((match) => {
    const from = match.index;
    const to = from + match[0].length;
    const found = read(match, upTo(open.text, from), open.text.slice(to, to + NEAR));
    open.text = open.text.slice(0, from) + "#".repeat(to - from) + open.text.slice(to);
    return found ? [{ from, to, ...found }] : [];
  });
}

const START = "(?<![\\p{L}\\d.,'’/])";
const ABOUT = `(?:${form("about")}\\s*)?`;
const SQUARE = "(?:m2|m²|qm|quadratmetern?|metres? carres?|metra katrore?)(?!\\p{L})";

const area = (times: string, each: string): Found => ({
  kind: "measure",
  qty: rounded(numberOf(times) * numberOf(each)),
  unit: "m²",
});

const EACH = "(?:chacune?|chaque|la piece|jeweils|secila)(?!\\p{L})";
/** "3 Zimmer à 15 m²", "4 chambres de 12 m² chacune", but not "un 3 pièces de 70 m²" */
const ROOMS = new RegExp(
  `${START}(?<!(?<!\\p{L})un )(\\d{1,2}|${WORD})\\s+(?:${form("rooms")}|wohnung|buro|etages|niveaux|wande|balkone|terrassen|murs|balcons|terrasses|mure|ballkone)(?:\\s+de\\s+\\p{L}+)?\\s+(?:(?:zu|mit|me)\\s+)?(?:${form("each")}|de)\\s+(?:de\\s+)?(${NUMBER})\\s*${SQUARE}(?:\\s+${EACH})?`,
  "gu",
);

/** "2 Wände je 12 m²": that they are walls stays in the words. */
const SURFACES = new RegExp(
  `${START}(\\d{1,2}|${WORD})\\s+(?:wanden?|decken|murs|plafonds|mure|tavane)(\\s+(?:(?:zu|mit|me)\\s+)?(?:${form("each")}|de|zu)\\s+(?:de\\s+)?(${NUMBER})\\s*${SQUARE})`,
  "gu",
);

/** "3 Tage à 8 Std.", "4 Einsätze à 3 Std." */
const DAYS = new RegExp(
  `${START}(${NUMBER}|${WORD})\\s+(?:tagen?|einsatzen?|jours|interventions|passages|dite)\\s+(?:(?:zu|mit|me)\\s+)?(?:(?:${form("each")}|de|zu)\\s+)(?:de\\s+)?(${NUMBER})\\s*(?:std|stunden?|h|heures?|ore)(?!\\p{L})\\.?`,
  "gu",
);

/** "45 min", "1 Std. 30 Minuten" */
const MINUTES = new RegExp(
  `${START}(?:(\\d{1,2})\\s*(?:std|stunden?|h|heures?|ore)(?!\\p{L})\\.?\\s*(?:(?:und|et|e|dhe)\\s+)?)?(\\d{1,3})\\s*min(?:uten?|utes?|uta)?(?!\\p{L})\\.?`,
  "gu",
);
/** "20 Minuten entfernt" is a way, "10 minutes de retard" nothing that is sold. */
const WORKED =
  /^\s*(?:$|[,;.)+]|(?:regie)?arbeit|gearbeitet|(?:de )?(?:travail|main d['’]oeuvre|regie)|travaille|pun[ae]|(?:a|zu|je|nga|me) \d)/u;

function minutesOf(
  [, hours = "0", minutes = ""]: RegExpExecArray,
  before: string,
  behind: string,
): Found {
  if (TIME_BEFORE.test(before) || !WORKED.test(behind)) return null;
  const qty = Math.round(100 * (Number(hours) + Number(minutes) / 60)) / 100;
  return { kind: "measure", qty, unit: "Std" };
}

/** "4 x 5", "drei mal vier", "6 mètres sur 4", "3 me 2.7 metra" */
const BY =
  "(?:(?:m|cm|mm)?\\s*[x×*]|\\s*mal|\\s(?:me|sur|par)(?=\\s\\d[\\d.,]*\\s?m(?:etra|etres?)?(?![\\p{L}\\d²]))|(m|metres?|meter|metra)\\s+(?:sur|par|mal|auf|me))\\s*";
const AMOUNT = `${NUMBER}\\s*€`;

/** "8 m me dy anë": how many sides, doors or coats it has */
const SIDES =
  "(?:seiten?|turen?|tore?|schichten|cotes|faces|portes?|couches|anet?|ane|dyer|dere|duar|shtresa)(?!\\p{L})";
/** "4 x 5 m", "120x140 cm", "10 x 2 x 0,8 m", "2 x 15 m²", but not "3 x 450.-" */
const SIZE = new RegExp(
  `${START}(${NUMBER}|${WORD})\\s*${BY}(?!${AMOUNT})(${NUMBER}|${WORD})(?!\\s+${SIDES})(?:\\s*(?:m|cm|mm)?\\s*[x×*]\\s*(${NUMBER}))?(?:\\s*(${SQUARE}|(?:m|meter|metra|metres?|cm|mm)(?![\\p{L}\\d²³^])))?`,
  "gu",
);
const PAINTED = /(?:streichen|anstrich|lackieren|spachteln|grundieren)\s*$/;

function sizeOf(match: RegExpExecArray, before: string, behind: string): Found {
  const [all, a = "", long = "", b = "", c, unit = long] = match;
  if (new RegExp(`^${SQUARE}$`, "u").test(unit)) {
    // "Wände streichen 2x 180 m²" are two coats. "2 mal 180 m²" may also be two walls, or two lawns that are mown.
    const isPainted = PAINTED.test(before);
    const service = servicesIn(before)[0]?.e;
    const isRepeated = isPainting(service) || /reinigung|mähen/i.test(service?.de ?? "");
    const kind = isPainted && !all.includes("mal") ? "measure" : "range";
    const from = match.index + all.indexOf(b, a.length);
    return isPainted || isRepeated || COATS.test(behind)
      ? { kind, qty: numberOf(b), unit: "m²", from }
      : area(a, b);
  }
  if (!unit.startsWith("m") || unit === "mm") return null;
  const qty = Math.round(numberOf(a) * numberOf(b) * numberOf(c ?? "1") * 100) / 100;
  return { kind: "product", qty, unit: c === undefined ? "m²" : "m³" };
}

// ---- "20 m²" ----

const OR = "(?:-|–|bis|a|ou|oder|ose|apo|deri(?: ne)?)";
/** "20 bis 25 m²", "20 m² oder 25 m²" */
const RANGE = `(?:(${NUMBER})(?:\\s*${SQUARE}(?=\\s*${OR}\\s*${NUMBER}\\s*${SQUARE}))?\\s*${OR}\\s*)?`;
const MEASURE = new RegExp(
  `${START}${ABOUT}${RANGE}(${NUMBER}|${WORD})\\s*(?!x\\s*(?!${AMOUNT})\\d)(${UNIT})`,
  "gu",
);
const LENGTHS: ReadonlySet<Unit> = new Set<Unit>(["m²", "m³", "lfm", "t", "kg"]);

/** "3 Decken (je 20 m²)" */
const EACH_OF = new RegExp(
  `(?:^|\\s)(\\d{1,3}|${WORD})\\s+\\p{L}[\\p{L} -]*[\\s(]${form("each")}(?: de)?\\s*$`,
  "u",
);
/** "45 m², davon 12 m² im Flur", "30 m² statt 45 m²" */
const PART_OF = new RegExp(`${form("partOf")}\\s*$`, "u");

function measureOf(match: RegExpExecArray, before: string, behind: string): Found {
  const [, least, number = "", form = ""] = match;
  const unit = unitNamed(form) ?? null;
  // "Fin de bail, 3.5 pièces"
  const isOfFlat = unit === "Stk" && form.startsWith("pi") && !Number.isInteger(numberOf(number));
  if (isOfFlat || PART_OF.test(before) || (unit && isOther(unit, form, before, behind)))
    return null;
  const count =
    unit && LENGTHS.has(unit) ? EACH_OF.exec(upTo(match.input, match.index))?.[1] : undefined;
  // Whether four pipes of 9 m are wanted by the metre is not sure.
  const isSure = least === undefined && (count === undefined || unit === "m²");
  const qty = rounded(numberOf(count ?? "1") * numberOf(number));
  return { kind: isSure ? "measure" : "range", qty, unit };
}

/** "2 m hoch", "2 m de hauteur 18 m", but not "2 m, Höhe 3 m" */
const SIZE_BEHIND = new RegExp(
  `^\\s*(?:(?:in der |de |en |d['’]|[ei] |te )${form("dimension")}|${form("dimension")}(?!\\p{L}+:?\\s*\\d))`,
  "u",
);
const LIMIT = "(?:bis|uber|ab|unter|a|plus de|moins de|deri(?: ne)?|mbi|nen)";
/** "Über 2 m Höhe: 18 m" */
const LIMITED = new RegExp(`(?<!\\p{L})${LIMIT} @\\s*(?:de )?${form("dimension")}`, "u");
/** "Höhe 2 m", but "2 m hoch 18 m" and "bis 2 m Höhe 18 m" are as long as they say. What was read is a row of "#". */
const SIZE_BEFORE = new RegExp(
  `(?<!#\\s+(?:(?:de|en|[ei]|te)\\s+|(?=(?:hoch|breit|tief|dick|[ei]|te)(?!\\p{L})))|${LIMIT} #+\\s+)${form("dimension")}\\p{L}*\\s*(?:von|de|prej|ca\\.?|:)?\\s*$`,
  "u",
);
/** "Fliesen bis 1,20 m" */
const UP_TO = /(?:\p{L}\s+bis|jusqu['’]a|deri(?: ne)?)\s*$/u;
/** "20 plants sur 12 m" */
const SPREAD = /(?<!\d)\d{1,3} (?!c?m )\p{L}+ (?:sur|auf)\s*$/u;
/** "Auf 1,50 m schneiden", but "Rinne auf 8 m erneuern" */
const CUT_TO =
  /(?<!hangt |hangen )auf @ *(?:\p{L}+ )?(?:zuruck|schneid|kurz|stutz|runter|geschnitt|gekurz|gestutz|bring)/u;
/** "Boiler 300 l", "300 l Boiler" */
const VESSEL = new RegExp(
  `${form("vessel")}(?:.*\\sneue[nrs]? mit|\\p{L}*(?: d['’]eau(?: chaude)?)?)[\\s,:(]*(?:mit|von|zu|de|a|me|prej)?\\s*$`,
  "u",
);
/** "Un composteur de 600 litres" */
const ONE_OF = new RegExp(`(?<!\\p{L})${form("one")} \\p{L}+ (?:de|a|mit|von|me|prej) $`, "u");
const VESSEL_BEHIND = new RegExp(`^\\s*\\p{L}*${form("vessel")}`, "u");
/** "1 Container 7 m³" */
const BENNE = /(?:container|mulde|benne|kontejner)\s*(?:mit|zu|von|a|de|,|\()?\s*$/u;
/** Then a time is a date: "um 14 h", "in 3 Tagen", "ça fait 3 jours". */
const TIME_BEFORE = new RegExp(
  `(?:^|\\s|jusqu['’])(?:${form("when")}|ca fait|deja|schon)\\s*$`,
  "u",
);
/** "1x wöchentlich" */
const OFTEN = new RegExp(
  `^\\s*(?:(?:tag|wochent|monat|jahr)lich|(?:pro|im|in der|je|par|ne) ${form("time")})`,
  "u",
);
/** "2x weiss streichen" */
const COATS =
  /^\s*(?:(?:weiss|weiß|deckend|neu) )?(?:streichen|gestrichen|anstrich|lackieren|spachteln|versiegeln|olen|lasieren)/;
/** "5 Fenster (3 Stück 120x140, 2 Stück 80x100)" */
const AMONG = /(?:^|\s)\d{1,3}\s+\p{L}[^()]*\([^()]*$/u;
/** "Im Zimmer 3 die Steckdosen versetzen (4 Stück)": it tells of all of them. */
const isAlone = (before: string, behind: string) => before.endsWith("(") && behind.startsWith(")");
/** "Appartement de 4 pièces", "dans le 3 pièces" */
const FLAT =
  /(?:appart(?:ement)?|logement|maison|villa|studio|duplex|attique|loft|pavillon|chalet|cabinet)\s*(?:de\s*)?$|demenag.*$|(?<!\p{L})(?:dans|le|du|au|mon|notre|votre)\s*$/u;
/** "3 pièces à repeindre", "peinture de 3 pièces", but not "volets, 3 pièces" */
function areRooms(before: string, behind: string): boolean {
  const said = content(before.slice(before.lastIndexOf("\n") + 1));
  return (
    (said.length > 0 || TO_DO.test(behind)) && said.every((word) => isVerb(word) || TALK.has(word))
  );
}
const TO_DO = /^ a (?:re)?\p{L}+(?:er|ir|re)(?!\p{L})/u;
/** "2 Stück je 15 m²", but "12 Stück à 38.50" is a price. */
const EACH_BEHIND = new RegExp(
  `^\\s*\\(?${form("each")}\\s+(?:de\\s+)?${NUMBER}\\s*(?:[x×*]|[cm]m(?!\\p{L})|${UNIT})`,
  "u",
);

/** Whether a figure measures something else than the work: a height, a date, what a tank holds. */
function isOther(unit: Unit, form: string, before: string, behind: string): boolean {
  switch (unit) {
    case "lfm":
      return (
        [SIZE_BEFORE, UP_TO, SPREAD].some((it) => it.test(before)) ||
        SIZE_BEHIND.test(behind) ||
        [LIMITED, CUT_TO].some((it) => it.test(`${before}@${behind}`))
      );
    case "l":
      return [VESSEL, ONE_OF].some((it) => it.test(before)) || VESSEL_BEHIND.test(behind);
    case "m³":
      return BENNE.test(before);
    case "Std":
    case "Tag":
    case "Monat":
      return TIME_BEFORE.test(before);
    case "Stk":
      return (
        [OFTEN, EACH_BEHIND].some((it) => it.test(behind)) ||
        (AMONG.test(before) && !isAlone(before, behind)) ||
        (form.startsWith("pi") && (FLAT.test(before) || areRooms(before, behind))) ||
        (form === "x" && (COATS.test(behind) || PAINTED.test(before)))
      );
    default:
      return false;
  }
}

// ---- "3 Fenster", "1'200 Ziegel" ----

/** "1000 Tulpen pflanzen", but "Fenster von 1900" and "Objekt 1200" tell a year and a name. */
const FIRST = `(?<=^\\s*${ABOUT})\\d{2}00`;
const COUNTED = new RegExp(
  `(?<=^|\\s|\\()${ABOUT}(?:(\\d{1,3}|${WORD})\\s*(?:-|–|bis|a|ou|oder|deri(?: ne)?)\\s*)?(\\d{1,2}['’]\\d{3}|${FIRST}|\\d{1,3}(?:[.,]\\d+)?|${WORD})\\s+(?=\\p{L})`,
  "gu",
);
/** "4 Behandlungszimmer", "zwei andere Angebote" */
const NO_WORK = new RegExp(
  `^(?:(?:andere|weitere|autres) )?(?:${form("uncounted")}(?!-)|(?!bade)\\p{L}+zimmern?(?!\\p{L}))`,
  "u",
);
/** "Haus Nr. 12", "kati i 2", "katin e 2" */
const NAMING =
  /(?<!\p{L})(?:(?<!(?:une?|eine?|nje) )(?:angebot|offerte|variante|devis)|nr|no|n°|nummer|numero|numri|pos|am|le|stock|etage|niveau|kat\p{L}*(?: [ei])?)\.?\s*$/u;

/** "Angebot 3 Innentüren", "à l'étage 3 fenêtres": what is counted behind it makes it no name. */
const OFFERED = /(?<!\p{L})(?:angebot|offerte|devis|(?<=l['’])etage)\s*$/u;
/** "Im 1. Stock 3 Fenster", "au 2e étage 4 portes": that floor has its number already, maybe a hidden one. */
const NUMBERED =
  /(?:[\d\p{Co}]\.?|\d ?(?:er?|i?e?me)|\p{L}(?:te[nrs]?|ier|ieme)) ?(?:stock|etage|niveau)\s*$/u;

/** "Meine Mutter ist 82 die Balkontür klemmt": an age, but not in "was ich brauche ist 3 Steckdosen". */
const IS = /(?<!\p{L})(?:ist|isch|bin|wird)\s*$/u;

function countOf(match: RegExpExecArray, before: string, behind: string): Found {
  const [, least, number = ""] = match;
  // The number stays with the words: it tells more than that there is one.
  if (isOfOne(before, behind)) return { kind: "count", qty: 1, unit: null, to: match.index };
  if (isInIt(before, behind)) return { kind: "count", qty: 1, unit: null, from: 0, to: 0 };
  const qty = numberOf(number);
  if (qty > 1 && IS.test(before) && servicesIn(/^\p{L}+/u.exec(behind)?.[0] ?? "").length === 0)
    return null;
  const isSize = (!Number.isInteger(qty) && SIZE_BEHIND.test(behind)) || isOfKind(before, behind);
  const [thing = ""] = /^\p{L}+/u.exec(behind) ?? [];
  const isOffered = OFFERED.test(before) && servicesIn(thing)[0]?.e.unit === "Stk";
  // "Mehr als 2500 wollte ich nicht ausgeben"
  const isMoney =
    qty >= 1000 && servicesIn(/^\p{L}{4,}(?: \p{L}+)?/u.exec(behind)?.[0] ?? "").length === 0;
  // "02 Abbruch" is a number in a list.
  const isName =
    isMoney ||
    /^0\d/.test(number) ||
    (NAMING.test(before) && !isOffered && !NUMBERED.test(before)) ||
    PART_OF.test(before) ||
    NO_WORK.test(behind);
  return isSize || isName || isOfIt(before, behind)
    ? null
    : { kind: least ? "range" : "count", qty, unit: null };
}

/** "Steckdosen: 8", "Fenster (3)" */
const LISTED = new RegExp(
  `(?<=\\p{L}{2}\\s*:?)\\s+\\(?(?:${form("about")}\\s*)?(\\d{1,2})\\)?\\s*$`,
  "gu",
);
const listedOf = ([all, number]: RegExpExecArray, before: string): Found =>
  servicesIn(before).length > 0 &&
  !isNameOf(before, all) &&
  ![NAMING, TIME_BEFORE, AGED].some((it) => it.test(before))
    ? { kind: "count", qty: Number(number), unit: null }
    : null;

/** "Heizkörper Typ 22", "bis KW 38", "Steckdosen, Wohnung 3", but not "Steckdosen im Büro 3" or "Büro: 3" */
function isNameOf(before: string, number: string): boolean {
  const [last = "", where = ""] = words(before).toReversed();
  const isApart = number.includes("(") || /:\s*$/.test(before);
  return says("labelled", last) || (says("numbered", last) && !isApart && !says("where", where));
}

/** "Meine Mutter ist 82" */
const AGED = /(?<!\p{L})(?:ist|bin|wird|est)\s*$/u;

const LUMP = /(?<!\p{L})(?:pauschal|psch|forfait)(?!\p{L})\.?/gu;

// ---- Without them ----

const LEADING =
  /(?<!\p{L})(?:für|von|mit|auf|à|zu|de|d['’](?:environ)?|sur|soit|pour|prej|rreth|(?:da|das|es) sind(?: es)?(?: (?:nach|seit|von|vom|durch) (?:de[mnr] )?\p{L}+)?(?: so)?|il y (?:en )?a|j['’]en ai|on en a|habe?|ce sont|ça fait)\s*$/iu;

/** "30 m lang und 1,5 m hoch" */
const LONG =
  /^\s*(?:lang|de long(?:ueur)?|(?:t?e|i) gjat[eë]?)(?!\p{L})(\s*(?:,|und|et|dhe)(?=\s+\d))?/iu;

const PAIR = /pa(?:ar|are|ires?|l[eë])$/iu;

/** The text without it. The size stays: it tells where the quantity comes from. */
export function without(text: string, figure: Figure | undefined): string {
  if (!figure || figure.kind === "product") return text;
  const behind = text.slice(figure.to).replace(LONG, (_, more) => (more ? "," : ""));
  // Two shutters are a pair: who reads the quantity has to know what was counted.
  const [pair = ""] = PAIR.exec(text.slice(figure.from, figure.to)) ?? [];
  const before = text.slice(0, figure.from).replace(LEADING, "");
  // "Dans 4 chambres de 12 m²": in how many stays.
  const [rooms = ""] =
    (IN.test(before) && SOME_ROOMS.exec(text.slice(figure.from, figure.to))) || [];
  return `${before} ${pair}${rooms}${INFINITIVE.test(before) ? behind.replace(OF_THEM, asObject) : behind}`;
}
const IN = /(?<!\p{L})(?:in|dans|n[ëe])\s$/iu;
const SOME_ROOMS = /^\S+\s+\p{L}+(?=\s\D*\d)/u;
/** "Poser 60 m² de dalles" is "poser des dalles", and of parquet only "poser parquet". */
const asObject = (_: string, thing: string) => (/[sx]$/u.test(thing) ? " des " : " ");
const INFINITIVE = /\p{Ll}{2}(?<!o)(?:er|ir|re)\s*$/u;
const OF_THEM = /^\s*d(?:e |['’])(?=(\p{L}+))/iu;
