import { isRecord } from '../isRecord';
import { createPersistedStore } from './createStore';
import { keptIf } from './keptForm';

/** The last ad click that led to the app. */
type GclidInfo = {
  gclid: string;
  /** Unix seconds. */
  storedSince: number;
};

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
  forms: { gclidInfo: keptIf(isRecord) },
});
