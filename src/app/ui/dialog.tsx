// Dialogs on a stack, and the question that is answered with yes or no.

import { type ComponentChildren, render } from "preact";
import { t } from "../base/i18n.ts";
import { Button, IconButton } from "./buttons.tsx";
import type { IconName } from "./icons.ts";
import { addDialog, dialogRoot, removeDialog } from "./layers.ts";
import { Spin } from "./marks.tsx";
import { closeMenu } from "./menu.tsx";
import { focusUnread } from "./typed.tsx";

export type Close = (value?: unknown) => void;

export interface Action {
  label: string;
  cls?:
    | "btn-primary"
    | "btn-secondary"
    | "btn-danger"
    | "btn-ghost"
    | "btn-ghost danger"
    | "btn-ghost danger-text";
  icon?: IconName;
  id?: string;
  disabled?: boolean;
  /** What the button says while its work goes on. */
  busy?: string | undefined;
  /** Stands at the left, apart from the way out and the main button. */
  isAside?: boolean;
  /** Without it the button closes the dialog. A promise keeps it from being pressed again. */
  onClick?(close: Close, dialog: HTMLElement, button: HTMLButtonElement): unknown;
}

/** A function is called again at every `update`. */
type Content = ComponentChildren | (() => ComponentChildren);

export interface ModalSpec {
  title?: Content;
  body?: Content;
  size?: "sm" | "md" | "lg" | "xl" | "full" | undefined;
  actions?: readonly Action[];
  /** A short remark beside the buttons. */
  hint?: Content;
  onMount?(dialog: HTMLElement, close: Close): void;
  onClose?(value: unknown): void;
  /** Whether backdrop, close button and Escape may close the dialog. */
  dismiss?: boolean;
  cls?: string | undefined;
  /**
   * Enter in a line of text presses the main button. Only for dialogs that ask for a name, a password or a colour: nothing
   * is sent, booked or stored by a key in passing.
   */
  enter?: boolean | undefined;
  /** For what is chosen without typing. What was typed is known to the dialog itself. */
  hasChanges?(): boolean;
  /** Asked of whoever leaves, where something else than his changes is at stake. */
  question?(): Question | undefined;
  /** What is typed here acts at once or only searches: nobody loses it. */
  isLive?: boolean;
}

export interface Dialog {
  el: HTMLElement;
  close: Close;
  dismiss: boolean;
  /** Whether something that was typed or chosen would be lost. */
  hasChanges(): boolean;
  /** Closes it as Escape does: with a question when something would be lost. Answers whether it is closed. */
  leave(): Promise<boolean>;
  /** For work that can't be called back: until its end nobody leaves the dialog, not by "Abbrechen" either. */
  hold<T>(work: () => Promise<T>): Promise<T>;
  onClose?(value: unknown): void;
  /** Draws the dialog again, with these parts changed. */
  update(changes?: Partial<ModalSpec>): void;
}

/** The ways out and the red buttons take nothing over that was typed. */
const STORES = /btn-(primary|secondary)/;

const FADE = 160;
const FOCUS_DELAY = 30;

const stack: Dialog[] = [];
let count = 0;

export function topModal(): Dialog | undefined {
  return stack.at(-1);
}

