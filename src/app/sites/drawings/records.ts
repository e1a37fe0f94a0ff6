// Drawings as the register changes them: uploads, new versions, what they are called.

import { byId } from "../../../core/base/records.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { isValid, notify } from "../../../core/sites/register.ts";
import { t } from "../../base/i18n.ts";
import { firm, S } from "../../base/state.ts";
import { joins } from "../../staff/joins.ts";
import { tellFailure, toast } from "../../ui/index.tsx";
import { change } from "../records.ts";
import { drop, store } from "./store.ts";

export const ACCEPT = ".pdf,application/pdf,image/png,image/jpeg,image/webp";

const START = 2500;
const READING_TIME = 9000;

/** To the office, and to the phones of those who work there. */
function announce(siteId: string, plan: Drawing, about: Parameters<typeof notify>[4]): void {
  notify(firm(), siteId, plan, S.user, about);
  joins.phones?.kick();
}

/** The list of a site may have been replaced since a drawing was shown. */
export function changePlan(siteId: string, id: string, run: (plan: Drawing) => unknown): void {
  change(siteId, (site) => {
    const plan = byId(site.plans, id);
    if (!plan) throw new Failure("record:gone");
    const wasValid = isValid(plan);
    run(plan);
    if (!wasValid && isValid(plan)) announce(siteId, plan, { isVersion: true });
  });
}

/** Answers what was added. */
export async function upload(siteId: string, files: readonly File[]): Promise<Drawing[]> {
  if (files.length === 0) return [];
  toast(t("Pläne werden gespeichert …"), { kind: "info", timeout: START });
  const added: Drawing[] = [];
  const failed: string[] = [];
  for (const file of files) {
    try {
      const plan = await store(siteId, file);
      await enter(siteId, plan);
      added.push(plan);
    } catch (error) {
      if (!isNoPlan(error)) {
        tellFailure(error, file.name);
        continue;
      }
      console.error(error);
      failed.push(file.name);
    }
  }
  if (failed.length > 0) tellRefused(failed);
  const [first] = added;
  if (first) {
    change(siteId, () => announce(siteId, first, { count: added.length }));
  }
  return added;
}

/** Everything else, such as a password or a full disk, has a reason of its own. */
function isNoPlan(error: unknown): boolean {
  const code = codeOf(error);
  return !code || code === "plan:file" || code === "pdf:damaged";
}

/** Nothing stays behind when the site, or what `more` changes, went meanwhile. */
async function enter(siteId: string, plan: Drawing, more?: () => unknown): Promise<void> {
  try {
    change(siteId, (site) => {
      more?.();
      site.plans = [...(site.plans ?? []), plan];
    });
  } catch (error) {
    await drop(plan);
    throw error;
  }
}

function tellRefused(names: readonly string[]): void {
  toast(
    t("Nicht übernommen: {f}. Erlaubt sind PDF, JPG, PNG und WebP bis 40 MB.", {
      f: names.join(", "),
    }),
    { kind: "err", timeout: READING_TIME },
  );
}

export type Naming = Required<Pick<Drawing, "title" | "no" | "rev" | "note">>;

/** The older version keeps its measurements in the archive. A refused file changes nothing. */
export async function replace(
  siteId: string,
  oldId: string,
  file: File,
  naming: Naming,
  tells: boolean,
): Promise<void> {
  const plan = await store(siteId, file);
  Object.assign(plan, naming, { prev: oldId });
  await enter(siteId, plan, () => {
    changePlan(siteId, oldId, (old) => {
      Object.assign(old, { status: "archiviert", archivedAt: Date.now() });
    });
    if (tells) announce(siteId, plan, { isVersion: true });
  });
}

export async function remove(siteId: string, plan: Drawing): Promise<void> {
  change(siteId, (site) => {
    site.plans = site.plans?.filter(({ id }) => id !== plan.id) ?? [];
  });
  await drop(plan);
}
