// Receipts and photos of what is told about a vehicle: picked in its dialog, stored with it.

import { byId } from "../../../core/base/records.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { t } from "../../base/i18n.ts";
import * as files from "../../files/index.ts";
import { Button, IconButton, pickFiles } from "../../ui/index.tsx";
import { mayChange } from "../records.ts";

/** A dialog's copy of a record, with the files that are stored only when it is. */
export type WithFiles<R extends object> = R & { picked: File[] };

/** Files whose record can't be stored any more would be found by nobody. */
export async function keepFiles<Stored>(
  added: readonly StoredFile[],
  store: () => Stored | undefined,
): Promise<Stored | undefined> {
  const stored = store();
  if (!stored) for (const file of added) await files.remove(file);
  return stored;
}

/** Files are only added here: those that others have attached to the record meanwhile stay. */
export function attach<R extends { id: string; docs: StoredFile[] }>(
  records: readonly R[],
  entered: R,
  added: readonly StoredFile[],
): void {
  entered.docs = [...(byId(records, entered.id)?.docs ?? []), ...added];
}

interface PickProps {
  label: string;
  accept: string;
  isMultiple?: boolean;
  draft: { picked: File[]; docs: readonly StoredFile[] };
  update(): void;
}

/** What is stored already opens with a click. */
export function FilesField({ label, accept, isMultiple, draft, update }: PickProps) {
  const { picked, docs } = draft;
  const pick = async () => {
    const chosen = await pickFiles(accept, Boolean(isMultiple), "environment");
    draft.picked = isMultiple ? [...picked, ...chosen] : chosen;
    update();
  };
  return (
    <div class="field c12">
      <span class="label">{label}</span>
      <div class="attached">
        {docs.map((file) => (
          <Button
            key={file.id}
            cls="btn-ghost btn-sm"
            icon="eye"
            title={t("Öffnen")}
            onClick={() => files.open(file)}
          >
            {file.title}
          </Button>
        ))}
        {picked.map((file, at) => (
          <span key={at} class="tag">
            {file.name}
            <IconButton
              icon="x"
              cls="btn-ghost btn-sm"
              label={t("Entfernen")}
              onClick={() => {
                draft.picked = picked.toSpliced(at, 1);
                update();
              }}
            />
          </span>
        ))}
        {mayChange() && (isMultiple || picked.length === 0) && (
          <Button icon="upload" onClick={pick}>
            {t("Datei wählen")}
          </Button>
        )}
      </div>
    </div>
  );
}