export function modal(first: ModalSpec): Dialog {
  let spec = first;
  const id = `dialog-${++count}`;
  const opener = document.activeElement;
  const scrim = document.createElement("div");
  scrim.className = "scrim";
  let closed = false;
  let isTouched = false;
  let isTyped = false;
  let isHeld = false;
  /** The question whether to leave. */
  let asked: Dialog | undefined;

  const close: Close = (value) => {
    if (closed) return;
    closed = true;
    asked?.close();
    scrim.classList.remove("open");
    setTimeout(() => {
      render(null, scrim);
      scrim.remove();
    }, FADE);
    stack.splice(stack.indexOf(dialog), 1);
    removeDialog(scrim);
    if (opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true });
    spec.onClose?.(value);
    dialog.onClose?.(value);
  };

  const draw = () => {
    const { title, body, size = "md", actions = [], hint, cls = "" } = spec;
    const buttons = (isAside: boolean) =>
      actions.map(
        (action, i) =>
          Boolean(action.isAside) === isAside && (
            <Button
              key={action.id ?? i}
              id={action.id}
              cls={action.cls ?? "btn-ghost"}
              icon={action.icon}
              disabled={action.disabled || (isHeld && !STORES.test(action.cls ?? ""))}
              work={action.busy}
              onClick={({ currentTarget }) => {
                if (!action.onClick) return close();
                // What can't be read is not stored, and never passed over in silence.
                if (STORES.test(action.cls ?? "") && focusUnread(dialog.el)) return;
                return action.onClick(close, dialog.el, currentTarget);
              }}
            >
              {action.label}
            </Button>
          ),
      );
    render(
      <div
        class={`dialog ${size} ${cls}`}
        role="dialog"
        aria-modal="true"
        aria-labelledby={title ? id : undefined}
        tabIndex={-1}
      >
        {title && (
          <div class="dialog-head">
            <h2 id={id}>{contentOf(title)}</h2>
            {dialog.dismiss && (
              <IconButton icon="x" label={t("Schließen")} onClick={() => dialog.leave()} />
            )}
          </div>
        )}
        <div class="dialog-body">{contentOf(body)}</div>
        {actions.length > 0 && (
          <div class="dialog-foot">
            <div class="aside">
              {buttons(true)}
              {hint && <p class="hint">{contentOf(hint)}</p>}
            </div>
            {buttons(false)}
          </div>
        )}
      </div>,
      scrim,
    );
  };

  const dialog: Dialog = {
    el: scrim,
    close,
    dismiss: spec.dismiss ?? true,
    hasChanges: () => !spec.isLive && (isTyped || Boolean(spec.hasChanges?.())),
    async leave() {
      if (!dialog.dismiss) return false;
      if (dialog.hasChanges()) {
        const answer = confirm(spec.question?.() ?? dropping());
        asked = topModal();
        const isSure = await answer;
        asked = undefined;
        if (!isSure) return closed;
      }
      close();
      return true;
    },
    async hold(work) {
      const { dismiss } = dialog;
      const set = (held: boolean) => {
        isHeld = held;
        dialog.dismiss = !held && dismiss;
        dialog.update();
      };
      set(true);
      try {
        return await work();
      } finally {
        set(false);
      }
    },
    update(changes) {
      if (closed) return;
      spec = { ...spec, ...changes };
      draw();
    },
  };
  // Lists look for the room that they have as soon as they are drawn.
  dialogRoot().append(scrim);
  try {
    draw();
  } catch (error) {
    scrim.remove();
    throw error;
  }
  dialog.el = scrim.firstElementChild as HTMLElement;

  scrim.addEventListener("mousedown", (event) => {
    if (event.target !== scrim || !dialog.dismiss) return;
    event.preventDefault();
    if (spec.isLive || !(isTouched || dialog.hasChanges())) close();
  });
  // What is typed counts when its field is left, and may change what the dialog shows: the button that is being pressed
  // stays under the mouse.
  scrim.addEventListener("pointerdown", ({ target }) => {
    if (!(target as Element).closest(".dialog-head, .dialog-foot")) return;
    const { style } = dialog.el;
    style.height = `${dialog.el.getBoundingClientRect().height}px`;
    const release = () => setTimeout(() => style.removeProperty("height"));
    addEventListener("pointerup", release, { once: true });
  });
  scrim.addEventListener("input", ({ target }) => {
    isTouched = true;
    // A password is typed anew each time.
    isTyped ||= !(target as Element).closest(".peek");
  });
  if (spec.enter) scrim.addEventListener("keydown", (event) => pressDefault(event, dialog.el));
  stack.push(dialog);
  addDialog(scrim);
  // A quick Escape is faster than the next picture.
  requestAnimationFrame(() => scrim.classList.toggle("open", !closed));
  // The keys must not reach what lies behind, not even before a field has the focus.
  dialog.el.focus({ preventScroll: true });
  spec.onMount?.(dialog.el, close);
  const field = firstField(dialog.el);
  setTimeout(() => {
    const { activeElement } = document;
    // Whoever is quicker than the dialog keeps the field he has chosen, and the place to which he has scrolled.
    const isChosen = activeElement !== dialog.el && dialog.el.contains(activeElement);
    const isScrolled = Boolean(dialog.el.querySelector(".dialog-body")?.scrollTop);
    if (!closed && !isChosen && !isScrolled) field?.focus();
  }, FOCUS_DELAY);
  return dialog;
}

