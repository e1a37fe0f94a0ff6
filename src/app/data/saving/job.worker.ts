import { messageOf } from "../../../core/base/failure.ts";
import { type Job, run } from "./job.ts";

self.onmessage = async ({ data }: MessageEvent<Job>) => {
  try {
    const result = await run(data);
    self.postMessage(result, { transfer: [result.plain] });
  } catch (error) {
    self.postMessage(messageOf(error));
  }
};

self.postMessage("ready");
