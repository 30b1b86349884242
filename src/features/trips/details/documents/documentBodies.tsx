import { View } from 'react-native';
import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../../ui/components/alerts/alertType';
import { TemplateCardScreen } from '../../../../ui/components/layout/TemplateCardScreen';
import { MotionErrorScreen } from '../../../../ui/components/states/MotionErrorScreen';
import { BookingTrackingEventAction, BookingTrackingEventName } from '../../bookingTracking';
import { ancillaryEventTracker } from '../../timeline/ancillaries/ancillaryEventTracker';
import { useOnFirstShow } from '../useOnFirstShow';
import { getTransferReference } from './getTransferReference';
import { PdfDocumentCard } from './PdfDocumentCard';

/** Without data the document is on its way. */
type DocumentBodyProps = { rawData?: string; onError: () => void };

export function BoardingPassPdfBody({
  rawData,
  onError,
  trackingParams,
}: DocumentBodyProps & { trackingParams: AnalyticsParameters }) {
  useBoardingPassShown(BookingTrackingEventAction.PdfViewer, trackingParams);
  return (
    <TemplateCardScreen>
      <PdfDocumentCard rawData={rawData} onError={onError} />
    </TemplateCardScreen>
  );
}

export function TransferVoucherPdfBody({
  rawData,
  onError,
  bookingId,
  pnr,
  supplierPnr,
}: DocumentBodyProps & { bookingId: number; pnr?: string; supplierPnr?: string }) {
  useOnFirstShow(() =>
    ancillaryEventTracker('VoucherShown', bookingId, getTransferReference({ pnr, supplierPnr })),
  );
  return (
    <TemplateCardScreen>
      <PdfDocumentCard rawData={rawData} onError={onError} />
    </TemplateCardScreen>
  );
}

export function LondonEyeTicketPdfBody({
  rawData,
  onError,
  bookingId,
}: DocumentBodyProps & { bookingId: number }) {
  useOnFirstShow(() => ancillaryEventTracker('LondonEyeShown', bookingId));
  return (
    <TemplateCardScreen>
      <View>
        <AlertBox
          type={AlertType.informative}
          title={getLocalizedValueFor('mobile_app.bookings.ancillaries.london_eye.informative.title')}
          body={getLocalizedValueFor('mobile_app.bookings.ancillaries.london_eye.informative.content')}
        />
        <PdfDocumentCard rawData={rawData} onError={onError} />
      </View>
    </TemplateCardScreen>
  );
}

export function AncillaryDocumentErrorBody({
  onMountLogEvent,
  ...error
}: DocumentErrorProps & { onMountLogEvent?: () => void }) {
  useOnFirstShow(() => onMountLogEvent?.());
  return <DocumentError {...error} />;
}

export function BoardingPassErrorBody({
  onPress,
  trackingParams,
}: {
  onPress: () => void;
  trackingParams?: AnalyticsParameters;
}) {
  useBoardingPassShown(BookingTrackingEventAction.Error, trackingParams);
  return (
    <DocumentError
      bodyKey="mobile_app.bookings.details.flight.boarding_passes.error.body"
      onPress={onPress}
    />
  );
}

/** Without parameters the booking is gone, and nothing is told. */
function useBoardingPassShown(action: BookingTrackingEventAction, trackingParams?: AnalyticsParameters) {
  const analytics = useAnalyticsTracker();
  useOnFirstShow(() => {
    if (trackingParams) {
      const event = { ...trackingParams, event_action: action };
      void analytics.log(BookingTrackingEventName.FlightBoardingPassShown, event);
    }
  });
}

type DocumentErrorProps = { bodyKey: TranslationKey; onPress: () => void };

const DocumentError = ({ bodyKey, onPress }: DocumentErrorProps) => (
  <MotionErrorScreen
    source="error"
    title={getLocalizedValueFor('mobile_app.bookings.details.document.error.title')}
    body={getLocalizedValueFor(bodyKey)}
    ctaTitleKey="mobile_app.bookings.details.document.error.cta"
    onPress={onPress}
  />
);
