// The phones of the staff: what happens on a site arrives in the office by itself, and what the office decides reaches
// the site.

import { profileOf } from "../../../core/cloud/phones/profile.ts";
import * as scope from "../../../core/cloud/phones/scope.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";
import { addWork } from "../../data/work.ts";
import { join as joinFleet } from "../../fleet/joins.ts";
import { join } from "../../staff/joins.ts";
import { connected } from "../account.ts";
import { PhoneCard } from "./card.tsx";
import { fetchNow, Unfetched } from "./host.tsx";
import { kick, start } from "./inbox.ts";
import { labels } from "./labels.ts";
import { revoke } from "./revoke.ts";
import "./office.ts";

export { isLead } from "../../../core/cloud/phones/access.ts";
export { allowed } from "../../../core/cloud/phones/scope.ts";
export { apply } from "./apply.ts";
export { open, seal } from "./envelope.ts";
export { APPLY, handle } from "./handlers.ts";
export { fetchNow } from "./host.tsx";
export { kick, start, sync, syncAnew } from "./inbox.ts";
export { invite } from "./invite.ts";
export { labels } from "./labels.ts";
export { refreshMembers } from "./members.ts";
export { isHost, link, M, vehicleLink } from "./own.ts";
export { publish } from "./publish.ts";
export { revoke } from "./revoke.ts";

/**
 * The firm is read at the moment of the call, so the profile holds the records as they are now.
 */
export const profile = (employee: Employee) => profileOf(firm(), employee);

/**
 * The default is evaluated at each call too; a caller with other data at hand can pass that
 * instead.
 */
export const sitesOf = (employee: Employee, data = firm()) => scope.sitesOf(data, employee);

// Only the function is handed over here; this line itself starts nothing.
addWork(start);
join({
  phones: {
    isConnected: connected,
    fetch: fetchNow,
    kick,
    Trouble: Unfetched,
    // Only ids leave here. The wrapper takes one argument, so an index passed along by `map` can't
    // end up as `data`.
    sitesOf: (employee) => sitesOf(employee).map(({ id }) => id),
  },
  phone: { Card: PhoneCard },
  endAccess: revoke,
});
// `labels` asks `connected` once more, as the connection may end between the offer and the click.
joinFleet({ labels: { isOffered: connected, print: labels } });
