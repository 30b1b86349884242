import type { HotelProduct } from './hotelProduct';

// For tests: three nights in June at a hotel in Rome that has nothing special.

/** Every part takes changes of its own. */
type HotelChanges = {
  [Part in keyof HotelProduct]?: HotelProduct[Part] extends object | undefined
    ? Partial<HotelProduct[Part]>
    : HotelProduct[Part];
};

const price: HotelProduct['rate']['price'] = {
  age: 0,
  currency: 'EUR',
  price: 150,
  strikethrough: 150,
  taxes: 0,
  taxesTotal: 0,
  total: { price: 450, strikethrough: 450, deposit_amount: 0 },
  isPerPerson: false,
};

export function aHotelProduct(changes: HotelChanges = {}): HotelProduct {
  const id = changes.id ?? 4711;
  return {
    id,
    accommodation: {
      hotelId: id,
      name: 'Hotel Aurora',
      gallery: ['https://images.example/upload/aurora-1.jpg', 'https://images.example/upload/aurora-2.jpg'],
      providerId: 7,
      rating: 88,
      reviewsCount: 120,
      starsCount: 4,
      typeId: 1,
      latitude: 41.9,
      longitude: 12.5,
      facilities: {
        adultsOnly: false,
        children: false,
        disabledGuest: false,
        entertainment: false,
        freeWifi: false,
        healthSafety: false,
        kitchen: false,
        parking: false,
        petsAllowed: false,
        pool: false,
        seaFront: false,
        spa: false,
      },
      ...changes.accommodation,
    },
    dates: {
      accNights: 3,
      alternative: [],
      checkin: '2030-06-12',
      checkout: '2030-06-15',
      dateFrom: '2030-06-12',
      dateTo: '2030-06-15',
      nights: 3,
      soldOut: false,
      ...changes.dates,
    },
    geo: {
      cityDisplayName: 'Rome',
      cityName: 'Rome',
      countryName: 'Italy',
      cityId: 1001,
      ...changes.geo,
    },
    promotions: {
      blackFriday: false,
      flashSale: false,
      flashSaleExpiration: '',
      londonEye: false,
      tourFrance: false,
      ...changes.promotions,
    },
    rate: {
      features: { cancellation: false, mealPlan: 1 },
      flags: {
        mobile: false,
        selVane: false,
        wdx: false,
        pinkPeople: false,
        plus: false,
        velaMaskHotel: false,
      },
      offers: {},
      price,
      pricePlus: price,
      ...changes.rate,
    },
  };
}
