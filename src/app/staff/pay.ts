// What somebody earns, in a few words.

import { fmtMoney, toCents } from "../../core/base/money.ts";
import type { Employee } from "../../core/staff/employee.ts";
import { t } from "../base/i18n.ts";

/**
 * Any pay type other than "salary" is shown as an hourly rate. The stored amounts become cents
 * before they are formatted.
 */
export function payOf({ payType, monthlySalary, hourlyRate }: Employee): string {
  return payType === "salary"
    ? t("{a} / Monat", { a: fmtMoney(toCents(monthlySalary)) })
    : `${fmtMoney(toCents(hourlyRate))} / ${t("Std.")}`;
}
