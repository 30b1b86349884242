import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import {
  type BookingFlightLeg,
  type BookingSupplierInfo,
  TIME_SEPARATOR_SCORE,
  TIME_SEPARATOR_SLASH,
} from '../../bookingRecords';
import { BookingAncillaryCard } from './BookingAncillaryCard';
import { LondonEyeLogo } from './LondonEyeLogo';
import { SupplierLogo } from './SupplierLogo';
import type { AncillariesWithActions } from './useAncillaries';
import { useAncillaryDates } from './useAncillaryDates';

type Ancillary<Kind extends keyof AncillariesWithActions> = NonNullable<AncillariesWithActions[Kind]>;
type Props = { ancillaries: AncillariesWithActions; flightLegs?: readonly BookingFlightLeg[] };

export function BookingAncillariesSectionContainer({
  ancillaries: { parking, transfer, carRental, londonEye },
  flightLegs = [],
}: Props) {
  const [wayOut, wayBack] = flightLegs;
  return (
    <>
      {parking && <BookingAncillariesParkingSection parking={parking} />}
      {transfer && flightLegs.length === 2 && (
        <BookingAncillariesTransferSection transfer={transfer} wayOut={wayOut} wayBack={wayBack} />
      )}
      {carRental && <BookingAncillariesCarRentalSection carRental={carRental} />}
      {londonEye && <BookingAncillariesLondonEyeSection londonEye={londonEye} />}
    </>
  );
}

function BookingAncillariesParkingSection({ parking }: { parking: Ancillary<'parking'> }) {
  const { from, to, supplierInfo, onPress } = parking;
  return (
    <BookingAncillaryCard
      title={getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.title')}
      icon="parking"
      dates={useAncillaryDates(from, to, TIME_SEPARATOR_SCORE)}
      onPress={onPress}
    >
      <Supplier {...supplierInfo} />
    </BookingAncillaryCard>
  );
}

type TransferProps = {
  transfer: Ancillary<'transfer'>;
  wayOut: BookingFlightLeg;
  wayBack: BookingFlightLeg;
};

/** From the airport when the traveller lands, and there again for the flight back. */
function BookingAncillariesTransferSection({ transfer, wayOut, wayBack }: TransferProps) {
  return (
    <BookingAncillaryCard
      title={getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.title')}
      icon="bus"
      dates={useAncillaryDates(wayOut.arrivalTime, wayBack.departureTime, TIME_SEPARATOR_SLASH)}
      onPress={transfer.onPress}
    >
      <Icon name="arrowsHorizontal" size={24} color={Color.gray800} />
      <Text style={styles.text}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.service')}
      </Text>
    </BookingAncillaryCard>
  );
}

function BookingAncillariesCarRentalSection({ carRental }: { carRental: Ancillary<'carRental'> }) {
  const { pickup, dropoff, supplierInfo, onPress } = carRental;
  return (
    <BookingAncillaryCard
      title={getLocalizedValueFor('mobile_app.bookings.ancillaries.car.title')}
      icon="car"
      dates={useAncillaryDates(pickup.date, dropoff.date, TIME_SEPARATOR_SCORE)}
      onPress={onPress}
    >
      <Supplier {...supplierInfo} />
    </BookingAncillaryCard>
  );
}

function BookingAncillariesLondonEyeSection({ londonEye }: { londonEye: Ancillary<'londonEye'> }) {
  const { numberOfPassengers, onPress } = londonEye;
  return (
    <BookingAncillaryCard
      title={getLocalizedValueFor('mobile_app.bookings.ancillaries.london_eye.title')}
      icon="londonEyeIcon"
      onPress={onPress}
    >
      <LondonEyeLogo />
      <Text style={styles.text}>
        {getLocalizedValueFor(
          numberOfPassengers > 1
            ? 'mobile_app.bookings.ancillaries.london_eye.description.plural'
            : 'mobile_app.bookings.ancillaries.london_eye.description.singular',
        )}
      </Text>
    </BookingAncillaryCard>
  );
}

const Supplier = ({ logoUrl, name }: BookingSupplierInfo) => (
  <>
    <SupplierLogo url={logoUrl} />
    <Text style={styles.text}>{name}</Text>
  </>
);

const styles = StyleSheet.create({
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
});
