// Every change of the firm's settings from their screens passes here.

import { setAt, type ValueAt } from "../../../core/settings/paths.ts";
import { firm } from "../../base/state.ts";
import { needAdmin, save } from "../../data/session.ts";

/** The one setting that is not the administrator's alone. */
const EVERYBODYS = "security.autoLock";

export function change<Path extends string>(path: Path, value: ValueAt<Path>): void {
  put(path, value);
}

/** For fields, whose own types vouch for path and value. */
export function put(path: string, value: unknown): void {
  if (path !== EVERYBODYS) needAdmin();
  if (setAt(firm().settings, path, value)) save();
}
