import { defineConfig } from "vitest/config";

const oxc = { jsx: { runtime: "automatic", importSource: "preact" } } as const;

export default defineConfig({
  test: {
    projects: [
      {
        oxc,
        test: {
          name: "unit",
          include: ["src/**/*.test.{ts,tsx}", "desktop/**/*.test.ts", "scripts/**/*.test.ts"],
          env: { TZ: "Europe/Berlin" },
          // The 5 seconds of the standard are too few on a busy machine.
          testTimeout: 30_000,
        },
      },
      {
        oxc,
        // The whole program in a real Chromium. Few at a time: each has a browser of its own.
        test: {
          name: "program",
          include: ["tests/**/*.test.ts"],
          env: { TZ: "Europe/Berlin" },
          testTimeout: 60_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 10_000 } },
          maxWorkers: 3,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
