// A message in pieces: each names one work with its figures, or is talk.

import {
  asksForWork,
  isFamily,
  isRemoval,
  isToGo,
  isVerb,
  libRank,
  namesService,
} from "./library/index.ts";
import { COUNT, cutPrice, figuresIn, folded, oneOf, without } from "./quantities.ts";
import { norm, stems, words } from "./text.ts";
import { unitOf } from "./units.ts";
import { content, STOP } from "./words.ts";

export interface Sentence {
  text: string;
  /** It asks for a work; others are talk, unless they hold a figure or name a service of the catalog. */
  isWork: boolean;
  /** The work without the room that it is done in. */
  everywhere?: string;
  /** Its quantity is that of the rooms: "Zimmer 20 m², Flur 12 m², beide Laminat". */
  isSum?: boolean;
}

export function piecesOf(message: string): Sentence[] {
  const pieces: Sentence[] = [];
  let topic = "";
  let isList = false;
  let room = "";
  let asked = "";
  for (const line of message.split(SENTENCES)) {
    const sentence = line.replace(ITEM, "");
    const area = room;
    room = sentence.endsWith(":") && isArea(sentence) ? measureIn(sentence) : "";
    if (room) continue;
    const before = pieces.at(-1)?.text ?? "";
    const parts = partsOf(sentence.replace(GREETING, "").trim()).map((part) =>
      painted(
        asked || (isSurface(part.text) && before) || (PAINTER.test(topic) ? "streichen" : ""),
        under(topic, part),
      ),
    );
    const trade = TRADE.exec(sentence)?.[0];
    const isTopic = sentence.endsWith(":") && (trade !== undefined || !asksForWork(sentence));
    topic = isTopic ? (trade ?? sentence).slice(0, -1) : "";
    asked = sentence.endsWith(":") && !isTopic && !hasFigure(sentence) ? sentence : "";
    if (trade && !hasFigure(sentence)) continue;
    // "Vielen Dank für die Badsanierung und die Beratung" asks for nothing.
    const end = parts.findIndex(({ text }) => isThanks(text));
    const start = pieces.length;
    addWorks(pieces, end < 0 ? parts : parts.slice(0, end), isList);
    for (const piece of pieces.slice(start)) {
      // "Zimmer (14 m²): Laminat verlegen"
      if (area && !hasFigure(piece.text) && libRank(piece.text)[0]?.e.unit === "m²") {
        piece.text += ` ${area}`;
        piece.isSum = true;
      }
      if (line === sentence || !isShort(piece.text) || piece.isWork) continue;
      piece.isWork =
        scoreOf(piece.text) >= THING || (line.startsWith(BULLET) && !isPlace(piece.text));
    }
    isList = sentence.endsWith(":");
  }
  return pieces;
}

/** "Wohnung streichen: Wände 180 m², Decken 75 m², 6 Türen" */
function painted(asked: string, part: Part): Part {
  const verb = words(asked).find((word) => PAINTS.test(word));
  return verb && hasFigure(part.text) ? lendOn(part, { text: asked, joint: "" }, verb) : part;
}

/** "Malerarbeiten: Wände 180 m², 6 Türen" */
const PAINTER = /maler/i;

/** "Decken 85 m²" below "Wände streichen 210 m²" */
const isSurface = (text: string) => {
  const said = telling(text);
  return said.length > 0 && said.every((word) => WALLS.test(word));
};
const WALLS = /^(?:(?:zimmer)?decken?|wande?|murs?|plafonds?|muret?|tavan\p{L}{0,3})$/u;

const PAINTS = /^(?:streich|gestrich|malen$|repeind|peind|peint|ngjyr|lye)/;

/** "Kostenvoranschlag Maler:" */
const TRADE = /\p{L}*(?:arbeiten|maler|gipser|plattenleger|fliesenleger)\s*:$/iu;

