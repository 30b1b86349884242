import { shareSheet } from '../../../platform/shareSheet';
import { atomicAction } from '../../di/atomicAction';
import { Resource } from '../../resource';
import { emptyDeveloperLog } from '../../services/developerLog/emptyDeveloperLog';
import { forgetTraveller } from '../../stores/createStore';
import { userStore } from '../../stores/userStore';

export const _clearAuthentication = function clearAuthentication(
  store: Pick<typeof userStore, 'setState'> = userStore,
) {
  store.setState({ authToken: new Resource(), user: new Resource(), travelBuddies: [] });
  forgetTraveller();
  shareSheet.forgetDocuments();
  void emptyDeveloperLog();
};

export const clearAuthentication = atomicAction(_clearAuthentication);
