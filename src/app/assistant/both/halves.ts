// "Welche Rechnungen sind offen und wie storniere ich eine?": one question behind the other.

import { OR } from "../../../core/assistant/questions/compared.ts";
import {
  type Concept,
  conceptsIn,
  has,
  hasAny,
  isTopic,
} from "../../../core/assistant/questions/concepts.ts";
import { extremeIn, isYesOrNo } from "../../../core/assistant/questions/extreme.ts";
import { intent } from "../../../core/assistant/questions/intent/intent.ts";
import { aims, type Intent, isNobody } from "../../../core/assistant/questions/intent/intents.ts";
import { isBilled } from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord, everyPattern, pattern } from "../../../core/assistant/questions/patterns.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import { oneOf, words } from "../../../core/assistant/words/text.ts";
import type { Answer } from "../answer.ts";
import { without } from "../heeded.ts";
import { ALSO, AND, type Ask, both, hasTopic, named } from "./shared.ts";
import {
  ASKS,
  asksForPerson,
  atThatSite,
  BEGINS,
  contextOf,
  isWhole,
  likewise,
  OFF,
  ofAnotherTime,
  ofLicence,
  ofTheirs,
  ofVehicles,
  onThatDay,
  STAFF,
  withPeople,
} from "./taken.ts";

/** "… oder ist da schon jemand weg?" */
const VERB = oneOf(`
  ist, sind, hat, haben, gibt, muss, müssen, kann, können, steht, stehen, läuft, laufen, brauchen, fehlt, fehlen,
  est-ce, y a-t-il, il y a, a-t-on, avons-nous, on a, faut-il, (?:est|sont)-(?:ils?|elles?), peut-on, doit-on`);

/** "… und hat er gefehlt?", "… et est-ce qu'il reste quelque chose ?" */
const ANEW = pattern`
  ^(?:
    (?:
      hat|haben|hatte[nr]?|ist|sind|war|waren|muss|müssen|kann|können|wird|wurden?|gibt|steht
      |fehlt
    ) (?:er|sie|es|wir|ich|man|uns|(?:da )?noch (?:et)?was)(?!\p{L})
    |est-ce (?!que c['’])|y a-t-il|\p{L}+-t-(?:ils?|elles?|on)(?!\p{L})|s['’]il (?:reste|y a)
  )`;

export const IS_QUESTION = new RegExp(`^\\W*(?:${ASKS}|${VERB})(?!\\p{L})`, "iu");

/** A full stop belongs to "5. Januar" and "Nr. 7", too. */
const BETWEEN = everyPattern`
  ,\s+(?=${ASKS}(?!\p{L}))|,?\s+${OR}\s+(?=(?:${ASKS}|${VERB})(?!\p{L}))
  |\?\s+(?:${ALSO}\s+)?(?=\S)|[,.!]?\s+${ALSO}\s+(?=${ASKS}(?!\p{L}))|\s+(?:${AND}|${OR})\s+`;

/** "… was kann ich ihm sagen?" */
export const TELL_HIM = oneOf(`
  was (?:kann|soll|darf) ich (?:ihm|ihr|ihnen) (?:sagen|antworten|ausrichten),
  qu(?:e |['’]est[- ]ce que )(?:puis[- ]je|dois[- ]je|je peux|je dois) (?:lui|leur) (?:dire|répondre),
  (?:çka|cka|qka|çfarë) (?:t['’]i|me i) (?:them|thon|thonë|than|thanë)`);

const TELLS = new RegExp(`^${TELL_HIM}`, "iu");

const AND_ALSO = new RegExp(`(?<!\\p{L})${ALSO}(?!\\p{L})`, "iu");

/** It asks how long or how many, and speaks of nothing else. */
const HOW_MUCH = oneOf(`
  (?:ab )?wann, um wie ?viel uhr, quand, à quelle heure, kur, n[eë] sa ora,
  wie ?lange?, wie ?viele?(?: stunden| tage)?, (?:seit|bis) wann, (?:pour |depuis )?combien(?: de temps| d['’]heures)?,
  was daraus geworden ist, was (?:waren|sind) (?:die|sie) wert, ce qu['’]ils sont devenus, [cçq]ka u b[oë][eë]? me to,
  wem am meisten, (?:à )?qui le plus, kujt m[aeë] s['’]?(?:ë )?shumti,
  (?:depuis|jusqu['’]à) quand, (?:qe |që |deri )?sa (?:gjat[eë]|koh[eë]|dit[eë]|or[eë]), sa, deri kur`);

