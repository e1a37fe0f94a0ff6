// Pictures of positions, and attachments as pages behind a document.

import { setPictures } from "../output/index.ts";
import { annexPages, appended } from "./annex.ts";
import { pdfMap, svgMap } from "./stored.ts";
import "./docimg.css";

export { canAppend, IMG_CM, keyOf, variant } from "../../../core/documents/pictures/index.ts";
export { addAnnex, annexPages, appended } from "./annex.ts";
export { IMG_SZ } from "./sizes.ts";
export { cutPreview, fromFile, load, makeCut, pdfMap, remember, svgMap } from "./stored.ts";

// Runs when this module is first imported. The output gets the functions handed over this way
// because importing them from here would close a circle of imports.
setPictures({ pdfMap, svgMap, annexPages, appended });
