// Short notices at the bottom right. They pile up, the newest lowest.

import { render } from "preact";
import { t, tFailure, withColon } from "../base/i18n.ts";
import { placeNotices, slot } from "./layers.ts";
import { Icon } from "./marks.tsx";

export interface ToastOptions {
  kind?: "ok" | "info" | "err";
  /** Milliseconds, or for ever; the kind decides without it. */
  timeout?: number;
  action?: { label: string; fn(): unknown };
  /** However it was closed, but not when the page ends. */
  onClose?: () => unknown;
}

const FADE = 200;

/** How to keep those that are open longer, by their text. Those with a button each mean their own record. */
const open = new Map<string, { box: HTMLElement; stay(): () => void }>();

/** How to close the complaints that are open. */
const complaints = new Set<() => void>();

/** For whoever tries again: answers how to close what was told until now, and nothing that comes meanwhile. */
export function oldComplaints(): () => void {
  const old = [...complaints];
  return () => {
    for (const close of old) close();
  };
}

/** Answers how to close it before its time. */
export function toast(message: string, options: ToastOptions = {}): () => void {
  const { kind = "ok", action } = options;
  const shown = action ? undefined : open.get(message);
  if (shown?.box.isConnected) return shown.stay();
  const box = document.createElement("div");
  box.className = `toast ${kind}`;
  let closed = false;
  const close = () => {
    if (closed) return;
    closed = true;
    if (!action) open.delete(message);
    complaints.delete(close);
    box.classList.remove("open");
    setTimeout(() => box.remove(), FADE);
    options.onClose?.();
  };
  const act = () => {
    close();
    if (action) void attempt(action.fn);
  };
  render(
    <>
      <Icon name={kind === "err" ? "alert" : kind === "info" ? "info" : "check"} />
      <div>
        <p>{message}</p>
        {action && (
          <button type="button" class="act" onClick={act}>
            {action.label}
          </button>
        )}
      </div>
      <button type="button" title={t("Schließen")} aria-label={t("Schließen")} onClick={close}>
        <Icon name="x" />
      </button>
    </>,
    box,
  );
  slot("toasts").append(box);
  placeNotices();
  requestAnimationFrame(() => box.classList.toggle("open", !closed));
  const time = options.timeout || (action ? 9000 : kind === "err" ? 7000 : 3200);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stay = () => {
    clearTimeout(timer);
    if (time < Number.POSITIVE_INFINITY) timer = setTimeout(close, time);
    return close;
  };
  if (!action) open.set(message, { box, stay });
  if (kind === "err") complaints.add(close);
  return stay();
}

/** Before the reason stands `what` was tried, or with which file. */
export function tellFailure(error: unknown, what = ""): () => void {
  console.error(error);
  const reason = tFailure(error);
  return toast(what ? `${withColon(what)} ${reason}` : reason, { kind: "err" });
}

/** Runs what somebody pressed for. When it fails he is told, whatever the screen forgot to expect. */
export async function attempt(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    tellFailure(error);
  }
}
