import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import {
  getDefaultHeaderOptions,
  getHeaderBackOption,
  getShadowHeaderOption,
} from '../../../ui/components/header/headerOptions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { BookingDetailsRoutes, TripRoutes } from '../routes';

const HotelDetails = lazyScreen(() => import('./hotel/BookingHotelDetailsScreen'));
const HotelDescription = lazyScreen(() => import('./hotel/BookingHotelDescriptionScreen'));
const FlightLeg = lazyScreen(() => import('./flight/BookingFlightLegDetailsScreen'));
const ETickets = lazyScreen(() => import('./flight/BookingsFlightETicketScreen'));
const ReferenceCode = lazyScreen(() => import('./flight/BookingFlightPnrScreen'));
const BoardingPasses = lazyScreen(() => import('./documents/BookingBoardingPassDocsScreen'));
const BoardingPass = lazyScreen(() => import('./documents/BookingsBoardingPassPdfScreen'));
const CheckIn = lazyScreen(() => import('../checkin/screens/BookingFlightCheckInScreen'));
const CheckInClosed = lazyScreen(() => import('../checkin/screens/BookingFlightCheckInClosedScreen'));
const Transfer = lazyScreen(() => import('./ancillaries/TransferDetailsScreen'));
const TransferVoucher = lazyScreen(() => import('./documents/TransferVoucherScreen'));
const CarRental = lazyScreen(() => import('./ancillaries/CarRentalDetailsScreen'));
const Parking = lazyScreen(() => import('./ancillaries/ParkingDetailsScreen'));
const LondonEyeTicket = lazyScreen(() => import('./documents/LondonEyeTicketScreen'));
const SeeCredentials = lazyScreen(() => import('../checkin/screens/BookingFlightSeeCredentialsScreen'));
const TripSeeCredentials = lazyScreen(() => import('../checkin/screens/BookingTripSeeCredentialsScreen'));
const FindFlightCredentials = lazyScreen(
  () => import('../checkin/screens/BookingTripFindFlightsCredentialsScreen'),
);
const FindFlightCheckIn = lazyScreen(() => import('../checkin/screens/BookingTripFindFlightsCheckInScreen'));

const Stack = createStackNavigator<BookingDetailsRoutes>();

/** What the navigator may have been opened with. The parameters of the screen stand beside its name. */
type OpenedWith = {
  bookingId?: number;
  legId?: string;
  isInboundFlight?: boolean;
  headerBackType?: HeaderBackType;
};

const { arrow, cross } = HeaderBackType;

const flatHeader = (titleKey: TranslationKey, back: HeaderBackType) => ({
  title: getLocalizedValueFor(titleKey),
  ...getHeaderBackOption(back),
});
const shadowHeader = (titleKey: TranslationKey, back: HeaderBackType) => ({
  ...flatHeader(titleKey, back),
  ...getShadowHeaderOption(ShadowType.shadow10),
});

/** All screens about one booking, in one sheet over the trip. */
export default function BookingDetailsNavigator({
  route,
}: StackScreenProps<TripRoutes, 'BookingsHotelDetailsNavigator'>) {
  const opened: OpenedWith = route.params ?? {};
  const chosenBack = opened.headerBackType ?? arrow;
  return (
    <Stack.Navigator
      initialRouteName="BookingsHotelDetailsScreen"
      screenOptions={{ ...getDefaultHeaderOptions(), headerShown: true, presentation: 'card' }}
    >
      <Stack.Screen
        name="BookingsHotelDetailsScreen"
        component={HotelDetails}
        initialParams={opened}
        options={shadowHeader('app.my_bookings.timeline.stay', cross)}
      />
      <Stack.Screen
        name="BookingsHotelDescriptionScreen"
        component={HotelDescription}
        options={shadowHeader('app.my_bookings.details.hotel.description', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightDetailsScreen"
        component={FlightLeg}
        initialParams={opened}
        options={shadowHeader(
          opened.isInboundFlight
            ? 'app.my_bookings.details.flight.returning'
            : 'app.my_bookings.details.flight.departing',
          cross,
        )}
      />
      <Stack.Screen
        name="BookingsFlightETicketScreen"
        component={ETickets}
        initialParams={opened}
        options={shadowHeader('app.my_bookings.details.flight.eticket', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightPnrScreen"
        component={ReferenceCode}
        initialParams={opened}
        // The screen names itself after its code.
        options={{ ...shadowHeader('app.my_bookings.details.flight.eticket', arrow), title: '' }}
      />
      <Stack.Screen
        name="BookingsFlightBoardingDocsScreen"
        component={BoardingPasses}
        initialParams={opened}
        options={shadowHeader(
          'app.my_bookings.details.flight.check_in.actions.submit_info.title',
          chosenBack,
        )}
      />
      <Stack.Screen
        name="BookingsFlightBoardingDocPdfScreen"
        component={BoardingPass}
        initialParams={opened}
        options={shadowHeader('app.my_bookings.details.flight.check_in.actions.submit_info.title', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightCheckInScreen"
        component={CheckIn}
        initialParams={opened}
        options={flatHeader('mobile_app.bookings.details.flight.check_in.actions.check_in.cta', chosenBack)}
      />
      <Stack.Screen
        name="BookingsFlightCheckInClosedScreen"
        component={CheckInClosed}
        initialParams={opened}
        options={flatHeader(
          'mobile_app.bookings.details.flight.check_in.actions.check_closed.cta',
          chosenBack,
        )}
      />
      <Stack.Screen
        name="BookingsAncillaryTransferScreen"
        component={Transfer}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.transfer.title', cross)}
      />
      <Stack.Screen
        name="TransferVoucherScreen"
        component={TransferVoucher}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.transfer.voucher.title', arrow)}
      />
      <Stack.Screen
        name="BookingsAncillaryRentalCar"
        component={CarRental}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.car.title', cross)}
      />
      <Stack.Screen
        name="BookingsAncillaryParking"
        component={Parking}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.parking.title', cross)}
      />
      <Stack.Screen
        name="LondonEyeTicketScreen"
        component={LondonEyeTicket}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.london_eye.title', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightSeeCredentialsScreen"
        component={SeeCredentials}
        initialParams={opened}
        options={flatHeader('mobile_app.bookings.see_credentials.title', cross)}
      />
      <Stack.Screen
        name="BookingsFlightSeeCredentialsScreenGeneric"
        component={TripSeeCredentials}
        initialParams={opened}
        options={flatHeader('mobile_app.trip_details.booking_credentials', arrow)}
      />
      <Stack.Screen
        name="BookingsFindFlightCredentialsScreen"
        component={FindFlightCredentials}
        initialParams={opened}
        options={flatHeader('mobile_app.trip_details.booking_credentials', cross)}
      />
      <Stack.Screen
        name="BookingsFindFlightCheckInScreen"
        component={FindFlightCheckIn}
        initialParams={opened}
        options={flatHeader('mobile_app.bookings.details.flight.check_in.actions.check_in.cta', cross)}
      />
    </Stack.Navigator>
  );
}
