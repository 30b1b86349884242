import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { ListDivider } from '../../../../ui/components/lists/ListDivider';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { SelectorCard } from '../../form/SelectorCard';
import type { TravellersRoom } from '../../model/searchRecords';
import { travellerHelper } from '../../model/travellerHelper';
import { ChildTravellerAgeSelector } from './ChildTravellerAgeSelector';
import { TravellerSelector } from './TravellerSelector';

type Props = {
  room: TravellersRoom;
  /** Counted from 1. */
  number: number;
  adultsTitleKey: TranslationKey;
  childrenTitleKey: TranslationKey;
  maximumAdults: number;
  maximumChildren: number;
  shouldHighlightOnError: boolean;
  onAdultsChange: (step: number) => void;
  onChildrenChange: (step: number) => void;
  onChildAgeChange: (index: number, age: number) => void;
  header?: ReactNode;
};

/** A card with the adults, the children and the children's ages of one room. */
export function RoomTravellers({
  room: { adultsNumber, children },
  number,
  adultsTitleKey,
  childrenTitleKey,
  maximumAdults,
  maximumChildren,
  shouldHighlightOnError,
  onAdultsChange,
  onChildrenChange,
  onChildAgeChange,
  header,
}: Props) {
  const testID = `Room${number}`;
  return (
    <SelectorCard style={styles.card}>
      {header}
      <TravellerSelector
        title={getLocalizedValueFor(adultsTitleKey)}
        subtitle={getLocalizedValueFor('mobile_app.search.age_twelve_plus')}
        value={adultsNumber}
        minimumValue={travellerHelper.MIN_NUMBER_OF_ADULTS_PER_ROOM}
        maximumValue={maximumAdults}
        testID={`${testID}AdultSelectorTestID`}
        onValueChange={onAdultsChange}
      />
      <ListDivider />
      <TravellerSelector
        title={getLocalizedValueFor(childrenTitleKey)}
        subtitle={getLocalizedValueFor('mobile_app.search.age_zero_to_eleven')}
        value={children.length}
        minimumValue={travellerHelper.MIN_NUMBER_OF_CHILDREN_PER_ROOM}
        maximumValue={maximumChildren}
        testID={`${testID}ChildSelectorTestID`}
        onValueChange={onChildrenChange}
      />
      {children.map((child, index) => (
        <ChildTravellerAgeSelector
          // biome-ignore lint/suspicious/noArrayIndexKey: children are told apart by their place only
          key={index}
          child={child}
          index={index}
          shouldHighlightOnError={shouldHighlightOnError}
          testID={testID}
          onChildAgeSelectionSave={(age) => onChildAgeChange(index, age)}
        />
      ))}
    </SelectorCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing2x },
});
