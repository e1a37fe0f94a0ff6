// The firm folder as the desktop program shows it, and the documents in it: every numbered offer and invoice is also a
// PDF there. In the browser there is no such folder, and nothing here does anything.

import { type ISODate, todayISO } from "../../core/base/dates.ts";
import { createQueue, type Queue } from "../../core/base/queue.ts";
import { byId } from "../../core/base/records.ts";
import type { Content } from "../../core/channels.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { pdf } from "../../core/documents/render/index.ts";
import { host } from "../base/host.ts";
import { t, tFailure, tn, withColon } from "../base/i18n.ts";
import { readOnly } from "../base/roles.ts";
import { firm, S } from "../base/state.ts";
import { deleteFile, hasFile, show, winPath, writeFile } from "../data/folder.ts";
import { addBeforeEnd, save } from "../data/saving/index.ts";
import { addWork } from "../data/work.ts";
import { tellFailure, toast } from "../ui/index.tsx";
import { fileName, type Variant } from "./output/pages.ts";
import { contentOf, type PdfContent } from "./output/pdf.ts";
import { drawsAnnex } from "./pictures/annex.ts";

export {
  info,
  load,
  nameFolders,
  openFile as open,
  openRoot,
  show,
  winPath,
} from "../data/folder.ts";

// ---- Where documents lie ----

export function docRel(doc: Doc, variant?: Variant): string {
  const folder = doc.type === "angebot" ? "Angebote" : "Rechnungen";
  return `${folder}/${yearOf(doc.date)}/${fileName(doc, variant)}`;
}

/** `name` is the file's, without its extension. */
export function reminderRel(doc: Doc, name: string): string {
  return `Mahnungen/${yearOf(doc.date)}/${name}.pdf`;
}

export function xmlRel(doc: Doc): string {
  return `Rechnungen/${yearOf(doc.date)}/${fileName(doc, "", "xml")}`;
}

function yearOf(day: ISODate): string {
  return (day || todayISO()).slice(0, 4);
}

// ---- Writing them ----

/**
 * Whoever changes a document twice in a row must not find its older version in the end. One whose attachments are slow
 * to draw holds up no other.
 */
const queues = new Map<string, Queue>();

function inTurn<T>({ id }: Doc, work: () => Promise<T>): Promise<T> {
  const queue = queues.get(id) ?? createQueue();
  queues.set(id, queue);
  return queue(work);
}

/** Milliseconds that a closing window waits for files, and for those that only wait for their attachments. */
const LONGEST_END = { file: 10_000, attachments: 1000 };

/** Whatever takes longer goes on beside the next document. */
const SLOW = 1000;

/** What isn't ready when the window closes is written after the next start. */
addBeforeEnd(async () => {
  const left = new Set(queues.keys());
  for (const [id, queue] of queues) void queue(async () => left.delete(id));
  const begin = performance.now();
  const isOver = () => {
    const kind = [...left].every(drawsAnnex) ? "attachments" : "file";
    return left.size === 0 || performance.now() - begin > LONGEST_END[kind];
  };
  while (!isOver()) await new Promise((resolve) => setTimeout(resolve, 20));
  const { data } = S;
  const all = new Set([...(data?.pdfsLeft ?? []), ...left]);
  if (!data || all.size === 0 || readOnly()) return;
  data.pdfsLeft = [...all];
  save();
});

addWork(async () => {
  const data = firm();
  if (!host() || readOnly() || !data.pdfsLeft) return;
  // After a restore these are all documents of the firm: one after another, but a slow one holds up no other.
  while (data.pdfsLeft?.[0]) {
    // Whoever works meanwhile comes first.
    await new Promise((resolve) => requestIdleCallback(resolve, { timeout: SLOW }));
    if (S.data !== data) return;
    const saving = saveDoc(byId(data.docs, data.pdfsLeft[0]) ?? null).catch(console.warn);
    await Promise.race([saving, new Promise((resolve) => setTimeout(resolve, SLOW))]);
    data.pdfsLeft.shift();
  }
  delete data.pdfsLeft;
  save();
});

