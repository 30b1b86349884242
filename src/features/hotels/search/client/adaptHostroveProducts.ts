import type { CVAlternativeDate, CVDebug, CVDistance, CVProduct } from './cvProduct';
import type { HostroveProduct } from './hostroveProduct';
import { isNil } from './packageUtilities';

/** Without the fields that the back end didn't give. */
function onlyGiven<T extends object>(record: T): { [K in keyof T]?: Exclude<T[K], null> } {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => !isNil(value))) as {
    [K in keyof T]?: Exclude<T[K], null>;
  };
}

/** Without the fields that say nothing. */
const onlyFilled = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value)) as Partial<T>;

function adaptAccommodation({ facilities, ...accommodation }: HostroveProduct['accomodation']) {
  return {
    address: accommodation.address,
    brisvaneId: accommodation.brisvane_id,
    pondrelId: accommodation.pondrel_id,
    facilities: {
      adultsOnly: facilities.adults_only,
      children: facilities.children,
      disableGuest: facilities.disable_guest,
      entertainment: facilities.entertainment,
      freeWifi: facilities.free_wifi,
      healthSafety: facilities.health_safety,
      kitchen: facilities.kitchen,
      parking: facilities.parking,
      petsAllowed: facilities.pets_allowed,
      pool: facilities.pool,
      seafront: facilities.seafront,
      spa: facilities.spa,
    },
    gallery: accommodation.gallery,
    image: accommodation.image,
    hotelId: accommodation.internal_id_hotel,
    isAlternative: accommodation.is_alternative,
    latitude: accommodation.latitude,
    longitude: accommodation.longitude,
    name: accommodation.name,
    providerId: accommodation.provider_id,
    rating: accommodation.rating,
    reviewsNum: accommodation.reviews_num,
    stars: accommodation.stars,
    type: accommodation.type,
    typeId: accommodation.type_id,
  };
}

type HostroveAlternative = { datefrom: string; dateto: string; price: number; strikethrough?: number };

const adaptAlternative = (alternative: unknown): boolean | CVAlternativeDate[] =>
  Array.isArray(alternative)
    ? alternative.map(({ datefrom, dateto, price, strikethrough }: HostroveAlternative) => ({
        dateFrom: datefrom,
        dateTo: dateto,
        price,
        strikethrough,
      }))
    : Boolean(alternative);

const adaptDates = (dates: HostroveProduct['dates']) => ({
  ...onlyGiven({
    accNights: dates.acc_nights,
    checkin: dates.checkin,
    checkout: dates.checkout,
    dateFrom: dates.datefrom,
    dateTo: dates.dateto,
    nights: dates.nights,
  }),
  alternative: adaptAlternative(dates.alternative),
  soldOut: Boolean(dates.soldout),
});

const adaptDistance = (distance?: { distance_m: number; name: string }): CVDistance | undefined =>
  distance && { distanceM: distance.distance_m, name: distance.name };

const adaptGeo = (geo: HostroveProduct['geo']) => ({
  cityDisplayName: geo.city_display_name,
  cityName: geo.city_name,
  countryCode: geo.country_code,
  countryName: geo.country_name,
  distanceKm: geo.distance_km,
  internalIdCity: geo.internal_id_city,
  leisure: geo.leisure,
  tagId: geo.tag_id,
  tagIds: geo.tag_ids,
  ...onlyFilled({
    destination: geo.destination,
    destinationAp: geo.destination_ap,
    origin: geo.origin,
    originAp: geo.origin_ap,
    distanceUsp:
      geo.distance_usp &&
      onlyFilled({
        nearestBeach: adaptDistance(geo.distance_usp.nearest_beach),
        nearestSkiLift: adaptDistance(geo.distance_usp.nearest_skilift),
      }),
  }),
});

const adaptPricePlus = (price: HostroveProduct['rate']['price']) => ({
  age: price.age,
  currency: price.currency,
  isPerPerson: price.is_perperson,
  price: price.price,
  showDiscount: price.show_discount,
  strikethrough: price.strikethrough,
  taxes: price.taxes,
  taxesTotal: price.taxes_total,
  total: { price: price.total.price, strikethrough: price.total.strikethrough },
});

