import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { isUnanswered } from '../../../core/networking/client/networkFailure';
import { jwtTokenUUIDProvider } from '../../../core/networking/tokens/jwTokenUUIDProvider';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { Address, Country, Phone, PhonePrefix } from '../../../core/user/contactInfo';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aFlightOffer, aFlightPrice } from '../../flights/flightBuilders';
import { CheckoutContactInfo } from './checkoutContactInfo';
import { CheckoutFare, CheckoutFareRank } from './checkoutFare';
import { createFlightCartService } from './createFlightCartService';
import { FlightCartConfigurationAdapter } from './flightCartConfigurationAdapter';
import { TravelDocument, Traveller } from './traveller';

const client = { get: jest.fn(), post: jest.fn(), put: jest.fn(), delete: jest.fn() };
const service = createFlightCartService(client);
const uuid = jest.spyOn(jwtTokenUUIDProvider, 'get');
const family = { adultsNumber: 2, children: [{ age: 1 }, { age: 5 }, { age: null }] };

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.resetAllMocks();
  uuid.mockResolvedValue('uuid-1');
  jest.spyOn(localNetworkUtility, 'getIPAddress').mockResolvedValue('10.0.0.1');
});

test.each([
  ['STD', null],
  ['CORVANTA_PLUS', { id: 'CORVANTA_PLUS' }],
])('a new cart at the price %s', async (priceType, program) => {
  client.post.mockResolvedValue({ cartId: 'cart-1' });
  expect(await service.createEmpty(family, 'EUR', 'search-1', priceType)).toBe('cart-1');
  const [endpoint, path, , options, body] = client.post.mock.calls[0];
  expect(endpoint).toMatchObject({ domain: 'qortiv', path: '/cart-api/carts/v1' });
  expect([path, options.uuid, typeof options.apiKey]).toEqual([[], undefined, 'string']);
  expect(body).toMatchObject({
    travellers: [
      { type: 'INFANT', age: 1 },
      { type: 'CHILD', age: 5 },
      { type: 'INFANT', age: null },
      { type: 'ADULT', age: null },
      { type: 'ADULT', age: null },
    ],
    user: { currency: 'EUR', ipAddress: '10.0.0.1', uuid: 'uuid-1' },
    touchPoint: 'SHOPPING_FLIGHT_APP',
    actionId: 'search-1',
    tracingInfo: { productCategory: 'F' },
    program,
  });
});

// Holds in every time zone. Run it with TZ set to America/Los_Angeles, too.
test('travellers are sent with the days that they typed', async () => {
  const born = Date.UTC(1990, 4, 17) / 1000;
  const italy = new Country('Italy', 'IT', '');
  await service.addTravellers(
    [
      new Traveller(
        new PersonalDetails('F', 'Ada', 'Rossi', undefined, born),
        new TravelDocument(italy, 'PA', 'AB1', italy, undefined, Date.UTC(2030, 0, 1) / 1000),
      ),
      new Traveller(new PersonalDetails('M', 'Leo', 'Rossi', undefined, 0)),
      new Traveller(new PersonalDetails('M', 'Ugo', 'Rossi')),
    ],
    'cart-1',
  );
  const [endpoint, path, options, body] = client.put.mock.calls[0];
  expect([endpoint.name, path, options.uuid]).toEqual([
    'CartAddTravellers',
    [{ key: ':cartId', value: 'cart-1' }],
    'uuid-1',
  ]);
  const document = {
    issueCountry: 'IT',
    issueDate: null,
    expiryDate: '2030-01-01',
    type: 'PA',
    number: 'AB1',
  };
  expect(body).toEqual([
    {
      id: 1,
      gender: 'F',
      name: 'Ada',
      surname: 'Rossi',
      dateOfBirth: '1990-05-17',
      nationality: 'IT',
      residentialCity: null,
      document,
    },
    {
      id: 2,
      gender: 'M',
      name: 'Leo',
      surname: 'Rossi',
      dateOfBirth: '1970-01-01',
      residentialCity: null,
      document: { issueDate: null, expiryDate: null },
    },
    {
      id: 3,
      gender: 'M',
      name: 'Ugo',
      surname: 'Rossi',
      dateOfBirth: null,
      residentialCity: null,
      document: { issueDate: null, expiryDate: null },
    },
  ]);
});

