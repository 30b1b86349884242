import { alert } from './alert';
import { downloadInBrowser } from './browserDownload';

export type Shared = {
  title: string;
  message?: string;
  /** A link, a file of the app ("file://...") or the data itself ("data:..."). */
  address?: string;
  mediaType?: string;
  /** What a browser without a share sheet says when it has copied the text instead. */
  copiedTitle?: string;
};

export type ShareSheet = {
  /** False when the traveller closed the sheet without sharing. */
  open(shared: Shared): Promise<boolean>;
  /** Removes the documents that were shared: a phone keeps them as files. */
  forgetDocuments(): void;
};

async function readData(address: string, title: string): Promise<File> {
  const data = await (await fetch(address)).blob();
  return new File([data], `${title}.${data.type.split('/').at(-1)}`, { type: data.type });
}

async function offer(data: ShareData): Promise<boolean> {
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') {
      return false;
    }
    throw error;
  }
}

/** The browser's share sheet. Where there is none, files are downloaded and texts copied. */
export const shareSheet: ShareSheet = {
  async open({ title, message, address = '', copiedTitle }) {
    if (address.startsWith('file:')) {
      // Files of the app went to the downloads when they were written.
      return true;
    }
    const file = address.startsWith('data:') ? await readData(address, title) : undefined;
    const data: ShareData = file
      ? { title, files: [file] }
      : { title, text: message, url: address || undefined };
    if (navigator.canShare?.(data)) {
      return offer(data);
    }
    if (file) {
      downloadInBrowser(file, file.name);
    } else {
      await navigator.clipboard.writeText([message, address].filter(Boolean).join('\n'));
      if (copiedTitle) {
        alert.show({ title: copiedTitle, message: title });
      }
    }
    return true;
  },

  forgetDocuments: () => undefined,
};
