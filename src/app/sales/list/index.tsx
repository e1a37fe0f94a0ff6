// The lists of offers and invoices: one screen, twice.

import type { DocType } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import {
  type Params,
  registerView,
  type ScreenProps,
  screen,
  type View,
} from "../../frame/router.tsx";
import { DocList } from "./list.tsx";
import { kept } from "./state.ts";

export { type Joins, join } from "./joins.ts";

const typeOf = ({ type }: Params): DocType => (type === "angebot" ? "angebot" : "rechnung");

const list = screen(({ params }: ScreenProps) => <DocList type={typeOf(params)} />, {
  same: typeOf,
});

export const mount: View["mount"] = (area, params, keep) => {
  const type = typeOf(params);
  if (params.f) {
    // The link promises these documents: no earlier search may hide them.
    Object.assign(kept[type], { f: params.f, y: "alle", q: "", cat: "" });
    // A later redraw must not bring the filter back.
    history.replaceState(null, "", type === "angebot" ? "#/angebote" : "#/rechnungen");
  }
  list.mount(area, params, keep);
};

export const title: View["title"] = (params) =>
  typeOf(params) === "angebot" ? t("Angebote") : t("Rechnungen");

registerView("list", { mount, title });
