import { atomicAction } from '../../core/di/atomicAction';
import { keyValueStorage } from '../../core/networking/storage/keyValueStorage';

/** A random id of this installation, written at the first start. It stays when the traveller signs out. */
export const UNIQUE_IDENTIFIER_KEY = 'DEVICE_UNIQUE_IDENTIFIER';

export type GetUniqueIdentifier = () => Promise<string | undefined>;

export const _getUniqueIdentifier = async function getUniqueIdentifier(
  storage: { getItem(key: string): Promise<string | undefined> } = keyValueStorage,
): Promise<string | undefined> {
  return storage.getItem(UNIQUE_IDENTIFIER_KEY);
};

export const getUniqueIdentifier: GetUniqueIdentifier = atomicAction(_getUniqueIdentifier);
