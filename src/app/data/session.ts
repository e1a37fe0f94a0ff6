// One firm, one user, from login to logout. Screens take everything about it from here: who may do what, the users,
// and saving.

import { fmtDateTime, stamp } from "../../core/base/dates.ts";
import { isLang, type Lang } from "../../core/base/i18n.ts";
import { goOnOnline } from "../../core/cloud/account.ts";
import { beginAnew } from "../../core/cloud/sync/state.ts";
import { accessOf, applyAccess, isGranted } from "../../core/data/access.ts";
import type { FirmData } from "../../core/data/firm.ts";
import { applyCountry, emptyData, keepCounting, migrate } from "../../core/data/index.ts";
import { isNewer, type KeyWrap, type Meta, type User } from "../../core/data/meta.ts";
import type { Company, DocLang } from "../../core/data/settings.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { sealAll } from "../../core/documents/gobd.ts";
import { codeOf, Failure } from "../../core/failures.ts";
import { accountHolder } from "../../core/settings/legalForm.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { readOnly } from "../base/roles.ts";
import { decrypt, encrypt, newKey, normRecovery, type Sealed, unwrap, wrap } from "../base/sec.ts";
import { S } from "../base/state.ts";
import { confirm } from "../ui/index.tsx";
import { settleMedia } from "./media.ts";
import { claim, undisturbed } from "./oneWindow.tsx";
import * as profiles from "./profiles.ts";
import { flush, restart, save, saveMeta } from "./saving/index.ts";
import * as store from "./store.ts";
import { findUser, makeRecovery, makeUser, storePassword } from "./users.ts";

export * from "../base/roles.ts";
export {
  flush,
  followsLink,
  isOver,
  leave,
  onSaveState,
  openLink,
  restart,
  type SaveState,
  save,
  saveMeta,
  saveState,
} from "./saving/index.ts";
export {
  addUser,
  type NewUser,
  newRecovery,
  removeUser,
  setPassword,
  setPerm,
  setRole,
} from "./users.ts";

export const APP = "pelmor";

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const FREE_TRIES = 5;
const FIRST_LOCK = 30 * SECOND;
const LONGEST_LOCK = 900 * SECOND;
const PREVIOUS_AGE = 20 * HOUR;

// ---- The record that is readable before login ----

export function blankMeta(): Meta {
  return {
    app: APP,
    v: 1,
    createdAt: Date.now(),
    users: [],
    recovery: null,
    ui: { lang: "de", theme: "light", hints: true, lastUser: null },
    brand: { logo: null },
    guard: { fails: 0, until: 0 },
    backup: { last: 0, auto: false, dirName: "" },
    prevAt: 0,
  };
}

/** Opens the active firm's store. Nothing means that the firm is new. */
export async function loadMeta(): Promise<Meta | null> {
  await store.open(profiles.active());
  S.meta = await readMeta();
  return S.meta;
}

async function readMeta(): Promise<Meta | null> {
  const meta = await store.get("meta");
  if (meta?.app !== APP) return null;
  if (isNewer(meta)) throw new Failure("firm:newer");
  return meta;
}

/** Another window may have changed a user since this one was loaded. */
async function freshMeta(): Promise<Meta> {
  S.meta = (await readMeta()) ?? S.meta;
  if (!S.meta) throw new Failure("login:nodata");
  return S.meta;
}

/** The language chosen on the sign-in screens; the rest of the record stays as other windows have left it. */
export async function saveLang(lang: Lang): Promise<void> {
  if (S.data) return saveMeta();
  if (!S.meta) return;
  await store.changeMeta(({ ui }) => {
    ui.lang = lang;
  });
}

// ---- First setup ----

export interface Setup {
  company: Partial<Company> & { docLang?: DocLang | "" };
  /** The administrator. */
  name: string;
  username: string;
  password: string;
  lang?: Lang;
  branch?: string;
  /** A firm that is filled already. */
  data?: FirmData;
  isDemo?: boolean;
}

