// The frame of the signed-in program: navigation, top bar, and the area that the router draws screens into.

import { type ComponentType, render as draw } from "preact";
import { getLang, LANGS } from "../../core/base/i18n.ts";
import { isDark, setLang, themed, toggleTheme } from "../appearance.ts";
import { lock } from "../auth/lock.tsx";
import { Banner } from "../banner.tsx";
import { T, type TextKey, t } from "../i18n.ts";
import * as profiles from "../profiles.ts";
import { canView, home, readOnly, roleLabel, roleOf, type ViewName } from "../roles.ts";
import { logout, render, route, routed } from "../router.tsx";
import { onSaveState, type SaveState, saveMeta, saveState } from "../session.ts";
import { useSignals } from "../signal.ts";
import { firm, S } from "../state.ts";
import { Avatar, Icon, IconButton, type IconName, Logo, Seg, Spin } from "../ui/index.tsx";
import { slot } from "../ui/layers.ts";
import { countOf, type Place, partAt, recounted } from "./parts.ts";
import "./shell.css";

export { addCounter, type Count, counts, type Place, setPart } from "./parts.ts";

/**
 * `view` decides whether the user may see the entry, `nav` gives its address, its highlight and
 * its counter. Several entries can share a view: offers and invoices both use "list" and differ in
 * `nav`, so `nav` has to stay unique.
 */
type Entry = readonly [label: TextKey, view: ViewName, nav: string, icon: IconName];

const NAV: readonly (readonly [group: TextKey | "", entries: readonly Entry[]])[] = [
  ["", [["Übersicht", "dashboard", "dashboard", "dashboard"]]],
  [
    "Verkauf",
    [
      ["Angebote", "list", "angebote", "quote"],
      ["Rechnungen", "list", "rechnungen", "invoice"],
    ],
  ],
  [
    "Stammdaten",
    [
      ["Kunden", "customers", "kunden", "users"],
      ["Leistungen", "catalog", "leistungen", "leaf"],
    ],
  ],
  [
    "System",
    [
      ["Einstellungen", "settings", "einstellungen", "settings"],
      ["Hilfe", "help", "hilfe", "help"],
    ],
  ],
];

/** Draws the frame; called again when the language, the firm's name or its country changes. */
export function shell(): void {
  // Both values stand on the root element, outside of what Preact draws, so they are set by hand
  // at each call. `data-ro` is there even when writing is allowed, just empty; a style rule has to
  // ask for "1".
  const page = document.documentElement.dataset;
  page.ro = readOnly() ? "1" : "";
  page.role = roleOf();
  draw(<Shell />, slot("app"));
}

function Shell() {
  return (
    <div class="app">
      <Side />
      <div class="main">
        <header class="bar">
          <Part place="search" />
          <span class="grow-1" />
          <Part place="bell" />
          <SaveMark />
          <Part place="new" />
        </header>
        <div id="banner">
          <Banner />
        </div>
        <div id="upd-banner">
          <Part place="band" />
        </div>
        <ViewArea />
      </div>
    </div>
  );
}

/** The router draws into it; the frame never does. */
function ViewArea() {
  // It gets no children here, so a redraw of the frame has nothing of its own to put in their
  // place. `counts` also looks for this id and doesn't count before the area exists.
  return <main class="view" id="view" />;
}

/**
 * Looked up while drawing. `setPart` tells nobody, so a part that is set later appears at the next
 * draw of the frame; until then its place stays empty.
 */
function Part({ place }: { place: Place }) {
  const Found: ComponentType | undefined = partAt(place);
  return Found ? <Found /> : null;
}

