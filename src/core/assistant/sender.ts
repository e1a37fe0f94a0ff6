// Which customer wrote a message.

import { isSameNumber } from "../base/phone.ts";
import { byId } from "../base/records.ts";
import { norm } from "../base/text.ts";
import { type Customer, custName } from "../sales/customer.ts";
import { type Contact, nameOf } from "./contact.ts";
import { findName } from "./names.ts";

/** His id, or nothing. His own address tells more than a name that stands somewhere. */
export function senderOf(
  customers: readonly Customer[],
  message: string,
  contact: Contact,
): string {
  const { email, phone } = contact;
  const byAddress =
    (email && customers.find((customer) => norm(customer.email) === norm(email))) ||
    (phone &&
      customers.find((customer) =>
        [customer.phone, customer.mobile].some((number) => number && isSameNumber(number, phone)),
      ));
  if (byAddress) return byAddress.id;

  const whole = customers.map((customer) => ({
    id: customer.id,
    names: [
      custName(customer),
      customer.company,
      customer.firstName && `${customer.firstName} ${customer.lastName}`,
    ].filter((name) => name?.trim().includes(" ")),
  }));
  return (
    findName(nameOf(contact), whole) ??
    findName(message, whole) ??
    byLastName(customers, message, contact) ??
    ""
  );
}

/** Nothing when several bear the name, or when the first name is another one. */
function byLastName(
  customers: readonly Customer[],
  message: string,
  { firstName, lastName }: Contact,
): string | null {
  const possible = customers.filter(
    (customer) => !firstName || !customer.firstName || norm(customer.firstName) === norm(firstName),
  );
  const named = possible.map(({ id, company, lastName }) => ({ id, names: [lastName, company] }));
  const found = findName(lastName ?? withoutThings(message), named);
  const known = byId(customers, found);
  const isAlone = !possible.some(
    ({ id, lastName }) => id !== found && lastName && norm(lastName) === norm(known?.lastName),
  );
  return isAlone ? found : null;
}

/** "Im Keller die Wände weiss streichen" names neither Mrs. Keller nor Mr. Weiss. */
function withoutThings(message: string): string {
  const text = message.replace(
    /(?<!\p{L})(?:im|am|den|dem|der|das|die|vom|zum|zur|ein|eine[nmr]?)\s+\p{Lu}[\p{L}-]+/gu,
    " ",
  );
  const names = text.match(/\p{Lu}[\p{L}'’-]+/gu);
  // Who writes no capitals writes names without them too.
  return names && /\s\p{Lu}/u.test(message) ? names.join(" ") : text;
}
