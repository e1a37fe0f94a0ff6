// Back to the firm's data as they were at the first login of the day.

import { fmtDateTime } from "../../core/base/dates.ts";
import * as region from "../../core/base/region.ts";
import { goOnOnline } from "../../core/cloud/account.ts";
import type { FirmData } from "../../core/data/firm.ts";
import { keepCounting, migrate } from "../../core/data/index.ts";
import { t } from "../base/i18n.ts";
import { forgetKept } from "../base/kept.ts";
import { decrypt, type Sealed } from "../base/sec.ts";
import { dataKey, firm, S } from "../base/state.ts";
import { flush, save } from "../data/session.ts";
import * as store from "../data/store.ts";
import { shell } from "../frame/index.tsx";
import { go } from "../frame/router.tsx";
import { confirm, toast } from "../ui/index.tsx";

/**
 * The copy is swapped in only after it has been found, confirmed and read; each of these steps can
 * end the call before `S.data` is touched.
 */
export async function loadYesterday(): Promise<void> {
  const stored = await store.get("data_prev");
  if (!stored) {
    toast(t("Kein älterer Stand vorhanden."), { kind: "info" });
    return;
  }
  const since = t(
    "Die App speichert beim ersten Anmelden jedes Tages eine Kopie. Alle Änderungen seit {d} gehen verloren.",
    { d: fmtDateTime(S.meta?.prevAt ?? 0) },
  );
  const isWanted = await confirm({
    title: t("Stand von gestern laden?"),
    text: firm().sync?.on ? `${since} ${t("Das gilt für alle Computer dieser Firma.")}` : since,
    ok: t("Laden"),
    danger: true,
  });
  if (!isWanted) return;
  const older = await read(stored);
  if (!older) {
    toast(t("Der ältere Stand konnte nicht gelesen werden."), { kind: "err" });
    return;
  }
  // Held in a variable because it is the way back: once `use` has put the older data in, this
  // object is what a failed `flush` restores.
  const current = firm();
  keepCounting(older, current);
  goOnOnline(older, current);
  // Whoever may sign in now still may.
  const { access } = current;
  use({ ...older, ...(access && { access }) });
  // `use` has already drawn the older data by now. If they can't be stored, the current ones go
  // back in, and are marked for saving again by the same `use`.
  if (!(await flush())) {
    use(current);
    return;
  }
  toast(t("Älterer Stand geladen."));
  go("/");
}

async function read(stored: Sealed): Promise<FirmData | null> {
  try {
    // The `await` inside the `try` lets a failed decryption end in the `catch` too, just like a
    // failing `migrate`.
    return migrate((await decrypt(dataKey(), stored)) as Partial<FirmData>);
  } catch (error) {
    console.error(error);
    return null;
  }
}

/**
 * The data go in first, because the frame drawn last reads them through `firm()`.
 */
function use(data: FirmData): void {
  S.data = data;
  region.set(data.settings);
  forgetKept();
  save();
  shell();
}
