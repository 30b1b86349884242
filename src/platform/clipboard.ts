import { getStringAsync, setStringAsync } from 'expo-clipboard';

let lastWrite: Promise<unknown> = Promise.resolve();

export const clipboard = {
  setString(text: string): void {
    lastWrite = setStringAsync(text);
    lastWrite.catch(() => undefined);
  },
  /** Reads what the clipboard holds after the last write; rejects when writing or reading failed. */
  async getString(): Promise<string> {
    await lastWrite;
    return getStringAsync();
  },
};
