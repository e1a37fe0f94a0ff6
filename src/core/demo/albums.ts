// Which pictures and drawings the demo firm's sites have.

import { addDays, daysBetween, type ISODate } from "../base/dates.ts";
import type { Photo } from "../sites/photo.ts";
import { type Book, say } from "./book.ts";
import { JOBS } from "./jobs.ts";
import { photo, plan, ROOMS } from "./pictures.ts";
import type { Sites } from "./sites.ts";

export interface SitePhoto {
  siteId: string;
  phase: Photo["phase"];
  date: ISODate;
  svg: string;
}

/**
 * Gives a picture from before and one from during the work for each site whose job has a scene,
 * and a third one for finished sites. The index n counts all sites, those without a scene
 * included, so the order of the map has a say in the pictures.
 */
export function photosOf(sites: Sites): SitePhoto[] {
  return [...sites].flatMap(([key, { id, start, end, status }], n) => {
    const { scene } = JOBS[key].site ?? {};
    if (!scene) return [];
    // Half way between start and end, rounded: 9 days apart gives day 5. A site without an end is
    // taken as 2 days long, so its picture dates from the day after the start.
    const middle = addDays(start, Math.round((end ? daysBetween(start, end) : 2) / 2));
    const taken: [Photo["phase"], ISODate][] = [
      ["vorher", start],
      ["waehrend", middle],
    ];
    if (status === "fertig") taken.push(["nachher", end]);
    return taken.map(([phase, date]) => ({ siteId: id, phase, date, svg: photo(scene, phase, n) }));
  });
}

export interface SitePlan {
  siteId: string;
  title: string;
  no: string;
  rev: string;
  svg: string;
  /** What was measured on it. */
  rooms: readonly { label: string; pts: [x: number, y: number][] }[];
}

/**
 * ROOMS holds each room as x, y, width and height; the first two become measured outlines of four
 * corners. Names and rooms are matched by position, so both lists must keep the same order.
 */
export function plansOf(book: Book, sites: Sites): SitePlan[] {
  const rooms = [
    say(book, "Besprechung"),
    say(book, "Großraumbüro"),
    say(book, "Teeküche"),
    say(book, "Archiv"),
    say(book, "Flur"),
    say(book, "Schulungsraum"),
  ];
  const title = say(book, "Grundriss 3. OG");
  const site = sites.get("buero");
  if (!site) return [];
  return [
    {
      siteId: site.id,
      title,
      no: "A-301",
      rev: "B",
      svg: plan({ title, firm: book.data.customers[0]?.company ?? "", rooms }),
      rooms: ROOMS.slice(0, 2).map(([x, y, w, h], i) => ({
        label: rooms[i] ?? "",
        pts: [
          [x, y],
          [x + w, y],
          [x + w, y + h],
          [x, y + h],
        ],
      })),
    },
  ];
}
