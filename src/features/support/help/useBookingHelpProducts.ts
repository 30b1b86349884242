import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import type { ChatNavigationHelper } from '../../../navigation/helpers/chatNavigationHelper';
import type { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { BookingTrackingAppScreen } from '../../trips/bookingTracking';
import { ChatScreenEntryPoint } from '../chatScreenEntryPoint';
import type { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { SupportScreenNames } from '../supportTracking';
import type { SupportItem } from './supportItem';
import { toBookingContact } from './toBookingContact';
import { type HelpOffer, useHelpOffer } from './useHelpOffer';

const getBookingHelpProducts = withDependencies(
  (
    analytics: Pick<typeof supportAnalyticsHelper, 'logCannotFindBookingEntryCta'>,
    chat: Pick<typeof ChatNavigationHelper, 'navigateToChat'>,
    bookings: Pick<typeof BookingNavigationHelper, 'navigateToBookingsHelpScreen'>,
    profile: Pick<typeof ProfileAreaNavigationHelper, 'navigateToCannotFindBookingScreen'>,
    { hasChat, canFindBookings, trips, hasChoice }: HelpOffer,
  ): SupportItem[] => {
    const items: SupportItem[] = [];
    if (hasChat && trips.length > 0) {
      items.push({
        title: getLocalizedValueFor('mobile_app.chat.intermediate_title'),
        subTitle: getLocalizedValueFor('flights_app.menu.need_help.booking_inquiry.chat_us.logged_in.text'),
        image: 'chat',
        applyTintColor: true,
        action: () =>
          hasChoice
            ? bookings.navigateToBookingsHelpScreen(BookingTrackingAppScreen.BookingsList)
            : chat.navigateToChat(ChatScreenEntryPoint.BookingsList, trips.map(toBookingContact)),
      });
    }
    if (canFindBookings) {
      items.push({
        title: getLocalizedValueFor('mobile_app.support.no_booking'),
        image: 'search',
        applyTintColor: true,
        action: () => {
          analytics.logCannotFindBookingEntryCta(SupportScreenNames.NeedHelp);
          profile.navigateToCannotFindBookingScreen();
        },
      });
    }
    return items;
  },
  ServiceKeys.SupportAnalyticsHelper,
  ServiceKeys.ChatNavigatorHelper,
  ServiceKeys.BookingNavigationHelper,
  ServiceKeys.ProfileNavigationHelper,
);

/** The help with booked trips. */
export const useBookingHelpProducts = (): SupportItem[] => getBookingHelpProducts(useHelpOffer());
