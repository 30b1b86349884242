import '../../../../core/config/registration';
import '../../../../core/networking/registration';
import '../../../../core/services/betaFeatures/registration';
import '../../../../core/services/registration';
import '../../../../core/user/registration';
import '../../registration';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { FirebaseDefaultRemoteConfig } from '../../../../core/config/firebaseDefaultRemoteConfig';
import { NetworkingClientServiceGroup } from '../../../../core/networking/endpoints/networkingClientService';
import { encryptedAuthenticationTokenProvider } from '../../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { Resource } from '../../../../core/resource';
import { BetaFeatureKey, BetaFeatures } from '../../../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../../../core/services/betaFeatures/betaFeaturesStore';
import { userStore } from '../../../../core/stores/userStore';
import { apiCachedKeyGroupManager } from '../../../../core/user/userSession';
import { httpClient } from '../../../../platform/httpClient';
import { remoteConfiguration } from '../../../../platform/remoteConfiguration';
import { anAccountOwner } from '../../../account/accountBuilders';
import { BookingProductType } from '../../bookingRecords';
import { aBookedCheckIn, aBookedLeg, aBooking } from '../../tripBuilders';
import { anOrder, aTripDetailsReply, aTripReply } from '../replyBuilders';
import {
  boardingPassRepository,
  legacyBookingServiceFactory,
  tripDetailsRepository,
  tripsListRepository,
} from './repositories';

const forgetReplies = () => apiCachedKeyGroupManager.clean(NetworkingClientServiceGroup.User);
const bytesOf = (text: string) => new TextEncoder().encode(text).buffer;
const PDF = btoa('%PDF-1.4 ticket');

const ids = Array.from({ length: 11 }, (_, index) => index + 1);
const replies = new Map<string, unknown>();
let requests: InternalAxiosRequestConfig[] = [];
let underWay = 0;
let mostAtOnce = 0;

const pathOf = ({ url = '', params = {} }: InternalAxiosRequestConfig) => {
  const { pathname } = new URL(url);
  const query = Object.entries(params).map((entry) => entry.join('='));
  return [pathname.replace(/^.*\/api\/v1/, ''), ...query].join(' ');
};
const asked = () => requests.map(pathOf);

const NO_ANSWER = 'no answer';

/** The back end: whatever has no reply is not found. */
async function answer(config: InternalAxiosRequestConfig) {
  const path = pathOf(config);
  if (path.includes('/image')) {
    return { status: 200, statusText: '', headers: {}, config, data: {} };
  }
  requests.push(config);
  mostAtOnce = Math.max(mostAtOnce, ++underWay);
  await new Promise((resolve) => setTimeout(resolve, 10));
  underWay--;
  const response = { status: 200, statusText: '', headers: {}, config, data: replies.get(path) };
  if (response.data === undefined) {
    throw new AxiosError('Not found', undefined, config, {}, { ...response, status: 404 });
  }
  if (response.data === NO_ANSWER) {
    throw new AxiosError('Network Error', undefined, config, {});
  }
  return response;
}

beforeAll(async () => {
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  httpClient.defaults.adapter = answer;
});

beforeEach(async () => {
  userStore.setState({ user: new Resource(anAccountOwner()) });
  await forgetReplies();
  await encryptedAuthenticationTokenProvider.set('abc');
  betaFeaturesStore.setState({ betaFeatures: BetaFeatures });
  replies.clear();
  for (const orderId of ids) {
    replies.set(`/orders/en orderId=${orderId}`, {
      data: { orders: [anOrder({ orderId })], numberOfOrders: 1 },
    });
  }
  const trips = ids.map((orderId) =>
    aTripReply({ orderId, classification: orderId > 2 ? 'NO_ACTIVE' : 'ACTIVE' }),
  );
  replies.set('/trips pageSize=1000', { data: { trips } });
  requests = [];
  mostAtOnce = 0;
});

