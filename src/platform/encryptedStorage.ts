import { encryptedFiles } from './encryptedFiles';
import { isFirstStart } from './firstStart';
import { keyChain } from './keyChain';
import { createOperationQueue } from './operationQueue';

/** The key chain refuses longer values, so a long text lies in an encrypted file. */
const MAXIMUM_BYTES = 2000;
/** An entry of the key chain begins with its place, "a" or "b", and with "f" for a file or "0" for the text itself. */
const HEADER = /^([ab])([0f]):/;

const PLACES = ['a', 'b'];

type Entry = { place: string; isFile: boolean; text: string };

/** The key chain takes letters, digits and "._-" in a name. */
function nameOf(key: string): string {
  return key.replace(/[^\w.-]/g, (character) => `.${character.charCodeAt(0).toString(16)}.`);
}

const otherPlace = (entry?: Entry) => (entry?.place === 'a' ? 'b' : 'a');

const fileNameOf = (name: string, place: string) => `${name}.${place}`;

const isLong = (text: string) =>
  text.length > MAXIMUM_BYTES || new TextEncoder().encode(text).length > MAXIMUM_BYTES;

/** Every request asks for tokens, and each look into the key chain takes its time. Nobody else writes there. */
const known = new Map<string, string | null>();

async function readEntry(name: string): Promise<Entry | undefined> {
  const stored = known.has(name) ? known.get(name) : await keyChain.getItem(name);
  known.set(name, stored ?? null);
  const [header, place, kind] = HEADER.exec(stored ?? '') ?? [];
  return stored && header ? { place, isFile: kind === 'f', text: stored.slice(header.length) } : undefined;
}

async function writeEntry(name: string, { place, isFile, text }: Entry): Promise<void> {
  const stored = `${place}${isFile ? 'f' : '0'}:${text}`;
  // Whether a failing write has taken effect only the key chain can tell.
  known.delete(name);
  await keyChain.setItem(name, stored);
  known.set(name, stored);
}

async function readText(name: string): Promise<string | null> {
  const entry = await readEntry(name);
  if (!entry?.isFile) {
    return entry?.text ?? null;
  }
  const readFile = (place: string) => encryptedFiles.read(fileNameOf(name, place));
  const newest = readFile(entry.place);
  // A phone that dies all of a sudden may lose the newest file, or a part of it: then the text before it counts.
  return (await newest.catch(() => null)) ?? (await readFile(otherPlace(entry)).catch(() => null)) ?? newest;
}

async function writeText(name: string, text: string): Promise<void> {
  const isFile = isLong(text);
  // Without a file there is none to lie beside, and the key store needn't be asked where the last one lies.
  const isFirstFile = isFile && !PLACES.some((place) => encryptedFiles.has(fileNameOf(name, place)));
  const previous = isFirstFile ? undefined : await readEntry(name).catch(() => undefined);
  if (previous && !previous.isFile && previous.text === text) {
    return;
  }
  // Beside the old file, which stays for the next text: on a full device Android reports an entry as written that is
  // the old one again after a restart.
  const place = otherPlace(previous);
  if (isFile) {
    await encryptedFiles.write(fileNameOf(name, place), text);
  }
  await writeEntry(name, { place, isFile, text: isFile ? '' : text });
}

async function removeText(name: string): Promise<void> {
  if (known.get(name) !== null) {
    known.delete(name);
    await keyChain.removeItem(name);
    known.set(name, null);
  }
  // Also without an entry: a write may have ended between the two.
  for (const place of PLACES) {
    encryptedFiles.remove(fileNameOf(name, place));
  }
}

/** What every traveller's session has. */
const NAMES_OF_SESSION = [
  'generic_group',
  'identity_credentials',
  'kest_auth_token',
  'md_ogg_jlndo',
  'sign_in_attempt',
  'user_group',
  'user_session_info_v2',
];

/**
 * The key chain can't list its entries, so this one names all others that were ever made. Long texts are found by their
 * files: with them this text would be long itself, and leave with a deleted iPhone app, whose key chain stays.
 */
const NAMES = 'names-of-entries';
let names: Set<string> | undefined;

async function openNames(): Promise<Set<string>> {
  if (!names) {
    const stored: unknown = JSON.parse((await readText(NAMES)) ?? '[]');
    names = new Set(Array.isArray(stored) ? stored : []);
  }
  return names;
}

async function remember(name: string): Promise<void> {
  if (NAMES_OF_SESSION.includes(name)) {
    return;
  }
  const listed = await openNames();
  if (!listed.has(name)) {
    await writeText(NAMES, JSON.stringify([...listed, name]));
    listed.add(name);
  }
}

async function findLongTexts(): Promise<string[]> {
  const files = await encryptedFiles.list();
  return files.map((file) => file.replace(/\.[ab]$/, '')).filter((name) => name !== NAMES);
}

/** What can't be removed doesn't keep the others. */
async function removeTexts(isMeant: (name: string) => boolean): Promise<void> {
  const listed = await openNames().catch(() => undefined);
  const long = await findLongTexts().catch(() => undefined);
  const remove = async (name: string) => {
    await removeText(name);
    return listed?.delete(name);
  };
  const all = new Set([...NAMES_OF_SESSION, ...(listed ?? []), ...(long ?? [])]);
  const removals = await Promise.allSettled([...all].filter(isMeant).map(remove));
  if (removals.some((removal) => removal.status === 'fulfilled' && removal.value)) {
    await writeText(NAMES, JSON.stringify([...(listed ?? [])]));
  }
  if (!listed || !long || removals.some(({ status }) => status === 'rejected')) {
    throw new Error('Not every encrypted text could be removed');
  }
}

/**
 * The key chain of iOS outlives the app: whoever installs it anew must not meet the former traveller. Encrypted files
 * don't, so where there are any only the plain storage was lost: iOS begins a damaged one anew, and the backups of earlier
 * versions hold none.
 */
async function emptyAtFirstStart(): Promise<void> {
  if ((await isFirstStart) && !encryptedFiles.exist()) {
    await Promise.allSettled([removeTexts(() => true), encryptedFiles.removeKey()]);
  }
}

/** Nobody meets an entry whose file has just been replaced. */
const inOrder = createOperationQueue();
void inOrder(emptyAtFirstStart);

/** Key-value storage for secrets: the key chain on iOS, the key store on Android. Every operation may fail. */
export const encryptedStorage = {
  getItem: (key: string): Promise<string | null> => inOrder(() => readText(nameOf(key))),

  setItem: (key: string, text: string): Promise<void> =>
    inOrder(async () => {
      const name = nameOf(key);
      if (!isLong(text)) {
        // Only `clear` needs the names: a text is kept without them, too.
        await remember(name).catch(() => undefined);
      }
      await writeText(name, text);
    }),

  removeItem: (key: string): Promise<void> => inOrder(() => removeText(nameOf(key))),

  /** Removes all texts, or those whose names are meant, and fails when one stays. */
  clear: (isMeant: (name: string) => boolean = () => true): Promise<void> =>
    inOrder(() => removeTexts(isMeant)),
};
