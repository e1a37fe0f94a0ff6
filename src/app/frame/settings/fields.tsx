// The fields of the settings. Each is bound to its setting by a path and stores what is typed at once.

import type { ComponentChildren, TextareaHTMLAttributes } from "preact";
import { type PathTo, valueAt } from "../../../core/settings/paths.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import {
  Button,
  Field,
  GrowArea,
  Icon,
  type IconName,
  NumberInput,
  Select,
  Switch,
  TextInput,
  useOwnId,
} from "../../ui/index.tsx";
import { put } from "./change.ts";

interface Labelled {
  label: string;
  hint?: string | false | undefined;
  /** Its width: "c6". */
  cls?: string;
}

type Attributes = Omit<Parameters<typeof TextInput>[0], "value" | "onChange" | "cls">;

interface InpProps extends Labelled, Attributes {
  s: PathTo<string>;
  /** What the field shows, where that is not the stored text. */
  value?: string;
  /** Runs after each change. */
  onSet?(text: string): void;
}

/** A line of text. */
export function Inp({ s, label, hint, cls = "c12", value, onSet, ...rest }: InpProps) {
  return (
    <Field label={label} hint={hint} cls={cls}>
      <TextInput
        {...rest}
        data-s={s}
        value={value ?? String(valueAt(firm().settings, s) ?? "")}
        onChange={(text) => {
          put(s, text);
          onSet?.(text);
        }}
      />
    </Field>
  );
}

interface NumProps extends Omit<Attributes, "type"> {
  s: PathTo<number>;
  /** For days, accounts and numbers of documents. */
  isCount?: boolean;
  /** Decimals that are shown; what is typed is stored in full. */
  most?: number;
  /** Decimals that are always shown: 2 for money. */
  least?: number;
  /** What the field shows, where that is not the stored number. */
  value?: number;
  /** Runs after each change. */
  onSet?(): void;
}

/** A number without its label, for tables. */
export function NumInput({ s, most = 4, value, onSet, ...rest }: NumProps) {
  return (
    <NumberInput
      {...rest}
      data-s={s}
      most={most}
      value={value ?? (Number(valueAt(firm().settings, s) ?? 0) || 0)}
      onChange={(number) => {
        put(s, number);
        onSet?.();
      }}
    />
  );
}

export function Num({ label, hint, cls = "c3", ...rest }: NumProps & Labelled) {
  return (
    <Field label={label} hint={hint} cls={cls}>
      <NumInput {...rest} />
    </Field>
  );
}

/** A list of values: the name left, the field right, as wide as what it holds. */
export function Values({ children }: { children: ComponentChildren }) {
  return <div class="values">{children}</div>;
}

export function Value({ label, hint, children }: Labelled & { children: ComponentChildren }) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the field is its child
    <label class="value">
      <span class="label">
        {label}
        {hint && <span class="hint">{hint}</span>}
      </span>
      {children}
    </label>
  );
}

export function NumValue({ label, hint, cls: _, ...rest }: NumProps & Labelled) {
  return (
    <Value label={label} hint={hint}>
      <NumInput {...rest} />
    </Value>
  );
}

interface SelProps<Value extends string | number> extends Labelled {
  s: PathTo<Value>;
  choices: readonly (readonly [value: Value, label: string])[];
  /** Runs after each change. */
  onSet?(value: Value): void;
}

export function Sel<Value extends string | number>({
  label,
  hint,
  cls = "c6",
  ...rest
}: SelProps<Value>) {
  return (
    <Field label={label} hint={hint} cls={cls}>
      <SelInput<Value> {...rest} />
    </Field>
  );
}

/** A choice without its label. */
export function SelInput<Value extends string | number>(
  props: Omit<SelProps<Value>, keyof Labelled>,
) {
  const { s } = props;
  const stored = (valueAt(firm().settings, s) ?? "") as Value;
  const isKnown = props.choices.some(([value]) => String(value) === String(stored));
  const own = [stored, String(stored)] as const;
  return (
    <Select<Value>
      value={stored}
      choices={isKnown ? props.choices : [own, ...props.choices]}
      data-s={s}
      onChange={(value) => {
        put(s, value);
        props.onSet?.(value);
      }}
    />
  );
}

interface ToggleProps {
  s: PathTo<boolean>;
  label: string;
  hint?: string;
}

/** On, unless somebody has switched it off. */
export function Toggle({ s, label, hint }: ToggleProps) {
  return (
    <div data-s={s}>
      <Switch
        checked={valueAt(firm().settings, s) !== false}
        hint={hint}
        onChange={(on) => put(s, on)}
      >
        {label}
      </Switch>
    </div>
  );
}

interface AreaProps extends Labelled, Pick<TextareaHTMLAttributes, "rows"> {
  s: PathTo<string>;
  /** What the field shows, where that is not the stored text. */
  value?: string;
  /** The text that the program brings; a button puts it back. */
  standard?: string;
}

/** A text of several lines, as high as it is long. */
export function Area({ s, label, hint, cls = "c12", rows = 3, value, standard }: AreaProps) {
  const id = useOwnId();
  const stored = String(valueAt(firm().settings, s) ?? "");
  return (
    <div class={`field ${cls}`}>
      <div class="label">
        <label for={id}>{label}</label>
        {hint && <span class="hint">{hint}</span>}
        {standard !== undefined && (
          <Button
            cls="btn-ghost btn-sm"
            icon="refresh"
            disabled={stored === standard}
            onClick={() => {
              put(s, standard);
              // The button has nothing left to do and would take the focus along.
              document.getElementById(id)?.focus();
            }}
          >
            {t("Standardtext")}
          </Button>
        )}
      </div>
      <GrowArea
        id={id}
        rows={rows}
        data-s={s}
        value={value ?? stored}
        onChange={(text) => put(s, text)}
      />
    </div>
  );
}

interface CardProps {
  icon: IconName;
  title: string;
  /** What the card is for. */
  text?: ComponentChildren;
  /** Stands at the right of the heading. */
  end?: ComponentChildren;
  cls?: string;
  children?: ComponentChildren;
}

export function Card({ icon, title, text, end, cls = "", children }: CardProps) {
  return (
    <section class={`card ${cls}`}>
      <div class="card-head">
        <Icon name={icon} />
        <h2>{title}</h2>
        {end}
      </div>
      <div class="card-body">
        {text && <p class="about">{text}</p>}
        {children}
      </div>
    </section>
  );
}
