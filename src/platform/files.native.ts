import { File, Paths } from 'expo-file-system';
import type { Files } from './files';

const SCHEME = 'file://';

export const files: Files = {
  getDocumentsFolder: () => decodeURI(Paths.document.uri).slice(SCHEME.length).replace(/\/+$/, ''),

  async writeText(path, contents, encoding) {
    const file = new File(`${SCHEME}${encodeURI(path)}`);
    file.create({ overwrite: true, intermediates: true });
    file.write(contents, { encoding });
  },
};
