// The address book as the signed-in user sees it.

import { german } from "../../../core/base/german.ts";
import { all, type BookRow, sort } from "../../../core/contacts/book.ts";
import type { Contact } from "../../../core/contacts/contact.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { t, tWord } from "../../base/i18n.ts";
import { canView, readOnly } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";

export function mayChange(): boolean {
  return canView("contacts") && !readOnly();
}

/** In order. */
export function rowsOf(): BookRow[] {
  return sort(all(firm(), { insurance: canView("insurance") }));
}

export const keyOf = ({ src, id, idx }: BookRow) => `${src}-${id}-${idx ?? ""}`;

/** What somebody does there. Words of the program's own are translated, what people typed is not. */
export function roleOf({ src, role }: BookRow): string {
  return src === "own" ? role : tWord(role);
}

/** Where somebody is known from who is no own contact. */
export function originOf({ src, where }: BookRow): string {
  if (src === "own") return "";
  return src === "ins" ? t("aus Sozialversicherungen") : t("aus Baustelle {b}", { b: where });
}

/** Those that the user may see, by name. */
export function vehicles(): Vehicle[] {
  if (!canView("fleet")) return [];
  return (firm().vehicles ?? []).toSorted((a, b) => german.compare(a.name, b.name));
}

/** The names of those that somebody looks after. */
export function vehicleNames({ vehicles: ids }: Contact, all: readonly Vehicle[]): string {
  return all
    .filter(({ id, name }) => name && ids.includes(id))
    .map(({ name }) => name)
    .join(", ");
}