describe('the trips list', () => {
  test('brings each trip with its order, five at a time, and then needs no network', async () => {
    const trips = await tripsListRepository();
    expect(trips.map(({ id, legacy }) => [id, legacy.id])).toEqual(ids.map((id) => [id, id]));
    expect(mostAtOnce).toBeLessThanOrEqual(5);
    expect(requests[0].headers).toMatchObject({ Authorization: 'bearer abc', 'x-cv-kest-token': 'abc' });

    replies.clear();
    requests = [];
    await expect(tripsListRepository()).resolves.toEqual(trips);
    expect(requests).toEqual([]);
  });

  test('of the upcoming trips loads no order of another', async () => {
    await expect(tripsListRepository(true, true, 'bgTripList')).resolves.toHaveLength(2);
    expect(asked()).toEqual(['/trips pageSize=1000', '/orders/en orderId=1', '/orders/en orderId=2']);
  });

  test('shows the other trips when the back end can’t give an order', async () => {
    await tripsListRepository();
    for (const orderId of [7, 8]) {
      replies.delete(`/orders/en orderId=${orderId}`);
    }
    // What the device holds of a trip stands in for it.
    await expect(tripsListRepository(true)).resolves.toHaveLength(ids.length);
    await forgetReplies();
    await expect(tripsListRepository()).resolves.toHaveLength(ids.length - 2);
  });

  test('fails when no order can be had, and without an answer asks for no more', async () => {
    const order = replies.get('/orders/en orderId=1');
    for (const orderId of ids) {
      replies.delete(`/orders/en orderId=${orderId}`);
    }
    await expect(tripsListRepository()).rejects.toBe(404);
    // The list, and each order once.
    expect(asked()).toHaveLength(1 + ids.length);
    replies.set('/orders/en orderId=1', order);
    replies.set('/orders/en orderId=2', NO_ANSWER);
    requests = [];
    await expect(tripsListRepository()).rejects.toBe(1000);
    expect(asked()).not.toContain('/orders/en orderId=11');
  });

  test("a Wi-Fi's login page is no list of trips, and isn't kept", async () => {
    const list = replies.get('/trips pageSize=1000');
    replies.set('/trips pageSize=1000', '<html>Sign in</html>');
    await expect(tripsListRepository()).rejects.toThrow('no trips');
    replies.set('/trips pageSize=1000', list);
    for (const orderId of ids) {
      replies.set(`/orders/en orderId=${orderId}`, '<html>Sign in</html>');
    }
    // Never without a reason: an empty error would pass for an empty list.
    await expect(tripsListRepository()).rejects.toBe(1002);
  });

  test.each([
    { name: 'an unreadable order', orderId: 2, reply: {}, isTold: true },
    { name: 'an order that is cut off', orderId: 2, reply: '{"data":{"orders":[', isTold: true },
    { name: 'an order that lacks a part', orderId: 2, reply: { data: { orders: [{}] } }, isTold: true },
    { name: 'a refused order', orderId: 2, reply: undefined, isTold: true },
    { name: 'a refused order of the past', orderId: 7, reply: undefined, isTold: false },
  ])('$name costs that trip alone; of upcoming ones it is told', async ({ orderId, reply, isTold }) => {
    replies.set(`/orders/en orderId=${orderId}`, reply);
    const onMissing = jest.fn();
    const trips = await tripsListRepository(false, false, undefined, onMissing);
    expect(trips.map(({ id }) => id)).toEqual(ids.filter((id) => id !== orderId));
    expect(onMissing).toHaveBeenCalledTimes(isTold ? 1 : 0);
  });

  test('the only trip, just booked and not ready, is no failure for who is told', async () => {
    replies.set('/trips pageSize=1000', { data: { trips: [aTripReply({ orderId: 99 })] } });
    const onMissing = jest.fn();
    await expect(tripsListRepository(false, false, undefined, onMissing)).resolves.toEqual([]);
    expect(onMissing).toHaveBeenCalledTimes(1);
    await expect(tripsListRepository(false, true)).rejects.toBe(404);
  });

  test('an order that is gone, of the only trip of the past, is no failure that comes back for ever', async () => {
    const trips = [99, 98].map((orderId) => aTripReply({ orderId, classification: 'NO_ACTIVE' }));
    replies.set('/trips pageSize=1000', { data: { trips } });
    const onMissing = jest.fn();
    const load = () => tripsListRepository(false, false, undefined, onMissing);
    await expect(load()).resolves.toEqual([]);
    expect(onMissing).not.toHaveBeenCalled();
    replies.set('/orders/en orderId=98', '<html>Sign in</html>');
    await expect(load()).rejects.toBe(1002);
  });
});

test('the details of a trip come with its order', async () => {
  replies.set('/tripDetail/1', aTripDetailsReply({ orderId: 1 }));
  await expect(tripDetailsRepository([1])).resolves.toMatchObject([{ orderId: 1, legacy: { id: 1 } }]);
  await expect(tripDetailsRepository([2])).rejects.toMatchObject({ status: 404 });
});

describe('documents', () => {
  const path = '/passes/1.pdf';
  const load = () => legacyBookingServiceFactory().getBoardingPassBase64Data(path);

  test('boarding passes loaded ahead are there without a network', async () => {
    replies.set(path, bytesOf('%PDF-1.4 ticket'));
    const passengers = [{ name: 'A', boardingPassDocUrl: path }, { name: 'B' }];
    const checkIn = aBookedCheckIn({ boardingPass: { estimatedTime: 0, passengers } });
    const flight = { legs: [aBookedLeg({ checkIn }), aBookedLeg()] };
    await boardingPassRepository([
      aBooking({ flight }),
      aBooking({ flight, productType: BookingProductType.Train }),
      aBooking({ flight: undefined, productType: BookingProductType.Hotel }),
    ]);
    expect(asked()).toEqual([path]);
    replies.clear();
    await expect(load()).resolves.toEqual({ title: 'BoardingPass', rawData: PDF });

    replies.set(path, bytesOf('%PDF-1.4 another seat'));
    await boardingPassRepository([aBooking({ flight })], true);
    await expect(load()).resolves.toMatchObject({ rawData: btoa('%PDF-1.4 another seat') });
  });

  test('an empty file is none', async () => {
    replies.set(path, bytesOf(''));
    await expect(load()).rejects.toMatchObject({ message: 'File not found', status: 404 });
  });
});

test('developers can work with mocked trips, whose server never learns a login', async () => {
  betaFeaturesStore.setState({
    betaFeatures: BetaFeatures.map((feature) => ({
      ...feature,
      enabled: feature.key === BetaFeatureKey.BookingsListMockedResponse,
    })),
  });
  const [mockedTrips, mockedOrders] = ['/trips', '/bookings'];
  replies.set(mockedTrips, { data: { trips: [aTripReply({ orderId: 2 })] } });
  replies.set(mockedOrders, { data: { orders: [anOrder({ orderId: 1 }), anOrder({ orderId: 2 })] } });
  await expect(tripsListRepository()).resolves.toMatchObject([{ id: 2, legacy: { id: 2 } }]);
  expect(requests.map(({ headers }) => headers.Authorization)).toEqual([undefined, undefined]);
  await expect(legacyBookingServiceFactory().getBookingById(3)).rejects.toBe(404);
});
