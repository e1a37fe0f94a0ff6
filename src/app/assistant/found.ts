// Whose names stand in a question. Nobody finds here what his role may not see.

import type { Found } from "../../core/assistant/intent.ts";
import { findName } from "../../core/assistant/names.ts";
import { norm } from "../../core/assistant/text.ts";
import { joined } from "../../core/base/text.ts";
import { custName } from "../../core/sales/customer.ts";
import { empName } from "../../core/staff/employee.ts";
import { canView } from "../base/roles.ts";
import { firm } from "../base/state.ts";

export function ents(question: string): Found {
  const { customers, employees, sites, docs } = firm();
  const found: Found = {};
  if (canView("customers") || canView("list")) {
    found.cust = findName(
      question,
      customers.map((customer) => {
        const { id, company, firstName, lastName, number } = customer;
        const person = joined(" ", firstName, lastName);
        return { id, names: [custName(customer), company, lastName, person, number] };
      }),
    );
  }
  if (canView("staff") || canView("sites")) {
    found.emp = findName(
      question,
      employees.map((employee) => {
        const { id, firstName, lastName, number } = employee;
        return { id, names: [empName(employee), firstName, lastName, number] };
      }),
    );
  }
  if (canView("sites")) {
    const named = sites.map(({ id, name, number }) => ({ id, names: [name, number] }));
    found.site = findName(question, named);
  }
  if (canView("editor")) {
    const text = ` ${norm(question)} `;
    found.doc = docs.find(({ number }) => number && text.includes(` ${norm(number)} `))?.id;
  }
  return found;
}
