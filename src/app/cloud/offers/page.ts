// What a customer finds behind his link, encrypted with a key that stands only in that link.

import { bytesToB64 } from "../../../core/base/bytes.ts";
import { offerPage } from "../../../core/cloud/offer.ts";
import type { Blob64 } from "../../../core/data/meta.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { decrypt, encrypt } from "../../base/sec.ts";
import { ctx, inItsCountry, langOf, pages, pdfBytes } from "../../sales/output/index.ts";
import { currentLogo } from "../../sales/output/logo.ts";
import { loadImg } from "../../ui/index.tsx";
import { linkKey } from "../linkKey.ts";

/**
 * Puts together what the page behind an offer's link shows, and seals and opens such content.
 * payload renders the offer to PDF, adds the firm's logo shrunk to fit this box, and hands both to
 * offerPage. seal and open derive their key through linkKey from the same text, so a value opens
 * only with the key it was sealed with.
 */
const LOGO = { width: 360, height: 120 };

export async function payload(offer: Doc) {
  const title = `Angebot ${offer.number}`;
  const pdf = await pdfBytes(pages(offer), title, null, { lang: langOf(offer) });
  const files = { logo: await smallLogo(), pdf: bytesToB64(pdf) };
  return inItsCountry(offer, () => offerPage(offer, ctx(offer), files));
}

/** An offer goes out without a logo rather than not at all. */
async function smallLogo(): Promise<string> {
  const source = currentLogo();
  if (!source) return "";
  try {
    const image = await loadImg(source);
    const { naturalWidth, naturalHeight } = image;
    // The 1 keeps small logos from being enlarged. 720 × 480 gives min(1, 0.5, 0.25) = 0.25, so
    // 180 × 120.
    const scale = Math.min(1, LOGO.width / naturalWidth, LOGO.height / naturalHeight);
    const canvas = document.createElement("canvas");
    // A very flat logo could round to 0, and an empty canvas yields no picture.
    canvas.width = Math.max(1, Math.round(naturalWidth * scale));
    canvas.height = Math.max(1, Math.round(naturalHeight * scale));
    canvas.getContext("2d")?.drawImage(image, 0, 0, canvas.width, canvas.height);
    return canvas.toDataURL("image/png");
  } catch (error) {
    console.warn(error);
    return "";
  }
}

export async function seal(key: string, value: unknown): Promise<Blob64> {
  return encrypt(await linkKey(key), value);
}

export async function open(key: string, sealed: Blob64): Promise<unknown> {
  return decrypt(await linkKey(key), sealed);
}
