// Who may do what: the roles of a firm's users and the extra rights an administrator grants.

import type { Right, Role } from "../../core/data/meta.ts";
import { Failure } from "../../core/failures.ts";
import { type TextKey, tWord } from "./i18n.ts";
import { S } from "./state.ts";

/** The screens by the names that the router and the menu know them by. */
export type ViewName =
  | "dashboard"
  | "list"
  | "editor"
  | "customers"
  | "customer"
  | "catalog"
  | "staff"
  | "dossier"
  | "gear"
  | "fleet"
  | "contacts"
  | "insurance"
  | "deadlines"
  | "bills"
  | "att"
  | "sites"
  | "karte"
  | "calendar"
  | "reports"
  | "refs"
  | "costs"
  | "settings"
  | "help";

interface RoleInfo {
  label: TextKey;
  desc: TextKey;
  /** Absent: every screen. */
  views?: readonly ViewName[];
}

export const ROLES: Readonly<Record<Role, RoleInfo>> = {
  admin: {
    label: "Administrator",
    desc: "Alles, auch Löhne, Einstellungen und Benutzer.",
  },
  user: {
    label: "Büro",
    desc: "Angebote, Rechnungen, Kunden, Leistungen, Baustellen und Termine – ohne Löhne und Einstellungen.",
  },
  bauleiter: {
    label: "Bauleiter",
    desc: "Baustellen, Karte, Termine, Arbeitsberichte und Stunden der Kolonne – ohne Preise, Angebote, Rechnungen und Löhne.",
    views: [
      "sites",
      "karte",
      "calendar",
      "reports",
      "fleet",
      "gear",
      "deadlines",
      "contacts",
      "settings",
      "help",
    ],
  },
  buchhaltung: {
    label: "Buchhaltung",
    desc: "Nur lesen und exportieren: Angebote, Rechnungen, Zahlungen und Kunden, PDF, CSV, DATEV und Jahresarchiv – ändert nichts.",
    views: [
      "dashboard",
      "list",
      "editor",
      "customers",
      "customer",
      "fleet",
      "bills",
      "contacts",
      "settings",
      "help",
    ],
  },
};

export const PERMS: Readonly<Record<Right, TextKey>> = {
  hr: "Personaldossiers und Sozialversicherungen",
  contracts: "Verträge und Nachträge der Baustellen",
};

const NEEDS_HR: readonly ViewName[] = ["staff", "dossier", "insurance", "att"];

export function isRole(name: unknown): name is Role {
  return typeof name === "string" && Object.hasOwn(ROLES, name);
}

export function isRight(name: unknown): name is Right {
  return typeof name === "string" && Object.hasOwn(PERMS, name);
}

export function isAdmin(): boolean {
  return S.user?.role === "admin";
}

export function needAdmin(): void {
  if (!isAdmin()) throw new Failure("user:admin");
}

/** Every writer of the program asks this; saving ignores what it is not told. */
export function readOnly(): boolean {
  return S.user?.role === "buchhaltung";
}

export function can(right: Right): boolean {
  return isAdmin() || S.user?.perms?.[right] === true;
}

export function roleOf(): Role {
  const role = S.user?.role;
  return isRole(role) ? role : "user";
}

export function roleLabel(role: string): string {
  return tWord(ROLES[isRole(role) ? role : "user"].label);
}

/** Whether the signed-in user may open a screen. */
export function roleCan(view: ViewName): boolean {
  if (!S.user) return false;
  const { views } = ROLES[roleOf()];
  if (views && !views.includes(view)) return false;
  return !NEEDS_HR.includes(view) || can("hr");
}

export { roleCan as canView };

/** Accountant and site manager find only what is their own there. */
export function seesSettings(): boolean {
  return !["buchhaltung", "bauleiter"].includes(roleOf());
}

export function home(): "/" | "/baustellen" {
  return roleCan("dashboard") ? "/" : "/baustellen";
}
