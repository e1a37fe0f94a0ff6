// Pictures of positions, and attachments as pages behind a document.

import { setPictures } from "../out/index.ts";
import { join } from "../views/editor/index.tsx";
import { annexPages, appended } from "./annex.ts";
import { AnnexCard } from "./card.tsx";
import { ImgChip } from "./chip.tsx";
import { editPicture } from "./dialog.tsx";
import { pdfMap, svgMap } from "./stored.ts";
import "./docimg.css";

export { canAppend, IMG_CM, keyOf, variant } from "../../core/documents/pictures/index.ts";
export { addAnnex, annexPages, appended } from "./annex.ts";
export { IMG_SZ } from "./sizes.ts";
export { cutPreview, fromFile, load, makeCut, pdfMap, remember, svgMap } from "./stored.ts";

// Both calls run as soon as this module is imported. The output and the editor are handed these
// functions here, so without that import they would not get them from this module.
setPictures({ pdfMap, svgMap, annexPages, appended });
join({ Picture: ImgChip, editPicture, Attachments: AnnexCard });
