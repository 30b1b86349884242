import { useCallback, useEffect } from 'react';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import { useLatest } from '../../../ui/utilities/useLatest';
import { getHotelCV1SDPUrl } from '../../packages/results/getHotelCV1SDPUrl';
import type { createCloseUrlParametersForSearch } from '../../search/model/createCloseUrlParametersForSearch';
import type { HotelSearchPreferences, TravellersRoom } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { adaptCVProductFromHotel } from '../cards/adaptCVProductFromHotel';
import { preloadHotelDetail } from '../hotelDetailScreens';
import type { HotelProduct } from '../hotelProduct';
import type { ShowHotelDetail } from '../search/actions/showHotelDetail';
import type { HotelTrackingHelper } from '../search/tracking/hotelTrackingHelper';

const CLICK_ID_LENGTH = 8;

/** Where a hotel or package was pressed. */
export const HotelTrackingEventAction = {
  CardHotel: 'card-hotel',
  CardDp: 'card-dp',
  BoxMapHotelPin: 'box-map-hotel-pin',
  BoxMapDpPin: 'box-map-dp-pin',
} as const;
export type HotelTrackingEventAction =
  (typeof HotelTrackingEventAction)[keyof typeof HotelTrackingEventAction];

type HotelCardPressOptions = {
  hotelSearchPreferences: HotelSearchPreferences;
  products?: readonly HotelProduct[] | null;
  travellers: readonly TravellersRoom[];
  appSearchId?: string;
  searchId?: string;
  hotelTrackingEventAction: HotelTrackingEventAction;
  searchedHotelId?: string;
  /** The hotel's page tells analytics that it was opened. */
  shouldTrackHdp?: boolean;
  /** For a hotel that isn't there any more. */
  fallbackAction?: () => void;
};

export const findProductWithId = <Product extends { id: number }>(
  id: number,
  products?: readonly Product[] | null,
): Product | undefined => products?.find((product) => product.id === id);

export const _openHotelCard = function openHotelCard(
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
  tracking: Pick<HotelTrackingHelper, 'logCardPress'>,
  isFlagEnabled: typeof isFeatureFlagEnabled,
  showHotelDetail: ShowHotelDetail,
  createCloseUrlParameters: typeof createCloseUrlParametersForSearch,
  options: HotelCardPressOptions,
  productId: number,
  position: number,
): void {
  const { products, appSearchId, searchedHotelId, hotelTrackingEventAction, fallbackAction } = options;
  const hotel = findProductWithId(productId, products);
  if (!hotel) {
    fallbackAction?.();
    return;
  }
  const product = adaptCVProductFromHotel(hotel);
  const clickId = uuidGenerator.generate().slice(0, CLICK_ID_LENGTH);
  tracking.logCardPress(
    product,
    appSearchId ?? '',
    clickId,
    hotelTrackingEventAction,
    position,
    searchedHotelId,
  );
  if (isFlagEnabled(FeatureFlagKey.HotelDetailNative)) {
    showHotelDetail(
      options.hotelSearchPreferences,
      options.searchId,
      hotel,
      clickId,
      appSearchId,
      options.shouldTrackHdp ?? false,
    );
    return;
  }
  const url = getHotelCV1SDPUrl(options.travellers, BusinessProfileType.hotel, product, appSearchId, clickId);
  if (url) {
    WebViewNavigationHelper.navigateToHotelDetailsWebViewScreen(
      url,
      hotel.accommodation.name,
      true,
      null,
      createCloseUrlParameters(SearchProductType.hotel),
    );
  }
};

const openHotelCard = withDependencies(
  atomicAction(_openHotelCard),
  ServiceKeys.UUIDGenerator,
  ServiceKeys.HotelTrackingHelper,
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.ShowHotelDetail,
  ServiceKeys.CreateCloseUrlParametersForSearch,
);

/** Opens a hotel's page from its card. The function stays the same, so that a new page of a list redraws no cards. */
export function useHotel1SDPNavCallback(options: HotelCardPressOptions) {
  const latest = useLatest(options);
  const hasHotels = Boolean(options.products?.length);
  useEffect(() => {
    if (hasHotels) {
      void preloadHotelDetail();
    }
  }, [hasHotels]);
  return useCallback(
    (productId: number, position: number) => openHotelCard(latest.current, productId, position),
    [latest],
  );
}
