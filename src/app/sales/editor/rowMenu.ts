// The rare actions of a position.

import { newItem } from "../../../core/data/index.ts";
import type { Item } from "../../../core/documents/doc.ts";
import {
  duplicate,
  insertAfter,
  moveBy,
  removeItem,
} from "../../../core/documents/editing/items.ts";
import { keepService } from "../../../core/documents/editing/services.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { type MenuItem, toast } from "../../ui/index.tsx";
import { editPicture } from "../pictures/dialog.tsx";
import { focusRow } from "./adding.ts";
import { openColour } from "./colour.tsx";
import { editItems, lang, work } from "./work.ts";

/**
 * False or undefined stands for an entry that doesn't suit the kind of row, which lets the list be
 * written with && in its final order.
 */
type Entries = (MenuItem | false | undefined)[];

/**
 * Looks the row up by id when the entries are asked for. A row isn't told its index and isn't
 * redrawn when it merely changes place, so the first and last position have to be found here for
 * the two arrows.
 */
export function rowItems(id: string): Entries {
  const { items } = work().doc;
  const at = items.findIndex((item) => item.id === id);
  const item = items[at];
  // The id may be gone from the document: findIndex then gives -1, and there is no item at that
  // index.
  if (!item) return [];
  const { kind, color, img } = item;
  // Returns the click handler instead of moving at once; -1 is up, 1 is down.
  const move = (step: 1 | -1) => () => {
    // The row takes the focus along.
    focusRow(id, ".row-menu");
    editItems((rows) => moveBy(rows, id, step));
  };
  return [
    {
      label: t("Duplizieren"),
      icon: "copy",
      onClick: () => editItems((rows) => duplicate(rows, id)),
    },
    kind === "item" && {
      label: color ? t("Farbton ändern") : t("Farbton (NCS / RAL) …"),
      icon: "palette",
      onClick: () => openColour(id),
    },
    (kind === "item" || kind === "text") && {
      label: img ? t("Bild bearbeiten") : t("Bild einfügen …"),
      icon: "image",
      onClick: () => editPicture(id),
    },
    {
      label: t("Seitenumbruch danach einfügen"),
      icon: "file",
      onClick: () => editItems((rows) => insertAfter(rows, id, newItem(firm(), "break"))),
    },
    { label: t("Nach oben"), icon: "arrowUp", disabled: at === 0, onClick: move(-1) },
    {
      label: t("Nach unten"),
      icon: "arrowDown",
      disabled: at === items.length - 1,
      onClick: move(1),
    },
    kind === "item" && {
      label: t("Im Leistungskatalog speichern"),
      icon: "leaf",
      onClick: () => saveToCatalog(item),
    },
    { divider: true },
    {
      label: t("Entfernen"),
      icon: "trash",
      danger: true,
      onClick: () => remove(id, at),
    },
  ];
}

/** The keyboard goes on in the row that takes its place. */
function remove(id: string, at: number): void {
  editItems((rows) => {
    const left = removeItem(rows, id);
    // Of A, B and C, removing B (at 1) leads to C, which is now at 1. Removing C (at 2) is capped
    // to 1 and leads to B. When the last remaining row goes, the index is -1, next is undefined
    // and no focus is asked for.
    const next = left[Math.min(at, left.length - 1)];
    if (next) focusRow(next.id, ".row-menu");
    return left;
  });
}

function saveToCatalog(item: Item): void {
  // A name of nothing but spaces counts as missing too.
  if (!item.name.trim()) {
    toast(t("Bitte zuerst eine Bezeichnung eingeben."), { kind: "err" });
    return;
  }
  // The answer tells an updated service from a new one and picks the message. Saving comes
  // afterwards, so that the changed catalogue is what gets stored.
  const isKnown = keepService(firm().catalog, item, lang());
  save();
  toast(isKnown ? t("Leistung im Katalog aktualisiert.") : t("Leistung im Katalog gespeichert."));
}
