// The firm's work as a diagram: the firm, its sites, their trades, and who does the work. Laid out here, and written as
// a file that diagram programs open.

export type NodeKind = "firm" | "site" | "phase" | "exec";

export interface Box {
  id: string;
  title: string;
  lines: readonly string[];
  fill?: string;
  stroke?: string;
  ink?: string;
  dashed?: boolean;
  /** What a click opens: "site:…", "phase:…" or "sub:…". */
  ref?: string;
  /** Of a trade: who does it, by the key of his box; the firm itself is "". */
  exec?: string;
}

export interface Node extends Box {
  kind: NodeKind;
  x: number;
  y: number;
  w: number;
  h: number;
}

/**
 * Both ends are ids of boxes, not positions in the list of nodes.
 */
export interface Edge {
  from: string;
  to: string;
}

export interface Diagram {
  nodes: Node[];
  edges: Edge[];
  width: number;
  height: number;
}

export interface Group {
  site: Box;
  phases: readonly Box[];
}

export const W: Readonly<Record<NodeKind, number>> = {
  firm: 210,
  site: 250,
  phase: 230,
  exec: 220,
};
export const H: Readonly<Record<NodeKind, number>> = { firm: 70, site: 74, phase: 54, exec: 58 };

const MARGIN = 24;
const COLUMN_GAP = 80;
const GROUP_GAP = 30;
const GAP = 12;

/**
 * The left edges of the four columns: 24, 314, 644 and 954. A changed width in `W` moves each
 * column to its right.
 */
const X = {
  firm: MARGIN,
  site: MARGIN + W.firm + COLUMN_GAP,
  phase: MARGIN + W.firm + W.site + 2 * COLUMN_GAP,
  exec: MARGIN + W.firm + W.site + W.phase + 3 * COLUMN_GAP,
} as const;

/**
 * Stacks the groups from top to bottom first and notes where each executor's work lies. Executors
 * and the firm are placed afterwards, as their positions depend on the finished stack.
 */
export function layout(
  firm: Box,
  groups: readonly Group[],
  executors: ReadonlyMap<string, Box>,
): Diagram {
  const nodes: Node[] = [];
  const edges: Edge[] = groups.map(({ site }) => ({ from: firm.id, to: site.id }));
  /** Executor → the middles of his work. */
  const middles = new Map<string, number[]>();
  let y = MARGIN;
  for (const { site, phases } of groups) {
    // The last trade needs no gap below it: three take 3 * 66 - 12 = 186. Without trades this
    // would be -12, hence the floor of 0.
    const column = Math.max(0, phases.length * (H.phase + GAP) - GAP);
    const height = Math.max(H.site, column);
    nodes.push(placed(site, "site", y + (height - H.site) / 2));
    phases.forEach((phase, i) => {
      // A column shorter than its site is centred beside it: one trade of 54 starts 10 below the
      // top of a site of 74.
      const top = y + (height - column) / 2 + i * (H.phase + GAP);
      nodes.push(placed(phase, "phase", top));
      edges.push({ from: site.id, to: phase.id });
      // Compared with undefined because "" is a valid key, that of the firm itself.
      const executor = phase.exec === undefined ? undefined : executors.get(phase.exec);
      if (phase.exec === undefined || !executor) return;
      edges.push({ from: phase.id, to: executor.id });
      middles.set(phase.exec, [...(middles.get(phase.exec) ?? []), top + H.phase / 2]);
    });
    y += height + GROUP_GAP;
  }

  // `y` is one group gap too far after the last group. With no groups at all, the firm's own box
  // still sets the least height.
  let bottom = Math.max(y - GROUP_GAP, MARGIN + H.firm);
  let free = MARGIN;
  for (const [key, middle] of byMiddle(middles)) {
    const executor = executors.get(key);
    if (!executor) continue;
    // Each executor aims for the middle of his work but never overlaps the one above. With middles
    // at 51 and 117 he starts at 84 - 29 = 55, and the next one at 125 or lower.
    const node = placed(executor, "exec", Math.max(free, middle - H.exec / 2));
    nodes.push(node);
    bottom = Math.max(bottom, node.y + H.exec);
    free = node.y + H.exec + GAP;
  }
  const height = bottom + MARGIN;
  // The height is final only now, since executors may reach below the last group. The firm goes to
  // the front of the list.
  nodes.unshift(placed(firm, "firm", Math.max(MARGIN, (height - H.firm) / 2)));
  return { nodes, edges, width: X.exec + W.exec + MARGIN, height };
}

function placed(box: Box, kind: NodeKind, y: number): Node {
  return { ...box, kind, x: X[kind], y, w: W[kind], h: H[kind] };
}

/**
 * Sorting by the mean lets `layout` place the executors in one pass downwards. A list is created
 * with its first value, so the division is never by 0.
 */
function byMiddle(middles: ReadonlyMap<string, readonly number[]>): [string, number][] {
  const mean = (of: readonly number[]) => of.reduce((sum, y) => sum + y, 0) / of.length;
  return [...middles]
    .map(([key, of]): [string, number] => [key, mean(of)])
    .sort(([, a], [, b]) => a - b);
}

// ---- Colours ----

const DARK = "#1b2328";
const LIGHT = "#ffffff";

/** The colour of a text on a ground: dark or white, whichever reads better. */
export function ink(ground: string): string {
  const level = luminance(ground);
  // Contrast with white is 1.05 / (level + 0.05), with the dark colour (level + 0.05) / (its
  // luminance + 0.05). Multiplied out, dark wins above a level of about 0.21.
  return (level + 0.05) ** 2 > (luminance(DARK) + 0.05) * 1.05 ? DARK : LIGHT;
}

