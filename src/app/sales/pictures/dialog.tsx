// Chooses the picture of a position, and how it is printed.

import { useEffect, useRef, useState } from "preact/hooks";
import { byId, stableJSON } from "../../../core/base/records.ts";
import type { ItemImage } from "../../../core/documents/doc.ts";
import { editItem } from "../../../core/documents/editing/items.ts";
import { IMG_CM, type ImageSize, STRENGTH } from "../../../core/documents/pictures/index.ts";
import { Failure } from "../../../core/failures.ts";
import { t, tFailure } from "../../base/i18n.ts";
import { Icon, modal, pickFile, Seg, toast } from "../../ui/index.tsx";
import { editItems, locked, work } from "../editor/work.ts";
import { IMG_SZ } from "./sizes.ts";
import { cutPreview, fromFile, load, makeCut, remember } from "./stored.ts";

/**
 * With a picture the dialog opens; without one the user picks a file first, and the dialog
 * follows.
 */
export function editPicture(itemId: string): unknown {
  return pictureOf(itemId) ? imgDialog(itemId) : pickImg(itemId);
}

/**
 * Read from the current document at each call, never kept.
 */
function pictureOf(itemId: string): ItemImage | undefined {
  return byId(work().doc.items, itemId)?.img;
}

/** The position may have gone while its picture was made. */
function setPicture(itemId: string, img: ItemImage | undefined): void {
  // Throws instead of returning silently, so that a caller doesn't go on as if the picture had
  // been set.
  if (locked() || !work().doc.items.some(({ id }) => id === itemId)) {
    throw new Failure("doc:position");
  }
  // Comes before the edit: what is drawn because of the edit can then already find the picture by
  // its id.
  if (img) remember(img);
  editItems((items) => editItem(items, itemId, { img }));
}

/**
 * Cancelling leaves the position as it was. A new picture replaces the whole `img`, with its cut
 * copy, size and mode. The dialog opens last because it reads the picture from the document.
 */
async function pickImg(itemId: string): Promise<void> {
  const file = await pickFile("image/*,.heic,.heif");
  if (!file) return;
  toast(t("Bild wird vorbereitet …"), { kind: "info", timeout: 1500 });
  setPicture(itemId, await fromFile(file));
  imgDialog(itemId);
}

/**
 * The order in which the sizes are offered.
 */
const SIZES = ["S", "M", "L"] as const;

interface Choice {
  mode: NonNullable<ItemImage["mode"]>;
  sz: ImageSize;
  strength: number;
}

/**
 * Does nothing when the position has no picture or the document is locked. Until the user accepts,
 * choices live only in this function and the document stays untouched.
 */
export function imgDialog(itemId: string): void {
  const img = pictureOf(itemId);
  if (!img || locked()) return;
  // Kept outside the components because the buttons of the dialog need it too; `Choices` reports
  // each change to it. The mode is "cut" only if a cut copy exists, and the slider starts at the
  // strength of that copy.
  let choice: Choice = {
    mode: img.mode === "cut" && img.cut ? "cut" : "orig",
    sz: img.sz ?? "M",
    strength: img.cut?.tol ?? STRENGTH.usual,
  };
  let isOpen = true;
  // Compared as text because each change makes a new object. Going from M to L and back to M
  // therefore counts as no change.
  const begun = stableJSON(choice);
  modal({
    cls: "img-dialog",
    hasChanges: () => stableJSON(choice) !== begun,
    title: (
      <>
        <Icon name="image" />
        {t("Bild der Position")}
      </>
    ),
    body: (
      <Choices
        img={img}
        first={choice}
        onChange={(next) => {
          choice = next;
        }}
      />
    ),
    actions: [
      {
        label: t("Entfernen"),
        cls: "btn-ghost danger",
        icon: "trash",
        // Removes before closing: if `setPicture` throws, `close` is not reached.
        onClick(close) {
          setPicture(itemId, undefined);
          close();
        },
      },
      {
        label: t("Anderes Bild …"),
        // Closes first, since `pickImg` opens this dialog anew. The old picture stays until the
        // new one is ready.
        onClick(close) {
          close();
          return pickImg(itemId);
        },
      },
      { label: t("Abbrechen") },
      {
        label: t("Übernehmen"),
        cls: "btn-primary",
        icon: "check",
        async onClick(close) {
          // Making a copy can take a while, and the dialog may be closed meanwhile; `onClose`
          // clears `isOpen` for that case.
          const picture = await chosen(img, choice);
          // Whoever left the dialog meanwhile wants no change.
          if (isOpen) setPicture(itemId, picture);
          close();
        },
      },
    ],
    onClose() {
      isOpen = false;
    },
  });
}

