// Buttons and short choices.

import type {
  ButtonHTMLAttributes,
  ComponentChildren,
  TargetedKeyboardEvent,
  TargetedMouseEvent,
  VNode,
} from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { t } from "../base/i18n.ts";
import type { IconName } from "./icons.ts";
import { Icon, Spin } from "./marks.tsx";
import { menu } from "./menu.tsx";
import { attempt } from "./toast.tsx";

type ButtonAttributes = Omit<ButtonHTMLAttributes<HTMLButtonElement>, "icon" | "onClick" | "class">;

type Press = (event: TargetedMouseEvent<HTMLButtonElement>) => unknown;

/** In milliseconds. Nobody enters another record so soon: he has doubled his click, or the Enter. */
const AT_ONCE = 1000;

/**
 * While the promise of a press runs, a second press does nothing, and the rest of a double click not even after its end:
 * no record is saved and no file written twice because somebody clicks twice.
 */
function usePress(onClick: Press | undefined, adds = false): [running: boolean, press: Press] {
  const [running, setRunning] = useState(false);
  const here = useRef(true);
  const hasWorked = useRef(false);
  const addedAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(
    () => () => {
      here.current = false;
    },
    [],
  );
  const press: Press = async (event) => {
    const isDoubled = event.timeStamp - addedAt.current < AT_ONCE;
    if (isDoubled) addedAt.current = event.timeStamp;
    const isRest = isDoubled || (event.detail > 1 && hasWorked.current);
    if (isRest || event.currentTarget.ariaDisabled === "true") return event.preventDefault();
    await attempt(async () => {
      const result = onClick?.(event);
      if (adds && result !== false) addedAt.current = event.timeStamp;
      hasWorked.current = result instanceof Promise;
      if (hasWorked.current) setRunning(true);
      await result;
    });
    if (here.current) setRunning(false);
  };
  return [running, press];
}

interface ButtonProps extends ButtonAttributes {
  /** "btn-primary", "btn-secondary", "btn-ghost", "btn-danger", and sizes such as "btn-sm". */
  cls?: string;
  icon?: IconName;
  /** An icon behind the label: an arrow onwards, a menu below. */
  end?: IconName;
  /** What the button says while it works, such as "Prüfe …"; it can't be pressed meanwhile. */
  busy?: string | false | undefined;
  /** The same, only while the promise of a press runs. */
  work?: string | undefined;
  /**
   * Each press adds a record, and the button stays as it is: what is pressed again at once, by mouse or key, adds no second
   * one. `onClick` answers false when it has added nothing.
   */
  adds?: boolean;
  onClick?: Press;
}

export function Button(props: ButtonProps) {
  const {
    cls = "btn-secondary",
    icon,
    end,
    busy: told,
    work,
    adds,
    onClick,
    children,
    ...rest
  } = props;
  const [running, press] = usePress(onClick, adds);
  const busy = told || (running && work);
  const working = running || Boolean(busy);
  return (
    <button
      type="button"
      {...rest}
      class={`btn ${cls}`}
      // A disabled button would lose the focus.
      aria-disabled={working}
      aria-busy={working}
      onClick={press}
    >
      {busy ? <Spin /> : icon && <Icon name={icon} />}
      {busy || children}
      {end && !busy && <Icon name={end} cls="end" />}
    </button>
  );
}

interface IconButtonProps extends ButtonAttributes {
  icon: IconName;
  /** Shown as tooltip and read aloud. */
  label: string;
  cls?: string;
  onClick?: Press;
}

export function IconButton(props: IconButtonProps) {
  const { icon, label, cls = "btn-ghost", onClick, children, ...rest } = props;
  const [running, press] = usePress(onClick);
  return (
    <button
      type="button"
      title={label}
      aria-label={label}
      {...rest}
      class={`btn btn-icon ${cls}`}
      aria-disabled={running}
      onClick={press}
    >
      <Icon name={icon} />
      {children}
    </button>
  );
}

interface MoreProps {
  label: string;
  cls?: string;
  items(): Parameters<typeof menu>[1];
}

/** The rare actions of what the screen shows. */
export function MoreButton({ label, cls, items }: MoreProps) {
  return (
    <IconButton
      icon="more"
      cls={cls}
      label={label}
      aria-haspopup="menu"
      onClick={({ currentTarget }) => menu(currentTarget, items())}
    />
  );
}

/** At the head of a document: only its icon where there is little room. */
export function PrintButton({ title = t("Drucken"), onClick }: { title?: string; onClick: Press }) {
  return (
    <Button
      icon="printer"
      cls="btn-secondary icon-only"
      title={title}
      aria-label={t("Drucken")}
      onClick={onClick}
    >
      <span class="opt">{t("Drucken")}</span>
    </Button>
  );
}

