import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import type { User } from '../../../core/user/user';
import type { UserSubscription } from '../../../core/user/userSubscription';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ProfileAreaNavigationHelper as Area } from '../../../navigation/helpers/profileAreaNavigationHelper';
import type { IconName } from '../../../ui/components/icons/icons';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import { isNativeFlightCheckoutEnabled } from '../../flights/isNativeFlightCheckoutEnabled';
import { isChangeLanguageAndCountrySupported } from './languageSupport';

type Row = { title: TranslationKey; icon: IconName; open: () => void };

export type PreferencesContext = {
  user?: User;
  userSubscription: UserSubscription;
  showPersonalInfoUpdateSuccess: () => void;
  onDeleteAccountSuccess: () => void;
};

function getEmailAndPasswordItem(user: User): Row {
  const isSocial = user.isLoggedInWithSocial();
  return {
    title: isSocial ? 'app.account.email.title' : 'app.account.email_and_password.title',
    icon: 'mail',
    open: () => Area.navigateToEmailAndPasswordScreen(!isSocial, user.contactInfo.email ?? ''),
  };
}

function getBetaItem(): Row {
  return {
    title: 'flights_app.multi_home.profile.beta_features',
    icon: 'beta',
    open: () => Area.navigateToBetaFeaturesScreen(),
  };
}

function handleTravelBuddiesNavigation(): void {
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
  const rows: (Row | false | undefined)[] = [
    user && getEmailAndPasswordItem(user),
    {
      title: 'flights_app.travellers.personal_details.title',
      icon: 'aIconsAccount',
      open: () =>
        Area.navigateToPersonalDetailsScreen(
          showPersonalInfoUpdateSuccess,
          false,
          userSubscription,
          false,
          onDeleteAccountSuccess,
        ),
    },
    isNativeFlightCheckoutEnabled() && {
      title: 'app.account.buddy.title',
      icon: 'travellers',
      open: handleTravelBuddiesNavigation,
    },
    isChangeLanguageAndCountrySupported() && {
      title: 'mobile_app.account.language.list.item',
      icon: 'globe',
      open: () => Area.navigateToLanguageAndCountryScreen(),
    },
    (user?.isBetaUser() || getValueForBetaFeatureKey(BetaFeatureKey.QaEnv)) && getBetaItem(),
  ];
  return rows.flatMap((row) =>
    row ? [new CommonArrowItem(getLocalizedValueFor(row.title), row.open, true, row.icon)] : [],
  );
}
