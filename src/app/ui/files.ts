// Files that go out of the page or come into it.

import { useState } from "preact/hooks";
import { Failure } from "../../core/failures.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { attempt, oldComplaints, toast } from "./toast.tsx";

const KEEP_ADDRESS = 30_000;

/**
 * Saves data under a name: through a save dialog on the desktop, as a download in the browser. Answers
 * where it went, or "" when the user cancelled.
 */
export async function download(
  data: Blob | string | Uint8Array<ArrayBuffer>,
  name: string,
  type = "application/octet-stream",
): Promise<string> {
  const bridge = host();
  if (bridge) {
    const content = data instanceof Blob ? new Uint8Array(await data.arrayBuffer()) : data;
    const path = await bridge.saveAs(name, content);
    if (path) toast(t("Gespeichert: {p}", { p: path }));
    return path;
  }
  const address = URL.createObjectURL(data instanceof Blob ? data : new Blob([data], { type }));
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), KEEP_ADDRESS);
  return name;
}

/** The camera of a phone that offers it beside its files: the one that looks at its user, or the other. */
type Camera = "user" | "environment";

/** A browser keeps the question of a second press until the first one is answered, and asks again. */
const DOUBLE_CLICK = 1000;
let askedAt = -DOUBLE_CLICK;

/** The chosen files; none when the user cancels. */
export function pickFiles(accept = "", multiple = true, camera?: Camera): Promise<File[]> {
  if (performance.now() - askedAt < DOUBLE_CLICK) return Promise.resolve([]);
  askedAt = performance.now();
  // What was wrong with the last file is no longer true of the next.
  const forget = oldComplaints();
  return new Promise((resolve) => {
    const answer = (files: File[]) => {
      askedAt = -DOUBLE_CLICK;
      if (files.length > 0) forget();
      resolve(files);
    };
    const input = document.createElement("input");
    input.type = "file";
    input.accept = accept;
    input.multiple = multiple;
    if (camera) input.setAttribute("capture", camera);
    input.onchange = () => answer([...(input.files ?? [])]);
    input.oncancel = () => answer([]);
    input.click();
  });
}

/** For an element that files can be dropped on; `isOver` while some are held above it. */
export function useDrop(isAllowed: boolean, take: (files: File[]) => unknown) {
  const [isOver, setOver] = useState(false);
  const hasFiles = (event: DragEvent) =>
    isAllowed && Boolean(event.dataTransfer?.types.includes("Files"));
  const target = {
    onDragOver(event: DragEvent) {
      if (!hasFiles(event)) return;
      event.preventDefault();
      setOver(true);
    },
    onDragLeave({ currentTarget, relatedTarget }: DragEvent) {
      const isInside = (currentTarget as Node).contains(relatedTarget as Node | null);
      if (!isInside) setOver(false);
    },
    onDrop(event: DragEvent) {
      if (!hasFiles(event)) return;
      event.preventDefault();
      setOver(false);
      const { files, folders } = dropped(event.dataTransfer?.items);
      oldComplaints()();
      void attempt(async () => {
        if (folders.length > 0) files.push(...(await Promise.all(folders)).flat());
        return take(files);
      });
    },
  };
  return { isOver, target };
}

/** Folders are opened while they are being dropped; afterwards nobody may. */
function dropped(items: Iterable<DataTransferItem> = []) {
  const files: File[] = [];
  const folders: Promise<File[]>[] = [];
  for (const item of items) {
    const entry = item.webkitGetAsEntry();
    if (entry?.isDirectory) folders.push(filesOfFolder(item, entry.name));
    else files.push(...[item.getAsFile()].filter((file) => file !== null));
  }
  return { files, folders };
}

/** Not every browser has it. The older way gives no files to a page that is a file itself. */
interface Droppable extends DataTransferItem {
  getAsFileSystemHandle?(): Promise<FileSystemDirectoryHandle>;
}

async function filesOfFolder(item: Droppable, name: string): Promise<File[]> {
  try {
    const folder = await item.getAsFileSystemHandle?.();
    if (folder) return await filesIn(folder);
  } catch (error) {
    console.error(error);
  }
  toast(
    t(
      "„{f}“ ist ein Ordner, der sich hier nicht öffnen lässt. Bitte die Dateien darin auswählen.",
      {
        f: name,
      },
    ),
    { kind: "err" },
  );
  return [];
}

/** What the system keeps in folders for itself. */
const HIDDEN = /^(?:\.|~\$|thumbs\.db$|desktop\.ini$)/i;

async function filesIn(folder: FileSystemDirectoryHandle): Promise<File[]> {
  const found: [name: string, files: File[]][] = [];
  for await (const [name, entry] of folder.entries()) {
    if (HIDDEN.test(name)) continue;
    const isFolder = entry.kind === "directory";
    found.push([name, isFolder ? await filesIn(entry) : [await entry.getFile()]]);
  }
  const inOrder = new Intl.Collator(undefined, { numeric: true }).compare;
  return found.sort(([a], [b]) => inOrder(a, b)).flatMap(([, files]) => files);
}

export async function pickFile(accept = "", camera?: Camera): Promise<File | null> {
  const [file = null] = await pickFiles(accept, false, camera);
  return file;
}

/** What `read` makes of a picture that the user picks; null without one, and when it can't be read. */
export async function pickPicture(
  accept: string,
  read: (file: File) => Promise<string>,
  camera?: Camera,
): Promise<string | null> {
  const file = await pickFile(accept, camera);
  try {
    return file && (await read(file));
  } catch (error) {
    console.error(error);
    toast(t("Das Bild konnte nicht gelesen werden."), { kind: "err" });
    return null;
  }
}

export function readText(file: Blob): Promise<string> {
  return file.text();
}

export function readDataURL(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** Waits for the load event: decoding an image can stall while the window is in the background. */
export function loadImg(source: string, timeout = 4000): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    const fail = () => reject(new Failure("picture:loading"));
    image.onload = () => resolve(image);
    image.onerror = fail;
    image.src = source;
    if (image.complete && image.naturalWidth > 0) resolve(image);
    setTimeout(() => (image.naturalWidth > 0 ? resolve(image) : fail()), timeout);
  });
}
