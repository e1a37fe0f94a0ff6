// What somebody noted of a place or a person: "Wo ist der Schlüssel?", "Kann man dort parken?"

import { has } from "../../../core/assistant/questions/concepts.ts";
import { isUsual } from "../../../core/assistant/questions/leftOut.ts";
import { matchesAny, readings, stems, words } from "../../../core/assistant/words/text.ts";
import { t } from "../../base/i18n.ts";
import type { AnswerRow } from "../answer.ts";

/** It may be noted in another language than it is asked for, or by another word. */
const THINGS = [
  "schlussel, =cle, =cles, =clef, =clefs, celes, =celsi, =celsin, =celsat, =celsave",
  "=code, =codes, turcode, zugangscode, zahlencode, digicode, =kod, =kodi, =kodin, =kodit",
  "=parken, parkier, parkplatz, parkverbot, =garer, stationn, parking, parkoj, parkim, parkir, =parku",
  "=lift, aufzug, lastenaufzug, fahrstuhl, ascenseur, monte charge, ashensor",
  "=larm, ruhezeit, mittagsruhe, =bruit, zhurm",
].map(stems);

/** "Was steht in den Notizen?" */
const NOTES = stems("notiz, anmerkung, bemerkung, =notes, remarque, shenime");

const LEAST = 4;

const thingsIn = (text: string) => THINGS.filter((names) => matchesAny(readings(text), names));

/** Whether it is about what only notes tell. */
export const asksForNoted = (question: string) =>
  thingsIn(question).length > 0 ||
  (matchesAny(readings(question), NOTES) && !has(question, "credit"));

/** The sentences that name what is asked for. `name` are words that say of whom or what it is asked. */
export function noted(question: string, notes = "", name = ""): string[] {
  if (notes && matchesAny(readings(question), NOTES)) return [notes];
  const things = thingsIn(question);
  const known = words(name);
  const said = words(question).filter(
    (word) => word.length >= LEAST && !/\d/.test(word) && !known.includes(word) && !isUsual(word),
  );
  return notes
    .split(/(?<=[.!?;])\s+|\n+/)
    .filter(
      (sentence) =>
        things.some((names) => matchesAny(readings(sentence), names)) ||
        words(sentence).some((word) => said.includes(word)),
    );
}

/** What is noted beside all that has a field of its own */
export const noteRows = (question: string, notes = "", name = ""): AnswerRow[] =>
  noted(question, notes, name).map((note) => ({ t: t("Notizen"), sub: note }));

/** The words for things that no note names. */
export function notNoted(question: string, notes: string): string[] {
  const missing = thingsIn(question).filter((names) => !matchesAny(readings(notes), names));
  if (!notes) missing.push(NOTES);
  const said = question.match(/\p{L}[\p{L}-]*/gu) ?? [];
  return said.filter((word) => missing.some((names) => matchesAny(readings(word), names)));
}

/** By which a question may have meant what is noted. */
export const alikeNoted = (question: string, told: string) =>
  thingsIn(question)
    .filter((names) => matchesAny(readings(told), names))
    .flat()
    .join(" ");
