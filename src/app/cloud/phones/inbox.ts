// Fetches what the phones have sent, takes it over, and tells the phones what has changed for them. A message is deleted
// at the service only when what became of it is on the disk.

import { debounce } from "../../../core/base/queue.ts";
import { byId, isRecord } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { forgetSeen, logEvent } from "../../../core/cloud/phones/access.ts";
import type { Result } from "../../../core/cloud/phones/message.ts";
import type { Blob64 } from "../../../core/data/meta.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import { forgetPositions, prune } from "../../../core/staff/attendance/index.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { onChange } from "../../base/changes.ts";
import { t, tn } from "../../base/i18n.ts";
import { nextTask } from "../../base/nextTask.ts";
import { canView, readOnly } from "../../base/roles.ts";
import { firm, S } from "../../base/state.ts";
import { flush, save } from "../../data/session.ts";
import { go, guarded, parse, render } from "../../frame/router.tsx";
import { bookFinished } from "../../staff/attendance/changes.ts";
import { type ToastOptions, toast } from "../../ui/index.tsx";
import { ask, connected } from "../account.ts";
import { list as listBackups } from "../backups.ts";
import { knowComputer } from "../sync/computer.ts";
import { runAnew as exchange } from "../sync/index.ts";
import { apply } from "./apply.ts";
import { open } from "./envelope.ts";
import { refreshMembers } from "./members.ts";
import { isBehind, lookUp } from "./others.ts";
import { hasPhone, isHost, M, type WithPhone } from "./own.ts";
import { publish } from "./publish.ts";

const FIRST = 6000;
const PAUSE = 2 * 60_000;
const SOON = 4000;
const MOST_PAGES = 5;
/** Over a weekend. What nobody fetches keeps the newer messages from being listed. */
const LEFT_TO_OTHERS = 3 * 86_400_000;

interface Run {
  results: Result[];
  /** What has ended it early, or keeps a message waiting. */
  error?: unknown;
  /** Whether another firm uses the account, once asked for. */
  isShared?: boolean;
}

let running: Promise<Run> | undefined;

interface Options {
  quiet?: boolean;
  /** In place of the computer that fetches otherwise, which may be switched off or replaced by this one. */
  stepsIn?: boolean;
}

/** Answers what the phones have told; nothing while another run is under way. */
export async function sync(options: Options = {}): Promise<Result[]> {
  if (running) return [];
  const { results, error } = await begin(options);
  if (error) console.warn(error);
  return results;
}

/** For whatever must be known to the phones, or from them: a run that is under way may have begun too early. */
export async function syncAnew(options: Options = {}): Promise<Result[]> {
  // Somebody else may have waited for the same run, and begun the next one.
  while (running) await running;
  return sync({ quiet: true, ...options });
}

function begin(options: Options): Promise<Run> {
  running = runOnce(options).finally(() => {
    running = undefined;
  });
  return running;
}

/** The run that is under way, or else a new one. */
export const thisRun = (): Promise<Run> => running ?? begin({});

export const isWanted = () =>
  connected() && S.user !== null && !readOnly() && firm().employees.some(hasPhone);

async function runOnce({ quiet, stepsIn }: Options): Promise<Run> {
  const run: Run = { results: [] };
  if (!isWanted()) {
    forgetWays();
    return run;
  }
  await knowComputer();
  if (!isHost() && !stepsIn) return run;
  try {
    await takeAll(run);
    await refreshMembers();
    await tidy();
    await publishAll();
  } catch (error) {
    run.error = error;
  }
  if (!quiet) announce(run.results.filter(({ silent }) => !silent));
  if (run.results.length > 0 && !S.locked && !guarded) render(true);
  return run;
}

// ---- Messages ----

interface Item {
  id: string;
  member: string;
  at: number;
  data: Blob64;
}

async function takeAll(run: Run): Promise<void> {
  // What could not be taken may come again with the next page.
  const tried = new Set<string>();
  for (let page = 0; page < MOST_PAGES; page++) {
    const answer = await ask("GET", "/v1/mobile/inbox");
    const { items, more } = isRecord(answer) ? answer : {};
    const fresh = readItems(items).filter(({ id }) => !tried.has(id));
    const ids: string[] = [];
    // Another computer may fetch too. Of a site that both have changed only one version would stay.
    if (fresh.length > 0) await exchange("timer");
    for (const item of fresh) {
      tried.add(item.id);
      if (await take(item, run)) ids.push(item.id);
    }
    if (run.results.length > 0) save();
    if (ids.length > 0) {
      // What an earlier run has taken may still wait for the disk.
      if (!(await flush())) throw new Failure("firm:unsaved");
      await exchange("save");
      await ask("POST", "/v1/mobile/inbox/ack", { ids });
    }
    if (more !== true || fresh.length === 0) return;
  }
}

