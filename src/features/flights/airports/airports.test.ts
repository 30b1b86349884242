import { networkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { HintaroNetworkingClientServiceProvider } from '../../../core/networking/endpoints/hintaroNetworkingClientServiceProvider';
import { _airportDetailsRepository } from './getAirportDetails';
import { _locationDetailsService } from './locationDetailsService';

const airport = {
  type: 'Airport',
  id: 'FCO',
  code: 'FCO',
  name: 'Fiumicino',
  location: 'Rome',
  additionalInfo: 'Italy',
  countryCode: 'IT',
};

function aService(reply: unknown) {
  const client = { get: jest.fn().mockResolvedValue(reply) };
  const ask = (query: Parameters<typeof _locationDetailsService>[4]) =>
    _locationDetailsService(
      { getLanguage: () => 'en' },
      HintaroNetworkingClientServiceProvider,
      client,
      networkingClientOptionsBuilder,
      query,
    );
  return { client, ask };
}

test('asks for the given codes alone', async () => {
  const { client, ask } = aService([{ type: 'City', id: 1001, name: 'Rome' }]);
  await expect(ask({ airports: ['FCO', 'LHR'], cities: [] })).resolves.toMatchObject([
    { id: '1001', name: 'Rome' },
  ]);
  expect(client.get).toHaveBeenCalledWith(
    expect.anything(),
    [],
    [
      { key: 'languageCode', value: 'en' },
      { key: 'airports', value: 'FCO,LHR' },
      { key: 'cities', value: '' },
    ],
    expect.anything(),
  );
});

test('airports become places by their code', async () => {
  const { ask } = aService([airport, { ...airport, type: 'Tag', code: 'L1' }]);
  await expect(_airportDetailsRepository(ask, {})).resolves.toEqual({
    FCO: {
      displayTitle: 'Rome (FCO) - Fiumicino',
      displaySubtitle: 'Italy',
      name: 'Fiumicino',
      code: 'FCO',
      country: 'IT',
      city: 'Rome',
      type: 'airports',
      children: [],
    },
  });
  await expect(_airportDetailsRepository(aService('').ask, {})).resolves.toBeUndefined();
});
