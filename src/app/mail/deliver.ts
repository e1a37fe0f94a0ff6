// Hands mails to the host, which sends them through the firm's own account, or to the user's mail program.

import type { MailMessage, MailReceipt } from "../../core/channels.ts";
import { codeOf, Failure } from "../../core/failures.ts";
import { host } from "../base/host.ts";
import { nextTask } from "../base/nextTask.ts";
import { firm } from "../base/state.ts";
import { addLeaveQuestion, openLink } from "../data/saving/index.ts";

/** Whether the firm has set its own account up. */
export function ready(): boolean {
  const { on, user, pass, host: server } = firm().settings.mail;
  return Boolean(host() && on && user && pass && server);
}

type Letter = Omit<MailMessage, "from"> & Partial<Pick<MailMessage, "from">>;

const underway = new Set<Promise<MailReceipt>>();

// The window closes when they have gone out. If one can't, the user stays and reads why.
addLeaveQuestion(async () => {
  const results = await Promise.allSettled(underway);
  // Whoever sent them notes it at the document first.
  if (results.length > 0) await nextTask();
  return results.every(({ status }) => status === "fulfilled");
});

/** The account's address is the sender; what the message says itself counts more. */
export async function deliver(message: Letter): Promise<MailReceipt> {
  const sending = send(message);
  underway.add(sending);
  try {
    return await sending;
  } finally {
    underway.delete(sending);
  }
}

async function send(message: Letter): Promise<MailReceipt> {
  const { mail, company } = firm().settings;
  const { host: server, port, secure, user, pass, name } = mail;
  const bridge = host();
  if (!bridge) throw new Error("The browser can't send mail.");
  try {
    return await bridge.mailSend(
      { host: server, port: Number(port), secure, user, pass },
      { from: user, fromName: name || company.name, bcc: mail.bcc ? user : "", ...message },
    );
  } catch (error) {
    const wantsAppPassword = codeOf(error) === "mail:auth" && mail.provider === "gmail";
    throw wantsAppPassword ? new Failure("mail:gmail") : error;
  }
}

export interface MailRequest {
  /** Of the dialog. */
  title?: string;
  to?: string;
  cc?: string;
  subject?: string;
  text?: string;
  attachments?: MailMessage["attachments"];
}

/** Opens the user's own mail program; attachments can't come along. */
export async function mailto({ to = "", subject = "", text = "" }: MailRequest): Promise<void> {
  const lines = text.replace(/\r?\n/g, "\r\n");
  const [address, title, body] = [to, subject, lines].map((part) =>
    encodeURIComponent(part.toWellFormed()),
  );
  const link = `mailto:${address}?subject=${title}&body=${body}`;
  await openLink(link);
}
