// Contacts for phones and mail programs: vCard 3.0.

import { joined } from "../base/text.ts";
import type { BookRow } from "./book.ts";

type Card = Pick<
  BookRow,
  "company" | "name" | "role" | "phone" | "mobile" | "email" | "note" | "where"
>;

export function vcard(rows: readonly Card[]): string {
  return `${rows.flatMap(linesOf).join("\r\n")}\r\n`;
}

function linesOf(row: Card): string[] {
  const { company, name, role, phone, mobile, email, note, where } = row;
  const given = name.trim().split(/\s+/);
  const family = given.pop() ?? "";
  const optional = [
    ["ORG", company],
    ["TITLE", role],
    ["TEL;TYPE=WORK,VOICE", phone],
    ["TEL;TYPE=CELL", mobile],
    ["EMAIL;TYPE=INTERNET", email],
    ["NOTE", note],
  ] as const;
  return [
    "BEGIN:VCARD",
    "VERSION:3.0",
    `N:${escaped(family)};${escaped(given.join(" "))};;;`,
    // Phones need something to show, also for a caretaker without a name.
    `FN:${escaped(name || company || joined(" ", role, where))}`,
    ...optional.flatMap(([field, value]) => (value ? `${field}:${escaped(value)}` : [])),
    "END:VCARD",
  ];
}

/** Some readers begin a new line at a carriage return alone, too. */
function escaped(text: string): string {
  return text
    .replaceAll("\r\n", "\n")
    .replaceAll("\r", " ")
    .replace(/[\\,;]/g, "\\$&")
    .replaceAll("\n", "\\n");
}