export interface Choice<Value> {
  value: Value;
  label: ComponentChildren;
  icon?: IconName | VNode;
  /** A second, smaller line (tiles) or the number of records (chips). */
  more?: ComponentChildren;
  /** Draws a chip as a warning. */
  warn?: boolean;
}

export interface ChoiceProps<Value> {
  label: string;
  value: Value;
  choices: readonly Choice<Value>[];
  onChange(value: Value): void;
  cls?: string;
  disabled?: boolean;
}

/** Two to four short options, one holds. */
export function Seg<Value>(props: ChoiceProps<Value>) {
  return (
    <fieldset class={`seg ${props.cls ?? ""}`} aria-label={props.label}>
      {props.choices.map(({ value, label }) => (
        <button
          key={String(value)}
          type="button"
          aria-pressed={value === props.value}
          disabled={props.disabled}
          onClick={() => props.onChange(value)}
        >
          {label}
        </button>
      ))}
    </fieldset>
  );
}

/** Narrows a list; each chip may carry its count. */
export function Chips<Value>(props: ChoiceProps<Value>) {
  return (
    <fieldset class={`chips ${props.cls ?? ""}`} aria-label={props.label}>
      {props.choices.map(({ value, label, more, warn }) => (
        <button
          key={String(value)}
          type="button"
          class={warn ? "chip warn" : "chip"}
          aria-pressed={value === props.value}
          onClick={() => props.onChange(value)}
        >
          {label} {more !== undefined && <span class="n">{more}</span>}
        </button>
      ))}
    </fieldset>
  );
}

/** Options that need explaining. Arrow keys move the choice, as with any group of radio buttons. */
export function Tiles<Value>(props: ChoiceProps<Value> & { each?: string }) {
  const chosen = props.choices.findIndex(({ value }) => value === props.value);
  return (
    <div
      class={`grid tiles ${props.cls ?? ""}`}
      role="radiogroup"
      aria-label={props.label}
      onKeyDown={(event) => moveChoice(event, "radio")}
    >
      {props.choices.map(({ value, label, icon, more }, i) => (
        // biome-ignore lint/a11y/useSemanticElements: a tile holds an icon and two lines
        <button
          key={String(value)}
          type="button"
          role="radio"
          class={`tile ${props.each ?? "c6"}`}
          aria-checked={i === chosen}
          tabIndex={i === Math.max(chosen, 0) ? 0 : -1}
          onClick={() => props.onChange(value)}
        >
          {typeof icon === "string" ? <Icon name={icon} /> : icon}
          <span>
            <span class="t">{label}</span>
            {more && <small>{more}</small>}
          </span>
        </button>
      ))}
    </div>
  );
}

interface WayProps {
  icon: IconName;
  title: string;
  more: string;
  cls?: string;
  onClick(): void;
  /** Stands at its end. */
  children?: ComponentChildren;
}

/** A tile that leads somewhere at once. */
export function Way({ icon, title, more, cls = "", onClick, children }: WayProps) {
  return (
    <button type="button" class={`tile ${cls}`} onClick={onClick}>
      <Icon name={icon} />
      <span>
        <span class="t">{title}</span>
        <small>{more}</small>
      </span>
      {children}
    </button>
  );
}

/** Parts of one record. */
export function Tabs<Value>(props: ChoiceProps<Value>) {
  return (
    <div
      class={`tabs ${props.cls ?? ""}`}
      role="tablist"
      aria-label={props.label}
      onKeyDown={(event) => moveChoice(event, "tab")}
    >
      {props.choices.map(({ value, label, more }) => (
        <button
          key={String(value)}
          type="button"
          role="tab"
          aria-selected={value === props.value}
          tabIndex={value === props.value ? 0 : -1}
          onClick={() => props.onChange(value)}
        >
          {label} {more !== undefined && <span class="n">{more}</span>}
        </button>
      ))}
    </div>
  );
}

const STEPS: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

function moveChoice(event: TargetedKeyboardEvent<HTMLElement>, role: "radio" | "tab"): void {
  const step = STEPS[event.key];
  if (!step) return;
  const buttons = [...event.currentTarget.querySelectorAll<HTMLElement>(`[role="${role}"]`)];
  const at = buttons.indexOf(document.activeElement as HTMLElement);
  if (at < 0) return;
  event.preventDefault();
  const next = buttons.at((at + step) % buttons.length);
  next?.focus();
  next?.click();
}
