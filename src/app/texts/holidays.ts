// Public holidays, as calendars and time sheets name them.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps German holiday names to an Albanian and a French name, in that order. The German name is
 * itself the key, so it must match the name a caller looks up letter for letter. Two German names
 * may share one pair, as Auffahrt and Christi Himmelfahrt do, so a translation does not lead back
 * to one key.
 */
export default {
  Neujahr: ["Viti i Ri", "Nouvel An"],
  Berchtoldstag: ["Dita e Berchtoldit", "Saint-Berchtold"],
  Karfreitag: ["E Premtja e Madhe", "Vendredi saint"],
  Ostermontag: ["E Hëna e Pashkëve", "Lundi de Pâques"],
  "Tag der Arbeit": ["Dita e Punës", "Fête du Travail"],
  "Christi Himmelfahrt": ["Ngjitja e Krishtit", "Ascension"],
  Auffahrt: ["Ngjitja e Krishtit", "Ascension"],
  Pfingstmontag: ["E Hëna e Rrëshajëve", "Lundi de Pentecôte"],
  "Tag der Deutschen Einheit": ["Dita e Bashkimit Gjerman", "Jour de l’Unité allemande"],
  Reformationstag: ["Dita e Reformacionit", "Fête de la Réformation"],
  "1. Weihnachtstag": ["Dita e parë e Krishtlindjes", "Noël"],
  "2. Weihnachtstag": ["Dita e dytë e Krishtlindjes", "Lendemain de Noël"],
  Bundesfeiertag: ["Dita Kombëtare e Zvicrës", "Fête nationale"],
  Weihnachten: ["Krishtlindja", "Noël"],
  Stephanstag: ["Dita e Shën Stefanit", "Saint-Étienne"],
} satisfies Texts;
