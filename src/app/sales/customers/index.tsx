// Customers: their list, a page for each, and the dialog that other screens open too.

import { custName } from "../../../core/data/index.ts";
import { t } from "../../base/i18n.ts";
import { setBeginning } from "../../frame/newMenu.tsx";
import { registerView, screen, type View } from "../../frame/router.tsx";
import { edit } from "./dialog.tsx";
import { CustomerList, open } from "./list.tsx";
import { CustomerPage, customerOf } from "./page.tsx";

export { addrFields } from "./address.tsx";
export { edit } from "./dialog.tsx";
export { remove } from "./remove.ts";

/** The list stands before the dialog opens above it. */
const OPENING = 50;

const list = screen(CustomerList);
const page = screen(CustomerPage);

export const mount: View["mount"] = (area, params, keep) => {
  if (params.neu) {
    history.replaceState(null, "", "#/kunden");
    setTimeout(() => edit(null, open), OPENING);
  }
  list.mount(area, params, keep);
};

export const title = () => t("Kunden");

export const detail = page.mount;

/** The page of one customer is a view of its own. */
export const customer: View = {
  mount: detail,
  title: ({ id }) => custName(customerOf(id)) || t("Kunde"),
};

registerView("customers", { mount, title });
registerView("customer", customer);
setBeginning("Neuer Kunde", () => edit(null, open));
