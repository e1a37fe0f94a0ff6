// The worker that decodes and paints pictures lives as long as somebody paints: a photo takes much memory meanwhile.

import { type Caller, callsTo } from "../../base/workerCalls.ts";
import type { Painter } from "./paint.worker.ts";
import PaintWorker from "./paint.worker.ts?worker&inline";

export type { Jpeg } from "./paint.worker.ts";

export async function painting<T>(work: (painter: Caller<Painter>) => Promise<T>): Promise<T> {
  const painter = callsTo<Painter>(new PaintWorker());
  try {
    return await work(painter);
  } finally {
    painter.end();
  }
}