/** Begin a line of a list, with and without a bullet: what stands there is wanted, also without a verb. */
export const BULLET = "\ue001";
export const LINE = "\ue002";
const ITEM = /^[\ue001\ue002]/;
const isShort = (text: string) => words(text).length <= 5;

const measureIn = (text: string) => {
  const [figure] = figuresIn(text);
  return figure ? text.slice(figure.from, figure.to) : "";
};

/** "Fliesen: Wand 18 m², Boden 6 m²" */
function under(topic: string, part: Part): Part {
  const text = `${topic} ${part.text}`;
  const isMissing = scoreOf(topic) >= THING && scoreOf(text) > scoreOf(part.text);
  return isMissing && figuresIn(part.text)[0]?.unit ? { ...part, text } : part;
}

/** "Hallo Malermeister," */
const GREETING =
  /^\s*(?:hallo|hi|hoi|moin|guten (?:tag|morgen|abend)|gr[üu]e?zi|liebe[rs]?|bonjour|bonsoir|salut|p[ëe]rsh[ëe]ndetje|tung|mir[ëe]dita)(?:\s+(?:(?:herr|frau|monsieur|madame)\s+)?\p{L}+)?\s*[,!]/iu;

const THANKS = new RegExp(
  `^(?:(?:mit |avec (?:nos |mes )?)?${oneOf("freundliche[nr]?, beste[nr]?, viele[nr]?, liebe[nr]?, herzliche[nr]?, schone[nr]?")} gru|(?:avec (?:nos |mes )?)?${oneOf(`
    lg, mfg, vg, gruss, gruesse?, grusse, tel, telefon, natel, handy, mobile?, e-?mail, adress?e?, adr, cordialement,
    salutations,
    meilleures salutations, merci, danke, (?:vielen|besten|herzlichen) dank, faleminderit, flm, rrofsh\\p{L}*`)}(?!\\p{L}))`,
  "u",
);

const isThanks = (text: string) =>
  THANKS.test(folded(text.trim())) && !figuresIn(text).some(({ unit }) => unit);

// ---- Sentences ----

/** Their full stop ends no sentence. */
const SHORT = stems(`
  z, B, ca, inkl, Inkl, exkl, bzw, evtl, ev, ggf, vgl, max, min, resp, usw, etc, lfd, div, zzgl, Stk, St, Ste, Nr, Str,
  str, Hr, Fr, Fam, Dr, M, Tel, Pos, env, No, rr, i, A, u, a, d, h`).join("|");

/** "4 Std. Regie", but not "Laub entfernen 4 Std." */
const HOURS = "(?:^|[,;:\\n\ue001\ue002]|und|et)\\s*\\d+(?:[.,]\\d+)?\\s?Std";

const CLOSING =
  "(?:[Gg]r(?:uss|uß|üsse|üße)|[Ll][Gg]|[Mm]f[Gg]|[Mm]erci|[Dd]anke|[Ff]lm|[Ff]aleminderit)";

const SENTENCES = new RegExp(
  [
    "\\n",
    ";",
    "[•·]",
    "(?<=^|\\s)[-–*]\\s+",
    `(?<!(?<!\\p{L})(?:${SHORT})|${HOURS})[.!?]+\\s+(?=\\p{Lu})`,
    "[.!?]+\\s*$",
    `(?<=\\p{L}{3})(?<!(?<!\\p{L})(?:${SHORT})|${HOURS})[.!?]+\\s+(?=\\p{L}|\\d)`,
    // "Zaun 20 m, Preis je Meter 85 €"
    `,\\s+(?=(?:[Pp]reis|[Pp]rix|[ÇçCc]mimi)\\s+(?:je|pro|par|per|au|le)\\s)`,
    // "Dachrinne neu machen Gruss Horst"
    `\\s+(?=${CLOSING}(?:\\s+\\p{L}+){0,2}\\s*$)`,
    // "Wandfliesen: 24 m²" is one work.
    `(?<=:)\\s+(?!${COUNT})`,
  ].join("|"),
  "gmu",
);

