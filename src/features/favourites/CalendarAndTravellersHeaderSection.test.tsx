import '../../app/registrationRoot';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { ChipWithIconAndLabelType } from '../../ui/components/chips/ChipWithIconsAndLabels';
import {
  CalendarAndTravellersHeaderSection,
  type CalendarAndTravellersHeaderSectionProps,
} from './CalendarAndTravellersHeaderSection';

const onTravellersPress = jest.fn();
const show = (changes: Partial<CalendarAndTravellersHeaderSectionProps>) =>
  renderWithProviders(
    <CalendarAndTravellersHeaderSection
      searchProductType="hotel"
      departureDate={new Date(2030, 5, 12).getTime() / 1000}
      returnDate={new Date(2030, 5, 15).getTime() / 1000}
      isRoundTrip
      travellers={[{ adultsNumber: 2, children: [{ age: 4 }] }]}
      chipsType={ChipWithIconAndLabelType.primary}
      onDatePress={jest.fn()}
      onTravellersPress={onTravellersPress}
      {...changes}
    />,
  );

test('sums a search up, in numbers or in words', async () => {
  await show({});
  expect(screen.getByText('Wed, 12 Jun - Sat, 15 Jun')).toBeOnTheScreen();
  expect(screen.getByText('3')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: '3 guests, 1 room' }));
  expect(onTravellersPress).toHaveBeenCalledTimes(1);
  await show({ expandedTravellers: true, isRoundTrip: false });
  expect(screen.getByText('Wed, 12 Jun')).toBeOnTheScreen();
  expect(screen.getByText('3 guests, 1 room')).toBeOnTheScreen();
});
