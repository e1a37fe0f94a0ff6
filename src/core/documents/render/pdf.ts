// Writes pages as a PDF file: PDF/A-3b when the fonts are at hand, which archives and e-invoices need,
// else plain PDF with the fonts that every reader has.

import { toHex } from "../../base/bytes.ts";
import { type FontStyle, H, type Page, type PdfImage, type PdfImages, W } from "../page.ts";
import { iccProfile } from "../srgb.ts";
import { type Font, font } from "../ttf.ts";
import { content, FONT_KEYS, type Pictures, pictureName, UsedCharacters } from "./content.ts";
import { embedFont } from "./embed.ts";
import { literal, name, Objects, ref, unicode } from "./objects.ts";
import { type About, type Stamp, stamp, xmp, type Zugferd } from "./xmp.ts";

/**
 * What is left out gets its default in `addAttachment`: a general binary type, the name as
 * description, and "Data" as relation.
 */
export interface Attachment {
  name: string;
  /**
   * A string is stored as UTF-8, bytes as they are.
   */
  data: string | Uint8Array;
  mime?: string;
  desc?: string;
  /** What the file is to the document: "Alternative", "Source", "Data", … */
  rel?: string;
}

/**
 * `attachments` and `zugferd` take effect only in an archive file; without fonts they are passed
 * over.
 */
export interface PdfInfo {
  title?: string;
  author?: string;
  subject?: string;
  /** The program that made the document, with its version. */
  creator?: string;
  /** Language and country: "fr-CH". */
  lang?: string;
  /**
   * The moment of the call if missing. It serves as creation and change date, for the attachments
   * too.
   */
  date?: Date;
  images?: PdfImages;
  attachments?: readonly Attachment[];
  /**
   * Adds metadata only. The XML itself must be among `attachments`, under the name given in
   * `file`.
   */
  zugferd?: Zugferd;
}

const PRODUCER = "Pelmor (pelmor.example)";
/**
 * Also the order in which the font objects are written.
 */
const STYLES = ["R", "B", "I"] as const;

type Fonts = Record<FontStyle, Font>;

/** Whether files become PDF/A; only these can carry an e-invoice. */
export function pdfa(): boolean {
  return allFonts() !== undefined;
}

/**
 * All or nothing: one missing style gives undefined, and the file becomes a plain one.
 */
function allFonts(): Fonts | undefined {
  const [R, B, I] = STYLES.map(font);
  return R && B && I && { R, B, I };
}

/**
 * Order matters here. Pictures come first because `content` needs their map, and the contents come
 * before the fonts because drawing collects the characters that the fonts must hold. The catalog
 * and page tree are numbered at the start and filled in once what they point to exists.
 */
export function pdf(pages: readonly Page[], info: PdfInfo = {}): Uint8Array<ArrayBuffer> {
  // Asked once, since this one answer decides the kind of fonts, the archive entries and the
  // version in the header.
  const fonts = allFonts();
  const about = aboutFile(info);
  const date = stamp(info.date ?? new Date());
  const objects = new Objects();
  const catalog = objects.reserve();
  // Each page names the tree as its parent, while the tree lists the pages: one number has to be
  // known before its content.
  const tree = objects.reserve();

  const pictures = addPictures(objects, pages, info.images ?? {});
  const used = new UsedCharacters();
  // Fills `used` on the side; `embeddedFonts` would find no characters if it ran earlier.
  const contents = pages.map((page) => content(page, used, pictures));
  const fontRefs = fonts ? embeddedFonts(objects, fonts, used) : standardFonts(objects);
  // One dictionary for all pages, so a page may list fonts and pictures that it doesn't show.
  const resources = [
    `/Font << ${fontRefs.join(" ")} >>`,
    ...(pictures.size > 0 ? [`/XObject << ${pictureRefs(pictures).join(" ")} >>`] : []),
    "/ProcSet [/PDF /Text /ImageC]",
  ].join(" ");
  const kids = contents.map((stream) => {
    const box = `/MediaBox [0 0 ${W} ${H}]`;
    const drawing = `/Contents ${ref(objects.addStream("", stream))}`;
    const page = `/Type /Page /Parent ${ref(tree)} ${box} /Resources << ${resources} >> ${drawing}`;
    return ref(objects.add(`<< ${page} >>`));
  });
  objects.set(tree, `<< /Type /Pages /Kids [${kids.join(" ")}] /Count ${kids.length} >>`);

  const entries = [
    `/Type /Catalog /Pages ${ref(tree)} /Lang ${literal(info.lang ?? "de-DE")}`,
    "/ViewerPreferences << /DisplayDocTitle true >>",
    ...(fonts ? archiveEntries(objects, info, about, date) : []),
  ];
  objects.set(catalog, `<< ${entries.join(" ")} >>`);
  const information = objects.add(documentInfo(about, date));
  // 16 random bytes give 32 hex digits. A new file carries the same id twice; the second is meant
  // to change when the file is later edited.
  const id = toHex(crypto.getRandomValues(new Uint8Array(16))).toUpperCase();
  const trailer = `/Root ${ref(catalog)} /Info ${ref(information)} /ID [<${id}> <${id}>]`;
  return objects.write(fonts ? "1.7" : "1.4", trailer);
}

