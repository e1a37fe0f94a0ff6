// Links under which customers accept offers: making one, ending it, fetching what they have answered.

import { todayISO } from "../../../core/base/dates.ts";
import { clone, isRecord } from "../../../core/base/records.ts";
import { expiryOf, readAnswer } from "../../../core/cloud/offer.ts";
import { custName } from "../../../core/data/index.ts";
import type { Blob64 } from "../../../core/data/meta.ts";
import type { Doc, OnlineAnswer, OnlineOffer } from "../../../core/documents/doc.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import { t } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { readOnly, save } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { find, note, patch, settled } from "../../sales/documents/store.ts";
import * as native from "../../sales/native.ts";
import { custOf } from "../../sales/output/index.ts";
import { toast } from "../../ui/index.tsx";
import { account, ask, connected } from "../account.ts";
import { newLinkKey } from "../linkKey.ts";
import { open, payload, seal } from "./page.ts";

type Ref = Pick<Doc, "id">;

/** Whoever only reads must not end a customer's link. */
function needWriter(): void {
  if (readOnly()) throw new Failure("user:rights");
}

/** The offer as it is stored by now. */
function stored({ id }: Ref): Doc {
  const offer = find(id);
  if (!offer) throw new Failure("doc:gone");
  return offer;
}

// ---- Making and ending ----

/** A link that is open ends: the customer has one version of the offer, the newest. */
export async function send(ref: Ref): Promise<void> {
  needWriter();
  await refuseAnswered(ref);
  // What the customer gets is what the hash is of, whatever changes meanwhile.
  const offer = clone(stored(ref));
  const key = newLinkKey();
  const page = await payload(offer);
  const data = await seal(key, page);
  const asked = expiryOf(offer.validUntil, todayISO());
  if (offer.online) {
    await end(offer.online.id);
    // Should the new one fail, nobody is shown a link that leads nowhere.
    patch(offer.id, (doc) => {
      doc.online = null;
    });
  }
  const answer = await ask("POST", "/v1/shares", { kind: "offer", data, expiresAt: asked });
  if (!isRecord(answer) || typeof answer.id !== "string") throw new Failure("cloud:away");
  const { id, expiresAt } = answer;
  const changed = patch(offer.id, (doc) => {
    doc.online = {
      ...{ id, key, hash: page.hash, sentAt: Date.now() },
      expiresAt: Number(expiresAt) || asked,
      ...{ viewedAt: null, views: 0, answer: null },
    };
    if (doc.status === "entwurf") doc.status = "offen";
    note(doc, "online");
  });
  if (changed) settled(offer.id);
  // Deleted while its link was made.
  else await end(id);
}

/** What the customer has answered in the meantime counts. */
async function refuseAnswered(ref: Ref): Promise<void> {
  if (stored(ref).online) await sync();
  if (stored(ref).online?.answer) throw new Failure("offer:answered");
}

export async function withdraw(ref: Ref): Promise<void> {
  needWriter();
  await refuseAnswered(ref);
  await close(ref);
}

/** For an offer that the firm deletes or takes back. That works offline too; an answer it hasn't seen yet stops it once. */
export async function giveUp(ref: Ref): Promise<void> {
  if (!stored(ref).online?.answer) {
    await sync().catch(console.warn);
    if (stored(ref).online?.answer) throw new Failure("offer:answered");
  }
  await close(ref);
}

async function close(ref: Ref): Promise<void> {
  const { online } = stored(ref);
  if (!online) return;
  await end(online.id);
  patch(ref.id, (doc) => {
    doc.online = null;
    note(doc, "online-withdrawn");
  });
}

/** Out of reach, the service is told later. */
async function end(id: string): Promise<void> {
  if (await isGone(id)) return;
  const mine = account();
  mine.ended = [...(mine.ended ?? []), id];
  save();
}

async function endRest(): Promise<void> {
  const mine = account();
  for (const id of mine.ended ?? []) {
    if (!(await isGone(id))) return;
    mine.ended = mine.ended?.filter((other) => other !== id);
    save();
  }
}

async function isGone(id: string): Promise<boolean> {
  try {
    await ask("DELETE", `/v1/shares/${encodeURIComponent(id)}`);
    return true;
  } catch (error) {
    return codeOf(error) === "cloud:missing";
  }
}

// ---- Answers ----

let running: Promise<Doc[]> | undefined;

/** Answers the offers that were answered. Whoever asks while it runs gets the same. */
export function sync(): Promise<Doc[]> {
  running ??= fetchAnswers().finally(() => {
    running = undefined;
  });
  return running;
}

