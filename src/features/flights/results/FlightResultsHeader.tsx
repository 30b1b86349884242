import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Spinner } from '../../../ui/components/Spinner';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { describeResultsCount } from '../describeResultsCount';
import type { SearchOptions } from '../flightRecords';

const SPINNER_SIZE = 15;

type FlightResultsHeaderProps = { searchOptions?: Partial<SearchOptions>; isLoading: boolean };

/** The first line of the results, with their number. */
export function FlightResultsHeader({ searchOptions, isLoading }: FlightResultsHeaderProps) {
  return (
    <View style={styles.row}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {getLocalizedValueFor('flights_app.trip_search.flights_title')}
      </Text>
      {isLoading ? (
        <Spinner size={SPINNER_SIZE} />
      ) : (
        <Text aria-live="polite" style={styles.count} testID="FlightResultsFiltersNumberOfResultsTextTestID">
          {describeResultsCount(searchOptions)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LayoutDimensions.spacing12x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  count: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, FontAlignment.right, Color.gray400),
});
