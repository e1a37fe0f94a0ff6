// Background work of the signed-in program: syncing, fetching, reminding.

const works: (() => unknown)[] = [];

/** Begins once the first screen stands; nobody waits for it. */
export function addWork(run: () => unknown): void {
  works.push(run);
}

export function beginWork(): void {
  for (const run of works) void quietly(run);
}

export async function quietly(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.error(error);
  }
}