// ---- The parts of a sentence ----

interface Part {
  text: string;
  /** What parts it from the one before. */
  joint: string;
}

const SAID = stems(
  "das sind, das waren, das ist, sind so, sind ca, sind etwa, jane, jan, elle fait, il fait, ca fait, soit",
);
/** "Die Wand zwischen Küche und Bad" */
const BETWEEN = "(?<!\\p{L})(?:zwischen|entre|mes|midis)\\s+(?:\\p{L}+\\s+){0,2}\\p{L}+";
const JOINTS = new RegExp(
  `(,\\s+(?:(?:und|plus|sowie|ausserdem|zusätzlich|dann|danach|anschliessend|et|puis|dhe|edhe|pastaj)\\s+)?|,(?=\\p{L})|\\s*[+&]\\s*|\\s+/\\s+|(?<!${BETWEEN})\\s+(?:${stems(`
    und dann noch, und dann, und auch, und dazu, dazu, und, sowie, plus, ausserdem, außerdem, zusätzlich, danach,
    anschliessend, anschließend, nachher, dann, inkl\\., inklusive, si dhe, si edhe, dhe, edhe, gjithashtu, pastaj, mandej,
    e(?= (?:me|nj[ëe]) ),
    ainsi que, et puis, et, puis, ensuite, y compris`).join(
    "|",
  )})\\s+|\\s+(?=(?:${SAID.join("|")})\\s))`,
  "iu",
);
/** "Wände und Decken" belong together rather than what a comma parts. */
const isClose = (joint: string) => /^\s+(?:und|et|dhe|edhe|&)\s+$/iu.test(joint);

function partsOf(sentence: string): Part[] {
  // "Mauer (12 m lang, 1,5 m hoch)" is one part.
  const whole = sentence.replace(/\([^()]*\)/g, (aside) =>
    scoreOf(aside) > 0 ? aside : aside.replace(/,\s+/g, "; "),
  );
  const split = whole.split(JOINTS);
  const parts: Part[] = [];
  for (let at = 0; at < split.length; at += 2) {
    const [first = "", ...more] = byFigures(split[at] ?? "");
    parts.push({ text: first, joint: split[at - 1] ?? "" });
    for (const text of more) parts.push({ text, joint: " " });
  }
  return withVerbs(renewed(parts.filter(({ text }) => text.trim())));
}

/** "Alte Fliesen raus, neue verlegen": what is new is what was old. */
function renewed(parts: readonly Part[]): Part[] {
  let thing = "";
  return parts.map((part) => {
    if (thing && scoreOf(part.text) === 0) {
      const text = part.text.replace(NEW_ONES, (said) =>
        /ne?[ou]/i.test(said) ? `${said} ${thing}` : `${thing} ${said}`,
      );
      if (text !== part.text) return { ...part, text };
    }
    const said = part.text.match(/\p{L}+/gu) ?? [];
    const isOld = said.some((word) => isRemoval(norm(word)));
    const isThing = (word: string) => namesService(word) && !isVerb(word) && !namesPlace(word);
    thing = (isOld && said.find((word) => isThing(norm(word)))) || "";
    return part;
  });
}

const NEW_ONES =
  /(?<!\p{L})(?:neue[nrs]?(?= (?:verlegen|montieren|einbauen|setzen|rein|hin)(?!\p{L}))|t[ëe] rejat?(?!\p{L})|(?:du|un|le|de|des) nouve\p{L}+(?=[\s,.]*(?:\d|$)))/iu;

