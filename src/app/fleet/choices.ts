// What the dialogs of the vehicles let choose from.

import { joined } from "../../core/base/text.ts";
import type { Vehicle } from "../../core/fleet/vehicle.ts";
import type { Permission } from "../../core/fleet/warnings.ts";
import { label, selectable } from "../../core/sites/site.ts";
import { empName } from "../../core/staff/employee.ts";
import { firm } from "../base/state.ts";
import { staff } from "../sites/fields.tsx";
import { vehicles } from "./records.ts";

/**
 * An empty id means that nothing is chosen. The lists for staff, sites and towing vehicles each
 * begin with such an entry, labelled with a dash.
 */
type Choice = [id: string, label: string];

/** Whoever is there, and the one who is chosen already. */
export function staffChoices(chosen = ""): Choice[] {
  return [["", "—"], ...staff([chosen]).map((person): Choice => [person.id, empName(person)])];
}

/** Those who may drive or operate the vehicle come first, marked. */
export function permittedChoices({ perms }: Vehicle, kind: Permission, chosen = ""): Choice[] {
  // Without a list for this kind nobody counts as permitted, so no name is marked and the order
  // stays as it was.
  const isPermitted = ([id]: Choice) => perms[kind]?.includes(id) ?? false;
  // The empty choice is split off first to stay on top. From A, B, C with only C permitted comes:
  // the dash, C ✓, A, B.
  const [none = ["", "—"], ...all] = staffChoices(chosen);
  return [
    none,
    ...all.filter(isPermitted).map(([id, name]): Choice => [id, `${name} ✓`]),
    ...all.filter((choice) => !isPermitted(choice)),
  ];
}

export function siteChoices(chosen = ""): Choice[] {
  const sites = selectable(firm().sites, chosen);
  return [["", "—"], ...sites.map((site): Choice => [site.id, label(site)])];
}

export function towingChoices({ id: own }: Vehicle, chosen = ""): Choice[] {
  // The vehicle chosen already stays in the list even if its kind is otherwise left out.
  const towing = vehicles().filter(
    ({ id, kind }) => id === chosen || (id !== own && kind !== "anhaenger" && kind !== "maschine"),
  );
  return [
    ["", "—"],
    ...towing.map(({ id, name, plate }): Choice => [id, joined(" · ", name, plate)]),
  ];
}
