// Where others join the frame: counters of the menu, and parts of the top bar.

import type { ComponentType } from "preact";
import { addRecount } from "../saving/index.ts";
import { signal } from "../signal.ts";
import { S } from "../state.ts";

/** Where a part stands: in the top bar from left to right, or as a band beneath it. */
export type Place = "search" | "bell" | "new" | "band";

const parts = new Map<Place, ComponentType>();

export function setPart(place: Place, part: ComponentType): void {
  parts.set(place, part);
}

export function partAt(place: Place): ComponentType | undefined {
  return parts.get(place);
}

export interface Count {
  n: number;
  /** Draws it in the colour of alarm. */
  alert?: boolean;
  title?: string;
}

const counters = new Map<string, () => Count>();
const counted = new Map<string, Count>();
export const recounted = signal();

/** A number behind the entry of the navigation; 0 hides it. */
export function addCounter(nav: string, read: () => Count): void {
  counters.set(nav, read);
}

export function countOf(nav: string): Count | undefined {
  return counted.get(nav);
}

/** Counts anew. A counter that fails keeps its number. */
export function counts(): void {
  if (!S.data || !document.getElementById("view")) return;
  for (const [nav, read] of counters) {
    try {
      counted.set(nav, read());
    } catch (error) {
      console.error(error);
    }
  }
  recounted.tell();
}

addRecount(counts);