/** What is asked of whoever is about to lose what he typed. */
export function dropping(): Question {
  return {
    title: t("Ungespeicherte Änderungen"),
    text: t("Sie haben Änderungen, die noch nicht gespeichert sind."),
    cancel: t("Weiter bearbeiten"),
    ok: t("Verwerfen"),
    danger: true,
  };
}

/** Whether a dialog holds what is stored nowhere else. */
export function canDialogsLose(): boolean {
  return stack.some((dialog) => dialog.hasChanges());
}

/** Before the screen changes. False when somebody wants to stay in a dialog. */
export async function leaveDialogs(): Promise<boolean> {
  for (let top = topModal(); top?.dismiss; top = topModal()) {
    if (!(await top.leave())) return false;
  }
  return true;
}

function pressDefault(event: KeyboardEvent, dialog: HTMLElement): void {
  if (event.key !== "Enter" || event.defaultPrevented || event.isComposing) return;
  if (!(event.target as HTMLElement).matches("input:not([type=checkbox], [type=radio])")) return;
  const main = dialog.querySelector<HTMLElement>(".dialog-foot .btn-primary:not(:disabled)");
  if (!main) return;
  event.preventDefault();
  main.click();
}

// Only the uppermost layer closes: whoever leaves a menu in a dialog keeps what he typed there.
document.addEventListener("keydown", (event) => {
  if (event.key !== "Escape" || event.defaultPrevented || event.isComposing) return;
  const top = topModal();
  if (closeMenu()) {
    event.preventDefault();
  } else if (top?.dismiss) {
    event.preventDefault();
    void top.leave();
  }
});

function contentOf(content: Content): ComponentChildren {
  return typeof content === "function" ? content() : content;
}

/** Leads to the first field that is marked as wrong. */
export function focusFault(root: ParentNode): boolean {
  const field = root.querySelector<HTMLElement>(`.is-error ${FIELDS}`);
  field?.focus();
  return field !== null;
}

const FIELDS = ':is(input:not([type="hidden"]), textarea, select):not(:disabled)';

function firstField(dialog: HTMLElement): HTMLElement | null {
  return dialog.querySelector<HTMLElement>("[autofocus]") ?? dialog.querySelector(FIELDS);
}

export interface Question {
  title?: string;
  text?: ComponentChildren;
  ok?: string;
  cancel?: string;
  danger?: boolean;
}

/** Answers true only when the user pressed the confirming button. */
export function confirm(question: Question): Promise<boolean> {
  const { title = t("Bitte bestätigen"), text, ok = t("OK"), danger = false } = question;
  return new Promise((resolve) => {
    modal({
      title,
      size: "sm",
      body: <p>{text}</p>,
      actions: [
        { label: question.cancel ?? t("Abbrechen"), onClick: (close) => close(false) },
        {
          label: ok,
          cls: danger ? "btn-danger" : "btn-primary",
          onClick: (close) => close(true),
        },
      ],
      onClose: (value) => resolve(value === true),
    });
  });
}

/** For work that replaces what the screens show: whoever could go on typing meanwhile would lose it. */
export async function whileWaiting<T>(title: string, work: () => Promise<T>): Promise<T> {
  const notice = modal({
    title,
    size: "sm",
    dismiss: false,
    body: (
      <p role="status">
        <Spin /> {t("Bitte warten …")}
      </p>
    ),
  });
  try {
    return await work();
  } finally {
    notice.close();
  }
}
