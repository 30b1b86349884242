import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { adaptCVProductFromHotel } from '../../hotels/cards/adaptCVProductFromHotel';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import { aRoom } from '../../search/model/searchBuilders';
import { getDpCv1SdpUrl, getHotelCV1SDPUrl } from './getHotelCV1SDPUrl';

const rooms = [aRoom(2), aRoom(1, 4, 10)];
const hotel = adaptCVProductFromHotel(aHotelProduct());
const { hotel: HOTEL, dp: DP } = BusinessProfileType;

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

// Holds in every time zone. Run it with TZ set to America/Los_Angeles, too.
test('the page of a hotel learns the stay of its card', () => {
  const stay = { ...hotel, dates: { ...hotel.dates, checkin: '2030-06-12T00:00:00Z' } };
  const [path, query] = getHotelCV1SDPUrl(rooms, HOTEL, stay, 'abcdef', '12345678')?.split('?') ?? [];
  expect(path).toMatch(/^https:.*\/hotel-details\/4711\/hotel-only$/);
  expect(query.replace(/^businessProfileId=\w+&/, '')).toBe(
    [
      'rooms[0].adults=2&rooms[0].children=0',
      'rooms[1].adults=1&rooms[1].children=2&rooms[1].childrenAge[0]=4&rooms[1].childrenAge[1]=10',
      'currency=EUR&departureIntervals=20300612-20300615&checkin=20300612&checkout=20300615',
      'double-price=true&accomodationOnly=true&destinationCity=1001',
      'hdpSearchId=abcdef&extReferenceId=abcdef&extReferenceType=APP&referenceEventId=12345678abc',
    ].join('&'),
  );
});

test('the page of a package learns its flight, and nothing that was slipped in', () => {
  const { flags } = hotel.rate;
  const offer = {
    ...hotel,
    transport: { direct: true },
    geo: { ...hotel.geo, origin: 'MIL,BGY&rooms[0].adults=9', tagId: 'beach' },
    rate: { ...hotel.rate, flags: { ...flags, selVane: true } },
  };
  const url = getDpCv1SdpUrl([], DP, offer) ?? '';
  expect(url).toContain('/hotel-details/4711/flight-hotel?businessProfileId=');
  expect(url).toMatch(
    /&loadOffersOnClient=true&currency=EUR&.*&accomodationOnly=false&departureAirports=MIL,BGY%26rooms%5B0%5D.adults%3D9&destinationTag=beach&extReferenceType=APP$/,
  );
  expect(getHotelCV1SDPUrl([], HOTEL, undefined)).toBeUndefined();
});
