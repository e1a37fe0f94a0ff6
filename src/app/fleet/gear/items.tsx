// What the firm hands out, and how much of it a person gets a year. Every field stores at once.

import { byId } from "../../../core/base/records.ts";
import {
  type GearItem,
  newItem,
  removeItem,
  SIZES,
  UNITS,
  USUAL_NAMES,
  wholeQty,
} from "../../../core/fleet/gear.ts";
import { germanWord, type TextKey, t, tWord } from "../../base/i18n.ts";
import { save } from "../../data/session.ts";
import { StoredText } from "../../staff/fields.tsx";
import { Button, Field, Icon, NumberInput, Select, toast } from "../../ui/index.tsx";
import { G, mayChange } from "./records.ts";

/**
 * The satisfies clause ties this table to SIZES: a scale added there without a text here fails
 * type checking. The texts are keys, translated when a row is drawn.
 */
const SCALES = {
  clothes: "Kleidergrösse XS–XXXL",
  shoes: "Schuhgrösse 36–49",
  model: "Je nach Modell oder «Standard»",
} as const satisfies Record<keyof typeof SIZES, TextKey>;

export function ItemsTab() {
  const { items, periods } = G();
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Artikel und Jahreszuteilung pro Person")}</h2>
        {mayChange() && (
          <div class="end">
            <Button cls="btn-ghost btn-sm" icon="plus" onClick={add}>
              {t("Artikel")}
            </Button>
          </div>
        )}
      </div>
      <table class="table items">
        <colgroup>
          <col />
          <col class="per" />
          <col class="unit" />
          <col class="size" />
          <col class="tick" />
          <col class="row-end" />
        </colgroup>
        <thead>
          <tr>
            <th>{t("Artikel")}</th>
            <th class="num">{t("Jahresmenge")}</th>
            <th>{t("Einheit")}</th>
            <th>{t("Grösse")}</th>
            <th>{t("Aktiv")}</th>
            <th>
              <span class="sr">{t("Löschen")}</span>
            </th>
          </tr>
        </thead>
        <tbody>
          {items.map((item) => (
            <ItemRow key={item.id} item={item} />
          ))}
        </tbody>
      </table>
      <div class="items-foot">
        <Field label={t("Ausgabeperioden pro Jahr")}>
          <Select
            cls="input-sm"
            disabled={!mayChange()}
            value={periods === 1 ? 1 : 2}
            choices={[
              [1, t("Eine (ganzes Jahr)")],
              [2, t("Zwei (Januar–Juni, Juli–Dezember)")],
            ]}
            onChange={(periods) => {
              // The list is fetched again at the moment of writing, because the one read while
              // drawing may have been replaced. Anything other than 1 is stored as 2, the same
              // reading the field uses for its value.
              G().periods = periods === 1 ? 1 : 2;
              save();
            }}
          />
        </Field>
        <p class="hint">
          {t(
            "Jahresmenge leer = festzulegen (ohne feste Zuteilung, jeder Antrag wird einzeln genehmigt). Bei zwei Perioden ist in der ersten Jahreshälfte die Hälfte der Jahresmenge vorgesehen.",
          )}
        </p>
      </div>
    </section>
  );
}

/**
 * The new item goes to the end of the list under a placeholder name and is saved at once. There is
 * no dialog to cancel, so an unwanted one has to be deleted from its row.
 */
function add(): void {
  G().items.push(newItem(t("Neuer Artikel")));
  save();
}

function ItemRow({ item }: { item: GearItem }) {
  // A missing active counts as active: the checkbox compares with false, so an item that never had
  // the field appears ticked.
  const { id, name, perYear, unit, size, active } = item;
  // The name is shown translated. On storing, the typed text goes through germanWord with the
  // usual names, so the stored name is not simply what the screen shows. An emptied field is
  // ignored and the old name stays.
  const shown = tWord(name);
  const disabled = !mayChange();
  // Merges the given fields into the stored item and leaves the others alone: { perYear: 3 }
  // changes neither name nor unit. Every field of the row writes through here.
  const set = (fields: Partial<GearItem>) => {
    // Looked up by id and not taken from the item the row was drawn with, which may no longer
    // belong to the current data. If the item has been deleted elsewhere, the input is dropped
    // without saving.
    const now = byId(G().items, id);
    if (!now) return;
    Object.assign(now, fields);
    save();
  };
  // Gives the fields of a row the same lock and a spoken name made of item and column, for example
  // "Helm: Einheit". The column heads alone would not tell one row's inputs from another's.
  const bind = (column: string) => ({ disabled, "aria-label": `${shown}: ${column}` });
  return (
    <tr>
      <td>
        <StoredText
          {...bind(t("Artikel"))}
          cls="input-sm"
          value={shown}
          onStore={(text) => text && set({ name: germanWord(USUAL_NAMES, text) })}
        />
      </td>
      <td>
        <NumberInput
          {...bind(t("Jahresmenge"))}
          cls="input input-sm"
          placeholder={t("festzulegen")}
          blank={0}
          most={0}
          value={perYear}
          onChange={(typed) => set({ perYear: wholeQty(typed) })}
        />
      </td>
      <td>
        <Select
          {...bind(t("Einheit"))}
          cls="input-sm"
          value={unit}
          choices={UNITS.map((unit) => [unit, tWord(unit)])}
          onChange={(unit) => set({ unit })}
        />
      </td>
      <td>
        <Select
          {...bind(t("Grösse"))}
          cls="input-sm"
          value={size}
          choices={(Object.keys(SIZES) as GearItem["size"][]).map((size) => [
            size,
            t(SCALES[size]),
          ])}
          onChange={(size) => set({ size })}
        />
      </td>
      <td>
        <label class="check">
          <input
            type="checkbox"
            {...bind(t("Aktiv"))}
            checked={active !== false}
            onChange={({ currentTarget }) => set({ active: currentTarget.checked })}
          />
        </label>
      </td>
      <td>
        {!disabled && (
          <button
            type="button"
            class="row-menu"
            title={t("Löschen")}
            aria-label={`${shown}: ${t("Löschen")}`}
            onClick={() => remove(id)}
          >
            <Icon name="trash" />
          </button>
        )}
      </td>
    </tr>
  );
}

/**
 * An item that requests still refer to is not taken out. removeItem then answers false, and the
 * message says that it was deactivated instead.
 */
function remove(id: string): void {
  if (!removeItem(G(), id)) {
    toast(t("Der Artikel wird in Anträgen verwendet und wurde deaktiviert."), { kind: "info" });
  }
  // Runs after either outcome, because deactivating has to be stored just as deleting does.
  save();
}
