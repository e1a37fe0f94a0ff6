// The phones of the staff: what happens on a site arrives in the office by itself.

export { isLead } from "../../../core/cloud/phones/access.ts";
export { open, seal } from "./envelope.ts";
export { APPLY, handle } from "./handlers.ts";
export { isHost, link, M, vehicleLink } from "./own.ts";
