// A position's name, with the services of the catalog that it may become.

import { Fragment } from "preact";
import { useState } from "preact/hooks";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { norm } from "../../../core/base/text.ts";
import { inLang } from "../../../core/data/index.ts";
import type { Item } from "../../../core/documents/doc.ts";
import { editItem, takeService } from "../../../core/documents/editing/items.ts";
import { findServices } from "../../../core/documents/editing/services.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { tCategory, tUnit } from "../../base/words.ts";
import { Hits, useHits } from "../../ui/hits.tsx";
import { focusRow, withBkp } from "./adding.ts";
import { edit, editItems, lang } from "./work.ts";

/**
 * Counted on the normalized query, so input that `norm` shortens to a single character still
 * offers nothing.
 */
const LEAST_SIGNS = 2;
const MOST_HITS = 6;

/**
 * Typing stores the text as the position's name and searches the catalog with it in the same step.
 * A name that matches no service therefore simply stays as typed; only picking a hit goes through
 * `apply`.
 */
export function NameCell({ item: { id, name } }: { item: Item }) {
  const [found, setFound] = useState<readonly CatalogItem[]>([]);
  const hits = useHits(found.length, { wraps: true }, (at) => {
    // The index comes from the hit list, so a place without a service is ignored.
    const service = found[at];
    if (service) apply(id, service.id);
  });
  const find = (text: string) => {
    const query = text.trim();
    const isEnough = norm(query).length >= LEAST_SIGNS;
    // Too short a query empties the list, otherwise the hits of the longer text before it would
    // stay on offer.
    setFound(isEnough ? findServices(firm().catalog, query, tCategory, { most: MOST_HITS }) : []);
    hits.open();
  };
  return (
    <div class="named">
      <input
        {...hits.field}
        class="cell name"
        type="text"
        placeholder={t("Leistung oder Material …")}
        aria-label={t("Bezeichnung")}
        value={name}
        onInput={({ currentTarget }) => {
          const { value } = currentTarget;
          editItems((items) => editItem(items, id, { name: value }));
          find(value);
        }}
      />
      <Hits
        of={hits}
        entries={found.map((service) => (
          <Fragment key={service.id}>
            <b class="grow-1 cut">{inLang(service, lang()).name}</b>
            <span class="muted nowrap">{priceOf(service)}</span>
          </Fragment>
        ))}
      />
    </div>
  );
}

export function priceOf({ price, unit }: CatalogItem): string {
  return `${fmtMoney(toCents(price))} / ${tUnit(unit)}`;
}

/** The next thing to type is the quantity. */
function apply(itemId: string, serviceId: string): void {
  // Looked up again by id in the current catalog; if the service is gone, neither focus nor
  // document changes.
  const service = byId(firm().catalog, serviceId);
  if (!service) return;
  focusRow(itemId, ".qty input");
  edit((doc) => {
    // Just the position with this id is exchanged. It takes the service in the document's
    // language, which may differ from that of the screen.
    const items = doc.items.map((item) =>
      item.id === itemId ? takeService(item, inLang(service, lang())) : item,
    );
    // `withBkp` gets a document that already holds the new items, along with the service as the
    // catalog has it, not the translated copy.
    return withBkp({ ...doc, items }, service);
  });
}
