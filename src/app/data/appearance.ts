// The look of the page and the language it speaks.

import { type Lang, setLang as setPageLang } from "../../core/base/i18n.ts";
import { signal } from "../base/signal.ts";
import { S } from "../base/state.ts";
import { nameFolders } from "./folder.ts";
import { saveMeta } from "./saving/index.ts";

export const LANG_ITEM = "pelmor:lang";

const prefersDark = matchMedia("(prefers-color-scheme: dark)");

/** "system" counts only once somebody has chosen it. */
export function themePref(): "light" | "dark" | "system" {
  const { theme = "light", themeSet = false } = S.meta?.ui ?? {};
  return themeSet || theme !== "system" ? theme : "light";
}

export const themed = signal();

export function isDark(): boolean {
  return document.documentElement.dataset.theme === "dark";
}

/** Whatever comes before sign-in is light. */
export function applyTheme(): void {
  const pref = themePref();
  const wantsDark = pref === "dark" || (pref === "system" && prefersDark.matches);
  const dark = wantsDark && !document.querySelector(".gate");
  document.documentElement.dataset.theme = dark ? "dark" : "light";
  themed.tell();
}

prefersDark.addEventListener("change", applyTheme);

export async function toggleTheme(): Promise<void> {
  if (!S.meta) return;
  Object.assign(S.meta.ui, { theme: isDark() ? "light" : "dark", themeSet: true });
  applyTheme();
  await saveMeta();
}

export function speak(lang: unknown): Lang {
  const spoken = setPageLang(lang);
  document.documentElement.lang = spoken;
  return spoken;
}

/** The language of the firm's users, remembered on this computer too. The caller saves the firm's record. */
export async function setLang(lang: unknown): Promise<void> {
  const spoken = speak(lang);
  if (S.meta) S.meta.ui.lang = spoken;
  try {
    localStorage.setItem(LANG_ITEM, spoken);
  } catch {
    // A private window: the choice lasts as long as the page.
  }
  await nameFolders(spoken);
}
