import { keyValueStorage } from './keyValueStorage';
import { createOperationQueue } from './operationQueue';
import { getRandomBytes } from './randomBytes';

/** Two questions at the first start must not make two ids. */
const inOrder = createOperationQueue();

/** The id that an outside service knows this installation by: made at the first question, then kept under the key. */
export const getInstallationId = (key: string): Promise<string> =>
  inOrder(async () => {
    const stored = await keyValueStorage.getItem(key);
    if (stored) {
      return stored;
    }
    const id = getRandomBytes(12).join('');
    await keyValueStorage.setItem(key, id);
    return id;
  });
