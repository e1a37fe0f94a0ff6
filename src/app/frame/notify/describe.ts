// Puts into words what another computer of the firm has changed.

import { isRecord } from "../../../core/base/records.ts";
import { empName } from "../../../core/data/index.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { type TextKey, t, tn, tWord } from "../../base/i18n.ts";
import type { ViewName } from "../../base/roles.ts";
import { S } from "../../base/state.ts";

/** One changed record as computers exchange it: its path, and its new value as JSON text or null when it is gone. */
export interface Change {
  /**
   * Its first three pieces, split at "/", are the part, the list and the id of the record, as in
   * "a/customers/c7".
   */
  p: string;
  v: string | null;
}

/**
 * The text is already translated when a note is made and is stored that way, so it keeps the
 * language of that moment.
 */
export interface Line {
  text: string;
  /** "" for no link. */
  href: string;
  /** Whoever may not open this screen doesn't see the line. */
  view: ViewName;
}

/**
 * Records may come from another computer, so the type of a field is unknown until it is tested.
 */
type Fields = Readonly<Record<string, unknown>>;

interface Kind {
  /**
   * A function where the record itself decides the word, as with the documents.
   */
  word: TextKey | ((record: Fields) => TextKey);
  view: ViewName;
  /** "ID" stands for that of the record. */
  href: string;
  label(record: Fields): string;
}

/**
 * Anything but a string counts as empty, so a missing or malformed field can't put "undefined"
 * into a line.
 */
const text = (value: unknown) => (typeof value === "string" ? value.trim() : "");
/**
 * Empty parts drop out together with their space: "12" and "" give "12", not "12 ".
 */
const joined = (...parts: unknown[]) => parts.map(text).filter(Boolean).join(" ");

/**
 * Keyed by the name of the list in the firm's data. A change to a list that isn't here produces no
 * line. An empty href leaves the line without a link.
 */
const KINDS: ReadonlyMap<string, Kind> = new Map<string, Kind>([
  [
    "customers",
    {
      word: "Kunde",
      view: "customer",
      href: "#/kunden/ID",
      label: ({ number, company }) => joined(number, company),
    },
  ],
  [
    "docs",
    {
      // The record may lack a type or have another one, so the last word covers the rest.
      word: ({ type }) =>
        type === "angebot" ? "Angebot" : type === "rechnung" ? "Rechnung" : "Dokument",
      view: "editor",
      href: "#/dokument/ID",
      label: ({ number, subject }) => text(number) || text(subject),
    },
  ],
  [
    "sites",
    {
      word: "Baustelle",
      view: "sites",
      href: "#/baustellen/ID",
      label: ({ number, name }) => joined(number, name),
    },
  ],
  [
    "employees",
    {
      word: "Mitarbeiter",
      view: "dossier",
      href: "#/mitarbeiter/ID",
      label: (record) => empName(record as Partial<Employee> as Employee),
    },
  ],
  ["events", { word: "Termin", view: "calendar", href: "#/termine", label: (r) => text(r.title) }],
  [
    "reports",
    { word: "Arbeitsbericht", view: "reports", href: "#/berichte", label: (r) => text(r.number) },
  ],
  [
    "vehicles",
    {
      word: "Fahrzeug",
      view: "fleet",
      href: "#/fuhrpark",
      label: ({ name, plate }) => text(name) || text(plate),
    },
  ],
  [
    "bills",
    {
      word: "Eingangsrechnung",
      view: "bills",
      href: "#/eingang",
      label: ({ supplier, number }) => joined(supplier, number),
    },
  ],
  [
    "contacts",
    {
      word: "Kontakt",
      view: "contacts",
      href: "#/adressbuch",
      label: ({ company, name }) => text(company) || text(name),
    },
  ],
  [
    "catalog",
    { word: "Leistung", view: "catalog", href: "#/leistungen", label: (r) => text(r.name) },
  ],
  ["insurances", { word: "Versicherung", view: "insurance", href: "", label: (r) => text(r.name) }],
  [
    "subs",
    {
      word: "Subunternehmer",
      view: "karte",
      href: "",
      label: ({ name, company }) => text(name) || text(company),
    },
  ],
]);

