// From the loaded page to the first screen.

import { type ComponentChildren, render as draw } from "preact";
import { getLang, isLang, setHints } from "../../core/base/i18n.ts";
import { codeOf, messageOf } from "../../core/failures.ts";
import { host } from "../base/host.ts";
import { t, tFailure } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { applyTheme, LANG_ITEM, setLang, speak } from "../data/appearance.ts";
import * as folder from "../data/folder.ts";
import * as profiles from "../data/profiles.ts";
import { leave, loadMeta } from "../data/session.ts";
import { attempt, Button, Icon } from "../ui/index.tsx";
import { aboveCover, slot } from "../ui/layers.ts";
import { mount } from "./frame.tsx";
import { loadProgram } from "./loader.ts";
import { login } from "./login.tsx";
import { Preparing, setup } from "./setup.tsx";
import { restoreChoice, startDemo } from "./ways.tsx";

// ---- The first screen ----

export async function boot(): Promise<void> {
  await showFirst();
  // Not before the browser has drawn it.
  requestAnimationFrame(() => setTimeout(loadProgram));
}

async function showFirst(): Promise<void> {
  applyTheme();
  if (!globalThis.crypto?.subtle) {
    showFailure(<NoCrypto />);
    return;
  }
  // A firm that can't be read tells no language: the one of last time holds.
  speak(firstLang());
  host()?.onClose(close);
  try {
    const firms = profiles.load();
    // The host knows by itself which firm is open; in the browser the list tells where its data are.
    if (!host()) await firms;
    await Promise.all([firms, loadMeta(), folder.load()]);
  } catch (error) {
    console.error(error);
    const isKnown = host() || codeOf(error);
    showFailure(isKnown ? <NoDatabase error={error} /> : <NoStore error={error} />);
    return;
  }
  if (S.meta) {
    // The names of the folders keep nobody from signing in.
    void setLang(S.meta.ui.lang);
    setHints(S.meta.ui.hints !== false);
    applyTheme();
    // The demo's login tells its password, which comes with the demo.
    if (S.meta.demo) await loadProgram();
    login();
    return;
  }
  await loadProgram();
  await folder.nameFolders(speak(firstLang()));
  if (profiles.active().demo && profiles.demoOffer()) {
    mount(() => <Preparing />, true);
    await attempt(startDemo);
    if (document.getElementById("view")) return;
  }
  setup();
}

/** What was chosen here before, in the installer, or for the whole system. */
function firstLang(): string {
  const choices = [remembered(), folder.info?.installLang, navigator.language.slice(0, 2)];
  return choices.find(isLang) ?? getLang();
}

function remembered(): string | null {
  try {
    return localStorage.getItem(LANG_ITEM);
  } catch {
    return null;
  }
}

/** The window waits for this before it closes; false keeps it open. */
async function close(): Promise<boolean> {
  let mayClose = false;
  await aboveCover(async () => {
    mayClose = await leave();
  });
  return mayClose;
}

// ---- When nothing works ----

function showFailure(content: ComponentChildren): void {
  draw(
    <div class="failure" role="alert">
      <Icon name="alert" />
      {content}
    </div>,
    slot("app"),
  );
}

/** A drive has another letter today, or somebody moved or renamed the firm's folder. */
async function chooseFolder(): Promise<void> {
  await host()?.changeRoot();
  // Whoever picked the same folder has plugged in its drive meanwhile.
  location.reload();
}

/** No browser is to blame: the firm's file is damaged or away, another program holds it, or the disk is full. */
function NoDatabase({ error }: { error: unknown }) {
  const isLost = codeOf(error) === "firm:damaged";
  return (
    <>
      <h1>{t("Die Daten dieser Firma können nicht geöffnet werden")}</h1>
      <p>{tFailure(error)}</p>
      <div class="actions">
        {isLost && (
          <Button cls="btn-primary" icon="archive" onClick={restoreChoice}>
            {t("Sicherung wiederherstellen")}
          </Button>
        )}
        <Button
          cls={isLost ? undefined : "btn-primary"}
          icon="refresh"
          onClick={() => location.reload()}
        >
          {t("Erneut versuchen")}
        </Button>
        {host() && (
          <Button icon="folder" onClick={chooseFolder}>
            {t("Ordner wählen")}
          </Button>
        )}
        <Button icon="swap" onClick={(event) => profiles.menu(event.currentTarget)}>
          {t("Firma wechseln")}
        </Button>
      </div>
    </>
  );
}

// The texts of the browser stand before any language is known.

function NoCrypto() {
  return (
    <>
      <h1>Browser nicht unterstützt</h1>
      <p>
        Bitte öffnen Sie die Datei mit Microsoft Edge, Google Chrome oder Firefox (aktuelle
        Version).
      </p>
    </>
  );
}

function NoStore({ error }: { error: unknown }) {
  return (
    <>
      <h1>Daten können hier nicht gespeichert werden</h1>
      <p>
        Dieser Browser blockiert den Speicher für lokale Dateien. Bitte die Datei <b>Pelmor.html</b>{" "}
        auf den Computer speichern und per Doppelklick mit <b>Microsoft Edge</b> oder{" "}
        <b>Google Chrome</b> öffnen – oder die Windows-Version (Pelmor-Setup.exe) installieren.
      </p>
      <p>
        <i>Shqip:</i> Ky shfletues bllokon ruajtjen e të dhënave. Ruajeni skedarin{" "}
        <b>Pelmor.html</b> në kompjuter dhe hapeni me <b>Microsoft Edge</b> ose <b>Google Chrome</b>{" "}
        – ose instaloni versionin për Windows.
      </p>
      <p class="small dim">{messageOf(error)}</p>
    </>
  );
}
