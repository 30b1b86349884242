import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { backImageMargins, getBackElementMargin } from './getBackElementMargin';
import type { HeaderBackElementProps } from './HeaderBackIcon';
import { headerBackLabelKeys } from './headerBackLabelKeys';
import { HeaderBackType } from './headerBackType';

export function HeaderBackCancel({
  disabled = false,
  closeCallBack,
}: Pick<HeaderBackElementProps, 'disabled' | 'closeCallBack'>) {
  const text = (
    <Text
      testID="CancelTextTestID"
      style={[
        styles.text,
        disabled && styles.disabled,
        !closeCallBack && backImageMargins,
        { marginLeft: getBackElementMargin(!!closeCallBack) },
      ]}
    >
      {getLocalizedValueFor(headerBackLabelKeys[HeaderBackType.cancel])}
    </Text>
  );
  return closeCallBack ? (
    <Touchable disabled={disabled} style={styles.touchable} onPress={closeCallBack}>
      {text}
    </Touchable>
  ) : (
    text
  );
}

const styles = StyleSheet.create({
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
  disabled: {
    color: Color.gray200,
  },
  touchable: {
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing11x,
  },
});
