// The protocol on paper, with its photos and pieces of plans.

import { byId } from "../../../core/base/records.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { type AnnexPicture, pv } from "../../../core/documents/layout/protocol.ts";
import type { Page, PdfImage, SvgImages } from "../../../core/documents/page.ts";
import { label, type Protocol } from "../../../core/sites/protocol.ts";
import { folderOf, type Site } from "../../../core/sites/site.ts";
import { ctx, pdfBytes, prepareLogo, printPages, storePdf } from "../../sales/delivery/index.ts";
import { snapshot } from "../drawings/store.ts";
import { type Cutout, crop, cutout } from "../photos/store.ts";

/**
 * Builds the pages and pictures of a protocol and saves them as a PDF or prints them. build
 * collects photos and plan extracts, has pv lay out the pages and then crops the photos that pv
 * asks for. All pictures end up in one map by key; savePdf uses them whole, print just their src.
 */
const PHOTO = 1400;
const PLAN = 2200;

/**
 * The keys of images and srcs are the same, as both are made from one map.
 */
export interface Built {
  pages: Page[];
  images: Record<string, PdfImage>;
  srcs: SvgImages;
}

export async function build(site: Site, protocol: Protocol): Promise<Built> {
  await prepareLogo();
  // A photo that the site no longer has is skipped. The others go to pv as shallow copies.
  const photos = protocol.photos.flatMap(({ id, cap }) => {
    const photo = byId(site.photos, id);
    return photo ? { p: { ...photo }, cap } : [];
  });
  const pictures = new Map<string, Cutout>();
  // Has to be done before pv, which is given the extracts with their sizes.
  const annex = await extracts(site, protocol, pictures);
  const own = ctx({ customerId: site.customerId, lang: protocol.lang || "de" });
  const { pages, req } = pv(protocol, { ...own, site, photos, annex });
  // Photos come after the layout, because pv sets the space for each: 80 by 60 asks for a ratio of
  // about 1.33. The crop is made from the site's own record, found again by id.
  for (const { key, photo, w, h } of req) {
    const stored = byId(site.photos, photo.id);
    if (!stored) continue;
    pictures.set(key, await crop(stored, w / h, PHOTO));
  }
  return {
    pages,
    images: Object.fromEntries(pictures),
    srcs: Object.fromEntries(Array.from(pictures, ([key, { src }]) => [key, src])),
  };
}

/** A plan that can't be drawn is left out; the next one takes its place. */
async function extracts(
  { plans }: Site,
  { annex }: Protocol,
  pictures: Map<string, Cutout>,
): Promise<AnnexPicture[]> {
  const found: AnnexPicture[] = [];
  for (const { planId, page, title, note } of annex) {
    const plan = byId(plans, planId);
    if (!plan) continue;
    try {
      // A missing page or 0 means page 1, in the key as well as in the drawing, so both ways of
      // saying it share one key.
      const picture = await cutout(`${planId} ${page || 1}`, () => snapshot(plan, page || 1, PLAN));
      // Counted by what was found, not by the row: if the second of three plans fails, the keys
      // are ax0 and ax1. The failure comes before anything is put into the map, so it leaves no
      // picture behind.
      const key = `ax${found.length}`;
      pictures.set(key, picture);
      found.push({ key, w: picture.w, h: picture.h, title: title || plan.title, note });
    } catch (error) {
      console.error(error);
    }
  }
  return found;
}

// ---- Out of the program ----

function fileOf({ name, number }: Site, { no, date }: Protocol): string {
  // A site without a name is told apart by its number.
  return fileSafe(`Baustellenprotokoll_${no}_${date}_${name || number}`);
}

export async function savePdf(site: Site, protocol: Protocol): Promise<void> {
  const { pages, images } = await build(site, protocol);
  const title = `${label(protocol)} – ${site.name}`;
  const bytes = await pdfBytes(pages, title, null, { lang: protocol.lang || "de", images });
  await storePdf(`${folderOf(site)}/Protokolle/${fileOf(site, protocol)}.pdf`, bytes);
}

export async function print(site: Site, protocol: Protocol): Promise<void> {
  const { pages, srcs } = await build(site, protocol);
  await printPages(pages, fileOf(site, protocol), null, srcs);
}
