// What a new password has to be, and how hard it is to guess, roughly.

import { type TextKey, t, tWord } from "../../base/i18n.ts";

/**
 * The message in `passwordFault` spells out the 4 itself, so both have to change together.
 */
const MIN_LENGTH = 4;

/** What is wrong with a new password, and in which of its two fields. */
export function passwordFault(
  password: string,
  repeat = password,
): { field: "password" | "repeat"; text: string } | undefined {
  // Length comes before equality: a short password is reported as such even if the repetition
  // differs too.
  if (password.length < MIN_LENGTH) {
    return { field: "password", text: t("Das Passwort muss mindestens 4 Zeichen lang sein.") };
  }
  if (password === repeat) return undefined;
  return { field: "repeat", text: t("Die Passwörter stimmen nicht überein.") };
}

export type Score = 0 | 1 | 2 | 3 | 4;

/**
 * The index is the score, so the order counts. The empty entry for 0 is never translated.
 */
const LABELS: readonly (TextKey | "")[] = ["", "Schwach", "Mittel", "Gut", "Stark"];

export function strength(password: string): { score: Score; label: string } {
  const score = scoreOf(password);
  const label = LABELS[score];
  return { score, label: label ? tWord(label) : "" };
}

/**
 * Digits alone get 2 at most. Otherwise each test is worth a point: "Geheim1" earns length 6,
 * mixed case and a digit among others, so 3.
 */
function scoreOf(password: string): Score {
  if (!password) return 0;
  if (/^\d+$/.test(password)) return password.length >= 8 ? 2 : 1;
  const points = [
    password.length >= 6,
    password.length >= 10,
    /[a-z]/.test(password) && /[A-Z]/.test(password),
    /\d/.test(password) && /\D/.test(password),
    /[^a-zA-Z0-9]/.test(password),
  ].filter(Boolean).length;
  // "abc" passes no test but is lifted to 1, as 0 means empty; "Geheimnis1!" passes all five and
  // is cut to 4.
  return Math.max(1, Math.min(4, points)) as Score;
}

export function Meter({ password }: { password: string }) {
  const { score, label } = strength(password);
  return (
    <span class="meter" data-score={score}>
      <i />
      <i />
      <i />
      <i />
      <span aria-live="polite">{label}</span>
    </span>
  );
}
