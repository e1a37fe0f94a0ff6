// The texts that stand on the screen before the rest of the program has been read.

import failures from "./failures.ts";
import session from "./session.ts";
import shell from "./shell.ts";
import signin from "./signin.ts";

export default [shell, signin, session, failures] as const;
