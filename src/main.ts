// The page's entry: only what the first screen needs. `program.ts` follows.

import { boot } from "./app/start/boot.tsx";
import { setProgram } from "./app/start/loader.ts";

setProgram(() => import("./program.ts"));
void boot();
