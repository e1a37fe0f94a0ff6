// The browser's own database. Page and worker both write to it: a large value never has to pass through the page.

export const KV = "kv";

export function openDatabase(name: string): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(name, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(KV);
    request.onsuccess = () => {
      const database = request.result;
      // Another window deletes this firm.
      database.onversionchange = () => database.close();
      resolve(database);
    };
    request.onerror = () => reject(request.error);
    request.onblocked = () => reject(new Error("blocked"));
  });
}

export function readValue(database: IDBDatabase, key: string): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const request = database.transaction(KV).objectStore(KV).get(key);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** All entries land together or not at all; one without a value deletes its key. */
export function writeValues(
  database: IDBDatabase,
  entries: Readonly<Record<string, unknown>>,
): Promise<void> {
  return write(database, (values) => {
    for (const [key, value] of Object.entries(entries)) {
      if (value === undefined || value === null) values.delete(key);
      else values.put(value, key);
    }
  });
}

export function deleteValues(database: IDBDatabase): Promise<void> {
  return write(database, (values) => values.clear());
}

function write(database: IDBDatabase, change: (values: IDBObjectStore) => void): Promise<void> {
  return new Promise((resolve, reject) => {
    // "strict": complete means that it is on the disk.
    const transaction = database.transaction(KV, "readwrite", { durability: "strict" });
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error ?? new Error("abort"));
    change(transaction.objectStore(KV));
  });
}

export function deleteDatabase(name: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.deleteDatabase(name);
    request.onsuccess = () => resolve();
    request.onerror = () => reject(request.error);
  });
}
