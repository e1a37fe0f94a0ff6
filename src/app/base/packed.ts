// Unpacks what the build has compressed into the page.

import { b64ToBytes } from "../../core/base/bytes.ts";

export function unpack(text: string): Promise<ArrayBuffer> {
  const unpacked = new Blob([b64ToBytes(text)])
    .stream()
    .pipeThrough(new DecompressionStream("deflate-raw"));
  return new Response(unpacked).arrayBuffer();
}
