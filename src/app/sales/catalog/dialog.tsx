// The dialog that makes a new service or changes one.

import { useState } from "preact/hooks";
import { carryOver } from "../../../core/base/changes.ts";
import { fmtNum, parseNum } from "../../../core/base/money.ts";
import { byId, clone, uid } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import {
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
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView, readOnly, save } from "../../data/session.ts";
import {
  $,
  Check,
  type Close,
  Err,
  Field,
  GrowArea,
  Icon,
  modal,
  Select,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";

export function mayChange(): boolean {
  return canView("catalog") && !readOnly();
}

function newService({ settings }: FirmData): CatalogItem {
  return {
    id: uid(),
    name: "",
    desc: "",
    unit: settings.defaults.unit || "Std",
    price: 0,
    type: "arbeit",
    vat: settings.tax.defaultVat || 19,
    cat: "Pflege",
  };
}

/** Without a service a new one is made. */
export function edit(service?: CatalogItem | null, after?: () => unknown): void {
  if (!mayChange()) return;
  const opened = service ? clone(service) : newService(firm());
  const draft = clone(opened);
  const rates = region.get().vat;
  if (!rates.includes(draft.vat)) draft.vat = region.get().defVat;
  const options = { forCategory: false };
  let problem: "name" | "gone" | undefined;

  const store = (close: Close) => {
    const data = firm();
    const entered = tidyService(draft);
    const stored = service ? byId(data.catalog, opened.id) : entered;
    problem = !entered.name ? "name" : stored ? undefined : "gone";
    dialog.update();
    if (problem === "name") $("[name=name]", dialog.el)?.focus();
    if (problem || !stored) return;
    if (service) carryOver(opened, entered, stored);
    else data.catalog.push(stored);
    if (options.forCategory && stored.cat) setBkp(data.catalog, stored.cat, stored.bkp);
    save();
    toast(t("Leistung gespeichert."));
    close();
    after?.();
  };

  const dialog = modal({
    title: (
      <>
        <Icon name="leaf" />
        {service ? t("Leistung bearbeiten") : t("Neue Leistung")}
      </>
    ),
    body: () => (
      <>
        <Form draft={draft} options={options} isNameless={problem === "name"} />
        <Err text={problem === "gone" ? t("Dieser Eintrag wurde inzwischen gelöscht.") : ""} />
      </>
    ),
    actions: [
      { label: t("Abbrechen") },
      { label: t("Speichern"), cls: "btn-primary", icon: "check", onClick: store },
    ],
  });
}

interface FormProps {
  draft: CatalogItem;
  options: { forCategory: boolean };
  isNameless: boolean;
}

function Form({ draft, options, isNameless }: FormProps) {
  const [, redraw] = useState(0);
  const data = firm();
  const [isFrench] = useState(() => usesFr(data));
  const [numbers] = useState(() => bkpNumbers(data));
  const hasBkp = region.code() === "CH" || data.catalog.some(({ bkp }) => bkp);
  const set = <Name extends keyof CatalogItem>(name: Name) => {
    return (value: CatalogItem[Name]) => {
      draft[name] = value;
      redraw((n) => n + 1);
    };
  };

  return (
    <div class="grid">
      <Field
        cls="c12"
        label={`${isFrench ? t("Bezeichnung auf Deutsch") : t("Bezeichnung")} *`}
        error={isNameless ? t("Bitte eine Bezeichnung eingeben.") : ""}
      >
        <TextInput
          name="name"
          placeholder={t("z. B. Heckenschnitt")}
          value={draft.name}
          onChange={set("name")}
        />
      </Field>
      <Field
        cls="c12"
        label={isFrench ? t("Beschreibung auf Deutsch") : t("Beschreibung")}
        hint={t("optional, erscheint im Dokument")}
      >
        <GrowArea rows={2} name="desc" value={draft.desc} onChange={set("desc")} />
      </Field>
      {isFrench && (
        <>
          <Field
            cls="c12"
            label={t("Bezeichnung auf Französisch")}
            hint={t("für Dokumente auf Französisch")}
          >
            <TextInput
              name="nameFr"
              placeholder={draft.name}
              value={draft.nameFr}
              onChange={set("nameFr")}
            />
          </Field>
          <Field cls="c12" label={t("Beschreibung auf Französisch")}>
            <GrowArea
              rows={2}
              name="descFr"
              placeholder={draft.desc}
              value={draft.descFr}
              onChange={set("descFr")}
            />
          </Field>
        </>
      )}
      <Field cls="c4" label={t("Preis netto (€)")}>
        <PriceInput value={draft.price} onChange={set("price")} />
      </Field>
      <Field cls="c4" label={t("Einheit")}>
        <SuggestInput name="unit" words={UNITS} value={draft.unit} onChange={set("unit")} />
      </Field>
      <Field cls="c4" label={t("USt.")}>
        <Select
          name="vat"
          value={draft.vat}
          choices={region.get().vat.map((rate) => [rate, `${fmtNum(rate, 1)} %`])}
          onChange={set("vat")}
        />
      </Field>
      <Field cls="c6" label={t("Art")}>
        <Select
          name="type"
          value={draft.type}
          choices={TYPES.map((type) => [type, t(TYPE_LABEL[type])])}
          onChange={set("type")}
        />
      </Field>
      <Field cls="c6" label={t("Kategorie")}>
        <SuggestInput name="cat" words={CATEGORIES} value={draft.cat} onChange={set("cat")} />
      </Field>
      <Field cls="c12" label={t("Gewerk")} hint={t("Farbe auf der Karte und Budget je Gewerk")}>
        <Select<string>
          name="trade"
          value={draft.trade ?? ""}
          choices={[
            ["", t("automatisch (nach Kategorie)")],
            ...trades
              .forBranch(branchOf(data))
              .map((trade) => [trade, tWord(trades.label(trade))] as const),
          ]}
          onChange={set("trade")}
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
              name="bkp"
              words={numbers}
              maxLength={BKP_LENGTH}
              placeholder={t("z. B. 285.1 Innere Malerarbeiten")}
              value={draft.bkp}
              onChange={set("bkp")}
            />
          </Field>
          <div class="c12">
            <Check
              checked={options.forCategory}
              onChange={(on) => {
                options.forCategory = on;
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

/** What can't be read is 0, and the field says so once it is left. */
function PriceInput({ value, onChange }: { value: number; onChange(price: number): void }) {
  const [typed, setTyped] = useState<string | null>(null);
  return (
    <TextInput
      name="price"
      cls="num"
      inputMode="decimal"
      value={typed ?? fmtNum(value, 4, 2)}
      onChange={(text) => {
        setTyped(text);
        onChange(parseNum(text));
      }}
      onBlur={() => setTyped(null)}
    />
  );
}
