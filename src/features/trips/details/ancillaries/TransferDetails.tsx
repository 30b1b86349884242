import { StyleSheet, View } from 'react-native';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import type { UnixDate } from '../../../../core/services/dates/timestampAdapter';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { BookingTransfer } from '../../bookingRecords';
import { useFormattedDate } from '../../timeline/useFormattedDate';
import { DetailsPage, DetailsSection } from '../DetailsPage';
import { detailStyles } from '../detailStyles';

type PhoneProps = {
  emergencyPhoneNumber?: string;
  onEmergencyPhoneNumberPress: () => void;
  onEmergencyPhoneNumberLongPress: () => void;
  reconfirmationPhoneNumber?: string;
  onReconfirmationPhoneNumberPress: () => void;
  onReconfirmationPhoneNumberLongPress: () => void;
};
type VoucherProps = { voucherLink?: string; onViewVoucherPress: () => void };
type ScheduleProps = Pick<BookingTransfer, 'destination' | 'supplier' | 'transferDescription'> & {
  onDestinationAddressPress: () => void;
  outBoundDate?: UnixDate;
  inBoundDate?: UnixDate;
  outBoundLocation?: string;
  /** "1h 30m" */
  duration?: string;
};
type TransferDetailsProps = PhoneProps & VoucherProps & ScheduleProps;

export function TransferDetails(properties: TransferDetailsProps) {
  const outbound = useFormattedDate(properties.outBoundDate, DateFormat.ShortDayDateMonth, false);
  const inbound = useFormattedDate(properties.inBoundDate, DateFormat.ShortDayDateMonth, false);
  return (
    <DetailsPage title={[outbound, inbound].filter(Boolean).join(' / ')}>
      <Text style={detailStyles.subtitle}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.round_trip_service')}
      </Text>
      <TransferGeneralInfoCard {...properties} />
      <TransferDetailsScheduleCard {...properties} />
    </DetailsPage>
  );
}

