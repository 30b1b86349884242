import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { MarkdownText } from '../../../ui/components/markdown/MarkdownText';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { NotificationPermissionsModalContainer } from '../../consent/notifications/NotificationPermissionsModalContainer';

/** Invites travellers who have looked at deals to push messages. */
export default function DealsNotificationScreen({
  navigation,
}: StackScreenProps<RootParamList, 'DealsPushNotificationsScreen'>) {
  useStatusBar(BasicStatusBarStyle.dark);
  // The answer to the system's question may come when the traveller has gone on to another screen.
  const close = () => {
    if (navigation.isFocused()) {
      navigation.goBack();
    }
  };
  return (
    <NotificationPermissionsModalContainer
      title={getLocalizedValueFor('mobile_app.notifications.modal.deals.title')}
      onClose={close}
      testID="Deals"
    >
      <DealsNotificationBody />
    </NotificationPermissionsModalContainer>
  );
}

const DealsNotificationBody = () => (
  <MarkdownText
    style={styles.body}
    markdownStyles={{ text: styles.text, paragraph: styles.text }}
    testID="DealsNotificationBody"
  >
    {getLocalizedValueFor('mobile_app.notifications.modal.deals.body')}
  </MarkdownText>
);

const { color, textAlign } = generateFontStyleWith(
  FontFamily.ubuntuRegular,
  FontType.body1,
  FontAlignment.center,
  Color.gray400,
);

const styles = StyleSheet.create({
  body: { marginBottom: LayoutDimensions.spacing10x },
  // Without a font: some words are bold.
  text: { color, textAlign },
});
