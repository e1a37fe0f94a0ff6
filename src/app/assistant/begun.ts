// "Neuer Termin": who types the name of a button wants what the button does.

import { hasAny } from "../../core/assistant/questions/concepts.ts";
import { norm } from "../../core/assistant/words/text.ts";
import { fr, sq } from "../../core/base/i18n.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { canView, readOnly } from "../base/roles.ts";
import { ENTRIES, isOffered, type NewLabel } from "../frame/beginnings.ts";
import type { Answer } from "./answer.ts";
import { ASK, without } from "./heeded.ts";
import { placeAt } from "./places/place.ts";

/** What people call them besides. */
const ALSO: { readonly [label in NewLabel]?: readonly string[] } = {
  "Neues Angebot": ["neue offerte", "nouveau devis"],
  "Neue Eingangsrechnung": ["neue lieferantenrechnung"],
  "Neuer Termin": ["nouveau rdv", "takim i ri"],
  "Neuer Arbeitsbericht": ["neuer bericht", "nouveau rapport", "raport i ri"],
  "Neue Baustelle": ["punishte e re"],
  "Neuer Kunde": ["neue kundin", "nouvelle cliente"],
};

/** They begin on their own page alone. */
const ON_PAGES = [
  [
    "Neuer Mitarbeiter",
    "Mitarbeiter",
    "#/mitarbeiter",
    "staff",
    ["punetor i ri", "nouveau salarie"],
  ],
  [
    "Neues Fahrzeug",
    "Fuhrpark",
    "#/fuhrpark",
    "fleet",
    ["neues auto", "neuer wagen", "nouvelle voiture", "veture e re"],
  ],
] as const;

/** Papers with more behind them are read as a message. */
const PAPERS: ReadonlySet<TextKey> = new Set<TextKey>(["Neues Angebot", "Neue Rechnung"]);

/** "… morgen", "… BS-0009", "… mit Faller am Freitag", but not "… hat nicht bezahlt" */
const MORE =
  /^(?:\S+|[a-z]+ \d+|(?:mit|bei|am|an|im|in|um|ab|fur|aus|avec|chez|pour|a|le|au|en|me|te|ne|per|nga) .+)$/;
const QUESTION = new RegExp(`\\?|${ASK}`, "iu");

export function beginNew(typed: string): Answer | null {
  if (QUESTION.test(typed)) return null;
  // "Öffne einen neuen Kunden", "Hap një klient të ri"
  const said = norm(typed)
    .replace(/^(?:offne|ouvre[rz]?|hap(?:e|ni)?) (?=(?:eine?n?|une?|nje) )/, "")
    .replace(/^(?:eine?n?|une?|nje) /, "")
    .replace(/(?<=^\w+ )te re(?!\w)/, "e re")
    .replace(/(?<=^\w+ )te ri(?!\w)/, "i ri")
    .replace(/^neuen kunden(?!\w)/, "neuer kunde")
    .replace(/^neuen /, "neuer ");
  /** What stands behind the name. */
  const behind = (label: TextKey, others: readonly string[] = []) => {
    const names = [label, sq.get(label), fr.get(label), ...others].map((name) => norm(name));
    const called = names.find((name) => name && `${said} `.startsWith(`${name} `));
    const rest = called === undefined ? undefined : said.slice(called.length).trim();
    return rest && (PAPERS.has(label) || !MORE.test(rest)) ? undefined : rest;
  };
  for (const entry of ENTRIES) {
    const [begins, , , path] = entry;
    const rest = behind(begins, ALSO[begins]);
    if (rest === undefined || readOnly() || !isOffered(entry)) continue;
    const more = { label: t("Öffnen"), href: `#${path}` };
    const answer = { say: t("Geöffnet."), more, begins };
    // "Neuen Kunden anlegen"
    if (!rest || (!rest.includes(" ") && hasAny(rest, "create", "change"))) return answer;
    const words = typed.split(/\s+/);
    const ends = words.map((_, i) => words.slice(i).join(" "));
    return without(ends.find((end) => norm(end) === rest) ?? rest, answer);
  }
  const page = ON_PAGES.find(
    ([label, , , view, others]) => canView(view) && behind(label, others) !== undefined,
  );
  return page ? placeAt({ way: [page[1], page[0]], href: page[2] }) : null;
}
