import { aviqorPriceFormatter as prices } from './aviqorPriceFormatter';
import { CurrencyFormatter } from './currencyFormatter';

// The locale data puts narrow and fixed blanks around the currency.
const plain = (text: string) => text.replace(/\s/g, ' ');

test.each<[string, string, number | string, number | undefined, string]>([
  ['en-GB', 'EUR', 12, undefined, '€12'],
  ['en_GB', 'EUR', 12.5, undefined, '€12.5'],
  ['en-GB', 'EUR', '12.345 EUR', undefined, '€12.35'],
  ['en-GB', 'EUR', 12, 3, '€12.000'],
  ['it_IT', 'EUR', 12345.6, 2, '12.345,60 €'],
  ['en_GB', 'AUD', 100, 2, 'AUD 100.00'],
  ['de', 'MXN', 1000, undefined, '1.000 MXN $'],
  ['en', 'RON', 100, undefined, 'Lei 100'],
  ['en-GB', 'ISK', 12.5, undefined, 'ISK 13'],
])('%s %s: %s with at least %s decimals is %s', (locale, currency, amount, minimum, expected) => {
  expect(plain(prices.formatPrice(locale, currency, amount, minimum))).toBe(expected);
});

test('without decimals a price is never more than the amount', () => {
  const amounts = ['149.99', 99.99, -12.5];
  expect(amounts.map((amount) => prices.formatPriceWithoutDecimals('en-GB', 'GBP', amount))).toEqual([
    '£149',
    '£99',
    '-£13',
  ]);
});

test('keeps the currency’s own decimals and names it in the parts too', () => {
  const formatter = new CurrencyFormatter('en-GB', 'MXN');
  expect(plain(formatter.formatNumber(5))).toBe('MXN $ 5.00');
  expect(formatter.formatNumberToParts(5)[0]).toEqual({ type: 'currency', value: 'MXN $' });
});

test('refuses what is no currency', () => {
  expect(() => prices.formatPrice('en', '', 1)).toThrow();
});
