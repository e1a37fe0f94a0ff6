// Photos of a site: made small and upright on their way in, stored beside the database.

import { type ISODate, toISO } from "../../../core/base/dates.ts";
import { createQueue } from "../../../core/base/queue.ts";
import { byId, uid } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import type { Photo } from "../../../core/sites/photo.ts";
import { folderOf, type Site } from "../../../core/sites/site.ts";
import { host } from "../../base/host.ts";
import { addMedia, readMedia, removeMedia, writeMedia } from "../../data/media.ts";
import { untilStored } from "../../files/dossier/filing.tsx";
import { type Jpeg, painting } from "../../sales/pictures/paint.ts";
import { change, siteOf } from "../records.ts";

const TYPE = "image/jpeg";
const QUALITY = 0.82;
const CROP_QUALITY = 0.86;
const PICTURE = /\.(jpe?g|png|webp|hei[cf])$/i;

const pathOf = (site: Site, id: string) => `${folderOf(site)}/Fotos/${id}.jpg`;

// ---- Coming in ----

export interface Added {
  added: Photo[];
  /** Names of files that are no pictures, or none that can be read here. */
  failed: string[];
  /** Why the first of them could not be stored, though it is a picture. */
  fault?: unknown;
}

const inTurn = createQueue();

/** One after the other: a large photo takes much memory while it is made small. */
export function add(siteId: string, files: readonly File[], phase: Photo["phase"]): Promise<Added> {
  return untilStored(inTurn(() => addAll(siteId, files, phase)));
}

async function addAll(
  siteId: string,
  files: readonly File[],
  phase: Photo["phase"],
): Promise<Added> {
  const done: Added = { added: [], failed: [] };
  for (const file of files) {
    if (!siteOf(siteId)) throw new Failure("record:gone");
    const picture = await prepare(file).catch(console.error);
    try {
      if (picture) done.added.push(await store(siteId, dayOf(file), phase, picture));
      else done.failed.push(file.name);
    } catch (error) {
      done.failed.push(file.name);
      done.fault ??= error;
    }
  }
  return done;
}

async function prepare(file: File): Promise<Jpeg> {
  if (!file.type.startsWith("image/") && !PICTURE.test(file.name)) {
    throw new Failure("picture:kind");
  }
  return painting(({ call }) => call("prepare", file, QUALITY));
}

const dayOf = ({ lastModified }: File) => toISO(new Date(lastModified || Date.now()));

export async function store(
  siteId: string,
  date: ISODate,
  phase: Photo["phase"],
  picture: Jpeg,
): Promise<Photo> {
  const photo = await write(siteId, { id: uid(), phase, title: "", date }, picture);
  try {
    change(siteId, (site) => addTo(site, photo));
  } catch (error) {
    // The site went while the photo was written.
    await removeMedia("photos", photo);
    throw error;
  }
  return photo;
}

type About = Omit<Photo, "w" | "h" | "rel">;

async function write(siteId: string, about: About, { data, w, h }: Jpeg): Promise<Photo> {
  const site = siteOf(siteId);
  if (!site) throw new Failure("record:gone");
  const rel = host() && { rel: pathOf(site, about.id) };
  const photo: Photo = { ...about, w, h, ...rel };
  await writeMedia("photos", photo, data);
  return photo;
}

function addTo(site: Site, photo: Photo): void {
  site.photos = [...(site.photos ?? []), photo];
}

/**
 * From a phone: whether it may is the sender's right, not that of who sits here. Whoever calls this saves. Nothing when
 * the picture can't be read.
 */
export async function receive(
  siteId: string,
  file: File,
  about: About,
): Promise<Photo | undefined> {
  const picture = await inTurn(() => prepare(file)).catch(console.error);
  if (!picture) return undefined;
  const photo = await write(siteId, about, picture);
  const site = siteOf(siteId);
  if (!site) {
    await removeMedia("photos", photo);
    throw new Failure("record:gone");
  }
  // Another computer may have taken the same message.
  if (!byId(site.photos, photo.id)) addTo(site, photo);
  return photo;
}

// ---- Reading ----

export async function bytes(photo: Photo): Promise<Uint8Array<ArrayBuffer>> {
  const found = await readMedia("photos", photo);
  if (!found) throw new Failure("photo:gone");
  return found;
}

const addresses = new Map<string, Promise<string>>();

/** Made once for each photo. */
export function url(photo: Photo): Promise<string> {
  const known = addresses.get(photo.id);
  if (known) return known;
  const address = bytes(photo).then((data) =>
    URL.createObjectURL(new Blob([data], { type: TYPE })),
  );
  addresses.set(photo.id, address);
  // Another computer may still bring it.
  address.catch(() => addresses.delete(photo.id));
  return address;
}

export interface Cutout {
  w: number;
  h: number;
  /** Its address: a page that held the picture itself would take half a second to draw, at every pause in typing. */
  src: string;
  data: Uint8Array<ArrayBuffer>;
}

const cutouts = new Map<string, Promise<Cutout>>();

/** Preview, print and PDF of a document share its pictures. */
export function cutout(key: string, make: () => Promise<Omit<Cutout, "src">>): Promise<Cutout> {
  const known = cutouts.get(key);
  if (known) return known;
  const made = make().then((jpeg) => ({
    ...jpeg,
    src: URL.createObjectURL(new Blob([jpeg.data], { type: TYPE })),
  }));
  cutouts.set(key, made);
  made.catch(() => cutouts.delete(key));
  return made;
}

/** The middle of a photo for the box of a document; `aspect` is width ÷ height. */
export function crop(photo: Photo, aspect: number, widest: number): Promise<Cutout> {
  return cutout([photo.id, aspect.toFixed(3), widest].join(" "), async () => {
    const picture = new Blob([await bytes(photo)], { type: TYPE });
    return painting(({ call }) => call("crop", picture, aspect, widest, CROP_QUALITY));
  });
}

// ---- Going ----

export async function remove(siteId: string, photoId: string): Promise<void> {
  const photo = byId(siteOf(siteId)?.photos, photoId);
  if (!photo) return;
  change(siteId, (site) => {
    site.photos = site.photos.filter(({ id }) => id !== photoId);
    if (site.coverPhoto === photoId) site.coverPhoto = "";
  });
  const address = await addresses.get(photoId)?.catch(() => undefined);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(photoId);
  await removeMedia("photos", photo);
}

addMedia("photos", ({ sites }) =>
  sites.flatMap((site) =>
    (site.photos ?? []).map((record) => ({ record, path: pathOf(site, record.id) })),
  ),
);
