// How documents are numbered, what new ones begin with, and what is printed on them.

import * as region from "../../core/base/region.ts";
import { nextRunning, peekNumber, UNITS } from "../../core/data/index.ts";
import type { NumberKind } from "../../core/data/settings.ts";
import { type TextKey, t, tColon, tLegend, tWord } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { change } from "../frame/settings/change.ts";
import {
  Card,
  NumInput,
  NumValue,
  SelInput,
  Toggle,
  Value,
  Values,
} from "../frame/settings/fields.tsx";
import { TextInput } from "../ui/index.tsx";

/**
 * Shows how documents are numbered, what new ones start with and what is printed on them. Most
 * fields are bound to a settings path and need no code here. The table of numbers does more: each
 * row joins the stored range with two computed values, the preview from peekNumber() and the
 * running number from nextRunning(). Typing a next number also settles which year it belongs to,
 * so next, year, earlier and typed of a range have to stay in step. The print options depend on
 * the country, which region answers for.
 */
export function DocumentsTab() {
  return (
    <>
      <NumbersCard />
      <Card icon="settings" title={t("Standardwerte")}>
        <Values>
          <NumValue label={t("Zahlungsziel (Tage)")} s="defaults.payDays" isCount />
          <NumValue label={t("Angebot gültig (Tage)")} s="defaults.validDays" isCount />
          <Value label={t("Standard-Einheit")}>
            <SelInput<string>
              s="defaults.unit"
              choices={UNITS.map((unit) => [unit, tWord(unit)])}
            />
          </Value>
          <NumValue label={t("Frist bei Mahnungen (Tage)")} s="reminders.days" isCount />
          <NumValue label={t("Gebühr Zahlungserinnerung (€)")} s="reminders.fee1" least={2} />
          <NumValue label={t("Gebühr 1. Mahnung (€)")} s="reminders.fee2" least={2} />
          <NumValue label={t("Gebühr letzte Mahnung (€)")} s="reminders.fee3" least={2} />
        </Values>
      </Card>
      <OptionsCard />
    </>
  );
}

// ---- Numbers ----

const RANGES: readonly (readonly [kind: NumberKind, label: TextKey])[] = [
  ["angebot", "Angebote"],
  ["rechnung", "Rechnungen"],
  ["kunde", "Kunden"],
  ["baustelle", "Baustellen"],
  ["bericht", "Arbeitsberichte"],
];

/**
 * Draws one row for each entry of RANGES, in that order. The kind becomes part of the settings
 * path in the row, so it has to be a key of settings.numbers, which the type NumberKind enforces.
 * The placeholders below the table stand in string expressions because bare braces would be taken
 * as JSX code.
 */
function NumbersCard() {
  return (
    <Card icon="file" title={t("Nummernkreise")}>
      <table class="table fields numbers">
        <colgroup>
          <col class="kind" />
          <col />
          <col class="digits" />
          <col class="next" />
          <col class="yearly" />
          <col class="wide-tab preview" />
        </colgroup>
        <thead>
          <tr>
            <th>{t("Typ")}</th>
            <th>{t("Muster")}</th>
            <th class="num">{t("Stellen")}</th>
            <th class="num">{t("Nächste Nr.")}</th>
            <th>{t("Jährlich neu")}</th>
            <th class="wide-tab">{t("Vorschau")}</th>
          </tr>
        </thead>
        <tbody>
          {RANGES.map(([kind, label]) => (
            <Range key={kind} kind={kind} label={tWord(label)} />
          ))}
        </tbody>
      </table>
      <p class="aside">
        {tColon("Platzhalter")} <code>{"{JJJJ}"}</code> {t("Jahr")} · <code>{"{JJ}"}</code>{" "}
        {t("Jahr zweistellig")} · <code>{"{MM}"}</code> {t("Monat")} · <code>{"{NR}"}</code>{" "}
        {t("laufende Nummer")}
      </p>
      <p class="aside">
        {t(
          "Haben Sie bisher andere Nummern verwendet, tragen Sie unter „Nächste Nr.“ die nächste freie Nummer ein.",
        )}
      </p>
    </Card>
  );
}

/**
 * One range as a table row. The preview stands in it twice, under the label and in the last
 * column; the classes narrow-tab and wide-tab tell which belongs to which width. Customer numbers
 * offer no yearly restart, so for kunde that cell stays empty.
 */
