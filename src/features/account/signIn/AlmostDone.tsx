import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { LetterAnimation } from './LetterAnimation';

type AlmostDoneProps = { onGoToInboxPress: () => void; onGoBackToSignInPress: () => void };

/** Asks a new member to confirm the e-mail address. */
export function AlmostDone({ onGoToInboxPress, onGoBackToSignInPress }: AlmostDoneProps) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isSmallDevice = localDeviceUtility.isSmallDevice();
  const gap = LayoutDimensions.spacing4x;
  const marginBottom = isSmallDevice ? bottom + gap : bottom || gap;
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      scrollEnabled={isSmallDevice}
      showsVerticalScrollIndicator={false}
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {getLocalizedValueFor('app.sign_in.register.confirmation.title.text')}
      </Text>
      <Text style={styles.text}>
        {getLocalizedValueFor('app.sign_in.register.confirmation.email_sent.text')}
      </Text>
      <Text style={[styles.text, styles.lastLine]}>
        {getLocalizedValueFor('app.sign_in.register.confirmation.tap_link.text')}
      </Text>
      <Text style={styles.hint}>
        {getLocalizedValueFor('app.sign_in.register.confirmation.description.text')}
      </Text>
      <View style={styles.picture}>
        <LetterAnimation size={width * (isSmallDevice ? 0.5 : 0.6)} />
      </View>
      <View style={[styles.buttons, { marginBottom }]}>
        <CallToActionWithShadow
          title={getLocalizedValueFor('app.sign_in.go_to_inbox')}
          onPress={onGoToInboxPress}
          testID="goToInboxCTA"
        />
        <CallToActionWithShadow
          type={CallToActionWithShadowType.light}
          title={getLocalizedValueFor('app.sign_in.go_to_sign_in')}
          onPress={onGoBackToSignInPress}
          testID="backToSignInCTA"
        />
      </View>
    </ScrollView>
  );
}

const text = (type: FontType, color: string) =>
  generateFontStyleWith(FontFamily.ubuntuRegular, type, FontAlignment.left, color);

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', backgroundColor: Color.gray0 },
  content: { flexGrow: 1, paddingHorizontal: LayoutDimensions.spacing4x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
    marginTop: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing4x,
  },
  text: text(FontType.body1, Color.gray800),
  lastLine: { marginBottom: LayoutDimensions.spacing6x },
  hint: text(FontType.body2, Color.gray400),
  picture: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: LayoutDimensions.spacing4x,
  },
  buttons: { gap: LayoutDimensions.spacing3x },
});
