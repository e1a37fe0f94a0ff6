/*
 * Chooses the implementation by platform; whatever is neither Windows nor macOS gets the Linux
 * one.
 */
import type { System } from "../system.ts";
import { linux } from "./linux.ts";
import { mac } from "./mac.ts";
import { windows } from "./windows.ts";

export function createSystem(): System {
  switch (process.platform) {
    case "win32":
      return windows();
    case "darwin":
      return mac();
    default:
      return linux();
  }
}
