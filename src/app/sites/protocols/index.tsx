// Site protocols: the minutes of a meeting, whose open points go on into the next one.

import { join } from "../joins.ts";
import { ProtocolPage } from "./page.tsx";
import { ProtocolsPart } from "./part.tsx";

export { build } from "./document.ts";
export { create } from "./records.ts";

join({ protocols: ProtocolsPart, protocol: ProtocolPage });
