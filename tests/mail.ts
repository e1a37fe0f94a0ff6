// A mail account for the whole program, at a server of the test's own.

import { rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll } from "vitest";
import { CERTIFICATE } from "../desktop/testing/certificate.ts";
import { type Habits, openMailServer } from "../desktop/testing/smtp.ts";

const authority = join(tmpdir(), `pelmor-test-${process.pid}.pem`);

/** A program that is started with these trusts the server. */
export const TRUST = { NODE_EXTRA_CA_CERTS: authority };

/** Call it before the program is started. */
export function useMail(): void {
  beforeAll(() => writeFileSync(authority, CERTIFICATE));
  afterAll(() => rmSync(authority));
}

/** The server, and the settings with which a firm sends through it. */
export async function openMailbox(habits: Habits = {}) {
  const server = await openMailServer({ isTls: true, offers: ["AUTH PLAIN"], ...habits });
  const place = { host: "localhost", port: server.port, secure: "ssl" } as const;
  const account = { on: true, ...place, user: "bau@example.com", pass: "a b", bcc: false };
  return { server, account };
}
