// Starts the real program for a test: host, window, bridge and page, with folders of its own and without a display.
//
//   const program = await startProgram();
//   await program.page.getByRole("button", { name: "Weiter" }).click();
//   await program.close();

import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import {
  appendFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";
import { chromium, type Page } from "playwright-core";
import { buildPageIfOld } from "../scripts/build.ts";
import { ROOT } from "../scripts/tools.ts";
import { PATIENCE } from "./page.ts";

export interface Program {
  page: Page;
  /** Holds everything that the program writes: its own data, the user's documents and downloads. */
  home: string;
  /** Where the first firm keeps its files. */
  firmFolder: string;
  user: User;
  host: ChildProcess;
  /** Closes the window the way a user does, and waits until the program has ended. Its files stay. */
  quit(): Promise<void>;
  /** Ends the program at once and removes its files. */
  close(): Promise<void>;
}

/** The user in front of the system's own dialogs. */
export interface User {
  /** In the next dialog the user picks this file or folder, or agrees; without an answer every dialog is cancelled. */
  answers(path?: string): void;
  /** What was shown or opened outside the window so far, a line each: the program with its arguments. */
  seen(): string[];
}

export interface ProgramOptions {
  /** The folder of a program that has ended, to start it again. */
  home?: string;
  /** Another host than the one of the sources. */
  main?: string;
  env?: Record<string, string>;
}

export async function startProgram(options: ProgramOptions = {}): Promise<Program> {
  await buildPageIfOld();
  const home = options.home ?? mkdtempSync(join(tmpdir(), "pelmor-test-"));
  const portFile = join(userData(home), "window", "DevToolsActivePort");
  rmSync(portFile, { force: true });
  const host = startHost(home, options);
  const ended = once(host, "exit");
  const page = await connect(host, portFile).catch((error) => {
    host.kill("SIGKILL");
    throw error;
  });
  page.setDefaultTimeout(PATIENCE);
  // Otherwise Playwright answers dialogs that are the host's.
  page.on("dialog", () => {});
  await page.waitForFunction(() => "kxNative" in window && "KX" in window);
  return {
    page,
    home,
    firmFolder: join(home, "Documents", "Pelmor", "Meine Firma"),
    user: fakeUser(home),
    host,
    async quit() {
      await page.close({ runBeforeUnload: true });
      await ended;
    },
    async close() {
      host.kill("SIGKILL");
      await ended;
      // The browser may still be writing to its profile.
      rmSync(home, { recursive: true, force: true, maxRetries: 20, retryDelay: 100 });
    },
  };
}

/** The host alone: a second start, or one that is expected to fail. */
export function startHost(home: string, { main = MAIN, env }: ProgramOptions = {}) {
  const { DISPLAY: _, WAYLAND_DISPLAY: __, ...surroundings } = process.env;
  const host = spawn(process.execPath, ["--disable-warning=ExperimentalWarning", main], {
    stdio: ["ignore", "pipe", "pipe"],
    env: {
      ...surroundings,
      HOME: home,
      PATH: `${fakeSystem(home)}:${surroundings.PATH}`,
      KX_USER_DATA: userData(home),
      // The browser finds a free one.
      KX_DEBUG_PORT: "0",
      ...env,
    },
  });
  host.stdout.pipe(process.stdout, { end: false });
  host.stderr.pipe(process.stderr, { end: false });
  // A test that ran out of time leaves it behind.
  process.once("exit", () => host.kill("SIGKILL"));
  return host;
}

const MAIN = join(ROOT, "desktop", "main.ts");
const userData = (home: string) => join(home, "user-data");

/** The page in the window of a program that has just started. Its browser writes the port into the file. */
export async function connect(program: ChildProcess, portFile: string): Promise<Page> {
  while (!existsSync(portFile) || !readFileSync(portFile, "utf8").includes("\n")) {
    if (program.exitCode !== null) throw new Error("The program ended at its start.");
    await sleep(20);
  }
  const [port] = readFileSync(portFile, "utf8").split("\n");
  const browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`);
  const page = browser.contexts()[0]?.pages()[0];
  if (!page) throw new Error("The program has no window.");
  return page;
}

/** Programs of the system that note how they were called and answer what the test has laid down. */
function fakeSystem(home: string): string {
  const folder = join(home, "system");
  mkdirSync(folder, { recursive: true });
  for (const name of ["zenity", "xdg-open", "dbus-send"]) {
    const answer = name === "zenity" ? 'sed -n "1p" answers; sed -i "1d" answers' : "";
    const script = `#!/bin/sh
cd "${folder}"
echo "${name} $*" >> seen
${name === "zenity" ? "[ -s answers ] || exit 1" : ""}
${answer}
`;
    writeFileSync(join(folder, name), script, { mode: 0o755 });
  }
  return folder;
}

function fakeUser(home: string): User {
  const file = (name: string) => join(home, "system", name);
  return {
    answers: (path = "") => appendFileSync(file("answers"), `${path}\n`),
    seen: () =>
      existsSync(file("seen")) ? readFileSync(file("seen"), "utf8").trimEnd().split("\n") : [],
  };
}
