// Every computer keeps the PDF of each document in its own firm folder: also of those that others have changed.

import { createQueue } from "../../../core/base/queue.ts";
import { byId } from "../../../core/base/records.ts";
import type { Op } from "../../../core/cloud/sync/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { host } from "../../base/host.ts";
import { readOnly } from "../../base/roles.ts";
import { S } from "../../base/state.ts";
import { addBeforeEnd, save } from "../../data/saving/index.ts";
import { dropFile, saveDoc } from "../../sales/native.ts";
import { lacking, namesAny } from "./files.ts";

const DOCS = "a/docs/";

/** Document id → where its PDF was until then. */
const changed = new Map<string, string | undefined>();

/** `ops` are about to be taken over. */
export function noteChanged({ docs, files }: FirmData, ops: readonly Op[]): void {
  const news = ops.filter(({ p }) => p.startsWith(DOCS));
  const numbers = new Set(news.map(({ v }) => v && (JSON.parse(v) as Doc).number));
  // A draft with the number of one that arrives gets another. Its file has to go before that one's is written.
  const drafts = docs.filter(({ number }) => number && numbers.has(number)).map(({ id }) => id);
  for (const id of [...drafts, ...news.map(({ p }) => p.slice(DOCS.length))]) {
    if (!changed.has(id)) changed.set(id, files?.[id]);
  }
}

/** Their PDFs were written while these files were still on their way. */
export function noteLacking({ docs, files }: FirmData, paths: ReadonlySet<string>): void {
  for (const doc of docs) {
    if (!changed.has(doc.id) && namesAny(doc, paths)) changed.set(doc.id, files?.[doc.id]);
  }
}

/** What is still on its way is looked for again after the next start. */
addBeforeEnd(() => {
  const { data } = S;
  const paths = lacking();
  if (!data || paths.size === 0 || readOnly()) return;
  const left = data.docs.filter((doc) => namesAny(doc, paths)).map(({ id }) => id);
  if (left.length === 0) return;
  data.pdfsLeft = [...new Set([...(data.pdfsLeft ?? []), ...left])];
  save();
});

const inTurn = createQueue();

/** One after another: nobody waits for them. */
export function writeChanged(data: FirmData): Promise<void> {
  const paths = [...changed];
  changed.clear();
  return inTurn(async () => {
    for (const [id, before] of paths) {
      const doc = S.data === data && host() && !readOnly() ? byId(data.docs, id) : undefined;
      // One that is open in another program is written with its next change.
      if (doc) await renew(doc, before).catch(console.warn);
    }
  });
}

/** A document that got another customer or number has a file of another name, and must not lie there twice. */
async function renew(doc: Doc, before: string | undefined): Promise<void> {
  const path = await saveDoc(doc);
  if (path && before) await dropFile(before);
}
