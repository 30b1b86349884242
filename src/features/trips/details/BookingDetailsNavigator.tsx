import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import {
  getDefaultHeaderOptions,
  getHeaderBackOption,
  getShadowHeaderOption,
} from '../../../ui/components/header/headerOptions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { BookingDetailsRoutes, TripRoutes } from '../routes';
import { detailsScreens } from './detailsScreens';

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

/**
 * All screens about one booking, in one sheet over the trip. Headers go by the parameters of their own screen: what is
 * opened on top changes nothing below.
 */
export default function BookingDetailsNavigator({
  route,
}: StackScreenProps<TripRoutes, 'BookingsHotelDetailsNavigator'>) {
  const opened: OpenedWith = route.params ?? {};
  return (
    <Stack.Navigator
      initialRouteName="BookingsHotelDetailsScreen"
      screenOptions={{ ...getDefaultHeaderOptions(), headerShown: true, presentation: 'card' }}
    >
      <Stack.Screen
        name="BookingsHotelDetailsScreen"
        component={detailsScreens.HotelDetails}
        initialParams={opened}
        options={shadowHeader('app.my_bookings.timeline.stay', cross)}
      />
      <Stack.Screen
        name="BookingsHotelDescriptionScreen"
        component={detailsScreens.HotelDescription}
        options={shadowHeader('app.my_bookings.details.hotel.description', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightDetailsScreen"
        component={detailsScreens.FlightLeg}
        initialParams={opened}
        options={({ route: { params } }) =>
          shadowHeader(
            params.isInboundFlight
              ? 'app.my_bookings.details.flight.returning'
              : 'app.my_bookings.details.flight.departing',
            cross,
          )
        }
      />
      <Stack.Screen
        name="BookingsFlightETicketScreen"
        component={detailsScreens.ETickets}
        initialParams={opened}
        options={shadowHeader('app.my_bookings.details.flight.eticket', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightPnrScreen"
        component={detailsScreens.ReferenceCode}
        initialParams={opened}
        // The screen names itself after its code.
        options={{ ...shadowHeader('app.my_bookings.details.flight.eticket', arrow), title: '' }}
      />
      <Stack.Screen
        name="BookingsFlightBoardingDocsScreen"
        component={detailsScreens.BoardingPasses}
        initialParams={opened}
        options={({ route: { params } }) =>
          shadowHeader(
            'app.my_bookings.details.flight.check_in.actions.submit_info.title',
            params.headerBackType ?? arrow,
          )
        }
      />
      <Stack.Screen
        name="BookingsFlightBoardingDocPdfScreen"
        component={detailsScreens.BoardingPass}
        initialParams={opened}
        options={shadowHeader('app.my_bookings.details.flight.check_in.actions.submit_info.title', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightCheckInScreen"
        component={detailsScreens.CheckIn}
        initialParams={opened}
        options={({ route: { params } }) =>
          flatHeader(
            'mobile_app.bookings.details.flight.check_in.actions.check_in.cta',
            params.headerBackType ?? arrow,
          )
        }
      />
      <Stack.Screen
        name="BookingsFlightCheckInClosedScreen"
        component={detailsScreens.CheckInClosed}
        initialParams={opened}
        options={({ route: { params } }) =>
          flatHeader(
            'mobile_app.bookings.details.flight.check_in.actions.check_closed.cta',
            params.headerBackType ?? arrow,
          )
        }
      />
      <Stack.Screen
        name="BookingsAncillaryTransferScreen"
        component={detailsScreens.Transfer}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.transfer.title', cross)}
      />
      <Stack.Screen
        name="TransferVoucherScreen"
        component={detailsScreens.TransferVoucher}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.transfer.voucher.title', arrow)}
      />
      <Stack.Screen
        name="BookingsAncillaryRentalCar"
        component={detailsScreens.CarRental}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.car.title', cross)}
      />
      <Stack.Screen
        name="BookingsAncillaryParking"
        component={detailsScreens.Parking}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.parking.title', cross)}
      />
      <Stack.Screen
        name="LondonEyeTicketScreen"
        component={detailsScreens.LondonEyeTicket}
        initialParams={opened}
        options={shadowHeader('mobile_app.bookings.ancillaries.london_eye.title', arrow)}
      />
      <Stack.Screen
        name="BookingsFlightSeeCredentialsScreen"
        component={detailsScreens.SeeCredentials}
        initialParams={opened}
        options={flatHeader('mobile_app.bookings.see_credentials.title', cross)}
      />
      <Stack.Screen
        name="BookingsFlightSeeCredentialsScreenGeneric"
        component={detailsScreens.TripSeeCredentials}
        initialParams={opened}
        options={flatHeader('mobile_app.trip_details.booking_credentials', arrow)}
      />
      <Stack.Screen
        name="BookingsFindFlightCredentialsScreen"
        component={detailsScreens.FindFlightCredentials}
        initialParams={opened}
        options={flatHeader('mobile_app.trip_details.booking_credentials', cross)}
      />
      <Stack.Screen
        name="BookingsFindFlightCheckInScreen"
        component={detailsScreens.FindFlightCheckIn}
        initialParams={opened}
        options={flatHeader('mobile_app.bookings.details.flight.check_in.actions.check_in.cta', cross)}
      />
    </Stack.Navigator>
  );
}
