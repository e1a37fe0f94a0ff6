// The kinds of a day off, by their names.

import { type AbsenceCode, NAMES } from "../../../core/staff/payroll.ts";
import { tWord } from "../../base/i18n.ts";

export { absCodes as ABS } from "../../../core/staff/payroll.ts";

/** A code that the program doesn't know is its own name. */
export function nameOf(code: string): string {
  return Object.hasOwn(NAMES, code) ? tWord(NAMES[code as AbsenceCode]) : code;
}
