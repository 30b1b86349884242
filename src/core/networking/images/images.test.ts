import { networkingClientOptionsBuilder } from '../client/networkingClientOptionsBuilder';
import {
  _adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from './adaptCloudinaryImageToTargetSize';
import { _adaptPlaceImageToTargetSize } from './adaptPlaceImageToTargetSize';
import { getPlaceImagesByPlaceIds, imagesNetworkingClientServiceProvider } from './getPlaceImagesByPlaceIds';
import { PlaceIdType } from './placeImage';

const prefetch = jest.fn();
const sendNewLoggingEvent = jest.fn();
const host = 'https://images.corvanta.example';

const adapt = (
  pixelRatio: number,
  ...args: [string | undefined, TargetSizeType, typeof EcoCloudinaryConfiguration?, boolean?]
) =>
  _adaptCloudinaryImageToTargetSize(
    { getPixelSizeFor: (size) => Math.floor(size * pixelRatio) },
    prefetch,
    sendNewLoggingEvent,
    ...args,
  );

beforeEach(() => jest.clearAllMocks());

test('the first "upload/" asks for the size and form that the target needs', () => {
  const card = adapt(3, `${host}/upload/a/upload/b.jpg`, TargetSizeType.CARD);
  expect(card).toBe(`${host}/upload/w_1080,h_720,c_fill,f_auto,q_auto,g_auto/a/upload/b.jpg`);
  expect(prefetch).toHaveBeenCalledWith([{ uri: card }]);

  const thumbnail = adapt(
    2,
    `${host}/upload/b.jpg`,
    TargetSizeType.THUMBNAIL,
    EcoCloudinaryConfiguration,
    false,
  );
  expect(thumbnail).toBe(`${host}/upload/w_300,h_300,c_fill,f_auto,q_auto:eco,g_auto/b.jpg`);
  expect(prefetch).toHaveBeenCalledTimes(1);
});

test('without an address nothing is prefetched or logged', () => {
  expect(adapt(1, '', TargetSizeType.CARD)).toBeUndefined();
  const place = { id: { type: PlaceIdType.Tag, value: 'beach' } };
  expect(_adaptPlaceImageToTargetSize((...args) => adapt(1, ...args), place)).toBeUndefined();
  expect(prefetch).not.toHaveBeenCalled();
  expect(sendNewLoggingEvent).not.toHaveBeenCalled();
});

const placeIds = [
  { type: PlaceIdType.Hotel, value: 9 },
  { type: PlaceIdType.CityId, value: 3 },
  { type: PlaceIdType.IataCode, value: 'BCN' },
  { type: PlaceIdType.CityId, value: 7 },
];
const recordError = jest.fn();
const getImages = (post: jest.Mock) =>
  getPlaceImagesByPlaceIds(
    placeIds,
    true,
    imagesNetworkingClientServiceProvider,
    { post },
    networkingClientOptionsBuilder,
    { recordError },
  );

test('images of places are asked for and come back by kind', async () => {
  const post = jest.fn().mockResolvedValue({
    hotels: [{ id: 9, url: 'h' }],
    iatas: 'none',
    cities: [{ id: 3, url: 'c' }, null, { url: 'without id' }],
  });
  await expect(getImages(post)).resolves.toEqual([
    { id: { type: PlaceIdType.CityId, value: 3 }, url: 'c' },
    { id: { type: PlaceIdType.Hotel, value: 9 }, url: 'h' },
  ]);
  const [endpoint, , , options, request] = post.mock.calls[0];
  expect(endpoint).toMatchObject({ domain: 'staticDB', cacheExpirationInMinutes: 1051200 });
  expect(options.skipCache).toBe(true);
  expect(request).toEqual({
    fallbacks: true,
    cities: [3, 7],
    iatas: ['BCN'],
    tags: [],
    countries: [],
    hotels: [9],
  });
});

test('a failed request is recorded and gives nothing', async () => {
  const post = jest.fn().mockRejectedValue({ status: 500 });
  await expect(getImages(post)).resolves.toBeUndefined();
  expect(recordError).toHaveBeenCalledWith({ status: 500 }, 'getPlaceImagesByPlaceIds', {
    cities: '3,7',
    iatas: 'BCN',
  });
});
