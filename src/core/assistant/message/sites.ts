// "Hecke schneiden:" above "Seestraße 45, 30 m" and "Bernstraße 12, 20 m": houses where something is done, and none of
// them is the sender's.

import { hasFigure, isThing, naming, scoreOf, THING } from "./roles.ts";
import { addressesIn } from "./sender/address.ts";

/** Signs that nobody writes: each stands for a house while the works are read. */
const HOUSES = 0xe900;
const HOUSE = /[\ue900-\ue9ff]/g;
export const houseIn = (text: string) => text.match(HOUSE)?.[0];

const BULLET = /^\s*[-–•*·]?\s*/;

/** The letter with what is done at each house, and what gives a text of it the streets back */
export function withSites(letter: string) {
  const houses: string[] = [];
  const lines = letter.split("\n");
  const sites = lines.map(siteIn);
  const areSeveral = sites.filter(Boolean).length > 1;
  let heading = "";
  const text = lines.flatMap((line, at) => {
    const site = sites[at];
    if (!site) {
      const isAbove = /:\s*$/.test(line) && scoreOf(line) >= THING && sites[at + 1];
      heading = isAbove ? line.replace(/\s*:\s*$/, "") : "";
      return isAbove && !naming(sites[at + 1]?.done).some(isThing) ? [] : line;
    }
    if (!heading && !areSeveral) return line;
    const house = String.fromCharCode(HOUSES + houses.length);
    houses.push(site.street);
    const isOwn = naming(site.done).some(isThing);
    // "Cage d'escalier, 70 € par passage"
    return isOwn
      ? site.done.replace(/^[^,]*/, `$& (${house})`)
      : `${heading} (${house}), ${site.done}`;
  });
  const asWritten = (text: string) =>
    text.replace(HOUSE, (house) => houses[house.charCodeAt(0) - HOUSES] ?? "");
  return { text: houses.length > 0 ? text.join("\n") : letter, asWritten };
}

/** "Seestraße 45: 30 m", but not "Seestraße 45, 8000 Zürich" */
function siteIn(line: string): { street: string; done: string } | null {
  const said = line.replace(BULLET, "");
  const [street = "", other] = /\d/.test(said) ? addressesIn(said) : [];
  const [, done = ""] = /^\s?[,:]\s*(.+)$/.exec(said.slice(street.length)) ?? [];
  const isSite = street !== "" && !other && said.startsWith(street);
  return isSite && (hasFigure(done) || done.includes("€")) ? { street, done } : null;
}
