import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { dpFiltersStore } from '../../core/stores/dpFiltersStore';
import { dpOpenSearchStore } from '../../core/stores/dpOpenSearchStore';
import { dpStore } from '../../core/stores/dpStore';
import { dpMapStore } from './dpMapStore';
import { onRegularDpSetSearchPreferences } from './onRegularDpSetSearchPreferences';
import {
  type SetDpInitialSearchPreferencesAndLoading,
  setDpInitialSearchPreferencesAndLoading,
} from './setDpInitialSearchPreferencesAndLoading';
import { type SetDpSearchPreferences, setDpMapSearchPreferences } from './setDpMapSearchPreferences';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.DpStore]: typeof dpStore;
    [ServiceKeys.DpOpenSearchStore]: typeof dpOpenSearchStore;
    [ServiceKeys.DpFiltersStore]: typeof dpFiltersStore;
    [ServiceKeys.DpMapStore]: typeof dpMapStore;
    [ServiceKeys.SetDpMapSearchPreferences]: SetDpSearchPreferences;
    [ServiceKeys.OnRegularDpSetSearchPreferences]: SetDpSearchPreferences;
    [ServiceKeys.SetDpInitialSearchPreferencesAndLoading]: SetDpInitialSearchPreferencesAndLoading;
  }
}

diContainer.register(ServiceKeys.DpStore, () => dpStore);
diContainer.register(ServiceKeys.DpOpenSearchStore, () => dpOpenSearchStore);
diContainer.register(ServiceKeys.DpFiltersStore, () => dpFiltersStore);
diContainer.register(
  ServiceKeys.SetDpInitialSearchPreferencesAndLoading,
  () => setDpInitialSearchPreferencesAndLoading,
);
diContainer.register(ServiceKeys.DpMapStore, () => dpMapStore);
diContainer.register(ServiceKeys.SetDpMapSearchPreferences, () => setDpMapSearchPreferences);
diContainer.register(ServiceKeys.OnRegularDpSetSearchPreferences, () => onRegularDpSetSearchPreferences);