const PLANNED = oneOf(`
  noch, schon, denn, genau, war, waren, sind, ist, wurden, geplant, kalkuliert, vorgesehen, veranschlagt,
  encore, déjà, est, sont, étaient, prévu(?:e?s)?, planifiée?s?,
  ende, edhe, jan[eë], ishin, kan[eë] qen[eë], t[eë], planifikuara?, parapara?`);

const MORE_OF_IT = new RegExp(`^${HOW_MUCH}(?: ${PLANNED})*[?!. ]*$`, "iu");

/** An hour of somebody is a price, too. */
const NO_OTHER = aims(null, "hours");

/** "Welche Kunden haben nicht bezahlt und sind überfällig?" Where a subject follows the verb, it asks anew. */
const NARROWS = new RegExp(
  `^(?:${[
    "(?:sind|ist|haben|hat|waren|war|wurden?|liegen|liegt) (?!(?:wir|ich|er|sie|es|man|alle|de[rnm]|die|das|unsere?|meine?|(?:da )?noch (?:et)?was|noch geld)(?!\\p{L})|\\p{Lu})",
    "(?:ne |n['’])?(?:sont|ont|est|a) (?!(?:ce|ils?|elles?|on|t)(?!\\p{L}))",
    "(?:u|nuk|jan[eë]?|jon|ka|kan[eë]?|kon|[oea]sht[eë]?|[eë]sht[eë]) ",
  ].join("|")})`,
  "u",
);

const STATE = oneOf(`
  (?:über)?fällig, (?:un)?bezahlt, offen, abgelaufen, verschickt, en retard, échue?s?, (?:im)?payée?s?, ouverte?s?,
  me vones[eë], vonuara?, hapura?, (?:pa ?)?pagu\\p{L}*`);

export const IS_STATE = pattern`
  ^(?:(?:noch|schon|bereits|immer|nicht|encore|déjà|toujours|pas|non|ende|hala|t[eë]) )*
  ${STATE}[?!. ]*$`;

const IS_WHEN = /^(?:wann|quand|kur)(?!\p{L})/iu;

/** "Wer hat am meisten gearbeitet und wer am wenigsten?" */
const RANKED =
  "am (?:meisten|wenigsten)|le (?:plus|moins)|m[aeë] (?:s['’ë]? ?)?(?:shum\\p{L}*|pak\\p{L}*)";

const RANKS = new RegExp(`(?<!\\p{L})(?:${RANKED})(?!\\p{L})`, "iu");

const RANK = new RegExp(`^(?:\\p{L}+ ){0,2}(${RANKED})[?!. ]*$`, "iu");

/** "Welche Baustellen laufen und welche sind geplant?" names what it asks for only once. */
const SOME_OF_THEM = pattern`
  ^(?:
    (welche|wie ?viele)(?:
      (?: davon| von (?:denen|ihnen))
      |(?= (?:
        sind|waren|wurden|werden|haben|hatten|müssen|fangen|beginnen|starten|laufen|stehen|gelten
        |kosten|liegen|warten|enden|noch|schon|nicht
      )(?!\p{L}))
    )
    |(lesquel(?:le)?s)(?: d['’]entre (?:eux|elles))?(?!\p{L})
    |(combien)(?:
      (?: d['’]entre (?:eux|elles))
      |(?= (?:ne |n['’])?(?:
        sont|ont|étaient|seront|doivent|restent|commencent|démarrent|finissent
      )(?!\p{L}))
    )
    |(cil[aeë]t|sa)(?:
      (?: prej (?:a?tyre|tyne))
      |(?= (?:nuk |ende |hala |na )?(?:
        jan[eë]?|jon|kan[eë]?|kon|u|fillojn[eë]?|mbarojn[eë]?|skadojn[eë]?|presin|kushtojn[eë]?
        |kryhen
      )(?!\p{L}))
    )
  )`;

const RECORDS = ["invoice", "offer", "site", "reports"] as const satisfies Concept[];

