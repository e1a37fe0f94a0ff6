// What the host does for the page outside the firm's folder: mail, calendar links, new versions, text recognition.

import { tmpdir } from "node:os";
import type { Channels, UpdateProgress } from "../src/core/channels.ts";
import { fetchCalendar } from "./calendar-links.ts";
import { sendMail } from "./mail/index.ts";
import { ocrFile } from "./ocr-files.ts";
import { updates } from "./update.ts";

export type ServiceChannels = Pick<
  Channels,
  "mail:send" | "net:ics" | "ocr:file" | "update:check" | "update:install"
>;

export interface ServiceSurroundings {
  /** `PELMOR_UPDATE_FEED` replaces the folder in which new versions are announced. */
  env: Readonly<Record<string, string | undefined>>;
  version: string;
  /** The program's resources, where the text-recognition engine lies. */
  resources: string;
  tellProgress(progress: UpdateProgress): void;
  /** Ends the program, so that an installer can replace it. */
  quit(): void;
}

export function createServices(surroundings: ServiceSurroundings): ServiceChannels {
  const { env, version, resources, tellProgress, quit } = surroundings;
  const feed = env.PELMOR_UPDATE_FEED;
  return {
    "mail:send": (server, message) => sendMail(server, message),
    "net:ics": (address) => fetchCalendar(address),
    "ocr:file": (name) => ocrFile(resources, name),
    ...updates({ version, feed, temporary: tmpdir(), tell: tellProgress, quit }),
  };
}
