// Documents are laid out for Arial. On computers without it, previews and prints take the font of the PDF, whose
// letters are as wide.

import { fontFiles } from "../../base/fontFiles.ts";

const FACES = [
  [fontFiles.R, {}],
  [fontFiles.B, { weight: "700" }],
  [fontFiles.I, { style: "italic" }],
] as const;

let faces: FontFace[] | undefined;

/** Offers the font to the page, which reads it only when it has to. */
export function offerFonts(): readonly FontFace[] {
  if (!faces) {
    faces = FACES.map(([file, look]) => {
      return new FontFace("Liberation Sans", `url(data:font/ttf;base64,${file})`, look);
    });
    for (const face of faces) document.fonts.add(face);
  }
  return faces;
}
