// Drawings of a site with what was measured on them. Lengths are in points of a PDF page or pixels of a picture.

import type { ISODate } from "../base/dates.ts";

export interface Scale {
  /** Metres in one unit of the drawing. */
  m: number;
  /** The N of 1:N, when it was chosen or read. */
  n?: number;
  /** Read from the drawing's own text. */
  auto?: boolean;
  /** Found with a known distance. */
  cal?: boolean;
}

export interface Mark {
  id: string;
  page: number;
  type: "len" | "area";
  pts: [x: number, y: number][];
  label: string;
}

export interface Drawing {
  id: string;
  title: string;
  kind: "pdf" | "img";
  ext: string;
  size: number;
  pages: number;
  date: ISODate;
  /** By page number. */
  scale: Record<string, Scale>;
  marks: Mark[];
  /** Of pictures. */
  w?: number;
  h?: number;
  /** Path in the firm folder; absent in the browser. */
  rel?: string;

  // The register
  no?: string;
  rev?: string;
  /** Absent means valid. */
  status?: "gueltig" | "archiviert";
  note?: string;
  /** The drawing that this one replaced. */
  prev?: string;
  archivedAt?: number;
}

/** Tells the people on the sites about a new drawing. */
export interface DrawingNotice {
  id: string;
  at: number;
  kind: "plan";
  siteId: string;
  planId: string;
  count: number;
  title: string;
  no: string;
  rev: string;
  note: string;
  isNew: boolean;
  by: string;
  byId: string;
  /** User → when he marked it as seen. */
  seen: Record<string, number>;
}
