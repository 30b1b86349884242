import * as SecureStore from 'expo-secure-store';
import { encryptedFiles } from './encryptedFiles';
import { createOperationQueue } from './operationQueue';

/** The key chain refuses longer values, so a long text lies in an encrypted file. */
const MAXIMUM_BYTES = 2000;
/** An entry of the key chain begins with its place, "a" or "b", and with "f" for a file or "0" for the text itself. */
const HEADER = /^([ab])([0f]):/;

type Entry = { place: string; isFile: boolean; text: string };

/** The key chain takes letters, digits and "._-" in a name. */
function nameOf(key: string): string {
  return key.replace(/[^\w.-]/g, (character) => `.${character.charCodeAt(0).toString(16)}.`);
}

const fileNameOf = (name: string, { place }: Pick<Entry, 'place'>) => `${name}.${place}`;

const isLong = (text: string) =>
  text.length > MAXIMUM_BYTES || new TextEncoder().encode(text).length > MAXIMUM_BYTES;

async function readEntry(name: string): Promise<Entry | undefined> {
  const stored = await SecureStore.getItemAsync(name);
  const [header, place, kind] = HEADER.exec(stored ?? '') ?? [];
  return stored && header ? { place, isFile: kind === 'f', text: stored.slice(header.length) } : undefined;
}

function removeFile(name: string, entry: Entry | undefined): void {
  if (entry?.isFile) {
    encryptedFiles.remove(fileNameOf(name, entry));
  }
}

async function readText(name: string): Promise<string | null> {
  const entry = await readEntry(name);
  return entry?.isFile ? encryptedFiles.read(fileNameOf(name, entry)) : (entry?.text ?? null);
}

async function writeText(name: string, text: string): Promise<void> {
  const previous = await readEntry(name);
  // Beside the old file: until the entry is replaced the old text stays whole.
  const place = previous?.place === 'a' ? 'b' : 'a';
  if (isLong(text)) {
    await encryptedFiles.write(fileNameOf(name, { place }), text);
    await SecureStore.setItemAsync(name, `${place}f:`);
  } else {
    await SecureStore.setItemAsync(name, `${place}0:${text}`);
  }
  removeFile(name, previous);
}

async function removeText(name: string): Promise<void> {
  const entry = await readEntry(name);
  await SecureStore.deleteItemAsync(name);
  removeFile(name, entry);
}

/** The key chain can't list its entries, so this one names all that were ever made. */
const NAMES = 'names-of-entries';
let names: Set<string> | undefined;

async function readNames(): Promise<Set<string>> {
  const stored: unknown = JSON.parse((await readText(NAMES)) ?? '[]');
  return new Set(Array.isArray(stored) ? stored : []);
}

async function remember(name: string): Promise<void> {
  names ??= await readNames();
  if (!names.has(name)) {
    await writeText(NAMES, JSON.stringify([...names, name]));
    names.add(name);
  }
}

/** Nobody meets an entry whose file has just been replaced. */
const inOrder = createOperationQueue();

/** Key-value storage for secrets: the key chain on iOS, the key store on Android. Every operation may fail. */
export const encryptedStorage = {
  getItem: (key: string): Promise<string | null> => inOrder(() => readText(nameOf(key))),

  setItem: (key: string, text: string): Promise<void> =>
    inOrder(async () => {
      const name = nameOf(key);
      // Only `clear` needs the names: a text is kept without them, too.
      await remember(name).catch(() => undefined);
      await writeText(name, text);
    }),

  removeItem: (key: string): Promise<void> => inOrder(() => removeText(nameOf(key))),

  clear: (): Promise<void> =>
    inOrder(async () => {
      names ??= await readNames();
      for (const name of names) {
        await removeText(name);
      }
    }),
};
