// A worker offers functions, and the page calls them like any other that answers later.

import { fromPlain, type PlainFailure, toPlain } from "../../core/failures.ts";

type Functions = Record<string, (...args: never[]) => unknown>;

interface Call {
  id: number;
  name: string;
  args: never[];
}

type Answer = { id: number } & ({ result: unknown } | { error: PlainFailure });

/** In the worker. Pictures and buffers in a result are handed over, not copied. */
export function offer(functions: Functions): void {
  self.onmessage = async ({ data: { id, name, args } }: MessageEvent<Call>) => {
    try {
      const result = await functions[name]?.(...args);
      self.postMessage({ id, result } satisfies Answer, { transfer: handedOver(result) });
    } catch (error) {
      self.postMessage({ id, error: toPlain(error) } satisfies Answer);
    }
  };
}

function handedOver(result: unknown): Transferable[] {
  const parts = result instanceof Object ? [result, ...Object.values(result)] : [];
  return parts.flatMap((part) => {
    if (part instanceof ImageBitmap) return part;
    return part instanceof Uint8Array && part.buffer instanceof ArrayBuffer ? part.buffer : [];
  });
}

export interface Caller<Offered extends Functions> {
  call<Name extends keyof Offered & string>(
    name: Name,
    ...args: Parameters<Offered[Name]>
  ): Promise<Awaited<ReturnType<Offered[Name]>>>;
  /** Ends the worker; calls that are still under way fail, for this reason if there is one. */
  end(reason?: Error): void;
}

/** In the page. Drawings in the arguments are handed over; everything else stays the caller's. */
export function callsTo<Offered extends Functions>(worker: Worker): Caller<Offered> {
  const waiting = new Map<number, PromiseWithResolvers<never>>();
  let count = 0;
  let ended: Error | null = null;

  const end = (reason: Error) => {
    ended = reason;
    worker.terminate();
    for (const { reject } of waiting.values()) reject(reason);
    waiting.clear();
  };
  worker.onerror = ({ message }) => end(new Error(message));
  worker.onmessage = ({ data }: MessageEvent<Answer>) => {
    const call = waiting.get(data.id);
    waiting.delete(data.id);
    if ("error" in data) call?.reject(fromPlain(data.error));
    else call?.resolve(data.result as never);
  };
  return {
    call(name, ...args) {
      if (ended) return Promise.reject(ended);
      const call = Promise.withResolvers<never>();
      waiting.set(++count, call);
      const transfer = args.filter((arg: unknown) => arg instanceof ImageBitmap);
      worker.postMessage({ id: count, name, args } satisfies Call, { transfer });
      return call.promise;
    },
    end: (reason = new Error("The worker has ended.")) => end(reason),
  };
}