function readItems(items: unknown): Item[] {
  const list = Array.isArray(items) ? items.filter(isRecord) : [];
  return list.map(({ id, member, at, data }) => ({
    id: String(id),
    member: String(member),
    at: Number(at) || Date.now(),
    data: data as Blob64,
  }));
}

const senderOf = ({ member }: Item) =>
  firm()
    .employees.filter(hasPhone)
    .find(({ mobile }) => mobile.id === member);

/** Answers whether the service may forget it. */
async function take(item: Item, run: Run): Promise<boolean> {
  try {
    const sender = await lookUp(() => senderOf(item));
    if (!sender) return !(await isOfOthers(item, run));
    const result = await takeFrom(sender, item);
    if (result) run.results.push(result);
    return true;
  } catch (error) {
    // It comes again.
    if (codeOf(error)) run.error = error;
    else console.error(error);
    return false;
  }
}

/** Two firms may share an account: then it holds backups of both. */
async function isOfOthers({ at }: Item, run: Run): Promise<boolean> {
  if (Date.now() - at > LEFT_TO_OTHERS) return false;
  const { name } = firm().settings.company;
  run.isShared ??= (await listBackups()).some((backup) => backup.firm !== name);
  return run.isShared;
}

async function takeFrom(sender: WithPhone, item: Item): Promise<Result | null> {
  // Another computer may have invited him anew, with another key.
  const message = await lookUp(() => openItem(sender, item));
  if (message !== undefined) return apply(sender, message, item.at);
  const told = { text: t("Meldung vom Handy nicht lesbar"), warn: t("Nicht übernommen.") };
  const about = { mid: item.id, empId: sender.id, kind: "unknown", ref: "", href: "" };
  return logEvent(M(), { ...about, ...told });
}

/** A phone that was invited anew may have sealed it before. */
async function openItem({ mobile }: Employee, { data, member }: Item): Promise<unknown> {
  for (const key of mobile ? [mobile.key, ...mobile.old] : []) {
    try {
      return await open(key, "in", member, data);
    } catch {}
  }
  return undefined;
}

// ---- What follows ----

const HALF_A_DAY = 12 * 3_600_000;

let isStirred = true;
onChange(() => {
  isStirred = true;
});

/** Both look through all stamps, which is for nothing while nobody has changed anything. */
async function tidy(): Promise<void> {
  const phones = M();
  const isNoted = !isHost() || Date.now() - (phones.hostAt ?? 0) < HALF_A_DAY;
  if (!isNoted) phones.hostAt = Date.now();
  let isChanged = forgetSeen(phones) || !isNoted;
  if (isStirred) {
    isStirred = false;
    await nextTask();
    isChanged = prune(firm()) > 0 || isChanged;
    await nextTask();
    isChanged = bookFinished() > 0 || isChanged;
  }
  if (isChanged) save();
}

/** What phones once told is forgotten in time, also when the firm has left the service or locked its last phone. */
function forgetWays(): void {
  if (!isStirred || S.user === null || readOnly()) return;
  isStirred = false;
  if (forgetPositions(firm()) > 0) save();
}

async function publishAll(): Promise<void> {
  // A phone would be shown what was true before; a newer window may have the firm.
  if (isBehind() || !(await flush())) return;
  for (const employee of firm().employees.filter(hasPhone)) {
    await nextTask();
    try {
      if (await publish(employee)) save();
    } catch (error) {
      console.warn(error);
    }
  }
}

function announce(results: readonly Result[]): void {
  // What was refused has nothing to refer to, and must not be counted as taken.
  const refused = results.filter(({ ref }) => !ref);
  for (const last of new Map(refused.map((result) => [result.empId, result])).values()) tell(last);
  const taken = results.filter(({ ref }) => ref);
  const last = taken.at(-1);
  if (!last) return;
  const n = taken.length;
  if (n === 1) tell(last);
  else {
    toast(tn(n, "{n} Meldung vom Handy übernommen.", "{n} Meldungen vom Handy übernommen."), {
      action: leadTo(t("Anzeigen"), `#/mitarbeiter/${last.empId}?tab=handy`),
    });
  }
}

function tell({ empId, text, warn, href = "" }: Result): void {
  const name = empName(byId(firm().employees, empId));
  toast(`${name} (${t("Handy")}): ${joined(" – ", text, warn)}`, {
    kind: warn ? "info" : "ok",
    action: leadTo(t("Öffnen"), href),
  });
}

/** Not everybody may see everything. */
function leadTo(label: string, href: string): ToastOptions["action"] {
  return href && canView(parse(href).name) ? { label, fn: () => go(href) } : undefined;
}

// ---- When ----

/** After a change that phones show; several in a row lead to one run. */
export const kick = debounce(() => void syncAnew(), SOON);

let isStarted = false;

export function start(): void {
  if (isStarted) return;
  isStarted = true;
  setTimeout(sync, FIRST);
  setInterval(sync, PAUSE);
}
