import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spinner } from '../../../ui/components/Spinner';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../ui/tokens/shadows';
import { describeResultsCount } from '../describeResultsCount';
import type { SearchOptions } from '../flightRecords';

type Props = { searchOptions: SearchOptions; isLoading: boolean };

/** Tells below the filters, which cover the results, how many flights they leave. */
export function FilteredResultsCount({ searchOptions, isLoading }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <View style={styles.row}>
        {isLoading ? (
          <Spinner size={SPINNER_SIZE} />
        ) : (
          <Text aria-live="polite" style={styles.count} testID="FlightFiltersModalResultsCount">
            {describeResultsCount(searchOptions)}
          </Text>
        )}
      </View>
    </View>
  );
}

const SPINNER_SIZE = 20;

const styles = StyleSheet.create({
  bar: { ...getShadowStyle(ShadowType.shadow10reverted), backgroundColor: Color.gray0 },
  row: { alignItems: 'center', justifyContent: 'center', height: LayoutDimensions.spacing12x },
  count: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, FontAlignment.center, Color.gray800),
});
