import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../ui/components/chips/ChipWithIconsAndLabels';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { BookingProductType } from '../bookingRecords';
import type { TripStatus } from '../tripRecords';
import { BookingProductChip } from './BookingProductChip';
import { CrossSellHotelCtaContainer } from './CrossSellHotelCta';
import { describeTravellers } from './describeTravellers';
import { statusUIMapper } from './statusUIMapper';
import { useBookingDatesLabel } from './useBookingDatesLabel';

type BookingCardProps = {
  orderId: string;
  headerImage?: string;
  departureCity?: string;
  arrivalCity?: string;
  status: TripStatus;
  productType: BookingProductType;
  /** How many travel, as shown. */
  passengers?: string;
  /** Unix seconds or texts. */
  startDate?: number | string;
  endDate?: number | string;
  onPress: (orderId: string) => void;
  showCrossSell?: boolean;
  onCrossSellPress?: () => void;
  testID?: string;
};

/** A trip at a glance. */
export function BookingCard({
  orderId,
  headerImage,
  departureCity,
  arrivalCity,
  status,
  productType,
  passengers,
  startDate,
  endDate,
  onPress,
  showCrossSell = false,
  onCrossSellPress,
  testID = '',
}: BookingCardProps) {
  const dates = useBookingDatesLabel(startDate, endDate);
  return (
    <ShadowView type={ShadowType.shadow6} viewStyle={styles.card}>
      <Touchable
        accessible={false}
        style={styles.touchable}
        testID={`BookingCard${testID}`}
        onPress={() => onPress(orderId)}
      >
        <FastImageWithPlaceholder
          type={FastImageWithPlaceholderType.Thumbnail}
          source={headerImage}
          style={styles.picture}
        />
        <View style={styles.details}>
          <Text numberOfLines={1} style={styles.route} testID="BookingCardDestination">
            {[departureCity, arrivalCity].filter(Boolean).join(' - ')}
          </Text>
          <Text style={styles.dates} testID="BookingCardDates">
            {dates}
          </Text>
          <StatusChip status={status} />
          <View style={styles.chips}>
            <BookingProductChip productType={productType} />
            {passengers ? (
              <ChipWithIconsAndLabels
                iconsAndLabels={[{ icon: 'aIconsAccount', label: passengers }]}
                accessibilityLabel={describeTravellers(passengers)}
                type={ChipWithIconAndLabelType.light}
                touchableDisabled
                testID="BookingCardPassengers"
              />
            ) : null}
          </View>
        </View>
      </Touchable>
      <CrossSellHotelCtaContainer
        orderId={orderId}
        arrivalCity={arrivalCity}
        show={Boolean(arrivalCity) && showCrossSell}
        onPress={onCrossSellPress}
      />
    </ShadowView>
  );
}

function StatusChip({ status: { label, severity } }: { status: TripStatus }) {
  if (!label) {
    return null;
  }
  const { background, fontFamily, textColor, textDecorationLine } = statusUIMapper(severity);
  const font = generateFontStyleWith(fontFamily, FontType.title5, FontAlignment.left, textColor);
  return (
    <View style={[styles.status, { backgroundColor: background }]}>
      <Text style={[font, { textDecorationLine }]}>{getLocalizedValueFor(label)}</Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    marginBottom: LayoutDimensions.spacing2x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  touchable: { flexDirection: 'row', gap: LayoutDimensions.spacing3x, padding: LayoutDimensions.spacing3x },
  picture: { width: 100, height: 120, borderRadius: 8 },
  details: { flex: 1, alignItems: 'flex-start' },
  route: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  dates: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray400),
  status: {
    marginTop: LayoutDimensions.spacing,
    paddingHorizontal: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacingHalf,
    borderRadius: 4,
  },
  chips: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing2x,
    marginTop: 'auto',
  },
});
