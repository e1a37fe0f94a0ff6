// Two questions in one text: each has its own answer.

import { periodOf } from "../../core/assistant/questions/ahead.ts";
import { type Concept, conceptsIn, has, isTopic } from "../../core/assistant/questions/concepts.ts";
import { extremeIn } from "../../core/assistant/questions/extreme.ts";
import { intent } from "../../core/assistant/questions/intent/intent.ts";
import type { Found, Intent } from "../../core/assistant/questions/intent/intents.ts";
import { isBilled } from "../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../core/assistant/questions/leftOut.ts";
import type { Period } from "../../core/assistant/questions/period/asked.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { oneOf } from "../../core/assistant/words/text.ts";
import { addDays, todayISO } from "../../core/base/dates.ts";
import { byId } from "../../core/base/records.ts";
import { empName } from "../../core/staff/employee.ts";
import { firm } from "../base/state.ts";
import type { Answer } from "./answer.ts";
import { vehicleIn } from "./answers/fleet.ts";
import { ents, withParts } from "./found.ts";
import { without } from "./heeded.ts";
import { supplierFor } from "./suppliers.ts";

/** What one of two questions takes from the other. */
export interface Context {
  found: Found;
  period: Period | null;
  /** It asks for some of the records that the other one speaks of. */
  isDated?: boolean;
  /** It asks the same of another time. */
  isInstead?: boolean;
  /** The customers of whom the other one tells. */
  isTheirs?: (customer: string) => boolean;
  withPeople?: boolean;
  /** Nothing is opened. */
  isTrial?: boolean;
}

type Ask = (typed: string, given?: Context) => Answer;

export function askBoth(typed: string, ask: Ask): Answer | null {
  return (
    inAndOut(typed, ask) ??
    ofTwoKinds(typed, ask) ??
    andFromWhom(typed, ask) ??
    inList(typed, ask) ??
    ofTwo(typed, ask) ??
    besideAnother(typed, ask) ??
    inHalves(typed, ask)
  );
}

