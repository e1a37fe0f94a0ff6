// A new version of the program: looks for it, offers it in a band, and installs it with one click.

import { newer } from "../../../core/base/version.ts";
import type { KxNative, UpdateFeed, UpdateProgress } from "../../../core/channels.ts";
import { Failure } from "../../../core/failures.ts";
import { VERSION } from "../../base/build.ts";
import { host } from "../../base/host.ts";
import { t, tFailure } from "../../base/i18n.ts";
import { signal, useSignals } from "../../base/signal.ts";
import { flush } from "../../data/saving/index.ts";
import { attempt, Button, Icon, modal, toast } from "../../ui/index.tsx";
import { guardOk, render, setGuard } from "../router.tsx";
import { tellSystem } from "./system.ts";

const SKIPPED_ITEM = "pelmor:updSkip";
const MEGABYTE = 2 ** 20;
/** The host ends the program after the installer has started. Longer than this, and the user has kept the window. */
const ENDS_WITHIN = 15_000;

let known: UpdateFeed | null = null;
let skipped = readSkipped();
let isRunning = false;
let progress: UpdateProgress | null = null;
/** Why the last try came to nothing. */
let failure: unknown = null;
export const updated = signal();

export function knownUpdate(): UpdateFeed | null {
  return known;
}

// ---- Looking for it ----

export async function checkUpdate(): Promise<void> {
  const bridge = host();
  if (!bridge || !VERSION || /dev/i.test(VERSION)) return;
  const feed = await bridge.updateCheck().catch(() => null);
  if (!feed) return;
  const isNew = known?.version !== feed.version;
  known = newer(feed.version, VERSION) ? feed : null;
  if (isNew) failure = null;
  updated.tell();
  if (known && isNew) {
    const text = t("Pelmor {v} ist verfügbar (installiert: {c}).", {
      v: known.version,
      c: VERSION,
    });
    tellSystem(t("Neue Version von Pelmor"), text);
  }
}

// ---- Later ----

function readSkipped(): string | null {
  try {
    return localStorage.getItem(SKIPPED_ITEM);
  } catch {
    return null;
  }
}

function skip(version: string | null): void {
  skipped = version;
  updated.tell();
  try {
    if (version) localStorage.setItem(SKIPPED_ITEM, version);
    else localStorage.removeItem(SKIPPED_ITEM);
  } catch {
    // It stays away as long as the page lives.
  }
}

// ---- Installing it ----

/** Only a file with a known checksum is installed by the program itself. */
const oneClick = () => Boolean(known?.sha256);

function download(): void {
  const address = known?.url;
  if (address) void attempt(() => host()?.openExternal(address));
}

export async function runUpdate(): Promise<void> {
  const bridge = host();
  if (!known || !bridge || isRunning) return;
  if (!oneClick()) return download();
  isRunning = true;
  try {
    if (await guardOk()) await install(known, bridge);
  } finally {
    isRunning = false;
    progress = null;
    updated.tell();
  }
}

async function install(feed: UpdateFeed, bridge: KxNative): Promise<void> {
  // The user has just answered for the open screen; at the end nobody asks again.
  setGuard(null);
  progress = { got: 0, total: 0 };
  updated.tell();
  // Nobody may begin something that the end of the program cuts off.
  const dialog = modal({
    title: t("Pelmor wird aktualisiert"),
    size: "sm",
    dismiss: false,
    body: <Progress />,
  });
  bridge.onUpdateProgress((next) => {
    progress = next;
    updated.tell();
  });
  try {
    if (!(await flush())) throw new Failure("firm:unsaved");
    const { version, url, sha256, size } = feed;
    await bridge.updateInstall({ version, url, sha256, size });
    failure = null;
    // The installer runs, and soon ends the program.
    await flush();
    await new Promise((resolve) => setTimeout(resolve, ENDS_WITHIN));
  } catch (error) {
    console.error(error);
    failure = error;
  }
  dialog.close();
  render(true);
  if (!failure) return;
  const action = { label: t("Herunterladen"), fn: download };
  toast(failureText(), { kind: "err", action });
}

function failureText(): string {
  return t("Update nicht möglich: {e}", { e: tFailure(failure) });
}

function progressText({ got, total, done }: UpdateProgress): string {
  if (done) return t("Wird installiert – Pelmor schließt sich und startet gleich neu …");
  if (total) return t("Wird geladen … {p} %", { p: Math.floor((got * 100) / total) });
  return got ? t("Wird geladen … {m} MB", { m: Math.round(got / MEGABYTE) }) : t("Wird geladen …");
}

function Progress() {
  useSignals(updated.on);
  if (!progress) return null;
  const { got, total } = progress;
  return (
    <>
      <p role="status">{progressText(progress)}</p>
      <div class="progress update-progress">
        <i style={{ width: `${total ? (got * 100) / total : 0}%` }} />
      </div>
    </>
  );
}

// ---- The band under the top bar ----

export function UpdateBand() {
  useSignals(updated.on);
  if (!known || known.version === skipped) return null;
  const { version } = known;
  return (
    <div class="banner" role="status">
      <Icon name="download" />
      <p>
        <b>{t("Neue Version: Pelmor {v}", { v: version })}</b> · {explanation()}
      </p>
      <Button cls="btn-sm" disabled={progress !== null} onClick={runUpdate}>
        {failure ? t("Erneut versuchen") : updateLabel()}
      </Button>
      {!progress && (
        <Button cls="btn-sm btn-ghost" onClick={() => skip(version)}>
          {t("Später")}
        </Button>
      )}
    </div>
  );
}

function explanation(): string {
  if (progress) return progressText(progress);
  if (failure) return failureText();
  const c = VERSION;
  return oneClick()
    ? t(
        "Installiert ist {c}. Ein Klick genügt – Pelmor startet danach neu, Ihre Daten bleiben erhalten.",
        { c },
      )
    : t(
        "Installiert ist {c}. Herunterladen, Pelmor schließen und die Datei öffnen – Ihre Daten bleiben erhalten.",
        { c },
      );
}

export function updateLabel(): string {
  return oneClick() ? t("Jetzt aktualisieren") : t("Herunterladen");
}

/** From the bell: whoever wants the update now has changed his mind about "Später". */
export function startUpdate(): Promise<void> {
  skip(null);
  return runUpdate();
}
