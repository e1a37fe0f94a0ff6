// Sizes that a letter tells apart from their rooms are put beside them.

import { isCleaning, isRemoval } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import { MARKS } from "../marks.ts";
import {
  hasFigure,
  hasMeasure,
  isOnWalls,
  isPlace,
  isThing,
  namesPlace,
  namesRoom,
  naming,
  serviceIn,
} from "../roles.ts";
import { LISTED } from "./joints.ts";
import { sumOf } from "./sizes.ts";
import { SIDES } from "./summed.ts";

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

/** "Wohnzimmer und Flur streichen. Das Wohnzimmer hat 28 m², der Flur 9 m²": as if each size stood beside its room */
export const withRoomSizes = (letter: string) =>
  letter.replace(TOLD_BELOW, (all, wish: string, told: string) => {
    if (hasMeasure(wish) || tellsWalls(letter)) return all;
    // "Parkett verlegen. Das Zimmer hat 13 m², der Flur 6 m²": in both
    if (isFloorWork(wish) && !words(wish).some(namesRoom)) {
      const rooms = [...told.matchAll(ROOM_SIZE)].map(([, room, size]) => `${room} ${size}`);
      return `${besidesEnd(wish)}: ${rooms.join(", ")}. `;
    }
    let text = wish;
    let end = 0;
    for (const { 1: room = "", 2: size = "" } of told.matchAll(ROOM_SIZE)) {
      const [first = "", ...more] = room.split(" ");
      const stem = first.length > 3 ? first.slice(0, -1) : first;
      const named = new RegExp(
        `(?<!\\p{L})${[`${stem}\\p{L}{0,2}`, ...more].join(" ")}(?!\\p{L})`,
        "iu",
      );
      if (!namesRoom(norm(first)) || !named.test(text)) return all;
      text = text.replace(named, `$& (${size})`);
      end = text.lastIndexOf(`(${size})`) + size.length + 2;
    }
    // "Den Teppich im Zimmer und im Büro entfernen und Parkett verlegen": both in both rooms
    const [first = "", ...others] = text.slice(end).split(LISTED);
    const done = text.slice(0, end) + first;
    const areSeveral = others.some((part) => isOnSame(part, done));
    const areBeside = BESIDE.test(text.slice(0, end));
    return areSeveral && areBeside ? `${besidesEnd(wish)}, zusammen ${sumOf(told, "m²")}. ` : text;
  });
const besidesEnd = (sentence: string) => sentence.replace(/[.!?\s]+$/, "");
const isFloorWork = (text: string) =>
  serviceIn(text)?.unit === "m²" && !isOnWalls(serviceIn(text)) && !isCleaning(text);
/** "Parkett verlegen", "neue verlegen", but neither "2 Fenster putzen" nor "neue Sockelleisten" */
function isOnSame(text: string, done: string): boolean {
  const service = serviceIn(text);
  const isNamed = says("new", text) || words(text).some(isThing);
  return (
    !hasFigure(text) &&
    isNamed &&
    (!service || (service.unit === "m²" && isOnWalls(service) === isOnWalls(serviceIn(done))))
  );
}

/** "im Zimmer (16 m²) und im Büro (12 m²)" */
const BESIDE = new RegExp(
  `(?:^|\\s)\\p{L}+(?: \\([^()]+\\)(?:,| ${form("and")}| e)(?: (?:im|in der|dans|du|de la|de l['’]|n[ëe]|la|le))* ?\\p{L}+)+ \\([^()]+\\)$`,
  "iu",
);
const SIZED_ROOM = `(?:${form("article")} |l['’])?(\\p{L}{2,}(?: (?:de|à|[ei]|[st][ëe]) \\p{L}+)?)(?: ${form("measures")})?(?: ${form("about")}){0,3} (\\d[\\d.,]* ?(?:m²|m2|qm))(?: (?:grundfläche|bodenfläche|au sol|gro(?:ss|ß)))?`;
const ROOM_SIZE = new RegExp(SIZED_ROOM, "giu");
const TOLD_BELOW = new RegExp(
  `(?<![^.!?\\n])([^.!?\\n]+[.!?]\\s+)(${SIZED_ROOM}(?:(?:,| ${form("and")}) ${SIZED_ROOM})+\\s*(?:[.!?]+(?=\\s|$)|$))`,
  "gimu",
);
/** "Die Wandfläche ist 95 m²": that is what is painted, but not "die Raufaser muss runter, 30 m² Wandfläche" */
const tellsWalls = (letter: string) =>
  letter
    .split(/[.!?\n]+(?=\s|$)/)
    .some((sentence) => OF_WALLS.test(sentence) && !words(sentence).some(isRemoval));
