import { encryptedStorage } from './encryptedStorage';

/** Encrypted texts that belong together and leave together. Another window may have changed them: each is read anew. */
export class EncryptedGroup {
  constructor(private readonly name: string) {}

  getItem(name: string): Promise<string | null> {
    return encryptedStorage.getItem(this.nameOf(name));
  }

  setItem(name: string, text: string): Promise<void> {
    return encryptedStorage.setItem(this.nameOf(name), text);
  }

  removeItem(name: string): Promise<void> {
    return encryptedStorage.removeItem(this.nameOf(name));
  }

  clear(): Promise<void> {
    return encryptedStorage.clear((name) => name.startsWith(this.nameOf('')));
  }

  private nameOf(name: string): string {
    return `${this.name}/${name}`;
  }
}
