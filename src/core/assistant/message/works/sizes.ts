// The sizes of rooms, where they are written apart from what is done there.

import { isCleaning, isFacade, isMaking, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import {
  COUNT,
  type Figure,
  figuresIn,
  numberOf,
  unitNamed,
  WHOLE,
  without,
} from "../../words/quantities.ts";
import { folded, norm, words } from "../../words/text.ts";
import { kindOf } from "../halves.ts";
import { MARKS, NUMBER as NAMED } from "../letter.ts";
import {
  asWritten,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnWalls,
  isOnWindows,
  isPlace,
  isSameThing,
  isThing,
  loneFigure,
  measureIn,
  namesAppliance,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  OFFER,
  removes,
  serviceIn,
} from "../roles.ts";
import { isClose, LISTED, type Part, partsOf, type Work } from "./parts.ts";
import { VERB } from "./told.ts";
import { NEAR } from "./verbs.ts";

const NUMBER = `${WHOLE}(?:[.,]\\d+)?`;
/** With the unit of that group */
const more = (group: number) =>
  `(?:,|\\s${form("and")}|\\s?[+&])\\s+${NUMBER}\\s?\\${group}(?!\\p{L})`;
/** What ends a row of two: "2 Zimmer (13 m², 17 m²)", but not "Laminat 13 m², 17 m² Parkett" */
const END_OF_TWO = "(?=\\s*(?:[).:;!?]|,(?!\\s*\\d)|$))";
/** "12 m², 14 m² et 10 m² au sol", "3 Hecken (12 m, 8 m und 15 m)" */
const SIZES = new RegExp(
  `(?<![\\p{L}\\d.,'’]|\\d |[x×*] ?)${NUMBER}\\s?(m²|m2|qm|m)(?:(?:${more(1)}){2,}(?: au sol)?|(?<![\\d\\s]m)${more(1)}(?: au sol)?${END_OF_TWO})`,
  "gimu",
);

const WHERE = `\\s${form("where")}\\s`;
const ASIDE =
  "\\s(?:vorne?|hinten|oben|unten|links|rechts|innen|aussen|drinnen|draussen|devant|derriere|dehors|dedans|en haut|en bas|a gauche|a droite|para|perpara|mbrapa|prapa|lart|poshte|jashte?|brenda)(?!\\p{L})";
const NEXT = `(?:,|\\s(?:${form("and")}|sowie|ainsi que|plus))(?:\\s(?:noch|noch ?mals?|encore|edhe|auch|dann))*`;
const OTHER = `\\s(?:\\d+(?:[.,]\\d+)?|${COUNT})`;
const AREA = "(?:m2|m²|qm|quadratmeter|metres? carres?|metra? katrore?)";
const ALIKE = [
  // "20 m² an der Wand und acht am Boden"
  [
    `${AREA}(?:\\s\\p{L}+){0,4}?(?:${WHERE}(?:\\p{L}+\\s){0,2}?\\p{L}+|${ASIDE})${NEXT}${OTHER}(?=${WHERE}|${ASIDE})`,
    " m²",
  ],
  // "20 m vorne und 15 hinten", "20 m vorne und hinten nochmal 15"
  [
    `\\d ?(?:m|meter|metres?|metra)${ASIDE}${NEXT}(?:${OTHER}(?=${ASIDE})|${ASIDE}(?:\\s\\p{L}+)?${OTHER}(?=\\s*(?:$|[.,;!?](?!\\d))))`,
    " m",
  ],
].map(([found = "", unit = ""]) => [new RegExp(found, "u"), unit] as const);

const SQUARE = "\\d ?(?:m²|m2|qm)";
const IN_A_ROW = `(?:,| ${form("and")}) (?:${form("where")} )?(?:${form("article")} ?)?`;
/** "Boden 6 m², Wand 22", "22 muri" and "Boden 6, Wand 22 m²": the sides and rooms of one row */
const BESIDE = [
  `(?<=${SQUARE}(?: \\p{L}+)?${IN_A_ROW})(?<name>\\p{L}{3,})(?: ${form("measures")})?(?: ${form("about")})? (?<size>\\d{1,3}(?:[.,]\\d+)?)(?=\\s*(?:[;)!?]|[.,](?!\\d)|$|${form("and")}\\s))`,
  `(?<=${SQUARE}(?: \\p{L}+)?${IN_A_ROW})(?<size>\\d{1,3}(?:[.,]\\d+)?)(?= (?<name>\\p{L}{3,})\\s*(?:[,;)]|\\.(?!\\d)|$))`,
  `(?<!\\p{L})(?<name>\\p{L}{3,}) (?<size>\\d{1,3}(?:[.,]\\d+)?)(?=${IN_A_ROW}\\p{L}{3,} [\\d.,]*${SQUARE})`,
].map((beside) => new RegExp(beside, "gimu"));

function inRow(message: string): string {
  const text = BESIDE.reduce(
    (text, beside) =>
      text.replace(beside, (said, ...found) => {
        const { name = "", size = "" } = found.at(-1);
        // "Zimmer 2", "2 Wände"
        const isNumber = said === size || says("numbered", name);
        const isPlace = namesSurface(norm(name)) || (said !== size && namesRoom(norm(name)));
        return isPlace && !(isNumber && Number.parseFloat(size) < FIRST_SIZE) ? `${said} m²` : said;
      }),
    message,
  );
  return text === message ? text : inRow(text);
}
const FIRST_SIZE = 6;

/** A number without a unit has that of the one before. */
const withUnits = (message: string) =>
  ALIKE.reduce((text, [alike, unit]) => {
    let [before, rest] = ["", text];
    for (let found = alike.exec(folded(rest)); found; found = alike.exec(folded(rest))) {
      const end = found.index + found[0].length;
      before += rest.slice(0, end);
      rest = unit + rest.slice(end);
    }
    return before + rest;
  }, inRow(message));

/** "Fenster ersetzen:", and below it "Küche: 3" and "Bad: 1", each on a line of its own: one sentence */
export const countsInLine = (letter: string) =>
  letter.replace(COUNTS_BELOW, (lines, heading: string, rooms: string) => {
    const each = rooms
      .replace(MARKS, "")
      .replace(/ ?:(?= \d)/g, "")
      .trim()
      .split(/\s*\n\s*/);
    return each.every((room) => isPlace(room)) ? `${heading}: ${each.join(", ")}` : lines;
  });
const COUNTS_BELOW =
  /^([^\d\n]{4,60}?) ?:[\u0086\u0087 ]*((?:\n[\u0086 ]*\p{L}[^\d,;:.()\n]* ?:? \d{1,2}(?: ?(?:x|stk|stück|pi[èe]ces|cop[ëe]))?[ .]*(?=\n|$)){2,})/gimu;

/** "Ums ganze Haus rum sind das bestimmt 40 m", "tout autour de la maison ça doit faire 40 m" */
const IN_ALL = new RegExp(
  `(?<=[,.;:(]\\s*)(?:(?=[^,.;:\\d]*(?:ganz|rund|rings))(?:r?und|rings|um|im|in|auf)\\p{L}*(?: \\p{L}+){0,4} sind (?:das|es)|(?:(?:tout )?autour(?: d\\p{L}*['’ ] ?(?:l['’]|\\p{L}+ )?\\p{L}+)?,? )?ça (?:doit )?fai(?:t|re))(?: (?:bien|bestimmt|sicher|wohl|${form("about")}))* (?=\\d)`,
  "giu",
);

/** "Une haie de 30 mètres sur 2,50 m de haut" is paid by its length. */
const HIGH_HEDGE =
  /(?<=(?<!\p{L})haies?(?!\p{L})[^.,;\n]{0,40}\d ?m(?:[èe]tres?)?) sur (?=[\d.,]+ ?m(?:[èe]tres?)?\d* de haut)/giu;

/** "Wohnzimmer 6x4 und Schlafzimmer 4x4 Meter": both are metres. */
const SIDE = "1?\\d(?:[.,]\\d+)?";
const LENT = new RegExp(
  `(?<![\\d.,]|[x×*] ?)${SIDE} ?[x×*] ?${SIDE}(?=(?:,| ${form("and")})(?: \\p{L}+){1,5}:? ${SIDE} ?[x×*] ?${SIDE} ?m(?:eter|[èe]tres?|et[ëe]r|etra)?(?![\\p{L}\\d²³]))`,
  "giu",
);

/** "Wohnzimmer und Flur streichen. Das Wohnzimmer hat 28 m², der Flur 9 m²": as if each size stood beside its room */
export const withRoomSizes = (letter: string) =>
  letter.replace(TOLD_BELOW, (all, wish: string, told: string) => {
    // "Die Wandfläche ist 95 m²": that is what is painted.
    if (hasMeasure(wish) || OF_WALLS.test(letter)) return all;
    let text = wish;
    for (const { 1: room = "", 2: size = "" } of told.matchAll(ROOM_SIZE)) {
      const [first = "", ...more] = room.split(" ");
      const stem = first.length > 4 ? first.slice(0, -1) : first;
      const named = new RegExp(
        `(?<!\\p{L})${[`${stem}\\p{L}{0,2}`, ...more].join(" ")}(?!\\p{L})`,
        "iu",
      );
      if (!namesRoom(norm(first)) || !named.test(text)) return all;
      text = text.replace(named, `$& (${size})`);
    }
    return text;
  });
const SIZED_ROOM = `(?:${form("article")} |l['’])?(\\p{L}{3,}(?: (?:de|à|[ei]|[st][ëe]) \\p{L}+)?)(?: ${form("measures")})?(?: ${form("about")})* (\\d[\\d.,]* ?(?:m²|m2|qm))(?: (?:grundfläche|bodenfläche|au sol|gro(?:ss|ß)))?`;
const ROOM_SIZE = new RegExp(SIZED_ROOM, "giu");
const TOLD_BELOW = new RegExp(
  `([^.!?\\n]+[.!?]\\s+)(${SIZED_ROOM}(?:(?:,| ${form("and")}) ${SIZED_ROOM})+\\s*(?:[.!?]+(?=\\s|$)|$))`,
  "gimu",
);
const OF_WALLS = /(?<!\p{L})wandfl[äa]che|surface (?:des |de )?murs?|m[²2] de murs?/iu;

/** "Zimmer 4 x 5 m, Wände und Decke streichen": as large as its floor */
export const withFloors = (letter: string) =>
  letter.replace(BESIDE_WALLS, (said, room: string, size: string) =>
    namesRoom(norm(room)) ? `${room} ${sumOf(size, "m²")}` : said,
  );

/** "Planter une haie de lauriers, environ 20 plants": so many of what was named */
const PLANTED = new RegExp(
  `(?<=(?:plant[eé]r?|plantation|pflanz\\p{L}*|mbjell\\p{L}*)(?: [^.;:\\n\\d]*)?, (?:${form("about")} )?${COUNT}\\d* )(?:plants?|pieds?|sujets?|setzlinge?|pflanzen|fidan[aë]?)(?=\\s*(?:[.,;!?\\n]|$))`,
  "giu",
);

/** "80 m² Wände und Decke streichen": that is what both measure. */
const OF_BOTH_SIDES = new RegExp(
  `(?<=(?<before>\\p{L}*)\\s*(?:${form("about")} ?)?)(?<![\\d.,x×*]|[x×*] )(?<size>${NUMBER} ?(?:m²|m2|qm)) (?:an |de |d['’]|des )?(?<sides>(?:${form("wall")} ${form("and")} (?:${form("article")} |de |du |des )?${form("ceiling")}|${form("ceiling")} ${form("and")} (?:${form("article")} |de |des )?${form("wall")})(?!\\p{L}))(?!,? ?\\(?(?:${form("about")} )?\\d)`,
  "giu",
);
function behindSides(said: string, ...found: unknown[]): string {
  const { before = "", size = "", sides = "" } = found.at(-1) as Record<string, string>;
  // "Zimmer 20 m², Wände und Decke": that is its floor.
  return namesRoom(norm(before)) ? said : `${sides} (${size})`;
}

/** "Die Garage streichen? Außen, ungefähr 45 m²": where that is done, and no work of its own */
const OUTSIDE = new RegExp(
  `(?<=\\p{L})([.!?]+)\\s+((?:von )?(?:au(?:ss|ß)en|innen|drau(?:ss|ß)en|drinnen)|(?:[àa] l['’])?(?:ext|int)[ée]rieur|dehors|dedans|jasht[ëe]?|brenda),? (?=(?:(?:${form("about")}|das sind|ça fait|jan[ëe]) )*\\d[\\d.,]* ?(?:m²|m2|qm)(?:[\\s.!?]*$|[.!?]\\s))`,
  "gimu",
);

/** The sizes of several rooms are one. */
export const summed = (message: string) =>
  withUnits(message)
    .replace(OF_BOTH_SIDES, behindSides)
    .replace(OUTSIDE, (_, end: string, where: string) => ` (${where.toLowerCase()})${end} `)
    .replace(IN_ALL, (said) => (/ça/i.test(said) ? "ça fait " : "das sind "))
    .replace(LENT, "$& m")
    .replace(PLANTED, "Stück")
    .replace(HIGH_HEDGE, ", ")
    .replace(IN_BRACKETS, (said, thing: string) =>
      isCounted(thing) ? `${said.slice(0, -1)} Stück)` : said,
    )
    .replace(DIVIDED, divided)
    .replace(EACH_THERE, addedUp)
    .replace(ON_SIDES, onSides)
    .replace(OF_SIZES, (said, one, size, thing, two, other) =>
      onSides(said, one, thing, size, two, other),
    )
    .replace(OF_KINDS, (_, pieces) => {
      const each: string[] = pieces.split(LISTED);
      const sum = each.reduce((total, piece) => total + Number.parseInt(piece, 10), 0);
      return ` ${sum} Stück (${each.join("/")})`;
    })
    .replace(OF_FLOORS, (sizes) => sumOf(sizes.replace(SIDE_BY_SIDE, "$& m"), "m²"))
    .replace(IN_ROOMS, counted)
    .replace(ROOM, (line, room, sides) =>
      isPlace(room) ? `${room} ${sumOf(`${sides} m`, "m²")}` : line,
    )
    .replace(BARE, (_, sizes, unit) => ` ${sumOf(sizes.replace(/(?<=\d)(?![\d.,])/g, " m"), unit)}`)
    .replace(
      OF_ROOMS,
      (_, rooms, joint, sizes, unit) =>
        `${rooms} (${sumOf(sizes, unit)}${joint.trim() === "(" ? "" : ")"}`,
    )
    .replace(DONE_BEHIND, (line, thing, rooms, verbs) => {
      const areRooms = rooms
        .split(LISTED)
        .every((room: string) => isPlace(room) && hasFigure(room));
      return areRooms && isThing(norm(thing)) ? `${thing} ${verbs}: ${rooms}` : line;
    })
    .replace(BOTH, (said, one, other, ...found) => {
      const [at, text] = found.slice(-2) as [number, string];
      // "Zwei Bäume fällen, einer 15 m, der andere 8 m": that is how high they are.
      const isTall = serviceIn(text.slice(0, at).split(/[.\n]/).at(-1) ?? "")?.unit === "Baum";
      return isTall ? said : (bothOf(one, other) ?? said);
    })
    .replace(ROW, paired)
    .replace(SIZES, (sizes, unit) => sumOf(sizes, unit));

/** "4 kleine und 3 grosse Fenster", but not "3 grosse und 2 kleine Zimmer" */
const LARGE =
  "(?:t[ëe] )?(?:klein|gro(?:ss|ß)|schmal|breit|kurz|lang|petit|grand|vogl|vegj|m[ëe]dh)\\p{L}*";
const KIND_OF = `${LARGE}(?!\\p{L}| \\p{L}*(?:zimmer|r[äa]ume|b[üu]ros?|b[äa]der|wohnung|chambre|pi[èe]ce|salle|bureau|appart|dhom|banj|zyr))`;
/** "Fenster: 4 Stück 120x140, 2 Stück 60x60", "Kameras, 4 aussen und 1 innen" */
const PIECES = "(?:st[üu]c?k|stk\\.?|pi[èe]ces?|pcs|cop[ëea]?)";
const KIND = [
  `(?:${PIECES}|x|à|a) (?:(?:à|a|de|von|me|nga) )?\\d{2,3} ?[x×*] ?\\d{2,3}(?: ?cm)?(?![\\d.,]\\d| ?m)`,
  KIND_OF,
  `(?:${PIECES} )?(?:au(?:ss|ß)en|innen|drau(?:ss|ß)en|drinnen|dehors|dedans|[àa] l['’](?:int|ext)[ée]rieur|jasht[ëe]?|brenda|mrena)(?!\\p{L})`,
].join("|");
const OF_KIND = `(?<![\\d.,])\\d{1,2} (?:${KIND})`;
const OF_KINDS = new RegExp(
  `(?<!\\([^()]*)(?:(?<=\\p{L}),)?(?:^| )(${OF_KIND}(?:(?:,| ${form("and")}) ${OF_KIND})+)`,
  "gimu",
);

/** "3 Zimmer: 4x5, 3.5x4 und 3x3" */
const FLOOR =
  "(?<![\\d.,])1?\\d(?:[.,]\\d+)? ?[x×*] ?1?\\d(?:[.,]\\d+)?(?: ?m)?(?![\\p{L}\\d²]|[.,]\\d)";
const OF_FLOORS = new RegExp(
  `(?<=(?:zimmer|r[äa]ume|chambres|pi[èe]ces|dhoma)(?!\\p{L})[^.\\n\\d]{0,30})${FLOOR}(?:(?:,| ${form("and")}) ${FLOOR})+`,
  "giu",
);
const SIDE_BY_SIDE = /[\d.,]*\d ?[x×*] ?\d+(?:[.,]\d+)?(?! ?m|[\d.,]*\d)/gu;

/** "Steckdosen: Küche 4, Bad 2", "fenêtres (salon 3, cuisine 1), soit 4 en tout" */
const IN_ROOM =
  "\\p{L}[^\\d,;:.()\\n]* \\d{1,2}(?: ?(?:x|stk|stück|pi[èe]ces|cop[ëe]))?(?![\\p{L}\\d.,]\\d| ?m)";
const IN_ROOMS = new RegExp(
  `(?<=^[\\s\u0086]*|[.:!?]\\s+)([^\\d:.()\\n]{4,60}?) ?(?::|\\() ?(${IN_ROOM}(?:(?:,| ${form("and")}) ${IN_ROOM})+)\\)?(?:,? [^\\d,.\\n]*\\d{1,2}(?: (?:stück|stk|pi[èe]ces|cop[ëe]))?(?: ${form("together")})?)?(?=[\\s.]*$|\\.\\s)`,
  "gimu",
);

/** "8 Steckdosen, 3 in der Küche und 5 im Flur", "2 Dachfenster, eins 78x118 und eins 55x98": how they are divided */
const SOME = `(?:${COUNT}\\d?|eins|${form("one")})`;
const OF_SOME = `${SOME} (?:(?:davon |de |von |me )?\\d{2,3} ?[x×] ?\\d{2,3}(?: ?cm)?|(?:(?:davon|${form("where")}|en|f[üu]rs?|pour|p[ëe]r) |[àa] l['’]|oben|unten|hinten|vorne?|lart|posht|brenda|jasht)[^\\d,.;:()\\n]*?)`;
const DIVIDED = new RegExp(
  `(?<![\\p{L}\\d.,])(${SOME}) ([^\\d,.;:()\\n]{4,40}?)(?:,| ?:) (?:${form("partOf")} )?(${OF_SOME}(?:(?:,| ${form("and")}| e) ${OF_SOME})+)(?=( \\p{Ll}{3,}(?:en|ern|eln)(?: lassen)?| [àa] \\p{L}+(?:er|re))?\\s*(?:[.,;)!?\\n]|$))`,
  "giu",
);

/** "Fenster putzen, 8 unten und 6 oben", "8 Fenster unten und 6 oben" */
const EACH_THERE = new RegExp(
  `(?<=^[\\s\u0086]*|[.!?]\\s+)([^\\d,.;:()\\n]{4,40})(?:,| ?:) (${OF_SOME}(?:(?:,| ${form("and")}) ${OF_SOME})+)(?=\\s*(?:[.;!?\\n]|$))`,
  "gimu",
);
const SIDE_OF =
  "(?:oben|unten|vorne?|hinten|links|rechts|innen|au(?:ss|ß)en|en haut|en bas|lart|posht[ëe]|brenda|jasht[ëe])(?!\\p{L})";
const ON_SIDES = new RegExp(
  `(?<![\\p{L}\\d.,])(\\d{1,2}) (\\p{L}{4,}) (${SIDE_OF}) ${form("and")} (\\d{1,2})(?: m)? (${SIDE_OF})`,
  "giu",
);
/** "4 kleine Fenster und 3 grosse" */
const OF_SIZES = new RegExp(
  `(?<![\\p{L}\\d.,])(\\d{1,2}) (${LARGE}) (\\p{L}{4,}) ${form("and")} (\\d{1,2}) (${LARGE})(?=\\s*(?:[.,;!?)]|$)| (?:à|me) | \\p{Ll}+(?:en|ern|eln)(?!\\p{L}))`,
  "gimu",
);
/** "Die Fenster im Erdgeschoss (5) und die im ersten Stock (4)" */
const IN_BRACKETS = /([^.\n,;:()]{4,60}) \(\d{1,2}\)(?= \p{L})/gu;
const isCounted = (thing: string) =>
  serviceIn(thing)?.unit === "Stk" || isOnWindows(serviceIn(thing));
const onSides = (
  said: string,
  one: string,
  thing: string,
  side: string,
  two: string,
  other: string,
) =>
  isCounted(thing)
    ? `${Number(one) + Number(two)} ${thing} (${one} ${side}/${two} ${other})`
    : said;

/** Who is told where they are counts none of them twice. */
const addedUp = (said: string, thing: string, parts: string) =>
  isCounted(thing) ? divided(said, "", thing, parts) : said;
function divided(said: string, total: string, thing: string, parts: string): string {
  const each = parts.split(new RegExp(`${LISTED.source}|\\se\\s(?=\\d|\\p{L}+ n)`, "iu"));
  const countOf = (text: string) => {
    const [first = ""] = folded(text).split(" ");
    return says("one", first) ? 1 : numberOf(first);
  };
  const sum = each.reduce((count, part) => count + countOf(part), 0);
  const isAll = total === "" || sum === countOf(total);
  // "Eins im WC": there it is a room.
  const isOther = (word: string) => isThing(word) && !says("wet", word);
  return isAll && !each.some((part) => words(part).some(isOther))
    ? `${total || sum} ${thing.trim()} (${each.join("/")})`
    : said;
}

const NUMBERED = new RegExp(`${NAMED}(?= \\d)`, "u");

/** Where a thing is counted room by room, there are as many as in all of them. */
function counted(line: string, heading: string, rooms: string, at: number, all: string): string {
  const thing = heading.replace(OFFER, "");
  const each = rooms.split(LISTED).filter((room) => !says("together", room));
  const unit = serviceIn(thing)?.unit ?? "Stk";
  const isTalk = (["letter", "office", "thanks", "home"] as const).some((list) =>
    says(list, thing),
  );
  const areRooms = each.every((room) => isPlace(room.replace(/(?: de bains?)?\s\d.*$/iu, "")));
  // "Störung: Etage 3, Raum 12", "Türen: Büro 12, Büro 14"
  const names = each.map((room) => room.trim().split(" ")[0]);
  const isNumbered = serviceIn(thing)
    ? new Set(names).size < names.length
    : names.every((name) => says("numbered", name ?? ""));
  if (isTalk || isNumbered || isPlace(thing) || !areRooms) return line;
  // "Laminat: Wohnzimmer 28, Flur 8"
  const areSizes = each.every((room) => Number(/\d+/.exec(room)?.[0]) >= FIRST_SIZE);
  if (unit === "m²" && areSizes) return line.replace(/\d+(?=\s*(?:[,.)]|$| \p{L}))/gu, "$& m²");
  if (unit !== "Stk") return line;
  const sum = each.reduce((total, room) => total + Number(/\d+/.exec(room)?.[0]), 0);
  // "Raum 12. Lampen: Flur 2": no number stands behind the other's full stop.
  const end = /[.!?]\s+$/.test(all.slice(0, at)) ? "\n" : "";
  // "Zimmer 1: 2"
  const told = each.map((room) => room.replace(NUMBERED, "$&:"));
  return `${end}${sum} ${thing.trim()} (${told.join("/")})`;
}

