// The order sheet of a request: for the supplier, and for whoever signs that he got his things.

import { fmtDate } from "../base/dates.ts";
import { byId } from "../base/records.ts";
import type { SheetSpec } from "../documents/layout/sheet.ts";
import { own } from "../documents/layout/words.ts";
import { type Gear, type GearRequest, STATUS, statusOf } from "./gear.ts";

/** `name` is the person's. Names of items are words that the program knows, as on the screens. */
export function orderSheet({ items }: Gear, request: GearRequest, name: string): SheetSpec {
  // The unit is looked up in the current items by `itemId`, while the name is the one kept in the
  // line, so a line whose item no longer exists still prints, with its bare quantity. A quantity
  // of 2 reads "2 Paar" for an item counted in pairs and plain 2 for others. A reason is shown
  // only when `replace` is set, even if one is stored. Each issue gets its own row: a line handed
  // out in two parts gives two rows, a line not yet handed out gives none, and without a single
  // issue the `empty` text stands in.
  const { no, date, orderDate, lines, replace, reason, comment } = request;
  return {
    title: "Bestellschein für Arbeitskleidung und Schutzausrüstung",
    label: `Bestellschein ${no}`,
    info: [
      ["Vollständiger Name", own(name), true],
      ["Antragsdatum", fmtDate(date)],
      ["Bestelldatum", fmtDate(orderDate) || "noch offen"],
      ["Bestellnummer", own(no)],
      ["Status", STATUS[statusOf(request)].label],
      ["Ersatz ausserhalb der Zuteilung", replace ? own(reason) : ""],
      ["Kommentar", own(comment)],
    ],
    blocks: [
      {
        title: "Bestellte Artikel",
        cols: [
          { label: "Artikel", w: 3 },
          { label: "Menge", w: 1, a: "r" },
          { label: "Kleider- oder Schuhgrösse", w: 2 },
        ],
        rows: lines.map(({ itemId, name, qty, size }) => [
          name,
          byId(items, itemId)?.unit === "Paar" ? `${qty} Paar` : own(qty),
          own(size),
        ]),
      },
      {
        title: "Ausgabe verfolgen",
        cols: [
          { label: "Artikel", w: 3 },
          { label: "Ausgabedatum", w: 2 },
          { label: "Ausgegebene Menge", w: 1.4, a: "r" },
        ],
        rows: lines.flatMap(({ name, issued }) =>
          issued.map(({ date, qty }) => [name, fmtDate(date), qty]),
        ),
        empty: "Noch keine Ausgabe erfasst.",
      },
    ],
    sign: ["Datum, Unterschrift Sekretariat", "Datum, Unterschrift Empfänger/in"],
  };
}
