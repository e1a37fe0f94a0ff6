// Texts of a record that its page stores at once while they are typed.

import { useState } from "preact/hooks";

/** Blanks around a text stay in its field as long as somebody types there, and are never stored. */
export function useTexts<Name extends string>(
  read: (name: Name) => string | undefined,
  store: (name: Name, text: string) => void,
) {
  const [typed, setTyped] = useState<{ name: Name; text: string } | null>(null);
  return (name: Name) => ({
    name,
    value: typed?.name === name ? typed.text : (read(name) ?? ""),
    onChange(text: string) {
      setTyped({ name, text });
      store(name, text.trim());
    },
    onBlur: () => setTyped(null),
  });
}
