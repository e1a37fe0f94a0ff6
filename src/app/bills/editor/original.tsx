// The original beside the fields: checking is looking across.

import { useEffect, useRef, useState } from "preact/hooks";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { t, tFailure } from "../../base/i18n.ts";
import * as files from "../../files/index.ts";
import { openPdf } from "../../files/pdfReader/index.ts";
import { Button, Note, Spin } from "../../ui/index.tsx";

/**
 * Shows the original of a bill as pictures, page by page for a PDF and as a plain image otherwise.
 * Original reads the file once on mounting and adds each page as soon as pagesOf has drawn it. The
 * bitmaps belong to Original, which closes them when it goes; Sheet only paints them to a canvas
 * in the size at hand. hasPicture tells beforehand which files can be shown, and compares
 * extensions in lower case.
 */
const PICTURES = ["jpg", "jpeg", "png", "webp", "gif", "bmp"];
/** Longer ones are read in a program of their own. */
const MOST_PAGES = 12;
/** Wide enough for the small print on a sharp screen. */
const WIDTH = 1400;

/** An e-invoice without pages and a photo of some phones have none. */
export function hasPicture({ ext }: Pick<StoredFile, "ext">): boolean {
  return ext === "pdf" || PICTURES.includes(ext);
}

export function Original({ file }: { file: StoredFile }) {
  const [pages, setPages] = useState<readonly ImageBitmap[]>([]);
  const [source, setSource] = useState("");
  const [fault, setFault] = useState("");
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const leaving = new AbortController();
    // The cleanup needs a list of its own: the pages it could see from the state would still be
    // the empty ones of the first drawing.
    const drawn: ImageBitmap[] = [];
    const read = async () => {
      if (file.ext !== "pdf") return setSource(await files.url(file));
      for await (const page of pagesOf(file, leaving.signal)) {
        // A page that arrives after leaving is missed by the cleanup, which has already run, so it
        // is closed here. Returning from the loop also ends pagesOf and lets its finally close the
        // PDF.
        if (leaving.signal.aborted) return page.close();
        drawn.push(page);
        // A new array each time, as the state would not count as changed with the same one.
        setPages([...drawn]);
      }
    };
    read().catch((error) => {
      // Leaving breaks off the reading, and an error that follows from it is no fault to show.
      if (leaving.signal.aborted) return;
      console.error(error);
      setFault(tFailure(error));
    });
    return () => {
      leaving.abort();
      for (const page of drawn) page.close();
    };
  }, []);
  return (
    <aside class={isOpen ? "desk open" : "desk"} aria-label={t("Originalrechnung")}>
      <div class="desk-bar">
        <h2>{t("Originalrechnung")}</h2>
        <Button
          cls="btn-ghost unfold"
          end={isOpen ? "chevronDown" : "chevronUp"}
          aria-expanded={isOpen}
          onClick={() => setOpen(!isOpen)}
        >
          {t("Originalrechnung")}
        </Button>
        <div class="end">
          <Button cls="btn-ghost btn-sm" icon="external" onClick={() => files.open(file)}>
            {t("Originalrechnung ansehen")}
          </Button>
        </div>
      </div>
      <div class="sheets">
        {fault && <Note kind="err">{fault}</Note>}
        {source && !fault && (
          <img
            class="original"
            src={source}
            alt={file.title}
            onError={() => setFault(t("Das Bild konnte nicht gelesen werden."))}
          />
        )}
        {pages.map((page, i) => (
          <Sheet key={i} page={page} label={t("Seite {n}", { n: i + 1 })} />
        ))}
        {!fault && !source && pages.length === 0 && <Spin />}
      </div>
    </aside>
  );
}

/**
 * Draws the next page only when the caller asks for it, so pages come one after the other. The
 * caller has to close each bitmap; the PDF is closed here, also after an error or an early end.
 */
async function* pagesOf(file: StoredFile, signal: AbortSignal): AsyncGenerator<ImageBitmap> {
  const pdf = await openPdf(await files.bytes(file), { patience: signal });
  try {
    for (let page = 1; page <= Math.min(pdf.pageCount, MOST_PAGES); page++) {
      const { w } = await pdf.size(page);
      // Scales each page to the same width whatever its format: a page 700 wide is drawn at 1400 /
      // 700 = 2.
      yield await pdf.draw(page, { scale: WIDTH / w, signal });
    }
  } finally {
    pdf.close();
  }
}

function Sheet({ page, label }: { page: ImageBitmap; label: string }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  // Kept from the first drawing, because a closed bitmap reports 0 for both sides. The ratio gives
  // the canvas its height before anything is painted.
  const [aspectRatio] = useState(`${page.width} / ${page.height}`);
  useEffect(() => {
    const { current } = canvas;
    // Observing also reports the size at the start, so the first painting needs no call of its
    // own.
    const sizes = new ResizeObserver(() => current && paint(current, page));
    if (current) sizes.observe(current);
    return () => sizes.disconnect();
  }, []);
  return (
    <canvas ref={canvas} class="original" style={{ aspectRatio }} role="img" aria-label={label} />
  );
}

/** Pixel by pixel as it is shown: a canvas that the browser makes smaller loses the thin strokes of figures. */
function paint(canvas: HTMLCanvasElement, page: ImageBitmap): void {
  // Screen pixels, but never more than the bitmap has: 600 wide at a ratio of 2 gives 1200, while
  // 800 would give 1600 and is held at a bitmap's 1400.
  const width = Math.min(page.width, Math.round(canvas.clientWidth * devicePixelRatio));
  // There is nothing to paint on while the canvas has no width, and an unchanged width needs no
  // new drawing.
  if (width === 0 || width === canvas.width) return;
  // Setting the size empties a canvas and resets its pen, so the smoothing and the drawing must
  // come after it.
  canvas.width = width;
  canvas.height = Math.round((width * page.height) / page.width);
  const pen = canvas.getContext("2d");
  if (!pen) return;
  pen.imageSmoothingQuality = "high";
  pen.drawImage(page, 0, 0, canvas.width, canvas.height);
}