// ---- Pictures and fonts ----

/** Each picture once, however often the pages show it: id → number of its object. */
function addPictures(objects: Objects, pages: readonly Page[], images: PdfImages) {
  const pictures = new Map<string, number>();
  for (const { items } of pages) {
    for (const item of items) {
      // `hasOwn` keeps an id such as "toString" from finding what every object inherits. An id
      // without a picture gets no entry in the map.
      if (item.t !== "img" || pictures.has(item.id) || !Object.hasOwn(images, item.id)) continue;
      const image = images[item.id];
      if (image) pictures.set(item.id, addPicture(objects, image));
    }
  }
  return pictures;
}

/**
 * DCTDecode is JPEG, and the data goes in untouched. It therefore has to be a JPEG with three
 * colours of 8 bits, and `w` and `h` its size in pixels.
 */
function addPicture(objects: Objects, { data, w, h }: PdfImage): number {
  const kind = `/Type /XObject /Subtype /Image /Width ${w} /Height ${h}`;
  const coding = "/ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode";
  return objects.addStream(`${kind} ${coding}`, data);
}

/**
 * The names come from the same function that content.ts exports for them, so that the resources
 * and the drawing agree.
 */
function pictureRefs(pictures: Pictures): string[] {
  return Array.from(pictures, ([id, number]) => `${pictureName(id)} ${ref(number)}`);
}

/**
 * Must run after all pages are drawn. A style without characters is left out, both as object and
 * as resource.
 */
function embeddedFonts(objects: Objects, fonts: Fonts, used: UsedCharacters): string[] {
  return STYLES.flatMap((style) => {
    const characters = used.of(style);
    if (!characters) return [];
    const id = embedFont(objects, fonts[style], style, characters);
    return [`/${FONT_KEYS[style]} ${ref(id)}`];
  });
}

/**
 * These belong to the fonts that PDF readers supply themselves, so nothing is embedded. The
 * encoding has to fit the single bytes in the contents, where the euro sign is 0x80.
 */
function standardFonts(objects: Objects): string[] {
  const names = { R: "Helvetica", B: "Helvetica-Bold", I: "Helvetica-Oblique" };
  return STYLES.map((style) => {
    const font = `/Type /Font /Subtype /Type1 /BaseFont /${names[style]}`;
    return `/${FONT_KEYS[style]} ${ref(objects.add(`<< ${font} /Encoding /WinAnsiEncoding >>`))}`;
  });
}

// ---- What makes it an archive file ----