const isWaiting = ({ type, online }: Doc) =>
  type === "angebot" && Boolean(online && !online.answer);

async function fetchAnswers(): Promise<Doc[]> {
  // An answer is told once: to somebody who may see offers.
  if (!connected() || readOnly() || !canView("editor")) return [];
  await endRest();
  if (!firm().docs.some(isWaiting)) return [];
  const shares = readShares(await ask("GET", "/v1/shares"));
  const answered: Answered[] = [];
  for (const { id, online } of firm().docs.filter(isWaiting)) {
    const share = online && shares.get(online.id);
    if (!share) continue;
    const said = share.answer && (await read(online, share.answer));
    const doc = find(id);
    // Its link may have ended while the answer was opened.
    if (!doc?.online || doc.online.id !== online.id || doc.online.answer) continue;
    const { viewedAt, views } = doc.online;
    if (!said && views === share.views && (viewedAt || !share.viewedAt)) continue;
    doc.online.viewedAt ??= share.viewedAt;
    doc.online.views = share.views;
    if (said) {
      take(doc, doc.online, said);
      answered.push({ doc, ...said });
    }
    save();
    // The signature stands on paper too.
    if (said) native.autoSave(doc);
  }
  for (const answer of answered) tell(answer);
  return answered.map(({ doc }) => doc);
}

interface Said {
  answer: OnlineAnswer;
  /** Whoever wrote it had the link. */
  isReadable: boolean;
}

interface Answered extends Said {
  doc: Doc;
}

interface Share {
  viewedAt: number | null;
  views: number;
  answer: { kind: OnlineAnswer["kind"]; at: number; data: unknown } | null;
}

function readShares(answer: unknown): Map<unknown, Share> {
  const items =
    isRecord(answer) && Array.isArray(answer.items) ? answer.items.filter(isRecord) : [];
  return new Map(
    items.map(({ id, viewedAt, views, answer: said }) => {
      const isAnswer = isRecord(said) && (said.kind === "accept" || said.kind === "decline");
      const share: Share = {
        viewedAt: Number(viewedAt) || null,
        views: Number(views) || 0,
        answer: isAnswer
          ? {
              kind: said.kind as OnlineAnswer["kind"],
              at: Number(said.at) || Date.now(),
              data: said.data,
            }
          : null,
      };
      return [id, share];
    }),
  );
}

async function read(
  { key }: OnlineOffer,
  { kind, at, data }: NonNullable<Share["answer"]>,
): Promise<Said> {
  const said = await open(key, data as Blob64).catch((error) => {
    console.warn(error);
    return null;
  });
  return { answer: readAnswer(kind, at, said), isReadable: said !== null };
}

/** Two computers that fetch the same answer write the same record, so neither finds a conflict. */
function take(doc: Doc, online: OnlineOffer, { answer, isReadable }: Said): void {
  const { kind, at, name, note: info = "" } = answer;
  online.answer = answer;
  const isOpen = doc.status === "entwurf" || doc.status === "offen";
  if (kind === "accept") {
    if (isOpen && isReadable) doc.status = "angenommen";
    doc.history.push({ at, ev: "online-accept", by: name || CUSTOMER, info: "" });
  } else {
    if (isOpen) doc.status = "abgelehnt";
    doc.history.push({ at, ev: "online-decline", by: CUSTOMER, info });
  }
  doc.updatedAt = Math.max(doc.updatedAt, at);
}

const CUSTOMER = "Kunde";

function tell({ doc, answer, isReadable }: Answered): void {
  const n = doc.number;
  const c = custName(custOf(doc));
  const action = { label: t("Öffnen"), fn: () => go(`/dokument/${doc.id}`) };
  if (answer.kind === "decline") {
    toast(t("{c} hat das Angebot {n} abgelehnt.", { c, n }), { kind: "info", action });
  } else if (isReadable) {
    toast(t("{c} hat das Angebot {n} online angenommen.", { c, n }), { action });
  } else {
    const text = t(
      "Die Antwort auf das Angebot {n} ist nicht lesbar. Bitte fragen Sie den Kunden.",
      { n },
    );
    toast(text, { kind: "err", action });
  }
}

// ---- In the background ----

const FIRST = 4000;
const PAUSE = 5 * 60_000;

/** Nobody is told when it fails; the next one tries again. */
export function startSync(): void {
  const look = () => void sync().catch(console.warn);
  setTimeout(look, FIRST);
  setInterval(look, PAUSE);
}
