// The dialog that picks services from the catalog, as many as are needed.

import { useState } from "preact/hooks";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { inLang } from "../../../core/data/index.ts";
import { itemTypeLabel } from "../../../core/documents/doc.ts";
import { findServices } from "../../../core/documents/editing/services.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { tCategory, tUnit } from "../../base/words.ts";
import { Chips, Icon, modal, WithIcon } from "../../ui/index.tsx";
import { addItem } from "./adding.ts";
import { lang } from "./work.ts";

/**
 * The dialog stays open while services are added. What was added is kept out here and not in
 * `Picker`, because the hint at the foot needs it too. Both are plain values that draw nothing by
 * themselves, hence the `dialog.update()` after each service.
 */
export function openCatalog(): void {
  const added = new Set<string>();
  // Counts rows, not services: the same service added twice is one id in `added` but 2 here.
  let count = 0;
  const dialog = modal({
    cls: "pick-services",
    size: "lg",
    isLive: true,
    title: (
      <>
        <Icon name="leaf" />
        {t("Aus Leistungskatalog hinzufügen")}
      </>
    ),
    body: () => (
      <Picker
        added={added}
        onAdd={(service) => {
          // The texts are taken in the document's language at this moment. No row is named, so it
          // goes to the end, and as it has a source, `addItem` asks for no focus and the keyboard
          // can stay in the search.
          addItem("item", inLang(service, lang()));
          added.add(service.id);
          count++;
          dialog.update();
        }}
      />
    ),
    // The element is there from the start, empty while the count is 0, so that screen readers
    // notice when its text changes.
    hint: () => <span role="status">{count > 0 && t("{n} hinzugefügt", { n: count })}</span>,
    actions: [{ label: t("Fertig"), cls: "btn-primary" }],
  });
}

interface PickerProps {
  added: ReadonlySet<string>;
  onAdd(service: CatalogItem): void;
}

function Picker({ added, onAdd }: PickerProps) {
  const [query, setQuery] = useState("");
  const [category, setCategory] = useState("");
  const { catalog } = firm();
  // Taken from the whole catalog and not from what was found, so the chips stay put during a
  // search. Empty ones drop out, since the empty value already means all: "A", "", "A", "B" gives
  // "A", "B".
  const categories = [...new Set(catalog.map(({ cat }) => cat).filter(Boolean))];
  const found = findServices(catalog, query, tCategory, { category });
  return (
    <>
      <WithIcon icon="search">
        <input
          class="input"
          type="text"
          autocomplete="off"
          placeholder={t("Leistung suchen …")}
          aria-label={t("Leistung suchen …")}
          value={query}
          onInput={({ currentTarget }) => setQuery(currentTarget.value)}
          onKeyDown={({ key, isComposing }) => {
            // Enter takes the first hit and leaves the search text, so pressing it again adds the
            // same service again. While an input method is composing, Enter only confirms the
            // characters and must add nothing.
            const [first] = found;
            if (key === "Enter" && !isComposing && first) onAdd(first);
          }}
        />
      </WithIcon>
      <Chips
        label={t("Kategorie")}
        value={category}
        choices={[
          { value: "", label: t("Alle") },
          ...categories.map((value) => ({ value, label: tCategory(value) })),
        ]}
        onChange={setCategory}
      />
      <ul>
        {found.map((service) => {
          // The same language as in `openCatalog`, so the list shows the texts that the new row
          // will get.
          const { name, desc } = inLang(service, lang());
          return (
            <li key={service.id}>
              <button
                type="button"
                aria-pressed={added.has(service.id)}
                // The second click of a double click adds it no second time.
                onClick={({ detail }) => detail < 2 && onAdd(service)}
              >
                <span class="grow-1">
                  <b>{name}</b>
                  <small>{desc}</small>
                </span>
                <span class="kind">{t(itemTypeLabel(service.type))}</span>
                <span class="money">{fmtMoney(toCents(service.price))}</span>
                <span class="unit">{tUnit(service.unit)}</span>
                <Icon name={added.has(service.id) ? "check" : "plus"} />
              </button>
            </li>
          );
        })}
      </ul>
      {found.length === 0 && (
        <p class="muted">
          {t("Keine passende Leistung. Legen Sie neue Leistungen unter „Leistungen“ an.")}
        </p>
      )}
    </>
  );
}
