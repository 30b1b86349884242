import { keyValueStorage as platformStorage } from '../../../platform/keyValueStorage';

async function succeeds(operation: Promise<void>): Promise<boolean> {
  try {
    await operation;
    return true;
  } catch {
    return false;
  }
}

/** The device's plain storage of texts. What is secret belongs in `EncryptedKeyValueStorage`. */
export class KeyValueStorage {
  /** The stored text; with `raw` off its content as JSON, which fails when it is none. */
  getItem(key: string, raw?: true): Promise<string | undefined>;
  getItem(key: string, raw: false): Promise<unknown>;
  async getItem(key: string, raw = true): Promise<unknown> {
    const text = await platformStorage.getItem(key);
    if (text === null) {
      return undefined;
    }
    return raw ? text : JSON.parse(text);
  }

  setItem(key: string, text: string): Promise<boolean> {
    return succeeds(platformStorage.setItem(key, text));
  }

  removeItem(key: string): Promise<boolean> {
    return succeeds(platformStorage.removeItem(key));
  }
}

export const keyValueStorage = new KeyValueStorage();
