import { act, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import { FlightClassWarningModal } from './FlightClassWarningModal';

test('every opening counts as a page view; closing the sheet agrees to nothing', async () => {
  const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
  const agree = jest.fn();
  const dismiss = jest.fn();
  const warning = (isVisible: boolean) => (
    <FlightClassWarningModal isVisible={isVisible} onPrimaryCtaPress={agree} onDismiss={dismiss} />
  );
  const { rerender } = await renderWithProviders(warning(true));
  await rerender(warning(false));
  await rerender(warning(true));
  const pageShown = ['page_shown', { app_screen_name: 'flex_dates_alert', event_label: 'class' }];
  expect(log.mock.calls).toEqual([pageShown, pageShown]);

  await act(async () => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect([agree.mock.calls.length, dismiss.mock.calls.length]).toEqual([0, 1]);
});
