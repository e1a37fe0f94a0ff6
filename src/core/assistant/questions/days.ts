// Weekdays, and days that are named by their number alone: "am 5.", "mercredi 13", "më 7".

import { daysBetween, type ISODate, mondayOf, toISO } from "../../base/dates.ts";
import { STOP } from "../words/content.ts";
import { folded, stems } from "../words/text.ts";

/** From Monday on. "Montage" is work. */
export const WEEKDAYS = [
  "=montag, =montags, montagm, montagv, montagnach, montaga, te hene, te henes, e hene, e hena, te han, e han, lundi",
  "dienstag, te marte, te martes, e marte, nga e marta, mardi",
  "mittwoch, te merkur, te merkures, e merkur, e merkura, mercredi",
  "donnerstag, te enjte, te enjtes, e enjte, e enjtja, jeudi",
  "freitag, te premte, te premtes, e premte, e premtja, te prente, e prente, vendredi",
  "samstag, sonnabend, te shtune, te shtunes, e shtune, e shtuna, samedi",
  "sonntag, te diel, te dieles, e diel, e diela, dimanche",
].map(stems);

const NUMBER = /^(\d{1,2})(\.|er|ten)?[,;?!]*$/;
const BEFORE = / (?:am|den|dem|vom|zum|le|du|au|me|prej|nga|date|daten)$/;
const WITH = /^(?:me|prej|nga)$/i;
const WEEKDAY_BEFORE = WEEKDAYS.map(
  (names) => new RegExp(` (?:${names.join("|").replaceAll("=", "")})\\w{0,2}$`),
);
/** "Montag 8 Stunden", "am 3. OG", "le 17 rue du Moulin" */
const COUNTED =
  /^(?:uhr|h|std|stunden?|heures?|ore|leute|mann|personnes?|veta|mal|og|stock|etage|obergeschoss|rue|avenue|allee|chemin|place|route|quai|boulevard|bd|impasse|cours|ruelle|passage|square)\b/;

/** The next one, or the last one; with its weekday the nearest that falls on it. */
export function numberedDay(text: string, today: ISODate, isAhead: boolean): ISODate | null {
  const typed = text.split(/\s+/);
  const said = folded(text).split(/\s+/);
  for (const [i, word] of said.entries()) {
    const [, number, dot] = NUMBER.exec(word) ?? [];
    const next = said[i + 1] ?? "";
    if (!number || COUNTED.test(next)) continue;
    // "Me 5 punëtorë" tells with how many.
    const isCount = WITH.test(typed[i - 1] ?? "") && /^\p{L}/u.test(next) && !STOP.has(next);
    if (isCount) continue;
    const before = ` ${said.slice(0, i).join(" ").replaceAll(",", "")}`;
    const named = before.replace(BEFORE, "");
    const weekday = WEEKDAY_BEFORE.findIndex((names) => names.test(named));
    // "Haus 7" is no day; what stands behind "bis" may begin with one.
    if (weekday < 0 && named === before && !(dot && i === 0)) continue;
    const days = datesOf(Number(number), today);
    if (weekday >= 0)
      return days.find((day) => daysBetween(mondayOf(day), day) === weekday) ?? null;
    return days.find((day) => (isAhead ? day >= today : day <= today)) ?? null;
  }
  return null;
}

const MONTHS_AROUND = 11;

/** Every such day of the months around, the nearest first. */
function datesOf(number: number, today: ISODate): ISODate[] {
  const [y = 0, m = 0] = today.split("-").map(Number);
  const away = (day: ISODate) => Math.abs(daysBetween(today, day));
  return Array.from(
    { length: 2 * MONTHS_AROUND + 1 },
    (_, i) => new Date(y, m - 1 + i - MONTHS_AROUND, number),
  )
    .filter((day) => day.getDate() === number)
    .map(toISO)
    .sort((a, b) => away(a) - away(b));
}
