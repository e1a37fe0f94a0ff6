// Only one copy of the program works on the same data. A second start brings the first one's window to the front.

import { createHash } from "node:crypto";
import { rmSync } from "node:fs";
import { connect, createServer, type Server, type Socket } from "node:net";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";

export interface SingleInstance {
  /** Starts that came earlier are answered now. null while the program ends: the second start then takes over. */
  onSecondStart(show: (() => Promise<void>) | null): void;
}

/** Answers null when another copy runs and has shown its window. */
export async function claimSingleInstance(userData: string): Promise<SingleInstance | null> {
  const place = meetingPlace(userData);
  for (;;) {
    const server = await listen(place);
    if (server) return answerStarts(server);
    if (await askFirst(place)) return null;
  }
}

/** A name that the system frees by itself when the process ends, on macOS a file. */
function meetingPlace(userData: string): string {
  const hash = createHash("sha256").update(resolve(userData)).digest("hex").slice(0, 32);
  const name = `pelmor-${hash}`;
  if (process.platform === "win32") return `\\\\.\\pipe\\${name}`;
  return process.platform === "linux" ? `\0${name}` : join(tmpdir(), name);
}

function listen(place: string): Promise<Server | null> {
  return new Promise((found, fail) => {
    const server = createServer();
    server.once("error", (error: NodeJS.ErrnoException) => {
      if (error.code === "EADDRINUSE") found(null);
      else fail(error);
    });
    server.listen(place, () => found(server));
  });
}

/** False when the other copy ended without an answer. */
function askFirst(place: string): Promise<boolean> {
  return new Promise((answer) => {
    const socket = connect(place);
    socket.on("data", () => {
      socket.destroy();
      answer(true);
    });
    socket.on("error", (error: NodeJS.ErrnoException) => {
      // The file of a copy that was killed.
      if (error.code === "ECONNREFUSED" && process.platform === "darwin") rmSync(place);
    });
    socket.on("close", () => setTimeout(answer, 50, false));
  });
}

function answerStarts(server: Server): SingleInstance {
  let show: (() => Promise<void>) | null = null;
  const waiting = new Set<Socket>();
  async function answerAll() {
    if (!show || waiting.size === 0) return;
    const sockets = [...waiting];
    waiting.clear();
    await show().catch(() => {});
    for (const socket of sockets) socket.end("shown");
  }
  server.on("connection", (socket) => {
    waiting.add(socket);
    socket.on("error", () => {});
    socket.on("close", () => waiting.delete(socket));
    answerAll();
  });
  return {
    onSecondStart(next) {
      show = next;
      answerAll();
    },
  };
}
