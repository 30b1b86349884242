import '../../../app/registrationRoot';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { unixDateFormatter } from '../../../core/services/dates/dateServices';
import { aHotelProduct } from '../hotelBuilders';
import type { HotelProduct } from '../hotelProduct';
import { PromotionType } from '../promotionType';
import { adaptCVProductFromHotel } from './adaptCVProductFromHotel';
import { adaptHotelCardsFromHotelProducts } from './adaptHotelCardsFromHotelProducts';
import { _adaptHotelPromotions } from './adaptHotelPromotions';
import { adaptHotelRating } from './adaptHotelRating';
import { decorateDateFormat, decorateDistance, decorateShortDate, replaceVar } from './cardTexts';
import { getActivePromotions, PROMOTION_TYPES } from './getActivePromotions';
import { getHotelCardsDictionary } from './hotelCardsDictionary';

const cardOf = (product: HotelProduct, highlightHotelId?: string) =>
  adaptHotelCardsFromHotelProducts([product], highlightHotelId)[0];
const { rate } = aHotelProduct();
const withFlags = (flags: Partial<typeof rate.flags>) => ({ ...rate, flags: { ...rate.flags, ...flags } });
const withPrice = (price: Partial<typeof rate.price>) => ({ ...rate, price: { ...rate.price, ...price } });

test('a card tells what, where, when and for how much', () => {
  expect(cardOf(aHotelProduct(), '4711')).toMatchObject({
    productId: 4711,
    productLabel: 'Hotel',
    accommodation: { location: 'HOTEL in Rome, Italy', name: 'Hotel Aurora', accNights: 3 },
    promotions: [],
    usp: [],
    lengthOfStay: '3 nights · 12 Jun - 15 Jun',
    rating: { hotelReviewTitle: 'Excellent', hotelReviewClass: 'excellent', hotelRating: 88, stars: 4 },
    priceDetails: { price: '€150', priceTotal: '€450', taxes: undefined, areTaxesIncluded: false, age: 0 },
    highlight: true,
    alternativeDates: [],
    internalIdCity: 1001,
  });
  expect(cardOf(aHotelProduct()).highlight).toBe(false);
  expect(adaptHotelCardsFromHotelProducts(undefined)).toEqual([]);
});

test.each([
  [0, ' in Rome, Italy'],
  [8, 'BED & BREAKFAST in Rome, Italy'],
  [15, ' in Rome, Italy'],
])('a property of type %i is at "%s"', (typeId, location) => {
  expect(cardOf(aHotelProduct({ accommodation: { typeId } })).accommodation.location).toBe(location);
});

describe('the price', () => {
  test.each([
    [{ age: 20 }, { age: 0 }],
    [{ age: 21 }, { age: 21 }],
    [{ taxes: 40, taxesTotal: 12.6 }, { taxes: '€12' }],
    [{ taxes: 40, taxesTotal: 12.6, isPerPerson: true }, { taxes: '€40' }],
    [
      { price: 149.9, strikethrough: 180.2 },
      { price: '€149', priceBeforeDiscount: '€180' },
    ],
  ])('%j gives %j', (price, expected) => {
    expect(cardOf(aHotelProduct({ rate: withPrice(price) })).priceDetails).toMatchObject(expected);
  });

  test('says that it includes taxes only where it does', () => {
    diContainer.registerAll({
      [ServiceKeys.BusinessProfileRetriever]: () => ({
        getCurrency: () => 'GBP',
        getLanguageAndCountry: () => ({ language: 'en', country: 'GB' }),
        getBusinessProfile: () => 'HOTELGB',
      }),
    });
    const areIncluded = [0, 12].map(
      (taxesTotal) =>
        cardOf(aHotelProduct({ rate: withPrice({ taxesTotal }) })).priceDetails.areTaxesIncluded,
    );
    expect(areIncluded).toEqual([false, true]);
  });
});

test('a hotel that is sold out offers other dates, the same days in every time zone', () => {
  // Three nights over the end of summer time.
  const stay = { dateFrom: '2027-10-29', dateTo: '2027-11-01', price: 80.9 };
  const card = cardOf(aHotelProduct({ dates: { soldOut: true, alternative: [stay] } }));
  expect(card).toMatchObject({ soldOut: true, usp: [], lengthOfStay: '' });
  const [{ amountNights, dateFrom, dateTo, price }] = card.alternativeDates;
  const days = [dateFrom, dateTo].map((day) => unixDateFormatter.formatToYearMonthDayWithDash(day));
  expect([amountNights, ...days, price]).toEqual([3, '2027-10-29', '2027-11-01', '€80']);
});

