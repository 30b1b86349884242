import { appState } from './appState';
import { clock } from './clock';
import { encryptedStorage } from './encryptedStorage';
import { createOperationQueue } from './operationQueue';

/** Documents are longer, and hardly any other reply is. */
const MAXIMUM_SHORT_LENGTH = 20_000;

/** A text, or null for a long one, and until when it is of use. */
type Kept = [text: string | null, expiration: number | null];

type Content = {
  texts: Map<string, Kept>;
  /** The long texts still to be written; null for one that leaves. */
  longChanges: Map<string, string | null>;
  /** The texts as the device has them. */
  stored: ReadonlyMap<string, Kept>;
};

/** Why a long text couldn't be written or removed, by its name. */
type Failures = ReadonlyMap<string, unknown>;

const createContent = (stored: Content['stored'] = new Map()): Content => ({
  texts: new Map(),
  longChanges: new Map(),
  stored,
});

function drop({ texts, longChanges }: Content, name: string): boolean {
  if (texts.get(name)?.[0] === null) {
    longChanges.set(name, null);
  }
  return texts.delete(name);
}

function put(content: Content, name: string, text: string, expiration: number | null): void {
  drop(content, name);
  const isLong = text.length > MAXIMUM_SHORT_LENGTH;
  content.texts.set(name, [isLong ? null : text, expiration]);
  if (isLong) {
    content.longChanges.set(name, text);
  }
}

/** Texts that come together are written together. While more keep coming, each wait is twice as long as the last. */
const SHORTEST_WAIT_MS = 250;
const LONGEST_WAIT_MS = 8_000;

/** An app that leaves the screen may never come back, so nothing waits any longer. */
const waitOnScreen = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const unsubscribe = appState.subscribe((state) => state === 'background' && end());
  });

/**
 * Encrypted texts that belong together and leave together. They lie in one place, which is read once; each long one has
 * its own, which is read when it is asked for.
 */
export class EncryptedGroup {
  private content: Promise<Content> | undefined;
  private writing: Promise<Failures> | undefined;
  private wait = SHORTEST_WAIT_MS;
  private lastWrite = 0;
  /** A cleaning also takes what is just being written. */
  private readonly inOrder = createOperationQueue();

  constructor(private readonly place: string) {}

  async getItem(name: string): Promise<string | null> {
    const { texts, longChanges } = await this.open();
    const kept = texts.get(name);
    if (!kept) {
      return null;
    }
    return kept[0] ?? longChanges.get(name) ?? encryptedStorage.getItem(this.placeOfLong(name));
  }

  /** The text is there from now on; the promise ends when it is written. After the unix second it may leave. */
  async setItem(name: string, text: string, expiration: number | null = null): Promise<void> {
    let content: Content;
    try {
      content = await this.open();
    } catch {
      // What can't be read gives way.
      content = await (this.content ?? this.begin());
    }
    put(content, name, text, expiration);
    await this.settle(name);
  }

  async removeItem(name: string): Promise<void> {
    if (drop(await this.open(), name)) {
      await this.settle(name);
    }
  }

  async clear(): Promise<void> {
    void this.begin();
    const isOfGroup = (place: string) => place === this.place || place.startsWith(this.placeOfLong(''));
    await this.inOrder(() => encryptedStorage.clear(isOfGroup));
  }

  private placeOfLong(name: string): string {
    return `${this.place}.${name}`;
  }

  private open(): Promise<Content> {
    if (!this.content) {
      const content = this.read();
      this.content = content;
      content.catch(() => {
        if (this.content === content) {
          this.content = undefined;
        }
      });
    }
    return this.content;
  }

  private begin(): Promise<Content> {
    this.content = Promise.resolve(createContent());
    return this.content;
  }

  private async read(): Promise<Content> {
    const stored: [string, Kept][] = JSON.parse((await encryptedStorage.getItem(this.place)) ?? '[]');
    const content = createContent(new Map(stored));
    for (const [name, [text, expiration]] of stored) {
      if (text === null) {
        content.texts.set(name, [null, expiration]);
      } else {
        // Earlier versions kept long ones here, too: they move with the next writing.
        put(content, name, text, expiration);
      }
    }
    return content;
  }

  private async settle(name: string): Promise<void> {
    this.writing ??= this.write();
    const failures = await this.writing;
    if (failures.has(name)) {
      throw failures.get(name);
    }
  }

  private async write(): Promise<Failures> {
    const isBusy = clock.now() - this.lastWrite < LONGEST_WAIT_MS;
    this.wait = isBusy ? Math.min(2 * this.wait, LONGEST_WAIT_MS) : SHORTEST_WAIT_MS;
    await waitOnScreen(this.wait);
    this.writing = undefined;
    this.lastWrite = clock.now();
    return this.inOrder(() => this.save());
  }

  /**
   * In an order that loses nothing, wherever the app ends: a long text comes before its name, and leaves after it. The
   * short ones come first, or documents would take the last room of a full device from them.
   */
  private async save(): Promise<Failures> {
    const content = await this.open();
    const now = Math.floor(clock.now() / 1000);
    for (const [name, [, expiration]] of content.texts) {
      if (expiration !== null && expiration < now) {
        drop(content, name);
      }
    }
    const texts = new Map(content.texts);
    const longChanges = [...content.longChanges];
    const added = new Map(longChanges.filter(([, text]) => text !== null));
    await this.saveTexts(content, texts, added);
    const failures = new Map<string, unknown>();
    for (const [name, text] of longChanges) {
      const place = this.placeOfLong(name);
      await (text === null
        ? encryptedStorage.removeItem(place)
        : encryptedStorage.setItem(place, text)
      ).catch((failure) => failures.set(name, failure));
    }
    const written = [...added.keys()].filter((name) => !failures.has(name));
    if (written.length > 0) {
      await this.saveTexts(content, texts, failures).catch(async (failure) => {
        for (const name of written) {
          failures.set(name, failure);
          // Without its name it is of no use, and the next texts need its room.
          if (content.stored.get(name)?.[0] !== null) {
            await encryptedStorage.removeItem(this.placeOfLong(name)).catch(() => undefined);
          }
        }
      });
    }
    for (const [name, text] of longChanges) {
      // Another change may have come meanwhile. What has failed is tried again by the next writing.
      if (content.longChanges.get(name) === text && !failures.has(name)) {
        content.longChanges.delete(name);
      }
    }
    return failures;
  }

  /** What is missing leaves under its name what the device has there. */
  private async saveTexts(
    content: Content,
    texts: ReadonlyMap<string, Kept>,
    missing: ReadonlyMap<string, unknown>,
  ): Promise<void> {
    const stored = new Map(texts);
    for (const name of missing.keys()) {
      const earlier = content.stored.get(name);
      if (earlier) {
        stored.set(name, earlier);
      } else {
        stored.delete(name);
      }
    }
    await (stored.size > 0
      ? encryptedStorage.setItem(this.place, JSON.stringify([...stored]))
      : encryptedStorage.removeItem(this.place));
    content.stored = stored;
  }
}
