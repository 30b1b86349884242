import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { MarkdownText } from '../../../ui/components/markdown/MarkdownText';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type NotificationPermissionsModalProps = {
  title?: string;
  /** Markdown. */
  cookieText?: string;
  onConfirm: () => void;
  onLinkPress: (address: string) => void;
  testID?: string;
  children: ReactNode;
};

/** Invites to turn on push messages. */
export function NotificationPermissionsModal({
  title = getLocalizedValueFor('mobile_app.notifications.modal.default.title'),
  cookieText,
  onConfirm,
  onLinkPress,
  testID = 'NotificationPermissionsModal',
  children,
}: NotificationPermissionsModalProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + LayoutDimensions.spacing4x }]}
      testID={testID}
    >
      <View style={styles.invitation}>
        <Illustration
          name="notifications"
          height={getPictureHeight()}
          style={styles.picture}
          testID={`${testID}Image`}
        />
        <Text role="heading" style={styles.title} testID={`${testID}Title`}>
          {title}
        </Text>
        {children}
      </View>
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.notifications.modal.cta.enable')}
        onPress={onConfirm}
        testID={`${testID}Confirm`}
      />
      {cookieText && (
        <MarkdownText
          markdownStyles={{ text: styles.cookieText, paragraph: styles.cookieText }}
          onLink={onLinkPress}
        >
          {cookieText}
        </MarkdownText>
      )}
    </ScrollView>
  );
}

/** Leaves room for the button. */
function getPictureHeight(): number {
  if (Device.isSmall()) {
    return 120;
  }
  return localDeviceUtility.isSmallDevice() ? 180 : 240;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: {
    flexGrow: 1,
    gap: LayoutDimensions.spacing4x,
    paddingHorizontal: LayoutDimensions.spacing6x,
  },
  invitation: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: LayoutDimensions.spacing6x,
    paddingBottom: LayoutDimensions.spacing4x,
  },
  picture: { alignSelf: 'center' },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
  cookieText: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body3,
    FontAlignment.center,
    Color.gray400,
  ),
});
