// Prints the labels that phones scan at a vehicle.

import { fileSafe } from "../../../core/base/text.ts";
import { labelSheets } from "../../../core/cloud/phones/labels.ts";
import { Failure } from "../../../core/failures.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { pdfBytes, storePdf } from "../../sales/delivery/index.ts";
import { toast } from "../../ui/index.tsx";
import { connected } from "../account.ts";
import { refreshMembers } from "./members.ts";
import { M, vehicleLink } from "./own.ts";

/**
 * Without a connection this ends with a notice and resolves; without an address for the links it
 * rejects.
 */
export async function labels(vehicles: readonly Vehicle[]): Promise<void> {
  if (!connected()) {
    const text = t("Für die QR-Etiketten muss die Firma mit Pelmor Cloud verbunden sein.");
    toast(text, { kind: "info" });
    return;
  }
  // The refresh stores the address in `M()` as a side effect. Its failure is only logged, because
  // the check after it decides.
  if (!M().appUrl) await refreshMembers().catch(console.warn);
  // A label without the address would lead nowhere.
  if (!M().appUrl) throw new Failure("cloud:away");
  const [first] = vehicles;
  // One vehicle without a name but with the id `v7` gives `QR_v7`; two vehicles, or none, give
  // `QR_Fahrzeuge`.
  const what = vehicles.length === 1 && first ? first.name || first.id : "Fahrzeuge";
  const name = fileSafe(`QR_${what}`);
  // `vehicleLink` reads `M()` when called, so the address must be there by now.
  const pages = labelSheets(vehicles, firm().settings, vehicleLink);
  await storePdf(`Fuhrpark/${name}.pdf`, await pdfBytes(pages, name));
}
