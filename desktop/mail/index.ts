// Sends one mail through the firm's own account.

import { domainToASCII } from "node:url";
import { isAddress, list } from "../../src/core/base/mail.ts";
import type { MailMessage, MailReceipt, MailServer } from "../../src/core/channels.ts";
import { Failure } from "../../src/core/failures.ts";
import { Connection } from "./connection.ts";
import { mime, OWN_DOMAIN } from "./mime.ts";

/** How long the server may be silent, in milliseconds. */
export interface Patience {
  /**
   * Holds while connecting and for each reply up to the end of the message. It measures silence,
   * so traffic starts it anew.
   */
  usual: number;
  /** After the end of the message: giving up on a server that still takes it in would send the mail twice. */
  accepting: number;
  /** For a farewell; the mail is on its way by then. */
  leaving: number;
}

const PATIENCE: Patience = { usual: 30_000, accepting: 600_000, leaving: 3_000 };

/**
 * Applies to the finished text, where base64 has added a third: about 18 MiB of content fill it.
 */
const MAX_SIZE = 25 * 1024 * 1024;
const THIS_COMPUTER = ["127.0.0.1", "localhost", "::1"];

/**
 * `checkServer`, `checkAddresses` and `compose` all run before `deliver` opens a connection, so
 * wrong input throws without a server noticing.
 */
export async function sendMail(
  server: MailServer,
  message: MailMessage,
  patience = PATIENCE,
): Promise<MailReceipt> {
  const account = checkServer(server);
  const checked = checkAddresses(message);
  return deliver(account, checked, compose(checked), patience);
}

// ---- Checks before anybody is called ----

function checkServer(server: MailServer): MailServer {
  const host = String(server.host ?? "").trim();
  const port = Number(server.port);
  // Written as a negation so that NaN, from a port that is no number, is refused along with 0.
  if (!host || !(port > 0)) throw new Failure("mail:config");
  // Unencrypted mail goes to this computer only. An unknown value such as "" is refused even
  // there, because only "none" counts as a choice.
  const isLocal = server.secure === "none" && THIS_COMPUTER.includes(host.toLowerCase());
  if (server.secure !== "ssl" && server.secure !== "starttls" && !isLocal) {
    throw new Failure("mail:plain");
  }
  const user = String(server.user ?? "").trim();
  // Application passwords are shown in groups of four.
  const pass = String(server.pass ?? "").replace(/\s/g, "");
  return { host, port, secure: server.secure, user, pass };
}

/**
 * The recipients are arrays from here on, so that `deliver` can join them into one list.
 */
interface Checked extends MailMessage {
  to: string[];
  cc: string[];
  bcc: string[];
}

function checkAddresses(message: MailMessage): Checked {
  const { from, replyTo, attachments = [] } = message;
  const to = list(message.to).map(ascii);
  const cc = list(message.cc).map(ascii);
  const bcc = list(message.bcc).map(ascii);
  // Copies alone are enough; `to` may be empty.
  if (to.length + cc.length + bcc.length === 0) throw new Failure("mail:address");
  // The checked values have to stand behind the spread, or the raw ones would win.
  return {
    ...message,
    from: ascii(from),
    to,
    cc,
    bcc,
    replyTo: replyTo && ascii(replyTo),
    attachments: attachments.map((file) => ({ ...file, mime: mediaType(file.mime) })),
  };
}

/** The address as mail servers know it: umlauts in a domain have a spelling of their own. */
function ascii(address: string): string {
  const trimmed = String(address ?? "").trim();
  // What is no address leaves both halves empty and ends as a bare "@", which the last check
  // refuses.
  const [local = "", domain = ""] = isAddress(trimmed) ? trimmed.split("@") : [];
  const plain = `${local}@${/^[!-~]*$/.test(domain) ? domain : domainToASCII(domain)}`;
  if (!isAddress(plain) || !/^[!-~]+$/.test(plain)) throw new Failure("mail:address");
  return plain;
}

