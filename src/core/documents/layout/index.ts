// From a record to the pages that the PDF writer and the preview draw.

export { mix } from "./geometry.ts";
export { type Ctx, Doc } from "./page.ts";
export { wrap } from "./words.ts";
