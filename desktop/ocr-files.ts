// Hands the page the text-recognition engine, which ships beside the program. Nothing else can be read this way.

import { join } from "node:path";
import { OCR_FILES } from "../src/core/channels.ts";
import { Disk } from "./files.ts";

export async function ocrFile(
  resources: string,
  name: string,
): Promise<Buffer<ArrayBuffer> | null> {
  const isServed = (OCR_FILES as readonly string[]).includes(name);
  return isServed ? new Disk().read(join(resources, "ocr", name)).catch(() => null) : null;
}
