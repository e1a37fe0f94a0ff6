// Whom to call about a vehicle, on its page.

import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { forVehicle, sort } from "../../../core/contacts/book.ts";
import { type Contact, list } from "../../../core/contacts/contact.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { Button, IconButton, menu } from "../../ui/index.tsx";
import { edit } from "./dialog.tsx";
import { Reaches } from "./reach.tsx";
import { mayChange } from "./rows.ts";

/** The dialog of a contact offers all vehicles; a menu of everybody would be too long. */
const MOST = 14;

/**
 * The link is kept in the contact, as a list of vehicle ids. So only the id of the vehicle is
 * needed here, and taking a contact off changes the contact and not the vehicle.
 */
export function VehicleContacts({ vehicle: { id } }: { vehicle: Pick<Vehicle, "id"> }) {
  const contacts = forVehicle(firm(), id);
  return (
    <section class="rail-part vehicle-contacts">
      <div class="card-head">
        <h2>{t("Kontakte")}</h2>
        {mayChange() && (
          <div class="end">
            <Button
              cls="btn-ghost btn-sm"
              icon="plus"
              aria-haspopup="menu"
              onClick={(event) => choose(event.currentTarget, id)}
            >
              {t("Kontakt zuordnen")}
            </Button>
          </div>
        )}
      </div>
      {contacts.length > 0 ? (
        <ul>
          {contacts.map(({ company, name, role, c }) => (
            <li key={c.id}>
              <span>
                <b>{company || name}</b>
                <small>{joined(" · ", company && name, role)}</small>
              </span>
              {mayChange() && (
                <IconButton
                  icon="x"
                  cls="btn-ghost btn-sm"
                  label={t("Zuordnung entfernen")}
                  onClick={() => assign(c.id, id, false)}
                />
              )}
              <Reaches {...c} />
            </li>
          ))}
        </ul>
      ) : (
        <p class="card-body hint">
          {t("Garage, Händler oder Disponent für dieses Fahrzeug – aus dem Adressbuch zuordnen.")}
        </p>
      )}
    </section>
  );
}

/**
 * Offers the contacts that don't have this vehicle yet, sorted before they are cut: of 20 the
 * first 14 in order appear. If none is left, the divider falls away and only the entry for a new
 * contact remains.
 */
function choose(button: HTMLElement, vehicleId: string): void {
  const others = sort(list(firm()).filter(({ vehicles }) => !vehicles.includes(vehicleId)));
  const items = others.slice(0, MOST).map(({ id, company, name }: Contact) => ({
    label: joined(" · ", company, name),
    onClick: () => assign(id, vehicleId, true),
  }));
  menu(button, [
    ...items,
    items.length > 0 && { divider: true },
    {
      label: t("Neuer Kontakt …"),
      icon: "plus",
      // The preset fills the draft of a new contact, so the vehicle is ticked already when the
      // dialog opens.
      onClick: () => edit(null, { cat: "garage", vehicles: [vehicleId] }),
    },
  ]);
}

/**
 * Looks the contact up at the moment of the click. If it has gone since the menu was opened, or
 * the right to change has, nothing happens.
 */
function assign(id: string, vehicleId: string, isOn: boolean): void {
  const contact = byId(list(firm()), id);
  if (!contact || !mayChange()) return;
  // The vehicle is taken out in both cases and put back at the end when `isOn` is true, so it
  // can't stand there twice. From A, B, assigning B gives A, B again, and removing B gives A.
  const others = contact.vehicles.filter((other) => other !== vehicleId);
  contact.vehicles = isOn ? [...others, vehicleId] : others;
  contact.updatedAt = Date.now();
  save();
}
