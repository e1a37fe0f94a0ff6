// The metadata packet of a PDF/A file, and the moment that all of its dates show.

import { pad } from "../../base/dates.ts";
import { esc } from "../../base/text.ts";

/**
 * Both forms come from one call of `stamp`, so dates in the information and in the metadata can't
 * drift apart.
 */
export interface Stamp {
  pdf: string;
  xmp: string;
}

/** One moment in local time, as PDF and as XMP write it. */
export function stamp(date: Date): Stamp {
  const year = String(date.getFullYear()).padStart(4, "0");
  // `getMonth` counts from 0, hence the 1; the day already counts from 1.
  const [month, day] = [date.getMonth() + 1, date.getDate()].map(pad);
  const [hour, minute, second] = [date.getHours(), date.getMinutes(), date.getSeconds()].map(pad);
  // `getTimezoneOffset` counts minutes west of UTC, the opposite of what both forms write: -120 in
  // a central European summer becomes 120. It belongs to this date, not to today, so summer and
  // winter differ.
  const east = -date.getTimezoneOffset();
  // UTC itself gets a plus: the negated 0 is not below 0.
  const sign = east < 0 ? "-" : "+";
  // Split without the sign: -210 gives 3 and 30, where rounding down the negative number would
  // give -4 hours.
  const [zoneHour, zoneMinute] = [Math.floor(Math.abs(east) / 60), Math.abs(east) % 60].map(pad);
  return {
    pdf: `D:${year}${month}${day}${hour}${minute}${second}${sign}${zoneHour}'${zoneMinute}'`,
    xmp: `${year}-${month}-${day}T${hour}:${minute}:${second}${sign}${zoneHour}:${zoneMinute}`,
  };
}

/** What a file says about itself, in its information and again in its metadata. */
export interface About {
  /**
   * These three may be missing or empty and are then left out; creator and producer are always
   * written.
   */
  title?: string;
  author?: string;
  subject?: string;
  creator: string;
  producer: string;
}

/** What a hybrid invoice says about the XML file inside. */
export interface Zugferd {
  /**
   * Should be the name under which the XML is attached, since it is how readers of the metadata
   * find it.
   */
  file: string;
  /**
   * Written into the packet as given, such as "EN 16931".
   */
  level: string;
}

const RDF = "http://www.w3.org/1999/02/22-rdf-syntax-ns#";
/**
 * Stands both where the properties are set and where they are declared; the two must be the same.
 */
const FACTUR_X = "urn:factur-x:pdfa:CrossIndustryDocument:invoice:1p0#";

/**
 * Returns text that the caller has to encode as UTF-8. The mark in `begin` then shows readers the
 * encoding, and `end="w"` says that the packet may be changed in place, for which the blank lines
 * leave 12 times 100 characters. Part 3 and conformance B are fixed, so this packet suits only a
 * file written as PDF/A-3b.
 */
export function xmp(about: About, date: string, zugferd?: Zugferd): string {
  const { title, author, subject, creator, producer } = about;
  return [
    '<?xpacket begin="\ufeff" id="W5M0MpCehiHzreSzNTczkc9d"?>',
    '<x:xmpmeta xmlns:x="adobe:ns:meta/">',
    `<rdf:RDF xmlns:rdf="${RDF}">`,
    ...description("pdfaid", "http://www.aiim.org/pdfa/ns/id/", [
      element("pdfaid:part", "3"),
      element("pdfaid:conformance", "B"),
    ]),
    ...description("dc", "http://purl.org/dc/elements/1.1/", [
      element("dc:format", "application/pdf"),
      title && alternatives("dc:title", title),
      author && `<dc:creator><rdf:Seq><rdf:li>${esc(author)}</rdf:li></rdf:Seq></dc:creator>`,
      subject && alternatives("dc:description", subject),
    ]),
    ...description("xmp", "http://ns.adobe.com/xap/1.0/", [
      element("xmp:CreatorTool", creator),
      element("xmp:CreateDate", date),
      element("xmp:ModifyDate", date),
      element("xmp:MetadataDate", date),
    ]),
    ...description("pdf", "http://ns.adobe.com/pdf/1.3/", [element("pdf:Producer", producer)]),
    ...(zugferd ? invoice(zugferd) : []),
    "</rdf:RDF>",
    "</x:xmpmeta>",
    // Room for programs that change the packet in place.
    ...new Array<string>(12).fill(" ".repeat(100)),
    '<?xpacket end="w"?>',
  ].join("\n");
}

/**
 * Undefined and empty lines disappear: `flatMap` flattens the empty array to nothing. So callers
 * can write `title && …` without a check of their own.
 */
function description(prefix: string, uri: string, lines: readonly (string | undefined)[]) {
  return [
    `<rdf:Description rdf:about="" xmlns:${prefix}="${uri}">`,
    ...lines.flatMap((line) => line || []),
    "</rdf:Description>",
  ];
}

/**
 * Escapes the value but not the name, which must be a valid tag.
 */
function element(name: string, value: string): string {
  return `<${name}>${esc(value)}</${name}>`;
}

/**
 * Titles and descriptions are lists of translations in XMP, even with a single text; "x-default"
 * marks the one to show when no language fits.
 */
function alternatives(name: string, value: string): string {
  return `<${name}><rdf:Alt><rdf:li xml:lang="x-default">${esc(value)}</rdf:li></rdf:Alt></${name}>`;
}

// ---- Hybrid invoices ----

const PROPERTIES: readonly [name: string, description: string][] = [
  ["DocumentFileName", "The name of the embedded XML document"],
  ["DocumentType", "The type of the hybrid document in capital letters, e.g. INVOICE or ORDER"],
  ["Version", "The actual version of the standard applying to the embedded XML document"],
  ["ConformanceLevel", "The conformance level of the embedded XML document"],
];

/** PDF/A wants every property that it doesn't know itself declared in the same packet. */
function invoice({ file, level }: Zugferd): string[] {
  // First the four values, then the schema that declares them. A property added to the first part
  // needs an entry in `PROPERTIES` too, and the prefix "fx" has to be the same in both.
  return [
    ...description("fx", FACTUR_X, [
      element("fx:DocumentType", "INVOICE"),
      element("fx:DocumentFileName", file),
      element("fx:Version", "1.0"),
      element("fx:ConformanceLevel", level),
    ]),
    '<rdf:Description rdf:about=""',
    ' xmlns:pdfaExtension="http://www.aiim.org/pdfa/ns/extension/"',
    ' xmlns:pdfaSchema="http://www.aiim.org/pdfa/ns/schema#"',
    ' xmlns:pdfaProperty="http://www.aiim.org/pdfa/ns/property#">',
    "<pdfaExtension:schemas><rdf:Bag>",
    '<rdf:li rdf:parseType="Resource">',
    element("pdfaSchema:schema", "Factur-X PDFA Extension Schema"),
    element("pdfaSchema:namespaceURI", FACTUR_X),
    element("pdfaSchema:prefix", "fx"),
    "<pdfaSchema:property><rdf:Seq>",
    ...PROPERTIES.flatMap(([name, description]) => [
      '<rdf:li rdf:parseType="Resource">',
      element("pdfaProperty:name", name),
      element("pdfaProperty:valueType", "Text"),
      element("pdfaProperty:category", "external"),
      element("pdfaProperty:description", description),
      "</rdf:li>",
    ]),
    "</rdf:Seq></pdfaSchema:property>",
    "</rdf:li>",
    "</rdf:Bag></pdfaExtension:schemas>",
    "</rdf:Description>",
  ];
}
