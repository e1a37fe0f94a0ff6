// Quantities and prices as customers write them.

import type { Unit } from "../data/tables.ts";
import { libRank } from "./library/index.ts";
import { remembered } from "./remembered.ts";
import { stems } from "./text.ts";
import { UNIT_FORMS } from "./units.ts";

/** A pattern for one of several words or phrases. */
export const oneOf = (list: string) => `(?:${stems(list).join("|")})`;

/** What else stands for a unit behind a number. */
const MORE_FORMS: Partial<Record<Unit, readonly string[]>> = {
  "m²": stems(`m^2, m 2, quadratmetern, quadrat, m carre, m carres, metre carree, metra katrore, meter katrore,
    quadrat meter, quatratmeter, quadratmetter, m katror, m katrore, katror, katrore`),
  "m³": stems("m^3, kubikmetern, kubik, kub, m cube, m cubes, meter kub, m kub, kubik meter"),
  lfm: stems(`laufmeter, laufmetern, laufende meter, lfdm, lfd m, lfd. m, metern, metrash, m lineaire, m lineaires,
    metra linear, metra gjatesi`),
  Stk: stems("stucke, stuecke, copa"),
  Std: stems("stundn, oresh, arbeitsstunden, mannstunden"),
  Monat: stems("monat, monate, monaten, mois, muaj"),
  l: stems("litern"),
  pauschal: stems("forfaitaire"),
};
/** "20 pa suva" has no plaster, it is no lump sum. */
const NO_FORMS = new Set(["pa"]);

const unitsByForm = new Map<string, Unit>();
for (const [unit, forms] of [...UNIT_FORMS, ...Object.entries(MORE_FORMS)]) {
  for (const form of forms) {
    if (!NO_FORMS.has(form) && !unitsByForm.has(form)) unitsByForm.set(form, unit as Unit);
  }
}

const escaped = (form: string) => form.replace(/[\^.]/g, "\\$&").replaceAll(" ", "\\s+");
/** The longest first: "metra katror" is no running metre. */
const FORMS = [...unitsByForm.keys()]
  .sort((a, b) => b.length - a.length)
  .map(escaped)
  .join("|");
const UNIT = `(?:${FORMS})(?![\\p{L}\\d²³^])(?:\\.(?!\\d))?`;

/** Thousands in groups, then decimals: "1'234.50". "0.125" has no groups. */
const WHOLE = String.raw`(?:[1-9]\d{0,2}(?:(?:\.\d{3})+|(?:['’]\d{3})+|(?:[ \u00a0\u202f]\d{3})+)(?!\d)|\d+)`;
const NUMBER = `${WHOLE}(?:[.,]\\d+)?`;
const PARTS = new RegExp(`^(${WHOLE})(?:[.,](\\d+))?$`);

function figureOf(number: string): number {
  const [, whole = "", decimals = ""] = PARTS.exec(number) ?? [];
  return Number(`${whole.replace(/\D/g, "")}.${decimals}0`);
}

/** Without accents and capitals, letter for letter, so that places in it are those of the text. */
export const folded = (text: string) =>
  text.replace(/[À-ž]/g, (letter) => letter.normalize("NFD").charAt(0)).toLowerCase();

// ---- Numbers in words, as a voice message has them ----

const WORDS: ReadonlyMap<string, number> = new Map(
  stems(`
    zwei 2, drei 3, vier 4, funf 5, fuenf 5, sechs 6, sieben 7, acht 8, neun 9, zehn 10, elf 11, zwolf 12, zwoelf 12,
    funfzehn 15, fuenfzehn 15, zwanzig 20, dreissig 30, vierzig 40, funfzig 50, fuenfzig 50, sechzig 60, siebzig 70,
    achtzig 80, neunzig 90, hundert 100, zwoi 2, dru 3, foif 5, fuf 5, sachs 6, sibe 7, nun 9, zah 10, zweihundert 200, dreihundert 300,
    deux 2, trois 3, quatre 4, cinq 5, six 6, sept 7, huit 8, dix 10, douze 12, quinze 15, vingt 20, trente 30,
    quarante 40, cinquante 50, soixante 60, quatre-vingts 80, cent 100, deux cents 200, trois cents 300,
    dy 2, tre 3, tri 3, kater 4, katra 4, pese 5, gjashte 6, shtate 7, nente 9, dhjete 10, njezet 20, tridhjete 30,
    dyzet 40, pesedhjete 50, njeqind 100`).map((pair): [string, number] => {
    const [, word = "", value] = /^(.+) (\d+)$/.exec(pair) ?? [];
    return [word, Number(value)];
  }),
);
/** "Vingt-cinq" is no number here, and neither twenty nor five. */
const WORD = `(?:${[...WORDS.keys()].sort((a, b) => b.length - a.length).join("|")})(?![\\p{L}-])`;

