import type { Credential, TokenStore } from './types';

/**
 * A browser has no credential store for pages. The credential is encrypted with a key that the
 * browser keeps but never hands out, so neither localStorage nor a copy of the profile folder
 * holds the token in the clear.
 */
const DATABASE = 'morsle-session';
const RECORDS = 'records';

/** A browser that doesn't answer counts as one that refuses. */
const LONGEST_WAIT_MS = 3000;

/**
 * Some browsers refuse their storage, and none encrypts for a page that came over plain http: the
 * credential then lasts as long as the page.
 */
let unstored: Credential | null = null;

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser refused its storage'));
    setTimeout(() => reject(new Error('The browser keeps its storage waiting')), LONGEST_WAIT_MS);
  });
}

async function withRecords<T>(
  mode: IDBTransactionMode,
  work: (records: IDBObjectStore) => Promise<T>,
): Promise<T> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(RECORDS);
  const database = await settled(opening);
  try {
    return await work(database.transaction(RECORDS, mode).objectStore(RECORDS));
  } finally {
    database.close();
  }
}

/** Two tabs may both make a key at first use: the one that is stored first counts for both. */
async function sealingKey(): Promise<CryptoKey> {
  const load = (): Promise<CryptoKey | undefined> =>
    withRecords('readonly', (records) => settled(records.get('key')));
  const known = await load();
  if (known) return known;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  try {
    await withRecords('readwrite', (records) => settled(records.add(fresh, 'key')));
    return fresh;
  } catch {
    return (await load()) ?? fresh;
  }
}

export const tokenStore: TokenStore = {
  async write(credential) {
    try {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt(
        { name: 'AES-GCM', iv },
        await sealingKey(),
        new TextEncoder().encode(JSON.stringify(credential)),
      );
      const sealed: Sealed = { iv, data };
      await withRecords('readwrite', (records) => settled(records.put(sealed, 'credential')));
      unstored = null;
    } catch {
      unstored = credential;
    }
    return true;
  },

  async read() {
    if (unstored) return unstored;
    try {
      // Every request asks for the token, so both come in one go.
      const [sealed, key]: [Sealed | undefined, CryptoKey | undefined] = await withRecords(
        'readonly',
        (records) => Promise.all([settled(records.get('credential')), settled(records.get('key'))]),
      );
      if (!sealed || !key) return null;
      const plain = await crypto.subtle.decrypt(
        { name: 'AES-GCM', iv: sealed.iv },
        key,
        sealed.data,
      );
      return JSON.parse(new TextDecoder().decode(plain)) as Credential;
    } catch {
      return null; // What can't be read or opened is as good as gone: the user signs in again.
    }
  },

  async clear() {
    unstored = null;
    try {
      await withRecords('readwrite', (records) => settled(records.delete('credential')));
      return true;
    } catch {
      return false;
    }
  },
};
