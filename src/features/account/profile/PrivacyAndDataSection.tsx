import { View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CommonArrowItemSection } from '../../../ui/components/lists/CommonArrowItemSection';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import { ConsentManagementEntryPoints } from '../../consent/consentManagementEntryPoints';
import { ConsentNavigationHelper } from '../../consent/consentNavigationHelper';

const openCookieSettings = () =>
  ConsentNavigationHelper.navigateToConsentManagement(ConsentManagementEntryPoints.Account);

/** What the app may do with the traveller's data. */
export function PrivacyAndDataSection() {
  const cookieSettings = getLocalizedValueFor('mobile_app.account.privacy_and_data.cookie_settings');
  return (
    <View>
      <CommonArrowItemSection
        title={getLocalizedValueFor('mobile_app.account.privacy_and_data.title')}
        items={[new CommonArrowItem(cookieSettings, openCookieSettings, true, 'gear')]}
        testID="PrivacyAndData"
      />
    </View>
  );
}
