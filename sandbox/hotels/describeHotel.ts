import type { AccommodationReply } from '../../src/features/hotels/detail/backEnd/accommodationReply';
import type { Market } from '../flights/market';
import { hotelPicture } from '../pictureAddresses';
import { countryName, placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import { Facility, MealPlan } from '../world/hotelVocabulary';
import { nobodysNumber } from '../world/phoneNumbers';
import { randomFor } from '../world/random';
import { type HotelText, hotelText } from './hotelTexts';
import { hasCityTax, isCityTaxIncluded } from './rates';
import { shownDistance, shownPictures } from './shownHotel';

type Service = readonly [category: string, text: HotelText, hasCost?: boolean];

const servicesOfFacilities: Readonly<Record<Facility, readonly Service[]>> = {
  [Facility.FreeWifi]: [['Internet', 'wifi']],
  [Facility.Pets]: [['Pets', 'pets', true]],
  [Facility.Accessibility]: [
    ['Accessibility', 'accessible'],
    ['Accessibility', 'lift'],
  ],
  [Facility.Parking]: [['Parking', 'parking', true]],
  [Facility.Pool]: [
    ['Swimming Pool', 'pool'],
    ['Swimming Pool', 'towels'],
  ],
  [Facility.Children]: [
    ['Children', 'cots'],
    ['Children', 'playground'],
  ],
  [Facility.Spa]: [
    ['Activities', 'spa'],
    ['Activities', 'massage', true],
  ],
  [Facility.AdultsOnly]: [['Adults only', 'adultsOnly']],
  [Facility.Entertainment]: [['Activities', 'entertainment']],
  [Facility.Seafront]: [],
  [Facility.HealthSafety]: [
    ['Health & Safety', 'disinfectant'],
    ['Health & Safety', 'contactless'],
  ],
  [Facility.Kitchen]: [['Food & Drink', 'sharedKitchen']],
};

const usualServices: readonly Service[] = [
  ['General', 'smokeFree'],
  ['Languages spoken', 'english'],
  ['Languages spoken', 'local'],
  ['Reception services', 'luggage'],
  ['Bathroom', 'hairdryer'],
];
const finerServices: readonly Service[] = [
  ['Reception services', 'reception'],
  ['Food & Drink', 'bar'],
  ['Cleaning services', 'cleaning'],
  ['Cleaning services', 'laundry', true],
  ['General', 'airConditioning'],
  ['Media & Technology', 'streaming'],
  ['Activities', 'bicycles', true],
];
const finestServices: readonly Service[] = [['Business equipment', 'meetingRooms', true]];

function servicesOf({ stars, facilities, mealPlans }: Hotel): Service[] {
  return [
    ...facilities.flatMap((facility) => servicesOfFacilities[facility]),
    ...usualServices,
    ...(stars >= 3 ? finerServices : []),
    ...(stars >= 4 ? finestServices : []),
    ...(mealPlans.includes(MealPlan.Breakfast) ? [['Food & Drink', 'breakfast', true] as const] : []),
    ...(mealPlans.includes(MealPlan.HalfBoard) ? [['Food & Drink', 'restaurant', true] as const] : []),
  ];
}

/** Everything that a hotel tells of itself. A secret one keeps its address and its pictures to itself. */
export function describeHotel(hotel: Hotel, { language, currency }: Market): AccommodationReply {
  const { id, city, stars, at, kilometresToCentre, metresToBeach, mealPlans, deal } = hotel;
  const random = randomFor('hotel page', id);
  const isSecret = deal === 'secret';
  const isTaxIncluded = isCityTaxIncluded({ mode: 'HO' }, currency);
  const name = placeName(city, language);
  const say = (key: HotelText, ...values: (string | number)[]) => hotelText(language, key, ...values);
  const checkin = random.pick(['14:00', '15:00', '16:00']);
  return {
    accommodation: {
      descriptions: [
        { title: 'general', value: say('general', stars, random.whole(9, 40) * stars) },
        {
          title: 'location',
          value: say('location', shownDistance(kilometresToCentre, currency, language), name),
        },
        ...(metresToBeach === undefined
          ? []
          : [{ title: 'location', value: say('beach', metresToBeach.toLocaleString(language)) }]),
        { title: 'rooms', value: say('rooms') },
        ...(mealPlans.length > 1 ? [{ title: 'restaurant', value: say('restaurantText') }] : []),
        { title: 'cancellation_policy', value: say('cancellationPolicy') },
        ...(hasCityTax(hotel)
          ? [{ title: 'payment_info', value: say(isTaxIncluded ? 'paymentIncluded' : 'payment') }]
          : []),
        { title: 'other_info', value: say('other') },
      ],
      services: servicesOf(hotel).map(([type, text, hasCost = false]) => ({
        type,
        label: say(text),
        hasCost,
      })),
      ...(!isSecret && { address: hotel.address, coordinates: { latitude: at[0], longitude: at[1] } }),
      ...(!isSecret && { phone: nobodysNumber(city.country, id) }),
      checkin: { from: checkin, to: '23:00' },
      checkout: { from: '07:00', to: random.pick(['10:00', '11:00', '12:00']) },
      images: shownPictures(hotel).map((index) => hotelPicture(id, index)),
      opinion: isSecret
        ? null
        : { trustYou: { score: Math.round(hotel.rating * 10), reviews: hotel.reviews } },
    },
    cities: [{ label: name, coordinates: { latitude: city.at[0], longitude: city.at[1] } }],
    countries: [{ label: countryName(city.country, language) }],
  };
}