/** "6 Steckdosen 3 Schalter" and "Wand 8 m² Boden 20 m²" are two works each. */
function byFigures(text: string): string[] {
  const [first, second] = figuresIn(text)
    .filter(({ kind }) => kind !== "product" && kind !== "lump")
    .sort((a, b) => a.from - b.from);
  if (!first || !second) return [text];
  const [before, between, behind] = [
    text.slice(0, first.from),
    text.slice(first.to, second.from),
    text.slice(second.to),
  ].map((part) => scoreOf(part) > 0 || SURFACE.test(part));
  if (!between) return [text];
  if (before && first.kind !== "count") return cutAt(text, first.to);
  return behind ? cutAt(text, second.from) : [text];
}

const SURFACE = /(?<!\p{L})(?:w[aä]nde?|wandfläche|murs?|muret|muri)(?!\p{L})/iu;
const cutAt = (text: string, at: number) => [text.slice(0, at), ...byFigures(text.slice(at))];

/** "WC und Lavabo montieren", "pose d'une douche et d'un lavabo": the verb counts for both. */
function withVerbs(parts: readonly Part[]): Part[] {
  const lent = [...parts];
  for (let i = lent.length - 2; i >= 0; i--) {
    const [part, next] = [lent[i], lent[i + 1]] as [Part, Part];
    // In "85 m² pflastern, alte Platten aufnehmen" it counts for one.
    if (!isClose(next.joint) && next === parts[i + 1]) continue;
    const verb = words(next.text).findLast((word) => content(word).length > 0);
    lent[i] = lend(part, next, verb, `${part.text} ${verb}`);
  }
  let before = lent[0];
  lent.forEach((part, i) => {
    if (!before || i === 0 || isPlace(part.text)) return;
    const said = words(before.text);
    const first = said.find((word) => isVerb(word) || namesService(word)) ?? "";
    // "Küche raus, neue Küche" is no second removal.
    const verb = isVerb(first) ? first : said.find((word) => isVerb(word) && !isRemoval(word));
    const own = lendOn(part, before, verb);
    lent[i] = own;
    if (scoreOf(own.text) > 0) before = own;
  });
  return lent;
}

/** From what stands before. German has its verb at the end. */
function lendOn(part: Part, lender: Part, verb: string | undefined): Part {
  const isGerman = /\p{L}{3}en$/u.test(verb ?? "");
  return lend(part, lender, verb, isGerman ? `${part.text} ${verb}` : `${verb} ${part.text}`);
}

/** Only where it tells more of the work, and from a part that has a work of its own. */
function lend(part: Part, lender: Part, verb: string | undefined, text: string): Part {
  if (!verb || !isVerb(verb) || words(part.text).some(isVerb) || loneFigure(part.text)) return part;
  if (DOES.test(part.text) || NOT.test(part.text)) return part;
  // "Abbruch Küche, neue Wand"
  const isNext = part.joint.startsWith(",") && hasFigure(part.text) && !hasFigure(lender.text);
  if (isRemoval(verb) && (isNext || IS_NEW.test(part.text))) return part;
  const [own, more] = [libRank(part.text)[0], libRank(text)[0]];
  // "Wohnzimmer 50 m² und Flur 20 m² streichen"
  const areRooms = [part, lender].every(
    (each) => hasMeasure(each.text) && words(each.text).some(namesRoom),
  );
  const isRoomToo = areRooms && besidesPlaces(lender.text).every(isVerb);
  if (OFTEN.test(part.text) || (isPlace(part.text) && !isRoomToo)) return part;
  const isSame = own?.e === more?.e && hasFigure(part.text);
  // "Zimmer streichen, weiss"
  const isPlain = figuresIn(part.text).every(({ kind }) => kind === "lump");
  if (!own && isPlain && more?.e === libRank(lender.text)[0]?.e) return part;
  const gain = (more?.score ?? 0) - (own?.score ?? 0);
  return isSame || gain < 0.5 || !scoreOf(lender.text) ? part : { ...part, text };
}

const IS_NEW = /(?<!\p{L})(?:neue[mnrs]?|nouve\p{L}+|refaire|cr[ée]ation|t[ëe] re)(?!\p{L})/iu;