/** The picture as it was chosen. A copy without background is made only when there is none of that strength. */
async function chosen(img: ItemImage, { mode, sz, strength }: Choice): Promise<ItemImage> {
  // With a copy of strength 30, choosing 30 again uses it, and any other strength makes a new one.
  // The original keeps its cut copy in the record, so going back to it later at the same strength
  // costs nothing.
  if (mode === "orig" || img.cut?.tol === strength) return { ...img, mode, sz };
  // `null` means that no plain background was found. The picture then goes back to "orig", but the
  // chosen size is kept.
  const cut = await makeCut(img, strength);
  if (cut) return { ...img, mode, sz, cut };
  toast(t(NO_GROUND), { kind: "info" });
  return { ...img, mode: "orig", sz };
}

/**
 * Used for the message on accepting and for the caption of the preview.
 */
const NO_GROUND = "Kein gleichmäßiger Hintergrund erkannt – das Originalfoto bleibt.";

// ---- The choices and what comes of them ----

interface ChoicesProps {
  img: ItemImage;
  /**
   * Only the starting value: later changes of it don't reach the state in `Choices`.
   */
  first: Choice;
  onChange(choice: Choice): void;
}

function Choices({ img, first, onChange }: ChoicesProps) {
  const [choice, setChoice] = useState(first);
  const change = (changes: Partial<Choice>) => {
    // Worked out once and given to both, so that what is shown and what the dialog will save are
    // the same. `choice` itself changes only with the next drawing.
    const next = { ...choice, ...changes };
    setChoice(next);
    onChange(next);
  };
  return (
    <>
      <Preview img={img} {...choice} />
      <div class="grid">
        <div class="field c8">
          <span class="label">{t("Darstellung")}</span>
          <Seg<Choice["mode"]>
            label={t("Darstellung")}
            value={choice.mode}
            choices={[
              { value: "orig", label: t("Originalfoto") },
              { value: "cut", label: t("Hintergrund entfernen") },
            ]}
            onChange={(mode) => change({ mode })}
          />
        </div>
        {/* Its place is kept free: nothing else moves when it appears. */}
        <label class={choice.mode === "cut" ? "field c4" : "field c4 away"}>
          <span class="label">{t("Stärke")}</span>
          <input
            type="range"
            min={STRENGTH.least}
            max={STRENGTH.most}
            step={STRENGTH.step}
            value={choice.strength}
            onInput={({ currentTarget }) => change({ strength: Number(currentTarget.value) })}
          />
          <span class="hint">{t("mehr = auch hellgraue Schatten weg")}</span>
        </label>
        <p class="hint c12">
          {t(
            "Für Gegenstände auf hellem, gleichmäßigem Hintergrund (z. B. Produktfoto): der Hintergrund wird weiß und das Bild auf den Gegenstand zugeschnitten.",
          )}
        </p>
        <div class="field c12">
          <span class="label">{t("Größe auf dem Dokument")}</span>
          <Seg<ImageSize>
            label={t("Größe auf dem Dokument")}
            value={choice.sz}
            choices={SIZES.map((value) => ({
              value,
              label: `${t(IMG_SZ[value])} · ${IMG_CM[value]} cm`,
            }))}
            onChange={(sz) => change({ sz })}
          />
        </div>
      </div>
    </>
  );
}

/** The strength is moved in many small steps. */
const REST = 250;

/**
 * Draws again when mode or strength changes. The print size has no influence on it.
 */
function Preview({ img, mode, strength }: { img: ItemImage } & Choice) {
  const [shown, setShown] = useState({ src: "", info: "" });
  // The strength of the last run. It tells a moved slider, which waits, from a changed mode or the
  // first drawing, which start without a pause.
  const drawn = useRef(strength);
  useEffect(() => {
    const isMoved = drawn.current !== strength;
    drawn.current = strength;
    let isNewest = true;
    const show = (next: Partial<typeof shown>) => {
      // Merged into the last state: while the caption says that it is being calculated, the
      // previous picture stays in place.
      if (isNewest) setShown((last) => ({ ...last, ...next }));
    };
    const draw = async () => {
      if (mode === "orig") {
        const { src } = await load(img);
        return show({ src, info: `${img.w} × ${img.h} px` });
      }
      show({ info: t("Wird berechnet …") });
      const { src, ok, w, h } = await cutPreview(img, strength);
      show({ src, info: ok ? t("Hintergrund entfernt · {w} × {h} px", { w, h }) : t(NO_GROUND) });
    };
    // A failure replaces only the caption, too.
    const start = () => draw().catch((error) => show({ info: tFailure(error) }));
    // Moving the slider from 30 over 31 to 32 within 250 ms calculates only 32, because each step
    // clears the timer of the one before.
    const timer = setTimeout(start, isMoved ? REST : 0);
    return () => {
      // The timer stops a run that hasn't begun; the flag silences one that is already under way
      // and can't be stopped.
      isNewest = false;
      clearTimeout(timer);
    };
  }, [mode, strength]);
  return (
    <figure>
      <div>{shown.src && <img src={shown.src} alt={t("Vorschau")} />}</div>
      <figcaption aria-live="polite">{shown.info}</figcaption>
    </figure>
  );
}
