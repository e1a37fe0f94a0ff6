// The two renderers of printed documents: PDF files, and SVG for preview and printing.

export { H, W } from "../page.ts";
export { type Attachment, type PdfInfo, pdf, pdfa } from "./pdf.ts";
export { svg } from "./svg.ts";
