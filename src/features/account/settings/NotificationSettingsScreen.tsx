import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { notificationPermission } from '../../../platform/notificationPermission';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { HorizontalDivider } from '../../../ui/components/layout/HorizontalDivider';
import { MarkdownText } from '../../../ui/components/markdown/MarkdownText';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { useAppStateEffect } from '../../../ui/utilities/useAppStateEffect';
import { getNotificationPermissionState } from '../../consent/notifications/getNotificationPermissionState';
import { PermissionState } from '../../consent/notifications/permissionState';
import { updateNotificationsPermission } from '../../consent/notifications/updateNotificationsPermission';
import { AccountScrollView } from '../components/AccountScrollView';

const texts: Record<PermissionState, Record<'value' | 'instructions' | 'button', TranslationKey>> = {
  [PermissionState.NotSet]: {
    value: 'mobile_app.notifications.off',
    instructions: 'mobile_app.notifications.instructions.not_set',
    button: 'mobile_app.notifications.turn_on',
  },
  [PermissionState.Granted]: {
    value: 'mobile_app.notifications.on',
    instructions: 'mobile_app.notifications.instructions.enabled',
    button: 'mobile_app.notifications.go_to_settings',
  },
  [PermissionState.Denied]: {
    value: 'mobile_app.notifications.off',
    instructions: 'mobile_app.notifications.instructions.disabled',
    button: 'mobile_app.notifications.go_to_settings',
  },
};

/** Whether the device lets the app send push messages. Only the system can change it. */
export default function NotificationSettingsScreen() {
  const [permissionState, setPermissionState] = useState(PermissionState.NotSet);
  const { value, instructions, button } = texts[permissionState];

  const syncEnabledState = useCallback(async () => {
    // One that can't be read changes nothing.
    const state = await getNotificationPermissionState();
    setPermissionState((known) => state ?? known);
  }, []);
  useEffect(() => void syncEnabledState(), [syncEnabledState]);
  useAppStateEffect('active', () => void syncEnabledState());

  const onGoToSettings = async () => {
    if (permissionState === PermissionState.Granted) {
      await notificationPermission.openSettings().catch(() => undefined);
    } else {
      await updateNotificationsPermission();
      await syncEnabledState();
    }
  };

  return (
    <AccountScrollView isGrey>
      <View style={styles.card}>
        <View style={styles.row}>
          <Text role="heading" style={styles.title}>
            {getLocalizedValueFor('mobile_app.notifications.push_notifications')}
          </Text>
          <Text style={styles.value}>{getLocalizedValueFor(value)}</Text>
        </View>
        <HorizontalDivider />
        <MarkdownText markdownStyles={markdownStyles}>{getLocalizedValueFor(instructions)}</MarkdownText>
        <CallToActionWithShadow title={getLocalizedValueFor(button)} onPress={() => void onGoToSettings()} />
      </View>
    </AccountScrollView>
  );
}

const markdownStyles = { text: { color: Color.gray400 } };

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  row: { flexDirection: 'row', gap: LayoutDimensions.spacing4x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  value: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.right, Color.gray800),
});
