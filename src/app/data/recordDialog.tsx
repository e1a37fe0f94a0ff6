// The dialog that makes or changes a record, of whatever kind. Other computers, phones and bank files replace and remove
// records while it is open, so it works on a copy, and finds the record again to write what was edited.

import type { ComponentChildren, ComponentType } from "preact";
import { clone, stableJSON } from "../../core/base/records.ts";
import { t, tFailure } from "../base/i18n.ts";
import {
  type Action,
  bindTo,
  type Close,
  type Dialog,
  Err,
  focusFault,
  Icon,
  type IconName,
  type ModalSpec,
  modal,
  toast,
} from "../ui/index.tsx";
import { flush, readOnly, save } from "./session.ts";

/** What keeps a record from being stored, by the name of the field that tells it. */
export type Faults<R> = { readonly [Name in keyof R]?: string | undefined };

export interface FormProps<R extends object> {
  /** What has been told so far. Whoever changes it without `bind` calls `update`. */
  draft: R;
  /** For the field that shows one part of the draft. */
  bind: ReturnType<typeof bindTo<R>>;
  faults: Faults<R>;
  update(): void;
}

interface RecordSpec<R extends object, Stored>
  extends Pick<ModalSpec, "size" | "cls" | "hint" | "enter"> {
  icon?: IconName;
  title: ComponentChildren;
  /** The one to change. Without it a new one is made. */
  record?: R | null | undefined;
  /** What the form begins with. */
  draft: R;
  Form: ComponentType<FormProps<R>>;
  /** What is stored of the draft: without blanks around its texts, for example. */
  tidy?(draft: R): R;
  check?(entered: R): Faults<R>;
  /**
   * Stores what was entered, as `storeIn` does for a list, and answers the stored record: nothing when it is gone. What
   * it throws is told in the dialog.
   */
  store(entered: R, opened: R | undefined): Stored | undefined | Promise<Stored | undefined>;
  /** The notice as soon as all is on the disk. */
  saved?: string | ((stored: Stored) => string);
  /** What is odd about the stored record. It stands below the notice. */
  warning?(stored: Stored): string | undefined;
  after?(stored: Stored): unknown;
  /** The button that stores, and what it says while that takes its time. */
  ok?: string;
  busy?: string;
  /** Deletes the record and closes the dialog. A new one has none. */
  remove?: ((close: Close) => unknown) | null | undefined;
  /** Other things to do with the record, at the left. */
  extra?: readonly Action[];
}

export function recordDialog<R extends object, Stored extends object = R>(
  spec: RecordSpec<R, Stored>,
): Dialog | undefined {
  if (readOnly()) return undefined;
  const { icon, title, size, cls, hint, enter, remove, extra = [], Form, saved } = spec;
  const opened = spec.record ? clone(spec.record) : undefined;
  const draft = clone(spec.draft);
  const begun = stableJSON(draft);
  let faults: Faults<R> = {};
  let failure = "";

  const tell = (text: string) => {
    failure = text;
    dialog.update();
  };
  const store = async (close: Close) => {
    const copy = clone(draft);
    const entered = spec.tidy?.(copy) ?? copy;
    faults = spec.check?.(entered) ?? {};
    tell("");
    if (focusFault(dialog.el)) return;
    let stored: Stored | undefined;
    try {
      stored = await dialog.hold(async () => spec.store(entered, opened));
    } catch (error) {
      console.error(error);
      return tell(tFailure(error));
    }
    if (!stored) return tell(t("Dieser Eintrag wurde inzwischen gelöscht."));
    save();
    close();
    spec.after?.(stored);
    if (saved && (await flush())) toast(typeof saved === "string" ? saved : saved(stored));
    const warning = spec.warning?.(stored);
    if (warning) toast(warning, { kind: "err" });
  };

  const bind = bindTo(draft, (name) => {
    faults = { ...faults, [name]: undefined };
    dialog.update();
  });
  const asides: Action[] = [...extra];
  if (remove) {
    asides.unshift({ label: t("Löschen"), cls: "btn-ghost danger-text", onClick: remove });
  }
  const dialog = modal({
    size,
    cls,
    hint,
    enter,
    hasChanges: () => stableJSON(draft) !== begun,
    title: (
      <>
        {icon && <Icon name={icon} />}
        {title}
      </>
    ),
    body: () => (
      <>
        <Form draft={draft} bind={bind} faults={faults} update={() => dialog.update()} />
        <Err text={failure} />
      </>
    ),
    actions: [
      ...asides.map((action) => ({ ...action, isAside: true })),
      { label: t("Abbrechen") },
      {
        label: spec.ok ?? t("Speichern"),
        cls: "btn-primary",
        icon: "check",
        busy: spec.busy,
        onClick: store,
      },
    ],
  });
  return dialog;
}
