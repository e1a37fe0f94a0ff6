// The program may stay open over night. What was due tomorrow is due now, on every screen.

import { todayISO } from "../../core/base/dates.ts";
import { changed } from "../base/changes.ts";

const MINUTE = 60_000;

let day = todayISO();

function look(): void {
  const today = todayISO();
  if (today === day) return;
  day = today;
  changed();
}

setInterval(look, MINUTE);
addEventListener("focus", look);