/** Answers the recovery code, which is shown this once. */
export async function setup(input: Setup): Promise<string> {
  await refuseSecondSetup();
  const dek = await newKey();
  const user = await makeUser(dek, { ...input, role: "admin" }, Date.now());
  const { code, recovery } = await makeRecovery(dek);
  const meta: Meta = { ...blankMeta(), users: [user], recovery };
  meta.ui.lang = isLang(input.lang) ? input.lang : "de";
  meta.ui.lastUser = user.id;
  if (input.isDemo) meta.demo = true;

  const { docLang, ...company } = input.company;
  const data = input.data ?? emptyData(input.branch ?? company.branch);
  const { settings } = data;
  data.access = accessOf(meta);
  Object.assign(settings.company, company);
  applyCountry(data, company.land ?? "DE", docLang);
  settings.bank.holder = accountHolder(settings);

  const encrypted = await encrypt(dek, data);
  await undisturbed(async () => {
    // Two wizards may end at the same time.
    await refuseSecondSetup();
    await store.putAll({ meta, data: encrypted });
    Object.assign(S, { meta, data, dek, user });
  });
  nameFirm(data);
  return code;
}

/** A wizard that was left open in a second window must not replace the firm. */
async function refuseSecondSetup(): Promise<void> {
  if (await readMeta()) throw new Failure("firm:exists");
}

/** Neither keeps anybody from working. */
function nameFirm({ settings }: FirmData): void {
  void store.persist();
  profiles.rename(profiles.active().id, settings.company.name).catch(console.error);
}

// ---- Sign-in ----

export async function login(userId: string, password: string): Promise<User> {
  await freshMeta();
  refuseWhileLocked();
  const known = findUser(userId);
  if (!known) throw new Failure("login:nouser");
  const dek = await openKey(known.wrap, password);
  await claim();
  const meta = await freshMeta();
  const user = findUser(userId);
  if (!user) throw new Failure("login:nouser");
  let stored: Sealed | undefined;
  let data: FirmData;
  try {
    stored = await store.readData();
    if (!stored) throw new Failure("login:nodata");
    data = migrate((await decrypt(dek, stored).catch(store.unreadable)) as Partial<FirmData>);
  } catch (error) {
    const isDamaged = codeOf(error) === "firm:unreadable";
    if (!isDamaged || !((await host()?.storeGoBack()) || (await takeCopy(dek)))) throw error;
    return login(userId, password);
  }
  const isOlder = !data.access;
  data.access ??= accessOf(meta);
  if (!isGranted(data.access, user)) throw new Failure("login:foreign");
  applyAccess(data.access, meta);
  const isRestored = await countOn(data, dek);
  if (meta.restored && host()) data.pdfsLeft = withoutPdf(data);
  Object.assign(S, { data, dek, user, locked: false });
  // A newer window may have the firm by now: then nothing is written here any more.
  await claim();

  meta.guard = { fails: 0, until: 0 };
  meta.ui.lastUser = user.id;
  user.lastLogin = Date.now();
  // A full disk keeps nobody from his data. Saving at once tells him about it.
  const isNoted = await noteLogin(meta, stored).then(
    () => true,
    () => false,
  );
  nameFirm(data);
  const seals = data.gobd ? 0 : sealAll(data);
  if (seals > 0 || isOlder || isRestored || !isNoted) save();
  if (isRestored) flush().then(forgetReplaced).catch(console.error);
  settleMedia();
  return user;
}

/** The data are lost, but those of the first login of the day may be whole. False: they aren't, or nobody wants them. */
async function takeCopy(dek: CryptoKey): Promise<boolean> {
  const copy = await store.get("data_prev").catch(() => undefined);
  const data = copy && (await decrypt(dek, copy).catch(() => null));
  if (!data) return false;
  const isWanted = await confirm({
    title: t("Stand von gestern laden?"),
    text: t(
      "Die Daten dieser Firma sind beschädigt, eine Kopie vom {d} ist noch ganz. Was danach kam, fehlt darin: Haben Sie eine neuere Sicherung, nehmen Sie besser diese. Sonst prüfen Sie nach dem Laden die nächste Rechnungsnummer.",
      { d: fmtDateTime(S.meta?.prevAt ?? 0) },
    ),
    ok: t("Laden"),
  });
  if (isWanted) {
    await store.putAll({ data: await encrypt(dek, data), damage: stamp() });
  }
  return isWanted;
}