const MEDIA_TYPE = /^[\w!#$&^.+-]+\/[\w!#$&^.+-]+(; ?[\w-]+=[\w.-]+)*$/;

function mediaType(type: string): string {
  // The type goes into a header line. One with a line break in it doesn't match and comes out
  // empty, which `mime` writes as application/octet-stream.
  return MEDIA_TYPE.test(type) ? type : "";
}

function compose(message: Checked): string {
  const files = message.attachments ?? [];
  // The sum starts with the bytes of the words, then adds each attachment.
  const size = files.reduce((sum, { data }) => sum + data.length, Buffer.byteLength(message.text));
  // Three bytes become four letters, and nobody waits for a letter that is too long anyway.
  const text = (size / 3) * 4 > MAX_SIZE ? "" : mime(message);
  // An empty text stands for "too long to compose". The rest is measured exactly: the text is
  // ASCII, so its length is its bytes.
  if (!text || text.length > MAX_SIZE) throw new Failure("mail:size");
  return text;
}

// ---- The dialogue ----

const HELLO = `EHLO ${OWN_DOMAIN}`;

async function deliver(
  server: MailServer,
  { from, to, cc, bcc }: Checked,
  text: string,
  patience: Patience,
): Promise<MailReceipt> {
  let connection = await Connection.open(server, patience.usual);
  try {
    // The server speaks first; nothing is sent before its 220.
    const greeting = await connection.reply();
    if (greeting.code !== 220) throw new Failure("mail:smtp", `${greeting.code} ${greeting.text}`);
    let offer = await connection.command(HELLO, [250]);
    if (server.secure === "starttls") {
      // There is no falling back to an unencrypted connection: it ends here, before user name and
      // password are sent.
      if (!/STARTTLS/i.test(offer)) throw new Failure("mail:tls");
      await connection.command("STARTTLS", [220]);
      // The variable is replaced, so that `finally` closes the connection in use, or the old one
      // if TLS fails.
      connection = await connection.startTls(patience.usual);
      // Asked again, because the first offer came unencrypted and servers often offer AUTH only
      // over TLS.
      offer = await connection.command(HELLO, [250]);
    }
    await signIn(connection, server, offer);

    // Blind copies appear only in these commands, as `mime` writes no header for them. One refused
    // recipient throws before DATA, so a returned list was accepted as a whole.
    const accepted = [...to, ...cc, ...bcc];
    await connection.command(`MAIL FROM:<${from}>`, [250]);
    for (const address of accepted) await connection.command(`RCPT TO:<${address}>`, [250, 251]);
    await connection.command("DATA", [354]);
    // A line with a single dot ends the message, so a dot at the start of a line is doubled and
    // the server takes one away.
    await connection.write(text.replace(/^\./gm, ".."));
    connection.watch(patience.accepting);
    // The text ends with a line break, so this dot stands alone on its line.
    const response = await connection.command(".", [250], "DATA");

    connection.watch(patience.leaving);
    // The mail has been accepted by now; a failed farewell must not make it look unsent.
    await connection.command("QUIT", [221]).catch(() => undefined);
    return { accepted, response };
  } finally {
    connection.close();
  }
}

async function signIn(connection: Connection, { user, pass }: MailServer, offer: string) {
  if (!user) return;
  const base64 = (text: string) => Buffer.from(text).toString("base64");
  // Failures name "AUTH" instead of the line's first word, which for LOGIN would be the encoded
  // user name or password.
  const auth = (line: string, expected: number) => connection.command(line, [expected], "AUTH");
  // Reply codes are already cut off, so the line starts with AUTH. "AUTH=login PLAIN-CLIENTTOKEN"
  // gives LOGIN and PLAIN-CLIENTTOKEN, and the latter is not PLAIN.
  const mechanisms = /^AUTH[ =](.*)$/im.exec(offer)?.[1]?.toUpperCase().split(/\s+/) ?? [];
  // PLAIN is also tried when the server names neither; LOGIN needs to be offered.
  if (mechanisms.includes("PLAIN") || !mechanisms.includes("LOGIN")) {
    await auth(`AUTH PLAIN ${base64(`\0${user}\0${pass}`)}`, 235);
  } else {
    await auth("AUTH LOGIN", 334);
    await auth(base64(user), 334);
    await auth(base64(pass), 235);
  }
}
