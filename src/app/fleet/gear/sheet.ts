// The order sheet as a PDF in the firm folder.

import { fileSafe } from "../../../core/base/text.ts";
import { sheet } from "../../../core/documents/layout/index.ts";
import type { GearRequest } from "../../../core/fleet/gear.ts";
import { orderSheet } from "../../../core/fleet/gearSheet.ts";
import { ctx, pdfBytes, prepareLogo, storePdf } from "../../sales/delivery/index.ts";
import { G, personOf } from "./records.ts";

export async function orderPdf(request: GearRequest): Promise<void> {
  await prepareLogo();
  const person = personOf(request);
  // Only the file name goes through fileSafe, person included; the folders are put in front
  // afterwards and keep their slashes.
  const name = fileSafe(`Bestellschein_${request.no}_${person}`);
  const pages = sheet(orderSheet(G(), request, person), ctx({ items: [] }));
  // Storing comes last: if the logo, the layout or the bytes fail, the promise rejects and nothing
  // is written.
  await storePdf(`Personal/Kleidung/${name}.pdf`, await pdfBytes(pages, name));
}
