// The editor of offers and invoices.

import { t } from "../../base/i18n.ts";
import { registerView, screen, setGuard, type View } from "../../frame/router.tsx";
import { Editor, NotFound } from "./editor.tsx";
import { tellNotice } from "./notices.tsx";
import { guard, output, saveDocument } from "./saving.tsx";
import { find, init, locked, work } from "./work.ts";

export { reminderDialog } from "../documents/index.ts";
export { type Joins, join } from "./joins.ts";
export { Section } from "./section.tsx";
export { edit, editItems, external, forget, planBilling, useWork, work } from "./work.ts";

const document = screen(() => <Editor key={work().doc.id} />, {
  // The first save gives the document an address of its own. It stays the same on the screen.
  same: () => work().doc.id,
});
const missing = screen(NotFound);

/** The document that was open before is not the one that a key means. */
let isMissing = false;

export const mount: View["mount"] = (area, params, keep) => {
  isMissing = !init(params, keep, tellNotice);
  if (isMissing) return missing.mount(area, params, keep);
  // First, because what it draws asks for a number that is reserved only for somebody who writes.
  setGuard(guard);
  document.mount(area, params, keep);
};

export const title: View["title"] = ({ id, create }) => {
  if (create) return create === "angebot" ? t("Neues Angebot") : t("Neue Rechnung");
  return find(id)?.number || t("Dokument");
};

export const nav: View["nav"] = ({ id, create }) =>
  (create ?? find(id)?.type) === "angebot" ? "angebote" : "rechnungen";

export const shortcut: View["shortcut"] = (key) => {
  if (isMissing) return;
  if (key === "p") void output("print");
  else if (!locked()) void saveDocument();
};

registerView("editor", { mount, title, nav, shortcut });
