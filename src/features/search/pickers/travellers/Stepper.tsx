import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import { LiveRegion } from '../../../../ui/components/LiveRegion';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type Props = {
  /** What is counted, as screen readers say it. */
  label: string;
  value: number;
  minimumValue: number;
  maximumValue: number;
  stepValue: number;
  /** Receives the step with its sign. */
  onPress: (step: number) => void;
  testID: string;
};

export function Stepper({ label, value, minimumValue, maximumValue, stepValue, onPress, testID }: Props) {
  const words = `${label}: ${value}`;
  return (
    <View style={styles.row}>
      <StepButton
        icon="minus"
        label={`${label} -${stepValue}`}
        disabled={value <= minimumValue}
        testID={`DecreaseButton${testID}`}
        onPress={() => onPress(-stepValue)}
      />
      <LiveRegion text={words} isNew={false}>
        <Text numberOfLines={1} aria-label={words} style={styles.value}>
          {value}
        </Text>
      </LiveRegion>
      <StepButton
        icon="plus"
        label={`${label} +${stepValue}`}
        disabled={value >= maximumValue}
        testID={`IncreaseButton${testID}`}
        onPress={() => onPress(stepValue)}
      />
    </View>
  );
}

type StepButtonProps = {
  icon: 'plus' | 'minus';
  label: string;
  disabled: boolean;
  testID: string;
  onPress: () => void;
};

function StepButton({ icon, label, disabled, testID, onPress }: StepButtonProps) {
  return (
    <Touchable aria-label={label} disabled={disabled} style={styles.button} testID={testID} onPress={onPress}>
      <View style={[styles.circle, disabled && styles.disabledCircle]}>
        <Icon name={icon} size={16} color={disabled ? Color.gray200 : Color.primary400} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The last circle, not the room around it that can be pressed, ends where everything else on the card ends.
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -LayoutDimensions.spacing1Half },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
    height: LayoutDimensions.spacing11x,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing8x,
    height: LayoutDimensions.spacing8x,
    borderRadius: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.primary400,
  },
  disabledCircle: { borderColor: Color.gray100 },
  value: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
    minWidth: LayoutDimensions.spacing7x,
  },
});
