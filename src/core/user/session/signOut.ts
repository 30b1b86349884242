import { atomicAction } from '../../di/atomicAction';
import { Auth0Service } from '../signIn/auth0Service';
import { clearAuthentication } from './clearAuthentication';
import { clearUserStorage } from './clearUserStorage';
import { resetBookings } from './resetBookings';

/** When the identity provider can't forget its credentials, nothing else is cleared: the traveller stays in. */
export const _signOut = async function signOut(
  identity: Pick<Auth0Service, 'clearCredentials'> = Auth0Service.getInstance(),
  clearUserState: () => void = clearAuthentication,
  clearStorage: () => Promise<unknown> = clearUserStorage,
  clearBookings: () => Promise<unknown> = resetBookings,
) {
  await identity.clearCredentials();
  clearUserState();
  await clearBookings();
  await clearStorage();
};

export const signOut = atomicAction(_signOut);
