// The page's entry: only what the first screen needs. `program.ts` follows.

import { boot } from "./app/boot.tsx";

void boot();
