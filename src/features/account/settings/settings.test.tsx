import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { userStore } from '../../../core/stores/userStore';
import { ContactInfo } from '../../../core/user/contactInfo';
import { DevScreenNavigationHelper } from '../../../devtools/devScreenNavigationHelper';
import { notificationPermission } from '../../../platform/notificationPermission';
import { widgetManager } from '../../../platform/widgetManager';
import { anAccountOwner } from '../accountBuilders';
import AboutTheAppScreen from './AboutTheAppScreen';
import LanguageAndCountryScreen from './LanguageAndCountryScreen';
import NotificationSettingsScreen from './NotificationSettingsScreen';
import TravelWidgetsScreen from './TravelWidgetsScreen';

const check = jest.spyOn(notificationPermission, 'check');
const request = jest.spyOn(notificationPermission, 'request').mockResolvedValue('granted');
const openSettings = jest.spyOn(notificationPermission, 'openSettings').mockResolvedValue();

beforeEach(() => jest.clearAllMocks());
const press = async (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

describe('notifications', () => {
  test('are turned on by the system’s question, and the screen says so', async () => {
    check.mockResolvedValue('denied');
    await renderWithProviders(<NotificationSettingsScreen />);
    expect(screen.getByText('OFF')).toBeOnTheScreen();
    check.mockResolvedValueOnce('denied').mockResolvedValue('granted');
    await press('Turn on notifications');
    expect(request).toHaveBeenCalledTimes(1);
    expect(screen.getByText('ON')).toBeOnTheScreen();

    // Now only the settings can turn them off. A state that can't be read leaves the last one standing.
    check.mockRejectedValue(new Error('busy'));
    await press('Go to settings');
    expect(openSettings).toHaveBeenCalledTimes(1);
    expect(screen.getByText('ON')).toBeOnTheScreen();
  });
});

test('the language is changed in the device’s settings', async () => {
  const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log');
  jest.spyOn(languageAndCountryHelper, 'getCountry').mockReturnValue('ZZ');
  await renderWithProviders(<LanguageAndCountryScreen />);
  expect(screen.getByText('English')).toBeOnTheScreen();
  expect(screen.getByText('Worldwide')).toBeOnTheScreen();
  await press('Change');
  await press('Continue');
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith('change_language_click', { event_action: 'continue' });
});

test('each widget has its own button', async () => {
  const place = jest.spyOn(widgetManager, 'placeWidget');
  await renderWithProviders(<TravelWidgetsScreen />);
  for (const button of screen.getAllByText('Install widget')) {
    await act(async () => fireEvent.press(button));
  }
  expect(place.mock.calls).toEqual([[widgetManager.InspireWidgetId], [widgetManager.BookingsWidgetId]]);
});

test.each([
  { who: 'a traveller', email: 'giulia@mail.example', seesBuild: false, opens: 0 },
  { who: 'staff', email: 'sales@corvanta.example', seesBuild: true, opens: 0 },
  { who: 'the app team', email: 'app@corvanta.example', seesBuild: true, opens: 1 },
])('the version means to $who what it should', async ({ email, seesBuild, opens }) => {
  const open = jest.spyOn(DevScreenNavigationHelper, 'navigateToDevScreen').mockReturnValue();
  const contactInfo = new ContactInfo(undefined, undefined, email);
  userStore.setState({ user: new Resource(anAccountOwner('Giulia', contactInfo)) });
  await renderWithProviders(<AboutTheAppScreen />);
  expect(screen.queryByText(/^v\S+ \(\S+\)$/) !== null).toBe(seesBuild);
  await press('Version');
  expect(open).toHaveBeenCalledTimes(opens);
});
