// Several sizes of one work are added up: "3 Hecken (12 m, 8 m und 15 m)" are 35 m.

import { form } from "../../words/lexicon.ts";
import { COUNT, figuresIn, NUMBER } from "../../words/quantities.ts";
import { norm } from "../../words/text.ts";
import { hasFigure, isPlace, isThing, loneFigure, namesRoom, serviceIn } from "../roles.ts";
import { countedInAll } from "./counted.ts";
import { LISTED } from "./joints.ts";
import { partsOf } from "./parts.ts";
import { sumOf } from "./sizes.ts";
import { withUnits } from "./units.ts";

/** With the unit of that group */
const another = (group: number) =>
  `(?:,|\\s${form("and")}|\\s?[+&])\\s+${NUMBER}\\s?\\${group}(?!\\p{L})`;
/** What ends a row of two: "2 Zimmer (13 m², 17 m²)", but not "Laminat 13 m², 17 m² Parkett" */
const END_OF_TWO = "(?=\\s*(?:[).:;!?]|,(?!\\s*\\d)|$))";
/** "12 m², 14 m² et 10 m² au sol", "3 Hecken (12 m, 8 m und 15 m)" */
const SIZES = new RegExp(
  `(?<![\\p{L}\\d.,'’]|\\d |[x×*] ?)${NUMBER}\\s?(m²|m2|qm|m)(?:(?:${another(1)}){2,}(?: au sol)?|(?<![\\d\\s]m)${another(1)}(?: au sol)?${END_OF_TWO})`,
  "gimu",
);

/** "Ums ganze Haus rum sind das bestimmt 40 m", "tout autour de la maison ça doit faire 40 m" */
const IN_ALL = new RegExp(
  `(?<=[,.;:(]\\s*)(?:(?=[^,.;:\\d]*(?:ganz|rund|rings))(?:r?und|rings|um|im|in|auf)\\p{L}*(?: \\p{L}+){0,4} sind (?:das|es)|(?:(?:tout )?autour(?: d\\p{L}*['’ ] ?(?:l['’]|\\p{L}+ )?\\p{L}+)?,? )?ça (?:doit )?fai(?:t|re))(?: (?:bien|bestimmt|sicher|wohl|${form("about")})){0,9} (?=\\d)`,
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
  `(?<=\\p{L})([.!?]+)\\s+((?:von )?(?:au(?:ss|ß)en|innen|drau(?:ss|ß)en|drinnen)|(?:[àa] l['’])?(?:ext|int)[ée]rieur|dehors|dedans|jasht[ëe]?|brenda),? (?=(?:(?:${form("about")}|das sind|ça fait|jan[ëe]) ){0,3}\\d[\\d.,]* ?(?:m²|m2|qm)(?:[\\s.!?]*$|[.!?]\\s))`,
  "gimu",
);

/** The sizes of several rooms are one. */
export const summed = (message: string) => ofAllRooms(countedInAll(likeMetres(withUnits(message))));

/** Sizes are written as the steps behind read them. */
const likeMetres = (message: string) =>
  message
    .replace(OF_BOTH_SIDES, behindSides)
    .replace(OUTSIDE, (_, end: string, where: string) => ` (${where.toLowerCase()})${end} `)
    .replace(IN_ALL, (said) => (/ça/i.test(said) ? "ça fait " : "das sind "))
    .replace(LENT, "$& m")
    .replace(PLANTED, "Stück")
    .replace(HIGH_HEDGE, ", ")
    .replace(OF_FLOORS, (sizes) => sumOf(sizes.replace(SIDE_BY_SIDE, "$& m"), "m²"));

const ofAllRooms = (message: string) =>
  message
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

/** "3 Zimmer: 4x5, 3.5x4 und 3x3" */
const FLOOR =
  "(?<![\\d.,])1?\\d(?:[.,]\\d+)? ?[x×*] ?1?\\d(?:[.,]\\d+)?(?: ?m)?(?![\\p{L}\\d²]|[.,]\\d)";
const OF_FLOORS = new RegExp(
  `(?<=(?:zimmer|r[äa]ume|chambres|pi[èe]ces|dhoma)(?!\\p{L})[^.\\n\\d]{0,30})${FLOOR}(?:(?:,| ${form("and")}) ${FLOOR})+`,
  "giu",
);
const SIDE_BY_SIDE = /[\d.,]*\d ?[x×*] ?\d+(?:[.,]\d+)?(?! ?m|[\d.,]*\d)/gu;

/** "Hecken, 12 und 8 m", but not "zwischen 1 und 2 m hoch" */
const BARE = new RegExp(
  `(?<![x×]|zwischen|entre|mes|midis)\\s(${NUMBER}(?:, ${NUMBER})*,?\\s(?:${form("and")}|[&+])\\s${NUMBER}) ?(m)(?![\\p{L}\\d²³]|\\s${form("dimension")})`,
  "giu",
);
/** "2 chambres de 14 m² et 11 m² au sol" are not 25 m² each. */
const OF_ROOMS = new RegExp(
  `((?<![\\p{L}\\d])(?:${COUNT}\\d?)(?:\\s\\p{L}+){1,3}?)(\\s(?:de|à|von|mit|zu|me|nga|prej)\\s|\\s\\()(${NUMBER}\\s?(m²|m2|qm|m)(?:${another(4)})+)(?: au sol)?`,
  "giu",
);
/** "Parkett: Wohnzimmer 32 m² und Flur 17 m² abschleifen und versiegeln" */
const DONE_BEHIND =
  /(\p{L}+): ([^:\n]*\d ?(?:m²|m2|qm|m)) ((?:neu )?\p{Ll}+(?:en|ern|eln)(?: und \p{Ll}+(?:en|ern|eln))?)(?=\s*(?:[.;\n]|$))/gu;

export const SIDES = `${NUMBER}(?: ?m)? ?[x×] ?${NUMBER}`;
/** "Wohnzimmer 5,20 x 4,10", on a line of its own */
const ROOM = new RegExp(
  `(?<=^[^\\p{L}\\d]*)(\\p{L}[^\\d\\n:]+?) ?:? (${SIDES})(?: ?m)?(?=[ ,.;]*$)`,
  "gmu",
);

/** "Eine von 15 m und die andere von 8 m", "njona 4x5 m, tjetra 3x4" */
const OF = "(?:(?:von|mit|hat|ist|de|fait|mesure|me|(?:[ei] )?ka|eshte) )?";
const SIZE = `((?:${SIDES}|${NUMBER}|\\p{L}{3,})(?: ?(?:m²|m2|qm|quadratmetern?|m[èe]tres? carr[ée]s?|metra katror[ëe]?|m(?:eter|[èe]tres?|etra)?))?)(?![\\p{L}\\d])(?: (?:gro(?:ss|ß)|lang))?`;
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
