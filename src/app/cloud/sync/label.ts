// What a conflict is about, in words.

import { fmtDate, fmtDateTime, toISO } from "../../../core/base/dates.ts";
import { byId, isRecord } from "../../../core/base/records.ts";
import { read } from "../../../core/cloud/sync/records.ts";
import type { Conflict } from "../../../core/cloud/sync/state.ts";
import { empName } from "../../../core/data/index.ts";
import { type TextKey, t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";

/**
 * Keyed by the second part of an "a/…" path, as in "a/customers/c1". A key without an entry falls
 * back to "Eintrag" in `label`.
 */
const WORDS = new Map<string, TextKey>([
  ["customers", "Kunde"],
  ["docs", "Dokument"],
  ["sites", "Baustelle"],
  ["employees", "Mitarbeiter"],
  ["catalog", "Leistung"],
  ["events", "Termin"],
  ["reports", "Arbeitsbericht"],
  ["bills", "Eingangsrechnung"],
  ["vehicles", "Fahrzeug"],
  ["contacts", "Kontakt"],
]);

/** What has come of it. Whoever chooses has to know that one of the versions is a deletion. */
export function outcome({ p, kept, other, at, isTwin }: Conflict): string {
  // Has to come first: a twin means two different records with one number, so the sentences about
  // a kept and another version would not fit it.
  if (isTwin) return t("Diese Nummer wurde auf zwei Computern vergeben, an verschiedene Einträge.");
  const d = fmtDateTime(at);
  // `read` looks at the firm as it is now. Null means the record is gone here, so this is asked
  // before `other`, and the sentences below can count on a record that still exists.
  if (read(firm(), p) === null) return t("Gelöscht · die andere Fassung vom {d}", { d });
  const k = kept === "remote" ? t("Fassung der Firma") : t("Fassung dieses Computers");
  if (other === null) return t("Behalten: {k} · auf dem anderen Computer gelöscht", { k });
  return t("Behalten: {k} · die andere Fassung vom {d}", { k, d });
}

export function label({ p, other }: Conflict): string {
  // "a/customers/c1" gives kind "a", first "customers" and rest ["c1"]. The defaults keep a path
  // with too few parts from failing further down.
  const [kind, first = "", ...rest] = p.split("/");
  switch (kind) {
    case "a": {
      const word = tWord(WORDS.get(first) ?? "Eintrag");
      // The other version names the record first, which also works where it is deleted here. If
      // `other` is null, the firm's own record is read, and a record without a name shows the bare
      // key from the path.
      return t("{k}: {v}", { k: word, v: nameOf(other ?? read(firm(), p)) || first });
    }
    case "t": {
      // "t/2024-05/e1/07" gives employee "e1" and the day "2024-05-07", put together from the
      // second and the last part.
      const [employee = "", day = ""] = rest;
      return t("Stunden {d}", { d: joined(nameOfEmployee(employee), dayOf(`${first}-${day}`)) });
    }
    case "g":
      return t("Einstellungen: {s}", { s: first });
    default:
      return p;
  }
}

const joined = (...parts: unknown[]) => parts.filter(Boolean).join(" · ");

/**
 * Takes the first two filled fields in the order of the list: number "K-7" and company "Quitte"
 * give "K-7 · Quitte". Null text is parsed as "null", which is no record and gives an empty
 * string.
 */
function nameOf(text: string | null): string {
  const record: unknown = JSON.parse(text ?? "null");
  if (!isRecord(record)) return "";
  const { number, name, company, firstName, lastName, subject, title, supplier } = record;
  const person = [firstName, lastName].filter(Boolean).join(" ");
  const names = [number, name, company, person, subject, title, supplier].filter(Boolean);
  return joined(...names.slice(0, 2));
}

function nameOfEmployee(id: string): string {
  const employee = byId(firm().employees, id);
  return employee ? empName(employee) : id;
}

function dayOf(text: string): string {
  const [year, month, day] = text.split("-").map(Number);
  // An empty part becomes 0 and one that is no number becomes NaN. Either way the raw text is
  // shown instead of an invented date.
  if (!year || !month || !day) return text;
  return fmtDate(toISO(new Date(year, month - 1, day)));
}
