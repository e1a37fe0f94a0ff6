// The dialog of something that a vehicle holds. Whoever may only read sees the same form, and can't change it.

import type { ComponentChildren } from "preact";
import { clone } from "../../../core/base/records.ts";
import { t } from "../../base/i18n.ts";
import { recordDialog } from "../../data/recordDialog.tsx";
import { bindTo, Icon, modal } from "../../ui/index.tsx";
import { mayChange } from "../records.ts";

type Spec<Draft extends object, Stored extends object> = Parameters<
  typeof recordDialog<Draft, Stored>
>[0];

/** The fields of such a form. Its files stand outside: everybody may open them. */
export function PartFields({ children }: { children: ComponentChildren }) {
  return (
    <fieldset class="grid" disabled={!mayChange()}>
      {children}
    </fieldset>
  );
}

export function partDialog<Draft extends object, Stored extends object>(
  spec: Spec<Draft, Stored>,
): void {
  if (mayChange()) {
    recordDialog(spec);
    return;
  }
  const { icon, title, Form } = spec;
  const draft = clone(spec.draft);
  modal({
    title: (
      <>
        {icon && <Icon name={icon} />}
        {title}
      </>
    ),
    body: <Form draft={draft} bind={bindTo(draft)} faults={{}} update={() => {}} />,
    actions: [{ label: t("Abbrechen") }],
  });
}
