import { View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { CommonArrowItemSection } from '../../../ui/components/lists/CommonArrowItemSection';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import { supportAnalyticsHelper } from '../../support/supportAnalyticsHelper';
import { SupportScreenNames } from '../../support/supportTracking';

function openHelp(): void {
  supportAnalyticsHelper.logNeedHelpScreenEntryCta(SupportScreenNames.Account);
  ProfileAreaNavigationHelper.navigateToNeedHelpRevampScreen();
}

export function SupportSection() {
  const needHelp = getLocalizedValueFor('mobile_app.account.support.need_help');
  return (
    <View>
      <CommonArrowItemSection
        title={getLocalizedValueFor('mobile_app.account.support.title')}
        items={[new CommonArrowItem(needHelp, openHelp, true, 'question')]}
        testID="Support"
      />
    </View>
  );
}
