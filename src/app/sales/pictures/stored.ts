// The stored pictures of positions. Each is read once, and at hand from then on.

import type { ItemImage, StoredImage } from "../../../core/documents/doc.ts";
import type { Page, PdfImage, PdfImages, SvgImages } from "../../../core/documents/page.ts";
import { idOf, picturesOf, STRENGTH, withCut } from "../../../core/documents/pictures/index.ts";
import { Failure } from "../../../core/failures.ts";
import { onChange } from "../../base/changes.ts";
import { S } from "../../base/state.ts";
import { arrived } from "../../data/folder.ts";
import * as files from "../../files/index.ts";
import { readDataURL } from "../../ui/index.tsx";
import { type Jpeg, painting } from "./paint.ts";

const TYPE = "image/jpeg";
const KEPT_QUALITY = 0.86;
const PREVIEW_QUALITY = 0.8;

// ---- Making ----

const ENDINGS = /\.(jpe?g|png|webp|gif|bmp|hei[cf])$/i;

export async function fromFile(file: File): Promise<ItemImage> {
  if (!file.type.startsWith("image/") && !ENDINGS.test(file.name)) {
    throw new Failure("picture:kind");
  }
  const jpeg = await painting(({ call }) => call("prepare", file, KEPT_QUALITY)).catch((error) => {
    throw new Failure("picture:format", file.name, { cause: error });
  });
  const name = file.name.replace(/\.\w+$/, "") || "bild";
  return { ...(await store(jpeg, `${name}.jpg`)), sz: "M", mode: "orig" };
}

async function store({ data, w, h }: Jpeg, name: string): Promise<StoredImage> {
  const file = new File([data], name, { type: TYPE });
  const { id, rel, ext, mime, size } = await files.add(files.PICTURES, file, { cat: "image" });
  const image: StoredImage = { id, ...(rel && { rel }), ext, mime, size, w, h };
  known.set(id, image);
  keep(image, file);
  return image;
}

export interface CutPreview {
  src: string;
  ok: boolean;
  w: number;
  h: number;
}

/** The picture with its background removed, or as it is when it has no plain one. */
export async function cutPreview(
  img: StoredImage,
  strength: number = STRENGTH.usual,
): Promise<CutPreview> {
  const { data, w, h, isCut } = await cut(img, strength, PREVIEW_QUALITY);
  return { src: await readDataURL(new Blob([data], { type: TYPE })), ok: isCut, w, h };
}

/** Stores the copy without its background; nothing when there is no plain one. */
export async function makeCut(
  img: StoredImage,
  strength: number = STRENGTH.usual,
): Promise<ItemImage["cut"] | null> {
  const { isCut, ...jpeg } = await cut(img, strength, KEPT_QUALITY);
  return isCut ? { ...(await store(jpeg, "freigestellt.jpg")), tol: strength } : null;
}

async function cut(img: StoredImage, strength: number, quality: number) {
  const { file } = await load(img);
  return painting(({ call }) => call("cut", file, strength, quality));
}

// ---- Reading ----

export interface Loaded {
  /** An address for the source of an image: pages that hold pictures as text would be slow to draw. */
  src: string;
  file: Blob;
  w: number;
  h: number;
}

/** Far more than one document shows; the archive of a year goes through all of the firm's. */
const MOST = 500;

const loaded = new Map<string, Loaded>();
const loading = new Map<string, Promise<Loaded>>();

function keep({ id, w, h }: StoredImage, file: Blob): Loaded {
  const picture = { src: URL.createObjectURL(file), file, w, h };
  loaded.set(id, picture);
  for (const [oldest, { src }] of loaded) {
    if (loaded.size <= MOST) break;
    URL.revokeObjectURL(src);
    loaded.delete(oldest);
  }
  return picture;
}

export async function load(image: StoredImage): Promise<Loaded> {
  const { id } = image;
  const known = loaded.get(id) ?? loading.get(id);
  if (known) return known;
  const reading = files
    .bytes(image)
    .then((data) => keep(image, new Blob([data], { type: TYPE })))
    .finally(() => loading.delete(id));
  loading.set(id, reading);
  return reading;
}

// ---- Finding what a page shows ----

const known = new Map<string, StoredImage>();
/** Pictures that could not be read, until the firm's data change. */
const missing = new Set<string>();
let isGathered = false;

onChange(() => {
  isGathered = false;
  missing.clear();
});

arrived.on(() => missing.clear());

/** Pictures of a document that isn't stored yet are found too. */
export function remember(img: ItemImage): void {
  for (const image of withCut(img)) known.set(image.id, image);
}

function find(id: string): StoredImage | undefined {
  if (!known.has(id) && !isGathered) {
    for (const image of picturesOf(S.data?.docs ?? [])) known.set(image.id, image);
    isGathered = true;
  }
  return known.get(id);
}

/** Name on the page → id of the stored picture. */
function shownOn(pages: readonly Page[]): Map<string, string> {
  const ids = new Map<string, string>();
  for (const item of pages.flatMap(({ items }) => items)) {
    const id = item.t === "img" && idOf(item.id);
    if (id) ids.set(item.id, id);
  }
  return ids;
}

/** The pictures at hand. The others are loaded, and `onLoaded` is called when any of them has come. */
export function svgMap(pages: readonly Page[], onLoaded?: () => void): SvgImages {
  const images: Record<string, string> = {};
  const absent: StoredImage[] = [];
  for (const [key, id] of shownOn(pages)) {
    const picture = loaded.get(id);
    const image = picture || missing.has(id) ? undefined : find(id);
    if (picture) images[key] = picture.src;
    else if (image) absent.push(image);
  }
  if (onLoaded && absent.length > 0) {
    void Promise.all(absent.map(tryLoad)).then((pictures) => {
      if (pictures.some((picture) => picture)) onLoaded();
    });
  }
  return images;
}

/** Waits for every picture; one that can't be read is left out. */
export async function pdfMap(pages: readonly Page[]): Promise<PdfImages> {
  const images: Record<string, PdfImage> = {};
  for (const [key, id] of shownOn(pages)) {
    const image = find(id);
    const picture = image && (await tryLoad(image));
    if (!picture) continue;
    const { file, w, h } = picture;
    images[key] = { data: new Uint8Array(await file.arrayBuffer()), w, h };
  }
  return images;
}

async function tryLoad(image: StoredImage): Promise<Loaded | null> {
  try {
    return await load(image);
  } catch (error) {
    missing.add(image.id);
    console.warn(error);
    return null;
  }
}
