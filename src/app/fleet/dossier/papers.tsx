// The vehicle's own papers.

import { folderOf } from "../../../core/fleet/vehicle.ts";
import { DocBox, type DocCategory } from "../../files/dossier/index.tsx";
import type { TabProps } from "./index.tsx";

export const DOCS: readonly DocCategory[] = [
  { id: "ausweis", label: "Fahrzeugausweis" },
  { id: "police", label: "Versicherungspolice", expiry: true, remind: 60 },
  { id: "pruefung", label: "Aufgebote und Prüfberichte" },
  { id: "wartung", label: "Wartungsrechnungen" },
  { id: "vertrag", label: "Kauf- oder Leasingvertrag", versions: true },
  { id: "fotos", label: "Fotos" },
];

/**
 * The key "veh" is the same word by which the deletion in menu.ts picks out a vehicle's files, so
 * change both together. The folder comes from folderOf, as it does for the handover protocol.
 */
export function PapersTab({ vehicle }: TabProps) {
  return <DocBox owner={vehicle} spec={{ key: "veh", folder: folderOf(vehicle), cats: DOCS }} />;
}
