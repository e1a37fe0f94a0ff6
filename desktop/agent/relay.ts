// Hands an assistant's request to the page, where the firm is open, and waits for its reply.

import type { AgentReply, AgentRequest } from "../../src/core/channels.ts";

const PATIENCE = 15_000;

export type Reply = { result: unknown } | { error: string; code?: unknown };

export type Ask = (method: string, params: unknown) => Promise<Reply>;

export interface Relay {
  ask: Ask;
  /** What the page replied. Nobody waits any more for what comes too late. */
  hear(reply: AgentReply): void;
}

/** `send` answers false when there is no page. */
export function createRelay(send: (request: AgentRequest) => boolean): Relay {
  const waiting = new Map<number, (reply: Reply) => void>();
  let lastId = 0;
  return {
    ask(method, params) {
      const id = ++lastId;
      return new Promise((resolve) => {
        const giveUp = () => settle({ error: "Zeitüberschreitung", code: 504 });
        const timer = setTimeout(giveUp, PATIENCE);
        const settle = (reply: Reply) => {
          clearTimeout(timer);
          waiting.delete(id);
          resolve(reply);
        };
        waiting.set(id, settle);
        if (!send({ id, method, params })) {
          settle({ error: "Pelmor ist nicht geöffnet.", code: 503 });
        }
      });
    },
    hear: ({ id, ...reply }) => waiting.get(id)?.(reply as Reply),
  };
}
