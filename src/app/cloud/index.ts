// The firm's cloud account, and everything that works through it.

import { addAfterSave } from "../data/saving/index.ts";
import { addWork } from "../data/work.ts";
import { addSafeguard } from "../frame/band.tsx";
import { setOnlineLinks } from "../sales/documents/links.ts";
import { join } from "../sales/editor/index.tsx";
import { account, connected } from "./account.ts";
import { afterSave } from "./backups.ts";
import * as share from "./offers/index.ts";

export { account, ask, askFor, connect, connected, disconnect } from "./account.ts";
export { authKey } from "./authKey.ts";
export { afterSave, backupNow, list } from "./backups.ts";
export { CloudTab } from "./card.tsx";
export { type Joins, join } from "./joins.ts";
export { api, request } from "./request.ts";
export { restoreDialog } from "./restore.tsx";

// Does nothing unless the account is connected, a backup is due and no other one is running.
addAfterSave(afterSave);
// An account that takes no backups keeps nothing safe.
addSafeguard(() => connected() && account().auto !== false && !account().lastError);
// giveUp rather than withdraw, because giving up an offer has to work offline too.
setOnlineLinks({ withdraw: share.giveUp });
// The editor gets these two handed in here and needs no import from the cloud folder for them.
join({ isChangedOnline: share.changed, shareOnline: share.dialog });
// Once started, it looks for answers after 4 seconds and then every 5 minutes.
addWork(share.startSync);
