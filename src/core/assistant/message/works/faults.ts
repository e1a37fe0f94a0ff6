// A fault and its remedy are one work: "6 tuiles sont cassées. Pouvez-vous remplacer les tuiles ?"

import { isFamily, isRemoval, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  asWritten,
  hasFigure,
  hasMeasure,
  hasVerb,
  isBroken,
  isOfTalk,
  isSameThing,
  isThing,
  measureIn,
  namesOne,
  namesPlace,
  namesRoom,
  naming,
  OFFER,
  removes,
  serviceIn,
} from "../roles.ts";
import { renews } from "./replaced.ts";
import type { Work } from "./types.ts";

const SHORTEST = 3;

/** "Thermostatventil" of a thermostat. But shutters are no part of a window. */
export const isPartOfIt = (thing: string) => (word: string) =>
  thing.length > LONG &&
  word.length > thing.length + SHORTEST &&
  word.startsWith(thing) &&
  !isVerb(thing) &&
  !namesPlace(thing) &&
  serviceIn(thing) === null;
const LONG = 6;

/** "6 tuiles sont cassées. Pouvez-vous remplacer les tuiles ?", "la gouttière fuit, réparer la gouttière (8 m)" */
export function tellFault(work: Work, later: readonly Work[]): void {
  if (!isBroken(work.text) && !GONE.test(work.text)) return;
  const [next] = later;
  if (isReason(work, later)) {
    work.isTold = true;
    return;
  }
  const thing = asWritten(work.text, words(work.text).find(isThing));
  if (next && thing && !hasFigure(work.text) && isNewMaterial(next.text)) {
    Object.assign(next, { text: `${thing} ${next.text.trim()}`, isAsked: true });
    work.isTold = true;
    return;
  }
  // "La toiture fuit, il faut refaire l'étanchéité sur 85 m²", "die Heizung brummt, bitte eine Wartung": of what fails
  const failing = thing ?? naming(work.text).find((word) => !says("fault", word));
  const leaking =
    failing && new RegExp(`${asWritten(work.text, failing)}${OF_IT}`, "iu").exec(work.text)?.[0];
  const size = hasFigure(work.text) && !hasFigure(next?.text ?? "") ? measureIn(work.text) : "";
  const isWhy =
    !says("repair", work.text) &&
    !isBroken(next?.text ?? "") &&
    (size !== "" || !hasFigure(work.text));
  if (next && leaking && isWhy && isOnlyRemedy(next.text)) {
    Object.assign(next, { text: `${size} ${next.text.trim()} (${leaking})`.trim(), isAsked: true });
    work.isTold = true;
    return;
  }
  // "Dépose du plafond abîmé": that is a work.
  const isDone = words(work.text).some(
    (word) => isRemoval(word) && !(["fault", "worn"] as const).some((list) => says(list, word)),
  );
  const said = words(work.text);
  // "Das Flachdach ist undicht. Das Dach abdichten"
  const isIts = (word: string) =>
    !isVerb(word) &&
    said.some(
      (other) =>
        isSameThing(other, word) ||
        (isThing(word) && other.endsWith(word)) ||
        isPartOfIt(other)(word),
    );
  // "Der Putz bröckelt ab, neu verputzen"
  const isAnew = (next: Work) =>
    !isDone &&
    naming(next.text).some(
      (word) =>
        isVerb(word) &&
        said.some((other) => other.length > SHORTEST && word.endsWith(`${other}en`)),
    );
  // "Die Dusche ist undicht. Wir brauchen eine neue Duschtasse"
  // "Die Treppe knarrt, da müssten 3 Stufen repariert werden"
  const isPart = (next: Work) =>
    serviceIn(work.text) !== null &&
    serviceIn(work.text) === serviceIn(next.text) &&
    (says("step", next.text) ||
      naming(next.text).some((word) =>
        said.some((other) => isThing(other) && word.startsWith(other.slice(0, -1))),
      ));
  // "3 Heizkörper gehen nicht. Bitte einen neuen Heizkörper montieren": that is one more.
  const isSized = ({ text }: Work) => {
    const [own, size] = [work.text, text].map((it) => figuresIn(it)[0]);
    const qty = size?.qty ?? (says("new", text) && namesOne(text) ? 1 : undefined);
    return own && qty !== undefined && (isDone || own.qty !== qty);
  };
  // "Ein Riss in der Decke, 2 m. Der Riss soll verspachtelt werden."
  const isFilled = ({ text }: Work) => FILLED.test(text) && naming(text).some(isIts);
  const wish = later.find(
    (next) =>
      next.isAsked &&
      !next.isTold &&
      (naming(next.text).some(isIts) || isPart(next) || isAnew(next)) &&
      (hasVerb(next.text) || says("new", next.text)) &&
      // "Schimmel an der Wand, 4 m². Bitte den Schimmel entfernen."
      (!isBroken(next.text) || ((removes(next.text) || isFilled(next)) && !hasVerb(work.text))) &&
      (!serviceIn(work.text) ||
        isFamily(serviceIn(work.text), serviceIn(next.text)) ||
        isAnew(next) ||
        // "Le papier peint se décolle. Il faut l'enlever": nobody wants a new one.
        (removes(next.text) &&
          (CLOGGED.test(work.text) || naming(next.text.replace(OUT_OF, "")).some(isIts)))) &&
      words(next.text).every((word) => !namesRoom(word) || said.includes(word)) &&
      !isSized(next),
  );
  if (!wish) return;
  work.isTold = true;
  if (hasFigure(work.text) && !hasFigure(wish.text))
    wish.text = `${measureIn(work.text)} ${wish.text}`;
}
/** What is wrong is why something else is wanted, which names the remedy. */
function isReason({ text, isListed }: Work, later: readonly Work[]): boolean {
  const next = later.find(({ isAsked }) => isAsked);
  if (!next || hasFigure(text)) return false;
  // "Das WC spült nicht richtig, da müsste wohl der Spülkasten neu"
  if (THEREFORE.test(next.text)) return renews(next.text) || says("new", next.text);
  // "Unsere Dusche ist undicht. Bitte offerieren Sie:", and below it "Duscharmatur ersetzen"
  const stems = words(text)
    .filter(isThing)
    .map((thing) => thing.slice(0, -1));
  const isPart = (word: string) => stems.some((stem) => word.startsWith(stem));
  return next.isListed === true && !isListed && later.some((it) => words(it.text).some(isPart));
}
const THEREFORE =
  /^\s*(?:da m[üu](?:ss|ß)|also|daher|deshalb|deswegen|du coup|prandaj|(?:il (?:faut|faudrait) )?donc)(?!.*(?<!\p{L})(?:auch|aussi|edhe)(?!\p{L}))/iu;
