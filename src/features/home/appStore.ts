import { firebaseRemoteConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import { targetBrandAttributesRetriever } from '../../core/config/targetBrandAttributesRetriever';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { localDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { createSlicedStore } from '../../core/stores/createStore';
import { localizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import {
  type AppUpdateSlice,
  createAppUpdateActions,
  createAppUpdateSlice,
} from './appUpdate/appUpdateSlice';

/** What the app knows of itself: for now, whether it must be updated. */
export const appStore = createSlicedStore<AppUpdateSlice>(
  createAppUpdateSlice(
    createAppUpdateActions(
      targetBrandAttributesRetriever,
      firebaseRemoteConfiguration,
      localDeviceUtility,
      localizedTranslationRepository,
      AnalyticsTrackerApi.getInstance(),
    ),
  ),
);
