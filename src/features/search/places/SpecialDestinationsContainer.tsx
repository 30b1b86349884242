/*
 * Shows a sideways scrolling row of chips, one for each entry of a fixed table, and reports the
 * type of the one that is tapped. The container passes its onSelect to the chips unchanged and
 * keeps no selection, so what a tap leads to is up to the caller.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { WydexSpecialDestination } from '../model/searchVocabulary';
import { SpecialDestinationToShortCopy } from '../model/specialDestinationCopy';

/**
 * One type serves three places: a chip takes all of it, the table leaves out onSelect, and the
 * container takes nothing else.
 */
type ChipProps = {
  type: WydexSpecialDestination;
  icon: IconName;
  onSelect: (type: WydexSpecialDestination) => void;
  testID?: string;
};

/**
 * Chips appear in this order. The type is also the React key, so it may occur only once.
 */
const chips: readonly Omit<ChipProps, 'onSelect'>[] = [
  { type: WydexSpecialDestination.Anywhere, icon: 'anywhere', testID: 'Anywhere' },
  { type: WydexSpecialDestination.Beach, icon: 'beach', testID: 'Beach' },
  { type: WydexSpecialDestination.Exotic, icon: 'exotic' },
  { type: WydexSpecialDestination.Ski, icon: 'ski', testID: 'Ski' },
  { type: WydexSpecialDestination.CityBreaks, icon: 'city', testID: 'CityBreaks' },
  { type: WydexSpecialDestination.Spa, icon: 'spa', testID: 'Spa' },
];

/** The kinds of holiday that can be searched for without a place. */
export function SpecialDestinationsContainer({ onSelect }: Pick<ChipProps, 'onSelect'>) {
  // This scroll view needs its own keyboardShouldPersistTaps, or a first tap on a chip could be
  // spent on closing the keyboard.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.row}
    >
      {chips.map((chip) => (
        <SpecialDestinationChip key={chip.type} {...chip} onSelect={onSelect} />
      ))}
    </ScrollView>
  );
}

function SpecialDestinationChip({ type, icon, onSelect, testID = '' }: ChipProps) {
  // The short copy is both the visible text and the accessibility label. The picker uses the long
  // copy for the place it makes of the chosen theme.
  const label = getLocalizedValueFor(SpecialDestinationToShortCopy[type]);
  return (
    <Touchable aria-label={label} style={styles.chip} testID={testID} onPress={() => onSelect(type)}>
      <Icon name={icon} size={20} color={Color.primary400} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * A radius of half the height makes the ends fully round, so the two must change together.
 */
const styles = StyleSheet.create({
  row: { gap: LayoutDimensions.spacing2x, paddingHorizontal: LayoutDimensions.spacing4x },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    height: LayoutDimensions.spacing11x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing11x / 2,
    backgroundColor: Color.gray0,
  },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
});
