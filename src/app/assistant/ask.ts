// From a question to its answer: off the firm's work, a page to open, the program's help, or the firm's own data.

import { isLetter } from "../../core/assistant/message/isLetter.ts";
import { isComplaint, isForInvoice, isShortOrder } from "../../core/assistant/message/order.ts";
import { periodOf } from "../../core/assistant/questions/ahead.ts";
import { comparedIn } from "../../core/assistant/questions/compared.ts";
import { asksHow, has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { domain } from "../../core/assistant/questions/domain.ts";
import { plainHow, SEES, unsplit } from "../../core/assistant/questions/howTo.ts";
import { implied } from "../../core/assistant/questions/implied.ts";
import { intent } from "../../core/assistant/questions/intent/intent.ts";
import {
  type Found,
  type Intent,
  isNobody,
} from "../../core/assistant/questions/intent/intents.ts";
import { asksForProgress, isOfProfit } from "../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../core/assistant/questions/leftOut.ts";
import { anyWord } from "../../core/assistant/questions/patterns.ts";
import { noSuchDay } from "../../core/assistant/questions/period/dates.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { plainly } from "../../core/assistant/questions/plainly.ts";
import { shortNames } from "../../core/assistant/questions/shortNames.ts";
import { spelled } from "../../core/assistant/questions/spelling.ts";
import { cleaned, norm, oneOf } from "../../core/assistant/words/text.ts";
import { todayISO } from "../../core/base/dates.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import { custName } from "../../core/sales/customer.ts";
import { t, withColon } from "../base/i18n.ts";
import { canView, readOnly } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import type { Answer } from "./answer.ts";
import { absent, vacationLeft } from "./answers/absences.ts";
import { bills } from "./answers/bills.ts";
import { buy, price } from "./answers/catalog.ts";
import { clothes } from "./answers/clothes.ts";
import { type Asked, customerOf, deny } from "./answers/common.ts";
import { crew } from "./answers/crew.ts";
import { calendar, subcontractor } from "./answers/dates.ts";
import { deadlineCalled, deadlines } from "./answers/deadlines.ts";
import { isVehicle, vehicle } from "./answers/fleet.ts";
import { hours, hoursMissing } from "./answers/hours.ts";
import {
  invoices,
  openInvoices,
  overdueInvoices,
  paymentsOrInvoices,
  revenueOrInvoices,
} from "./answers/invoices.ts";
import { asksForNoted } from "./answers/notes.ts";
import { offerRate, offersOpen, offersWaiting } from "./answers/offers.ts";
import { employee, licence } from "./answers/people.ts";
import { billerCalled, contactsAt, customer, doc, inBook } from "./answers/records.ts";
import { reports } from "./answers/reports.ts";
import { taxes, topCustomers } from "./answers/revenue.ts";
import { notedAnywhere, site, sitesActive, sitesCalled } from "./answers/sites.ts";
import { beginNew } from "./begun.ts";
import { TELL_HIM } from "./both/halves.ts";
import { askBoth } from "./both/index.ts";
import type { Context } from "./both/shared.ts";
import {
  ents,
  isName,
  isOfWork,
  namesOf,
  otherPaper,
  stranger,
  unknownNumber,
  unknownSupplier,
  withoutNames,
  withParts,
} from "./found.ts";
import { ASK, heeded, notFound, whoOf, without } from "./heeded.ts";
import { CHOSEN, helpAnswer, ONE } from "./help.ts";
import { ASKS_DATA, explained, howTo, ofOffer } from "./howTo.ts";
import { tellingIgnored } from "./ignored.ts";
import {
  asksForList,
  isClosed,
  isHidden,
  OPENED,
  open,
  openNamed,
  openPage,
  soughtName,
} from "./open.ts";
import { pageAt, placeOf } from "./places.ts";
import { ofProgramItself } from "./program.ts";
import { ofProgram } from "./screens.ts";
import { refuse, unknown } from "./unanswered.ts";
import { orWider } from "./wider.ts";

const HANDLERS: Readonly<Record<Intent, (asked: Asked) => Answer>> = {
  "inv.open": openInvoices,
  "inv.overdue": overdueInvoices,
  invoices,
  revenue: revenueOrInvoices,
  taxes,
  payments: paymentsOrInvoices,
  "top.customers": topCustomers,
  "offer.open": offersOpen,
  "offer.waiting": offersWaiting,
  "offer.rate": offerRate,
  crew,
  absent,
  "hours.missing": hoursMissing,
  hours,
  "site.hours": site,
  "vacation.left": vacationLeft,
  "sites.active": sitesActive,
  "site.budget": site,
  site,
  deadlines,
  vehicle,
  clothes,
  bills,
  calendar,
  reports,
  contact: customer,
  customer,
  employee,
  licence,
  doc,
  price,
  buy,
  "offer.draft": ({ typed }) => draft(typed),
};

const MOST_CHARACTERS = 2000;

/** Nothing for an empty question. */
export function ask(question: string): Answer | null {
  const whole = question.trim();
  const typed = cleaned(whole.slice(0, MOST_CHARACTERS));
  if (!typed) return null;
  if (isLetter(typed)) return isComplaint(typed) ? documentOf(typed) : draft(whole);
  if (isOrder(typed)) return draft(whole);
  const asked = plainly(typed);
  const d = noSuchDay(asked, todayISO());
  if (d) return { say: t("Den {d} gibt es nicht.", { d }) };
  const answer = askBoth(asked, askOne) ?? askOne(asked);
  // The end of a long list is wanted, too.
  return answer.message === undefined ? answer : { ...answer, message: whole };
}

/** "Angebot für Kiefer, 12 m² Wandfliesen", but not "… suchen" */
function isOrder(typed: string): boolean {
  const isSought = hasAny(typed, "nav", "paid", "open", "late", "sent", "count", "price");
  // "Angebot Laminat 20 m² vom September"
  const isOver = (period(typed)?.from ?? "9999") < todayISO();
  return !isSought && !isOver && isShortOrder(typed, customerOf(ents(typed).cust));
}

/** What a customer complains of is to be looked at. */
function documentOf(typed: string): Answer {
  const { doc: id, cust } = ents(typed);
  const number = byId(firm().docs, id)?.number ?? unknownNumber(typed, {});
  const papers = t(has(typed, "invoice") ? "Rechnungen" : "Angebote");
  return askOne(number ?? joined(" ", papers, custName(customerOf(cust))));
}

/** "Wer ist im Urlaub, ich muss die Einteilung machen": why somebody asks names nothing that he asks for. */
function withoutReason(typed: string): string {
  const [reason = ""] = REASON.exec(typed) ?? [];
  const asked = typed.slice(0, typed.length - reason.length);
  const isQuestion = ASKS_DATA.test(asked) || QUESTION.test(asked);
  const isNamed = !isNobody(ents(reason)) && isNobody(ents(asked));
  const isMore = QUESTION.test(reason) || period(reason) !== null || isNamed;
  return reason && isQuestion && !isMore ? asked : typed;
}

const QUESTION = new RegExp(ASK, "iu");
const BECAUSE = oneOf("weil, damit, parce qu[e'’], sepse, se(?= (?:m[eë] )?duhet)");
const MY_WORK = oneOf(`
  (?:denn )?(?:ich|wir) (?:muss|müssen|will|wollen|soll|sollen|möchten?), ich brauch[et]? (?:es|das|die|sie) für,
  (?:car )?(?:je|on) (?:dois|doit|veux|veut), il faut que, c['’]est pour, pour (?:faire|préparer),
  (?:se )?(?:m[eë] )?duhet, (?:se )?(?:po )?du[ae]? (?:me|t[aeëi])`);
const REASON = new RegExp(
  `(?:,?\\s+${BECAUSE}|\\s*[,–.]\\s+${MY_WORK})(?!\\p{L})[^?.!]*[?.!]*$`,
  "iu",
);

/** "Welche Kunden außer Faller haben offene Rechnungen?" */
const EXCEPT =
  /(?<!\p{L})(?:außer|ausser|ohne|bis auf|sans|sauf|hormis|à part|pa|p[eë]rve[cçq]|pos) (?:(?:de[rmn]|die|das|herrn?|frau|familie|la|le|les|madame|monsieur) )?(\p{L}[\p{L}-]{2,})/iu;

/** These leave out whoever is not meant. */
const LEAVE_OUT: ReadonlySet<Intent | null> = new Set<Intent | null>([
  "inv.open",
  "inv.overdue",
  "invoices",
  "revenue",
  "taxes",
  "payments",
  "offer.open",
  "offer.waiting",
  "offer.rate",
  "top.customers",
]);

function askOne(typed: string, given?: Context): Answer {
  const [said = "", name = ""] = EXCEPT.exec(typed) ?? [];
  const { cust, emp, site } = name ? withParts(name, ents(name)) : {};
  if (!cust && !emp && !site) return askIn(typed, given);
  const all = typed.replace(said, " ").replace(/ {2,}/g, " ");
  const isLeftOut = cust && LEAVE_OUT.has(intent(all));
  if (!isLeftOut) return without(said, askAll(all, given));
  const answer = askAll(all, { ...NOTHING, ...given, isTheirs: (id) => id !== cust });
  const c = custName(customerOf(cust));
  return { ...answer, say: `${answer.say} (${t("ohne {c}", { c })})` };
}

/** "Offene Rechnungen in Lahr" are those of the customers there. */
function askIn(typed: string, given?: Context): Answer {
  const [said = "", there] = cityIn(typed);
  const isMeant = there && LEAVE_OUT.has(intent(typed)) && isNobody(ents(typed));
  if (!isMeant || given?.isTheirs) return askAll(typed, given);
  const ids = new Set(there.map(({ id }) => id));
  const all = typed.replace(said, " ").replace(/ {2,}/g, " ").trim();
  const answer = askAll(all, { ...NOTHING, ...given, isTheirs: (id) => ids.has(id) });
  if (answer.say === deny().say) return answer;
  const c = `(${there[0]?.city})`;
  const isHeading = /\s?:$/.exec(answer.say);
  const say = isHeading
    ? withColon(`${answer.say.slice(0, isHeading.index)} ${c}`)
    : `${answer.say} ${c}`;
  return { ...answer, say };
}
function cityIn(typed: string) {
  for (const [said, place = ""] of typed.matchAll(AT_CITY)) {
    const there = firm().customers.filter(({ city }) => norm(city) === norm(place));
    if (there.length > 0) return [said, there] as const;
  }
  return [];
}
const AT_CITY =
  /(?<!\p{L})(?:in|aus|à|de|nga|n[eë]) (\p{L}[\p{L}-]{2,}(?: (?:am|im|sur|en) \p{L}+)?)(?!\p{L})/giu;

const NOTHING: Context = { found: {}, period: null };

function askAll(typed: string, given?: Context): Answer {
  const reply = (question: string) => answerOf(question, { ...NOTHING, ...given, isTrial: true });
  return tellingIgnored(typed, answerOf(typed, given), reply);
}

function answerOf(typed: string, given?: Context): Answer {
  const plain = unsplit(withoutReason(typed));
  const typedRight = spelled(plainHow(plain.replace(ASKED_FOR, "")), isName);
  const named = ents(plain);
  const isOurs = !named.cust && BY_US.test(typedRight) && AT_SHOP.test(typedRight);
  const said = isOurs ? typedRight.replace(ORDERED, "gekauft") : typedRight;
  const own = withParts(said, named);
  // What a customer has ordered are the offers that he accepted.
  const isHis = (own.cust ?? given?.found.cust) && !own.emp && !BY_US.test(said);
  const text = isHis ? said.replace(ORDERED, ACCEPTED) : said;
  const found = isNobody(own) && given ? given.found : own;
  const topic = domain(text, found);
  if (topic === "off") return refuse();
  // "Wie viel haben wir dieses Jahr verdient?", but not "… mit der Fassade"
  const isOfFirm = isNobody(found) && isOfProfit(text) && leftOut(text, "").length === 0;
  const asks = isOfFirm
    ? "revenue"
    : (intent(text, found) ?? (topic === "work" ? null : implied(text)));
  const aim = asks ?? (isVehicle(text) ? "vehicle" : null);
  const who = stranger(plain, aim, found);
  const creditor = unknownSupplier(plain, aim, found);
  const number = unknownNumber(plain, found);
  const paper = found.doc || asksHow(text) ? undefined : otherPaper(plain);
  const sought = aim || !isNobody(found) ? undefined : soughtName(plain);
  const today = todayISO();
  // "João war krank, kommt er Montag wieder?"
  const isPast = has(text, "past") && !has(text, "back");
  // "Umsatz August" asks for no employee of that name.
  const called = LEAVE_OUT.has(aim) ? { ...found, emp: null } : found;
  const then = given?.isInstead ? null : periodOf(withoutNames(text, called), aim, today);
  const meant = then ?? given?.period ?? null;
  const theirs = { isTheirs: given?.isTheirs, withPeople: given?.withPeople };
  const isDated = given?.isDated || period(OF_WHEN.exec(text)?.[1] ?? "") !== null;
  const asked = { typed, text, found, today, period: meant, isDated, ...theirs };
  // "Zeig mir die Rechnungen vom Februar", but "RE-2026-0015" is no year.
  const isMore = leftOut(text, namesOf(found)).length > 0;
  /** "Storniere die Rechnung RE-2026-0015" is done in that one. */
  const inIt = (answer: Answer | null) => {
    if (!answer?.text || !answer.more || !("href" in answer.more)) return answer;
    if (!LISTS.has(answer.more.href)) return answer;
    // "Wie drucke ich ein Angebot?"
    const isOffer = has(text, "print") && has(text, "offer") && !has(text, "invoice");
    const list = isOffer ? "#/angebote" : answer.more.href;
    return {
      ...answer,
      more: { ...answer.more, href: found.doc ? `#/dokument/${found.doc}` : list },
    };
  };
  const asksForPart = (meant !== null && !found.doc) || isMore || asksForList(text, found);
  // "Combien de TVA sur les factures de septembre ?" asks for no setting.
  const isSumOfThen = meant !== null && has(text, "count");
  return (
    helpAnswer(typed, CHOSEN) ||
    beginNew(plain) ||
    (!given?.isTrial && (openNamed(plain) || (isNobody(found) && openPage(plain)))) ||
    (paper &&
      ((!given?.isTrial && has(text, "nav") && open(plain, found)) ||
        answerTo(paper.aim, { ...asked, typed: plain, period: null }))) ||
    ofProgramItself(plain, found) ||
    (!ASKS_DATA.test(text) && !isSumOfThen && inIt(placeOf(text, found) || ofOffer(text))) ||
    (!given?.isTrial &&
      has(text, "nav") &&
      !(found.site && has(text, "access")) &&
      (!aim || (OPENED.has(aim) && !asksForPart)) &&
      open(text, found)) ||
    (!asksForSite(text, aim, found) && inIt(howTo(text, aim))) ||
    (SEES.test(text) && seen(text.replace(SEES, ""), found, given)) ||
    (isNobody(found) && !meant && !ASKS_DATA.test(text) && explained(text, aim)) ||
    (isNobody(found) && !meant && aim !== "buy" && pageAt(text)) ||
    (who && notFound(who)) ||
    (!aim && isNobody(found) && isHidden(plain) && deny()) ||
    (sought && (whoOf([sought], aim, asked) ?? ofProgram(plain, sought) ?? notFound(sought))) ||
    (number && {
      say: t("„{n}“ finde ich nicht unter Ihren Rechnungen und Angeboten.", { n: number }),
    }) ||
    (creditor && { say: t("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: creditor }) }) ||
    (!aim && has(text, "you") && helpAnswer("Ruvo", ONE)) ||
    contactsAt(asked) ||
    ((aim === "contact" || found.site || asksForName(text, aim)) && inBook(asked)) ||
    (aim === "contact" && billerCalled(asked)) ||
    ((!aim || OF_PLACES.has(aim)) && sitesCalled(asked)) ||
    (has(text, "when") && aim && OF_SITES.has(aim) && subcontractor(asked)) ||
    (aim && answerTo(aimOf(aim, asked, isPast), asked)) ||
    (!hasAny(text, "pay", "weather", "count", "compared") &&
      inIt(helpAnswer(text, ONE, ASKS_DATA.test(text)))) ||
    (!aim && isNobody(found) && notedAnywhere(asked)) ||
    (!aim && deadlineCalled(asked)) ||
    (isClosed(text) && deny()) ||
    (isNobody(found) && whoOf(spoken(plain), aim, asked)) ||
    (topic === "work" || asksHow(text) || meant || isOfWork(plain) ? unknown() : refuse())
  );
}

/** "Wo sehe ich die alten Rechnungen?" asks for all, not for those that are open. */
const OLD = anyWord`alten?, früheren?, anciens?, anciennes?, t?[eë]? ?vjet[eë]?ra`;

const seen = (thing: string, found: Found, given?: Context) =>
  answerOf(intent(thing, found) && !OLD.test(thing) ? thing : `Wo finde ich ${thing}`, given);

const LISTS: ReadonlySet<string> = new Set(["#/rechnungen", "#/angebote"]);

/** "Was hat Faller bei uns bestellt?", but not "Was haben wir für Faller bestellt?" */
const ORDERED = anyWord`
  bestellt, beauftragt, in auftrag gegeben, commandée?s?, porosit(?:ur|un?|i)?`;
const ACCEPTED = "angenommene Angebote";
/** "Was haben wir bei Schnurr bestellt?" asks for his bills. */
const AT_SHOP = /(?<!\p{L})(?:beim?|chez|te|nga|prej) \p{L}/iu;
const BY_US = anyWord`
  wir, ich, on a, a-t-on, avons, j['’]ai, kemi, kena, kam, werden, müssen, muss, duhet`;

/** "Welche Rechnungen vom September sind bezahlt?" */
const OF_WHEN =
  /(?<!\p{L})(?:rechnung(?:en)?|angebote?|factures?|devis|offres?|fatur\p{L}*|ofert\p{L}*)\s(?:vom|von|aus(?: dem)?|de|du|e|t[eë]|nga|d(?=['’]))[\s'’](\S+(?:\s\S+)?)/iu;

/** "Wie läuft die Büroetage, sind wir im Budget?" */
const asksForSite = (text: string, aim: Intent | null, { site, cust }: Found) =>
  (aim === "site.budget" || aim === "site" || aim === "sites.active") &&
  (Boolean(site || cust) || asksForProgress(text)) &&
  !hasAny(text, "create", "change", "explain", "print");

/** Who has to know it: "Der Steuerberater braucht …", "… was kann ich ihm sagen?" */
const ADVISOR = oneOf(
  "steuerberater\\p{L}*, treuhänder\\p{L}*, fiduciaire, comptable, kontabilist\\p{L}*",
);
const OUR = oneOf("der, die, den, mein(?:en)?, unser(?:en)?, le, la, mon, notre");
const WANTS = oneOf(
  "braucht, will wissen, will, möchte, fragt, a besoin de, veut, demande, i duhen, (?:po )?don, (?:po )?pyet",
);
const ASKED_FOR = new RegExp(
  [
    `^\\W*(?:${OUR}\\s)?${ADVISOR}\\s${WANTS}(?!\\p{L})`,
    `(?<!\\p{L})(?:für|pour|për)\\s(?:${OUR}\\s)?${ADVISOR}(?!\\p{L})`,
    `[,.]?\\s*${TELL_HIM}[?!. ]*$`,
  ].join("|"),
  "giu",
);

/** "Wann kommt der Elektriker auf die Büroetage?" */
const OF_SITES: ReadonlySet<Intent> = new Set<Intent>([
  "calendar",
  "site",
  "sites.active",
  "absent",
  "crew",
]);

/** "Wie heißt unser Steuerberater?" */
const ASKS_NAME =
  /^\W*(?:wie heißt|wie heisst|wer ist unser|haben wir eine?n?|comment s['’]appelle|qui est notre|(?:est-ce qu['’])?on a une?|(?:a-t-on|avons-nous) une?|si quhet|kush (?:është|eshte|osht)|a (?:e )?k(?:emi|ena))(?!\p{L})|(?<!\p{L})(?:(?:c['’]est|est) qui|ist wer|kush (?:është|eshte|osht))(?: \p{L}+)?\W*$/iu;

/** "Wir brauchen ein Gerüst, wen ruf ich an?" */
const NEEDS_SOMEBODY = anyWord`
  (?:ich|wir) brauch(?:en?)? eine?n?,
  wen (?:ruf|kann|muss|soll)\p{L}* (?:ich|wir)(?!\p{L}).* an(?:rufen)?,
  (?:j['’]ai|on a|nous avons) besoin d['’]une?, il (?:me|nous) faut une?,
  (?:qui|on|j['’])\s?(?:on )?appelle(?: qui)?, (?:m[eë]|na) duhet,
  k(?:[eë]nd|on|an[eë]?) me thirr\p{L}*`;

const asksForName = (text: string, aim: Intent | null) =>
  hasAny(text, "responsible") || (!aim && (ASKS_NAME.test(text) || NEEDS_SOMEBODY.test(text)));

function answerTo(aim: Intent, asked: Asked): Answer {
  // "Mehr Umsatz 2026 als 2025?"
  const periods = COMPARED.has(aim) ? comparedIn(asked.text, asked.today) : [];
  if (periods.length === 0) return inPeriod(aim, asked);
  // Where the figures stand, and how they are counted, is the same for all.
  return periods
    .map((period) => inPeriod(aim, { ...asked, period, isCompared: true }))
    .reduceRight((also, { note, more, ...first }) => ({ ...first, also }));
}

const COMPARED: ReadonlySet<Intent> = new Set<Intent>([
  "revenue",
  "taxes",
  "invoices",
  "payments",
  "hours",
  "top.customers",
  "offer.open",
  "offer.rate",
  "bills",
]);

function inPeriod(aim: Intent, asked: Asked): Answer {
  const answer = HANDLERS[aim](asked);
  const said = heeded(answer, aim, asked);
  // It may have become one that nobody is called so.
  if (said?.say.endsWith(answer.say)) return orWider(said, aim, asked, HANDLERS[aim]);
  return said ?? deadlineCalled(asked) ?? whoOf(spoken(asked.typed), aim, asked) ?? unknown();
}

/** Where there is no answer, any word may be the name of somebody. */
const spoken = (question: string) => [
  ...(question.match(/\p{L}{4,}/gu) ?? []),
  ...shortNames(question),
];

const OF_PLACES: ReadonlySet<Intent> = new Set<Intent>(["contact", "sites.active"]);

/** "Sind wir übermorgen dort?" */
const ARE_THERE = anyWord`
  sind wir, ist (?:jemand|einer|wer), (?:est|sera|sommes)-?(?: ?(?:on|nous)), on (?:est|sera),
  (?:jemi|jena), ka (?:dikush|njeri)`;

function aimOf(aim: Intent, { text, found, period, today }: Asked, isPast: boolean): Intent {
  // "Wird morgen in der Wohnung 7 gearbeitet?" is told by the plan: no hours are written yet.
  const isOfSite = found.site && (aim === "site" || aim === "site.hours");
  const isAhead = period && period.from > today && !hasAny(text, "ends", "done", "long");
  if (isOfSite && isAhead && (hasAny(text, "work", "runs", "hours") || ARE_THERE.test(text)))
    return "crew";
  // "Wann ist der Lastenaufzug bei der Büroetage frei?"
  if (found.site && !found.emp && asksForNoted(text)) return "site";
  // "Quels sont les horaires de Luan demain ?"
  if (aim === "hours" && period && period.from > today) return "crew";
  // "Was macht Sven am 13. Januar?"
  if (aim === "employee" && found.emp && period && !hasAny(text, "personal", "wage")) return "crew";
  // Who worked in a month, or anywhere at all, is told by the hours: a plan is for a day.
  const isOver = found.emp && period && period.to < today;
  const isPlanned = period ? period.from === period.to : !found.cust && !found.site;
  const isDone = isPast || isOver || (!period && hasAny(text, "did") && !hasAny(text, "free"));
  const isCount = hasAny(text, "people") && hasAny(text, "count") && !WORKED.test(text);
  if (aim !== "crew" || !isDone || isPlanned || isCount) return aim;
  return found.site && !canView("staff") ? "site.hours" : "hours";
}

const WORKED = anyWord`(?:ge)?arbeite\p{L}*, travaill\p{L}*, puno[nj]\p{L}*, punua?r?`;

export function draft(message: string): Answer {
  if (!canView("editor") || readOnly()) return deny();
  // "Rechnung bitte an …" further down in a letter orders none.
  const [order = ""] = message.split(/[\n.:]/, 1);
  const isInvoice =
    (hasAny(order, "create", "fresh") && has(order, "invoice") && !has(order, "offer")) ||
    isForInvoice(message, customerOf(ents(order).cust));
  return {
    say: t(
      "Ich habe „Aus Nachricht“ geöffnet. Prüfen Sie die Positionen, dann entsteht ein Entwurf.",
    ),
    message,
    ...(isInvoice && { type: "rechnung" }),
  };
}
