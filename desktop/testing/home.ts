import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { onTestFinished } from "vitest";

/** A folder for one test, gone when it ends. */
export async function newHome(): Promise<string> {
  const home = await mkdtemp(join(tmpdir(), "pelmor-"));
  onTestFinished(() => rm(home, { recursive: true, force: true }));
  return home;
}
