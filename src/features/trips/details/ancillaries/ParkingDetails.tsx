import { StyleSheet, View } from 'react-native';
import { capitalize } from '../../../../core/capitalize';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import type { UnixDate } from '../../../../core/services/dates/timestampAdapter';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Text } from '../../../../ui/components/Text';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { BookingParking } from '../../bookingRecords';
import { SupplierLogo } from '../../timeline/ancillaries/SupplierLogo';
import { useFormattedDate } from '../../timeline/useFormattedDate';
import { ConfirmationCodeBox } from '../ActionItem';
import { DetailsPage, DetailsSection } from '../DetailsPage';
import { detailStyles } from '../detailStyles';
import { ImportantInformation } from './ImportantInformation';

type ParkingDetailsProps = BookingParking & { onPnrPress: () => void };

export function ParkingDetails({ supplierInfo, pnr, onPnrPress, ...parking }: ParkingDetailsProps) {
  const from = useFormattedDate(parking.from, DateFormat.ShortDayDateMonth, false);
  const to = useFormattedDate(parking.to, DateFormat.ShortDayDateMonth, false);
  return (
    <DetailsPage title={`${from} - ${to}`}>
      <ParkingGeneralInfoCard
        logoUrl={supplierInfo.logoUrl}
        supplierName={supplierInfo.name}
        pnr={pnr}
        onPnrPress={onPnrPress}
      />
      <ParkingInfo {...parking} />
      <ImportantInformation textKey="mobile_app.bookings.ancillaries.parking.banner.text" />
    </DetailsPage>
  );
}

type ParkingGeneralInfoCardProps = {
  logoUrl: string;
  supplierName: string;
  pnr?: string;
  onPnrPress: () => void;
};

export const ParkingGeneralInfoCard = ({
  logoUrl,
  supplierName,
  pnr,
  onPnrPress,
}: ParkingGeneralInfoCardProps) => (
  <View style={[detailStyles.card, styles.generalInfo]}>
    <SupplierLogo url={logoUrl} style={detailStyles.logo} />
    <Text style={detailStyles.text}>{supplierName}</Text>
    {pnr ? (
      <ConfirmationCodeBox
        label={getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.pnr')}
        content={pnr}
        style={styles.reference}
        onPress={onPnrPress}
      />
    ) : null}
  </View>
);

export const ParkingInfo = ({
  location,
  locationDetail,
  from,
  to,
  spaces,
}: Omit<BookingParking, 'supplierInfo' | 'pnr'>) => (
  <DetailsSection title={getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.pnr.details.title')}>
    <Text style={detailStyles.label}>
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.pnr.details.location')}
    </Text>
    <Text style={detailStyles.text}>{capitalize(locationDetail)}</Text>
    <Text style={detailStyles.greyText}>{capitalize(location)}</Text>
    <Text style={[detailStyles.label, styles.next]}>
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.pnr.details.spaces')}
    </Text>
    <Text style={detailStyles.text}>{spaces}</Text>
    <View style={[styles.times, styles.next]}>
      <TimePoint title={getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.from')} date={from} />
      <TimePoint title={getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.until')} date={to} />
    </View>
  </DetailsSection>
);

function TimePoint({ title, date }: { title: string; date: UnixDate }) {
  const day = useFormattedDate(date, DateFormat.ShortDayDateMonthNoSeparator, false);
  const time = useFormattedDate(date, DateFormat.Time, false);
  return (
    <View style={styles.time}>
      <Text style={detailStyles.label}>{title}</Text>
      <Text style={detailStyles.text}>{day}</Text>
      <Text style={detailStyles.text}>
        {`${getLocalizedValueFor('mobile_app.bookings.ancillaries.parking.at')} ${time}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  generalInfo: { marginTop: LayoutDimensions.spacing4x },
  reference: { marginTop: LayoutDimensions.spacing4x },
  next: { marginTop: LayoutDimensions.spacing4x },
  times: { flexDirection: 'row' },
  time: { flex: 1 },
});