test('the contact goes out with its phone and address', async () => {
  const phone = new Phone(new PhonePrefix('+39', 'IT', ''), '3331234567');
  const address = new Address('Via Roma', '1', '00100', 'Rome', new Country('Italy', 'IT', ''));
  await service.addContactInfo(
    new CheckoutContactInfo('Ada', 'Rossi', 'ada@mail.example', phone, address),
    'cart-1',
  );
  expect(client.post.mock.calls[0][4]).toEqual({
    name: 'Ada',
    surname: 'Rossi',
    email: 'ada@mail.example',
    isTraveller: true,
    phone: { prefix: '+39', countryCode: 'IT', number: '3331234567' },
    address: {
      streetName: 'Via Roma',
      streetNumber: '1',
      city: 'Rome',
      postCode: '00100',
      countryIsoCode: 'IT',
    },
  });
});

const refused = { status: 410, errorType: 'NetworkServiceError', data: {} };
test.each([
  ['a cart without an id', () => service.createEmpty(family, 'EUR', 's', 'STD'), async () => ({}), 1000],
  ['a flight that the cart leaves out', () => service.addFlight(aFlightOffer(), 'c'), async () => [], 1000],
  [
    'a flight that is gone',
    () => service.addFlight(aFlightOffer(), 'c'),
    async () => Promise.reject(refused),
    410,
  ],
  ['a quotation that is refused', () => service.quote('c'), async () => Promise.reject(refused), refused],
])('%s is a failure', async (_, ask, answer, failure) => {
  client.post.mockImplementation(answer);
  await expect(ask()).rejects.toEqual(failure);
});

test.each([
  ['quotation', () => service.quote('c')],
  ['contact', () => service.addContactInfo(new CheckoutContactInfo('Ada'), 'c')],
  ['travellers', () => service.addTravellers([new Traveller()], 'c')],
  ['removed fare', () => service.removeFare({ cartProductId: 'p' }, 'c')],
])('%s: the login page of a Wi-Fi is no answer of the cart', async (_, send) => {
  for (const method of [client.post, client.put, client.delete]) {
    method.mockResolvedValue('<!doctype html><title>Welcome on board</title>');
  }
  expect(await send().catch(isUnanswered)).toBe(true);
});

test('a fare is added at the price that was shown', async () => {
  client.post.mockResolvedValue([{ productId: 'product-1' }]);
  const price = { currencyCode: 'EUR', amountAsNumber: 4550, decimalDigits: 2 };
  const total = aFlightPrice({ amountAsNumber: 14_550 });
  const flexible = CheckoutFareRank.flexible;
  await service.addFare(
    new CheckoutFare('fare-1', null, 'Flex', price, total, flexible, true, null, null),
    'cart-1',
  );
  expect(client.post.mock.calls[0][4]).toEqual([
    {
      type: 'FLEXIFARE',
      detail: { cvtId: 'fare-1', ancillary: { label: 'Flex' } },
      cost: { amount: { value: 4550, scale: 2, currency: 'EUR' } },
    },
  ]);
});

test('fares are asked for by cart, and can be missing', async () => {
  client.get.mockResolvedValue({ products: {} });
  expect(await service.getFares('cart-1')).toBeNull();
  expect(client.get.mock.calls[0][2]).toEqual([
    { key: 'cartId', value: 'cart-1' },
    { key: 'productType', value: 'FLEXIFARE' },
  ]);
  await service.removeFare({ cartProductId: 'product-1' }, 'cart-1');
  expect(client.delete.mock.calls[0][3]).toEqual(['product-1']);
});

test('what a cart has to know: the same name means a field of the contact or of a traveller', () => {
  const adapter = new FlightCartConfigurationAdapter();
  const nobody = {
    mandatoryPersonalDetailFields: [],
    mandatoryTravelDocumentFields: [],
    allowedDocumentTypes: [],
  };
  expect(adapter.adapt({})).toBeNull();
  expect(
    adapter.adapt({
      contact: { requiredDetails: ['EMAIL', 'NATIONALITY', 'CITY', 'SHOE_SIZE'] },
      traveller: {
        requiredDetails: {
          ADULT: [
            { fieldType: 'NAME' },
            { fieldType: 'NATIONALITY' },
            { fieldType: 'DOCUMENT_TYPE', allowedValues: [{ id: 'PA' }, { id: 'XX' }, { id: 'DNI' }] },
          ],
        },
      },
    }),
  ).toEqual({
    contact: { mandatoryBaseFields: ['EMAIL'], mandatoryAddressFields: ['NATIONALITY', 'CITY'] },
    travellers: {
      adult: {
        mandatoryPersonalDetailFields: ['NAME'],
        mandatoryTravelDocumentFields: ['NATIONALITY', 'DOCUMENT_TYPE'],
        allowedDocumentTypes: ['PA', 'DNI'],
      },
      child: nobody,
      infant: nobody,
    },
  });
});
