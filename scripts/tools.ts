// What the project's commands share.

import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

export const ROOT = join(import.meta.dirname, "..");

/** Runs a package's program on this very Node; answers whether it went well. */
export function runTool(file: string, args: readonly string[], env = process.env): boolean {
  const { status } = spawnSync(
    process.execPath,
    ["--disable-warning=ExperimentalWarning", join(ROOT, "node_modules", file), ...args],
    { cwd: ROOT, stdio: "inherit", env },
  );
  return status === 0;
}

export function findProgram(...names: string[]): string | undefined {
  for (const folder of (process.env.PATH ?? "").split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      if (existsSync(file)) return file;
    }
  }
  return undefined;
}

/** Debian packages that are still missing are installed; answers the names that could not be. */
export function installDebian(programs: Readonly<Record<string, string>>): string[] {
  const missing = Object.keys(programs).filter((program) => !findProgram(program));
  if (missing.length === 0) return [];
  const packages = missing.map((program) => programs[program] ?? program);
  const apt = findProgram("apt-get");
  if (apt) {
    console.log(`Installing ${packages.join(", ")} …`);
    const sudo = process.getuid?.() === 0 ? [] : ["sudo", "-n"];
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    for (const args of [["update"], ["install", "-y", "--no-install-recommends", ...packages]]) {
      const [program = apt, ...rest] = [...sudo, apt, ...args];
      spawnSync(program, rest, { stdio: "ignore", env });
    }
  }
  return missing.filter((program) => !findProgram(program));
}
