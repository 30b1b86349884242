import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { linkOpener } from '../../../platform/linkOpener';
import { CommonArrowItemSection } from '../../../ui/components/lists/CommonArrowItemSection';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import type { SupportUrls } from '../../support/supportUrls';
import { isWidgetPromotionAvailable } from './isWidgetPromotionAvailable';

const log = (event: string) =>
  void AnalyticsTrackerApi.getInstance().log(event, { app_screen_name: 'Account' });

const openWidgets = () => ProfileAreaNavigationHelper.navigateToTravelWidgetsScreen();
function openAbout(): void {
  log('support_about_the_app');
  ProfileAreaNavigationHelper.navigateToAboutTheAppScreen();
}
function openFeedbackForm(address: string): void {
  log('support_share_app_feedback');
  linkOpener.open(address).catch(() => undefined);
}

export function YourAppSection({ supportUrls }: { supportUrls?: SupportUrls }) {
  const [hasWidgets, setHasWidgets] = useState(false);
  useEffect(() => {
    void isWidgetPromotionAvailable().then(setHasWidgets);
  }, []);
  const feedbackForm = supportUrls?.shareFeedback;
  const widgets = getLocalizedValueFor('mobile_app.profile.travel_widgets');
  const about = getLocalizedValueFor('mobile_app.profile.about_the_app');
  const feedback = getLocalizedValueFor('mobile_app.profile.support.give_us_feedback');
  return (
    <View>
      <CommonArrowItemSection
        title={getLocalizedValueFor('mobile_app.profile.your_app')}
        items={[
          ...(hasWidgets ? [new CommonArrowItem(widgets, openWidgets, true, 'widgets')] : []),
          new CommonArrowItem(about, openAbout, true, 'about'),
          ...(feedbackForm
            ? [new CommonArrowItem(feedback, () => openFeedbackForm(feedbackForm), true, 'feedback')]
            : []),
        ]}
        testID="Support"
      />
    </View>
  );
}
