// The choice of the picture, in the settings.

import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { PHOTO_KEYS, PHOTOS, photoFor } from "../../../core/overview/banner.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { change } from "../../frame/settings/change.ts";
import { Button, Icon, pickPicture, toast } from "../../ui/index.tsx";
import { photoUrl } from "./scenes/index.ts";
import "./banner.css";

export function BannerCard() {
  // The number itself is never read; raising it only makes the card render again.
  const [, redraw] = useState(0);
  const { banner = "auto", bannerImg } = firm().settings.design;
  // Worked out whatever is chosen now, because the automatic tile shows its picture even while
  // another one is selected.
  const suggested = photoFor(firm());

  // "own" without a stored photo opens the file dialog, and upload() then sets the choice itself.
  // If a photo is stored, "own" only switches back to it.
  const choose = async (value: string) => {
    if (value === "own" && !bannerImg) await upload();
    else change("design.banner", value);
    // Where nothing was picked the stored choice shows again.
    redraw((n) => n + 1);
  };
  // The checked state comes from the settings and not from the click. The shared name makes the
  // tiles one group, of which the browser lets one be selected.
  const tile = (value: string, label: string, preview: ComponentChildren) => (
    <label key={value} class="banner-tile">
      <input
        type="radio"
        name="bn"
        value={value}
        checked={value === banner}
        onChange={() => choose(value)}
      />
      <span class="preview">{preview}</span>
      <span>{label}</span>
    </label>
  );
  return (
    <>
      <div class="banner-tiles" role="radiogroup" aria-label={t("Banner in der Übersicht")}>
        {tile(
          "auto",
          t("Automatisch: {p}", { p: t(PHOTOS[suggested]) }),
          <img src={photoUrl(suggested)} alt="" />,
        )}
        {PHOTO_KEYS.map((photo) =>
          tile(photo, t(PHOTOS[photo]), <img src={photoUrl(photo)} alt="" />),
        )}
        {tile(
          "own",
          t("Eigenes Foto"),
          bannerImg ? <img src={bannerImg} alt="" /> : <Icon name="upload" />,
        )}
        {tile("none", t("Ohne Foto (grün)"), <i />)}
      </div>
      <div class="banner-own">
        <Button icon="upload" onClick={upload}>
          {bannerImg ? t("Anderes eigenes Foto") : t("Eigenes Foto hochladen")}
        </Button>
        <p class="small dim">
          {t(
            "Am besten ein Querformat (z. B. 2000 × 670 Pixel), das Motiv rechts – links stehen Logo und Begrüßung.",
          )}
        </p>
      </div>
    </>
  );
}

/**
 * In pixels. The height follows from it and has no limit of its own.
 */
const WIDEST = 2000;
const QUALITY = 0.84;

/**
 * Used by the button and by the "own" tile.
 */
async function upload(): Promise<void> {
  const picture = await pickPicture("image/jpeg,image/png,image/webp", scaled);
  // Without a picture both the stored photo and the choice stay as they are.
  if (!picture) return;
  // The photo goes in before the choice: the other way round, "own" would stand for a moment
  // without a picture to show.
  change("design.bannerImg", picture);
  change("design.banner", "own");
  toast(t("Foto für den Banner gespeichert."));
}

/**
 * Turns the chosen file into a JPEG data URL, which is the text that ends up in the settings and
 * serves directly as the source of an image.
 */
async function scaled(file: File): Promise<string> {
  const image = await createImageBitmap(file);
  // Photos are made smaller but never larger: 4000 × 3000 gives 0.5 and thus 2000 × 1500, while a
  // photo 1200 wide stays at 1.
  const scale = Math.min(1, WIDEST / image.width);
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(image.width * scale);
  canvas.height = Math.round(image.height * scale);
  const pen = canvas.getContext("2d");
  if (!pen) throw new Error("There is no canvas to draw the photo on.");
  // A photo without transparent parts can be stored much smaller.
  pen.fillStyle = "#fff";
  // Has to come before the photo is drawn. JPEG knows no transparency, and clear parts of a PNG or
  // WebP would otherwise turn black.
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(image, 0, 0, canvas.width, canvas.height);
  // Frees the decoded pixels at once instead of leaving them to the garbage collector; the canvas
  // has its own copy by now.
  image.close();
  return canvas.toDataURL("image/jpeg", QUALITY);
}
