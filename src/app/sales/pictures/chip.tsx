// The picture of a position in its row of the editor.

import { useEffect, useState } from "preact/hooks";
import type { Item, ItemImage } from "../../../core/documents/doc.ts";
import { variant } from "../../../core/documents/pictures/index.ts";
import { t } from "../../base/i18n.ts";
import { Icon } from "../../ui/index.tsx";
import { imgDialog } from "./dialog.tsx";
import { sizeLabel } from "./sizes.ts";
import { load, remember } from "./stored.ts";

/**
 * Opens the dialog by the id of the position, so the dialog reads the picture from the document
 * itself. Without a picture there is no chip.
 */
export function ImgChip({ item, isLocked }: { item: Item; isLocked: boolean }) {
  const { img } = item;
  if (!img) return null;
  // The preview draws documents that are not stored yet.
  remember(img);
  // `variant` returns `img` itself when the original is shown; any other object is the copy
  // without background.
  const isCut = variant(img) !== img;
  return (
    <button
      type="button"
      class="pos-chip img-chip"
      title={t("Bild bearbeiten")}
      disabled={isLocked}
      onClick={() => imgDialog(item.id)}
    >
      <Thumb img={img} />
      <Icon name="image" cls="sm" />
      {sizeLabel(img.sz)}
      {isCut && ` · ${t("freigestellt")}`}
    </button>
  );
}

function Thumb({ img }: { img: ItemImage }) {
  const shown = variant(img);
  // Three states: `""` while loading gives an empty frame, an address gives the picture, `null`
  // after a failure gives the warning sign.
  const [src, setSrc] = useState<string | null>("");
  useEffect(() => {
    // Cleared by the cleanup, so that a slow picture can't replace a newer one or reach a thumb
    // that is gone.
    let isWanted = true;
    load(shown).then(
      (picture) => isWanted && setSrc(picture.src),
      (error) => {
        console.warn(error);
        if (isWanted) setSrc(null);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [shown.id]);
  // The effect above depends on the id alone: another print size doesn't load the picture again.
  if (src === null) {
    return (
      <span class="thumb lost" title={t("Datei nicht gefunden")}>
        <Icon name="alert" />
      </span>
    );
  }
  return <span class="thumb">{src && <img src={src} alt="" decoding="async" />}</span>;
}
