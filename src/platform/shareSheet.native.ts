import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share, type ShareContent } from 'react-native';
import { modalQueue } from './modalQueue';
import type { Shared, ShareSheet } from './shareSheet';

const DATA_ADDRESS = /^data:[^;,]*;base64,/;

const openFolder = () => new Directory(Paths.cache, 'shared');

function removeFolder(): void {
  const folder = openFolder();
  if (folder.exists) {
    folder.delete();
  }
}

/** The sheet takes data only as a file, and shows the traveller its name. The app that gets it may read it later. */
function writeData(address: string, title: string, mediaType = ''): string {
  removeFolder();
  const name = title.replace(/[/\\:]/g, ' ');
  const file = new File(openFolder(), `${name}.${mediaType.split('/').at(-1)}`);
  file.create({ intermediates: true });
  file.write(address.replace(DATA_ADDRESS, ''), { encoding: 'base64' });
  return file.uri;
}

/** A file of the app is no longer needed where it was written. */
async function moveFile(address: string): Promise<string> {
  removeFolder();
  const folder = openFolder();
  folder.create({ intermediates: true });
  const file = new File(address);
  await file.move(folder);
  return file.uri;
}

/** iOS takes an address beside the text, Android only as part of it. */
function describe({ title, message, address }: Shared): ShareContent {
  if (address && Platform.OS === 'ios') {
    return { title, message, url: address };
  }
  return { title, message: [message, address].filter(Boolean).join('\n') };
}

export const shareSheet: ShareSheet = {
  async open(shared) {
    const { title, mediaType, address } = shared;
    const isData = address?.startsWith('data:');
    if (address && (isData || address.startsWith('file:'))) {
      const file = isData ? writeData(address, title, mediaType) : await moveFile(address);
      // It doesn't tell whether the sheet was used. But what iOS takes for texts never answers after a cancelled print.
      await modalQueue.during(() => shareAsync(file, { mimeType: mediaType, dialogTitle: title }));
      return true;
    }
    const content = describe(shared);
    const { action } = await modalQueue.during(() =>
      Share.share(content, { subject: title, dialogTitle: title }),
    );
    return action !== Share.dismissedAction;
  },

  forgetDocuments() {
    removeFolder();
    // Earlier versions shared them from here, and a document that was open when the app ended is here, too.
    for (const { uri } of Paths.cache.list()) {
      if (/\.pdf$/i.test(uri)) {
        new File(uri).delete();
      }
    }
  },
};
