// Holds a PDF file against the rules of PDF/A-3b (ISO 19005-3). No validator comes with the system's packages,
// so the rules that a file with text, drawings, pictures and attachments can break stand here.
// qpdf reads the file: a mistake in the writer can't hide behind the same mistake in a reader of our own.

import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { parse } from "../src/core/documents/ttf.ts";

/**
 * Values as qpdf writes them in JSON: names start with "/", references look like "12 0 R", and
 * text strings start with "u:".
 */
type Value = null | boolean | number | string | Value[] | Dict;
type Dict = { [key: string]: Value };

interface Stream {
  dict: Dict;
  /**
   * The bytes as they stand in the file, with no filter undone. Checks that look into them need
   * streams stored without compression.
   */
  data: Buffer;
}

interface QpdfObject {
  value?: Value;
  stream?: { dict: Dict; data: string };
}

const RELATIONS = ["/Source", "/Data", "/Alternative", "/Supplement", "/Unspecified"];
const FORBIDDEN_KEYS = [
  "/AA",
  "/OpenAction",
  "/JavaScript",
  "/JS",
  "/OPI",
  "/Alternates",
  "/SMask",
];
const FORBIDDEN_FILTERS = ["/LZWDecode", "/Crypt"];
/**
 * The operators that page content may use here. If the writer learns a new one, it must be added,
 * or every page with it is reported.
 */
const OPERATORS = new Set("BT ET Tf Td Tj rg RG w J j m l c h re f S q Q cm Do".split(" "));

