// What tells more of the works before: a part may only be their quantity, size, room, surface or verb.

import { takeStill, takeWater } from "./beside.ts";
import { takeDetail, takeLaid, takeMore } from "./details.ts";
import { takePrice, takePriceOf } from "./price.ts";
import {
  takeFigure,
  takeMaterial,
  takeOther,
  takeSize,
  takeThings,
  takeTotal,
} from "./quantity.ts";
import type { Reading, Told } from "./reading.ts";
import { takeCleaned, takeRoom } from "./room.ts";
import { takeSurface } from "./surface.ts";
import { takeCause, takeGone, takeRest, takeSwap } from "./thing.ts";
import { takeVerb } from "./verb.ts";

/** Whether a part is no work of its own. What it tells is with the others then. */
export const isTaken = (reading: Reading, said: Told) => TAKING.some((take) => take(reading, said));

/** Tried in this order. */
const TAKING = [
  takePriceOf,
  takeSwap,
  takeGone,
  takeRest,
  takeLaid,
  takeMore,
  takeDetail,
  takeCause,
  takeWater,
  takeStill,
  takeMaterial,
  takeSize,
  takeTotal,
  takePrice,
  takeFigure,
  takeSurface,
  takeThings,
  takeOther,
  takeCleaned,
  takeRoom,
  takeVerb,
];
