// How offices, tasks and cases look in every list: state, deadline, checklist, the way to the portal.

import type { ComponentChildren } from "preact";
import { daysBetween, fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import {
  type InsuranceOffice,
  isSuva,
  TASK,
  type TaskStatus,
} from "../../../core/staff/offices.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import { Badge, Button, toast } from "../../ui/index.tsx";

export function StatusBadge({ status }: { status: TaskStatus }) {
  const { tone, label } = TASK[status];
  return <Badge tone={tone}>{t(label)}</Badge>;
}

/**
 * A function and not a constant, so the labels are translated at each call and not once when the
 * module loads. The pairs follow the order of TASK.
 */
export const STATUS_CHOICES = () =>
  (Object.keys(TASK) as TaskStatus[]).map((status) => [status, t(TASK[status].label)] as const);

/**
 * In days; a deadline exactly this far ahead still counts as soon.
 */
const SOON = 14;

/** None without a date. */
export function dueTone(due: ISODate | ""): "red" | "amber" | "green" | undefined {
  if (!due) return undefined;
  const left = daysBetween(todayISO(), due);
  // Yesterday gives -1 and is red; today gives 0 and is amber, as is a date 14 days ahead; from 15
  // days on it is green.
  return left < 0 ? "red" : left <= SOON ? "amber" : "green";
}

export function Due({ due, status }: { due: ISODate | ""; status: TaskStatus }) {
  // What is done is green, however long ago it was due. Without a date the tone may be undefined,
  // but then nothing is drawn.
  const tone = status === "erledigt" ? "green" : dueTone(due);
  return due ? <span class={`badge bare ${tone}`}>{fmtDate(due)}</span> : null;
}

/** How much of a checklist is done. */
export function Share({ done, of }: { done: number; of: number }) {
  // An empty checklist gives 0% instead of dividing by zero; 3 of 4 gives 75%.
  return (
    <span class="progress share">
      <i style={{ width: `${of > 0 ? (100 * done) / of : 0}%` }} />
    </span>
  );
}

interface EntryProps {
  status: TaskStatus;
  title: ComponentChildren;
  facts: readonly (string | false | undefined)[];
  onOpen(): unknown;
  /** At the right. */
  children?: ComponentChildren;
}

/** A line of a short list that opens what it tells of. */
export function Entry({ status, title, facts, onOpen, children }: EntryProps) {
  // The whole line is one button, so a click on the children opens the entry too.
  return (
    <li>
      <button type="button" onClick={onOpen}>
        <StatusBadge status={status} />
        <span>
          <b>{title}</b>
          <small>{facts.filter(Boolean).join(" · ")}</small>
        </span>
        {children}
      </button>
    </li>
  );
}

// ---- The portal ----

export function openPortal(link: string): unknown {
  // The scheme must be https, in upper or lower case. Anything else, such as http: or javascript:,
  // ends with a message and opens nothing.
  if (!/^https:\/\//i.test(link)) {
    return toast(t("Bitte einen Link mit https:// eintragen."), { kind: "err" });
  }
  const bridge = host();
  // Where there is a host, it opens the link; otherwise a new tab does, and noopener keeps that
  // page from reaching back to this window.
  return bridge ? bridge.openExternal(link) : window.open(link, "_blank", "noopener");
}

/** Nothing without a link. */
export function PortalButton({ office, cls }: { office: InsuranceOffice; cls?: string }) {
  const { portal } = office;
  if (!portal) return null;
  return (
    <Button cls={cls} icon="external" onClick={() => openPortal(portal)}>
      {isSuva(office) ? t("mySuva öffnen") : t("Portal öffnen")}
    </Button>
  );
}
