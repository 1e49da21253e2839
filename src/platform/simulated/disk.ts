/** The simulated phone's files, in IndexedDB. A folder exists while a path starts with it. */
export type StoredFile = { path: string; content: Blob; lastModified: number };

export const ROOT = '/phone';

let database: Promise<IDBDatabase> | undefined;

const open = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('phone');
    request.onupgradeneeded = () => request.result.createObjectStore('files', { keyPath: 'path' });
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function transact<Result>(
  mode: IDBTransactionMode,
  run: (files: IDBObjectStore) => IDBRequest<Result>,
) {
  database ??= open();
  const transaction = (await database).transaction('files', mode);
  const request = run(transaction.objectStore('files'));
  return new Promise<Result>((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

export const get = (path: string) => transact<StoredFile | undefined>('readonly', (files) => files.get(path));

export const filesBelow = (folder: string) =>
  transact<StoredFile[]>('readonly', (files) => files.getAll(IDBKeyRange.bound(folder, `${folder}\uffff`)));

export const put = (file: StoredFile, overwrite: boolean) =>
  transact('readwrite', (files) => (overwrite ? files.put(file) : files.add(file)));

export const remove = (path: string) => transact('readwrite', (files) => files.delete(path));
