// What only tells how things are, what happened or who is there.

import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { hasPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { hasFigure, hasVerb, isDue, isThing, namesPlace, naming } from "../roles.ts";
import { isAside } from "./aside.ts";
import { anyOf } from "./patterns.ts";
import { isLeftToDo, TO_DO } from "./toDo.ts";

/** "Mon père ne peut plus s'occuper de son jardin", "sie kann sich nicht mehr um den Garten kümmern": why he writes */
export const NO_LONGER = anyOf(
  "(?:ne |n['’])(?:peu|pouv|arriv)\\p{L}+ plus (?:à )?(?:s['’]occuper d|entretenir |gérer )",
  "(?<!\\p{L})(?:kann|k[öo]nn|schaff)\\p{L}* .*nicht mehr (?:.* )?(?:kümmern|pflegen|schaffen)[\\s.]*$",
  "(?<!\\p{L})(?:nuk|s['’]) ?(?:mund\\p{L}*) m[ëeao] .*(?:kujdes|mir[ëe]mba)\\p{L}*",
);

/** "Drei Absagen bekommen", "gern gibt es auch Kaffee", "Zeit, mich zu entscheiden" */
export const TOLD = anyOf(
  // "Vous êtes venus pour le toit"
  "^\\s*vous (?:êtes|étiez) (?:d[ée]jà )?(?:venu|pass[ée])e?s?(?!\\p{L})",
  "^\\s*(?:ju )?(?:keni|ishit) (?:qen[ëe]|ardh\\p{L}*|k[ëe]tu)(?!\\p{L})",
  "(?<!\\p{L})(?:haben|hatten|habe?|hat|schon) (?:.* )?(?:ge(?:schrieben|schickt|sprochen|lesen|h[öo]rt|sehen)|bekommen|erhalten|\\p{Ll}+en lassen)[\\s.]*$",
  // "Die Lieferung ist angekommen"
  "(?<!\\p{L})(?:ist|sind|est|sont|kan?[ëe]?) (?:(?:heute|gestern|bien|sot) )?(?:angekommen|eingetroffen|arriv[ée]e?s?|ardhur|mb[ëe]rritur)[\\s.]*$",
  // "Dje folëm për derën e hyrjes"
  "(?<!\\p{L})(?:fol[ëe]m|bisedu[ae]m|kemi (?:fol|bisedu)\\p{L}*) (?:\\p{L}+ ){0,3}(?:p[ëe]r|rreth) \\P{N}*$",
  "(?<!\\p{L})gibt(?:['’]?s| es)(?: (?:nat[üu]rlich|auch|gern))*[\\s.]*$",
  // "Wir müssen es der Versicherung vorlegen"
  "(?<!\\p{L})(?:der|dem|unsere[rm]|meine[rm]) \\p{L}+ (?:vorlegen|vorzeigen|weiterleiten)[\\s.]*$",
  // "Soll besenrein sein"
  "^\\s*(?:(?:es|das|alles) )?soll\\p{L}* (?:\\p{Ll}+ ){1,2}sein[\\s.]*$",
  "(?<!\\p{L})(?:mich|uns) zu \\p{Ll}+en[\\s.]*$",
  // "Wir haben zwei Katzen, bitte Tür zu lassen", "merci de fermer la porte"
  "(?:t[üu]re?n?|tor|fenster) (?:bitte )?(?:immer )?(?:zu|auf|offen|geschlossen) ?(?:lassen|machen|halten)[\\s.]*$",
  "(?<!\\p{L})(?:fermer|ouvrir|laisser) (?:bien )?l[ae]s? (?:porte|portail|fen[êe]tre)s?(?: \\p{L}+)?[\\s.]*$|(?<!\\p{L})mbyll\\p{L}* (?:der|dritar)",
  // "Anfahrt über die Bergstrasse", "accès par la cour"
  "^\\s*(?:die |der |l['’])?(?:anfahrt|zufahrt|zugang|acc[èe]s) (?:ist|erfolgt|geht|se fait|est|possible|[üu]ber|durch|von|via|par) ",
  // "Nous confirmons la pose pour le 3 mai"
  "^\\s*(?:(?:je|nous) (?:vous )?confirm|(?:wir|ich|hiermit) best[äa]tig)\\p{L}+ ",
  // "Liefern Sie die Spots?"
  "^\\s*(?:liefern|besorgen|bringen|stellen) (?:sie|ihr) (?:auch )?(?:die|das|den) \\p{L}+(?: mit)?[\\s.?]*$",
  // "Je fournis la peinture"
  "^\\s*(?:j['’]|(?:je|on|nous) )(?:fourni|apport)(?:s|t|ssons|e|ons) [^,]*$",
  NO_LONGER.source,
  // "Mein Mann kann das leider nicht mehr", "je n'arrive plus à le faire"
  "(?<!\\p{L})(?:kann|k[öo]nn|schaff)\\p{L}* (?:ich |wir )?(?:das|es) (?:\\p{L}+ ){0,3}nicht(?: mehr)?[\\s.]*$",
  "(?:ne |n['’])(?:peu|pouv|arriv)\\p{L}+ (?:plus|pas) (?:à )?(?:le |l['’]|ça )?(?:faire|ça)?(?: \\p{L}+-m[êe]mes?)?[\\s.]*$",
);

export const isWhere = (word: string) =>
  namesPlace(word) ||
  word === "lassen" ||
  (["wet", "around", "kin"] as const).some((list) => says(list, word));
export const isTold = (word: string) => says("people", word) || says("time", word);

/** Who uses one of them wants something. */
const WISHES = ["wish", "asks", "need", "repair", "fault", "worn"] as const;

/** "Wir hatten telefoniert", "ma fille quitte son studio", "die Treppe ist schmal", but not "die Tür ist kaputt" */
export const isState = remembered((text): boolean => {
  const said = meant(text);
  if (OFFICE.test(text) || TOLD.test(text) || isAside(text)) return true;
  if (isDue(text) || isLeftToDo(text) || WISHES.some((list) => says(list, said))) return false;
  if (SOMEBODY.test(text)) return true;
  // "Der Backofen ist leider ziemlich schlimm"
  const [, thing] = ALAS.exec(text) ?? [];
  if (naming(thing).some((word) => !isWhere(word) && !isTold(word))) return false;
  const isOpen = (["new", "taken", "also"] as const).some((list) => says(list, said));
  return (says("been", text) || TELLING.test(text)) && !isOpen && !BROKEN.test(text);
});

/**
 * "Das Haus hat 145 m²", "die Heizung ist von 1998", "on a une cheminée": whoever only tells how a thing is, how large or
 * how old, orders nothing. "Wir haben 9 Fenster" may be what is to be done.
 */
export const isStatement = remembered((told): boolean => {
  // "Le sol est en carrelage avec des traces de peinture": nobody wants it painted.
  const text = told.replace(STAINED, " ");
  // "Wir haben ein Problem im Bad": which one, that follows.
  const said = meant(naming(text).some(isThing) ? text : text.replace(PROBLEM, " "));
  const isOrder =
    WISHES.some((list) => says(list, said)) ||
    (["new", "taken", "whole", "bought"] as const).some((list) => says(list, said)) ||
    (says("one", text) && STILL.test(text)) ||
    (says("old", said) && !hasFigure(text) && !DATED.test(text)) ||
    ((BROKEN.test(text) || DAMAGE.test(text)) && naming(text).some(isThing)) ||
    HAS_PESTS.test(text) ||
    TO_DO.test(text) ||
    hasVerb(text);
  const isCounted =
    says("amounts", text) ||
    figuresIn(text).some(({ kind, unit }) => kind === "count" || unit === "Stk");
  // "Tache d'environ 2 m² au plafond"
  if (isStain(told) && !isOrder) return true;
  // "Un dressing sur mesure" measures nothing.
  return (
    STATING.test(text.replace(/sur mesures?/giu, "")) && !isOrder && !isCounted && !hasPrice(text)
  );
});
/** How large it is, nobody pays for. */
export const isStain = (text: string) => STAIN.test(text);
const STAINS =
  "(?:\\p{L}*flecke?n?|t[aâ]ches?|traces?|auréoles?|\\p{L}*spuren|njoll\\p{L}*|gjurm\\p{L}*)(?!\\p{L})";
const STAIN = new RegExp(
  `^\\s*(?:(?:eine?n?|une?|la|des|quelques|nj[ëe]|kemi|il y a|on a|wir haben|es hat|avec|mit|me) |j['’]ai )*${STAINS}`,
  "iu",
);
const STAINED = new RegExp(
  `${STAINS} (?:(?:de |d['’]|von |nga )\\p{L}+|(?:ngjyr|boj)\\p{L}*)`,
  "giu",
);
/** "Es hat noch einen Heizkörper im Flur" */
export const STILL = /(?<!\p{L})(?:noch|encore|aussi|ende|edhe)(?!\p{L})/iu;
const PROBLEM = /(?<!\p{L})probl[eè]m\p{L}*/giu;
/** Whoever has them wants to be rid of them. */
export const PESTS =
  "(?<!\\p{L})(?:wespen|hornissen|ameisen|marder|ratten|m[äa]use(?!\\p{L})|gu[êe]pes?|frelons?|fourmis|souris|rats(?!\\p{L})|gr[ëe]r[ëe]z|buburrec|milingon|minj(?!\\p{L}))";
const HAS_PESTS = new RegExp(PESTS, "iu");
/** "Die Fugen sind schwarz", "l'électricité n'est plus aux normes" */
const DAMAGE =
  /schäden|schaden|d[ée]g[âa]t|(?<!\p{L})(?:loch|löcher|leck|beulen?|trous?|vrim[aëe]?)(?!\p{L})|(?<!\p{L})(?:schwarz|noire?s?|(?:plus|pas) aux normes)(?!\p{L})/iu;
const DATED = /(?<!\p{L})(?:von|aus|de|prej|nga) (?:19|20)\d\d(?!\d)/iu;
const STATING = new RegExp(
  `(?<!\\p{L})(?:${[
    "ist|isch|sind|hat|hab|habe|haben|händ|hend|misst|messen|beträgt|betragen|umfasst|stammt|lieg(?:t|en)|steh(?:t|en)",
    "(?<!si ce n['’])est|sont|(?:on|elle|il|y) a|avons|fait|font|mesure|mesurent|date|j['’]ai",
    "[ëe]sht[ëe]|[ao]sht|jan[ëe]?|ka|kan[ëe]?|kemi|kam",
  ].join("|")})(?!\\p{L})`,
  "iu",
);

const ALAS =
  /^(.*)(?<!\p{L})(?:ist|sind|isch|est|sont|[ëe]sht[ëe]|[ao]sht|jan[ëe]) (?:\p{L}+ )?(?:leider|malheureusement|h[ée]las|fatkeq[ëe]sisht|mjerisht)(?!\p{L})/iu;

/** "Unser Sohn ist ausgezogen", "ma belle-mère sera là", "ich bin die neue Hauswartin" */
const SOMEBODY = anyOf(
  `^\\s*(?:\\p{L}+[-'’ ]){0,2}${form("kin", "people", "tradesman")}\\p{L}* \\p{Ll}`,
  "(?<!\\p{L})(?:bin|suis|jam) ",
);

/** "Schicken Sie die Rechnung bitte an die Allianz" */
const OFFICE =
  /^\s*(?:bitte )?(?:schick|send|schreib|sprech|lass|denk|beacht|ber[üu]cksichtig|nenn|sag|teil|geb|gib|ruf|meld|klingel|l[äa]ut|envoy|appel|sonn|contact)(?:en|e|et|t|ez|n)?[ -](?:sie|uns|mich|ihr|euch|nous|moi|la|le|deux)(?!\p{L})/iu;

const TELLING = anyOf(
  "(?<![\\p{L}-]|chez )(?:(?:wir|ich|mir|je|nous|on|kemi|kena|kam|jemi)\\s|j['’])",
  "^\\s*(?:(?:und|aber|denn|weil|et|mais|car|dhe|edhe|se) )?(?:es|er|sie|ils?|elles?)\\s(?!s['’]agit|y a)",
  // "Unser Hund bellt", "ma fille quitte"
  "^\\s*(?:mein|unser|m[ao]n?|notre)\\p{L}* \\p{L}+ \\p{Ll}+[te]\\s",
  // "Po dal prej banesës"
  "^\\s*(?:po )?(?:dal|dalim|l[ëe]shoj\\p{L}*|dor[ëe]zoj\\p{L}*)\\s",
  // "L'assurance a accepté", "la clé sera chez moi"
  "(?<!\\p{L})(?:a|ont) (?:\\p{L}+ )?\\p{L}{2,}(?:é|is|u|it)(?!\\p{L})|(?<!\\p{L})(?:sera|seront|aura|auront) (?!à )",
  // "Nach der Räumung"
  "^\\s*(?:nach|vor|bis|seit|apr[èe]s|avant|dès|depuis|suite|pas|para|deri)\\s",
  // "Die Platten liefert der Eigentümer"
  "\\s\\p{Ll}{3,}t (?:der|unser|mein|jemand)\\p{L}*(?!\\p{L})",
);

/** "Ist verbogen", "est tordue": who tells what became of a thing wants it mended. */
const BROKEN =
  /(?<!\p{L})(?:ist|sind) (?:der|die|das|ein|eine) \p{L}+ \p{L}*(?:ge|ver|zer)\p{L}{2,}(?:t|en)(?!\p{L})|(?<!\p{L})(?:ist|sind|est|sont|osht|[ëe]sht[ëe]) (?:\p{L}+ )?(?:\p{L}*(?:ge|ver|zer)\p{L}{2,}(?:t|en)|\p{L}{3,}(?:ée?|ue)s?|[ei] \p{L}+u[rm])(?!\p{L})/iu;
