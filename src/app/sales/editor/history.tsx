// What happened to the document, newest first.

import { AGENT } from "../../../core/assistant/requests.ts";
import { fmtDateTime } from "../../../core/base/dates.ts";
import * as region from "../../../core/base/region.ts";
import { joined } from "../../../core/base/text.ts";
import { STATUS } from "../../../core/data/index.ts";
import type { DocStatus, HistoryEntry } from "../../../core/documents/doc.ts";
import { type TextKey, t, tWord, tWordOf, withColon } from "../../base/i18n.ts";
import { Section } from "./section.tsx";

/**
 * The list is cut to this many of the latest entries. Of 42 entries the 13th to the 42nd remain,
 * and the 42nd stands on top.
 */
const MOST = 30;

/** Events by their keys; other parts of the program write some of them. */
const EV = {
  created: "Erstellt",
  saved: "Gespeichert",
  status: "Status geändert",
  pdf: "PDF erstellt",
  print: "Gedruckt",
  email: "Per E-Mail versendet",
  xml: "XRechnung exportiert",
  zugferd: "E-Rechnung (ZUGFeRD) erstellt",
  sealed: "Versiegelt (GoBD-Prüfkette)",
  agent: "Von KI-Assistent erstellt",
  payment: "Zahlung erfasst",
  "payment-del": "Zahlung entfernt",
  reminder: "Mahnung erstellt",
  storno: "Storniert durch",
  converted: "In Rechnung umgewandelt",
  unlocked: "Bearbeitung entsperrt",
  online: "Online-Link erstellt",
  "online-withdrawn": "Online-Link zurückgezogen",
  "online-accept": "Online angenommen von",
  "online-decline": "Online abgelehnt",
  followup: "Nachgefasst",
} as const satisfies Record<string, TextKey>;

/**
 * Expects the entries with the oldest first. The slice also makes a copy, so reversing it leaves
 * the document's own list in its order.
 */
export function History({ entries }: { entries: readonly HistoryEntry[] }) {
  return (
    <Section title="Verlauf" id="doc-history">
      <ol class="history">
        {entries
          .slice(-MOST)
          .reverse()
          .map((entry, i) => (
            <li key={i}>
              {entry.info ? `${withColon(labelOf(entry))} ${infoOf(entry)}` : labelOf(entry)}
              <small>
                {joined(" · ", fmtDateTime(entry.at), tWordOf([AGENT], entry.by ?? ""))}
              </small>
            </li>
          ))}
      </ol>
    </Section>
  );
}

/**
 * A key that EV does not know is shown as it is, so an entry is never dropped. Asking for own
 * properties keeps a key such as "toString" from finding something inherited.
 */
function labelOf({ ev }: HistoryEntry): string {
  // GoBD is a German rule, so elsewhere the seal is named without it.
  if (ev === "sealed" && region.code() !== "DE") return t("Versiegelt (Prüfkette)");
  return Object.hasOwn(EV, ev) ? t(EV[ev as keyof typeof EV]) : ev;
}

/** The program itself has written what stands behind these; behind others stand people's words. */
const PROGRAMS_OWN = new Set(["reminder", "pdf", "print", "followup"]);

/**
 * Called only for entries that have an info. What it holds depends on the event: for "status" it
 * is a status key, which becomes that status's label.
 */
function infoOf({ ev, info }: HistoryEntry): string {
  if (ev === "status" && Object.hasOwn(STATUS, info)) return tWord(STATUS[info as DocStatus].label);
  // The sentence is stored in German with the number inside. "Storno zu 17" is taken apart and put
  // together again around 17 in the user's language; a text of another form passes unchanged.
  if (ev === "created")
    return info.replace(/^Storno zu (.+)$/, (_, n) => t("Storno zu {n}", { n }));
  // People's words, such as a name or a remark, must not be translated, even where they happen to
  // match a word of the program.
  return PROGRAMS_OWN.has(ev) ? tWord(info) : info;
}
