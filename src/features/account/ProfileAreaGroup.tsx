import { TransitionPresets } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../../localization/localize';
import { ProfileAreaNavigationHelper } from '../../navigation/helpers/profileAreaNavigationHelper';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';

const ProfileScreen = lazyScreen(() => import('./profile/ProfileScreen'));
const PersonalDetailsScreen = lazyScreen(() => import('./personalDetails/PersonalDetailsScreen'));
const EmailAndPasswordScreen = lazyScreen(() => import('./emails/EmailAndPasswordScreen'));
const AddLinkedEmailScreen = lazyScreen(() => import('./emails/AddLinkedEmailScreen'));
const ChangePasswordScreen = lazyScreen(() => import('./password/ChangePasswordScreen'));
const TravelBuddiesScreen = lazyScreen(() => import('./travelBuddies/TravelBuddiesScreen'));
const TravelBuddyDetailsScreen = lazyScreen(() => import('./travelBuddies/TravelBuddyDetailsScreen'));
const NeedHelpScreen = lazyScreen(() => import('../support/help/NeedHelpScreen'));
const NeedHelpContainer = lazyScreen(() => import('../support/help/NeedHelpContainer'));
const CannotFindBookingContainer = lazyScreen(() => import('../support/help/CannotFindBookingContainer'));
const FaqScreen = lazyScreen(() => import('../support/help/FaqScreen'));
const BetaFeaturesScreen = lazyScreen(() => import('./beta/BetaFeaturesScreen'));
const AboutTheAppScreen = lazyScreen(() => import('./settings/AboutTheAppScreen'));
const TravelWidgetsScreen = lazyScreen(() => import('./settings/TravelWidgetsScreen'));
const NotificationSettingsScreen = lazyScreen(() => import('./settings/NotificationSettingsScreen'));
const LanguageAndCountryScreen = lazyScreen(() => import('./settings/LanguageAndCountryScreen'));

/** The screens behind the profile. */
export function ProfileAreaGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true, presentation: 'card' }}>
      <Stack.Screen
        name={ProfileAreaNavigationHelper.PROFILE_SCREEN_NAVIGATOR_NAME}
        component={ProfileScreen}
        options={{
          ...TransitionPresets.ModalSlideFromBottomIOS,
          title: getLocalizedValueFor('flights_app.account.title'),
          headerMode: 'screen',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.PERSONAL_DETAILS_SCREEN_NAVIGATOR_NAME}
        component={PersonalDetailsScreen}
        options={{ title: getLocalizedValueFor('flights_app.travellers.personal_details.title') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.EMAIL_AND_PASSWORD_SCREEN_NAVIGATOR_NAME}
        component={EmailAndPasswordScreen}
        options={{ title: getLocalizedValueFor('app.account.email_and_password.title') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.LINKED_EMAIL_ADD_SCREEN_NAVIGATOR_NAME}
        component={AddLinkedEmailScreen}
        options={{ title: getLocalizedValueFor('app.account.emails.add_emails.title') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.CHANGE_PASSWORD_SCREEN_NAVIGATOR_NAME}
        component={ChangePasswordScreen}
        options={{ title: getLocalizedValueFor('app.account.change_password.title') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.TRAVEL_BUDDIES_SCREEN_NAVIGATOR_NAME}
        component={TravelBuddiesScreen}
        options={{ title: getLocalizedValueFor('app.account.buddy.title') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.TRAVEL_BUDDY_DETAILS_SCREEN_NAVIGATOR_NAME}
        component={TravelBuddyDetailsScreen}
        options={{ presentation: 'modal', ...getHeaderBackOption(HeaderBackType.cancel) }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.NEED_HELP_REVAMP_SCREEN_NAVIGATOR_NAME}
        component={NeedHelpContainer}
        options={{ title: getLocalizedValueFor('mobile_app.account.support.need_help') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.NEED_HELP_SCREEN_NAVIGATOR_NAME}
        component={NeedHelpScreen}
        options={{ title: getLocalizedValueFor('mobile_app.account.support.need_help') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.CANNOT_FIND_BOOKING_SCREEN_NAVIGATOR_NAME}
        component={CannotFindBookingContainer}
        options={{ title: getLocalizedValueFor('mobile_app.support.no_booking') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.FAQ_NAVIGATOR_NAME}
        component={FaqScreen}
        options={{ title: getLocalizedValueFor('mobile_app.support.faq') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.BETA_FEATURES_SCREEN_NAVIGATOR_NAME}
        component={BetaFeaturesScreen}
        options={{ title: getLocalizedValueFor('flights_app.multi_home.profile.beta_features') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.ABOUT_THE_APP_SCREEN_NAVIGATOR_NAME}
        component={AboutTheAppScreen}
        options={{ title: getLocalizedValueFor('mobile_app.profile.about_the_app') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.TRAVEL_WIDGETS_SCREEN_NAVIGATOR_NAME}
        component={TravelWidgetsScreen}
        options={{ title: getLocalizedValueFor('mobile_app.profile.travel_widgets') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.NOTIFICATION_SETTINGS_SCREEN_NAVIGATOR_NAME}
        component={NotificationSettingsScreen}
        options={{ title: getLocalizedValueFor('mobile_app.notifications.title') }}
      />
      <Stack.Screen
        name={ProfileAreaNavigationHelper.LANGUAGE_AND_COUNTRY_SCREEN_NAVIGATOR_NAME}
        component={LanguageAndCountryScreen}
        options={{ title: getLocalizedValueFor('mobile_app.account.language.list.item') }}
      />
    </Stack.Group>
  );
}
