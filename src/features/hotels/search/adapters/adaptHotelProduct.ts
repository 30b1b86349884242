import { isRecord } from '../../../../core/isRecord';
import { readText } from '../../../../core/readText';
import { dateToUnixConverter, unixDateGeneratorUtc } from '../../../../core/services/dates/dateServices';
import { isDateText } from '../../../../core/services/dates/isDateText';
import { isCurrency } from '../../../../core/services/price/isCurrency';
import type {
  HotelAlternativeStay,
  HotelPlace,
  HotelPrice,
  HotelProduct,
  HotelRate,
  HotelStay,
} from '../../hotelProduct';
import type { HostroveProduct } from '../client/hostroveProduct';

type Reply = HostroveProduct;
type PriceReply = Reply['rate']['price'];

/** Fails for anything but a number: an amount that is missing would be shown as 0. */
function requireNumber(value: unknown, name: string): number {
  if (!isAmount(value)) {
    throw new Error(`A hotel without ${name}`);
  }
  return value;
}

function requireCurrency(value: unknown): string {
  if (!isCurrency(value)) {
    throw new Error('A hotel without a currency');
  }
  return value;
}

const isAmount = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);

/** The first that is an amount above zero, or 1: prices are divided by it. */
const chooseDivisor = (...counts: unknown[]): number =>
  counts.find((count): count is number => isAmount(count) && count > 0) ?? 1;

/** A secret hotel may keep its place to itself. Half a place is none. */
const adaptPlace = ({ latitude, longitude }: Pick<Reply['accomodation'], 'latitude' | 'longitude'>) =>
  isAmount(latitude) && isAmount(longitude) ? { latitude, longitude } : { latitude: 0, longitude: 0 };

function adaptAccommodation({ facilities, ...accommodation }: Reply['accomodation']) {
  const { gallery, image } = accommodation;
  return {
    hotelId: requireNumber(accommodation.internal_id_hotel, 'an id'),
    name: accommodation.name,
    gallery: gallery.length > 0 || !image ? gallery : [image],
    providerId: accommodation.provider_id,
    rating: accommodation.rating,
    reviewsCount: accommodation.reviews_num,
    starsCount: accommodation.stars,
    typeId: accommodation.type_id,
    ...adaptPlace(accommodation),
    facilities: {
      adultsOnly: facilities.adults_only,
      children: facilities.children,
      disabledGuest: facilities.disable_guest,
      entertainment: facilities.entertainment,
      freeWifi: facilities.free_wifi,
      healthSafety: facilities.health_safety,
      kitchen: facilities.kitchen,
      parking: facilities.parking,
      petsAllowed: facilities.pets_allowed,
      pool: facilities.pool,
      seaFront: facilities.seafront,
      spa: facilities.spa,
    },
  };
}

type AlternativeReply = { datefrom: string; dateto: string; price: number; strikethrough?: number };

const isAlternative = (stay: unknown): stay is AlternativeReply =>
  isRecord(stay) && isAmount(stay.price) && stay.price > 0 && [stay.datefrom, stay.dateto].every(isDateText);

const adaptAlternative = (stay: AlternativeReply): HotelAlternativeStay => ({
  dateFrom: stay.datefrom,
  dateTo: stay.dateto,
  price: stay.price,
  strikethrough: stay.strikethrough,
});

function countNights(from: unknown, to: unknown): number | undefined {
  const days = [from, to].filter(isDateText).map((day) => dateToUnixConverter.convertFromFullDate(day));
  return days.length === 2 ? unixDateGeneratorUtc.getDaysInBetween(days[0], days[1]) : undefined;
}

const DAY = /^\d{4}-\d\d-\d\d/;

/** A day that comes with a time is sent again without: the back end that prices the rooms takes nothing but days. */
const withoutTime = (day: string): string => DAY.exec(day)?.[0] ?? day;

