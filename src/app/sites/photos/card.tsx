// The photos of a site: before, during and after the work tell its story side by side.

import { joined } from "../../../core/base/text.ts";
import { cover, PHASES, type Photo } from "../../../core/sites/photo.ts";
import type { Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { canView } from "../../data/session.ts";
import {
  attempt,
  Check,
  Field,
  GrowArea,
  IconButton,
  pickFiles,
  tellFailure,
  toast,
  useDrop,
} from "../../ui/index.tsx";
import type { PartProps } from "../joins.ts";
import { Card } from "../page/card.tsx";
import { change, mayChange } from "../records.ts";
import { openPhoto } from "./dialog.tsx";
import { Picture } from "./picture.tsx";
import { add } from "./store.ts";
import "./photos.css";

/**
 * Draws the photos of a site in one group for each phase and takes in new ones by dropping or
 * picking. Both ways end in upload, which passes the files to the store and reports those that
 * weren't taken. A tile opens the dialog of its photo. The consent and the text for the references
 * are written to the site as soon as they change, without a dialog.
 */
type Phase = Photo["phase"];

/**
 * The groups stand in the order of the keys of PHASES, so a phase added there gets its group here
 * by itself.
 */
export function PhotosCard({ site }: PartProps) {
  const { id, refConsent, refText } = site;
  return (
    <Card
      id="site-photos"
      title={t("Fotos")}
      end={
        canView("refs") && (
          <a class="btn btn-ghost btn-sm" href="#/referenzen">
            {t("Referenzen")}
          </a>
        )
      }
    >
      <div class="card-body">
        <div class="photo-phases">
          {(Object.keys(PHASES) as Phase[]).map((phase) => (
            <Group key={phase} site={site} phase={phase} />
          ))}
        </div>
        {mayChange() && (
          <>
            <Check
              checked={refConsent}
              onChange={(refConsent) => change(id, (own) => Object.assign(own, { refConsent }))}
            >
              {t("Kunde ist einverstanden")}{" "}
              <span class="hint">
                {t(
                  "– die Fotos dürfen in den Referenzen erscheinen (ohne Name und Adresse des Kunden).",
                )}
              </span>
            </Check>
            <Field label={t("Text für die Referenzen")} hint={t("optional")}>
              <GrowArea
                value={refText}
                placeholder={t(
                  "z. B. Badsanierung mit bodengleicher Dusche, Großformatfliesen 60 × 120",
                )}
                onChange={(refText) => change(id, (own) => Object.assign(own, { refText }))}
              />
            </Field>
          </>
        )}
      </div>
    </Card>
  );
}

// ---- One phase ----

function Group({ site, phase }: { site: Site; phase: Phase }) {
  // Filtering keeps the stored order, and the store appends, so a new photo comes last in its
  // group. A site without a list counts as empty.
  const photos = (site.photos ?? []).filter((photo) => photo.phase === phase);
  const label = t(PHASES[phase]);
  const canAdd = mayChange();
  // The hook runs on each drawing, even without the right to change, since hooks must keep their
  // order; the flag tells it whether files are welcome. Dropped files take the phase of the group
  // they land on.
  const { isOver, target } = useDrop(canAdd, (files) => upload(site.id, files, phase));
  return (
    <section aria-label={label} class={isOver ? "over" : ""} {...target}>
      <header>
        <h3>
          {label}
          {photos.length > 0 && <span class="n">{photos.length}</span>}
        </h3>
        {canAdd && (
          <IconButton
            icon="plus"
            cls="btn-ghost btn-sm"
            label={t("Fotos hinzufügen")}
            // More may be chosen while the first ones are still made small.
            onClick={() => void attempt(() => pick(site, phase))}
          />
        )}
      </header>
      {photos.length === 0 ? (
        <p class="photo-drop">{canAdd ? t("Fotos hierher ziehen") : "—"}</p>
      ) : (
        <div class="photo-tiles">
          {photos.map((photo) => (
            <Tile key={photo.id} site={site} photo={photo} />
          ))}
        </div>
      )}
    </section>
  );
}

function Tile({ site, photo }: { site: Site; photo: Photo }) {
  // Serves as tooltip and as spoken name, because the picture inside has an empty alt text. An
  // untitled photo is named by what the click does.
  const name = joined(" · ", photo.title || t("Foto bearbeiten"), photo.by);
  return (
    <button
      type="button"
      class="photo-tile"
      title={name}
      aria-label={name}
      onClick={() => openPhoto(site, photo)}
    >
      <Picture photo={photo} />
      {cover(site)?.id === photo.id && <span class="cover">{t("Titelbild")}</span>}
    </button>
  );
}

// ---- Coming in ----

const START = 2500;
/**
 * Stays longer than the first message, as it holds file names and advice to read.
 */
const READING_TIME = 9000;

/**
 * Needs no more of the site than its id, and is also what the quick access uses to add a photo.
 */
export async function pick({ id }: Pick<Site, "id">, phase: Phase): Promise<void> {
  await upload(id, await pickFiles("image/*,.heic,.heif"), phase);
}

async function upload(siteId: string, files: readonly File[], phase: Phase): Promise<void> {
  // Comes before the message, so an empty choice doesn't announce photos being stored.
  if (files.length === 0) return;
  // Shown before the work starts: the store takes files one after the other, and this call may
  // have to wait behind an earlier one.
  toast(t("Fotos werden verkleinert und gespeichert …"), { kind: "info", timeout: START });
  // The names in failed cover both files that can't be read as pictures and pictures that couldn't
  // be stored; fault is set for the second kind.
  const { failed, fault } = await add(siteId, files, phase);
  // Full success needs no message.
  if (failed.length === 0) return;
  const names = failed.join(", ");
  // A fault goes first, since advice about the format wouldn't help there. If a.txt is no picture
  // and b.jpg can't be stored, one message gives the fault and both names.
  if (fault) {
    tellFailure(fault, t("Nicht übernommen: {f}", { f: names }));
    return;
  }
  toast(
    t("Nicht übernommen: {f}. Bitte als JPG senden (iPhone-Fotos im Format HEIC gehen nicht).", {
      f: names,
    }),
    { kind: "err", timeout: READING_TIME },
  );
}
