import { StyleSheet, View } from 'react-native';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import type { UnixDate } from '../../../../core/services/dates/timestampAdapter';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { Icon } from '../../../../ui/components/icons/Icon';
import { CVFastImage } from '../../../../ui/components/images/CVFastImage';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { type BookingCarRental, CarRentalFuelPolicy } from '../../bookingRecords';
import { SupplierLogo } from '../../timeline/ancillaries/SupplierLogo';
import { useFormattedDate } from '../../timeline/useFormattedDate';
import { ConfirmationCodeBox } from '../ActionItem';
import { DetailsPage, DetailsSection } from '../DetailsPage';
import { detailStyles } from '../detailStyles';
import { ImportantInformation } from './ImportantInformation';

type ItineraryProps = {
  pickupDate: UnixDate;
  pickupLocationName: string;
  dropoffDate: UnixDate;
  dropoffLocationName: string;
};
type CarRentalDetailsProps = ItineraryProps &
  Pick<BookingCarRental, 'pnr' | 'supplierInfo' | 'driverName' | 'vehicleInfo'> & { onPnrPress: () => void };

const PICTURE_HEIGHT = 124;
const PICTURE_SHARE = 0.6;

const fuelPolicyKeys: Record<CarRentalFuelPolicy, TranslationKey> = {
  [CarRentalFuelPolicy.MultipleOptions]: 'mobile_app.bookings.ancillaries.car.fuel.desk',
  [CarRentalFuelPolicy.FreeTank]: 'mobile_app.bookings.ancillaries.car.fuel.free',
  [CarRentalFuelPolicy.PrepayNoRefund]: 'mobile_app.bookings.ancillaries.car.fuel.prepay.no_refund',
  [CarRentalFuelPolicy.PrepayWithRefund]: 'mobile_app.bookings.ancillaries.car.fuel.prepay.refund',
  [CarRentalFuelPolicy.FullToFull]: 'mobile_app.bookings.ancillaries.car.fuel.full',
};

export function CarRentalDetails({
  pnr,
  onPnrPress,
  supplierInfo,
  driverName,
  vehicleInfo,
  ...itinerary
}: CarRentalDetailsProps) {
  const pickup = useFormattedDate(itinerary.pickupDate, DateFormat.ShortDayDateMonth, false);
  const dropoff = useFormattedDate(itinerary.dropoffDate, DateFormat.ShortDayDateMonth, false);
  return (
    <DetailsPage title={`${pickup} - ${dropoff}`}>
      <CarRentalGeneralInfoCard
        logoUrl={supplierInfo.logoUrl}
        supplierName={supplierInfo.name}
        driverName={driverName}
        pnr={pnr}
        onPnrPress={onPnrPress}
      />
      <CarRentalDetailsItinerary {...itinerary} />
      <CaRentalInfo
        carModel={vehicleInfo.name}
        seatsAmount={vehicleInfo.seats}
        doorsAmount={vehicleInfo.doors}
        pictureUrl={vehicleInfo.largePictureUrl}
        fuelPolicy={vehicleInfo.fuelPolicy}
      />
      <ImportantInformation textKey="mobile_app.bookings.ancillaries.car.banner.text" />
    </DetailsPage>
  );
}

type CarRentalGeneralInfoCardProps = {
  logoUrl: string;
  supplierName: string;
  driverName: string;
  pnr?: string;
  onPnrPress: () => void;
};

export const CarRentalGeneralInfoCard = ({
  logoUrl,
  supplierName,
  driverName,
  pnr,
  onPnrPress,
}: CarRentalGeneralInfoCardProps) => (
  <View style={[detailStyles.card, styles.generalInfo]}>
    <SupplierLogo url={logoUrl} style={detailStyles.logo} />
    <Text style={detailStyles.text}>{supplierName}</Text>
    <View style={[detailStyles.box, styles.box]}>
      <Text style={detailStyles.label}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.drivers_info')}
      </Text>
      <Text style={detailStyles.text}>{driverName}</Text>
    </View>
    {pnr ? (
      <ConfirmationCodeBox
        label={getLocalizedValueFor('mobile_app.bookings.ancillaries.car.pnr')}
        content={pnr}
        style={styles.box}
        onPress={onPnrPress}
      />
    ) : null}
  </View>
);

