import { adaptHostroveProducts } from './adaptHostroveProducts';
import { Country, Currency, Language } from './vocabulary';

test('knows every language, country and currency of the back end', () => {
  const counts = [Language, Country, Currency].map((codes) => Object.keys(codes).length);
  expect(counts).toEqual([24, 247, 160]);
});

const price = {
  age: 0,
  currency: 'EUR',
  is_perperson: false,
  price: 90,
  strikethrough: 100,
  total: { price: 270, strikethrough: 300, deposit_amount: 20 },
};
const product = {
  accomodation: { internal_id_hotel: 7, name: 'Hotel Aurora', facilities: { free_wifi: true } },
  dates: { acc_nights: 3, checkin: null },
  geo: {
    internal_id_city: 11,
    origin: '',
    distance_usp: { nearest_beach: { distance_m: 850, name: 'Lido' } },
  },
  promotions: { flash_sale: true },
  rate: {
    features: { mealplan: 2 },
    flags: { selvane: true },
    offers: {},
    package_discount: {},
    price,
    price_plus: price,
    tep: { standard_price: 5 },
  },
};

describe('products', () => {
  test('take the names of the card rules', () => {
    const [adapted] = adaptHostroveProducts([product]) ?? [];
    expect(adapted).toMatchObject({
      accommodation: { hotelId: 7, name: 'Hotel Aurora', facilities: { freeWifi: true } },
      dates: { accNights: 3, alternative: false, soldOut: false },
      geo: { internalIdCity: 11, distanceUsp: { nearestBeach: { distanceM: 850, name: 'Lido' } } },
      rate: {
        flags: { selVane: true, voucherExtraType: 0 },
        price: { isPerPerson: false, total: { price: 270, depositAmount: 20 } },
        tep: { standardPrice: 5 },
      },
    });
    expect(adapted.rate.pricePlus.total).toEqual({ price: 270, strikethrough: 300 });
    for (const [part, field] of [
      [adapted, 'transport'],
      [adapted.dates, 'checkin'],
      [adapted.geo, 'origin'],
    ] as const) {
      expect(part).not.toHaveProperty(field);
    }
  });

  test('carry other dates as a list or as a yes', () => {
    const alternatives = [true, undefined, [{ datefrom: '2024-06-12', dateto: '2024-06-15', price: 80 }]];
    const adapted = adaptHostroveProducts(
      alternatives.map((alternative) => ({ ...product, dates: { alternative } })),
    );
    expect(adapted?.map(({ dates }) => dates.alternative)).toEqual([
      true,
      false,
      [{ dateFrom: '2024-06-12', dateTo: '2024-06-15', price: 80 }],
    ]);
  });

  test('need a list and their main parts', () => {
    expect([adaptHostroveProducts([]), adaptHostroveProducts({}), adaptHostroveProducts(null)]).toEqual([
      [],
      undefined,
      undefined,
    ]);
    expect(() => adaptHostroveProducts([{ ...product, rate: undefined }])).toThrow();
  });
});
