import { View } from 'react-native';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../core/config/featureFlags/useFeatureFlag';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ConsentNavigationHelper } from '../../../navigation/helpers/consentNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import type { IconName } from '../../../ui/components/icons/icons';
import { CommonArrowItemSection } from '../../../ui/components/lists/CommonArrowItemSection';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import { ConsentManagementEntryPoints } from '../../consent/consentManagementEntryPoints';
import type { SupportUrls } from '../../support/supportUrls';

const openCookieSettings = () =>
  ConsentNavigationHelper.navigateToConsentManagement(ConsentManagementEntryPoints.Account);
const openNotificationSettings = () => ProfileAreaNavigationHelper.navigateToNotificationSettingsScreen();

/** A page without an address has no row. */
function getPageRow(titleKey: TranslationKey, icon: IconName, address?: string): CommonArrowItem[] {
  const title = getLocalizedValueFor(titleKey);
  return address
    ? [
        new CommonArrowItem(
          title,
          () => WebViewNavigationHelper.navigateToWebViewScreen(address, title),
          true,
          icon,
        ),
      ]
    : [];
}

/** What the app may do with the traveller's data. */
export function PrivacyAndDataSection({ supportUrls }: { supportUrls?: SupportUrls }) {
  const hasPushNotifications = useFeatureFlag(FeatureFlagKey.PushNotifications);
  const notifications = getLocalizedValueFor('mobile_app.account.privacy_and_data.notifications');
  const cookieSettings = getLocalizedValueFor('mobile_app.account.privacy_and_data.cookie_settings');
  return (
    <View>
      <CommonArrowItemSection
        title={getLocalizedValueFor('mobile_app.account.privacy_and_data.title')}
        items={[
          ...getPageRow(
            'mobile_app.account.privacy_and_data.general_conditions',
            'conditions',
            supportUrls?.generalTermsAndConditions,
          ),
          ...(hasPushNotifications
            ? [new CommonArrowItem(notifications, openNotificationSettings, true, 'notifications')]
            : []),
          new CommonArrowItem(cookieSettings, openCookieSettings, true, 'gear'),
          ...getPageRow(
            'mobile_app.account.privacy_and_data.privacy_policy',
            'privacy',
            supportUrls?.generalPrivacyPolicy,
          ),
        ]}
        testID="PrivacyAndData"
      />
    </View>
  );
}
