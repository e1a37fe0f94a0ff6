// The parts of a word: "Kupferdachrinne" is a gutter of copper, "Dachrinnendemontage" one that is taken down.

import { isVerb } from "../../library/index.ts";
import { LIST } from "../../library/services.ts";
import { remembered } from "../../words/remembered.ts";
import { thingOf } from "../../words/things.ts";
import { namesPlace, serviceIn } from "../roles.ts";
import { actOf } from "./acts.ts";

/** What the services are known by; with "=" only as a whole word */
const KNOWN: ReadonlySet<string> = new Set(
  LIST.filter(([, , , , context]) => !context.startsWith("!@DEMO"))
    .flatMap(([, , , keys]) => keys.split(/\s+/))
    .filter((key) => !key.startsWith("@")),
);
const SHORTEST = 3;
const LONGEST_STEM = Math.max(...[...KNOWN].map((key) => key.length));
const ENDING =
  /^(?:e?[nrs]?|er[nes]|ung(?:en|s)?|ier(?:en|t|ung)|age|ions?|erung|t|te[nrs]?|itt?|or[ei]?t?|[aeë]t?)$/;

/** The longest beginning that services are known by */
function known(word: string): number {
  for (let end = Math.min(word.length, LONGEST_STEM); end > SHORTEST; end--) {
    if (KNOWN.has(word.slice(0, end))) return end;
  }
  return 0;
}

/** Whether a word is one that the services are known by, in any form */
function isKnown(word: string, isShort = true): boolean {
  if (isShort && KNOWN.has(`=${word}`) && SHORT.test(word)) return true;
  const end = known(word);
  return end > 0 && ENDING.test(word.slice(end));
}

/** "Dachrinnendemontage" */
const DOINGS =
  /^(?:(?:de)?montage|ab(?:bruch|riss|bau)|ruckbau|(?:auf|ein)bau|ausbau|entfernung|reinigung|anstrich|lackierung|schnitt|schliff|pflege|wartung|reparatur(?:en)?|sanierung|renovierung|renovation|erneuerung|entsorgung|verlegung|fallung|raumung|(?:aus)?tausch|wechsel|dammung|isolation|isolierung|abdichtung|ersatz|service|dienst|anschluss)$/;
/** "Schaufensterreinigung" is no "Schau" */
const DONE = new RegExp(`(?<=\\p{L}{3})${DOINGS.source.slice(1)}`, "u");
/** Short German words that end others: "Zimmertür" */
const SHORT =
  /^(?:tur(?:en?)?|tore?|mauern?|rohre?n?|putz|leitung(?:en)?|rinnen?|glas|ofen|treppen?|stufen?|schalung|wannen?|armatur(?:en)?|scheiben?|mischer|licht|leisten|sand|laub|regale?)$/;
const ENDS =
  /^(?:wande?|decken?|bodens?|dach|bau|arbeiten?|stunden?|lohn|werk|bereich|systeme?|elemente?|anlagen?|blatt|blatter|platten?|steine?)$/;

/** "Türschliesser" and "Waschtischmischer" are no doors and no washbasins, whatever they are. */
const STARTS = /^(?:tur|tor|dach|boden|rohr|wand|mauer)(?=\p{L}{5})/u;
const LINK = /^(?:en|er|es|n|e|s(?=[bdfgklmnrwz]))(?=\p{L}{4})/u;

/** Only German has such words: "radiateurs", "kanalizimin" */
const FOREIGN =
  /(?:eurs?|eres?|(?<![lr])ages?|ments?|ions?|oirs?|aires?|iques?|i?t[ée]s?|[cr]i[et]es?|im[ie]?[nt]?|i[tn]|at|et|ese|ave|eve|ash|ut|cite|erie)$/;

/** "Toiture" is no door, and who finishes a loft takes nothing out of it. */
const WHOLE =
  /^(?:toi|pein|couver|voi|ouver|ferme|clo|fourni)tures?$|^hydrofuge|(?:dach|geschoss|boden|keller|innen)ausbau$/;

/** What a word is, stands last. */
export const partsOf = remembered((word): readonly string[] => {
  if (word.length < 2 * SHORTEST || WHOLE.test(word) || /\d/.test(word) || thingOf(word))
    return [word];
  const isWhole = KNOWN.has(`=${word}`) || isKnown(word);
  if (!isWhole && (isVerb(word) || actOf(word))) return [word];
  const isPlace = namesPlace(word);
  for (let at = SHORTEST; at <= word.length - SHORTEST; at++) {
    const head = word.slice(at);
    const isDone = DOINGS.test(head);
    const isThing =
      !isPlace &&
      !DONE.test(head) &&
      (thingOf(head) !== null || ENDS.test(head) || isKnown(head, at > SHORTEST));
    const isOne =
      isWhole && !isDone && !/^wande?$/.test(head) && serviceIn(head) !== serviceIn(word);
    const first = word.slice(0, at);
    const isName = isWhole && isDone && !isKnown(first) && !namesPlace(first);
    if ((isDone || isThing) && !isOne && !isName) return [...partsOf(word.slice(0, at)), head];
  }
  if (isWhole || isPlace) return [word];
  const end = known(word) || (STARTS.exec(word)?.[0].length ?? 0);
  const rest = word.slice(end).replace(LINK, "");
  return end > 0 && rest.length > SHORTEST && !FOREIGN.test(rest)
    ? [word.slice(0, end), rest]
    : [word];
});
