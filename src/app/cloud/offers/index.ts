// Offers that customers accept online.

import { linkTo } from "../../../core/cloud/offer.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { account } from "../account.ts";

export { isChanged as changed } from "../../../core/cloud/offer.ts";
export { termsHash as hash } from "../../../core/documents/terms.ts";
export { shareDialog as dialog } from "./dialog.tsx";
export { giveUp, send, startSync, sync, withdraw } from "./links.ts";
export { payload } from "./page.ts";

/**
 * Empty for an offer that has no link. Otherwise it follows the account's present address, so the
 * result may change although the offer stays the same.
 */
export const link = ({ online }: Doc) => (online ? linkTo(account().url, online) : "");
