// From a question to its answer: off the firm's work, a page to open, the program's help, or the firm's own data.

import { isLetter } from "../../core/assistant/message/isLetter.ts";
import { isComplaint } from "../../core/assistant/message/order.ts";
import { asksHow, has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { SEES } from "../../core/assistant/questions/howTo.ts";
import { asksForShop, intent } from "../../core/assistant/questions/intent/intent.ts";
import {
  aims,
  type Found,
  type Intent,
  isNobody,
} from "../../core/assistant/questions/intent/intents.ts";
import {
  asksForProgress,
  asksWhereToFind,
  leadersIn,
} from "../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../core/assistant/questions/leftOut.ts";
import { numbered } from "../../core/assistant/questions/names.ts";
import { anyWord, pattern } from "../../core/assistant/questions/patterns.ts";
import { noSuchDay } from "../../core/assistant/questions/period/dates.ts";
import { plainly } from "../../core/assistant/questions/plainly.ts";
import { asksForWork } from "../../core/assistant/words/services.ts";
import { isSigned, unsigned } from "../../core/assistant/words/signed.ts";
import { cleaned, words } from "../../core/assistant/words/text.ts";
import { todayISO } from "../../core/base/dates.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import { custName } from "../../core/sales/customer.ts";
import { t } from "../base/i18n.ts";
import { canView } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import type { Answer } from "./answer.ts";
import { customerOf, deny } from "./answers/common.ts";
import { subcontractor } from "./answers/dates.ts";
import { deadlineCalled } from "./answers/deadlines.ts";
import { certified } from "./answers/people.ts";
import { allSubs, billerCalled, contactsAt, inBook, leaders } from "./answers/records.ts";
import { notedAnywhere, sitesCalled } from "./answers/sites.ts";
import { beginNew } from "./begun.ts";
import { askBoth } from "./both/index.ts";
import { type Context, NOTHING } from "./both/shared.ts";
import { draft, isOrder } from "./draft.ts";
import { byName, byNumber } from "./found/called.ts";
import { docsIn, otherPaper, unknownNumber } from "./found/papers.ts";
import { contactCalled } from "./found/parts.ts";
import {
  asNames,
  forgetPeople,
  foundIn,
  isUnborne,
  isUnseen,
  recordNumber,
  toldIn,
} from "./found/records.ts";
import { asksForService } from "./found/services.ts";
import { stranger, unknownSupplier } from "./found/strangers.ts";
import { aimOf, answerTo, spoken } from "./handlers.ts";
import {
  isNotFound,
  isPartial,
  notFound,
  notFoundOrHidden,
  whichOf,
  whoOf,
  without,
} from "./heeded.ts";
import { asTitled, CHOSEN, CONVERT, helpAnswer, looseHelp, ONE, withOthers } from "./help.ts";
import { ASKS_DATA, explained, howTo, ofOffer } from "./howTo.ts";
import { tellingIgnored } from "./ignored.ts";
import { BUT, narrowed } from "./narrowed.ts";
import {
  isClosed,
  isHidden,
  isOnPage,
  mayOpen,
  open,
  openNamed,
  openPart,
  soughtName,
} from "./open.ts";
import { pageAt, placeOf } from "./places/places.ts";
import { ofProgramItself } from "./program.ts";
import { ofHelpPage } from "./programRows.ts";
import { type Question, readQuestion } from "./question.ts";
import { withoutIntroduction } from "./reason.ts";
import { labelsOf, ofProgram, screenIn, tabIn } from "./screens.ts";
import { asksForWay } from "./tasks.ts";
import { refuse, unknown } from "./unanswered.ts";

const MOST_CHARACTERS = 2000;

/** Nothing for an empty question. */
export function ask(question: string): Answer | null {
  const whole = question.trim();
  const typed = asTitled(cleaned(whole.slice(0, MOST_CHARACTERS)));
  if (!typed) return null;
  const frequent = ofHelpPage(typed);
  if (frequent) return frequent;
  forgetPeople();
  if (asksForService(typed))
    return answerTo("price", { typed, text: typed, found: {}, today: todayISO(), period: null });
  const coded = byNumber(typed);
  if (isLetter(coded)) return isComplaint(typed) ? documentOf(typed) : draft(whole);
  if (isOrder(coded)) return draft(whole);
  const asked = withoutIntroduction(plainly(asNames(withKind(coded))));
  const d = noSuchDay(asked, todayISO());
  if (d) return { say: t("Den {d} gibt es nicht.", { d }) };
  const own = withoutSigns(askBoth(asked, askOne) ?? askOne(asked));
  const { chips, ...answer } = ((isNone(own) || isNotFound(own.say)) && askedAsLabel(typed)) || own;
  // The end of a long list is wanted, too.
  return {
    ...answer,
    ...(chips && { chips: chips.map(byName) }),
    ...(answer.message !== undefined && { message: whole }),
  };
}

/** What an answer quotes of the question stands there as it was typed. */
function withoutSigns(answer: Answer): Answer {
  const told = JSON.stringify(answer);
  return isSigned(told) ? JSON.parse(unsigned(told)) : answer;
}

/** "Storniere RE-2026-0030" names an invoice by nothing but its number, "Wie mache ich aus AN-2026-0017 eine Rechnung?" an offer. */
function withKind(typed: string): string {
  const [doc] = canView("editor") ? docsIn(typed) : [];
  if (!doc || has(typed, "offer") || (doc.type === "rechnung" && has(typed, "invoice")))
    return typed;
  const kind = t(doc.type === "angebot" ? "Angebot" : "Rechnung");
  // "RE 2026 0030" is written as the firm does.
  return numbered(typed, words(doc.number).join(" "), `${kind} ${doc.number}`);
}

/** What a customer complains of is to be looked at. */
function documentOf(typed: string): Answer {
  const { doc: id, cust } = foundIn(typed);
  const number = byId(firm().docs, id)?.number ?? unknownNumber(typed, {});
  const papers = t(has(typed, "invoice") ? "Rechnungen" : "Angebote");
  return askOne(number ?? joined(" ", papers, custName(customerOf(cust))));
}

const askOne = (typed: string, given?: Context) => narrowed(typed, given, askAll);

/** Who asks to be shown a page or a record gets there, unless the answer heeds all that he says. */
function askAll(typed: string, given?: Context): Answer {
  const reply = (question: string) => answerOf(question, { ...NOTHING, ...given, isTrial: true });
  const answer = tellingIgnored(typed, answerOf(typed, given), reply);
  if (!has(typed, "nav") || isWhole(answer) || BUT.test(typed)) return answer;
  const { plain, text, found, aim, isTrial } = readQuestion(typed, given);
  return (!isTrial && mayOpen(plain, aim) && open(text, found)) || answer;
}

const isNone = ({ say }: Answer) => say === unknown().say || say === refuse().say;

/** "Charger un logo": where a button is may be known by its words in one of the program's languages. */
const askedAsLabel = (typed: string) =>
  labelsOf(typed)
    .map((label) => {
      const { plain, text } = readQuestion(plainly(label));
      return (
        ofProgramItself(plain, {}, null) ?? placeOf(text, {}) ?? placeOf(`Wo ist ${text}?`, {})
      );
    })
    .find((answer) => answer && !answer.text && !isNone(answer));

/** An article tells nothing of what the firm has. */
const isWhole = (answer: Answer) => !answer.text && !isPartial(answer.say) && !isNone(answer);

function answerOf(typed: string, given?: Context): Answer {
  const question = readQuestion(typed, given);
  // Of two sites that are called "Sporthalle" one is meant.
  if (question.topic === "off")
    return whoOf(spoken(question.plain), question.aim, question.asked) ?? refuse();
  const { text } = question;
  const first = firstOf(question);
  const answer = withOthers(
    text,
    (isLoose(question, first) &&
      looseHelp(text, first.say === unknown().say && asksForWay(text))) ||
      first,
  );
  if (question.topic === "unknown" && answer.say === unknown().say) return refuse();
  return whichOf(typed, toldIn(JSON.stringify(answer), question.found)) ?? answer;
}

/** "Fläche im Plan messen" and "Lidhja e telefonit" ask for nothing of the firm's data. */
function isLoose({ text, found, aim, asked }: Question, { say }: Answer): boolean {
  const isOfNobody = isNobody(found) && !/\d/.test(text);
  // "Zaun aufstellen" is done on a site, not in the program.
  if (say === unknown().say && asksForWork(text) && !asksHow(text)) return false;
  if (say === unknown().say) return asksForWay(text) || (isOfNobody && !has(text, "count"));
  const isOfTime = asked.period !== null || ASKS_DATA.test(text);
  // "Der Link zur Annahme?": somebody is called Link, but an article has both.
  if (isPartial(say)) return OF_PERSONS.has(aim) && !isOfTime;
  return isNotFound(say) && isOfNobody && !isOfTime;
}

const OF_PERSONS = aims("employee", "customer");

function firstOf(question: Question): Answer {
  return (
    ofPages(question) ||
    ofTasks(question) ||
    (isStuck(question) && unknown()) ||
    ofStrangers(question) ||
    ofData(question) ||
    unknown()
  );
}

/** "Ein Kunde hat zu viel bezahlt, was tun?" isn't told by what the others have paid. */
const isStuck = ({ text, aim, found }: Question) =>
  aim === "payments" && isNobody(found) && WHAT_TO_DO.test(text);
const WHAT_TO_DO = /\p{L}.*\s(?:was tun|que faire|çka të bëj)\W*$/iu;

type Reply = Answer | null | undefined | false | "";

/** What is to be begun or opened, and what is asked of the program itself. */
function ofPages({ plain, text, found, aim, asked, isTrial }: Question): Reply {
  const paper = found.doc || asksHow(text) ? undefined : otherPaper(plain);
  return (
    helpAnswer(asked.typed, CHOSEN) ||
    beginNew(plain) ||
    (!isTrial && (openNamed(plain) || (isNobody(found) && openPart(plain)))) ||
    tabIn(plain) ||
    (!aim && isNobody(found) && screenIn(plain)) ||
    (paper &&
      ((!isTrial && has(text, "nav") && open(plain, found)) ||
        answerTo(paper.aim, { ...asked, typed: plain, period: null }))) ||
    ofProgramItself(plain, found, aim)
  );
}

/** Where and how something is done in the program. */
function ofTasks(question: Question): Reply {
  const { text, found, aim, asked, given } = question;
  const asksForData = ASKS_DATA.test(text) || asksForShop(text);
  // "Combien de TVA sur les factures de septembre ?" asks for no setting.
  const isSumOfThen = asked.period !== null && has(text, "count");
  const isOfAll = isNobody(found) && !asked.period && !leadersIn(text);
  return (
    (isToOpen(question) && (whichOf(question.plain, found) ?? open(text, found))) ||
    (!asksForData && !isSumOfThen && inIt(placeOf(text, found) || ofOffer(text), question)) ||
    (!asksForSite(text, aim, found) &&
      !(IS_WHERE.test(text) && !isOfAll) &&
      inIt(howTo(text, aim), question)) ||
    (SEES.test(text) && seen(text.replace(SEES, ""), found, given)) ||
    (isOfAll && !asksForData && explained(text, aim)) ||
    (isOfAll && aim !== "buy" && pageAt(text))
  );
}

/** "Où est le rapport de Seger ?" asks for no way to write one. */
const IS_WHERE =
  /^\W*(?:wo (?:ist|sind)|où (?:est|sont)|ku (?:[eë]sht[eë]|osht|jan[eë]))(?!\p{L})/iu;

/** Of a number that nobody bears no list is opened instead. */
const isToOpen = ({ plain, text, found, aim, asked, isTrial }: Question) =>
  !isTrial &&
  has(text, "nav") &&
  !(found.site && has(text, "access")) &&
  !(isNobody(found) && recordNumber(plain)) &&
  isOnPage(aim, asked);

/** "Storniere die Rechnung RE-2026-0015" is done in that one. */
function inIt(answer: Answer | null, { text, found }: Question): Answer | null {
  if (!answer?.more || !("href" in answer.more)) return answer;
  // An offer is turned into an invoice in the list alone.
  if (!LISTS.has(answer.more.href) || answer.say === t(CONVERT)) return answer;
  // "Wie drucke ich ein Angebot?"
  const isOffer = has(text, "print") && has(text, "offer") && !has(text, "invoice");
  const list = isOffer ? "#/angebote" : answer.more.href;
  const href = found.doc ? `#/dokument/${found.doc}` : list;
  return { ...answer, more: { ...answer.more, href } };
}

const LISTS: ReadonlySet<string> = new Set(["#/rechnungen", "#/angebote"]);

/** "Wo sehe ich die alten Rechnungen?" asks for all, not for those that are open. */
const OLD = anyWord`alten?, früheren?, anciens?, anciennes?, t?[eë]? ?vjet[eë]?ra`;

const seen = (thing: string, found: Found, given?: Context) =>
  answerOf(intent(thing, found) && !OLD.test(thing) ? thing : `Wo finde ich ${thing}`, given);

/** "Wie läuft die Büroetage, sind wir im Budget?" */
const asksForSite = (text: string, aim: Intent | null, { site, cust }: Found) =>
  (aim === "site.budget" || aim === "site" || aim === "sites.active") &&
  (Boolean(site || cust) || asksForProgress(text)) &&
  !hasAny(text, "create", "change", "explain", "print");

/** Whom or what nobody here knows, or may not see. */
function ofStrangers({ plain, found, aim, asked }: Question): Reply {
  const record = isNobody(found) ? recordNumber(plain) : "";
  if (isUnseen(record)) return deny();
  const who = isUnborne(record) ? record : stranger(plain, aim, found);
  if (who) return notFound(who);
  const isUnclear = !aim && isNobody(found);
  if (isUnclear && isHidden(plain)) return deny();
  const sought = isUnclear ? soughtName(plain) : undefined;
  if (sought)
    return whoOf([sought], aim, asked) ?? ofProgram(plain, sought) ?? notFoundOrHidden(sought);
  const number = unknownNumber(plain, found);
  if (number)
    return { say: t("„{n}“ finde ich nicht unter Ihren Rechnungen und Angeboten.", { n: number }) };
  const creditor = unknownSupplier(plain, aim, found);
  return creditor && { say: t("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: creditor }) };
}

/** What the firm's records tell. */
function ofData(question: Question): Reply {
  const { plain, text, found, topic, aim, asked } = question;
  const isUnclear = !aim && isNobody(found);
  return (
    (!aim && has(text, "you") && helpAnswer("Ruvo", ONE)) ||
    contactsAt(asked) ||
    leaders(asked) ||
    ((aim === "contact" || found.site || isOfHisSite(question) || asksForName(text, aim)) &&
      inBook(asked)) ||
    (isNobody(found) && contactCalled(text) && contact(question)) ||
    (aim === "contact" && billerCalled(asked)) ||
    ((!aim || aim === "contact") && allSubs(asked)) ||
    ((!aim || OF_PLACES.has(aim)) && sitesCalled(asked)) ||
    (has(text, "when") && aim && OF_SITES.has(aim) && subcontractor(asked)) ||
    ((!aim || aim === "employee") && certified(asked)) ||
    // "Bis wann muss der Bericht bei der SOKA sein?"
    (aim === "reports" && has(text, "when") && has(text, "obliged") && deadlineCalled(asked)) ||
    (aim && answerTo(aimOf(aim, asked), asked)) ||
    (!hasAny(text, "pay", "weather", "count", "compared") &&
      inIt(helpAnswer(text, ONE, ASKS_DATA.test(text)), question)) ||
    (isUnclear && notedAnywhere(asked)) ||
    // What neither the program nor the firm has is bought.
    (isUnclear && topic === "work" && asksWhereToFind(text) && answerTo("buy", asked)) ||
    (!aim && deadlineCalled(asked)) ||
    (isClosed(text) && deny()) ||
    (isNobody(found) && whoOf(spoken(plain), aim, asked))
  );
}

/** What all customers owe says nothing of a firm that is none. */
const OF_BUYERS = aims(null, "invoices", "inv.open", "inv.overdue", "payments", "revenue");

/** Who alone is named is reached so, but "Matériaux du Ried remise" asks for more. */
function contact({ aim, asked }: Question): Answer | null {
  // A supplier who has no bill here
  if (aim === "bills") return unknown();
  const answer = OF_BUYERS.has(aim) ? inBook(asked) : null;
  const missed = answer ? leftOut(asked.text, JSON.stringify(answer), "contact") : [];
  return answer && missed.length > 0 ? without(missed.join(", "), answer) : answer;
}

/** "Numéro de l'architecte du chantier Steinmetz" */
const isOfHisSite = ({ text, found, aim }: Question) =>
  aim === "sites.active" && Boolean(found.cust) && has(text, "contact");

/** "Wann kommt der Elektriker auf die Büroetage?" */
const OF_SITES = aims("calendar", "site", "sites.active", "absent", "crew");

const OF_PLACES = aims("contact", "sites.active");

/** "Wie heißt unser Steuerberater?" */
const ASKS_NAME = pattern`
  ^\W*(?:
    wie heißt|wie heisst|wer ist unser|haben wir eine?n?|comment s['’]appelle|qui est notre
    |(?:est-ce qu['’])?on a une?|(?:a-t-on|avons-nous) une?|si quhet|kush (?:është|eshte|osht)
    |a (?:e )?k(?:emi|ena)|wo (?:sitzt|liegt|ist)|où (?:est|se trouve)|ku (?:gjendet|ndodhet)
  )(?!\p{L})
  |(?<!\p{L})(?:(?:c['’]est|est) qui|ist wer|kush (?:është|eshte|osht))(?: \p{L}+)?\W*$`;

/** "Wir brauchen ein Gerüst, wen ruf ich an?" */
const NEEDS_SOMEBODY = anyWord`
  (?:ich|wir) brauch(?:en?)? eine?n?,
  wen (?:ruf|kann|muss|soll)\p{L}* (?:ich|wir)(?!\p{L}).* an(?:rufen)?,
  (?:j['’]ai|on a|nous avons) besoin d['’]une?, il (?:me|nous) faut une?,
  (?:qui|on|j['’])\s?(?:on )?appelle(?: qui)?, (?:m[eë]|na) duhet,
  k(?:[eë]nd|on|an[eë]?) me thirr\p{L}*`;

const asksForName = (text: string, aim: Intent | null) =>
  hasAny(text, "responsible") || (!aim && (ASKS_NAME.test(text) || NEEDS_SOMEBODY.test(text)));
