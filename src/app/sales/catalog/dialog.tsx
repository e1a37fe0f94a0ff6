// The dialog that makes a new service or changes one.

import { useState } from "preact/hooks";
import { storeIn } from "../../../core/base/changes.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { uid } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import {
  BRANCHES,
  branchOf,
  CATEGORIES,
  TYPE_LABEL,
  TYPES,
  UNITS,
  usesFr,
} from "../../../core/data/index.ts";
import { BKP_LENGTH, bkpNumbers, setBkp, tidyService } from "../../../core/sales/catalog.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import * as trades from "../../../core/sites/trades.ts";
import { germanWord, t, tWord, tWordOf } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { canView, readOnly } from "../../data/session.ts";
import { Check, Field, GrowArea, NumberInput, Select, TextInput } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { useTexts } from "../../ui/texts.ts";

/**
 * Both are needed: the right to see the catalog and the right to write. The list asks this too
 * before it copies, deletes or accepts samples, so a new action that changes the catalog should
 * begin with it.
 */
export function mayChange(): boolean {
  return canView("catalog") && !readOnly();
}

/**
 * A complete record that is not yet in the catalog. The name is empty on purpose: the dialog's
 * check asks for one. Without a unit in the settings it is "Std", and the category is the first of
 * the firm's branch.
 */
function newService(data: FirmData): CatalogItem {
  const { settings } = data;
  return {
    id: uid(),
    name: "",
    desc: "",
    unit: settings.defaults.unit || "Std",
    price: 0,
    type: "arbeit",
    vat: settings.tax.defaultVat || 19,
    cat: BRANCHES[branchOf(data)].cats[0],
  };
}

/** Without a service a new one is made. */
export function edit(service?: CatalogItem | null, after?: () => unknown): void {
  if (!mayChange()) return;
  // A copy, so that typing does not touch the service in the catalog; closing the dialog without
  // storing leaves it unchanged.
  const draft = { ...(service ?? newService(firm())) };
  const { vat, defVat } = region.get();
  // The VAT field offers just the region's rates. A rate outside that list, such as the 19 of a
  // new service where the region has no 19, would match no choice, so the draft takes the region's
  // default. The stored service keeps its old rate until the dialog is saved.
  if (!vat.includes(draft.vat)) draft.vat = defVat;
  // Kept beside the draft because it is a wish for this one save and not a property of the
  // service. Form sets it and store reads it, both through this same object, so it must not be
  // copied on the way.
  const options = { forCategory: false };
  recordDialog<CatalogItem>({
    icon: "leaf",
    title: service ? t("Leistung bearbeiten") : t("Neue Leistung"),
    record: service,
    draft,
    // recordDialog knows nothing of the options, so they are added to the form's properties here.
    Form: (props) => <Form {...props} options={options} />,
    tidy: tidyService,
    check: ({ name }) => ({ name: name ? "" : t("Bitte eine Bezeichnung eingeben.") }),
    store(entered, opened) {
      const { catalog } = firm();
      // The service is stored first, then its number goes to its category, with category and
      // number taken from the stored record and not from what was typed. If storeIn answers
      // nothing, or the service has no category, no other service is touched.
      const stored = storeIn(catalog, entered, opened);
      if (stored?.cat && options.forCategory) setBkp(catalog, stored.cat, stored.bkp);
      return stored;
    },
    saved: t("Leistung gespeichert."),
    after,
  });
}

type Props = FormProps<CatalogItem> & { options: { forCategory: boolean } };

function Form({ draft, bind, faults, options, update }: Props) {
  const data = firm();
  // This and the numbers below are worked out once, when the form first appears. The French fields
  // therefore neither come nor go while someone is typing, and the proposals are not gathered
  // again at each key press.
  const [isFrench] = useState(() => usesFr(data));
  const [numbers] = useState(() => bkpNumbers(data));
  // Outside Switzerland the field still appears as soon as one service in the catalog has a
  // number, so that existing numbers can be seen and changed.
  const hasBkp = region.code() === "CH" || data.catalog.some(({ bkp }) => bkp);
  // Usual words are stored in German and read in the user's language.
  const words = { unit: UNITS, cat: CATEGORIES } as const;
  // Two directions for unit and category: tWordOf turns the stored word into the one shown, and
  // germanWord turns the typed one back before bind writes it to the draft. Binding these two
  // fields directly would store words in the user's language.
  const inWords = useTexts<keyof typeof words>(
    (name) => tWordOf(words[name], draft[name]),
    (name, text) => bind(name).onChange(germanWord(words[name], text)),
  );

  return (
    <div class="grid">
      <Field
        cls="c12"
        label={`${isFrench ? t("Bezeichnung auf Deutsch") : t("Bezeichnung")} *`}
        error={faults.name}
      >
        <TextInput {...bind("name")} placeholder={t("z. B. Heckenschnitt")} />
      </Field>
      <Field
        cls="c12"
        label={isFrench ? t("Beschreibung auf Deutsch") : t("Beschreibung")}
        hint={t("optional, erscheint im Dokument")}
      >
        <GrowArea rows={2} {...bind("desc")} />
      </Field>
      {isFrench && (
        <>
          <Field
            cls="c12"
            label={t("Bezeichnung auf Französisch")}
            hint={t("für Dokumente auf Französisch")}
          >
            <TextInput {...bind("nameFr")} placeholder={draft.name} />
          </Field>
          <Field cls="c12" label={t("Beschreibung auf Französisch")}>
            <GrowArea rows={2} {...bind("descFr")} placeholder={draft.desc} />
          </Field>
        </>
      )}
      <Field cls="c4" label={t("Preis netto (€)")}>
        <NumberInput {...bind("price")} least={2} most={4} />
      </Field>
      <Field cls="c4" label={t("Einheit")}>
        <SuggestInput {...inWords("unit")} words={words.unit.map(tWord)} />
      </Field>
      <Field cls="c4" label={t("USt.")}>
        <Select
          {...bind("vat")}
          choices={region.get().vat.map((rate) => [rate, `${fmtNum(rate, 1)} %`])}
        />
      </Field>
      <Field cls="c6" label={t("Art")}>
        <Select {...bind("type")} choices={TYPES.map((type) => [type, t(TYPE_LABEL[type])])} />
      </Field>
      <Field cls="c6" label={t("Kategorie")}>
        <SuggestInput {...inWords("cat")} words={words.cat.map(tWord)} />
      </Field>
      <Field cls="c12" label={t("Gewerk")} hint={t("Farbe auf der Karte und Budget je Gewerk")}>
        <Select<string>
          {...bind("trade")}
          value={draft.trade ?? ""}
          choices={[
            ["", t("automatisch (nach Kategorie)")],
            ...trades
              .forBranch(branchOf(data))
              .map((trade) => [trade, tWord(trades.label(trade))] as const),
          ]}
        />
      </Field>
      {hasBkp && (
        <>
          <Field
            cls="c12"
            label={t("BKP-Nr.")}
            hint={t("optional, geht mit der Position in Angebot und Rechnung")}
          >
            <SuggestInput
              {...bind("bkp")}
              words={numbers}
              maxLength={BKP_LENGTH}
              placeholder={t("z. B. 285.1 Innere Malerarbeiten")}
            />
          </Field>
          <div class="c12">
            <Check
              checked={options.forCategory}
              onChange={(on) => {
                // A plain object tells nobody that it changed. Without the update call the form
                // would not be drawn again, and the box could keep showing its old state.
                options.forCategory = on;
                update();
              }}
            >
              {t("für alle Leistungen dieser Kategorie übernehmen")}
            </Check>
          </div>
        </>
      )}
    </div>
  );
}
