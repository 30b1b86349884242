import { type FileEncoding, files } from '../../../platform/files';
import { atomicAction } from '../../di/atomicAction';

/** The app's private documents folder, without a slash at its end. */
export const getDocumentsFolder = atomicAction(function getDocumentsFolder(): string {
  return files.getDocumentsFolder();
});

/** Writes the whole file and replaces one that is there. Answers false when it couldn't be written. */
export const writeToFile = atomicAction(async function writeToFile(
  path: string,
  contents: string,
  encoding: FileEncoding,
): Promise<void> {
  await files.writeText(path, contents, encoding);
}, false);
