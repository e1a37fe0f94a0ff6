// The shortcuts of the signed-in program. Escape belongs to the dialogs and menus themselves.

import { S } from "../base/state.ts";
import { topModal } from "../ui/index.tsx";
import { route, viewOf } from "./router.tsx";

document.addEventListener("keydown", (event) => {
  if (!S.user || S.locked || !(event.ctrlKey || event.metaKey) || event.altKey) return;
  const key = event.key.toLowerCase();
  if (key === "k") {
    event.preventDefault();
    document.getElementById("search-in")?.focus();
  } else if ((key === "s" || key === "p") && route?.name === "editor" && !topModal()) {
    event.preventDefault();
    viewOf("editor")?.shortcut?.(key);
  }
});
