import type { GclidInfo } from '../../features/consent/gclidInfo';
import { createPersistedStore } from './createStore';

export type AttributionState = {
  /** The attribution service has been started in this process. */
  hasInitialized: boolean;
  /** The service's id of this installation. */
  user?: string;
  mediaSource?: string;
  channel?: string;
  campaign?: string;
  gclidInfo?: GclidInfo;
};

export const initialState: AttributionState = {
  hasInitialized: false,
  user: undefined,
  mediaSource: undefined,
  channel: undefined,
  campaign: undefined,
  gclidInfo: undefined,
};

export const attributionStore = createPersistedStore(initialState, {
  name: 'attribution-store',
  fields: ['gclidInfo', 'mediaSource', 'channel', 'campaign'],
});
