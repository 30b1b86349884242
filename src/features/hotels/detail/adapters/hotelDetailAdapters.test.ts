import '../../../../localization/registration';
import '../../../../core/config/registration';
import '../../../../core/services/registration';
import '../registration';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import { type AccommodationReply, readAccommodationReply } from '../backEnd/accommodationReply';
import { adaptDatesForHotelDetail } from './adaptDatesForHotelDetail';
import { adaptHotelDetailAmenities } from './adaptHotelDetailAmenities';
import { adaptHotelDetailDynamicData } from './adaptHotelDetailDynamicData';
import { _adaptHotelDetailFacilities } from './adaptHotelDetailFacilities';
import { _formatDistanceToCityCenter, getDirectLineDistance } from './adaptHotelDetailLocation';
import { getHotelDetailPromotionBannerStyle } from './getHotelDetailPromotionBannerStyle';

const service = (type: string, label: string) => ({ type, label, hasCost: false });

const reply: AccommodationReply = {
  accommodation: {
    descriptions: [
      { title: 'other_info', value: 'Bring slippers' },
      { title: 'location', value: 'By the river' },
      { title: 'Location', value: 'not read' },
      { title: 'location', value: 'Near the park' },
      { title: 'general', value: 'A house' },
    ],
    services: [
      service('General', 'Lift'),
      service('Internet', 'Wi-Fi'),
      service('General', 'Bar'),
      service('internet', 'not read'),
      service('Health & Safety', 'Masks'),
    ],
    address: 'Main Street 1',
    coordinates: { latitude: 51.5033, longitude: -0.1196 },
    opinion: { trustYou: {} },
  },
  cities: [{ label: 'London', coordinates: { latitude: 51.5074, longitude: -0.1278 } }],
  countries: [{ label: 'United Kingdom' }],
};

test('describes a hotel in the order in which it is read', () => {
  const hotel = adaptHotelDetailDynamicData(readAccommodationReply(reply));
  expect(hotel.generalInfo.map(({ title, description }) => [title, description])).toEqual([
    ['Description', 'A house'],
    ['Location', 'By the river\nNear the park'],
    ['Other information', 'Bring slippers'],
  ]);
  expect(hotel.facilities.map(({ title, bullets }) => [title, bullets.map(({ label }) => label)])).toEqual([
    ['Covid-19 measures', ['Masks']],
    ['Internet', ['Wi-Fi']],
    ['General', ['Bar', 'Lift']],
  ]);
  expect(hotel.location.address).toBe('Main Street 1, London, United Kingdom');
  expect(hotel).toMatchObject({ fullGallery: [], hasTrustYouReviews: true });

  const secret = {
    ...reply,
    accommodation: { ...reply.accommodation, address: '', opinion: null },
    countries: [],
  };
  expect(adaptHotelDetailDynamicData(readAccommodationReply(secret))).toMatchObject({
    location: { address: 'London' },
    hasTrustYouReviews: false,
  });
  expect(() => readAccommodationReply({ ...reply, cities: [] })).toThrow();
});

test('what can’t be read of a hotel costs itself', () => {
  const { accommodation } = reply;
  const damaged = {
    ...reply,
    accommodation: {
      ...accommodation,
      descriptions: [null, ...accommodation.descriptions],
      services: [...accommodation.services, null, { type: 'General' }],
      images: [null, 'a.jpg'],
    },
    cities: [{ coordinates: { latitude: 51.5 } }],
  };
  const hotel = adaptHotelDetailDynamicData(readAccommodationReply(damaged));
  expect(hotel.generalInfo).toHaveLength(3);
  expect(hotel.facilities.at(-1)?.bullets).toHaveLength(2);
  expect(hotel.fullGallery).toEqual(['a.jpg']);
  expect(hotel.location.address).toBe('Main Street 1, United Kingdom');
  expect(hotel.location.distanceFromCityCenter).toBeUndefined();
});

test('a title is one line, also where its text ends with a break', () => {
  const services = [service('Languages spoken', 'Deutsch')];
  const [{ title }] = _adaptHotelDetailFacilities(() => 'Gesprochene Sprachen\n', services);
  expect(title).toBe('Gesprochene Sprachen');
});

const [{ coordinates: city }] = reply.cities;
const { coordinates: hotel } = reply.accommodation;

test.each([
  ['GB', city, '0.45 mi from city centre'],
  ['ZZ', city, '0.73 km from city centre'],
  ['ZZ', hotel, undefined],
  ['ZZ', undefined, undefined],
])('the way to the centre in %s from %j', (country, from, text) => {
  const market = { getCountry: () => country, getLocale: () => `en-${country}` };
  expect(
    _formatDistanceToCityCenter(
      market,
      getDirectLineDistance,
      getLocalizedWithPlaceHoldersValueFor,
      from,
      hotel,
    ),
  ).toBe(text);
});

test('what a room offers: its measures first, small things apart', () => {
  const { mainAmenities, simpleAmenities } = adaptHotelDetailAmenities(
    [
      { id: 'GENERAL', label: 'Kettle' },
      { id: 'WIFI', label: 'Wi-Fi' },
      { id: 'SAUNA', label: 'Sauna' },
    ],
    { size: 0, baths: 2 },
    1,
  );
  expect(mainAmenities.map(({ label, icon }) => [label, icon])).toEqual([
    ['Sleeps 1 person', 'maxOccupancy'],
    ['2 bathrooms', 'bathtub'],
    ['Wi-Fi', 'wifi'],
    ['Sauna', 'general'],
  ]);
  expect(simpleAmenities.map(({ label }) => label)).toEqual(['Kettle']);
  expect(adaptHotelDetailAmenities(null, null, 2).mainAmenities).toHaveLength(1);
});

// In Cairo summer time begins at midnight: 26 April has 23 hours, and no first one.
test.each([
  ['2030-06-01', '2030-06-03', 2],
  ['2030-04-26', '2030-04-27', 1],
])('new dates from %s to %s count nights, not hours', (departureDate, returnDate, nights) => {
  const at = (time: string) => new Date(time).getTime() / 1000;
  const [late, early] = [at(`${departureDate}T22:00`), at(`${returnDate}T06:00`)];
  expect(adaptDatesForHotelDetail(late, early)).toEqual({ departureDate, returnDate, nights });
});

test.each([
  [[], undefined],
  [['TOUR_OPERATOR'], undefined],
  [['FLASH_SALES'], 'flashSale'],
  [['FLASH_SALES', 'SELVANE'], 'multipleDeals'],
  [['FLASH_SALES', 'VELAMASK_HOTELS'], 'velaMask'],
] as const)('the banner of %j', (types, icon) => {
  const promotions = types.map((promotionType) => ({ promotionType, expirationTime: 0 }));
  expect(getHotelDetailPromotionBannerStyle(promotions)?.icon).toBe(icon);
});
