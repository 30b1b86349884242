import AsyncStorage from '@react-native-async-storage/async-storage';
import { createSlicedStore } from '../../../core/stores/createStore';
import { aTrip } from '../../trips/tripBuilders';
import { appStore } from '../appStore';
import {
  type AppStoreRatingSlice,
  createAppStoreRatingActions,
  createAppStoreRatingSlice,
} from './appStoreRatingSlice';
import { askForStoreRating } from './askForStoreRating';
import { CorvantaStoreRatingBookingsChecker } from './corvantaStoreRatingBookingsChecker';
import { CorvantaStoreRatingHelper, storeRatingHelper } from './storeRatingHelper';
import { URLOpener } from './urlOpener';

const DAY = 24 * 60 * 60;
const now = 30000 * DAY;
const dates = {
  now: () => now,
  getDaysInBetween: (a: unknown, b: unknown) => Math.floor((Number(b) - Number(a)) / DAY),
};
const recordError = jest.fn();

type Rules = { rules?: unknown; addresses?: string; isContent?: boolean };

function start({ rules, addresses = '{}', isContent = true }: Rules) {
  const open = jest.fn().mockResolvedValue(undefined);
  const opener = new URLOpener(
    { getConfigBasedOnDeviceLanguage: (json) => JSON.parse(json).en },
    { open },
    { recordError },
  );
  const helper = new CorvantaStoreRatingHelper(
    { getConfigurationAsJson: () => rules, getConfigurationAsString: () => addresses },
    opener,
    { requestAndTrack: jest.fn() },
    { hasAPositiveExperience: () => isContent },
    dates,
    undefined,
    { recordError },
  );
  const store = createSlicedStore<AppStoreRatingSlice>(
    createAppStoreRatingSlice(createAppStoreRatingActions(helper, dates, { recordError })),
  );
  return { helper, store, open };
}

const rules = {
  enabled: true,
  frequency: 30,
  touchPoints: [
    { name: 'navigation', enabled: true, trigger: 5 },
    { name: 'flightCheckout', enabled: true },
    { name: 'hotelCheckout', enabled: false },
  ],
};

beforeEach(() => recordError.mockClear());

test.each([
  ['never asked before', 'flightCheckout', 0, rules, true],
  ['31 days after the last question', 'flightCheckout', now - 31 * DAY, rules, true],
  ['30 days are too soon', 'flightCheckout', now - 30 * DAY, rules, false],
  ['switched off for this moment', 'hotelCheckout', 0, rules, false],
  ['no rule for this moment', 'dpCheckout', 0, rules, false],
  ['switched off', 'flightCheckout', 0, { ...rules, enabled: false }, false],
  ['no moment, as for a holiday', undefined, 0, rules, false],
] as const)('%s', async (_name, touchPoint, lastShown, given, isAsked) => {
  const { helper, store } = start({ rules: given });
  await helper.loadConfigurationFromRemote();
  store.setState({ lastShown });
  store.getState().showModal(touchPoint);
  expect(store.getState()).toMatchObject({ modalVisible: isAsked, lastShown: isAsked ? now : lastShown });
});

test.each([true, false])(
  'the sixth change of the screen asks who is content (%s), and counts anew',
  async (isContent) => {
    const { helper, store } = start({ rules, isContent });
    await helper.loadConfigurationFromRemote();
    const { onNavigationEvent } = store.getState();
    for (let change = 1; change <= 5; change += 1) {
      onNavigationEvent();
    }
    expect(store.getState()).toMatchObject({ navigationEvents: 5, modalVisible: false });
    onNavigationEvent();
    expect(store.getState()).toMatchObject({ navigationEvents: 0, modalVisible: isContent });
  },
);

test('rules that can’t be read never reach the traveller', async () => {
  const { helper, store } = start({ rules: { enabled: true, frequency: 1, touchPoints: 'none' } });
  await helper.loadConfigurationFromRemote();
  store.getState().onNavigationEvent();
  store.getState().showModal('flightCheckout');
  expect(store.getState()).toMatchObject({ navigationEvents: 1, modalVisible: false });
  expect(recordError.mock.calls.map(([, name]) => name)).toEqual([
    'AppStoreRating:onNavigationEvent',
    'AppStoreRating:showModal',
  ]);
});

test.each(['{}', 'no json', '{"en":{}}', '{"en":{"url":7}}'])(
  'a feedback form without a usable address (%s) is recorded, and nothing opens',
  (addresses) => {
    const { helper, open } = start({ addresses });
    helper.openFeedbackForm();
    expect(open).not.toHaveBeenCalled();
    expect(recordError).toHaveBeenCalledTimes(1);
  },
);

test('an address that the phone can’t open is recorded', async () => {
  const { helper, open } = start({ addresses: '{"en":{"url":"https://surveys.example"}}' });
  open.mockRejectedValue(new Error('no browser'));
  helper.openFeedbackForm();
  await new Promise(process.nextTick);
  expect(open).toHaveBeenCalledWith('https://surveys.example');
  expect(recordError).toHaveBeenCalledTimes(1);
});

test.each([
  ['signed out', false, 'PAYMENT_NEEDED', true],
  ['a payment is missing', true, 'PAYMENT_NEEDED', false],
  ['money is on its way back', true, 'REFUND_CREATED', false],
  ['all is well', true, 'CONFIRMED', true],
])('a positive experience: %s', (_name, isSignedIn, status, expected) => {
  const tripList = { data: [{ ...aTrip(), legacy: { status } }], isLoading: false };
  const checker = new CorvantaStoreRatingBookingsChecker(
    { getState: () => ({ tripList }) } as never,
    { getState: () => ({ user: { hasData: () => isSignedIn } }) } as never,
  );
  expect(checker.hasAPositiveExperience()).toBe(expected);
});

test('the device keeps the count and the time of the last question, and a booking asks for its product', async () => {
  await appStore.restored;
  storeRatingHelper.configuration = { ...rules, frequency: 1 };
  askForStoreRating('holiday');
  expect(appStore.getState().modalVisible).toBe(false);
  askForStoreRating('flight');
  const { modalTouchPoint, lastShown } = appStore.getState();
  expect(modalTouchPoint).toBe('flightCheckout');
  expect(JSON.parse((await AsyncStorage.getItem('app-store')) ?? '')).toEqual({
    state: { navigationEvents: 0, lastShown },
    version: 0,
  });
});
