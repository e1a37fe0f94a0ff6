// Gives an employee's phone access: its key reaches him in the link of the invitation, and nobody else.

import { byId, isRecord } from "../../../core/base/records.ts";
import { newAccess, type PhoneInvite, type PhoneRole } from "../../../core/cloud/phones/access.ts";
import { Failure } from "../../../core/failures.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { can, readOnly } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { ask } from "../account.ts";
import { newLinkKey } from "../linkKey.ts";
import { knowComputer } from "../sync/computer.ts";
import { runAnew as exchange } from "../sync/index.ts";
import { kick } from "./inbox.ts";
import { pathOf } from "./members.ts";
import { link, M } from "./own.ts";
import { publish } from "./publish.ts";

export function mayManage(): boolean {
  return can("hr") && !readOnly();
}

function employeeOf({ id }: Pick<Employee, "id">): Employee {
  if (!mayManage()) throw new Failure("user:rights");
  const employee = byId(firm().employees, id);
  if (!employee) throw new Failure("record:gone");
  return employee;
}

const MOST_OLD_KEYS = 2;

/** Answers the link. A phone that has access keeps it until the new one uses the invitation. */
export async function invite(ref: Pick<Employee, "id">): Promise<string> {
  employeeOf(ref);
  // Another computer may have done so, and its phone be in use.
  await exchange("timer");
  const { mobile } = employeeOf(ref);
  const member = mobile?.gone ? "" : (mobile?.id ?? "");
  const computer = await knowComputer();
  const path = member ? `${pathOf(member)}/invite` : "/v1/mobile/members";
  const answer = readAnswer(await ask("POST", path));

  const employee = byId(firm().employees, ref.id);
  if (!employee || (member && employee.mobile?.id !== member)) {
    // He was deleted, or his access ended, while the service answered.
    if (!member) await ask("DELETE", pathOf(answer.id));
    throw new Failure("record:gone");
  }
  const phones = M();
  phones.host ||= computer;
  phones.appUrl = answer.appUrl || phones.appUrl;
  const key = newLinkKey();
  if (member && employee.mobile) {
    const { key: last, old } = employee.mobile;
    const keys = [last, ...old].slice(0, MOST_OLD_KEYS);
    Object.assign(employee.mobile, { key, old: keys, ph: "", invite: answer.invite });
  } else {
    const role = employee.mobileRole ?? "";
    employee.mobile = newAccess({ role, id: answer.id, key, invite: answer.invite });
  }
  employee.updatedAt = Date.now();
  save();
  await publish(employee, true);
  save();
  // Other computers fetch too, and delete what they can't read.
  await exchange("save");
  return link(employee);
}

interface Answer {
  /** Only of a new member. */
  id: string;
  invite: PhoneInvite;
  appUrl: string;
}

function readAnswer(answer: unknown): Answer {
  const { id, invite, expiresAt, appUrl } = isRecord(answer) ? answer : {};
  if (typeof invite !== "string" || !invite) throw new Failure("cloud:away");
  const text = (value: unknown) => (typeof value === "string" ? value : "");
  return {
    id: text(id),
    invite: { id: invite, expires: Number(expiresAt) || 0, at: Date.now() },
    appUrl: text(appUrl),
  };
}

/** The phone shows what belongs to the role soon after; the next phone gets the same one. */
export function setRole(ref: Pick<Employee, "id">, role: PhoneRole): void {
  const employee = employeeOf(ref);
  employee.mobileRole = role;
  if (employee.mobile) Object.assign(employee.mobile, { role, ph: "" });
  employee.updatedAt = Date.now();
  save();
  kick();
}
