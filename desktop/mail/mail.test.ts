/*
 * Sends mails with `sendMail` to a mail server opened for each case, then compares what arrived,
 * which commands were given and which failure came back. `mailServer` ties an account and short
 * waiting times to that server and hands out `send`, while `letter` fills in whatever a test
 * leaves out of its message. The server's `letters` and `commands` show how far a dialogue got.
 * The trusted certificates are shared by all tests here, so a test that changes them has to put
 * them back.
 */
import { getCACertificates, setDefaultCACertificates } from "node:tls";
import { beforeAll, expect, onTestFinished, test } from "vitest";
import type { MailMessage, MailServer } from "../../src/core/channels.ts";
import { codeOf } from "../../src/core/failures.ts";
import { trustCertificate } from "../testing/certificate.ts";
import { type Habits, openMailServer } from "../testing/smtp.ts";
import { sendMail } from "./index.ts";

// The tests over TLS need this: with the bundled certificates alone, the server counts as a
// stranger.
beforeAll(trustCertificate);

/**
 * `usual` is the patience for ordinary replies, which tests of slow or silent servers shorten.
 */
async function mailServer(habits?: Habits, usual = 10_000) {
  const server = await openMailServer(habits);
  onTestFinished(server.close);
  // Blanks around the user and inside the password, one of them non-breaking, are there to be
  // removed; `PLAIN` and `LOGIN` below expect the result.
  const account: MailServer = {
    host: "localhost",
    port: server.port,
    secure: habits?.isTls ? "ssl" : "none",
    user: " bau@rüterkamp.de ",
    pass: "abcd efgh\u00a0ijkl",
  };
  // A short farewell keeps a server that doesn't answer QUIT from holding up the test.
  const patience = { usual, accepting: 10_000, leaving: 50 };
  const send = (message: Partial<MailMessage> = {}, changes: Partial<MailServer> = {}) =>
    sendMail({ ...account, ...changes }, letter(message), patience);
  return { ...server, send };
}

/**
 * The spread comes last, so a test's own values replace these.
 */
const letter = (message: Partial<MailMessage>): MailMessage => ({
  from: "bau@rueterkamp.de",
  to: "kunde@post.de",
  subject: "Rechnung",
  text: "Guten Tag",
  ...message,
});

const base64 = (text: string) => Buffer.from(text).toString("base64");

test("a mail arrives letter by letter", async () => {
  const { send, letters, commands } = await mailServer();
  // Nearly every field brings something to clean up: line breaks that would start a header of
  // their own, an empty recipient behind the last comma, a domain with an umlaut, quotation marks
  // in a file name. Months count from 0, so 2 is March.
  const answer = await send({
    fromName: "Rüterkamp\r\nBcc: x@y.de",
    to: "a@post.de; b@müller.de,",
    cc: ["c@post.de"],
    bcc: "d@post.de",
    replyTo: " buero@post.de",
    subject: "Ihre\r\n\r\nRechnung",
    text: ".Punkt\nÄpfel\r\n",
    date: Date.UTC(2026, 2, 4, 9, 5),
    attachments: [
      { name: 'Rech"nung_Rüter＂.pdf', mime: "application/pdf", data: new Uint8Array(58) },
      { name: "a.txt", mime: "text/plain\r\nBcc: x@y.de", data: Buffer.from("x") },
    ],
  });
  expect(answer).toEqual({
    accepted: ["a@post.de", "b@xn--mller-kva.de", "c@post.de", "d@post.de"],
    response: "queued as 42",
  });
  // The blind copy is among the four recipients, yet the headers below don't show it.
  expect(commands.filter((line) => line.startsWith("RCPT"))).toHaveLength(4);
  // Boundary and Message-ID are random, so both are replaced by fixed words before comparing.
  const boundary = /boundary="(pelmor-[0-9a-f]{24})"/.exec(letters[0] ?? "")?.[1] ?? "";
  const text = letters[0]?.replaceAll(boundary, "BOUNDARY").replace(/<[0-9a-f]{32}@/, "<ID@");
  // In the plain file name ü is taken apart into u and a mark, and the mark becomes "_". The 58
  // zero bytes test the line break: 57 fill a line of 76 letters, and the last one gives "AA==".
  expect(text?.split("\r\n")).toEqual([
    `From: =?UTF-8?B?${base64("RüterkampBcc: x@y.de")}?= <bau@rueterkamp.de>`,
    "To: a@post.de, b@xn--mller-kva.de",
    "Cc: c@post.de",
    "Reply-To: buero@post.de",
    "Subject: Ihre Rechnung",
    "Date: Wed, 04 Mar 2026 09:05:00 +0000",
    "Message-ID: <ID@rueterkamp.de>",
    "MIME-Version: 1.0",
    "X-Mailer: Pelmor",
    'Content-Type: multipart/mixed; boundary="BOUNDARY"',
    "",
    "--BOUNDARY",
    "Content-Type: text/plain; charset=utf-8",
    "Content-Transfer-Encoding: base64",
    "",
    base64(".Punkt\r\nÄpfel\r\n"),
    "",
    "--BOUNDARY",
    'Content-Type: application/pdf; name="Rechnung_Ru_ter_.pdf"',
    `Content-Disposition: attachment; filename="Rechnung_Ru_ter_.pdf"; filename*=UTF-8''Rechnung_R%C3%BCter%EF%BC%82.pdf`,
    "Content-Transfer-Encoding: base64",
    "",
    "A".repeat(76),
    "AA==",
    "",
    "--BOUNDARY",
    'Content-Type: application/octet-stream; name="a.txt"',
    'Content-Disposition: attachment; filename="a.txt"',
    "Content-Transfer-Encoding: base64",
    "",
    "eA==",
    "",
    "--BOUNDARY--",
  ]);
});

