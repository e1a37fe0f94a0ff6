// What the lists of a protocol have in common.

import { byId } from "../../../core/base/records.ts";
import type { Protocol } from "../../../core/sites/protocol.ts";
import { Button } from "../../ui/index.tsx";
import { edit, type Place } from "./records.ts";

type ListName = "planning" | "points" | "attendees" | "annex";
type RowOf<Name extends ListName> = Protocol[Name][number];

export function rowsOf<Name extends ListName>(place: Place, name: Name) {
  return {
    set(id: string, fields: Partial<RowOf<Name>>): void {
      edit(place, (protocol) => {
        const rows: { id: string }[] = protocol[name];
        Object.assign(byId(rows, id) ?? {}, fields);
      });
    },
    /** Leads to the new row. */
    add(make: (protocol: Protocol) => RowOf<Name>): void {
      let id = "";
      edit(place, (protocol) => {
        const row = make(protocol);
        const rows: { id: string }[] = protocol[name];
        rows.push(row);
        id = row.id;
      });
      // The next task finds the row drawn. Any later, and the first letters of a quick hand would press the button again.
      setTimeout(() => show(id));
    },
    remove(id: string): void {
      edit(place, (protocol) => {
        const rows: { id: string }[] = protocol[name];
        rows.splice(0, rows.length, ...rows.filter((row) => row.id !== id));
      });
    },
  };
}

interface AddProps {
  label: string;
  onClick(): void;
}

export function AddRow({ label, onClick }: AddProps) {
  return (
    <Button cls="btn-secondary btn-sm after-lines" icon="plus" onClick={onClick}>
      {label}
    </Button>
  );
}

function show(id: string): void {
  const row = document.querySelector(`[data-row="${id}"]`);
  row?.scrollIntoView({ block: "center" });
  row?.querySelector<HTMLElement>("[data-first]")?.focus({ preventScroll: true });
}
