import { Linking } from 'react-native';
import { launchAddress } from './launchAddress.android';
import { links } from './links';
import { awaitSignInReturn, takeSignInReturn } from './signInReturn';

let mockNewest: string | null = null;
jest.mock('expo-linking', () => ({
  getLinkingURL: () => mockNewest,
  clearInitialURL: () => {
    mockNewest = null;
  },
}));

test('Android: a link to an app that was ended in the background counts, not the one of its first start', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('first');
  mockNewest = 'second';
  expect([await launchAddress.read(), await launchAddress.read()]).toEqual(['second', 'first']);
  jest.restoreAllMocks();
});

test('the way back from signing in comes without its code, and not at all while the sign-in waits for it', async () => {
  const way = 'vantoro://signin?code=secret&state=1';
  const offer = 'https://secure.vantoro.example/account/orders/1';
  const getInitialURL = jest.spyOn(Linking, 'getInitialURL');
  expect(await links.getInitialAddress()).toBeNull();
  getInitialURL.mockResolvedValue(way);
  expect(await links.getInitialAddress()).toBe('vantoro://signin');
  expect([takeSignInReturn(), takeSignInReturn()]).toEqual([way, undefined]);
  getInitialURL.mockResolvedValue(offer);
  expect(await links.getInitialAddress()).toBe(offer);

  const listener = jest.fn();
  const addEventListener = jest.spyOn(Linking, 'addEventListener');
  links.subscribe(listener);
  const [, deliver] = addEventListener.mock.calls[0];
  await awaitSignInReturn(async () => deliver({ url: way }));
  expect(takeSignInReturn()).toBeUndefined();
  deliver({ url: way });
  deliver({ url: offer });
  expect(listener.mock.calls).toEqual([['vantoro://signin'], [offer]]);
});