/** "… und wie viel davon ist schon bezahlt?", "… et combien a déjà été payé là-dessus ?" */
const OF_IT = new RegExp(
  `(?<!\\p{L})${oneOf(`
    davon, von (?:denen|ihnen|diesem betrag|dieser summe), (?:là[- ]?)?dessus, sur (?:ce (?:montant|total)|cette somme),
    parmi (?:eux|elles|ceux-ci|celles-ci), d['’]entre (?:eux|elles), prej (?:saj|tij|asaj|atij|k[eë]saj|k[eë]tij|a?tyre|tyne|k[eë]tyre)`)}(?!\\p{L})`,
  "iu",
);

/** What asks for a part of a sum, with what asks for some of a list. */
const PARTS = [
  [/^wie ?viele?(?!\p{L})/iu, "wie viele"],
  [/^(?:was|welche[rs]?)(?!\p{L})/iu, "welche"],
  [/^combien(?!\p{L})/iu, "combien"],
  [/^(?:qu['’]est[- ]ce qu(?:i|['’]il)|quoi|que|(?:les)?quel\p{L}*)(?!\p{L})/iu, "quelles"],
  [/^sa(?!\p{L})/iu, "sa"],
  [/^(?:[cçq]ka|[cçq]far[eë]|cil\p{L}+)(?!\p{L})/iu, "cilat"],
] as const;

/** Whoever speaks of a sum alone means its invoices. */
const SUMMED: ReadonlyMap<Intent | null, string> = new Map<Intent | null, string>([
  ["revenue", "Rechnungen"],
  ["invoices", "Rechnungen"],
  ["inv.open", "Rechnungen"],
  ["bills", "Lieferantenrechnungen"],
]);

function partOfIt(first: string, second: string): string | null {
  const rest = second.replace(OF_IT, " ").replace(/ {2,}/g, " ");
  const [begins, which] = PARTS.find(([begins]) => begins.test(rest)) ?? [];
  const named =
    first.match(/\p{L}{4,}/gu)?.find((word) => hasAny(word, ...RECORDS)) ??
    SUMMED.get(intent(first));
  return rest !== second && begins && named ? rest.replace(begins, `${which} ${named}`) : null;
}

function someOfThem(first: string, second: string): string | null {
  const [said, ...asked] = SOME_OF_THEM.exec(second) ?? [];
  const isOther = hasAny(second, ...RECORDS) && !isBilled(second);
  if (!said && !isOther) return partOfIt(first, second);
  const named = first.match(/\p{L}{4,}/gu)?.find((word) => hasAny(word, ...RECORDS));
  if (!said || isOther || !named) return null;
  const which = asked.find(Boolean)?.replace(/^les(?=quel)/i, "");
  return `${which} ${named}${second.slice(said.length)}`;
}

/** Nobody asks more at once: a pasted text would be read again for each of its commas. */
const MOST_ASKED = 6;
const MOST_PLACES = 8;

interface Halves {
  first: string;
  rest: string;
  /** Whether the second one asks by itself: "… und wer …" */
  isQuestion: boolean;
}

export function inHalves(typed: string, ask: Ask, asked = 1): Answer | null {
  if (asked >= MOST_ASKED) return null;
  for (const { index, 0: between } of [...typed.matchAll(BETWEEN)].slice(0, MOST_PLACES)) {
    const first = typed.slice(0, index);
    const rest = typed.slice(index + between.length);
    const isQuestion = BEGINS.test(rest) || ANEW.test(rest);
    const halves = { first, rest, isQuestion };
    if (!isPartedBy(between, halves)) continue;
    const owed = restOfSum(halves, ask);
    if (owed !== undefined) return owed;
    if (isOneQuestion(between, halves)) return null;
    const same = ofTheSame(halves, ask);
    if (same !== undefined) return same;
    if (!isWhole(first, isQuestion || IS_QUESTION.test(first))) continue;
    const two = ofTwo(halves, ask, asked);
    if (two !== undefined) return two;
  }
  return null;
}

/** Without an "und": a comma parts clauses, too. */
const isBare = (between: string) => /^,?\s/.test(between) && !AND_ALSO.test(between);