/**
 * Older data go on with the numbers of those that they replaced, and where these stood with other computers. Where that is
 * lost, this computer begins anew with them, once. False: the data are no older ones.
 */
async function countOn(data: FirmData, dek: CryptoKey): Promise<boolean> {
  const replaced = await store.get("replaced");
  // Another firm may have been there.
  const newer = replaced && (await decrypt(dek, replaced).catch(() => null));
  if (newer) {
    const current = migrate(newer as Partial<FirmData>);
    keepCounting(data, current);
    goOnOnline(data, current);
  }
  const damage = await store.get("damage");
  const isLost = damage !== data.damage || Boolean(!newer && S.meta?.restored);
  if (isLost) beginAnew(data);
  data.damage = damage;
  return Boolean(replaced || isLost);
}

/**
 * A backup holds no PDF of its documents, and the folder of a new computer is empty. Pictures and attachments are there
 * later only where the other computers send them.
 */
function withoutPdf({ docs, sync }: FirmData): string[] {
  const isWhole = ({ docs: annexes, items }: Doc) =>
    !annexes?.length && items.every(({ img }) => !img);
  return docs.filter((doc) => sync?.on || isWhole(doc)).map(({ id }) => id);
}

async function forgetReplaced(isSaved: boolean): Promise<void> {
  if (isSaved && !readOnly()) await store.put("replaced", null);
}

async function noteLogin(meta: Meta, stored: Sealed): Promise<void> {
  const { prevAt } = meta;
  // The clock may have been ahead when the last copy was made.
  if (Math.abs(Date.now() - prevAt) <= PREVIOUS_AGE) return saveMeta();
  meta.prevAt = Date.now();
  try {
    await store.putAll({ data_prev: stored, meta });
  } catch (error) {
    meta.prevAt = prevAt;
    throw error;
  }
}

function refuseWhileLocked(): void {
  if (lockedFor() > 0) throw new Failure("login:locked");
}

/** Counts a wrong secret; from the fifth on nobody may try for a while. */
async function openKey(wrapped: KeyWrap | null, secret: string): Promise<CryptoKey> {
  const dek = wrapped && (await unwrap(wrapped, secret).catch(() => null));
  if (dek) return dek;
  // A full disk must not tell a mistyped password as its own failure.
  await store.changeMeta(countFailure).catch(console.error);
  await freshMeta();
  throw new Failure("login:wrong");
}

function countFailure({ guard }: Meta): void {
  guard.fails++;
  const lock = FIRST_LOCK * 2 ** (guard.fails - FREE_TRIES);
  if (guard.fails >= FREE_TRIES) guard.until = Date.now() + Math.min(lock, LONGEST_LOCK);
}

/** Milliseconds until the next try. */
export function lockedFor(): number {
  const left = (S.meta?.guard.until ?? 0) - Date.now();
  // The clock was ahead when the lock began: nobody waits until that day comes.
  return left > LONGEST_LOCK ? 0 : Math.max(0, left);
}

/** Whether this is the signed-in user's password. */
export async function verify(password: string): Promise<boolean> {
  if (!S.user) return false;
  try {
    await unwrap(S.user.wrap, password);
    return true;
  } catch {
    return false;
  }
}

/** A new password for any user; the code stays valid. */
export async function recover(code: string, userId: string, password: string): Promise<void> {
  const { recovery } = await freshMeta();
  refuseWhileLocked();
  const dek = await openKey(recovery, normRecovery(code));
  const wrapped = await wrap(dek, password);
  await undisturbed(async () => {
    const meta = await freshMeta();
    const user = findUser(userId);
    if (!user) throw new Failure("login:nouser");
    user.wrap = wrapped;
    meta.guard = { fails: 0, until: 0 };
    if (!(await storePassword(dek, meta, user, recovery))) throw new Failure("login:wrong");
  });
}

const farewells: (() => unknown)[] = [];

/** Runs at logout, when everything is written, and is waited for. */
export function addFarewell(run: () => unknown): void {
  farewells.push(run);
}

/** False: the last change could not be written, and the user stays. */
export async function logout(): Promise<boolean> {
  if (await flush()) for (const run of farewells) await run();
  return restart(() => Object.assign(S, { data: null, dek: null, user: null }));
}
