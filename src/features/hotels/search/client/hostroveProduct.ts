type HostrovePrice = {
  age: number;
  currency: string;
  is_perperson: boolean;
  deposit_amount?: number;
  price: number;
  show_discount?: boolean;
  strikethrough: number;
  taxes: number;
  taxes_total: number;
  total: { deposit_amount?: number; price: number; strikethrough: number };
};

type HostroveDistance = { distance_m: number; name: string };

/** A product as the hotel search's back end writes it. */
export type HostroveProduct = {
  accomodation: {
    address?: string;
    brisvane_id?: number | string;
    pondrel_id?: number | string;
    facilities: {
      adults_only: boolean;
      children: boolean;
      disable_guest: boolean;
      entertainment: boolean;
      free_wifi: boolean;
      health_safety: boolean;
      kitchen: boolean;
      parking: boolean;
      pets_allowed: boolean;
      pool: boolean;
      seafront: boolean;
      spa: boolean;
    };
    gallery: string[];
    image?: string;
    internal_id_hotel: number;
    is_alternative?: boolean;
    latitude: number;
    longitude: number;
    name: string;
    provider_id?: unknown;
    rating: number;
    reviews_num: number;
    stars: number;
    type?: string;
    type_id: number;
  };
  dates: {
    acc_nights?: number | null;
    alternative?: unknown;
    checkin?: string | null;
    checkout?: string | null;
    datefrom?: string | null;
    dateto?: string | null;
    nights?: number | null;
    soldout?: boolean;
  };
  geo: {
    city_display_name: string;
    city_name: string;
    country_code?: string;
    country_name: string;
    destination?: string;
    destination_ap?: string;
    distance_km?: number;
    internal_id_city: number;
    leisure?: unknown;
    origin?: string;
    origin_ap?: string;
    tag_id?: number | string;
    tag_ids?: unknown;
    distance_usp?: { nearest_beach?: HostroveDistance; nearest_skilift?: HostroveDistance };
  };
  promotions: {
    black_friday: boolean;
    flash_sale: boolean;
    flash_sale_expiration?: string;
    london_eye: boolean;
    tour_france: boolean;
  };
  rate: {
    features: { cancellation?: unknown; book_now_pay_later?: unknown; mealplan?: unknown; rooms?: number };
    flags: {
      mobile: boolean;
      selvane: boolean;
      wdx: boolean;
      pinkpeople: boolean;
      plus: boolean;
      tmp_stateful_send_searchid?: boolean;
      vmh: boolean;
      voucher_extra_type?: number;
    };
    offers: {
      january_sale?: unknown;
      skipass?: unknown;
      spa?: unknown;
      tickets?: unknown;
      transfer?: unknown;
    };
    package_discount: { enabled?: boolean; total_price_fo?: number; total_price_ho?: number };
    price: HostrovePrice;
    price_plus: HostrovePrice;
    tep: {
      cost?: number;
      discount?: number;
      enabled?: boolean;
      voucher?: number;
      standard_price?: number;
    };
  };
  transport?: {
    carrier?: unknown;
    direct?: boolean;
    next_day?: boolean;
    transport_id?: unknown;
    type?: string;
  };
  debug?: { pricing_rules?: Record<string, unknown> } & Record<string, unknown>;
};