/** "Hecken, 12 und 8 m", but not "zwischen 1 und 2 m hoch" */
const BARE = new RegExp(
  `(?<![x×]|zwischen|entre|mes|midis)\\s(${NUMBER}(?:, ${NUMBER})*,?\\s(?:${form("and")}|[&+])\\s${NUMBER}) ?(m)(?![\\p{L}\\d²³]|\\s${form("dimension")})`,
  "giu",
);
/** "2 chambres de 14 m² et 11 m² au sol" are not 25 m² each. */
const OF_ROOMS = new RegExp(
  `((?<![\\p{L}\\d])(?:${COUNT}\\d?)(?:\\s\\p{L}+){1,3}?)(\\s(?:de|à|von|mit|zu|me|nga|prej)\\s|\\s\\()(${NUMBER}\\s?(m²|m2|qm|m)(?:${more(4)})+)(?: au sol)?`,
  "giu",
);
/** "Parkett: Wohnzimmer 32 m² und Flur 17 m² abschleifen und versiegeln" */
const DONE_BEHIND =
  /(\p{L}+): ([^:\n]*\d ?(?:m²|m2|qm|m)) ((?:neu )?\p{Ll}+(?:en|ern|eln)(?: und \p{Ll}+(?:en|ern|eln))?)(?=\s*(?:[.;\n]|$))/gu;

