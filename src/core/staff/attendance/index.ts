// Attendance: what the staff stamps, what the office makes of it, and how it becomes paid hours.

export { bad, check, FLAG, type Flag, zoneOf } from "./check.ts";
export { type Correction, correct, restore, strike } from "./corrections.ts";
export {
  type Day,
  day,
  KIND,
  type Kind,
  minutesOf,
  type Now,
  now,
  type Segment,
  WARN,
  type Warning,
} from "./day.ts";
export { autoHours, entries, followStamp, isStamped, toHours } from "./hours.ts";
export { type Month, month } from "./month.ts";
export { people, placeName, placeText } from "./people.ts";
export {
  dist,
  firmGeo,
  fmtDist,
  geoOf,
  okPoint,
  osmUrl,
  type Point,
  parseCoords,
  siteGeo,
} from "./places.ts";
export {
  PLAN,
  type PlanEntry,
  type Planned,
  plannedSites,
  planOf,
  repeatMonday,
  repeatWeek,
  setPlan,
} from "./plan.ts";
export { forgetPositions, prune } from "./prune.ts";
export {
  approve,
  type BadWeather,
  REQ_ST,
  refuse,
  type StampRequest,
  WX,
  WX_STATUS,
} from "./requests.ts";
export { ACC, cfg, clampR, DEF_R, MAX_R, MIN_R, type Rule, relaxed, ruleOf } from "./rules.ts";
export {
  FIRM,
  hasPlace,
  isMaterial,
  leadsToSite,
  MAT,
  newStamp,
  placeOf,
  ST,
  type Stamp,
  type StampStatus,
  tappedAt,
} from "./stamp.ts";
export { add, find, ofDay, place, range } from "./stamps.ts";
export { dayOf, fmtMin, hm, monday, week, ymOf } from "./times.ts";
