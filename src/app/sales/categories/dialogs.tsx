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
import { readOnly, save } from "../../data/session.ts";
import {
  $,
  type Close,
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
  if (readOnly()) return;
  let typed = category?.name ?? "";
  let problem = "";

  const problemOf = (name: string) => {
    if (!name) return t("Bitte einen Namen angeben.");
    if (isTaken(name, all(), category?.id)) return t("Diese Kategorie gibt es schon.");
    if (category && !get(category.id)) return t("Dieser Eintrag wurde inzwischen gelöscht.");
    return "";
  };
  const store = (close: Close) => {
    const name = typed.trim();
    problem = problemOf(name);
    dialog.update();
    if (problem) {
      $("input", dialog.el)?.focus();
      return;
    }
    const named = category ? rename(category.id, name) : add(name);
    close();
    if (named) then(named);
  };

  const dialog = modal({
    size: "sm",
    title: (
      <>
        <Icon name={category ? "edit" : "plus"} />
        {category ? t("Kategorie umbenennen") : t("Neue Kategorie")}
      </>
    ),
    body: () => (
      <Field label={t("Name")} error={problem}>
        <TextInput
          value={typed}
          placeholder={t("z. B. Badsanierung, Fassade, Trockenbau")}
          onChange={(text) => {
            typed = text;
          }}
        />
      </Field>
    ),
    actions: [
      { label: t("Abbrechen") },
      { label: category ? t("Speichern") : t("Anlegen"), cls: "btn-primary", onClick: store },
    ],
  });
}

function rename(id: string, name: string): OfferCategory | undefined {
  const category = get(id);
  if (!category) return undefined;
  category.name = name;
  category.updatedAt = Date.now();
  save();
  return category;
}

/** `then` runs when the dialog is left with "Fertig". */
export function manage(then?: () => unknown): Dialog | undefined {
  if (readOnly()) return undefined;
  const dialog = modal({
    title: (
      <>
        <Icon name="tag" />
        {t("Angebotskategorien")}
      </>
    ),
    body: <Categories onLeave={() => dialog.close()} />,
    actions: [
      {
        label: t("Neue Kategorie"),
        cls: "btn-secondary",
        icon: "plus",
        onClick: () => nameDialog(null, () => undefined),
      },
      {
        label: t("Fertig"),
        cls: "btn-primary",
        onClick(close) {
          close();
          then?.();
        },
      },
    ],
  });
  return dialog;
}

function Categories({ onLeave }: { onLeave(): void }) {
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
  const facts = [
    tn(nPos(category), "{n} Position im Katalog", "{n} Positionen im Katalog"),
    tn(offersOf(id).length, "{n} Angebot", "{n} Angebote"),
    from && t("aus {n}", { n: from }),
  ];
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

function paint(id: string, color: string): void {
  const category = get(id);
  if (!category) return;
  category.color = color;
  save();
}

async function remove({ id, name }: OfferCategory): Promise<void> {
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
