// Small things that only show something: icons, badges, figures, avatars, hints.

import type { ComponentChildren } from "preact";
import { useEffect, useRef } from "preact/hooks";
import { type Cents, type CountryCode, fmtMoney } from "../../core/base/money.ts";
import type { Tone } from "../../core/data/tables.ts";
import { type DocStatus, STATUS } from "../../core/documents/doc.ts";
import { t } from "../base/i18n.ts";
import { ICONS, type IconName } from "./icons.ts";

/** A name that a record holds may be foreign; it draws the small "i". */
export function Icon({ name, cls }: { name: IconName; cls?: string }) {
  return (
    <svg class={cls ? `ic ${cls}` : "ic"} viewBox="0 0 24 24" aria-hidden="true">
      <path d={Object.hasOwn(ICONS, name) ? ICONS[name] : ICONS.info} />
    </svg>
  );
}

type BadgeProps = { status: DocStatus } | { tone: Tone; children: ComponentChildren };

/** The state of an offer or invoice, or any other state in one of the tones. */
export function Badge(props: BadgeProps) {
  if (!("status" in props)) return <span class={`badge ${props.tone}`}>{props.children}</span>;
  const known = Object.hasOwn(STATUS, props.status) ? props.status : "entwurf";
  return <span class={`badge ${STATUS[known].tone}`}>{t(STATUS[known].label)}</span>;
}

interface MoneyProps {
  value: Cents;
  /** Where the document was issued that it stands in. */
  land?: CountryCode | undefined;
  cls?: string;
}

export function Money({ value, land, cls }: MoneyProps) {
  return <span class={cls ? `money ${cls}` : "money"}>{fmtMoney(value, land)}</span>;
}

/** In signs. A column takes its width from it: no amount is ever cut. */
export function longestAmount(amounts: Iterable<Cents>): number {
  let least = 0 as Cents;
  let most = 0 as Cents;
  for (const amount of amounts) {
    if (amount < least) least = amount;
    if (amount > most) most = amount;
  }
  return Math.max(fmtMoney(least).length, fmtMoney(most).length);
}

/** The program's mark and name. */
export function Logo() {
  return (
    <span class="logo" role="img" aria-label="Pelmor">
      <svg viewBox="0 0 24 24" aria-hidden="true">
        <path class="mark-2" d="M6.2 4.4h8l4.6 4.7-4.6 4.7h-8" />
        <path class="mark-1" d="M6.2 4.4v15.2" />
      </svg>
      Pelmor
    </span>
  );
}

/** Of the first two words, without an "&" between them. */
export function initials(name: string | null | undefined, none = "?"): string {
  const words = (name ?? "").split(/\s+/).filter((word) => /^[\p{L}\d]/u.test(word));
  const signs = words.slice(0, 2).map(([sign = ""]) => sign.toUpperCase());
  return signs.join("") || none;
}

export function Avatar({ name, cls }: { name: string; cls?: string }) {
  return (
    <span class={cls ? `avatar ${cls}` : "avatar"} aria-hidden="true">
      {initials(name)}
    </span>
  );
}

export function Spin() {
  return <span class="spin" aria-hidden="true" />;
}

interface EmptyProps {
  icon: IconName;
  title: string;
  text?: string;
  /** The button that starts the first record. */
  children?: ComponentChildren;
}

export function Empty({ icon, title, text, children }: EmptyProps) {
  return (
    <div class="empty">
      <Icon name={icon} />
      <h3>{title}</h3>
      {text && <p>{text}</p>}
      {children}
    </div>
  );
}

interface NoteProps {
  kind?: "info" | "ok" | "warn" | "err" | "plain";
  icon?: IconName;
  cls?: string;
  children: ComponentChildren;
}

const NOTE_ICONS = {
  info: "info",
  ok: "check",
  warn: "alert",
  err: "alert",
  plain: "info",
} as const;

/** A message above the fields of a form. */
export function Note({ kind = "info", icon = NOTE_ICONS[kind], cls = "", children }: NoteProps) {
  return (
    <div class={`note ${kind} ${cls}`}>
      <Icon name={icon} />
      <div>{children}</div>
    </div>
  );
}

/** What went wrong, at the end of a form; nothing while the text is empty. */
export function Err({ text }: { text: string | null | undefined }) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (text) box.current?.scrollIntoView({ block: "nearest" });
  }, [text]);
  return (
    <div class="err-box" role="alert" ref={box}>
      {text && <Note kind="err">{text}</Note>}
    </div>
  );
}
