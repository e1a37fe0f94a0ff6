// The entries of the sidebar. Which of them a user sees follows from his role.

import { host } from "../base/host.ts";
import type { T } from "../base/i18n.ts";
import { canView, type ViewName } from "../base/roles.ts";
import type { IconName } from "../ui/index.tsx";

/**
 * Taken from the property "k" of the component T, so a label that T doesn't accept as a text is a
 * compile error in the table below.
 */
type Label = Parameters<typeof T>[0]["k"];

/**
 * Entries are told apart by their nav, not by their view: "Angebote", "Rechnungen" and the folder
 * all share the view "list", and so the same right.
 */
export interface Entry {
  label: Label;
  view: ViewName;
  icon: IconName;
  /** Name of the entry, and its address behind "#/". The folder of documents has none: it is no screen. */
  nav: string;
  /** Ends the id of its counter. */
  cnt?: string;
}

interface Group {
  /**
   * An empty title marks a group without a heading, as the first one is.
   */
  title: Label | "";
  entries: readonly Entry[];
}

/**
 * navigation() recognises the folder by identity, so NAV must hold this very object. A copy with
 * the same fields would skip the test for the host and appear where there is none.
 */
export const FOLDER: Entry = { label: "Dokumentenordner", view: "list", nav: "", icon: "folder" };

/**
 * The order here is the order that navigation() and pages() return. Each nav of a screen must be
 * unique, because entryOf() stops at the first match and the counters are filed under the same
 * name.
 */
const NAV: readonly Group[] = [
  {
    title: "",
    entries: [{ label: "Übersicht", view: "dashboard", nav: "dashboard", icon: "dashboard" }],
  },
  {
    title: "Verkauf",
    entries: [
      { label: "Angebote", view: "list", nav: "angebote", icon: "quote", cnt: "q" },
      { label: "Rechnungen", view: "list", nav: "rechnungen", icon: "invoice", cnt: "i" },
      { label: "Kosten", view: "costs", nav: "kosten", icon: "trend" },
    ],
  },
  {
    title: "Betrieb",
    entries: [
      { label: "Termine", view: "calendar", nav: "termine", icon: "calendar", cnt: "t" },
      { label: "Baustellen", view: "sites", nav: "baustellen", icon: "helmet", cnt: "b" },
      { label: "Karte", view: "karte", nav: "karte", icon: "map" },
      { label: "Arbeitsberichte", view: "reports", nav: "berichte", icon: "clipboard", cnt: "r" },
      { label: "Referenzen", view: "refs", nav: "referenzen", icon: "image" },
      { label: "Fuhrpark", view: "fleet", nav: "fuhrpark", icon: "truck" },
      { label: "Fristen", view: "deadlines", nav: "fristen", icon: "bell", cnt: "f" },
    ],
  },
  {
    title: "Einkauf",
    entries: [
      { label: "Eingangsrechnungen", view: "bills", nav: "eingang", icon: "receipt", cnt: "e" },
    ],
  },
  {
    title: "Stammdaten",
    entries: [
      { label: "Kunden", view: "customers", nav: "kunden", icon: "users" },
      { label: "Adressbuch", view: "contacts", nav: "adressbuch", icon: "book" },
      { label: "Leistungen", view: "catalog", nav: "leistungen", icon: "leaf" },
    ],
  },
  {
    title: "Personal",
    entries: [
      { label: "Mitarbeiter", view: "staff", nav: "mitarbeiter", icon: "idcard" },
      { label: "Anwesenheit", view: "att", nav: "anwesenheit", icon: "clock", cnt: "a" },
      {
        label: "Kleidung & Ausrüstung",
        view: "gear",
        nav: "ausruestung",
        icon: "package",
        cnt: "g",
      },
      { label: "Sozialversicherungen", view: "insurance", nav: "versicherungen", icon: "shield" },
    ],
  },
  {
    title: "System",
    entries: [
      { label: "Einstellungen", view: "settings", nav: "einstellungen", icon: "settings" },
      FOLDER,
      { label: "Hilfe", view: "help", nav: "hilfe", icon: "help" },
    ],
  },
];

/** What the signed-in user may open. */
export function navigation(): Group[] {
  // Every entry needs the right to its view. The folder also needs a host, so it is missing where
  // host() returns nothing.
  const isOpen = (entry: Entry) => canView(entry.view) && (entry !== FOLDER || Boolean(host()));
  // Builds new groups and leaves NAV untouched, but the entries inside are the same objects. A
  // group that loses all its entries goes with its title: a user who may view only "help" gets the
  // single group "System" with one entry.
  return NAV.map(({ title, entries }) => ({ title, entries: entries.filter(isOpen) })).filter(
    ({ entries }) => entries.length > 0,
  );
}

/** The screens among them. */
export const pages = (): Entry[] =>
  NAV.flatMap(({ entries }) => entries).filter(({ nav, view }) => nav && canView(view));

/**
 * Searches all entries without asking for rights, so finding one doesn't mean that the user may
 * open it. An unknown name gives undefined, and an empty one finds the folder.
 */
export function entryOf(nav: string): Entry | undefined {
  return NAV.flatMap(({ entries }) => entries).find((entry) => entry.nav === nav);
}
