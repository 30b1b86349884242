import { atomicAction } from '../../../core/di/atomicAction';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { userStore } from '../../../core/stores/userStore';
import { sessions } from '../../../core/user/session/sessions';
import { encryptedTravelBuddiesStorage } from '../../../core/user/storage/encryptedTravelBuddiesStorage';
import { byFirstName, TravelBuddy } from '../../../core/user/travelBuddy';
import type { Traveller } from '../cart/traveller';

type Collaborators = [
  store?: Pick<typeof userStore, 'getState' | 'setState'>,
  storage?: Pick<typeof encryptedTravelBuddiesStorage, 'get' | 'save'>,
  errorMonitoring?: Pick<ErrorMonitoringApi, 'recordErrorByName'>,
];

/**
 * Saves travellers as companions of the account, unless they are some already, and gives them all: the old ones
 * first. None when they couldn't be saved.
 */
export const _saveAsBuddies = async function saveAsBuddies(
  travellers: readonly Traveller[],
  ...[
    store = userStore,
    storage = encryptedTravelBuddiesStorage,
    errorMonitoring = ErrorMonitoringApi.getInstance(),
  ]: Collaborators
): Promise<TravelBuddy[]> {
  const isSameSession = sessions.join();
  try {
    const hashedAccountID = store.getState().user.data?.accountIdentifiers.hashedAccountID;
    if (!hashedAccountID) {
      throw new Error('User is missing');
    }
    // Not the store's list: it is empty until it was loaded, and doesn't hold what another window has added.
    const known = (await storage.get(hashedAccountID)).sort(byFirstName);

    const existing: TravelBuddy[] = [];
    const added: TravelBuddy[] = [];
    const firstId = Math.max(-1, ...known.map(({ id }) => id)) + 1;
    for (const traveller of travellers) {
      const buddy = known.find((candidate) => traveller.is(candidate));
      if (buddy) {
        existing.push(buddy);
      } else if (traveller.personalDetails) {
        added.push(new TravelBuddy(firstId + added.length, traveller.personalDetails.clone()));
      }
    }
    const all = [...known, ...added];
    if (added.length && !(await storage.save(hashedAccountID, all))) {
      throw new Error('Failed to store');
    }
    if (isSameSession()) {
      store.setState({ travelBuddies: all });
    }
    return [...existing, ...added];
  } catch (error) {
    void errorMonitoring.recordErrorByName('OnSaveCheckoutTravelBuddySaveFailed', { error: String(error) });
    return [];
  }
};

export const saveAsBuddies = atomicAction(_saveAsBuddies);
