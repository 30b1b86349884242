import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { StarClassification } from '../../../../ui/components/classification/StarClassification';
import { GenericListFilterSection } from '../../../../ui/components/lists/GenericListFilterSection';
import { GenericListAccessorySelectionType } from '../../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { HotelRatingChip } from '../../cards/HotelRatingChip';
import type { FilterCounters } from '../../hotelFilters';
import { getHotelFacilityTypeFilterOrderedList, getHotelPropertyTypeFilterOrderedList } from '../filterOrder';
import {
  HotelFacilityTypeTranslationMap,
  HotelPropertyTypeTranslationMap,
  RATINGS,
  STARS,
} from '../filterVocabulary';
import { toChoices } from '../toChoices';

/** Sections of which any number of rows can be checked. */
export type ListSectionProps<Code extends string | number = string> = {
  isLoading: boolean;
  selected: readonly Code[];
  /** How many hotels each choice would leave. */
  counters?: FilterCounters;
  onChange: (selected: Code[]) => void;
};

type CheckListProps<Code extends string | number> = ListSectionProps<Code> & {
  titleKey: TranslationKey;
  codes: readonly Code[];
  renderCode: (code: Code) => ReactNode;
};

function CheckList<Code extends string | number>({
  titleKey,
  codes,
  counters,
  selected,
  isLoading,
  renderCode,
  onChange,
}: CheckListProps<Code>) {
  return (
    <GenericListFilterSection
      title={getLocalizedValueFor(titleKey)}
      type={GenericListAccessorySelectionType.BoxedCheckmark}
      itemsToDisplay={toChoices(codes, counters)}
      selectedItems={selected}
      disabled={isLoading}
      showBottomDivider
      rowItemToDisplay={renderCode}
      onChange={onChange}
    />
  );
}

export const StarsFilterSection = (props: ListSectionProps<number>) => (
  <CheckList
    {...props}
    titleKey="mobile_app.hdp.filters.stars"
    codes={STARS}
    renderCode={(stars) => <StarClassification stars={stars} />}
  />
);

export const RatingFilterSection = (props: ListSectionProps) => (
  <CheckList
    {...props}
    titleKey="mobile_app.hdp.filters.rating"
    codes={RATINGS}
    renderCode={(rating) => {
      const ratingType = RATINGS.find((known) => known === rating);
      return ratingType && <HotelRatingChip ratingType={ratingType} reviewTextStyle={styles.text} />;
    }}
  />
);

type Names = Readonly<Record<string, TranslationKey | undefined>>;

/** The order holds for as long as the section shows. A code that the app has no text for is left out. */
function NamedList({
  names,
  getOrder,
  ...props
}: Omit<CheckListProps<string>, 'codes' | 'renderCode'> & { names: Names; getOrder: () => string[] }) {
  const [codes] = useState(() => getOrder().filter((code) => names[code]));
  return (
    <CheckList
      {...props}
      codes={codes}
      renderCode={(code) => <Text style={styles.text}>{getLocalizedValueFor(names[code] ?? 'empty')}</Text>}
    />
  );
}

export const PropertyTypeFilterSection = (props: ListSectionProps) => (
  <NamedList
    {...props}
    titleKey="mobile_app.hdp.filters.property"
    names={HotelPropertyTypeTranslationMap}
    getOrder={getHotelPropertyTypeFilterOrderedList}
  />
);

export const FacilityTypeFilterSection = (props: ListSectionProps) => (
  <NamedList
    {...props}
    titleKey="mobile_app.hdp.filters.facilities"
    names={HotelFacilityTypeTranslationMap}
    getOrder={getHotelFacilityTypeFilterOrderedList}
  />
);

const styles = StyleSheet.create({
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
});
