import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { ShadowView } from '../ShadowView';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export enum CallToActionWithShadowAndIconType {
  primary = 0,
  white = 1,
  outline = 2,
}

type Look = { shadow: ShadowType; background: string; tint: string; font: FontType; isOutlined?: boolean };

const looks: Record<CallToActionWithShadowAndIconType, Look> = {
  [CallToActionWithShadowAndIconType.primary]: {
    shadow: ShadowType.shadow3Primary,
    background: Color.primary400,
    tint: Color.gray0,
    font: FontType.title3,
  },
  [CallToActionWithShadowAndIconType.white]: {
    shadow: ShadowType.shadow6,
    background: Color.gray0,
    tint: Color.primary400,
    font: FontType.body1,
  },
  [CallToActionWithShadowAndIconType.outline]: {
    shadow: ShadowType.none,
    background: Color.gray0,
    tint: Color.gray400,
    font: FontType.body1,
    isOutlined: true,
  },
};

type CallToActionWithShadowAndIconProps = {
  titleKey: TranslationKey;
  /** Fills the first placeholder of the title. */
  value?: string;
  icon: IconName;
  type: CallToActionWithShadowAndIconType;
  onPress: () => void;
  testID?: string;
};

export function CallToActionWithShadowAndIcon({
  titleKey,
  value,
  icon,
  type,
  onPress,
  testID,
}: CallToActionWithShadowAndIconProps) {
  const label = useMemo(
    () => (value ? getLocalizedWithPlaceHoldersValueFor(titleKey, [value]) : getLocalizedValueFor(titleKey)),
    [titleKey, value],
  );
  const look = looks[type];
  return (
    <ShadowView
      type={look.shadow}
      borderRadius={LayoutDimensions.spacing}
      viewStyle={[{ backgroundColor: look.background }, look.isOutlined && styles.outlined]}
    >
      <Touchable testID={testID} aria-label={label} onPress={onPress}>
        <View style={styles.row}>
          <Icon name={icon} size={16} color={look.tint} />
          <Text
            numberOfLines={1}
            style={[
              generateFontStyleWith(FontFamily.ubuntuRegular, look.font, FontAlignment.center, look.tint),
              styles.label,
            ]}
          >
            {label}
          </Text>
        </View>
      </Touchable>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  outlined: {
    borderWidth: 1,
    borderColor: Color.gray100,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing2x,
    marginVertical: LayoutDimensions.spacing3x,
    // Inside what is pressed: the button reacts up to its edges.
    marginHorizontal: LayoutDimensions.spacing5x,
  },
  label: {
    flexShrink: 1,
  },
});
