// The firm's cloud account, and everything that works through it.

import { isChanged } from "../../core/cloud/offer.ts";
import { addAfterSave } from "../data/saving/index.ts";
import { addWork } from "../data/work.ts";
import { addSafeguard } from "../frame/band.tsx";
import { setOnlineLinks } from "../sales/documents/links.ts";
import { join } from "../sales/editor/index.tsx";
import { account, connected } from "./account.ts";
import { afterSave } from "./backups.ts";
import { shareDialog } from "./offers/dialog.tsx";
import { giveUp, startSync } from "./offers/links.ts";

export { account, ask, askFor, authKey, connect, connected, disconnect } from "./account.ts";
export { afterSave, backupNow, list } from "./backups.ts";
export { CloudTab } from "./card.tsx";
export { type Joins, join } from "./joins.ts";
export { shareDialog } from "./offers/dialog.tsx";
export { send, startSync, sync, withdraw } from "./offers/links.ts";
export { api, request } from "./request.ts";
export { restoreDialog } from "./restore.tsx";

addAfterSave(afterSave);
// An account that takes no backups keeps nothing safe.
addSafeguard(() => connected() && account().auto !== false && !account().lastError);
setOnlineLinks({ withdraw: giveUp });
join({ isChangedOnline: isChanged, shareOnline: shareDialog });
addWork(startSync);
