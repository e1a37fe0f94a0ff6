// The firm's cloud account: who is signed in, and the requests made in its name.

import { type CloudAccount, newAccount } from "../../core/cloud/account.ts";
import { codeOf, Failure } from "../../core/failures.ts";
import { CLOUD_URL } from "../base/build.ts";
import { firm, S } from "../base/state.ts";
import { save } from "../data/session.ts";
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

/** A request in the name of the account; its answer read as JSON. */
export function ask(method: Method, path: string, body?: unknown): Promise<unknown> {
  return signedIn((url, token) => api(url, method, path, { token, body }));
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
    }
    throw error;
  }
}
