/*
 * Shares the loaded campaigns with the banners; undefined means that no list is there, unlike an
 * empty one.
 */
import { createStore } from '../../../core/stores/createStore';
import type { DynamicCampaign } from './dynamicCampaign';

type DynamicCampaignsState = {
  /** Of the displayed language. */
  campaigns?: readonly DynamicCampaign[];
};

export const initialState: DynamicCampaignsState = { campaigns: undefined };

export const dynamicCampaignsStore = createStore(initialState);
