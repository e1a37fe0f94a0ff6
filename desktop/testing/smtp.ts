// A mail server for tests: real sockets, and whatever faults a test asks for.

import { type AddressInfo, createServer, type Socket } from "node:net";
import { setTimeout as sleep } from "node:timers/promises";
import { TLSSocket } from "node:tls";
import { CERTIFICATE as cert, KEY as key } from "./certificate.ts";

export interface Habits {
  /** Talks TLS from the first byte. */
  isTls?: boolean;
  /** What it offers after the greeting. */
  offers?: readonly string[];
  /**
   * Its answers by command, where they differ from the usual ones: "" hangs up, null stays silent. "CONNECT" is the
   * greeting, "." the answer to a whole message.
   */
  answers?: Readonly<Record<string, string | null>>;
  /** Milliseconds before it confirms a message. */
  pause?: number;
}

export interface MailServerLog {
  port: number;
  /** Every line before and after the messages. */
  commands: string[];
  /** The messages as they were before the dots were doubled. */
  letters: string[];
  close(): void;
}

const USUAL: Readonly<Record<string, string>> = {
  CONNECT: "220 ready",
  STARTTLS: "220 go ahead",
  AUTH: "235 welcome",
  DATA: "354 end with a dot",
  ".": "250 queued as 42",
  QUIT: "221 bye",
};

export async function openMailServer(habits: Habits = {}): Promise<MailServerLog> {
  const log = { commands: [] as string[], letters: [] as string[] };
  const sockets = new Set<Socket>();
  const server = createServer((plain) => {
    sockets.add(plain);
    plain.setNoDelay();
    plain.on("error", () => undefined);
    const socket = habits.isTls ? new TLSSocket(plain, { isServer: true, key, cert }) : plain;
    serve(socket, habits, log).catch(() => undefined);
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return {
    ...log,
    port: (server.address() as AddressInfo).port,
    close() {
      server.close();
      for (const socket of sockets) socket.destroy();
    },
  };
}

type Log = Pick<MailServerLog, "commands" | "letters">;

async function serve(socket: Socket, habits: Habits, log: Log, isGreeted = false): Promise<void> {
  const { offers = [], answers = {}, pause = 0 } = habits;
  socket.on("error", () => undefined);
  const say = async (name: string) => {
    const answer = answers[name] === undefined ? (USUAL[name] ?? "250 ok") : answers[name];
    if (answer === "") socket.destroy();
    if (!answer) return;
    // Packets end anywhere.
    socket.write(`${answer.slice(0, 2)}`);
    await sleep(2);
    socket.write(`${answer.slice(2)}\r\n`);
  };
  if (!isGreeted) await say("CONNECT");

  let text = "";
  let isLetter = false;
  for await (const chunk of socket.iterator({ destroyOnReturn: false })) {
    // A long letter comes in hundreds of pieces, and its end may lie across two of them.
    let unread = Math.max(0, text.length - 4);
    text += chunk.toString("latin1");
    while (true) {
      const end = text.indexOf(isLetter ? "\r\n.\r\n" : "\r\n", unread);
      if (end < 0) break;
      unread = 0;
      const part = text.slice(0, end);
      text = text.slice(end + (isLetter ? 5 : 2));
      if (isLetter) {
        isLetter = false;
        log.letters.push(part.replace(/^\.\./gm, "."));
        await sleep(pause);
        await say(".");
        continue;
      }
      log.commands.push(part);
      // The steps of a sign-in are no commands.
      const name = /^(EHLO|STARTTLS|AUTH|MAIL|RCPT|DATA|QUIT)\b/.exec(part)?.[1] ?? "AUTH";
      if (name === "EHLO") {
        const lines = ["localhost", ...offers];
        socket.write(`250-${lines.join("\r\n250-")}\r\n250 HELP\r\n`);
      } else if (part === "AUTH LOGIN" || log.commands.at(-2) === "AUTH LOGIN") {
        socket.write("334 next\r\n");
      } else if (name === "STARTTLS" && !answers.STARTTLS) {
        // Somebody on the way adds an answer of his own.
        socket.write("220 go ahead\r\n250 AUTH LOGIN\r\n");
        return serve(new TLSSocket(socket, { isServer: true, key, cert }), habits, log, true);
      } else {
        isLetter = name === "DATA" && !answers.DATA;
        await say(name);
      }
    }
  }
}
