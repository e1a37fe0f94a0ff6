// What the tax advisor needs for his DATEV files: numbers, accounts, debtors.

import { fmtDate, fmtDateTime, MONTHS } from "../../core/base/dates.ts";
import * as region from "../../core/base/region.ts";
import { type Chart, changeChart, debitor, SKR } from "../../core/bills/accounts.ts";
import { type TextKey, t, tWord } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { needAdmin, save } from "../data/session.ts";
import { change } from "../frame/settings/change.ts";
import { Card, Inp, NumValue, Sel, Toggle, Values } from "../frame/settings/fields.tsx";
import { Button, Field, Select, toast } from "../ui/index.tsx";
import { open as openExport } from "./datev/index.tsx";

/**
 * The cards are handed nothing: each reads the open firm's settings itself, so the chart chosen on
 * the first card reaches the button of the second through the settings alone.
 */
export function DatevTab() {
  return (
    <>
      <AdvisorCard />
      <AccountsCard />
      <DebtorsCard />
      <ExportCard />
    </>
  );
}

/**
 * The names below `datev.` that hold a number kept as text. The part for accounts grows with the
 * charts in `SKR`, so a misspelt name doesn't compile.
 */
type Numbers = "berater" | "mandant" | `accounts.${AccountName}`;

/** Copied from a mail, a number often has blanks in it. They must not push out its last digit. */
const digits = (name: Numbers, most: number) =>
  ({
    s: `datev.${name}`,
    inputMode: "numeric",
    // Blanks go first, then the length is cut. With 7 places, "12 34 567" becomes "1234567"; cut
    // first, it would keep "12 34 5" and lose two digits.
    onSet: (text: string) => change(`datev.${name}`, text.replace(/\s/g, "").slice(0, most)),
  }) as const;

/**
 * Most fields are bound by their path in `s`. The chart has a handler of its own, since choosing
 * it goes through `changeChart` rather than setting a single value. Months are stored from 1 to
 * 12, hence `i + 1`: January is 1, not 0.
 */
function AdvisorCard() {
  const { datev } = firm().settings;
  return (
    <Card
      icon="table"
      title={t("Steuerberater & DATEV")}
      text={t(
        "Berater- und Mandantennummer bekommen Sie von Ihrem Steuerberater. Ohne sie kann DATEV die Datei nicht zuordnen.",
      )}
    >
      <div class="grid">
        <Inp s="datev.advisor" label={t("Steuerberater")} placeholder={t("Name der Kanzlei")} />
        <Inp {...digits("berater", 7)} label={t("Beraternummer")} cls="c6" />
        <Inp {...digits("mandant", 5)} label={t("Mandantennummer")} cls="c6" />
        <Field label={t("Kontenrahmen")} cls="c6">
          <Select<Chart>
            data-s="datev.skr"
            value={datev.skr}
            choices={[
              ["03", "SKR 03"],
              ["04", "SKR 04"],
            ]}
            onChange={(chart) => {
              // Stands before the first write: if it throws, the handler ends with the settings
              // untouched and nothing is saved.
              needAdmin();
              // The firm is asked for again at the change, so the write goes to the settings that
              // are open then, not to the object the card was drawn from.
              changeChart(firm().settings.datev, chart);
              save();
            }}
          />
        </Field>
        <Sel
          s="datev.wjStart"
          label={t("Wirtschaftsjahr beginnt im")}
          choices={MONTHS.map((month, i) => [i + 1, tWord(month)])}
        />
      </div>
    </Card>
  );
}

/**
 * `Chart` is a union, so `keyof` leaves the names that both charts have. An account that stands in
 * one chart alone can't get a field here.
 */
type AccountName = keyof (typeof SKR)[Chart];

/**
 * The order here is the order of the fields. The type rejects unknown names but doesn't notice a
 * missing one: an account added to `SKR` gets its field only with a row here.
 */
const ACCOUNTS: readonly (readonly [name: AccountName, label: TextKey])[] = [
  ["r19", "Erlöse 19 % USt"],
  ["r7", "Erlöse 7 % USt"],
  ["r0", "Erlöse ohne USt (0 %)"],
  ["rc", "Erlöse § 13b UStG (Reverse Charge)"],
  ["klein", "Erlöse Kleinunternehmer § 19 UStG"],
  ["bank", "Bank (für Zahlungseingänge)"],
];

