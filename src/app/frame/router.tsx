// From the address to the screen. Each screen is registered under its name; the route table says which address
// leads there, and the signed-in role whether it opens.

import { Component, type ComponentChildren, type ComponentType, render as draw } from "preact";
import { host } from "../base/host.ts";
import { tColon, tFailure } from "../base/i18n.ts";
import { canView, home, readOnly, type ViewName } from "../base/roles.ts";
import { signal } from "../base/signal.ts";
import { S } from "../base/state.ts";
import { addHold } from "../data/oneWindow.tsx";
import { addLeaveQuestion } from "../data/saving/index.ts";
import * as session from "../data/session.ts";
import {
  canDialogsLose,
  canTextBeLost,
  closeMenu,
  confirm,
  dropping,
  focusUnread,
  giveTextUp,
  leaveDialogs,
  Note,
  settleField,
} from "../ui/index.tsx";

export type Params = Readonly<Record<string, string | undefined>>;

export interface View {
  /** Draws the screen. `keep` redraws it in place: scroll positions stay. */
  mount(area: HTMLElement, params: Params, keep: boolean): void;
  title?(params: Params): string;
  /** The entry of the navigation, where the route has none. */
  nav?(params: Params): string;
  /** Ctrl+S and Ctrl+P, while this screen is open. */
  shortcut?(key: "s" | "p"): void;
}

export interface Route {
  name: ViewName;
  nav: string;
  params: Params;
}

type Row = readonly [
  path: RegExp,
  name: ViewName,
  nav: string,
  params?: readonly string[] | Params,
];

const ID = "([\\w-]+)";
const path = (text: string) =>
  new RegExp(`^${text.replaceAll("ID", ID).replace("TAB", "(\\w+)")}$`);

/** The first match wins. Parameters are fixed, or name what the address holds. */
export const ROUTES: readonly Row[] = [
  [path("/?"), "dashboard", "dashboard"],
  [path("/angebote"), "list", "angebote", { type: "angebot" }],
  [path("/rechnungen"), "list", "rechnungen", { type: "rechnung" }],
  [path("/dokument/ID"), "editor", "", ["id"]],
  [path("/neu/(angebot|rechnung)"), "editor", "", ["create"]],
  [path("/kunden"), "customers", "kunden"],
  [path("/adressbuch"), "contacts", "adressbuch"],
  [path("/kunden/ID"), "customer", "kunden", ["id"]],
  [path("/leistungen"), "catalog", "leistungen"],
  [path("/kosten"), "costs", "kosten"],
  [path("/kosten/ID"), "costs", "kosten", ["id"]],
  [path("/termine"), "calendar", "termine"],
  [path("/berichte"), "reports", "berichte"],
  [path("/referenzen"), "refs", "referenzen"],
  [path("/berichte/ID"), "reports", "berichte", ["id"]],
  [path("/baustellen"), "sites", "baustellen"],
  [path("/karte"), "karte", "karte"],
  [path("/baustellen/ID"), "sites", "baustellen", ["id"]],
  [path("/baustellen/ID/protokoll/ID"), "sites", "baustellen", ["id", "pv"]],
  [path("/mitarbeiter"), "staff", "mitarbeiter"],
  [path("/mitarbeiter/ID"), "dossier", "mitarbeiter", ["id"]],
  [path("/ausruestung"), "gear", "ausruestung"],
  [path("/anwesenheit"), "att", "anwesenheit"],
  [path("/fuhrpark"), "fleet", "fuhrpark"],
  [path("/fuhrpark/ID"), "fleet", "fuhrpark", ["id"]],
  [path("/versicherungen"), "insurance", "versicherungen"],
  [path("/versicherungen/ID"), "insurance", "versicherungen", ["id"]],
  [path("/fristen"), "deadlines", "fristen"],
  [path("/eingang"), "bills", "eingang"],
  [path("/eingang/ID"), "bills", "eingang", ["id"]],
  [path("/einstellungen"), "settings", "einstellungen", { tab: "firma" }],
  [path("/einstellungen/TAB"), "settings", "einstellungen", ["tab"]],
  [path("/hilfe"), "help", "hilfe"],
];

const OVERVIEW: Route = { name: "dashboard", nav: "dashboard", params: {} };

export function parse(hash: string): Route {
  const [, encoded = "", query = ""] = /^#?([^?]*)\??(.*)$/s.exec(hash) ?? [];
  let address: string;
  try {
    address = decodeURIComponent(encoded);
  } catch {
    return OVERVIEW;
  }
  for (const [pattern, name, nav, params] of ROUTES) {
    const found = pattern.exec(address);
    if (!found) continue;
    const own = Array.isArray(params)
      ? Object.fromEntries(params.map((key, i) => [key, found[i + 1]]))
      : params;
    return { name, nav, params: { ...own, ...Object.fromEntries(new URLSearchParams(query)) } };
  }
  return OVERVIEW;
}

// ---- Screens ----

const views = new Map<ViewName, View>();

export function registerView(name: ViewName, view: View): void {
  views.set(name, view);
}

export function viewOf(name: ViewName): View | undefined {
  return views.get(name);
}

export interface ScreenProps {
  params: Params;
}

