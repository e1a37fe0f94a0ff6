// A position's unit: any text, with the usual ones to pick from.

import { useState } from "preact/hooks";
import { norm } from "../../../core/base/text.ts";
import { UNITS } from "../../../core/data/index.ts";
import { germanWord, t, tWord } from "../../base/i18n.ts";
import { tUnit } from "../../base/words.ts";
import { Hits, useHits } from "../../ui/hits.tsx";
import { useTexts } from "../../ui/texts.ts";

interface UnitCellProps {
  value: string;
  onChange(unit: string): void;
}

export function UnitCell({ value, onChange }: UnitCellProps) {
  // Null until the list is first opened, which keeps it without entries. An empty text is
  // different: it lists all usual units.
  const [sought, setSought] = useState<string | null>(null);
  // "Stk." begins with a usual unit: what is being typed is not translated.
  const unit = useTexts<"unit">(
    () => tUnit(value),
    (_, text) => onChange(germanWord(UNITS, text)),
  )("unit");
  const found = sought === null ? [] : UNITS.filter((unit) => isLike(unit, sought));
  // The choice is reported after the field's own blur handling, so the picked unit is the last
  // word. An index without a unit reports the present value again.
  const hits = useHits(found.length, { wraps: true, isFree: true }, (at) => {
    unit.onBlur();
    onChange(found[at] ?? value);
  });
  const open = (text: string) => {
    setSought(text);
    hits.open();
  };
  return (
    <>
      <input
        {...hits.field}
        class="cell"
        type="text"
        aria-label={t("Einheit")}
        value={unit.value}
        onInput={({ currentTarget }) => {
          unit.onChange(currentTarget.value);
          open(currentTarget.value);
        }}
        onBlur={() => {
          // This handler replaces the one spread in from `hits.field`, so both have to be called
          // here.
          unit.onBlur();
          hits.field.onBlur();
        }}
        onMouseDown={() => open("")}
        onKeyDown={(event) => {
          // Arrow down on a closed list opens it with all units, whatever the field holds. Other
          // keys, and arrow down on an open list, belong to the hit list.
          if (event.key !== "ArrowDown" || hits.isOpen) return hits.field.onKeyDown(event);
          event.preventDefault();
          open("");
        }}
      />
      <Hits
        of={hits}
        entries={found.map((unit) => (
          <span key={unit}>
            {unit} {tWord(unit) !== unit && <span class="muted">{tWord(unit)}</span>}
          </span>
        ))}
      />
    </>
  );
}

/**
 * Compares the beginnings of the German word and of its translation, so a unit is found by either.
 */
function isLike(unit: string, sought: string): boolean {
  return [unit, tWord(unit)].some((word) => norm(word).startsWith(norm(sought)));
}
