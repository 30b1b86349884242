import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IllustrationName } from '../../../../ui/components/illustrations/illustrations';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import { useUrlNavigation } from '../../details/useUrlNavigation';
import type { CheckInProcedure, ReservationDataField } from '../../tripRecords';
import { localizePlaceholderText } from '../getLocalizedValueForPlaceholderMap';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import { CheckInContent } from './CheckInContent';

const BUTTON_AREA_HEIGHT = 96;

type Props = {
  procedure: CheckInProcedure;
  title: string;
  /** The words on the way to the airline's site. */
  cta?: string;
  image?: IllustrationName;
  topDisclaimer?: ReactNode;
  bottomDisclaimer?: ReactNode;
  onCTAPressTracking?: () => void;
};

const toField = (field: ReservationDataField | undefined) =>
  field && { title: localizePlaceholderText(field.title), value: field.value };

/** Copies what the airline asks for, and opens its site. */
export function BookingFlightCredentialsContainer({ procedure, cta, onCTAPressTracking, ...texts }: Props) {
  const { reservationData, checkInUrl } = procedure;
  const { bottom } = useSafeAreaInsets();
  const hasCta = Boolean(checkInUrl && cta);
  // Who has copied something goes to the airline next: the way there stays free.
  const [copy, toast] = useCopyToastOverlay(hasCta ? bottom + BUTTON_AREA_HEIGHT : undefined);
  const [openSite] = useUrlNavigation(checkInUrl?.url, [procedure]);
  return (
    <View style={styles.screen}>
      <CheckInContent
        {...texts}
        pnr={toField(reservationData.pnr)}
        email={toField(reservationData.email)}
        surname={toField(reservationData.lastName)}
        firstName={toField(reservationData.firstName)}
        cta={
          checkInUrl && cta
            ? {
                title: cta,
                action: () => {
                  onCTAPressTracking?.();
                  openSite();
                },
              }
            : undefined
        }
        onCopy={(value) => {
          webCheckInAnalyticsHelper.trackWebCheckInCopyValue();
          copy(value);
        }}
      />
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
