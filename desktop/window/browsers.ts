// Finds a Chromium-family browser on the computer and starts it as the program's window.

import { type ChildProcess, spawn } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { prepareProfile } from "./profile.ts";

/** Nothing leads out of the window, slows it down behind others or talks to the browser's maker. */
const SWITCHES = [
  "--remote-debugging-pipe",
  "--no-first-run",
  "--no-default-browser-check",
  "--disable-background-timer-throttling",
  "--disable-backgrounding-occluded-windows",
  "--disable-renderer-backgrounding",
  "--disable-background-networking",
  "--disable-component-update",
  "--disable-default-apps",
  "--disable-extensions",
  "--disable-sync",
  "--class=Pelmor",
];

export interface BrowserOptions {
  /** As `findBrowser` tells it. */
  browser: string;
  page: string;
  profile: string;
  width: number;
  height: number;
  /** Opens the browser to other tools on this port. */
  debugPort: string | undefined;
}

export function startBrowser({
  browser,
  page,
  profile,
  width,
  height,
  debugPort,
}: BrowserOptions): ChildProcess {
  try {
    prepareProfile(profile);
  } catch (error) {
    // A browser of the last run that is still closing holds its files.
    console.error(error);
  }
  const switches = [
    ...SWITCHES,
    `--user-data-dir=${profile}`,
    `--window-size=${width},${height}`,
    `--app=${page}`,
  ];
  if (debugPort) switches.push(`--remote-debugging-port=${debugPort}`);
  if (!hasDisplay()) {
    switches.push("--headless");
    if (!debugPort) {
      console.warn(
        "Kein Bildschirm: Das Fenster bleibt unsichtbar. KX_DEBUG_PORT macht es erreichbar.",
      );
    }
  }
  // Chromium refuses to start as root with its sandbox on.
  if (process.getuid?.() === 0) switches.push("--no-sandbox");
  return spawn(browser, switches, {
    stdio: ["ignore", "ignore", "pipe", "pipe", "pipe"],
    // Ctrl+C in the terminal is for the host, which lets the page finish first.
    detached: process.platform !== "win32",
  });
}

function hasDisplay(): boolean {
  if (process.platform !== "linux") return true;
  return Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);
}

export function findBrowser(): string | undefined {
  return places().find((file) => existsSync(file));
}

function places(): string[] {
  const { env } = process;
  switch (process.platform) {
    case "win32": {
      const folders = [env["ProgramFiles(x86)"], env.ProgramFiles, env.LOCALAPPDATA];
      return [
        "Microsoft/Edge/Application/msedge.exe",
        "Google/Chrome/Application/chrome.exe",
      ].flatMap((file) => folders.flatMap((folder) => (folder ? join(folder, file) : [])));
    }
    case "darwin":
      return ["Google Chrome", "Microsoft Edge", "Chromium"].map(
        (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
      );
    default: {
      const names = [
        "chromium",
        "chromium-browser",
        "google-chrome",
        "google-chrome-stable",
        "microsoft-edge",
        "microsoft-edge-stable",
      ];
      const folders = (env.PATH ?? "").split(delimiter);
      return names.flatMap((name) => folders.map((folder) => join(folder, name)));
    }
  }
}
