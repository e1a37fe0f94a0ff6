// Starts the small programs of the system. What comes from outside is always a whole argument or a variable of the
// environment, never part of a command.

import { type SpawnOptions, spawn } from "node:child_process";

export interface Outcome {
  /** null when the program isn't there. */
  code: number | null;
  output: string;
  complaint: string;
}

export function run(
  program: string,
  args: readonly string[],
  options: SpawnOptions = {},
): Promise<Outcome> {
  return new Promise((resolve) => {
    const child = spawn(program, args, { ...options, stdio: ["ignore", "pipe", "pipe"] });
    const output: Buffer[] = [];
    const complaint: Buffer[] = [];
    child.stdout?.on("data", (chunk) => output.push(chunk));
    child.stderr?.on("data", (chunk) => complaint.push(chunk));
    const end = (code: number | null) =>
      resolve({
        code,
        output: Buffer.concat(output)
          .toString()
          .replace(/\r?\n$/, ""),
        complaint: Buffer.concat(complaint).toString().trim(),
      });
    child.on("error", () => end(null));
    child.on("close", end);
  });
}
