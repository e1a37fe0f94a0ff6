// What is readable of a firm before login: its users, and the data key under their passwords.

import type { Lang } from "../base/i18n.ts";

/** A value encrypted under the firm's data key; both fields base64. */
export interface Blob64 {
  iv: string;
  ct: string;
}

/** The data key under a password or the recovery code. */
export interface KeyWrap extends Blob64 {
  salt: string;
  iter: number;
}

export type Role = "admin" | "user" | "bauleiter" | "buchhaltung";

export type Right = "hr" | "contracts";

export interface User {
  id: string;
  name: string;
  username: string;
  role: Role;
  wrap: KeyWrap;
  perms?: Partial<Record<Right, boolean>>;
  createdAt: number;
  lastLogin: number;
}

export interface Meta {
  app: "pelmor";
  v: 1;
  createdAt: number;
  users: User[];
  recovery: (KeyWrap & { createdAt: number }) | null;
  ui: {
    lang: Lang;
    theme: "light" | "dark" | "system";
    hints: boolean;
    lastUser: string | null;
    themeSet?: boolean;
  };
  brand: { logo: string | null };
  guard: { fails: number; until: number };
  backup: { last: number; auto: boolean; dirName: string; lastAuto?: number };
  prevAt: number;
  demo?: boolean;
  /** A backup has just taken the place of the data, and nobody has looked yet what it lacks. */
  restored?: boolean;
}

/** The version that all stored records carry: the readable one, the data, and backups. */
const VERSION = 1;

export function isNewer({ v }: { v?: unknown }): boolean {
  return Number(v) > VERSION;
}
