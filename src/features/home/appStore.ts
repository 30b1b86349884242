/*
 * Builds the one store that joins the update check and the store rating. The real services are
 * bound to the actions here, while the slices themselves take them as parameters and so can run
 * with others. The store then hands itself to both slices, whose state and actions are merged into
 * one flat object. The names in the fields option belong to what is persisted; the result of the
 * update check isn't among them, so it has to be worked out anew after a start.
 */
import { firebaseRemoteConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import { targetBrandAttributesRetriever } from '../../core/config/targetBrandAttributesRetriever';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { unixDateGenerator } from '../../core/services/dates/dateServices';
import { localDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { ErrorMonitoringApi } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { createPersistedSlicedStore } from '../../core/stores/createStore';
import { localizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import {
  type AppUpdateSlice,
  createAppUpdateActions,
  createAppUpdateSlice,
} from './appUpdate/appUpdateSlice';
import {
  type AppStoreRatingSlice,
  createAppStoreRatingActions,
  createAppStoreRatingSlice,
} from './storeRating/appStoreRatingSlice';
import { storeRatingHelper } from './storeRating/storeRatingHelper';

const createUpdateSlice = createAppUpdateSlice(
  createAppUpdateActions(
    targetBrandAttributesRetriever,
    firebaseRemoteConfiguration,
    localDeviceUtility,
    localizedTranslationRepository,
    AnalyticsTrackerApi.getInstance(),
  ),
);
const createRatingSlice = createAppStoreRatingSlice(
  createAppStoreRatingActions(storeRatingHelper, unixDateGenerator, ErrorMonitoringApi.getInstance()),
);

/** What the app knows of itself: whether it must be updated, and whether to ask for a rating. */
export const appStore = createPersistedSlicedStore<AppUpdateSlice & AppStoreRatingSlice>(
  (store) => ({ ...createUpdateSlice(store), ...createRatingSlice(store) }),
  { name: 'app-store', fields: ['navigationEvents', 'lastShown'] },
);
