// From a record to the pages that the PDF writer and the preview draw.

export { mix } from "./geometry.ts";
export { imgOf } from "./items.ts";
export { recipientLines, salutation, serviceDate, vars } from "./letter.ts";
export { type Ctx, Doc } from "./page.ts";
export { invoice, quote, reminder } from "./sales.ts";
export { wrap } from "./words.ts";
