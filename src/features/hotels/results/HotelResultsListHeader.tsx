import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getNumberOfHotelResultsLabel } from './getNumberOfHotelResultsLabel';

type HotelResultsListHeaderProps = { pagination: { totalNumberOfResults?: number } };

/** The first line of the results, with their number. */
export function HotelResultsListHeader({
  pagination: { totalNumberOfResults },
}: HotelResultsListHeaderProps) {
  return totalNumberOfResults ? (
    <TitleRow>
      <Text aria-live="polite" style={styles.count} testID="HotelResultsFiltersNumberOfResultsText">
        {getNumberOfHotelResultsLabel(
          totalNumberOfResults,
          'mobile_app.hdp.result',
          'mobile_app.hdp.results',
        )}
      </Text>
    </TitleRow>
  ) : null;
}

/** The same line while the hotels are counted. */
export function HotelResultsSkeletonHeader({ isLoading }: { isLoading: boolean }) {
  const Block = isLoading ? Skeleton : View;
  return (
    <TitleRow>
      <Block>
        <SkeletonBar width={100} height={24} />
      </Block>
    </TitleRow>
  );
}

function TitleRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {getLocalizedValueFor('flights_app.trip_search.hotels_title')}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: LayoutDimensions.spacing12x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  count: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, FontAlignment.right, Color.gray400),
});
