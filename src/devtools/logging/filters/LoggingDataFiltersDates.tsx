import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { unixDateFormatter, unixDateGenerator } from '../../../core/services/dates/dateServices';
import { SearchScreenSingleSelectorField } from '../../../features/search/form/SearchScreenSingleSelectorField';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import { listCardStyles } from '../../../ui/components/lists/listCardStyles';
import { TitleAndContentSection } from '../../../ui/components/lists/TitleAndContentSection';
import { DatePickerModal } from '../../../ui/components/sheets/DatePickerModal';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { resetDatesFilters, updateLoggingDataFilters } from '../loggingDataFilters';
import { loggingDataStore } from '../loggingDataStore';

type Dates = { startDate?: string; endDate?: string };
type DateField = keyof Dates;

const titleKeys: Record<DateField, TranslationKey> = {
  startDate: 'flights_app.booking.flight_details.from_origin',
  endDate: 'flights_app.booking.flight_details.to_destination',
};
const fields: readonly DateField[] = ['startDate', 'endDate'];

export function LoggingDataFiltersDatesContainer() {
  const dates = loggingDataStore(
    useShallow(({ filterOptions }) => ({
      startDate: filterOptions?.startDate,
      endDate: filterOptions?.endDate,
    })),
  );
  return (
    <LoggingDataFiltersDates
      dates={dates}
      onChange={updateLoggingDataFilters}
      onClear={dates.startDate || dates.endDate ? resetDatesFilters : undefined}
    />
  );
}

type LoggingDataFiltersDatesProps = {
  dates: Dates;
  /** Gets both dates, of which one has changed. */
  onChange: (dates: Dates) => void;
  onClear?: () => void;
};

const toSeconds = (date: string | undefined) =>
  date ? Math.floor(Date.parse(date) / 1000) : unixDateGenerator.now();

export function LoggingDataFiltersDates({ dates, onChange, onClear }: LoggingDataFiltersDatesProps) {
  const [openField, setOpenField] = useState<DateField>();
  // A sheet keeps its content while it slides away.
  const [pickedField, setPickedField] = useState<DateField>('startDate');
  const open = (field: DateField) => {
    setOpenField(field);
    setPickedField(field);
  };
  const confirm = (seconds: number) => {
    onChange({ ...dates, [pickedField]: new Date(seconds * 1000).toISOString() });
    setOpenField(undefined);
  };

  return (
    <TitleAndContentSection
      title={getLocalizedValueFor('dev_test_screen.logging_data.filters.dates')}
      onClear={onClear}
    >
      <View style={[listCardStyles.card, styles.fields]}>
        {fields.map((field) => (
          <View key={field} style={styles.field}>
            <SearchScreenSingleSelectorField
              titleKey={titleKeys[field]}
              placeholderKey="dev_test_screen.logging_data.filters.dates_placeholder"
              value={dates[field] && unixDateFormatter.formatDateMonthWithTime(dates[field])}
              onPress={() => open(field)}
            />
            {dates[field] && (
              <Touchable
                aria-label={`${getLocalizedValueFor('mobile_app.search.remove')}, ${getLocalizedValueFor(titleKeys[field])}`}
                hitSlop={REMOVE_HIT_SLOP}
                style={styles.remove}
                onPress={() => onChange({ ...dates, [field]: undefined })}
              >
                <Icon name="close" size={12} color={Color.gray0} />
              </Touchable>
            )}
          </View>
        ))}
      </View>
      <DatePickerModal
        isVisible={openField !== undefined}
        mode="datetime"
        title={getLocalizedValueFor(titleKeys[pickedField])}
        value={toSeconds(dates[pickedField])}
        onConfirm={confirm}
        onCancel={() => setOpenField(undefined)}
      />
    </TitleAndContentSection>
  );
}

const REMOVE_SIZE = LayoutDimensions.spacing5x;
const REMOVE_HIT_SLOP = (LayoutDimensions.spacing11x - REMOVE_SIZE) / 2;

const styles = StyleSheet.create({
  fields: {
    flexDirection: 'row',
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
  },
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: REMOVE_SIZE,
    height: REMOVE_SIZE,
    marginRight: LayoutDimensions.spacing3x,
    borderRadius: REMOVE_SIZE / 2,
    backgroundColor: Color.gray200,
  },
});
