// The firm's logo, and how it and the firm's colour look on documents. The logo lies in the record that is readable
// before login: the login screen shows it too.

import { changed } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { needAdmin, saveMeta } from "../data/session.ts";
import { change } from "../frame/settings/change.ts";
import { Card, Sel, Toggle } from "../frame/settings/fields.tsx";
import { currentLogo, prepareLogo } from "../sales/output/index.ts";
import { Button, Field, loadImg, pickPicture, readDataURL, toast } from "../ui/index.tsx";
import { sample } from "./sample.tsx";

/**
 * Takes in the firm's logo and sets how it and the accent colour look on documents. A picked file
 * is loaded as an image, redrawn on a canvas of limited size and stored as a PNG data URL in
 * S.meta.brand. Adding and removing both end in setLogo(), which saves, prepares the logo for
 * output and then announces the change. Size, position and colour are ordinary settings under
 * design and do not touch the picture.
 */
const PICTURES = "image/png,image/jpeg,image/webp,image/svg+xml";
/**
 * In pixels, for the longer side of the stored picture. It keeps the data URL small, since the
 * logo lies inside the record and not in a file of its own.
 */
const LONGEST_SIDE = 900;
/** For a drawing that tells no size of its own. */
const USUAL_SIDE = 600;

/**
 * The picture is asked from currentLogo() at each drawing, not held in state. A new logo therefore
 * shows up here only after setLogo() has prepared it and called changed().
 */
export function LogoCard() {
  const logo = currentLogo();
  return (
    <Card
      icon="palette"
      title={t("Logo & Farbe")}
      text={t(
        "Das Logo erscheint auf allen Dokumenten und auf dem Anmeldebildschirm. Ohne Logo steht oben nur der Firmenname.",
      )}
    >
      <div class="logo-row">
        <div class="logo-view">
          {logo ? <img src={logo} alt={t("Logo")} /> : <span>{t("Noch kein Logo")}</span>}
        </div>
        <div class="actions">
          <Button icon="upload" onClick={upload}>
            {logo ? t("Logo ändern") : t("Logo hochladen")}
          </Button>
          {logo && (
            <Button cls="btn-ghost" icon="trash" onClick={() => setLogo(null)}>
              {t("Logo entfernen")}
            </Button>
          )}
        </div>
      </div>
      <Toggle s="design.showLogo" label={t("Logo auf Dokumenten anzeigen")} />
      <div class="grid">
        <LogoSize />
        <Sel
          s="design.logoPos"
          label={t("Position des Logos")}
          choices={[
            ["right", t("Rechts")],
            ["left", t("Links")],
          ]}
        />
        <Sel
          s="design.addrSide"
          label={t("Kundenadresse (Vorschlag für neue Dokumente)")}
          choices={[
            ["left", t("Links (Fenster links)")],
            ["right", t("Rechts (Fenster rechts)")],
          ]}
        />
        <Colour />
      </div>
      <div class="actions foot">
        <Button icon="eye" onClick={sample}>
          {t("Musterrechnung ansehen")}
        </Button>
      </div>
    </Card>
  );
}

/**
 * Listens to input rather than change, so the setting is written at each step of the drag and not
 * just on release. valueAsNumber keeps it a number of millimetres, between 20 and 45, where value
 * would give text.
 */
function LogoSize() {
  const { logoSize } = firm().settings.design;
  return (
    <Field
      label={
        <>
          {t("Logogröße")} <b>{logoSize} mm</b>
        </>
      }
      cls="c6"
    >
      <input
        type="range"
        data-s="design.logoSize"
        min={20}
        max={45}
        step={1}
        value={logoSize}
        onInput={(event) => change("design.logoSize", event.currentTarget.valueAsNumber)}
      />
    </Field>
  );
}

/**
 * These have to be written in lower case, because only the stored colour is lowered before the two
 * are compared.
 */
const COLOURS = ["#0a5a4c", "#2f5e3a", "#1f5f5b", "#24496b", "#5b4636", "#2b2f2c"];

/**
 * Swatches and free choice write the same setting. A stored #0A5A4C still marks the first swatch
 * as pressed; a colour of the user's own marks none and shows only in the colour field.
 */
function Colour() {
  const { color } = firm().settings.design;
  const set = (value: string) => change("design.color", value);
  return (
    <fieldset class="field c6 colour">
      <legend class="label">{t("Akzentfarbe im PDF")}</legend>
      <div class="swatches">
        {COLOURS.map((swatch) => (
          <button
            key={swatch}
            type="button"
            style={{ background: swatch }}
            title={swatch}
            aria-label={swatch}
            aria-pressed={swatch === color.toLowerCase()}
            onClick={() => set(swatch)}
          />
        ))}
        <input
          type="color"
          data-s="design.color"
          title={t("Eigene Farbe")}
          aria-label={t("Eigene Farbe")}
          value={color}
          onChange={(event) => set(event.currentTarget.value)}
        />
      </div>
    </fieldset>
  );
}

// ---- The picture ----

async function upload(): Promise<void> {
  const logo = await pickPicture(PICTURES, async (file) => {
    // The file becomes a data URL, then a loaded image, then a PNG. The image has to be loaded
    // first, as its natural size is not known earlier.
    return drawn(await loadImg(await readDataURL(file)));
  });
  // Without a picture nothing is stored, and no message claims that it was.
  if (!logo) return;
  await setLogo(logo);
  toast(t("Logo gespeichert."));
}

/** As PNG, so that it keeps its transparent parts. */
function drawn(image: HTMLImageElement): string {
  const { naturalWidth, naturalHeight } = image;
  // Only ever shrinks: 1800 × 1200 gets 900 / 1800 = 0.5 and becomes 900 × 600, while 300 × 200
  // would get 3 and is held at 1. The last 1 in the maximum prevents a division by zero for an
  // image without a size.
  const scale = Math.min(1, LONGEST_SIDE / Math.max(naturalWidth, naturalHeight, 1));
  const canvas = document.createElement("canvas");
  // A side of 0 counts as false, so a drawing that reports 0 × 0 is drawn at 600 × 600 instead of
  // on an empty canvas.
  canvas.width = Math.round(naturalWidth * scale) || USUAL_SIDE;
  canvas.height = Math.round(naturalHeight * scale) || USUAL_SIDE;
  canvas.getContext("2d")?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL("image/png");
}

/**
 * Stores a new logo, or removes it when given null. The admin check comes before anything is
 * changed.
 */
async function setLogo(logo: string | null): Promise<void> {
  needAdmin();
  const brand = S.meta?.brand;
  if (!brand) return;
  const before = brand.logo;
  brand.logo = logo;
  try {
    await saveMeta();
  } catch (error) {
    // If saving fails, the old logo returns, so that memory does not show something that was never
    // stored. The error is thrown on, which also keeps upload() from reporting success.
    brand.logo = before;
    throw error;
  }
  // Has to be finished before changed(), so that what is drawn next finds the new logo ready.
  await prepareLogo();
  changed();
}
