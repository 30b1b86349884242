import { appState } from './appState';
import { clock } from './clock';
import { encryptedStorage } from './encryptedStorage';

/** A text, and until when it is of use. */
type Kept = [text: string, expiration: number | null];
type Texts = Map<string, Kept>;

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

/** Encrypted texts that belong together: they lie in one place, which is read once, and leave together. */
export class EncryptedGroup {
  private texts: Promise<Texts> | undefined;
  private writing: Promise<void> | undefined;
  private wait = SHORTEST_WAIT_MS;
  private lastWrite = 0;

  constructor(private readonly name: string) {}

  async getItem(name: string): Promise<string | null> {
    return (await this.open()).get(name)?.[0] ?? null;
  }

  /** The text is there from now on; the promise ends when it is written. After the unix second it may leave. */
  async setItem(name: string, text: string, expiration: number | null = null): Promise<void> {
    let texts: Texts;
    try {
      texts = await this.open();
    } catch {
      // What can't be read gives way.
      texts = await (this.texts ?? this.begin());
    }
    texts.set(name, [text, expiration]);
    this.writing ??= this.write();
    await this.writing;
  }

  async removeItem(name: string): Promise<void> {
    if ((await this.open()).delete(name)) {
      this.writing ??= this.write();
      await this.writing;
    }
  }

  async clear(): Promise<void> {
    void this.begin();
    await encryptedStorage.removeItem(this.name);
  }

  private open(): Promise<Texts> {
    if (!this.texts) {
      const texts = this.read();
      this.texts = texts;
      texts.catch(() => {
        if (this.texts === texts) {
          this.texts = undefined;
        }
      });
    }
    return this.texts;
  }

  private begin(): Promise<Texts> {
    this.texts = Promise.resolve(new Map());
    return this.texts;
  }

  private async read(): Promise<Texts> {
    return new Map(JSON.parse((await encryptedStorage.getItem(this.name)) ?? '[]'));
  }

  private async write(): Promise<void> {
    const isBusy = clock.now() - this.lastWrite < LONGEST_WAIT_MS;
    this.wait = isBusy ? Math.min(2 * this.wait, LONGEST_WAIT_MS) : SHORTEST_WAIT_MS;
    await waitOnScreen(this.wait);
    this.writing = undefined;
    this.lastWrite = clock.now();
    const texts = await this.open();
    const now = clock.now() / 1000;
    const lasting = [...texts].filter(([, [, expiration]]) => expiration === null || expiration > now);
    await (lasting.length > 0
      ? encryptedStorage.setItem(this.name, JSON.stringify(lasting))
      : encryptedStorage.removeItem(this.name));
  }
}
