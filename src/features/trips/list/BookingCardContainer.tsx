import { adaptPlaceImageToTargetSize } from '../../../core/networking/images/adaptPlaceImageToTargetSize';
import { PlaceIdType } from '../../../core/networking/images/placeImage';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../bookingTracking';
import {
  getBookingListItemTapEventAction,
  getBookingListItemTrackingProductCategory,
} from '../timeline/bookingTrackingParameters';
import { openCrossSellHotel, shouldShowCrossSellHotel } from '../timeline/crossSell/crossSellHotel';
import type { TripListItem } from '../tripRecords';
import { BookingCard } from './BookingCard';

const crossSellOptions = {
  subsource: TrackingSubsources.CrossSellingTripsCtaResults,
  screenName: BookingTrackingAppScreen.BookingsList,
  label: BookingTrackingEventLabel.CrossSellingCta,
};

type Props = {
  trip: TripListItem;
  /** The place within its section. */
  index: number;
};

export function BookingCardContainer({ trip, index }: Props) {
  const analytics = useAnalyticsTracker();
  const { id, legacy, isUpcoming, amountOfTravellers } = trip;

  const open = () => {
    BookingNavigationHelper.navigateToBookingTimeline(id);
    void analytics.log(BookingTrackingEventName.BookingListCardTap, {
      event_action: getBookingListItemTapEventAction(trip),
      booking_id: String(id),
      product_category: getBookingListItemTrackingProductCategory(trip),
      app_screen_name: BookingTrackingAppScreen.BookingsList,
    });
  };

  return (
    <BookingCard
      orderId={String(id)}
      headerImage={adaptPlaceImageToTargetSize({
        id: { type: PlaceIdType.IataCode, value: '' },
        url: trip.destinationImageUrl,
      })}
      departureCity={trip.departureCity}
      arrivalCity={trip.arrivalCity}
      status={trip.status}
      productType={legacy.productType}
      passengers={amountOfTravellers === undefined ? undefined : String(amountOfTravellers)}
      startDate={trip.startDate}
      endDate={trip.endDate}
      showCrossSell={isUpcoming && shouldShowCrossSellHotel(legacy)}
      testID={`${isUpcoming ? 'Upcoming' : 'Past'}#${index}`}
      onPress={open}
      onCrossSellPress={() => openCrossSellHotel(legacy, crossSellOptions)}
    />
  );
}
