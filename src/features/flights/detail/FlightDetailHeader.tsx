import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';

type FlightDetailHeaderProps = {
  outbound?: boolean;
  departureCity: string;
  arrivalCity: string;
  date: string;
  testID?: string;
};

/** Says which way of the trip follows. */
export function FlightDetailHeader({
  outbound = false,
  departureCity,
  arrivalCity,
  date,
  testID = '',
}: FlightDetailHeaderProps) {
  return (
    <View style={styles.header} testID={testID}>
      <View style={styles.row}>
        <Icon
          name={outbound ? 'outboundAirplaneIcon' : 'returnAirplaneIcon'}
          size={20}
          color={Color.gray400}
          testID={`${testID}Icon`}
        />
        <Text style={styles.way}>
          {getLocalizedValueFor(
            outbound
              ? 'app.flight.results.detail.departing_flight'
              : 'app.flight.results.detail.return_flight',
          ).toUpperCase()}
        </Text>
      </View>
      <Text role="heading" style={styles.cities}>
        {departureCity} - {arrivalCity}
      </Text>
      <Text style={styles.date}>{LegDisplayFormatter.getFormattedDepartureDate(date)}</Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  header: { marginTop: LayoutDimensions.spacing6x, marginBottom: LayoutDimensions.spacing3x },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing,
  },
  way: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title5, left, Color.gray400),
  cities: generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraLarge, left, Color.gray800),
  date: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
});
