// The users of the firm. Each change tests the right to it here, whatever the screens offer, and is stored at once.

import { byId, uid } from "../../core/base/records.ts";
import { type Access, isGranted, withoutUser, withUser } from "../../core/data/access.ts";
import type { FirmData } from "../../core/data/firm.ts";
import type { KeyWrap, Meta, Right, Role, User } from "../../core/data/meta.ts";
import { Failure } from "../../core/failures.ts";
import { isRight, isRole, needAdmin, readOnly } from "../base/roles.ts";
import { decrypt, encrypt, normRecovery, REC_ITER, recoveryCode, wrap } from "../base/sec.ts";
import { dataKey, firm, S } from "../base/state.ts";
import { saveTogether } from "./saving/index.ts";
import * as store from "./store.ts";

export interface NewUser {
  name: string;
  username: string;
  password: string;
  role?: Role;
}

export function findUser(id: string): User | undefined {
  return byId(S.meta?.users, id);
}

type Undo = () => void;

/**
 * Changes the users, and with them what the encrypted data say about their rights. A change that could not be stored is
 * undone: whoever was told so must not find it later.
 */
function change(edit: () => Undo, grant: (access: Access) => Access): Promise<void> {
  return saveTogether(() => {
    const data = firm();
    const { access } = data;
    const undo = edit();
    if (access) data.access = grant(access);
    return () => {
      undo();
      data.access = access;
    };
  });
}

function set<Of extends object, Key extends keyof Of>(it: Of, key: Key, value: Of[Key]): Undo {
  const before = it[key];
  it[key] = value;
  return () => {
    it[key] = before;
  };
}

/**
 * A user's new password, from somebody who may not change the data or has not opened them: nothing else in them is
 * touched. False: they don't know the recovery code that has opened them.
 */
export async function storePassword(
  dek: CryptoKey,
  meta: Meta,
  user: User,
  code?: KeyWrap | null,
): Promise<boolean> {
  const stored = await store.readData();
  const data = stored && ((await decrypt(dek, stored).catch(store.unreadable)) as FirmData);
  const access = data?.access;
  if (!access) {
    await store.put("meta", meta);
    return true;
  }
  if (code && code.ct !== access.recovery) return false;
  const changed: FirmData = { ...data, access: withUser(access, user) };
  await store.putAll({ meta, data: await encrypt(dek, changed) });
  return true;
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
  const add = () => {
    users.push(user);
    return () => users.splice(users.indexOf(user), 1);
  };
  await change(add, (access) => withUser(access, user));
  return user;
}

/** Everybody may change his own password. */
export async function setPassword(id: string, password: string): Promise<void> {
  if (id !== S.user?.id) needAdmin();
  const wrapped = await wrap(dataKey(), password);
  const user = findUser(id);
  if (!user || !S.meta) throw new Failure("login:nouser");
  if (!readOnly()) {
    return change(
      () => set(user, "wrap", wrapped),
      (access) => withUser(access, user),
    );
  }
  const undo = set(user, "wrap", wrapped);
  await storePassword(dataKey(), S.meta, user).catch((error) => {
    undo();
    throw error;
  });
}

/** Nobody changes his own role, so the last administrator stays one. */
export async function setRole(id: string, role: Role): Promise<void> {
  needAdmin();
  const user = findUser(id);
  if (!user || id === S.user?.id || !isRole(role)) return;
  await changeRights(user, () => set(user, "role", role));
}

export async function setPerm(id: string, right: Right, on: boolean): Promise<void> {
  needAdmin();
  const user = findUser(id);
  if (!user || user.role === "admin" || !isRight(right)) return;
  await changeRights(user, () => set(user, "perms", { ...user.perms, [right]: on }));
}

/** Somebody who was added without the program gets in only with a new password. */
function changeRights(user: User, edit: () => Undo): Promise<void> {
  return change(edit, (access) => (isGranted(access, user) ? withUser(access, user) : access));
}

export async function removeUser(id: string): Promise<void> {
  needAdmin();
  const { meta } = S;
  if (!meta || id === S.user?.id) return;
  const rest = () => meta.users.filter((user) => user.id !== id);
  await change(
    () => set(meta, "users", rest()),
    (access) => withoutUser(access, id),
  );
}

/** The old code stops working; the new one is shown once. */
export async function newRecovery(): Promise<string> {
  needAdmin();
  const { code, recovery } = await makeRecovery(dataKey());
  const { meta } = S;
  if (!meta) return code;
  await change(
    () => set(meta, "recovery", recovery),
    (access) => ({ ...access, recovery: recovery.ct }),
  );
  return code;
}

export async function makeRecovery(
  dek: CryptoKey,
): Promise<{ code: string; recovery: NonNullable<Meta["recovery"]> }> {
  const code = recoveryCode();
  const wrapped = await wrap(dek, normRecovery(code), REC_ITER);
  return { code, recovery: { ...wrapped, createdAt: Date.now() } };
}
