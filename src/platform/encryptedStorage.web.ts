import { createOperationQueue } from './operationQueue';
import { withinTime } from './withinTime';

const DATABASE = 'encrypted-storage';
const KEYS = 'keys';
const TEXTS = 'texts';
const ALGORITHM = 'AES-GCM';
const VECTOR_BYTES = 12;
/** Some browsers never answer after they were woken up. The start waits for what is stored here. */
const LONGEST_OPENING_MS = 4_000;

type Encrypted = { vector: Uint8Array<ArrayBuffer>; content: ArrayBuffer };

function settle<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(TEXTS);
  };
  return settle(request);
}

/** A full device undoes a change after its request has succeeded: only the end of the transaction tells. */
function settleChange(transaction: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
}

/**
 * One request, whose transaction is told to end with it. Safari freezes a page that is left, with what it is just
 * reading, and the next page of the app would wait for that for ever.
 */
function ask<T>(
  database: IDBDatabase,
  name: string,
  request: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const transaction = database.transaction(name);
  const answer = settle(request(transaction.objectStore(name)));
  transaction.commit();
  return answer;
}

function change(database: IDBDatabase, request: (texts: IDBObjectStore) => unknown): Promise<void> {
  const transaction = database.transaction(TEXTS, 'readwrite');
  request(transaction.objectStore(TEXTS));
  transaction.commit();
  return settleChange(transaction);
}

/** The browser keeps the key and encrypts with it, but gives its bytes to nobody. */
async function openKey(database: IDBDatabase): Promise<CryptoKey> {
  const stored: CryptoKey | undefined = await ask(database, KEYS, (keys) => keys.get(ALGORITHM));
  if (stored) {
    return stored;
  }
  const made = await crypto.subtle.generateKey({ name: ALGORITHM, length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const transaction = database.transaction(KEYS, 'readwrite');
  const keys = transaction.objectStore(KEYS);
  // Another tab may have been faster, and its key may be in use.
  const faster: CryptoKey | undefined = await settle(keys.get(ALGORITHM));
  if (!faster) {
    keys.put(made, ALGORITHM);
    await settleChange(transaction);
  }
  return faster ?? made;
}

let vault: Promise<{ database: IDBDatabase; key: CryptoKey }> | undefined;

function openVault() {
  if (!vault) {
    const opening = openDatabase().then(async (database) => {
      const key = await openKey(database);
      // As browsers do when its content is cleared, and Safari also in a long sleep: the next operation opens it anew.
      database.onclose = () => {
        vault = undefined;
      };
      return { database, key };
    });
    // After that time every operation fails at once, until the browser answers after all.
    vault = withinTime(opening, LONGEST_OPENING_MS);
    opening.then(
      () => {
        vault = opening;
      },
      // A later operation tries again.
      () => {
        vault = undefined;
      },
    );
  }
  return vault;
}

/** A text opens under its own name only. */
const cipher = (name: string, vector: Uint8Array<ArrayBuffer>): AesGcmParams => ({
  name: ALGORITHM,
  iv: vector,
  additionalData: new TextEncoder().encode(name),
});

/** Encrypting takes longer than removing: without the queue a text removed last would come back. */
const inOrder = createOperationQueue();

/** Key-value storage for secrets. In the browser only encrypted texts are kept. Every operation may fail. */
export const encryptedStorage = {
  // Reads don't wait for each other: a list of trips makes hundreds.
  getItem: (name: string): Promise<string | null> =>
    inOrder.beside(async () => {
      const { database, key } = await openVault();
      const stored: Encrypted | undefined = await ask(database, TEXTS, (texts) => texts.get(name));
      if (!stored) {
        return null;
      }
      const text = await crypto.subtle.decrypt(cipher(name, stored.vector), key, stored.content);
      return new TextDecoder().decode(text);
    }),

  setItem: (name: string, text: string): Promise<void> =>
    inOrder(async () => {
      const { database, key } = await openVault();
      const vector = crypto.getRandomValues(new Uint8Array(VECTOR_BYTES));
      const content = await crypto.subtle.encrypt(cipher(name, vector), key, new TextEncoder().encode(text));
      const encrypted: Encrypted = { vector, content };
      await change(database, (texts) => texts.put(encrypted, name));
    }),

  removeItem: (name: string): Promise<void> =>
    inOrder(async () => {
      const { database } = await openVault();
      await change(database, (texts) => texts.delete(name));
    }),

  /** Removes all texts, or those whose names are meant. */
  clear: (isMeant: (name: string) => boolean = () => true): Promise<void> =>
    inOrder(async () => {
      const { database } = await openVault();
      const transaction = database.transaction(TEXTS, 'readwrite');
      const texts = transaction.objectStore(TEXTS);
      const names = await settle(texts.getAllKeys());
      for (const name of names.filter((stored) => isMeant(String(stored)))) {
        texts.delete(name);
      }
      await settleChange(transaction);
    }),
};
