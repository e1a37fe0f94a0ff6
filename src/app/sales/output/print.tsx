// Prints documents as the drawings that the preview shows.

import { useLayoutEffect, useRef } from "preact/hooks";
import type { Doc } from "../../../core/documents/doc.ts";
import type { Page, SvgImages } from "../../../core/documents/page.ts";
import { svg } from "../../../core/documents/render/index.ts";
import { printSheet } from "../../ui/index.tsx";
import "./out.css";
import { offerFonts } from "./fonts.ts";
import { logo, prepareLogo } from "./logo.ts";
import { fileName, langOf, pages, type Variant, withoutExt } from "./pages.ts";
import { pictures } from "./pictures.ts";

/** Whatever is printed goes through the system's dialog; the sheet is any content of a screen. */
export { printSheet as printHTML };

export async function print(doc: Doc, variant?: Variant): Promise<void> {
  await prepareLogo();
  const title = withoutExt(fileName(doc, variant));
  await printPages(pages(doc, variant), title, variant ? null : doc);
}

/** With a document its attachments are printed behind the pages. */
export async function printPages(
  list: readonly Page[],
  title: string,
  doc?: Doc | null,
  more: SvgImages = {},
): Promise<void> {
  await prepareLogo();
  // Nothing on the screen has asked for them, perhaps.
  await Promise.all(offerFonts().map((font) => font.load()));
  await pictures.pdfMap(list);
  const annex = doc?.docs?.length ? await pictures.annexPages(doc, langOf(doc)) : null;
  const images = {
    ...pictures.svgMap(list),
    ...annex?.srcs,
    ...more,
    ...(logo.src && { logo: logo.src }),
  };
  const drawings = [...list, ...(annex?.pages ?? [])].map((page) => svg(page, images));
  await printSheet(
    drawings.map((text, i) => <SvgPage key={i} svg={text} cls="print-page" />),
    title,
  );
}

interface SvgPageProps {
  /** As `svgPages` writes it. */
  svg: string;
  cls?: string;
}

/** One page of a document, on paper or in a preview. */
export function SvgPage({ svg: text, cls = "paper" }: SvgPageProps) {
  const place = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => place.current?.replaceChildren(drawing(text)), [text]);
  return <div class={cls} ref={place} />;
}

function drawing(text: string): Node {
  offerFonts();
  const parsed = new DOMParser().parseFromString(text, "image/svg+xml");
  return document.importNode(parsed.documentElement, true);
}
