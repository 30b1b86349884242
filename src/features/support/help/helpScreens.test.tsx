import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { networkStore } from '../../../app/connectivity/networkStore';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys as Keys } from '../../../core/config/firebaseRemoteConfigKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { bookingsStore, initialState } from '../../../core/stores/bookingsStore';
import { userStore } from '../../../core/stores/userStore';
import { ContactInfo } from '../../../core/user/contactInfo';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { AccountIdentifiers, SignInPlatform, User } from '../../../core/user/user';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { linkOpener } from '../../../platform/linkOpener';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aBooking, aTrip } from '../../trips/tripBuilders';
import type { TripListItem } from '../../trips/tripRecords';
import BookingHowCanWeHelpContainer from './BookingHowCanWeHelpContainer';
import BookingsHelpContainer from './BookingsHelpContainer';
import CannotFindBookingContainer from './CannotFindBookingContainer';
import NeedHelpContainer from './NeedHelpContainer';
import NeedHelpScreen from './NeedHelpScreen';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true);
const open = jest.spyOn(linkOpener, 'open').mockResolvedValue();

const configure = (values: Record<string, string | boolean> = {}) =>
  remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [Keys.IsChatEligible]: true,
    [Keys.IsCantFindMyBookingEnabled]: true,
    ...values,
  });
const hold = (data: TripListItem[] | undefined, state = {}, areTripsMissing = false) =>
  bookingsStore.setState({ tripList: { data, isLoading: false, ...state }, areTripsMissing });
const signIn = (platform: SignInPlatform = SignInPlatform.email) =>
  userStore.setState({
    user: new Resource(
      new User(
        new AccountIdentifiers(),
        platform,
        new PersonalDetails(),
        new ContactInfo(undefined, undefined, 'g@x.example'),
      ),
    ),
  });

const show = (Screen: ComponentType<never>, params?: object) =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="ChatScreen" component={Screen as never} initialParams={params as never} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const contact = (id: number) => ({ bookingId: String(id), contactEmail: aBooking().contact.email });

beforeEach(async () => {
  jest.clearAllMocks();
  await configure();
  bookingsStore.setState(initialState, true);
  networkStore.setState({ hasConnection: true });
  signIn();
});

test('answers by product open their pages', async () => {
  hold([]);
  await show(NeedHelpContainer);
  const answers = ['Flights', 'Flight + Hotel', 'Hotels', 'Car hire', 'London Eye'];
  expect(answers.map((title) => screen.getByText(title))).toHaveLength(answers.length);
  expect(screen.getAllByTestId(/^item#/)).toHaveLength(answers.length + 1);
  await press('Hotels');
  expect(log).toHaveBeenLastCalledWith('faq_cta_clicked', {
    app_screen_name: 'Need_Help',
    event_action: 'H',
  });
  expect(open).toHaveBeenCalledWith(expect.stringContaining('product=hotels'));
});

test.each([
  ['a single page has answers about everything', '{"en":[{"key":"cruises","url":"https://a.example"}]}', 1],
  ['a language without a list', '{"en":7}', 0],
])('%s', async (_name, value, count) => {
  await configure({ [Keys.NeedHelpProducts]: value, [Keys.IsCantFindMyBookingEnabled]: false });
  await show(NeedHelpContainer);
  expect(screen.queryAllByText('FAQ')).toHaveLength(count);
  expect(screen.queryAllByTestId(/^item#/)).toHaveLength(count);
  log.mockClear();
  if (count > 0) {
    await press('FAQ');
    expect(log).not.toHaveBeenCalled();
    expect(open).toHaveBeenCalledWith('https://a.example');
  }
});

test.each([
  ['loaded and empty', [], {}, true],
  ['loaded, but for the orders', [], {}, false, true],
  ['loading', undefined, { isLoading: true }, false],
  ['failed', undefined, { error: 500 }, false],
  ['not asked for yet', undefined, {}, false],
])(
  'who has no trips reads what there will be: %s',
  async (_name, data, state, isShown, areTripsMissing = false) => {
    hold(data, state, areTripsMissing);
    await show(NeedHelpContainer);
    expect(screen.queryAllByText(/Once you’ve booked a trip/)).toHaveLength(isShown ? 1 : 0);
  },
);

test.each([
  ['the help page', NeedHelpContainer, 'Chat with us', 'Booking_List'],
  ['how can we help', BookingHowCanWeHelpContainer, 'Help with a booking', 'Contact_Reason'],
])(
  '%s leads to the chat about the one trip, or to the choice among several',
  async (_n, Screen, row, trigger) => {
    hold([aTrip({ id: 7 })]);
    await show(Screen);
    await press(row);
    expect(navigate).toHaveBeenLastCalledWith('ChatScreen', {
      entryPoint: trigger,
      bookingIdsContacts: [contact(7)],
    });
    for (const [trips, areTripsMissing] of [
      [[aTrip({ id: 7 }), aTrip({ id: 8 })], false],
      [[aTrip({ id: 7 })], true],
    ] as const) {
      navigate.mockClear();
      await act(async () => hold([...trips], {}, areTripsMissing));
      await press(row);
      expect(navigate).toHaveBeenLastCalledWith('BookingsHelpScreen', { screenTrigger: trigger });
    }
  },
);

test('a chosen trip opens the chat about it', async () => {
  const legacy = aBooking({ id: 8, contact: { name: 'Giulia' } as never });
  hold([aTrip({ id: 7 }), aTrip({ id: 8, legacy })]);
  await show(BookingsHelpContainer, { screenTrigger: 'Contact_Reason' });
  await act(async () => hold([aTrip({ id: 7 }), aTrip({ id: 8, legacy })], { error: 500 }));
  await fireEvent.press(screen.getByTestId('BookingCardBookingsHelpListItem#8'));
  expect(navigate).toHaveBeenCalledWith('ChatScreen', {
    entryPoint: 'Chat_Booking_Choice',
    bookingIdsContacts: [{ bookingId: '8', contactEmail: '' }],
  });
  expect(log.mock.calls).toEqual([
    ['chat_booking_choice_shown', { event_label: 'Contact_Reason' }],
    [
      'chat',
      {
        event_action: 'booking_card',
        event_label: 'click',
        app_screen_name: 'Chat_Booking_Choice',
        booking_id: '8',
        booking_status: legacy.status,
      },
    ],
  ]);
});

test.each([
  [SignInPlatform.email, true],
  [SignInPlatform.google, false],
])('trips of another address: the addresses of who signs in with %s', async (platform, canChangePassword) => {
  signIn(platform);
  await show(CannotFindBookingContainer);
  await press('Manage email addresses');
  expect(navigate).toHaveBeenCalledWith('EmailAndPasswordScreen', {
    canChangePassword,
    primaryEmail: 'g@x.example',
  });
  navigate.mockClear();
  await act(async () => userStore.setState({ user: new Resource() }));
  await press('Manage email addresses');
  expect(navigate).not.toHaveBeenCalled();
});

test('the help of a trip opens the chat about it, signed out too', async () => {
  userStore.setState({ user: new Resource() });
  const bookingIdsContacts = [contact(7)];
  await show(NeedHelpScreen as never, { bookingIdsContacts });
  expect(screen.getByText('Sign in to get help quicker.')).toBeOnTheScreen();
  await press('Chat with us');
  expect(log).toHaveBeenCalledWith('chat', {
    event_action: 'cta',
    event_label: 'chat_with_us',
    app_screen_name: 'Need_Help',
  });
  expect(navigate).toHaveBeenCalledWith('ChatScreen', { entryPoint: 'Need_Help', bookingIdsContacts });
});
