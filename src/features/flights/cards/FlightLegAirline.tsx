import { StyleSheet, View } from 'react-native';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';
import { joinAirlineNames, type LegAirline } from './getLegAirlines';

type FlightLegAirlineProps = { airlines: readonly LegAirline[]; testID?: string };

export function FlightLegAirline({ airlines, testID = '' }: FlightLegAirlineProps) {
  return (
    <View style={styles.row}>
      {airlines.map(({ code }) => (
        <CVFastImage
          key={code}
          {...LegDisplayFormatter.getAirlineImage(code)}
          style={airlineImageStyle}
          testID={`FlightLegSegment${testID}Airline${code}`}
        />
      ))}
      <Text numberOfLines={1} style={styles.names} testID={`FlightLegSegment${testID}Airlines`}>
        {joinAirlineNames(airlines)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  image: { width: 20, height: 20, borderRadius: LayoutDimensions.spacing },
  names: {
    ...generateFontStyleWith(
      FontFamily.ubuntuRegular,
      FontType.extraSmall,
      FontAlignment.left,
      Color.gray400,
    ),
    flex: 1,
  },
});

export const airlineImageStyle = styles.image;
