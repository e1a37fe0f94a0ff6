// Names to choose from where somebody is made responsible.

import { empName } from "../../core/staff/employee.ts";
import { isActive } from "../../core/staff/month.ts";
import { firm, S } from "../base/state.ts";

/** Users, then employees, each name once. */
export function people(): string[] {
  const users = (S.meta?.users ?? []).map(({ name }) => name);
  const staff = firm().employees.filter(isActive).map(empName);
  return [...new Set([...users, ...staff])].filter(Boolean);
}