/** "Entrümpelung Keller", "den Boden beschichten" */
const DOES = /\p{L}{4}ung(?!\p{L})|\s\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u;

/** "Decken nicht" */
const NOT =
  /^\s*(?:keine?n?|pas de|aucune?)\s|^\s*(?:die |der |das |le |la |les )?\p{L}+\s+(?:nicht|pas|jo|bleib(?:t|en))[\s.]*$/iu;

/** "2 fois par an" */
const OFTEN =
  /(?<!\p{L})(?:fois|mal|an|mois|jahr|monat|woche|semaine|jav[ëe]|muaj|her[ëe])(?!\p{L})/iu;

const scoreOf = (text: string) => libRank(text)[0]?.score ?? 0;

// ---- From parts to works ----

function addWorks(pieces: Sentence[], parts: readonly Part[], isList: boolean): void {
  /** Waits for the work that it belongs to. */
  let open = "";
  const start = pieces.length;
  parts.forEach((part, i) => {
    if (NOT.test(part.text)) return;
    // So much talk leads to no work any more.
    if (open.length > LONGEST) open = "";
    const next = parts[i + 1];
    const isOwn =
      removes(open) &&
      !removes(part.text) &&
      !DISPOSED.test(part.text) &&
      scoreOf(part.text) >= THING;
    if (isOwn || (hasMeasure(open) && hasMeasure(part.text) && !isArea(open))) {
      const text = open.replace(/[\s,]+(?:(?:und|plus|et|dhe|edhe)\s+)?$/u, "");
      pieces.push({ text, isWork: isOwn || scoreOf(open) > 0 });
      open = "";
    }
    const last = pieces.at(-1);
    const before = open || (pieces.length > start ? last?.text : undefined);
    const lone = loneFigure(part.text);
    if (!open && last && isRoom(part.text, last)) {
      // "Wände streichen: Küche 20 m², Flur 18 m²". What the whole flat measures is another figure.
      const everywhere = last.everywhere ?? last.text;
      const isSum = !isList && pieces.length === start;
      if (!last.everywhere) pieces.pop();
      pieces.push({ text: `${everywhere} ${part.text}`, isWork: true, everywhere, isSum });
    } else if (!open && last && pieces.length > start && isElsewhere(part.text, last.text)) {
      // "18 m² Parkett im Zimmer und 12 m² im Büro"
      pieces.push({
        text: `${besidesRooms(without(last.text, figuresIn(last.text)[0]))} ${part.text}`,
        isWork: true,
      });
    } else if (lone && last && lacks(last.text, lone.figure) && (!open || isPlace(open))) {
      last.text += ` ${lone.figure}`;
      open = lone.rest;
    } else if (next && !last?.everywhere && isArea(part.text) && (!open || isPlace(open))) {
      // "Zimmer 20 m², Flur 12 m², beide Laminat"
      open += `${part.text}${next.joint}`;
    } else if (lone && open) {
      pieces.push({ text: `${open}${lone.figure}`, isWork: scoreOf(open) > 0 });
      open = lone.rest;
    } else if (next && goesWith(part, next)) {
      open += `${part.text}${next.joint}`;
    } else if (
      isWork(part.text, before) ||
      isListed(part, parts[i - 1], next) ||
      (hasFigure(part.text) && scoreOf(open) > 0) ||
      (isArea(open) && scoreOf(part.text) >= THING)
    ) {
      // In "Wohnung 110 m², Laminat 62 m²" the first figure tells nothing.
      const hasOwn = hasFigure(part.text);
      let text = isArea(open) && hasOwn ? part.text : open + part.text;
      if (last && hasOwn && (isList || pieces.length > start) && isMoreOf(text, last.text)) {
        const before = pieces.pop()?.text;
        if (pieces.length >= start) text = `${before}, ${text}`;
      }
      pieces.push({ text, isWork: scoreOf(text) > 0, isSum: isArea(open) && !hasOwn });
      open = "";
    } else if (!open && last && pieces.length > start && paintsToo(part, last.text)) {
      // "Fassade 320 m² dämmen und streichen"
      pieces.push({ text: last.text.replace(LAST_VERB, part.text.trim()), isWork: true });
    } else if (
      !open &&
      last &&
      pieces.length > start &&
      removes(part.text) &&
      !removes(last.text)
    ) {
      // "3 Fenster, alte Rollläden demontieren"
      pieces.push({ text: part.text, isWork: true });
    } else if (last && pieces.length > start && !open) {
      last.text += `${part.joint}${part.text}`;
    } else open += `${part.text}${next?.joint ?? ""}`;
  });
  if (open.trim()) pieces.push({ text: open, isWork: asksForWork(open) || isToGo(open) });
}

