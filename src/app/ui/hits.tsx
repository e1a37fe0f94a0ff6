// The list that drops down while somebody types: services in a position, customers in the search.

import type { ComponentChildren } from "preact";
import { useEffect, useLayoutEffect, useRef, useState } from "preact/hooks";
import { useOwnId } from "./ids.ts";

/** A press on an entry still arrives after the field was left. */
const CLOSE_AFTER = 150;

interface HitList {
  id: string;
  isOpen: boolean;
  chosen: number;
  open(): void;
  close(): void;
  pick(at: number): void;
  /** For the text field that the list belongs to. */
  field: {
    role: "combobox";
    autocomplete: "off";
    "aria-expanded": boolean;
    "aria-controls": string;
    "aria-activedescendant": string | undefined;
    onKeyDown(event: KeyboardEvent): void;
    onBlur(): void;
  };
}

interface Habits {
  /** Beyond the last entry comes the first. */
  wraps?: boolean;
  /** What was typed stays, unless somebody moves to an entry. */
  isFree?: boolean;
}

export function useHits(
  count: number,
  { wraps = false, isFree = false }: Habits,
  onPick: (at: number) => void,
): HitList {
  const first = isFree ? -1 : 0;
  const id = useOwnId();
  const [isWanted, setWanted] = useState(false);
  const [at, setAt] = useState(first);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const isOpen = isWanted && count > 0;
  const chosen = Math.min(at, count - 1);

  const open = () => {
    clearTimeout(timer.current);
    setWanted(true);
    setAt(first);
  };
  const close = () => {
    clearTimeout(timer.current);
    setWanted(false);
  };
  const pick = (index: number) => {
    close();
    onPick(index);
  };
  const step = (by: 1 | -1) => {
    const next = Math.max(chosen, by < 0 ? 0 : -1) + by;
    setAt(wraps ? (next + count) % count : Math.max(0, Math.min(next, count - 1)));
  };
  const press = (event: KeyboardEvent) => {
    if (!isOpen || event.isComposing) return;
    if (event.key === "ArrowDown") step(1);
    else if (event.key === "ArrowUp") step(-1);
    else if (event.key === "Enter" && chosen >= 0) pick(chosen);
    else if (event.key === "Escape") close();
    else return;
    event.preventDefault();
  };
  return {
    id,
    isOpen,
    chosen,
    open,
    close,
    pick,
    field: {
      role: "combobox",
      autocomplete: "off",
      "aria-expanded": isOpen,
      "aria-controls": id,
      "aria-activedescendant": isOpen && chosen >= 0 ? `${id}-${chosen}` : undefined,
      onKeyDown: press,
      onBlur: () => {
        timer.current = setTimeout(close, CLOSE_AFTER);
      },
    },
  };
}

interface HitsProps {
  of: HitList;
  entries: readonly ComponentChildren[];
}

export function Hits({ of: hits, entries }: HitsProps) {
  return hits.isOpen ? <OpenHits of={hits} entries={entries} /> : null;
}

function OpenHits({ of: { id, chosen, pick }, entries }: HitsProps) {
  const list = useRef<HTMLDivElement>(null);
  const [isAbove, setAbove] = useState(false);
  // Where there is no room below the field it opens above, so that nothing has to scroll.
  useLayoutEffect(() => {
    const field = list.current?.parentElement?.getBoundingClientRect();
    const pane = list.current?.closest(".pane")?.getBoundingClientRect();
    const height = list.current?.offsetHeight ?? 0;
    if (field && pane) {
      setAbove(field.bottom + height > pane.bottom && field.top - pane.top > height);
    }
  }, []);
  useEffect(() => {
    const { scrollHeight = 0, clientHeight = 0 } = list.current ?? {};
    if (scrollHeight <= clientHeight) return;
    list.current?.children[chosen]?.scrollIntoView({ block: "nearest" });
  }, [chosen]);
  return (
    <div
      ref={list}
      id={id}
      class={isAbove ? "hits above" : "hits"}
      role="listbox"
      tabIndex={-1}
      // The focus stays in the field, also while somebody scrolls the list.
      onMouseDown={(event) => event.preventDefault()}
    >
      {entries.map((entry, at) => (
        // biome-ignore lint/a11y/useFocusableInteractive: the focus stays in the field, which names the chosen entry
        <div
          key={at}
          id={`${id}-${at}`}
          role="option"
          aria-selected={at === chosen}
          onMouseDown={(event) => event.button === 0 && pick(at)}
        >
          {entry}
        </div>
      ))}
    </div>
  );
}
