import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { RadioButton } from '../../../../ui/components/lists/RadioButton';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type RadioButtonWithRightTextProps = {
  text: string;
  /** What is read out instead, when something else than texts tells choices apart. */
  spokenText?: string;
  /** Usually what the choice adds to the price. */
  rightText: string;
  underText?: string | ReactElement;
  selected: boolean;
  disabled?: boolean;
  marginLeft?: number;
  marginRight?: number;
  hasError?: boolean;
  onPress: () => void;
  testID?: string;
};

/** A choice that can be pressed anywhere in its row. */
export function RadioButtonWithRightText({
  text,
  spokenText = text,
  rightText,
  underText,
  selected,
  disabled = false,
  marginLeft,
  marginRight = LayoutDimensions.spacing3x,
  hasError,
  onPress,
  testID = '',
}: RadioButtonWithRightTextProps) {
  const tint = disabled && styles.disabled;
  const note = typeof underText === 'string' ? underText : '';
  return (
    // The button inside speaks for the row.
    <Pressable accessible={false} tabIndex={-1} disabled={disabled} style={styles.row} onPress={onPress}>
      <RadioButton
        aria-label={[spokenText, note, rightText].filter(Boolean).join(', ')}
        selected={selected}
        disabled={disabled}
        marginLeft={marginLeft}
        marginRight={marginRight}
        hasError={hasError}
        testID={testID}
        onPress={onPress}
      />
      <View style={styles.middle} testID={testID}>
        <Text style={[styles.text, tint]}>{text}</Text>
        {note ? (
          <Text style={[styles.note, tint]} testID="UnderText">
            {note}
          </Text>
        ) : (
          underText
        )}
      </View>
      <Text style={[styles.rightText, tint]}>{rightText}</Text>
    </Pressable>
  );
}

const { left, right } = FontAlignment;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LayoutDimensions.spacing12x,
    paddingHorizontal: LayoutDimensions.spacing3x,
    paddingVertical: LayoutDimensions.spacing2x,
  },
  middle: { flex: 1, marginRight: LayoutDimensions.spacing2x },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  note: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, left, Color.gray400),
  rightText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, right, Color.gray800),
  disabled: { color: Color.gray200 },
});