/** "Haben wir mehr eingenommen als ausgegeben?" */
const IN_AND_OUT =
  /(?<!\p{L})(?:eingenommen|verdient|reingekommen|encaissé|gagné|reçu|fitu\p{L}*|ark[eë]tu\p{L}*|marr[eë]?)(?!\p{L}).*(?<!\p{L})(?:als|que|qu['’]|se)(?!\p{L}|\s(?:im|letzte)).*(?:ausgegeben|bezahlt|dépensé|payé|shpenzu\p{L}*|harxhu\p{L}*)(?!\p{L})/iu;

function inAndOut(typed: string, ask: Ask): Answer | null {
  if (!IN_AND_OUT.test(typed)) return null;
  const then: Context = { found: {}, period: period(typed), isInstead: true };
  return both(ask("Zahlungseingänge", then), ask("Ausgaben", then));
}

/** "Welche Führerscheine oder Bescheinigungen laufen ab?": what is said of both stands behind them. */
const TWO_KINDS =
  /^(\W*(?:welche|quel(?:le)?s|cil[aeë]t))\s(\p{L}{4,})\s(?:und|oder|et|ou|dhe|edhe|apo|ose)\s(\p{L}{4,})\s(\S+\s.+)$/iu;

function ofTwoKinds(typed: string, ask: Ask): Answer | null {
  const [all, which, one = "", other = "", said] = TWO_KINDS.exec(typed) ?? [];
  const areTopics = [one, other].every((kind) => hasTopic(kind) || has(kind, "paper"));
  if (!all || !areTopics) return null;
  const [first, second] = [one, other].map((kind) => ask(`${which} ${kind} ${said}`));
  return first && second ? both(first, second) : null;
}

/** "Was haben wir im August eingekauft, und bei wem am meisten?" */
const AND_FROM_WHOM =
  /,?\s+(?:und|et|e?dhe)\s+(?:bei wem|wo|chez qui|où|te kush|ku)\s+(?:am meisten|le plus|m[aeë] (?:s[eë] )?shum\p{L}*)\W*$/iu;

function andFromWhom(typed: string, ask: Ask): Answer | null {
  const first = typed.replace(AND_FROM_WHOM, "");
  if (first === typed || !has(first, "bought")) return null;
  const then: Context = { found: {}, period: period(typed), isInstead: true };
  return both(ask(first), ask("Bei wem haben wir am meisten eingekauft?", then));
}

/** "Umsatz September, Ausgaben September": no sentence, but two things that are asked for. */
function inList(typed: string, ask: Ask): Answer | null {
  const [first = "", second = "", ...more] = typed.split(/,\s+/);
  const isListed = [first, second].every(
    (part) =>
      part.split(" ").length < MOST_LISTED &&
      !IS_QUESTION.test(part) &&
      !IS_STATE.test(part) &&
      isWhole(part, false),
  );
  const isSame = intent(first) === intent(second) && !isPair(named(first), named(second));
  if (!isListed || more.length > 0 || isSame) return null;
  return both(ask(first, contextOf(second, first)), ask(second, contextOf(first, second)));
}
const MOST_LISTED = 5;

const both = (first: Answer, second: Answer): Answer | null =>
  JSON.stringify(first) === JSON.stringify(second)
    ? null
    : { ...behind(first, second), chips: second.chips ?? first.chips };

/** What the first one tells besides comes last, once. */
function behind({ also, ...first }: Answer, second: Answer): Answer {
  const isTold = !also || JSON.stringify(second).includes(JSON.stringify(also));
  return { ...first, also: isTold ? second : behind(second, also) };
}

// ---- "Was schulden uns Faller und Brandner?" ----

const AND = oneOf("und, et, dhe");
/** "Edhe" is "noch", too: it parts two questions only where the second one asks anew. */
const ALSO = oneOf("und, et, dhe, edhe");
/** "Was ist teurer, die Büroetage oder das Dachgeschoss?" */
const OR = oneOf("oder, ou, apo, ose");
const SMALL = oneOf(
  "mit, für, bei, frau, herrn?, familie, von, vom, der, die, das, den, dem, à, aux?, avec, chez, pour, madame, monsieur, mme, m\\.?, de, du, des, la, les, zonja, zoti, i, e, me, p[eë]r, te, të",
);
const TWO = new RegExp(
  `(\\p{L}[\\p{L}-]+)(?: ${ALSO}| ${OR}) (?:${SMALL} )*(\\p{L}[\\p{L}-]+)`,
  "giu",
);
/** "Offene Posten Faller, Seger" */
const BESIDE = /(\p{L}[\p{L}-]+), (\p{L}[\p{L}-]+)/giu;
const THREE = new RegExp(
  `(\\p{L}[\\p{L}-]+), (\\p{L}[\\p{L}-]+),? (?:${ALSO}|${OR}) (?:${SMALL} )*(\\p{L}[\\p{L}-]+)`,
  "iu",
);

function ofTwo(typed: string, ask: Ask): Answer | null {
  const [all = "", ...three] = THREE.exec(typed) ?? [];
  const [one = {}, two = {}, last = {}] = three.map(named);
  if (isPair(one, two) && isPair(two, last) && isPair(one, last))
    return three
      .map((name) => ask(typed.replace(all, name)))
      .reduceRight((also, first) => behind(first, also));
  for (const [said, ...names] of [...typed.matchAll(TWO), ...typed.matchAll(BESIDE)]) {
    const [first = {}, second = {}] = names.map(named);
    if (!isPair(first, second) && !areBilled(typed, names) && !areVehicles(names)) continue;
    const [one = "", other = ""] = names.map((name) => typed.replace(said, name));
    return both(ask(one), ask(other));
  }
  return null;
}

// ---- "Hat Luan mehr gearbeitet als Marek?" ----

const THAN = new RegExp(
  `(?<=(?<!\\p{L})(?:mehr|weniger|länger|plus|moins|ma|më)(?!\\p{L}).*)\\s(?:als|que|se)\\s(?:${SMALL} )*(\\p{L}[\\p{L}-]+)`,
  "iu",
);

function besideAnother(typed: string, ask: Ask): Answer | null {
  const [said = "", name = ""] = THAN.exec(typed) ?? [];
  const other = name && named(name);
  const one = typed
    .split(said)[0]
    ?.match(/\p{L}{3,}/gu)
    ?.find((word) => other && isPair(named(word), other));
  if (!one) return null;
  const first = typed.replace(said, "");
  return both(ask(first), ask(first.replace(one, name)));
}

/** "Was haben wir für Diesel und Miete bezahlt?" */
function areBilled(typed: string, names: readonly string[]): boolean {
  const [first, second] = names.map(supplierFor);
  return Boolean(first && second) && first !== second && COSTS.has(intent(typed));
}

const COSTS: ReadonlySet<Intent | null> = new Set<Intent | null>(["bills", "price", "site.budget"]);

/** "Ist der Transporter oder der Pritschenwagen frei?" */
function areVehicles(names: readonly string[]): boolean {
  const [first, second] = names.map((name) => (has(name, "vehicle") ? vehicleIn(name) : undefined));
  return Boolean(first && second) && first !== second;
}

/** Two records of one kind. */
const isPair = (first: Found, second: Found) =>
  (["cust", "emp", "site"] as const).some(
    (kind) => first[kind] && second[kind] && first[kind] !== second[kind],
  );

const named = (name: string) => withParts(name, ents(name));

// ---- "Welche Rechnungen sind offen und wie storniere ich eine?" ----

/** "… et qui n'ont pas été acceptés" is no question: that would ask for somebody. */
const ASKS = oneOf(`
  wer, wen, wem, was, wie, um wie ?viel, wo, wann, welche, auf welche\\p{L}*, bei wem,
  qui(?! (?:ne |n['’])?(?:ont|sont|avaient|étaient)), que, qu['’]est-ce, (?:les)?quel\\p{L}*, combien, comment, quand, où, (?:sur|dans|chez) quel\\p{L}*,
  kush, kujt, kend, kënd, sa, si, qysh, kur, ku, (?:n[eë] )?cil(?:i|a|in|ën|en|it|[eë]t|at)?, çka, cka, qka, çfarë, cfare,
  a (?:ka|kan[eë]?|kam|kemi|kena|kon|[eëoa]shte?|[eë]sht[eë]|jan[eë]?|jon|po|e|i|ia|na|mund|duhet)`);
const BEGINS = new RegExp(`^${ASKS}(?!\\p{L})`, "iu");
/** "… oder ist da schon jemand weg?" */
const VERB = oneOf(`
  ist, sind, hat, haben, gibt, muss, müssen, kann, können, steht, stehen, läuft, laufen, brauchen, fehlt, fehlen,
  est-ce, y a-t-il, il y a, a-t-on, avons-nous, on a, faut-il, est-il, peut-on, doit-on`);
/** "… und hat er gefehlt?", "… et est-ce qu'il reste quelque chose ?" */
const ANEW =
  /^(?:(?:hat|haben|hatte[nr]?|ist|sind|war|waren|muss|müssen|kann|können|wird|wurden?|gibt|steht|fehlt) (?:er|sie|es|wir|ich|man|uns|(?:da )?noch (?:et)?was)(?!\p{L})|est-ce (?!que c['’])|y a-t-il|\p{L}+-t-(?:ils?|elles?|on)(?!\p{L})|s['’]il (?:reste|y a))/iu;
const IS_QUESTION = new RegExp(`^\\W*(?:${ASKS}|${VERB})(?!\\p{L})`, "iu");
/** A full stop belongs to "5. Januar" and "Nr. 7", too. */
const BETWEEN = new RegExp(
  `,\\s+(?=${ASKS}(?!\\p{L}))|,?\\s+${OR}\\s+(?=(?:${ASKS}|${VERB})(?!\\p{L}))|\\?\\s+(?:${ALSO}\\s+)?(?=\\S)|[,.!]?\\s+${ALSO}\\s+(?=${ASKS}(?!\\p{L}))|\\s+(?:${AND}|${OR})\\s+`,
  "giu",
);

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

/** They draft, or hand on what is said. */
const WHOLE: ReadonlySet<Intent | null> = new Set<Intent | null>([null, "offer.draft", "buy"]);

/** An hour of somebody is a price, too. */
const NO_OTHER: ReadonlySet<Intent | null> = new Set<Intent | null>([null, "hours"]);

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
const IS_STATE = new RegExp(
  `^(?:(?:noch|schon|bereits|immer|nicht|encore|déjà|toujours|pas|non|ende|hala|t[eë]) )*${STATE}[?!. ]*$`,
  "iu",
);

const IS_WHEN = /^(?:wann|quand|kur)(?!\p{L})/iu;

/** "Wer hat am meisten gearbeitet und wer am wenigsten?" */
const RANKED =
  "am (?:meisten|wenigsten)|le (?:plus|moins)|m[aeë] (?:s['’ë]? ?)?(?:shum\\p{L}*|pak\\p{L}*)";
const RANKS = new RegExp(`(?<!\\p{L})(?:${RANKED})(?!\\p{L})`, "iu");
const RANK = new RegExp(`^(?:\\p{L}+ ){0,2}(${RANKED})[?!. ]*$`, "iu");

/** "Welche Baustellen laufen und welche sind geplant?" names what it asks for only once. */
const SOME_OF_THEM = new RegExp(
  `^(?:${[
    "(welche|wie ?viele)(?: davon| von (?:denen|ihnen)|(?= (?:sind|waren|wurden|werden|haben|hatten|müssen|fangen|beginnen|starten|laufen|stehen|gelten|kosten|liegen|warten|enden|noch|schon|nicht)(?!\\p{L})))",
    "(lesquel(?:le)?s)(?: d['’]entre (?:eux|elles))?(?!\\p{L})",
    "(combien)(?: d['’]entre (?:eux|elles)|(?= (?:ne |n['’])?(?:sont|ont|étaient|seront|doivent|restent|commencent|démarrent|finissent)(?!\\p{L})))",
    "(cil[aeë]t|sa)(?: prej (?:a?tyre|tyne)|(?= (?:nuk |ende |hala |na )?(?:jan[eë]?|jon|kan[eë]?|kon|u|fillojn[eë]?|mbarojn[eë]?|skadojn[eë]?|presin|kushtojn[eë]?|kryhen)(?!\\p{L})))",
  ].join("|")})`,
  "iu",
);
const RECORDS = ["invoice", "offer", "site", "reports"] as const satisfies Concept[];

function someOfThem(first: string, second: string): string | null {
  const [said, ...asked] = SOME_OF_THEM.exec(second) ?? [];
  const isOther = RECORDS.some((kind) => has(second, kind)) && !isBilled(second);
  const named = first.match(/\p{L}{4,}/gu)?.find((word) => RECORDS.some((kind) => has(word, kind)));
  if (!said || isOther || !named) return null;
  const which = asked.find(Boolean)?.replace(/^les(?=quel)/i, "");
  return `${which} ${named}${second.slice(said.length)}`;
}

function inHalves(typed: string, ask: Ask): Answer | null {
  for (const { index, 0: between } of typed.matchAll(BETWEEN)) {
    const first = typed.slice(0, index);
    const rest = typed.slice(index + between.length);
    const isQuestion = BEGINS.test(rest) || ANEW.test(rest);
    // "Luan ist krank, wer kann für ihn einspringen?" asks one thing.
    const isParted = /^,?\s/.test(between) && !AND_ALSO.test(between);
    // "Gibt es Berichte zu unterschreiben oder Rechnungen zu schreiben?", but not "krank oder im Urlaub"
    const isSameList =
      intent(first) === intent(rest) && has(first, "unbilled") === has(rest, "unbilled");
    if (isParted && !isQuestion && !IS_QUESTION.test(rest) && isSameList) continue;
    if (isParted && (!IS_QUESTION.test(first) || TELLS.test(rest))) continue;
    // "Kann ich Sven Urlaub geben oder ist schon jemand weg?" has both in one answer.
    if (isParted && OFF.has(intent(first)) && intent(rest) === "absent" && named(first).emp)
      return null;
    // "Steinmetz a payé et il reste combien ?"
    const { cust } = named(first);
    if (cust && MONEY.has(intent(first)) && intent(rest) === "site.budget" && ONLY_LEFT.test(rest))
      return both(ask(first), ask("Offene Rechnungen", { found: { cust }, period: null }));
    // "Kann Luan morgen arbeiten oder hat er frei?" asks one thing.
    if (OR_ELSE.test(between) && isOfHisDay(first, rest)) return null;
    // "Welche Angebote sind offen und wie lange gelten sie?" has both in one answer.
    if (has(first, "offer") && has(rest, "valid") && !hasTopic(rest)) return null;
    // "Wie hoch war die letzte Rechnung und wann ist sie fällig?" has both in one answer.
    if (has(first, "invoice") && extremeIn(first) === "newest" && isOfDay(rest)) return null;
    // "Was kostet Laminat und wie lange dauert es?"
    const isOfIt = has(rest, "long") || (has(rest, "revenue") && IT.test(rest));
    if (isQuestion && intent(first) === "price" && isOfIt)
      return without(rest.replace(/[?!. ]+$/, ""), ask(first));
    // "Und wie lange?", "… und wie viele waren geplant?"
    if (isQuestion && MORE_OF_IT.test(rest)) return null;
    const more = isQuestion && (ofTheirs(first, rest, ask) ?? withPeople(first, rest, ask));
    if (more) return more;
    const then = ofAnotherTime(first, rest);
    if (then) return both(ask(first), ask(first, then));
    // "Wie viel Urlaub hat Luan noch und wann nimmt er ihn?"
    if (OFF.has(intent(first)) && IS_WHEN.test(rest) && !hasTopic(rest) && !named(rest).emp)
      return both(ask(first), ask("Wann Urlaub", { found: named(first), period: null }));
    // "Wie viele Stunden haben alle im September gearbeitet und auf welchen Baustellen?"
    if (intent(first) === "hours" && !named(first).emp && ON_WHICH.test(rest))
      return both(ask(first), ask("Stunden je Baustelle", { found: {}, period: period(first) }));
    const most = RANK.exec(rest)?.[1];
    if (most && RANKS.test(first)) return both(ask(first), ask(first.replace(RANKS, most)));
    if (!isQuestion && (NARROWS.test(rest) || IS_STATE.test(rest))) return null;
    if (!isWhole(first, isQuestion || IS_QUESTION.test(first))) continue;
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
      const more = second === rest && inHalves(rest, (half, given) => ask(half, given ?? then));
      return both(ask(first, contextOf(second, first)), more || ask(second, then));
    }
    const there = isQuestion && atThatSite(first, rest, ask);
    if (there) return both(ask(first), ask(rest, there));
    // "Und wie hoch ist die Summe?" is told with the first one.
    // "Und wer fährt?" asks for more, too.
    const least = has(rest, "person") ? A_QUESTION - 1 : A_QUESTION;
    const isOther = rest.split(" ").length >= least && !has(rest, "count");
    if (isQuestion && isOther) return without(rest.replace(/[?!. ]+$/, ""), ask(first));
  }
  return null;
}

/** "Was ist noch offen?" is a question; "offen" beside "und" alone is none. */
const isWhole = (half: string, isQuestion: boolean) =>
  (!WHOLE.has(intent(half)) || asksForSite(half) || (isQuestion && asksForPerson(half))) &&
  (isQuestion || hasTopic(half));
/** "Wie steht die Büroetage?" asks by a name alone, and so does "Wer ist bei Faller?" */
const asksForSite = (half: string) =>
  BEGINS.test(half) &&
  intent(half) === null &&
  Boolean(named(half).site || (has(half, "person") && named(half).cust));

/** "Ist Luan heute da?" */
function asksForPerson(half: string, found = named(half)): boolean {
  const aim = intent(half, found);
  // Whatever else is said of somebody would be answered by his telephone number.
  const isTold = aim !== "employee" || has(half, "personal") || hasTopic(half);
  return Boolean(found.emp) && !WHOLE.has(aim) && isTold;
}

/** "Wo ist Sven und was macht er morgen?" */
const HE = /(?<!\p{L})(?:er|sie|ihn|ihm|ihr|il|elle|lui|ai|ajo)(?!\p{L})/iu;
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
const ONLY_LEFT =
  /^(?:combien (?:il )?reste(?:-t-il)?|il reste (?:combien|quoi)|(?:was|wie ?viel) (?:bleibt|ist)(?: noch)? übrig|sa (?:ka |i ka )?mbet\p{L}*)[?!. ]*$/iu;

const OR_ELSE = new RegExp(`(?<!\\p{L})${OR}(?!\\p{L})`, "iu");
function isOfHisDay(first: string, second: string): boolean {
  const found = named(first);
  return Boolean(found.emp) && !named(second).emp && STAFF.has(intent(second, found));
}

const IT = /(?<!\p{L})(?:es|das|l['’]a|l['’]avons|e kemi)(?!\p{L})/iu;
const ON_WHICH =
  /^(?:(?:auf|an) welchen (?:baustellen|objekten)|sur quels chantiers|n[eë] cil[aeë]t (?:kantiere|punisht\p{L}*|objekte))[?!. ]*$/iu;

/** "Wann ist sie fällig?" */
const isOfDay = (half: string) =>
  has(half, "when") &&
  has(half, "deadline") &&
  [...conceptsIn(half)].every((concept) => concept === "deadline" || !isTopic(concept));

const hasTopic = (half: string) => [...conceptsIn(half)].some(isTopic);
/** "Und wie lange?" is none of its own. */
const A_QUESTION = 3;

/** "Wann ist Tobias im Urlaub und wann Nadine?" asks the same of another one. */
function likewise(first: string, second: string): string | null {
  const namesIn = (half: string) =>
    (half.match(/\p{L}{3,}/gu) ?? []).map((word) => ({
      ...{ word, found: named(word), vehicle: has(word, "vehicle") ? vehicleIn(word) : undefined },
    }));
  const others = namesIn(second);
  for (const { word, found, vehicle } of namesIn(first)) {
    const other = others.find(
      (one) =>
        isPair(found, one.found) || (vehicle && one.vehicle && vehicle.id !== one.vehicle.id),
    );
    if (other) return first.replace(word, other.word);
  }
  return null;
}

/** "Wer ist am Freitag frei und wer am Montag?", "… diese Woche und welche nächste?" */
function ofAnotherTime(first: string, second: string): Context | null {
  if (!ONLY_WHEN.test(second) || !period(first)) return null;
  const unit = /(?:woche|monat|jahr)(?!\p{L})/iu.exec(first)?.[0] ?? "";
  const said = second.replace(/(?<=(?:nächste|letzte|vorige)[nrs]?)[?!. ]*$/iu, ` ${unit}`);
  const other = periodOf(said, intent(first), todayISO());
  return other && leftOut(said, "").length === 0
    ? { found: {}, period: other, isInstead: true }
    : null;
}
const ONLY_WHEN =
  /^(?:wer|wen|welche[rs]?|wo|was|qui|lesquel(?:le)?s|où|quoi|kush|cil[aeë]t?|ku|[cçq]ka)(?: (?:am|im|in|an|der|die|das|den|le|la|les|en|au|n[eë]|t[eë]))*(?: \p{L}+\.?){1,3}[?!. ]*$/iu;

/** "Welche Kunden haben wir in Lahr und was schulden sie?" */
function ofTheirs(first: string, second: string, ask: Ask): Answer | null {
  const isOfThem = intent(first) === "customer" || (has(first, "customer") && THEY.test(second));
  if (!isOfThem || !SALES.has(intent(second)) || named(first).cust || named(second).cust)
    return null;
  const answer = ask(first);
  // Of those whom it leaves out nothing is known here.
  if (answer.unseen) return null;
  const ids = (answer.rows ?? []).flatMap(({ href = "" }) => {
    const [, place, id] = href.split("/");
    return (place === "dokument" ? byId(firm().docs, id)?.customerId : id) ?? [];
  });
  return both(answer, ask(second, { found: {}, period: null, isTheirs: (id) => ids.includes(id) }));
}
const THEY = /(?<!\p{L})(?:sie|diese|ils|elles|ata|k[ao]n[eë]?)(?!\p{L})/iu;
const SALES: ReadonlySet<Intent | null> = new Set<Intent | null>([
  "inv.open",
  "inv.overdue",
  "invoices",
  "revenue",
]);

/** "Wann ist das Aufmaß und wer geht hin?" */
function withPeople(first: string, second: string, ask: Ask): Answer | null {
  if (intent(first) !== "calendar" || !WHO_GOES.test(second)) return null;
  const answer = ask(first, { found: {}, period: null, withPeople: true });
  const told = JSON.stringify(answer.rows ?? []);
  const isTold = firm().employees.some((person) => told.includes(empName(person)));
  return isTold ? answer : null;
}
const WHO_GOES =
  /^(?:wer (?:geht|kommt|fährt|ist|macht)(?: (?:da|dort|alles))?(?: (?:hin|mit|dabei|es|das))?|qui (?:y va|vient|y sera|le fait)|kush (?:shkon|vjen|eshte|osht)(?: (?:aty|me))?)[?!. ]*$/iu;

/** "Wer darf Lkw fahren und wer den Anhänger?" */
const ofLicence = (first: string, second: string) =>
  intent(first) === "licence" && has(second, "vehicle") && !has(second, "licence")
    ? `${second.replace(/[?!. ]+$/, "")} permis`
    : null;

/** "Wie viele Fahrzeuge haben wir und welche müssen in den Service?" */
function ofVehicles(first: string, second: string): string | null {
  const named = first.match(/\p{L}{3,}/gu)?.find((word) => has(word, "vehicle"));
  const isDue = DUE.some((concept) => has(second, concept));
  return named && isDue && !has(second, "vehicle")
    ? `${second.replace(/[?!. ]+$/, "")} ${named}`
    : null;
}
const DUE = ["garage", "inspection", "tyres", "deadline"] as const satisfies Concept[];

/** "Offene Rechnungen von Faller und welche Angebote?", but "wer schuldet uns noch Geld?" asks for all. */
function contextOf(other: string, own: string): Context {
  const aim = intent(own);
  const found = named(other);
  if (aim === "crew" && AT_PLACES.has(intent(other, found)))
    return OF_ALL.test(own)
      ? { found: {}, period: periodOf(other, "calendar", todayISO()) }
      : { found, period: comingIn(other) };
  // "Was kostet die Büroetage, und was haben wir dafür angeboten?"
  const owner = OF_CUSTOMERS.has(aim) && !found.cust ? customerAt(found.site) : null;
  if (owner) return { found: { cust: owner }, period: null };
  const isForAll = has(own, "person") && aim !== "contact";
  // "… edhe a ka pase pushim?" asks for the days off in the same month.
  const isOfThen =
    SUMS.has(aim) ||
    aim === "vehicle" ||
    (aim === "bills" && (["expenses", "spent", "paid"] as const).some((one) => has(own, one))) ||
    (OFF.has(aim) && has(own, "past")) ||
    (SUMS.has(intent(other)) && asksBack(own));
  // "… et est-ce qu'il reste quelque chose à payer ?" asks for what is so now.
  const isOfNow = (has(own, "left") || has(own, "still")) && !has(own, "past");
  return { found: isForAll ? {} : found, period: isOfThen && !isOfNow ? period(other) : null };
}

const OF_CUSTOMERS: ReadonlySet<Intent | null> = new Set<Intent | null>([
  "offer.open",
  "offer.rate",
  "invoices",
  "inv.open",
]);
const customerAt = (site: Found["site"]) => byId(firm().sites, site)?.customerId ?? null;

/** "Welche Baustelle fängt als nächstes an und wer ist dort eingeplant?" */
function atThatSite(first: string, second: string, ask: Ask): Context | null {
  const { site: own, cust } = named(first);
  if (!THERE.test(second) || cust) return null;
  if (own) return isWhole(second, true) ? null : { found: { site: own }, period: null };
  const [only, ...others] = ask(first).rows ?? [];
  const site = firm().sites.find(({ id }) => only?.href === `#/baustellen/${id}`);
  if (!site || others.length > 0) return null;
  const today = todayISO();
  const from = site.start && site.start > today ? site.start : today;
  return { found: { site: site.id }, period: { key: "days", from, to: addDays(from, A_WEEK) } };
}
const THERE =
  /(?<!\p{L})(?:dort|dorthin|hin|vor ort|sur place|n[eë] vend|là-bas|y (?:va|vont|travaill\p{L}*|sera)|aty|atje)(?!\p{L})/iu;
const A_WEEK = 6;

/** "Wer arbeitet morgen und wer hat Urlaub?" */
function onThatDay(first: string, second: string): Context | null {
  const [one, other] = [intent(first), intent(second)];
  const isOfStaff = STAFF.has(one) && STAFF.has(other) && has(second, "person");
  const day = isOfStaff && !period(second) ? periodOf(first, one, todayISO()) : null;
  return day && { found: {}, period: day };
}
const STAFF: ReadonlySet<Intent | null> = new Set<Intent | null>(["crew", "absent"]);

/** "Wann kommen wir zu Faller und wer kommt?", but "wer arbeitet heute wo?" and "wer ist frei?" ask for all. */
const AT_PLACES: ReadonlySet<Intent | null> = new Set<Intent | null>([
  "calendar",
  "sites.active",
  "site",
  "site.hours",
  "site.budget",
]);
const OF_ALL = /(?<!\p{L})(?:wo|où|ku|frei|libres?|dispo\p{L}*|lir[eë]?)(?!\p{L})/iu;

/** Who asks when the others come means the next days. */
function comingIn(other: string): Period | null {
  const today = todayISO();
  const soon: Period = { key: "days", from: today, to: addDays(today, TWO_WEEKS) };
  return periodOf(other, "calendar", today) ?? (has(other, "when") ? soon : null);
}
const TWO_WEEKS = 14;

/** "Und auf welchen Baustellen?", but not "und wo ist er jetzt?" */
const asksBack = (half: string) => has(half, "past") || (has(half, "site") && !has(half, "comes"));

/** "Wie viele gingen letzte Woche raus und wie viele wurden bezahlt?" */
const SUMS: ReadonlySet<Intent | null> = new Set<Intent | null>(["payments", "revenue", "hours"]);
const OFF: ReadonlySet<Intent | null> = new Set<Intent | null>(["absent", "vacation.left"]);
