/** Work handed to the same queue runs strictly one after another, whatever became of the work before. */
export type Queue = <T>(work: () => Promise<T>) => Promise<T>;

export function createQueue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  return (work) => {
    const turn = last.then(work);
    last = turn.catch(() => undefined);
    return turn;
  };
}

export interface Debounced<A extends unknown[]> {
  (...args: A): void;
  /** Runs at once with these arguments, whether or not a run was pending. */
  flush(...args: A): void;
  cancel(): void;
}

export function debounce<A extends unknown[]>(run: (...args: A) => void, ms: number): Debounced<A> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const call = (...args: A) => {
    cancel();
    timer = setTimeout(() => run(...args), ms);
  };
  return Object.assign(call, {
    cancel,
    flush(...args: A) {
      cancel();
      run(...args);
    },
  });
}