function adaptPrice(price: HostroveProduct['rate']['price']) {
  const { total, ...rest } = adaptPricePlus(price);
  return {
    ...rest,
    depositAmount: price.deposit_amount,
    total: { ...total, depositAmount: price.total.deposit_amount },
  };
}

const adaptRate = ({ features, flags, offers, tep, ...rate }: HostroveProduct['rate']) => ({
  features: {
    cancellation: features.cancellation,
    bookNowPayLater: features.book_now_pay_later,
    mealPlan: features.mealplan,
    rooms: features.rooms,
  },
  flags: {
    mobile: flags.mobile,
    selVane: flags.selvane,
    wdx: flags.wdx,
    pinkPeople: flags.pinkpeople,
    plus: flags.plus,
    tmpStatefulSendSearchId: flags.tmp_stateful_send_searchid,
    vmh: flags.vmh,
    voucherExtraType: flags.voucher_extra_type || 0,
  },
  offers: {
    januarySale: offers.january_sale,
    skiPass: offers.skipass,
    spa: offers.spa,
    tickets: offers.tickets,
    transfer: offers.transfer,
  },
  packageDiscount: {
    enabled: rate.package_discount.enabled,
    totalPriceFo: rate.package_discount.total_price_fo,
    totalPriceHo: rate.package_discount.total_price_ho,
  },
  price: adaptPrice(rate.price),
  pricePlus: adaptPricePlus(rate.price_plus),
  tep: {
    cost: tep.cost,
    discount: tep.discount,
    enabled: tep.enabled,
    voucher: tep.voucher,
    standardPrice: tep.standard_price,
  },
});

const adaptDebug = ({ pricing_rules: rules, ...debug }: NonNullable<HostroveProduct['debug']>): CVDebug =>
  onlyGiven({
    businessProfile: debug.business_profile,
    initiator: debug.initiator,
    pricingRules:
      rules &&
      onlyGiven({
        hotelListingPriceId: rules.hotel_listing_price_id,
        hotelListingPriceRuleId: rules.hotel_listing_price_rule_id,
        // Spelt like this by those who read it.
        markupPriceRruleId: rules.markup_price_rule_id,
        markupRuleId: rules.markup_rule_id,
      }),
    priceSource: debug.price_source,
    rankingDebugMan: debug.ranking_debug_man,
    rankingMan: debug.ranking_man,
    rankingPosAdjusted: debug.ranking_pos_adjusted,
    rankingPosOriginal: debug.ranking_pos_original,
    rankingPsq: debug.ranking_psq,
    rankingSa: debug.ranking_sa,
    rankingSaType: debug.ranking_sa_type,
    rankingType: debug.ranking_type,
    rtcoEnabled: debug.rtco_enabled,
    rtcoScore: debug.rtco_score,
    traceId: debug.trace_id,
  });

const adaptProduct = ({
  accomodation,
  dates,
  geo,
  promotions,
  rate,
  transport,
  debug,
}: HostroveProduct): CVProduct => ({
  accommodation: adaptAccommodation(accomodation),
  dates: adaptDates(dates),
  geo: adaptGeo(geo),
  promotions: {
    blackFriday: promotions.black_friday,
    flashSale: promotions.flash_sale,
    flashSaleExpiration: promotions.flash_sale_expiration,
    londonEye: promotions.london_eye,
    tourFrance: promotions.tour_france,
  },
  rate: adaptRate(rate),
  ...(transport && {
    transport: {
      carrier: transport.carrier,
      direct: transport.direct,
      nextDay: transport.next_day,
      transportId: transport.transport_id,
      type: transport.type,
    },
  }),
  ...(debug && { debug: adaptDebug(debug) }),
});

/** Nothing unless the back end gave a list. Fails for a product that lacks one of its main parts. */
export const adaptHostroveProducts = (products: unknown): CVProduct[] | undefined =>
  Array.isArray(products) ? products.map(adaptProduct) : undefined;
