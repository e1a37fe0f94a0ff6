// Draws one page as SVG, for the preview on the screen and for printing.

import { esc } from "../../base/text.ts";
import { clean } from "../fonts.ts";
import { H, type Page, type PageItem, type SvgImages, W } from "../page.ts";
import { darkRuns, num } from "./draw.ts";

/**
 * Undefined leaves an attribute out. Numbers are rounded and strings escaped by `tag`.
 */
type Attributes = Record<string, string | number | undefined>;

/**
 * The root is only opened by `tag` and closed by hand at the end. Items are drawn in their order,
 * so later ones cover earlier ones.
 */
export function svg(page: Page, images: SvgImages = {}): string {
  const root = tag("svg", {
    xmlns: "http://www.w3.org/2000/svg",
    viewBox: `0 0 ${W} ${H}`,
    "font-family": "Arial, Helvetica, 'Liberation Sans', sans-serif",
    "shape-rendering": "geometricPrecision",
    // Else letters of a small preview are spaced by whole pixels, and lines run into what stands beside them.
    "text-rendering": "geometricPrecision",
  });
  const paper = tag("rect", { width: W, height: H, fill: "#fff" }, "");
  return `${root}${paper}${page.items.map((item) => draw(item, images)).join("")}</svg>`;
}

/**
 * A kind without a case gives undefined, which `join` writes as nothing: an unknown item is
 * skipped without an error.
 */
function draw(item: PageItem, images: SvgImages): string {
  switch (item.t) {
    case "text":
      return text(item);
    case "line": {
      const { x1, y1, x2, y2, c, w } = item;
      // `||`, so that a width of 0 also becomes the usual one.
      return tag("line", { x1, y1, x2, y2, stroke: c, "stroke-width": w || 0.5 }, "");
    }
    case "poly":
      // A line needs two points; a single dot draws nothing.
      return item.pts.length < 2 ? "" : polyline(item);
    case "rect": {
      const { x, y, w, h, r, fill, stroke, lw } = item;
      // `lw` counts only together with a stroke colour.
      const pen = stroke ? { stroke, "stroke-width": lw || 0.5 } : {};
      // A radius of 0 becomes undefined and so drops out.
      const box = { x, y, width: w, height: h, rx: r || undefined };
      return tag("rect", { ...box, fill: fill || "none", ...pen }, "");
    }
    case "img": {
      if (!Object.hasOwn(images, item.id)) return "";
      const { x, y, w, h } = item;
      const href = images[item.id];
      // "none" stretches the picture to exactly `w` by `h`, whatever its own proportions.
      return tag("image", { href, x, y, width: w, height: h, preserveAspectRatio: "none" }, "");
    }
    case "qr":
      return qr(item);
  }
}

/**
 * No text is measured here: `text-anchor` lets the browser place it to the left of `x` or around
 * it.
 */
function text({ x, y, v, s, f, c, a }: Extract<PageItem, { t: "text" }>): string {
  const shown = clean(v);
  if (!shown) return "";
  // Left-aligned and regular are the defaults of SVG, so they need no attribute. Without
  // `xml:space`, several blanks in a row would shrink to one.
  const attributes = {
    x,
    y,
    "font-size": s,
    fill: c,
    "text-anchor": a === "r" ? "end" : a === "c" ? "middle" : undefined,
    "font-weight": f === "B" ? "700" : undefined,
    "font-style": f === "I" ? "italic" : undefined,
    "xml:space": "preserve",
  };
  // PDF readers draw a soft hyphen as a hyphen, browsers not at all.
  return tag("text", attributes, esc(shown.replaceAll("\u00ad", "-")));
}

/**
 * The points are rounded here because they form a string, and `tag` rounds only numbers.
 */
function polyline({ pts, w, c }: Extract<PageItem, { t: "poly" }>): string {
  const attributes = {
    points: pts.map(([x, y]) => `${num(x)},${num(y)}`).join(" "),
    fill: "none",
    stroke: c,
    "stroke-width": w || 1,
    "stroke-linecap": "round",
    "stroke-linejoin": "round",
  };
  return tag("polyline", attributes, "");
}

/**
 * One path for the whole symbol, one bar for each run of dark modules. With size 6 and 3 modules a
 * side is 2, so a run of two at the top left of (10, 20) is M10 20h4v2h-4z. Drawing runs instead
 * of single modules avoids seams within a row.
 */
function qr({ m, x, y, size, c }: Extract<PageItem, { t: "qr" }>): string {
  const side = size / m.size;
  const d = darkRuns(m).map(({ row, column, length }) => {
    const width = num(length * side);
    return `M${num(x + column * side)} ${num(y + row * side)}h${width}v${num(side)}h-${width}z`;
  });
  return tag("path", { d: d.join(""), fill: c || "#000", "shape-rendering": "crispEdges" }, "");
}

/** Without content only the opening tag. */
function tag(name: string, attributes: Attributes, content?: string): string {
  let opening = `<${name}`;
  for (const [key, value] of Object.entries(attributes)) {
    if (value === undefined) continue;
    // Escaping keeps a quote in a value from ending the attribute.
    opening += ` ${key}="${typeof value === "number" ? num(value) : esc(value)}"`;
  }
  if (content === undefined) return `${opening}>`;
  // An empty string closes the element at once. Other content goes in unescaped, as it may be
  // markup, so callers must escape plain text first.
  return content ? `${opening}>${content}</${name}>` : `${opening}/>`;
}
