// The dialog for a position's colour shade.

import { useState } from "preact/hooks";
import { byId } from "../../../core/base/records.ts";
import { MAX_SHADE, norm } from "../../../core/documents/editing/farbton.ts";
import { editItem } from "../../../core/documents/editing/items.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type Action, Field, Icon, modal } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { editItems, locked, work } from "./work.ts";

/**
 * Upper limit for the suggestions, which also ends the search through the documents early.
 */
const MOST_SUGGESTIONS = 40;

/**
 * The text being typed lives in a variable of this function as well as in the state of Shade: the
 * buttons belong to the dialog, outside Shade, and could not read its state.
 */
export function openColour(itemId: string): void {
  const item = byId(work().doc.items, itemId);
  if (!item || locked()) return;
  let typed = item.color ?? "";
  // Closes the dialog first, then writes the shade to the item by its id; undefined takes the
  // shade away.
  const keep = (color: string | undefined) => (close: () => void) => {
    close();
    editItems((items) => editItem(items, itemId, { color }));
  };
  const actions: Action[] = [
    { label: t("Abbrechen") },
    {
      label: t("Übernehmen"),
      cls: "btn-primary",
      icon: "check",
      // Normalised only at the click, from the text typed last. Where norm gives an empty code,
      // undefined is stored, so emptying the field works like removing the shade.
      onClick: (close) => keep(norm(typed).code || undefined)(close),
    },
  ];
  // Removing is offered only where there is a shade, and goes in front of the other buttons.
  if (item.color) {
    actions.unshift({
      label: t("Entfernen"),
      cls: "btn-ghost danger",
      onClick: keep(undefined),
    });
  }
  modal({
    size: "sm",
    enter: true,
    title: (
      <>
        <Icon name="palette" />
        {t("Farbton")}
      </>
    ),
    body: (
      <Shade
        first={typed}
        onChange={(text) => {
          typed = text;
        }}
      />
    ),
    actions,
  });
}

function Shade({ first, onChange }: { first: string; onChange(text: string): void }) {
  const [typed, setTyped] = useState(first);
  // The function itself is handed to useState, not its result, so the documents are searched once
  // when the dialog opens and not with each key.
  const [known] = useState(shadesInUse);
  // The same norm runs here as at the click on the button, so the hint shows the code that will be
  // stored.
  const { code, kind } = norm(typed);
  return (
    <Field label={t("NCS, RAL oder Bezeichnung des Herstellers")}>
      <SuggestInput
        words={known}
        maxLength={MAX_SHADE}
        example="NCS S 0502-Y · RAL 9010"
        value={typed}
        onChange={(text) => {
          setTyped(text);
          onChange(text);
        }}
      />
      <span class="hint" role="status">
        {code
          ? t("Auf dem Dokument: Farbton: {c}", { c: code })
          : t("z. B. NCS S 0502-Y, NCS S 1050-Y90R, RAL 9010")}
        {kind === "other" && ` · ${t("(keine NCS- oder RAL-Bezeichnung erkannt)")}`}
      </span>
    </Field>
  );
}

function shadesInUse(): string[] {
  const used = new Set<string>();
  for (const { items } of firm().docs) {
    for (const { color } of items) {
      if (color) used.add(color);
      // The set grows by one at a time and repeated shades do not count, so its size cannot jump
      // past the limit and an exact comparison is enough.
      if (used.size === MOST_SUGGESTIONS) return [...used];
    }
  }
  return [...used];
}
