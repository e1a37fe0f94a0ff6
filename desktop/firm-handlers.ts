// The firms of this installation: their list, folders, files, databases and backups.

import type { Channels } from "../src/core/channels.ts";
import type { Config } from "./config.ts";
import type { System } from "./system.ts";

export interface Surroundings {
  system: System;
  /** `KX_USER_DATA` replaces the per-user data folder, `KX_DATA_DIR` the folder of whichever firm is active. */
  env: Readonly<Record<string, string | undefined>>;
  /** The program's resources, where the installer leaves its language. */
  resources: string;
  version: string;
  now?: () => number;
}

export type FirmChannels = Pick<
  Channels,
  | "store:get"
  | "store:putAll"
  | "file:write"
  | "file:read"
  | "file:delete"
  | "file:exists"
  | "file:open"
  | "file:show"
  | "root:open"
  | "root:info"
  | "root:change"
  | "folders:init"
  | "folders:set"
  | "backup:chooseExtra"
  | "backup:clearExtra"
  | "backup:now"
  | "profiles:get"
  | "profiles:create"
  | "profiles:switch"
  | "profiles:rename"
  | "profiles:remove"
  | "computer:id"
>;

export interface FirmHost {
  handlers: FirmChannels;
  config: Config;
  /** Call it whenever the window begins a new page: after a change of firm the old page may not write. */
  pageLoaded(): void;
  /** Waits for what is still being written, then writes the backup of the day. Never fails. */
  close(): Promise<void>;
}

/** Fails with a German message when `config.json` is there but can't be read. */
export async function openFirms(_surroundings: Surroundings): Promise<FirmHost> {
  throw new Error("Not built yet.");
}
