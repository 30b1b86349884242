import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { ChipWithStateAndClearButton } from '../../../../ui/components/chips/ChipWithStateAndClearButton';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getLengthOfStayLocalisedKey } from '../../model/getLengthOfStayLocalisedKey';
import { LengthOfStay } from '../../model/searchVocabulary';

type Props = { selectedChip: LengthOfStay; onChipSelected: (lengthOfStay: LengthOfStay) => void };

export function FlexibleDatesHowLongSection({ selectedChip, onChipSelected }: Props) {
  const title = getLocalizedValueFor('mobile_app.search.how_long');
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View role="radiogroup" aria-label={title} style={styles.chips}>
        {Object.values(LengthOfStay).map((lengthOfStay) => (
          <ChipWithStateAndClearButton
            key={lengthOfStay}
            title={getLocalizedValueFor(getLengthOfStayLocalisedKey(lengthOfStay))}
            edited={lengthOfStay === selectedChip}
            selected={false}
            checked={lengthOfStay === selectedChip}
            hideClearIcon
            style={styles.chip}
            testID={lengthOfStay}
            onPress={() => onChipSelected(lengthOfStay)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.normal, FontAlignment.left, Color.gray800),
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: LayoutDimensions.spacing2x },
  chip: { marginHorizontal: 0 },
});
