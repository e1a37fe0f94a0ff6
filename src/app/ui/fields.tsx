// Everything that takes input. Each field tells its value through `onChange`, and only what was typed.

import type {
  ComponentChildren,
  PartialInputHTMLAttributes,
  PartialSelectHTMLAttributes,
  TextareaHTMLAttributes,
} from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { t } from "../base/i18n.ts";
import type { IconName } from "./icons.ts";
import { Icon } from "./marks.tsx";

/** For a field that shows one part of what a dialog has been told so far, and changes it as the user types. */
export function bindTo<Told extends object>(told: Told, after?: (name: keyof Told) => void) {
  return <Name extends keyof Told & string>(name: Name) => ({
    name,
    value: told[name],
    onChange(value: Told[Name]) {
      told[name] = value;
      after?.(name);
    },
  });
}

interface FieldProps {
  label: ComponentChildren;
  /** A short word behind the label: "optional", "intern". */
  hint?: ComponentChildren;
  error?: string | null | undefined;
  cls?: string;
  children: ComponentChildren;
}

export function Field({ label, hint, error, cls = "", children }: FieldProps) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the control is among the children
    <label class={`field ${cls} ${error ? "is-error" : ""}`}>
      <span class="label">
        <span>{label}</span>
        {hint && <span class="hint">{hint}</span>}
      </span>
      {children}
      {error && <Fault text={error} />}
    </label>
  );
}

export function Fault({ text }: { text: string }) {
  const line = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    // Whoever is led to a field at the edge of a dialog also sees what is wrong with it.
    const { current } = line;
    if (current?.closest(".field")?.contains(document.activeElement)) {
      current.scrollIntoView({ block: "nearest" });
    }
  });
  return (
    <span class="error" role="alert" ref={line}>
      <Icon name="alert" />
      {text}
    </span>
  );
}

export type InputAttributes = Omit<
  PartialInputHTMLAttributes<HTMLInputElement>,
  "value" | "onChange" | "class" | "type" | "role"
>;

interface TextProps extends InputAttributes {
  type?: "text" | "email" | "tel";
  value: string | null | undefined;
  onChange(text: string): void;
  cls?: string;
  /** Stands in the empty field, as an example: nobody takes it for something that was filled in. */
  example?: string;
}

export function TextInput({ value, onChange, cls = "", type, example, ...rest }: TextProps) {
  const isMail = type === "email";
  // The browser's own field for mail addresses writes "xn--" for the umlauts of a domain.
  const kind = isMail ? { type: "text", inputMode: "email" } : { type };
  return (
    <input
      {...(kind as { type: "text" })}
      autocomplete="off"
      placeholder={example && t("z. B. {e}", { e: example })}
      {...rest}
      class={`input ${cls}`}
      value={value ?? ""}
      onInput={({ currentTarget: { value: text } }) => onChange(isMail ? text.trim() : text)}
    />
  );
}

/**
 * The value to show while nobody types. A screen may change its record without drawing the field
 * again; the field then goes on from what it told last.
 */
export function useShown<Value>(props: { value?: Value }) {
  const drawn = useRef<object>(null);
  const shown = useRef(props.value);
  if (drawn.current !== props) {
    drawn.current = props;
    shown.current = props.value;
  }
  const tell = (value: Value | undefined) => {
    shown.current = value;
  };
  return [shown.current, tell] as const;
}

interface SelectProps<Value extends string | number>
  extends Omit<
    PartialSelectHTMLAttributes<HTMLSelectElement>,
    "value" | "onChange" | "class" | "size" | "role"
  > {
  value: Value;
  choices: readonly (readonly [value: Value, label: string])[];
  onChange(value: Value): void;
  cls?: string;
}

export function Select<Value extends string | number>({ cls = "", ...props }: SelectProps<Value>) {
  return <PlainSelect {...props} cls={`input ${cls}`} />;
}

/**
 * For a choice that sets much in motion. What the arrow keys pass on their way is not chosen: it counts with Enter, or when
 * the field is left.
 */
export function LateSelect<Value extends string | number>(props: SelectProps<Value>) {
  const { value, onChange, onKeyDown, onBlur, ...rest } = props;
  const [passed, setPassed] = useState<Value | null>(null);
  const isByKey = useRef(false);
  const choose = () => {
    setPassed(null);
    if (passed !== null && passed !== value) onChange(passed);
  };
  return (
    <Select<Value>
      {...rest}
      value={passed ?? value}
      onChange={(next) => {
        if (isByKey.current) setPassed(() => next);
        else onChange(next);
      }}
      onPointerDown={() => {
        isByKey.current = false;
      }}
      onKeyDown={(event) => {
        isByKey.current = true;
        const { key, ctrlKey, metaKey } = event;
        if (key === "Enter" && passed !== null) event.preventDefault();
        // Whoever saves with the keyboard means what he sees.
        if (key === "Enter" || ctrlKey || metaKey) choose();
        onKeyDown?.(event);
      }}
      onBlur={(event) => {
        isByKey.current = false;
        choose();
        onBlur?.(event);
      }}
    />
  );
}

