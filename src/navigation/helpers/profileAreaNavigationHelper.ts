import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { TravelBuddy } from '../../core/user/travelBuddy';
import type { UserSubscription } from '../../core/user/userSubscription';
import type { LinkedEmail } from '../../features/account/linkedEmail';
import type { BookingIdContact } from '../../features/support/routes';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

export class ProfileAreaNavigationHelper {
  static readonly PROFILE_SCREEN_NAVIGATOR_NAME = 'ProfileScreen';
  static readonly PERSONAL_DETAILS_SCREEN_NAVIGATOR_NAME = 'PersonalDetailsScreen';
  static readonly EMAIL_AND_PASSWORD_SCREEN_NAVIGATOR_NAME = 'EmailAndPasswordScreen';
  static readonly LINKED_EMAIL_ADD_SCREEN_NAVIGATOR_NAME = 'AddLinkedEmailScreen';
  static readonly CHANGE_PASSWORD_SCREEN_NAVIGATOR_NAME = 'ChangePasswordScreen';
  static readonly BETA_FEATURES_SCREEN_NAVIGATOR_NAME = 'BetaFeaturesScreen';
  static readonly NEED_HELP_SCREEN_NAVIGATOR_NAME = 'NeedHelp';
  static readonly NEED_HELP_REVAMP_SCREEN_NAVIGATOR_NAME = 'NeedHelpRevamp';
  static readonly CANNOT_FIND_BOOKING_SCREEN_NAVIGATOR_NAME = 'CannotFindBooking';
  static readonly FAQ_NAVIGATOR_NAME = 'FAQ';
  static readonly ABOUT_THE_APP_SCREEN_NAVIGATOR_NAME = 'AboutTheAppScreen';
  static readonly TRAVEL_WIDGETS_SCREEN_NAVIGATOR_NAME = 'TravelWidgetsScreen';
  static readonly TRAVEL_BUDDIES_SCREEN_NAVIGATOR_NAME = 'TravelBuddiesScreen';
  static readonly TRAVEL_BUDDY_DETAILS_SCREEN_NAVIGATOR_NAME = 'TravelBuddyDetailsScreen';
  static readonly LANGUAGE_AND_COUNTRY_SCREEN_NAVIGATOR_NAME = 'LanguageCountryScreen';
  /** Spelt like this wherever it is used, the screen views of analytics included. */
  static readonly NOTIFICATION_SETTINGS_SCREEN_NAVIGATOR_NAME = 'NotificationSettingsScreem';

  static navigateToPersonalDetailsScreen(
    showPersonalInfoUpdateSuccess: () => void,
    shouldCheckForErrors: boolean,
    userSubscription: UserSubscription,
    hideContactSection = false,
    onDeleteAccountSuccess?: () => void,
  ): void {
    navigation().navigate(ProfileAreaNavigationHelper.PERSONAL_DETAILS_SCREEN_NAVIGATOR_NAME, {
      showPersonalInfoUpdateSuccess,
      shouldCheckForErrors,
      userSubscription,
      hideContactSection,
      onDeleteAccountSuccess,
    });
  }

  static navigateToEmailAndPasswordScreen(canChangePassword: boolean, primaryEmail: string): void {
    navigation().navigate(ProfileAreaNavigationHelper.EMAIL_AND_PASSWORD_SCREEN_NAVIGATOR_NAME, {
      canChangePassword,
      primaryEmail,
    });
  }

  static navigateToAddLinkedEmailScreen(updateLinkedEmails: (email: LinkedEmail) => void): void {
    navigation().navigate(ProfileAreaNavigationHelper.LINKED_EMAIL_ADD_SCREEN_NAVIGATOR_NAME, {
      updateLinkedEmails,
    });
  }

  static navigateToChangePasswordScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.CHANGE_PASSWORD_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToBetaFeaturesScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.BETA_FEATURES_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToNeedHelpScreen(bookingIdsContacts: readonly BookingIdContact[]): void {
    navigation().navigate(ProfileAreaNavigationHelper.NEED_HELP_SCREEN_NAVIGATOR_NAME, {
      bookingIdsContacts,
    });
  }

  static navigateToNeedHelpRevampScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.NEED_HELP_REVAMP_SCREEN_NAVIGATOR_NAME, {});
  }

  static navigateToCannotFindBookingScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.CANNOT_FIND_BOOKING_SCREEN_NAVIGATOR_NAME, {});
  }

  /** For the screen of a booking that can't be found: the way back leads past it. */
  static replaceByCannotFindBookingScreen(): void {
    navigation().replace(ProfileAreaNavigationHelper.CANNOT_FIND_BOOKING_SCREEN_NAVIGATOR_NAME, {});
  }

  static navigateToFAQ(): void {
    navigation().navigate(ProfileAreaNavigationHelper.FAQ_NAVIGATOR_NAME, { hideTitle: true });
  }

  static navigateToAboutTheAppScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.ABOUT_THE_APP_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToTravelWidgetsScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.TRAVEL_WIDGETS_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToTravelBuddiesScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.TRAVEL_BUDDIES_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToLanguageAndCountryScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.LANGUAGE_AND_COUNTRY_SCREEN_NAVIGATOR_NAME);
  }

  /** Without a travel buddy the screen makes a new one. */
  static navigateToTravelBuddyDetailsScreenScreen(
    onSave: (travelBuddy: TravelBuddy) => void,
    canDelete = false,
    onDelete: () => void = () => undefined,
    travelBuddy?: TravelBuddy,
  ): void {
    navigation().navigate(ProfileAreaNavigationHelper.TRAVEL_BUDDY_DETAILS_SCREEN_NAVIGATOR_NAME, {
      onSave,
      canDelete,
      onDelete,
      travelBuddy,
    });
  }

  static navigateToNotificationSettingsScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.NOTIFICATION_SETTINGS_SCREEN_NAVIGATOR_NAME);
  }

  static navigateToProfileAreaScreen(): void {
    navigation().navigate(ProfileAreaNavigationHelper.PROFILE_SCREEN_NAVIGATOR_NAME);
  }
}