function Range({ kind, label }: { kind: NumberKind; label: string }) {
  const range = firm().settings.numbers[kind];
  // next and year are copied while drawing and keep the values from before an edit, whereas
  // range.next is read from the record when the handler below runs. The handler needs both: the
  // copy for the old year, the live value for what was typed.
  const { pattern, yearly, year, next, earlier } = range;
  // Runs at every drawing of the row, so it may only look at the coming number and must not use
  // one up.
  const preview = peekNumber(firm(), kind).num;
  // An empty pattern raises no warning, because {NR} stands in for it in this test. "RE-{JJJJ}"
  // warns, "RE-{JJJJ}-{NR}" does not. The warning only informs: the pattern is handed to change()
  // either way.
  const lacksNumber = !(pattern || "{NR}").includes("{NR}");
  // The inputs sit in table cells without a visible label of their own, so row and column are
  // joined for screen readers, as in "Angebote: Muster".
  const name = (column: string) => `${label}: ${column}`;
  return (
    <tr>
      <td>
        {label}
        <span class="sub narrow-tab">{preview}</span>
      </td>
      <td>
        <TextInput
          data-s={`numbers.${kind}.pattern`}
          aria-label={name(t("Muster"))}
          value={pattern}
          onChange={(text) => change(`numbers.${kind}.pattern`, text)}
        />
        {lacksNumber && (
          <span class="state warn" role="alert">
            {tLegend("Ohne {NR} bekommen alle dieselbe Nummer.")}
          </span>
        )}
      </td>
      <td>
        <NumInput s={`numbers.${kind}.digits`} isCount aria-label={name(t("Stellen"))} />
      </td>
      <td>
        <NumInput
          s={`numbers.${kind}.next`}
          isCount
          aria-label={name(t("Nächste Nr."))}
          value={nextRunning(range)}
          // What is typed before the first document of a new year is meant for that year. The old one keeps its own.
          onSet={() => {
            // The year by the computer's local clock, taken once so that the three changes below
            // agree even around midnight on New Year's Eve.
            const now = new Date().getFullYear();
            // With year 2024, next 58 and 2025 on the clock, earlier gains { 2024: 58 } beside the
            // years it already holds. Without this the count of 2024 would be lost, as next now
            // stands for 2025. Within the same year the test fails and earlier stays as it is.
            if (year < now) change(`numbers.${kind}.earlier`, { ...earlier, [year]: next });
            // Set whether or not the range restarts yearly, since the number just typed counts
            // from this year in either case.
            change(`numbers.${kind}.year`, now);
            // Records the entry by hand with its year and its moment in milliseconds. It has to be
            // range.next here: the copied next is still the number from before the typing.
            change(`numbers.${kind}.typed`, { next: range.next, year: now, at: Date.now() });
          }}
        />
      </td>
      <td>
        {kind !== "kunde" && (
          <span class="check" data-s={`numbers.${kind}.yearly`}>
            <input
              type="checkbox"
              aria-label={name(t("Jährlich neu"))}
              checked={yearly}
              onChange={(event) => change(`numbers.${kind}.yearly`, event.currentTarget.checked)}
            />
          </span>
        )}
      </td>
      <td class="wide-tab muted">{preview}</td>
    </tr>
  );
}

// ---- What is printed ----

function OptionsCard() {
  // The first two groups appear only where region.has() knows the feature, so other countries do
  // not see switches for German tax notes or the GiroCode. Leaving a switch out writes nothing to
  // its setting. The lock on sent invoices is offered everywhere, but its hint names the GoBD for
  // Germany only.
  return (
    <Card icon="check" title={t("Optionen für Dokumente")}>
      {region.has("s35a") && (
        <>
          <Toggle
            s="options.show35a"
            label={t("§ 35a-Hinweis für Privatkunden")}
            hint={t(
              "Weist Arbeits-, Maschinen- und Fahrtkosten aus – Ihre Kunden können 20 % davon von der Steuer absetzen.",
            )}
          />
          <Toggle
            s="options.retentionNote"
            label={t("Aufbewahrungshinweis für Privatkunden")}
            hint={t("Pflichthinweis bei Leistungen an einem Grundstück (§ 14 Abs. 4 Nr. 9 UStG).")}
          />
        </>
      )}
      {region.has("giro") && (
        <Toggle
          s="options.giroCode"
          label={t("GiroCode auf Rechnungen")}
          hint={t("QR-Code, mit dem Kunden per Banking-App bezahlen. Benötigt eine gültige IBAN.")}
        />
      )}
      <Toggle
        s="options.acceptBlock"
        label={t("Unterschriftsfeld im Angebot")}
        hint={t("Kunde kann das Angebot unterschrieben zurücksenden.")}
      />
      <Toggle
        s="options.foldMarks"
        label={t("Falz- und Lochmarken")}
        hint={t("Kleine Striche am linken Rand für Fensterbriefumschläge.")}
      />
      <Toggle
        s="options.lockInvoices"
        label={t("Versendete Rechnungen schützen")}
        hint={
          region.code() === "DE"
            ? t("Versendete Rechnungen sind schreibgeschützt (GoBD). Korrektur per Storno.")
            : t("Versendete Rechnungen sind schreibgeschützt. Korrektur per Storno.")
        }
      />
    </Card>
  );
}
