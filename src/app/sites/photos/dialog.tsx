// One photo in large, with what it shows and when it was taken.

import { byId } from "../../../core/base/records.ts";
import { cover, PHASES, type Photo } from "../../../core/sites/photo.ts";
import type { Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import {
  Check,
  type Close,
  confirm,
  Field,
  Note,
  Select,
  Spin,
  TextInput,
} from "../../ui/index.tsx";
import { change, siteOf } from "../records.ts";
import { useAddress } from "./picture.tsx";
import { remove } from "./store.ts";

/**
 * Opens one photo in a dialog to change its title, its phase and whether it is the cover, or to
 * delete it. The form works on a copy with the cover flag added, because the cover is kept at the
 * site and not at the photo. On storing, site and photo are looked up again by id, and title and
 * phase are written just where they differ from the opened photo, so that changes made elsewhere
 * in the meantime aren't overwritten.
 */
interface Draft extends Photo {
  isCover: boolean;
}

export function openPhoto(site: Site, photo: Photo): void {
  const { id } = photo;
  // The state at opening; storing compares it with the state at that time to tell a choice from a
  // leftover.
  const isCover = cover(site)?.id === id;
  recordDialog<Draft>({
    icon: "camera",
    title: site.name,
    size: "lg",
    draft: { ...photo, isCover },
    Form: PhotoForm,
    ok: t("Übernehmen"),
    store(told) {
      const own = siteOf(site.id);
      // Site or photo has gone in the meantime: undefined tells the dialog that nothing was
      // stored.
      if (!byId(own?.photos, id)) return undefined;
      change(site.id, (current) => {
        // Asked before the phase is written below, as a new phase can make cover pick another
        // photo.
        const isStillCover = cover(current)?.id === id;
        const stored = byId(current.photos, id);
        if (stored && told.title !== photo.title) stored.title = told.title.trim();
        // Moves the photo to another group on the card; its place in the stored list stays.
        if (stored && told.phase !== photo.phase) stored.phase = told.phase;
        // A cover that nobody had chosen would give way to the next photo, or when its phase changes.
        if (told.isCover && (isStillCover || !isCover)) current.coverPhoto = id;
        else if (!told.isCover && isCover && isStillCover) current.coverPhoto = "";
      });
      return told;
    },
    remove: (close) => removePhoto(site.id, id, close),
  });
}

async function removePhoto(siteId: string, id: string, close: Close): Promise<void> {
  const isSure = await confirm({
    title: t("Foto löschen?"),
    text: t("Das Foto wird endgültig gelöscht."),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  // Closes first, because remove revokes the address that the large picture is drawn from.
  close();
  await remove(siteId, id);
}

function PhotoForm({ draft, bind, update }: FormProps<Draft>) {
  // Called with the draft, whose id stays the same, so typing a title doesn't load the picture
  // again.
  const address = useAddress(draft);
  return (
    <div class="photo-form">
      {address === null ? (
        <Note kind="warn">{t("Foto nicht gefunden")}</Note>
      ) : (
        <div class="large-photo" style={{ aspectRatio: `${draft.w} / ${draft.h}` }}>
          {address ? <img src={address} alt={draft.title} /> : <Spin />}
        </div>
      )}
      <div class="grid">
        <Field label={t("Beschreibung")} cls="c8">
          <TextInput {...bind("title")} placeholder={t("z. B. Dusche fertig verfugt")} />
        </Field>
        <Field label={t("Zeitpunkt")} cls="c4">
          <Select
            {...bind("phase")}
            choices={(Object.keys(PHASES) as Photo["phase"][]).map((phase) => [
              phase,
              t(PHASES[phase]),
            ])}
          />
        </Field>
      </div>
      <Check
        checked={draft.isCover}
        onChange={(isCover) => {
          // The draft is changed in place, which draws nothing by itself; update has to follow.
          draft.isCover = isCover;
          update();
        }}
      >
        {t("Titelbild dieser Baustelle im Katalog")}
      </Check>
    </div>
  );
}
