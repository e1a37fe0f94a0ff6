// Fields whose text stands for a number or a day. While somebody types, his text stays as it is. What can't be read stays
// too: it is marked, and the value remains what it was, until another one is filled in.

import type { ComponentChildren } from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { fmtDate, type ISODate, todayISO } from "../../core/base/dates.ts";
import { fmtNum, readCount, readNum } from "../../core/base/money.ts";
import { isWholeDate, readDate } from "../../core/base/typed.ts";
import { t } from "../base/i18n.ts";
import { Calendar } from "./calendar.tsx";
import { Fault, type InputAttributes, useShown } from "./fields.tsx";
import "./figures.ts";
import { Icon } from "./marks.tsx";
import { closeMenu, popover } from "./menu.tsx";

interface Meaning<Value> {
  write(value: Value | null | undefined): string;
  read(text: string): Value | undefined;
  /** Whether the text may be told before the field is left. */
  isWhole?(text: string): boolean;
  refusal(text: string): string;
  onChange(value: Value): void;
}

function useTyped<Value>(props: { value?: Value; fills?: number }, meaning: Meaning<Value>) {
  const { write, read, isWhole = () => true, onChange } = meaning;
  const [typed, setTyped] = useState<string | null>(null);
  const [isRefused, setRefused] = useState(false);
  const [shown, tell] = useShown(props);
  /** What the field stood for when the typing began. */
  const before = useRef<{ text: string; value: Value | undefined; isTold?: boolean }>(null);
  const standing = write(shown);
  /** What the field stands for while it shows a text that can't be read. */
  const beside = useRef<string>(null);
  const filled = `${props.fills} ${standing}`;

  const set = (value: Value) => {
    tell(value);
    onChange(value);
  };
  const understand = (text: string) => {
    const { current } = before;
    // Decimals that the field doesn't show are still those of its number.
    return (text === current?.text ? current.value : undefined) ?? read(text);
  };
  const type = (text: string) => {
    before.current ??= { text: standing, value: shown };
    setTyped(text);
    setRefused(false);
    const value = isWhole(text) ? understand(text) : undefined;
    const { current } = before;
    // The end of the program may come before that of the typing: then half a figure counts for nothing.
    const next = value === undefined && current.isTold ? (current.value ?? read("")) : value;
    if (next === undefined || next === shown) return;
    current.isTold = true;
    set(next);
  };
  const settle = () => {
    before.current = null;
    setTyped(null);
    setRefused(false);
  };
  const leave = (input: HTMLInputElement) => {
    if (typed === null) return;
    const value = understand(typed);
    if (value !== undefined) {
      if (value !== shown) set(value);
      return settle();
    }
    // The button that is pressed now asks before the next drawing.
    input.ariaInvalid = "true";
    setRefused(true);
    // The beginning of the text may have been told. If not, a value that was filled in meanwhile stays.
    const { current } = before;
    const old = (current?.isTold ? current.value : shown) ?? read("");
    if (old !== undefined) set(old);
  };
  if (!isRefused) beside.current = null;
  else if (beside.current === null) beside.current = filled;
  else if (beside.current !== filled) settle();

  return {
    shown,
    /** For a value that was chosen, not typed. */
    choose(value: Value) {
      settle();
      if (value !== shown) set(value);
    },
    leave,
    field(more: InputAttributes) {
      return {
        type: "text",
        autocomplete: "off",
        ...more,
        value: typed ?? standing,
        "aria-invalid": isRefused,
        onInput: (event) => type(event.currentTarget.value),
        onBlur(event) {
          leave(event.currentTarget);
          more.onBlur?.(event);
        },
        onKeyDown(event) {
          if (event.key === "Enter") leave(event.currentTarget);
          more.onKeyDown?.(event);
        },
      } satisfies preact.InputHTMLAttributes<HTMLInputElement>;
    },
    refusal: isRefused && <Refusal text={meaning.refusal(typed?.trim() ?? "")} />,
  };
}

let isPressed = false;
for (const kind of ["pointerdown", "pointerup", "pointercancel"] as const) {
  addEventListener(kind, () => (isPressed = kind === "pointerdown"), true);
}

/** It waits until the mouse is released: else it would push the button away that is being pressed. */
export function WhenReleased({ children }: { children: ComponentChildren }) {
  const [isShown, show] = useState(!isPressed);
  useEffect(() => {
    if (isShown) return;
    const soon = () => setTimeout(() => show(true));
    if (!isPressed) return void soon();
    addEventListener("pointerup", soon, { once: true });
    return () => removeEventListener("pointerup", soon);
  }, [isShown]);
  return isShown && <>{children}</>;
}

export function Refusal({ text }: { text: string }) {
  return (
    <WhenReleased>
      <Fault text={text} />
    </WhenReleased>
  );
}

/** Takes what is still being typed as it stands: whoever saves by key does not leave the field. */
export function settleField(): void {
  const field = document.activeElement;
  if (!(field instanceof HTMLElement && field.matches("select, input[aria-invalid]"))) return;
  field.blur();
  if (!document.hasFocus()) field.dispatchEvent(new FocusEvent("blur"));
  field.focus({ preventScroll: true });
}

// Before anybody asks whether something is still to be stored.
addEventListener("beforeunload", settleField);

