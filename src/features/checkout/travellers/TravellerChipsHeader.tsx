import { ScrollView, StyleSheet } from 'react-native';
import type { PersonalDetails } from '../../../core/user/personalDetails';
import type { TravelBuddy } from '../../../core/user/travelBuddy';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { Initials } from './Initials';
import { TravellerPersonalDetailsFormatter } from './travellerPersonalDetailsFormatter';

type TravellerChipsHeaderProps = {
  showUserChip: boolean;
  travelBuddies: readonly TravelBuddy[];
  onUserSelect: () => void;
  onSelect: (buddy: TravelBuddy) => void;
};

/** Whom the traveller needn't type: the account's owner and the saved companions. */
export function TravellerChipsHeader({
  showUserChip,
  travelBuddies,
  onUserSelect,
  onSelect,
}: TravellerChipsHeaderProps) {
  if (!showUserChip && !travelBuddies.length) {
    return null;
  }
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {showUserChip && <TravellerChip onSelect={onUserSelect} />}
      {travelBuddies.map((buddy) => (
        <TravellerChip
          key={buddy.id}
          personalDetails={buddy.personalDetails}
          onSelect={() => onSelect(buddy)}
        />
      ))}
    </ScrollView>
  );
}

type TravellerChipProps = {
  /** The account's owner without them. */
  personalDetails?: PersonalDetails;
  onSelect: () => void;
};

export function TravellerChip({ personalDetails, onSelect }: TravellerChipProps) {
  return (
    <Touchable style={styles.chip} testID="TravellerChip" onPress={onSelect}>
      <Initials personalDetails={personalDetails} size={24} />
      <Text style={styles.label}>
        {personalDetails
          ? TravellerPersonalDetailsFormatter.formatShortName(personalDetails)
          : getLocalizedValueFor('app.general.myself')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: LayoutDimensions.spacing2x },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    height: LayoutDimensions.spacing11x,
    paddingLeft: LayoutDimensions.spacing2x,
    paddingRight: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing11x / 2,
    backgroundColor: Color.gray0,
  },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
});