/** As the contrast rules for screens weigh it. */
function luminance(color: string): number {
  // Reads the pairs of digits after the "#", so a colour has to be written with six hex digits.
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

// ---- The file ----

export type Legend = readonly (readonly [label: string, color: string, why: string])[];

const GREY = "#9aa5ae";
const LEGEND_STEP = 180;

export function toDrawio(
  { nodes, edges, width, height }: Diagram,
  { name = "Karte", legend = [] }: { name?: string; legend?: Legend } = {},
): string {
  // A long legend can be wider than the drawing: seven entries need 24 + 7 * 180 = 1284, while the
  // columns take 1198.
  const pageWidth = Math.max(width, MARGIN + LEGEND_STEP * legend.length);
  const pageHeight = height + (legend.length > 0 ? 60 : 0);
  const model = attributes({
    dx: pageWidth,
    dy: pageHeight,
    grid: 1,
    gridSize: 10,
    guides: 1,
    tooltips: 1,
    connect: 1,
    arrows: 1,
    fold: 1,
    page: 1,
    pageScale: 1,
    pageWidth,
    pageHeight,
    math: 0,
    shadow: 0,
  });
  // Cells are numbered by position, so ids of boxes can't collide with the root cells "0" and "1".
  const places = new Map(nodes.map(({ id }, i) => [id, `n${i}`]));
  const lines = [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<mxfile${attributes({ host: "Pelmor", type: "device" })}>` +
      `<diagram${attributes({ id: "pelmor-karte", name })}><mxGraphModel${model}><root>`,
    '<mxCell id="0"/>',
    '<mxCell id="1" parent="0"/>',
    ...nodes.map((node, i) =>
      vertex({ id: `n${i}`, value: markupOf(node), style: styleOf(node) }, node),
    ),
    ...edges.flatMap(({ from, to }, i) => {
      // An edge with an end that isn't among the nodes is left out; the others keep their numbers.
      const [source, target] = [places.get(from), places.get(to)];
      return source && target ? [edge(`e${i}`, source, target)] : [];
    }),
    ...legend.map(([label, color, why], i) =>
      vertex(
        {
          id: `l${i}`,
          value: label,
          style: `rounded=1;whiteSpace=wrap;html=1;fillColor=${color};strokeColor=none;fontSize=11;fontColor=${ink(color)};`,
          ...(why && { tooltip: why }),
        },
        { x: MARGIN + LEGEND_STEP * i, y: height + 10, w: 170, h: 28 },
      ),
    ),
    "</root></mxGraphModel></diagram></mxfile>",
  ];
  return `${lines.join("\n")}\n`;
}

type Attributes = Readonly<Record<string, string | number>>;

/**
 * Each attribute brings its own leading space, so the result follows a tag name directly.
 */
function attributes(values: Attributes): string {
  return Object.entries(values)
    .map(([name, value]) => ` ${name}="${escaped(String(value))}"`)
    .join("");
}

/**
 * A line break has to be written as a reference, because XML parsers turn a raw one inside an
 * attribute into a space.
 */
const ENTITIES: Readonly<Record<string, string>> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "\n": "&#xa;",
};

/** Characters that XML knows no way to write would make the whole file unreadable. */
// biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is taken out
const UNWRITABLE = /[\u0000-\u0008\u000b\u000c\u000e-\u001f\ufffe\uffff]/g;

function escaped(text: string): string {
  // All signs are replaced in a single pass; one after the other, the "&" of a finished entity
  // would be escaped again.
  return text.replace(UNWRITABLE, "").replace(/[&<>"\n]/g, (sign) => ENTITIES[sign] ?? sign);
}

function vertex(cell: Attributes, { x, y, w, h }: Pick<Node, "x" | "y" | "w" | "h">): string {
  // Centring and averaging can give fractions, which are rounded only here.
  const place = { x: Math.round(x), y: Math.round(y), width: w, height: h, as: "geometry" };
  const all = attributes({ ...cell, vertex: 1, parent: 1 });
  return `<mxCell${all}><mxGeometry${attributes(place)}/></mxCell>`;
}

const EDGE =
  "edgeStyle=orthogonalEdgeStyle;rounded=1;orthogonalLoop=1;html=1;endArrow=blockThin;endFill=1;" +
  `strokeColor=${GREY};`;

function edge(id: string, source: string, target: string): string {
  const all = attributes({ id, style: EDGE, edge: 1, parent: 1, source, target });
  return `<mxCell${all}><mxGeometry relative="1" as="geometry"/></mxCell>`;
}

/** The program that opens the file takes a value for markup. */
function markupOf({ title, lines }: Box): string {
  // The text is escaped here as markup and once more as an attribute: "A & B" becomes "A &amp; B",
  // then "A &amp;amp; B" in the file. Leaving out either step would let a "<" in a title act as
  // markup.
  const text = (value: string) => value.replace(/[&<>]/g, (sign) => ENTITIES[sign] ?? sign);
  const small = lines
    .filter(Boolean)
    .map((line) => `<br><font style="font-size:11px">${text(line)}</font>`);
  return `<b>${text(title)}</b>${small.join("")}`;
}

function styleOf({ kind, fill, stroke, ink, dashed }: Node): string {
  const parts = [
    "rounded=1",
    "arcSize=12",
    "whiteSpace=wrap",
    "html=1",
    "align=left",
    "spacingLeft=10",
    "spacingRight=6",
    "verticalAlign=middle",
    `fillColor=${fill ?? "#ffffff"}`,
    `strokeColor=${stroke ?? GREY}`,
    `fontColor=${ink ?? "#0a1b20"}`,
    `strokeWidth=${kind === "phase" ? 1 : 2}`,
    "fontSize=12",
    ...(dashed ? ["dashed=1"] : []),
  ];
  return `${parts.join(";")};`;
}
