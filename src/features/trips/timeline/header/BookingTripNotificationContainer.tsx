import { StyleSheet } from 'react-native';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { linkOpener } from '../../../../platform/linkOpener';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../../ui/components/alerts/alertType';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { upcomingRyanair } from '../../data/bookingStatusHelpers';
import { type TripDetailsItem, type TripNotification, TripNotificationAction } from '../../tripRecords';
import { tripDetailsSelectorById } from '../tripSelectors';

/** What the traveller has to know or do about the trip. */
export function BookingTripNotificationContainer({ bookingId }: { bookingId: number }) {
  const tripDetails = bookingsStore(tripDetailsSelectorById(bookingId));
  return tripDetails ? <SafeBookingTripNotificationContainer tripDetails={tripDetails} /> : null;
}

export function SafeBookingTripNotificationContainer({ tripDetails }: { tripDetails: TripDetailsItem }) {
  const { notification, legacy, orderId } = tripDetails;
  if (notification) {
    const canShowCredentials =
      notification.cta.action === TripNotificationAction.ShowCredentials &&
      upcomingRyanair(tripDetails) !== undefined;
    return (
      <TripNotificationBanner
        notification={notification}
        ctaDisabled={!canShowCredentials}
        onCtaPress={() => BookingNavigationHelper.navigateToBookingSeeCredentials(orderId)}
      />
    );
  }
  return legacy.otaVerification ? <OtaVerificationBanner link={legacy.otaVerification.urlLink} /> : null;
}

/** Opens at full length, and shrinks with a tap. */
const banner = {
  type: AlertType.informative,
  collapsible: true,
  collapsedBodyLines: 2,
  isInitiallyCollapsed: false,
  borderless: false,
} as const;

/** The airline wants to know that the traveller is the one who booked. */
export function OtaVerificationBanner({ link }: { link: string }) {
  return (
    <AlertBox
      {...banner}
      title={getLocalizedValueFor('mobile_app.bookings.details.ota_verification.title')}
      body={getLocalizedValueFor('mobile_app.bookings.details.ota_verification.body')}
      ctaKey={link ? 'mobile_app.bookings.details.ota_verification.link' : undefined}
      ctaAsButton={false}
      ctaOnPress={() => void linkOpener.open(link).catch(() => undefined)}
      style={styles.banner}
      testID="OtaVerification"
    />
  );
}

type BannerProps = { notification: TripNotification; onCtaPress: () => void; ctaDisabled?: boolean };

export function TripNotificationBanner({ notification, onCtaPress, ctaDisabled = false }: BannerProps) {
  const { title, body, cta } = notification;
  return (
    <AlertBox
      {...banner}
      title={getLocalizedValueFor(title)}
      body={getLocalizedValueFor(body)}
      ctaKey={!ctaDisabled && hasText(cta.label) ? cta.label : undefined}
      ctaOnPress={onCtaPress}
      style={styles.banner}
      testID="TripNotification"
    />
  );
}

/** The back end names keys that the tables may not have. */
const hasText = (key: string): key is TranslationKey => Boolean(getLocalizedValueFor(key));

const styles = StyleSheet.create({ banner: { marginTop: 0, marginBottom: LayoutDimensions.spacing5x } });
