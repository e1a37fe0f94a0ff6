// Documents of dossiers, receipts, attachments and pictures: one picked file becomes a record and its bytes. The
// caller puts the record into its owner's list and saves.

import { daysBetween, type ISODate, todayISO } from "../../core/base/dates.ts";
import { fmtNum } from "../../core/base/money.ts";
import { isRecord, uid } from "../../core/base/records.ts";
import { fileSafe } from "../../core/base/text.ts";
import type { FirmData } from "../../core/data/firm.ts";
import type { Blob64 } from "../../core/data/meta.ts";
import type { StoredFile } from "../../core/dossiers/file.ts";
import { Failure } from "../../core/failures.ts";
import { host } from "../base/host.ts";
import { firm, S } from "../base/state.ts";
import { openFile } from "../data/folder.ts";
import {
  addMedia,
  exportMedia,
  importMedia,
  type MediaRecord,
  readMedia,
  removeMedia,
  writeMedia,
} from "../data/media.ts";
import { download as save } from "../ui/index.tsx";

export const MAX = 30 * 2 ** 20;
const TITLE_LENGTH = 120;
const REMIND_DAYS = 30;
const OTHER_TYPE = "application/octet-stream";

const TYPES: Readonly<Record<string, string>> = {
  pdf: "application/pdf",
  jpg: "image/jpeg",
  jpeg: "image/jpeg",
  png: "image/png",
  webp: "image/webp",
  gif: "image/gif",
  bmp: "image/bmp",
  heic: "image/heic",
  doc: "application/msword",
  docx: "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  xls: "application/vnd.ms-excel",
  xlsx: "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet",
  txt: "text/plain",
  eml: "message/rfc822",
  msg: "application/vnd.ms-outlook",
  zip: "application/zip",
};

/** What a browser shows without running anything. Others are saved. */
const SHOWN = ["pdf", "jpg", "jpeg", "png", "webp", "gif", "bmp", "txt"];

/** A stored document, or a picture that was stored the same way. */
export type AnyFile = MediaRecord & Partial<Pick<StoredFile, "title" | "ext" | "mime">>;

// ---- Keeping ----

export type FileOptions = Partial<
  Pick<StoredFile, "id" | "cat" | "title" | "addedBy" | "expires" | "remind" | "note">
>;

/** `folder` lies in the firm folder and is written with the German folder names. */
export async function add(
  folder: string,
  picked: File,
  options: FileOptions = {},
): Promise<StoredFile> {
  if (picked.size > MAX) throw new Failure("file:size");
  const { id = uid(), addedBy = S.user?.name ?? "" } = options;
  const ext = extOf(picked.name);
  const file: StoredFile = {
    id,
    cat: options.cat || "other",
    title: (options.title || titleOf(picked.name) || picked.name).slice(0, TITLE_LENGTH),
    name: picked.name,
    ext,
    mime: picked.type || typeOf(ext),
    size: picked.size,
    ...(host() && { rel: `${folder}/${id}.${ext}` }),
    addedAt: Date.now(),
    addedBy,
    expires: options.expires ?? "",
    remind: options.remind ?? REMIND_DAYS,
    note: options.note ?? "",
    old: false,
  };
  await writeMedia("files", file, await contentOf(picked));
  return file;
}

/** Between picking a file and reading it, somebody may have moved it. */
export async function contentOf(picked: File): Promise<Uint8Array<ArrayBuffer>> {
  const content = await picked.arrayBuffer().catch((error) => {
    throw new Failure("file:moved", "", { cause: error });
  });
  return new Uint8Array(content);
}

/** 1 to 5 letters or digits behind the last point. */
export function extOf(name: string): string {
  return /\.([a-z0-9]{1,5})$/i.exec(name)?.[1]?.toLowerCase() ?? "bin";
}

function titleOf(name: string): string {
  return name.replace(/\.[a-z0-9]{1,5}$/i, "");
}

function typeOf(ext: string): string {
  return TYPES[ext] ?? OTHER_TYPE;
}

// ---- Reading ----

export async function bytes(file: AnyFile): Promise<Uint8Array<ArrayBuffer>> {
  const found = await readMedia("files", file);
  if (!found) throw new Failure("file:gone");
  return found;
}

const addresses = new Map<string, string>();

/** An address for the source of a picture, or for a window of its own. */
export async function url(file: AnyFile): Promise<string> {
  const known = addresses.get(file.id);
  if (known) return known;
  // The type follows the extension: a page of markup named ".pdf" must not run as a page of this program.
  const type = SHOWN.includes(file.ext ?? "") ? typeOf(file.ext ?? "") : OTHER_TYPE;
  const address = URL.createObjectURL(new Blob([await bytes(file)], { type }));
  addresses.set(file.id, address);
  return address;
}

export async function open(file: AnyFile): Promise<void> {
  if (host()) {
    if (!file.rel) throw new Failure("file:gone");
    await openFile(file.rel);
    return;
  }
  const isShown = SHOWN.includes(file.ext ?? "") && window.open(await url(file));
  if (!isShown) await download(file);
}

