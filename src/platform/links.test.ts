import { Linking } from 'react-native';
import { links } from './links';

test('the way back from signing in is no link for the app', async () => {
  const way = 'vantoro://signin?code=secret&state=1';
  const offer = 'https://secure.vantoro.example/account/orders/1';
  const getInitialURL = jest.spyOn(Linking, 'getInitialURL');
  expect(await links.getInitialAddress()).toBeNull();
  getInitialURL.mockResolvedValue(way);
  expect(await links.getInitialAddress()).toBeNull();
  getInitialURL.mockResolvedValue(offer);
  expect(await links.getInitialAddress()).toBe(offer);

  const listener = jest.fn();
  const addEventListener = jest.spyOn(Linking, 'addEventListener');
  links.subscribe(listener);
  const [, deliver] = addEventListener.mock.calls[0];
  deliver({ url: way });
  deliver({ url: offer });
  expect(listener.mock.calls).toEqual([[offer]]);
});