/**
 * The chart is read for the button alone, which names it and fills in its defaults; the fields
 * themselves show what is stored, whether default or typed.
 */
function AccountsCard() {
  const { skr } = firm().settings.datev;
  return (
    <Card
      icon="bank"
      title={t("Konten")}
      text={t(
        "Vorschlag mit den DATEV-Standardkonten. Die Erlöse werden brutto auf Automatikkonten gebucht, DATEV rechnet die Umsatzsteuer heraus. Bitte die Zuordnung einmal mit Ihrem Steuerberater abstimmen.",
      )}
    >
      <div class="grid">
        {ACCOUNTS.map(([name, label]) => (
          <Inp key={name} {...digits(`accounts.${name}`, 8)} label={tWord(label)} cls="c6" />
        ))}
      </div>
      <div class="actions foot">
        <Button
          icon="refresh"
          onClick={() => {
            // Hands over the whole set at once, so numbers typed by hand give way to the defaults.
            // The copy matters: without it the settings would hold the shared `SKR` table itself,
            // and a later edit of one account could change the defaults.
            change("datev.accounts", { ...SKR[skr] });
            toast(t("Standardkonten eingesetzt."));
          }}
        >
          {t("Standardkonten SKR {k} einsetzen", { k: skr })}
        </Button>
      </div>
    </Card>
  );
}

function DebtorsCard() {
  const { settings, customers } = firm();
  // The example uses the first customer that has a number, and a made-up one while there is none.
  // It is worked out by `debitor` with the current settings, so it follows the mode and the start
  // value chosen above.
  const customer = customers.find(({ number }) => number) ?? { number: "K-1001" };
  return (
    <Card icon="users" title={t("Debitoren (Kunden)")}>
      <div class="grid">
        <Sel
          s="datev.debMode"
          label={t("Kundenkonten")}
          cls="c12"
          choices={[
            ["einzeln", t("Ein Debitorenkonto je Kunde (empfohlen)")],
            ["sammel", t("Ein Sammeldebitor für alle Kunden")],
          ]}
        />
        <div class="c12">
          <Values>
            <NumValue s="datev.debStart" isCount label={t("Startwert Debitorenkonten")} />
            <NumValue s="datev.sammel" isCount label={t("Sammeldebitor")} />
          </Values>
        </div>
      </div>
      <p class="aside">
        {t("Beispiel: Kunde {k} wird zu Debitor {d}.", {
          k: customer.number,
          d: debitor(customer, settings.datev),
        })}
      </p>
    </Card>
  );
}

/**
 * `last` is empty until there has been an export, and then the closing sentence is missing. The
 * two switches are shown in any case, but the button appears only where the region has DATEV.
 */
function ExportCard() {
  const { last } = firm().settings.datev;
  return (
    <Card
      icon="download"
      title={t("Export")}
      text={t(
        "Ein ZIP mit Buchungsstapel und Debitoren im DATEV-Format, dem Rechnungsausgangsbuch, den Rechnungen als PDF und einem Hinweisblatt für die Kanzlei.",
      )}
    >
      <Toggle
        s="datev.pdfs"
        label={t("Rechnungen als PDF beilegen")}
        hint={t(
          "ZUGFeRD-PDF je Rechnung im Ordner „Belege“ – für DATEV Unternehmen online oder die Ablage.",
        )}
      />
      <Toggle
        s="datev.payments"
        label={t("Zahlungseingänge mitbuchen")}
        hint={t(
          "Bank an Debitor. Nur einschalten, wenn Ihr Steuerberater die Kontoauszüge nicht selbst bucht – sonst wird doppelt gebucht.",
        )}
      />
      {last && (
        <p class="aside">
          {t("Zuletzt exportiert: {a} – {b} am {d} ({n} Rechnungen).", {
            a: fmtDate(last.from),
            b: fmtDate(last.to),
            d: fmtDateTime(last.at),
            n: last.invoices,
          })}
        </p>
      )}
      {region.has("datev") && (
        <div class="actions foot">
          <Button icon="download" onClick={openExport}>
            {t("DATEV-Export erstellen")}
          </Button>
        </div>
      )}
    </Card>
  );
}
