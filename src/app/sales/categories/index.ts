// Offer categories: a kind of work, with the positions that its new offers begin with.

export { COLORS, nPos } from "../../../core/sales/categories.ts";
export { manage, nameDialog, tag } from "./dialogs.tsx";
export { add, all, get, itemsFor, keep, offersOf } from "./store.ts";
