// The rates of the year that the payroll estimate works with.

import type { PayrollSettings } from "../../core/data/settings.ts";
import { type TextKey, t, tWord } from "../base/i18n.ts";
import { Card, NumValue, Values } from "../frame/settings/fields.tsx";

/**
 * Lays out the payroll rates as a card with one section per group and one number field per row.
 * The table GROUPS decides what appears and in which order; PayrollTab only walks through it. Each
 * row names a key of PayrollSettings, so a misspelt one fails the type check, and that key becomes
 * the path of the field, such as payroll.minWage.
 */
type Row = readonly [name: keyof PayrollSettings, label: TextKey, hint?: TextKey];

/**
 * Titles and labels are text keys, translated only when drawn. Titles must differ from each other,
 * as must the names within a group, since they are the keys of the drawn lists.
 */
const GROUPS: readonly (readonly [title: TextKey, rows: readonly Row[]])[] = [
  [
    "Mindestlohn und Grenzen",
    [
      ["minWage", "Mindestlohn (€/Std.)"],
      ["minijobLimit", "Minijob-Grenze (€/Monat)"],
      ["midijobLimit", "Obergrenze Midijob (€)"],
      ["churchRate", "Kirchensteuer (%)", "Niedersachsen 9 %"],
    ],
  ],
  [
    "Sozialversicherung (Gesamtbeitrag in %)",
    [
      ["rv", "Rentenversicherung"],
      ["av", "Arbeitslosenversicherung"],
      ["kv", "Krankenversicherung"],
      ["kvZusatzAvg", "Ø Zusatzbeitrag KV"],
      ["pv", "Pflegeversicherung"],
      ["pvChildless", "Zuschlag Kinderlose"],
      ["bbgRv", "BBG Rente (€/Monat)"],
      ["bbgKv", "BBG Kranken (€/Monat)"],
    ],
  ],
  [
    "Arbeitgeber: Umlagen und Unfallversicherung (%)",
    [
      ["u1", "U1 (Krankheit)"],
      ["u2", "U2 (Mutterschaft)"],
      ["u3", "U3 (Insolvenzgeld)"],
      ["accident", "Unfallversicherung SVLFG/BG", "geschätzt"],
    ],
  ],
  [
    "Minijob (Pauschalabgaben in %)",
    [
      ["miniKv", "Krankenversicherung AG"],
      ["miniRv", "Rentenversicherung AG"],
      ["miniTax", "Pauschsteuer"],
      ["miniRvAn", "RV-Anteil Minijobber"],
    ],
  ],
];

/**
 * least follows from the untranslated label, so it is the same in every language: "Mindestlohn
 * (€/Std.)" gives 2, "Kirchensteuer (%)" gives 0.
 */
export function PayrollTab() {
  return (
    <Card
      icon="idcard"
      title={t("Lohn-Parameter 2026")}
      text={t(
        "Voreingestellt sind die gesetzlichen Werte 2026. Ändern Sie diese nur, wenn sich Beitragssätze ändern oder Ihre Krankenkasse andere Umlagen verlangt.",
      )}
    >
      {GROUPS.map(([title, rows]) => (
        <section key={title} class="part">
          <h3>{tWord(title)}</h3>
          <Values>
            {rows.map(([name, label, hint]) => (
              <NumValue
                key={name}
                s={`payroll.${name}`}
                label={tWord(label)}
                hint={hint && tWord(hint)}
                least={label.includes("€") ? 2 : 0}
              />
            ))}
          </Values>
        </section>
      ))}
    </Card>
  );
}
