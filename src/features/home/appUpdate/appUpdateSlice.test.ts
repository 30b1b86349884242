/*
 * Runs the update check on a fresh store with small fakes for its services, and looks at the state
 * it leaves. The cases cover the comparison of versions, the contents of the prompt, and gates
 * that can't be read.
 */
import { createSlicedStore } from '../../../core/stores/createStore';
import {
  type AppUpdateSlice,
  createAppUpdateActions,
  createAppUpdateSlice,
  initialState,
} from './appUpdateSlice';

const log = jest.fn();

function check(version: string, gate: unknown, language = 'en') {
  const createActions = createAppUpdateActions(
    { getPlayStoreUrl: () => 'play', getAppStoreUrl: () => 'apple' },
    { getConfigurationAsJson: () => gate },
    { getAppVersion: () => version, isAndroid: () => false },
    { getCurrentDisplayedLanguageCode: () => language },
    { log },
  );
  const store = createSlicedStore<AppUpdateSlice>(createAppUpdateSlice(createActions));
  // Starts from the opposite of the initial state, so a check that left the store untouched would
  // fail the cases that expect no update.
  store.setState({ isUpdateAvailable: true });
  store.getState().checkForAppUpdates();
  return store.getState();
}

const isUpdateDue = (version: string, minimum: string) =>
  check(version, { min_app_version: minimum }).isUpdateAvailable;

// Parts compare as numbers, so 5.9.0 is below 5.10.0, and a release candidate is below its
// release.
test.each([
  ['5.2.9', '5.3.0', true],
  ['5.9.0', '5.10.0', true],
  ['5.3.0', '5.3.0', false],
  ['5.3.0.debug', '5.3.0', false],
  ['6.0.0', '5.99.99', false],
  ['5.3.0-rc.1', '5.3.0', true],
  ['5.3.0-rc.2', '5.3.0-rc.10', true],
  ['5.3.0', '5.3.0-rc.1', false],
])('version %s against the lowest %s: update due is %s', (version, minimum, expected) => {
  expect(isUpdateDue(version, minimum)).toBe(expected);
  expect(log).not.toHaveBeenCalled();
});

test('the prompt gets the message of the displayed language and the store of the phone', () => {
  const gate = { min_app_version: '5.3.0', force_update: true, update_message: { de: 'Neu!' } };
  expect(check('5.0.0', gate, 'de')).toMatchObject({
    isUpdateAvailable: true,
    isForcedUpdated: true,
    updateMessage: 'Neu!',
    storeUrl: 'apple',
  });
  // The gate has no French text, and no other language steps in.
  expect(check('5.0.0', gate, 'fr').updateMessage).toBeNull();
  expect(check('5.0.0', {})).toMatchObject(initialState);
});

// The first version lacks its third part and fails in the comparison; the other two gates fail
// while being read.
test.each([
  ['5.3', { min_app_version: '6.0.0' }],
  ['5.3.0', { min_app_version: 6 }],
  ['5.3.0', null],
])('a gate that can’t be read lets version %s pass and is logged (%j)', (version, gate) => {
  expect(check(version, gate)).toMatchObject(initialState);
  expect(log).toHaveBeenCalledWith('app_update_fetch_error', expect.anything());
});

beforeEach(() => log.mockClear());
