// Stored files of records. The database holds these references; the bytes lie in the firm folder or the store.

import type { ISODate } from "../base/util.ts";

export interface StoredFile {
  id: string;
  cat: string;
  title: string;
  name: string;
  ext: string;
  type: string;
  size: number;
  by: string;
  at: number;
  /** Path in the firm folder, with German folder names; absent in the browser. */
  path?: string;
  expires?: ISODate;
  remind?: number;
  /** An earlier version that a newer file replaced. */
  old?: boolean;
  [field: string]: unknown;
}
