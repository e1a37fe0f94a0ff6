// The frame of the signed-in program: sidebar, top bar, and the area that the router draws screens into.

import { type ComponentType, render as draw } from "preact";
import { useState } from "preact/hooks";
import { t } from "../base/i18n.ts";
import { readOnly, roleOf } from "../base/roles.ts";
import { useSignals } from "../base/signal.ts";
import { onSaveState, type SaveState, saveState } from "../data/session.ts";
import { Icon, IconButton, Spin } from "../ui/index.tsx";
import { slot } from "../ui/layers.ts";
import { Banner } from "./band.tsx";
import { NewButton } from "./newMenu.tsx";
import { Bell, UpdateBand } from "./notify/index.ts";
import { Search } from "./search/index.tsx";
import { Side, spoken } from "./side.tsx";
import { fillGaps } from "./soon.tsx";
import "./newDay.ts";
import "./shell.css";

export { addCounter, type Count, counts } from "./counters.ts";
export { setBeginning } from "./newMenu.tsx";

/**
 * Shell reads this list each time it renders. Adding a companion redraws nothing by itself, so one
 * added after the frame is drawn shows up with the next render of Shell.
 */
const companions: ComponentType[] = [];

/** Something that stands beside every screen, such as the assistant. */
export function addCompanion(companion: ComponentType): void {
  // The position in the list serves as the key in Shell. That holds because companions are only
  // ever appended, so an index keeps meaning the same component.
  companions.push(companion);
}

/** Draws the frame; called again when the language, the firm's name or its country changes. */
export function shell(): void {
  const page = document.documentElement.dataset;
  // The attribute stays on the root element in both cases, as "1" or as an empty string. A
  // selector therefore has to test its value, since testing for its presence matches every user.
  page.ro = readOnly() ? "1" : "";
  page.role = roleOf();
  fillGaps();
  // A second call passes a new Shell element, so Preact renders it again and compares the result
  // with what stands there. Texts and rights are read afresh while the state of the components can
  // survive.
  draw(<Shell />, slot("app"));
}

spoken.on(shell);

/**
 * One flag is shared by the menu button, the sidebar and the scrim behind it. The button toggles
 * it; following a link or clicking the scrim only closes.
 */
function Shell() {
  const [isOpen, setOpen] = useState(false);
  return (
    <div class="app">
      <Side isOpen={isOpen} onLink={() => setOpen(false)} />
      {isOpen && <div class="side-scrim" aria-hidden="true" onClick={() => setOpen(false)} />}
      <div class="main">
        <header class="bar">
          <IconButton
            icon="menu"
            label={t("Menu")}
            cls="btn-ghost btn-menu"
            aria-expanded={isOpen}
            aria-controls="side"
            onClick={() => setOpen(!isOpen)}
          />
          <Search />
          <span class="grow-1" />
          <Bell />
          <SaveMark />
          {readOnly() ? <ReadOnlyMark /> : <NewButton />}
        </header>
        <div id="banner">
          <Banner />
        </div>
        <div id="upd-banner">
          <UpdateBand />
        </div>
        <ViewArea />
      </div>
      {companions.map((Companion, i) => (
        <Companion key={i} />
      ))}
    </div>
  );
}

/** The router draws into it; the frame never does. */
function ViewArea() {
  // It renders no children, so a redraw of the frame finds nothing to compare inside and leaves
  // the drawn screen alone. The counters also look for this id and don't count while it is absent.
  return <main class="view" id="view" />;
}

function ReadOnlyMark() {
  return (
    <span class="tag read-only" title={t("Nur lesen und exportieren")}>
      <Icon name="eye" />
      {t("Buchhaltung")}
    </span>
  );
}

function SaveMark() {
  useSignals(onSaveState);
  const state: SaveState = saveState();
  // Built on each render so that the texts follow the current language. A state added to SaveState
  // needs a text here too, or the lookup below no longer type-checks.
  const texts = {
    saving: t("Speichert …"),
    saved: t("Gespeichert"),
    err: t("Fehler beim Speichern"),
  };
  return (
    <span
      id="save-state"
      class={`save ${state}`}
      role="status"
      title={state === "err" ? t("Speichern fehlgeschlagen") : undefined}
    >
      {state === "saving" ? <Spin /> : <Icon name={state === "err" ? "alert" : "check"} />}
      {texts[state]}
    </span>
  );
}
