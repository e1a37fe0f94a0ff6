// A phone for tests. Like the app on a real one it begins with the link of its invitation and knows nothing else.

import { randomUUID, webcrypto } from "node:crypto";
import type { MessageKind } from "../src/core/cloud/phones/message.ts";
import type { Profile } from "../src/core/cloud/phones/profile.ts";
import type { Sealed } from "./state.ts";

/**
 * Replaces what `send` would otherwise fill in; a test repeats a message by giving its `id` again.
 */
export interface Sent {
  id?: string;
  at?: number;
  files?: { mime: string; b64: string; name?: string }[];
}

export interface Phone {
  /** What the service calls it. */
  readonly member: string;
  profile(): Promise<Profile>;
  /** Answers the id of the message; the same one again is the same message. */
  send(kind: MessageKind, d?: object, sent?: Sent): Promise<string>;
  /** Anything at all, sealed in its name. */
  post(value: unknown): Promise<void>;
}

/**
 * Begins the additional data of every sealed text. Whoever seals and whoever opens must use the
 * same.
 */
const LABEL = "pelmor-v1";

/**
 * Takes the key `k` and the invitation `i` from behind the "#" and redeems the invitation at once.
 * As that uses it up, a link opens one phone.
 */
export async function openPhone(link: string, device = "Testhandy"): Promise<Phone> {
  const { origin, hash } = new URL(link);
  const given = new URLSearchParams(hash.slice(1));
  const raw = Buffer.from(given.get("k") ?? "", "base64url");
  const { subtle } = webcrypto;
  const key = await subtle.importKey("raw", raw, "AES-GCM", false, ["encrypt", "decrypt"]);

  // Sends no session: the phones' routes are open and go by the member's id in the path.
  async function ask<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
    const response = await fetch(`${origin}/v1/phones${path}`, {
      method,
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${response.status} ${await response.text()}`);
    return (await response.json()) as Answer;
  }

  const own = { code: given.get("i"), device, push: true };
  const { member } = await ask<{ member: string }>("POST", "", own);
  // Ties a sealed text to its direction and member, as in "pelmor-v1:in:" and the id. What was
  // sealed as "in" doesn't open as "profile", nor under another member. It needs `member`, so
  // joining comes first.
  const rule = (direction: string, iv: Buffer) => {
    return { name: "AES-GCM", iv, additionalData: Buffer.from(`${LABEL}:${direction}:${member}`) };
  };

  async function post(value: unknown): Promise<void> {
    // New for each message, because one key seals them all.
    const iv = webcrypto.getRandomValues(Buffer.alloc(12));
    const ct = await subtle.encrypt(rule("in", iv), key, Buffer.from(JSON.stringify(value)));
    const sealed = { iv: iv.toString("base64"), ct: Buffer.from(ct).toString("base64") };
    await ask("POST", `/${member}/messages`, sealed);
  }

  return {
    member,
    post,
    async profile() {
      const sealed = await ask<Sealed>("GET", `/${member}/profile`);
      const [iv, ct] = [sealed.iv, sealed.ct].map((text) => Buffer.from(text, "base64"));
      if (!iv || !ct) throw new Error("There is no profile yet.");
      const plain = await subtle.decrypt(rule("profile", iv), key, ct);
      return JSON.parse(Buffer.from(plain).toString());
    },
    // The defaults are worked out at each call, so every message gets its own id and time. Without
    // `files` the field vanishes in the JSON.
    async send(kind, d = {}, { id = randomUUID(), at = Date.now(), files } = {}) {
      await post({ id, kind, at, d, files });
      return id;
    },
  };
}
