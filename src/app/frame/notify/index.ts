// Two kinds of news: a new version of the program, and what others changed on other computers of the firm.

export { newer } from "../../../core/base/version.ts";
export { Bell, mount } from "./bell.tsx";
export { type Change, describe } from "./describe.ts";
export { type Batch, forgetNotes, remote } from "./notes.ts";
export { checkUpdate, runUpdate, UpdateBand } from "./update.tsx";
