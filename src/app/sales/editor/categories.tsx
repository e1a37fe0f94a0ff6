// The kind of work that an offer belongs to, and the positions that such offers begin with.

import type { Doc } from "../../../core/documents/doc.ts";
import type { OfferCategory } from "../../../core/sales/categories.ts";
import { T, t, tn } from "../../base/i18n.ts";
import { confirm, Field, LateSelect, type MenuItem, modal, toast } from "../../ui/index.tsx";
import * as cats from "../categories/index.ts";
import { edit, locked, redraw, work } from "./work.ts";

/**
 * The value of the entry that makes a new category. pickCat tells it from an id by comparison, so
 * no category may have this id.
 */
const NEW = "+";

/**
 * A category id in the document that cats.get does not find is shown as the entry without a
 * category; drawing the field does not change the document.
 */
export function CategoryField({ doc, cls }: { doc: Doc; cls: string }) {
  const choices: [string, string][] = [
    ["", t("— ohne Kategorie —")],
    ...cats.all().map((category): [string, string] => [category.id, labelOf(category)]),
    [NEW, t("+ Neue Kategorie …")],
  ];
  return (
    <Field cls={cls} label={<T k="Kategorie" />} hint={t("intern, nicht auf dem Dokument")}>
      <LateSelect
        id="doc-cat"
        value={cats.get(doc.cat)?.id ?? ""}
        choices={choices}
        onChange={pickCat}
      />
    </Field>
  );
}

/**
 * The count appears only if the category has items: a count of 3 gives the name, a dot and "3
 * Positionen", an empty category just its name, because the false is filtered out.
 */
function labelOf(category: OfferCategory): string {
  const n = cats.nPos(category);
  const count = category.items.length > 0 && tn(n, "{n} Position", "{n} Positionen");
  return [category.name, count].filter(Boolean).join(" · ");
}

function pickCat(id: string): void {
  const { doc } = work();
  if (id === NEW) {
    // The choice goes back to what it was until the category has its name.
    redraw();
    // The work may have moved on to another document by the time the category is made, so the id
    // from before the dialog decides whether it is still set.
    cats.nameDialog(null, (made) => {
      if (work().doc.id === doc.id) edit({ cat: made.id });
    });
    return;
  }
  // The empty choice is stored as undefined. The category is set before any question about
  // positions, so declining to take those over leaves the new category in place.
  edit({ cat: id || undefined });
  const category = cats.get(id);
  if (!category?.items.length || locked()) return;
  // Only rows of kind item with more than blanks in their name count as content. A document with
  // two unnamed items therefore has its rows replaced without a question.
  const isEmpty = !doc.items.some(({ kind, name }) => kind === "item" && name.trim());
  if (isEmpty) take(category, "replace");
  else ask(category);
}

function ask(category: OfferCategory): void {
  const { id, name } = category;
  const docId = work().doc.id;
  // Makes the click handler for one way of taking over. The category is looked up again by id at
  // the click, as it may have changed or gone while the question stood open.
  const answer = (how: "append" | "replace") => (close: () => void) => {
    close();
    const chosen = cats.get(id);
    if (chosen && work().doc.id === docId) take(chosen, how);
  };
  modal({
    title: t("Positionen der Kategorie übernehmen?"),
    size: "sm",
    body: (
      <p>
        {t("Die Kategorie „{c}“ hat {n} Positionen im Katalog. Ihr Angebot hat schon Positionen.", {
          c: name,
          n: cats.nPos(category),
        })}
      </p>
    ),
    actions: [
      { label: t("Nein, behalten") },
      { label: t("Anhängen"), cls: "btn-secondary", onClick: answer("append") },
      { label: t("Ersetzen"), cls: "btn-primary", onClick: answer("replace") },
    ],
  });
}

function take(category: OfferCategory, how: "append" | "replace"): void {
  // The new rows are worked out inside the edit, from the document that edit hands over, so that
  // appending builds on its current items.
  edit((doc) => {
    const taken = cats.itemsFor(category, doc);
    return { ...doc, items: how === "append" ? [...doc.items, ...taken] : taken };
  });
  toast(takenText(cats.nPos(category), category.name));
}

export function takenText(n: number, c: string): string {
  return tn(
    n,
    "{n} Position aus der Kategorie „{c}“ übernommen.",
    "{n} Positionen aus der Kategorie „{c}“ übernommen.",
    { c },
  );
}

/** For the button that appends positions of any category. */
export function categoryItems(): MenuItem[] {
  return filled().map((category) => ({
    label: labelOf(category),
    onClick: () => take(category, "append"),
  }));
}

export function filled(): OfferCategory[] {
  return cats.all().filter(({ items }) => items.length > 0);
}

/** The offer's positions become those that new offers of its category begin with. */
export async function keepCat(): Promise<void> {
  const { cat } = work().doc;
  const asked = cats.get(cat);
  // A category without items takes the document's positions at once; otherwise the user has to
  // agree first.
  if (!asked || !(asked.items.length === 0 || (await mayReplace(asked)))) return;
  // Looked up a second time because the category may have changed or gone while the question was
  // open.
  const category = cats.get(cat);
  if (!category) return;
  cats.keep(category, work().doc);
  toast(
    t("Gespeichert: neue Angebote der Kategorie „{c}“ beginnen mit diesen Positionen.", {
      c: category.name,
    }),
  );
}

function mayReplace(category: OfferCategory): Promise<boolean> {
  const [n, m] = [cats.nPos(category), cats.nPos(work().doc)];
  return confirm({
    title: t("Katalog der Kategorie ersetzen?"),
    text: t(
      "„{c}“ hat schon {n} Positionen. Sie werden durch die {m} Positionen dieses Angebots ersetzt.",
      { c: category.name, n, m },
    ),
    ok: t("Ersetzen"),
  });
}
