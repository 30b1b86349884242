import { firebaseRemoteConfigurationInitializer } from '../../core/config/firebaseRemoteConfigurationInitializer';
import { ErrorMonitoringApi } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { setupNetworkInterceptors } from '../../core/user/interceptors/setupNetworkInterceptors';
import { dbCleanerLoggingData, initializeDatabase } from '../../devtools/logging/logStartUp';
import { AppLoader } from './appLoader';
import { resetSessionIfLanguageAndCountryChanged } from './resetSessionIfLanguageAndCountryChanged';
import { setUniqueIdentifier } from './setUniqueIdentifier';
import {
  analyticsLoader,
  analyticsWithRemoteValuesLoader,
  navigationListenersLoader,
  sessionLoader,
  userLoader,
} from './startUpTasks';
import type { Task } from './task';

/** The whole start-up work in its order. */
export const createStartUpTasks = (): Task[] => [
  new AppLoader(
    firebaseRemoteConfigurationInitializer,
    setupNetworkInterceptors,
    setUniqueIdentifier,
    resetSessionIfLanguageAndCountryChanged,
    initializeDatabase,
    dbCleanerLoggingData,
    ErrorMonitoringApi.getInstance(),
  ),
  navigationListenersLoader,
  userLoader,
  sessionLoader,
  analyticsLoader,
  analyticsWithRemoteValuesLoader,
];
