// The one road from a stored offer, invoice or reminder to something outside the program.

export { xml, zugferd } from "./einvoice.tsx";
export { email } from "./email.ts";
export { csvInvoices, csvString, exportFile, pdfDownload, pdfOpen } from "./files.ts";
export { currentLogo, type Logo, logo, prepareLogo } from "./logo.ts";
export {
  ctx,
  custOf,
  fileName,
  inItsCountry,
  langOf,
  pages,
  reminderPages,
  svgPages,
  type Variant,
} from "./pages.ts";
export { einvoiceXml, hasEinvoice, pdfBytes, pdfOf } from "./pdf.ts";
export { type AnnexPages, type Pictures, setPictures } from "./pictures.ts";
export { print, printHTML, printPages, SvgPage } from "./print.tsx";
