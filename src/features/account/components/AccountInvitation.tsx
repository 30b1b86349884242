import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type AccountInvitationProps = {
  picture: IllustrationName;
  titleKey: TranslationKey;
  textKey: TranslationKey;
  /** The way on. */
  children: ReactNode;
};

/** What an account screen shows while it has nothing of its own. */
export function AccountInvitation({ picture, titleKey, textKey, children }: AccountInvitationProps) {
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.column, Device.isBig() && styles.lowColumn]}
    >
      <Illustration name={picture} height={185} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor(titleKey)}
        </Text>
        <Text style={styles.text}>{getLocalizedValueFor(textKey)}</Text>
      </View>
      <View style={styles.action}>{children}</View>
    </ScrollView>
  );
}

type SignInInvitationProps = Omit<AccountInvitationProps, 'children'> & {
  onSignInPress: () => void;
  testID: string;
};

export function SignInInvitation({ onSignInPress, testID, ...invitation }: SignInInvitationProps) {
  return (
    <AccountInvitation {...invitation}>
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.general.tab.signin')}
        testID={testID}
        onPress={onSignInPress}
      />
    </AccountInvitation>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  column: {
    alignItems: 'center',
    gap: LayoutDimensions.spacing6x,
    paddingTop: LayoutDimensions.spacing6x,
    paddingBottom: LayoutDimensions.spacing8x,
    paddingHorizontal: LayoutDimensions.spacing8x,
  },
  lowColumn: { paddingTop: 112 },
  texts: { gap: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.center, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray400),
  action: { minWidth: 180 },
});