describe('promotions', () => {
  const promotionsOf = (changes: Parameters<typeof aHotelProduct>[0], isBrandDeal = false) =>
    _adaptHotelPromotions(() => isBrandDeal, adaptCVProductFromHotel(aHotelProduct(changes)));
  const types = (changes: Parameters<typeof aHotelProduct>[0]) =>
    promotionsOf(changes).map(({ promotionType }) => promotionType);

  test('come in the order of their weight', () => {
    expect(
      types({ rate: withFlags({ mobile: true, selVane: true, velaMaskHotel: true, wdx: true }) }),
    ).toEqual([
      PromotionType.VelamaskHotels,
      PromotionType.Selvane,
      PromotionType.AppOnlyPrice,
      PromotionType.TourOperator,
    ]);
    expect(types({ promotions: { flashSale: true } })).toEqual([]);
    expect(types({ promotions: { londonEye: true } })).toEqual([]);
    expect(cardOf(aHotelProduct({ promotions: { londonEye: true } })).hasLondonEye).toBe(true);
  });

  test('end with the last day of a sale, also when it is the brand that sells', () => {
    const sale = { promotions: { flashSale: true, flashSaleExpiration: '2024-06-12' } };
    const expirationTime = new Date(2024, 5, 13).getTime() / 1000;
    expect(promotionsOf(sale)).toEqual([{ promotionType: PromotionType.FlashSales, expirationTime }]);
    expect(promotionsOf(sale, true)).toEqual([
      { promotionType: PromotionType.CorVantaDeals, expirationTime },
    ]);
  });

  test('of the back end exclude each other where they must', () => {
    const all = Object.values(PROMOTION_TYPES);
    const active = (flags: Partial<typeof rate.flags>) =>
      getActivePromotions(all, adaptCVProductFromHotel(aHotelProduct({ rate: withFlags(flags) })));
    expect(active({})).toEqual(['FLEXMIX']);
    expect(active({ wdx: true })).toEqual(['TOUR_OPERATOR', 'TO_FR', 'CASHBACK', 'IMMEDIATE_DISCOUNT']);
  });
});

describe('selling points', () => {
  const usps = (changes: Parameters<typeof aHotelProduct>[0]) =>
    cardOf(aHotelProduct(changes)).usp.map(({ text }) => text);
  const facilities = {
    ...aHotelProduct().accommodation.facilities,
    spa: true,
    pool: true,
    parking: true,
  };

  test('fill up with the best facilities', () => {
    expect(usps({ accommodation: { facilities } })).toEqual(['Spa/Wellness', 'Swimming pool']);
  });

  test('tell distances and what the price includes first', () => {
    const distanceUsp = {
      beach: { distanceInMeters: 850, name: 'Lido' },
      skiLift: { distanceInMeters: 12345, name: 'Monte' },
    };
    expect(
      usps({
        accommodation: { facilities },
        geo: { distanceUsp },
        rate: { ...rate, features: { cancellation: true, mealPlan: 2 } },
      }),
    ).toEqual([
      '850 m from the beach',
      '12.3 km from the ski lift',
      'Free accommodation cancellation',
      'Breakfast included',
    ]);
    // Half board has no text.
    expect(usps({ rate: { ...rate, features: { mealPlan: 3 } } })).toEqual([]);
  });
});

test.each([
  [undefined, '', undefined],
  [59.9, '', undefined],
  [60, 'Pleasant', 'pleasant'],
  [74.9, 'Pleasant', 'pleasant'],
  [75, 'Good', 'good'],
  [81, 'Very Good', 'verygood'],
  [86.9, 'Very Good', 'verygood'],
  [87, 'Excellent', 'excellent'],
])('a rating of %p reads "%s"', (rating, hotelReviewTitle, hotelReviewClass) => {
  const product = adaptCVProductFromHotel(aHotelProduct({ accommodation: { rating, starsCount: 3.5 } }));
  expect(adaptHotelRating(product, getHotelCardsDictionary())).toMatchObject({
    hotelReviewTitle,
    hotelReviewClass,
    stars: 3,
  });
});

test('texts take their values', () => {
  const distances = [999, 1000, 1049, 1050, 2000].map((metres) => decorateDistance(metres, '__distance__'));
  expect(distances).toEqual(['999 m', '1 km', '1 km', '1.1 km', '2 km']);
  expect(replaceVar('{a}-{b}', { a: 0, b: 'x' })).toBe('-x');
  expect(decorateDateFormat('3. Sept.', 'DE')).toBe('3. Sep.');
});

test.each([
  ['2030-06-12', '12 Jun'],
  ['2030-06-12T00:00:00', '12 Jun'],
  ['2030-06-12T23:30:00', '12 Jun'],
  ['soon', ''],
  [undefined, ''],
])('the day %p reads "%s" in every time zone', (d, text) =>
  expect(decorateShortDate({ d, lang: 'EN', country: 'GB' })).toBe(text),
);
