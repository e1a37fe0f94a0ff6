// The standard services that a message asks for. Whoever names his balcony doesn't have it renovated yet.

import {
  isAbout,
  isContextOf,
  isVerb,
  type LibraryEntry,
  type LibraryHit,
  libRank,
} from "../library/index.ts";
import { meant } from "../library/meant.ts";
import { words } from "./text.ts";

/** They are known by a room or a tree, of which people also say where it is or what it gets. */
const MENTIONED: ReadonlySet<string> = new Set([
  "Badsanierung komplett",
  "Balkon sanieren",
  "Baum- und Strauchschnitt",
  "Gartenpflege",
  "Küche montieren",
]);

export const isOfRoom = (service: LibraryEntry | null) => MENTIONED.has(service?.de ?? "");

/** Best first. Of such a thing it has to be said what is done. */
export function servicesIn(text: string, unit?: string | null): readonly LibraryHit[] {
  const hits = libRank(text, unit);
  if (!hits.some(({ e }) => MENTIONED.has(e.de))) return hits;
  const said = words(meant(text));
  return hits.filter(({ e }) => !MENTIONED.has(e.de) || said.some((word) => isContextOf(word, e)));
}

/** The thing is named, but not what is to be done with it. */
const NAMED = 1.9;
/** From here on a text names the service; less only supports a service of the catalog. */
export const CLEAR = 2.4;

/** Whether somebody who writes this wants the work, also without a figure. "The door is open" asks for nothing. */
export function asksForWork(text: string): boolean {
  const [best] = servicesIn(text);
  if (!best || best.score < NAMED) return false;
  const said = [...new Set(words(text))];
  if (said.some((word) => isVerb(word) || /(?:zieren|putzen|pflastern|verfugen)$/.test(word)))
    return true;
  return best.score >= CLEAR && said.filter((word) => isAbout(word, best.e)).length > 1;
}
