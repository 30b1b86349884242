import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import {
  ChipWithStateAndClearButton,
  type ChipWithStateAndClearButtonProps,
} from '../../../../ui/components/chips/ChipWithStateAndClearButton';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getLengthOfStayLocalisedKey } from '../../model/getLengthOfStayLocalisedKey';
import { LengthOfStay } from '../../model/searchVocabulary';

type Props = { selectedChip?: LengthOfStay; onChipSelected: (lengthOfStay: LengthOfStay) => void };

export function FlexibleDatesHowLongSection({ selectedChip, onChipSelected }: Props) {
  const title = getLocalizedValueFor('mobile_app.search.how_long');
  return (
    <FlexibleDatesSection title={title}>
      <View role="radiogroup" aria-label={title} style={styles.chips}>
        {Object.values(LengthOfStay).map((lengthOfStay) => (
          <FlexibleDatesHowLongChip
            key={lengthOfStay}
            title={getLocalizedValueFor(getLengthOfStayLocalisedKey(lengthOfStay))}
            edited={lengthOfStay === selectedChip}
            testID={lengthOfStay}
            onPress={() => onChipSelected(lengthOfStay)}
          />
        ))}
      </View>
    </FlexibleDatesSection>
  );
}

function FlexibleDatesSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/** Its filling alone tells that it is chosen. */
function FlexibleDatesHowLongChip(props: Omit<ChipWithStateAndClearButtonProps, 'selected'>) {
  return (
    <ChipWithStateAndClearButton
      {...props}
      selected={false}
      checked={props.edited}
      hideClearIcon
      style={styles.chip}
    />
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
