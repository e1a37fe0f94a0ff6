// The picture on the start page: one of nine that fits the firm's trade, a photo of its own, or none.

import { isPhoto, type Photo, photoFor } from "../../../core/overview/banner.ts";
import { firm } from "../../base/state.ts";
import { photoUrl } from "./scenes/index.ts";

export { PHOTOS } from "../../../core/overview/banner.ts";
export { photoUrl } from "./scenes/index.ts";

/** The picture that fits the firm by itself. */
export function auto(): Photo {
  return photoFor(firm());
}

export interface Picture {
  src: string;
  isOwn: boolean;
}

/** Nothing when the firm wants no picture. */
export function current(): Picture | undefined {
  const { banner = "auto", bannerImg } = firm().settings.design;
  if (banner === "none") return undefined;
  if (banner === "own") return bannerImg ? { src: bannerImg, isOwn: true } : undefined;
  return { src: photoUrl(isPhoto(banner) ? banner : auto()), isOwn: false };
}
