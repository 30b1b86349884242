import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import type { User } from '../../../core/user/user';
import type { UserSubscription } from '../../../core/user/userSubscription';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ProfileAreaNavigationHelper as Area } from '../../../navigation/helpers/profileAreaNavigationHelper';
import type { RouteName } from '../../../navigation/rootParamList';
import type { IconName } from '../../../ui/components/icons/icons';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import { isNativeFlightCheckoutEnabled } from '../../flights/isNativeFlightCheckoutEnabled';
import { isRouteAvailable } from './isRouteAvailable';
import { isChangeLanguageAndCountrySupported } from './languageSupport';

type Row = {
  route: RouteName;
  title: TranslationKey;
  icon: IconName;
  isShown: boolean;
  open: () => void;
};

export type PreferencesContext = {
  user?: User;
  userSubscription: UserSubscription;
  showPersonalInfoUpdateSuccess: () => void;
  onDeleteAccountSuccess: () => void;
};

function openTravelBuddies(): void {
  void AnalyticsTrackerApi.getInstance().log('preferences_travel_buddies');
  Area.navigateToTravelBuddiesScreen();
}

/** The rows of the preferences card, from top to bottom. */
export function getPreferencesSectionCommonArrowItemsWithIcon({
  user,
  userSubscription,
  showPersonalInfoUpdateSuccess,
  onDeleteAccountSuccess,
}: PreferencesContext): CommonArrowItem[] {
  const isSocial = user?.isLoggedInWithSocial() ?? false;
  const rows: Row[] = [
    {
      route: Area.EMAIL_AND_PASSWORD_SCREEN_NAVIGATOR_NAME,
      title: isSocial ? 'app.account.email.title' : 'app.account.email_and_password.title',
      icon: 'mail',
      isShown: user !== undefined,
      open: () => Area.navigateToEmailAndPasswordScreen(!isSocial, user?.contactInfo.email ?? ''),
    },
    {
      route: Area.PERSONAL_DETAILS_SCREEN_NAVIGATOR_NAME,
      title: 'flights_app.travellers.personal_details.title',
      icon: 'aIconsAccount',
      isShown: true,
      open: () =>
        Area.navigateToPersonalDetailsScreen(
          showPersonalInfoUpdateSuccess,
          false,
          userSubscription,
          false,
          onDeleteAccountSuccess,
        ),
    },
    {
      route: Area.TRAVEL_BUDDIES_SCREEN_NAVIGATOR_NAME,
      title: 'app.account.buddy.title',
      icon: 'travellers',
      isShown: isNativeFlightCheckoutEnabled() ?? false,
      open: openTravelBuddies,
    },
    {
      route: Area.LANGUAGE_AND_COUNTRY_SCREEN_NAVIGATOR_NAME,
      title: 'mobile_app.account.language.list.item',
      icon: 'globe',
      isShown: isChangeLanguageAndCountrySupported(),
      open: () => Area.navigateToLanguageAndCountryScreen(),
    },
    {
      route: Area.BETA_FEATURES_SCREEN_NAVIGATOR_NAME,
      title: 'flights_app.multi_home.profile.beta_features',
      icon: 'beta',
      isShown: user?.isBetaUser() || (getValueForBetaFeatureKey(BetaFeatureKey.QaEnv) ?? false),
      open: () => Area.navigateToBetaFeaturesScreen(),
    },
  ];
  return rows
    .filter(({ isShown, route }) => isShown && isRouteAvailable(route))
    .map(({ title, icon, open }) => new CommonArrowItem(getLocalizedValueFor(title), open, true, icon));
}
