import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import type { RootParamList } from '../../../navigation/rootParamList';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { NotificationPermissionsModalContainer } from './NotificationPermissionsModalContainer';

/** Invites travellers to push messages after their first steps in the app. */
export default function OnboardingNotificationScreen({
  navigation,
}: StackScreenProps<RootParamList, 'OnboardingNotificationScreen'>) {
  useStatusBar(BasicStatusBarStyle.dark);

  return (
    <NotificationPermissionsModalContainer
      title={getLocalizedValueFor('mobile_app.notifications.modal.full_screen_deals.title')}
      onClose={() => navigation.goBack()}
      testID="Onboarding"
    >
      <OnboardingNotificationBody />
    </NotificationPermissionsModalContainer>
  );
}

function OnboardingNotificationBody() {
  return (
    <View style={styles.body} testID="OnboardingNotificationBody">
      {benefits.map(({ textKey, testID, iconTestID }) => (
        <View key={textKey} style={styles.row}>
          <Icon name="check" size={16} color={Color.success600} testID={iconTestID} />
          <Text style={styles.text} testID={testID}>
            {getLocalizedValueFor(textKey)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const benefits: readonly { textKey: TranslationKey; testID: string; iconTestID?: string }[] = [
  {
    textKey: 'mobile_app.notifications.modal.full_screen_deals.get_early_access',
    testID: 'OnboardingNotificationBodyGetEarlyAccessText',
    iconTestID: 'OnboardingNotificationBodyImage',
  },
  {
    textKey: 'mobile_app.notifications.modal.full_screen_deals.personalised_recommendations',
    testID: 'OnboardingNotificationBodyRecommendationText',
  },
  {
    textKey: 'mobile_app.notifications.modal.full_screen_deals.discover',
    testID: 'OnboardingNotificationBodyDiscoverText',
  },
];

const styles = StyleSheet.create({
  body: { alignSelf: 'center', gap: LayoutDimensions.spacing4x },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing3x },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
});
