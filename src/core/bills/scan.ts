// A scan with several supplier bills: where the next one begins, and the file that one bill's pages become.

import { rounded } from "../base/money.ts";
import { H, W } from "../documents/page.ts";
import { literal, Objects, ref } from "../documents/render/objects.ts";
import type { OwnFirm } from "./invoiceText.ts";
import { beginsBill } from "./nextBill.ts";

export interface ScanPage {
  /** Which of the uploaded files it comes from. */
  file: number;
  /** It carries a payment code. */
  qr: boolean;
  /** Its text, where it has one. */
  lines?: readonly string[];
  /** Nothing is on it. */
  isBlank?: boolean | undefined;
}

/**
 * Pages that begin a new bill. The payment part stands on a bill's last page; its back, which a scanner of both sides
 * takes too, still belongs to it.
 */
export function cuts(pages: readonly ScanPage[], own: OwnFirm = {}): Set<number> {
  const first = new Set<number>();
  let start = 0;
  pages.forEach(({ file, lines = [], isBlank }, i) => {
    const before = pages.slice(start, i);
    const bill = () => before.flatMap(({ lines = [] }) => lines);
    const isNext = () => before.some(({ qr }) => qr) || beginsBill(lines, bill, own);
    if (i > 0 && (pages[i - 1]?.file !== file || (!isBlank && isNext()))) {
      first.add(i);
      start = i;
    }
  });
  return first;
}

/** The pages of each bill. One whose pages are all left out is none. */
export function groups(
  count: number,
  cuts: ReadonlySet<number>,
  skipped: ReadonlySet<number>,
): number[][] {
  const bills: number[][] = [[]];
  for (let page = 0; page < count; page++) {
    if (cuts.has(page)) bills.push([]);
    if (!skipped.has(page)) bills.at(-1)?.push(page);
  }
  return bills.filter(({ length }) => length > 0);
}

export interface Picture {
  jpg: Uint8Array;
  /** Pixels. */
  w: number;
  h: number;
}

/** One page a picture, as wide as A4. The pictures stay as they are, byte for byte. */
export function imagesPdf(pictures: readonly Picture[], title = ""): Uint8Array<ArrayBuffer> {
  const objects = new Objects();
  const catalog = objects.reserve();
  const tree = objects.reserve();
  const pages = pictures.map(({ jpg, w, h }) => {
    const kind = `/Type /XObject /Subtype /Image /Width ${w} /Height ${h}`;
    const coding = "/ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode";
    const picture = objects.addStream(`${kind} ${coding}`, jpg);
    const width = w > h ? H : W;
    const height = rounded((width * h) / w, 2);
    const content = objects.addStream("", `q ${width} 0 0 ${height} 0 0 cm /Im0 Do Q`);
    const resources = `/XObject << /Im0 ${ref(picture)} >> /ProcSet [/PDF /ImageC]`;
    const page = `/Type /Page /Parent ${ref(tree)} /MediaBox [0 0 ${width} ${height}]`;
    return objects.add(`<< ${page} /Resources << ${resources} >> /Contents ${ref(content)} >>`);
  });
  objects.set(catalog, `<< /Type /Catalog /Pages ${ref(tree)} >>`);
  const kids = pages.map(ref).join(" ");
  objects.set(tree, `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`);
  const plain = literal(title.replace(/[^ -~]/gu, "?").slice(0, 120));
  const info = objects.add(`<< /Producer (Pelmor)${title && ` /Title ${plain}`} >>`);
  return objects.write("1.4", `/Root ${ref(catalog)} /Info ${ref(info)}`);
}
