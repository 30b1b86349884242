import { atomicAction } from '../../../core/di/atomicAction';
import { attributionStore } from '../../../core/stores/attributionStore';
import { installAttribution } from '../../../platform/installAttribution';

export type LoadAttributionUID = () => Promise<string | undefined>;

/** The attribution service's id of this installation, asked for once in a run. */
export const _loadAttributionUID = async function loadAttributionUID(): Promise<string | undefined> {
  const { user } = attributionStore.getState();
  if (user) {
    return user;
  }
  return new Promise((resolve, reject) => {
    installAttribution.getAppsFlyerUID((error, id) => {
      if (error) {
        reject(error);
        return;
      }
      attributionStore.setState({ user: id });
      resolve(id);
    });
  });
};

export const loadAttributionUID: LoadAttributionUID = atomicAction(_loadAttributionUID);
