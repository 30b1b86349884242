import { type ReactNode, useId } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Switch } from '../Switch';
import { spaceKey } from '../spaceKey';
import { Text } from '../Text';
import { CommonArrow } from './CommonArrow';
import { CommonBoxedCheckMark } from './CommonBoxedCheckMark';
import { CommonCheckmark } from './CommonCheckmark';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';

export enum GenericListAccessorySelectionType {
  None = 0,
  PlainCheckmark = 1,
  BoxedCheckmark = 2,
  Switch = 3,
  Arrow = 4,
}

export type AccessoryItem<T> = {
  item: T;
  disabled?: boolean;
  /** Stands before the accessory. */
  counter?: number | string;
};

export type GenericTypeWithAccessoryItemListProps<T> = {
  type: GenericListAccessorySelectionType;
  itemsToDisplay: readonly AccessoryItem<T>[];
  selectedItems?: readonly T[];
  onItemPress: (item: T) => void;
  rowItemToDisplay: (item: T) => ReactNode;
  showBottomDivider?: boolean;
  /** Rows dim while they are pressed. */
  onPressFeedback?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  dividerStyle?: StyleProp<ViewStyle>;
};

/** A card of rows that end in a check mark, a check box, a switch or an arrow. */
export function GenericTypeWithAccessoryItemList<T>({
  type,
  itemsToDisplay,
  selectedItems = [],
  onItemPress,
  rowItemToDisplay,
  showBottomDivider = false,
  onPressFeedback = false,
  disabled: isListDisabled = false,
  style,
  dividerStyle,
}: GenericTypeWithAccessoryItemListProps<T>) {
  const listId = useId();
  const isSwitch = type === GenericListAccessorySelectionType.Switch;
  return (
    <View style={[listCardStyles.card, styles.container, style]}>
      {itemsToDisplay.map(({ item, disabled: isItemDisabled, counter }, index) => {
        const id = `item#${index}`;
        const labelId = `${listId}${id}`;
        const disabled = isListDisabled || Boolean(isItemDisabled);
        const selected = selectedItems.includes(item);
        // A switch shows by itself that it is disabled; everything else dims as a whole.
        const dimmed = isSwitch && disabled && styles.dimmed;
        const content = (
          <>
            <View nativeID={labelId} style={[styles.content, dimmed]}>
              {rowItemToDisplay(item)}
            </View>
            {counter !== undefined && (
              <Text style={[styles.counter, isSwitch && styles.counterBeforeSwitch, dimmed]}>{counter}</Text>
            )}
          </>
        );
        return (
          <View key={id} style={!isSwitch && disabled && styles.dimmed}>
            {isSwitch ? (
              <View style={styles.row} testID={id}>
                {content}
                <Switch
                  aria-labelledby={labelId}
                  value={selected}
                  disabled={disabled}
                  onValueChange={() => onItemPress(item)}
                />
              </View>
            ) : (
              <Pressable
                {...getRowRole(type, selected)}
                disabled={disabled}
                style={({ pressed }) => [styles.row, pressed && onPressFeedback && styles.dimmed]}
                testID={id}
                onPress={() => onItemPress(item)}
              >
                {content}
                <Accessory type={type} selected={selected} />
              </Pressable>
            )}
            {showBottomDivider && index < itemsToDisplay.length - 1 && <ListDivider style={dividerStyle} />}
          </View>
        );
      })}
    </View>
  );
}

function Accessory({ type, selected }: { type: GenericListAccessorySelectionType; selected: boolean }) {
  switch (type) {
    case GenericListAccessorySelectionType.PlainCheckmark:
      return <CommonCheckmark selected={selected} />;
    case GenericListAccessorySelectionType.BoxedCheckmark:
      return <CommonBoxedCheckMark selected={selected} />;
    case GenericListAccessorySelectionType.Arrow:
      return <CommonArrow />;
    default:
      return null;
  }
}

/** What a screen reader says of a row. */
function getRowRole(type: GenericListAccessorySelectionType, selected: boolean) {
  switch (type) {
    case GenericListAccessorySelectionType.PlainCheckmark:
      return { role: 'radio', 'aria-checked': selected, ...spaceKey } as const;
    case GenericListAccessorySelectionType.BoxedCheckmark:
      return { role: 'checkbox', 'aria-checked': selected, ...spaceKey } as const;
    default:
      return { role: 'button' } as const;
  }
}

const styles = StyleSheet.create({
  container: {
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LayoutDimensions.spacing12x,
    paddingVertical: LayoutDimensions.spacing3x,
  },
  content: {
    flex: 1,
  },
  counter: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.right, Color.gray400),
    alignSelf: 'center',
    marginRight: LayoutDimensions.spacing2x,
  },
  counterBeforeSwitch: {
    // The switch of iOS brings room of its own.
    marginRight: Platform.select({
      ios: 0,
      android: LayoutDimensions.spacing,
      default: LayoutDimensions.spacing2x,
    }),
  },
  dimmed: {
    opacity: 0.5,
  },
});
