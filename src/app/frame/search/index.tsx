// The search field of the top bar. It shows its hits while the user types and opens one as a screen.

import { useEffect, useRef, useState } from "preact/hooks";
import { norm } from "../../../core/base/text.ts";
import { status } from "../../../core/data/index.ts";
import { t } from "../../base/i18n.ts";
import { Badge, Icon } from "../../ui/index.tsx";
import { go } from "../router.tsx";
import { type Hit, prepare, search } from "./sections.ts";
import "./search.css";

export { addSection, type Heading, type Hit, type Query, type Section } from "./sections.ts";

/**
 * Counted after `norm`, so what that takes away does not help to reach the minimum.
 */
const LEAST_SIGNS = 2;
/** A press on a hit still arrives after the field was left. */
const HIDE_AFTER = 120;

/**
 * The text stays in the input element itself; the state holds only the hits and the position of
 * the chosen one. Focus stays in the field throughout, and the arrow keys merely move that
 * position.
 */
export function Search() {
  const input = useRef<HTMLInputElement>(null);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Where the keyboard was before. */
  const before = useRef<EventTarget | null>(null);
  // Null means the list is closed. An empty array means it is open and found nothing, which shows
  // the line for no hits.
  const [groups, setGroups] = useState<ReturnType<typeof search> | null>(null);
  const [chosen, setChosen] = useState(0);
  // All groups in one row, so that one number can walk across headings. With groups of 3 and 2
  // hits, position 3 is the first hit of the second group.
  const hits = groups?.flatMap((group) => group.hits) ?? [];

  const find = () => {
    // Coming back to the field within the delay must stop the pending timer, or it would close the
    // list that is being opened here.
    clearTimeout(hiding.current);
    const text = input.current?.value.trim() ?? "";
    setGroups(norm(text).length < LEAST_SIGNS ? null : search(text));
    // The old position may lie beyond the end of the new hits.
    setChosen(0);
  };
  // The blur starts the hiding timer as well, which then merely sets null once more.
  const leave = () => {
    if (input.current) input.current.value = "";
    setGroups(null);
    input.current?.blur();
  };
  const open = (hit: Hit | undefined) => {
    // Enter without any hits arrives here with undefined and does nothing.
    if (!hit) return;
    leave();
    go(hit.path);
  };
  const press = (event: KeyboardEvent) => {
    // While an input method is composing, Enter and the arrows belong to it, not to the list.
    if (event.isComposing) return;
    if (event.key === "Enter") open(hits[chosen]);
    else if (event.key === "Escape") {
      leave();
      // Runs after `leave`, whose blur would otherwise take the focus away again. The arrow keys
      // below stop at both ends: with 5 hits, position 4 stays 4.
      if (before.current instanceof HTMLElement) before.current.focus({ preventScroll: true });
    } else if (event.key === "ArrowDown") setChosen(Math.min(chosen + 1, hits.length - 1));
    else if (event.key === "ArrowUp") setChosen(Math.max(chosen - 1, 0));
    else return;
    // Reached only by the four keys handled above; all others return earlier and keep their normal
    // effect in the field.
    event.preventDefault();
  };

  return (
    <div class="search">
      <label class="with-icon">
        <Icon name="search" />
        <input
          id="search-in"
          class="input"
          type="text"
          role="combobox"
          autocomplete="off"
          spellcheck={false}
          placeholder={t("Suchen: Kunde, Nummer, Betreff …")}
          aria-label={t("Suchen")}
          aria-expanded={groups !== null}
          aria-controls="search-res"
          aria-activedescendant={hits.length > 0 ? `hit-${chosen}` : undefined}
          ref={input}
          onInput={find}
          onFocus={({ relatedTarget }) => {
            before.current = relatedTarget;
            // Text left in the field after a blur brings its hits back at once.
            find();
            // The texts are gathered when the browser is idle, so taking the focus is not slowed
            // down.
            requestIdleCallback(prepare);
          }}
          onKeyDown={press}
          onBlur={() => {
            hiding.current = setTimeout(() => setGroups(null), HIDE_AFTER);
          }}
        />
        <span class="key">{t("Strg K")}</span>
      </label>
      <div id="search-res" role="listbox" aria-label={t("Suchen")} hidden={groups === null}>
        {groups?.map((group) => (
          // biome-ignore lint/a11y/useSemanticElements: the hits of a list box
          <div key={group.heading} role="group" aria-label={t(group.heading)}>
            <h3>{t(group.heading)}</h3>
            {group.hits.map((hit) => (
              <Row
                key={hit.id}
                hit={hit}
                at={hits.indexOf(hit)}
                isChosen={hit === hits[chosen]}
                onOpen={open}
              />
            ))}
          </div>
        ))}
        {groups?.length === 0 && <p class="dim">{t("Keine Treffer")}</p>}
      </div>
    </div>
  );
}

interface RowProps {
  hit: Hit;
  /**
   * The position among the hits of all groups. It forms the element id that the field names in
   * `aria-activedescendant`, so both must count alike.
   */
  at: number;
  isChosen: boolean;
  onOpen(hit: Hit): void;
}

function Row({ hit, at, isChosen, onOpen }: RowProps) {
  const row = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // Runs when a row becomes the chosen one; "nearest" does not scroll if it is already in sight.
    if (isChosen) row.current?.scrollIntoView({ block: "nearest" });
  }, [isChosen]);
  return (
    // biome-ignore lint/a11y/useFocusableInteractive: the focus stays in the field, which names the chosen hit
    <div
      ref={row}
      id={`hit-${at}`}
      class="hit"
      role="option"
      aria-selected={isChosen}
      // The field keeps the focus until the hit is open.
      onMouseDown={(event) => {
        event.preventDefault();
        // Other mouse buttons also fire this event and must not open the hit.
        if (event.button === 0) onOpen(hit);
      }}
    >
      <Icon name={hit.icon} />
      <span class="grow-1">
        <b class="cut" title={hit.title}>
          {hit.title}
        </b>
        <small>
          <span class="cut" title={hit.sub}>
            {hit.sub}
          </span>
          {hit.date && <span>{hit.sub ? ` · ${hit.date}` : hit.date}</span>}
        </small>
      </span>
      {hit.doc && <Badge status={status(hit.doc)} />}
    </div>
  );
}