// One subject has to be encoded for its umlauts, one can be broken at its blanks, and one is a
// single word of over 500 signs, which is encoded although it is ASCII.
test.each([
  "Angebot für die Sanierung der Dachterrasse über der großen Halle ".repeat(9).trim(),
  "Offer for the new roof and everything below it ".repeat(9).trim(),
  `https://example.com/${"a".repeat(1500)}`,
])(
  "a long subject and many recipients arrive in lines that every server takes (%#)",
  async (subject) => {
    const to = Array.from({ length: 60 }, (_, i) => `empfaenger${i}@post.de`);
    const { send, letters } = await mailServer();
    await send({ subject, to });
    const [head = ""] = letters[0]?.split("\r\n\r\n") ?? [];
    for (const line of head.split("\r\n")) expect(line.length).toBeLessThanOrEqual(76);
    // Undoes the folding as a mail reader would: a line break before a blank is dropped.
    const whole = head.replaceAll("\r\n ", " ");
    expect(whole).toContain(`\nTo: ${to.join(", ")}\r`);
    // Blanks between two encoded pieces don't belong to the text and go first. Each piece can be
    // decoded by itself, since no sign is split between two.
    const read = whole
      .replace(/(?<=\?=) (?==\?)/g, "")
      .replace(/=\?UTF-8\?B\?(.*?)\?=/g, (_, text) => Buffer.from(text, "base64").toString());
    expect(/\nSubject: (.*)\r/.exec(read)?.[1]).toBe(subject);
  },
);

const PLAIN = `AUTH PLAIN ${base64("\0bau@rüterkamp.de\0abcdefghijkl")}`;
const LOGIN = ["AUTH LOGIN", base64("bau@rüterkamp.de"), base64("abcdefghijkl")];

// The second offer has lower case, the spelling with "=" and a mechanism that merely starts with
// PLAIN, so LOGIN is expected. The third names no mechanism, so PLAIN is tried.
test.each<[offer: string, auth: string[]]>([
  ["AUTH LOGIN PLAIN XOAUTH2", [PLAIN]],
  ["AUTH=login PLAIN-CLIENTTOKEN", LOGIN],
  ["SIZE 1000", [PLAIN]],
])("a server that offers %s is signed in to over TLS", async (offer, auth) => {
  const ssl = await mailServer({ isTls: true, offers: [offer] });
  expect(await ssl.send()).toMatchObject({ response: expect.any(String) });
  const rest = ["MAIL FROM:<bau@rueterkamp.de>", "RCPT TO:<kunde@post.de>", "DATA", "QUIT"];
  const hello = "EHLO pelmor.example";
  expect(ssl.commands).toEqual([hello, ...auth, ...rest]);

  const upgraded = await mailServer({ offers: ["starttls", offer] });
  expect(await upgraded.send({}, { secure: "starttls" })).toMatchObject({
    response: expect.any(String),
  });
  // The second greeting and the signing in have to come after STARTTLS; the offer is found in
  // lower case too.
  expect(upgraded.commands).toEqual([hello, "STARTTLS", hello, ...auth, ...rest]);
});

