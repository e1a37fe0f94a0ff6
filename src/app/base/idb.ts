// The browser's own database. Page and worker both write to it: a large value never has to pass through the page.

import { Failure } from "../../core/failures.ts";
export const KV = "kv";

/** Under this key the window that has the firm leaves its name, wherever the firm is stored. */
export const HOLDER = "window";

/** What a window writes whose firm a newer one has is old. */
export function refuseOvertaken(found: unknown, holder: string | undefined): void {
  // Without a name somebody has cleared the browser's data, and the first to write has the firm again.
  if (holder && (found ?? holder) !== holder) throw new Failure("firm:elsewhere");
}

const connections = new Map<string, Promise<IDBDatabase>>();

/** Somebody who clears the browser's data also closes the database. The next save makes a new one and loses nothing. */
export function openDatabase(name: string): Promise<IDBDatabase> {
  const known = connections.get(name);
  if (known) return known;
  const connection = connect(name);
  connections.set(name, connection);
  connection.catch(() => connections.delete(name));
  return connection;
}

function connect(name: string): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(name, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(KV);
    request.onsuccess = () => {
      const database = request.result;
      // Another window deletes this firm.
      database.onversionchange = () => database.close();
      database.onclose = () => connections.delete(name);
      resolve(database);
    };
    request.onerror = () => reject(request.error);
    request.onblocked = () => reject(new Error("blocked"));
  });
}

export async function readValue(name: string, key: string): Promise<unknown> {
  const database = await openDatabase(name);
  return new Promise((resolve, reject) => {
    const request = database.transaction(KV).objectStore(KV).get(key);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** From now on only this window writes here: each write that brings a name looks for it in the same step. */
export function takeDatabase(name: string, holder: string): Promise<void> {
  return write(name, undefined, (values) => values.put(holder, HOLDER));
}

/** All entries land together or not at all; one without a value deletes its key. */
export function writeValues(
  name: string,
  entries: Readonly<Record<string, unknown>>,
  holder?: string,
): Promise<void> {
  return write(name, holder, (values) => {
    for (const [key, value] of Object.entries(entries)) {
      if (value === undefined || value === null) values.delete(key);
      else values.put(value, key);
    }
  });
}

/** Nobody else writes between reading and writing. Does nothing without a value. */
export function changeValue(
  name: string,
  key: string,
  change: (value: unknown) => void,
): Promise<void> {
  return write(name, undefined, (values) => {
    const request = values.get(key);
    request.onsuccess = () => {
      if (request.result === undefined) return;
      change(request.result);
      values.put(request.result, key);
    };
  });
}

export function deleteValues(name: string, holder?: string): Promise<void> {
  return write(name, holder, (values) => values.clear());
}

async function write(
  name: string,
  holder: string | undefined,
  change: (values: IDBObjectStore) => void,
): Promise<void> {
  const database = await openDatabase(name);
  return new Promise((resolve, reject) => {
    // "strict": complete means that it is on the disk.
    const transaction = database.transaction(KV, "readwrite", { durability: "strict" });
    const values = transaction.objectStore(KV);
    let failure: unknown;
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(failure ?? transaction.error ?? new Error("abort"));
    const held = values.get(HOLDER);
    held.onsuccess = () => {
      try {
        refuseOvertaken(held.result, holder);
        change(values);
        if (holder) values.put(holder, HOLDER);
      } catch (error) {
        failure = error;
        transaction.abort();
      }
    };
  });
}

export function deleteDatabase(name: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.deleteDatabase(name);
    request.onsuccess = () => resolve();
    request.onerror = () => reject(request.error);
  });
}
