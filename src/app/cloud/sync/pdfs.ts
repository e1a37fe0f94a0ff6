// Every computer keeps the PDF of each document in its own firm folder: also of those that others have changed.

import { byId } from "../../../core/base/records.ts";
import type { Op } from "../../../core/cloud/sync/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { host } from "../../base/host.ts";
import { readOnly } from "../../base/roles.ts";
import { S } from "../../base/state.ts";
import { saveDoc } from "../../sales/native.ts";

const DOCS = "a/docs/";

const changed = new Set<string>();
let isWriting = false;

export function noteChanged(ops: readonly Op[]): void {
  for (const { p } of ops) if (p.startsWith(DOCS)) changed.add(p.slice(DOCS.length));
}

/** One after another: nobody waits for them. */
export async function writeChanged(data: FirmData): Promise<void> {
  if (isWriting) return;
  isWriting = true;
  for (const id of changed) {
    changed.delete(id);
    const doc = S.data === data && host() && !readOnly() ? byId(data.docs, id) : undefined;
    // One that is open in another program is written with its next change.
    if (doc) await saveDoc(doc).catch(console.warn);
  }
  isWriting = false;
}
