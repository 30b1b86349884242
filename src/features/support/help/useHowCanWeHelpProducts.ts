import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import type { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import type { ChatNavigationHelper } from '../../../navigation/helpers/chatNavigationHelper';
import type { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import type { IconName } from '../../../ui/components/icons/icons';
import { ChatScreenEntryPoint } from '../chatScreenEntryPoint';
import type { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { SupportEventLabels } from '../supportTracking';
import type { SupportItem } from './supportItem';
import { toBookingContact } from './toBookingContact';
import { type HelpOffer, useHelpOffer } from './useHelpOffer';

const getHowCanWeHelpProducts = withDependencies(
  (
    chat: Pick<typeof ChatNavigationHelper, 'navigateToChat'>,
    bookings: Pick<typeof BookingNavigationHelper, 'navigateToBookingsHelpScreen'>,
    profile: Pick<typeof ProfileAreaNavigationHelper, 'navigateToCannotFindBookingScreen' | 'navigateToFAQ'>,
    analytics: typeof supportAnalyticsHelper,
    { hasChat, canFindBookings, trips, hasChoice }: HelpOffer,
    openHelpToBook: () => void,
  ): SupportItem[] => {
    const items: SupportItem[] = [];
    const add = (titleKey: TranslationKey, image: IconName, action: () => void) =>
      items.push({ title: getLocalizedValueFor(titleKey), image, applyTintColor: false, action });

    if (hasChat && trips.length > 0) {
      add('mobile_app.support.how_can_we_help.help_with_a_booking', 'chat', () => {
        analytics.logHowCanWeHelpWithBookingCta();
        if (hasChoice) {
          bookings.navigateToBookingsHelpScreen(SupportEventLabels.ContactReason);
        } else {
          chat.navigateToChat(ChatScreenEntryPoint.ContactReason, trips.map(toBookingContact));
        }
      });
    }
    if (canFindBookings) {
      add('mobile_app.support.how_can_we_help.cant_find_my_booking', 'search', () => {
        analytics.logHowCanWeHelpCannotFindMyBookingCta();
        profile.navigateToCannotFindBookingScreen();
      });
    }
    add('mobile_app.support.how_can_we_help.frequently_asked_questions', 'question', () => {
      analytics.logHowCanWeHelpFaqCta();
      profile.navigateToFAQ();
    });
    add('mobile_app.support.how_can_we_help.help_to_book', 'flightHotel', () => {
      analytics.logHowCanWeHelpToBookCta();
      openHelpToBook();
    });
    return items;
  },
  ServiceKeys.ChatNavigatorHelper,
  ServiceKeys.BookingNavigationHelper,
  ServiceKeys.ProfileNavigationHelper,
  ServiceKeys.SupportAnalyticsHelper,
);

/** What a traveller with trips may want help with. */
export const useHowCanWeHelpProducts = (openHelpToBook: () => void): SupportItem[] =>
  getHowCanWeHelpProducts(useHelpOffer(), openHelpToBook);
