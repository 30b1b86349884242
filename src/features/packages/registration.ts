import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { dpFiltersStore } from '../../core/stores/dpFiltersStore';
import { dpOpenSearchStore } from '../../core/stores/dpOpenSearchStore';
import { dpStore } from '../../core/stores/dpStore';
import './search/registration';
import { dpMapStore } from './dpMapStore';
import { onRegularDpSetSearchPreferences } from './onRegularDpSetSearchPreferences';
import { setDpInitialSearchPreferencesAndLoading } from './setDpInitialSearchPreferencesAndLoading';
import { setDpMapSearchPreferences } from './setDpMapSearchPreferences';

const services = {
  [ServiceKeys.DpStore]: () => dpStore,
  [ServiceKeys.DpOpenSearchStore]: () => dpOpenSearchStore,
  [ServiceKeys.DpFiltersStore]: () => dpFiltersStore,
  [ServiceKeys.SetDpInitialSearchPreferencesAndLoading]: () => setDpInitialSearchPreferencesAndLoading,
  [ServiceKeys.DpMapStore]: () => dpMapStore,
  [ServiceKeys.SetDpMapSearchPreferences]: () => setDpMapSearchPreferences,
  [ServiceKeys.OnRegularDpSetSearchPreferences]: () => onRegularDpSetSearchPreferences,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
