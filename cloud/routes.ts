// What the service answers, a line each request.

import { createHash, randomBytes } from "node:crypto";
import { readFileSync } from "node:fs";
import { stripTypeScriptTypes } from "node:module";
import { join as joinPath } from "node:path";
import type { Channel, Entry, Member, Sealed, Share, State } from "./state.ts";

/**
 * In milliseconds, like `Date.now()`: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;
/**
 * For each account; `keepBackup` drops the oldest beyond it.
 */
const BACKUPS_KEPT = 30;
const ENTRIES_AT_ONCE = 100;
const LETTERS_AT_ONCE = 20;
/**
 * 5 GiB in bytes, which `measureFiles` reports as `max`.
 */
const ROOM = 5 * 1024 ** 3;

/** An answer other than success. */
export class Refusal extends Error {
  readonly status: number;
  /**
   * For programs to tell refusals apart, such as "full". The JSON leaves it out where there is
   * none.
   */
  readonly code?: string;

  constructor(status: number, message: string, code?: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}

/**
 * Made for a route once its pattern has matched and the session has been checked.
 */
export interface Request {
  state: State;
  /** E-mail address of the signed-in account; empty where nobody need be. */
  owner: string;
  /**
   * Kept beside `owner` so that signing out can delete this very session.
   */
  token: string;
  /** The address the service was asked at. */
  origin: string;
  /** The parts of the path that its pattern leaves open. */
  path: string[];
  query: URLSearchParams;
  /**
   * The bytes as they came. `read` parses them as JSON, while files and backups are stored
   * unchanged.
   */
  body: Buffer;
}

/** An answer that is no JSON. */
export interface Content {
  type: string;
  content: string | Buffer;
}

interface Route {
  /**
   * A plain value is sent as JSON, a `Content` as it is, and nothing at all as `{}`. A thrown
   * `Refusal` becomes the answer with its status.
   */
  answer(request: Request): unknown;
  /**
   * Runs without a session too; then `owner` is empty and the route must find out by itself whom
   * it serves.
   */
  isOpen?: boolean;
  /** Keeps something, which a full service can't. */
  stores?: boolean;
}

/**
 * 18 random bytes make 24 characters without padding or slash, so an id fits into one part of a
 * path.
 */
const newId = () => randomBytes(18).toString("base64url");
/**
 * Accounts keep this digest instead of the `authKey` itself.
 */
const hash = (text: string) => createHash("sha256").update(text).digest("hex");

// biome-ignore lint/suspicious/noExplicitAny: the callers are this project's own programs.
const read = ({ body }: Request): any => JSON.parse(body.toString());

/**
 * Finds the thing named by the first open part of the path. Someone else's thing gets the same 404
 * as one that doesn't exist, so the answer doesn't reveal that it is there.
 */
function own<Thing extends { owner: string }>(
  things: Map<string, Thing>,
  { owner, path: [id = ""] }: Request,
): Thing {
  const thing = things.get(id);
  if (thing?.owner !== owner) throw new Refusal(404, "Nicht gefunden");
  return thing;
}

/**
 * Pairs of id and thing, in the order in which they were added, oldest first. `keepBackup` and
 * `listBackups` count on that order.
 */
function listOf<Thing extends { owner: string }>(things: Map<string, Thing>, owner: string) {
  return [...things].filter(([, thing]) => thing.owner === owner);
}

// ---- Accounts and backups ----

function openAccount(request: Request) {
  const { accounts } = request.state;
  const { email, authKey, firm } = read(request);
  // Checked before anything is written, so a second attempt can't replace the login of an existing
  // account.
  if (accounts.has(email)) throw new Refusal(409, "Dieses Konto gibt es schon.");
  accounts.set(email, { email, login: hash(authKey), firm });
  // The body also holds what signing in needs, so a new account gets its token in the same answer.
  return signIn(request);
}

/**
 * An unknown address has no `login`, which equals no digest, and is refused just like a wrong key.
 * Every sign-in adds a token; earlier ones stay valid.
 */
function signIn(request: Request) {
  const { accounts, sessions } = request.state;
  const { email, authKey } = read(request);
  if (accounts.get(email)?.login !== hash(authKey)) throw new Refusal(401, "Falsche Anmeldung");
  const token = newId();
  sessions.set(token, email);
  return { token };
}

/**
 * Parses the body just for `firm` and keeps the bytes, so that a backup comes back exactly as it
 * was sent. Broken JSON throws before anything is stored.
 */
function keepBackup({ state: { backups }, owner, body }: Request) {
  const id = newId();
  const { firm } = JSON.parse(body.toString());
  backups.set(id, { owner, createdAt: Date.now(), firm, text: body });
  // Runs after the new one is in: with 31 backups the slice holds the oldest one, with 30 or fewer
  // it is empty. Other owners' backups don't count.
  for (const [old] of listOf(backups, owner).slice(0, -BACKUPS_KEPT)) backups.delete(old);
  return { id };
}

function listBackups({ state: { backups }, owner }: Request) {
  const items = listOf(backups, owner).map(([id, { createdAt, firm, text }]) => {
    return { id, createdAt, firm, size: text.length };
  });
  // Newest first.
  return { items: items.reverse() };
}

// ---- Computers of a firm ----

/** The first computer that names a channel makes it. */
function channelOf(request: Request): Channel {
  const { channels } = request.state;
  const [id = ""] = request.path;
  // Reading makes a missing channel as well. One that belongs to another firm is left alone here,
  // and `own` refuses it below.
  if (!channels.has(id)) {
    channels.set(id, { owner: request.owner, log: [], numbers: new Map(), files: new Map() });
  }
  return own(channels, request);
}

/**
 * `seq` counts from 1 without gaps, so an entry always stands at index `seq - 1`. `entriesAfter`
 * relies on this; taking entries out of the log would break it.
 */
function addEntries(request: Request) {
  const { log } = channelOf(request);
  const { dev, items } = read(request) as { dev: string; items: Sealed[] };
  for (const { iv, ct } of items) log.push({ seq: log.length + 1, dev, at: Date.now(), iv, ct });
  return { last: log.length };
}

/**
 * `after` is the last `seq` the caller has, and also the index of the next entry. With 150
 * entries, `after=0` gives 1 to 100 and `more`, `after=100` gives the other 50 and no `more`.
 * Without `after` it starts at the beginning.
 */
function entriesAfter(request: Request) {
  const { log } = channelOf(request);
  const after = Number(request.query.get("after"));
  const items = log.slice(after, after + ENTRIES_AT_ONCE);
  return { items, more: after + items.length < log.length, last: log.length };
}

function snapshotOf(request: Request): Entry {
  const { snapshot } = channelOf(request);
  if (!snapshot) throw new Refusal(404, "Es gibt noch keinen Stand.");
  return snapshot;
}

/**
 * Takes the place of the one before. `seq` is the caller's word, and the log keeps all its
 * entries.
 */
function keepSnapshot(request: Request) {
  const { dev, seq, iv, ct } = read(request);
  channelOf(request).snapshot = { dev, seq, at: Date.now(), iv, ct };
}

/**
 * Gives out a run of numbers that no other computer of the channel gets: with 7 as the last one,
 * `min` 1 and `count` 3 give 8 to 10. A `min` of 20 would give 20 to 22 and leave a gap. Nothing
 * waits between reading and setting the counter, so two requests can't get the same run.
 */
function giveNumbers(request: Request) {
  const { numbers } = channelOf(request);
  const { key, min, count } = read(request);
  const from = Math.max((numbers.get(key) ?? 0) + 1, min);
  const to = from + count - 1;
  numbers.set(key, to);
  return { from, to };
}

function fileOf(request: Request): Content {
  // The first open part of the path is the channel, the second the file.
  const file = channelOf(request).files.get(request.path[1] ?? "");
  if (!file) throw new Refusal(404, "Datei nicht gefunden");
  return { type: "application/octet-stream", content: file };
}

function measureFiles(request: Request) {
  const files = [...channelOf(request).files.values()];
  const used = files.reduce((sum, { length }) => sum + length, 0);
  return { used, max: ROOM, count: files.length };
}

// ---- Offers for customers ----

function addShare(request: Request) {
  const { data, expiresAt } = read(request);
  const id = newId();
  // `showShare` and `answerShare` fill these in later.
  const rest = { viewedAt: null, views: 0, answer: null };
  request.state.shares.set(id, { owner: request.owner, data, expiresAt, ...rest });
  return { id, expiresAt };
}

/**
 * Leaves out the offer itself; the firm learns here whether it was seen and what the answer is.
 */
function listShares({ state: { shares }, owner }: Request) {
  const items = listOf(shares, owner).map(([id, { viewedAt, views, answer }]) => {
    return { id, viewedAt, views, answer };
  });
  return { items };
}

/** For the customer, who has nothing but the link. */
function openShare({ state: { shares }, path: [id = ""] }: Request): Share {
  const share = shares.get(id);
  // An expired share gets the same answer as an unknown one, but stays in the map and in the
  // firm's list.
  if (!share || share.expiresAt < Date.now()) throw new Refusal(404, "Diesen Link gibt es nicht.");
  return share;
}

function showShare(request: Request) {
  const share = openShare(request);
  // Keeps the time of the first view, while `views` counts every one, reloads included.
  share.viewedAt ??= Date.now();
  share.views++;
  return { data: share.data, answer: share.answer };
}

function answerShare(request: Request) {
  const share = openShare(request);
  // The first answer stands, even if the page is open twice. Check and entry happen without a wait
  // between them, so two answers can't both pass.
  if (share.answer) throw new Refusal(409, "Das Angebot ist bereits beantwortet.");
  const { kind, data } = read(request);
  share.answer = { kind, at: Date.now(), data };
}

/**
 * Read anew for each request, so a changed page shows up without a restart.
 */
const source = (name: string) => {
  return readFileSync(joinPath(import.meta.dirname, "customer", name), "utf8");
};
const page = (): Content => ({ type: "text/html", content: source("page.html") });
const style = (): Content => ({ type: "text/css", content: source("page.css") });
/**
 * The browser gets `page.ts` with its types taken out. That file may therefore use only syntax
 * that can simply be removed, so no enums.
 */
const script = (): Content => {
  return { type: "text/javascript", content: stripTypeScriptTypes(source("page.ts")) };
};

// ---- Phones of the employees ----

const appUrl = ({ origin }: Request) => `${origin}/team`;

/**
 * A member has one invitation at a time: a new code makes the earlier one useless. It is valid for
 * seven days.
 */
function invite(request: Request, id: string, member: Member) {
  const code = newId();
  const expiresAt = Date.now() + 7 * DAY;
  member.invite = { id: code, expiresAt };
  return { id, invite: code, expiresAt, appUrl: appUrl(request) };
}

/**
 * The member exists before any phone does. `join` fills in the device and the times once the
 * invitation is taken.
 */
function addMember(request: Request) {
  const id = newId();
  const rest = {
    invite: null,
    activatedAt: null,
    lastSeen: null,
    device: "",
    push: false,
    pushes: 0,
  };
  const member: Member = { owner: request.owner, ...rest };
  request.state.members.set(id, member);
  return invite(request, id, member);
}

function listMembers(request: Request) {
  const { state, owner } = request;
  const items = listOf(state.members, owner).map(([id, member]) => {
    const { activatedAt, lastSeen, device, push } = member;
    // Letters of this phone that the firm has not yet acknowledged.
    const pending = [...state.inbox.values()].filter((letter) => letter.member === id).length;
    const inviteExpires = member.invite?.expiresAt ?? null;
    return { id, activatedAt, lastSeen, device, push, pending, inviteExpires };
  });
  return { appUrl: appUrl(request), items };
}

/**
 * Reading removes nothing; letters go when `clearInbox` gets their ids. A program that stops in
 * between is given them again. Of 25 letters it answers the oldest 20, with `more` set.
 */
function readInbox({ state: { inbox }, owner }: Request) {
  const letters = [...inbox.values()].filter((letter) => letter.owner === owner);
  const items = letters.slice(0, LETTERS_AT_ONCE);
  return {
    items: items.map(({ id, member, at, data }) => ({ id, member, at, data })),
    more: letters.length > items.length,
  };
}

function clearInbox(request: Request) {
  const { inbox } = request.state;
  for (const id of read(request).ids) {
    // Ids that are unknown or belong to another firm are passed over without an error.
    if (inbox.get(id)?.owner === request.owner) inbox.delete(id);
  }
}

/** A phone takes its invitation. */
function join(request: Request) {
  const { code, device, push = false } = read(request);
  // The phone knows just the code, so all members are searched for it.
  for (const [id, member] of request.state.members) {
    const now = Date.now();
    if (!member.invite || member.invite.id !== code || member.invite.expiresAt < now) continue;
    // Clearing `invite` lets a code work once. Joining again with a newer one overwrites the
    // device and both times.
    Object.assign(member, { invite: null, activatedAt: now, lastSeen: now, device, push });
    return { member: id };
  }
  throw new Refusal(404, "Diese Einladung gilt nicht mehr.");
}

/**
 * Stands in for the session check on the phones' open routes: the id in the path is all a phone
 * shows. Each call also counts as a sign of life. Once the member is deleted, the phone is
 * refused.
 */
function memberOf({ state: { members }, path: [id = ""] }: Request): Member {
  const member = members.get(id);
  if (!member) throw new Refusal(404, "Dieses Handy ist abgemeldet.");
  member.lastSeen = Date.now();
  return member;
}

/**
 * The owner comes from the member, because a phone has no session; `readInbox` finds the letter by
 * it. Each request makes a new letter, even for a message sent twice.
 */
function drop(request: Request) {
  const { owner } = memberOf(request);
  const id = newId();
  const [member = ""] = request.path;
  request.state.inbox.set(id, { id, owner, member, at: Date.now(), data: read(request) });
  return { id };
}

// ---- All of them ----

/** A star stands for any part of the path. */
export const ROUTES: Record<string, Route> = {
  "POST /v1/accounts": { answer: openAccount, isOpen: true },
  "POST /v1/sessions": { answer: signIn, isOpen: true },
  "DELETE /v1/sessions": { answer: ({ state, token }) => void state.sessions.delete(token) },
  "PUT /v1/backups": { answer: keepBackup, stores: true },
  "GET /v1/backups": { answer: listBackups },
  "GET /v1/backups/*": {
    answer: (request) => {
      return { type: "application/json", content: own(request.state.backups, request).text };
    },
  },

  "GET /v1/sync": {
    answer: ({ state, owner }) => ({
      items: listOf(state.channels, owner).map(([ch]) => ({ ch })),
    }),
  },
  "POST /v1/sync/*/ops": { answer: addEntries, stores: true },
  "GET /v1/sync/*/ops": { answer: entriesAfter },
  "GET /v1/sync/*/snapshot": { answer: snapshotOf },
  "PUT /v1/sync/*/snapshot": { answer: keepSnapshot, stores: true },
  "POST /v1/sync/*/numbers": { answer: giveNumbers },
  "GET /v1/sync/*/files": { answer: measureFiles },
  "POST /v1/sync/*/files/have": {
    // Tells which of the asked files are already here, so the caller need send only the others.
    answer: (request) => {
      const { files } = channelOf(request);
      return { have: read(request).ids.filter((id: string) => files.has(id)) };
    },
  },
  "GET /v1/sync/*/files/*": { answer: fileOf },
  "PUT /v1/sync/*/files/*": {
    // `void` hides the map that `set` returns, so the answer is `{}`.
    answer: (request) => void channelOf(request).files.set(request.path[1] ?? "", request.body),
    stores: true,
  },
  "DELETE /v1/sync/*/files/*": {
    answer: (request) => void channelOf(request).files.delete(request.path[1] ?? ""),
  },

  "POST /v1/shares": { answer: addShare, stores: true },
  "GET /v1/shares": { answer: listShares },
  "DELETE /v1/shares/*": {
    answer: (request) => {
      // Called for its refusal alone, since `delete` asks nobody whose share it is.
      own(request.state.shares, request);
      request.state.shares.delete(request.path[0] ?? "");
    },
  },
  "GET /p/*": { answer: page, isOpen: true },
  "GET /customer/page.css": { answer: style, isOpen: true },
  "GET /customer/page.js": { answer: script, isOpen: true },
  "GET /p/*/offer": { answer: showShare, isOpen: true },
  "POST /p/*/answer": { answer: answerShare, isOpen: true },

  "POST /v1/mobile/members": { answer: addMember },
  "GET /v1/mobile/members": { answer: listMembers },
  "POST /v1/mobile/members/*/invite": {
    // `own` runs before `invite` does, so a stranger's request changes no code.
    answer: (request) =>
      invite(request, request.path[0] ?? "", own(request.state.members, request)),
  },
  "DELETE /v1/mobile/members/*": {
    answer: (request) => {
      // Refuses a stranger before the deletion. Letters already in the inbox stay there for the
      // firm to read.
      own(request.state.members, request);
      request.state.members.delete(request.path[0] ?? "");
    },
  },
  "PUT /v1/mobile/members/*/profile": {
    answer: (request) => {
      own(request.state.members, request).profile = read(request);
    },
  },
  "POST /v1/mobile/members/*/push": {
    // Just counts; no push goes out to a phone.
    answer: (request) => {
      own(request.state.members, request).pushes++;
    },
  },
  "GET /v1/mobile/inbox": { answer: readInbox },
  "POST /v1/mobile/inbox/ack": { answer: clearInbox },
  "POST /v1/phones": { answer: join, isOpen: true },
  "GET /v1/phones/*/profile": {
    answer: (request) => memberOf(request).profile ?? null,
    isOpen: true,
  },
  "POST /v1/phones/*/messages": { answer: drop, isOpen: true },
};
