import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { atomicAction } from '../../../core/di/atomicAction';
import { linkLookups } from '../../../navigation/links/linkLookups';
import { getHotelSearchType } from '../../hotels/getHotelSearchType';
import { HotelSearchType } from '../model/hotelSearchType';
import type { SearchMask } from '../model/searchRecords';
import type { SearchProductType } from '../model/searchVocabulary';
import {
  showDpOpenResults,
  showDpResults,
  showFlightResults,
  showHotelOpenResults,
  showHotelResults,
} from './showNativeResults';
import {
  showFrenchToResults,
  showHolidayResults,
  showHotelSunriseResults,
  showWebViewHDPResults,
} from './showWebResults';

const nativeResults = {
  hotel: {
    flag: FeatureFlagKey.HotelNativeResults,
    showRegular: showHotelResults,
    showOpen: showHotelOpenResults,
  },
  dp: { flag: FeatureFlagKey.DpNative, showRegular: showDpResults, showOpen: showDpOpenResults },
};

function showStayResults(product: 'hotel' | 'dp', searchMask: SearchMask): void {
  const { flag, showRegular, showOpen } = nativeResults[product];
  if (isFeatureFlagEnabled(FeatureFlagKey.ForceHDPWebview) || !isFeatureFlagEnabled(flag)) {
    showWebViewHDPResults(searchMask, product);
    return;
  }
  if (!searchMask.destination) {
    throw new Error('A search without a destination');
  }
  const isRegular = getHotelSearchType(searchMask.destination.type) === HotelSearchType.Regular;
  const show = isRegular ? showRegular : showOpen;
  show(searchMask);
}

const roads: Readonly<Record<SearchProductType, (searchMask: SearchMask) => void>> = {
  flight: showFlightResults,
  hotel: (searchMask) => showStayResults('hotel', searchMask),
  dp: (searchMask) => showStayResults('dp', searchMask),
  holiday: () => showHolidayResults(),
  'hotel-sunrise': () => showHotelSunriseResults(),
  'french-to': () => showFrenchToResults(),
};

export type ShowResults = (product: SearchProductType, searchMask: SearchMask) => void;

/** The one road from a finished search to its results: a screen of the app or a web page, as the flags say. */
export const showResults: ShowResults = atomicAction(function showResults(
  product: SearchProductType,
  searchMask: SearchMask,
): void {
  linkLookups.leaveBehind();
  roads[product](searchMask);
});
