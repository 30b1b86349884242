import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../ui/components/chips/ChipWithIconsAndLabels';
import type { IconName } from '../../../ui/components/icons/icons';
import { BookingProductType } from '../bookingRecords';

const icons: Readonly<Partial<Record<string, IconName>>> = {
  [BookingProductType.Flight]: 'flight',
  [BookingProductType.Hotel]: 'hotel',
  [BookingProductType.DynamicPackage]: 'flightHotel',
  [BookingProductType.Train]: 'train',
};

/** What was booked, as an icon. */
export function BookingProductChip({ productType }: { productType: BookingProductType }) {
  const icon = icons[productType];
  return (
    <ChipWithIconsAndLabels
      iconsAndLabels={icon ? [{ icon }] : []}
      type={ChipWithIconAndLabelType.light}
      touchableDisabled
      testID="Product"
    />
  );
}
