// What becomes of the messages of phones: each kind is turned into records where the office looks for them.

import type { Handlers } from "../message.ts";
import * as fleet from "./fleet.ts";
import type { Office } from "./office.ts";
import { pv } from "./protocol.ts";
import * as sites from "./sites.ts";
import * as staff from "./staff.ts";

export type { Filed, Office } from "./office.ts";
export { IMG, type Picture } from "./payload.ts";

/**
 * Binds one office to a table keyed by message kind, so a caller needs only the told message to
 * reach its handler. Handlers that wait for pictures or the weather give a promise, others the
 * outcome itself. `return` leads to `giveBack`, because a reserved word can't name a function.
 */
export const handlersOf = (office: Office): Handlers => ({
  expense: (told) => fleet.expense(office, told),
  take: (told) => fleet.take(office, told),
  return: (told) => fleet.giveBack(office, told),
  damage: (told) => fleet.damage(office, told),
  gear: (told) => staff.gear(office, told),
  stamp: (told) => staff.stamp(office, told),
  request: (told) => staff.request(office, told),
  weather: (told) => staff.weather(office, told),
  consent: (told) => staff.consent(office, told),
  sitephoto: (told) => sites.sitephoto(office, told),
  cost: (told) => sites.cost(office, told),
  task: (told) => sites.task(office, told),
  pv: (told) => pv(office, told),
});
