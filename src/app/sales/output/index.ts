// Stored offers, invoices and reminders as pages, files and paper. Where the files go is decided by whoever asks for
// them.

export { csvString } from "./journal.ts";
export { currentLogo, type Logo, logo, prepareLogo } from "./logo.ts";
export {
  ctx,
  custOf,
  fileName,
  inItsCountry,
  langOf,
  mailText,
  pages,
  reminderPages,
  svgPages,
  type Variant,
} from "./pages.ts";
export { asIssued, einvoiceXml, hasEinvoice, pdfBytes, pdfOf } from "./pdf.ts";
export { type AnnexPages, type Pictures, setPictures } from "./pictures.ts";
export { print, printHTML, printPages, SvgPage } from "./print.tsx";
