// Where documents go: into the firm folder, to the browser's downloads, by mail.

// Whoever sends a document also shows and prints it.
export * from "../output/index.ts";
export { xml, zugferd } from "./einvoice.tsx";
export { email } from "./email.ts";
export { csvInvoices, exportFile, pdfDownload, pdfOpen, storePdf } from "./files.ts";
