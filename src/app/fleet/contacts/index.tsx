// The address book, its place in the search, and the contacts of a vehicle.

import { getLang, type Lang } from "../../../core/base/i18n.ts";
import { joined } from "../../../core/base/text.ts";
import { type BookRow, matcher } from "../../../core/contacts/book.ts";
import { onChange } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { setBeginning } from "../../frame/newMenu.tsx";
import { go, registerView, screen, type View } from "../../frame/router.tsx";
import { addSection } from "../../frame/search/index.tsx";
import { join } from "../joins.ts";
import { edit } from "./dialog.tsx";
import { AddressBook, shown } from "./page.tsx";
import { keyOf, originOf, roleOf, rowsOf } from "./rows.ts";
import { VehicleContacts } from "./vehicle.tsx";
import "./contacts.css";

export { edit, rowsOf };

const page = screen(AddressBook);

export const mount: View["mount"] = (area, params, keep) => {
  if (params.q !== undefined) {
    // Whoever is looked for may be in any category.
    Object.assign(shown, { q: params.q, cat: "" });
    history.replaceState(null, "", "#/adressbuch");
  }
  page.mount(area, params, keep);
};

export const title = () => t("Adressbuch");

registerView("contacts", { mount, title });
join({ contacts: VehicleContacts });

const addressOf = (words: string) => `/adressbuch?q=${encodeURIComponent(words)}`;

setBeginning("Neuer Kontakt", () =>
  edit(null, {}, (stored) => stored && go(addressOf(stored.company || stored.name))),
);

const MOST_HITS = 5;

/** Thousands of names are put in order once for every change of the firm, not for every key press. */
let known: { data: unknown; lang: Lang; rows: readonly BookRow[] } | undefined;
onChange(() => {
  known = undefined;
});

function knownRows(): readonly BookRow[] {
  const data = firm();
  const lang = getLang();
  if (known?.data !== data || known.lang !== lang) known = { data, lang, rows: rowsOf() };
  return known.rows;
}

addSection("Adressbuch", {
  view: "contacts",
  find({ text }) {
    const isFound = matcher(text);
    const hits = [];
    for (const row of knownRows()) {
      if (hits.length === MOST_HITS) break;
      if (!isFound(row)) continue;
      const { company, name, phone, mobile, email } = row;
      hits.push({
        id: keyOf(row),
        icon: "book" as const,
        // Of some people only the number is known.
        title: joined(" · ", company, name) || originOf(row),
        sub: joined(" · ", roleOf(row), phone || mobile, email),
        path: addressOf(joined(" ", company, name) || phone || email),
      });
    }
    return hits;
  },
});
