import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { keyChain } from './keyChain';

const FOLDER = 'encrypted';
const KEY_NAME = 'encrypted_files_key';

async function openKey(): Promise<AESEncryptionKey> {
  const stored = await keyChain.getItem(KEY_NAME);
  if (stored) {
    return AESEncryptionKey.import(stored, 'base64');
  }
  const made = await AESEncryptionKey.generate();
  await keyChain.setItem(KEY_NAME, await made.encoded('base64'));
  return made;
}

let key: Promise<AESEncryptionKey> | undefined;

function getKey(): Promise<AESEncryptionKey> {
  key ??= openKey();
  // A later operation tries again.
  key.catch(() => {
    key = undefined;
  });
  return key;
}

const openFolder = () => new Directory(Paths.document, FOLDER);
const fileOf = (name: string) => new File(openFolder(), name);
/** A text opens under its own name only. */
const sealOf = (name: string) => ({ additionalData: new TextEncoder().encode(name) });

/** Texts in the app's private folder, encrypted with a key that lies in the key chain. */
export const encryptedFiles = {
  /** Whether there was ever one since the app was installed. */
  exist: (): boolean => openFolder().exists,

  /** The names of all. */
  async list(): Promise<string[]> {
    const folder = openFolder();
    return folder.exists ? folder.list().map(({ uri }) => uri.slice(uri.lastIndexOf('/') + 1)) : [];
  },

  has: (name: string): boolean => fileOf(name).exists,

  /** Nothing when there is no such file. */
  async read(name: string): Promise<string | null> {
    const file = fileOf(name);
    if (!file.exists) {
      return null;
    }
    const sealed = AESSealedData.fromCombined(await file.bytes());
    return new TextDecoder().decode(await aesDecryptAsync(sealed, await getKey(), sealOf(name)));
  },

  async write(name: string, text: string): Promise<void> {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await getKey(), sealOf(name));
    const content = await sealed.combined();
    const file = fileOf(name);
    file.create({ overwrite: true, intermediates: true });
    try {
      file.write(content);
      // Android writes as much as there is room for, and reports no failure.
      if (file.size < content.length) {
        throw new Error('There is no room for the whole file');
      }
    } catch (failure) {
      // A part of it would take the last room, which shorter texts may still find.
      encryptedFiles.remove(name);
      throw failure;
    }
  },

  remove(name: string): void {
    const file = fileOf(name);
    if (file.exists) {
      file.delete();
    }
  },

  /** What was written with it can't be read any more. */
  async removeKey(): Promise<void> {
    key = undefined;
    await keyChain.removeItem(KEY_NAME);
  },
};
