// The phones as the service lists them.

import { isRecord } from "../../base/records.ts";
import type { PhoneAccess } from "./access.ts";

export interface MemberList {
  appUrl: string;
  items: Member[];
}

type Member = Required<
  Pick<PhoneAccess, "id" | "activatedAt" | "lastSeen" | "device" | "push" | "pending">
> & { isInvited: boolean };

/** Null for an answer that is none: from it nobody could be told apart from a phone that is gone. */
export function readMembers(answer: unknown): MemberList | null {
  if (!isRecord(answer) || !Array.isArray(answer.items)) return null;
  const items = answer.items.filter(isRecord).map((item) => ({
    id: String(item.id),
    activatedAt: Number(item.activatedAt) || null,
    lastSeen: Number(item.lastSeen) || null,
    device: String(item.device ?? ""),
    push: Boolean(item.push),
    pending: Number(item.pending) || 0,
    isInvited: Boolean(item.inviteExpires),
  }));
  return { appUrl: typeof answer.appUrl === "string" ? answer.appUrl : "", items };
}

/** Answers whether its state has changed; being seen again is none. */
export function follow(access: PhoneAccess, { items }: MemberList): boolean {
  const { activatedAt, device, push, invite, gone = false } = access;
  const listed = items.find(({ id }) => id === access.id);
  if (!listed) {
    access.gone = true;
    return !gone;
  }
  const { id: _, isInvited, ...told } = listed;
  Object.assign(access, told, { gone: false });
  const isUsed = (told.activatedAt ?? 0) > (invite?.at ?? 0);
  if (isUsed || !isInvited) access.invite = null;
  return (
    gone ||
    activatedAt !== told.activatedAt ||
    device !== told.device ||
    push !== told.push ||
    invite !== access.invite
  );
}
