import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { HotelDetailNavigationHelper } from '../../../../navigation/helpers/hotelDetailNavigationHelper';
import { keepCalendarDay } from '../../../search/model/keepCalendarDay';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import { DatesSelectionType } from '../../../search/model/searchVocabulary';
import type { AdaptHotelDetailFromHotelProduct } from '../../detail/adapters/adaptHotelDetailFromHotelProduct';
import type { HotelDetailUuidGenerator } from '../../detail/backEnd/hotelDetailUuidGenerator';
import type { HotelProduct } from '../../hotelProduct';

export type ShowHotelDetail = (
  searchPreferences: HotelSearchPreferences,
  searchId: string | undefined,
  hotelProduct: HotelProduct,
  clickId: string,
  appSearchId: string | undefined,
  shouldTrackHdp: boolean,
) => void;

export const _showHotelDetail = function showHotelDetail(
  getNavigation: HotelDetailNavigationHelper,
  store: Pick<typeof hotelDetailStore, 'getState' | 'setState'>,
  adaptHotelDetail: AdaptHotelDetailFromHotelProduct,
  dateConverter: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  generateIds: HotelDetailUuidGenerator,
  ...[
    searchPreferences,
    searchId,
    hotelProduct,
    clickId,
    appSearchId,
    shouldTrackHdp,
  ]: Parameters<ShowHotelDetail>
): void {
  const hotelDetail = adaptHotelDetail(hotelProduct);
  const toDay = (text: string) => keepCalendarDay(dateConverter.convertFromFullDate(text));
  const { departureDate, returnDate } = hotelDetail.staticData;
  const { actionId } = generateIds(appSearchId);
  store.setState({
    // The stay is the product's, also when the search was for flexible dates.
    searchPreferences: {
      ...searchPreferences,
      regularDates: { departureDate: toDay(departureDate), returnDate: toDay(returnDate) },
      datesSelectionType: DatesSelectionType.Calendar,
    },
    hotelDetail: new Resource(hotelDetail),
    // A page that still closes leaves its rooms behind, with their prices.
    rooms: new Resource(),
    hotelProduct,
    searchId,
    trackingIds: { ...store.getState().trackingIds, appSearchId: appSearchId ?? '', actionId, clickId },
  });
  getNavigation().navigateToHotelDetailScreen(shouldTrackHdp);
};

/** Opens a hotel's page with what the list knows of it. */
export const showHotelDetail: ShowHotelDetail = withDependencies(
  atomicAction(_showHotelDetail),
  ServiceKeys.HotelDetailNavigationHelper,
  ServiceKeys.HotelDetailStore,
  ServiceKeys.AdaptHotelDetailFromHotelProduct,
  ServiceKeys.DateToUnixConverter,
  ServiceKeys.HotelDetailUuidGenerator,
);
