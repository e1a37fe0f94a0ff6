// A web server for tests, encrypted or not.

import { createServer, type RequestListener, type Server } from "node:http";
import { createServer as createSecure } from "node:https";
import type { AddressInfo } from "node:net";
import { onTestFinished } from "vitest";
import { CERTIFICATE as cert, KEY as key } from "./certificate.ts";

/** Answers the address, with a slash at its end. */
export async function openWebServer(serve: RequestListener, isSecure = false): Promise<string> {
  const server: Server = isSecure ? createSecure({ key, cert }, serve) : createServer(serve);
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  onTestFinished(() => {
    server.close();
    server.closeAllConnections();
  });
  const { port } = server.address() as AddressInfo;
  return `${isSecure ? "https" : "http"}://localhost:${port}/`;
}
