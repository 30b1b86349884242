import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getNumberOfHotelResultsLabel } from '../../hotels/results/getNumberOfHotelResultsLabel';
import type { SearchLocation } from '../../search/model/searchRecords';

/** What the traveller searched for: a theme or a country. */
export type OpenDestination = Pick<SearchLocation, 'country'> | undefined;

type HeaderProps = { pagination: { totalNumberOfResults?: number }; destination: OpenDestination };

export function HotelOpenSearchResultsListHeader({ pagination, destination }: HeaderProps) {
  const { totalNumberOfResults } = pagination;
  return totalNumberOfResults ? (
    <OpenSearchTitleRow destination={destination}>
      <Text aria-live="polite" style={styles.count} testID="OpenSearchNumberOfResults">
        {getNumberOfHotelResultsLabel(
          totalNumberOfResults,
          'mobile_app.hdp.result',
          'mobile_app.hdp.results',
        )}
      </Text>
    </OpenSearchTitleRow>
  ) : null;
}

type TitleRowProps = { destination: OpenDestination; children: ReactNode };

/** The same line stands above the placeholders of the list. */
export const OpenSearchTitleRow = ({ destination, children }: TitleRowProps) => (
  <View style={styles.row}>
    <HotelOpenSearchResultsListHeaderTitle destination={destination} />
    {children}
  </View>
);

export function HotelOpenSearchResultsListHeaderTitle({ destination }: { destination: OpenDestination }) {
  return (
    <Text role="heading" aria-level={1} style={styles.title}>
      {destination?.country
        ? getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.get_inspired.hotel.country.title', [
            destination.country,
          ])
        : getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.get_inspired.hotel.title', [
            getLocalizedValueFor('mobile_app.home.inspiration.places.anywhere').toLowerCase(),
          ])}
    </Text>
  );
}

const { left, right } = FontAlignment;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    minHeight: LayoutDimensions.spacing12x,
    paddingVertical: LayoutDimensions.spacing3x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
    flex: 1,
  },
  count: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, right, Color.gray400),
});
