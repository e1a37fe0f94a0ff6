// The service catalog: its list, and the dialog that other screens open too.

import { t } from "../../base/i18n.ts";
import { setBeginning } from "../../frame/newMenu.tsx";
import { registerView, screen, type View } from "../../frame/router.tsx";
import { edit } from "./dialog.tsx";
import { filter, ServiceList } from "./list.tsx";

export { edit } from "./dialog.tsx";

const list = screen(ServiceList);

export const mount: View["mount"] = (area, params, keep) => {
  if (params.q !== undefined) {
    // Whoever follows a link to a service finds it, whatever he looked at before.
    Object.assign(filter, { q: params.q, cat: "" });
    history.replaceState(null, "", "#/leistungen");
  }
  list.mount(area, params, keep);
};

export const title = () => t("Leistungen");

registerView("catalog", { mount, title });
setBeginning("Neue Leistung", () => edit());
