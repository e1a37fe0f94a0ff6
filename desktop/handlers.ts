// All channels of the host in one table. A channel without a handler does not compile.

import { FORBIDDEN_IN_NAMES } from "../src/core/base/text.ts";
import type { Channels } from "../src/core/channels.ts";
import { isSafeAddress } from "../src/core/cloud/account.ts";
import type { AgentChannels } from "./agent/index.ts";
import { Disk } from "./files.ts";
import type { FirmChannels } from "./firm-handlers.ts";
import type { ServiceChannels } from "./services.ts";
import type { System } from "./system.ts";

/**
 * The result is typed as `Channels`, so the compiler checks the spreads together; where two of
 * them hold the same key, the later one wins.
 */
export function createHandlers(
  firms: FirmChannels,
  services: ServiceChannels,
  agent: AgentChannels,
  system: System,
): Channels {
  return { ...firms, ...services, ...agent, ...outside(system) };
}

function outside(system: System): Pick<Channels, "dialog:saveAs" | "shell:external"> {
  return {
    async "dialog:saveAs"(name, content) {
      // An empty name becomes "Datei" before the dialog is asked for a path.
      const plain = (name || "Datei").replace(FORBIDDEN_IN_NAMES, "_");
      const path = await system.saveAs({ name: plain, folder: system.downloads });
      // Without a path nothing is written, and the caller gets an empty string in its place.
      if (!path) return "";
      await new Disk().write(path, content);
      return path;
    },
    async "shell:external"(address) {
      // The scheme may be in capitals. Plain http is not in the pattern, so it depends on
      // `isSafeAddress`.
      const isFit = /^(mailto:|tel:|https:\/\/)/i.test(address) || isSafeAddress(address);
      if (isFit) await system.openExternal(address);
      // True comes back whether or not the address was opened.
      return true;
    },
  };
}
