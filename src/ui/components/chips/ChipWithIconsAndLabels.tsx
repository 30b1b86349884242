import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture, type PictureSource } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export enum ChipWithIconAndLabelType {
  primary = 0,
  primaryDark = 1,
  light = 2,
  dark = 3,
  disabled = 4,
  white = 5,
}

type Look = { background: string; label: string; icon: string };

const looks: Record<ChipWithIconAndLabelType, Look> = {
  [ChipWithIconAndLabelType.primary]: {
    background: Color.primary50,
    label: Color.primary400,
    icon: Color.primary400,
  },
  [ChipWithIconAndLabelType.primaryDark]: {
    background: Color.gray0,
    label: Color.primary400,
    icon: Color.gray800,
  },
  [ChipWithIconAndLabelType.light]: { background: Color.gray50, label: Color.gray800, icon: Color.gray800 },
  [ChipWithIconAndLabelType.dark]: { background: Color.dark20, label: Color.gray0, icon: Color.gray0 },
  [ChipWithIconAndLabelType.disabled]: {
    background: Color.gray50,
    label: Color.gray200,
    icon: Color.gray200,
  },
  [ChipWithIconAndLabelType.white]: { background: Color.gray0, label: Color.gray400, icon: Color.gray400 },
};

const ICON_SIZE = 16;

type IconAndLabel = { icon: PictureSource; label?: string };

type ChipWithIconsAndLabelsProps = {
  iconsAndLabels: readonly IconAndLabel[];
  type: ChipWithIconAndLabelType;
  /** Says in words what numbers beside icons mean. */
  accessibilityLabel?: string;
  /** Without it, or with `touchableDisabled`, the chip only tells something. */
  onPress?: () => void;
  touchableDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string | null;
};

export function ChipWithIconsAndLabels({
  iconsAndLabels,
  type,
  accessibilityLabel,
  onPress,
  touchableDisabled = false,
  style,
  testID = null,
}: ChipWithIconsAndLabelsProps) {
  // One width for all icons, from the last picture that arrived.
  const [iconWidth, setIconWidth] = useState(ICON_SIZE);
  const look = looks[type];
  const chip = {
    style: [styles.chip, { backgroundColor: look.background }, style],
    testID: `${testID}ChipWithIconAndLabel`,
  };
  const isTouchable = !touchableDisabled && onPress !== undefined;
  const content = iconsAndLabels.map(({ icon, label }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pairs are told apart by their place only
    <View key={index} style={[styles.pair, index > 0 && styles.nextPair]}>
      <Picture
        source={icon}
        size={ICON_SIZE}
        width={iconWidth}
        color={look.icon}
        testID="ChipImage"
        onLoad={({ source }) => setIconWidth(ICON_SIZE * getAspectRatio(source))}
      />
      {label ? (
        <Text
          numberOfLines={1}
          aria-label={isTouchable || index > 0 ? undefined : accessibilityLabel}
          style={[styles.label, { color: look.label }]}
          testID={chip.testID}
        >
          {label}
        </Text>
      ) : null}
    </View>
  ));

  return isTouchable ? (
    <Touchable {...chip} aria-label={accessibilityLabel} hitSlop={HIT_SLOP} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View {...chip}>{content}</View>
  );
}

function getAspectRatio(size: { width: number; height: number } | undefined): number {
  return size?.width && size.height ? size.width / size.height : 1;
}

const PADDING = LayoutDimensions.spacing2x;
const vertical = (LayoutDimensions.spacing11x - ICON_SIZE - 2 * PADDING) / 2;
const HIT_SLOP = { top: vertical, bottom: vertical };

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: LayoutDimensions.spacing3x,
    paddingVertical: PADDING,
    borderRadius: 20,
  },
  pair: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
  },
  nextPair: {
    marginLeft: LayoutDimensions.spacing2x,
  },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flexShrink: 1,
    lineHeight: ICON_SIZE,
    marginLeft: LayoutDimensions.spacing,
  },
});
