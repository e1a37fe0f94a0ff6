// Drawn for a banner that is three times as wide as high: the motif stands on the right and fades out to the left, where
// the text is. How much is seen above and below depends on the window.

import type { Photo } from "../../../../core/overview/banner.ts";
import bau from "./bau.svg?inline";
import dach from "./dach.svg?inline";
import elektro from "./elektro.svg?inline";
import garten from "./garten.svg?inline";
import maler from "./maler.svg?inline";
import pflaster from "./pflaster.svg?inline";
import reinigung from "./reinigung.svg?inline";
import sanitaer from "./sanitaer.svg?inline";
import schreiner from "./schreiner.svg?inline";

const SCENES: Readonly<Record<Photo, string>> = {
  bau,
  dach,
  elektro,
  sanitaer,
  maler,
  schreiner,
  pflaster,
  garten,
  reinigung,
};

export function photoUrl(photo: Photo): string {
  return SCENES[photo];
}
