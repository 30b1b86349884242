import type { NetworkingClientCancelToken } from '../../../../core/networking/client/networkingClientOptions';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import type { SearchLocation } from '../../../search/model/searchRecords';
import { plenVioAnalyticsHelper } from '../plenVioAnalyticsHelper';
import type { Tour, TourSearchPreferences } from '../tour';
import { saveNetworkingClientCancelToken, saveTour, tourPlannerStore } from '../tourPlannerStore';
import { getAdaptedTourFromTourPlanResponse } from './getAdaptedTour';
import { getNormalizedCategories } from './getNormalizedCategories';
import { getTourPlanResponseForTourSearchPreferences } from './getTourPlanResponse';

type TourSearch = TourSearchPreferences & { destination: SearchLocation };

export async function getTourFromRepository(
  preferences: TourSearch,
  onCancelToken: (token: NetworkingClientCancelToken) => void,
  getResponse: typeof getTourPlanResponseForTourSearchPreferences = getTourPlanResponseForTourSearchPreferences,
  adapt: typeof getAdaptedTourFromTourPlanResponse = getAdaptedTourFromTourPlanResponse,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): Promise<Tour | undefined> {
  try {
    const response = await getResponse(preferences, onCancelToken);
    return response && (await adapt(preferences, response));
  } catch {
    void errorMonitoring.recordErrorByName('TourPlannerRepositoryFailure', {
      tourSearchPreferences: JSON.stringify(preferences),
    });
    return undefined;
  }
}

/**
 * Gives the id of a stored tour: the one that the traveller has for this city and these interests, or a new one.
 * Rejects without a reason when none can be had; what went wrong is recorded.
 */
export async function getNewTour(
  preferences: TourSearchPreferences,
  getTour: typeof getTourFromRepository = getTourFromRepository,
  analytics: Pick<typeof plenVioAnalyticsHelper, 'logCreatePlanClick'> = plenVioAnalyticsHelper,
  store: Pick<typeof tourPlannerStore, 'getState' | 'setState'> = tourPlannerStore,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): Promise<string> {
  let tour: Tour | undefined;
  try {
    analytics.logCreatePlanClick(preferences);
    const { destination } = preferences;
    if (!destination) {
      throw new Error('No destination');
    }
    const known = store.getState().tours.find((one) => isFor(one, destination, preferences.categories));
    if (known) {
      return known.id;
    }
    const categories = getNormalizedCategories(preferences.categories);
    tour = await getTour({ ...preferences, destination, categories }, (token) =>
      saveNetworkingClientCancelToken(token, store),
    );
    if (tour) {
      saveTour(tour, store);
    }
  } catch (error) {
    void errorMonitoring.recordErrorByName('TourPlannerGetNewTourFailure', {
      error,
      tourSearchPreferences: JSON.stringify(preferences),
    });
    tour = undefined;
  }
  return tour ? tour.id : Promise.reject();
}

const isFor = ({ city, categories }: Tour, destination: SearchLocation, wanted: readonly string[]) =>
  city.code === destination.code &&
  categories.length === wanted.length &&
  wanted.every((category) => categories.includes(category));
