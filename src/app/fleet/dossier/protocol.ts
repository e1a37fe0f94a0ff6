// The handover protocol as a PDF, in the vehicle's folder.

import { fileSafe } from "../../../core/base/text.ts";
import { sheet } from "../../../core/documents/layout/index.ts";
import type { Booking } from "../../../core/fleet/booking.ts";
import { protocolSheet } from "../../../core/fleet/protocol.ts";
import { folderOf, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { firm } from "../../base/state.ts";
import { ctx, pdfBytes, prepareLogo, storePdf } from "../../sales/delivery/index.ts";

/**
 * The logo is awaited first because the pages are then laid out in one go, without another chance
 * to wait.
 */
export async function protocol(vehicle: Vehicle, booking: Booking): Promise<void> {
  await prepareLogo();
  const { docLang } = firm().settings;
  // Made of vehicle name and start of the booking, so two bookings of one vehicle with the same
  // start get the same path.
  const name = fileSafe(`Uebergabe_${vehicle.name}_${booking.from}`);
  const pages = sheet(protocolSheet(firm(), vehicle, booking, docLang), ctx({ items: [] }));
  await storePdf(`${folderOf(vehicle)}/${name}.pdf`, await pdfBytes(pages, name));
}
