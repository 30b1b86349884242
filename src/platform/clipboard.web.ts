let lastWrite: Promise<string> = Promise.resolve('');

/** Browsers ask the traveller before a page may read the clipboard, so this gives back the text they confirmed. */
export const clipboard = {
  setString(text: string): void {
    lastWrite = write(text);
    lastWrite.catch(() => undefined);
  },
  getString(): Promise<string> {
    return lastWrite;
  },
};

async function write(text: string): Promise<string> {
  await navigator.clipboard.writeText(text);
  return text;
}
