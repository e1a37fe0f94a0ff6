// One connection to a mail server: commands out, replies in.

import { once } from "node:events";
import { connect as connectPlain, isIP, type Socket } from "node:net";
import { connect as connectTls } from "node:tls";
import type { MailServer } from "../../src/core/channels.ts";
import { codeOf, Failure } from "../../src/core/failures.ts";

export interface Reply {
  code: number;
  text: string;
}

/** A large message keeps the connection alive piece by piece. */
const PIECE = 64 * 1024;

const LAST_LINE = /^\d{3}( |$)/;

export class Connection {
  readonly #host: string;
  readonly #socket: Socket;
  readonly #replies: AsyncGenerator<Reply, void>;

  private constructor(host: string, socket: Socket, patience: number) {
    this.#host = host;
    this.#socket = socket;
    this.#replies = readReplies(socket);
    // Whoever writes or waits for a reply hears of it there.
    socket.on("error", () => undefined);
    socket.on("timeout", () => socket.destroy(new Failure("mail:timeout")));
    this.watch(patience);
  }

  static async open({ host, port, secure }: MailServer, patience: number): Promise<Connection> {
    if (secure === "ssl") {
      const socket = connectTls({ host, port, servername: nameOf(host) });
      return new Connection(host, socket, patience).#opened("secureConnect");
    }
    return new Connection(host, connectPlain({ host, port }), patience).#opened("connect");
  }

  /** Goes on over TLS. What the server sent before that is forgotten: anybody could have put it there. */
  async startTls(patience: number): Promise<Connection> {
    await this.#replies.return();
    this.watch(0);
    const socket = connectTls({
      socket: this.#socket,
      host: this.#host,
      servername: nameOf(this.#host),
    });
    return new Connection(this.#host, socket, patience).#opened("secureConnect");
  }

  /** From now on the connection is given up after this long without a sign of life. */
  watch(patience: number): void {
    this.#socket.setTimeout(patience);
  }

  /** `name` stands for the command in messages, which must not repeat user name or password. */
  async command(line: string, expected: readonly number[], name = line.split(/[ :]/)[0]) {
    await this.write(`${line}\r\n`);
    const reply = await this.reply();
    if (expected.includes(reply.code)) return reply.text;
    if (reply.code === 534 || reply.code === 535) throw new Failure("mail:auth");
    throw new Failure("mail:smtp", `${name}: ${reply.code} ${reply.text}`);
  }

  async write(text: string): Promise<void> {
    for (let at = 0; at < text.length; at += PIECE) {
      const piece = text.slice(at, at + PIECE);
      await new Promise<void>((resolve, reject) => {
        this.#socket.write(piece, (error) => (error ? reject(this.#failure()) : resolve()));
      });
    }
  }

  async reply(): Promise<Reply> {
    const next = await this.#replies.next().catch(() => null);
    if (!next?.value) throw this.#failure();
    return next.value;
  }

  close(): void {
    this.#socket.destroy();
  }

  async #opened(event: "connect" | "secureConnect"): Promise<this> {
    await once(this.#socket, event).catch((error) => {
      throw explain(error);
    });
    return this;
  }

  #failure(): Error {
    const { errored } = this.#socket;
    return errored ? explain(errored) : new Failure("mail:closed");
  }
}

/** Names of the library that checks certificates, and those that Node adds to them. */
const CERTIFICATE = /CERT|CRL|SIGNATURE|HOSTNAME|INVALID_CA|INVALID_PURPOSE|PATH_LENGTH/;

function explain(cause: Error): Failure {
  if (codeOf(cause)) return cause as Failure;
  const isStranger = "code" in cause && CERTIFICATE.test(String(cause.code));
  return new Failure(isStranger ? "mail:certificate" : "mail:connect", "", { cause });
}

/** Certificates are issued for names; an address is compared as such. */
function nameOf(host: string): string {
  return isIP(host) ? "" : host;
}

async function* readReplies(socket: Socket): AsyncGenerator<Reply, void> {
  const decoder = new TextDecoder();
  let rest = "";
  let lines: string[] = [];
  for await (const chunk of socket.iterator({ destroyOnReturn: false })) {
    const received = (rest + decoder.decode(chunk, { stream: true })).split("\n");
    rest = received.pop() ?? "";
    for (const line of received.map((text) => text.replace(/\r$/, ""))) {
      lines.push(line);
      if (!LAST_LINE.test(line)) continue;
      yield { code: Number(line.slice(0, 3)), text: lines.map((text) => text.slice(4)).join("\n") };
      lines = [];
    }
  }
}
