// Site protocols as the screens change them, found anew at every write: a phone or another computer may have replaced
// the site meanwhile.

import { byId } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import * as meeting from "../../../core/sites/meeting.ts";
import type { Protocol } from "../../../core/sites/protocol.ts";
import type { Site } from "../../../core/sites/site.ts";
import { firm, S } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import { langOf } from "../../sales/output/index.ts";
import { change, siteOf } from "../records.ts";

export interface Place {
  siteId: string;
  id: string;
}

export const user = () => S.user?.name ?? "";

export function protocolOf({ siteId, id }: Place): Protocol | undefined {
  return byId(siteOf(siteId)?.pvs, id);
}

export function update(place: Place, run: (protocol: Protocol, site: Site) => unknown): void {
  change(place.siteId, (site) => {
    const protocol = byId(site.pvs, place.id);
    if (!protocol) throw new Failure("record:gone");
    run(protocol, site);
  });
}

/** A closed protocol stays as it is, also when somebody else closed it a moment ago. */
export function edit(place: Place, run: (protocol: Protocol, site: Site) => unknown): void {
  if (!protocolOf(place)?.final) update(place, run);
}

/** The next protocol of a site. */
export function create(siteId: string): void {
  let id = "";
  change(siteId, (site) => {
    const lang = langOf({ customerId: site.customerId });
    ({ id } = meeting.create(site, firm(), { by: user(), lang }));
  });
  if (id) go(`/baustellen/${siteId}/protokoll/${id}`);
}
