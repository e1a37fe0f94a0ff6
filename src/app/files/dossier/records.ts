// The record that a dossier belongs to. Sync and phones may change or remove it while a dialog is open or a file is on
// its way, so it is looked for again whenever something is written.

import { byId } from "../../../core/base/records.ts";
import type { Category } from "../../../core/dossiers/box.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { Failure } from "../../../core/failures.ts";
import { firm } from "../../base/state.ts";
import { can, readOnly, save } from "../../data/session.ts";

/** An employee, vehicle, insurance, supplier bill or site. */
export interface Owner {
  id: string;
  docs?: StoredFile[];
  updatedAt?: number;
}

/** Ids are unique in the whole database. */
export function findOwner(id: string): Owner | undefined {
  for (const list of Object.values(firm())) {
    if (!Array.isArray(list)) continue;
    const found = byId(list as Owner[], id);
    if (found) return found;
  }
  return undefined;
}

export function maySee({ restricted }: Category): boolean {
  return !restricted || can(restricted);
}

/** What is written to: one category of one dossier. */
export interface Place {
  ownerId: string;
  category: Category;
  readOnly: boolean;
}

export function mayChange({ category, readOnly: isLocked }: Place): boolean {
  return !isLocked && !readOnly() && maySee(category);
}

/** Every change of a dossier passes here. */
export function change<Result>(place: Place, run: (docs: StoredFile[]) => Result): Result {
  if (!mayChange(place)) throw new Failure("user:rights");
  const owner = findOwner(place.ownerId);
  if (!owner) throw new Failure("record:gone");
  owner.docs ??= [];
  const result = run(owner.docs);
  owner.updatedAt = Date.now();
  save();
  return result;
}

export function changeFile(place: Place, id: string, run: (file: StoredFile) => unknown): void {
  change(place, (docs) => {
    const file = byId(docs, id);
    if (!file) throw new Failure("record:gone");
    run(file);
  });
}
