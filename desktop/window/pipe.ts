// Talks to the browser over its debugging pipe, which nobody but the process that started it can reach.

import type { Readable, Writable } from "node:stream";
import type { CDPSession } from "playwright-core";

/** Commands and events of the browser itself, or of one page in it. */
export type Control = Pick<CDPSession, "send" | "on">;

interface Message {
  id?: number;
  sessionId?: string;
  method?: string;
  params?: unknown;
  result?: unknown;
  error?: { message: string };
}

interface Waiting {
  resolve(result: unknown): void;
  reject(error: Error): void;
}

type Listener = (params: unknown) => void;

/** Who closes the window before it is ready gets to read this. */
const CLOSED = "Das Fenster wurde geschlossen.";

export class Pipe {
  readonly #output: Writable;
  readonly #waiting = new Map<number, Waiting>();
  readonly #listeners = new Map<string, Listener[]>();
  #lastId = 0;
  #isClosed = false;

  constructor(output: Writable, input: Readable) {
    this.#output = output;
    let pieces: Buffer[] = [];
    input.on("data", (chunk: Buffer) => {
      let start = 0;
      for (let end = chunk.indexOf(0); end >= 0; end = chunk.indexOf(0, start)) {
        const text = Buffer.concat([...pieces, chunk.subarray(start, end)]).toString();
        pieces = [];
        start = end + 1;
        this.#receive(JSON.parse(text));
      }
      pieces.push(chunk.subarray(start));
    });
    input.on("close", () => this.#end());
    // Both ends break when the browser closes; "close" tells so.
    input.on("error", () => {});
    output.on("error", () => {});
  }

  control(sessionId?: string): Control {
    return {
      send: (method: string, params: unknown = {}) =>
        new Promise((resolve, reject) => {
          if (this.#isClosed) return reject(new Error(CLOSED));
          const id = ++this.#lastId;
          this.#waiting.set(id, { resolve, reject });
          this.#output.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
        }),
      on: (event: string, listener: Listener) => {
        const name = `${sessionId ?? ""} ${event}`;
        this.#listeners.set(name, [...(this.#listeners.get(name) ?? []), listener]);
      },
    } as Control;
  }

  #receive({ id, sessionId, method, params, result, error }: Message) {
    if (id === undefined) {
      for (const listener of this.#listeners.get(`${sessionId ?? ""} ${method}`) ?? []) {
        listener(params);
      }
      return;
    }
    const waiting = this.#waiting.get(id);
    this.#waiting.delete(id);
    if (error) waiting?.reject(new Error(error.message));
    else waiting?.resolve(result);
  }

  #end() {
    this.#isClosed = true;
    for (const { reject } of this.#waiting.values()) reject(new Error(CLOSED));
    this.#waiting.clear();
  }
}
