import { findPackageFlight, isDirect } from '../packages/packageFlights';
import { addDays, ratePrice, type Stay, today } from '../pages/stay';
import { hotelPicture } from '../pictureAddresses';
import { countryName, placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import { Facility } from '../world/hotelVocabulary';
import { roomsLeft } from './availability';
import type { Offer } from './hotelFilters';
import type { HotelSearch } from './hotelSearch';
import { cityTaxOf } from './rates';
import { shownName, shownPictures } from './shownHotel';

const OTHER_DATES = [-7, 3, 7];
const LAST_DAY_OF_SALES = 5;

const facilityKeys: Readonly<Record<string, Facility>> = {
  adults_only: Facility.AdultsOnly,
  children: Facility.Children,
  disable_guest: Facility.Accessibility,
  entertainment: Facility.Entertainment,
  free_wifi: Facility.FreeWifi,
  health_safety: Facility.HealthSafety,
  kitchen: Facility.Kitchen,
  parking: Facility.Parking,
  pets_allowed: Facility.Pets,
  pool: Facility.Pool,
  seafront: Facility.Seafront,
  spa: Facility.Spa,
};

/** Whole kilometres are enough to tell where a secret hotel lies. */
const blur = (degrees: number) => Math.round(degrees * 100) / 100;

function describeAccommodation({ hotel }: Offer, { language }: HotelSearch) {
  const isSecret = hotel.deal === 'secret';
  const [latitude, longitude] = isSecret ? hotel.at.map(blur) : hotel.at;
  const gallery = shownPictures(hotel).map((index) => hotelPicture(hotel.id, index));
  return {
    internal_id_hotel: hotel.id,
    name: shownName(hotel, language),
    image: gallery[0],
    gallery,
    provider_id: 7,
    rating: Math.round(hotel.rating * 10),
    reviews_num: hotel.reviews,
    stars: hotel.stars,
    type_id: hotel.type,
    latitude,
    longitude,
    facilities: Object.fromEntries(
      Object.entries(facilityKeys).map(([key, facility]) => [key, hotel.facilities.includes(facility)]),
    ),
  };
}

/** Other days for a hotel that is full: only those on which it isn't. */
function describeOtherDates(stay: Stay, hotel: Hotel, { convert }: HotelSearch) {
  return OTHER_DATES.map((days) => ({ ...stay, from: addDays(stay.from, days), to: addDays(stay.to, days) }))
    .filter((other) => other.from > today() && roomsLeft(hotel, other) > 0)
    .map((other) => ({
      datefrom: other.from,
      dateto: other.to,
      // For a night: they say so on the card.
      price: convert(ratePrice(other, hotel) / other.nights),
      strikethrough: convert(ratePrice(other, hotel, { isUndiscounted: true }) / other.nights),
    }));
}

function describeDates({ hotel, stay }: Offer, search: HotelSearch) {
  const { from, to, nights } = stay;
  const isSoldOut = roomsLeft(hotel, stay) === 0;
  const wantsOtherDates = isSoldOut && search.query.enable_alternative_dates === '1';
  return {
    acc_nights: nights,
    nights,
    datefrom: from,
    dateto: to,
    checkin: from,
    checkout: to,
    alternative: wantsOtherDates && describeOtherDates(stay, hotel, search),
    soldout: isSoldOut,
  };
}

function describePlace({ hotel, stay }: Offer, { language }: HotelSearch) {
  const { city, kilometresToCentre, metresToBeach } = hotel;
  const name = placeName(city, language);
  return {
    city_display_name: name,
    city_name: name,
    country_name: countryName(city.country, language),
    country_code: city.country,
    internal_id_city: city.id,
    tag_id: 0,
    distance_km: kilometresToCentre,
    ...(metresToBeach !== undefined && {
      distance_usp: { nearest_beach: { distance_m: metresToBeach, name } },
    }),
    ...(stay.mode !== 'HO' && { origin: stay.originCode }),
  };
}

function describePrice({ hotel, stay, rate }: Offer, { convert, currency }: HotelSearch) {
  const travellers = stay.mode === 'HO' ? 1 : stay.adults + stay.children;
  const total = { price: convert(rate.price), strikethrough: convert(rate.undiscounted), deposit_amount: 0 };
  const toCents = (amount: number) => Math.round(amount * 100) / 100;
  const taxes = convert(cityTaxOf(stay, hotel));
  return {
    age: 0,
    currency,
    is_perperson: stay.mode !== 'HO',
    price: toCents(total.price / travellers),
    strikethrough: toCents(total.strikethrough / travellers),
    taxes: toCents(taxes / travellers),
    taxes_total: taxes,
    total,
  };
}

function describeRate(offer: Offer, search: HotelSearch) {
  const { hotel, stay, rate } = offer;
  const price = describePrice(offer, search);
  return {
    features: {
      cancellation: rate.lastDayToCancel !== undefined,
      mealplan: rate.mealPlan,
      rooms: stay.rooms,
    },
    flags: {
      mobile: hotel.deal === 'appOnly',
      selvane: hotel.deal === 'member',
      wdx: hotel.deal === 'tourOperator',
      pinkpeople: false,
      plus: false,
      vmh: hotel.deal === 'secret',
    },
    offers: { january_sale: false, skipass: false, spa: false, tickets: false, transfer: false },
    price,
    price_plus: price,
    package_discount: { enabled: false },
    tep: { enabled: false, cost: 0, discount: 0, voucher: 0, standard_price: 0 },
  };
}

const isFlashSale = ({ deal }: Hotel) => deal === 'flashSale';

/** Hotels of a list, as the app's search reads them. */
export function describeProduct(offer: Offer, search: HotelSearch) {
  const { hotel, stay } = offer;
  const flight = stay.mode === 'HO' ? undefined : findPackageFlight(stay, hotel.city);
  return {
    accomodation: describeAccommodation(offer, search),
    dates: describeDates(offer, search),
    geo: describePlace(offer, search),
    promotions: {
      black_friday: false,
      flash_sale: isFlashSale(hotel),
      // The sale lasts until the end of that day: some end tonight.
      flash_sale_expiration: isFlashSale(hotel) ? addDays(today(), hotel.id % LAST_DAY_OF_SALES) : '',
      london_eye: hotel.city.name === 'London' && hotel.number % 15 === 0,
      tour_france: false,
    },
    rate: describeRate(offer, search),
    ...(flight && { transport: { direct: isDirect(flight) } }),
  };
}

/** Hotels of the map. Secret ones would be found out there. */
export function describePoints(offers: readonly Offer[], { convert }: HotelSearch) {
  return offers
    .filter(({ hotel }) => hotel.deal !== 'secret')
    .map(({ hotel, stay, rate }) => ({
      hid: hotel.id,
      lat: hotel.at[0],
      lng: hotel.at[1],
      price: convert(rate.price),
      nights: stay.nights,
      flashsale: isFlashSale(hotel),
      selvane: hotel.deal === 'member',
    }));
}
