import '../../../app/registrationRoot';
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { CheckTimesDetail } from './CheckTimesDetail';

test('says when guests come and leave, on the days that were written', async () => {
  await renderWithProviders(
    <CheckTimesDetail
      departureDate={Date.UTC(2030, 5, 12, 23, 30) / 1000}
      returnDate="2030-06-15"
      checkIn={{ from: '15:00' }}
      checkOut={{ from: '07:00', to: '11:00' }}
    />,
  );
  for (const text of ['Wed, 12 Jun', 'from 15:00', 'Sat, 15 Jun', '07:00 - 11:00']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});
