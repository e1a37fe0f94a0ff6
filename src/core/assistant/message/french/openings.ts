// What stands around a French work and its size only tells that it is wanted, or how much there is.

import { form, says } from "../../words/lexicon.ts";
import { lineByLine } from "../../words/reworded.ts";
import { words } from "../../words/text.ts";
import { isOfTalk, namesPlace, naming, serviceIn } from "../roles.ts";
import { hasVerb, NUMBER, type Thing, thingsIn } from "./oneWork.ts";
import { A_TASK, END, NOT_ASKED, ONE_SIZE, SIZE, START, TASK, THING, WISH } from "./words.ts";

/** "… 35 m² Mon voisin m'a donné votre numéro", as people dictate: in a French sentence no other word is large. */
const NEXT_SENTENCE =
  /(?<=(?:^|[\s'’])(?:\p{Ll}[\p{L}-]*|\p{Lu}{2,})|\d|[²³)]) (?=(?:(?:M[ao]n|Mes|Nos|Notre|Nous|Vous|On|Je|Ils?|Elles?|Ce|Les?|La|Ça|Cela|Merci) |[CJL]['’])\p{Ll})/gu;

/** "Bonjour repeindre la façade 200 m²" */
const GREETED = new RegExp(`(^\\s*${form("greeting")}) (?=${A_TASK})`, "gimu");

/** "Oui bonjour c'est Mme Favre du magasin au centre je voudrais …" */
const INTRODUCED = new RegExp(
  `(?<!\\p{L})(c['’]est (?:pour (?!une? )|\\p{Lu})[^.,;:!?\\n\\d]{3,80}?) (?=(?:${WISH}|(?:il|on|je|nous|vous|pou[rv]\\p{L}+-vous) |j['’]))`,
  "gu",
);

/** "Auriez-vous un créneau pour", "mon mari pense qu'il faut aussi" */
const OPENING = new RegExp(
  `${START}((?!${A_TASK})[^.;:!?()\\n\\d]{3,110}?(?<!\\p{L})(?:pour |de |d['’]|concours |prévoir |comprendre |faire (?=${TASK})|(?<!(?:est|sont|ser\\p{L}+) )à |(?:fau|vau|pou[rv]|aimer|voudr)\\p{L}+ (?:(?:aussi|bien) )?))(?=${A_TASK})(?!(?:l[ae] |l['’]|une? |des )${THING})`,
  "gimu",
);
/** That is plain already. */
const WISHED = new RegExp(
  `^(?:${WISH}(?: faire)?|(?:${WISH}|pou[rv]\\p{L}+[- ]vous) .*(?:offre|devis|prix) pour|(?:je|nous) vous \\p{L}+ pour)\\s*$`,
  "iu",
);
const NAMED = /.\p{Lu}|(?<!\p{L})(?:monsieur|madame|mme|mr)(?!\p{L})/su;
/** "Notre agence souhaite vous mandater pour …" */
const WHO =
  /^[^,]{3,40}? (?=(?:souhait|voudr|aimer|veu|désir)\p{L}+ )|(?<!\p{L})vous (?:mandater|confier|charger)(?!\p{L})/giu;
const NOUN_NEXT = /^(?:la |le |les |l['’]|une? |des )/iu;

/** Whatever somebody says before the first work of a sentence, unless it names something. */
function opened(said: string, opening: string, at: number, letter: string): string {
  const telling = opening.replace(WHO, "");
  const isPlace = naming(telling).some((word) => namesPlace(word) || says("balcony", word));
  // "Monsieur Favre, je voudrais …"
  const isNamed = [NAMED, NUMBER].some((it) => it.test(opening)) || thingsIn(telling).length > 0;
  if (WISHED.test(opening) || NOT_ASKED.test(opening) || isPlace || isNamed || hasVerb(telling))
    return said;
  return NOUN_NEXT.test(letter.slice(at + said.length)) ? "Un devis pour " : "Il faudrait ";
}

/** "Selon le plan, cela donne 40 m²", "la pièce fait 8 m sur 2" */
const SIZED = new RegExp(
  `(?<=[\\p{L})])(?<!(?<!\\p{L})de(?: la)?)( ?[.?!,;:]|) +((?:[^.,;:!?()\\n\\d]|, |,(?! )){0,60}?)(?: ?: ?)?(?<![\\d.,\\p{L}])(${SIZE})${END}${ONE_SIZE}`,
  "giu",
);
const OF_SIZE =
  /^(?:surface|superficie|longueur|metres?|metrage|quantite|piece|dimensions?|plans?|mesur\p{L}*|total\p{L}*|tout|cadastre|estim\p{L}*|raison|selon|donne|arrive|represente|compt\p{L}*|fait|font|soit|dirais?|savoir|environ|gros|grosso|modo|sachant|avoisine|tourne|depasse|info)$/u;
/** "Vous faites les façades ? La mienne fait 140 m²", "et celle du voisin, 12 m": another one. "Les murs de la pièce 20 m²" */
const MINE =
  /(?<!\p{L})(?:l['’]une?|premi[èe]re?|mien(?:ne)?s?|celles?|celui|ceux|de (?:la )?pi[èe]ce)(?!\p{L})/iu;
const THERE_IS = /(?<!\p{L})(?:est|sont|a|ai|avons|aurait|prévoir)(?!\p{L})/iu;

/** "La route est à 50 m": nobody pays for that. */
const AWAY = /(?<!arrive|élève) à\s*$/iu;

/** A sentence or a part of one that tells no more than a size belongs to the work before it. */
function sized(said: string, sign: string, telling: string, size: string): string {
  const isSentence = /[.?!]/.test(sign);
  const isSize = words(telling).some((word) => OF_SIZE.test(word)) || THERE_IS.test(telling);
  const isOfSize = (text: string) => naming(text).every((word) => OF_SIZE.test(word));
  const isThing = ({ name }: Thing) => !isOfSize(name);
  const isTalk = (word: string) =>
    OF_SIZE.test(word) || (isOfTalk(word) && !namesPlace(word) && !says("around", word));
  const isNoThing = isSentence
    ? !(thingsIn(telling).some(isThing) || hasVerb(telling) || serviceIn(telling)) &&
      !says("dimension", telling)
    : naming(telling).every(sign.trim() === "" ? (word) => OF_SIZE.test(word) : isTalk);
  const isOther =
    [NOT_ASKED, MINE, AWAY, NUMBER].some((it) => it.test(telling)) || says("together", telling);
  if (!(isSentence || isSize) || !isNoThing || isOther) {
    // "Nettoyer les vitres, sachant qu'il y a 30 m²"
    const at = telling.includes(",") ? sign.length + 1 : said.length;
    return said.slice(0, at) + said.slice(at).replace(SIZED, sized);
  }
  return isSentence ? `. Ça fait ${size}` : `, ${size}`;
}

export const withPlainOpenings = lineByLine((letter) =>
  letter
    .replace(GREETED, "$1, ")
    .replace(NEXT_SENTENCE, ". ")
    .replace(INTRODUCED, "$1. ")
    .replace(OPENING, opened)
    .replace(SIZED, sized),
);
