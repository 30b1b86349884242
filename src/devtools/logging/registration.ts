import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { getDatabase } from './database/getDatabase';
import {
  dbCreateLoggingData,
  dbDeleteLoggingData,
  dbReadLoggingData,
  dbUpdateLoggingData,
} from './database/loggingDataRepositories';
import { adaptLoggingDataEventToLoggingData } from './events/adaptLoggingDataEventToLoggingData';
import {
  addLoggingData,
  onNewLoggingEvent,
  registerLoggingEventListener,
} from './events/loggingEventListener';
import { sendNewLoggingEvent } from './events/sendNewLoggingEvent';
import { onNewStoreState, registerStoresListeners } from './events/storesListeners';
import { clearErrorState, clearLoggingData, loadLoggingData, shareLoggingData } from './loggingDataActions';
import { getDataTypes, getLevelTypes } from './loggingDataChoices';
import {
  cleanLoggingDataTextFilter,
  getFilteringConditions,
  getSortingConditions,
  resetDataTypesFilters,
  resetDatesFilters,
  resetLevelTypesFilters,
  updateLoggingDataFilters,
  updateLoggingDataSorting,
} from './loggingDataFilters';
import { loggingDataStore } from './loggingDataStore';

const services = {
  [ServiceKeys.AdaptLoggingDataEventToLoggingData]: () => adaptLoggingDataEventToLoggingData,
  [ServiceKeys.DbCreateLoggingData]: () => dbCreateLoggingData,
  [ServiceKeys.DbReadLoggingData]: () => dbReadLoggingData,
  [ServiceKeys.DbUpdateLoggingData]: () => dbUpdateLoggingData,
  [ServiceKeys.DbDeleteLoggingData]: () => dbDeleteLoggingData,
  [ServiceKeys.LoggingDataStore]: () => loggingDataStore,
  [ServiceKeys.GetDataTypes]: () => getDataTypes,
  [ServiceKeys.GetLevelTypes]: () => getLevelTypes,
  [ServiceKeys.OnNewLoggingEvent]: () => onNewLoggingEvent,
  [ServiceKeys.RegisterLoggingEventListener]: () => registerLoggingEventListener,
  [ServiceKeys.AddLoggingData]: () => addLoggingData,
  [ServiceKeys.ClearLoggingData]: () => clearLoggingData,
  [ServiceKeys.LoadLoggingData]: () => loadLoggingData,
  [ServiceKeys.SendNewLoggingEvent]: () => sendNewLoggingEvent,
  [ServiceKeys.UpdateLoggingDataFilters]: () => updateLoggingDataFilters,
  [ServiceKeys.UpdateLoggingDataSorting]: () => updateLoggingDataSorting,
  [ServiceKeys.OnNewStoreState]: () => onNewStoreState,
  [ServiceKeys.RegisterStoresListeners]: () => registerStoresListeners,
  [ServiceKeys.CleanLoggingDataTextFilter]: () => cleanLoggingDataTextFilter,
  [ServiceKeys.GetFilteringConditions]: () => getFilteringConditions,
  [ServiceKeys.GetSortingConditions]: () => getSortingConditions,
  [ServiceKeys.ShareLoggingData]: () => shareLoggingData,
  [ServiceKeys.ResetDataTypesFilters]: () => resetDataTypesFilters,
  [ServiceKeys.ResetLevelTypesFilters]: () => resetLevelTypesFilters,
  [ServiceKeys.ResetDatesFilters]: () => resetDatesFilters,
  [ServiceKeys.ClearErrorState]: () => clearErrorState,
  [ServiceKeys.GetDatabase]: () => getDatabase,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
