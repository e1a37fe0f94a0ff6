// The firm's cloud account: who is signed in, and the requests made in its name.

import { getLang } from "../../core/base/i18n.ts";
import { isRecord } from "../../core/base/records.ts";
import {
  type CloudAccount,
  cleanAddress,
  cleanEmail,
  newAccount,
} from "../../core/cloud/account.ts";
import { leave } from "../../core/cloud/sync/pool.ts";
import { codeOf, Failure } from "../../core/failures.ts";
import { CLOUD_URL } from "../base/build.ts";
import { t } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { isAdmin, needAdmin, save } from "../data/session.ts";
import { go } from "../frame/router.tsx";
import { toast } from "../ui/index.tsx";
import { authKey } from "./authKey.ts";
import { api, type Method, type RequestOptions, request } from "./request.ts";

/** Made on first use. */
export function account(): CloudAccount {
  const data = firm();
  data.cloud ??= newAccount(CLOUD_URL);
  return data.cloud;
}

export function connected(): boolean {
  const { url, token } = S.data?.cloud ?? {};
  return Boolean(url && token);
}

// ---- Signing in ----

/** Answers the token of the new sign-in. */
export async function signIn(server: string, email: string, password: string): Promise<string> {
  const body = { email: cleanEmail(email), authKey: await authKey(email, password) };
  return tokenOf(
    await api(server, "POST", "/v1/sessions", { body }).catch((error) => {
      throw codeOf(error) === "cloud:login" ? new Failure("cloud:password") : error;
    }),
  );
}

async function signUp(server: string, email: string, password: string): Promise<string> {
  const key = await authKey(email, password);
  const { name } = firm().settings.company;
  const body = { email: cleanEmail(email), authKey: key, firm: name, lang: getLang() };
  return tokenOf(
    await api(server, "POST", "/v1/accounts", { body }).catch((error) => {
      throw codeOf(error) === "cloud:taken" ? new Failure("cloud:exists") : error;
    }),
  );
}

/** Any web page answers something; only the service answers with a token. */
function tokenOf(answer: unknown): string {
  if (isRecord(answer) && typeof answer.token === "string" && answer.token) return answer.token;
  throw new Failure("cloud:away");
}

export async function connect(
  server: string,
  email: string,
  password: string,
  create: boolean,
): Promise<void> {
  needAdmin();
  const token = await (create ? signUp : signIn)(server, email, password);
  const mine = account();
  const next = { url: cleanAddress(server), email: cleanEmail(email) };
  if (mine.url !== next.url || mine.email !== next.email) {
    // Another account has none of the firm's backups, and its computers share another log.
    mine.lastBackup = 0;
    const { sync } = firm();
    if (sync) Object.assign(sync, { on: false, ch: "" });
  }
  Object.assign(mine, next, { token, lastError: "" });
  save();
}

export async function disconnect(): Promise<void> {
  needAdmin();
  const mine = account();
  const { url, token } = mine;
  mine.token = "";
  const { sync } = firm();
  if (sync) leave(sync);
  save();
  // Offline is fine: nobody here uses it any more.
  if (token) await api(url, "DELETE", "/v1/sessions", { token }).catch(console.warn);
}

// ---- In the name of the account ----

/** Answers what the service says, read as JSON. */
export function ask(
  method: Method,
  path: string,
  body?: unknown,
  device?: string,
): Promise<unknown> {
  return signedIn((url, token) => api(url, method, path, { token, body, device }));
}

/** The same for whoever sends or gets bytes. */
export function askFor(
  method: Method,
  path: string,
  options?: Omit<RequestOptions, "token">,
): Promise<Response> {
  return signedIn((url, token) => request(url, method, path, { ...options, token }));
}

/** A sign-in that the service no longer knows is over here too. */
async function signedIn<Answer>(
  run: (url: string, token: string) => Promise<Answer>,
): Promise<Answer> {
  if (!connected()) throw new Failure("cloud:off");
  const mine = account();
  const { url, token } = mine;
  try {
    return await run(url, token);
  } catch (error) {
    if (codeOf(error) === "cloud:login" && mine.token === token) {
      mine.token = "";
      save();
      tellSignedOut();
    }
    throw error;
  }
}

/** Two computers may share a sign-in: one came from a backup of the other, and there somebody has signed out. */
function tellSignedOut(): void {
  const text = t(
    "Dieser Computer ist nicht mehr bei Pelmor Cloud angemeldet. Er sichert dort nichts mehr und gleicht sich nicht mehr ab.",
  );
  const action = { label: t("Anmelden"), fn: () => go("/einstellungen/cloud") };
  toast(text, { kind: "err", timeout: Number.POSITIVE_INFINITY, ...(isAdmin() && { action }) });
}
