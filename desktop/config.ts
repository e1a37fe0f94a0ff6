// `config.json`: what this installation knows of its firms and of itself.

import { randomBytes } from "node:crypto";
import type { Lang } from "../src/core/base/i18n.ts";
import { createQueue } from "../src/core/base/queue.ts";
import { isRecord } from "../src/core/base/records.ts";
import { type Disk, previousOf } from "./files.ts";
import { parseJson } from "./json.ts";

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
  /** The firm that was active before. */
  before?: string;
  extraBackupDir?: string;
  computerId?: string;
  agent?: { enabled: boolean; token: string; port?: number };
}

export interface Config {
  readonly data: Readonly<ConfigData>;
  /** Holds for the program only once it is on disk. */
  change(edit: (draft: ConfigData) => void): Promise<void>;
}

/** Fails when the file is there but can't be read: starting without it would replace it. */
export async function openConfig(disk: Disk, path: string): Promise<Config> {
  // It holds the key for assistants.
  for (const version of [path, previousOf(path)]) await disk.hide(version);
  const kept = await disk.readKept(path, (bytes) => {
    const content = parseJson(bytes);
    return isRecord(content) ? content : null;
  });
  if (kept === "damaged") {
    await disk.setAside(path);
    await disk.setAside(previousOf(path));
  }
  if (typeof kept === "object" && kept.isOlder) await disk.setAside(path);
  let data = toConfig(typeof kept === "object" ? kept.value : {});
  const inOrder = createQueue();
  return {
    get data() {
      return data;
    },
    change: (edit) =>
      inOrder(async () => {
        const draft = structuredClone(data);
        edit(draft);
        await disk.write(path, JSON.stringify(draft, null, 2), {
          keepPrevious: true,
          isSecret: true,
        });
        data = draft;
      }),
  };
}

/** The stable id of this computer for this user; it says nothing of the hardware. */
export async function computerId(config: Config): Promise<string> {
  if (!isComputerId(config.data.computerId)) {
    await config.change((draft) => {
      if (isComputerId(draft.computerId)) return;
      draft.computerId = randomBytes(18).toString("base64url");
    });
  }
  return config.data.computerId ?? "";
}

function isComputerId(id: unknown): boolean {
  return typeof id === "string" && /^[\w-]{16,64}$/.test(id);
}

/** Fields of others stay as they are. */
function toConfig(raw: Record<string, unknown>): ConfigData {
  const { profiles, active } = raw;
  return {
    ...raw,
    profiles: Array.isArray(profiles) ? profiles.filter(isProfile) : [],
    active: typeof active === "string" ? active : "",
  };
}

function isProfile(raw: unknown): raw is Profile {
  if (!isRecord(raw)) return false;
  return [raw.id, raw.name, raw.dir].every((text) => typeof text === "string");
}
