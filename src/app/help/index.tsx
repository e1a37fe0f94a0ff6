// The help page: whom to ask, the way through the program, frequent questions, keys.

import { type TextKey, t, tWord } from "../base/i18n.ts";
import { frequentQuestions } from "../frame/questions.ts";
import { registerView, screen } from "../frame/router.tsx";
import { SupportCard } from "../frame/support/index.tsx";
import { Icon, type IconName } from "../ui/index.tsx";
import { PageHead } from "../ui/page.tsx";
import "./help.css";

/**
 * Builds the help page from fixed tables, the frequent questions and the support's card, and
 * registers it under "help" as soon as the module is loaded. The tables hold German text keys
 * rather than finished texts; Help passes them through tWord while drawing, so the tables serve
 * every language unchanged. The order of the rows is the order on the page, and their numbers
 * follow from it.
 */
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

/**
 * These rows only describe the keys; the page binds none of them, so a change of a shortcut has to
 * be repeated here by hand. The first text is also the row's key in the list and must not occur
 * twice.
 */
const KEYS: readonly (readonly [TextKey, TextKey])[] = [
  ["Strg + S", "Dokument speichern"],
  ["Strg + P", "Dokument drucken"],
  ["Strg + K", "Suchen"],
  ["Enter im Preisfeld", "Neue Position"],
  ["Esc", "Dialog schließen"],
];

/**
 * The sentence below the heading names 7 steps in its text and does not count STEPS, so whoever
 * adds or removes a step must change that sentence as well. A step's number is its index plus one:
 * "Kunde anlegen" at index 0 shows as 1. The questions open and close through the browser's own
 * details element and need no state here.
 */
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
          {frequentQuestions().map(([question, answer]) => (
            <details key={question}>
              <summary>
                {tWord(question)}
                <Icon name="chevronDown" />
              </summary>
              <p>{tWord(answer)}</p>
            </details>
          ))}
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

/**
 * A function and not a finished string, so the title is looked up in the language that holds when
 * it is called.
 */
export const title = () => t("Hilfe");
export const { mount } = screen(Help);

// Runs on import: a module that is never loaded leaves "help" without this view.
registerView("help", { mount, title });
