import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { ChipsWithIconsList } from '../../../../ui/components/chips/ChipsWithIconsList';
import { ChipWithIconType } from '../../../../ui/components/chips/chipWithIcon';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { FlexibleDatesChipHelper } from '../../model/flexibleDatesChipHelper';
import type { MonthsIndexTypes } from '../../model/searchVocabulary';
import { useFormattedMonthsAhead } from './useFormattedMonthsAhead';

const MONTHS_AHEAD = 11;

type Props = {
  selectedMonthIndices: readonly MonthsIndexTypes[];
  onChipSelected: (month: MonthsIndexTypes) => void;
};

export function FlexibleDatesWhenSection({ selectedMonthIndices, onChipSelected }: Props) {
  const labels = useFormattedMonthsAhead(MONTHS_AHEAD);
  const months = labels.map((_, index): MonthsIndexTypes => index);
  return (
    <ChipsWithIconsList
      type={ChipWithIconType.Square}
      items={months}
      selectedItems={selectedMonthIndices}
      disabledItems={months.filter((month) =>
        FlexibleDatesChipHelper.isChipDisabled(month, selectedMonthIndices),
      )}
      iconAndLabel={(month) => getFlexibleDatesIconAndLabel(labels[month], month)}
      title={getLocalizedValueFor('mobile_app.search.when')}
      subtitle={getLocalizedValueFor('mobile_app.search.flexible_dates_3_months')}
      style={styles.card}
      testID="FlexibleDatesMultiSelectChip"
      onPress={onChipSelected}
    />
  );
}

const getFlexibleDatesIconAndLabel = (label: string, month: MonthsIndexTypes) => ({
  icon: FlexibleDatesChipHelper.isChipAnyTime(month) ? ('time' as const) : ('calendarFlexibleDates' as const),
  label,
});

const styles = StyleSheet.create({ card: { paddingVertical: LayoutDimensions.spacing4x } });
