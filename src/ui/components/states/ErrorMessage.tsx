import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { CallToActionWithShadow } from '../buttons/CallToActionWithShadow';
import { Text } from '../Text';

/** The words and the button of an error screen. */
export type ErrorMessageProps = {
  title?: string;
  body?: string;
  /** Without it there is no button. */
  ctaTitleKey?: TranslationKey | '';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Centres an illustration over the words that go with it. */
export function ErrorMessage({
  title,
  body,
  ctaTitleKey,
  onPress = () => undefined,
  style,
  illustration,
  ctaStyle = styles.cta,
  ctaTestID,
}: ErrorMessageProps & {
  illustration: ReactNode;
  ctaStyle?: StyleProp<ViewStyle>;
  ctaTestID?: string;
}) {
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={[styles.container, { marginHorizontal }, style]}>
      {illustration}
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text style={styles.body}>{body}</Text>
      {ctaTitleKey ? (
        <View style={ctaStyle}>
          <CallToActionWithShadow
            title={getLocalizedValueFor(ctaTitleKey)}
            testID={ctaTestID}
            onPress={onPress}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.center, Color.gray800),
    marginBottom: LayoutDimensions.spacing,
  },
  body: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray400),
  cta: {
    minWidth: 180,
    marginTop: LayoutDimensions.spacing4x,
  },
});
