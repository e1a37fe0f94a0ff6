// Employees, payroll, costs.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Pairs German texts about staff, pay and working time with their Albanian and French wording, in
 * that order. Short keys make it matter that only German goes in: "So" becomes "Di" in Albanian,
 * and "Di" is also the German key for "Ma", so a text translated twice would name another day.
 * "Überstunden" and "{h} Überstunden" are separate entries, because a key covers the whole text
 * and not a word in it.
 */
export default {
  Kosten: ["Kostot", "Coûts"],
  "Std.": ["orë", "h"],
  Lohnsteuer: ["Tatimi mbi pagën (Lohnsteuer)", "Impôt sur le salaire"],
  Steuerklasse: ["Klasa tatimore (Steuerklasse)", "Classe d’impôt"],
  "Netto (Auszahlung)": ["Neto (pagesa)", "Net (versement)"],
  Krankenkasse: ["Arka shëndetësore", "Caisse maladie"],
  "Lohn-Parameter 2026": ["Parametrat e pagës 2026", "Paramètres salariaux 2026 (Allemagne)"],
  Gärtner: ["Kopshtar", "Jardinier"],
  Bauhelfer: ["Punëtor ndërtimi", "Aide de chantier"],
  Di: ["Ma", "ma"],
  So: ["Di", "di"],
  "{h} Überstunden": ["{h} orë shtesë", "{h} heures supplémentaires"],
  Unfall: ["Aksident", "Accident"],
  "Militär / Zivilschutz": ["Ushtria / mbrojtja civile", "Service militaire / protection civile"],
  Benachrichtigungen: ["Njoftimet", "Notifications"],
  "Einsatzplan: {n} Eintrag": ["Plani i punës: {n} shënim", "Planning : {n} saisie"],
  Arbeitszeit: ["Koha e punës", "Temps de travail"],
  Überstunden: ["orë shtesë", "heures supplémentaires"],
} satisfies Texts;