const LONGEST = 500;

/** Also before the quantity: "Wände verputzen 30 m²" */
const LAST_VERB = /\p{Ll}+(?:en|ern|eln)(?=\s*(?:\d[\d.,]*\s*(?:m2|m²|qm))?\s*$)/u;

/** Whether a thing is to be painted after another work on it. */
function paintsToo({ text, joint }: Part, last: string): boolean {
  const own = LAST_VERB.exec(last)?.[0] ?? "";
  const [verb = "", ...others] = telling(text);
  if (!isClose(joint) || others.length > 0 || !PAINTS.test(verb) || !hasFigure(last)) return false;
  return scoreOf(own) > 0 && !isFamily(libRank(own)[0]?.e ?? null, libRank(verb)[0]?.e ?? null);
}

/** Whether a work has no quantity yet, or only "2 Fuhren" where it is paid by "6 m³". */
function lacks(work: string, figure: string): boolean {
  const best = libRank(work)[0];
  if (!best) return false;
  const unit = figuresIn(figure)[0]?.unit;
  // "Mosaik verlegen, 1 Container"
  if (unit === "Container" && !FILLS.test(work)) return false;
  return figuresIn(work).every(({ kind }) => kind === "count" && best.e.unit === unit);
}

/** What a container is for */
const FILLS =
  /container|mulde|benne|kontejner|entsorg|schutt|schnitt|aushub|gravat|d[ée]chet|mbetur/iu;

const isArea = (text: string) => figuresIn(text)[0]?.unit === "m²" && isPlace(text);

/** Whether a part tells how much of the last work is to be done in a room. */
function isRoom(text: string, last: Sentence): boolean {
  const [figure] = figuresIn(text);
  if (!figure?.unit || loneFigure(text) || !isPlace(text)) return false;
  const isOpen = last.everywhere !== undefined || !hasFigure(last.text);
  return isOpen && libRank(last.everywhere ?? last.text)[0]?.e.unit === figure.unit;
}

/** "3 Zimmer streichen, 120 m² Wände" is one work. */
function isMoreOf(text: string, last: string): boolean {
  const said = besidesPlaces(last);
  const isOpen = !hasFigure(last) && said.every((word) => isVerb(word) || AUXILIARY.has(word));
  return isOpen && isFamily(libRank(last)[0]?.e ?? null, libRank(text)[0]?.e ?? null);
}

const AUXILIARY = new Set(
  stems(`
    due, mussen, muss, sollen, soll, werden, sollten, bitte, komplett, ganz, ganze, neu, alles, entierement, complet, tout`),
);

function isElsewhere(text: string, last: string): boolean {
  const [figure] = figuresIn(text);
  if (!figure?.unit || figure.unit !== figuresIn(last)[0]?.unit || !isPlace(text)) return false;
  // "Laminat im Schlafzimmer 18 m² und im Kinderzimmer 14 m²"
  const areBoth = [text, last].every((part) => words(part).some(namesRoom));
  const isBehind = /^\s*(?:im|in|am|auf|dans|au|n[ëe])\s/iu.test(text.slice(figure.to));
  return (areBoth || isBehind) && scoreOf(last) > 0;
}