const SIDES = `${NUMBER} ?[x×] ?${NUMBER}`;
const BESIDE_WALLS = new RegExp(
  `(?<!\\p{L})(\\p{L}{3,}) (${SIDES} ?m)(?=[,:] [^.\\n]*${form("wall")})`,
  "giu",
);
/** "Wohnzimmer 5,20 x 4,10", on a line of its own */
const ROOM = new RegExp(
  `(?<=^[^\\p{L}\\d]*)(\\p{L}[^\\d\\n:]+?) ?:? (${SIDES})(?: ?m)?(?=[ ,.;]*$)`,
  "gmu",
);

/** "Eine von 15 m und die andere von 8 m", "njona 4x5 m, tjetra 3x4" */
const OF = "(?:(?:von|mit|hat|ist|de|fait|me|ka|eshte) )?";
const SIZE = `((?:${SIDES}|${NUMBER}|\\p{L}{3,})(?: ?(?:m²|m2|qm|quadratmetern?|m[èe]tres? carr[ée]s?|metra katror[ëe]?|m(?:eter|[èe]tres?|etra)?))?)(?![\\p{L}\\d])`;
const BOTH = new RegExp(
  `(?<!\\p{L})(?:l['’])?${form("first")} ${OF}${SIZE},?(?: ${form("and")})? (?:l['’]|(?:das|die|der) )?${form("other", "first")} ${OF}${SIZE}`,
  "giu",
);