export async function download(file: AnyFile): Promise<void> {
  const name = `${fileSafe(file.title) || "Dokument"}.${file.ext ?? "bin"}`;
  await save(await bytes(file), name, file.mime);
}

/** The caller takes the record out of its list. */
export async function remove(file: AnyFile): Promise<void> {
  const address = addresses.get(file.id);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(file.id);
  await removeMedia("files", file);
}

// ---- All of them ----

/**
 * Whose document it is: an employee, one of his cases, a vehicle, insurance, site, supplier bill, offer or invoice, a
 * report of bad weather.
 */
export type OwnerKind = "emp" | "case" | "veh" | "ins" | "site" | "bill" | "doc" | "weather";

export interface OwnedFile {
  file: AnyFile;
  kind: OwnerKind;
  owner: object;
}

const FOLDERS: Readonly<Record<OwnerKind, string>> = {
  emp: "Personal/Dokumente",
  case: "Personal/Dokumente",
  veh: "Fuhrpark/Dokumente",
  ins: "Sozialversicherungen/Dokumente",
  site: "Baustellen/Dokumente",
  bill: "Eingangsrechnungen/Dokumente",
  doc: "Dokumente/Anlagen",
  weather: "Personal/Schlechtwetter",
};

/** Where the pictures of positions lie in the firm folder. */
export const PICTURES = "Dokumente/Bilder";

export function all(data: FirmData = firm()): OwnedFile[] {
  return [...documents(data), ...pictures(data)];
}

/** Offer categories keep pictures of offers that may be gone by now. */
function pictures({ docs, offerCats = [] }: FirmData): OwnedFile[] {
  return [...docs, ...offerCats].flatMap((owner) =>
    owner.items.flatMap(({ img }) =>
      [img, img?.cut]
        .filter((file) => file !== undefined)
        .map((file) => ownedBy(owner, "doc", file)),
    ),
  );
}

function documents(data: FirmData): OwnedFile[] {
  const { employees, sites, docs } = data;
  const { vehicles = [], insurances = [], bills = [], badWeather = [] } = data;
  return [
    ...employees.flatMap((employee) => [
      ...filesOf(employee, "emp"),
      ...partsOf(employee).flatMap((owner) => filesOf(owner, "case")),
    ]),
    ...vehicles.flatMap((owner) => allFilesOf(owner, "veh")),
    ...insurances.flatMap((owner) => allFilesOf(owner, "ins")),
    ...sites.flatMap((owner) => allFilesOf(owner, "site")),
    ...bills.flatMap((owner) => allFilesOf(owner, "bill")),
    ...docs.flatMap((owner) => allFilesOf(owner, "doc")),
    ...badWeather.flatMap((owner) => filesOf(owner, "weather")),
  ];
}

function ownedBy(owner: object, kind: OwnerKind, file: AnyFile): OwnedFile {
  return { file, kind, owner };
}

/** Also those of what the record lists: costs, damages, deadlines. Whoever deletes the record deletes them with it. */
function allFilesOf(owner: object, kind: OwnerKind): OwnedFile[] {
  const files = [owner, ...partsOf(owner)].flatMap(docsOf);
  return files.map((file) => ownedBy(owner, kind, file));
}

function filesOf(owner: object, kind: OwnerKind): OwnedFile[] {
  return docsOf(owner).map((file) => ownedBy(owner, kind, file));
}

function partsOf(owner: object): object[] {
  return Object.values(owner).filter(Array.isArray).flat().filter(isRecord);
}

function docsOf(record: { docs?: unknown }): AnyFile[] {
  return Array.isArray(record.docs) ? record.docs : [];
}

addMedia("files", (data) => [
  ...documents(data).map(({ file, kind }) => placed(file, FOLDERS[kind])),
  ...pictures(data).map(({ file }) => placed(file, PICTURES)),
]);

function placed(record: AnyFile, folder: string) {
  return { record, path: `${folder}/${record.id}.${record.ext ?? "bin"}` };
}

export function exportAll(): Promise<Record<string, Blob64> | undefined> {
  return exportMedia("files");
}

export function importAll(blobs: unknown): Promise<void> {
  return importMedia("files", blobs);
}

// ---- What the screens show ----

export interface Expiry {
  left: number;
  state: "expired" | "soon" | "ok";
}

export function expiry(
  { expires, remind }: Partial<Pick<StoredFile, "expires" | "remind">>,
  today: ISODate = todayISO(),
): Expiry | null {
  if (!expires) return null;
  const left = daysBetween(today, expires);
  const isSoon = left <= (remind || REMIND_DAYS);
  return { left, state: left < 0 ? "expired" : isSoon ? "soon" : "ok" };
}

export function size(count: number): string {
  const megabytes = count / 2 ** 20;
  if (megabytes > 1) return `${fmtNum(megabytes, 1)} MB`;
  return `${Math.max(1, Math.round(count / 1024))} KB`;
}
