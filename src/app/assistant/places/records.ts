// Records that are changed, removed or copied where they are listed.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import { matchesAny, stems } from "../../../core/assistant/words/text.ts";
import type { TextKey } from "../../base/i18n.ts";
import { ENTERS } from "./asked.ts";
import { type NamedPlace, namedIn, type Place } from "./place.ts";

const IN_MENU = "Öffnen Sie das Dokument: Dort steht es im Menü „⋮“.";

/**
 * A list with the labels of its steps for changing and removing. A label that is left out means
 * the way ends at the list: "Angebote" can only be removed from here, "Termine" and "Fuhrpark"
 * have neither step.
 */
interface Kept extends NamedPlace {
  edit?: TextKey;
  remove?: TextKey;
}
/** Records that are changed where they are listed. */
const RECORDS: readonly Kept[] = [
  {
    ...{ way: ["Angebote"], href: "#/angebote", remove: "Löschen" },
    words: stems("angebot, offerte, kostenvoranschl, devis, offre, ofert"),
  },
  {
    ...{ way: ["Kunden"], href: "#/kunden", edit: "Bearbeiten", remove: "Löschen" },
    words: stems("kunde, client, klient"),
  },
  {
    ...{ way: ["Mitarbeiter"], href: "#/mitarbeiter" },
    ...{ edit: "Stammdaten bearbeiten", remove: "Löschen" },
    words: stems(`
      mitarbeiter, angestellt, employe, salarie, collaborateur, ouvrier, punetor, puntor, punonjes`),
  },
  {
    ...{ way: ["Baustellen"], href: "#/baustellen" },
    ...{ edit: "Bearbeiten", remove: "Baustelle löschen" },
    words: stems("baustell, chantier, kantier, punisht"),
  },
  {
    ...{ way: ["Termine"], href: "#/termine" },
    words: stems("termin, rendez vous, =rdv, takim"),
  },
  {
    ...{ way: ["Leistungen"], href: "#/leistungen", edit: "Bearbeiten", remove: "Löschen" },
    words: stems("leistung, katalog, prestation, catalogue, sherbim"),
  },
  {
    ...{ way: ["Fuhrpark"], href: "#/fuhrpark" },
    words: stems("fahrzeug, vehicule, automjet"),
  },
];
const EDITS = stems(`
  andere, andern, andert, aktualisier, umbenenn, verschieb, schliesse ich, abschliess, =deplace, =deplacer, reporter,
  clotur, zhvendos, shtyj, =mbyll, modifi, =changer, =change, mettre a jour, renommer, ndrysh, ndrro, ndrru,
  perditeso, perditsu`);
const REMOVES = stems("losch, entfern, supprim, effac, fshi, =hjek, =heq, =hek");
/** They have screens of their own, or aren't changed there. */
const NO_RECORDS = ["invoice", "hours", "bills", "reports", "absent"] as const satisfies Concept[];

/** "Wie ändere ich die Adresse von Faller?" */
function ownerOf({ cust, emp, site }: Found): Kept | undefined {
  // A customer goes before an employee and an employee before a site. With none of them the
  // address is "", which no record has, so the result is undefined.
  const href = cust ? "#/kunden" : emp ? "#/mitarbeiter" : site ? "#/baustellen" : "";
  const kept = RECORDS.find((record) => record.href === href);
  // Spread into a new object, as the record in RECORDS is shared by later questions. An employee
  // with the id e5 gives "#/mitarbeiter/e5" and keeps the way and both steps.
  return kept && { ...kept, href: `${href}/${cust ?? emp ?? site}` };
}

/** "Wie ändere ich die Adresse eines Kunden?" */
export function recordIn(text: string, read: readonly string[], found: Found): Place | undefined {
  if (hasAny(text, ...NO_RECORDS)) return undefined;
  const isRemoved = matchesAny(read, REMOVES);
  // Only a question about contact data leads to the page of the one who is named. Others stay with
  // the list.
  const own = has(text, "contact") ? ownerOf(found) : undefined;
  // Words for entering count as a change only when somebody is named. Without a name they would
  // claim questions about adding a new record.
  const isEdited = matchesAny(read, EDITS) || (own && matchesAny(read, ENTERS));
  if (!isRemoved && !isEdited) return undefined;
  const kept = own ?? namedIn(read, RECORDS);
  // Removing wins when words of both kinds are read.
  const step = isRemoved ? kept?.remove : kept?.edit;
  // "Wie lösche ich einen Kunden?" gives the way "Kunden", "Löschen". Without such a step the bare
  // list is returned, and undefined if no list was named.
  return kept && step ? { ...kept, way: [...kept.way, step] } : kept;
}

const COPIES = stems(
  "kopier, duplizier, copier, =copie, =kopie, =kopien, dupliqu, =kopje, kopjo, kopju, dyfish",
);
const PAPERS = [
  ["offer", "Angebote", "#/angebote"],
  ["invoice", "Rechnungen", "#/rechnungen"],
] as const satisfies (readonly [Concept, TextKey, string])[];

/** "Wie kopiere ich eine Rechnung?" */
export function copied(text: string, read: readonly string[]): Place | undefined {
  // When neither paper is named, the empty array leaves list and href undefined, and the check
  // below returns undefined. An offer wins if both are named.
  const [, list, href] = PAPERS.find(([paper]) => has(text, paper)) ?? [];
  return list && matchesAny(read, COPIES)
    ? { way: [list, "Duplizieren"], href, note: IN_MENU }
    : undefined;
}
