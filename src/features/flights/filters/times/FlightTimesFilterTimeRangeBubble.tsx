/*
 * Draws one part of the day as a round icon with its title, which works as a checkbox. Its look
 * follows from whether the part is available and selected. It keeps no state: a press reports the
 * times to the parent, and the new look comes with the next props.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { type SelectableTimeRange, SelectableTimeRangeType } from './selectableTimeRange';

const icons: Readonly<Record<SelectableTimeRangeType, IconName>> = {
  [SelectableTimeRangeType.night]: 'moon',
  [SelectableTimeRangeType.morning]: 'sunrise',
  [SelectableTimeRangeType.afternoon]: 'daylight',
  [SelectableTimeRangeType.evening]: 'sunset',
};

/**
 * Colours for the three looks; the keys have to match the names that the component picks from.
 */
const looks = {
  unavailable: { background: Color.gray50, icon: Color.gray200, title: Color.gray200 },
  selected: { background: Color.primary50, icon: Color.primary400, title: Color.primary400 },
  available: { background: Color.gray0, icon: Color.gray800, title: Color.gray400 },
} as const;

type Props = {
  /**
   * Its from and to are handed to onPress as they are, without any conversion here.
   */
  selectableTimeRange: SelectableTimeRange;
  /** Gets the part of the day, or nothing when it was selected. */
  onPress: (from: string | null, to: string | null) => void;
  testID?: string;
};

export function FlightTimesFilterTimeRangeBubble({
  selectableTimeRange: { from, to, title, type, selected, available },
  onPress,
  testID,
}: Props) {
  // Availability is asked first, so a part without flights looks unavailable even if it is
  // selected. Available and selected gives the primary colours and no shadow; a press then reports
  // null for both times.
  const look = available ? (selected ? 'selected' : 'available') : 'unavailable';
  const colors = looks[look];
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={selected}
      aria-label={title}
      disabled={!available}
      style={styles.bubble}
      testID={testID}
      onPress={() => (selected ? onPress(null, null) : onPress(from, to))}
    >
      <ShadowView
        type={look === 'available' ? ShadowType.shadow3 : ShadowType.none}
        borderRadius={BORDER_RADIUS}
        viewStyle={[styles.circle, { backgroundColor: colors.background }]}
      >
        <Icon name={icons[type]} size={ICON_SIZE} color={colors.icon} />
      </ShadowView>
      <View style={styles.titleArea}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.title }]}>
          {title}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Declared below the component, which is fine because it is read on render, after the module has
 * run. Reading it at module level further up would throw.
 */
const BORDER_RADIUS = 50;
const ICON_SIZE = 24;

/**
 * The grey in the title style is a default: the component puts the colour of the current look
 * after it, and the later style wins.
 */
const styles = StyleSheet.create({
  bubble: { flex: 1, alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing12x,
    height: LayoutDimensions.spacing12x,
  },
  titleArea: { marginTop: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.caption,
    FontAlignment.center,
    Color.gray400,
  ),
});
