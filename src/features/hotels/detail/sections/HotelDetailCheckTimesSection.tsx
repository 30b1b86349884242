import { StyleSheet, View } from 'react-native';
import { localDeviceUtility } from '../../../../core/services/device/localDeviceUtility';
import { Skeleton, SkeletonBar } from '../../../../ui/components/loaders/Skeleton';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { CheckTimesDetail } from '../../../trips/details/CheckTimesDetail';
import type { TimeWindow } from '../../hotelDetailRecords';

type HotelDetailCheckTimesSectionProps = {
  isLoading: boolean;
  /** Unix seconds of the day in UTC, as the day was written. */
  departureDate: number;
  returnDate: number;
  checkIn?: TimeWindow;
  checkOut?: TimeWindow;
};

export function HotelDetailCheckTimesSection({
  isLoading,
  departureDate,
  returnDate,
  checkIn,
  checkOut,
}: HotelDetailCheckTimesSectionProps) {
  if (!checkIn || !checkOut) {
    return null;
  }
  return isLoading ? (
    <View testID="HotelDetailCheckTimesSectionSkeleton">
      <HotelDetailCheckTimesSectionkeleton />
    </View>
  ) : (
    <CheckTimesDetail
      departureDate={departureDate}
      returnDate={returnDate}
      checkIn={checkIn}
      checkOut={checkOut}
      style={styles.box}
      testID="HotelDetailCheckTimesSection"
    />
  );
}

export function HotelDetailCheckTimesSectionkeleton() {
  const margin = localDeviceUtility.getHorizontalMarginValueBasedOnScreenSize();
  const width = localDeviceUtility.getWindowWidth() / 2 - margin - GAP / 2;
  const row = (
    <View style={styles.row}>
      <SkeletonBar width={width} height={35} />
      <SkeletonBar width={width} height={35} />
    </View>
  );
  return (
    <Skeleton style={styles.skeleton}>
      {row}
      {row}
    </Skeleton>
  );
}

const GAP = LayoutDimensions.spacing10x;

const styles = StyleSheet.create({
  box: { marginVertical: 0, backgroundColor: Color.gray50 },
  skeleton: { gap: LayoutDimensions.spacing4x },
  row: { flexDirection: 'row', gap: GAP },
});