test("without a user nobody signs in", async () => {
  const { send, commands } = await mailServer({ offers: ["AUTH PLAIN"] });
  // The blank is trimmed away, which leaves no user, although the server offers AUTH.
  expect(await send({}, { user: " " })).toMatchObject({ response: expect.any(String) });
  expect(commands.join()).not.toContain("AUTH");
});

// In `answers`, null stands for silence and an empty text for hanging up. The refused recipient
// shows a reply of two lines: the codes are cut off and the lines joined.
test.each<[fault: string, answers: Habits["answers"], code: string, detail: string]>([
  ["turns everybody away", { CONNECT: "554 go away" }, "mail:smtp", "554 go away"],
  ["says nothing", { CONNECT: null }, "mail:timeout", ""],
  ["hangs up", { MAIL: "" }, "mail:closed", ""],
  ["knows another password", { AUTH: "535 wrong" }, "mail:auth", ""],
  [
    "doesn't know a recipient",
    { RCPT: "550-no\r\n550 such user" },
    "mail:smtp",
    "RCPT: 550 no\nsuch user",
  ],
  ["refuses the message", { ".": "554 spam" }, "mail:smtp", "DATA: 554 spam"],
])("a server that %s", async (_fault, answers, code, detail) => {
  // Only the silent server gets 50 ms; undefined leaves the default of 10 seconds.
  const { send, letters } = await mailServer({ answers }, code === "mail:timeout" ? 50 : undefined);
  await expect(send()).rejects.toMatchObject({ code, detail });
  // A server can refuse the message only after it has taken it in, so just that case leaves a
  // letter behind.
  expect(letters).toHaveLength(detail.startsWith("DATA") ? 1 : 0);
});

test("nothing is said to a server without the encryption asked for, or to a stranger", async () => {
  const { send, commands } = await mailServer();
  await expect(send({}, { secure: "starttls" })).rejects.toMatchObject({ code: "mail:tls" });
  // The dialogue stops after the greeting, before signing in.
  expect(commands).toEqual(["EHLO pelmor.example"]);

  const other = await mailServer({ isTls: true });
  // The test certificate is not among the bundled ones, so the same server is now a stranger.
  setDefaultCACertificates(getCACertificates("bundled"));
  // The failure is caught and kept, so that the certificate is trusted again before anything is
  // expected; a failed expectation would otherwise spoil later tests.
  const stranger = await other.send().catch(codeOf);
  trustCertificate();
  expect(stranger).toBe("mail:certificate");
  // The certificate is refused during the handshake, before the first command.
  expect(other.commands).toEqual([]);

  other.close();
  await expect(other.send()).rejects.toMatchObject({ code: "mail:connect" });
});

test("a server may take its time with a message, which is then not sent twice", {
  timeout: 30_000,
}, async () => {
  // The server pauses for 1500 ms, longer than the usual 1000, so this succeeds only if the longer
  // patience is set before the final dot. QUIT stays unanswered, which must not turn a delivered
  // mail into a failure.
  const { send, letters } = await mailServer({ pause: 1500, answers: { QUIT: null } }, 1000);
  const data = new Uint8Array(1_500_000);
  const attachments = [{ name: "Plan.pdf", mime: "application/pdf", data }];
  expect(await send({ attachments })).toMatchObject({ response: expect.any(String) });
  // 1,500,000 bytes become 2,000,000 letters in base64; line breaks and headers come on top.
  expect(letters[0]?.length).toBeGreaterThan(2_000_000);
});

// One bad address among good ones stops the whole mail. The 20 MiB of text would grow to almost 27
// in base64, above the limit of 25.
test.each<[code: string, message: Partial<MailMessage>, account?: Partial<MailServer>]>([
  ["config", {}, { host: " " }],
  ["config", {}, { port: 0 }],
  ["plain", {}, { host: "mail.post.de" }],
  ["plain", {}, { secure: "" as "none" }],
  ["address", { to: " ; " }],
  ["address", { to: "a@post.de, b@post" }],
  ["address", { to: "müller@post.de" }],
  ["address", { from: "bau@post.de>\r\nRCPT TO:<x@y.de" }],
  ["address", { replyTo: "a@post.de\r\nBcc: x@y.de" }],
  ["size", { text: "x".repeat(20 * 1024 * 1024) }],
])("nobody is called with a wrong %s (%#)", async (code, message, account) => {
  const { send, commands } = await mailServer();
  await expect(send(message, account)).rejects.toMatchObject({ code: `mail:${code}` });
  // No command at all: the checks come before the connection.
  expect(commands).toEqual([]);
});
