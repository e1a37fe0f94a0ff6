// How each list was left: it opens again the same way, until the page is loaded anew.

import type { Filter, SortKey } from "../../../core/documents/actions/list.ts";
import type { DocType } from "../../../core/documents/doc.ts";
import { keep } from "../../base/kept.ts";

export interface ListState extends Filter {
  sort: SortKey;
  /** 1 ascending, -1 descending. */
  dir: 1 | -1;
}

const initial = (): ListState =>
  keep({ f: "alle", y: "alle", q: "", cat: "", sort: "date", dir: -1 });

export const kept: Readonly<Record<DocType, ListState>> = {
  angebot: initial(),
  rechnung: initial(),
};
