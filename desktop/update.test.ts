import { createHash } from "node:crypto";
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { expect, test, vi } from "vitest";
import type { UpdateFeed, UpdateProgress } from "../src/core/channels.ts";
import { newHome } from "./testing/home.ts";
import { openWebServer } from "./testing/web.ts";
import { updates } from "./update.ts";

/** A feed with an installer that notes how it was started. */
async function newFeed(changes: Record<string, unknown> = {}) {
  const home = await newHome();
  await mkdir(join(home, "pelmor-update"));
  await writeFile(join(home, "pelmor-update", "Pelmor-Setup-1.36.2.exe"), "the last update");
  const note = join(home, "started");
  const installer = Buffer.from(`#!/bin/sh\necho "$@" > "${note}"\n# ${"x".repeat(300_000)}\n`);
  const served = { installer, cut: false, asked: [] as string[] };
  const address = await openWebServer((request, response) => {
    served.asked.push(request.url ?? "");
    // Editors on Windows put a mark in front.
    if (request.url === "/feed/latest.json") return response.end(`\ufeff${JSON.stringify(record)}`);
    if (request.url === "/feed/old.exe") return response.writeHead(302, { location: "/x" }).end();
    if (request.url === "/feed/gone.exe") return response.writeHead(410).end();
    response.write(served.installer.subarray(0, 100_000));
    if (served.cut) return setTimeout(() => response.destroy(), 50);
    response.end(served.installer.subarray(100_000));
  });
  const record: Record<string, unknown> = {
    version: "1.37.0",
    url: `${address}feed/Setup.exe`,
    sha256: createHash("sha256").update(installer).digest("hex").toUpperCase(),
    size: installer.length,
    date: "2026-12-24",
    ...changes,
  };
  const told: UpdateProgress[] = [];
  const quit = vi.fn();
  const tell = (progress: UpdateProgress) => void told.push(progress);
  const channels = updates({
    version: "1.36.2",
    feed: `${address}feed`,
    temporary: home,
    tell,
    quit,
  });
  return {
    check: channels["update:check"],
    install: (other: Partial<UpdateFeed> = {}) =>
      channels["update:install"]({ ...(record as unknown as UpdateFeed), ...other }),
    files: () => readdir(join(home, "pelmor-update")),
    started: () => readFile(note, "utf8").catch(() => null),
    ...{ served, record, told, quit, address },
  };
}

test("the feed offers a version, or nothing", async () => {
  const { check, record } = await newFeed();
  expect(await check()).toEqual(record);
  const bare = await newFeed({ url: undefined, sha256: undefined, size: "12", date: undefined });
  expect(await bare.check()).toEqual({ version: "1.37.0", url: "", sha256: "", size: 0, date: "" });
  expect(await (await newFeed({ version: "1.37" })).check()).toBeNull();
  const nowhere = { version: "", temporary: "", tell: vi.fn(), quit: vi.fn() };
  const insecure = updates({ feed: "http://example.com", ...nowhere });
  expect(await insecure["update:check"]()).toBeNull();
});

test("a new version is downloaded, checked, started, and the program makes room", async () => {
  const { install, files, started, served, told, quit } = await newFeed();
  const size = served.installer.length;
  const first = install({ size: 0 });
  await expect(install()).rejects.toMatchObject({ code: "update:busy" });
  expect(await first).toBe(true);
  expect(await files()).toEqual(["Pelmor-Setup-1.37.0.exe"]);
  expect(told[0]).toEqual({ got: expect.any(Number), total: 0 });
  expect(told.at(-1)).toEqual({ got: size, total: size, done: true });
  await expect.poll(started).toBe("/S --force-run\n");
  expect(quit).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(quit).toHaveBeenCalledOnce(), 3000);
  await expect(install()).rejects.toMatchObject({ code: "update:busy" });
});

test("what is not exactly the announced installer is never started, and a next try is possible", async () => {
  const { install, files, started, served, address, quit } = await newFeed();
  const refused: Partial<UpdateFeed>[] = [
    { url: `${address}feed/../Setup.exe` },
    { url: `${address}feed/%2e%2e/Setup.exe` },
    { url: address.replace("localhost", "localhost@example.com") },
    { sha256: "a".repeat(63) },
    { version: "1.37.0/../x" },
    { version: "1.36.2" },
    { version: "1.9.9" },
  ];
  for (const record of refused) {
    await expect(install(record)).rejects.toMatchObject({ code: "update:info" });
  }
  expect(served.asked).toEqual([]);

  await expect(install({ url: `${address}feed/gone.exe` })).rejects.toThrow("HTTP 410");
  served.cut = true;
  await expect(install()).rejects.toMatchObject({ code: "net:away" });
  served.cut = false;
  served.installer.write("y", 200_000);
  await expect(install()).rejects.toMatchObject({ code: "update:hash" });
  expect(await files()).toEqual([]);
  served.installer.write("x", 200_000);
  expect(await started()).toBeNull();
  expect(quit).not.toHaveBeenCalled();
  expect(await install({ url: `${address}feed/old.exe` })).toBe(true);
  await expect.poll(started).toBe("/S --force-run\n");
});

test("an installer that can't run is told, and the program stays", async () => {
  const { install, served, quit } = await newFeed();
  served.installer = Buffer.from("#!/nowhere/sh\n".padEnd(200_000));
  const sha256 = createHash("sha256").update(served.installer).digest("hex");
  await expect(install({ sha256 })).rejects.toMatchObject({
    code: "file:missing",
    detail: expect.stringMatching(/Pelmor-Setup-1\.37\.0\.exe$/),
  });
  expect(quit).not.toHaveBeenCalled();
});
