// What a trip and an hour cost the firm, and with which vehicles it drives.

import { useEffect, useRef } from "preact/hooks";
import { uid } from "../../core/base/records.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { change } from "../frame/settings/change.ts";
import { Card, NumInput, NumValue, Values } from "../frame/settings/fields.tsx";
import { Button, IconButton, TextInput } from "../ui/index.tsx";

/**
 * Edits the figures that job costing rests on: one card of single values, and a table of vehicles.
 * Each field is tied to its value by a path such as costs.fuelPrice or costs.vehicles.0.name.
 * Typing in a row changes the path of that one value, while adding and removing hand over a whole
 * new vehicle list. The list is not emptied here: the last vehicle has no delete button, and
 * remove refuses as well.
 */
export function CostsTab() {
  return (
    <>
      <Card
        icon="trend"
        title={t("Kraftstoff und Fahrt")}
        text={t(
          "Grundlage für die Kalkulation unter „Kosten“. Den Dieselpreis passen Sie hier an, wenn er sich ändert.",
        )}
      >
        <Values>
          <NumValue s="costs.fuelPrice" least={2} label={t("Dieselpreis (€/l)")} />
          <NumValue s="costs.speed" label={t("Ø Geschwindigkeit (km/h)")} />
          <NumValue s="costs.crew" label={t("Personen pro Fahrt")} />
          <NumValue
            s="costs.roadFactor"
            label={t("Straßenfaktor")}
            hint={t("Luftlinie × Faktor")}
          />
          <NumValue
            s="costs.laborRate"
            least={2}
            label={t("Lohnkosten je Stunde (€)")}
            hint={t("falls keine Mitarbeiter angelegt sind")}
          />
          <NumValue
            s="costs.billingRate"
            least={2}
            label={t("Verrechnungssatz (€/Std.)")}
            hint={t("für Flächenleistungen")}
          />
          <NumValue s="costs.materialPct" label={t("Materialeinkauf (% vom Verkauf)")} />
          <NumValue s="costs.dayHours" label={t("Arbeitsstunden pro Einsatztag")} />
        </Values>
      </Card>
      <VehiclesCard />
    </>
  );
}

function VehiclesCard() {
  const { vehicles } = firm().settings.costs;
  // A ref and not state: it carries the mark from the click to the effect that runs after the list
  // has grown, without causing a drawing of its own.
  const isNew = useRef(false);
  // Whoever adds a vehicle goes on with its name.
  useEffect(() => {
    // The effect also runs on the first drawing and after a removal, and without the mark it would
    // pull the focus then too.
    if (!isNew.current) return;
    isNew.current = false;
    // New vehicles are appended, so the last index is the new one. With three vehicles this looks
    // for costs.vehicles.2.name, the data-s of the name field in that row.
    const name = `[data-s="costs.vehicles.${vehicles.length - 1}.name"]`;
    document.querySelector<HTMLInputElement>(name)?.select();
  }, [vehicles.length]);
  const add = () => {
    isNew.current = true;
    // Starts with 10 l per 100 km and 0.15 € per km, the latter within the range that the card's
    // text names.
    const vehicle = { id: uid(), name: t("Neues Fahrzeug"), consumption: 10, wear: 0.15 };
    change("costs.vehicles", [...firm().settings.costs.vehicles, vehicle]);
  };
  /** Job costing needs one. */
  const remove = (id: string) => {
    // Starts from the current list, not the one that was drawn, so a vehicle added meanwhile is
    // kept. If nothing would be left, nothing is written, even when the button was drawn while
    // there were still two.
    const rest = firm().settings.costs.vehicles.filter((vehicle) => vehicle.id !== id);
    if (rest.length > 0) change("costs.vehicles", rest);
  };
  // Rows are keyed by id but their fields are addressed by position. When the first of three
  // vehicles is removed, the second keeps its row, and its paths change from costs.vehicles.1 to
  // costs.vehicles.0. The order of the table must therefore stay that of the stored list.
  return (
    <Card
      icon="package"
      title={t("Fahrzeuge")}
      text={t(
        "Verschleiß = Reifen, Wartung, Versicherung, Wertverlust je Kilometer (Erfahrungswert 0,10–0,30 €).",
      )}
    >
      <table class="table fields vehicles">
        <colgroup>
          <col />
          <col class="consumption" />
          <col class="wear" />
          <col class="row-end" />
        </colgroup>
        <thead>
          <tr>
            <th>{t("Fahrzeug")}</th>
            <th class="num">{t("Verbrauch (l/100 km)")}</th>
            <th class="num">{t("Verschleiß (€/km)")}</th>
            <th>
              <span class="sr">{t("Entfernen")}</span>
            </th>
          </tr>
        </thead>
        <tbody>
          {vehicles.map(({ id, name }, i) => (
            <tr key={id}>
              <td>
                <TextInput
                  data-s={`costs.vehicles.${i}.name`}
                  aria-label={t("Fahrzeug")}
                  value={name}
                  onChange={(text) => change(`costs.vehicles.${i}.name`, text)}
                />
              </td>
              <td>
                <NumInput
                  s={`costs.vehicles.${i}.consumption`}
                  most={1}
                  aria-label={`${name}: ${t("Verbrauch (l/100 km)")}`}
                />
              </td>
              <td>
                <NumInput
                  s={`costs.vehicles.${i}.wear`}
                  least={2}
                  most={2}
                  aria-label={`${name}: ${t("Verschleiß (€/km)")}`}
                />
              </td>
              <td>
                {vehicles.length > 1 && (
                  <IconButton icon="trash" label={t("Entfernen")} onClick={() => remove(id)} />
                )}
              </td>
            </tr>
          ))}
        </tbody>
      </table>
      <div class="actions foot">
        <Button icon="plus" onClick={add}>
          {t("Fahrzeug hinzufügen")}
        </Button>
      </div>
    </Card>
  );
}
