// The receipt behind a cost.

import { fmtDate } from "../../../core/base/dates.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import type { CostEntry } from "../../../core/sites/cost.ts";
import { folderOf, type Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { untilStored } from "../../files/dossier/filing.tsx";
import * as files from "../../files/index.ts";
import { Button, IconButton, type MenuItem, menu, pickFile, toast } from "../../ui/index.tsx";
import { changeCost, mayChange } from "../records.ts";

/**
 * Shows the receipts of a cost as a menu, or an upload button when there are none and the user may
 * change records. Attaching and replacing both run through attach, store and exchange, while
 * removing goes straight to exchange. The order matters: the new file is stored first, then the
 * cost is changed to name it, and the old file is deleted last.
 */
interface ReceiptProps {
  site: Site;
  cost: CostEntry;
}

export function Receipt({ site, cost }: ReceiptProps) {
  const { docs = [] } = cost;
  if (docs.length > 0) {
    return (
      <Button
        cls="btn-ghost btn-sm"
        title={t("Beleg herunterladen")}
        aria-haspopup="menu"
        onClick={({ currentTarget }) =>
          menu(
            currentTarget,
            docs.flatMap((file) => [
              // A phone may send several pages.
              ...(docs.length > 1 ? [{ header: file.title }] : []),
              ...actions(site, cost, file),
            ]),
          )
        }
      >
        {t("Beleg")}
      </Button>
    );
  }
  if (!mayChange()) return null;
  return (
    <IconButton
      icon="upload"
      cls="btn-ghost btn-sm"
      label={t("Beleg anhängen")}
      onClick={() => attach(site, cost)}
    />
  );
}

function actions(site: Site, cost: CostEntry, file: StoredFile): MenuItem[] {
  const looks: MenuItem[] = [
    { label: t("Beleg herunterladen"), icon: "download", onClick: () => files.download(file) },
    { label: t("Öffnen"), icon: "eye", onClick: () => files.open(file) },
  ];
  // Without the right to change, the menu ends with downloading and opening.
  if (!mayChange()) return looks;
  return [
    ...looks,
    { label: t("Beleg ersetzen"), icon: "upload", onClick: () => attach(site, cost, file) },
    {
      label: t("Beleg entfernen"),
      icon: "trash",
      danger: true,
      onClick: () => exchange(site.id, cost.id, file),
    },
  ];
}

/** The new file takes the place of the old one only when it is stored. */
async function attach(site: Site, cost: CostEntry, old?: StoredFile): Promise<void> {
  const picked = await pickFile("application/pdf,image/*");
  if (!picked) return;
  // The message below waits for this, so a failure never announces an attached receipt.
  await untilStored(store(site, cost, picked, old));
  toast(t("Beleg angehängt."));
}

async function store(site: Site, cost: CostEntry, picked: File, old?: StoredFile): Promise<void> {
  // A cost without text would leave two spaces between the word and the date; runs of white space
  // shrink to one.
  const title = `${t("Beleg")} ${cost.text} ${fmtDate(cost.date)}`.replace(/\s+/g, " ").trim();
  const file = await files.add(`${folderOf(site)}/Belege`, picked, { cat: "beleg", title });
  try {
    await exchange(site.id, cost.id, old, file);
  } catch (error) {
    await files.remove(file);
    throw error;
  }
}

async function exchange(siteId: string, costId: string, old?: StoredFile, file?: StoredFile) {
  changeCost(siteId, costId, (cost) => {
    // Without an old file the id is compared with undefined and all files stay. With files a and
    // b, replacing a by c gives b, c: the new one goes to the end. Removing a leaves b.
    const others = (cost.docs ?? []).filter(({ id }) => id !== old?.id);
    cost.docs = file ? [...others, file] : others;
  });
  // Comes after the change of the cost: if that throws, the old file is still there and still
  // named by the cost.
  if (old) await files.remove(old);
}
