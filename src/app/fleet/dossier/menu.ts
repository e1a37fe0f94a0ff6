// What is rarely done with a vehicle.

import { log, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import * as files from "../../files/index.ts";
import { go } from "../../frame/router.tsx";
import { confirm, type MenuItem } from "../../ui/index.tsx";
import { edit } from "../edit.tsx";
import { joins } from "../joins.ts";
import { manage, mayManage, userName, vehicleOf, vehicles } from "../records.ts";
import { booking } from "./bookingDialog.tsx";
import { damage } from "./damageDialog.tsx";
import { expense } from "./expenseDialog.tsx";

/**
 * Entries that don't apply come out as false or undefined, so whoever shows the menu must skip
 * them. The label entry depends on its join being set, and the managing entries are spread in only
 * for those who may manage.
 */
export function rareActions(vehicle: Vehicle): (MenuItem | false | undefined)[] {
  const { labels } = joins;
  return [
    {
      label: t("Einer Baustelle zuteilen"),
      icon: "helmet",
      onClick: () => booking(vehicle, "zuteilung"),
    },
    { label: t("Ausleihe erfassen"), icon: "swap", onClick: () => booking(vehicle, "ausleihe") },
    { label: t("Beleg hinzufügen"), icon: "receipt", onClick: () => expense(vehicle) },
    { label: t("Problem melden"), icon: "alert", onClick: () => damage(vehicle) },
    labels && {
      label: t("QR-Etikette drucken"),
      icon: "tag",
      // print takes a list, here with a single vehicle.
      onClick: () => labels.print([vehicle]),
    },
    ...(mayManage() ? managing(vehicle) : []),
  ];
}

/**
 * The status holds one value, so at most one of the two switches offers the way back. Sending a
 * vehicle that is "ausser" to the workshop replaces that status rather than adding to it.
 */
function managing(vehicle: Vehicle): MenuItem[] {
  const { status } = vehicle;
  return [
    { divider: true },
    { label: t("Stammdaten bearbeiten"), icon: "edit", onClick: () => edit(vehicle) },
    status === "werkstatt"
      ? {
          label: t("Aus der Werkstatt zurück"),
          icon: "check",
          // The empty status means neither in the workshop nor out of service.
          onClick: () => setStatus(vehicle, "", "werkstatt-zurück"),
        }
      : {
          label: t("In die Werkstatt"),
          icon: "settings",
          onClick: () => setStatus(vehicle, "werkstatt", "werkstatt"),
        },
    status === "ausser"
      ? {
          label: t("Wieder in Betrieb nehmen"),
          icon: "check",
          onClick: () => setStatus(vehicle, "", "wieder in Betrieb"),
        }
      : {
          label: t("Ausser Betrieb setzen"),
          icon: "ban",
          onClick: () => setStatus(vehicle, "ausser", "ausser"),
        },
    { divider: true },
    { label: t("Löschen"), icon: "trash", danger: true, onClick: () => remove(vehicle) },
  ];
}

/**
 * Status and log entry are written in the same manage call, so the history can't miss a change
 * made here.
 */
function setStatus({ id }: Vehicle, status: Vehicle["status"], event: string): void {
  manage(id, (vehicle) => {
    vehicle.status = status;
    log(vehicle, userName(), event);
  });
}

async function remove({ id, name }: Vehicle): Promise<void> {
  const isSure = await confirm({
    title: t("Fahrzeug löschen?"),
    text: t("„{n}“ mit Einsätzen, Fristen, Belegen und Dokumenten wird gelöscht.", { n: name }),
    ok: t("Löschen"),
    danger: true,
  });
  // Looked up again after the question, because the vehicle or the user's rights may have changed
  // while the dialog was open.
  const vehicle = vehicleOf(id);
  if (!isSure || !vehicle || !mayManage()) return;
  // Gathered before the vehicle leaves the list. The owner is compared by identity, so this needs
  // the stored object and not a copy.
  const own = files.all(firm()).filter(({ owner, kind }) => kind === "veh" && owner === vehicle);
  vehicles().splice(vehicles().indexOf(vehicle), 1);
  save();
  go("/fuhrpark");
  // Comes last: if removing a file fails, the vehicle is already deleted and the list is open.
  await Promise.all(own.map(({ file }) => files.remove(file)));
}
