import { BusinessProfileType } from '../../../../core/config/marketVocabulary';
import { hasKnownErrorCodesArrayData } from '../../../../core/networking/client/hasKnownErrorCodes';
import { getHotelDetailAccommodationQueryParameters } from './accommodation';
import { _adaptPricingError, _adaptRoomSelectionError } from './adaptHotelDetailErrors';
import { _getCreatePricingRequestBody, getCreatePricingTravellerGroupsRequestBody } from './createPricing';
import { _getRoomsPricingRepository } from './getRoomsPricing';
import { HotelDetailRoomPricingError } from './hotelDetailRequests';
import { _hotelDetailUuidGenerator } from './hotelDetailUuidGenerator';

const market = { getBusinessProfile: (type?: string) => `profile of ${type}` };
const stay = { hotelId: 7, departureDate: '2030-06-12', returnDate: '2030-06-15' };

const describePricing = (searchId?: string) =>
  _getCreatePricingRequestBody(
    getCreatePricingTravellerGroupsRequestBody,
    () => BusinessProfileType.hotel,
    () => ({ currency: 'GBP' }),
    market,
    {
      ...stay,
      travellers: [
        { adultsNumber: 2, children: [] },
        { adultsNumber: 1, children: [{ age: 4 }, { age: 9 }] },
      ],
      searchId,
    },
  );

test('asks for the price of a stay', () => {
  expect(JSON.stringify(describePricing('12'))).toBe(
    JSON.stringify({
      searchParameters: {
        businessProfileId: 'profile of hotel',
        destination: { hotelIds: [7] },
        interval: { start: { date: '2030-06-12' }, end: { date: '2030-06-15' } },
        travellerGroups: [
          { adults: '2', childrenAges: [] },
          { adults: '1', childrenAges: [4, 9] },
        ],
        currency: 'GBP',
      },
      searchId: '12',
    }),
  );
  for (const none of [undefined, '', '0']) {
    expect(describePricing(none)).not.toHaveProperty('searchId');
  }
  expect(
    getHotelDetailAccommodationQueryParameters(stay.departureDate, stay.returnDate, market).map(
      ({ key, value }) => `${key}=${value}`,
    ),
  ).toEqual([
    'businessProfileId=profile of hotel',
    'searchType=HO',
    'checkIn=2030-06-12',
    'checkOut=2030-06-15',
  ]);
});

const { Generic, SoldOut } = HotelDetailRoomPricingError;

test.each([
  [
    { status: 404, data: { errors: ['PROPOSAL_NOT_FOUND'] } },
    { error: SoldOut, status: 404 },
  ],
  [
    { status: 500, data: { errors: ['OTHER'] } },
    { error: Generic, status: 500 },
  ],
  [new Error('The reply names no id'), { error: Generic, status: undefined }],
  [{ status: 1001 }, { status: 1001 }],
])('a pricing that fails with %j', async (failure, expected) => {
  const pricing = _getRoomsPricingRepository(
    async () => Promise.reject(failure),
    jest.fn(),
    (reason) => _adaptPricingError(hasKnownErrorCodesArrayData, reason),
    { ...stay, rooms: [], nights: 3, createPricingId: 'create', getPricingId: 'get' },
  );
  await expect(pricing).rejects.toEqual(expected);
});

test('tells a lost room from any other failure', () => {
  const adapt = (failure: unknown) => _adaptRoomSelectionError(hasKnownErrorCodesArrayData, failure);
  expect(adapt({ data: { errors: ['SELECTION_ERROR'] } })).toBe('selection_not_available');
  expect(adapt({ data: { errors: 'SELECTION_ERROR' } })).toBe('generic');
  expect(adapt(undefined)).toBe('generic');
});

test('the id of an action begins with that of its search', () => {
  let last = 0;
  const uuids = { generate: () => String(++last).repeat(36) };
  expect(_hotelDetailUuidGenerator(uuids, 's'.repeat(36)).actionId).toBe('s'.repeat(36) + '3'.repeat(9));
  expect(_hotelDetailUuidGenerator(uuids, '').appSearchId).toBe('4'.repeat(36));
});