function Side() {
  // The links read `route` and `countOf` without listening themselves. They stay right because
  // this component redraws them after each change of route and each recount.
  useSignals(routed.on, recounted.on);
  // An empty company name falls back to the label of the active profile, so the button still says
  // which firm is open.
  const name = firm().settings.company.name || profiles.label(profiles.active());
  return (
    <aside class="side" id="side">
      <a class="side-logo" href={`#${home()}`}>
        <Logo />
      </a>
      <button
        type="button"
        class="firm"
        title={t("Firma wechseln")}
        aria-haspopup="menu"
        onClick={(event) => profiles.menu(event.currentTarget)}
      >
        <Avatar name={name} />
        <b class="cut">{name}</b>
        <Icon name="swap" />
      </button>
      <nav class="nav">
        {NAV.map(([group, entries]) => {
          // A group goes with its heading when the user may see none of its entries. The first
          // group has an empty name and therefore no heading at all.
          const open = entries.filter(([, view]) => canView(view));
          return (
            open.length > 0 && (
              <div key={group}>
                {group && <h2>{t(group as "Verkauf")}</h2>}
                {open.map((entry) => (
                  <NavLink key={entry[2]} entry={entry} />
                ))}
              </div>
            )
          );
        })}
      </nav>
      <Foot />
    </aside>
  );
}

/**
 * The view is skipped, as `Side` has already sorted out what may not be seen. The dashboard lives
 * at "#/", any other entry at its own name, such as "#/kunden".
 */
function NavLink({ entry: [label, , nav, icon] }: { entry: Entry }) {
  // This is the number of the last recount, not a fresh one. It is undefined for an entry without
  // a counter and before the first count; then, as with 0, no badge is drawn.
  const count = countOf(nav);
  return (
    <a
      href={nav === "dashboard" ? "#/" : `#/${nav}`}
      data-nav={nav}
      aria-current={route?.nav === nav ? "page" : undefined}
    >
      <Icon name={icon} />
      <span>
        <T k={label as "Angebote"} />
      </span>
      {count && count.n > 0 && (
        <span class={count.alert ? "cnt alert" : "cnt"} title={count.title}>
          {count.n}
        </span>
      )}
    </a>
  );
}

function Foot() {
  // Without this the icon would keep showing the old choice after the theme was switched.
  useSignals(themed.on);
  // The order matters: the language must be set before anything is drawn with it. `shell` then
  // renews the frame, and `render` the screen, which the frame leaves alone.
  const chooseLang = async (lang: string) => {
    await setLang(lang);
    await saveMeta();
    shell();
    render(true);
  };
  return (
    <div class="side-foot">
      <div>
        <Seg
          label={t("Sprache")}
          cls="sm"
          value={getLang()}
          choices={LANGS.map((value) => ({ value, label: value.toUpperCase() }))}
          onChange={chooseLang}
        />
        <span class="grow-1" />
        <IconButton
          id="theme-btn"
          icon={isDark() ? "sun" : "moon"}
          label={t("Hell / Dunkel")}
          cls="btn-ghost btn-sm"
          onClick={toggleTheme}
        />
      </div>
      <div>
        <span class="who">
          <span class="cut">
            <b>{S.user?.name}</b>
            <small>{roleLabel(roleOf())}</small>
          </span>
        </span>
        <IconButton icon="lock" label={t("Sperren")} cls="btn-ghost btn-sm" onClick={lock} />
        <IconButton icon="logout" label={t("Abmelden")} cls="btn-ghost btn-sm" onClick={logout} />
      </div>
    </div>
  );
}

function SaveMark() {
  useSignals(onSaveState);
  // The state picks the text and is also the CSS class, so a new state needs an entry in `texts`
  // and a style.
  const state: SaveState = saveState();
  // Built at each draw, so that the texts follow a change of language.
  const texts = {
    saving: t("Speichert …"),
    saved: t("Gespeichert"),
    err: t("Fehler beim Speichern"),
  };
  return (
    <span
      id="save-state"
      class={`save ${state}`}
      title={state === "err" ? t("Speichern fehlgeschlagen") : undefined}
    >
      {state === "saving" ? <Spin /> : <Icon name={state === "err" ? "alert" : "check"} />}
      {texts[state]}
    </span>
  );
}
