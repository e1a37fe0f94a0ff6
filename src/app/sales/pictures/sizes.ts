import type { ImageSize } from "../../../core/documents/pictures/index.ts";
import { type TextKey, t } from "../../base/i18n.ts";

export const IMG_SZ = {
  S: "Klein",
  M: "Mittel",
  L: "Groß",
} as const satisfies Record<ImageSize, TextKey>;

/** Records of other versions may hold sizes that this one doesn't know; they are printed as medium. */
export function sizeLabel(size: ImageSize = "M"): string {
  return t(Object.hasOwn(IMG_SZ, size) ? IMG_SZ[size] : IMG_SZ.M);
}
