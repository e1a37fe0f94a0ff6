// Reads XML from other programs: e-invoices and bank files. Names are given without their prefix, which each program
// chooses as it likes. What is damaged or missing reads as empty.

export interface Element {
  name: string;
  attributes: string;
  children: Element[];
  /** Its own, without that of its children. */
  text: string;
}

/** What is begun and never ended reaches to the end of the text: nobody looks for that end twice. */
const TOKEN =
  /<!--.*?(?:-->|$)|<\?.*?(?:\?>|$)|<!\[CDATA\[(.*?)(?:\]\]>|$)|<(\/?)(?:[\w.-]+:)?([\w.-]+)((?:"[^"]*"|'[^']*'|[^<>"'])*)>|([^<]+)/gs;

/** No message goes as deep; a file that does was made to stop us. */
const DEEPEST = 100;

/** With its mark at the start or without: "<" and a zero, in one order or the other. */
const WIDE: readonly [encoding: string, start: readonly number[]][] = [
  ["utf-16le", [0xff, 0xfe]],
  ["utf-16be", [0xfe, 0xff]],
  ["utf-16le", [0x3c, 0]],
  ["utf-16be", [0, 0x3c]],
];

/** Valid UTF-8 is hardly ever anything else, whatever the file says of itself. */
export function xmlText(bytes: Uint8Array): string {
  const [wide] = WIDE.find(([, start]) => start.every((byte, i) => bytes[i] === byte)) ?? [];
  if (wide) return new TextDecoder(wide).decode(bytes);
  const western = new TextDecoder("windows-1252").decode(bytes);
  const [, declared] = /^<\?xml[^>]*\sencoding\s*=\s*["']([\w.:-]+)/.exec(western) ?? [];
  for (const encoding of ["utf-8", declared]) {
    try {
      return new TextDecoder(encoding, { fatal: true }).decode(bytes);
    } catch {
      // The next one may fit.
    }
  }
  return western;
}

/** The outermost element. */
export function readXml(text: string): Element | undefined {
  return read(text).top.children[0];
}

/** For files that count whole or not at all: nothing when an end is missing, as after a broken download. Holds all
 * outermost elements: some banks put several messages into one file. */
export function readWholeXml(text: string): Element | undefined {
  const { top, isWhole } = read(text);
  return isWhole ? top : undefined;
}

function read(text: string): { top: Element; isWhole: boolean } {
  const top: Element = { name: "", attributes: "", children: [], text: "" };
  const open = [top];
  let isNested = true;
  for (const [, cdata, end, name = "", attributes = "", plain] of text.matchAll(TOKEN)) {
    const parent = open.at(-1) ?? top;
    if (cdata !== undefined) parent.text += cdata;
    else if (plain !== undefined) parent.text += decode(plain);
    else if (end) {
      const own = open.findLastIndex((element) => element.name === name);
      if (own !== open.length - 1) isNested = false;
      if (own > 0) open.length = own;
    } else if (name) {
      const element = { name, attributes, children: [], text: "" };
      parent.children.push(element);
      if (!attributes.endsWith("/")) open.push(element);
      if (open.length > DEEPEST) return { top, isWhole: false };
    }
  }
  return { top, isWhole: isNested && open.length === 1 };
}

const ENTITIES: Readonly<Record<string, string>> = {
  lt: "<",
  gt: ">",
  quot: '"',
  apos: "'",
  amp: "&",
};

/** In one go, so that "&amp;lt;" stays "&lt;". */
function decode(text: string): string {
  if (!text.includes("&")) return text;
  return text.replace(
    /&(?:#x([\da-f]{1,6})|#(\d{1,7})|(lt|gt|quot|apos|amp));/gi,
    (whole, ...found) => {
      const [hex, decimal, name] = found as (string | undefined)[];
      if (name) return ENTITIES[name.toLowerCase()] ?? whole;
      const code = hex ? Number.parseInt(hex, 16) : Number(decimal);
      return code <= 0x10ffff ? String.fromCodePoint(code) : whole;
    },
  );
}

/** Goes from each name to the first such element inside, however deep it lies. */
export function find(from: Element | undefined, ...path: string[]): Element | undefined {
  let element = from;
  for (const name of path) element = element && inside(element, name);
  return element;
}

function inside({ children }: Element, name: string): Element | undefined {
  for (const child of children) {
    const found = child.name === name ? child : inside(child, name);
    if (found) return found;
  }
  return undefined;
}

export function findAll({ children }: Element, name: string): Element[] {
  return children.flatMap((child) => (child.name === name ? [child] : findAll(child, name)));
}

/** All text of the element that the path leads to. */
export function textAt(from: Element | undefined, ...path: string[]): string {
  const element = find(from, ...path);
  return element ? wholeText(element).trim() : "";
}

function wholeText({ text, children }: Element): string {
  return text + children.map(wholeText).join("");
}