const GONE =
  /(?<!\p{L})(?:(?:ist|sind|est|sont) (?:hin|fichue?s?|foutue?s?|mortes?)|h[äa]ng(?:t|en) .*(?:runter|herab))(?!\p{L})/iu;
/** "Die Regenrinne ist hin. 18 Meter Zink neu" */
const isNewMaterial = (text: string) =>
  hasMeasure(text) &&
  says("new", text) &&
  says("material", text) &&
  naming(text).every((word) => says("material", word) || says("new", word));
/** "Chauffe-eau", "porte du garage" */
const OF_IT = "(?:-\\p{L}+)*(?: (?:du|de la|des) \\p{L}+)?";

/** "Neue Abdichtung", "Wartung", "die Dichtung ersetzen": of what, that is told before */
export const isRemedy = (text: string) =>
  SEALING.test(norm(text)) || says("upkeep", text) || says("fitting", text);
const isOnlyRemedy = (text: string) => {
  const isTalk = (word: string) => (isVerb(word) || isOfTalk(word)) && !isRemedy(word);
  const said = naming(text.replace(OFFER, "")).filter((word) => !isTalk(word));
  return said.some(isRemedy) && said.every((word) => isRemedy(word) || says("new", word));
};
const SEALING = /abdicht(?:ung|en)|(?<!\p{L})(?:etancheite|h[iy]droizol)/u;
/** "Die Dachrinne ist undicht. Laub aus der Rinne entfernen", "… das Unkraut am Zaun": the gutter and the fence stay. */
const OUT_OF = new RegExp(
  `(?<!\\p{L})(?:${form("where")}|aus|vo[nm]|d(?:e la|u|es|e l['’])|prej|nga) ?(?:(?:de[mnr]|unsere[mnr]|meine[mnr]) )?\\p{L}+`,
  "giu",
);
const FILLED =
  /(?<!\p{L})(?:ver|zu)?(?:spachtel|schlie(?:ss|ß)|press|f[üu]ll|kitt)|(?<!\p{L})(?:re)?bouch|(?<!\p{L})colmat|(?<!\p{L})(?:mbush|mbyll|gletu|stuko)/iu;
/** Then whatever is taken out of it mends it. */
const CLOGGED =
  /(?<!\p{L})(?:verstopf|voll(?!\p{L}*ständ)|bouch|plein|obstru|bllok|z[aë]n|plot )/iu;

/** They are as large as nobody knows, whatever the wall measures. */
export const HOLE =
  /(?<!\p{L})(?:riss|risse|bohrl\p{L}+|d[üu]bell\p{L}+|loch|l[öo]cher|trous?|fissures?|vrim\p{L}*|plasaritj\p{L}*)(?!\p{L})/iu;
