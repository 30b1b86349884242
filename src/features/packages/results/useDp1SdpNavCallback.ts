import { useCallback } from 'react';
import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import { useLatest } from '../../../ui/utilities/useLatest';
import type { HotelTrackingEventAction } from '../../hotels/results/useHotel1SDPNavCallback';
import type { createCloseUrlParametersForSearch } from '../../search/model/createCloseUrlParametersForSearch';
import type { TravellersRoom } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { DpProduct } from '../dpProduct';
import { adaptCvProductFromDp } from '../search/adaptHotelCardsFromDpProducts';
import type { DpTrackingHelper } from '../search/dpTrackingHelper';
import { getDpCv1SdpUrl } from './getHotelCV1SDPUrl';

const CLICK_ID_LENGTH = 8;

type DpCardPressOptions = {
  products?: readonly DpProduct[] | null;
  travellers: readonly TravellersRoom[];
  appSearchId?: string;
  hotelTrackingEventAction: HotelTrackingEventAction;
  searchedHotelId?: string;
  /** For a package that isn't there any more. */
  fallbackAction?: () => void;
};

export const findDpProductWithId = (
  hotelId: number,
  products?: readonly DpProduct[] | null,
): DpProduct | undefined => products?.find(({ hotel }) => hotel.id === hotelId);

export const _openDpCard = function openDpCard(
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
  tracking: Pick<DpTrackingHelper, 'logCardPress'>,
  createCloseUrlParameters: typeof createCloseUrlParametersForSearch,
  options: DpCardPressOptions,
  hotelId: number,
  position: number,
): void {
  const found = findDpProductWithId(hotelId, options.products);
  if (!found) {
    options.fallbackAction?.();
    return;
  }
  const { hotel, transport } = found;
  const product = adaptCvProductFromDp(found);
  const clickId = uuidGenerator.generate().slice(0, CLICK_ID_LENGTH);
  const { travellers, appSearchId } = options;
  const url = getDpCv1SdpUrl(travellers, BusinessProfileType.dp, product, appSearchId, clickId);
  tracking.logCardPress(
    product,
    appSearchId ?? '',
    clickId,
    options.hotelTrackingEventAction,
    position,
    transport?.mac,
    transport?.requestId,
    transport?.outbound,
    transport?.inbound,
    options.searchedHotelId,
  );
  if (url) {
    WebViewNavigationHelper.navigateToHotelDetailsWebViewScreen(
      url,
      hotel.accommodation.name,
      true,
      null,
      createCloseUrlParameters(SearchProductType.dp),
    );
  }
};

const openDpCard = withDependencies(
  atomicAction(_openDpCard),
  ServiceKeys.UUIDGenerator,
  ServiceKeys.DpTrackingHelper,
  ServiceKeys.CreateCloseUrlParametersForSearch,
);

/** Opens a package's web page from its card. The function stays the same, so that a new page of a list redraws no cards. */
export function useDp1SdpNavCallback(options: DpCardPressOptions) {
  const latest = useLatest(options);
  return useCallback(
    (hotelId: number, position: number) => openDpCard(latest.current, hotelId, position),
    [latest],
  );
}