/** Where only one of them has a unit, it is that of both. */
function bothOf(one: string, other: string): string | undefined {
  const unit = [one, other].flatMap((size) => figuresIn(size)).find((size) => size.unit)?.unit;
  const [first, second] = [one, other].map(
    (size) => figuresIn(size)[0] ?? figuresIn(`${size} ${unit}`)[0],
  );
  if (!unit || first?.unit !== unit || second?.unit !== unit) return undefined;
  return sumOf(`${first.qty} ${unit}, ${second.qty} ${unit}`, unit);
}

const ROW = /^([^:\n\d]+?) ?: (\d[^:\n]+)$/gmu;

/** "Wände und Decke streichen: 45 m² und 18 m²": each thing has its own. */
function paired(line: string, heading: string, row: string): string {
  const [things, sizes] = [partsOf(heading), row.split(LISTED)];
  const isEach = things.length === sizes.length && sizes.every(loneFigure);
  return isEach
    ? things.map(({ text, joint }, at) => `${joint}${text} ${sizes[at]}`).join("")
    : line;
}

/** "Küche 12 m², Bad 8 m²: Boden fliesen" */
export function areaOf(rooms: string): string {
  const areas = figuresIn(rooms).filter(({ unit }) => unit === "m²");
  return areas.length > 1 ? sumOf(rooms, "m²") : measureIn(rooms);
}