/** What the whole flat measures is another figure. */
const namesRoom = (word: string) =>
  namesPlace(word) && !WHOLE.test(word) && (!namesService(word) || WET.test(word));
/** Their names are also those of works. */
const WET = /^(?:bad|kuche|cuisine|banjo|kuzhine)$/;
const ROOMS = /(?:\s(?:le|la|les|du|des))?\s(\p{L}+)/gu;
const besidesRooms = (text: string) =>
  text.replace(WHERE, "").replace(ROOMS, (said, word) => (namesRoom(norm(word)) ? "" : said));
const WHOLE =
  /wohn(?!zimmer)|haus|flach|surface|appart|logement|maison|banes|shtepi|shpi|objekt|gebaude|batiment/;

const PLACES = stems(`
  garten, kopsht, jardin, haus, shtepi, shpi, maison, wohnung, wohnflache, banes, appart, logement, zimmer, dhom, chambre,
  keller, treppenhaus, bodrum, cave, flache, surface, grundstuck, parzelle, parcelle, terrain, oborr, hof, cour, bad, banj, salle,
  kuch, kuzhin, cuisine, etage, stock, kate, flur, couloir, korridor, koridor, diele, eingang, buro, bureau, zyr, salon,
  sejour, raum, piece, local, geschoss, objekt, gebaude, batiment, habit, wohn`);

/** What a text says besides "Garten" and "3 Zimmer". */
export const besidesPlaces = (text: string) =>
  content(text).filter((word) => !FILLING.has(word) && !namesPlace(word));

const ROOM = /(?:zimmer|raum|raume|flur|geschoss|wohnung)$/;
const namesPlace = (word: string) =>
  ROOM.test(word) || PLACES.some((place) => word.startsWith(place));

const isPlace = (text: string) => besidesPlaces(text).length === 0;

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isListed({ text }: Part, before: Part | undefined, next: Part | undefined): boolean {
  if ((!before && !next) || scoreOf(text) < THING || QUALIFIES.test(text)) return false;
  if (NOT.test(text)) return false;
  // "Heizung entlüften und 4 Thermostate"
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  const said = telling(text.replace(WHERE, ""));
  if (said.length > 1 || said.every(isVerb)) return false;
  return !before || !IN_PLACE.test(before.text);
}

/** "Türdurchbruch ins Bad" */
const WHERE = /\s(?:ins?|im|am|auf|dans|au|n[ëe])\s.*$/iu;
const IN_PLACE =
  /(?<!\p{L})(?:im|in|am|auf|dans|au|n[ëe])(?!\s+\p{L}+tag\s*$)(?:\s+\p{L}+){1,2}\s*$/iu;

/** The least score of a thing that is named. */
const THING = 1.6;
/** "WC hängend" */
const QUALITY = /^(?:hangend|wandhangend|suspendue?s?|elektrisch|electriques?|ebenerdig|bodeneben)/;
const telling = (text: string) =>
  words(text).filter(
    (word) =>
      !STOP.has(word) &&
      !unitOf(word) &&
      !/^(?:\d|suchen?$|wochen?$|semaines?$|(?:tag|wochent|monat)lich$)/.test(word) &&
      !QUALITY.test(word) &&
      (word.length > 3 || (word.length > 1 && namesService(word))),
  );

/** "Den Öltank ausbauen" */
const removes = (text: string) => words(text).some(isRemoval) && !telling(text).every(isVerb);
const hasMeasure = (text: string) => figuresIn(text).some(({ kind }) => kind === "measure");
const hasPrice = (text: string) => cutPrice(text, 1).price !== null;
const hasFigure = (text: string) => figuresIn(text).length > 0;

