import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import type { PictureSource } from '../images/Picture';
import { Text } from '../Text';
import { ChipWithIconConstants, type ChipWithIconProps, ChipWithIconType } from './chipWithIcon';
import { RoundChipWithIcon } from './RoundChipWithIcon';
import { SquareChipWithIcon } from './SquareChipWithIcon';

const { ITEMS_PER_ROW, LEFT_MARGIN_ITEMS } = ChipWithIconConstants;

export const ChipWithIconListTypeComponentMap: Record<ChipWithIconType, ComponentType<ChipWithIconProps>> = {
  [ChipWithIconType.Round]: RoundChipWithIcon,
  [ChipWithIconType.Square]: SquareChipWithIcon,
};

export type ChipsWithIconsListProps<T> = {
  type: ChipWithIconType;
  items: readonly T[];
  selectedItems: readonly T[];
  onPress: (item: T) => void;
  iconAndLabel: (item: T) => { icon: PictureSource; label: string };
  disabledItems?: readonly T[];
  style?: StyleProp<ViewStyle>;
  title?: string;
  subtitle?: string;
  hasError?: boolean;
  errorText?: string;
  /** Every chip. */
  disabled?: boolean;
  testID?: string;
};

/** A card with a grid of chips, three in a row. What a press selects is up to the caller. */
export function ChipsWithIconsList<T>({
  type,
  items,
  selectedItems,
  onPress,
  iconAndLabel,
  disabledItems = [],
  style,
  title,
  subtitle,
  hasError = false,
  errorText,
  disabled = false,
  testID = '',
}: ChipsWithIconsListProps<T>) {
  const [chipWidth, setChipWidth] = useState(0);

  const getChipWithIconComponent = (item: T, index: number) => {
    const Chip = ChipWithIconListTypeComponentMap[type];
    const { icon, label } = iconAndLabel(item);
    return (
      <Chip
        key={index}
        title={label}
        image={icon}
        selected={selectedItems.includes(item)}
        disabled={disabled || disabledItems.includes(item)}
        error={hasError}
        style={[
          styles.chip,
          getPlaceInRow(index),
          type === ChipWithIconType.Square && index >= ITEMS_PER_ROW && styles.below,
          { width: chipWidth },
        ]}
        testID={`${index + 1}${testID}`}
        onPress={() => onPress(item)}
      />
    );
  };

  return (
    <View style={[styles.card, style]}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      <View
        style={styles.grid}
        onLayout={({ nativeEvent }) => setChipWidth(getChipWidth(nativeEvent.layout.width))}
      >
        {items.map(getChipWithIconComponent)}
        {hasError && errorText ? <Text style={styles.error}>{errorText}</Text> : null}
      </View>
    </View>
  );
}

function getChipWidth(gridWidth: number): number {
  return (gridWidth - LEFT_MARGIN_ITEMS * (ITEMS_PER_ROW - 1)) / ITEMS_PER_ROW;
}

function getPlaceInRow(index: number): ViewStyle {
  const place = index % ITEMS_PER_ROW;
  return {
    marginLeft: place === 0 ? 0 : LEFT_MARGIN_ITEMS,
    // Rounding must not push the last chip of a row to the next one.
    marginRight: place === ITEMS_PER_ROW - 1 ? -1 : 0,
  };
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.normal, FontAlignment.left, Color.gray800),
  subtitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
  chip: {
    alignSelf: 'flex-start',
    marginBottom: LayoutDimensions.spacing2x,
  },
  // Frames stand as close one above the other as side by side.
  below: {
    marginTop: 0,
  },
  error: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.title5, FontAlignment.left, Color.danger500),
    // A line of its own below the chips.
    flexBasis: '100%',
    marginTop: LayoutDimensions.spacing,
    paddingLeft: LayoutDimensions.spacing4x,
  },
});
