// Which photos of the site stand in the protocol, in the order in which they were chosen.

import { fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare } from "../../../core/base/text.ts";
import type { Photo } from "../../../core/sites/photo.ts";
import { t } from "../../base/i18n.ts";
import { Button, Field, pickFiles, TextInput, tellFailure, toast } from "../../ui/index.tsx";
import { Picture } from "../photos/picture.tsx";
import { add } from "../photos/store.ts";
import type { FormProps } from "./form.tsx";
import { edit, type Place } from "./records.ts";

/**
 * Offers the photos of the site as tiles to tap and gives each chosen one a field for its caption.
 * The protocol stores only the id and caption of a photo, in the order of choosing. The picture
 * itself stays with the site. A tap goes through toggle, while upload first stores new files with
 * the site and then appends them to the choice.
 */
export function Photos({ site, protocol, isLocked }: FormProps) {
  const place = { siteId: site.id, id: protocol.id };
  const chosen = protocol.photos;
  // Sorted in a copy, because sort works in place and would reorder the site's own record while
  // drawing. Comparing b with a puts the latest date first.
  const photos = [...(site.photos ?? [])].sort((a, b) => compare(b.date, a.date));
  return (
    <section class="sec">
      <div class="sec-head">
        <h2>{t("Fotos")}</h2>
        {chosen.length > 0 && <span class="n">{chosen.length}</span>}
        {!isLocked && (
          <Button
            cls="btn-ghost btn-sm end"
            icon="camera"
            work={t("Fotos werden verkleinert und gespeichert …")}
            onClick={() => upload(place)}
          >
            {t("Fotos hochladen")}
          </Button>
        )}
      </div>
      {photos.length === 0 ? (
        <p class="hint">
          {t(
            "Diese Baustelle hat noch keine Fotos. Laden Sie die Fotos von heute hoch – sie kommen auch in die Fotos der Baustelle.",
          )}
        </p>
      ) : (
        <>
          <div class="photo-tiles pv-photos">
            {photos.map((photo) => {
              // The position in the choice is also the number on the tile. With p7 and p3 chosen
              // in this order, p3 is found at 1 and shows 2. An unchosen photo gives -1 and no
              // number.
              const at = chosen.findIndex(({ id }) => id === photo.id);
              const name = photo.title || fmtDate(photo.date);
              return (
                <button
                  key={photo.id}
                  type="button"
                  class="photo-tile"
                  title={name}
                  aria-label={name}
                  aria-pressed={at >= 0}
                  onClick={() => toggle(place, photo)}
                >
                  <Picture photo={photo} />
                  {at >= 0 && <span class="cover">{at + 1}</span>}
                </button>
              );
            })}
          </div>
          {!isLocked && (
            <p class="hint">
              {t("Antippen zum Auswählen – in dieser Reihenfolge kommen sie ins Protokoll.")}
            </p>
          )}
        </>
      )}
      {chosen.map(({ id, cap }, i) => (
        <Field key={id} label={t("Foto {n}", { n: i + 1 })}>
          <TextInput
            value={cap}
            placeholder={t("Was sieht man? z. B. Bodenplatte bewehrt, Schalung Liftschacht")}
            onChange={(cap) =>
              edit(place, (current) => Object.assign(byId(current.photos, id) ?? {}, { cap }))
            }
          />
        </Field>
      ))}
    </section>
  );
}

/**
 * Chooses a photo or takes it out again. Taking it out drops its caption as well: chosen anew, it
 * starts with the photo's title and stands last.
 */
function toggle(place: Place, { id, title }: Photo): void {
  edit(place, (protocol) => {
    const others = protocol.photos.filter((photo) => photo.id !== id);
    // The photo was chosen if filtering made the list shorter. From a and b, tapping a leaves b,
    // as 1 is less than 2. Tapping c leaves both, so c is added behind them.
    const isChosen = others.length < protocol.photos.length;
    protocol.photos = isChosen ? others : [...others, { id, cap: title }];
  });
}

/**
 * A failed upload may list several file names, hence a timeout of its own for that message.
 */
const READING_TIME = 9000;

async function upload(place: Place): Promise<void> {
  const files = await pickFiles("image/*,.heic,.heif");
  // Choosing no file ends here, before anything is stored or written.
  if (files.length === 0) return;
  // The files belong to the site first. If the protocol is closed while they are being stored,
  // edit skips the write below and the photos still remain with the site.
  const { added, failed, fault } = await add(place.siteId, files, "waehrend");
  edit(place, (protocol) => {
    // Captions start empty here, unlike in toggle, which takes over the title.
    protocol.photos.push(...added.map(({ id }) => ({ id, cap: "" })));
  });
  // Checked only after the successful files are in the protocol, so one bad file doesn't cost the
  // others.
  if (failed.length === 0) return;
  const text = t("Nicht übernommen: {f}", { f: failed.join(", ") });
  // With a fault at hand tellFailure reports it together with the names. Otherwise the names alone
  // are shown.
  if (fault) tellFailure(fault, text);
  else toast(text, { kind: "err", timeout: READING_TIME });
}
