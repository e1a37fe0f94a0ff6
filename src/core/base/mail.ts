// Mail addresses as people type them. Page and host check them alike.

const ADDRESS = /^[^\s@<>(),;:"]+@[^\s@<>(),;:"]+\.[^\s@<>(),;:"]+$/;

export function isAddress(text: string): boolean {
  return ADDRESS.test(text);
}

/** To write to one person. What stands in the address can't add a subject or a copy. */
export function mailLink(address: string): string {
  return `mailto:${encodeURIComponent(address).replace("%40", "@")}`;
}

/** Several addresses in one text are parted by commas or semicolons. */
export function list(addresses: string | readonly string[] | null | undefined): string[] {
  const entries = typeof addresses === "string" ? addresses.split(/[,;]/) : (addresses ?? []);
  return entries.map((entry) => entry.trim()).filter(Boolean);
}
