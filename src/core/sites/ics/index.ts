// Appointments for other calendar programs and phones, and theirs for the firm.

export { addDays, weekday } from "./days.ts";
export { type Occurrence, parse } from "./read.ts";
export { expand } from "./series.ts";
export { unesc } from "./values.ts";
export { build, esc, fold, type IcsEntry } from "./write.ts";
