import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { localNetworkUtility } from '../../core/services/device/localNetworkUtility';
import { createSlicedStore } from '../../core/stores/createStore';
import { MultiTaskListener } from '../startUp/multiTaskListener';
import { analyticsWithRemoteValuesLoader, sessionLoader } from '../startUp/startUpTasks';
import { createNetworkConnectivityActions, createNetworkConnectivitySlice } from './networkConnectivitySlice';

const reconnectionListener = new MultiTaskListener([sessionLoader, analyticsWithRemoteValuesLoader]);

export const networkStore = createSlicedStore(
  createNetworkConnectivitySlice(
    createNetworkConnectivityActions(reconnectionListener, AnalyticsTrackerApi.getInstance(), sessionLoader),
  ),
);
localNetworkUtility.subscribe(networkStore.getState());
