// Stored files of records. The database holds these references; the bytes lie in the firm folder or the store.

import type { ISODate } from "../base/dates.ts";

export interface StoredFile {
  id: string;
  cat: string;
  title: string;
  name: string;
  ext: string;
  mime: string;
  size: number;
  /** Path in the firm folder, with German folder names; absent in the browser. */
  rel?: string;
  addedAt: number;
  addedBy: string;
  expires: ISODate | "";
  /** Days before `expires` that count as soon. */
  remind: number;
  note: string;
  /** An earlier version that a newer file replaced. */
  old: boolean;
  year?: number;
  month?: number;
}
