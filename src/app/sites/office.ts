import { address } from "../../core/sites/site.ts";
import { firm } from "../base/state.ts";

/** Where every trip begins. */
export function office(): string {
  return address(firm().settings.company);
}