const OF_WALLS = /(?<!\p{L})wandfl[äa]che|surface (?:des |de )?murs?|m[²2] de murs?/iu;

/** "Nous sommes un cabinet d'avocats à Dijon, 95 m²", "unsere Praxis (Physiotherapie, 180 m²)": what is cleaned, however it is called */
export function withPremises(letter: string): string {
  const text = letter.replace(I_AM, (said, who: string) => (naming(who).some(isThing) ? said : ""));
  const called = text
    .replace(WE_ARE, (_, size: string) => `Büro, ${size}`)
    .replace(WE_LEAVE, (_, size: string, next: string) => `Wohnung, ${size}. ${next.toUpperCase()}`)
    .replace(KIND_OF_PLACE, (said, room: string) => (namesPlace(norm(room)) ? `${room} (` : said));
  // Whether a whole letter speaks of cleaning takes long to tell.
  return called !== text && isCleaning(text) ? called : text;
}
const I = "(?<=(?:^|[.!?,\\n])\\s*)(?:wir sind|ich bin|nous sommes|je suis|on est|jemi|jam)";
const SIZE = `(?:${form("about")} ){0,3}\\d[\\d.,]* ?(?:m²|m2|qm)`;
const WE_ARE = new RegExp(
  `${I} ${form("one")} [^.,!?:\\n\\d]{3,60},? (?:(?:mit|auf|de|sur|me) )?(${SIZE})(?=\\s*(?:[.!\\n]|$))`,
  "giu",
);
/** "Je quitte mon appartement de 3.5 pièces (75 m²) le 30 juin et j'ai besoin d'un nettoyage" */
const WE_LEAVE = new RegExp(
  `(?<=(?:^|[.!?,\\n])\\s*)(?:(?:je|nous|on) (?:quitt|rend)|(?:wir|ich) (?:verlass|k[üu]ndig|geb)|(?:po )?(?:largoh|l[ëe]sh))\\p{L}* (?:[^.!?\\n]|\\.(?=\\d))*?(${SIZE})\\)?[^,!?\\n]{0,25}? ${form("and")} (\\p{L})`,
  "gimu",
);
/** "Je suis dentiste, cabinet de 95 m² à nettoyer" */
const I_AM = new RegExp(`${I} (\\p{L}{3,}(?: \\p{L}+)?), (?=\\p{L}[^.,!?\\n\\d]* ${SIZE})`, "giu");
const KIND_OF_PLACE = /(\p{L}{3,}) \(\p{L}[^(),\d]{3,30}, (?=\d[\d.,]* ?(?:m²|m2|qm)\))/gu;

/** "Zimmer 4 x 5 m, Wände und Decke streichen": as large as its floor */
export const withFloors = (letter: string) =>
  letter.replace(BESIDE_WALLS, (said, room: string, size: string) =>
    namesRoom(norm(room)) ? `${room} ${sumOf(size, "m²")}` : said,
  );
const BESIDE_WALLS = new RegExp(
  `(?<!\\p{L})(\\p{L}{3,}) (${SIDES} ?m)(?=[,:] [^.\\n]*${form("wall")})`,
  "giu",
);
