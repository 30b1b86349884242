import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { ShadowView } from '../ShadowView';
import { Spinner } from '../Spinner';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export enum CallToActionWithShadowType {
  light = 0,
  primary = 1,
  extraLight = 2,
  outline = 3,
}

type Look = { shadow: ShadowType; background: string; title: string };

const looks: Record<CallToActionWithShadowType, { enabled: Look; disabled: Look }> = {
  [CallToActionWithShadowType.light]: {
    enabled: { shadow: ShadowType.shadow6, background: Color.gray0, title: Color.primary400 },
    disabled: { shadow: ShadowType.shadow6, background: Color.gray0, title: Color.gray200 },
  },
  [CallToActionWithShadowType.primary]: {
    enabled: { shadow: ShadowType.shadow3Primary, background: Color.primary400, title: Color.gray0 },
    disabled: { shadow: ShadowType.shadow3, background: Color.gray50, title: Color.gray200 },
  },
  [CallToActionWithShadowType.extraLight]: {
    enabled: { shadow: ShadowType.shadow3, background: Color.gray0, title: Color.primary400 },
    disabled: { shadow: ShadowType.shadow3, background: Color.gray0, title: Color.gray200 },
  },
  [CallToActionWithShadowType.outline]: {
    enabled: { shadow: ShadowType.none, background: Color.gray0, title: Color.primary400 },
    disabled: { shadow: ShadowType.none, background: Color.gray0, title: Color.gray200 },
  },
};

export type CallToActionWithShadowProps = {
  title: string;
  /** For buttons that share a title: tells them apart where they are heard, not seen. */
  accessibilityLabel?: string;
  onPress: () => void;
  type?: CallToActionWithShadowType;
  loading?: boolean;
  disabled?: boolean;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CallToActionWithShadow({
  title,
  accessibilityLabel = title,
  onPress,
  type = CallToActionWithShadowType.primary,
  loading = false,
  disabled = false,
  testID,
  containerStyle,
  textStyle,
}: CallToActionWithShadowProps) {
  const look = looks[type][disabled ? 'disabled' : 'enabled'];
  return (
    <ShadowView
      type={look.shadow}
      borderRadius={LayoutDimensions.spacing}
      viewStyle={[{ backgroundColor: look.background }, containerStyle]}
    >
      <Touchable
        testID={testID}
        aria-label={accessibilityLabel}
        aria-busy={loading}
        disabled={loading || disabled}
        onPress={onPress}
      >
        {loading ? (
          <Spinner color={look.title} size={24} style={styles.spinner} />
        ) : (
          <Text style={[styles.title, { color: look.title }, textStyle]}>{title}</Text>
        )}
      </Touchable>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.title3, FontAlignment.center, Color.gray0),
    marginHorizontal: LayoutDimensions.spacing4x,
    marginVertical: LayoutDimensions.spacing3x,
  },
  spinner: {
    alignSelf: 'center',
    marginVertical: LayoutDimensions.spacing3x,
  },
});
