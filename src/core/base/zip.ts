// Writes a ZIP archive in memory. Entries are stored as they are: PDFs and pictures would hardly get smaller.

import { Failure } from "../failures.ts";
export interface Entry {
  /** The path inside the archive, with "/" between folder and file. */
  name: string;
  data: Uint8Array | string;
  date?: Date | number;
}

const MAX_ENTRIES = 0xffff;
const MAX_BYTES = 0xffff_ffff;

const LOCAL_HEADER = 30;
const CENTRAL_HEADER = 46;
const END_RECORD = 22;

/** Entries without a date get the time of writing. */
export function build(entries: readonly Entry[], now = new Date()): Uint8Array<ArrayBuffer> {
  const encoder = new TextEncoder();
  const files = entries.map(({ name, data, date = now }) => ({
    name: encoder.encode(name),
    data: typeof data === "string" ? encoder.encode(data) : data,
    ...dosTime(new Date(date)),
  }));
  const size = files.reduce(
    (sum, { name, data }) => sum + LOCAL_HEADER + CENTRAL_HEADER + 2 * name.length + data.length,
    END_RECORD,
  );
  // The format counts with 16 and 32 bits; past them the archive would silently be damaged.
  if (files.length > MAX_ENTRIES || size > MAX_BYTES) {
    throw new Failure("archive:size");
  }

  const out = new Writer(size);
  const written = files.map((file) => {
    const offset = out.length;
    const crc = crc32(file.data);
    out.u32(0x04034b50);
    commonHeader(out, file, crc);
    out.bytes(file.name);
    out.bytes(file.data);
    return { file, crc, offset };
  });
  const directory = out.length;
  for (const { file, crc, offset } of written) {
    out.u32(0x02014b50);
    out.u16(VERSION);
    commonHeader(out, file, crc);
    out.u16(0); // comment length
    out.u16(0); // disk number
    out.u16(0); // internal attributes
    out.u32(0); // external attributes
    out.u32(offset);
    out.bytes(file.name);
  }
  const directorySize = out.length - directory;
  out.u32(0x06054b50);
  out.u16(0); // this disk
  out.u16(0); // disk of the directory
  out.u16(files.length);
  out.u16(files.length);
  out.u32(directorySize);
  out.u32(directory);
  out.u16(0); // comment length
  return out.result;
}

interface File extends DosTime {
  name: Uint8Array;
  data: Uint8Array;
}

const VERSION = 20;
const UTF8_NAMES = 0x0800;
const STORED = 0;

/** What stands in front of the file and again in the directory. */
function commonHeader(out: Writer, { name, data, time, date }: File, crc: number): void {
  out.u16(VERSION);
  out.u16(UTF8_NAMES);
  out.u16(STORED);
  out.u16(time);
  out.u16(date);
  out.u32(crc);
  out.u32(data.length);
  out.u32(data.length);
  out.u16(name.length);
  out.u16(0); // extra field length
}

class Writer {
  readonly result: Uint8Array<ArrayBuffer>;
  length = 0;
  private readonly view: DataView;

  constructor(size: number) {
    this.result = new Uint8Array(size);
    this.view = new DataView(this.result.buffer);
  }

  u16(value: number): void {
    this.view.setUint16(this.length, value, true);
    this.length += 2;
  }

  u32(value: number): void {
    this.view.setUint32(this.length, value, true);
    this.length += 4;
  }

  bytes(data: Uint8Array): void {
    this.result.set(data, this.length);
    this.length += data.length;
  }
}

interface DosTime {
  time: number;
  date: number;
}

/** Local time in steps of two seconds, from 1980 on. */
function dosTime(at: Date): DosTime {
  const year = Math.max(at.getFullYear(), 1980) - 1980;
  return {
    time: (at.getHours() << 11) | (at.getMinutes() << 5) | (at.getSeconds() >> 1),
    date: (year << 9) | ((at.getMonth() + 1) << 5) | at.getDate(),
  };
}

const CRC_TABLE = Uint32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xedb88320 : crc >>> 1;
  return crc;
});

export function crc32(data: Uint8Array): number {
  let crc = 0xffffffff;
  for (let at = 0; at < data.length; at++) {
    crc = (crc >>> 8) ^ (CRC_TABLE[(crc ^ (data[at] as number)) & 0xff] as number);
  }
  return (crc ^ 0xffffffff) >>> 0;
}