function sumOf(sizes: string, unit: string): string {
  const figures = figuresIn(sizes).filter((figure) => figure.unit === unitNamed(unit));
  const sum = figures.reduce((total, { qty }) => total + qty, 0);
  return `${String(Math.round(sum * 100) / 100).replace(".", ",")} ${unit}`;
}

/** "Le balcon fait 8 m²", "die Terrasse ist 5 x 4 m gross": the place, and what it measures */
export function placeSize(text: string): { place: string; size: string; unit: string } | null {
  const [figure, more] = figuresIn(text);
  const [, place = ""] = MEASURES.exec(text.slice(0, figure?.from)) ?? [];
  const isSize = figure?.kind === "product" || figure?.kind === "measure";
  if (naming(place).length === 0 || !isSize || figure.unit === "Stk" || more) return null;
  const isMore = naming(text.slice(figure.to)).some((word) => !says("dimension", word));
  const unit = figure.unit ?? "";
  return isMore
    ? null
    : { unit, place, size: `${String(figure.qty).replace(".", ",")} ${figure.unit}` };
}
/** "La chambre de mon fils", "das Zimmer meiner Tochter" */
const WHOSE =
  "(?:(?:de|von) (?:ma|mon|mes|notre|nos|meine[mnr]|unsere[mnr]) \\p{L}+|des \\p{L}+|(?:meine|unsere)[rs] \\p{L}+|der (?:kinder|eltern))";
