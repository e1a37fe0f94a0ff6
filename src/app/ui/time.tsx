// A field for a time of day: "7", "7.30" and "0730" are read as well as "07:30".

import { useState } from "preact/hooks";
import { fmtTime, parseTime } from "../../core/sites/time.ts";
import { t } from "../base/i18n.ts";
import { TextInput } from "./fields.tsx";
import { Refusal } from "./typed.tsx";

type Props = Omit<Parameters<typeof TextInput>[0], "type" | "value"> & {
  value: string | undefined;
};

const STEP = 5;
const DAY = 1440;

/** People also write whole hours as "7h". */
const read = (text: string) => parseTime(text.replace(/^\s*(\d\d?) ?h\s*$/i, "$1"));

/** Tells a time as "07:30", and what can't be read as it was typed. */
export function TimeInput({ value = "", onChange, ...rest }: Props) {
  const [typed, setTyped] = useState<string | null>(null);
  const tell = (text: string) => onChange(fmtTime(read(text)) || text.trim());
  const step = (by: number) => {
    const time = parseTime(value) ?? 0;
    setTyped(null);
    tell(fmtTime((Math.round(time / STEP) * STEP + by + DAY) % DAY));
  };
  const isRefused = typed === null && value !== "" && parseTime(value) === undefined;
  return (
    <>
      <TextInput
        inputMode="numeric"
        maxLength={5}
        {...rest}
        value={typed ?? value}
        aria-invalid={isRefused}
        data-live
        onChange={(text) => {
          setTyped(text);
          tell(text);
        }}
        onBlur={(event) => {
          setTyped(null);
          rest.onBlur?.(event);
        }}
        onKeyDown={(event) => {
          const by = { ArrowUp: STEP, ArrowDown: -STEP }[event.key];
          if (!by) return rest.onKeyDown?.(event);
          event.preventDefault();
          step(by);
        }}
      />
      {isRefused && <Refusal text={t("Bitte so: 07:30")} />}
    </>
  );
}