/**
 * A view from a component. Every visit begins with a fresh one; `keep` redraws it with its state. With `same`, a new
 * address that gives the same text keeps it too: the filter of a list, the tab of a record.
 */
export function screen(
  Screen: ComponentType<ScreenProps>,
  { same, ...more }: Omit<View, "mount"> & { same?(params: Params): string } = {},
): View {
  let visit = 0;
  let last: string | undefined;
  return {
    ...more,
    mount(area, params, keep) {
      const now = same?.(params);
      if (!keep && (now === undefined || now !== last || !area.firstChild)) visit++;
      last = now;
      draw(
        <Boundary key={visit}>
          <Screen params={params} />
        </Boundary>,
        area,
      );
    },
  };
}

function Failure({ error }: { error: unknown }) {
  const message = tFailure(error);
  return (
    <div class="page">
      <Note kind="err">{`${tColon("Fehler beim Anzeigen")} ${message}`}</Note>
    </div>
  );
}

/** A screen that fails, now or at a later redraw, leaves everything around it usable. */
class Boundary extends Component<{ children: ComponentChildren }, { error?: unknown }> {
  override state: { error?: unknown } = {};

  override componentDidCatch(error: unknown): void {
    console.error(error);
    this.setState({ error });
  }

  override render() {
    return "error" in this.state ? <Failure error={this.state.error} /> : this.props.children;
  }
}

// ---- Where we are ----

/** The screen that is shown; none before the first. */
export let route: Route | null = null;

/** Tells the frame that a screen was drawn. */
export const routed = signal();

export function render(keep = false): void {
  const area = document.getElementById("view");
  if (!S.data || !area) return;
  const next = parse(location.hash);
  const isNewDoc = next.name === "editor" && Boolean(next.params.create);
  const mayOpen = canView(next.name) && !(isNewDoc && readOnly());
  const homeHash = `#${home()}`;
  if (!mayOpen && (location.hash || "#/") !== homeHash) {
    location.replace(homeHash);
    return;
  }
  const view = views.get(next.name);
  if (next.name === "editor" && next.params.type) {
    next.nav = next.params.type === "angebot" ? "angebote" : "rechnungen";
  }
  setGuard(null);
  if (!keep) area.scrollTop = 0;
  if (route?.name !== next.name) {
    draw(null, area);
    area.replaceChildren();
  }
  route = next;
  try {
    if (!view) throw new Error(`There is no view "${next.name}".`);
    view.mount(area, next.params, keep);
  } catch (error) {
    console.error(error);
    draw(<Failure error={error} />, area);
  }
  next.nav = next.nav || view?.nav?.(next.params) || "";
  if (!S.locked) {
    document.title = [view?.title?.(next.params), "Pelmor"].filter(Boolean).join(" · ");
  }
  routed.tell();
}

/** Goes to an address such as "/kunden?neu=1". The one that is shown already is drawn anew. */
export function go(address: string): void {
  const before = location.href;
  location.hash = address;
  if (location.href === before) render();
}

// ---- Leaving unsaved work ----

type Guard = () => Promise<boolean>;

let guard: Guard | null = null;

/** Whether a screen with unsaved work is open: changes from elsewhere wait meanwhile. */
export let guarded = false;

/** A screen with unsaved work sets this in its `mount`; every change of the screen clears it. */
export function setGuard(ask: Guard | null): void {
  guard = ask;
  guarded = ask !== null;
}

export async function guardOk(): Promise<boolean> {
  if (guard) return guard();
  settleField();
  if (!canTextBeLost()) return true;
  focusUnread(document);
  const isSure = await confirm(dropping());
  if (isSure) giveTextUp();
  return isSure;
}

function canBeLost(): boolean {
  settleField();
  return canDialogsLose() || canTextBeLost();
}

async function leaveAll(): Promise<boolean> {
  return (await leaveDialogs()) && (await guardOk());
}

// Another firm, a restored backup, the end of the program: all of them leave the screen too.
addLeaveQuestion(leaveAll);
addHold(canBeLost);

// On the desktop the host asks the question before the window closes.
addEventListener("beforeunload", (event) => {
  if (!host() && canBeLost()) event.preventDefault();
});

export async function logout(): Promise<void> {
  if (await guardOk()) await session.logout();
}

let accepted = location.hash;
let isAsking = false;
let onStay: (() => void) | null = null;

/** Calls back if unsaved work keeps the user from the address that was just set. */
export function ifStayed(tell: () => void): void {
  onStay = tell;
}

async function follow(): Promise<void> {
  // While a question is open the address may change further; its answer is for all of it.
  if (!S.data || isAsking) return;
  if (S.locked) return stay();
  isAsking = true;
  const mayLeave = await leaveAll().finally(() => {
    isAsking = false;
  });
  if (!mayLeave) return stay();
  // A redirection from here is no second farewell.
  setGuard(null);
  onStay = null;
  accepted = location.hash;
  closeMenu();
  // The next blank would press the button of the frame again that has led here.
  const { activeElement } = document;
  if (activeElement instanceof HTMLButtonElement && !activeElement.closest("#view")) {
    activeElement.blur();
  }
  render();
}

function stay(): void {
  history.replaceState(null, "", accepted || "#");
  onStay?.();
  onStay = null;
}

addEventListener("hashchange", follow);
