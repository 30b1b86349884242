import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';
import { Touchable, type TouchableHandle } from '../Touchable';

type RadioButtonProps = {
  text?: string;
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
  marginLeft?: number;
  marginRight?: number;
  /** Shows in the label only. */
  hasError?: boolean;
  /** What is chosen, when `text` doesn't say it. */
  'aria-label'?: string;
  ref?: Ref<TouchableHandle>;
  testID?: string;
};

export function RadioButton({
  text,
  selected,
  onPress,
  disabled = false,
  marginLeft = 0,
  marginRight = 0,
  hasError = false,
  'aria-label': label = text,
  ref,
  testID = '',
}: RadioButtonProps) {
  return (
    <Touchable
      ref={ref}
      accessibilityRole="radio"
      aria-checked={selected}
      aria-label={label}
      disabled={disabled}
      hitSlop={text ? undefined : HIT_SLOP}
      style={[styles.row, { marginLeft, marginRight }, Boolean(text) && styles.rowWithLabel]}
      testID={`${testID}RadioButton${selected ? 'Selected' : 'Unselected'}`}
      onPress={onPress}
    >
      <View style={[styles.circle, selected && styles.selectedCircle]}>
        {selected && <View style={styles.dot} />}
      </View>
      {text ? <Text style={[styles.label, hasError && styles.error]}>{text}</Text> : null}
    </Touchable>
  );
}

const CIRCLE_SIZE = 20;
const HIT_SLOP = (LayoutDimensions.spacing11x - CIRCLE_SIZE) / 2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
  },
  rowWithLabel: {
    minHeight: LayoutDimensions.spacing11x,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: 1,
    borderColor: Color.gray200,
  },
  selectedCircle: {
    borderColor: Color.primary400,
  },
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: Color.primary400,
  },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    flexShrink: 1,
    marginLeft: LayoutDimensions.spacing2x,
  },
  error: {
    color: Color.danger500,
  },
});
