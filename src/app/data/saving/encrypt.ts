// Runs the encryption beside the page. Where no worker starts, the page does it itself and halts for a moment.

import { fromPlain, type PlainFailure } from "../../../core/failures.ts";
import { type Job, type Result, run } from "./job.ts";
import JobWorker from "./job.worker.ts?worker&inline";

let started: Promise<Worker | null> | undefined;

/** One job at a time. The memory that it hands over comes back with the result. */
export async function encryptApart(job: Job): Promise<Result> {
  started ??= start();
  const worker = await started;
  return worker ? ask(worker, job) : run(job);
}

/** Only a worker that has answered is given any memory: what is handed over is gone. */
async function start(): Promise<Worker | null> {
  try {
    const worker = new JobWorker();
    await answerOf(worker);
    return worker;
  } catch {
    return null;
  }
}

/** For a value that is not the firm's database: no save has to wait for it. */
export async function encryptAlone(job: Omit<Job, "into">): Promise<Blob> {
  const worker = await start();
  const { json = new Blob() } = worker ? await ask(worker, job) : await run(job);
  worker?.terminate();
  return json;
}

async function ask(worker: Worker, job: Job): Promise<Result> {
  const answer = answerOf(worker);
  worker.postMessage(job, [job.plain.buffer]);
  const result = await answer;
  if ("error" in result) throw fromPlain(result.error);
  return result;
}

function answerOf(worker: Worker): Promise<Result | { error: PlainFailure }> {
  return new Promise((resolve, reject) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = ({ message }) => {
      worker.terminate();
      started = undefined;
      reject(new Error(message));
    };
  });
}
