import { TYPE_LABEL } from "../../../core/data/index.ts";
import type { ItemType } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import "./catalog.css";

/** Work, machines, material and the rest, each in its colour. */
export function TypeTag({ type }: { type: ItemType }) {
  const known = Object.hasOwn(TYPE_LABEL, type) ? type : "sonstiges";
  return <span class={`tag type ${known}`}>{t(TYPE_LABEL[known])}</span>;
}
