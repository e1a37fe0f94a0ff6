import { defineConfig } from "vitest/config";

const shared = {
  env: { TZ: "Europe/Berlin" },
  setupFiles: ["tests/putBack.ts"],
  // With the same number both kinds run side by side. A browser keeps more than one core busy.
  maxWorkers: "70%",
};
const oxc = { jsx: { runtime: "automatic", importSource: "preact" } } as const;

export default defineConfig({
  test: {
    projects: [
      {
        oxc,
        test: {
          ...shared,
          name: "unit",
          include: ["src/**/*.test.{ts,tsx}", "{desktop,cloud,scripts}/**/*.test.ts"],
          // The 5 seconds of the standard are too few on a busy machine.
          testTimeout: 120_000,
        },
      },
      {
        oxc,
        // The whole program in a real Chromium. Projects begin in the order of their names.
        test: {
          ...shared,
          name: "whole",
          include: ["tests/**/*.test.ts"],
          // Nobody waits as long unless the machine has too much to do.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 30_000 } },
        },
      },
    ],
  },
});