/**
 * Answers the path; nothing in the browser and for a document without a number. `as` may print the stored record as it
 * will be soon.
 */
export async function saveDoc(
  doc: Doc | null,
  variant?: Variant,
  as = (record: Doc) => record,
): Promise<string | null> {
  return host() && doc ? inTurn(doc, () => writeDoc(as(stored(doc)), variant)) : null;
}

/** The record as it is by now. */
function stored(doc: Doc): Doc {
  return byId(firm().docs, doc.id) ?? doc;
}

async function writeDoc(doc: Doc, variant: Variant): Promise<string | null> {
  if (!doc.number) return null;
  const path = docRel(doc, variant);
  const { pages, info } = await contentOf(doc, variant);
  const content = textOf({ pages, info });
  if (path !== latest.path || content !== latest.content || !(await hasFile(path))) {
    await writeFile(path, pdf(pages, info));
    latest = { path, content };
  }
  if (!variant && !readOnly()) await remember(doc.id, path);
  return path;
}

/** The file that was written last: a document is often saved, shown and sent in a row. */
let latest = { path: "", content: "" };

/** Two files with the same text show the same. Pictures are named after what they show. */
function textOf(content: PdfContent): string {
  return JSON.stringify(content, (_, value) =>
    ArrayBuffer.isView(value) ? value.byteLength : value,
  );
}

async function remember(id: string, path: string): Promise<void> {
  const data = firm();
  data.files ??= {};
  const before = data.files[id];
  if (before === path) return;
  data.files[id] = path;
  save();
  if (before) await dropFile(before, id);
}

/**
 * For a document that has another file by now. Two computers may have given its number to two documents: then the file
 * stays, and shows the other one, which may just be being written.
 */
export async function dropFile(path: string, dropped?: string): Promise<void> {
  const { docs, files = {} } = firm();
  // Most disks take both spellings for one file.
  const isSame = (other = "") => other.toLowerCase() === path.toLowerCase();
  const owner = docs.find(
    (doc) =>
      isSame(files[doc.id]) || (doc.id !== dropped && doc.number !== "" && isSame(docRel(doc))),
  );
  if (owner) saveDoc(owner).catch(console.error);
  else await deleteFile(path).catch(console.error);
}

/** Whoever changed a document calls this and goes on. */
export function autoSave(doc: Doc): void {
  saveDoc(doc).catch((error) => {
    tellFailure(error, t("PDF konnte nicht im Ordner gespeichert werden"));
  });
}

export async function removeDoc(doc: Doc): Promise<void> {
  if (!host() || readOnly()) return;
  await inTurn(doc, async () => {
    const { files } = firm();
    const path = files?.[doc.id];
    if (!files || !path) return;
    delete files[doc.id];
    save();
    await dropFile(path, doc.id);
  });
}

/**
 * Writes every numbered document anew and answers how many. One that is open in another program does not stop the
 * rest, but makes it fail in the end.
 */
export async function regenerateAll(
  onProgress: (done: number, total: number) => void = () => undefined,
): Promise<number> {
  const docs = firm().docs.filter(({ number }) => number);
  const failures: unknown[] = [];
  for (const [done, doc] of docs.entries()) {
    onProgress(done, docs.length);
    await saveDoc(doc).catch((error) => failures.push(error));
  }
  onProgress(docs.length, docs.length);
  const [first] = failures;
  if (first) {
    const count = tn(
      failures.length,
      "{n} PDF-Datei konnte nicht geschrieben werden",
      "{n} PDF-Dateien konnten nicht geschrieben werden",
    );
    throw new Error(`${withColon(count)} ${tFailure(first)}`);
  }
  return docs.length;
}

// ---- Any file of the firm folder ----

export async function saveFile(path: string, content: Content): Promise<string> {
  await writeFile(path, content);
  return path;
}

export function saved(path: string, message = t("Gespeichert: {p}", { p: winPath(path) })): void {
  const action = { label: t("Im Ordner zeigen"), fn: () => show(path) };
  toast(message, { kind: "info", timeout: 8000, action });
}
