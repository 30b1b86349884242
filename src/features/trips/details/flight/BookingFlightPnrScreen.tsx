import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { TemplateCardScreen } from '../../../../ui/components/layout/TemplateCardScreen';
import { Text } from '../../../../ui/components/Text';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { BookingFlightPnrType } from '../../bookingFlightPnrType';
import { type BookingFlightLeg, EMPTY_PROP_STR } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import type { BookingDetailsRoutes } from '../../routes';
import { ActionItem, ActionItemType } from '../ActionItem';
import { detailStyles } from '../detailStyles';
import { flatActionItem } from '../flatActionItem';
import { getDetailsTrackingParameters } from '../getDetailsTrackingParameters';
import { useBookedTrip } from '../useBookedTrip';

type Code = {
  field: keyof Pick<BookingFlightLeg, 'confirmationCode' | 'assistanceCode'>;
  titleKey: TranslationKey;
  labelKey: TranslationKey;
  descriptionKey: TranslationKey;
};

const codes: Record<BookingFlightPnrType, Code> = {
  [BookingFlightPnrType.ConfirmationCode]: {
    field: 'confirmationCode',
    titleKey: 'mobile_app.bookings.timeline.confirmation_code.title',
    labelKey: 'mobile_app.bookings.timeline.confirmation_code',
    descriptionKey: 'mobile_app.bookings.timeline.confirmation_code.description',
  },
  [BookingFlightPnrType.AssistanceCode]: {
    field: 'assistanceCode',
    titleKey: 'mobile_app.bookings.timeline.assistance_code.title',
    labelKey: 'mobile_app.bookings.timeline.assistance_code',
    descriptionKey: 'mobile_app.bookings.timeline.assistance_code.description',
  },
};

/** One reference code of a flight leg, to copy, with what it is for. */
export default function BookingFlightPnrScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsFlightPnrScreen'>>();
  const { bookingId, legId, pnrType = BookingFlightPnrType.ConfirmationCode } = params;
  const { booking, leg } = useBookedTrip(bookingId, legId);
  const analytics = useAnalyticsTracker();
  const [copy, toast] = useCopyToastOverlay();

  useLayoutEffect(() => {
    navigation.setOptions({ title: getLocalizedValueFor(codes[pnrType].titleKey) });
  }, [navigation, pnrType]);

  const copyCode = (code?: string) => {
    if (booking && leg) {
      void analytics.log(BookingTrackingEventName.FlightPnrCtaTap, {
        ...getDetailsTrackingParameters(booking, BookingTrackingAppScreen.BookingFlightDetails, leg),
        event_action: BookingTrackingEventAction.Copy,
      });
    }
    copy(code);
  };

  return (
    <>
      <TemplateCardScreen>
        {leg && <FlightPnrInfo type={pnrType} value={leg[codes[pnrType].field]} onCopy={copyCode} />}
      </TemplateCardScreen>
      {toast}
    </>
  );
}

type FlightPnrInfoProps = {
  type: BookingFlightPnrType;
  value?: string;
  onCopy: (value?: string) => void;
};

export function FlightPnrInfo({ type, value, onCopy }: FlightPnrInfoProps) {
  const { labelKey, descriptionKey } = codes[type];
  return (
    <View style={styles.info}>
      <ActionItem
        label={getLocalizedValueFor(labelKey)}
        content={value || EMPTY_PROP_STR}
        iconSource="code"
        action={ActionItemType.Copy}
        disabled={!value}
        style={flatActionItem}
        onPress={() => onCopy(value)}
      />
      <Text style={detailStyles.text}>{getLocalizedValueFor(descriptionKey)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ info: { marginBottom: LayoutDimensions.spacing4x } });
