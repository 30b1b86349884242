/*
 * Builds one object with the localized strings that hotel cards need, grouped into card texts,
 * common words, property types and facilities. The type fixes the shape, and the builder fills it
 * by calling the lookup function once for each localized text. That function is a parameter, which
 * withDependencies supplies from the container under GetLocalizedValueFor, so callers of the
 * exported version pass nothing.
 */
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { getLocalizedValueFor } from '../../../localization/localize';

/** The texts of hotel cards. What the rules of the cards know and the app doesn't show is missing. */
export type HotelCardsDictionary = {
  /**
   * Required members must be supplied by the builder even where it has no localized text for them;
   * the optional ones further down may be left out.
   */
  cards: {
    direct: string;
    connecting: string;
    freeCancellation: string;
    hotelLocationJunction: string;
    flashSalesLabelHTML: string;
    vmhLabelHTML: string;
    /**
     * Any string compiles as a key here, but the builder supplies an object without entries. A
     * lookup therefore gives undefined at run time although its type says string.
     */
    offers: Record<string, string>;
    btpUsp: string;
    usp: { beachDistance: string; skiliftDistance: string };
    /**
     * From here to the end of the group the builder sets nothing, so these read as undefined and a
     * reader has to handle that.
     */
    notAvailable?: string;
    availableDates?: string;
    plusSavings?: string;
    plusSavingsMembers?: string;
    plusTooltip?: string;
    plusTooltipMembers?: string;
    btpTooltipHeading?: string;
    btpTooltipFooter?: string;
    btpTooltipBasicFare?: string;
    btpTooltipPack?: string;
    btpTooltipDiscount?: string;
    btpTooltipNextTrip?: string;
  };
  /**
   * The four rating words from excellent to pleasant use the same translation keys as
   * HotelRatingDefaultDisplayOptionsMap, so a card and its rating badge agree in wording.
   */
  common: {
    night: string;
    nights: string;
    excellent: string;
    verygood: string;
    good: string;
    pleasant: string;
    poor: string;
    BB: string;
    /**
     * Of the meal plans only BB gets a text; this one and the three after it stay undefined.
     */
    HB?: string;
    FB?: string;
    AI?: string;
    RO?: string;
  };
  /**
   * A closed set of keys: a name added to this union stops the builder from compiling until it
   * supplies a text for it.
   */
  propertyType: Record<
    | 'hotel'
    | 'resort'
    | 'apartment'
    | 'hostel'
    | 'motel'
    | 'countryhouse'
    | 'guesthouse'
    | 'bedandbreakfast'
    | 'villa'
    | 'boatsandcruise'
    | 'campsite'
    | 'riad'
    | 'ryokan'
    | 'aparthotel',
    string
  >;
  /**
   * Closed like the property types. The names here are not the ends of the translation keys:
   * swimmingpool reads the key ending in pool, and pets the one ending in pet.
   */
  facilities: Record<
    | 'seafront'
    | 'spa'
    | 'swimmingpool'
    | 'parking'
    | 'freewifi'
    | 'children'
    | 'adultsonly'
    | 'entertainment'
    | 'pets'
    | 'kitchen',
    string
  >;
};

/**
 * All lookups run during the call and their results are stored as plain strings. A dictionary that
 * already exists keeps its texts if the language changes later; a new call is needed to get the
 * others.
 */
export const _getHotelCardsDictionary = (getText: typeof getLocalizedValueFor): HotelCardsDictionary => ({
  cards: {
    direct: getText('mobile_app.search.cards.flight.direct'),
    connecting: getText('mobile_app.search.cards.flight.connection'),
    freeCancellation: getText('mobile_app.search.cards.free_cancellation_accommodation'),
    hotelLocationJunction: getText('mobile_app.search.dates.in_city'),
    flashSalesLabelHTML: '',
    vmhLabelHTML: '',
    offers: {},
    btpUsp: getText('mobile_app.search.cards.tep'),
    usp: {
      beachDistance: getText('mobile_app.search.cards.beach_distance'),
      skiliftDistance: getText('mobile_app.search.cards.skilift_distance'),
    },
  },
  common: {
    night: getText('mobile_app.search.cards.night'),
    nights: getText('mobile_app.search.cards.nights'),
    excellent: getText('mobile_app.hdp.filters.rating.excellent'),
    verygood: getText('mobile_app.hdp.filters.rating.very_good'),
    good: getText('mobile_app.hdp.filters.rating.good'),
    pleasant: getText('mobile_app.hdp.filters.rating.pleasant'),
    poor: '',
    BB: getText('mobile_app.search.cards.meal_plan.acc_breakfast'),
  },
  propertyType: {
    hotel: getText('mobile_app.hdp.filters.property.hotel'),
    resort: getText('mobile_app.hdp.filters.property.resort'),
    apartment: getText('mobile_app.hdp.filters.property.apartment'),
    hostel: getText('mobile_app.hdp.filters.property.hostel'),
    motel: getText('mobile_app.hdp.filters.property.motel'),
    countryhouse: getText('mobile_app.hdp.filters.property.country'),
    guesthouse: getText('mobile_app.hdp.filters.property.guest'),
    bedandbreakfast: getText('mobile_app.hdp.filters.property.bed'),
    villa: getText('mobile_app.hdp.filters.property.villa'),
    boatsandcruise: getText('mobile_app.hdp.filters.property.boat'),
    campsite: getText('mobile_app.hdp.filters.property.campsite'),
    riad: getText('mobile_app.hdp.filters.property.riad'),
    ryokan: getText('mobile_app.hdp.filters.property.ryokan'),
    aparthotel: getText('mobile_app.hdp.filters.property.aparthotel'),
  },
  facilities: {
    seafront: getText('mobile_app.hdp.filters.facilities.seafront'),
    spa: getText('mobile_app.hdp.filters.facilities.spa'),
    swimmingpool: getText('mobile_app.hdp.filters.facilities.pool'),
    parking: getText('mobile_app.hdp.filters.facilities.parking'),
    freewifi: getText('mobile_app.hdp.filters.facilities.wifi'),
    children: getText('mobile_app.hdp.filters.facilities.children'),
    adultsonly: getText('mobile_app.hdp.filters.facilities.adults'),
    entertainment: getText('mobile_app.hdp.filters.facilities.entertainment'),
    pets: getText('mobile_app.hdp.filters.facilities.pet'),
    kitchen: getText('mobile_app.hdp.filters.facilities.kitchen'),
  },
});

/** Looks every text up anew, so make it once for a list. */
export const getHotelCardsDictionary = withDependencies(
  _getHotelCardsDictionary,
  ServiceKeys.GetLocalizedValueFor,
);
