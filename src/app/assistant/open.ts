// Questions that ask for a screen: "Zeig mir die Rechnungen".

import { type Concept, has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { extremeIn } from "../../core/assistant/questions/extreme.ts";
import type { Found, Intent } from "../../core/assistant/questions/intent/intents.ts";
import { matchesAny, readings, stems } from "../../core/assistant/words/text.ts";
import { compare } from "../../core/base/text.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { t } from "../base/i18n.ts";
import { canView, type ViewName } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { go } from "../frame/router.tsx";
import type { Answer } from "./answer.ts";

/** What a question may be about that asks to be shown something. */
export const OPENED: ReadonlySet<Intent> = new Set<Intent>([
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
]);

/** The first one that is named and that the user may open. */
const PAGES: readonly (readonly [stems: readonly string[], route: string, view: ViewName])[] = [
  [stems("fatur, rechnung, facture"), "/rechnungen", "list"],
  [stems("ofert, angebot, offre, devis"), "/angebote", "list"],
  [stems("kantier, punisht, vendpunisht, baustell, chantier"), "/baustellen", "sites"],
  [stems("klient, kunde, kunden, client"), "/kunden", "customers"],
  [stems("termin, kalend, calendrier, agenda"), "/termine", "calendar"],
  [stems("punetor, punonjes, mitarbeiter, employe"), "/mitarbeiter", "staff"],
  [stems("fuhrpark, automjet, fahrzeug, vehicul"), "/fuhrpark", "fleet"],
  [stems("afat, frist, delai"), "/fristen", "deadlines"],
  [stems("cilesim, einstellung, parametre"), "/einstellungen", "settings"],
  [stems("katalog, leistung, prestation"), "/leistungen", "catalog"],
  [stems("anwesenheit, prezenc, presence, stempel"), "/anwesenheit", "att"],
  [stems("raport, bericht, rapport"), "/berichte", "reports"],
  [stems("ndihm, hilfe, aide"), "/hilfe", "help"],
];

/** "Zeig mir die Rechnungen von Kiefer" asks for a list, not for his page, and "die offenen Angebote" for no others. */
export function asksForList(text: string, { cust, emp, site, doc }: Found): boolean {
  if (doc) return false;
  // "Zeig mir das größte Angebot" asks for that one, and "die letzte Rechnung von Kiefer" is opened.
  const extreme = extremeIn(text);
  if (extreme && !(cust && extreme === "newest")) return true;
  const read = readings(text);
  if (cust || emp || site)
    return matchesAny(read, LISTS) || (Boolean(cust) && matchesAny(read, PAPERS));
  return hasAny(text, ...STATES);
}
const PAPERS = stems("rechnungen, angebote, offerten, factures, offres, =devis, faturat, ofertat");
const LISTS = stems("termine, rendez vous, =rdv, terminet, takimet, berichte, rapports, raportet");
const STATES = [
  ...["open", "expired", "late", "unsigned", "unbilled", "draft", "refused", "accepted"],
  ...["planned", "done"],
] as Concept[];

export function open(text: string, { doc, site, cust, emp }: Found): Answer | null {
  const path = recordPath() ?? pageOf(text);
  if (!path) return null;
  go(path);
  return { say: t("Geöffnet."), more: { label: t("Öffnen"), href: `#${path}` } };

  function recordPath(): string | undefined {
    if (doc) return `/dokument/${doc}`;
    if (site) return `/baustellen/${site}`;
    const own = cust && canView("editor") && latestOf(text, cust);
    if (own) return `/dokument/${own.id}`;
    if (cust && canView("customer")) return `/kunden/${cust}`;
    return emp && canView("dossier") ? `/mitarbeiter/${emp}` : undefined;
  }
}

/** "Zeig mir die Rechnung von Kiefer" */
function latestOf(text: string, cust: string): Doc | undefined {
  const type = has(text, "invoice") ? "rechnung" : has(text, "offer") ? "angebot" : null;
  return firm()
    .docs.filter((doc) => doc.type === type && doc.customerId === cust && doc.number)
    .sort((a, b) => compare(a.date, b.date))
    .at(-1);
}

function pageOf(text: string): string | undefined {
  const read = readings(text);
  return PAGES.find(([names, , view]) => canView(view) && matchesAny(read, names))?.[1];
}
