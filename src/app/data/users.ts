// The users of the firm. Each change tests the right to it here, whatever the screens offer, and is stored at once.

import { byId, uid } from "../../core/base/records.ts";
import type { Meta, Right, Role, User } from "../../core/data/meta.ts";
import { Failure } from "../../core/failures.ts";
import { isRight, isRole, needAdmin } from "../base/roles.ts";
import { normRecovery, REC_ITER, recoveryCode, wrap } from "../base/sec.ts";
import { dataKey, S } from "../base/state.ts";
import { saveMeta } from "./saving/index.ts";

export interface NewUser {
  name: string;
  username: string;
  password: string;
  role?: Role;
}

export function findUser(id: string): User | undefined {
  return byId(S.meta?.users, id);
}

/** A change that could not be stored is undone: whoever was told so must not find it later. */
async function storeOr(undo: () => void): Promise<void> {
  try {
    await saveMeta();
  } catch (error) {
    undo();
    throw error;
  }
}

export async function makeUser(dek: CryptoKey, user: NewUser, lastLogin = 0): Promise<User> {
  return {
    id: uid(),
    name: user.name,
    username: user.username.trim().toLowerCase(),
    role: isRole(user.role) ? user.role : "user",
    wrap: await wrap(dek, user.password),
    createdAt: Date.now(),
    lastLogin,
  };
}

export async function addUser(input: NewUser): Promise<User> {
  needAdmin();
  const user = await makeUser(dataKey(), input);
  const users = S.meta?.users ?? [];
  if (users.some(({ username }) => username === user.username)) {
    throw new Failure("user:taken");
  }
  users.push(user);
  await storeOr(() => users.splice(users.indexOf(user), 1));
  return user;
}

/** Everybody may change his own password. */
export async function setPassword(id: string, password: string): Promise<void> {
  if (id !== S.user?.id) needAdmin();
  const wrapped = await wrap(dataKey(), password);
  const user = findUser(id);
  if (!user) throw new Failure("login:nouser");
  const before = user.wrap;
  user.wrap = wrapped;
  await storeOr(() => {
    user.wrap = before;
  });
}

/** Nobody changes his own role, so the last administrator stays one. */
export async function setRole(id: string, role: Role): Promise<void> {
  needAdmin();
  const user = findUser(id);
  if (!user || id === S.user?.id || !isRole(role)) return;
  const before = user.role;
  user.role = role;
  await storeOr(() => {
    user.role = before;
  });
}

export async function setPerm(id: string, right: Right, on: boolean): Promise<void> {
  needAdmin();
  const user = findUser(id);
  if (!user || user.role === "admin" || !isRight(right)) return;
  const before = user.perms;
  user.perms = { ...before, [right]: on };
  await storeOr(() => {
    user.perms = before;
  });
}

export async function removeUser(id: string): Promise<void> {
  needAdmin();
  const { meta } = S;
  if (!meta || id === S.user?.id) return;
  const before = meta.users;
  meta.users = before.filter((user) => user.id !== id);
  await storeOr(() => {
    meta.users = before;
  });
}

/** The old code stops working; the new one is shown once. */
export async function newRecovery(): Promise<string> {
  needAdmin();
  const { code, recovery } = await makeRecovery(dataKey());
  const { meta } = S;
  if (!meta) return code;
  const before = meta.recovery;
  meta.recovery = recovery;
  await storeOr(() => {
    meta.recovery = before;
  });
  return code;
}

export async function makeRecovery(
  dek: CryptoKey,
): Promise<{ code: string; recovery: NonNullable<Meta["recovery"]> }> {
  const code = recoveryCode();
  const wrapped = await wrap(dek, normRecovery(code), REC_ITER);
  return { code, recovery: { ...wrapped, createdAt: Date.now() } };
}
