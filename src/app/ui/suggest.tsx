/*
 * A text field and a datalist share one id, which lets the browser offer the words while somebody
 * types.
 */
import { TextInput } from "./fields.tsx";
import { useOwnId } from "./ids.ts";

/**
 * Each word is also the key of its option, so none may occur twice.
 */
type Props = Parameters<typeof TextInput>[0] & { words: readonly string[] };

/** Free text with usual words to pick from. */
export function SuggestInput({ words, ...props }: Props) {
  const id = useOwnId();
  return (
    <>
      <TextInput {...props} {...{ list: id }} />
      <datalist id={id}>
        {words.map((word) => (
          <option key={word} value={word} />
        ))}
      </datalist>
    </>
  );
}
