// The numbered objects of a PDF file, and how they are written out.

/** Text must be ASCII: its length then is its size in the file. */
type Part = string | Uint8Array;

const BINARY_MARK = Uint8Array.of(0x25, 0xe2, 0xe3, 0xcf, 0xd3, 0x0a);

export class Objects {
  private readonly bodies: Part[][] = [];

  /** A number for an object whose content is known later. */
  reserve(): number {
    return this.bodies.push([]);
  }

  set(id: number, body: string): void {
    this.bodies[id - 1] = [body];
  }

  add(body: string): number {
    return this.bodies.push([body]);
  }

  /** `entries` are those of the stream's dictionary, apart from its length. */
  addStream(entries: string, data: Part): number {
    const start = `<< ${entries && `${entries} `}/Length ${data.length} >>\nstream\n`;
    return this.bodies.push([start, data, "\nendstream"]);
  }

  write(version: string, trailer: string): Uint8Array<ArrayBuffer> {
    const parts: Part[] = [`%PDF-${version}\n`, BINARY_MARK];
    let size = parts.reduce((sum, part) => sum + part.length, 0);
    const append = (...more: Part[]) => {
      for (const part of more) {
        parts.push(part);
        size += part.length;
      }
    };
    const offsets = this.bodies.map((body, i) => {
      const offset = size;
      append(`${i + 1} 0 obj\n`, ...body, "\nendobj\n");
      return `${String(offset).padStart(10, "0")} 00000 n \n`;
    });
    const count = offsets.length + 1;
    const start = size;
    append(
      `xref\n0 ${count}\n0000000000 65535 f \n${offsets.join("")}`,
      `trailer\n<< /Size ${count} ${trailer} >>\nstartxref\n${start}\n%%EOF\n`,
    );
    return join(parts, size);
  }
}

function join(parts: readonly Part[], size: number): Uint8Array<ArrayBuffer> {
  const file = new Uint8Array(size);
  const encoder = new TextEncoder();
  let at = 0;
  for (const part of parts) {
    if (typeof part === "string") encoder.encodeInto(part, file.subarray(at));
    else file.set(part, at);
    at += part.length;
  }
  return file;
}

export function ref(id: number): string {
  return `${id} 0 R`;
}

/** A name with every sign that would end it, or that is not ASCII, written as its number. */
export function name(text: string): string {
  const bytes = new TextEncoder().encode(text);
  return `/${Array.from(bytes, nameChar).join("")}`;
}

function nameChar(byte: number): string {
  const char = String.fromCharCode(byte);
  return /[\w.+-]/.test(char) ? char : `#${hex(byte, 2)}`;
}

/** A string of single-byte characters. */
export function literal(text: string): string {
  return `(${text.replace(/[^ -~]|[\\()]/g, escaped)})`;
}

function escaped(char: string): string {
  if (char === "(" || char === ")" || char === "\\") return `\\${char}`;
  return `\\${(char.charCodeAt(0) & 0xff).toString(8).padStart(3, "0")}`;
}

/** A string in UTF-16 with its byte order mark: any text. */
export function unicode(text: string): string {
  let units = "<FEFF";
  for (let i = 0; i < text.length; i++) units += hex(text.charCodeAt(i), 4);
  return `${units}>`;
}

function hex(value: number, digits: number): string {
  return value.toString(16).toUpperCase().padStart(digits, "0");
}
