// Frequent questions about the program: the help page lists them, and the assistant answers them.

import type { CountryCode } from "../../core/base/money.ts";
import * as region from "../../core/base/region.ts";
import type { TextKey } from "../base/i18n.ts";

/** Some concern the firms of one country only. */
const QUESTIONS = [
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
] as const satisfies (readonly [TextKey, TextKey, CountryCode?])[];

/**
 * The union of the exact question texts. `as const` keeps each one as a literal, and `satisfies`
 * checks the rows against the text keys without widening them. Rewording or removing a question
 * therefore changes this type, and code that names the old text no longer compiles.
 */
export type FrequentQuestion = (typeof QUESTIONS)[number][0];

/**
 * A function and not a constant, so that the region is asked at each call and a change of country
 * takes effect with the next one. A row without a country passes everywhere; one with a country
 * passes only if it equals the region's code. With "DE" all nine questions come back, with another
 * code the four that name no country. The order of the table is kept, and the country is dropped
 * from the result, so callers get plain pairs of question and answer.
 */
export const frequentQuestions = (): readonly (readonly [FrequentQuestion, TextKey])[] =>
  QUESTIONS.filter(([, , land]) => !land || land === region.code()).map(([question, answer]) => [
    question,
    answer,
  ]);
