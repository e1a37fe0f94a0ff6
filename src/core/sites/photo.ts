// Photos of a site: before, during and after the work.

import type { ISODate } from "../base/dates.ts";
import type { Site } from "./site.ts";

export interface Photo {
  id: string;
  phase: "vorher" | "waehrend" | "nachher";
  title: string;
  date: ISODate;
  w: number;
  h: number;
  /** Path in the firm folder; absent in the browser. */
  rel?: string;
  /** Who sent it from his phone, and with which message. */
  by?: string;
  mid?: string;
}

export const PHASES = {
  vorher: "Vorher",
  waehrend: "Während der Arbeit",
  nachher: "Nachher",
} as const satisfies Record<Photo["phase"], string>;

type Album = Pick<Site, "photos" | "coverPhoto">;

/** The chosen one, or else the newest picture of the finished work. */
export function cover({ photos = [], coverPhoto }: Album): Photo | undefined {
  return (
    photos.find(({ id }) => id === coverPhoto) ??
    photos.findLast(({ phase }) => phase === "nachher") ??
    photos[0]
  );
}

const CATALOG_ORDER: readonly Photo["phase"][] = ["nachher", "waehrend", "vorher"];

/** As a catalog shows them: the cover first, then from the result back to the beginning. */
export function ordered(album: Album): Photo[] {
  const first = cover(album);
  const others = CATALOG_ORDER.flatMap((phase) =>
    album.photos.filter((photo) => photo.phase === phase && photo !== first),
  );
  return first ? [first, ...others] : [];
}

export interface Crop {
  /** What is taken of the picture. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** The size that it gets. */
  w: number;
  h: number;
}

/** The largest part from the middle with this shape (width ÷ height). Nothing is enlarged. */
export function centred(w: number, h: number, aspect: number, widest: number): Crop {
  const width = Math.min(w, h * aspect);
  const height = width / aspect;
  const outer = Math.max(1, Math.round(Math.min(widest, width)));
  return {
    x: (w - width) / 2,
    y: (h - height) / 2,
    width,
    height,
    w: outer,
    h: Math.max(1, Math.round(outer / aspect)),
  };
}
