/*
 * Runs the job of each message and answers with its result, handing the memory over uncopied, or
 * with a string if it failed.
 */
import { type Job, run } from "./job.ts";

self.onmessage = async ({ data }: MessageEvent<Job>) => {
  try {
    const result = await run(data);
    const memory = [result.plain, ...(result.json ? [result.json.buffer] : [])];
    self.postMessage(result, { transfer: memory });
  } catch (error) {
    self.postMessage(error instanceof Error ? error.message : String(error));
  }
};
