// The phones that the service knows, and which of them are in use.

import { follow, type MemberList, readMembers } from "../../../core/cloud/phones/members.ts";
import { Failure } from "../../../core/failures.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { ask } from "../account.ts";
import { hasPhone, M } from "./own.ts";

export const pathOf = (member: string) => `/v1/mobile/members/${encodeURIComponent(member)}`;

export async function refreshMembers(): Promise<MemberList> {
  const askedAt = Date.now();
  const list = readMembers(await ask("GET", "/v1/mobile/members"));
  if (!list) throw new Failure("cloud:away");
  const phones = M();
  let isChanged = list.appUrl !== "" && list.appUrl !== phones.appUrl;
  if (isChanged) phones.appUrl = list.appUrl;
  for (const { mobile } of firm().employees.filter(hasPhone)) {
    // The list may be older than an invitation that was made meanwhile.
    if (Math.max(mobile.createdAt, mobile.invite?.at ?? 0) >= askedAt) continue;
    if (follow(mobile, list)) isChanged = true;
  }
  if (isChanged) save();
  return list;
}
