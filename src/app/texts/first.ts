// The texts that stand on the screen before the rest of the program has been read.

import { FAILURES } from "../../core/failures.ts";
import session from "./session.ts";
import shell from "./shell.ts";
import signin from "./signin.ts";

export default [shell, signin, session, FAILURES] as const;
