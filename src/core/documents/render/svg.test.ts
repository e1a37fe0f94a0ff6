/*
 * Compares the complete SVG string for one item at a time, so that order and spelling of the
 * attributes count as well. Each case gives the drawing alone; the root element and the white
 * paper, the same on every page, are put around it. Several cases carry quotes or tags in their
 * values to show that these end up escaped.
 */
import { expect, test } from "vitest";
import type { PageItem, SvgImages } from "../page.ts";
import { svg } from "./index.ts";

/**
 * The quotes around the font name come out as `&#39;`, since attribute values are escaped too.
 */
const PAPER =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 595.28 841.89" font-family="Arial, Helvetica, &#39;Liberation Sans&#39;, sans-serif" shape-rendering="geometricPrecision" text-rendering="geometricPrecision"><rect width="595.28" height="841.89" fill="#fff"/>';

/**
 * The quote and the tag would break out of `href` if it weren't escaped.
 */
const images: SvgImages = { logo: 'data:image/jpeg;base64,AA"><script>' };
/**
 * `as const` keeps "text" and the other letters as literal types, which `PageItem` asks for. `v`
 * is missing here and comes with each case.
 */
const text = { t: "text", x: 50, y: 100, s: 9, f: "R", c: "#000000", a: "l" } as const;

/**
 * Numbers are rounded to two places, 3.456 to 3.46. In the QR case a module is 6 / 3 = 2 wide, so
 * the third row starts at y = 20 + 2 * 2 = 24.
 */
const cases: [name: string, item: PageItem, drawing: string][] = [
  [
    "text keeps its blanks and is no markup",
    { ...text, v: "a  <b> & \u2713", c: '#000"/><x' },
    '<text x="50" y="100" font-size="9" fill="#000&quot;/&gt;&lt;x" xml:space="preserve">a  &lt;b&gt; &amp; x</text>',
  ],
  [
    "bold text that ends at its place",
    { ...text, v: "A", f: "B", a: "r" },
    '<text x="50" y="100" font-size="9" fill="#000000" text-anchor="end" font-weight="700" xml:space="preserve">A</text>',
  ],
  [
    "a soft hyphen shows as in the file",
    { ...text, v: "Garten\u00adpflege" },
    '<text x="50" y="100" font-size="9" fill="#000000" xml:space="preserve">Garten-pflege</text>',
  ],
  ["text of which nothing can be shown", { ...text, v: "\u200b" }, ""],
  [
    "a line in its usual width",
    { t: "line", x1: 1, y1: 2, x2: 3.456, y2: 4, c: "#dde3de" },
    '<line x1="1" y1="2" x2="3.46" y2="4" stroke="#dde3de" stroke-width="0.5"/>',
  ],
  [
    "a signature",
    {
      t: "poly",
      pts: [
        [1, 2],
        [3, 4],
      ],
      c: "#000000",
    },
    '<polyline points="1,2 3,4" fill="none" stroke="#000000" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  ["a signature of one dot", { t: "poly", pts: [[1, 2]], c: "#000000" }, ""],
  [
    "a box with round corners",
    { t: "rect", x: 1, y: 2, w: 3, h: 4, r: 2, stroke: "#000000" },
    '<rect x="1" y="2" width="3" height="4" rx="2" fill="none" stroke="#000000" stroke-width="0.5"/>',
  ],
  [
    "a picture",
    { t: "img", id: "logo", x: 1, y: 2, w: 3, h: 4 },
    '<image href="data:image/jpeg;base64,AA&quot;&gt;&lt;script&gt;" x="1" y="2" width="3" height="4" preserveAspectRatio="none"/>',
  ],
  ["a missing picture", { t: "img", id: "toString", x: 1, y: 2, w: 3, h: 4 }, ""],
  [
    "a QR symbol in bars",
    {
      t: "qr",
      x: 10,
      y: 20,
      size: 6,
      m: {
        size: 3,
        mod: [
          [1, 1, 0],
          [0, 0, 0],
          [1, 0, 1],
        ],
      },
    },
    '<path d="M10 20h4v2h-4zM10 24h2v2h-2zM14 24h2v2h-2z" fill="#000" shape-rendering="crispEdges"/>',
  ],
  ["a kind of item from a newer version", { t: "arc" } as unknown as PageItem, ""],
];

// The first entry of a case is the name of its test.
test.each(cases)("%s", (_, item, drawing) => {
  expect(svg({ items: [item] }, images)).toBe(`${PAPER}${drawing}</svg>`);
});