/** Whatever can't be read. One that was locked meanwhile keeps nobody waiting, nor does a dialog that fades out. */
const UNREAD = 'input[aria-invalid="true"]:enabled:not(.scrim[inert] *)';
/** Without fields that only choose what is shown, or whose text is kept as it stands. */
const UNSTORED = `${UNREAD}:not([data-live])`;

/** Whether a text would go with its screen. */
export function canTextBeLost(): boolean {
  return document.querySelector(UNSTORED) !== null;
}

/** Whoever has given up what he typed isn't asked about it again. */
export function giveTextUp(): void {
  for (const field of document.querySelectorAll(UNSTORED)) field.removeAttribute("aria-invalid");
}

/** Leads to the first field whose text can't be read. */
export function focusUnread(root: ParentNode): boolean {
  const field = root.querySelector<HTMLElement>(UNREAD);
  // It may stand in a line that somebody has closed.
  field?.closest("details")?.setAttribute("open", "");
  field?.focus();
  return field !== null;
}

// ---- Numbers ----

interface NumberLook extends InputAttributes {
  /** Decimals that are shown at least and at most. What is typed is told in full. */
  least?: number;
  most?: number;
  /** A whole number from 0 on, without signs between its thousands: of days, accounts or documents. */
  isCount?: boolean;
  /** In place of "input". */
  cls?: string;
}

/** An empty field stands for 0, which shows as nothing when `blank` is 0; or, with null, for no number at all. */
type NumberProps = NumberLook &
  (
    | { value: number | null | undefined; onChange(value: number): void; blank?: 0 }
    | { value: number | null | undefined; onChange(value: number | null): void; blank: null }
  );

/** A number as the firm's country writes it. */
export function NumberInput(props: NumberProps) {
  const { value: _, onChange, blank, least = 0, most = 3, isCount, ...rest } = props;
  const { cls = "input", ...attributes } = rest;
  const { field, refusal } = useTyped<number | null>(props, {
    write(value) {
      if (blank === 0 && !value) return "";
      return isCount ? String(value ?? "") : fmtNum(value, most, least);
    },
    read(text) {
      if (!text.trim()) return blank === null ? null : 0;
      return isCount ? readCount(text) : readNum(text);
    },
    refusal: (n) =>
      isCount ? t("Bitte eine ganze Zahl ab 0 eingeben.") : t("„{n}“ ist keine Zahl.", { n }),
    onChange: onChange as (value: number | null) => void,
  });
  return (
    <>
      <input
        inputMode={isCount ? "numeric" : "decimal"}
        {...field(attributes)}
        class={`${cls} num`}
        // Like the Tab key, the first click takes the whole figure. The next one sets the caret.
        onMouseDown={(event) => {
          const { button, currentTarget } = event;
          if (button !== 0 || document.activeElement === currentTarget) return;
          event.preventDefault();
          currentTarget.select();
          // The field that was left may change this one too.
          let isTyped = false;
          const note = () => (isTyped = true);
          currentTarget.addEventListener("input", note, { once: true });
          setTimeout(() => {
            currentTarget.removeEventListener("input", note);
            if (!isTyped && document.activeElement === currentTarget) currentTarget.select();
          });
        }}
      />
      {refusal}
    </>
  );
}

// ---- Days ----

interface DateProps extends InputAttributes {
  value: ISODate | null | undefined;
  /** "" for an empty field. */
  onChange(day: ISODate): void;
  /** How often the screen has filled the field: what can't be read also gives way to the day that stood there before. */
  fills?: number;
  cls?: string;
}

/** A date is typed with or without points and year, or picked from the calendar. */
export function DateInput(props: DateProps) {
  const { value: _, fills: __, onChange, cls = "", ...rest } = props;
  const input = useRef<HTMLInputElement>(null);
  const { shown, choose, leave, field, refusal } = useTyped<ISODate | null>(props, {
    write: fmtDate,
    read: (text) => (text.trim() ? readDate(text, todayISO()) : ""),
    isWhole: (text) => !text.trim() || isWholeDate(text),
    refusal: (d) => t("„{d}“ ist kein Datum.", { d }),
    onChange: (day) => onChange(day ?? ""),
  });
  const pick = () => {
    const anchor = input.current;
    if (!anchor || anchor.disabled) return;
    leave(anchor);
    popover(
      anchor,
      <Calendar
        value={shown || todayISO()}
        onPick={(day) => {
          closeMenu();
          choose(day);
        }}
      />,
      { alignLeft: true, cls: "calendar", role: "dialog", label: t("Kalender") },
    )
      .el.querySelector<HTMLElement>('[tabindex="0"]')
      ?.focus({ preventScroll: true });
  };
  return (
    <span class="date">
      <input
        inputMode="numeric"
        {...field({
          ...rest,
          onKeyDown(event) {
            if (event.key === "ArrowDown") {
              event.preventDefault();
              pick();
            }
            rest.onKeyDown?.(event);
          },
        })}
        ref={input}
        class={`input ${cls}`}
      />
      <button
        type="button"
        tabIndex={-1}
        title={t("Kalender")}
        aria-label={t("Kalender")}
        disabled={rest.disabled}
        onClick={pick}
      >
        <Icon name="calendar" />
      </button>
      {refusal}
    </span>
  );
}