/** One that doesn't look like a field. */
export function PlainSelect<Value extends string | number>(props: SelectProps<Value>) {
  const { value, choices, onChange, cls, ...rest } = props;
  // A record that is gone is no choice any more: "none" is shown then, where it can be chosen.
  const isGone = !choices.some(([choice]) => String(choice) === String(value));
  return (
    <select
      {...rest}
      class={cls}
      value={isGone && choices.some(([choice]) => choice === "") ? "" : value}
      onChange={({ currentTarget }) => {
        const chosen = choices[currentTarget.selectedIndex];
        if (chosen) onChange(chosen[0]);
      }}
    >
      {choices.map(([choice, label]) => (
        <option key={choice} value={choice}>
          {label}
        </option>
      ))}
    </select>
  );
}

interface CheckProps {
  checked: boolean;
  onChange(checked: boolean): void;
  disabled?: boolean;
  id?: string;
  children: ComponentChildren;
}

export function Check({ checked, onChange, disabled, id, children }: CheckProps) {
  return (
    <label class="check">
      <input
        type="checkbox"
        id={id}
        checked={checked}
        disabled={disabled}
        onChange={(event) => onChange(event.currentTarget.checked)}
      />
      <span>{children}</span>
    </label>
  );
}

/** Yes or no in the settings: it acts at once. */
export function Switch({ hint, ...props }: CheckProps & { hint?: ComponentChildren }) {
  return (
    <label class="switch">
      <span>
        {props.children}
        {hint && <small>{hint}</small>}
      </span>
      <input
        type="checkbox"
        role="switch"
        aria-checked={props.checked}
        id={props.id}
        checked={props.checked}
        disabled={props.disabled}
        onChange={(event) => props.onChange(event.currentTarget.checked)}
      />
    </label>
  );
}

interface PwProps extends InputAttributes {
  value?: string;
  onChange?(text: string): void;
  cls?: string;
}

/** A password field whose text can be shown. */
export function PwField(props: PwProps) {
  const { cls = "", onChange, value: _, autocomplete = "current-password", ...rest } = props;
  const [text, tell] = useShown(props);
  const [shown, setShown] = useState(false);
  return (
    <span class="peek">
      <input
        {...rest}
        {...(shown ? { type: "text" } : { type: "password" })}
        value={text}
        class={`input ${cls}`}
        autocomplete={autocomplete}
        autocapitalize="off"
        spellcheck={false}
        onInput={({ currentTarget }) => {
          tell(currentTarget.value);
          onChange?.(currentTarget.value);
        }}
      />
      <button
        type="button"
        tabIndex={-1}
        title={t("Anzeigen")}
        aria-label={t("Anzeigen")}
        aria-pressed={shown}
        onClick={() => setShown(!shown)}
      >
        <Icon name={shown ? "eyeOff" : "eye"} />
      </button>
    </span>
  );
}

/** Newer browsers size a text area by themselves, without measuring it at every key. */
const growsItself = CSS.supports("field-sizing", "content");

export function grow(area: HTMLTextAreaElement): void {
  if (growsItself && area.classList.contains("grow")) return;
  area.style.height = "auto";
  area.style.height = `${area.scrollHeight + 2}px`;
}

interface AreaProps
  extends Omit<TextareaHTMLAttributes<HTMLTextAreaElement>, "value" | "onChange" | "class"> {
  value: string | null | undefined;
  onChange(text: string): void;
  cls?: string;
}

/** A text area as high as its text, and at least as high as its rows. */
export function GrowArea({ value, onChange, rows, cls = "input", ...rest }: AreaProps) {
  const area = useRef<HTMLTextAreaElement>(null);
  useEffect(() => {
    if (area.current) grow(area.current);
  });
  return (
    <textarea
      autocomplete="off"
      {...rest}
      rows={rows ?? 1}
      // An area that sizes itself takes no notice of its rows.
      style={rows ? { minHeight: `calc(${rows}lh + 16px)` } : undefined}
      ref={area}
      class={`grow ${cls}`}
      value={value ?? ""}
      onInput={(event) => {
        grow(event.currentTarget);
        onChange(event.currentTarget.value);
      }}
    />
  );
}

/** A field with an icon in front, such as a search. */
export function WithIcon({ icon, children }: { icon: IconName; children: ComponentChildren }) {
  return (
    <span class="with-icon">
      <Icon name={icon} />
      {children}
    </span>
  );
}
