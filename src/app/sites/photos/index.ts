// Photos of the sites.

import { join } from "../joins.ts";
import { PhotosCard, pick } from "./card.tsx";

export { add, bytes, crop, remove, url } from "./store.ts";

// Runs on import; photos added through addPhoto get the phase "waehrend".
join({ photos: PhotosCard, addPhoto: (site) => pick(site, "waehrend") });
