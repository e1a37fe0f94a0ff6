// The vehicles and machines that a site has or will get.

import { fmtDate } from "../../core/base/dates.ts";
import { joined } from "../../core/base/text.ts";
import { bookedFor } from "../../core/fleet/list.ts";
import { t } from "../base/i18n.ts";
import { canView } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import type { PartProps } from "../sites/joins.ts";
import { Part } from "../sites/page/card.tsx";
import { Badge } from "../ui/index.tsx";
import { nameOf } from "./records.ts";

export function SiteVehicles({ site }: PartProps) {
  // Without the right to see the fleet the list is empty, and the card vanishes just as it does
  // for a site with no bookings.
  const booked = canView("fleet") ? bookedFor(firm(), site.id) : [];
  if (booked.length === 0) return null;
  return (
    <Part
      title={t("Fahrzeuge und Geräte")}
      end={
        <a class="head-link" href="#/fuhrpark">
          {t("Fuhrpark")}
        </a>
      }
    >
      <ul class="records">
        {booked.map(({ vehicle, booking }) => {
          // The key below is the booking's id, since a vehicle may be booked for the same site
          // more than once. Of the kinds, only "reservierung" is shown as reserved; a loan
          // ("ausleihe") counts as assigned, like "zuteilung".
          const { id, kind, from, to, empId } = booking;
          const days = joined(" – ", fmtDate(from), fmtDate(to));
          // The link names a tab, which the fleet's mount reads, remembers and then takes out of
          // the address. A vehicle therefore opens at its bookings from here.
          return (
            <li key={id}>
              <a href={`#/fuhrpark/${vehicle.id}?tab=einsaetze`}>
                <span>
                  <b>{vehicle.name}</b> <span class="muted">{vehicle.plate}</span>
                  <small>{joined(" · ", days, nameOf(empId))}</small>
                </span>
                {kind === "reservierung" ? (
                  <Badge tone="gray">{t("Reserviert")}</Badge>
                ) : (
                  <Badge tone="blue">{t("Zugeteilt")}</Badge>
                )}
              </a>
            </li>
          );
        })}
      </ul>
    </Part>
  );
}
