/*
 * Answers each job with its result or its failure, after one "ready" that `start` awaits before
 * memory is handed over.
 */
import { toPlain } from "../../../core/failures.ts";
import { type Job, run } from "./job.ts";

self.onmessage = async ({ data }: MessageEvent<Job>) => {
  try {
    const result = await run(data);
    self.postMessage(result, { transfer: [result.plain] });
  } catch (error) {
    self.postMessage({ error: toPlain(error) });
  }
};

self.postMessage("ready");
