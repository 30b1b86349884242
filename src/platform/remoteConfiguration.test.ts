import AsyncStorage from '@react-native-async-storage/async-storage';
import { remoteConfiguration } from './remoteConfiguration';

const settings = {
  address: 'https://values.example/all',
  minimumFetchIntervalMillis: 0,
  fetchTimeoutMillis: 60_000,
  longestWaitMillis: 20,
};
const later = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

beforeEach(async () => {
  await AsyncStorage.clear();
  await remoteConfiguration.setDefaults({ colour: 'blue' });
  await remoteConfiguration.setConfigSettings(settings);
});

test('values that come in time hold at once, late ones from the next start on', async () => {
  const answer = async (colour: string, delay: number) => {
    await later(delay);
    return { ok: true, json: async () => ({ colour }) } as Response;
  };
  const fetchSpy = jest.spyOn(globalThis, 'fetch');

  fetchSpy.mockReturnValue(answer('red', 40));
  await expect(remoteConfiguration.fetchAndActivate()).rejects.toThrow('in time');
  await later(40);
  expect(remoteConfiguration.getString('colour')).toBe('blue');

  await remoteConfiguration.setConfigSettings(settings);
  expect(remoteConfiguration.getString('colour')).toBe('red');

  fetchSpy.mockReturnValue(answer('green', 0));
  await remoteConfiguration.fetchAndActivate();
  expect(remoteConfiguration.getString('colour')).toBe('green');
});
