// Questions that ask for a screen: "Zeig mir die Rechnungen".

import { type Concept, conceptsIn, has } from "../../core/assistant/questions/concepts.ts";
import { extremeIn } from "../../core/assistant/questions/extreme.ts";
import { aims, type Found, type Intent } from "../../core/assistant/questions/intent/intents.ts";
import { isUsual, leftOut } from "../../core/assistant/questions/leftOut.ts";
import { pattern } from "../../core/assistant/questions/patterns.ts";
import { isKnown } from "../../core/assistant/questions/spelling.ts";
import { matchesAny, norm, readings, stems, words } from "../../core/assistant/words/text.ts";
import { joined } from "../../core/base/text.ts";
import { t } from "../base/i18n.ts";
import { canView, type ViewName } from "../base/roles.ts";
import { go } from "../frame/router.tsx";
import type { Answer } from "./answer.ts";
import type { Asked } from "./answers/common.ts";
import { isVehicle, vehicleIn } from "./answers/fleet.ts";
import { numberIn, otherPaper } from "./found/papers.ts";
import { isUnseen, namesOf } from "./found/records.ts";
import { pageCalled, tabCalled, tabOf } from "./places/settings.ts";

/** What a question may be about that asks to be shown something. */
const OPENED = aims(
  null,
  "invoices",
  "offer.open",
  "sites.active",
  "site",
  "customer",
  "employee",
  "doc",
  "calendar",
  "deadlines",
  "reports",
  "price",
  "crew",
);

/** "Öffne das Adressbuch", "Hap punonjësit", "Où trouver le planning ?" */
const GO = `(?:${[
  "öffne(?:n sie)?|oeffne|zeige?(?: mir)?|(?:gehe?|wechsle|wechsel) (?:zu[mr]?|in|auf)|wo finde[tn]? (?:ich|man|wir)",
  "ouvr(?:e|ez|ir)|affiche[rz]?|montre(?:[- ]moi)?|va (?:à|aux?|sur)|où (?:trouver|trouve-t-on|(?:est-ce que )?je trouve)",
  "hap(?:e|ni)?|shko (?:te|tek|n[eë])|trego(?:m[aeë]?)?|shfaq|ku (?:[ei] )?gje(?:j|jm[eë]|ndet|nden)",
].join("|")})`;
const OF =
  "(?:bitte|mal|die|das|de[nrm]|unsere?n?|meine?n?|les?|la|nos|notre|mes|mon|ma|liste des)";
const TO_PAGE = new RegExp(
  `^\\W*${GO}\\s+(?:${OF}\\s+)*(?:l['’])?(\\p{L}[\\p{L}\\d'’& -]*?)[?!. ]*$`,
  "iu",
);

/** A page by its name in the menu, or a tab of the settings, whoever is called alike. */
export function openNamed(text: string): Answer | null {
  const name = TO_PAGE.exec(text)?.[1] ?? "";
  const tab = canView("settings") && !ASKS_WHERE.test(text) ? tabCalled(name) : undefined;
  return goTo(pageCalled(name)?.path ?? tab?.href.slice(1));
}

/** A tab of the settings or a vehicle */
export function openPart(text: string): Answer | null {
  const name = norm(TO_PAGE.exec(text)?.[1]);
  const tab = name.replace(SETTINGS, "");
  if (tab !== name && canView("settings")) return goTo(tabOf(tab)?.slice(1) ?? "/einstellungen");
  return ASKS_WHERE.test(text) ? null : goTo(vehiclePath(name));
}

/** "Öffne den Transporter", but not "… die Fristen vom Transporter" or "… die freien Fahrzeuge" */
function vehiclePath(name: string): string | undefined {
  const said = conceptsIn(name);
  const isNamed = isVehicle(name) || said.has("vehicle");
  if (!canView("fleet") || !isNamed || [...said].some((one) => !OF_FLEET.has(one)))
    return undefined;
  const one = vehicleIn(name);
  const names = joined(" ", one?.name, one?.plate, one?.brand, one?.model);
  return leftOut(name, names).length > 0 ? undefined : joined("/", "/fuhrpark", one?.id);
}
const OF_FLEET: ReadonlySet<Concept> = new Set<Concept>(["vehicle", "list"]);
/** "Wo finde ich den Transporter?" */
const ASKS_WHERE = /^\W*(?:wo|où|ku)(?!\p{L})/iu;

/** "Öffne die Einstellungen für E-Mail", "… den Reiter Benutzer in den Einstellungen" */
const SETTINGS = /\b(?:einstellung|parametre|reglage|cilesim)\w*/;

const KIND = pattern`
  ^(?:
    kunden?|kundin|mitarbeiter(?:in)?|baustelle|cliente?|salariée?|chantier|klienti?n?
    |punonj[eë]si?n?|kantieri?n?
  )(?!\p{L})`;

/** "Öffne Zumstein", "Öffne den Kunden Zumstein": who isn't there, or not for the user. */
export function soughtName(text: string): string | undefined {
  const name = (TO_PAGE.exec(text)?.[1] ?? "").replace(KIND, "").trim();
  // "Zeig mir die Stempelzeiten"
  const isPage = pagesIn(name).length > 0;
  const isName = /^\p{Lu}/u.test(name) && !words(name).some(isKnown) && !isUsual(norm(name));
  return isName && !isPage ? name : undefined;
}

/** "Öffne K-0003": of a list that isn't for the user. */
export const isHidden = (text: string) => isUnseen(TO_PAGE.exec(text)?.[1] ?? "");

