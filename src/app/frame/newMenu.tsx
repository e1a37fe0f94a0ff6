// The button "Neu" and its menu: everything that can be begun from anywhere.

import { t } from "../base/i18n.ts";
import { Button, menu } from "../ui/index.tsx";
import { begin, ENTRIES, isOffered, prepareBeginnings } from "./beginnings.ts";

export { setBeginning } from "./beginnings.ts";

function openMenu(button: HTMLElement): void {
  // Filtered at every opening, so a change of role or a beginning registered since then counts.
  const open = ENTRIES.filter(isOffered);
  // The divider goes before the first entry after the editor's group. The index refers to the
  // filtered list: without any editor entry no divider is made, and the unused place holds false.
  const items = open.flatMap(([label, icon, view], i) => [
    view !== "editor" && open[i - 1]?.[2] === "editor" && ({ divider: true } as const),
    { label: t(label), icon, onClick: () => begin(label) },
  ]);
  menu(button, items);
  // Comes after the menu is built, so slow preparations don't delay building it.
  prepareBeginnings();
}

export function NewButton() {
  return (
    <Button
      cls="btn-primary"
      icon="plus"
      end="chevronDown"
      aria-haspopup="menu"
      onClick={(event) => openMenu(event.currentTarget)}
    >
      {t("Neu")}
    </Button>
  );
}