function adaptDates(dates: Reply['dates']): HotelStay {
  const { acc_nights: hotelNights, nights } = dates;
  const dateFrom = withoutTime(dates.datefrom ?? dates.checkin ?? '');
  const dateTo = withoutTime(dates.dateto ?? dates.checkout ?? '');
  const checkin = withoutTime(dates.checkin ?? dateFrom);
  const checkout = withoutTime(dates.checkout ?? dateTo);
  const countedNights = countNights(checkin, checkout);
  return {
    accNights: chooseDivisor(hotelNights, nights, countedNights),
    alternative: Array.isArray(dates.alternative)
      ? dates.alternative.filter(isAlternative).map(adaptAlternative)
      : [],
    checkin,
    checkout,
    dateFrom,
    dateTo,
    nights: chooseDivisor(nights, hotelNights, countedNights),
    soldOut: dates.soldout,
  };
}

type DistanceReply = { distance_m: number; name: string };

const adaptDistance = (distance?: DistanceReply) =>
  distance && isAmount(distance.distance_m)
    ? { distanceInMeters: distance.distance_m, name: distance.name }
    : undefined;

const adaptGeo = ({ distance_usp: distances, ...geo }: Reply['geo']): HotelPlace => ({
  cityDisplayName: geo.city_display_name,
  cityName: geo.city_name,
  countryName: geo.country_name,
  distanceUsp: distances && {
    beach: adaptDistance(distances.nearest_beach),
    skiLift: adaptDistance(distances.nearest_skilift),
  },
  origin: geo.origin,
  tagId: readText(geo.tag_id),
  cityId: geo.internal_id_city,
});

/** Struck through beside the price. Without one, or with a 0, the price is the one it always was. */
const readEarlierPrice = (earlier: unknown, price: number): number =>
  isAmount(earlier) && earlier > 0 ? earlier : price;

/** Prices come for the whole stay; those that aren't per person are told for a room and a night. */
function adaptPrice(price: PriceReply, roomNights: number): HotelPrice {
  const isPerPerson = price.is_perperson === true;
  const divisor = isPerPerson ? 1 : roomNights;
  const amount = requireNumber(price.price, 'a price');
  const total = requireNumber(price.total.price, 'a total price');
  return {
    age: price.age,
    currency: requireCurrency(price.currency),
    price: amount / divisor,
    strikethrough: readEarlierPrice(price.strikethrough, amount) / divisor,
    taxes: price.taxes,
    taxesTotal: price.taxes_total,
    total: { ...price.total, strikethrough: readEarlierPrice(price.total.strikethrough, total) },
    isPerPerson,
  };
}

function adaptRate({ features, flags, offers, ...rate }: Reply['rate'], nights: number): HotelRate {
  const roomNights = chooseDivisor(features.rooms) * nights;
  return {
    features: { cancellation: features.cancellation, mealPlan: features.mealplan },
    flags: {
      mobile: flags.mobile,
      selVane: flags.selvane,
      wdx: flags.wdx,
      pinkPeople: flags.pinkpeople,
      plus: flags.plus,
      velaMaskHotel: flags.vmh,
    },
    offers: {
      januarySale: offers.january_sale,
      skiPass: offers.skipass,
      spa: offers.spa,
      tickets: offers.tickets,
      transfer: offers.transfer,
    },
    price: adaptPrice(rate.price, roomNights),
    pricePlus: adaptPrice(rate.price_plus, roomNights),
    tep: rate.tep,
  };
}

/** Nobody sells a stay for nothing. A hotel that is sold out shows no price. */
function requireCharge({ price, total }: PriceReply, isSoldOut?: boolean): void {
  if (!isSoldOut && (price <= 0 || total.price <= 0)) {
    throw new Error('A hotel for nothing');
  }
}

/** Fails for a hotel that lacks one of its main parts or a price. */
export function adaptHotelProduct({
  accomodation,
  dates,
  geo,
  promotions,
  rate,
  transport,
}: HostroveProduct): HotelProduct {
  const accommodation = adaptAccommodation(accomodation);
  const stay = adaptDates(dates);
  requireCharge(rate.price, stay.soldOut);
  return {
    id: accommodation.hotelId,
    accommodation,
    dates: stay,
    geo: adaptGeo(geo),
    promotions: {
      blackFriday: promotions.black_friday,
      flashSale: promotions.flash_sale,
      flashSaleExpiration: promotions.flash_sale_expiration ?? '',
      londonEye: promotions.london_eye,
      tourFrance: promotions.tour_france,
    },
    rate: adaptRate(rate, stay.accNights),
    transport: transport && { direct: transport.direct === true },
  };
}