/** To be called before the changes are applied: the firm still holds the old records. */
export function describe(changes: readonly Change[]): Line[] {
  const lines: Line[] = [];
  // One line for each record, however many changes name it; the first that yields a line decides
  // its words. The id is joined with its list, because two lists might hold the same one.
  const seen = new Set<string>();
  let hours = 0;
  let plans = 0;
  for (const change of changes) {
    // The defaults keep a short path from giving undefined. Pieces after the third are ignored
    // here.
    const [part = "", list = "", id = ""] = change.p.split("/");
    // Changes of the parts "t" and "p" are only counted and summed up in one line each at the end.
    // Every change counts, even if two share a path.
    if (part === "t") hours++;
    if (part === "p") plans++;
    const kind = part === "a" || part === "f" ? KINDS.get(list) : undefined;
    if (!kind || seen.has(`${list}/${id}`)) continue;
    // Undefined if this computer doesn't have the record yet, which later makes the verb "neu".
    const old = stored(list, id);
    // A field that travels by itself leaves the rest of its record as it is.
    const now = part === "f" ? old : parsed(change.v);
    // A deleted record has no new value, so its name comes from the old one. If neither exists
    // there is nothing to name, and the change is passed over.
    const record = now ?? old;
    if (!record) continue;
    // Marked only now, so a change that could not be resolved doesn't hide a later one for the
    // same record.
    seen.add(`${list}/${id}`);
    const word = tWord(typeof kind.word === "string" ? kind.word : kind.word(record));
    // Null means a deleted record only in part "a". In part "f" it concerns a single field, and
    // the record remains.
    const isDeleted = part === "a" && change.v === null;
    const name = [word, kind.label(record)].filter(Boolean).join(" ");
    lines.push({
      text: t("{k}: {v}", { k: name, v: verb(old, now, isDeleted) }),
      href: kind.href.replace("ID", id),
      view: kind.view,
    });
  }
  // Added after the records, so these sums stand at the end and are the first to fall away when a
  // long list is cut.
  if (hours > 0) {
    const words = tn(hours, "Stunden: {n} Eintrag", "Stunden: {n} Einträge");
    lines.push({ text: words, href: "#/mitarbeiter", view: "staff" });
  }
  if (plans > 0) {
    const words = tn(plans, "Einsatzplan: {n} Eintrag", "Einsatzplan: {n} Einträge");
    lines.push({ text: words, href: "#/anwesenheit?tab=plan", view: "att" });
  }
  return lines;
}

/**
 * The order matters: a deletion wins over everything, and a new record is not also reported for
 * the files it brings. For a change in part "f" both records are the same object, so the
 * difference is 0 and the result is "geändert".
 */
function verb(old: Fields | undefined, now: Fields | undefined, isDeleted: boolean): string {
  if (isDeleted) return tWord("gelöscht");
  if (!old) return tWord("neu");
  // Compares totals, not single files: from 2 to 4 gives "2 Dokumente hinzugefügt", while one
  // removed and one added cancel out and read as "geändert".
  const added = countFiles(now) - countFiles(old);
  if (added > 0) return tn(added, "{n} Dokument hinzugefügt", "{n} Dokumente hinzugefügt");
  return tWord("geändert");
}

function stored(list: string, id: string): Fields | undefined {
  // The cast only satisfies the compiler; the list can be any key of KINDS. Hence the result is
  // held as unknown and tested for being an array.
  const records: unknown = S.data?.[list as "customers"];
  if (!Array.isArray(records)) return undefined;
  return records.find((record: Fields) => record.id === id);
}

/**
 * A null value is read as the JSON text "null" and ends as undefined, as do broken JSON and values
 * that aren't records. One unreadable change thus doesn't stop the description of the others.
 */
function parsed(value: string | null): Fields | undefined {
  try {
    const record: unknown = JSON.parse(value ?? "null");
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined;
  }
}

/** Stored files, wherever they hang in a record. */
function countFiles(value: unknown): number {
  // Ends the recursion at texts, numbers and null, which hold no files.
  if (typeof value !== "object" || value === null) return 0;
  // An object counts as a file when it has both "mime" and "id", whatever their values.
  const own = isRecord(value) && "mime" in value && "id" in value ? 1 : 0;
  // Object.values walks arrays and objects alike, starting from the object's own 1 or 0. A record
  // with a list of two files gives 0 + (0 + 1 + 1) = 2. The data must be a tree, since a cycle
  // would never end.
  return Object.values(value).reduce((sum: number, part) => sum + countFiles(part), own);
}