function isPartedBy(between: string, { first, rest, isQuestion }: Halves): boolean {
  // "Luan ist krank, wer kann für ihn einspringen?" asks one thing.
  if (!isBare(between)) return true;
  // "Gibt es Berichte zu unterschreiben oder Rechnungen zu schreiben?", but not "krank oder im Urlaub"
  const isSameList =
    intent(first) === intent(rest) && has(first, "unbilled") === has(rest, "unbilled");
  if (!isQuestion && !IS_QUESTION.test(rest) && isSameList) return false;
  // "Rechnungen August, wie viel davon ist bezahlt?"
  const isAsked = IS_QUESTION.test(first) || (isQuestion && OF_IT.test(rest));
  return isAsked && !TELLS.test(rest);
}

/** "Steinmetz a payé et il reste combien ?" */
function restOfSum({ first, rest }: Halves, ask: Ask): Answer | null | undefined {
  const { cust } = named(first);
  const isMeant =
    cust && MONEY.has(intent(first)) && intent(rest) === "site.budget" && ONLY_LEFT.test(rest);
  return isMeant
    ? both(ask(first), ask("Offene Rechnungen", { found: { cust }, period: null }))
    : undefined;
}

/** Both halves are told in one answer. */
function isOneQuestion(between: string, { first, rest }: Halves): boolean {
  const found = named(first);
  const { cust, emp } = found;
  // "Telefon und Mail vom Architekten"
  const isReached = has(words(first).at(-1) ?? "", "contact") && intent(rest) === "contact";
  if (isReached && isNobody(found)) return true;
  // "Kann ich Sven Urlaub geben oder ist schon jemand weg?"
  if (isBare(between) && OFF.has(intent(first)) && intent(rest) === "absent" && emp) return true;
  // "Wie viele Urlaubstage hat er genommen und wie viele sind übrig?"
  if (has(first, "vacation") && has(first, "count") && isOfRest(rest)) return true;
  // "Kann Luan morgen arbeiten oder hat er frei?"
  if (OR_ELSE.test(between) && isOfHisDay(first, rest)) return true;
  if (has(first, "offer")) {
    // "Welche Angebote sind offen und wie lange gelten sie?"
    if (has(rest, "valid") && !hasTopic(rest)) return true;
    // "Wann ging das Angebot an Seger raus und hat sie zugesagt?"
    const isOfAnswer = hasAny(rest, "accepted", "refused") && !named(rest).cust;
    if (cust && isOfAnswer && (isYesOrNo(rest) || ANEW.test(rest))) return true;
  }
  // "Wie hoch war die letzte Rechnung und wann ist sie fällig?"
  return has(first, "invoice") && extremeIn(first) === "newest" && isOfDay(rest);
}

/** The second half asks more of what the first one names. */
function ofTheSame({ first, rest, isQuestion }: Halves, ask: Ask): Answer | null | undefined {
  const aim = intent(first);
  // "Was kostet Laminat und wie lange dauert es?"
  const isOfIt = has(rest, "long") || (has(rest, "revenue") && IT.test(rest));
  if (isQuestion && aim === "price" && isOfIt) return alone(first, rest, ask);
  // "Und wie lange?", "… und wie viele waren geplant?"
  if (isQuestion && MORE_OF_IT.test(rest)) return null;
  const more = isQuestion && (ofTheirs(first, rest, ask) ?? withPeople(first, rest, ask));
  if (more) return more;
  const then = ofAnotherTime(first, rest);
  if (then) return both(ask(first), ask(first, then));
  // "Wie viel Urlaub hat Luan noch und wann nimmt er ihn?"
  if (OFF.has(aim) && IS_WHEN.test(rest) && !hasTopic(rest) && !named(rest).emp)
    return both(ask(first), ask("Wann Urlaub", { found: named(first), period: null }));
  // "Wie viele Stunden haben alle im September gearbeitet und auf welchen Baustellen?"
  if (aim === "hours" && !named(first).emp && ON_WHICH.test(rest))
    return both(ask(first), ask("Stunden je Baustelle", { found: {}, period: period(first) }));
  const most = RANK.exec(rest)?.[1];
  if (most && RANKS.test(first)) return both(ask(first), ask(first.replace(RANKS, most)));
  return !isQuestion && (NARROWS.test(rest) || IS_STATE.test(rest)) ? null : undefined;
}

