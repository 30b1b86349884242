import { atomicAction } from '../../di/atomicAction';
import { userAuthenticationStoreHandler } from '../userSession';

export const _clearUserStorage = async function clearUserStorage(
  storeHandler: Pick<typeof userAuthenticationStoreHandler, 'cleanStorages'> = userAuthenticationStoreHandler,
) {
  await storeHandler.cleanStorages();
};

export const clearUserStorage = atomicAction(_clearUserStorage);
