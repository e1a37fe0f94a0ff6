// The program from its start to its end.

import { readFileSync } from "node:fs";
import { extname, join, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import program from "../package.json" with { type: "json" };
import type { HostLink } from "../src/core/channels.ts";
import { createAgent } from "./agent/index.ts";
import { openFirms } from "./firm-handlers.ts";
import { createHandlers } from "./handlers.ts";
import { servePage } from "./server.ts";
import { createServices } from "./services.ts";
import { createSystem } from "./system/index.ts";
import { NO_BROWSER } from "./texts.ts";
import { findBrowser } from "./window/browsers.ts";
import { openWindow } from "./window/index.ts";
import { claimSingleInstance } from "./window/single.ts";

/** The page and what else ships with the program: beside the built host, or where the sources are built to. */
const RESOURCES = import.meta.filename.endsWith(".ts")
  ? join(import.meta.dirname, "..", "dist")
  : import.meta.dirname;

/** Beside this file, built as it is. */
const AGENT_SCRIPT = join(
  import.meta.dirname,
  "agent",
  `pelmor-mcp${extname(import.meta.filename)}`,
);

async function main() {
  const { env } = process;
  const system = createSystem();
  const userData = resolve(env.KX_USER_DATA || system.userData);

  const single = await claimSingleInstance(userData);
  if (!single) return;

  const firms = await openFirms({ system, env, resources: RESOURCES, version: program.version });
  // Read while the window opens; a failure is told to the page that asks again.
  firms.handlers["store:get"]("meta").catch(() => {});
  const services = createServices({
    env,
    version: program.version,
    resources: RESOURCES,
    tellProgress: (progress) => server.send("update:progress", progress),
    quit: () => close(),
  });
  const agent = createAgent({
    config: firms.config,
    env,
    userData,
    script: AGENT_SCRIPT,
    send: (request) => server.send("agent:req", request),
  });
  const handlers = createHandlers(firms.handlers, services, agent.handlers, system);
  const server = await servePage(handlers, firms.pageLoaded);
  // Browsers write the letter of a drive large, some terminals small.
  const page = pathToFileURL(join(RESOURCES, "Pelmor.html")).href.replace(
    /(?<=^file:\/\/\/)[a-z](?=:)/,
    (drive) => drive.toUpperCase(),
  );
  const browser = findBrowser();
  if (!browser) {
    const { installLang, folderLang } = await firms.handlers["root:info"]();
    throw new Error(NO_BROWSER[installLang || folderLang]);
  }
  const window = await openWindow({
    browser,
    page,
    script: bridgeScript({ page, address: server.address }),
    profile: join(userData, "window"),
    debugPort: env.KX_DEBUG_PORT,
    onClosing: close,
  });

  /** The page writes its last change first; one that can't hear us has none. */
  function close() {
    if (!server.send("window:closing", null)) window.close();
  }
  server.on("window:close", () => window.close());
  server.on("agent:res", agent.hear);
  agent.start().catch(console.error);
  for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"] as const) process.on(signal, close);
  single.onSecondStart(window.bringToFront);

  await window.closed;
  single.onSecondStart(null);
  await agent.close();
  server.close();
  await firms.close();
}

function bridgeScript(link: HostLink): string {
  const code = readFileSync(join(RESOURCES, "bridge.js"), "utf8");
  return `(() => {${code}\nbridge.connect(${JSON.stringify(link)})})()`;
}

main().then(
  () => process.exit(),
  async (error) => {
    console.error(error.name === "Error" ? error.message : error);
    // Whoever starts the program by its icon sees no console.
    await createSystem().tell(error.message).catch(console.error);
    process.exit(1);
  },
);
