// Breakdowns, damages and accidents, the last first.

import { fmtDate } from "../../../core/base/dates.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { type Damage, DMG } from "../../../core/fleet/damage.ts";
import { t } from "../../base/i18n.ts";
import { Badge, Button, Icon } from "../../ui/index.tsx";
import { mayChange } from "../records.ts";
import { damage } from "./damageDialog.tsx";
import type { TabProps } from "./index.tsx";

/**
 * Each row is a button that opens its report in the same dialog that takes new ones; whether an
 * entry is passed along makes the difference. The last date comes first, sorted in a copy, so that
 * the list in the vehicle keeps its own order. The camera with the number of photos appears only
 * if there are some.
 */
export function DamagesTab({ vehicle }: TabProps) {
  const { damages } = vehicle;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Pannen, Schäden und Unfälle")}</h2>
        {mayChange() && (
          <div class="end">
            <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => damage(vehicle)}>
              {t("Problem melden")}
            </Button>
          </div>
        )}
      </div>
      {damages.length > 0 ? (
        <ul class="records damages">
          {damages
            .toSorted((a, b) => compare(b.date, a.date))
            .map((entry) => (
              <li key={entry.id}>
                <button type="button" onClick={() => damage(vehicle, entry)}>
                  <Badge tone={DMG[entry.status].tone}>{t(DMG[entry.status].label)}</Badge>
                  <span>
                    <span>
                      {fmtDate(entry.date)} · <b>{entry.text}</b>
                    </span>
                    <small>{factsOf(entry)}</small>
                  </span>
                  {entry.docs.length > 0 && (
                    <span class="r photos">
                      <Icon name="camera" />
                      {entry.docs.length}
                    </span>
                  )}
                </button>
              </li>
            ))}
        </ul>
      ) : (
        <p class="nothing">{t("Keine Meldungen.")}</p>
      )}
    </section>
  );
}

/**
 * The second line of a row. Whether the vehicle can be used is always told; the reference gets its
 * prefix only if there is one, so that no "Schaden-Nr." stands without a number. A report from
 * "Hof" by N that puts the vehicle out of use reads "Hof · ausser Betrieb · N".
 */
function factsOf({ place, usable, ref, by }: Damage): string {
  return joined(
    " · ",
    place,
    usable ? t("einsatzfähig") : t("ausser Betrieb"),
    ref && t("Schaden-Nr. {r}", { r: ref }),
    by,
  );
}
