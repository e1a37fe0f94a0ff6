// From sign-in to the working program.

import * as region from "../../core/base/region.ts";
import { changed } from "../base/changes.ts";
import { firm } from "../base/state.ts";
import { applyTheme } from "../data/appearance.ts";
import * as backup from "../data/backup.tsx";
import * as folder from "../data/folder.ts";
import { claim } from "../data/oneWindow.tsx";
import { beginWork, quietly } from "../data/work.ts";
import { shell } from "../frame/index.tsx";
import { render } from "../frame/router.tsx";
import { prepareLogo } from "../sales/output/logo.ts";

/**
 * Brings a signed-in firm to the working screen. Folders, region and claim come before shell and
 * render, so the first view is drawn with the firm's region already set. The logo and the backup
 * notices hold nothing up, and backup.afterSave follows after BACKUP_DELAY, three seconds.
 */
const BACKUP_DELAY = 3000;

export async function start(): Promise<void> {
  applyTheme();
  // Not awaited: showLogo calls changed once the logo is ready.
  void quietly(showLogo);
  await quietly(backup.loadHandle);
  await folder.load();
  region.set(firm().settings);
  await claim();
  shell();
  applyTheme();
  render();
  setTimeout(() => quietly(backup.afterSave), BACKUP_DELAY);
  void quietly(backup.tellMissing);
  void quietly(backup.tellOlder);
  beginWork();
}

/** A preview that was drawn before is drawn anew. */
async function showLogo(): Promise<void> {
  await prepareLogo();
  changed();
}
