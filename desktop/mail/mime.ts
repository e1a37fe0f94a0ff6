// The text of a mail as the server gets it: headers, the words, and the attachments in base64. All of it is ASCII.

import { randomBytes } from "node:crypto";
import { list } from "../../src/core/base/mail.ts";
import type { MailAttachment, MailMessage } from "../../src/core/channels.ts";

export const OWN_DOMAIN = "pelmor.example";

const LINE = 76;

/** Addresses and the kinds of attachments are taken as they are; whoever sends has checked them. */
export function mime(message: MailMessage): string {
  const { from, fromName = "", subject, text, date = Date.now(), attachments = [] } = message;
  const boundary = `pelmor-${randomBytes(12).toString("hex")}`;
  const domain = from.split("@")[1] || OWN_DOMAIN;
  const copies = list(message.cc);
  const headers = [
    `From: ${sender(fromName, from)}`,
    `To: ${list(message.to).join(", ")}`,
    ...(copies.length > 0 ? [`Cc: ${copies.join(", ")}`] : []),
    ...(message.replyTo ? [`Reply-To: ${message.replyTo}`] : []),
    `Subject: ${words(subject.replace(/[\r\n]+/g, " "))}`,
    `Date: ${new Date(date).toUTCString().replace("GMT", "+0000")}`,
    `Message-ID: <${randomBytes(16).toString("hex")}@${domain}>`,
    "MIME-Version: 1.0",
    "X-Mailer: Pelmor",
    `Content-Type: multipart/mixed; boundary="${boundary}"`,
  ];
  const parts = [textPart(text), ...attachments.map(filePart)];
  const body = parts.map((part) => `--${boundary}\r\n${part}`).join("\r\n");
  return `${headers.map(fold).join("\r\n")}\r\n\r\n${body}\r\n--${boundary}--\r\n`;
}

function sender(name: string, address: string): string {
  if (!name) return address;
  const shown = isPrintable(name) ? `"${name.replace(/["\\]/g, "")}"` : encoded(oneLine(name));
  return `${shown} <${address}>`;
}

function textPart(text: string): string {
  const headers = "Content-Type: text/plain; charset=utf-8\r\nContent-Transfer-Encoding: base64";
  return `${headers}\r\n\r\n${base64Lines(Buffer.from(text.replace(/\r?\n/g, "\r\n")))}`;
}

function filePart({ name, mime: type, data }: MailAttachment): string {
  const file = oneLine(name || "Datei").replace(/["\\]/g, "");
  // Taken apart, a wide quotation mark is a plain one, which would end the name.
  const plain = file.normalize("NFKD").replace(/[^ -~]|["\\]/g, "_");
  const whole = isPrintable(file)
    ? ""
    : `; filename*=UTF-8''${encodeURIComponent(file.toWellFormed())}`;
  return [
    `Content-Type: ${type || "application/octet-stream"}; name="${plain}"`,
    `Content-Disposition: attachment; filename="${plain}"${whole}`,
    "Content-Transfer-Encoding: base64",
    "",
    base64Lines(data),
  ].join("\r\n");
}

function base64Lines(data: Uint8Array): string {
  const text = Buffer.from(data.buffer, data.byteOffset, data.byteLength).toString("base64");
  return text.replace(new RegExp(`.{1,${LINE}}`, "g"), "$&\r\n");
}

/** Breaks a long header at its blanks; whoever reads it takes the breaks out again. */
function fold(header: string): string {
  const lines = [""];
  for (const part of header.split(/(?= )/)) {
    const line = lines.pop() ?? "";
    if (part.trim() && line && line.length + part.length > LINE) lines.push(line, part);
    else lines.push(line + part);
  }
  return lines.join("\r\n");
}

/** No line may be longer than 998 signs, so there have to be places to break it. */
const LONGEST_WORD = 500;

function words(text: string): string {
  const canFold = text.split(" ").every((word) => word.length <= LONGEST_WORD);
  return isPrintable(text) && canFold ? text : encoded(text);
}

/** So many bytes and the name of their header are one line. */
const ENCODED = 39;

/** In pieces of whole signs; whoever reads them joins them without the blanks. */
function encoded(text: string): string {
  const pieces = [""];
  for (const sign of text) {
    const piece = pieces.pop() ?? "";
    if (Buffer.byteLength(piece + sign) > ENCODED) pieces.push(piece, sign);
    else pieces.push(piece + sign);
  }
  return pieces.map((piece) => `=?UTF-8?B?${Buffer.from(piece).toString("base64")}?=`).join(" ");
}

function isPrintable(text: string): boolean {
  return /^[ -~]*$/.test(text);
}

function oneLine(text: string): string {
  return text.replace(/[\r\n]/g, "");
}