export const isNumber = (word: string) => WORDS.has(word);

/** Where a number begins, for who looks ahead. */
export const COUNT = `(?:\\d|${WORD})`;

// ---- Quantities ----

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

const START = "(?<![\\p{L}\\d.,'’/])";
const ABOUT =
  "(?:(?:ca|circa|zirka|etwa|rund|ungefahr|ungefaehr|env|environ|rreth|afro|afersisht)\\b\\.?\\s*)?";
const RANGE = `(?:(${NUMBER})\\s*(?:-|–|bis|a|ou|oder|deri(?: ne)?)\\s*)?`;

const MEASURE = new RegExp(
  `${START}${ABOUT}${RANGE}(${NUMBER}|${WORD})\\s*(?!x\\s*\\d)(${UNIT})`,
  "gu",
);
const LUMP = /(?<!\p{L})(?:pauschal|psch|forfait)(?!\p{L})\.?/u;
const COUNTED = new RegExp(
  `(?<=^|\\s|\\()${ABOUT}(\\d{1,3}(?:[.,]\\d+)?|${WORD})\\s+(?=\\p{L})`,
  "gu",
);

/** "4 x 5 m", "120x140 cm", "10 x 2 x 0,8 m" */
const SIZE = new RegExp(
  `${START}(${NUMBER})\\s*(?:(?:m|cm|mm)?\\s*[x×*]|(?:m|metres?|meter|metra)\\s+(?:sur|mal|auf|me))\\s*(${NUMBER})(?:\\s*(?:m|cm|mm)?\\s*[x×*]\\s*(${NUMBER}))?(?:\\s*(m|meter|metra|metres?|cm|mm)(?![\\p{L}\\d²³^]))?`,
  "gu",
);

/** "3 Zimmer à 15 m²" */
const ROOMS = new RegExp(
  `${START}(\\d{1,2}|${WORD})\\s+${oneOf(`
    zimmer, raume, bader, wohnungen, buros, chambres, pieces, appartements, bureaux, studios, dhoma, banesa, zyra`)}\\s+(?:zu je|mit je|je|jeweils|a|de|chacune? de|me nga|nga)\\s+(${NUMBER})\\s*(?:m2|m²|qm|quadratmetern?|metres? carres?|metra katrore?)(?!\\p{L})`,
  "gu",
);

/** Then a length is the size of a thing. */
const SIZE_BEHIND = new RegExp(
  `^\\s*(?:in der |de |en |d['’])?${oneOf(`
    hoch, hoh, breit, tief, dick, stark, haut, large, largeur, profond, epais, [iet]e? larte, lart, [iet]e? gjere,
    gjeres, entfernt, abstand`)}(?!\\p{L}+:?\\s*\\d)`,
  "u",
);
const SIZE_BEFORE = new RegExp(
  `${oneOf(`
    hohe, hoehe, breite, tiefe, dicke, abstand, hauteur, largeur, profondeur, epaisseur, lartesi[ae]?, gjeresi[ae]?`)}\\s*(?:von|de|prej|ca\\.?|:)?\\s*$`,
  "u",
);

