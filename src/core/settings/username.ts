import { norm } from "../base/text.ts";

/** The name that a new user is proposed to sign in with: his first name, in plain letters. */
export function usernameFrom(name: string): string {
  return norm(name.trim().split(/\s+/)[0]).replace(/[^a-z0-9._-]/g, "");
}
