import * as fs from "node:fs/promises";
import type { FileSystem } from "../files.ts";

/** The real file system, except for the calls that `fail` answers an error code for. */
export function failingDisk(fail: (call: string, path: string) => string | null): FileSystem {
  return new Proxy(fs, {
    get: (target, name) => {
      const call = Reflect.get(target, name);
      return async (path: string, ...args: unknown[]) => {
        const code = fail(String(name), path);
        if (code) throw Object.assign(new Error(code), { code, syscall: name });
        return call(path, ...args);
      };
    },
  });
}
