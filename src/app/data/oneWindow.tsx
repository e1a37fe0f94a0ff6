// One window at a time works on a firm, so that none writes over what another has stored. Whoever has the browser's lock
// has the firm. A newer window asks for it before it reads the database; the older one writes its last change, pauses,
// and lets go. Only from a window that no longer answers it is taken. Whoever has the firm also leaves its name in the
// database, which refuses all others.

import { render } from "preact";
import { uid } from "../../core/base/records.ts";
import { Failure } from "../../core/failures.ts";
import { t } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { Button, closeMenu, cover, Logo, Note } from "../ui/index.tsx";
import * as profiles from "./profiles.ts";
import { endWriting, flush, isPending } from "./saving/index.ts";
import { onOvertaken, take } from "./store.ts";

interface Message {
  /**
   * "active" asks for the firm. "busy": the older window is about to let go. "unsaved": it has a change that is not
   * stored, and keeps the firm.
   */
  type: "active" | "busy" | "unsaved";
  from: string;
}

const ASK_AGAIN = 1000;
/** So many questions without an answer: the older window hangs, and does not keep the firm for ever. */
const PATIENCE = 15;

const holds: (() => boolean)[] = [];

/** What is on the screen only, such as a document that is being written: pausing would lose it. */
export function addHold(isUnsaved: () => boolean): void {
  holds.push(isUnsaved);
}

let self = "";
let channel: BroadcastChannel | undefined;
let release: (() => void) | undefined;
let refused: (() => void) | undefined;
let unanswered = 0;
/** A newer window has the firm. This one has no say any more until it is loaded anew. */
let isPaused = false;
let isUndisturbed = false;

const lockName = () => `pelmor:${profiles.active().id || "main"}`;

function post(type: Message["type"]): void {
  if (!channel) {
    channel = new BroadcastChannel(lockName());
    channel.onmessage = ({ data }: MessageEvent<Message | null>) => receive(data);
  }
  channel.postMessage({ type, from: self } satisfies Message);
}

async function receive(message: Message | null): Promise<void> {
  if (!message || message.from === self) return;
  if (message.type === "busy") unanswered = 0;
  if (message.type === "unsaved") refused?.();
  if (message.type !== "active" || !release) return;
  post("busy");
  const isHeld = isUndisturbed || holds.some((isUnsaved) => isUnsaved());
  const mayPause = !isHeld && (!S.user || (await flush()));
  if (!release) return;
  if (mayPause) giveWay();
  else post("unsaved");
}

/** Whoever is still on the way into the program pauses there, in `claim`. */
function giveWay(): void {
  if (S.user && !isPaused) pause();
  release?.();
  release = undefined;
}

onOvertaken(giveWay);

function pause(): void {
  isPaused = true;
  const isLate = isPending();
  endWriting();
  S.locked = true;
  closeMenu();
  const layer = document.createElement("div");
  layer.className = "lock";
  render(<Paused isLate={isLate} />, layer);
  cover(layer);
  layer.querySelector("button")?.focus();
}

/** `isLate`: this window hung, and has a change that it may not write any more. */
function Paused({ isLate }: { isLate: boolean }) {
  const logo = S.meta?.brand.logo;
  return (
    <div class="lock-card" role="alertdialog" aria-labelledby="paused">
      {logo ? <img src={logo} alt="" /> : <Logo />}
      <h2 id="paused">{t("In einem anderen Fenster geöffnet")}</h2>
      <p class="muted">
        {t(
          "Pelmor wurde in einem anderen Fenster oder Tab geöffnet. Damit keine Daten überschrieben werden, ist dieses Fenster pausiert.",
        )}
      </p>
      {isLate && (
        <Note kind="warn">
          {t(
            "Ihre letzte Änderung in diesem Fenster wurde vielleicht nicht mehr gespeichert. Bitte sehen Sie nach.",
          )}
        </Note>
      )}
      <Button cls="btn-primary btn-lg wide" onClick={() => location.reload()}>
        {t("Hier weiterarbeiten")}
      </Button>
    </div>
  );
}

/**
 * Done when no other window works on the firm: its next write would undo what this one stores. This one then keeps the
 * firm until its page ends.
 */
export async function claim(): Promise<void> {
  self ||= uid();
  if (release) return;
  if (S.user) {
    // Overtaken on its way into the program: what it has read is old, and it must not take the firm back.
    giveWay();
    return new Promise(() => {});
  }
  await lock();
  // A full disk keeps nobody from his data.
  await take(self).catch(console.error);
}

async function lock(): Promise<void> {
  // Some browsers have no locks, or none for a page from disk: there an older window pauses with its next write.
  if (!navigator.locks) {
    release = () => {};
    return;
  }
  const stop = new AbortController();
  refused = () => stop.abort(new Failure("firm:window"));
  unanswered = 0;
  // A window that waits for the firm as well gives way only once it has it.
  const asking = setInterval(() => {
    if (++unanswered < PATIENCE) post("active");
    else stop.abort();
  }, ASK_AGAIN);
  try {
    post("active");
    await hold({ signal: stop.signal });
  } catch (error) {
    if (!(error instanceof DOMException)) throw error;
    if (error.name === "SecurityError") {
      release = () => {};
      return;
    }
    await hold({ steal: true });
  } finally {
    clearInterval(asking);
    refused = undefined;
  }
}

/** Claims the firm, and gives it to no newer window before `work` is done. */
export async function undisturbed(work: () => Promise<void>): Promise<void> {
  await claim();
  isUndisturbed = true;
  try {
    await work();
  } finally {
    isUndisturbed = false;
  }
}

function hold(options: LockOptions): Promise<void> {
  const { signal } = options;
  return new Promise((held, failed) => {
    // Chromium overhears a quick refusal: the request is still on its way, and waits on.
    signal?.addEventListener("abort", () => failed(signal.reason));
    let end: (() => void) | undefined;
    const keep = () =>
      new Promise<void>((letGo) => {
        if (signal?.aborted) return letGo();
        end = letGo;
        release = letGo;
        held();
      });
    navigator.locks.request(lockName(), options, keep).catch((error) => {
      // This window hung, and the newer one has gone on without it: what it would write now is old.
      if (end && end === release) giveWay();
      failed(error);
    });
  });
}
