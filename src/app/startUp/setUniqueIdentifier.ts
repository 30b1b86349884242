import { atomicAction } from '../../core/di/atomicAction';
import { keyValueStorage } from '../../core/networking/storage/keyValueStorage';
import { uuidGenerator } from '../../core/services/tools/uuidGenerator';
import { _getUniqueIdentifier, UNIQUE_IDENTIFIER_KEY } from '../../features/account/getUniqueIdentifier';

/** Gives this installation its id at the first start. One that can't be read isn't replaced: consents hang on it. */
export const _setUniqueIdentifier = async function setUniqueIdentifier(
  getIdentifier: () => Promise<string | undefined> = _getUniqueIdentifier,
  generator: Pick<typeof uuidGenerator, 'generate'> = uuidGenerator,
  storage: Pick<typeof keyValueStorage, 'setItem'> = keyValueStorage,
) {
  if (!(await getIdentifier())) {
    await storage.setItem(UNIQUE_IDENTIFIER_KEY, generator.generate());
  }
};

export const setUniqueIdentifier = atomicAction(_setUniqueIdentifier);