const MEASURES = new RegExp(
  `^\\s*(?:${form("joint")}\\s+)?(?:${form("article")}\\s*['’]?)?(?:${COUNT} )?((?:salle d(?:e |['’]))?\\p{L}+) (?:[ei] |${WHOSE} )?${form("measures")} (?:${form("about")} )?$`,
  "iu",
);

/** "Fensterreinigung im Büro (90 m²)": what the place measures stands beside the work. */
export function besidesPlace(work: Work): Work {
  const [figure] = figuresIn(work.text);
  const [, place = ""] = SIZED.exec(work.text.slice(0, figure?.from)) ?? [];
  const isIts = (namesPlace(norm(place)) || says("around", place)) && !isFacade(norm(place));
  if (figure?.unit !== "m²" || !isIts) return work;
  return { ...work, text: without(work.text, figure), details: measureIn(work.text) };
}
/** "Im Büro (Parterre, 90 m²)", "une boutique de 90 m²" */
const SIZED = /(\p{L}+)\s*(?:\([^()]*|\s(?:von|mit|de|me|prej|ca\.?)\s)?\s*$/iu;

/** It is proposed for what is done to its floor and ceiling. */
export function inArea(work: Work, area: string): void {
  const service = serviceIn(work.text);
  if (hasFigure(work.text) || service?.unit !== "m²" || isOnWalls(service)) return;
  // "Büros (220 m²): Böden wischen, Küche putzen"
  const isPart = (word: string) => namesRoom(word) || says("balcony", word) || namesAppliance(word);
  if (isCleaning(work.text) && words(work.text).some(isPart)) return;
  work.text = `${area} ${work.text}`;
  // "4.5 Zimmer, 105 m². Ich brauche eine Endreinigung"
  work.isSum = !isCleaning(work.text);
}

export const isFlooring = (text: string) =>
  /^(?:Laminat|Vinyl|Parkett v|Teppich|Bodenbelag)/.test(serviceIn(text)?.de ?? "");

const hasArea = (text: string) => figuresIn(text).some(({ unit }) => unit === "m²");
/** Also one that nobody knows: "in beiden Zimmern Kork, 28 m²" */
const isFloor = (text: string) => isFlooring(text) || serviceIn(text) === null;

const WAY = /^(?:allees?|weg|wege|platz|sitzplatz|rrug\p{L}*)$/u;
const BATH = /^(?:bains?|sdb)$/;

/** "Balkon sanieren, 9 m². Neu abdichten und fliesen": as large as the place */
function placeOf(works: readonly Work[], at: number): Work | undefined {
  const { text = "" } = works[at] ?? {};
  if (words(text).some(namesRoom)) return undefined;
  const isDone = hasVerb(text);
  const isPlaceOf = ({ text }: Work) =>
    figuresIn(text)[0]?.unit === "m²" &&
    // "La terrasse fait 15 m². On voudrait des dalles."
    (isDone || placeSize(text) !== null) &&
    words(text).some(
      (word) => BATH.test(word) || WAY.test(word) || says("balcony", word) || says("wet", word),
    );
  return works.slice(Math.max(0, at - NEAR), at).findLast(isPlaceOf);
}

const isOfWalls = ({ text }: Work) =>
  figuresIn(text)[0]?.unit === "m²" &&
  (words(text).some((word) => says("wall", word)) || isOnWalls(serviceIn(text)));

/** "Putz auf 15 m² abschlagen" */
const isBare = (text: string) => /^(?:Putz ab|Tapeten ent)/.test(serviceIn(text)?.de ?? "");

const isPlaster = (text: string) => /putz$|^Spachtel/.test(serviceIn(text)?.de ?? "");
const PAINTED =
  /^\s*(?:(?:bitte|danach|dann|neu|wieder|alles|me|e|i) )*(?:streichen|(?:re)?peindre|lye?r?|ngjyros\p{L}*)[\s.]*$/iu;

/** "Wandfliesen" are "Fliesen". */
const isKind = (word: string, thing: string) =>
  word === thing || (TILES.test(thing) && word.endsWith(thing));
const TILES = /^(?:fliesen|platten|plattli)$/;

/** "Alter Teppich raus und neues Laminat rein, 30 m²" */
const comesFor =
  (gone: Work) =>
  ({ text }: Work): boolean =>
    removes(gone.text) &&
    !/^(?:Abbruch|Entkern)/.test(serviceIn(gone.text)?.de ?? "") &&
    !removes(text) &&
    !ELSEWHERE.test(text) &&
    figuresIn(text)[0]?.unit === "m²" &&
    !isOnWalls(serviceIn(text)) &&
    (says("new", text) || words(text).some(isMaking));

/** "Daneben ein Rollrasen" */
const ELSEWHERE =
  /^\s*(?:(?:und|et|dhe|edhe) )?(?:daneben|dahinter|davor|ringsum|rundherum|(?:juste )?à c[ôo]té|derri[èe]re|devant|autour|anash|ngjitur|prapa|p[ëe]rreth)(?!\p{L})/iu;

const STUMPS =
  /(?<!\p{L})(?:wurzelst[öo]cke|stubben|baumst[üu]mpfe|souches|trungjet|cungat)(?!\p{L})/iu;

/**
 * "Die Decke hat Schimmel, 4 m². Danach streichen": what was measured before is proposed. What goes was everywhere:
 * "6 m² Boden und 22 m² Wand fliesen, die alten Fliesen müssen runter".
 */
export function carried(works: Work[]): Work[] {
  for (const [at, work] of works.entries()) {
    // "2 Tannen fällen und die Wurzelstöcke entfernen"
    const trees = figuresIn(works[at - 1]?.text ?? "").find(({ kind }) => kind === "count");
    const isOfTrees =
      serviceIn(works[at - 1]?.text ?? "")?.unit === "Baum" && !hasFigure(work.text);
    if (isOfTrees && trees && STUMPS.test(work.text)) work.text = `${trees.qty} ${work.text}`;
    if (!work.isAsked || hasFigure(work.text) || serviceIn(work.text)?.unit !== "m²") continue;
    const said = words(work.text);
    // "Endreinigung 78 m². Den Backofen auch putzen"
    if (said.some(namesAppliance)) continue;
    const things = said.filter((word) => namesSide(word) || isThing(word));
    // "Teppich entfernen 35 m², danach Laminat"
    const isOther = (text: string) => isFlooring(text) && removes(text) !== removes(work.text);
    const isSame = ({ text }: Work) =>
      figuresIn(text)[0]?.unit === "m²" &&
      (things.some((thing) => words(text).some((word) => isKind(word, thing))) ||
        (isBare(text) && things.some((thing) => says("wall", thing))) ||
        // "Putz auf 15 m² erneuern, danach bitte streichen"
        (things.length === 0 && PAINTED.test(work.text) && isPlaster(text)) ||
        (isFlooring(work.text) && isOther(text))) &&
      said.filter(namesRoom).every((room) => words(text).includes(room));
    const before = works.slice(Math.max(0, at - NEAR), at).filter(isSame);
    // "Alte Tapete entfernen, Wände spachteln, 62 m²"
    const behind = works.slice(at + 1, at + NEAR);
    const next = isBare(work.text)
      ? behind.find(isOfWalls)
      : (behind.slice(0, 1).find(comesFor(work)) ??
        // "Neue Terrasse, 6 x 4 m. Der alte Holzbelag muss weg."
        (says("old", work.text) ? works.slice(at - 1, at).find(comesFor(work)) : undefined));
    const beside = next ?? (isOnWalls(serviceIn(work.text)) ? undefined : placeOf(works, at));
    const same = before.length > 0 || !beside ? before : [beside];
    const sizes = same.slice(removes(work.text) ? 0 : -1).map(({ text }) => measureIn(text));
    // "Teppich raus und Parkett verlegen, 32 m²": the same floor
    const isOnly = ({ text }: Work) =>
      same.some((it) => it.text === text) || !hasArea(text) || !isFloor(text);
    // "Tapete ab und neu streichen, 35 m²", "Fassade dämmen 240 m², danach streichen": the same wall
    const isSameWall =
      next !== undefined &&
      next === behind[0] &&
      isBare(work.text) &&
      // But "Tapeten ab und Fassade dämmen, 150 m²", "Tapeten ab und eine Wand abbrechen"
      words(next.text).some(isFacade) === said.some(isFacade) &&
      !/^(?:Abbruch|Ständerwand|Mauerwerk)/.test(serviceIn(next.text)?.de ?? "");
    const isSameFacade = before.length > 0 && said.some(isFacade);
    const isSameFloor = isOther(same[0]?.text ?? "") && works.every(isOnly);
    // "Notre salle de bain fait 2,5 m sur 3 m. Refaire le carrelage au sol."
    const isItsFloor = same[0] === beside && beside !== next && says("floor", work.text);
    const isSum =
      // "Fenster putzen, Lager nach Umbau reinigen 320 m²"
      isCleaning(work.text) ||
      (!isItsFloor && !(sizes.length === 1 && (isSameWall || isSameFacade || isSameFloor)));
    if (sizes.length > 0)
      Object.assign(work, { text: `${sumOf(sizes.join(", "), "m²")} ${work.text}`, isSum });
  }
  return works;
}

/**
 * "Façade : nettoyage, fissures et peinture, en tout 160 m²": the size of all works of a sentence. It is sure for those
 * on the same thing, and proposed for the others.
 */
export function addTotal(works: readonly Work[], parts: readonly Part[]): void {
  const said = parts.findLast(({ text }) => isTotal(text))?.text ?? "";
  const total = figuresIn(said).find(({ kind }) => kind === "measure");
  if (!total?.unit || total.unit === "Stk") return;
  const isIt = ({ qty, unit }: Figure) => qty === total.qty && unit === total.unit;
  const alike = works.filter(
    ({ text, isAsked, isTold }) =>
      isAsked &&
      !isTold &&
      (serviceIn(text)?.unit ?? total.unit) === total.unit &&
      figuresIn(text).every((figure) => isIt(figure) || figure.kind === "count"),
  );
  const hasIt = ({ text }: Work) => figuresIn(text).some(isIt);
  if (alike.length < 2 && alike.every(hasIt)) return;
  // "Peinture des murs et plinthes, total 120 m²": no skirting is measured like that.
  for (const work of works.filter((other) => hasIt(other) && !alike.includes(other)))
    work.text = without(work.text, figuresIn(work.text).find(isIt));
  const isDoing = (text: string, word: string) =>
    isVerb(word) ||
    // "Nettoyage haute pression"
    isCleaning(serviceIn(word)?.de ?? "") ||
    (VERB.test(asWritten(text, word) ?? word) && !namesRoom(word));
  const thingsOf = ({ text }: Work) => naming(text).filter((word) => !isDoing(text, word));
  for (const work of alike) {
    const others = alike.filter((other) => other !== work).flatMap(thingsOf);
    const isShared = (word: string) =>
      others.some((other) => isSameThing(other, word)) ||
      // "3 Zimmer Laminat raus und neues rein", but not "Zimmer und Flur"
      (namesRoom(word) && !others.some(namesRoom));
    if (!hasIt(work)) work.text += ` ${measureIn(said)}`;
    work.isSum ||= others.length > 0 && !thingsOf(work).every(isShared);
  }
}

/** "30 m² Wandfliesen und Bodenfliesen", "6 Innentüren und Außentüren": nobody knows how many of each. */
export function shareSize(works: readonly Work[], parts: readonly Part[]): void {
  const [, joined] = parts.filter(({ text }) => kindOf(text));
  for (const [at, last] of works.entries()) {
    const first = works[at - 1];
    const [one, other] = [kindOf(first?.text ?? ""), kindOf(last.text)];
    if (!first || !joined || !isClose(joined.joint) || !one || one.kind !== other?.kind) continue;
    const [before, ...more] = figuresIn(first.text);
    const [behind, ...others] = figuresIn(last.text);
    const figure = before ?? behind;
    const isOfBoth = before ? before.from < one.at : behind && behind.from > other.at;
    // "Carrelage au sol et aux murs, 22 m² pour les murs"
    const isOfLast = !before && words(last.text.slice(figure?.to)).some(namesSurface);
    if (!figure || !isOfBoth || isOfLast || (before && behind) || more.length + others.length > 0)
      continue;
    const open = before ? last : first;
    open.text = `${String(figure.qty).replace(".", ",")} ${figure.unit ?? ""} ${open.text}`;
    first.isSum = true;
    last.isSum = true;
  }
}

/** "Zimmer 4 x 5 m, Wände und Decke streichen": the room's floor is as large as its ceiling. */
export function sizeCeiling(works: readonly Work[], parts: readonly Part[]): void {
  sizeByRooms(works);
  for (const wall of works) {
    const [figure, more] = figuresIn(wall.text);
    const before = wall.text.slice(0, figure?.from);
    const isRooms =
      words(`${wall.text} ${wall.details ?? ""}`).filter(namesRoom).length < 2 &&
      !words(before).some(namesSurface);
    if (figure?.unit !== "m²" || more || !isRooms || !says("wall", wall.text)) continue;
    const flat = works.filter(({ text }) => says("ceiling", text) && !hasFigure(text));
    if (flat.length === 0) continue;
    // "Kinderzimmer 14 m², Schlafzimmer 18 m², Wände und Decken streichen": the ceilings of both
    const rooms = works
      .slice(0, works.indexOf(wall))
      .filter(({ text }) => hasMeasure(text) && words(text).some(namesRoom) && isPlain(text));
    const all = rooms.reduce((sum, { text }) => sum + (figuresIn(text)[0]?.qty ?? 0), figure.qty);
    const size = rooms.length > 0 ? `${String(all).replace(".", ",")} m²` : measureIn(wall.text);
    for (const work of flat) {
      work.text += ` ${size}`;
      if (rooms.length === 0) continue;
      work.details = [...rooms, wall].map(({ text }) => measureIn(text)).join(" + ");
      // "Wohnzimmer (28 m²), Flur und Küche (12 m²)": nobody measured the ceiling of the corridor.
      work.isSum = parts.some(({ text }) => words(text).some(namesRoom) && !hasMeasure(text));
    }
    // Like those of the rooms before, its walls measure more than its floor.
    if (rooms.length > 0) wall.isSum = true;
    else {
      wall.text = wall.text.slice(0, figure.from) + wall.text.slice(figure.to);
      wall.isSum = false;
    }
  }
}

/** "Wohnzimmer (28 m²) und Flur streichen, Wände und Decke": at least what was measured */
function sizeByRooms(works: readonly Work[]): void {
  const isOpen = ({ text }: Work) => says("ceiling", text) && !hasFigure(text);
  const isSized = ({ text }: Work) => says("wall", text) && hasFigure(text);
  const rooms = works.filter(
    ({ text }) => hasMeasure(text) && words(text).some(namesRoom) && isPlain(text),
  );
  if (rooms.length === 0 || works.some(isSized)) return;
  const size = sumOf(rooms.map(({ text }) => measureIn(text)).join(", "), "m²");
  for (const work of works.filter(isOpen))
    Object.assign(work, { text: `${work.text} ${size}`, isSum: true });
}

const isPlain = (text: string) =>
  serviceIn(text)?.de === "Wände streichen" && !words(text).some(namesSurface);

export const isTotal = (text: string) => TOTAL.test(folded(text));
const TOTAL = new RegExp(
  `${form("together")}:?(?: ${form("about")})* \\d|\\d ?(?:m²|m2|qm|m|ml|lfm|stuck|stk|pieces|cope)? ${form("together")}`,
  "iu",
);