/** Adds colour profile, metadata and attachments; gives the catalog's entries for them. */
function archiveEntries(objects: Objects, info: PdfInfo, about: About, date: Stamp): string[] {
  // `/N` is the number of colour components in the profile: three for RGB.
  const profile = objects.addStream("/N 3", iccProfile);
  const colours = literal("sRGB IEC61966-2.1");
  const condition = `/OutputConditionIdentifier ${colours} /Info ${colours}`;
  const intent = objects.add(
    `<< /Type /OutputIntent /S /GTS_PDFA1 ${condition} /DestOutputProfile ${ref(profile)} >>`,
  );
  // Built from the same `about` and date as `documentInfo`, so that the two descriptions of the
  // file agree.
  const packet = xmp(about, date.xmp, info.zugferd);
  // Encoded first because `Objects` takes the length of a string as its size: "ü" is one character
  // but two bytes.
  const metadata = objects.addStream(
    "/Type /Metadata /Subtype /XML",
    new TextEncoder().encode(packet),
  );
  const entries = [`/Metadata ${ref(metadata)}`, `/OutputIntents [${ref(intent)}]`];

  const attachments = (info.attachments ?? []).map((attachment) => ({
    name: attachment.name,
    ref: ref(addAttachment(objects, attachment, date)),
  }));
  // Without attachments neither `/Names` nor `/AF` is written.
  if (attachments.length === 0) return entries;
  // Readers look names up by halving: they must stand in order.
  const byName = attachments.toSorted((a, b) => (a.name < b.name ? -1 : 1));
  const names = byName.map(({ name, ref }) => `${literal(name)} ${ref}`);
  // Only `/Names` is sorted; `toSorted` works on a copy, so `/AF` keeps the order given by the
  // caller.
  return [
    ...entries,
    `/Names << /EmbeddedFiles << /Names [${names.join(" ")}] >> >>`,
    `/AF [${attachments.map(({ ref }) => ref).join(" ")}]`,
  ];
}

function addAttachment(objects: Objects, attachment: Attachment, date: Stamp): number {
  // Defaults are worked out from left to right, so `desc` can use `file`. They replace undefined,
  // not an empty string.
  const { name: file, mime = "application/octet-stream", desc = file, rel = "Data" } = attachment;
  const { data } = attachment;
  const bytes = typeof data === "string" ? new TextEncoder().encode(data) : data;
  // The size counts bytes after encoding: "<a>ü</a>" has 8 characters but 9 bytes.
  const params = `/Params << /ModDate ${literal(date.pdf)} /Size ${bytes.length} >>`;
  // `name` escapes the slash of the type: "text/xml" becomes /text#2Fxml.
  const id = ref(objects.addStream(`/Type /EmbeddedFile /Subtype ${name(mime)} ${params}`, bytes));
  // The name is given twice: `/F` in single bytes, `/UF` in UTF-16 for any character.
  const names = `/F ${literal(file)} /UF ${unicode(file)} /Desc ${literal(desc)}`;
  const files = `/EF << /F ${id} /UF ${id} >>`;
  return objects.add(`<< /Type /Filespec ${names} /AFRelationship ${name(rel)} ${files} >>`);
}

// ---- Document information ----

function aboutFile({ title, author, subject, creator }: PdfInfo): About {
  // Cleaning comes before the default, so a creator that is empty, or becomes empty by it, is
  // replaced too. Tabs and line breaks are kept. The other texts may end up empty and are then
  // left out of both descriptions.
  return {
    title: printable(title),
    author: printable(author),
    subject: printable(subject),
    creator: printable(creator) || "Pelmor",
    producer: PRODUCER,
  };
}

/** Control characters would spoil the metadata, which is XML. */
function printable(text: string | undefined): string | undefined {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what it removes
  return text?.replace(/[\0-\x08\x0b\x0c\x0e-\x1f\ufffe\uffff]/g, "");
}

function documentInfo(about: About, date: Stamp): string {
  const texts = [
    ["Title", about.title],
    ["Author", about.author],
    ["Subject", about.subject],
    ["Creator", about.creator],
    ["Producer", about.producer],
  ] as const;
  // Missing and empty texts get no entry. The others are written in UTF-16, so they may hold any
  // character.
  const entries = texts.flatMap(([key, text]) => (text ? [`/${key} ${unicode(text)}`] : []));
  const dates = `/CreationDate ${literal(date.pdf)} /ModDate ${literal(date.pdf)}`;
  return `<< ${entries.join(" ")} ${dates} >>`;
}
