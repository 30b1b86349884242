import type { HostroveProduct } from './client/hostroveProduct';

// For tests: the back end's replies to a search for three nights in Rome.

const price: HostroveProduct['rate']['price'] = {
  age: 0,
  currency: 'EUR',
  is_perperson: false,
  price: 450,
  strikethrough: 540,
  taxes: 0,
  taxes_total: 12,
  total: { price: 450, strikethrough: 540, deposit_amount: 0 },
};

type Changes = {
  id?: number;
  accomodation?: Partial<HostroveProduct['accomodation']>;
  dates?: Partial<HostroveProduct['dates']>;
  geo?: Partial<HostroveProduct['geo']>;
  rate?: Partial<HostroveProduct['rate']>;
};

export const aWirePrice = (changes: Partial<typeof price> = {}) => ({ ...price, ...changes });

export const aWireHotel = ({ id = 4711, ...changes }: Changes = {}): HostroveProduct => ({
  accomodation: {
    internal_id_hotel: id,
    name: 'Hotel Aurora',
    image: 'https://images.example/upload/a.jpg',
    gallery: ['https://images.example/upload/a.jpg'],
    provider_id: 7,
    rating: 88,
    reviews_num: 120,
    stars: 4,
    type_id: 1,
    latitude: 41.9,
    longitude: 12.5,
    facilities: {
      adults_only: false,
      children: true,
      disable_guest: false,
      entertainment: false,
      free_wifi: true,
      health_safety: false,
      kitchen: false,
      parking: true,
      pets_allowed: false,
      pool: true,
      seafront: false,
      spa: false,
    },
    ...changes.accomodation,
  },
  dates: {
    acc_nights: 3,
    nights: 3,
    datefrom: '2030-06-12',
    dateto: '2030-06-15',
    checkin: '2030-06-12',
    checkout: '2030-06-15',
    alternative: false,
    soldout: false,
    ...changes.dates,
  },
  geo: {
    city_display_name: 'Rome',
    city_name: 'Rome',
    country_name: 'Italy',
    country_code: 'IT',
    internal_id_city: 1001,
    tag_id: 0,
    ...changes.geo,
  },
  promotions: {
    black_friday: false,
    flash_sale: false,
    flash_sale_expiration: '',
    london_eye: false,
    tour_france: false,
  },
  rate: {
    features: { cancellation: true, mealplan: 2, rooms: 1 },
    flags: { mobile: false, selvane: false, wdx: false, pinkpeople: false, plus: false, vmh: false },
    offers: { january_sale: false, skipass: false, spa: false, tickets: false, transfer: false },
    price,
    price_plus: price,
    package_discount: { enabled: false },
    tep: { enabled: false, cost: 0, discount: 0, voucher: 0, standard_price: 0 },
    ...changes.rate,
  },
});

type ReplyChanges = { status?: string; products?: unknown[]; points?: unknown[]; counters?: object };

export function aSearchReply({ status = 'ready', products = [aWireHotel()], ...changes }: ReplyChanges = {}) {
  return {
    status,
    search_id: 99,
    success: true,
    data: { products },
    points: [],
    counters: {
      products_count: 57,
      products_price_stats: {
        absolute_cheapest_price: 90,
        cheapest_price_first_page: 95,
        first_price_by_sorting: 150,
      },
    },
    ...changes,
  };
}

export const someWireFilters = () => ({
  promotions: { flash_sales: 3, selvane: 2, vmh: 1 },
  price: { from: 0, to: 3000, diagram: [4, 20, 100, 240] },
  accomodation_category: { 5: 4, 4: 20, 3: 30 },
  accomodation_rating: { excellent: 10, verygood: 12, good: 9, pleasant: 5 },
  accomodation_type: { 1: 40, 3: 17 },
  accomodation_facilities: { 0: 50, 4: 20 },
  accomodation_mealplan: { 255: 57, 1: 30, 2: 27 },
  free_cancellation: 31,
});
