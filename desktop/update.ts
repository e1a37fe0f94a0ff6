// Looks for a new version and installs it: only what the maker's feed names, and only if its checksum is right.

import { spawn } from "node:child_process";
import { createHash } from "node:crypto";
import { once } from "node:events";
import { open } from "node:fs/promises";
import { join } from "node:path";
import { isRecord } from "../src/core/base/records.ts";
import { newer } from "../src/core/base/version.ts";
import type { Channels, UpdateFeed, UpdateProgress } from "../src/core/channels.ts";
import { Failure } from "../src/core/failures.ts";
import { Disk, explain, patiently } from "./files.ts";
import { explainNet, readBody, request } from "./http.ts";

export interface UpdateSurroundings {
  /** The version that runs: an older one, with its old faults, is never installed. */
  version: string;
  /** The folder of the feed; the maker's own without one. */
  feed: string | undefined;
  /** Where the installer is stored before it runs. */
  temporary: string;
  tell(progress: UpdateProgress): void;
  /** Ends the program, so that the installer can replace it. */
  quit(): void;
}

type UpdateChannels = Pick<Channels, "update:check" | "update:install">;
type Installer = Parameters<Channels["update:install"]>[0];

const MAKER = "https://pelmor.example/downloads/";

/** Where new versions are announced. */
export const feedFolder = (feed = ""): string => (feed || MAKER).replace(/\/?$/, "/");

const CHECK_PATIENCE = 20_000;
const DOWNLOAD_PATIENCE = 30 * 60_000;
const MAX_FEED = 1024 * 1024;
const TELL_EVERY = 250;
const QUIT_AFTER = 1500;

const VERSION = /^\d+\.\d+\.\d+$/;

export function updates(surroundings: UpdateSurroundings): UpdateChannels {
  const { feed, temporary, tell, quit } = surroundings;
  const folder = feedFolder(feed);
  let isRunning = false;

  async function install(installer: Installer): Promise<void> {
    const { url, sha256, version } = checked(installer, folder);
    if (!newer(version, surroundings.version)) throw new Failure("update:info");
    const target = join(temporary, "pelmor-update");
    const file = join(target, `Pelmor-Setup-${version}.exe`);
    const disk = new Disk();
    // With those of earlier updates, of which one may still run.
    await disk.removeFolder(target).catch(console.error);
    await disk.makeFolder(target);
    await disk.remove(file);
    const size = await download(url, file, sha256, Number(installer.size) || 0, tell);
    tell({ got: size, total: size, done: true });
    // Virus scanners look into every new program first.
    await patiently(file, () => start(file));
    setTimeout(quit, QUIT_AFTER);
  }

  return {
    async "update:check"() {
      try {
        const signal = AbortSignal.timeout(CHECK_PATIENCE);
        const response = await request(`${folder}latest.json`, { cache: "no-store", signal });
        const body = response.ok && (await readBody(response, MAX_FEED));
        return body ? readFeed(JSON.parse(new TextDecoder().decode(body))) : null;
      } catch {
        return null;
      }
    },
    async "update:install"(installer) {
      if (isRunning) throw new Failure("update:busy");
      isRunning = true;
      try {
        await install(installer);
        return true;
      } catch (error) {
        isRunning = false;
        throw explainNet(error);
      }
    },
  };
}

function readFeed(feed: unknown): UpdateFeed | null {
  if (!isRecord(feed) || !VERSION.test(String(feed.version))) return null;
  const text = (value: unknown) => (typeof value === "string" ? value : "");
  return {
    version: String(feed.version),
    url: text(feed.url),
    sha256: text(feed.sha256),
    size: typeof feed.size === "number" ? feed.size : 0,
    date: text(feed.date),
  };
}

/** Written out, an address has no way back up into other folders. */
function checked(installer: Installer, folder: string) {
  const url = URL.parse(String(installer.url))?.href ?? "";
  const sha256 = String(installer.sha256).toLowerCase();
  const version = String(installer.version);
  const isOurs = url.startsWith(new URL(folder).href);
  if (!isOurs || !/^[0-9a-f]{64}$/.test(sha256) || !VERSION.test(version)) {
    throw new Failure("update:info");
  }
  return { url, sha256, version };
}

/** Answers the size. The file stays only if it is the one that was announced. */
async function download(
  url: string,
  file: string,
  sha256: string,
  size: number,
  tell: UpdateSurroundings["tell"],
): Promise<number> {
  const response = await request(url, { signal: AbortSignal.timeout(DOWNLOAD_PATIENCE) });
  if (!response.ok || !response.body) throw new Failure("net:http", String(response.status));
  const total = Number(response.headers.get("content-length")) || size;
  const hash = createHash("sha256");
  let got = 0;
  let toldAt = Number.NEGATIVE_INFINITY;
  // The mode counts on systems where a program needs leave to run.
  const output = await patiently(file, () => open(file, "wx", 0o700));
  try {
    for await (const piece of response.body) {
      hash.update(piece);
      got += piece.length;
      await output.writeFile(piece);
      if (performance.now() - toldAt <= TELL_EVERY) continue;
      toldAt = performance.now();
      tell({ got, total });
    }
  } catch (error) {
    throw explain(error, file);
  } finally {
    await output.close();
  }
  if (hash.digest("hex") !== sha256) {
    await new Disk().remove(file).catch(console.error);
    throw new Failure("update:hash");
  }
  return got;
}

/** Installs without questions into the same folder and starts the new version afterwards. */
async function start(file: string): Promise<void> {
  // It shows nothing but why it failed, which Windows would hide too.
  const options = { detached: true, stdio: "ignore", windowsHide: false } as const;
  const installer = spawn(file, ["/S", "--force-run"], options);
  await once(installer, "spawn");
  installer.unref();
}