/** The first one's answer says that it leaves out the second. */
const alone = (first: string, rest: string, ask: Ask) =>
  without(rest.replace(/[?!. ]+$/, ""), ask(first));

function ofTwo(
  { first, rest, isQuestion }: Halves,
  ask: Ask,
  asked: number,
): Answer | null | undefined {
  const some = isQuestion && someOfThem(first, rest);
  if (some) {
    const theirs = { found: named(first), period: period(first), isDated: true };
    return both(ask(first), ask(some, theirs));
  }
  // "Was kostet Laminat und was eine Meisterstunde?" has both prices in one answer.
  if (intent(first) === "price" && NO_OTHER.has(intent(rest))) return null;
  // "Was hat der Transporter gekostet und was der Pritschenwagen?"
  const isSame =
    !hasTopic(rest) || (has(rest, "vehicle") && rest.split(" ").length <= A_QUESTION + 1);
  const alike = isQuestion && isSame && likewise(first, rest);
  const second =
    alike ||
    ofLicence(first, rest) ||
    ofVehicles(first, rest) ||
    ((isWhole(rest, isQuestion) || (isQuestion && asksForHim(first, rest))) && rest);
  if (second) {
    const then =
      onThatDay(first, second) ?? atThatSite(first, rest, ask) ?? contextOf(first, second);
    // "Wer ist krank, wer hat Urlaub und wer ist frei?"
    const more =
      second === rest && inHalves(rest, (half, given) => ask(half, given ?? then), asked + 1);
    return both(ask(first, contextOf(second, first)), more || ask(second, then));
  }
  const there = isQuestion && atThatSite(first, rest, ask);
  if (there) return both(ask(first), ask(rest, there));
  // "Und wie hoch ist die Summe?" is told with the first one.
  // "Und wer fährt?" asks for more, too.
  const least = has(rest, "person") ? A_QUESTION - 1 : A_QUESTION;
  const isOther = rest.split(" ").length >= least && !has(rest, "count");
  return isQuestion && isOther ? alone(first, rest, ask) : undefined;
}

/** "Wo ist Sven und was macht er morgen?" */
export const HE = anyWord`er, sie, ihn, ihm, ihr, il, elle, lui, ai, ajo`;

const asksForHim = (first: string, second: string) =>
  HE.test(second) &&
  // What he earned on one site stands nowhere.
  !(has(second, "wage") && has(second, "where")) &&
  !named(second).emp &&
  asksForPerson(second, named(first));

/** "Hat er bezahlt und wie viel ist noch übrig?" asks for no budget of his site. */
const MONEY: ReadonlySet<Intent | null> = new Set<Intent | null>([
  ...(["payments", "inv.open", "invoices", "revenue"] as const),
]);

const ONLY_LEFT = pattern`
  ^(?:
    combien (?:il )?reste(?:-t-il)?|il reste (?:combien|quoi)
    |(?:was|wie ?viel) (?:bleibt|ist)(?: noch)? übrig|sa (?:ka |i ka )?mbet\p{L}*
  )[?!. ]*$`;

const OR_ELSE = new RegExp(`(?<!\\p{L})${OR}(?!\\p{L})`, "iu");

function isOfHisDay(first: string, second: string): boolean {
  const found = named(first);
  return Boolean(found.emp) && !named(second).emp && STAFF.has(intent(second, found));
}

const IT = anyWord`es, das, l['’]a, l['’]avons, e kemi`;

const ON_WHICH = pattern`
  ^(?:
    (?:auf|an) welchen (?:baustellen|objekten)|sur quels chantiers
    |n[eë] cil[aeë]t (?:kantiere|punisht\p{L}*|objekte)
  )[?!. ]*$`;

const hasOnly = (half: string, topic: Concept) =>
  [...conceptsIn(half)].every((concept) => concept === topic || !isTopic(concept));

/** "Wann ist sie fällig?" */
const isOfDay = (half: string) =>
  has(half, "when") && has(half, "deadline") && hasOnly(half, "deadline");

/** "Wie viele sind übrig?": what is left of money is called the same. */
const isOfRest = (half: string) =>
  has(half, "count") && has(half, "left") && hasOnly(half, "budget") && !named(half).emp;

/** "Und wie lange?" is none of its own. */
const A_QUESTION = 3;