export const TransferGeneralInfoCard = ({
  voucherLink,
  onViewVoucherPress,
  reconfirmationPhoneNumber,
  emergencyPhoneNumber,
  ...actions
}: PhoneProps & VoucherProps) => (
  <View style={[detailStyles.card, styles.generalInfo]}>
    <View style={detailStyles.iconRow}>
      <Icon name="arrowsHorizontal" size={20} color={Color.gray800} />
      <Text style={detailStyles.cardTitle}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.service')}
      </Text>
    </View>
    <View style={[detailStyles.box, styles.box]}>
      <Text style={detailStyles.label}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.voucher')}
      </Text>
      <Text style={detailStyles.text}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.voucher_info')}
      </Text>
      {voucherLink ? (
        <View style={styles.button}>
          <CallToActionWithShadow
            title={getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.voucher_cta')}
            onPress={onViewVoucherPress}
          />
        </View>
      ) : null}
    </View>
    {(reconfirmationPhoneNumber || emergencyPhoneNumber) && (
      <View style={[detailStyles.box, styles.box, styles.phones]}>
        {reconfirmationPhoneNumber && (
          <PhoneNumber
            labelKey="mobile_app.bookings.ancillaries.transfer.number_reconfirmation"
            phoneNumber={reconfirmationPhoneNumber}
            onPress={actions.onReconfirmationPhoneNumberPress}
            onLongPress={actions.onReconfirmationPhoneNumberLongPress}
          />
        )}
        {emergencyPhoneNumber && (
          <PhoneNumber
            labelKey="mobile_app.bookings.ancillaries.transfer.number_emergency"
            phoneNumber={emergencyPhoneNumber}
            onPress={actions.onEmergencyPhoneNumberPress}
            onLongPress={actions.onEmergencyPhoneNumberLongPress}
          />
        )}
      </View>
    )}
  </View>
);

type PhoneNumberProps = {
  labelKey: TranslationKey;
  phoneNumber: string;
  onPress: () => void;
  onLongPress: () => void;
};

const PhoneNumber = ({ labelKey, phoneNumber, onPress, onLongPress }: PhoneNumberProps) => (
  <Touchable accessibilityRole="link" style={styles.phone} onPress={onPress} onLongPress={onLongPress}>
    <View style={detailStyles.iconRow}>
      <Icon name="phone" size={16} color={Color.gray800} />
      <Text style={detailStyles.label}>{getLocalizedValueFor(labelKey)}</Text>
    </View>
    <Text style={[detailStyles.text, detailStyles.underlined]}>{phoneNumber}</Text>
  </Touchable>
);

export function TransferDetailsScheduleCard({
  outBoundDate,
  inBoundDate,
  onDestinationAddressPress,
  outBoundLocation,
  duration,
  supplier,
  destination,
  transferDescription,
}: ScheduleProps) {
  const outbound = useFormattedDate(outBoundDate, DateFormat.ShortDayDateMonth, false);
  const inbound = useFormattedDate(inBoundDate, DateFormat.ShortDayDateMonth, false);
  return (
    <DetailsSection title={getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.details_section')}>
      <View style={detailStyles.box}>
        <LocationDetails date={outbound} location={outBoundLocation} />
        <HorizontalDivider style={styles.divider} />
        <LocationDetails
          date={inbound}
          location={destination?.name}
          address={destination?.address}
          onDestinationAddressPress={onDestinationAddressPress}
        />
        {duration ? (
          <View style={[detailStyles.iconRow, styles.duration]}>
            <Icon name="information" size={16} color={Color.gray400} />
            <Text style={[detailStyles.greyText, detailStyles.shrinking]}>
              {`${getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.duration')} ${duration}`}
            </Text>
          </View>
        ) : null}
      </View>
      <TransferDetailsSummaryCard supplier={supplier} transferDescription={transferDescription} />
    </DetailsSection>
  );
}

type LocationDetailsProps = {
  date?: string;
  location?: string;
  address?: string;
  onDestinationAddressPress?: () => void;
};

/** One end of the ride. */
export const LocationDetails = ({
  date,
  location,
  address,
  onDestinationAddressPress,
}: LocationDetailsProps) => (
  <View style={styles.location}>
    {date ? <Text style={detailStyles.cardTitle}>{date}</Text> : null}
    <View style={detailStyles.iconRow}>
      <Icon name="location" size={16} color={Color.gray800} />
      <Text style={detailStyles.label}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.meeting_point')}
      </Text>
    </View>
    {location ? <Text style={detailStyles.text}>{location}</Text> : null}
    {address && onDestinationAddressPress ? (
      <Touchable style={styles.address} onPress={onDestinationAddressPress}>
        <Text style={[detailStyles.smallText, detailStyles.shrinking]}>{address}</Text>
        <Icon name="copy" size={16} color={Color.gray400} />
      </Touchable>
    ) : (
      <Text style={styles.hint}>
        {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.destination_meeting_point')}
      </Text>
    )}
  </View>
);

export const TransferDetailsSummaryCard = ({
  supplier,
  transferDescription,
}: Pick<BookingTransfer, 'supplier' | 'transferDescription'>) => (
  <View style={styles.summary}>
    <SummaryRow icon="arrowsHorizontal">
      {getLocalizedValueFor('mobile_app.bookings.ancillaries.transfer.round_trip_service')}
    </SummaryRow>
    {transferDescription ? <SummaryRow icon="car">{transferDescription}</SummaryRow> : null}
    {supplier ? <SummaryRow icon="identityCard">{supplier}</SummaryRow> : null}
  </View>
);

const SummaryRow = ({ icon, children }: { icon: IconName; children: string }) => (
  <View style={detailStyles.iconRow}>
    <Icon name={icon} size={20} color={Color.gray800} />
    <Text style={[detailStyles.text, detailStyles.shrinking]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  generalInfo: { marginTop: LayoutDimensions.spacing4x },
  box: { marginTop: LayoutDimensions.spacing4x },
  button: { marginTop: LayoutDimensions.spacing4x },
  phones: { gap: LayoutDimensions.spacing2x, paddingVertical: LayoutDimensions.spacing2x },
  phone: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing,
    minHeight: LayoutDimensions.spacing11x,
    paddingVertical: LayoutDimensions.spacing2x,
  },
  // Its length is that of the box: it must not share in the free height.
  divider: { flexGrow: 0, marginVertical: LayoutDimensions.spacing4x },
  duration: { marginTop: LayoutDimensions.spacing4x },
  location: { gap: LayoutDimensions.spacing },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: LayoutDimensions.spacing2x,
    minHeight: LayoutDimensions.spacing11x,
  },
  hint: generateFontStyleWith(
    FontFamily.ubuntuRegularItalic,
    FontType.body3,
    FontAlignment.left,
    Color.gray400,
  ),
  summary: { gap: LayoutDimensions.spacing3x, marginTop: LayoutDimensions.spacing4x },
});
