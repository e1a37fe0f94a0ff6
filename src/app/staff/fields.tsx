// Fields of the dossier store at once what is typed.

import { useState } from "preact/hooks";
import { byId } from "../../core/base/records.ts";
import type { Employee } from "../../core/staff/employee.ts";
import { firm } from "../base/state.ts";
import { save } from "../data/session.ts";
import { TextInput } from "../ui/index.tsx";
import { mayChange } from "./dialog.tsx";

/** Writes into the record as it is by now; `undefined` deletes a field. False when the employee is gone. */
export function change(id: string, fields: Partial<Employee>): boolean {
  const employee = byId(firm().employees, id);
  if (!employee || !mayChange()) return false;
  Object.assign(employee, fields, { updatedAt: Date.now() });
  save();
  return true;
}

interface Props extends Omit<Parameters<typeof TextInput>[0], "onChange"> {
  /** Without blanks around it; in the field they stay as long as somebody types. */
  onStore(text: string): void;
}

export function StoredText({ value, onStore, ...rest }: Props) {
  const [typed, setTyped] = useState<string | null>(null);
  return (
    <TextInput
      {...rest}
      value={typed ?? value}
      onChange={(text) => {
        setTyped(text);
        onStore(text.trim());
      }}
      onBlur={() => setTyped(null)}
    />
  );
}
