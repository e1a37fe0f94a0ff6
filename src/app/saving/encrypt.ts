// Runs the encryption beside the page. Where the browser gives no worker, the page does it itself and halts for a moment.

import { type Job, type Result, run } from "./job.ts";
import JobWorker from "./job.worker.ts?worker&inline";

/** `undefined` before the first job, `null` where there can't be one. */
let worker: Worker | null | undefined;

/** One job at a time. The memory that it hands over comes back with the result. */
export async function encryptApart(job: Job): Promise<Result> {
  if (worker === undefined) worker = startWorker();
  return worker ? ask(worker, job) : run(job);
}

function startWorker(): Worker | null {
  try {
    return new JobWorker();
  } catch {
    return null;
  }
}

function ask(to: Worker, job: Job): Promise<Result> {
  return new Promise((resolve, reject) => {
    to.onmessage = ({ data }: MessageEvent<Result | string>) => {
      if (typeof data === "string") reject(new Error(data));
      else resolve(data);
    };
    to.onerror = (event) => {
      to.terminate();
      worker = undefined;
      reject(new Error(event.message));
    };
    to.postMessage(job, [job.plain.buffer, ...(job.spare ? [job.spare] : [])]);
  });
}
