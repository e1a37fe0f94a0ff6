// The browser's profile. What users type and read must stay out of it: the firm's data lie encrypted elsewhere.

import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { isRecord } from "../../src/core/base/records.ts";
import { parseJson } from "../json.ts";

export function prepareProfile(profile: string): void {
  const folder = join(profile, "Default");
  mkdirSync(folder, { recursive: true });
  forgetTitles(folder);
  for (const name of SESSIONS) forgetFields(join(folder, name));
}

/** The history holds the titles of all screens, and with them names of customers. */
function forgetTitles(folder: string): void {
  const file = join(folder, "Preferences");
  const content = existsSync(file) ? parseJson(readFileSync(file)) : {};
  const preferences = isRecord(content) ? content : {};
  const history = isRecord(preferences.history) ? preferences.history : {};
  if (history.saving_disabled === true) return;
  rmSync(join(folder, "History"), { force: true });
  preferences.history = { ...history, saving_disabled: true };
  writeFileSync(file, JSON.stringify(preferences));
}

/** Newer browsers use the second: they lock it with a key that lies beside it. */
const SESSIONS = ["Sessions", "Sessions_Encrypted"];

/** To restore its windows the browser notes titles and typed text in a folder. A file in its place keeps it from that. */
function forgetFields(place: string): void {
  if (statSync(place, { throwIfNoEntry: false })?.isFile()) return;
  rmSync(place, { recursive: true, force: true });
  writeFileSync(place, "");
}
