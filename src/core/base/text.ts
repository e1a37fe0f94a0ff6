// Texts for search, templates, markup and file names.

const ESCAPES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

/** For markup that is written as text (XML, print windows). Screens escape by themselves. */
export function esc(value: unknown): string {
  return String(value ?? "").replace(/[&<>"']/g, (sign) => ESCAPES[sign] ?? sign);
}

export function norm(value: unknown): string {
  return String(value ?? "")
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replaceAll("ß", "ss");
}

/** Without signs and blanks: names and numbers that are written in different ways are the same then. */
export const letters = (value: unknown) => norm(value).replace(/[^a-z\d]/g, "");

/** Fills "{name}" placeholders; one without a value stays as it is. */
export function fill(template: string, values: Readonly<Record<string, unknown>>): string {
  return template.replace(/\{(\w+)\}/g, (placeholder, name: string) => {
    const value = ownValue(values, name) ?? ownValue(values, name.toLowerCase());
    return value === undefined ? placeholder : String(value);
  });
}

function ownValue(values: Readonly<Record<string, unknown>>, name: string): unknown {
  return Object.hasOwn(values, name) ? (values[name] ?? undefined) : undefined;
}

export function fileSafe(value: unknown): string {
  return String(value ?? "")
    .replace(FORBIDDEN_IN_NAMES, "")
    .replace(/\s+/g, "_")
    .replace(/_+/g, "_")
    .slice(0, 80);
}

/** A record's name as that of its folder; nothing when it would lead elsewhere or open a device. */
export function folderSafe(name: string): string {
  const folder = fileSafe(name).replace(/[._]+$/, "");
  return isReserved(folder) ? "" : folder;
}

/** Windows keeps these names for devices, whatever follows the dot. */
export function isReserved(name: string): boolean {
  return /^(con|prn|aux|nul|conin\$|conout\$|(com|lpt)[0-9¹²³])\s*(\.|$)/i.test(name);
}

// biome-ignore lint/suspicious/noControlCharactersInRegex: these are what file names must not hold
export const FORBIDDEN_IN_NAMES = /[<>:"/\\|?*\u0000-\u001f]/g;

/** As a part of a regular expression. */
export const literal = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");

/** The parts that are not empty. */
export const joined = (separator: string, ...parts: (string | undefined)[]) =>
  parts.filter(Boolean).join(separator);

/** For sorting days, times and numbers as they are written; names are compared by `german`. */
export function compare(a = "", b = ""): number {
  return a < b ? -1 : a > b ? 1 : 0;
}