function isWork(text: string, before: string | undefined): boolean {
  const [figure] = figuresIn(text);
  if (!figure) {
    if (NOT.test(text)) return false;
    // "Malerarbeiten 4'850.–, Gipserarbeiten 2'300.–"
    if (before && hasPrice(before) && hasPrice(text)) return true;
    if (before && (QUALIFIES.test(text) || telling(text).every(isVerb))) return false;
    return asksForWork(text) || ((ONE.test(text) || NEW.test(text)) && scoreOf(text) >= THING);
  }
  if (scoreOf(text) > 0 || (DOES.test(text) && !telling(text).every(isVerb))) return true;
  // "Parkett schleifen und versiegeln 64 m²"
  return figure.kind === "count" || before === undefined || hasFigure(before);
}

/** "Terrasse, mit Betonplatten" */
const QUALIFIES = /^\s*(?:mit|aus|ohne|avec|en|sans|pa)\s/iu;

/** "Ein neues WC" */
export const ONE = /(?<![\p{L}\d])(?:eine?[nms]?|une?|nj[ëe]|1)(?![\p{L}\d]|[.,]\d)/iu;

/** "Decke streichen und neuer Teppichboden" */
const NEW = /^\s*(?:(?:neu|klein|gro(?:ss|ß)|weiter)e[mnrs]?|nouveau|nouvelle|petite?)\s/iu;

/** "Wände und Decke streichen 60 m²" has one quantity for both. */
function goesWith({ text }: Part, next: Part): boolean {
  if (!isClose(next.joint) || hasFigure(text)) return false;
  // "Fliesen abschlagen und entsorgen 18 m²"
  if (DISPOSED.test(next.text)) return words(text).some(isRemoval);
  const [a, b] = [libRank(text)[0], libRank(next.text)[0]];
  const isSame = isFamily(a?.e ?? null, b?.e ?? null);
  if (asksForWork(text)) return isSame;
  // "Gartentor und Zaun 25 m"
  if (a && b && a.score >= THING && b.score >= THING && !isSame) return false;
  return !ONE.test(text) && Boolean(figuresIn(next.text)[0]?.unit);
}

const DISPOSED = /^\s*(?:entsorg\p{L}+|[ée]vacu\p{L}+)[\s,:]*(?:ca\.? ?)?\d/iu;

// ---- Figures that stand alone ----

const FILLING = new Set(
  stems(`
    das, sind, ist, es, sie, so, waren, insgesamt, total, rundherum, flache, gesamtflache, menge, lang, lange, lange,
    gross, hohe, hoch, breit,
    jan, jane, dikun, diku, eshte, asht, gjithsej, gjate, gjatesi, siperfaqe, sasia, ka, kam, kemi,
    zusammen, wandflache, ensemble, gekauft, kaufen, haben, habe, wir, ich, nous, avons, jai,
    machen, nehmen, mussen, muss, neu, gemacht, werden, erneuert, ersetzt, elle, il, fait, ca, cest, soit, surface, superficie, quantite, long, longueur, haut, de, en, merci,
    bitte, svp`),
);
const TELLS = new Set(stems("sind, waren, jan, jane, fait, soit"));

/** "25 m²" or "das sind etwa 25 m²": the work is named before. */
function loneFigure(text: string): { figure: string; rest: string } | null {
  const [figure] = figuresIn(text);
  if (!figure?.unit || figure.kind === "lump") return null;
  const before = words(text.slice(0, figure.from));
  if (!before.every((word) => FILLING.has(word))) return null;
  const rest = text.slice(figure.to);
  const isAlone = content(cutPrice(rest, 1).rest).every((word) => FILLING.has(word));
  if (!isAlone && !before.some((word) => TELLS.has(word))) return null;
  const hasPrice = cutPrice(rest, 1).price !== null;
  return {
    figure: hasPrice ? text.slice(figure.from) : text.slice(figure.from, figure.to),
    rest: isAlone ? "" : rest,
  };
}
