// A host for tests: real files in a folder of their own, a system that does nothing but note what is asked.

import { join } from "node:path";
import { type FirmHost, openFirms, type Surroundings } from "../firm-handlers.ts";

export const NOW = Date.UTC(2026, 2, 14, 9, 30);

export interface TestHost extends FirmHost {
  home: string;
  /** What the user does in the next dialogs. */
  user: { picks: string | null; agrees: boolean };
  /** What was asked of the system. */
  asked: string[];
}

export async function openHost(
  home: string,
  surroundings: Partial<Omit<Surroundings, "system">> = {},
): Promise<TestHost> {
  const user: TestHost["user"] = { picks: null, agrees: false };
  const asked: string[] = [];
  const note = (line: string) => void asked.push(line);
  const host = await openFirms({
    env: {},
    resources: join(home, "resources"),
    version: "1.36.2",
    now: () => NOW,
    ...surroundings,
    system: {
      documents: join(home, "Documents"),
      downloads: join(home, "Downloads"),
      userData: join(home, "AppData"),
      chooseFolder: async ({ title }) => {
        note(title);
        return user.picks;
      },
      saveAs: async () => null,
      ask: async ({ message }) => {
        note(message);
        return user.agrees;
      },
      tell: async (message) => note(message),
      open: async (path) => note(`open ${path}`),
      show: async (path) => note(`show ${path}`),
      openExternal: async (address) => note(address),
    },
  });
  return { ...host, home, user, asked };
}