export function CarRentalDetailsItinerary({
  pickupDate,
  pickupLocationName,
  dropoffDate,
  dropoffLocationName,
}: ItineraryProps) {
  const pickup = useFormattedDate(pickupDate, DateFormat.TimeShortDayDateShortMonth, false);
  const dropoff = useFormattedDate(dropoffDate, DateFormat.TimeShortDayDateShortMonth, false);
  return (
    <DetailsSection title={getLocalizedValueFor('mobile_app.bookings.ancillaries.car.itinerary')}>
      <Text style={detailStyles.label}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.pick_up')}
      </Text>
      <Text style={detailStyles.text}>{pickupLocationName}</Text>
      <Text style={detailStyles.greyText}>
        {`${getLocalizedValueFor('mobile_app.bookings.ancillaries.car.from')} ${pickup}`}
      </Text>
      <Text style={[detailStyles.label, styles.next]}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.drop_off')}
      </Text>
      <Text style={detailStyles.text}>{dropoffLocationName}</Text>
      <Text style={detailStyles.greyText}>
        {`${getLocalizedValueFor('mobile_app.bookings.ancillaries.car.until')} ${dropoff}`}
      </Text>
    </DetailsSection>
  );
}

type CaRentalInfoProps = {
  carModel: string;
  seatsAmount: number;
  doorsAmount: number;
  pictureUrl: string;
  fuelPolicy?: CarRentalFuelPolicy;
};

export const CaRentalInfo = ({
  carModel,
  seatsAmount,
  doorsAmount,
  pictureUrl,
  fuelPolicy,
}: CaRentalInfoProps) => (
  <DetailsSection title={getLocalizedValueFor('mobile_app.bookings.ancillaries.car.details')}>
    <Text style={detailStyles.cardTitle}>{carModel}</Text>
    <Text style={detailStyles.greyText}>
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.alternative')}
    </Text>
    <CVFastImage source={pictureUrl} placeholder="car" contentFit="contain" style={styles.picture} />
    <Text style={detailStyles.smallText}>
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.disclaimer')}
    </Text>
    <Text style={[detailStyles.label, styles.next]}>
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.fuel')}
    </Text>
    <View style={detailStyles.iconRow}>
      <Icon name="fuel" size={16} color={Color.gray800} />
      <Text style={detailStyles.text}>
        {fuelPolicy === undefined ? '' : getLocalizedValueFor(fuelPolicyKeys[fuelPolicy])}
      </Text>
    </View>
    <Text style={[detailStyles.label, styles.next]}>
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.car.specifications')}
    </Text>
    <View style={styles.specifications}>
      <Specification
        textKey="mobile_app.bookings.ancillaries.car.specifications.seats"
        amount={seatsAmount}
      />
      <Specification
        textKey="mobile_app.bookings.ancillaries.car.specifications.doors"
        amount={doorsAmount}
      />
    </View>
  </DetailsSection>
);

const Specification = ({ textKey, amount }: { textKey: TranslationKey; amount: number }) => (
  <Text style={[detailStyles.text, styles.specification]}>
    {`•  ${getLocalizedWithPlaceHoldersValueFor(textKey, [String(amount)])}`}
  </Text>
);

const styles = StyleSheet.create({
  generalInfo: { marginTop: LayoutDimensions.spacing4x },
  box: { marginTop: LayoutDimensions.spacing4x },
  next: { marginTop: LayoutDimensions.spacing4x },
  picture: {
    alignSelf: 'center',
    width: Device.getWindowSize().width * PICTURE_SHARE,
    height: PICTURE_HEIGHT,
    marginVertical: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  specifications: { flexDirection: 'row', flexWrap: 'wrap' },
  specification: { width: '50%' },
});
