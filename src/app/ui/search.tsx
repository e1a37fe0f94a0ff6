// The search field above a list.

import { useMemo, useRef, useState } from "preact/hooks";
import { debounce } from "../../core/base/queue.ts";
import { WithIcon } from "./fields.tsx";

/** The list follows when the typing rests. */
const REST = 200;

interface SearchProps {
  value: string;
  onChange(text: string): void;
  placeholder: string;
}

export function SearchInput({ value, onChange, placeholder }: SearchProps) {
  const [typed, setTyped] = useState(value);
  const told = useRef(value);
  const tell = useRef(onChange);
  tell.current = onChange;
  const search = useMemo(
    () =>
      debounce((text: string) => {
        told.current = text;
        tell.current(text);
      }, REST),
    [],
  );
  // A link to the list brings a search of its own.
  if (value !== told.current) {
    told.current = value;
    setTyped(value);
  }
  return (
    <WithIcon icon="search">
      <input
        type="text"
        class="input input-sm"
        autocomplete="off"
        aria-label={placeholder}
        placeholder={placeholder}
        value={typed}
        onInput={({ currentTarget }) => {
          setTyped(currentTarget.value);
          search(currentTarget.value);
        }}
      />
    </WithIcon>
  );
}
