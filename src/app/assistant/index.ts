// Ruvo, the firm's own assistant, and the door for assistants from outside.

import { addCompanion, setBeginning } from "../frame/index.tsx";
import { fromMessage } from "./message/index.tsx";
import { prepare } from "./message/prepare.ts";
import { Ruvo } from "./panel.tsx";

export { ask } from "./ask.ts";
export { fromMessage } from "./message/index.tsx";
export { toggle } from "./talk.ts";

addCompanion(Ruvo);
setBeginning("Aus Nachricht", () => fromMessage(""), prepare);
