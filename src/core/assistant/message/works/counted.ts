// Things that are counted room by room or kind by kind: "Steckdosen: Küche 4, Bad 2" are 6.

import { form, says } from "../../words/lexicon.ts";
import { COUNT, numberOf } from "../../words/quantities.ts";
import { folded, words } from "../../words/text.ts";
import { NUMBER as NAMED } from "../marks.ts";
import { isOnWindows, isPlace, isThing, OFFER, serviceIn } from "../roles.ts";
import { LISTED } from "./joints.ts";
import { FIRST_SIZE } from "./units.ts";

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
  `(?:(?<=\\p{L}),)?(?:^| )(?=\\d)(${OF_KIND}(?:(?:,| ${form("and")}) ${OF_KIND})+)(?<!\\([^()]*)`,
  "gimu",
);

/** "Steckdosen: Küche 4, Bad 2", "fenêtres (salon 3, cuisine 1), soit 4 en tout" */
const IN_ROOM =
  "\\p{L}[^\\d,;:.()\\n]* \\d{1,2}(?: ?(?:x|stk|stück|pi[èe]ces|cop[ëe]))?(?![\\p{L}\\d.,]\\d| ?m)";
const IN_ROOMS = new RegExp(
  `(?<=^[\\s\u0086]*|[.:!?]\\s+)([^\\d:.()\\n]{4,60}?) ?(?::|\\() ?(${IN_ROOM}(?:(?:,| ${form("and")}) ${IN_ROOM})+)\\)?(?:,? [^\\d,.\\n]*\\d{1,2}(?: (?:stück|stk|pi[èe]ces|cop[ëe]))?(?: ${form("together")})?)?(?=[\\s.]*$|\\.\\s)`,
  "gimu",
);

/** "8 Steckdosen, 3 in der Küche und 5 im Flur", "2 Dachfenster, eins 78x118 und eins 55x98": how they are divided */
const SOME = `(?:${COUNT}\\d?|eins|${form("one")})`;
const THERE = `(?:(?:davon|${form("where")}|en|f[üu]rs?|pour|p[ëe]r) |[àa] l['’]|oben|unten|hinten|vorne?|lart|posht|brenda|jasht)[^\\d,.;:()\\n]*?`;
const OF_SOME = `${SOME} (?:${PIECES} )?(?:(?:davon |de |von |me )?\\d{2,3}(?: ?[x×] ?\\d{2,3}(?: ?cm)?| ?cm(?: (?:lang|long|${form("dimension")}))?)(?: ${THERE})?|${THERE})`;
const DIVIDED = new RegExp(
  `(?<![\\p{L}\\d.,])(${SOME}) ([^\\d,.;:()\\n]{4,40}?(?: \\([^()\\n]*\\))?)(?:,| ?:) (?:${form("partOf")} )?(${OF_SOME}(?:(?:,| ${form("and")}| e) ${OF_SOME})+)(?=( \\p{Ll}{3,}(?:en|ern|eln)(?: lassen)?| [àa] \\p{L}+(?:er|re))?\\s*(?:[.,;)!?\\n]|$))`,
  "giu",
);

/** "Fenster putzen, 8 unten und 6 oben", "8 Fenster unten und 6 oben" */
const EACH_THERE = new RegExp(
  `(?<=^[\\s\u0086]*|[.!?]\\s+)([^\\d,.;:()\\n]{4,40})(?:,| ?:) (${OF_SOME}(?:(?:,| ${form("and")}) ${OF_SOME}){1,19})(?=\\s*(?:[.;!?\\n]|$))`,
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
const IN_BRACKETS = /\)(?= \p{L})(?<=([^.\n,;:()]{4,60}) \(\d{1,2}\))/gu;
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
    ? // "2 Stück" in it would be taken for the number of all.
      `${total || sum} ${thing.trim()} (${each.join("/").replace(PIECES_OF, "$1x ")})`
    : said;
}
const PIECES_OF = new RegExp(`(\\d) ?${PIECES} `, "giu");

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

export const countedInAll = (message: string) =>
  message
    .replace(IN_BRACKETS, (end, thing: string) => (isCounted(thing) ? " Stück)" : end))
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
    .replace(IN_ROOMS, counted);
