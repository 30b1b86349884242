import { StyleSheet, View } from 'react-native';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../../ui/components/chips/ChipWithIconsAndLabels';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { BookingProductType } from '../../bookingRecords';
import { BookingProductChip } from '../../list/BookingProductChip';
import { describeTravellers } from '../../list/describeTravellers';
import { useBookingDatesLabel } from '../../list/useBookingDatesLabel';
import type { TripStatus } from '../../tripRecords';
import { BookingTimelineBanner } from './BookingTimelineBanner';

type BookingTimelineHeaderProps = {
  id: number;
  startJourneyDate?: string;
  endJourneyDate?: string;
  productType?: BookingProductType;
  passengers?: number;
  tripStatus: TripStatus;
  onCopyIdPress: () => void;
  onCheckStatusPress: () => void;
};

export function BookingTimelineHeader({
  id,
  startJourneyDate,
  endJourneyDate,
  productType = BookingProductType.DynamicPackage,
  passengers = 0,
  tripStatus,
  onCopyIdPress,
  onCheckStatusPress,
}: BookingTimelineHeaderProps) {
  const dates = useBookingDatesLabel(startJourneyDate, endJourneyDate);
  const chip = { type: ChipWithIconAndLabelType.light, touchableDisabled: true };
  return (
    <ShadowView
      borderless
      type={ShadowType.shadow6}
      viewStyle={[styles.card, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
    >
      <View style={styles.chips}>
        <ChipWithIconsAndLabels
          {...chip}
          iconsAndLabels={[{ icon: 'calendar', label: dates }]}
          testID="Calendar"
        />
        <BookingProductChip productType={productType} />
        {passengers > 0 && (
          <ChipWithIconsAndLabels
            {...chip}
            iconsAndLabels={[{ icon: 'aIconsAccount', label: String(passengers) }]}
            accessibilityLabel={describeTravellers(String(passengers))}
            testID="Passenger"
          />
        )}
      </View>
      <BookingTimelineBanner
        bookingId={id}
        status={tripStatus}
        onCopyIdPress={onCopyIdPress}
        onCheckStatusPress={onCheckStatusPress}
      />
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingTop: LayoutDimensions.spacingHalf,
    paddingBottom: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  chips: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing3x,
  },
});
