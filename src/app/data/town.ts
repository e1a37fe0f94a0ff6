// The town of an address, while it is typed.

import { useRef } from "preact/hooks";
import { city } from "../../core/sites/geo.ts";

/** What it answers proposes the town of a postcode, unless somebody typed another one. */
export function useTown(draft: { city: string }): (zip: string) => void {
  const proposed = useRef("");
  return (zip) => {
    // Four digits may be a Swiss town before the fifth makes them a German one.
    if (draft.city.trim() && draft.city !== proposed.current) return;
    proposed.current = city(zip);
    draft.city = proposed.current;
  };
}