/** One line for every rule that the file breaks. */
export function archiveFaults(path: string): string[] {
  const faults: string[] = [];
  // Anything truthy counts as kept. A broken rule adds its text and the checks go on, so one run
  // reports them all.
  const rule = (holds: unknown, text: string) => {
    if (!holds) faults.push(text);
  };
  const objects = readObjects(path);
  // Follows a reference by one step; one that leads nowhere becomes null. Streams are kept in a
  // map of their own, so a reference to one gives null here and has to go through stream().
  const get = (value: Value | undefined): Value =>
    typeof value === "string" && / R$/.test(value)
      ? (objects.values.get(value) ?? null)
      : (value ?? null);
  // Anything but a dictionary becomes an empty one. Chains of lookups can't throw that way: a
  // missing part ends as undefined and breaks the rule that asks for it.
  const dict = (value: Value | undefined): Dict => {
    const found = get(value);
    return typeof found === "object" && found && !Array.isArray(found) ? found : {};
  };
  const list = (value: Value | undefined): Value[] => {
    const found = get(value);
    return Array.isArray(found) ? found : [];
  };
  const stream = (value: Value | undefined) => objects.streams.get(String(value));

  // Looks at the raw bytes, as qpdf's JSON no longer shows offsets and line ends.
  checkFrame(readFileSync(path), rule);
  for (const [number, { dict }] of objects.streams) {
    // A filter may be missing, a single name or a list; flat() makes a list of all three.
    const filters = [dict["/Filter"] ?? []].flat().map(String);
    rule(!filters.some((filter) => FORBIDDEN_FILTERS.includes(filter)), `filter of ${number}`);
    rule(!("/F" in dict), `${number} keeps its data outside`);
  }
  for (const [number, value] of objects.values) {
    // The JSON text holds keys at any depth. The quotes around the key keep "/JS" from matching a
    // longer name.
    const text = JSON.stringify(value);
    for (const key of FORBIDDEN_KEYS) rule(!text.includes(`"${key}"`), `${key} in ${number}`);
  }

  const trailer = objects.trailer;
  const catalog = dict(trailer["/Root"]);
  const info = dict(trailer["/Info"]);
  rule(list(trailer["/ID"]).length === 2 && !("/Encrypt" in trailer), "file id, no encryption");
  checkColours();
  checkMetadata();
  checkAttachments();
  for (const page of pagesOf(catalog["/Pages"])) checkPage(page);
  return faults;

  function checkColours() {
    const intent = dict(list(catalog["/OutputIntents"])[0]);
    const profile = stream(intent["/DestOutputProfile"]);
    rule(intent["/S"] === "/GTS_PDFA1" && intent["/OutputConditionIdentifier"], "output intent");
    // Fixed places in the header of an ICC profile: the signature at 36, the device class at 12
    // and the colour space at 16, padded with a blank to four letters.
    const ascii = (from: number, to: number) => profile?.data.toString("latin1", from, to);
    rule(ascii(36, 40) === "acsp" && ascii(12, 20) === "mntrRGB ", "screen profile in RGB");
    // The profile starts with its own length. If there is no profile, both sides are undefined and
    // agree, but the rule above has then failed already.
    rule(profile?.data.readUInt32BE(0) === profile?.data.length, "whole profile");
    rule(Number(profile?.data[8]) < 5 && profile?.dict["/N"] === 3, "profile version and channels");
  }

  function checkMetadata() {
    const metadata = stream(catalog["/Metadata"]);
    const packet = metadata?.data.toString("utf8") ?? "";
    rule(metadata && !("/Filter" in metadata.dict), "metadata without compression");
    rule(/^<\?xpacket begin="\ufeff" id="W5M0MpCehiHzreSzNTczkc9d"\?>/.test(packet), "packet");
    rule(isBalanced(packet), "metadata is XML");
    // Skips the tags directly inside the property, such as a list and its entry, and takes the
    // first text. Blanks between those tags would be taken for the text. A property that isn't
    // there gives undefined.
    const property = (name: string) =>
      new RegExp(`<${name}>(?:<[^>]+>)*([^<]*)`).exec(packet)?.[1]?.replace(/&(#?\w+);/g, decode);
    rule(property("pdfaid:part") === "3" && property("pdfaid:conformance") === "B", "PDF/A-3b");
    for (const [key, name] of [
      ["/Title", "dc:title"],
      ["/Author", "dc:creator"],
      ["/Subject", "dc:description"],
      ["/Creator", "xmp:CreatorTool"],
      ["/Producer", "pdf:Producer"],
    ] as const) {
      // slice(2) cuts off qpdf's "u:". An entry missing from the info must be missing from the
      // metadata too, as undefined equals only undefined.
      const text = info[key] === undefined ? undefined : String(info[key]).slice(2);
      rule(property(name) === text, `${key} says the same in both places`);
    }
    for (const [key, name] of [
      ["/CreationDate", "xmp:CreateDate"],
      ["/ModDate", "xmp:ModifyDate"],
    ] as const) {
      // Turns D:20260501093000+02'00' into 2026-05-01T09:30:00+02:00. A date in another form stays
      // as it is and a missing one becomes the text "undefined"; neither equals the metadata, so
      // both dates are required.
      const moment = String(info[key]).replace(
        /^u:D:(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)([+-]\d\d)'(\d\d)'$/,
        "$1-$2-$3T$4:$5:$6$7:$8",
      );
      rule(property(name) === moment, `${key} says the same in both places`);
    }
    // Prefixes that need no description of their own. Any other must be described in the packet's
    // extension schema, prefix and property name both.
    const known = [
      "pdfaid",
      "dc",
      "xmp",
      "pdf",
      "rdf",
      "x",
      "pdfaExtension",
      "pdfaSchema",
      "pdfaProperty",
    ];
    for (const [, prefix = "", name = ""] of packet.matchAll(/<(\w+):(\w+)/g)) {
      const isDeclared =
        known.includes(prefix) ||
        (packet.includes(`<pdfaSchema:prefix>${prefix}<`) &&
          packet.includes(`<pdfaProperty:name>${name}<`));
      rule(isDeclared, `${prefix}:${name} is declared`);
    }
  }

  function checkAttachments() {
    const names = list(dict(dict(catalog["/Names"])["/EmbeddedFiles"])["/Names"]);
    // The list alternates between key and reference, so files stand at the odd places and keys at
    // the even ones.
    const files = names.filter((_, i) => i % 2 === 1);
    const keys = names.filter((_, i) => i % 2 === 0).map(String);
    // Readers search the names by order and may miss a file whose key stands in the wrong place.
    rule(keys.join() === keys.toSorted().join(), "attachments in order");
    for (const reference of files) {
      const file = dict(reference);
      const content = stream(dict(file["/EF"])["/F"]);
      rule(file["/F"] && file["/UF"], "attachment names");
      rule(RELATIONS.includes(String(file["/AFRelationship"])), "relation of the attachment");
      // Compares the references as text, so the document must list the same object, not one with
      // equal content.
      rule(list(catalog["/AF"]).includes(reference), "attachment belongs to the document");
      rule(/^\/[\w.+-]+\/[\w.+-]+$/.test(String(content?.dict["/Subtype"])), "MIME type");
      rule(dict(content?.dict["/Params"])["/ModDate"], "date of the attachment");
    }
  }

  function pagesOf(reference: Value | undefined): Dict[] {
    // Walks the tree in page order. A node that isn't "/Pages" counts as a page, so a broken
    // reference gives an empty page, which then breaks no rule for its content.
    const node = dict(reference);
    return node["/Type"] === "/Pages" ? list(node["/Kids"]).flatMap(pagesOf) : [node];
  }

  function checkPage(page: Dict) {
    const resources = dict(page["/Resources"]);
    const fonts = dict(resources["/Font"]);
    // For each font name, the codes that the page shows with it. Only these are looked up in the
    // font.
    const shown = new Map<string, Set<number>>();
    let [font, depth] = ["", 0];
    let operands: string[] = [];
    const content = stream(page["/Contents"])?.data.toString("latin1") ?? "";
    // A token is either a whole string in brackets, which may hold blanks and escaped brackets, or
    // a run of other signs.
    for (const [token] of content.matchAll(/\((?:\\.|[^\\()])*\)|[^\s()]+/g)) {
      // Operands come before their operator: "/F1 12 Tf" collects "/F1" and "12" until Tf uses
      // them.
      if (/^[(/\d.-]/.test(token)) {
        operands.push(token);
        continue;
      }
      rule(OPERATORS.has(token), `operator ${token}`);
      if (token === "Tf") font = operands[0] ?? "";
      if (token === "q" || token === "Q") depth += token === "q" ? 1 : -1;
      if (token === "Do") {
        // Page content writes special signs in names as "#20", while the resources' keys hold the
        // sign itself. With "%" in place of "#" the decoder for addresses does the work.
        const name = decodeURIComponent((operands[0] ?? "").replaceAll("#", "%"));
        rule(dict(resources["/XObject"])[name], `${name} exists`);
      }
      if (token === "Tj") {
        const codes = shown.get(font) ?? new Set();
        for (const code of codesOf(operands[0] ?? "")) codes.add(code);
        shown.set(font, codes);
      }
      // Operands belong to one operator; left standing, they would be taken for the next one's.
      operands = [];
    }
    rule(depth === 0, "every q has its Q");
    rule(!("/Group" in page) && !("/ExtGState" in resources), "no transparency");
    for (const [name, codes] of shown) checkFont(dict(fonts[name]), codes);
  }

  function checkFont(font: Dict, codes: ReadonlySet<number>) {
    const name = String(font["/BaseFont"]);
    const descriptor = dict(font["/FontDescriptor"]);
    const file = stream(descriptor["/FontFile2"])?.data;
    // A subset is named with six capitals and a plus sign before the font's name, the same in both
    // dictionaries.
    rule(
      /^\/[A-Z]{6}\+/.test(name) && name === descriptor["/FontName"],
      `${name} names its subset`,
    );
    rule(font["/Encoding"] === "/WinAnsiEncoding", `${name} has an encoding`);
    // 32 marks a font of ordinary Latin letters, 4 one of symbols. The first must be set and the
    // second must not.
    rule(Number(descriptor["/Flags"]) & 32 && !(Number(descriptor["/Flags"]) & 4), `${name} flags`);
    if (!file) {
      faults.push(`${name} is embedded`);
      // Without the font program there are no glyphs and widths to compare.
      return;
    }
    const program = parse(file);
    for (const code of codes) {
      const letter = letterOf(code);
      // The widths begin at the first code: if that is 32, code 65 has its width at place 33.
      const width = list(font["/Widths"])[code - Number(font["/FirstChar"])];
      rule(program.glyph(letter) > 0, `${name} has a glyph for ${code}`);
      // A difference of 1 is left for rounding. A missing width becomes NaN, which fails the
      // comparison.
      rule(
        Math.abs(program.width(letter) - Number(width)) <= 1,
        `${name} has the width of ${code}`,
      );
    }
  }
}

/** What the syntax around the objects must look like. */
function checkFrame(file: Buffer, rule: (holds: unknown, text: string) => void) {
  // In latin1 each byte is one character, so places in the text are offsets in the file.
  const text = file.toString("latin1");
  rule(/^%PDF-1\.[0-7]\n%[\x80-\xff]{4}/.test(text), "header");
  rule(text.endsWith("%%EOF\n"), "nothing after the end");
  // Without the closing lines this is NaN, and slice() then starts at the beginning of the file,
  // where no table matches.
  const start = Number(/startxref\n(\d+)\n%%EOF\n$/.exec(text)?.[1]);
  // One section that starts at object 0, with entries of 20 bytes. As it has no gaps, the place of
  // an entry is the object's number.
  const table = /^xref\n0 \d+\n((?:\d{10} \d{5} [nf] \n)+)trailer\n/.exec(text.slice(start));
  rule(table, "cross-reference table");
  table?.[1]?.split("\n").forEach((entry, number) => {
    // Passes over free entries and the empty rest after the last line break.
    if (!entry.includes("n")) return;
    const offset = Number(entry.slice(0, 10));
    // Starts one byte earlier to take in the line break, so the offset must hit the first digit of
    // the number exactly.
    rule(text.startsWith(`\n${number} 0 obj\n`, offset - 1), `offset of object ${number}`);
  });
  for (const { index, 0: start, 1: length } of text.matchAll(/\/Length (\d+) >>\nstream\n/g)) {
    // With "/Length 42" found at 100, the match is 21 bytes long: the data starts at 121 and must
    // end at 163, where "endstream" follows on a new line.
    const end = index + start.length + Number(length);
    rule(text.startsWith("\nendstream\nendobj\n", end), `length of the stream at ${index}`);
  }
}

function readObjects(path: string) {
  const args = ["--json=2", "--json-key=qpdf", "--json-stream-data=inline", "--decode-level=none"];
  // The JSON carries all streams as base64, far more than the default buffer takes. If qpdf can't
  // be run or ends with an error, this throws and no list of faults is made.
  const json = execFileSync("qpdf", [...args, path], { maxBuffer: 2 ** 29 }).toString();
  const [, objects = {}] = JSON.parse(json).qpdf as Record<string, QpdfObject>[];
  const values = new Map<string, Value>();
  const streams = new Map<string, Stream>();
  let trailer: Dict = {};
  for (const [key, { value = null, stream }] of Object.entries(objects)) {
    // "obj:12 0 R" becomes "12 0 R", the form in which other objects refer to it.
    const number = key.replace("obj:", "");
    if (key === "trailer") trailer = value as Dict;
    else if (stream) {
      streams.set(number, { dict: stream.dict, data: Buffer.from(stream.data, "base64") });
    } else values.set(number, value);
  }
  return { values, streams, trailer };
}

/** The bytes of a literal string. */
function codesOf(literal: string): number[] {
  // Removes the outer brackets and resolves escapes: \351 is octal for 233, and an escaped bracket
  // stands for itself.
  const text = literal
    .slice(1, -1)
    .replace(/\\(\d{3}|.)/g, (_, sign) =>
      sign.length === 3 ? String.fromCharCode(Number.parseInt(sign, 8)) : sign,
    );
  return Array.from(text, (char) => char.charCodeAt(0));
}

/** Readers find glyphs by their names, and two codes share theirs with the blank and the hyphen. */
function letterOf(code: number): number {
  if (code === 0xa0) return 0x20;
  if (code === 0xad) return 0x2d;
  // In this encoding a code isn't always its Unicode number: 0x80 is the euro sign, 0x20AC.
  return new TextDecoder("windows-1252").decode(Uint8Array.of(code)).charCodeAt(0);
}

function isBalanced(xml: string): boolean {
  const open: string[] = [];
  // Keeps the open tags on a stack. A closing tag must name the last one opened, and a tag that
  // closes itself is left out. "<?xpacket" doesn't match, since a name has to follow the bracket.
  for (const [, closing, name = "", empty] of xml.matchAll(/<(\/?)([\w:]+)[^<>]*?(\/?)>/g)) {
    if (closing && open.pop() !== name) return false;
    if (!closing && !empty) open.push(name);
  }
  // Tags left open fail, and so does a bare "&"; "&amp;" and "&#39;" pass.
  return open.length === 0 && !/&(?!#?\w+;)/.test(xml);
}

function decode(_: string, entity: string): string {
  const signs: Record<string, string> = { amp: "&", lt: "<", gt: ">", quot: '"', "#39": "'" };
  // An entity that isn't listed is dropped, so the text differs from the info's and is reported.
  return signs[entity] ?? "";
}
