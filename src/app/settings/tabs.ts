// The tabs of the settings and who sees them.

import * as region from "../../core/base/region.ts";
import type { T } from "../base/i18n.ts";
import { seesSettings } from "../base/roles.ts";
import type { IconName } from "../ui/index.tsx";

/**
 * Defines the settings tabs, their grouping and who may see or change them. TABS is the source:
 * TabId comes from its keys, and the groups and sets below are checked against it. isVisible is
 * the shared rule, used by openTab for the address and by navigation for the list. Both the page
 * and navigation get icon and label through entryOf.
 */
type Label = Parameters<typeof T>[0]["k"];

const TABS = {
  firma: ["building", "Firma & Logo"],
  bank: ["bank", "Bank & Steuer"],
  dokumente: ["file", "Dokumente & Nummern"],
  erechnung: ["receipt", "E-Rechnung & Archiv"],
  datev: ["table", "DATEV & Steuerberater"],
  texte: ["text", "Textvorlagen"],
  kosten: ["trend", "Fahrzeuge & Kosten"],
  personal: ["idcard", "Personal & Lohn"],
  benutzer: ["shield", "Benutzer & Sicherheit"],
  email: ["mail", "E-Mail-Versand"],
  sicherung: ["database", "Datensicherung"],
  cloud: ["cloud", "Pelmor Cloud"],
  firmen: ["swap", "Firmen"],
  assistent: ["bot", "KI-Assistent"],
  darstellung: ["palette", "Sprache & Darstellung"],
  info: ["info", "Über"],
} as const satisfies Record<string, readonly [IconName, Label]>;

export type TabId = keyof typeof TABS;

/**
 * The order here is the order on screen. The compiler does not notice a tab left out of all
 * groups; it would open by link but never be listed.
 */
export const GROUPS: readonly (readonly [title: Label, tabs: readonly TabId[]])[] = [
  ["Firma & Team", ["firma", "benutzer", "email", "firmen", "cloud"]],
  ["Finanzen & Steuer", ["bank", "datev", "kosten"]],
  ["Dokumente & Vorlagen", ["dokumente", "erechnung", "texte"]],
  ["Personal", ["personal"]],
  ["System", ["sicherung", "assistent", "darstellung", "info"]],
];

/** Others see these, but change nothing there. */
export const ADMIN_TABS: ReadonlySet<TabId> = new Set([
  "firma",
  "bank",
  "dokumente",
  "erechnung",
  "datev",
  "texte",
  "kosten",
  "personal",
  "email",
  "cloud",
  "assistent",
]);

/** All that the accountant and the site manager find here. */
const RO_TABS: ReadonlySet<TabId> = new Set(["benutzer", "darstellung", "info"]);

export function isVisible(tab: TabId): boolean {
  return seesSettings() || RO_TABS.has(tab);
}

/** A link may name a tab that is not there, or not for this user. */
export function openTab(wanted = ""): TabId {
  // hasOwn and not "in", because the name comes from the address and "constructor" would otherwise
  // pass as a tab.
  const isTab = (name: string): name is TabId => Object.hasOwn(TABS, name);
  if (isTab(wanted) && isVisible(wanted)) return wanted;
  // Both fallbacks are visible to whoever gets them: "benutzer" is in RO_TABS. So "bank" wanted by
  // a user without seesSettings() opens "benutzer".
  return seesSettings() ? "firma" : "benutzer";
}

export interface Entry {
  tab: TabId;
  icon: IconName;
  label: Label;
}

export function entryOf(tab: TabId): Entry {
  const [icon, label] = TABS[tab];
  return { tab, icon, label };
}

/** What the navigation shows to the signed-in user. */
export function navigation(): { title: Label; entries: Entry[] }[] {
  // The region counts for the list only. openTab does not ask it, so a link to "datev" still opens
  // that tab.
  const isListed = (tab: TabId) => isVisible(tab) && (tab !== "datev" || region.has("datev"));
  // Empty groups go, so no heading stands alone. A user limited to RO_TABS keeps two groups,
  // "Firma & Team" and "System".
  return GROUPS.map(([title, tabs]) => ({
    title,
    entries: tabs.filter(isListed).map(entryOf),
  })).filter(({ entries }) => entries.length > 0);
}
