// The browser's own database. Page and worker both write to it: a large value never has to pass through the page.

export const KV = "kv";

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

/** All entries land together or not at all; one without a value deletes its key. */
export function writeValues(
  name: string,
  entries: Readonly<Record<string, unknown>>,
): Promise<void> {
  return write(name, (values) => {
    for (const [key, value] of Object.entries(entries)) {
      if (value === undefined || value === null) values.delete(key);
      else values.put(value, key);
    }
  });
}

export function deleteValues(name: string): Promise<void> {
  return write(name, (values) => values.clear());
}

async function write(name: string, change: (values: IDBObjectStore) => void): Promise<void> {
  const database = await openDatabase(name);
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
