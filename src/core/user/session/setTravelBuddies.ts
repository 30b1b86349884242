import { atomicAction } from '../../di/atomicAction';
import { getErrorMessage } from '../../errorMessage';
import { userStore } from '../../stores/userStore';
import { encryptedTravelBuddiesStorage } from '../storage/encryptedTravelBuddiesStorage';
import { byFirstName, type TravelBuddy } from '../travelBuddy';
import { sessions } from './sessions';

/** Loads the travel buddies of the signed-in traveller into the user store, by name. */
export const _setTravelBuddies = async function setTravelBuddies(
  store: Pick<typeof userStore, 'getState' | 'setState'> = userStore,
  storage: Pick<typeof encryptedTravelBuddiesStorage, 'get'> = encryptedTravelBuddiesStorage,
) {
  const { data: user } = store.getState().user;
  const hashedAccountID = user?.accountIdentifiers.hashedAccountID;
  const isSameSession = sessions.join();
  const show = (travelBuddies: TravelBuddy[]) => isSameSession() && store.setState({ travelBuddies });
  try {
    const buddies = hashedAccountID ? await storage.get(hashedAccountID) : [];
    show(buddies.sort(byFirstName));
  } catch (error) {
    show([]);
    throw new Error(`travelBuddies error: ${getErrorMessage(error)}`);
  }
};

export const setTravelBuddies = atomicAction(_setTravelBuddies);
