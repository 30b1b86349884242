import '../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { NetworkingClientWithCache } from '../../core/networking/client/networkingClientWithCache';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { LocalizedStrings } from '../../localization/localizedStrings';
import { CallCenterProductType } from '../../navigation/callCenterProductType';
import { linkOpener } from '../../platform/linkOpener';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { BookingAssistanceModal } from './BookingAssistanceModal';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const open = jest.spyOn(linkOpener, 'open').mockResolvedValue();
const get = jest.spyOn(NetworkingClientWithCache.prototype, 'get');
const reply = { contacts: [{ value: '01 999 123', hours: '9 to 7', cost: 'free' }] };

const modal = (visible: boolean) => (
  <BookingAssistanceModal
    visible={visible}
    productType={CallCenterProductType.holidays}
    onClose={jest.fn()}
  />
);
const events = () =>
  log.mock.calls.map(([, parameters]) => `${parameters?.event_action} ${parameters?.category}`);

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => jest.clearAllMocks());

test('asks when it opens, tries again after a failure, and dials', async () => {
  jest.spyOn(LocalizedStrings, 'getLanguage').mockReturnValue('de');
  const { rerender } = await renderWithProviders(modal(false));
  expect(get).not.toHaveBeenCalled();

  get.mockResolvedValueOnce({ contacts: [] });
  await act(async () => rerender(modal(true)));
  await act(async () => undefined);
  expect(Object.fromEntries(get.mock.calls[0][2].map(({ key, value }) => [key, value]))).toEqual({
    brand: 'vantoro',
    country: 'FR',
    locale: 'de',
    product: 'holidays',
    service_type: 'SALE',
    contact_type: 'PHONE_APP',
  });

  get.mockResolvedValueOnce(reply);
  await fireEvent.press(screen.getByText('Retry'));
  await act(async () => undefined);
  await fireEvent.press(screen.getByText('Call 01 999 123'));
  expect(open.mock.calls).toEqual([['tel:01999123']]);
  expect(events()).toEqual(['error to', 'retry to', 'success to', 'call to']);
});

test('a late answer of an earlier opening changes nothing', async () => {
  let answerFirst: (reply: object) => void = () => undefined;
  get.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  get.mockResolvedValueOnce(reply);
  const { rerender } = await renderWithProviders(modal(true));
  await rerender(modal(false));
  await act(async () => rerender(modal(true)));
  await act(async () => answerFirst({ contacts: [] }));
  expect(screen.getByText('Call 01 999 123')).toBeOnTheScreen();
});
