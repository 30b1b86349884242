import * as SecureStore from 'expo-secure-store';
import { createOperationQueue } from './operationQueue';

/** The key chain refuses longer values, so a long text lies there in several pieces. */
const MAXIMUM_PIECE_BYTES = 2000;
/** The first piece begins with the place of the others ("a" or "b") and their number. */
const HEADER = /^([ab])(\d+):/;

type Place = 'a' | 'b';

function byteLength(character: string): number {
  const code = character.codePointAt(0) ?? 0;
  return code < 0x80 ? 1 : code < 0x800 ? 2 : code < 0x10000 ? 3 : 4;
}

function toPieces(text: string): string[] {
  const pieces: string[] = [];
  let start = 0;
  let end = 0;
  let bytes = 0;
  for (const character of text) {
    bytes += byteLength(character);
    if (bytes > MAXIMUM_PIECE_BYTES) {
      pieces.push(text.slice(start, end));
      start = end;
      bytes = byteLength(character);
    }
    end += character.length;
  }
  return [...pieces, text.slice(start)];
}

/** The key chain takes letters, digits and "._-" in a name. */
function nameOf(key: string): string {
  return key.replace(/[^\w.-]/g, (character) => `.${character.charCodeAt(0).toString(16)}.`);
}

const pieceNames = (name: string, place: Place, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}.${place}.${index + 1}`);

async function readFirstPiece(name: string) {
  const piece = await SecureStore.getItemAsync(name);
  const [header, letter, count] = HEADER.exec(piece ?? '') ?? [];
  if (piece === null || header === undefined) {
    return undefined;
  }
  const place: Place = letter === 'a' ? 'a' : 'b';
  return { text: piece.slice(header.length), place, others: pieceNames(name, place, Number(count)) };
}

async function remove(names: readonly string[]): Promise<void> {
  await Promise.all(names.map((name) => SecureStore.deleteItemAsync(name)));
}

/** Nobody meets a text of which some pieces are new and some old. */
const inOrder = createOperationQueue();

/** Key-value storage for secrets: the key chain on iOS, the key store on Android. Every operation may fail. */
export const encryptedStorage = {
  getItem: (key: string): Promise<string | null> =>
    inOrder(async () => {
      const first = await readFirstPiece(nameOf(key));
      if (!first) {
        return null;
      }
      const others = await Promise.all(first.others.map((name) => SecureStore.getItemAsync(name)));
      if (others.includes(null)) {
        throw new Error('Stored text is incomplete');
      }
      return first.text + others.join('');
    }),

  setItem: (key: string, text: string): Promise<void> =>
    inOrder(async () => {
      const name = nameOf(key);
      const previous = await readFirstPiece(name);
      // Beside the old pieces: until the first one is replaced the old text stays whole.
      const place = previous?.place === 'a' ? 'b' : 'a';
      const [first, ...others] = toPieces(text);
      const names = pieceNames(name, place, others.length);
      await Promise.all(names.map((pieceName, index) => SecureStore.setItemAsync(pieceName, others[index])));
      await SecureStore.setItemAsync(name, `${place}${others.length}:${first}`);
      await remove(previous?.others ?? []);
    }),

  removeItem: (key: string): Promise<void> =>
    inOrder(async () => {
      const name = nameOf(key);
      const stored = await readFirstPiece(name);
      await remove([name, ...(stored?.others ?? [])]);
    }),
};
