import { atomicAction } from '../../../core/di/atomicAction';
import { isCancelled } from '../../../core/networking/client/isCancelled';
import { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import type { SearchRequestIds } from '../../hotels/search/liveSearch/searchRequestIds';
import type { DpSearchResultsAndFiltersRepository } from '../../packages/search/packageLiveSearch';
import { dailyDealsSearchResultsAndFiltersRepository } from '../../packages/search/packageLiveSearch';
import { buildSearchPreferences } from '../../search/model/buildSearchPreferences';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { DailyDealsServiceResponseCode } from '../dailyDeal';
import { adaptDPProductsToDailyDeals } from './adaptDailyDeals';
import { getDefaultDailyDealsLengthOfStayConfiguration } from './dailyDealsConfiguration';
import { buildDailyDealsSearchOptions, getDailyDealsSearchMask } from './dailyDealsSearch';
import { adaptStaticDeals } from './staticDailyDeals';

export const DailyDealsRequestId = {
  Search: 'daily_deals_search',
  Filters: 'daily_deals_filters',
  Status: 'daily_deals_status',
} as const;

const requestIds: SearchRequestIds = {
  results: DailyDealsRequestId.Search,
  filters: DailyDealsRequestId.Filters,
  status: DailyDealsRequestId.Status,
};

type Store = Pick<typeof dailyDealsStore, 'getState' | 'setState'>;

/** Loads the deals from the stored departure. Whatever fails, travellers see the built-in deals, never an error. */
export const searchDailyDealsForDp = atomicAction(async function searchDailyDealsForDp(
  search: DpSearchResultsAndFiltersRepository = dailyDealsSearchResultsAndFiltersRepository,
  adaptProducts: typeof adaptDPProductsToDailyDeals = adaptDPProductsToDailyDeals,
  store: Store = dailyDealsStore,
  uuidGenerator: Pick<UUIDGenerator, 'generate'> = new UUIDGenerator(),
): Promise<void> {
  const { origin, dailyDeals } = store.getState();
  const loading = dailyDeals.load();
  const lengthOfStay = getDefaultDailyDealsLengthOfStayConfiguration();
  store.setState({ dailyDeals: loading, lengthOfStay });

  const showStaticDeals = (responseCode: DailyDealsServiceResponseCode) =>
    store.setState({
      // Without data there is nothing to show, also when the built-in deals fail.
      dailyDeals: loading.success(
        // Nobody flies to where they are.
        (adaptStaticDeals() ?? []).filter(({ destination }) => destination.city !== origin?.city),
      ),
      areStaticResults: true,
      appSearchId: undefined,
      responseCode,
    });
  try {
    const options = buildDailyDealsSearchOptions();
    if (!options) {
      throw new Error('No options for the daily deals');
    }
    const { productsData } = await search(
      buildSearchPreferences(SearchProductType.dp, getDailyDealsSearchMask(lengthOfStay, origin)),
      options,
      undefined,
      uuidGenerator.generate(),
      requestIds,
      false,
    );
    if (productsData.items.length === 0) {
      showStaticDeals(DailyDealsServiceResponseCode.StaticResults);
      return;
    }
    store.setState({
      dailyDeals: loading.success(await adaptProducts(productsData.items)),
      areStaticResults: false,
      appSearchId: productsData.trackingFields.appSearchId,
      responseCode: DailyDealsServiceResponseCode.OK,
    });
  } catch (failure) {
    // A newer search writes its own state.
    if (isCancelled(failure)) {
      return;
    }
    showStaticDeals(DailyDealsServiceResponseCode.KO);
    throw failure;
  }
});
