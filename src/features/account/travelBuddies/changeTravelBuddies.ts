import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { userStore } from '../../../core/stores/userStore';
import type { PersonalDetails } from '../../../core/user/personalDetails';
import { sessions } from '../../../core/user/session/sessions';
import { encryptedTravelBuddiesStorage } from '../../../core/user/storage/encryptedTravelBuddiesStorage';
import { byFirstName, TravelBuddy } from '../../../core/user/travelBuddy';

type Change = (buddies: readonly TravelBuddy[]) => TravelBuddy[];

const without = (buddies: readonly TravelBuddy[], id: number) => buddies.filter((buddy) => buddy.id !== id);

/** Writes the signed-in traveller's list anew. The store follows only what is stored. */
async function change(makeList: Change, failureName: string): Promise<boolean> {
  const isSameSession = sessions.join();
  try {
    const hashedAccountID = userStore.getState().user.data?.accountIdentifiers.hashedAccountID;
    if (!hashedAccountID) {
      throw new Error('No account to keep travel buddies for');
    }
    // Not the store's list: it isn't loaded yet just after a sign-in, nor does it hold what another window has added.
    const buddies = makeList(await encryptedTravelBuddiesStorage.get(hashedAccountID)).sort(byFirstName);
    if (!(await encryptedTravelBuddiesStorage.save(hashedAccountID, buddies))) {
      throw new Error('The travel buddies could not be stored');
    }
    if (isSameSession()) {
      userStore.setState({ travelBuddies: buddies });
    }
    return true;
  } catch (error) {
    void ErrorMonitoringApi.getInstance().recordErrorByName(failureName, { error: String(error) });
    return false;
  }
}

/** Without an id it becomes a new one. Gives the saved record, or nothing when it couldn't be saved. */
export async function saveTravelBuddy(
  personalDetails: PersonalDetails,
  id?: number,
): Promise<TravelBuddy | undefined> {
  let saved: TravelBuddy | undefined;
  const isSaved = await change((buddies) => {
    const newId = Math.max(-1, ...buddies.map((buddy) => buddy.id)) + 1;
    saved = new TravelBuddy(id ?? newId, personalDetails);
    return [...without(buddies, saved.id), saved];
  }, 'OnSaveTravelBuddySaveFailed');
  return isSaved ? saved : undefined;
}

/** Tells whether it is gone. */
export const deleteTravelBuddy = (id: number): Promise<boolean> =>
  change((buddies) => without(buddies, id), 'OnDeleteTravelBuddySaveFailed');
