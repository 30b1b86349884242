import { encryptedStorage } from '../../../platform/encryptedStorage';
import { type ErrorMonitoring, ErrorMonitoringApi } from '../../services/errorMonitoring/errorMonitoringApi';

type EncryptedTexts = Omit<typeof encryptedStorage, 'setItem'> & {
  setItem(key: string, text: string, expiration?: number): Promise<void>;
};

/** The device's storage of secret texts. A failure is recorded, and reads as nothing stored. */
export class EncryptedKeyValueStorage {
  constructor(
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
    private readonly texts: EncryptedTexts = encryptedStorage,
  ) {}

  /** The content of the stored JSON text, or with `raw` the text itself: the opposite of the plain storage. */
  getItem(key: string, raw: true): Promise<string | undefined>;
  getItem(key: string, raw?: false): Promise<unknown>;
  async getItem(key: string, raw = false): Promise<unknown> {
    return this.read(key, raw).catch(() => undefined);
  }

  /** As `getItem`, but fails when it can't be read: for content that is changed and written back. */
  getItemToChange(key: string): Promise<unknown> {
    return this.read(key, false);
  }

  private async read(key: string, raw: boolean): Promise<unknown> {
    try {
      const text = await this.texts.getItem(key);
      if (text === null) {
        return undefined;
      }
      return raw ? text : JSON.parse(text);
    } catch (error) {
      this.record('FailedEncryptedStorageGetItem', key, error);
      throw error;
    }
  }

  /** In a group of texts one may leave after the unix second. */
  async setItem(key: string, text: string, expiration?: number): Promise<boolean> {
    try {
      await this.texts.setItem(key, text, expiration);
      return true;
    } catch (error) {
      this.record('FailedEncryptedStorageSetItem', key, error);
      return false;
    }
  }

  async removeItem(key: string): Promise<boolean> {
    try {
      await this.texts.removeItem(key);
      return true;
    } catch (error) {
      this.record('FailedEncryptedStorageRemoveItem', key, error);
      return false;
    }
  }

  /** Removes all texts, or those whose names are meant. */
  async clear(isMeant?: (key: string) => boolean): Promise<boolean> {
    try {
      await this.texts.clear(isMeant);
      return true;
    } catch (error) {
      this.record('FailedEncryptedStorageClear', undefined, error);
      return false;
    }
  }

  /** Without the error's message: that of unreadable JSON quotes the stored secret. */
  private record(name: string, key: string | undefined, error: unknown): void {
    void this.errorMonitoring.recordErrorByName(name, { key, error: JSON.stringify(error) });
  }
}

export const encryptedKeyValueStorage = new EncryptedKeyValueStorage(ErrorMonitoringApi.getInstance());
