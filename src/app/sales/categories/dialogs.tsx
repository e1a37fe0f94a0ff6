/*
 * Shows the offer categories and lets the user change them, in a list dialog and in a small dialog
 * for a single name. The list is read anew from the store each time it is drawn, and the change
 * signal brings it up to date after a row or the name dialog has altered something. Records are
 * passed around for display, but a rename, a new colour or a deletion goes by id to the stored
 * one. Deleting a category leaves its offers in place.
 */
import type { VNode } from "preact";
import {
  isTaken,
  nPos,
  type OfferCategory,
  removeCategory,
} from "../../../core/sales/categories.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { readOnly, save } from "../../data/session.ts";
import {
  confirm,
  type Dialog,
  Field,
  Icon,
  IconButton,
  modal,
  TextInput,
} from "../../ui/index.tsx";
import { add, all, get, offersOf } from "./store.ts";
import "./cats.css";

/** The category's name in its colour; nothing for none. */
export function tag(category: OfferCategory | null | undefined): VNode | null {
  return category ? (
    <span class="tag cat" style={{ "--cat": category.color }} title={category.name}>
      {category.name}
    </span>
  ) : null;
}

/** Names a new category, or a given one anew. */
export function nameDialog(
  category: OfferCategory | null | undefined,
  then: (category: OfferCategory) => unknown,
): void {
  // The draft holds the name alone, so saving cannot write back an old colour or old positions
  // that the category had when the dialog opened.
  recordDialog<Named, OfferCategory>({
    size: "sm",
    icon: category ? "edit" : "plus",
    title: category ? t("Kategorie umbenennen") : t("Neue Kategorie"),
    draft: { name: category?.name ?? "" },
    Form: Name,
    tidy: ({ name }) => ({ name: name.trim() }),
    check({ name }) {
      if (!name) return { name: t("Bitte einen Namen angeben.") };
      // The category's own id goes along so that its present name does not count as taken when it
      // is saved unchanged. A new category has no id, and its name is compared with all.
      return {
        name: isTaken(name, all(), category?.id) ? t("Diese Kategorie gibt es schon.") : "",
      };
    },
    // add saves by itself; rename changes the record and makes no call to save.
    store: ({ name }) => (category ? rename(category.id, name) : add(name)),
    ok: category ? t("Speichern") : t("Anlegen"),
    after: then,
    enter: true,
  });
}

type Named = Pick<OfferCategory, "name">;

function Name({ bind, faults }: FormProps<Named>) {
  return (
    <Field label={t("Name")} error={faults.name}>
      <TextInput {...bind("name")} placeholder={t("z. B. Badsanierung, Fassade, Trockenbau")} />
    </Field>
  );
}

/**
 * Looks the category up again, because the one given to the dialog may have been removed since. In
 * that case the answer is undefined and nothing is changed. Otherwise the stored object itself is
 * altered, so whoever holds it sees the new name.
 */
function rename(id: string, name: string): OfferCategory | undefined {
  const category = get(id);
  return category && Object.assign(category, { name, updatedAt: Date.now() });
}

/** `then` runs when the dialog is left with "Fertig". */
export function manage(then?: () => unknown): Dialog | undefined {
  if (readOnly()) return undefined;
  // The body uses dialog before modal has answered it. That works because onLeave reads it only at
  // a click, when the constant has long been set; calling it during the first drawing would throw.
  const dialog = modal({
    title: (
      <>
        <Icon name="tag" />
        {t("Angebotskategorien")}
      </>
    ),
    isLive: true,
    body: <Categories onLeave={() => dialog.close()} />,
    actions: [
      {
        label: t("Neue Kategorie"),
        cls: "btn-secondary",
        icon: "plus",
        // Nothing is left to do afterwards: the list below listens for changes and shows the new
        // category itself.
        onClick: () => nameDialog(null, () => undefined),
      },
      {
        label: t("Fertig"),
        cls: "btn-primary",
        onClick(close) {
          // Closed first, so that whatever `then` opens does not meet this dialog still in front.
          close();
          then?.();
        },
      },
    ],
  });
  return dialog;
}

function Categories({ onLeave }: { onLeave(): void }) {
  // The value is not needed, only the redraw that it brings. all() answers the same array after a
  // change, so nothing else would tell this component to draw again.
  useChanges();
  if (all().length === 0) {
    return (
      <p class="muted">
        {t(
          "Noch keine Kategorien. Legen Sie z. B. „Badsanierung“ an, speichern Sie ein gutes Angebot als Katalog der Kategorie – jedes neue Angebot dieser Art beginnt dann mit diesen Positionen.",
        )}
      </p>
    );
  }
  return (
    <ul class="cats">
      {all().map((category) => (
        <Row key={category.id} category={category} onLeave={onLeave} />
      ))}
    </ul>
  );
}

function Row({ category, onLeave }: { category: OfferCategory; onLeave(): void }) {
  const { id, name, color, from } = category;
  // The origin is missing for a category that was never filled from a numbered offer. The empty
  // value is filtered out below, so the line ends without a loose separator: "3 Positionen im
  // Katalog · 2 Angebote".
  const facts = [
    tn(nPos(category), "{n} Position im Katalog", "{n} Positionen im Katalog"),
    tn(offersOf(id).length, "{n} Angebot", "{n} Angebote"),
    from && t("aus {n}", { n: from }),
  ];
  // The link for a new offer carries the category's id in its address and closes the dialog on the
  // way. This path does not run the `then` given to manage, which belongs to "Fertig" alone.
  return (
    <li>
      <input
        type="color"
        value={color}
        title={t("Farbe")}
        aria-label={`${t("Farbe")}: ${name}`}
        onChange={({ currentTarget }) => paint(id, currentTarget.value)}
      />
      <span class="grow-1">
        <b>{name}</b>
        <small>{facts.filter(Boolean).join(" · ")}</small>
      </span>
      <a class="btn btn-secondary btn-sm" href={`#/neu/angebot?kat=${id}`} onClick={onLeave}>
        <Icon name="plus" />
        {t("Angebot")}
      </a>
      <IconButton
        icon="edit"
        label={t("Umbenennen")}
        cls="btn-ghost btn-sm"
        onClick={() => nameDialog(category, () => undefined)}
      />
      <IconButton
        icon="trash"
        label={t("Löschen")}
        cls="btn-ghost btn-sm danger"
        onClick={() => remove(category)}
      />
    </li>
  );
}

/**
 * Asks nothing about read-only access; manage does that before it shows any row.
 */
function paint(id: string, color: string): void {
  const category = get(id);
  if (!category) return;
  category.color = color;
  save();
}

async function remove({ id, name }: OfferCategory): Promise<void> {
  // The count only chooses the wording: none, one or several offers. It is taken before the
  // question and plays no part in the deletion.
  const offers = offersOf(id).length;
  const isSure = await confirm({
    title: t("Kategorie löschen?"),
    text: offers
      ? tn(
          offers,
          "„{c}“ und ihr Katalog werden gelöscht. Das Angebot bleibt erhalten, nur ohne Kategorie.",
          "„{c}“ und ihr Katalog werden gelöscht. Die {n} Angebote bleiben erhalten, nur ohne Kategorie.",
          { c: name },
        )
      : t("„{c}“ und ihr Katalog werden gelöscht.", { c: name }),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  removeCategory(firm(), id);
  save();
}
