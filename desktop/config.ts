// `config.json`: what this installation knows of its firms and of itself.

import type { Lang } from "../src/core/base/i18n.ts";

export interface Profile {
  id: string;
  name: string;
  dir: string;
  demo?: boolean;
  createdAt: number;
  folderLang?: Lang;
  /** UTC day of the last daily backup. */
  lastDaily?: string;
}

export interface ConfigData {
  profiles: Profile[];
  active: string;
  extraBackupDir?: string;
  computerId?: string;
  agent?: { enabled: boolean; token: string; port?: number };
}

export interface Config {
  readonly data: Readonly<ConfigData>;
  /** Holds for the program only once it is on disk. */
  change(edit: (draft: ConfigData) => void): Promise<void>;
}
