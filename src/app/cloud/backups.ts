// Encrypted copies of the firm in its cloud account: after changes by themselves, or when somebody asks for one.

import { isBackupDue, readBackups, type StoredBackup } from "../../core/cloud/account.ts";
import { Failure } from "../../core/failures.ts";
import { t, tFailure } from "../base/i18n.ts";
import * as backup from "../data/backup.tsx";
import { flush, save } from "../data/session.ts";
import { toast } from "../ui/index.tsx";
import { account, ask, connected } from "./account.ts";

export async function backupNow(silent = false): Promise<void> {
  if (!connected()) throw new Failure("cloud:off");
  const mine = account();
  lastTry = Date.now();
  try {
    // What could not be written is in no backup either.
    if (!(await flush())) throw new Failure("firm:unsaved");
    await ask("PUT", "/v1/backups", await backup.build());
  } catch (error) {
    mine.lastError = tFailure(error);
    save();
    throw error;
  }
  Object.assign(mine, { lastBackup: Date.now(), lastError: "" });
  save();
  if (!silent) toast(t("Sicherung in Pelmor Cloud gespeichert."));
}

export async function list(): Promise<StoredBackup[]> {
  return readBackups(await ask("GET", "/v1/backups"));
}

let lastTry = 0;
let isRunning = false;

/** Nobody is told when it fails: the settings say so, and the next one tries again. */
export async function afterSave(): Promise<void> {
  if (isRunning || !connected() || !isBackupDue(account(), lastTry, Date.now())) return;
  isRunning = true;
  try {
    await backupNow(true);
  } catch (error) {
    console.warn(error);
  } finally {
    isRunning = false;
  }
}
