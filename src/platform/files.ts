import { downloadInBrowser } from './browserDownload';

export type FileEncoding = 'utf8' | 'base64';

export type Files = {
  /** The app's private folder, without a slash at its end. */
  getDocumentsFolder(): string;
  /** Writes the whole file and replaces one that is there. */
  writeText(path: string, contents: string, encoding: FileEncoding): Promise<void>;
};

function decodeBase64(contents: string): Uint8Array<ArrayBuffer> {
  return Uint8Array.from(atob(contents), (character) => character.charCodeAt(0));
}

/** A browser has no folder for the app: what is written goes to the traveller's downloads. */
export const files: Files = {
  getDocumentsFolder: () => '/downloads',

  async writeText(path, contents, encoding) {
    const data = encoding === 'base64' ? decodeBase64(contents) : contents;
    downloadInBrowser(new Blob([data]), path.slice(path.lastIndexOf('/') + 1));
  },
};
