import { ScrollView, StyleSheet } from 'react-native';
import { unixDateFormatter } from '../../../core/services/dates/dateServices';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { HorizontalDivider } from '../../../ui/components/layout/HorizontalDivider';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { HotelAlternativeDate } from './hotelCard';

/** Calendar days, in unix seconds. */
export type OnDatesUpdated = (dateFrom: number, dateTo: number) => void;

type AlternativeDatesSectionProps = {
  alternativeDates: readonly HotelAlternativeDate[];
  onDatesUpdated: OnDatesUpdated;
};

/** When a hotel is sold out: the stays that it still has. */
export function AlternativeDatesSection({ alternativeDates, onDatesUpdated }: AlternativeDatesSectionProps) {
  return alternativeDates.length > 0 ? (
    <>
      <HorizontalDivider style={styles.fullWidth} />
      <Text style={styles.title}>{getLocalizedValueFor('mobile_app.search.hotel.alternative_dates')}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.fullWidth}
        contentContainerStyle={styles.list}
      >
        {alternativeDates.map((alternative, index) => (
          <AlternativeDate
            // biome-ignore lint/suspicious/noArrayIndexKey: two of them may be alike
            key={index}
            {...alternative}
            itemKey={`AlternativeDate#${index}`}
            onDatesUpdated={onDatesUpdated}
          />
        ))}
      </ScrollView>
    </>
  ) : null;
}

type AlternativeDateProps = HotelAlternativeDate & { itemKey: string; onDatesUpdated: OnDatesUpdated };

function AlternativeDate({
  itemKey,
  dateFrom,
  dateTo,
  amountNights,
  price,
  onDatesUpdated,
}: AlternativeDateProps) {
  const nights =
    amountNights === 1
      ? getLocalizedValueFor('mobile_app.search.duration.1_night')
      : getLocalizedWithPlaceHoldersValueFor('mobile_app.search.hotel.nights', [amountNights]);
  const [from, to] = [dateFrom, dateTo].map((day) => unixDateFormatter.formatToDayMonth(day));
  return (
    <Touchable style={styles.tile} testID={itemKey} onPress={() => onDatesUpdated(dateFrom, dateTo)}>
      <Text style={styles.bold}>{`${from} - ${to}`}</Text>
      <Text style={styles.text}>{nights}</Text>
      <HorizontalDivider style={styles.line} />
      <Text style={styles.bold}>
        {`${getLocalizedValueFor('mobile_app.search.hotel.price.from')} ${price}`}
      </Text>
      <Text style={styles.text}>
        {getLocalizedValueFor('mobile_app.hdp.get_inspired.hotel.card.per_night')}
      </Text>
    </Touchable>
  );
}

const { left, center } = FontAlignment;
const PADDING = LayoutDimensions.spacing4x;

const styles = StyleSheet.create({
  // The card's own padding ends beside them.
  fullWidth: { marginHorizontal: -PADDING },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  list: { gap: LayoutDimensions.spacing2x, paddingHorizontal: PADDING },
  tile: {
    alignItems: 'center',
    padding: LayoutDimensions.spacing3x,
    borderWidth: 1,
    borderRadius: LayoutDimensions.spacing2x,
    borderColor: Color.gray200,
  },
  line: { alignSelf: 'stretch', marginVertical: LayoutDimensions.spacing2x },
  bold: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, center, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, center, Color.gray400),
});
