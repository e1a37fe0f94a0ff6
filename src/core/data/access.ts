// Who may do what, as it stands inside the encrypted data. The record that is readable before login tells the same, but
// anybody can change that with a text editor: what stands here counts.

import type { Meta, User } from "./meta.ts";

/** `key` is the wrapped key that this user's password opens: nobody puts his own in its place. */
type Grant = Pick<User, "role" | "perms"> & { key: string };

export interface Access {
  /** By user id. */
  users: Record<string, Grant>;
  /** The wrapped key that the recovery code opens. */
  recovery: string;
}

export function accessOf({ users, recovery }: Meta): Access {
  return {
    users: Object.fromEntries(users.map((user) => [user.id, toGrant(user)])),
    recovery: recovery?.ct ?? "",
  };
}

function toGrant({ role, perms, wrap }: User): Grant {
  return { role, ...(perms && { perms }), key: wrap.ct };
}

export function withUser(access: Access, user: User): Access {
  return { ...access, users: { ...access.users, [user.id]: toGrant(user) } };
}

export function withoutUser({ users, ...rest }: Access, id: string): Access {
  const others = Object.entries(users).filter(([known]) => known !== id);
  return { ...rest, users: Object.fromEntries(others) };
}

function find({ users }: Access, id: string): Grant | undefined {
  return Object.hasOwn(users, id) ? users[id] : undefined;
}

/** False for somebody who came to his record, or to its password, without the program. */
export function isGranted(access: Access, { id, wrap }: User): boolean {
  return find(access, id)?.key === wrap.ct;
}

/** Makes the readable record tell what counts. */
export function applyAccess(access: Access, { users }: Meta): void {
  for (const user of users) {
    const { role = "user", perms } = find(access, user.id) ?? {};
    user.role = role;
    if (perms) user.perms = perms;
    else delete user.perms;
  }
}