/** The first one that is named and that the user may open. */
const PAGES: readonly (readonly [stems: readonly string[], route: string, view: ViewName])[] = [
  [
    stems(
      "adressbuch, carnet dadresses, telefonbuch, annuaire, numerator, libri i adresave, librin e adresave",
    ),
    "/adressbuch",
    "contacts",
  ],
  [stems("einsatzplan, wochenplan, planning"), "/anwesenheit?tab=plan", "att"],
  [
    stems("arbeitsbericht, regiebericht, tagesbericht, rapports de travail"),
    "/berichte",
    "reports",
  ],
  [stems("fatur, rechnung, facture"), "/rechnungen", "list"],
  [stems("ofert, angebot, offert, offre, devis"), "/angebote", "list"],
  [
    stems(
      "kantier, punisht, vendpunisht, baustell, chantier, projekt, projet, objekt, bauvorhaben",
    ),
    "/baustellen",
    "sites",
  ],
  [stems("klient, kunde, kunden, client"), "/kunden", "customers"],
  [stems("termin, kalend, calendrier, agenda, rendez, =rdv, takim"), "/termine", "calendar"],
  [
    stems(
      "punetor, puntor, punonjes, mitarbeiter, personal, personel, employe, personnel, collaborateur, salarie, ouvrier",
    ),
    "/mitarbeiter",
    "staff",
  ],
  [stems("fuhrpark, automjet, vetur, fahrzeug, vehicul"), "/fuhrpark", "fleet"],
  [stems("afat, frist, delai, echeance"), "/fristen", "deadlines"],
  [stems("cilesim, einstellung, parametre, reglage"), "/einstellungen", "settings"],
  [
    stems("katalog, leistungskatalog, leistung, catalogue, prestation, sherbim"),
    "/leistungen",
    "catalog",
  ],
  [stems("anwesenheit, prezenc, presence, stempel"), "/anwesenheit", "att"],
  [stems("raport, bericht, rapport"), "/berichte", "reports"],
  [stems("ndihm, hilfe, aide"), "/hilfe", "help"],
  [
    stems("startseite, accueil, page daccueil, ballin, faqja kryesore, faqen kryesore"),
    "/",
    "dashboard",
  ],
];

/** What the page of a record shows of it */
const ON_SITE = aims(null, "site", "sites.active", "invoices", "offer.open", "calendar", "reports");
const OF_CUSTOMER = aims(null, "customer", "invoices", "offer.open");
const OF_EMPLOYEE = aims(null, "employee");

/** Whether the page of what is named shows what is asked for, and not others besides: "Zeig mir die Termine von morgen" */
export function isOnPage(
  aim: Intent | null,
  { text, found, period }: Pick<Asked, "text" | "found" | "period">,
): boolean {
  const { doc, site, cust, emp } = found;
  const kind = doc ? DOCUMENT : "";
  const names = joined(" ", namesOf(found), kind, ...pagesIn(text).flatMap(([stems]) => stems));
  if (leftOut(text, names).length > 0) return false;
  if (doc) return OPENED.has(aim);
  const shown = site ? ON_SITE : cust ? OF_CUSTOMER : emp ? OF_EMPLOYEE : OPENED;
  if (!shown.has(aim) || period || extremeIn(text)) return false;
  // "Die abgelehnten Angebote", "die Fristen vom Transporter"
  const own = words(namesOf(found));
  const others = words(text).filter((word) => !own.includes(word) && pagesIn(word).length === 0);
  return [...conceptsIn(others.join(" "))].every((one) => ASKS.has(one));
}
/** "Das Dokument RE-2026-0030" */
const DOCUMENT = "Dokument document";

/** "Wo finde ich die Liste …", "zeig … an", "rapports de travail", "toutes les factures" */
const ASKS: ReadonlySet<Concept> = new Set<Concept>([
  ...([
    "nav",
    "list",
    "who",
    "where",
    "help",
    "at",
    "off",
    "work",
    "active",
    "all",
    "ever",
  ] as const),
]);

/** "Wo finde ich …?" and "Comment ouvrir un chantier ?" are told it. */
export const mayOpen = (text: string, aim: Intent | null) =>
  OPENED.has(aim) && !/^\W*(?:wo|wie|où|comment|ku|si|qysh)(?!\p{L})/iu.test(text);

export function open(text: string, { doc, site, cust, emp }: Found): Answer | null {
  return goTo(recordPath() ?? firstOpen(pagesIn(text)));

  function recordPath(): string | undefined {
    if (doc) return `/dokument/${doc}`;
    const other = otherPaper(text);
    if (other) return other.path;
    if (site) return `/baustellen/${site}`;
    if (cust && canView("customer")) return `/kunden/${cust}`;
    return emp && canView("dossier") ? `/mitarbeiter/${emp}` : undefined;
  }
}

function pagesIn(text: string): typeof PAGES {
  const read = readings(text);
  return PAGES.filter(([names]) => matchesAny(read, names));
}
const firstOpen = (named: typeof PAGES) => named.find(([, , view]) => canView(view))?.[1];

function goTo(path: string | undefined): Answer | null {
  if (!path) return null;
  go(path);
  return { say: t("Geöffnet."), more: { label: t("Öffnen"), href: `#${path}` } };
}

/** Whether a page or document is to be opened that isn't for the user. */
export function isClosed(text: string): boolean {
  if (!canView("editor") && numberIn(text)) return true;
  const named = pagesIn(text);
  return has(text, "nav") && named.length > 0 && !named.some(([, , view]) => canView(view));
}