/** "Fliesen bis 1,20 m", "auf 1,50 m schneiden" */
const UP_TO = /(?:\p{L}\s+(?:bis|auf)|jusqu['’]a|deri(?: ne)?)\s*$/u;

/** "Appartement de 4 pièces" */
const FLAT = /(?:appartement|logement|maison|villa|studio)\s*(?:de\s*)?$/u;

/** "5 Fenster (3 Stück 120x140, 2 Stück 80x100)" */
const AMONG = /(?:^|\s)\d{1,3}\s+\p{L}[^()]*\([^()]*$/u;

/** "3 Decken (je 20 m²)" */
const EACH_OF = new RegExp(
  `(?:^|\\s)(\\d{1,3}|${WORD})\\s+\\p{L}[\\p{L} -]*[\\s(](?:je|jeweils|a|chacune? de)\\s*$`,
  "u",
);
const EACH_BEHIND =
  /^\s*\(?(?:je|jeweils|a|chacune? de)\s+\d+(?:[.,]\d+)?\s*(?:m|qm|lfm|meter|t|kg)/u;
const LENGTHS: ReadonlySet<Unit> = new Set<Unit>(["m²", "m³", "lfm", "t", "kg"]);

/** "45 m², davon 12 m² im Flur", "30 m² statt 45 m²" */
const PART_OF =
  /(?<!\p{L})(?:davon|darunter|dont|prej (?:tyre|te cilave)|statt|anstatt|anstelle von|au lieu de|ne vend te)\s*$/u;

/** "Boiler 300 l" */
const VESSEL =
  /(?:boiler|bojler|speicher|tank|tonne|chauffe-eau|ballon|cumulus)\p{L}*[\s,:(]*(?:mit|von|zu|de|a|me|prej)?\s*$/u;

/** "1 Container 7 m³" */
const BENNE = /(?:container|mulde|benne|kontejner)\s*(?:mit|zu|von|a|de|,|\()?\s*$/u;

/** Then a time is a date: "um 14 h", "in 3 Tagen". */
const TIMES: ReadonlySet<Unit> = new Set<Unit>(["Std", "Tag", "Monat"]);
const TIME_BEFORE = new RegExp(
  `(?:^|\\s)${oneOf(`
    a partir de, alle, jede, tous les, toutes les, cdo, in, um, ab, vor, nach, seit, gegen, bis, innert, innerhalb, binnen, dans, a, vers, des, avant, apres, depuis, sous,
    ne, para, pas, deri, brenda, ora`)}\\s*$`,
  "u",
);

/** "1x wöchentlich" */
const OFTEN_BEHIND =
  /^\s*(?:taglich|wochentlich|monatlich|jahrlich|(?:pro|im|in der|je|par|ne) (?:tag|woche|monat|jahr|saison|quartal|stinore|semaine|mois|an|jave|muaj|vit)(?!\p{L}))/u;

const PAINTED = /(?:streichen|anstrich|lackieren|spachteln|grundieren)\s*$/;
/** "2x weiss streichen" */
const COATS = /^\s*(?:(?:wei(?:ss|ß)|deckend|neu) )?(?:streichen|gestrichen|lackieren|spachteln)/;

/** What is counted here is no work. Zimmertüren and Decken are. */
const NOT_WORK = new RegExp(
  `^${oneOf(`
    uhr, jan, januar, janar, janvier, feb, februar, fevrier, fevr, shkurt, marz, maerz, mars, apr, april, avril, avr,
    prill, mai, maj, jun, juni, juin, qershor, jul, juli, juillet, korrik, aug, august, aout, gusht, sep, sept,
    september, septembre, shtator, okt, oktober, oct, octobre, tetor, nov, november, novembre, nentor, dez, dezember,
    dec, decembre, dhjetor, jahre?n?, ans?, annees?, vjet, vjec, vite, wochen?, semaines?, jave, tage?n?, jours?, dite?,
    monate?n?, mois, muaj, minut\\p{L}*, person\\p{L}*, personnes?, kindern?, enfants?, femije, (?:klassen|kinder|schlaf|wohn|gaste|hotel|buro)?zimmern?, raumen?, dhoma\\p{L}?,
    dhome, stock, stockwerken?, geschossen?, etagen?, etages?, kate?, mal, fois, couches?, schichten?, here, cm, mm, prozent, grad, euros?, eur,
    ne, poshte, lart, im, in, au, dans, davon, oben, unten, seiten?, cotes?, ane, chf, fr, sfr, franken, francs?, franga, og, eg, ug, wohnung, wohnungen, parteien, familien, kwp?, watt, volt, zoll,
    liter, cents, bis, oder, und, ou, et, deri, dhe, x`)}(?!\\p{L})`,
  "u",
);

/** "Haus Nr. 12" */
const NAMING = /(?<!\p{L})(?:nr|no|n°|nummer|numero|numri|pos|am|le)\.?\s*$/u;

const LISTED = /(?<=\p{L}{2}\s*:?)\s+(\d{1,2})\s*$/u;

/** What is not to be read again; the places of the rest stay. */
const blanked = (text: string, from: number, to: number) =>
  text.slice(0, from) + "#".repeat(to - from) + text.slice(to);

/** "Eine Treppe mit 16 Stufen" */
function isOfIt(before: string, behind: string): boolean {
  const [, thing] = /^(.+)(?:mit|avec|me|\()\s*$/su.exec(before) ?? [];
  const [part = ""] = /^\p{L}+/u.exec(behind) ?? [];
  const service = thing && libRank(part)[0]?.e;
  return Boolean(service) && libRank(thing ?? "")[0]?.e === service;
}

/** In the order of the text, the telling kinds first. */
export const figuresIn = remembered((text): readonly Figure[] => {
  const read = folded(text);
  const sizes = [...read.matchAll(SIZE)];
  let free = read;
  for (const { 0: size, index } of sizes) free = blanked(free, index, index + size.length);

  const figures: Figure[] = [];
  for (const { 0: all, 1: rooms = "", 2: each = "", index } of free.matchAll(ROOMS)) {
    const qty = Math.round(numberOf(rooms) * numberOf(each) * 100) / 100;
    figures.push({ kind: "measure", qty, unit: "m²", from: index, to: index + all.length });
    free = blanked(free, index, index + all.length);
  }
  for (const { 0: all, 1: least, 2: number = "", 3: form = "", index } of free.matchAll(MEASURE)) {
    const to = index + all.length;
    const unit = unitsByForm.get(form.replace(/\s+/g, " ").replace(/\.$/, "")) ?? null;
    const before = free.slice(0, index);
    const behind = free.slice(to);
    const isOther =
      unit === "lfm"
        ? SIZE_BEHIND.test(behind) || SIZE_BEFORE.test(before) || UP_TO.test(before)
        : (unit === "l" &&
            (VESSEL.test(before) || /^\s*\p{L}*(?:tank|boiler|speicher)/u.test(behind))) ||
          (unit === "m³" && BENNE.test(before)) ||
          (unit && TIMES.has(unit) && TIME_BEFORE.test(before)) ||
          (unit === "Stk" &&
            (OFTEN_BEHIND.test(behind) ||
              (form === "x" && COATS.test(behind)) ||
              AMONG.test(before) ||
              FLAT.test(before) ||
              EACH_BEHIND.test(behind)));
    const count = unit && LENGTHS.has(unit) ? EACH_OF.exec(read.slice(0, index))?.[1] : undefined;
    // Whether four pipes of 9 m are wanted by the metre is not sure.
    const isSure = least === undefined && (count === undefined || unit === "m²");
    const qty = Math.round(numberOf(count ?? "1") * numberOf(number) * 10_000) / 10_000;
    if (!isOther && !PART_OF.test(before)) {
      figures.push({ kind: isSure ? "measure" : "range", qty, unit, from: index, to });
    }
    free = blanked(free, index, to);
  }

  for (const { 0: all, 1: a = "", 2: b = "", 3: c, 4: unit, index } of sizes) {
    const [area] = /^\s*(?:m2|m²|qm)(?!\p{L})/u.exec(read.slice(index + all.length)) ?? [];
    if (area) {
      // "Wände streichen 2x 180 m²" are two coats.
      const times = PAINTED.test(read.slice(0, index)) ? 1 : numberOf(a);
      const qty = Math.round(times * numberOf(b) * 100) / 100;
      const to = index + all.length + area.length;
      figures.push({ kind: "measure", qty, unit: "m²", from: index, to });
      continue;
    }
    if (!unit?.startsWith("m") || unit === "mm") continue;
    const product = [a, b, c ?? "1"].reduce((total, number) => total * numberOf(number), 1);
    const qty = Math.round(product * 100) / 100;
    const to = index + all.length;
    figures.push({ kind: "product", qty, unit: c ? "m³" : "m²", from: index, to });
  }

  for (const { 0: all, 1: number = "", index } of free.matchAll(COUNTED)) {
    const to = index + all.length;
    const qty = numberOf(number);
    const behind = free.slice(to);
    const isSize =
      (!Number.isInteger(qty) && SIZE_BEHIND.test(behind)) || isOfIt(free.slice(0, index), behind);
    // "02 Abbruch" is a number in a list.
    if (/^0\d/.test(number) || isSize || NOT_WORK.test(behind) || NAMING.test(free.slice(0, index)))
      continue;
    figures.push({ kind: "count", qty, unit: null, from: index, to });
  }

  // "Steckdosen: 8"
  const last = LISTED.exec(free);
  if (last && libRank(text.slice(0, last.index)).length > 0) {
    const { 0: all, 1: number = "", index } = last;
    figures.push({
      kind: "count",
      qty: Number(number),
      unit: null,
      from: index,
      to: index + all.length,
    });
  }

  const lump = LUMP.exec(read);
  if (lump) {
    const { 0: all, index } = lump;
    figures.push({ kind: "lump", qty: 1, unit: "pauschal", from: index, to: index + all.length });
  }
  return figures;
});

const numberOf = (number: string) => WORDS.get(number) ?? figureOf(number);

const LEADING = /(?<!\p{L})(?:für|von|mit|auf|à|zu|de|d['’]|sur|pour|prej|rreth)\s*$/iu;

/** The text without it. The size stays: it tells where the quantity comes from. */
export function without(text: string, figure: Figure | undefined): string {
  if (!figure || figure.kind === "product") return text;
  return `${text.slice(0, figure.from).replace(LEADING, "")} ${text.slice(figure.to)}`;
}

const cut = (text: string, from: number, to: number) => `${text.slice(0, from)} ${text.slice(to)}`;

// ---- Prices ----

export interface Price {
  /** For one unit, in currency units; nothing when it is the sum for all. */
  price: number | null;
  /** "45 €/m²" */
  per?: Unit | undefined;
  rest: string;
}

const AMOUNT = `(${WHOLE}(?:[.,]\\d{1,2}(?!\\d))?)`;
const EACH = String.raw`(?<![\p{L}\d])(?:(a|zu|je|per|nga|pro|par)\s+)?`;
const CURRENCY = String.raw`(?:€|(?:eur|euros?|chf|s?frs?|franken|francs?|franga)(?!\p{L})\.?|[.,][-–]{1,2})`;
/** "/m²", "pro Stunde", "le mètre" */
const PER = `(?<per>\\s*(?:/|pro|je|par|per|le|la|l['’]|der|die|das|den|in der)\\s*(?:${UNIT}|stuck|unite|cope)|\\s+metri(?:\\s+katrore?)?(?!\\p{L}))?`;
const PRICE = new RegExp(
  `${EACH}(?:(?<![\\p{L}\\d])(?:€|(?:eur|euro|chf|s?fr)(?!\\p{L})\\.?)\\s*${AMOUNT}(?:[.,][-–]{1,2})?|${AMOUNT}\\s*${CURRENCY})${PER}`,
  "u",
);
/** "à 38.50", "38.50 pro Meter" */
const BARE =
  /(?<![\p{L}\d])(?:(?:a|zu|je)\s+(\d+[.,]\d\d)(?![\d.,]|\s*\p{L})|(\d+[.,]\d\d)\s*(?:pro|per|par|je)\s+(?:m2|m²|qm|m|meter|metre|stunde|std|stuck|stk|piece|heure)(?!\p{L}))/u;

/** What may be spent is no price. */
const BUDGET = new RegExp(
  `${oneOf(`
    budget, buxhet, max, maximal, maximum, hochstens, hoechstens, bis, bis zu, unter, jusqu['’]a, deri`)}\\.?\\s*(?:von|de|ca\\.?|:|ist|est|eshte|bei|zu|ne)?\\s*$`,
  "u",
);
const TOTAL = new RegExp(
  `${oneOf(`
    fur, fuer, total, totali, insgesamt, gesamt, gesamthaft, zusammen, pauschal, pour, en tout, gjithsej, krejt,
    forfait`)}\\.?\\s*(?:von|de|ca\\.?|:)?\\s*$`,
  "u",
);

/** The first price of a text. What may be the sum for several units stays in the text. */
export function cutPrice(text: string, qty: number): Price {
  const read = folded(text);
  const match = PRICE.exec(read);
  const bare = match ? null : BARE.exec(read);
  if (bare) {
    const { 0: all, 1: each, 2: amount = "", index } = bare;
    return { price: figureOf(each ?? amount), rest: cut(text, index, index + all.length) };
  }
  if (!match) return { price: null, rest: text };
  const { 0: all, 1: each, 2: behind, 3: before, index, groups } = match;
  const price = figureOf(behind ?? before ?? "");
  const ahead = read.slice(0, index);
  const per = HOURLY.test(ahead) ? "Std" : unitIn(groups?.per);
  if (!each && (BUDGET.test(ahead) || (!per && qty !== 1 && TOTAL.test(ahead)))) {
    return { price: null, rest: text };
  }
  return { price, per, rest: cut(text, index, index + all.length) };
}

const HOURLY = /(?:stundensatz|stundenlohn|tarif horaire|taux horaire)\s*(?:von|de|:)?\s*$/u;

/** Of "/m²" or "pro Stunde": the unit is the last word, or the last two. */
function unitIn(per: string | undefined): Unit | undefined {
  const said =
    per
      ?.replace(/[^\p{L}\d²³^]+/gu, " ")
      .trim()
      .split(" ") ?? [];
  return unitsByForm.get(said.slice(-2).join(" ")) ?? unitsByForm.get(said.at(-1) ?? "");
}
