// The help page: whom to ask, the way through the program, frequent questions, keys.

import type { CountryCode } from "../../core/base/money.ts";
import * as region from "../../core/base/region.ts";
import { type TextKey, t, tWord } from "../base/i18n.ts";
import { registerView, screen } from "../frame/router.tsx";
import { SupportCard } from "../frame/support/index.tsx";
import { Icon, type IconName } from "../ui/index.tsx";
import { PageHead } from "../ui/page.tsx";
import "./help.css";

const STEPS: readonly (readonly [IconName, TextKey, TextKey])[] = [
  [
    "users",
    "Kunde anlegen",
    "Klicken Sie unter „Kunden“ auf „Neuer Kunde“ – oder tun Sie es gleich im Angebot. Ein Kunde ist eine Privatperson oder eine Firma.",
  ],
  [
    "quote",
    "Angebot schreiben",
    "Fügen Sie Positionen aus Ihren Leistungen ein, tragen Sie die Mengen ein und klicken Sie auf „Speichern“. Rechts sehen Sie sofort das fertige PDF.",
  ],
  [
    "download",
    "PDF, Drucken oder E-Mail",
    "„PDF“ speichert das Dokument, „Drucken“ druckt es. Hinter dem Pfeil neben „PDF“ steht „Per E-Mail senden“: Damit geht es an Ihren Kunden.",
  ],
  [
    "convert",
    "Angebot → Rechnung",
    "Ihr Kunde hat zugesagt? Wählen Sie unter „Angebote“ am Ende der Zeile „⋮ → In Rechnung umwandeln“. Alle Positionen werden übernommen.",
  ],
  [
    "euro",
    "Zahlung erfassen",
    "Ist das Geld da, klicken Sie in der Rechnung auf „Als bezahlt markieren“. Kam nur ein Teil, erfassen Sie eine Teilzahlung.",
  ],
  [
    "bell",
    "Mahnen",
    "Überfällige Rechnungen sind rot markiert. „Zahlungserinnerung / Mahnung“ schreibt den Brief für Sie.",
  ],
  [
    "database",
    "Sichern",
    "Speichern Sie unter „Einstellungen → Datensicherung“ regelmäßig eine Sicherung auf einen USB-Stick, oder richten Sie die automatische Sicherung ein.",
  ],
];

/** Some concern the firms of one country only. */
const QUESTIONS: readonly (readonly [TextKey, TextKey, CountryCode?])[] = [
  [
    "Was bedeutet § 35a EStG?",
    "Ihre Privatkunden holen sich 20 % der Arbeitskosten über die Steuer zurück, zum Beispiel bei Gartenarbeiten. Maschinen und Anfahrt zählen mit, Material nicht. Pelmor druckt den Betrag auf das Dokument. Wählen Sie dafür bei jeder Position die richtige Art: Arbeit, Maschine/Fahrt oder Material.",
    "DE",
  ],
  [
    "Was ist ein Kleinunternehmer (§ 19 UStG)?",
    "Wer wenig Umsatz macht, darf Rechnungen ohne Umsatzsteuer schreiben. Schalten Sie das unter „Einstellungen → Bank & Steuer“ ein. Der vorgeschriebene Hinweis steht dann von selbst auf Ihren Rechnungen.",
    "DE",
  ],
  [
    "Warum kann ich eine Rechnung nicht löschen?",
    "Verschickte Rechnungen müssen aufbewahrt werden, so will es das Finanzamt. Schreiben Sie stattdessen eine Stornorechnung: Sie hebt die alte Rechnung auf. Entwürfe können Sie jederzeit löschen.",
  ],
  [
    "Was ist eine XRechnung?",
    "Eine Rechnung als Datei, die der Computer des Empfängers selbst lesen kann (XML). Behörden und viele Firmen verlangen sie. Privatkunden brauchen nur das PDF.",
    "DE",
  ],
  [
    "Was ist der GiroCode?",
    "Ein QR-Code auf der Rechnung. Ihr Kunde scannt ihn mit seiner Banking-App: Betrag, IBAN und Verwendungszweck sind dann schon ausgefüllt.",
    "DE",
  ],
  [
    "Wo sind meine Daten?",
    "Nur auf diesem Computer, und zwar verschlüsselt. Von selbst geht nichts ins Internet. Deshalb sind Sicherungen so wichtig: Geht der Computer kaputt, holen Sie damit alles zurück.",
  ],
  [
    "Wie genau ist die Lohnberechnung?",
    "Lohnsteuer, Solidaritätszuschlag und Kirchensteuer folgen dem amtlichen Programmablaufplan 2026 des Bundesfinanzministeriums. Die Sozialversicherung ist mit üblichen Werten geschätzt. Die verbindliche Abrechnung macht Ihr Steuerberater.",
    "DE",
  ],
  [
    "Wie werden die Kilometer berechnet?",
    "Aus den Postleitzahlen von Büro und Kunde: die Luftlinie mal 1,3, weil Straßen Umwege machen. Die genaue Strecke zeigt die Routenprüfung im Kartendienst; die Kilometer können Sie danach ändern.",
  ],
  [
    "Passwort vergessen?",
    "Klicken Sie beim Anmelden auf „Passwort vergessen?“ und geben Sie den Wiederherstellungscode ein, den Sie bei der Einrichtung bekommen haben.",
  ],
];

const KEYS: readonly (readonly [TextKey, TextKey])[] = [
  ["Strg + S", "Dokument speichern"],
  ["Strg + P", "Dokument drucken"],
  ["Strg + K", "Suchen"],
  ["Enter im Preisfeld", "Neue Position"],
  ["Esc", "Dialog schließen"],
];

function Help() {
  return (
    <div class="page">
      <PageHead title="Hilfe" sub={t("So funktioniert Pelmor – in 7 Schritten.")} />
      <div class="help">
        <SupportCard />
        <ol class="card help-steps">
          {STEPS.map(([icon, title, text], i) => (
            <li key={title}>
              <Icon name={icon} />
              <div>
                <b>
                  {i + 1}. {tWord(title)}
                </b>
                <p>{tWord(text)}</p>
              </div>
            </li>
          ))}
        </ol>
        <section class="card help-questions">
          <div class="card-head">
            <Icon name="help" />
            <h2>{t("Häufige Fragen")}</h2>
          </div>
          {QUESTIONS.filter(([, , land]) => !land || land === region.code()).map(
            ([question, answer]) => (
              <details key={question}>
                <summary>
                  {tWord(question)}
                  <Icon name="chevronDown" />
                </summary>
                <p>{tWord(answer)}</p>
              </details>
            ),
          )}
        </section>
        <section class="card help-keys">
          <div class="card-head">
            <h2>{t("Tastenkürzel")}</h2>
          </div>
          <dl class="card-body">
            {KEYS.map(([key, action]) => (
              <div key={key}>
                <dt class="key">{tWord(key)}</dt>
                <dd>{tWord(action)}</dd>
              </div>
            ))}
          </dl>
        </section>
      </div>
    </div>
  );
}

export const title = () => t("Hilfe");
export const { mount } = screen(Help);

registerView("help", { mount, title });
