// The screens and all their domains come after the first screen. Nobody signs in without them.

/** The page's entry hands it in. */
let read: () => Promise<unknown> = async () => undefined;

export function setProgram(program: () => Promise<unknown>): void {
  read = program;
}

export function loadProgram(): Promise<unknown> {
  return read();
}
