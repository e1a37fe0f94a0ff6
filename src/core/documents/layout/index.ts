// From a record to the pages that the PDF writer and the preview draw.

export { type CatalogOptions, catalog, type Reference } from "./catalog.ts";
export { mix } from "./geometry.ts";
export { imgOf } from "./items.ts";
export { recipientLines, salutation, serviceDate, vars } from "./letter.ts";
export { type Chip, TONE } from "./modern.ts";
export { type Ctx, Doc } from "./page.ts";
export {
  type AnnexPicture,
  type PhotoRequest,
  type ProtocolCtx,
  pv,
  type SitePhoto,
} from "./protocol.ts";
export { type ReportCtx, report } from "./report.ts";
export { invoice, paymentRequest, quote, reminder } from "./sales.ts";
export { type SheetBlock, type SheetSpec, sheet } from "./sheet.ts";
export { type TimeSheet, type TimeSheetCtx, timesheets } from "./timesheets.ts";
export { own, say, unitText, type Words, wrap } from "./words.ts";
