// The door for AI assistants on this computer. It stays shut until the user opens it in the settings; whoever comes in
// needs the key, which lies in the access file.

import { randomBytes } from "node:crypto";
import type { Server } from "node:http";
import type { AddressInfo } from "node:net";
import { join } from "node:path";
import { createQueue } from "../../src/core/base/queue.ts";
import type { AgentReply, AgentRequest, AgentStatus, Channels } from "../../src/core/channels.ts";
import type { Config } from "../config.ts";
import { Disk } from "../files.ts";
import { ACCESS_FILE, type Access } from "./access.ts";
import { openEndpoint } from "./endpoint.ts";
import { createRelay } from "./relay.ts";

const USUAL_PORT = 47821;

export type AgentChannels = Pick<Channels, "agent:info" | "agent:set" | "agent:rotate">;

export interface Surroundings {
  config: Config;
  /** `PELMOR_AGENT_PORT` replaces the port. */
  env: Readonly<Record<string, string | undefined>>;
  /** Per-user data of the program. */
  userData: string;
  /** What assistants start to speak with the program. */
  script: string;
  /** False when there is no page to hear it. */
  send(request: AgentRequest): boolean;
}

export interface Agent {
  handlers: AgentChannels;
  hear(reply: AgentReply): void;
  /** Opens the door if the user wants it open. */
  start(): Promise<void>;
  close(): Promise<void>;
}

export function createAgent({ config, env, userData, script, send }: Surroundings): Agent {
  const disk = new Disk();
  const file = join(userData, ACCESS_FILE);
  const relay = createRelay(send);
  const inOrder = createQueue();
  let server: Server | undefined;

  const port = () => {
    const address = server?.address() as AddressInfo | undefined;
    return address?.port ?? Number(env.PELMOR_AGENT_PORT || config.data.agent?.port || USUAL_PORT);
  };

  async function shut() {
    const closing = server;
    server = undefined;
    if (!closing) return;
    await new Promise((resolve) => {
      closing.close(resolve);
      closing.closeAllConnections();
    });
  }

  async function restart() {
    await shut();
    const { enabled, token } = config.data.agent ?? {};
    if (!enabled || !token) return disk.remove(file);
    server = await openEndpoint(port(), token, relay.ask).catch((error) => {
      console.error(error);
      return undefined;
    });
    const access: Access = { url: `http://127.0.0.1:${port()}`, token, app: "Pelmor" };
    await disk.write(file, JSON.stringify(access, null, 2), { isSecret: true });
  }

  const info = (): AgentStatus => ({
    enabled: config.data.agent?.enabled ?? false,
    running: server !== undefined,
    port: port(),
    file,
    exe: process.execPath,
    mcp: script,
  });

  const change = (edit: (agent: { enabled: boolean; token: string }) => void) =>
    inOrder(async () => {
      await config.change((draft) => {
        draft.agent ??= { enabled: false, token: "" };
        edit(draft.agent);
      });
      await restart();
      return info();
    });

  return {
    handlers: {
      "agent:info": () => inOrder(async () => info()),
      "agent:set": (on) =>
        change((agent) => {
          agent.enabled = on;
          if (on) agent.token ||= newToken();
        }),
      "agent:rotate": () =>
        change((agent) => {
          agent.token = newToken();
        }),
    },
    hear: relay.hear,
    start: () => inOrder(restart),
    close: () => inOrder(shut),
  };
}

const newToken = () => randomBytes(24).toString("base64url");
