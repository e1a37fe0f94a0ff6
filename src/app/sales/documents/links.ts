// Offers that a customer can accept online. The part of the program that makes those links tells how to end one.

import type { Doc, StoredStatus } from "../../../core/documents/doc.ts";

let withdraw: ((offer: Doc) => Promise<unknown>) | null = null;

export function setOnlineLinks(links: { withdraw(offer: Doc): Promise<unknown> }): void {
  withdraw = links.withdraw;
}

/** A customer must not accept what the firm has taken back. An answer that is there already stays with the offer. */
export function endsLink({ online }: Doc, next: StoredStatus): boolean {
  return Boolean(online && !online.answer) && (next === "entwurf" || next === "abgelehnt");
}

export async function withdrawLink(offer: Doc): Promise<void> {
  if (offer.online) await withdraw?.(offer);
}
