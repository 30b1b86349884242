import type { StyleProp, ViewStyle } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import type { PictureSource } from '../images/Picture';

export enum ChipWithIconType {
  Round = 0,
  Square = 1,
}

export const ChipWithIconConstants = {
  ITEMS_PER_ROW: 3,
  LEFT_MARGIN_ITEMS: LayoutDimensions.spacing2x,
  ITEMS_HEIGHT: 90,
} as const;

/** What the round and the square chip share. */
export type ChipWithIconProps = {
  title: string;
  image: PictureSource;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
  /** Only the square chip shows it. */
  error?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
